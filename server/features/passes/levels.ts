import type { PairRow } from '../../../config/passes';
import { levelSteps, type PassStep } from '../../../src/core/model/passTrack';

/** The rows of a pass with levels, counted in points: level 1 is where it begins, and each level names what the next takes. */
export class Levels {
  constructor(private readonly rows: readonly (PairRow & { level: number; up_exp: number })[]) {}

  /** What a level beyond the last row takes. */
  get lastStep(): number {
    return this.rows.at(-1)?.up_exp ?? Infinity;
  }

  /** Each row is reached at the sum of the points before it. */
  steps(period: number): PassStep[] {
    const rows = this.rows.filter(({ time_seq }) => time_seq === period);
    const before = (at: number): number => rows.slice(0, at).reduce((sum, { up_exp }) => sum + up_exp, 0);
    return levelSteps(rows).map((step, at) => ({ ...step, level: before(at) }));
  }

  /** The highest row that so many points reach, and the points towards the next level. */
  at(period: number, points: number): { level: number; exp: number } {
    const steps = this.steps(period);
    const row = steps.filter(({ level }) => level <= points).at(-1);
    const exp = points - (row?.level ?? 0);
    return { level: row?.seq ?? 0, exp: row === steps.at(-1) ? exp % this.lastStep : exp };
  }
}
