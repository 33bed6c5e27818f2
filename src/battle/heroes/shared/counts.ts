/**
 * Counts attacks, kills or seconds. True when the count has reached `goal`, and then it begins again. Without a goal it
 * only counts: what was done before an entry was taken counts towards it.
 */
export function reached<K extends string>(
  counts: Record<K, number>,
  name: K,
  goal: number | undefined,
  add = 1,
): boolean {
  counts[name] += add;
  if (goal === undefined || counts[name] < goal) return false;
  counts[name] = 0;
  return true;
}

/** For a timer whose entry is not owned yet: it is due as soon as the entry is taken. */
export const DUE = Infinity;

/** Offsets of `count` things in a row, `gap` apart and centred on 0, from left to right. */
export const inRow = (count: number, gap: number): number[] =>
  Array.from({ length: count }, (_, k) => (k - (count - 1) / 2) * gap);

/** Offsets that spread outwards in turns: 0, +gap, −gap, … An even count leaves the middle out. */
export const outwards = (count: number, gap: number): number[] =>
  Array.from({ length: count }, (_, k) => (k % 2 === 0 ? 0 - gap : gap) * Math.ceil((k + ((count + 1) % 2)) / 2) + 0);

/** Angles of `count` things evenly around a circle, the first at 0. */
export const around = (count: number): number[] => Array.from({ length: count }, (_, k) => (k * 360) / count);

/** How many whole steps of so many percent of its health a monster has lost. */
export const stepsLost = ({ hpProgress }: { hpProgress: number }, percent: number): number =>
  Math.floor((100 * (1 - hpProgress)) / percent + 1e-9);
