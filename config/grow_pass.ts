import { ItemId } from './ids';
import type { TrackPrices, TrackRow } from './passes';
import { range } from './row';

/** The growth fund: two stages of diamonds, paid by role levels. A `seq` is a bit of a flag word, so it stays below 31. */
export interface GrowPassTable {
  grow_pass_set: (TrackRow & { type: number })[];
  /** With all the diamonds of each stage. */
  other: (TrackPrices & { item_num_all: number; item_num_all2: number })[];
}

const ROWS = 12;

const stage = (type: number): GrowPassTable['grow_pass_set'] =>
  range(0, ROWS - 1).map((at) => {
    const free = 20 + 10 * (Math.floor(at / 4) + type);
    return {
      seq: type * ROWS + at,
      type,
      time_seq: 0,
      level: 3 * (type * ROWS + at + 1),
      reward1: ItemId.Diamond,
      reward_num1: free,
      reward2: ItemId.Diamond,
      reward_num2: free * 5,
      reward3: ItemId.Diamond,
      reward_num3: free * 12,
    };
  });

const total = (type: number): number =>
  stage(type).reduce((sum, row) => sum + row.reward_num1 + row.reward_num2 + row.reward_num3, 0);

export const grow_pass: GrowPassTable = {
  grow_pass_set: [...stage(0), ...stage(1)],
  other: [{ price1: 300, price2: 680, item_num_all: total(0), item_num_all2: total(1) }],
};
