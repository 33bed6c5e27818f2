import { list, range } from '../row';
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

/** Many that carry gold, and nobody strong. */
export const goldWaves = (id: number): WaveTable =>
  buildWaves({ id, level: id * 6 - 3, gardens: [8], scene: 4, kinds: [6, 3, 1, 7] });

export const pieceWaves = (id: number): WaveTable =>
  buildWaves({ id, level: id * 6 - 2, gardens: [8], scene: 6, kinds: [1, 5, 10], elites: [31, 32] });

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
    level: 8 + id * 2,
    gardens: [id % 5 === 0 ? 3 : 2],
    scene: 9,
    kinds: [1, 5, 15, 12, 21],
    elites: [32, 34],
    steps: { first: 50, later: 10 },
    ...(id % 5 === 0 ? { boss: 78 } : {}),
  });

export const trialWaves = (id: number): WaveTable =>
  buildWaves({ id, level: 10 + id * 3, gardens: [6], scene: 2 + id, kinds: [1, 2, 4, 9], elites: [31] });

/** Both sides of an arena fight the same waves on three columns. */
export const arenaWaves = (id: number): WaveTable => {
  const waves = buildWaves({ id, level: 14, gardens: [20], scene: 1, kinds: [1, 2, 5, 7], elites: [31, 32] });
  for (const row of waves.round) row.ctrl_type = 11;
  return waves;
};

/** Ways over the board of the tower defence, as cells "row,column" from the gate to the base. */
const WAYS = [
  ['8,1', '5,1', '5,5', '2,5', '2,1', '0,1'],
  ['8,5', '5,5', '5,1', '2,1', '2,5', '0,5'],
] as const;

/** Where the ways leave room: pots, and a few stones. Cell (1, 3) is the one that the first lesson uses. */
const POTS: readonly (readonly [row: number, column: number])[] = [
  [1, 3],
  [1, 2],
  [1, 4],
  [3, 2],
  [3, 3],
  [3, 4],
  [4, 2],
  [4, 3],
  [4, 4],
  [6, 2],
  [6, 3],
  [6, 4],
  [7, 3],
];

export const defenceWaves = (id: number): WaveTable => {
  const waves = buildWaves({
    id,
    level: 8,
    gardens: [12, 12, 12],
    scene: 1,
    kinds: [1, 3, 5, 7],
    elites: [31, 32],
    boss: 71,
  });
  for (const [i, row] of waves.round.entries()) row.route_id = (i % WAYS.length) + 1;
  return {
    ...waves,
    block_pos: waves.stage.flatMap(({ stage_id }) => [
      ...POTS.slice(0, 7 + stage_id * 2).map(([pos_i, pos_j]) => ({ stage_id, pos_i, pos_j, block_type: 1 })),
      { stage_id, pos_i: 3, pos_j: 0, block_type: 2 },
      { stage_id, pos_i: 3, pos_j: 6, block_type: 2 },
    ]),
    monster_way: WAYS.map((way, i) => ({ route_id: i + 1, route_i_j: list(...way) })),
  };
};

export const stages = (count: number): number[] => range(1, count);
