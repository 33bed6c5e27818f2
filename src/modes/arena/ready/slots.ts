/** The middle of the line-up's first slot, and the steps to the next column and the next row. */
export const SLOT = { x: 121, y: 62, width: 232, height: 116 } as const;
