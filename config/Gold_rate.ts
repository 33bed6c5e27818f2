import { range } from './row';

/** How often a new piece is a coin: hundredths of a percent, by round. Other kinds of stage use the main line's. */
export interface GoldRateTable {
  gold_rate: { barrier_type: number; round_id: number; gold_rate: number }[];
}

const MAIN = 0;
const GOLD_DUNGEON = 2;

export const Gold_rate: GoldRateTable = {
  gold_rate: [
    ...range(1, 30).map((round_id) => ({ barrier_type: MAIN, round_id, gold_rate: round_id <= 2 ? 900 : 700 })),
    ...range(1, 8).map((round_id) => ({ barrier_type: GOLD_DUNGEON, round_id, gold_rate: 1500 })),
  ],
};
