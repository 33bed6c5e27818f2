import { ItemId, pieceOf } from './ids';
import { RandomGene } from './item/random_dna';
import { item, type ItemNum, range } from './row';
import { text } from './text';
import { TEMPLE_STAGES } from './wave/modes';

/** Demon City: a map of cells, each with an event whose particulars stand in the event's own section. */
export interface LostTempleTable {
  temple_difficulty: {
    difficulty: number;
    storey: number;
    line: number;
    block: number;
    /** 1 battle, 2 merchant, 3 relics, 4 bonfire, 5 tavern, 6 last box. */
    event_type: number;
    event_id: number;
  }[];
  temple_battle: { event_id: number; barrier_id: number; item: ItemNum[] }[];
  mission: { seq: number; type: number; pram1: number; describe: string; suc: ItemNum[] }[];
  mission_reward: { seq: number; stage_item: number; stage_need: number; stage: ItemNum[] }[];
  mysterious_shop: { event_id: number; item: ItemNum[]; price_item: ItemNum[]; buy_times: number }[];
  remains: { remains_id: number; skill_id: number; color: number; remains_name: string; remains_effect: string }[];
  /** By place: what the relics do in battle. */
  remains_entry: { skill_id: number; skill_type: number; pram1: number; pram2: number }[];
  bonfire: { event_id: number }[];
  pub: {
    event_id: number;
    hero_id1: number;
    hero_id2: number;
    hero_id3: number;
    hero_level1: number;
    hero_level2: number;
    hero_level3: number;
  }[];
  end_box: { event_id: number; item: ItemNum[] }[];
  temple_shop: { seq: number; item: ItemNum[]; price_item: ItemNum[]; buy_times: number }[];
}

/** What a quest counts. */
export enum TempleQuest {
  Win = 1,
  Relic,
  Storey,
  Kill,
  Hire,
  Buy,
}

/**
 * The storeys, line by line from below: Battle, Merchant, Relics, Fire, Tavern, the boss (X) and the Chest. Odd lines
 * have three blocks and even ones two; a dot is a gap. The event of the first line is never played.
 */
const STOREYS = [
  ['.F.', 'BB', 'RTR', 'MF', 'BBB', 'RT', 'BMB', 'FR', '.X.', 'C.'],
  ['.F.', 'RT', 'BBB', 'MR', 'TBF', 'BB', 'RFM', 'BR', '.X.', '.C'],
  ['.F.', 'FR', 'BBB', 'TM', 'BRB', 'BB', 'RFR', 'MF', '.X.', 'C.'],
];
const EVENT_TYPES: Readonly<Record<string, number>> = { B: 1, X: 1, M: 2, R: 3, F: 4, T: 5, C: 6 };
/** A storey's battles get harder from line to line; the last is its boss. */
const BATTLES = 5;
const DIFFICULTIES = TEMPLE_STAGES / BATTLES / STOREYS.length;
const TAVERNS_PER_STOREY = 4;
const MERCHANTS = 4;
/** What the boss of each storey gives besides. */
const BOSS_GENES = [RandomGene.Green, RandomGene.Blue, RandomGene.Purple];

function storeyCells(
  difficulty: number,
  storey: number,
  lines: readonly string[],
): LostTempleTable['temple_difficulty'] {
  const strength = (difficulty - 1) * STOREYS.length + storey;
  return lines.flatMap((letters, at) => {
    const ids: Readonly<Record<string, number>> = {
      B: (strength - 1) * BATTLES + lines.slice(0, at + 1).filter((line) => line.includes('B')).length,
      X: strength * BATTLES,
      M: ((storey + at) % MERCHANTS) + 1,
      T: (storey - 1) * TAVERNS_PER_STOREY + (at % TAVERNS_PER_STOREY) + 1,
      C: strength,
    };
    return [...letters].flatMap((letter, block) => {
      const event_type = EVENT_TYPES[letter];
      return event_type
        ? { difficulty, storey, line: at + 1, block: block + 1, event_type, event_id: ids[letter] ?? 1 }
        : [];
    });
  });
}

const RELICS: readonly (readonly [
  type: number,
  pram1: number,
  pram2: number,
  color: number,
  sc: string,
  en: string,
  aboutSc: string,
  aboutEn: string,
])[] = [
  [1, 3, 0, 1, '旧靴子', 'Old Boots', '每场开始多3步', '3 more moves at the start'],
  [2, 8, 0, 1, '发条钥匙', 'Winding Key', '攻击速度+8%', 'Heroes attack 8% faster'],
  [3, 12, 0, 1, '磨刀石', 'Whetstone', '攻击力+12%', 'Heroes hit 12% harder'],
  [4, 1, 0, 2, '贵宾券', 'Guest Pass', '酒馆可以多选一位支援者', 'Taverns lend you a second helper'],
  [6, 1, 1, 2, '空木箱', 'Wooden Crate', '每场开始送一个绿色技能箱', 'A green box at the start'],
  [9, 10, 0, 2, '胶水瓶', 'Pot of Glue', '僵尸移动速度-10%', 'Zombies walk 10% slower'],
  [10, 15, 0, 3, '首领锤', 'Boss Basher', '首领生命-15%', 'Bosses have 15% less health'],
  [11, 8, 0, 2, '四叶草', 'Four-Leaf Clover', '重击概率+8%', 'Heavy hits: +8% chance'],
  [12, 1, 0, 3, '花园门牌', 'Garden Sign', '花园多一排格子', 'The garden gets one more row'],
  [3, 25, 0, 3, '太阳护符', 'Sun Charm', '攻击力+25%', 'Heroes hit 25% harder'],
  [2, 18, 0, 3, '蜂鸟羽毛', 'Swift Feather', '攻击速度+18%', 'Heroes attack 18% faster'],
  [6, 1, 3, 3, '紫木箱', 'Purple Crate', '每场开始送一个紫色技能箱', 'A purple box at the start'],
  [5, 10, 0, 2, '稻草娃娃', 'Straw Doll', '普通僵尸生命-10%', 'Plain zombies have 10% less health'],
];

const MISSIONS: readonly (readonly [type: TempleQuest, target: number, points: number, sc: string, en: string])[] = [
  [TempleQuest.Win, 2, 10, '在魔王城赢得{0}场战斗', 'Win {0} battles in Demon City'],
  [TempleQuest.Win, 5, 20, '在魔王城赢得{0}场战斗', 'Win {0} battles in Demon City'],
  [TempleQuest.Win, 9, 30, '在魔王城赢得{0}场战斗', 'Win {0} battles in Demon City'],
  [TempleQuest.Relic, 4, 20, '获得{0}件遗物', 'Find {0} relics'],
  [TempleQuest.Hire, 2, 10, '在酒馆招募{0}位支援者', 'Hire {0} helpers in taverns'],
  [TempleQuest.Buy, 3, 10, '在魔王城购买{0}件商品', 'Buy {0} things in Demon City'],
  [TempleQuest.Kill, 200, 20, '在魔王城击败{0}只僵尸', 'Beat {0} zombies in Demon City'],
  [TempleQuest.Storey, 1, 20, '打开第一层的宝箱', 'Open the chest on the first floor'],
  [TempleQuest.Storey, STOREYS.length, 40, '打开顶层的宝箱', 'Open the chest on the top floor'],
];

function geneOf(battle: number): ItemNum[] {
  const gene = battle % BATTLES === 0 && BOSS_GENES[(battle / BATTLES - 1) % STOREYS.length];
  return gene ? [item(gene, 1)] : [];
}

const price = (id: number, num: number): ItemNum[] => [item(id, num)];

export const lost_temple: LostTempleTable = {
  temple_difficulty: range(1, DIFFICULTIES).flatMap((difficulty) =>
    STOREYS.flatMap((lines, at) => storeyCells(difficulty, at + 1, lines)),
  ),
  temple_battle: range(1, TEMPLE_STAGES).map((event_id) => ({
    event_id,
    barrier_id: event_id,
    item: [
      item(ItemId.TemplePoint, 40 + 5 * event_id),
      item(ItemId.DevilWarOrder, event_id % BATTLES === 0 ? 40 : 20),
      item(ItemId.Gold, 200 + 50 * event_id),
      ...geneOf(event_id),
    ],
  })),
  mission: MISSIONS.map(([type, pram1, points, sc, en], seq) => ({
    seq,
    type,
    pram1,
    describe: text(`lost_temple_mission_${seq}`, sc.replace('{0}', String(pram1)), en.replace('{0}', String(pram1))),
    suc: price(ItemId.WeekPoint, points),
  })),
  mission_reward: [20, 50, 80, 110, 140, 170].map((stage_need, seq) => ({
    seq,
    stage_item: ItemId.WeekPoint,
    stage_need,
    stage: [item(ItemId.Diamond, 30 + seq * 20), item(ItemId.BluePiece, 5 + seq * 2)],
  })),
  mysterious_shop: range(1, MERCHANTS).flatMap((event_id) => [
    { event_id, item: price(pieceOf(4 + event_id), 5), price_item: price(ItemId.TemplePoint, 40), buy_times: 2 },
    { event_id, item: price(ItemId.GreenKey, 1), price_item: price(ItemId.TemplePoint, 50), buy_times: 1 },
    { event_id, item: price(ItemId.Gold, 1500), price_item: price(ItemId.TemplePoint, 15), buy_times: 3 },
    { event_id, item: price(ItemId.BluePiece, 5), price_item: price(ItemId.Gold, 2000), buy_times: 1 },
    {
      event_id,
      item: price(event_id % 2 ? ItemId.Drill : ItemId.Bomb, 1),
      price_item: price(ItemId.TemplePoint, 25),
      buy_times: 2,
    },
    { event_id, item: price(ItemId.PurplePiece, 3), price_item: price(ItemId.Diamond, 60), buy_times: 1 },
  ]),
  remains: RELICS.map(([, , , color, sc, en, aboutSc, aboutEn], i) => ({
    remains_id: i + 1,
    skill_id: i + 1,
    color,
    remains_name: text(`lost_temple_relic_${i + 1}`, sc, en),
    remains_effect: text(`lost_temple_relic_about_${i + 1}`, aboutSc, aboutEn),
  })),
  remains_entry: RELICS.map(([skill_type, pram1, pram2], i) => ({ skill_id: i + 1, skill_type, pram1, pram2 })),
  bonfire: [{ event_id: 1 }],
  pub: range(1, STOREYS.length * TAVERNS_PER_STOREY).map((event_id) => {
    const level = 3 + 2 * Math.ceil(event_id / TAVERNS_PER_STOREY);
    const heroes = { hero_id1: event_id + 4, hero_id2: event_id + 16, hero_id3: event_id + 28 };
    return { event_id, ...heroes, hero_level1: level, hero_level2: level, hero_level3: level };
  }),
  end_box: range(1, DIFFICULTIES * STOREYS.length).map((event_id) => ({
    event_id,
    item: [
      item(ItemId.Diamond, 30 * event_id),
      item(ItemId.PurplePiece, 2 * event_id),
      item(ItemId.TemplePoint, 50 * event_id),
    ],
  })),
  temple_shop: [
    { seq: 0, item: price(ItemId.PurplePiece, 5), price_item: price(ItemId.TemplePoint, 200), buy_times: 5 },
    { seq: 1, item: price(ItemId.BlueKey, 1), price_item: price(ItemId.TemplePoint, 150), buy_times: 5 },
    { seq: 2, item: price(ItemId.GeneCrystal, 2), price_item: price(ItemId.TemplePoint, 100), buy_times: 10 },
    { seq: 3, item: price(ItemId.Gold, 5000), price_item: price(ItemId.TemplePoint, 60), buy_times: 20 },
    { seq: 4, item: price(ItemId.ResearchNote, 3), price_item: price(ItemId.TemplePoint, 50), buy_times: 5 },
    { seq: 5, item: price(ItemId.CartPart, 10), price_item: price(ItemId.TemplePoint, 80), buy_times: 3 },
    { seq: 6, item: price(ItemId.GeneCore, 2), price_item: price(ItemId.TemplePoint, 240), buy_times: 3 },
    { seq: 7, item: price(ItemId.TerritoryTicket, 2), price_item: price(ItemId.TemplePoint, 40), buy_times: 3 },
  ],
};
