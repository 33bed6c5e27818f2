/**
 * How hard the stages beyond the thirtieth are. By then a player has genes, research and a weapon, and the zombies catch
 * up with all that. The numbers come from `tools/days.ts --stages`.
 */

/** From one of these stages to the next, the factor on the zombies' health rises evenly. */
const RISE: readonly (readonly [stage: number, factor: number])[] = [
  [30, 1],
  [35, 2.3],
  [40, 3.1],
  [45, 4.8],
  [60, 6.1],
  [100, 6],
];

export function catchingUp(level: number): number {
  const [from, low] = RISE.filter(([stage]) => stage <= level).at(-1) ?? [level, 1];
  const [to, high] = RISE.find(([stage]) => stage > level) ?? [Infinity, low];
  return low + ((high - low) * (level - from)) / (to - from);
}

/** Stages whose mix of zombies is harder than their place asks for, and a factor on their health that makes up for it. */
export const EASED: Readonly<Record<number, number>> = {
  ...{ 39: 0.9, 72: 0.85, 75: 0.85, 76: 0.85, 79: 0.65 },
  ...{ 80: 0.8, 85: 0.85, 86: 0.85, 93: 0.85, 94: 0.8 },
};
