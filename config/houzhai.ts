import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';

/** Backyard exploration: blocks of cells, opened by an advert (`item_type` 1), for nothing, or for money. */
export interface HouZaiTable {
  reward_set: {
    seq: number;
    block_num: number;
    /** The rounds of battle that it takes within the period; 0: none. */
    level: number;
    item_type: number;
    price: number;
    item_id: number;
    item_num: number;
  }[];
  other: { days: number }[];
}

const FREE = 0;
const ADVERT = 1;

type Cell = readonly [type: number, price: number, item: number, num: number];
const free = (id: number, num: number): Cell => [FREE, 0, id, num];
const advert = (id: number, num: number): Cell => [ADVERT, 0, id, num];
const paid = (price: Price, id: number, num: number): Cell => [FREE, price, id, num];

/** Each has a free cell, so that nothing ever blocks the way. */
const blocks: readonly (readonly [rounds: number, ...cells: Cell[]])[] = [
  [0, free(ItemId.Gold, 1000)],
  [10, free(ItemId.GreenPiece, 10), advert(ItemId.Diamond, 30), paid(60, ItemId.PurplePiece, 15)],
  [30, free(ItemId.Energy, 20)],
  [60, free(ItemId.Gold, 2500), advert(ItemId.GreenKey, 2), paid(120, ItemId.BlueKey, 8)],
  [100, free(ItemId.BluePiece, 6), advert(ItemId.BluePiece, 12)],
  [150, free(ItemId.GreenKey, 2), advert(ItemId.BlueKey, 1), paid(180, ItemId.PurpleKey, 5)],
  [210, free(ItemId.Diamond, 60)],
  [280, free(ItemId.PurplePiece, 5), advert(ItemId.PurplePiece, 10), paid(300, ItemId.GeneCore, 8)],
];

export const houzhai: HouZaiTable = {
  reward_set: blocks
    .flatMap(([level, ...cells], i) =>
      cells.map(([item_type, price, item_id, item_num]) => ({
        block_num: i + 1,
        level,
        item_type,
        price,
        item_id,
        item_num,
      })),
    )
    .map((cell, seq) => ({ seq, ...cell })),
  other: [{ days: 7 }],
};
