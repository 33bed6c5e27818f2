/*
 * Plays one fishing visit in a fixed order: travel, cast, fill orders, claim handbook groups,
 * upgrade tools. A cast settles its own catch at once, so the later steps see orders and records
 * that already include it.
 */
import { fish } from '../../../config/fish';
import { Mod } from '../../../src/core/mod/Mod';
import { FishCtrl } from '../../../src/features/fishing/FishCtrl';
import { FishData } from '../../../src/features/fishing/FishData';
import { isOrderDone } from '../../../src/features/fishing/FishHoldings';
import type { Habit } from '../Habit';
import { isOpen, type Visit } from '../Visit';

/**
 * An upper limit for one visit; casting ends earlier when power runs out.
 */
const CASTS = 20;
const TOOLS = [1, 2, 3, 4];

async function cast(visit: Visit): Promise<void> {
  const [ctrl, data] = [FishCtrl.Inst(), FishData.Inst()];
  await visit.do(() => ctrl.SendRoleFishReqFish());
  const caught = data.InfoFish;
  if (caught.fishId === 0) return;
  // One catch gets one use: an open order comes first, then the handbook, and selling is what
  // remains.
  if (data.IsOrdered(caught)) await visit.do(() => ctrl.SendRoleFishReqSubTask());
  else if (data.IsRecord(caught)) await visit.do(() => ctrl.SendRoleFishReqPut());
  else await visit.do(() => ctrl.SendRoleFishReqSell());
}

/** Fishes at the newest island, fills orders and the handbook, and improves the tools. */
export const fishing: Habit = async (visit) => {
  if (!isOpen(Mod.Fish.View)) return;
  const [ctrl, data] = [FishCtrl.Inst(), FishData.Inst()];
  // Takes the last unlocked row, which is the newest island as long as the table is sorted by
  // unlock_level. With unlock levels 1, 5 and 10, a player at level 7 goes to the second.
  const island = fish.island_info.filter(({ unlock_level }) => unlock_level <= data.Info.level).at(-1)?.island_id;
  if (island && island !== data.Info.areaId) await visit.do(() => ctrl.SendRoleFishReqEnterMap(island));
  for (let casts = 0; casts < CASTS && data.Info.power > 0; casts++) await cast(visit);
  await visit.each(data.GetOrderShowList().filter(isOrderDone), ({ index }) => ctrl.SendRoleFishReqTaskReward(index));
  const groups = data.CfgTuJianByPage().filter((group) => data.IsGroupClaimable(group));
  await visit.each(groups, ({ seq }) => ctrl.SendRoleFishReqFectchHandbook(seq));
  await visit.repeat(
    () => TOOLS.find((tool) => data.GetRedNumToolType(tool) > 0),
    (tool) => ctrl.SendRoleFishReqUpTool(tool),
  );
};
