/*
 * Holds the constant numbers behind the farm's screens, built once when the module loads. The
 * greenhouse rows are generated from a number range, while the shop offers and the machine items
 * are written out by hand.
 */
import { ItemId } from './ids';
import { type ItemNum, item, range } from './row';

/** What the farm's screens show. Nothing of it can be bought. */
export interface FarmTable {
  greenhouse: { seq: number }[];
  shop: { page: number; reward_item: number; reward_param: number; price1: number }[];
  friend: { seq: number }[];
  /**
   * Each machine field is a list, though one stack of diamonds fills it now: 100, 200 and 300.
   */
  other: { machine_item1: ItemNum[]; machine_item2: ItemNum[]; machine_item3: ItemNum[] }[];
}

export const farm: FarmTable = {
  greenhouse: range(0, 29).map((seq) => ({ seq })),
  shop: [
    { page: 0, reward_item: ItemId.Seedling, reward_param: 1, price1: 100 },
    { page: 0, reward_item: ItemId.Energy, reward_param: 10, price1: 30 },
    { page: 0, reward_item: ItemId.GreenKey, reward_param: 1, price1: 60 },
    { page: 1, reward_item: ItemId.Gold, reward_param: 500, price1: 10 },
  ],
  friend: [],
  other: [
    {
      machine_item1: [item(ItemId.Diamond, 100)],
      machine_item2: [item(ItemId.Diamond, 200)],
      machine_item3: [item(ItemId.Diamond, 300)],
    },
  ],
};
