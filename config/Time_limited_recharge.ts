/*
 * Lists five top-up tiers, each giving as many diamonds as its `recharge` plus purple pieces and
 * keys that grow with `seq`, along with the text that describes the activity.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { contents } from './packs';
import type { ItemNum } from './row';
import { text } from './text';

export interface TimeLimitedTable {
  /**
   * The last tier, `seq` 4, gives 45 pieces and 9 keys.
   */
  Time_limited: { seq: number; recharge: Price; pack_gift: ItemNum[] }[];
  other: { describe: string }[];
}

export const Time_limited_recharge: TimeLimitedTable = {
  Time_limited: ([60, 300, 680, 1280, 3280] as const).map((recharge, seq) => ({
    seq,
    recharge,
    pack_gift: contents([
      [ItemId.Diamond, recharge],
      [ItemId.PurplePiece, 5 + seq * 10],
      [ItemId.PurpleKey, 1 + seq * 2],
    ]),
  })),
  other: [
    {
      describe: text('time_limited_about', '活动期间累计充值，领取丰厚奖励！', 'Every top-up counts while it lasts!'),
    },
  ],
};
