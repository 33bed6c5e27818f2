/*
 * Describes the kinds of special ground and turns places on the board into rows for a wave table.
 * Plans name a ground by its key in `GROUND`; `cellsOf` looks that key up and writes one row per
 * place. The beds come from `bed`, which can be called above its declaration because function
 * declarations are hoisted.
 */
import { text } from '../text';
import type { SpecialCellRow } from './table';

interface Ground {
  type: number;
  /**
   * Its meaning hangs on `type`: a signed percentage for 1 and 2, seconds for 3, the race for 5.
   */
  pram: number;
  pram2?: number;
  /** Its picture in the list of special ground. */
  icon: number;
  text: string;
}

/** What the ground of a cell can do. */
export const GROUND = {
  soil: {
    type: 1,
    pram: 30,
    icon: 1,
    text: text('cell_soil', '沃土：这里的植物攻击力+30%', 'Rich soil: the plant here hits 30% harder'),
  },
  rubble: {
    type: 1,
    pram: -30,
    icon: 6,
    text: text('cell_rubble', '乱石：这里的植物攻击力-30%', 'Rubble: the plant here hits 30% softer'),
  },
  breeze: {
    type: 2,
    pram: 25,
    icon: 2,
    text: text('cell_breeze', '微风：这里的植物攻击速度+25%', 'Fresh breeze: the plant here attacks 25% faster'),
  },
  mud: {
    type: 2,
    pram: -25,
    icon: 7,
    text: text('cell_mud', '泥潭：这里的植物攻击速度-25%', 'Mud: the plant here attacks 25% slower'),
  },
  beehive: {
    type: 3,
    pram: 4,
    icon: 3,
    text: text('cell_beehive', '蜂窝：这里的植物每4秒头晕一次', 'Beehive: the plant here gets dizzy every 4 s'),
  },
  molehill: {
    type: 4,
    pram: 0,
    icon: 4,
    text: text(
      'cell_molehill',
      '鼹鼠洞：开战时和别的植物换位',
      'Mole hole: the plant here swaps places with another when the fight starts',
    ),
  },
  physicalBed: bed(1, '物理', 'Physical'),
  waterBed: bed(2, '水系', 'Water'),
  darkBed: bed(3, '暗系', 'Dark'),
  poisonBed: bed(4, '毒系', 'Poison'),
  fireBed: bed(5, '火系', 'Fire'),
  earthBed: bed(6, '土系', 'Earth'),
  lightBed: bed(7, '光系', 'Light'),
} as const satisfies Record<string, Ground>;

/**
 * A new key also joins the draw in `main.ts`, whose modulo by the number of keys then shifts the
 * ground of later stages.
 */
export type GroundName = keyof typeof GROUND;

/** Only heroes of one race gain there. */
function bed(race: number, sc: string, en: string): Ground {
  // The 40 in both texts repeats `pram2` below, so change them together.
  const words = text(
    `cell_race_${race}`,
    `花圃：${sc}植物攻击力+40%`,
    `Flower bed: ${en.toLowerCase()} plants here hit 40% harder`,
  );
  return { type: 5, pram: race, pram2: 40, icon: 5, text: words };
}

/** Cells as "row,column"; row 0 is next to the base. Each kind is listed once. */
export function cellsOf(ground: Partial<Record<GroundName, readonly string[]>>): SpecialCellRow[] {
  // `{ soil: ['2,2', '2,3'] }` gives two rows of type 1 with `pram` 30 and `pram2` 0; only the
  // first has `view` 1.
  return Object.entries(ground).flatMap(([name, places]) => {
    const { type, pram, pram2 = 0, icon, text: describe }: Ground = GROUND[name as GroundName];
    return places.map((place, i) => {
      const [pos_i = 0, pos_j = 0] = place.split(',').map(Number);
      return {
        pos_i,
        pos_j,
        block_type: type,
        pram,
        pram2,
        describe,
        trigger_type: 0,
        view: Number(i === 0),
        res_id: icon,
      };
    });
  });
}
