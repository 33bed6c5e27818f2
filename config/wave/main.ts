import { MonsterType } from '../../src/core/enums/Battle';
import { MAIN_STAGES, placeOf } from '../gardens';
import { kindOf, MONSTERS } from '../monster/kinds';
import { range } from '../row';
import { buildWaves, type WaveSource } from './build';
import { cellsOf, GROUND, type GroundName } from './cells';
import { EASED } from './later';
import { PLANS } from './plans';
import { EARLY } from './strength';
import type { SpecialCellRow, WaveTable } from './table';

export { MAIN_STAGES };

/** The first battles are short, so that the home screen and the first boss come soon; none before the tenth is long. */
const FIRST_DAYS = [[5], [5], [6], [7], [8], [4, 3], [4, 3], [4, 3], [3, 3], [5, 5]];

function gardens(stage: number): number[] {
  const first = FIRST_DAYS[stage - 1];
  if (first) return first;
  if (stage <= 40) return stage % 2 === 0 ? [8, 7] : [15];
  return stage % 2 === 0 ? [10, 10] : [7, 7, 6];
}

export const roundsOf = (stage: number): number => gardens(stage).reduce((sum, rounds) => sum + rounds, 0);

const of = (type: MonsterType, stage: number): number[] =>
  MONSTERS.filter((kind) => kind.type === type && kind.from <= stage).map((kind) => kind.id);

/** The newest kind always comes, with a few old friends that change from stage to stage. */
function kinds(stage: number): number[] {
  const known = of(MonsterType.Normal, stage);
  const newest = known.slice(-2);
  const rest = known.slice(0, -2);
  const start = (stage * 3) % Math.max(1, rest.length);
  const friends = [...rest.slice(start), ...rest.slice(0, start)].slice(0, 3);
  return [1, ...friends, ...newest].filter((id, i, all) => all.indexOf(id) === i);
}

function boss(stage: number): number | undefined {
  if (stage % 5 !== 0) return undefined;
  // The small boss of the first stages does not come again.
  const known = of(MonsterType.Boss, stage).filter((id) => kindOf(id).from >= 5);
  const fresh = MONSTERS.find((kind) => kind.type === MonsterType.Boss && kind.from === stage);
  return fresh?.id ?? known[(stage / 5) % known.length];
}

const GROUNDS = Object.keys(GROUND) as GroundName[];

/** Later on every third garden has special ground. */
function cells(stage: number): SpecialCellRow[] | undefined {
  if (stage <= 30 || stage % 3 !== 0) return undefined;
  const count = Math.min(6, 2 + Math.floor(stage / 20));
  return range(0, count - 1).flatMap((i) => {
    const at = (stage * 7 + i * 13) % 36;
    const name = GROUNDS[(stage / 3 + i * 5) % GROUNDS.length] ?? 'soil';
    return cellsOf({ [name]: [`${Math.floor(at / 6)},${at % 6}`] });
  });
}

/** What is not planned by hand is put together from all that is known by then. */
function plan(stage: number): Omit<WaveSource, 'id' | 'level' | 'gardens' | 'scene'> {
  const { ground, ...made } = PLANS[stage] ?? {};
  return {
    kinds: stage === 1 ? [1, 2] : kinds(stage),
    elites: of(MonsterType.JingYing, stage).slice(-3),
    boss: boss(stage),
    health: EASED[stage],
    bossGrade: stage > 10 ? 4 : 0,
    cells: ground ? cellsOf(ground) : cells(stage),
    ...(stage <= EARLY.stages ? { dense: EARLY.dense, seconds: EARLY.seconds } : {}),
    ...made,
  };
}

export const mainWaves = (stage: number): WaveTable =>
  buildWaves({ id: stage, level: stage, gardens: gardens(stage), scene: placeOf(stage).garden, ...plan(stage) });
