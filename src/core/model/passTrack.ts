import type { PairRow, TrackRow } from '../../../config/passes';
import type { ItemNum } from '../../../config/row';
import { begunBy } from '../util/begunBy';

// The rules of a reward track. The local server judges by the same ones.

/** A row of any pass, whatever its table calls the columns. */
export interface PassStep {
  /** What a claim calls the row. */
  readonly seq: number;
  /** Its place in a line's `isFetch`. */
  readonly flag: number;
  /** Reached at this progress. */
  readonly level: number;
  /** By line; line 0 is the free one. */
  readonly rewards: readonly ItemNum[];
}

/** What the server tells of a line. */
export interface PassLine {
  readonly isActive: boolean;
  readonly isFetch: readonly boolean[];
}

/** A row as it stands for the player; the lists are by line. */
export interface PassTrackRow {
  readonly cfg: PassStep;
  readonly isActive: readonly boolean[];
  readonly isFetch: readonly boolean[];
  /** The player's progress. */
  readonly level: number;
  /** The progress lies between this row and the next. */
  readonly isShowWire: boolean;
}

/** Rows with three rewards. */
export const trackSteps = (rows: readonly TrackRow[]): PassStep[] =>
  rows.map((row, flag) => ({
    seq: row.seq,
    flag,
    level: row.level,
    rewards: [
      { item_id: row.reward1, num: row.reward_num1 },
      { item_id: row.reward2, num: row.reward_num2 },
      { item_id: row.reward3, num: row.reward_num3 },
    ],
  }));

/** Rows with two rewards, one for each level of the pass. */
export const levelSteps = (rows: readonly (PairRow & { level: number })[]): PassStep[] =>
  rows.map(({ level, free_item, paid_item }) => ({ seq: level, flag: level, level, rewards: [free_item, paid_item] }));

/** Rows with two rewards that are reached at some count, such as a depth. */
export const meterSteps = (rows: readonly (PairRow & { seq: number; meters: number })[]): PassStep[] =>
  rows.map(({ seq, meters, free_item, paid_item }) => ({
    seq,
    flag: seq,
    level: meters,
    rewards: [free_item, paid_item],
  }));

/** Of the periods that had begun when the activity did, the last one. */
export const periodAt = (periods: readonly { time_seq: number; time_stamp: number }[], start: number): number =>
  begunBy(periods, start)?.time_seq ?? 0;

export function trackRows(steps: readonly PassStep[], lines: readonly PassLine[], level: number): PassTrackRow[] {
  return steps.map((cfg, at) => ({
    cfg,
    isActive: cfg.rewards.map((_, line) => line === 0 || (lines[line]?.isActive ?? false)),
    isFetch: cfg.rewards.map((_, line) => lines[line]?.isFetch[cfg.flag] ?? false),
    level,
    isShowWire: level >= cfg.level && level < (steps[at + 1]?.level ?? -Infinity),
  }));
}

export const isReached = ({ cfg, level }: PassTrackRow): boolean => level >= cfg.level;

export const isClaimable = (row: PassTrackRow, line: number): boolean =>
  isReached(row) && row.isActive[line] === true && !row.isFetch[line];

export const hasReward = (row: PassTrackRow): boolean => row.isActive.some((_, line) => isClaimable(row, line));

/** The first row that is unreached or has something to claim; else the last one. */
export function firstOpenRow(rows: readonly PassTrackRow[]): number {
  const at = rows.findIndex((row) => !isReached(row) || hasReward(row));
  return at < 0 ? Math.max(0, rows.length - 1) : at;
}

/** The row that buying a level leads to: the first that is unreached, but never the very first. */
export const rowForSale = (rows: readonly PassTrackRow[]): PassTrackRow | undefined =>
  rows.find((row, at) => at > 0 && !isReached(row));
