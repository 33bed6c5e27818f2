import { item, type ItemNum, range } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import { pay } from '../../role/counts';
import type { Operation, Operations } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';

/** Counts by a small number: a deed, a row. */
export type Tally = Record<number, number>;

export function add(tally: Tally, key: number, count = 1): void {
  tally[key] = (tally[key] ?? 0) + count;
}

/** As messages carry it: a list without gaps. */
export const listOf = (tally: Tally): number[] =>
  range(0, Math.max(-1, ...Object.keys(tally).map(Number))).map((key) => tally[key] ?? 0);

/** Marks a quest as claimed, or says why it cannot be. */
export function claimQuest(out: Out, claimed: number[], id: number, isDone: boolean): boolean {
  if (claimed.includes(id)) return refuse(out, Notice.Claimed) ?? false;
  if (!isDone) return refuse(out, Notice.NotReached) ?? false;
  claimed.push(id);
  return true;
}

export interface Good {
  seq: number;
  limit: number;
  price: readonly ItemNum[];
  items: readonly ItemNum[];
}

/** Sells a good of an event's exchange; `bought` counts by its `seq`. */
export function exchange(role: Role, out: Out, bought: Tally, good: Good | undefined, count: number): void {
  if (!good || count < 1) return refuse(out, Notice.Impossible);
  if ((bought[good.seq] ?? 0) + count > good.limit) return refuse(out, Notice.SoldOut);
  const times = (all: readonly ItemNum[]): ItemNum[] => all.map(({ item_id, num }) => item(item_id, num * count));
  if (!pay(role, out, times(good.price))) return;
  add(bought, good.seq, count);
  gain(role, out, times(good.items), Reason.Common);
}

/** The operations of an event that the role has not reached yet are refused. */
export const onceOpen = (modKey: number, table: Operations): Operations =>
  Object.fromEntries(
    Object.entries(table).map(([id, operation]): [string, Operation] => [
      id,
      (role, out, ...params) =>
        isUnlocked(role, modKey) ? operation(role, out, ...params) : refuse(out, Notice.NotOpen),
    ]),
  );
