import { hero } from '../config/hero';
import { ItemId, pieceOf } from '../config/ids';
import { item, type ItemNum, range } from '../config/row';

// TEMPORARY until the tables are there.
const player = {
  power_max: 30,
  get_power_num: 20,
  time: 5,
  power_buy_item: 40001,
  power_buy_item_num: 50,
  up: 50,
  link: '',
  name: [item(40001, 100)],
  item_wj: [item(40001, 50)],
  zhuo: [item(40001, 50)],
};
const gifts: Record<number, { gift: ItemNum[] }> = { 40005: { gift: [item(40000, 100), item(10000, 5)] } };
const genes: Record<number, { level_up_id: number; color: number; item_level: number }> = {
  50001: { level_up_id: 50002, color: 1, item_level: 1 },
  50002: { level_up_id: 0, color: 1, item_level: 2 },
};
export const tables = {
  player,
  firstItems: { [ItemId.Gold]: 3000, [ItemId.Diamond]: 100 },
  levels: range(1, 50).map((level) => ({ level, level_up: 100 * level, up: [item(40001, 10)] })),
  headFrames: [
    { head_id: 1, unlock_type: 0, pram1: 0 },
    { head_id: 2, unlock_type: 1, pram1: 3 },
  ],
  headIcons: [
    { head_id: 1, unlock_type: 0, param1: 1 },
    { head_id: 9, unlock_type: 0, param1: 9 },
  ],
  adverts: range(1, 24).map((seq) => ({ seq, view: 1, level: 1, ad_param: 3, ad_award: [item(40001, 20)] })),
  advert: (seq: number) => tables.adverts.find((row) => row.seq === seq),
  stages: range(1, 60).map((barrier_id) => ({ barrier_id, round_max: 10 })),
  stageBoxes: range(1, 60).flatMap((barrier_id) =>
    [3, 6, 10].map((round_num, i) => ({ seq: barrier_id * 3 + i, barrier_id, round_num, win: [item(40001, 10)] })),
  ),
  returns: range(1, 60).map((barrier_id) => ({
    barrier_id,
    gold_return: 100 + 20 * barrier_id,
    exp_return: 10 + barrier_id,
  })),
  returnHours: 8,
  quickReturns: range(0, 2).map((time) => ({ time, get_item: 40001, get_price: 30 * (time + 1) })),
  calendar: [] as { activity_type: number; begin_day: string; end_day: string }[],
  battleBonus: 5000,
  bosses: range(0, 3).map((seq) => ({
    seq,
    barrier_id: seq + 1,
    mission_id1: 4,
    mission_id2: 5,
    mission_id3: 6,
    win1: [item(40000, 1000)],
    win2: [item(40001, 20)],
    win3: [item(40001, 30)],
  })),
  missions: [4, 5, 6].map((mission_id, i) => ({ mission_id, mission_type: 5, pram1: 10 * (i + 1), pram2: 0 })),
  diamondPacks: [{ seq: 0, chongzhi: 60 }],
  heroes: hero.hero_jihuo,
  hero: (id: number) => hero.hero_jihuo.find((row) => row.hero_id === id),
  heroUpCost(id: number, level: number): ItemNum[] | undefined {
    const row = hero.hero_att.find((one) => one.hero_id === id && one.hero_level === level);
    const max = tables.hero(id)?.level_max ?? 0;
    return row && level < max ? [item(ItemId.Gold, row.upgrade), ...row.upgrade2] : undefined;
  },
  todayGains: hero.today_gain,
  gift: (id: number) => gifts[id],
  choices: (_id: number) => 0,
  gene: (id: number) => genes[id],
  geneWorth: (_id: number) => 10,
  geneUpCost: (_id: number) => [item(ItemId.GeneMaterial, 10)],
  geneSlot: (_id: number) => 0,
  drawnFrom(id: number): { items: number[]; handful: number } | undefined {
    const colour = { [ItemId.GreenPiece]: 1, [ItemId.BluePiece]: 2, [ItemId.PurplePiece]: 3 }[id];
    if (!colour) return undefined;
    return {
      items: tables.heroes.filter((row) => row.hero_color === colour).map((row) => pieceOf(row.hero_id)),
      handful: 5,
    };
  },
};
