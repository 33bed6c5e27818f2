/*
 * Lists the festival's four offers, each of which holds some CelePoint, the currency of the goods
 * in `ceremony_act`. The rows belong to the one round through `time_seq` 0.
 */
import { ItemId, pieceOf } from './ids';
import { contents } from './packs';
import { ALWAYS, type ItemNum } from './row';
import { text } from './text';

/** Offers of the festival; the first is for an advert. */
export interface CeremonyGiftTable {
  time_stamp: { time_seq: number; time_stamp: number }[];
  other: { name: string }[];
  /**
   * `price` is a plain number because the advert's 0 is not a Price. The compiler therefore does
   * not check the others: a new one must be picked by hand from the recharge table's amounts, as
   * 60, 180 and 680 are.
   */
  gift_list: { seq: number; time_seq: number; item: ItemNum[]; limit_num: number; price: number }[];
}

export const ceremony_gift: CeremonyGiftTable = {
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS }],
  other: [{ name: text('ceremony_gift_name', '庆典礼包', 'Festival Gifts') }],
  gift_list: [
    { seq: 0, time_seq: 0, limit_num: 1, price: 0, item: contents([[ItemId.CelePoint, 20]]) },
    {
      seq: 1,
      time_seq: 0,
      limit_num: 3,
      price: 60,
      item: contents([
        [ItemId.CelePoint, 100],
        [ItemId.Diamond, 100],
      ]),
    },
    {
      seq: 2,
      time_seq: 0,
      limit_num: 3,
      price: 180,
      item: contents([
        [ItemId.CelePoint, 300],
        [pieceOf(38), 15],
      ]),
    },
    {
      seq: 3,
      time_seq: 0,
      limit_num: 2,
      price: 680,
      item: contents([
        [ItemId.CelePoint, 1000],
        [ItemId.PurpleKey, 8],
      ]),
    },
  ],
};
