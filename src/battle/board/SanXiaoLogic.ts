import type { HeroObj } from './HeroObj';

/** A move that the player could make; directions count clockwise from 1, which is up. */
export interface Remind {
  hero: HeroObj;
  dir: number;
}

/** The board's columns, each from the base on; an empty cell is undefined. */
export type Columns = (HeroObj | undefined)[][];

/** Finds lines and hints on a board. It moves nothing. */
export class SanXiaoLogic {
  constructor(readonly items: Columns) {}

  /** All lines of three or more, as ordered pieces. */
  GetcellOKGroups(): HeroObj[][] {
    return [];
  }

  GetRemindCell(): Remind | undefined {
    return undefined;
  }

  ClearRemind(): void {}
}
