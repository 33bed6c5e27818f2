/** A cell of the board; row 0 is next to the base. */
export interface Cell {
  column: number;
  row: number;
}

/** Tables write "column,row". */
export function cellOf(text: string): Cell {
  const [column = 0, row = 0] = text.split(',').map(Number);
  return { column, row };
}

/** Several, with bars between them. */
export const cellsOf = (text: string): Cell[] => text.split('|').filter(Boolean).map(cellOf);

/** A piece knows its row as `i` and its column as `j`. */
export const isAt = ({ i, j }: { i: number; j: number }, { column, row }: Cell): boolean => i === row && j === column;
