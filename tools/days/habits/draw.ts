/*
 * Claims finished draw tasks first and then draws one card at a time, so that what the claims
 * bring can pay for draws in the same visit.
 */
import { range } from '../../../config/row';
import { Mod } from '../../../src/core/mod/Mod';
import { DrawCardCtrl } from '../../../src/features/drawcard/DrawCardCtrl';
import { DrawCardData } from '../../../src/features/drawcard/DrawCardData';
import type { Habit } from '../Habit';
import { canPay, isOpen } from '../Visit';

/** Claims the tickets of the draw's tasks, and draws with them. */
export const draw: Habit = async (visit) => {
  if (!isOpen(Mod.DrawCard.View)) return;
  const [ctrl, data] = [DrawCardCtrl.Inst(), DrawCardData.Inst()];
  // Tasks already fetched are left out here, before the first request goes out.
  const done = range(1, data.ActOpenDay)
    .flatMap((day) => data.GetDayTask(day))
    .filter((task) => data.IsTaskDone(task) && !data.IsTaskFetch(task.mis_seq));
  await visit.each(done, ({ mis_seq }) => ctrl.SendTaskFetch(mis_seq));
  // The cost is read again before another draw.
  await visit.repeat(
    () => canPay([data.GetCost(1)]),
    () => ctrl.SendDrawCard(1),
  );
};
