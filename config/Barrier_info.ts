import { placeOf } from './gardens';
import { HEROES, Quality } from './hero/roster';
import { ItemId, pieceOf } from './ids';
import { RandomGene } from './item/random_dna';
import { type ItemNum, item, list, range, round2 } from './row';
import { text } from './text';
import { MAIN_STAGES, roundsOf } from './wave/main';
import { CHALLENGE_BOSSES, DUNGEON_LEVELS } from './wave/modes';

export interface MainStageRow {
  barrier_id: number;
  /** The stage is cleared when the best round reaches it. */
  round_max: number;
  barrier_name: string;
  barrier_icon: number;
  /** Raised when the stage changes, so that older saved battles are dropped. */
  version: number;
}

/** A box that a round of a main stage opens. */
export interface RoundBoxRow {
  seq: number;
  barrier_id: number;
  round_num: number;
  win: ItemNum[];
}

export interface DungeonRow {
  barrier_id: number;
  /** Stamina for a fight or a sweep. */
  power_spend: number;
  first_win: ItemNum[];
  win: ItemNum[];
  version: number;
}

export interface BarrierTable {
  Main_info: MainStageRow[];
  Main_item_info: RoundBoxRow[];
  /** Level L is row L − 1. */
  Gold_info: DungeonRow[];
  Debries_info: DungeonRow[];
  Challenge_info: { barrier_id: number; version: number }[];
  /** `parm`: what a hero of the weak race gains, per 10000. */
  rush_info: { barrier_id: number; daily_fight_times: number; parm: number }[];
  rush_item_info: { seq: number; kill_num: number; win: ItemNum[] }[];
  backyard_info: { barrier_id: number; daily_fight_times: number }[];
  backyard_item_info: { seq: number; day_num: number; win: ItemNum[] }[];
  /** Fights a day, and the weekdays (1 Monday to 7 Sunday) on which each dungeon is open. */
  other: { daily_fight_times: number; gold_open_day: string; debries_open_day: string }[];
}

function mainRow(stage: number): MainStageRow {
  const { garden, sc, en } = placeOf(stage);
  return {
    barrier_id: stage,
    round_max: roundsOf(stage),
    barrier_name: text(`barrier_name_${stage}`, sc, en),
    barrier_icon: garden,
    // These had more days.
    version: stage >= 5 && stage <= 9 ? 3 : 2,
  };
}

/** Heroes whose pieces the boxes of a stage hold: those that the player owns by then. */
function pieces(stage: number, count: number): ItemNum {
  const owned = HEROES.filter((hero) => hero.id <= 4 || (hero.stage > 0 && hero.stage <= stage));
  const hero = owned[(stage * 5 + count) % owned.length] ?? HEROES[0];
  return item(pieceOf(hero?.id ?? 1), hero?.quality === Quality.Purple ? Math.ceil(count / 2) : count);
}

/** From the stage that opens them on, each one brings a gene. */
const FIRST_GENE = 13;

function geneOf(stage: number): number {
  if (stage >= 30 && stage % 10 === 0) return RandomGene.Yellow;
  if (stage > 60 || stage % 5 === 0) return RandomGene.Purple;
  return stage > 30 ? RandomGene.Blue : RandomGene.Green;
}

function boxes(stage: number): Omit<RoundBoxRow, 'seq'>[] {
  const rounds = roundsOf(stage);
  const gold = round2(300 * 1.045 ** stage);
  const at = [Math.ceil(rounds * 0.3), Math.ceil(rounds * 0.6), rounds];
  const wins: ItemNum[][] = [
    [item(ItemId.Gold, gold), pieces(stage, 5)],
    [item(ItemId.Gold, gold * 2), item(stage < FIRST_GENE ? ItemId.GreenKey : geneOf(stage), 1)],
    [item(ItemId.Diamond, 30), stage % 5 === 0 ? item(ItemId.BlueKey, 1) : pieces(stage, 10)],
  ];
  return at.map((round_num, i) => ({ barrier_id: stage, round_num, win: wins[i] ?? [] }));
}

const dungeon = (win: (level: number) => ItemNum[]) =>
  range(1, DUNGEON_LEVELS).map((barrier_id) => ({
    barrier_id,
    power_spend: 5,
    first_win: [item(ItemId.Diamond, 30), ...win(barrier_id)],
    win: win(barrier_id),
    version: 1,
  }));

export const Barrier_info: BarrierTable = {
  Main_info: range(1, MAIN_STAGES).map(mainRow),
  Main_item_info: range(1, MAIN_STAGES)
    .flatMap(boxes)
    .map((box, seq) => ({ seq, ...box })),
  Gold_info: dungeon((level) => [item(ItemId.Gold, round2(1000 * 1.35 ** (level - 1)))]),
  Debries_info: dungeon((level) => [
    item(ItemId.GreenPiece, 4 + 2 * level),
    ...(level >= 3 ? [item(ItemId.BluePiece, level)] : []),
    ...(level >= 7 ? [item(ItemId.PurplePiece, level - 5)] : []),
  ]),
  Challenge_info: CHALLENGE_BOSSES.map((_, i) => ({ barrier_id: i + 1, version: 1 })),
  rush_info: [{ barrier_id: 1, daily_fight_times: 3, parm: 5000 }],
  rush_item_info: [
    { seq: 0, kill_num: 500, win: [item(ItemId.Gold, 3000), item(ItemId.GreenPiece, 10)] },
    { seq: 1, kill_num: 3000, win: [item(ItemId.Diamond, 60), item(ItemId.BluePiece, 8)] },
    { seq: 2, kill_num: 9000, win: [item(ItemId.Diamond, 100), item(ItemId.PurplePiece, 5)] },
  ],
  backyard_info: [{ barrier_id: 1, daily_fight_times: 3 }],
  backyard_item_info: [10, 30, 60, 100, 150, 220, 300, 400, 520, 660].map((day_num, seq) => ({
    seq,
    day_num,
    win: [item(ItemId.Diamond, 20 + 10 * seq), item(ItemId.BluePiece, 3 + seq)],
  })),
  other: [{ daily_fight_times: 2, gold_open_day: list(1, 3, 5, 7), debries_open_day: list(2, 4, 6, 7) }],
};
