import { ItemId } from './ids';
import { GiftId } from './item/gift';
import { item, type ItemNum } from './row';

export interface DailyBuyTable {
  /** Refreshes a day, and their price, which rises. */
  other: { daily_num: number; re_item: number; re_item_num: number; re_item_num_up: number }[];
  /** What the server picks the day's goods from; the first is the free one. Pieces become those of one hero. */
  goods: { seq: number; item: ItemNum; price: ItemNum; rate: number }[];
}

const priced = (good: ItemNum, price: ItemNum, rate: number) => ({ item: good, price, rate });

export const daily_buy: DailyBuyTable = {
  other: [{ daily_num: 10, re_item: ItemId.Diamond, re_item_num: 20, re_item_num_up: 10 }],
  goods: [
    priced(item(GiftId.GreenHeroes, 1), item(ItemId.Gold, 0), 0),
    priced(item(ItemId.GreenPiece, 10), item(ItemId.Gold, 800), 40),
    priced(item(ItemId.GreenPiece, 25), item(ItemId.Diamond, 50), 15),
    priced(item(ItemId.BluePiece, 8), item(ItemId.Gold, 2500), 25),
    priced(item(ItemId.BluePiece, 15), item(ItemId.Diamond, 100), 12),
    priced(item(ItemId.PurplePiece, 5), item(ItemId.Diamond, 120), 8),
  ].map((good, seq) => ({ seq, ...good })),
};
