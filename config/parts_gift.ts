/*
 * Builds three boxes of parts from a list of prices; price and position decide everything else in
 * a row.
 */
import { ItemId } from './ids';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';
import { text } from './text';

export interface PartsGiftTable {
  parts_gift: (Pack & { seq: number; gift_name: string; item: ItemNum[] })[];
}

/**
 * Price 180 has `seq` 1: 60 cart parts, 6 tickets, 180 diamonds. Prices must divide by 3 to keep
 * the parts whole.
 */
export const parts_gift: PartsGiftTable = {
  parts_gift: ([60, 180, 300] as const).map((price, seq) => ({
    seq,
    price,
    discount: 500 + seq * 100,
    gift_name: text(`parts_gift_${seq}`, `零件包${seq + 1}`, `Box of Parts ${seq + 1}`),
    item: contents([
      [ItemId.CartPart, price / 3],
      [ItemId.TerritoryTicket, 3 + seq * 3],
      [ItemId.Diamond, price],
    ]),
  })),
};
