const PER_ROW = 5;
const GAP = 10;

/** The slots of a grid of rewards: one slot, a row with its gap, and the most that the grid may take. */
export interface GridShape {
  readonly cell: number;
  readonly row: number;
  readonly width: number;
  readonly height: number;
}

/** How large a grid is that shows so many rewards. */
export function gridSize(count: number, { cell, row, width, height }: GridShape): { width: number; height: number } {
  const rows = Math.floor(count / PER_ROW) + 1;
  const inRow = count % PER_ROW || PER_ROW;
  return {
    width: count < PER_ROW ? Math.min(width, cell * inRow + GAP * (inRow - 1)) : width,
    height: Math.min(height, row * rows),
  };
}
