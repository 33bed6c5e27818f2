/*
 * Builds one trial for each lent hero in `STARS` and one time window per month over fifteen years;
 * trials and windows all carry `time_seq` 0.
 */
import { PLANTS } from './entry/all';
import { ItemId, pieceOf } from './ids';
import { type ItemNum, item, list, range, seconds } from './row';
import { TRIALS } from './wave/modes';

/** Battles with a lent hero and a given line-up. */
export interface HeroTrialTable {
  trial: {
    seq: number;
    time_seq: number;
    barrier_id: number;
    hero_id: number;
    res_id: number;
    win: ItemNum[];
    lineup_hero_id: string;
    /**
     * Same order as `lineup_hero_id`: the lent hero comes first with level 10, the other three
     * have 5.
     */
    hero_level: string;
    entries: string;
    /** How often each place of the line-up is drawn. */
    hero_rate: string;
  }[];
  time_stamp: { time_seq: number; time_stamp: number; end_time_stamp: number }[];
}

/**
 * Stays fixed while months count up to 180, so `seconds` has to carry month 13 into January 2027.
 */
const FIRST_YEAR = 2026;
const YEARS = 15;
/**
 * The place sets the battle: hero 13 gets `seq` 1 and barrier 2.
 */
const STARS = [7, 13, 27, 43, 45].slice(0, TRIALS);

export const hero_trial: HeroTrialTable = {
  trial: STARS.map((hero_id, seq) => ({
    seq,
    time_seq: 0,
    barrier_id: seq + 1,
    hero_id,
    res_id: hero_id,
    win: [item(pieceOf(hero_id), 10), item(ItemId.Diamond, 30)],
    lineup_hero_id: list(hero_id, 1, 2, 10),
    hero_level: list(10, 5, 5, 5),
    entries: list(
      ...(PLANTS.find((plant) => plant.hero === hero_id)
        ?.own.slice(0, 2)
        .map(([id]) => id) ?? []),
    ),
    hero_rate: list(40, 20, 20, 20),
  })),
  // The trials can be won once a month.
  time_stamp: range(1, 12 * YEARS).map((month) => ({
    time_seq: 0,
    time_stamp: seconds(FIRST_YEAR, month, 1),
    end_time_stamp: seconds(FIRST_YEAR, month + 1, 1),
  })),
};
