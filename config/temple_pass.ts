/*
 * Builds the twenty rows of a pass counted in badges. `track` makes them as for other passes, then
 * its `level` is handed on as `item_num`.
 */
import { ItemId } from './ids';
import { type TrackPrices, type TrackRow, track } from './passes';
import { ALWAYS, type ItemNum, item, range } from './row';

export interface TemplePassTable {
  /** A row is reached with `item_num` badges. */
  round_pass_set: (Omit<TrackRow, 'level'> & { item_num: number })[];
  other: (TrackPrices & { unlock_item: ItemNum })[];
  time_stamp: { time_seq: number; time_stamp: number; inside_res_id: string }[];
}

/**
 * The first row needs 0 badges, the last 950; pieces of hero 15 first come at 200.
 */
export const temple_pass: TemplePassTable = {
  round_pass_set: track(
    range(0, 19).map((i) => i * 50),
    15,
  ).map(({ level, ...row }) => ({ ...row, item_num: level })),
  other: [{ price1: 680, price2: 1280, unlock_item: item(ItemId.Diamond, 40) }],
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS, inside_res_id: '' }],
};
