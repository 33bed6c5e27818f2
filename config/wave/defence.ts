import { MonsterType } from '../../src/core/enums/Battle';
import { EntryGroup } from '../entry';
import { kindOf } from '../monster/kinds';
import { monsterRow } from '../monster/page';
import { list, range } from '../row';
import type { RoundRow, WaveTable } from './table';

type Cell = readonly [row: number, column: number];

interface Yard {
  /** From row 9 down to row 0, where the base is: "o" a pot, "x" a rock. The dots are where zombies walk. */
  map: string;
  /** The corners of each way as "row,column", from its gate to the base. */
  ways: readonly string[];
  /** For each day, the ways that are taken in turn, counted from 1. */
  days: readonly (readonly number[])[];
  /** The kinds that come, the plain ones first. */
  kinds: readonly number[];
  elite: number;
  boss: number;
}

// A pot in line with a long stretch suits a plant that shoots along its column, a pot inside a bend one that hits around
// itself. The first three pots of the first yard are those of the lesson in dragging.
const YARDS: readonly Yard[] = [
  {
    map: `
      | .     |
      | .     |
      | .   x |
      | ..... |
      | o   . |
      |   oo. |
      | ..... |
      | .   o |
      | .ooo  |
      | ...   |
    `,
    ways: ['9,1 6,1 6,5 3,5 3,1 0,1 0,3'],
    days: range(1, 10).map(() => [1]),
    kinds: [1, 6, 2, 3, 5],
    elite: 31,
    boss: 71,
  },
  {
    map: `
      |  . .  |
      |  . .  |
      |... ...|
      |.  x  .|
      |.o o o.|
      |... ...|
      |o .o. o|
      |  ...  |
      |  o.o  |
      |   .   |
    `,
    ways: ['9,2 7,2 7,0 4,0 4,2 2,2 2,3 0,3', '9,4 7,4 7,6 4,6 4,4 2,4 2,3 0,3'],
    days: [[1], [2], [1], [2], [1, 2], [2], [1, 2], [1], [2, 1], [1, 2]],
    kinds: [1, 3, 4, 9, 7],
    elite: 32,
    boss: 72,
  },
  {
    map: `
      |.  .  .|
      |.  .  .|
      |.......|
      |o  .  .|
      | oo.oo.|
      |.......|
      |.  x  .|
      |.o o o.|
      |.......|
      |o  .  o|
    `,
    ways: ['9,0 7,0 7,6 4,6 4,0 1,0 1,3 0,3', '9,3 4,3 4,0 1,0 1,3 0,3', '9,6 1,6 1,3 0,3'],
    days: [[1], [2], [1, 2], [3], [1, 3], [2, 3], [1], [2, 1], [3, 2], [1, 2, 3]],
    kinds: [2, 6, 11, 8, 15, 19],
    elite: 34,
    boss: 73,
  },
];

/** Health of a plain zombie. It outgrows the entries of a battle, so stronger heroes hold out for more days. */
const health = (day: number): number => 70 * 1.2 ** (day - 1);
/** The ways are longer than a column of the board. */
const PACE = 1.7;
/** Seconds between two groups, and how many plain zombies a group is worth. */
const GAP = 2.4;
const GROUP = 2.4;
const groupsOf = (dayOfYard: number): number => 5 + Math.floor(dayOfYard / 2);
const EXP = 100;

/** Every cell of a way. */
function cellsOf(way: string): Cell[] {
  const corners = way.split(' ').map((corner) => corner.split(',').map(Number));
  return corners.flatMap(([row = 0, column = 0], at): Cell[] => {
    const [fromRow, fromColumn] = corners[at - 1] ?? [];
    if (fromRow === undefined || fromColumn === undefined) return [[row, column]];
    const steps = Math.abs(row - fromRow) + Math.abs(column - fromColumn);
    const [down, across] = [Math.sign(row - fromRow), Math.sign(column - fromColumn)];
    return range(1, steps).map((step) => [fromRow + down * step, fromColumn + across * step]);
  });
}

function blocksOf({ map }: Yard, stage_id: number): NonNullable<WaveTable['block_pos']> {
  const lines = map
    .trim()
    .split('\n')
    .map((line) => line.trim().slice(1));
  return lines.reverse().flatMap((line, pos_i) =>
    [...line].flatMap((sign, pos_j) => {
      const block_type = 'ox'.indexOf(sign) + 1;
      return block_type > 0 ? { stage_id, pos_i, pos_j, block_type } : [];
    }),
  );
}

/** Three yards of ten days each; the fifth day brings a strong zombie, the tenth a boss. */
export function defenceWaves(id: number): WaveTable {
  const page: WaveTable['monster_page'] = [];
  const placeOf = (kindId: number, day: number): number => {
    const kind = kindOf(kindId);
    const row = monsterRow(kind, page.length + 1, Math.round(health(day) * kind.hp));
    const known = page.find(({ res_id, hp }) => res_id === row.res_id && hp === row.hp);
    if (known) return known.monster_id;
    return page.push({
      ...row,
      speed_min: Math.round(row.speed_min * PACE),
      speed_max: Math.round(row.speed_max * PACE),
    });
  };

  const rounds: RoundRow[][] = [];
  const ways: string[] = [];
  const stage = YARDS.map((yard, at) => {
    const first = rounds.length + 1;
    for (const [dayOfYard, taken] of yard.days.entries()) {
      const day = rounds.length + 1;
      const known = yard.kinds.slice(0, 2 + Math.floor(dayOfYard / 2));
      const kinds = range(0, groupsOf(dayOfYard) - 1).map((group) => known[(group + dayOfYard) % known.length] ?? 1);
      if (dayOfYard % 5 === 4) kinds.splice(3, 0, dayOfYard === 4 ? yard.elite : yard.boss);
      rounds.push(
        kinds.map((kindId, group) => {
          const { hp, type } = kindOf(kindId);
          const monster_num = Math.max(1, Math.min(4, Math.round(GROUP / hp)));
          return {
            round_id: day,
            out_time: GAP,
            out_speed: 0.2,
            monster_id: placeOf(kindId, day),
            monster_exp: Math.round((EXP * (type === MonsterType.Normal ? 1 : 2)) / monster_num),
            monster_num,
            ctrl_type: 1,
            initia_steps: 0,
            route_id: ways.length + (taken[group % taken.length] ?? 1),
          };
        }),
      );
    }
    ways.push(...yard.ways);
    const entries = EntryGroup.Defence;
    return {
      ...{ stage_id: at + 1, round_id: list(...range(first, rounds.length)), res_id: 1 },
      ...{ public_entry_id: entries, win_entry_id: entries },
      ...{ green_entry_id: entries, blue_entry_id: entries, purple_entry_id: entries },
    };
  });

  return {
    round: rounds.flat(),
    stage,
    barrier: stage.map(({ stage_id }, stage_seq) => ({ stage_seq, stage_id })),
    // About one offer a day.
    battle_level: rounds.map((rows, battle_level) => ({ battle_level, battle_exp: EXP * rows.length - EXP / 2 })),
    other: [{ barrier_id: id }],
    monster_page: page,
    monster_skill: [],
    block_pos: YARDS.flatMap((yard, at) => blocksOf(yard, at + 1)),
    monster_way: ways.map((way, at) => ({ route_id: at + 1, route_i_j: list(...cellsOf(way).map(String)) })),
  };
}
