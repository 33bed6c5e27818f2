/*
 * Builds fourteen daily packs, two weeks of seven, from one list of prices. Price, week and place
 * in the week decide what a pack holds, and the title and description are registered as texts on
 * import.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId, pieceOf } from './ids';
import { contents } from './packs';
import { type ItemNum, range } from './row';
import { text } from './text';

export interface SevenDaysPackTable {
  /** Seven a week; the seventh lets the player choose from `pack_gift2`. */
  seven_days_pack: {
    seq: number;
    start_day: number;
    end_day: number;
    recharge: Price;
    pack_gift1: ItemNum[];
    pack_gift2: { item_id: number; item_id_num: number }[];
  }[];
  other: { title: string; describe: string }[];
}

/**
 * One price for each day of a week; the second week repeats them.
 */
const PRICES = [60, 60, 60, 120, 120, 180, 300] as const;
const CHOICES = [7, 13, 18, 20, 27];

/**
 * Day 14 has `seq` 13 and price 300: 600 diamonds, 30000 gold, 17 blue pieces, and 40 pieces for
 * each hero in the choice.
 */
export const seven_days_pack: SevenDaysPackTable = {
  seven_days_pack: range(1, 14).map((start_day, seq) => {
    const recharge = PRICES[seq % 7] ?? 60;
    // Rounds up, so day 7 still belongs to week 1 and day 8 opens week 2. A pack that starts on
    // day 3 ends on day 7.
    const week = Math.ceil(start_day / 7);
    return {
      seq,
      start_day,
      end_day: week * 7,
      recharge,
      pack_gift1: contents([
        [ItemId.Diamond, recharge * 2],
        [ItemId.Gold, recharge * 50 * week],
        [ItemId.BluePiece, 5 + (seq % 7) * 2],
      ]),
      pack_gift2:
        start_day % 7 === 0 ? CHOICES.map((hero) => ({ item_id: pieceOf(hero), item_id_num: 20 * week })) : [],
    };
  }),
  other: [
    {
      title: text('seven_days_pack_title', '七日礼包', 'Seven-Day Packs'),
      describe: text(
        'seven_days_pack_about',
        '每天一份惊喜，第七天英雄任你选！',
        'A surprise a day, and a hero of your choice on the seventh!',
      ),
    },
  ],
};
