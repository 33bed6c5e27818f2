/**
 * How hard the stages are. All numbers that make a battle easier or harder stand here; what they lead to is measured by
 * playing the stages without a screen.
 */

/** Health of a plain zombie. Up to stage 10 it outgrows heroes of level 1; then it keeps step with what the rewards buy. */
export function zombieHp(level: number): number {
  const early = 110 * (1 + 0.24 * (Math.min(level, 10) - 1));
  return Math.round(early * 1.018 ** Math.max(0, level - 10));
}

/** Plain zombies, or as many stronger ones as they are worth, in a round. `part` runs from 0 to 1 over the battle. */
export function crowd(level: number, part: number): number {
  const practice = Math.min(level, 10);
  const first = 6 + 0.8 * practice;
  const last = 24 + 3.4 * practice;
  return first + (last - first) * part;
}

/** The heroes grow in a battle, and so do plain zombies: so many times. */
export const GRADES = 4;
/** After stage 10 the heroes bring more entries, which tell towards the end of a battle. */
const LATER = [0.9, 1.15, 1.65, 2.6, 3.9] as const;
export const toughness = (level: number, grade: number): number =>
  (level > 10 ? LATER[grade] : undefined) ?? 1.35 ** grade;

/** Waves swell and rest. */
export const RHYTHM = [1, 0.9, 1.15, 0.85, 1.25] as const;
export const NEW_GARDEN = 0.7;

export const ROUND_SECONDS = 16;
/** The first stages shall never look empty: more and weaker zombies come within fewer seconds. */
export const EARLY = { stages: 10, dense: 1.5, seconds: 9 } as const;
export const STEPS = { first: 10, later: 6, rush: 50 } as const;
