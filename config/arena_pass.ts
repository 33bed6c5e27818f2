/*
 * Sets up the arena pass: one round, its price and extra items, and a row of rewards for each
 * level.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { GiftId } from './item/gift';
import { type PairRow, pairs } from './passes';
import { ALWAYS, type ItemNum, item } from './row';

export interface ArenaPassTable {
  time_stamp: { time_seq: number; time_stamp: number }[];
  other: { level_max: number; pay_price: Price; unlock_item: ItemNum; max_item: ItemNum }[];
  round_pass_set: (PairRow & { level: number; up_exp: number })[];
}

/**
 * Sets both `level_max` and the number of rows asked of `pairs`, so the two agree.
 */
const LEVELS = 30;

/**
 * `up_exp` grows by 5 a level, from 50 at level 1 to 195 at level 30.
 */
export const arena_pass: ArenaPassTable = {
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS }],
  other: [
    {
      level_max: LEVELS,
      pay_price: 680,
      unlock_item: item(ItemId.Diamond, 50),
      max_item: item(GiftId.ArenaOverflow, 1),
    },
  ],
  round_pass_set: pairs(LEVELS, 33).map((row, i) => ({ ...row, level: i + 1, up_exp: 50 + 5 * i })),
};
