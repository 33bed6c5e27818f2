import { Barrier_info } from '../config/Barrier_info';
import { Daily_Challenge } from '../config/Daily_Challenge';
import { hero } from '../config/hero';
import { ItemId, pieceOf } from '../config/ids';
import { Player_level } from '../config/Player_level';
import { item, type ItemNum, range } from '../config/row';

// The rows below follow their tables as soon as those are there.
const gifts: Record<number, { gift: ItemNum[] }> = { 40005: { gift: [item(40000, 100), item(10000, 5)] } };
const genes: Record<number, { level_up_id: number; color: number; item_level: number }> = {
  50001: { level_up_id: 50002, color: 1, item_level: 1 },
  50002: { level_up_id: 0, color: 1, item_level: 2 },
};

/** The one row that holds the constants of a table. */
function constants<T>(rows: readonly T[]): T {
  const [row] = rows;
  if (row === undefined) throw new Error('A table has lost its constants');
  return row;
}

/** What the server reads of the game's tables, and how it finds a row. */
export const tables = {
  player: constants(Player_level.other),
  levels: Player_level.level,
  headFrames: Player_level.head,
  headIcons: Player_level.head_icon,
  adverts: range(1, 24).map((seq) => ({ seq, view: 1, level: 1, ad_param: 3, ad_award: [item(40001, 20)] })),
  advert: (seq: number) => tables.adverts.find((row) => row.seq === seq),
  stages: Barrier_info.Main_info,
  stageBoxes: Barrier_info.Main_item_info,
  returns: range(1, 60).map((barrier_id) => ({
    barrier_id,
    gold_return: 100 + 20 * barrier_id,
    exp_return: 10 + barrier_id,
  })),
  returnHours: 8,
  quickReturns: range(0, 2).map((time) => ({ time, get_item: 40001, get_price: 30 * (time + 1) })),
  calendar: [] as { activity_type: number; begin_day: string; end_day: string }[],
  battleBonus: 5000,
  bosses: Daily_Challenge.Challenge_Boss,
  missions: Daily_Challenge.challenges_missions,
  diamondPacks: [{ seq: 0, chongzhi: 60 }],
  heroes: hero.hero_jihuo,
  hero: (id: number) => hero.hero_jihuo.find((row) => row.hero_id === id),
  /** Gold and pieces for the next level; undefined at the last one. */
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
