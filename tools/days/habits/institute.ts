/*
 * Starts research one talent at a time, and pays to finish it at once where the notes allow. A new
 * talent is looked for only while the timestamp is 0, so a research that is still running ends the
 * round.
 */
import { Mod } from '../../../src/core/mod/Mod';
import { InstituteData } from '../../../src/features/cave/institute/InstituteData';
import { MiningReqType } from '../../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../../src/features/cave/mining/MiningCtrl';
import type { Habit } from '../Habit';
import { canPay, isOpen } from '../Visit';

/** Researches from the top of the tree down, and finishes at once while there are notes for that. */
export const institute: Habit = async (visit) => {
  if (!isOpen(Mod.Institute.View)) return;
  const [ctrl, data] = [MiningCtrl.Inst(), InstituteData.Inst()];
  // Flattening keeps the order of the lines, and find takes the first match, so earlier lines have
  // priority.
  const talents = data.Lines.flatMap(({ datas }) => datas);
  await visit.repeat(
    () => data.GetTimestamp() === 0 && talents.find((one) => one.IsCanCtrl() && data.GetStuffState(one) === 1),
    async (talent) => {
      await visit.do(() => ctrl.SendReq(MiningReqType.InstituteUpLevel, talent.id));
      // The jump applies to the talent just started, so it comes after the awaited start.
      if (canPay(talent.NextLevelCfg().end_item)) ctrl.SendReq(MiningReqType.InstituteJump, talent.id);
    },
  );
};
