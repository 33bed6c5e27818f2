/*
 * Sets up the tower defence pass with one round, two prices in tenths of a unit and a reward track
 * over the 22 marks 10, 20 and so on to 220.
 */
import { type TrackPrices, type TrackRow, track } from './passes';
import { ALWAYS, range } from './row';

export interface DefencePassTable {
  time_stamp: { time_seq: number; time_stamp: number; inside_res_id: string }[];
  other: TrackPrices[];
  round_pass_set: TrackRow[];
}

export const backyard_pass: DefencePassTable = {
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS, inside_res_id: '' }],
  other: [{ price1: 680, price2: 1280 }],
  round_pass_set: track(
    range(1, 22).map((i) => i * 10),
    21,
  ),
};
