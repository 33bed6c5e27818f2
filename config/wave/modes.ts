import { range } from '../row';
import { buildWaves } from './build';
import type { WaveTable } from './table';

/** The bosses of the daily challenge, in the order of its rows. */
export const CHALLENGE_BOSSES = [78, 80, 81, 82] as const;
export const DUNGEON_LEVELS = 12;
export const TEMPLE_STAGES = 30;
export const TRIALS = 5;

export const challengeWaves = (id: number): WaveTable =>
  buildWaves({
    id,
    level: 18,
    gardens: [10, 10, 10],
    scene: 1 + id,
    kinds: [1, 2, 5, 9, 11, 14],
    elites: [31, 32, 33],
    boss: CHALLENGE_BOSSES[id - 1] ?? 78,
  });

/** The later levels stand beside stages that are twice as long, in which the heroes have more time to grow. */
const dungeonHealth = (id: number): number => (id > 6 ? 0.7 : 1);

/** Many that carry gold, and nobody strong. */
export const goldWaves = (id: number): WaveTable =>
  buildWaves({ id, level: id * 6 - 3, health: dungeonHealth(id), gardens: [8], scene: 4, kinds: [6, 3, 1, 7] });

export const pieceWaves = (id: number): WaveTable =>
  buildWaves({
    id,
    level: id * 6 - 2,
    health: dungeonHealth(id),
    gardens: [8],
    scene: 6,
    kinds: [1, 5, 10],
    elites: [31, 32],
  });

/** One long spell of swapping, then the rush. */
export const rushWaves = (id: number): WaveTable =>
  buildWaves({
    id,
    level: 12,
    gardens: [10],
    scene: 7,
    kinds: [3, 6, 8, 1],
    elites: [31],
    boss: 75,
    steps: { first: 50, later: 6 },
  });

export const templeWaves = (id: number): WaveTable =>
  buildWaves({
    id,
    level: 3 + id,
    gardens: [id % 5 === 0 ? 3 : 2],
    scene: 11,
    kinds: [1, 5, 15, 12, 21],
    elites: [32, 34],
    steps: { first: 50, later: 10 },
    ...(id % 5 === 0 ? { boss: 78 } : {}),
  });

export const trialWaves = (id: number): WaveTable =>
  buildWaves({ id, level: 10 + id * 2, gardens: [6], scene: 2 + id, kinds: [1, 2, 4, 9], elites: [31] });

export const stages = (count: number): number[] => range(1, count);
