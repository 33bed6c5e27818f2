/*
 * Turns short tuples into the rows of the shop, five of gold for diamonds and two of genes for
 * materials, and keeps a separate list of money prices.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { RandomGene } from './item/random_dna';

export interface ShopTable {
  /** Page 0: the gold section; page 1: genes for materials, the better one second. */
  shop: {
    index: number;
    page: number;
    item_id: number;
    item_num: number;
    exchange_item_id: number;
    exchange_item_num: number;
  }[];
  /** Goods for money that other screens sell, by index. */
  shop_rmb: { index: number; price: Price }[];
}

/**
 * `cost` is the id of the item paid with, `price` how many of it. Larger gold rows pay better: 75
 * gold per diamond in the first, 100 in the last.
 */
const rows: readonly (readonly [page: number, item: number, count: number, cost: number, price: number])[] = [
  [0, ItemId.Gold, 1500, ItemId.Diamond, 20],
  [0, ItemId.Gold, 8000, ItemId.Diamond, 100],
  [0, ItemId.Gold, 25000, ItemId.Diamond, 300],
  [0, ItemId.Gold, 45000, ItemId.Diamond, 500],
  [0, ItemId.Gold, 100000, ItemId.Diamond, 1000],
  [1, RandomGene.Blue, 1, ItemId.GeneCrystal, 5],
  [1, RandomGene.Purple, 1, ItemId.GeneCore, 5],
];

/**
 * `index` runs on across the pages, so page 1 begins at 5. A row put in between shifts the index
 * of those after it.
 */
export const shop_cfg: ShopTable = {
  shop: rows.map(([page, item_id, item_num, exchange_item_id, exchange_item_num], index) => ({
    index,
    page,
    item_id,
    item_num,
    exchange_item_id,
    exchange_item_num,
  })),
  shop_rmb: [
    { index: 0, price: 300 },
    { index: 1, price: 680 },
  ],
};
