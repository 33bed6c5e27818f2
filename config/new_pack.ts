/*
 * Holds three newcomer offers, each with its price, its shown saving and its goods. `contents`
 * turns the pairs of id and number into item rows while the module loads, so the table is plain
 * data afterwards.
 */
import { ItemId, pieceOf } from './ids';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';

/** Offers for newcomers, one after the other. */
export interface NewPackTable {
  /**
   * `seq` is typed by hand and follows the position from 0, so an offer put in between means
   * renumbering those after it.
   */
  gift_configure: (Pack & { seq: number; pack_gift: ItemNum[] })[];
}

export const new_pack: NewPackTable = {
  gift_configure: [
    {
      seq: 0,
      price: 60,
      discount: 1000,
      pack_gift: contents([
        [ItemId.Diamond, 300],
        [ItemId.Gold, 2000],
        [pieceOf(5), 20],
      ]),
    },
    {
      seq: 1,
      price: 120,
      discount: 800,
      pack_gift: contents([
        [ItemId.Diamond, 500],
        [ItemId.Gold, 6000],
        [pieceOf(8), 40],
      ]),
    },
    {
      seq: 2,
      price: 300,
      discount: 600,
      pack_gift: contents([
        [ItemId.Diamond, 1200],
        [ItemId.PurpleKey, 3],
        [pieceOf(7), 40],
      ]),
    },
  ],
};
