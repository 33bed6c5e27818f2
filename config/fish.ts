/*
 * Builds the fishing game's whole table when the module loads. Species, baits, skins and tools
 * come from the item catalogue; islands, goods and depths are set here, and the rows are computed
 * from both. Most ids are a list position plus one, and the same number goes into item helpers and
 * text keys, so inserting an entry in the middle renumbers all that follow. A fish's price, from
 * its quality and island, feeds its score, its rewards and the pay of its order.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import {
  BAITS,
  GRADES,
  SKINS,
  SPECIES,
  type Species,
  TOOLS,
  baitItem,
  fishItem,
  skinItem,
  toolItem,
} from './item/species';
import { type ItemNum, item, list, range, round2 } from './row';
import { text } from './text';

export interface FishTable {
  other: {
    bread_id: number;
    fish_coin: number;
    /**
     * Holds an item id, that of the order ticket, not a length of time.
     */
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
    /**
     * Grows by 500 with each quality, from 0 at quality 1.
     */
    parm: number;
    jihuo_item: number;
    show_item: number;
    fish_cion: number;
  }[];
  /** Pages of the handbook. */
  tujian: { seq: number; page: number; group_name: string; group_content: string; reward: ItemNum[] }[];
  island_info: { island_id: number; island_name: string; unlock_level: number }[];
  /**
   * Unlike the other ids, `bait_id` counts from 0, and `baitItem` takes the same number. Bait 0 is
   * not among the shop's goods.
   */
  bait_info: { bait_id: number; item_id: number; bait_effect: number; parm1: number; parm2: number }[];
  shop: {
    seq: number;
    item_id: number;
    num1: number;
    num2: number;
    coin_id: number;
    buy_limit: number;
    /**
     * The good's own `seq` if it has a buying limit, otherwise -1. The fourth good, limited to 3,
     * gets 3; the first, unlimited, gets -1.
     */
    record_index: number;
  }[];
  /**
   * Level 10 gets a `level_add` of 9 * 200 = 1800 and an `exp` of 40 + 15 * 100 = 1540 before
   * `round2`.
   */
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
    /**
     * Decides what `parm2` means: for 1 it is a fish type, for 2 a single `fish_id`. `parm1` is
     * the number of fish in both cases.
     */
    order_type: number;
    parm1: number;
    parm2: number;
    icon: number;
    reward: ItemNum[];
  }[];
  /**
   * `num` is 40 * level ** 1.5 before `round2`, so 320 at level 4, and 0 at the last level.
   * `show_item` spreads the grades evenly over the levels: `level - 1` keeps the grade index below
   * `GRADES.length` even at level 20.
   */
  tool_info: { tool_id: number; level: number; pram: number; item_id: number; num: number; show_item: number }[];
  /**
   * Nine points for each type. The remainder scatters the heights without chance and keeps them
   * above or at `top` and short of `bottom`: for type 2 the fourth point gets 300 + (3 * 173 + 89)
   * % 500 = 408.
   */
  rand_point: { type: number; pos_x: number; pos_y: number }[];
}

export type FishRow<Section extends keyof FishTable> = FishTable[Section][number];

/** `worth` multiplies what its fish sell for. Each island has two groups in the handbook: its common and its rare fish. */
const ISLANDS = [
  { sc: '荷塘', en: 'Lily Pond', level: 1, worth: 1, prizes: [item(skinItem(1), 1), item(ItemId.Diamond, 100)] },
  { sc: '珊瑚湾', en: 'Coral Bay', level: 5, worth: 1.4, prizes: [item(skinItem(4), 1), item(ItemId.Diamond, 150)] },
  { sc: '荧光海', en: 'Glowing Sea', level: 10, worth: 1.9, prizes: [item(ItemId.Diamond, 100), item(skinItem(8), 1)] },
  {
    sc: '鲸歌深海',
    en: 'Whale Deep',
    level: 16,
    worth: 2.5,
    prizes: [item(ItemId.Diamond, 200), item(skinItem(3), 1)],
  },
] as const;
/**
 * The position picks both the slice of an island's species and the one of its two prizes that the
 * group pays.
 */
const GROUPS = [
  ['常客', 'Regulars'],
  ['稀客', 'Rare Guests'],
] as const;
/**
 * Two groups of three cover six species an island; a seventh would appear on no handbook page.
 */
const GROUP_SIZE = 3;
const TOOL_LEVELS = 20;
const FISHER_LEVELS = 30;
/** Coins for a small fish of the first island, by quality. */
const PRICES = [6, 12, 30, 80] as const;
/**
 * Position plus one is the fish type. Each type needs at least one species, since its platter
 * order takes its icon from the first one found.
 */
const TYPE_NAMES = [
  ['深海鱼', 'deep-sea fish', 'Deep-Sea Platter'],
  ['淡水鱼', 'freshwater fish', 'Pond Platter'],
  ['热带鱼', 'tropical fish', 'Tropical Platter'],
  ['水生生物', 'aquatic creature', 'Creature Platter'],
] as const;

/**
 * Quality 3 on island 2 gives 30 * 1.4 = 42. An unknown quality makes the price 0, an unknown
 * island leaves it unmultiplied.
 */
const priceOf = ({ quality, island }: Species): number =>
  (PRICES[quality - 1] ?? 0) * (ISLANDS[island - 1]?.worth ?? 1);

/**
 * `length` must be above 0, as it is used in a logarithm and as a divisor. The logarithm keeps big
 * fish from filling the screen: length 1 gives a scale of 0.5, length 10 only 0.78. With a price
 * of 42 and length 2 the score is 42 * 4 / 2 = 84, and `reward2` is 54.6 rounded to 55 coins.
 */
function fishRow(species: Species, i: number): FishRow<'fish_info'> {
  const { type, quality, length } = species;
  const coins = (times: number): ItemNum[] => [item(ItemId.FishCoin, Math.round(priceOf(species) * times))];
  return {
    fish_id: i + 1,
    type,
    quality,
    name: text(`fish_name_${i + 1}`, ...species.name),
    item_id: fishItem(i + 1),
    res_id: i + 1,
    scale: Math.round(50 + 12 * Math.log(length)) / 100,
    // What a fish scores goes with its price, not with how large its kind is.
    score: Math.max(1, Math.round((priceOf(species) * 4) / length)),
    length1: length * 120,
    length2: length * 145,
    length3: length * 170,
    length4: length * 190,
    reward1: coins(1),
    reward2: coins(1.3),
    reward3: coins(1.7),
    reward4: coins(2.2),
    reward5: coins(3),
  };
}

/**
 * The id and the two texts are left out because they depend on the place in the finished list,
 * where the four platters come first: species 1 has order 5.
 */
type Order = Omit<FishRow<'daily_order'>, 'order_id' | 'order_name' | 'dec'> & {
  name: readonly [sc: string, en: string];
  about: readonly [sc: string, en: string];
};

/** An order for a single species usually pays more than its fish would sell for. */
const ORDERS: Order[] = [
  ...TYPE_NAMES.map(([sc, en, platter], i): Order => ({
    name: [`${sc}拼盘`, platter],
    about: [`随便哪种${sc}都行`, `Any ${en} will do`],
    order_star: 2,
    order_type: 1,
    parm1: 4,
    parm2: i + 1,
    icon: fishItem(SPECIES.findIndex(({ type }) => type === i + 1) + 1),
    reward: [item(ItemId.FishCoin, 220)],
  })),
  ...SPECIES.map((species, i): Order => {
    const [sc, en] = species.name;
    // Rarer fish are asked for in smaller numbers: 3, 2, 1 and 1 for qualities 1 to 4.
    const count = Math.max(1, 4 - species.quality);
    // Four times what the wanted fish sell for: two of quality 2 from the first island give 12 * 2
    // * 4 = 96 before `round2`. Quality 4 pays diamonds, so this amount goes unused there.
    const pay = round2(priceOf(species) * count * 4);
    // Two stars belong to the platters, so qualities 1 to 4 get 1, 3, 4 and 5.
    return {
      name: species.name,
      about: [`厨房想要${sc}`, `Wanted: ${en}`],
      order_star: species.quality === 1 ? 1 : species.quality + 1,
      order_type: 2,
      parm1: count,
      parm2: i + 1,
      icon: fishItem(i + 1),
      reward: [species.quality === 4 ? item(ItemId.Diamond, 50) : item(ItemId.FishCoin, pay)],
    };
  }),
];

/** `buy_limit` 0: as many as the player likes. */
const GOODS: readonly (readonly [item_id: number, num: number, price: number, buy_limit: number])[] = [
  [baitItem(1), 5, 20, 0],
  [baitItem(2), 5, 30, 0],
  [baitItem(3), 5, 40, 0],
  [baitItem(4), 5, 60, 3],
  [baitItem(5), 5, 120, 3],
  [ItemId.FishOrderTicket, 1, 60, 3],
  [ItemId.Diamond, 20, 300, 2],
  [ItemId.BluePiece, 5, 400, 2],
  [skinItem(6), 1, 600, 1],
  [skinItem(2), 1, 2000, 1],
  [skinItem(7), 1, 2400, 1],
  [skinItem(5), 1, 6000, 1],
];

/** Between which heights of the tank each type of fish swims. */
const DEPTHS = [
  [900, 1300],
  [300, 800],
  [400, 1000],
  [700, 1340],
] as const;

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
  tool_image: SKINS.map(({ tool, name, quality }, i) => ({
    image_id: i + 1,
    image_type: tool,
    image_name: text(`fish_skin_${i + 1}`, ...name),
    parm: (quality - 1) * 500,
    jihuo_item: skinItem(i + 1),
    show_item: skinItem(i + 1),
    fish_cion: quality * 100,
  })),
  tujian: ISLANDS.flatMap(({ sc, en, prizes }, i) => {
    // Keeps the order of `SPECIES`, so an island's common fish must stand before its rare ones
    // there: the first three become the regulars.
    const ids = SPECIES.flatMap(({ island }, at) => (island === i + 1 ? [at + 1] : []));
    // `seq` runs on across islands: the rare group of island 3 gets 2 * 2 + 1 = 5.
    return GROUPS.map(([groupSc, groupEn], group) => ({
      seq: i * GROUPS.length + group,
      page: i + 1,
      group_name: text(`fish_group_${i + 1}_${group}`, sc + groupSc, `${en} ${groupEn}`),
      group_content: list(...ids.slice(group * GROUP_SIZE, (group + 1) * GROUP_SIZE)),
      reward: prizes.slice(group, group + 1),
    }));
  }),
  island_info: ISLANDS.map(({ sc, en, level }, i) => ({
    island_id: i + 1,
    island_name: text(`fish_island_${i + 1}`, sc, en),
    unlock_level: level,
  })),
  bait_info: BAITS.map(({ effect: bait_effect, parm1, parm2 }, bait_id) => ({
    bait_id,
    item_id: baitItem(bait_id),
    bait_effect,
    parm1,
    parm2,
  })),
  shop: GOODS.map(([item_id, num1, num2, buy_limit], seq) => ({
    seq,
    item_id,
    num1,
    num2,
    coin_id: ItemId.FishCoin,
    buy_limit,
    record_index: buy_limit > 0 ? seq : -1,
  })),
  fisher_level: range(1, FISHER_LEVELS).map((level) => ({
    level,
    level_add: (level - 1) * 200,
    exp: round2(40 + 15 * level * level),
  })),
  fish_info: SPECIES.map(fishRow),
  daily_order: ORDERS.map(({ name, about, ...order }, i) => ({
    order_id: i + 1,
    order_name: text(`fish_order_${i + 1}`, ...name),
    dec: text(`fish_order_about_${i + 1}`, ...about),
    ...order,
  })),
  tool_info: TOOLS.flatMap((_, i) =>
    range(1, TOOL_LEVELS).map((level) => ({
      tool_id: i + 1,
      level,
      pram: level * 250,
      item_id: ItemId.FishCoin,
      num: level < TOOL_LEVELS ? round2(40 * level ** 1.5) : 0,
      show_item: toolItem(i + 1, Math.floor(((level - 1) * GRADES.length) / TOOL_LEVELS)),
    })),
  ),
  // The first and the last point of a type lie beside the screen: there one fish makes way for another.
  rand_point: DEPTHS.flatMap(([top, bottom], i) =>
    [-120, 120, 260, 400, 540, 680, 200, 600, 920].map((pos_x, at) => ({
      type: i + 1,
      pos_x,
      pos_y: top + ((at * 173 + i * 89) % (bottom - top)),
    })),
  ),
};
