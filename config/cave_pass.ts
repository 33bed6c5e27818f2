/*
 * Sets up the cave pass: one round, its price with the extra items, and 41 reward rows spaced
 * evenly by depth.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { GiftId } from './item/gift';
import { type PairRow, pairs } from './passes';
import { ALWAYS, type ItemNum, item } from './row';

/** Counts the depth dug. */
export interface CavePassTable {
  time_stamp: { time_seq: number; time_stamp: number }[];
  pass_check_set: (PairRow & { seq: number; meters: number })[];
  other: { pay_price: Price; unlock_item: ItemNum; max_item: ItemNum }[];
}

/**
 * `seq` starts at 0, so the first row stands at 0 meters and the last, `seq` 40, at 600.
 */
export const cave_pass: CavePassTable = {
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS }],
  pass_check_set: pairs(41, 40).map((row, seq) => ({ ...row, seq, meters: seq * 15 })),
  other: [{ pay_price: 300, unlock_item: item(ItemId.Diamond, 30), max_item: item(GiftId.CaveOverflow, 1) }],
};
