/** A row of what `npm run measure` prints. Every other file in this folder exports `measure`, which answers some. */
export interface Measured {
  what: string;
  value: number;
  /** The largest value that is still good. */
  budget: number;
  unit: string;
}

/** The middle of several runs: the machine is never quiet. */
export function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? NaN;
}
