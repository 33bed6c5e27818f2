import { ItemId } from './ids';
import { range } from './row';

export interface TerritoryTable {
  other: {
    max_num: number;
    bug_monster_item: number;
    re_item: number;
    re_item_num1: number;
    grid_max: number;
    /** Minutes between two looks at other neighbours. */
    other_territory_refresh: number;
  }[];
  monster_efficiency: { seq: number; num: number; efficiency: number }[];
  item_information: {
    seq: number;
    item_id: number;
    icon: number;
    item_level: number;
    item_num: number;
    max_monster: number;
    speed: number;
    myself_decrease_time: number;
    enemy_decrease_time: number;
  }[];
  buy_monster: { buy_monster: number; bug_price: number }[];
}

const GOODS: readonly (readonly [id: number, num: number])[] = [
  [ItemId.Gold, 800],
  [ItemId.GreenPiece, 5],
  [ItemId.Diamond, 15],
  [ItemId.BluePiece, 4],
  [ItemId.GeneMaterial, 20],
  [ItemId.ResearchNote, 2],
  [ItemId.PurplePiece, 2],
];

export const territory: TerritoryTable = {
  other: [
    {
      max_num: 300,
      bug_monster_item: ItemId.CartPart,
      re_item: ItemId.TerritoryTicket,
      re_item_num1: 1,
      grid_max: 100,
      other_territory_refresh: 10,
    },
  ],
  monster_efficiency: [0, 50, 100, 180, 260].map((num, i) => ({ seq: i + 1, num, efficiency: 60 + i * 20 })),
  item_information: range(1, 3).flatMap((item_level) =>
    GOODS.map(([item_id, num], i) => ({
      seq: (item_level - 1) * GOODS.length + i,
      item_id,
      icon: item_id,
      item_level,
      item_num: num * item_level,
      max_monster: item_level + 1,
      speed: 10,
      myself_decrease_time: 600 * item_level,
      enemy_decrease_time: 900 * item_level,
    })),
  ),
  buy_monster: range(1, 10).map((buy_monster) => ({ buy_monster, bug_price: 5 * buy_monster ** 2 })),
};
