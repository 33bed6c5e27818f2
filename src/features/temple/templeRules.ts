import type { LostTempleTable } from '../../../config/lost_temple';
import type { TemplePassTable } from '../../../config/temple_pass';
import { type PassStep, trackSteps } from '../../core/model/passTrack';

// What the client and the local server agree on about the temple's map.

export enum LostReqType {
  INFO,
  TEMPLE_SHOP_INFO,
  TEMPLE_SHOP_BUY,
  START,
  MOVE,
  MYSTERIOUS_SHOP,
  SELECT_REMAINS,
  SELECT_BONFIRE,
  SELECT_PUB_HERO,
  OPEN_END_BOX,
  SET_FIGHT,
  NEXT_STOREY,
  MISSION,
  MISSION_REWARD,
  ENERGY_CONSUME,
}

export enum LostEventType {
  Battle = 1,
  Merchant,
  Relics,
  Bonfire,
  Tavern,
  EndBox,
}

export type TempleCell = LostTempleTable['temple_difficulty'][number];

/** A rested hero's stamina; each victory takes one point. */
export const FULL_STAMINA = 3;
export const LINE_UP_SLOTS = 4;
/** Where the line-up stands on the first line of a storey. */
export const START_BLOCK = 2;
/** The relic with which a tavern lends two heroes. */
export const TAVERN_RELIC = 4;
/** Higher storeys repeat this one. */
const LAST_LAYOUT = 3;

export const cellsOfStorey = (all: readonly TempleCell[], difficulty: number, storey: number): TempleCell[] =>
  all.filter((cell) => cell.difficulty === difficulty && cell.storey === Math.min(storey, LAST_LAYOUT));

/** Whether a block of `line` touches the block `from` below it. Even lines lie half a cell to the right. */
export const isStep = (from: number, line: number, block: number): boolean =>
  block === from || block === from + (line % 2 === 0 ? -1 : 1);

/** The three heroes of a tavern. */
export const pubOffers = (row: LostTempleTable['pub'][number]): { heroid: number; heroLevel: number }[] => [
  { heroid: row.hero_id1, heroLevel: row.hero_level1 },
  { heroid: row.hero_id2, heroLevel: row.hero_level2 },
  { heroid: row.hero_id3, heroLevel: row.hero_level3 },
];

/** The rows of the temple's pass. */
export const badgeSteps = (rows: TemplePassTable['round_pass_set']): PassStep[] =>
  trackSteps(rows.map((row) => ({ ...row, level: row.item_num })));
