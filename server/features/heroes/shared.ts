import type { Deed } from '../../../config/deeds';
import type { ItemNum } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import type { Offer, Operation, Operations, Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';

// What the card draw and the weapon festival have in common.

/** Counts by a row's number, as the list that messages want. */
export const listOf = (counts: Readonly<Record<number, number>>): number[] =>
  Array.from({ length: Math.max(-1, ...Object.keys(counts).map(Number)) + 1 }, (_, at) => counts[at] ?? 0);

export const addTo = (counts: Record<number, number>, at: number, more = 1): void =>
  void (counts[at] = (counts[at] ?? 0) + more);

/** Progress by deed, and 1 for each task that has been claimed. */
export const noTasks = () => ({ progress: {} as Record<number, number>, claimed: {} as Record<number, number> });
type Tasks = ReturnType<typeof noTasks>;

export const taskLists = ({ progress, claimed }: Tasks) => ({
  taskProgress: listOf(progress),
  taskFetch: listOf(claimed).map(Boolean),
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

/** A pack of which a day has only so many. */
export function limitedPack(
  role: Role,
  row: { seq: number; limit_num: number; price: number; item: readonly ItemNum[] } | undefined,
  bought: (role: Role) => Record<number, number>,
  tell: Step,
): Offer | undefined {
  if (!row || (bought(role)[row.seq] ?? 0) >= row.limit_num) return undefined;
  return {
    price: row.price,
    items: row.item,
    deliver(buyer, out) {
      addTo(bought(buyer), row.seq);
      tell(buyer, out);
    },
  };
}

/** The same operations, refused to a player who has not got so far. */
export function whenUnlocked(modKey: number, table: Operations): Operations {
  const guarded =
    (operation: Operation): Operation =>
    (role, out, ...params) =>
      isUnlocked(role, modKey) ? operation(role, out, ...params) : refuse(out, Notice.NotOpen);
  return Object.fromEntries(Object.entries(table).map(([number, operation]) => [number, guarded(operation)]));
}
