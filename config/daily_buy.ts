import { ItemId, pieceOf } from './ids';
import { type ItemNum, item } from './row';

export interface DailyBuyTable {
  /** Refreshes a day, and their price, which rises. */
  other: { daily_num: number; re_item: number; re_item_num: number; re_item_num_up: number }[];
  /** What the server picks the day's goods from; the first is the free one. */
  goods: { seq: number; item: ItemNum; price: ItemNum; rate: number }[];
}

const priced = (good: ItemNum, price: ItemNum, rate: number) => ({ item: good, price, rate });

export const daily_buy: DailyBuyTable = {
  other: [{ daily_num: 10, re_item: ItemId.Diamond, re_item_num: 20, re_item_num_up: 10 }],
  goods: [
    priced(item(ItemId.Gold, 500), item(ItemId.Gold, 0), 0),
    ...[1, 2, 3, 4].map((hero) => priced(item(pieceOf(hero), 10), item(ItemId.Gold, 1000), 40)),
    ...[5, 8, 10, 16, 17].map((hero) => priced(item(pieceOf(hero), 8), item(ItemId.Gold, 2500), 25)),
    ...[6, 7, 11, 13].map((hero) => priced(item(pieceOf(hero), 5), item(ItemId.Diamond, 120), 12)),
    priced(item(ItemId.GreenKey, 1), item(ItemId.Diamond, 45), 30),
    priced(item(ItemId.BlueKey, 1), item(ItemId.Diamond, 140), 15),
    priced(item(ItemId.Energy, 10), item(ItemId.Diamond, 25), 25),
    priced(item(ItemId.GeneMaterial, 30), item(ItemId.Gold, 1500), 20),
  ].map((good, seq) => ({ seq, ...good })),
};
