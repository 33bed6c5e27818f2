/** Of rows that each begin at a time, in their order, the last one that had begun by then. */
export const begunBy = <T extends { readonly time_stamp: number }>(rows: readonly T[], time: number): T | undefined =>
  rows.filter(({ time_stamp }) => time_stamp <= time).at(-1);
