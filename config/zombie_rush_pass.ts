import { ItemId } from './ids';
import { type TrackPrices, type TrackRow, track } from './passes';
import { ALWAYS, type ItemNum, item, range } from './row';

/** The pass counts hordes of so many beaten zombies: a single rush would else run through all of it. */
export const HORDE = 25;

export interface ZombieRushPassTable {
  round_pass_set: TrackRow[];
  time_stamp: { time_seq: number; time_stamp: number; inside_res_id: string }[];
  other: (TrackPrices & { unlock_item: ItemNum })[];
}

export const zombie_rush_pass: ZombieRushPassTable = {
  round_pass_set: track([...range(2, 20).map((i) => i * 2), 44, 48, 50], 23),
  time_stamp: [{ time_seq: 0, time_stamp: ALWAYS, inside_res_id: '' }],
  other: [{ price1: 680, price2: 1280, unlock_item: item(ItemId.Diamond, 30) }],
};
