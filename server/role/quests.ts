import type { Deed } from '../../config/deeds';
import type { ItemNum } from '../../config/row';
import { Notice } from '../../src/core/enums/Notice';
import { claimId } from './claims';
import { gain, Reason } from './gain';
import type { Out } from './Out';
import { refuse } from './refuse';
import type { Role } from './Role';
import { countList, type Tally } from './tally';

// The tasks of all features. They count progress by deed; what is claimed stands in a list, or in a tally.

/** Gives the reward of a task or box that is reached, once, and answers whether it did. `claimed` keeps its number. */
export function claimReward(
  role: Role,
  out: Out,
  claimed: number[],
  { seq, isReached, reward }: { seq: number; isReached: boolean; reward: readonly ItemNum[] },
): boolean {
  if (!claimId(out, claimed, seq, isReached)) return false;
  gain(role, out, reward, Reason.Common);
  return true;
}

/** Progress by deed, and 1 for each task that has been claimed. */
export const noTasks = () => ({ progress: {} as Tally, claimed: {} as Tally });
type Tasks = ReturnType<typeof noTasks>;

export const taskLists = ({ progress, claimed }: Tasks) => ({
  taskProgress: countList(progress),
  taskFetch: countList(claimed).map(Boolean),
});

/** Gives a task's reward, once; answers whether it did. */
export function claimTask(
  role: Role,
  out: Out,
  tasks: Tasks,
  task: { seq: number; deed: Deed; target: number; reward: readonly ItemNum[] },
): true | undefined {
  if (tasks.claimed[task.seq]) return refuse(out, Notice.Claimed);
  if ((tasks.progress[task.deed] ?? 0) < task.target) return refuse(out, Notice.NotReached);
  tasks.claimed[task.seq] = 1;
  gain(role, out, task.reward, Reason.Common);
  return true;
}
