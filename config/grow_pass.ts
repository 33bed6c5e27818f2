import { type TrackPrices, type TrackRow, track } from './passes';
import { range } from './row';

/** The growth fund: two stages, paid by role levels. */
export interface GrowPassTable {
  grow_pass_set: (TrackRow & { type: number })[];
  other: (TrackPrices & { item_num_all: number; item_num_all2: number })[];
}

const stage = (type: number, levels: readonly number[], first: number): GrowPassTable['grow_pass_set'] =>
  track(levels, type === 0 ? 7 : 13).map((row) => ({ ...row, seq: first + row.seq, type }));

const FIRST = range(1, 12).map((i) => i * 3);
const SECOND = range(13, 24).map((i) => i * 3);

export const grow_pass: GrowPassTable = {
  grow_pass_set: [...stage(0, FIRST, 0), ...stage(1, SECOND, FIRST.length)],
  other: [{ price1: 300, price2: 680, item_num_all: 3000, item_num_all2: 5000 }],
};
