/*
 * Makes four offers from a list of prices; the place in the list sets the discount, the resource
 * names and the piece counts.
 */
import { ItemId } from './ids';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';

/** Offers that turn up when heroes grow. */
export interface GrowPackTable {
  gift_configure: (Pack & { seq: number; res_id1: string; res_id2: string; reward_item: ItemNum[] })[];
}

/**
 * For 120 the `seq` is 1: discount 550, 240 diamonds, 7200 gold, 30 green and 20 blue pieces.
 */
const PRICES = [60, 120, 300, 680] as const;

export const grow_pack: GrowPackTable = {
  gift_configure: PRICES.map((price, seq) => ({
    seq,
    price,
    discount: 500 + seq * 50,
    res_id1: `growpack${seq + 1}`,
    res_id2: `chengzhanglibao_0${seq + 1}`,
    reward_item: contents([
      [ItemId.Diamond, price * 2],
      [ItemId.Gold, price * 60],
      [ItemId.GreenPiece, 20 + seq * 10],
      [ItemId.BluePiece, 10 + seq * 10],
    ]),
  })),
};
