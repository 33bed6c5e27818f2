import { range } from './row';

/** The board stage at which a hero of a colour and level stands in the tower defence. */
export interface HeroStageTable {
  level: { color: number; level: number; stage: number }[];
}

/** The highest level of each stage. */
const LAST_LEVEL: readonly (readonly number[])[] = [
  [2, 4, 6, 15],
  [4, 6, 8, 10, 15],
  [5, 7, 9, 11, 13, 15],
];

export const heroStages = LAST_LEVEL.flatMap((last, i) =>
  range(1, 15).map((level) => ({ color: i + 1, level, stage: last.findIndex((top) => level <= top) + 1 })),
);

export const backyard: HeroStageTable = { level: heroStages };
