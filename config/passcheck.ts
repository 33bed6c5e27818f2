/*
 * Holds the period, the prices and the levels of the battle pass. Its rewards come from `pairs`,
 * which pairs the free line with the best of the two paid ones; level and experience are added to
 * each row here.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { type PairRow, pairs } from './passes';
import { ALWAYS, type ItemNum, item } from './row';

/** The battle pass; a new season is a new period. */
export interface PassCheckTable {
  time_stamp: { time_seq: number; time_stamp: number; inside_res_id: string; hero_small_icon: number }[];
  /** The second price brings `bonus_levels` with the gold line. */
  other: {
    level_max: number;
    bonus_levels: number;
    pay_price1: Price;
    pay_price2: Price;
    high_price: Price;
    unlock_item: ItemNum;
  }[];
  pass_check_set: (PairRow & { level: number; up_exp: number })[];
}

/**
 * Sets both `level_max` and the number of rows, so the two stay equal.
 */
const LEVELS = 40;

/**
 * `up_exp` rises by 10 every five levels: 100 for levels 1 to 5, 110 for 6 to 10, 170 for 36 to
 * 40.
 */
export const passcheck: PassCheckTable = {
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS, inside_res_id: '', hero_small_icon: 28 }],
  other: [
    {
      level_max: LEVELS,
      bonus_levels: 12,
      pay_price1: 300,
      pay_price2: 680,
      high_price: 980,
      unlock_item: item(ItemId.Diamond, 60),
    },
  ],
  pass_check_set: pairs(LEVELS, 28).map((row, i) => ({ ...row, level: i + 1, up_exp: 100 + 10 * Math.floor(i / 5) })),
};
