import { ItemId } from './ids';
import { type ItemNum, item, range } from './row';

export interface ShopBoxTable {
  /** What stands for one reward of a hero colour. */
  other: { color1_item: number; color2_item: number; color3_item: number }[];
  /** The boxes get better with the experience that opening them gives. The last level shows the need of the one before. */
  box_level: { box_level: number; up_need_exp: number }[];
  /** The price in a currency, and in keys. */
  box_price: {
    box_type: number;
    buy_item_id1: number;
    buy_item_num1: number;
    buy_item_id2: number;
    buy_item_num2: number;
  }[];
  shop_box: {
    box_type: number;
    box_level: number;
    box_item: ItemNum[];
    /** Hero pieces of each colour in one box. */
    color1_num: number;
    color2_num: number;
    color3_num: number;
  }[];
}

const TOP = 10;

interface Box {
  diamonds: number;
  key: number;
  gold: number;
  pieces: readonly [green: number, blue: number, purple: number];
}

const BOXES: readonly Box[] = [
  { diamonds: 60, key: ItemId.GreenKey, gold: 300, pieces: [10, 2, 0] },
  { diamonds: 180, key: ItemId.BlueKey, gold: 800, pieces: [12, 10, 1] },
  { diamonds: 480, key: ItemId.PurpleKey, gold: 2000, pieces: [10, 15, 10] },
];

export const shop_box: ShopBoxTable = {
  other: [{ color1_item: ItemId.GreenPiece, color2_item: ItemId.BluePiece, color3_item: ItemId.PurplePiece }],
  box_level: range(1, TOP).map((box_level) => ({ box_level, up_need_exp: 10 * Math.min(box_level, TOP - 1) ** 2 })),
  box_price: BOXES.map(({ diamonds, key }, box_type) => ({
    box_type,
    buy_item_id1: ItemId.Diamond,
    buy_item_num1: diamonds,
    buy_item_id2: key,
    buy_item_num2: 1,
  })),
  shop_box: BOXES.flatMap(({ gold, pieces }, box_type) =>
    range(1, TOP).map((box_level) => {
      const grown = (count: number): number => Math.round(count * (1 + 0.12 * (box_level - 1)));
      return {
        box_type,
        box_level,
        box_item: [item(ItemId.Gold, grown(gold))],
        color1_num: grown(pieces[0]),
        color2_num: grown(pieces[1]),
        color3_num: grown(pieces[2]),
      };
    }),
  ),
};
