import { MONSTERS, MonsterType } from '../monster/kinds';
import { range } from '../row';
import { text } from '../text';
import { type WaveSource, buildWaves } from './build';
import type { SpecialCellRow, WaveTable } from './table';

/** Stages of the main line. */
export const MAIN_STAGES = 100;

/** Ten stages share a garden with one look. */
export const chapterOf = (stage: number): number => Math.ceil(stage / 10);

function gardens(stage: number): number[] {
  if (stage <= 5) return [10];
  if (stage <= 10) return [5, 5];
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
  const known = of(MonsterType.Boss, stage);
  const fresh = MONSTERS.find((kind) => kind.type === MonsterType.Boss && kind.from === stage);
  return fresh?.id ?? known[(stage / 5) % known.length];
}

const CELLS = [
  { type: 1, pram: 30, pram2: 0, sc: '沃土：这里的植物攻击力+30%', en: 'Rich soil: the plant here hits 30% harder' },
  {
    type: 2,
    pram: 25,
    pram2: 0,
    sc: '微风：这里的植物攻击速度+25%',
    en: 'Fresh breeze: the plant here attacks 25% faster',
  },
  { type: 3, pram: 4, pram2: 0, sc: '蜂窝：这里的植物每4秒头晕一次', en: 'Beehive: the plant here is dizzy every 4 s' },
  {
    type: 4,
    pram: 0,
    pram2: 0,
    sc: '地鼠洞：开战时和别的植物换位',
    en: 'Mole hole: swaps its plant when the fight starts',
  },
  { type: 1, pram: -30, pram2: 0, sc: '乱石：这里的植物攻击力-30%', en: 'Rubble: the plant here hits 30% softer' },
] as const;
const RACES = [
  ['', ''],
  ['物理', 'Physical'],
  ['水系', 'Water'],
  ['暗系', 'Dark'],
  ['毒系', 'Poison'],
  ['火系', 'Fire'],
  ['土系', 'Earth'],
  ['光系', 'Light'],
] as const;

/** From stage 12 on some gardens have special ground. */
function cells(stage: number): SpecialCellRow[] | undefined {
  if (stage < 12 || stage % 3 !== 0) return undefined;
  const count = Math.min(6, 2 + Math.floor(stage / 20));
  return range(0, count - 1).map((i) => {
    const at = (stage * 7 + i * 13) % 36;
    const place = { pos_i: Math.floor(at / 6), pos_j: at % 6, trigger_type: 0, view: 1 };
    if ((stage / 3 + i) % 4 === 0) {
      const race = ((stage + i) % 7) + 1;
      const [sc, en] = RACES[race] ?? RACES[1];
      const describe = text(
        `cell_race_${race}`,
        `花圃：${sc}植物攻击力+40%`,
        `Flower bed: ${en} plants hit 40% harder`,
      );
      return { ...place, block_type: 5, pram: race, pram2: 40, describe, res_id: 5 };
    }
    const kind = (stage / 3 + i * 2) % CELLS.length;
    const cell = CELLS[kind] ?? CELLS[0];
    return {
      ...place,
      block_type: cell.type,
      pram: cell.pram,
      pram2: cell.pram2,
      describe: text(`cell_${kind}`, cell.sc, cell.en),
      res_id: kind === 4 ? 6 : cell.type,
    };
  });
}

export function mainWaves(stage: number): WaveTable {
  const source: WaveSource = {
    id: stage,
    level: stage,
    gardens: gardens(stage),
    scene: chapterOf(stage),
    kinds: stage === 1 ? [1, 2] : kinds(stage),
    elites: of(MonsterType.Elite, stage).slice(-3),
  };
  const last = boss(stage);
  const ground = cells(stage);
  return buildWaves({
    ...source,
    ...(last === undefined ? {} : { boss: last }),
    ...(ground === undefined ? {} : { cells: ground }),
  });
}
