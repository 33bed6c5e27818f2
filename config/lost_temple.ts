import { ItemId } from './ids';
import { type ItemNum, item, range } from './row';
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

const DIFFICULTIES = 3;
const STOREYS = 3;
/** One storey, line by line from below: what its blocks hold. */
const LINES: readonly (readonly number[])[] = [[1], [1, 3], [2, 1, 4], [1, 5], [1, 1, 3], [4, 2], [1]];

function cells(): LostTempleTable['temple_difficulty'] {
  const counts = new Map<number, number>();
  return range(1, DIFFICULTIES).flatMap((difficulty) =>
    range(1, STOREYS).flatMap((storey) => {
      const lines = storey === STOREYS ? [...LINES, [6]] : LINES;
      return lines.flatMap((blocks, line) =>
        blocks.map((event_type, block) => {
          const seen = counts.get(event_type) ?? 0;
          counts.set(event_type, seen + 1);
          // The storeys of a difficulty share the ten battles of its strength.
          const event_id =
            event_type === 1 ? (difficulty - 1) * 10 + (seen % 10) + 1 : event_type === 6 ? difficulty : (seen % 4) + 1;
          return { difficulty, storey, line: line + 1, block: block + 1, event_type, event_id };
        }),
      );
    }),
  );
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
  [5, 10, 0, 2, '稻草娃娃', 'Straw Doll', '普通僵尸生命-10%', 'Plain zombies have 10% less health'],
  [6, 1, 1, 2, '空木箱', 'Wooden Crate', '每场开始送一个绿宝箱', 'A green box at the start'],
  [9, 10, 0, 2, '胶水瓶', 'Pot of Glue', '僵尸移动速度-10%', 'Zombies walk 10% slower'],
  [10, 15, 0, 3, '猎巫锤', 'Witch Hammer', '首领生命-15%', 'Bosses have 15% less health'],
  [11, 8, 0, 2, '四叶草', 'Four-Leaf Clover', '重击几率+8%', 'Heavy hits: +8%'],
  [12, 1, 0, 3, '花园门牌', 'Garden Sign', '花园多一排格子', 'The garden gets one more row'],
  [3, 25, 0, 3, '太阳护符', 'Sun Charm', '攻击力+25%', 'Heroes hit 25% harder'],
  [2, 18, 0, 3, '蜂鸟羽毛', 'Hummingbird Feather', '攻击速度+18%', 'Heroes attack 18% faster'],
  [6, 1, 3, 3, '紫木箱', 'Purple Crate', '每场开始送一个紫宝箱', 'A purple box at the start'],
];

const MISSIONS: readonly (readonly [type: number, target: number, points: number, sc: string, en: string])[] = [
  [1, 3, 20, '在魔王城赢得{0}场战斗', 'Win {0} battles in Demon City'],
  [1, 10, 40, '在魔王城赢得{0}场战斗', 'Win {0} battles in Demon City'],
  [2, 5, 20, '获得{0}件遗物', 'Find {0} relics'],
  [3, 1, 30, '到达魔王城顶层', 'Reach the top floor'],
  [4, 500, 30, '在魔王城击败{0}只僵尸', 'Beat {0} zombies in Demon City'],
];

const price = (id: number, num: number): ItemNum[] => [item(id, num)];

export const lost_temple: LostTempleTable = {
  temple_difficulty: cells(),
  temple_battle: range(1, TEMPLE_STAGES).map((event_id) => ({
    event_id,
    barrier_id: event_id,
    item: [item(ItemId.TemplePoint, 10 + event_id), item(ItemId.Gold, 200 + 50 * event_id)],
  })),
  mission: MISSIONS.map(([type, pram1, points, sc, en], seq) => ({
    seq,
    type,
    pram1,
    describe: text(`lost_temple_mission_${seq}`, sc, en),
    suc: price(ItemId.WeekPoint, points),
  })),
  mission_reward: [20, 50, 80, 110, 140].map((stage_need, seq) => ({
    seq,
    stage_item: ItemId.WeekPoint,
    stage_need,
    stage: [item(ItemId.Diamond, 30 + seq * 20), item(ItemId.BluePiece, 5 + seq * 2)],
  })),
  mysterious_shop: range(1, 4).flatMap((event_id) => [
    { event_id, item: price(ItemId.BluePiece, 5), price_item: price(ItemId.TemplePoint, 30), buy_times: 2 },
    { event_id, item: price(ItemId.GreenKey, 1), price_item: price(ItemId.TemplePoint, 50), buy_times: 1 },
    { event_id, item: price(ItemId.Gold, 1500), price_item: price(ItemId.TemplePoint, 15), buy_times: 3 },
  ]),
  remains: RELICS.map(([, , , color, sc, en, aboutSc, aboutEn], i) => ({
    remains_id: i + 1,
    skill_id: i + 1,
    color,
    remains_name: text(`lost_temple_relic_${i + 1}`, sc, en),
    remains_effect: text(`lost_temple_relic_about_${i + 1}`, aboutSc, aboutEn),
  })),
  remains_entry: RELICS.map(([skill_type, pram1, pram2], i) => ({ skill_id: i + 1, skill_type, pram1, pram2 })),
  bonfire: range(1, 4).map((event_id) => ({ event_id })),
  pub: range(1, 4).map((event_id) => ({
    event_id,
    hero_id1: event_id + 4,
    hero_id2: event_id + 12,
    hero_id3: event_id + 25,
    hero_level1: 5 + event_id,
    hero_level2: 5 + event_id,
    hero_level3: 5 + event_id,
  })),
  end_box: range(1, DIFFICULTIES).map((event_id) => ({
    event_id,
    item: [item(ItemId.Diamond, 50 * event_id), item(ItemId.PurplePiece, 5 * event_id)],
  })),
  temple_shop: [
    { seq: 0, item: price(ItemId.PurplePiece, 5), price_item: price(ItemId.TemplePoint, 200), buy_times: 5 },
    { seq: 1, item: price(ItemId.BlueKey, 1), price_item: price(ItemId.TemplePoint, 150), buy_times: 5 },
    { seq: 2, item: price(ItemId.GeneCrystal, 2), price_item: price(ItemId.TemplePoint, 100), buy_times: 10 },
    { seq: 3, item: price(ItemId.Gold, 5000), price_item: price(ItemId.TemplePoint, 60), buy_times: 20 },
  ],
};
