import { list, range } from './row';

/** Where a row's zombies come from and how they walk; by place, so row 1 is element 0 and must be a plain one. */
export interface CtrlRow {
  ctrl_type: number;
  /** 0 straight down, 1 zigzag, 2 leap, 3 slanting, 4 outside, 5 in from the side. */
  move_type: number;
  /** Points "column,row", joined by "|"; row 8 lies above the board. */
  spwan: string;
  param: number | string;
  /** Per 10000 of the upper speed. */
  speed: number;
}

export interface CtrlTable {
  ctrl_list: CtrlRow[];
}

const top = (columns: readonly number[], row = 8): string => list(...columns.map((column) => `${column},${row}`));
const ALL = range(0, 5);
const SIDES = [-1, 6];

const rows: readonly Omit<CtrlRow, 'ctrl_type' | 'speed'>[] = [
  { move_type: 0, spwan: top(ALL), param: '' },
  { move_type: 0, spwan: top([1, 2, 3, 4]), param: '' },
  { move_type: 3, spwan: top(ALL), param: '' },
  { move_type: 1, spwan: top(ALL), param: 4 },
  { move_type: 2, spwan: top(ALL, 9), param: '' },
  { move_type: 5, spwan: top(SIDES, 6), param: '' },
  { move_type: 5, spwan: top(SIDES, 7), param: '' },
  { move_type: 0, spwan: top([0, 1, 2]), param: '' },
  { move_type: 0, spwan: top([3, 4, 5]), param: '' },
  { move_type: 0, spwan: top([0, 5]), param: '' },
  // Three columns: one side of an arena.
  { move_type: 0, spwan: top([0, 1, 2]), param: '' },
];

export const ctrl: CtrlTable = { ctrl_list: rows.map((row, i) => ({ ctrl_type: i + 1, ...row, speed: 10000 })) };
