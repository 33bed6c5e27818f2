/** The pairs of slots that light joins when both hold a gene of the hero's own. Slot 3 is the centre. */
export const GENE_LINKS: readonly (readonly [from: number, to: number])[] = [
  [1, 2],
  [3, 1],
  [3, 2],
  [3, 4],
  [3, 5],
  [1, 4],
  [4, 5],
  [2, 5],
];
