import type { LinePiece } from '../../../../src/battle/board/SanXiaoLogic';
import { SanXiaoMarkType } from '../../../../src/battle/state/BattleEnums';

export interface DrawnPiece extends LinePiece {
  name: string;
}

/** Coins and boxes: "o" and "g", "b", "p". */
const ITEMS = 'ogbp';

/**
 * A board as it looks, its top row first. Small letters are heroes, the same in capitals stand at their top stage; digits
 * are one hero at different stages; a point is an empty cell.
 */
export function drawn(...rows: string[]): (DrawnPiece | undefined)[][] {
  const columns: (DrawnPiece | undefined)[][] = Array.from({ length: rows[0]?.length ?? 0 }, () => []);
  [...rows].reverse().forEach((row, i) =>
    [...row].forEach((name, j) => {
      const column = columns[j];
      if (column) column[i] = name === '.' ? undefined : piece(name, i, j);
    }),
  );
  return columns;
}

function piece(name: string, i: number, j: number): DrawnPiece {
  const item = ITEMS.indexOf(name);
  const digit = Number.parseInt(name, 10);
  const data =
    item >= 0
      ? { hero_id: 0, stage: item }
      : digit >= 0
        ? { hero_id: 99, stage: digit }
        : { hero_id: name.toLowerCase().charCodeAt(0), stage: 1 };
  const full = name === 'p' || name !== name.toLowerCase();
  return { name, i, j, data, sanxiaoMark: SanXiaoMarkType.None, IsFull: () => full };
}
