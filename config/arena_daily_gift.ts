/*
 * Lists three arena offers for money, each with a purchase limit and its contents. The type Price
 * admits just the amounts of the recharge table, in tenths of a unit, so 180 stands for 18 units.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { type ItemNum, item } from './row';
import { text } from './text';

export interface ArenaGiftTable {
  gift_list: { seq: number; limit_num: number; item: ItemNum[]; price: Price }[];
  other: { name: string }[];
}

export const arena_daily_gift: ArenaGiftTable = {
  gift_list: [
    { seq: 0, limit_num: 1, price: 60, item: [item(ItemId.ArenaTicket, 5), item(ItemId.Diamond, 120)] },
    { seq: 1, limit_num: 2, price: 60, item: [item(ItemId.ArenaPassItem, 100), item(ItemId.Diamond, 120)] },
    { seq: 2, limit_num: 2, price: 180, item: [item(ItemId.ArenaPassItem, 300), item(ItemId.PurplePiece, 10)] },
  ],
  other: [{ name: text('arena_daily_gift_name', '竞技场每日礼包', 'Daily Gifts') }],
};
