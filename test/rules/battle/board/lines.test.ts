/*
 * Checks which lines SanXiaoLogic finds on a board and which moves it suggests. A case draws the
 * board as rows of characters, `drawn` turns them into pieces, and the answer is flattened to
 * strings, so the order of the lines and of the pieces in a line is compared too. Suggestions come
 * one at a time from an instance that remembers how far it has got.
 */
import { expect, test } from 'vitest';
import { SanXiaoLogic } from '../../../../src/battle/board/SanXiaoLogic';
import { drawn, type DrawnPiece } from './drawn';

const at = ({ i, j }: DrawnPiece): string => `${i},${j}`;
const lines = (rows: string[]): string[] =>
  new SanXiaoLogic(drawn(...rows)).GetcellOKGroups().map((line) => line.map(at).join(' '));

/** Rows from the top; lines as "row,column" from the base on. */
const BOARDS: [what: string, rows: string[], lines: string[]][] = [
  ['five in a column, from below', ['xax', 'yay', 'xax', 'yay', 'xax'], ['0,1 1,1 2,1 3,1 4,1']],
  ['a corner stands in both lines, the upright one first', ['axy', 'ayx', 'aaa'], ['0,0 1,0 2,0', '0,0 0,1 0,2']],
  [
    'lines come by the column of their first piece',
    ['xyayx', 'aaaaa', 'yxaxy'],
    ['1,0 1,1 1,2 1,3 1,4', '0,2 1,2 2,2'],
  ],
  [
    'a block of nine is six lines',
    ['aaa', 'aaa', 'aaa'],
    ['0,0 1,0 2,0', '0,0 0,1 0,2', '1,0 1,1 1,2', '2,0 2,1 2,2', '0,1 1,1 2,1', '0,2 1,2 2,2'],
  ],
  ['what is full makes none', ['AAA', 'xyx', 'ppp'], []],
  ['coins and boxes do', ['ooo', 'xyx', 'bbb'], ['0,0 0,1 0,2', '2,0 2,1 2,2']],
  ['one hero at three stages does not', ['123'], []],
  ['pairs that touch at a corner do not', ['aax', 'xya', 'yxa'], []],
  ['an empty cell parts a line', ['aa.aa'], []],
];

test.each(BOARDS)('%s', (_, rows, expected) => {
  expect(lines(rows)).toEqual(expected);
});

/** "row,column direction" of the first suggestions. */
const hints = (rows: string[], count: number, diagonal = false): string[] => {
  const rules = new SanXiaoLogic(drawn(...rows), () => diagonal);
  // The calls must go to one instance, since a further call gives the next suggestion and starts
  // over after the last: `axa` gives 0,0, then 0,2, then 0,0 again.
  return Array.from({ length: count }, () => rules.GetRemindCell()).map((one) =>
    one ? `${at(one.hero)} ${one.dir}` : 'none',
  );
};

/**
 * Directions run clockwise from 1 for up: 3 is right, 5 down, 6 down and to the left, 7 left. In
 * the diagonal case the last row is row 0, so the piece at 1,3 goes by 6 to 0,2 and completes
 * `aaa`.
 */
const HINTS: [what: string, rows: string[], hints: string[], diagonal?: boolean][] = [
  [
    'the longest line first, then every move that makes one',
    ['aaxaa', 'yzawv'],
    ['0,2 1', '0,2 1', '1,1 3', '0,2 1', '1,3 7'],
  ],
  ['one that prepares a line, if none makes one', ['axyaa'], ['0,0 3', '0,0 3']],
  ['all that bring two together, if none does either', ['axa'], ['0,0 3', '0,2 7', '0,0 3']],
  ['no diagonal move', ['yzwa', 'aaxv'], ['1,3 5']],
  ['a diagonal one where it is allowed', ['yzwa', 'aaxv'], ['1,3 6'], true],
  ['none when all are full', ['AAB', 'BAA'], ['none']],
];

test.each(HINTS)('suggests %s', (_, rows, expected, diagonal) => {
  expect(hints(rows, expected.length, diagonal)).toEqual(expected);
});
