import { ItemId } from './ids';
import { range } from './row';
import { text } from './text';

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
    /** How far one cart pulls it in a second, and what each further one adds at home and on a raid. */
    speed: number;
    myself_decrease_time: number;
    enemy_decrease_time: number;
    /** How often it grows, against the others. */
    weight: number;
  }[];
  buy_monster: { buy_monster: number; bug_price: number }[];
}

const GOODS: readonly (readonly [id: number, num: number, weight: number])[] = [
  [ItemId.Gold, 400, 6],
  [ItemId.GreenPiece, 2, 4],
  [ItemId.CartPart, 2, 4],
  [ItemId.ResearchNote, 1, 3],
  [ItemId.Pickaxe, 3, 3],
  [ItemId.GeneMaterial, 5, 2],
  [ItemId.Diamond, 5, 1],
  [ItemId.BluePiece, 1, 2],
];

/** By level. From the middle of its track, one cart brings a resource home in 5, 15 and 30 minutes. */
const SPEEDS = [120, 40, 20];

const record = (name: string, titleSc: string, titleEn: string, sc: string, en: string) => ({
  title: text(`territory_${name}_title`, titleSc, titleEn),
  text: text(`territory_${name}`, sc, en),
});

/** What the records say: {0} are the goods, {1} is the other player. */
export const RECORDS = {
  harvest: record('harvest', '满载而归', 'Brought home', '你的小车运回了{0}。', 'Your carts brought in {0}.'),
  loot: record('loot', '掠夺成功', 'A fine haul', '你从{1}那里运回了{0}。', 'You carted {0} away from {1}.'),
  robbed: record('robbed', '被掠夺', 'Robbed!', '{1}拉走了你的{0}。', '{1} made off with your {0}.'),
  repelled: record('repelled', '空手而归', 'Empty-handed', '{1}守住了{0}。', '{1} pulled harder and kept {0}.'),
};

export const territory: TerritoryTable = {
  other: [
    {
      max_num: 300,
      bug_monster_item: ItemId.CartPart,
      re_item: ItemId.TerritoryTicket,
      re_item_num1: 1,
      grid_max: 72000,
      other_territory_refresh: 10,
    },
  ],
  monster_efficiency: [0, 60, 160, 300].map((num, i) => ({ seq: i + 1, num, efficiency: 100 + i * 20 })),
  item_information: SPEEDS.flatMap((speed, at) =>
    GOODS.map(([item_id, num, weight], i) => ({
      seq: at * GOODS.length + i + 1,
      item_id,
      icon: item_id,
      item_level: at + 1,
      item_num: num * (2 * at + 1),
      max_monster: at + 2,
      speed,
      myself_decrease_time: speed,
      enemy_decrease_time: speed * 0.75,
      weight: weight * (SPEEDS.length - at),
    })),
  ),
  buy_monster: range(1, 10).map((buy_monster) => ({ buy_monster, bug_price: 5 * buy_monster ** 2 })),
};
