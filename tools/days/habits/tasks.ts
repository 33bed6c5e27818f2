/*
 * Claims daily tasks, then challenge tasks, and last the two special chests, whose progress is
 * read after the tasks are done.
 */
import { Mod } from '../../../src/core/mod/Mod';
import { TaskCtrl } from '../../../src/features/task/TaskCtrl';
import { type ChestEntry, isTaskClaimable, TaskData } from '../../../src/features/task/TaskData';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';

const isFull = ({ cur, pram }: ChestEntry): boolean => cur >= pram;

export const tasks: Habit = async (visit) => {
  if (!isOpen(Mod.Task.View)) return;
  const [ctrl, data] = [TaskCtrl.Inst(), TaskData.Inst()];
  // Both lists are built anew for each search, so a task that shows up after a claim is found too.
  await visit.repeat(
    () => [...data.GetTaskDailyShowList(), ...data.GetTaskChallengeShowList()].find(isTaskClaimable),
    ({ index }) => ctrl.SendDailyTaskReqFetch(index),
  );
  // A chest counts as full from equality on: 5 of 5 is enough.
  if (isFull(data.GetTaskSpecialAdInfo())) await visit.do(() => ctrl.SendDailyTaskReqAdNum());
  if (isFull(data.GetTaskSpecialAllInfo())) await visit.do(() => ctrl.SendDailyTaskReqTaskNum());
};
