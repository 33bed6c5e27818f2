import { type ItemNum, range, times } from '../../config/row';
import { Notice } from '../../src/core/enums/Notice';
import { pay } from './counts';
import type { Offer, Step } from './Feature';
import { gain, Reason } from './gain';
import type { Out } from './Out';
import { refuse } from './refuse';
import type { Role } from './Role';

/** Counts by a small number: a deed, a row. */
export type Tally = Record<number, number>;

export function add(tally: Tally, key: number, count = 1): void {
  tally[key] = (tally[key] ?? 0) + count;
}

/** As messages carry it: a list without gaps. */
export const countList = (tally: Tally): number[] =>
  range(0, Math.max(-1, ...Object.keys(tally).map(Number))).map((key) => tally[key] ?? 0);

export interface Good {
  /** By which `bought` counts it. */
  seq: number;
  limit: number;
  price: readonly ItemNum[];
  items: readonly ItemNum[];
}

/** Sells a good of which there are only so many; answers whether it did. `none` tells why nothing is left. */
export function exchange(
  role: Role,
  out: Out,
  bought: Tally,
  good: Good | undefined,
  count = 1,
  none = Notice.SoldOut,
): boolean {
  if (!good || count < 1) {
    refuse(out, Notice.Impossible);
    return false;
  }
  if ((bought[good.seq] ?? 0) + count > good.limit) {
    refuse(out, none);
    return false;
  }
  if (!pay(role, out, times(good.price, count))) return false;
  add(bought, good.seq, count);
  gain(role, out, times(good.items, count), Reason.Common);
  return true;
}

/** A pack for money of which there are only so many. */
export function limitedPack(
  role: Role,
  row: { seq: number; limit_num: number; price: number; item: readonly ItemNum[] } | undefined,
  bought: (role: Role) => Tally,
  tell: Step,
): Required<Offer> | undefined {
  if (!row || (bought(role)[row.seq] ?? 0) >= row.limit_num) return undefined;
  return {
    price: row.price,
    items: row.item,
    deliver(buyer, out) {
      add(bought(buyer), row.seq);
      tell(buyer, out);
    },
  };
}
