import { ItemId } from './ids';
import { type ItemNum, item } from './row';

/** One row per place where a rewarded advert is offered; a column `<spid>_view` overrides `view` for one package. */
export interface AdTable {
  ad_type: {
    seq: number;
    view: number;
    level: number;
    /** Adverts a day; 0: as many as the player likes. */
    ad_param: number;
    ad_award: ItemNum[];
  }[];
}

const rows: readonly (readonly [seq: number, level: number, perDay: number, ...award: ItemNum[]])[] = [
  [1, 3, 5],
  [2, 2, 1],
  [3, 2, 3, item(ItemId.Diamond, 20)],
  [4, 2, 3, item(ItemId.Gold, 1000)],
  [5, 2, 3],
  [6, 2, 3],
  [7, 2, 3, item(ItemId.Energy, 10)],
  [8, 1, 0],
  [9, 2, 0],
  [10, 5, 3, item(ItemId.Gold, 1500)],
  [11, 3, 1],
  [12, 2, 10, item(ItemId.Gold, 400), item(ItemId.GreenPiece, 6), item(ItemId.BluePiece, 2)],
  [13, 3, 3],
  [14, 3, 3],
  [15, 3, 5],
  [16, 3, 5],
  [17, 3, 3, item(ItemId.Pickaxe, 10)],
  [18, 3, 2, item(ItemId.Drill, 1)],
  [19, 3, 2, item(ItemId.Bomb, 1)],
  [20, 3, 5],
  [21, 3, 5],
  [22, 3, 3, item(ItemId.Bread, 10)],
  [23, 1, 0],
  [24, 2, 0],
];

export const ad_cfg: AdTable = {
  ad_type: rows.map(([seq, level, ad_param, ...ad_award]) => ({
    seq,
    view: 1,
    level,
    ad_param,
    ad_award,
  })),
};
