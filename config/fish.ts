import type { Price } from './chongzhireward_spid';
import { BAITS, SKINS, SPECIES, TOOLS, baitItem, fishItem, skinItem, toolItem } from './item/species';
import { ItemId } from './ids';
import { type ItemNum, item, list, range } from './row';
import { text } from './text';

export interface FishTable {
  other: {
    bread_id: number;
    fish_coin: number;
    refresh_time: number;
    reward: number;
    daily_bread: number;
    daily_refresh: number;
    price: Price;
    bread_max: number;
  }[];
  /** Skins, by the tool that wears them. */
  tool_image: {
    image_id: number;
    image_type: number;
    image_name: string;
    parm: number;
    jihuo_item: number;
    show_item: number;
    fish_cion: number;
  }[];
  /** Pages of the handbook. */
  tujian: { seq: number; page: number; group_name: string; group_content: string; reward: ItemNum[] }[];
  island_info: { island_id: number; island_name: string; unlock_level: number }[];
  bait_info: { bait_id: number; item_id: number; bait_effect: number; parm1: number; parm2: number }[];
  shop: {
    seq: number;
    item_id: number;
    num1: number;
    num2: number;
    coin_id: number;
    buy_limit: number;
    record_index: number;
  }[];
  fisher_level: { level: number; level_add: number; exp: number }[];
  fish_info: ({
    fish_id: number;
    type: number;
    quality: number;
    name: string;
    item_id: number;
    res_id: number;
    scale: number;
    score: number;
  } & Record<`length${1 | 2 | 3 | 4}`, number> &
    Record<`reward${1 | 2 | 3 | 4 | 5}`, ItemNum[]>)[];
  daily_order: {
    order_id: number;
    order_name: string;
    dec: string;
    order_star: number;
    order_type: number;
    parm1: number;
    parm2: number;
    icon: number;
    reward: ItemNum[];
  }[];
  tool_info: { tool_id: number; level: number; pram: number; item_id: number; num: number; show_item: number }[];
  rand_point: { type: number; pos_x: number; pos_y: number }[];
}

const ISLANDS: readonly (readonly [sc: string, en: string, level: number])[] = [
  ['荷塘', 'Lily Pond', 1],
  ['珊瑚湾', 'Coral Bay', 5],
  ['荧光海', 'Glowing Sea', 10],
  ['鲸歌深海', 'Whale Deep', 16],
];
const TOOL_LEVELS = 20;

function fishRow(species: (typeof SPECIES)[number], i: number): FishTable['fish_info'][number] {
  const { type, quality } = species;
  const size = 10 + quality * 12 + (i % 5) * 3;
  const coins = (band: number): ItemNum[] => [
    item(ItemId.FishCoin, Math.round(quality * quality * (1 + band * 0.5)) + 1),
  ];
  return {
    fish_id: i + 1,
    type,
    quality,
    name: text(`fish_name_${i + 1}`, species.sc, species.en),
    item_id: fishItem(i + 1),
    res_id: i + 1,
    scale: 0.7 + quality * 0.08,
    score: quality * 10,
    length1: size,
    length2: Math.round(size * 1.4),
    length3: Math.round(size * 1.9),
    length4: Math.round(size * 2.6),
    reward1: coins(0),
    reward2: coins(1),
    reward3: coins(2),
    reward4: coins(3),
    reward5: coins(5),
  };
}

export const fish: FishTable = {
  other: [
    {
      bread_id: ItemId.Bread,
      fish_coin: ItemId.FishCoin,
      refresh_time: ItemId.FishOrderTicket,
      reward: 300,
      daily_bread: 20,
      daily_refresh: 2,
      price: 300,
      bread_max: 30,
    },
  ],
  tool_image: SKINS.map(([image_type, sc, en], i) => ({
    image_id: i + 1,
    image_type,
    image_name: text(`fish_skin_${i + 1}`, sc, en),
    parm: 500,
    jihuo_item: skinItem(i + 1),
    show_item: skinItem(i + 1),
    fish_cion: 100,
  })),
  tujian: ISLANDS.map(([sc, en], i) => ({
    seq: i,
    page: i + 1,
    group_name: text(`fish_group_${i + 1}`, `${sc}图鉴`, `Fish of ${en}`),
    group_content: list(...SPECIES.flatMap((one, fish_) => (one.island === i + 1 ? [fish_ + 1] : []))),
    reward: [item(ItemId.Diamond, 50 + i * 50)],
  })),
  island_info: ISLANDS.map(([sc, en, unlock_level], i) => ({
    island_id: i + 1,
    island_name: text(`fish_island_${i + 1}`, sc, en),
    unlock_level,
  })),
  bait_info: BAITS.map(({ effect: bait_effect, parm1, parm2 }, bait_id) => ({
    bait_id,
    item_id: baitItem(bait_id),
    bait_effect,
    parm1,
    parm2,
  })),
  shop: [
    { item_id: baitItem(1), num1: 5, num2: 20, buy_limit: 0, record_index: -1 },
    { item_id: baitItem(2), num1: 5, num2: 20, buy_limit: 0, record_index: -1 },
    { item_id: baitItem(3), num1: 5, num2: 60, buy_limit: 3, record_index: 0 },
    { item_id: skinItem(2), num1: 1, num2: 800, buy_limit: 1, record_index: 1 },
    { item_id: ItemId.Diamond, num1: 20, num2: 100, buy_limit: 2, record_index: 2 },
    { item_id: ItemId.BluePiece, num1: 5, num2: 120, buy_limit: 2, record_index: 3 },
  ].map((good, seq) => ({ seq, coin_id: ItemId.FishCoin, ...good })),
  fisher_level: range(1, 30).map((level) => ({ level, level_add: (level - 1) * 200, exp: 40 + 20 * level * level })),
  fish_info: SPECIES.map(fishRow),
  daily_order: [
    ...range(1, 4).map((type) => ({ order_type: 1, parm1: 3, parm2: type, star: 1 })),
    ...SPECIES.map((one, i) => ({ order_type: 2, parm1: 1, parm2: i + 1, star: one.quality })),
  ].map(({ order_type, parm1, parm2, star }, i) => {
    const species = order_type === 2 ? SPECIES[parm2 - 1] : undefined;
    const sc = species ? `想要一条${species.sc}` : `想要${parm1}条同类的鱼`;
    const en = species ? `One ${species.en}, please` : `${parm1} fish of one kind, please`;
    return {
      order_id: i + 1,
      order_name: text(
        `fish_order_${i + 1}`,
        species ? `${species.sc}订单` : '拼盘订单',
        species ? `${species.en} Order` : 'Mixed Order',
      ),
      dec: text(`fish_order_about_${i + 1}`, sc, en),
      order_star: star,
      order_type,
      parm1,
      parm2,
      icon: species ? fishItem(parm2) : ItemId.FishCoin,
      reward: [item(ItemId.FishCoin, 10 * star), item(ItemId.Gold, 200 * star)],
    };
  }),
  tool_info: TOOLS.flatMap((_, i) =>
    range(1, TOOL_LEVELS).map((level) => ({
      tool_id: i + 1,
      level,
      pram: level * 100,
      item_id: ItemId.FishCoin,
      num: level < TOOL_LEVELS ? 20 * level * level : 0,
      show_item: toolItem(i + 1),
    })),
  ),
  rand_point: range(1, 4).flatMap((type) =>
    range(0, 7).map((i) => ({
      type,
      pos_x: 80 + ((i * 197 + type * 61) % 620),
      pos_y: 120 + ((i * 131 + type * 89) % 520),
    })),
  ),
};
