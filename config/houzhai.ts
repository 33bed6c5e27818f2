import { ItemId } from './ids';

/** Backyard exploration: blocks of cells, opened by an advert (`item_type` 1), for nothing, or for money. */
export interface HouZaiTable {
  reward_set: {
    seq: number;
    block_num: number;
    /** The main round needed; 0: none. */
    level: number;
    item_type: number;
    price: number;
    item_id: number;
    item_num: number;
  }[];
}

const FREE = 0;
const ADVERT = 1;

const blocks: readonly (readonly (readonly [type: number, price: number, item: number, num: number])[])[] = [
  [
    [FREE, 0, ItemId.Gold, 1000],
    [ADVERT, 0, ItemId.Diamond, 30],
    [FREE, 60, ItemId.PurplePiece, 15],
  ],
  [
    [FREE, 0, ItemId.GreenPiece, 10],
    [ADVERT, 0, ItemId.GreenKey, 2],
    [FREE, 120, ItemId.BlueKey, 8],
  ],
  [
    [FREE, 0, ItemId.Energy, 20],
    [ADVERT, 0, ItemId.BluePiece, 10],
    [FREE, 180, ItemId.PurpleKey, 5],
  ],
  [
    [FREE, 0, ItemId.Diamond, 60],
    [ADVERT, 0, ItemId.PurplePiece, 5],
    [FREE, 300, ItemId.GeneCore, 8],
  ],
];

export const houzhai: HouZaiTable = {
  reward_set: blocks.flatMap((block, i) =>
    block.map(([item_type, price, item_id, item_num], j) => ({
      seq: i * 3 + j,
      block_num: i + 1,
      level: i * 5,
      item_type,
      price,
      item_id,
      item_num,
    })),
  ),
};
