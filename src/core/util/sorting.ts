/** A copy with the lowest rank first; equal ones keep their order. */
export const ranked = <T>(rows: readonly T[], rank: (row: T) => number): T[] =>
  [...rows].sort((a, b) => rank(a) - rank(b));

/** The order of every list of tasks: what can be claimed, then what is unfinished, last what has been claimed. */
export const claimableFirst = <T>(
  rows: readonly T[],
  isDone: (row: T) => boolean,
  isClaimed: (row: T) => boolean,
): T[] => ranked(rows, (row) => (isClaimed(row) ? 2 : Number(!isDone(row))));
