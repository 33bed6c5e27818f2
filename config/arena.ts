import { heroStages } from './backyard';
import { RESEARCHED } from './entry/all';
import { ItemId, pieceOf } from './ids';
import { RandomGene } from './item/random_dna';
import { type ItemNum, item, list, range, seconds } from './row';
import { text } from './text';

export interface ArenaTable {
  other: {
    /** Entries that every line-up may choose, and those that the institute opens. */
    pub_skill_id: string;
    institute_skill_id: string;
    /** Tickets: price in diamonds, how many come by themselves, how many a day can be bought. */
    challenge_item_price: number;
    challenge_item_max: number;
    challenge_item_buy_max: number;
    /** Fights before quick fights are allowed. */
    auto_fight_num: number;
  }[];
  rank: {
    seq: number;
    rank: number;
    rank_order: number;
    rank_icon: number;
    rank_describe: string;
    rank_points: number;
    vic_points: number;
    def_points: number;
    rank_reward: ItemNum[];
  }[];
  rank_reward: { rank_max: number; rank_min: number; item_list: ItemNum[] }[];
  change_level: { color: number; level: number; stage: number }[];
  pvp_skin: {
    seq: number;
    skin_name: string;
    stage_res_id: number;
    /** 1 attack; per 10000: 2 speed, 3 damage, 5 critical damage, 6 to 12 a race's damage; 4 per 10000 of a percent. */
    gain_type: number;
    gain_param: number;
    gain_des: string;
    /** 0: everybody has it. */
    get_type: number;
    /** 0: who has it keeps it. */
    have_time: number;
    /** Row of the goods for money; below 0: not for sale. */
    index: number;
    unlock_type: string;
  }[];
  shop: { seq: number; reward_item: ItemNum[]; money_item: ItemNum[]; buy_num: number }[];
  /** By place: a season's number is its row. */
  free_hero: { time_seq: number; hero_id: string; hero_level: string }[];
  /** The end of each season. */
  time_stamp: { time_seq: number; time_stamp: number }[];
  robot: { seq: number; buff_type: string; buff_param: string }[];
}

/** Two months a season; a test fails in good time before the last one ends. */
const SEASONS = range(1, 15 * 6);

const RANKS: readonly (readonly [sc: string, en: string])[] = [
  ['种子', 'Seed'],
  ['嫩芽', 'Sprout'],
  ['绿叶', 'Leaf'],
  ['花苞', 'Bud'],
  ['繁花', 'Bloom'],
  ['硕果', 'Fruit'],
  ['参天大树', 'Great Tree'],
];
const STEPS = 3;

/** The skins that are earned, and by which tier the second one. Both last to the end of a season. */
export const EarnedSkin = { Winner: 3, Climber: 4 } as const;
export const CLIMBER_RANK = 4;

export const SEASON_MAIL = {
  subject: text('arena_season_subject', '竞技场第{0}赛季奖励', 'Arena season {0}'),
  content: text(
    'arena_season_content',
    '赛季结束了，你排在第{0}名。这是你的奖励！',
    'The season is over. Your place: {0}. Here is your prize!',
  ),
};

const SKINS: readonly {
  sc: string;
  en: string;
  gain: readonly [type: number, param: number, sc: string, en: string];
  index: number;
  unlock: readonly [sc: string, en: string];
}[] = [
  { sc: '晨露花圃', en: 'Morning Bed', gain: [0, 0, '', ''], index: -1, unlock: ['人人都有', 'Yours from the start'] },
  {
    sc: '南瓜田',
    en: 'Pumpkin Patch',
    gain: [3, 500, '英雄伤害+5%', 'Heroes hit 5% harder'],
    index: 0,
    unlock: ['商店购买', 'In the shop'],
  },
  {
    sc: '雪地花园',
    en: 'Snow Garden',
    gain: [2, 300, '英雄攻击速度+3%', 'Heroes attack 3% faster'],
    index: 1,
    unlock: ['商店购买', 'In the shop'],
  },
  {
    sc: '樱花小路',
    en: 'Blossom Lane',
    gain: [9, 800, '毒系英雄伤害+8%', 'Poison heroes hit 8% harder'],
    index: -1,
    unlock: ['赛季第一名', 'Win a season'],
  },
  {
    sc: '月下花园',
    en: 'Moonlit Garden',
    gain: [12, 800, '光系英雄伤害+8%', 'Light heroes hit 8% harder'],
    index: -1,
    unlock: ['达到花苞段位', 'Reach the rank of Bud'],
  },
];

export const arena: ArenaTable = {
  other: [
    {
      pub_skill_id: list(1, 2, 3, 4, 5, 6, 13, 14, 21, 30, 524, 525),
      institute_skill_id: list(...RESEARCHED.slice(0, 2).map(([id]) => id)),
      challenge_item_price: 30,
      challenge_item_max: 5,
      challenge_item_buy_max: 10,
      auto_fight_num: 10,
    },
  ],
  rank: RANKS.flatMap(([sc, en], rank) =>
    range(0, STEPS - 1).map((rank_order) => ({
      seq: rank * STEPS + rank_order,
      rank: rank + 1,
      rank_order: rank_order + 1,
      rank_icon: rank + 1,
      rank_describe: text(`arena_rank_${rank}_${rank_order}`, `${sc}${rank_order + 1}`, `${en} ${rank_order + 1}`),
      rank_points: 100 + rank * 20,
      vic_points: 30,
      def_points: 6 + rank * 3,
      rank_reward: [item(ItemId.Diamond, 30 + rank * 10), item(ItemId.ArenaPassItem, 20 + rank * 5)],
    })),
  ),
  rank_reward: [
    [1, 1, 1000],
    [2, 2, 800],
    [3, 3, 650],
    [4, 10, 500],
    [11, 50, 300],
    [51, 200, 200],
    [201, 1000, 100],
  ].map(([rank_max = 1, rank_min = 1, diamonds = 100]) => ({
    rank_max,
    rank_min,
    item_list: [item(ItemId.Diamond, diamonds), item(ItemId.ArenaPassItem, diamonds / 2)],
  })),
  change_level: heroStages,
  pvp_skin: SKINS.map(({ sc, en, gain, index, unlock }, seq) => ({
    seq,
    skin_name: text(`arena_skin_${seq}`, sc, en),
    stage_res_id: seq + 1,
    gain_type: gain[0],
    gain_param: gain[1],
    gain_des: gain[2] === '' ? '' : text(`arena_skin_gain_${seq}`, gain[2], gain[3]),
    get_type: seq === 0 ? 0 : 1,
    have_time: Number(seq > 0 && index < 0),
    index,
    unlock_type: text(`arena_skin_unlock_${seq}`, unlock[0], unlock[1]),
  })),
  shop: (
    [
      [item(ItemId.PurplePiece, 5), 100, 5],
      [item(ItemId.BluePiece, 10), 60, 10],
      [item(pieceOf(44), 5), 150, 4],
      [item(RandomGene.Purple, 1), 200, 2],
      [item(ItemId.Gold, 3000), 30, 20],
    ] as const
  ).map(([good, price, buy_num], seq) => ({
    seq,
    reward_item: [good],
    money_item: [item(ItemId.ArenaPassItem, price)],
    buy_num,
  })),
  free_hero: [0, ...SEASONS].map((time_seq) => ({
    time_seq,
    hero_id: list(...[5, 14, 23].map((first) => ((first + time_seq * 7) % 46) + 1)),
    hero_level: list(7, 7, 7),
  })),
  time_stamp: SEASONS.map((time_seq) => ({
    time_seq,
    time_stamp: seconds(2026 + Math.floor(time_seq / 6), (time_seq % 6) * 2 + 1, 1),
  })),
  // Each invented player has a small strength of its own; how strong it is in all is the matching's affair.
  robot: range(1, 60).map((seq) => ({ seq, buff_type: list(2 + (seq % 4)), buff_param: list(200 + 100 * (seq % 3)) })),
};
