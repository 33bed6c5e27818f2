/*
 * Checks what the board makes of its lines, from a single merge to a cascade, and which pieces
 * `gather` and `choose` take along. The merge cases lay a full board, call CheckSanXiao and read
 * the lowest row before time goes on. The swap test lets time run, so that the board can close up
 * and merge again.
 */
import { expect, test } from 'vitest';
import { choose, gather } from '../../../../src/battle/board/CarryOver';
import type { HeroObj } from '../../../../src/battle/board/HeroObj';
import { Time } from '../../../../src/engine/Time';
import { ground, type Ground } from './ground';

/** Hero 1 and 2 are blue and green beans: what stands in the way of lines. */
const REST = ['20 30 40 20 30 40', '30 40 20 30 40 20', '40 20 30 40 20 30', '20 30 40 20 30 40', '30 40 20 30 40 20'];

/** The lowest row after its lines have merged, before new pieces come. */
function merged(row: string, setup?: (game: Ground) => void): string {
  const game = ground();
  game.lay(...REST, row);
  // The attributes have to be in place before CheckSanXiao, which merges at once.
  setup?.(game);
  game.board.CheckSanXiao();
  return game.drawn().at(-1) ?? '';
}

/**
 * A piece is its hero, or `o` for coins and boxes, followed by its stage; `..` is a cell left
 * empty. Of n heroes in a line n - 2 stay, so 11 11 11 11 leaves 12 12 on the inner cells. The
 * coins and boxes here leave a single piece: three o0 make o1, five make o3.
 */
const MERGES: [what: string, row: string, after: string, setup?: (game: Ground) => void][] = [
  ['three leave one in the middle', '11 11 11 20 31 41', '.. 12 .. 20 31 41'],
  ['four leave two', '11 11 11 11 31 41', '.. 12 12 .. 31 41'],
  ['five leave three', '11 11 11 11 11 41', '.. 12 12 12 .. 41'],
  ['three coins are a green box', 'o0 o0 o0 20 31 41', '.. o1 .. 20 31 41'],
  ['five coins are a purple one', 'o0 o0 o0 o0 o0 41', '.. o3 .. .. .. 41'],
  ['boxes end with the purple one', 'o2 o2 o2 o2 o2 41', '.. o3 .. .. .. 41'],
  ['heroes end with their top stage', '13 13 13 13 13 41', '.. 14 14 14 .. 41'],
  [
    'the middle of five by two',
    '10 10 10 10 10 41',
    '.. 11 12 11 .. 41',
    ({ data }) => (data.battleInfo.skillAttri.isWuXiaoBuff = true),
  ],
  [
    'a coin beside five',
    '10 10 10 10 10 41',
    'o0 11 11 11 .. 41',
    ({ data }) => (data.battleInfo.skillAttri.isWuXiaoHuoDeJinBi = true),
  ],
  [
    'one more at the first merge of a round',
    '10 10 10 20 31 41',
    '11 11 .. 20 31 41',
    ({ data }) => (data.battleInfo.skillAttri.isMeiRiHeChengAdd = true),
  ],
];

test.each(MERGES)('%s', (_, row, after, setup) => {
  expect(merged(row, setup)).toBe(after);
});

test('what was swapped grows; pieces close up and new ones come from below; a cascade brings steps', () => {
  const game = ground();
  // Hero 1 comes down into the lowest row; once those above have closed up, the 3s stand in line.
  game.lay(
    '20 31 40 20 30 40',
    '30 40 20 30 40 20',
    '40 20 30 40 20 30',
    '20 30 40 20 33 40',
    '11 40 20 33 40 20',
    '20 11 11 30 40 33',
  );
  const { board, data } = game;
  const { battleInfo } = data;
  // Rows count from the bottom: the 11 in row 1 changes places with the 20 below it and completes
  // 11 11 11.
  const [a, b] = [board.GetHero(1, 0), board.GetHero(0, 0)];
  if (!a || !b) throw new Error('The board is empty.');
  board.SwapHero(a, b, () => board.CheckSanXiao());
  Time.I.run(0.3);
  // The grown piece stands in column 0, where the swapped one landed, and not in the middle as it
  // would without a swap.
  expect(game.drawn().at(-1)).toBe('12 .. .. 30 40 33');
  game.settle();
  // The top three cells of columns 1 and 2, the columns with a gap at the bottom. They still show
  // what was laid there.
  const upper = game
    .drawn()
    .slice(0, 3)
    .map((row) => row.slice(3, 8));
  expect(upper).toEqual(['31 40', '40 20', '20 30']);
  // A swap called directly on the board costs no step, so 99 grows just by what the combo adds.
  // Index 6 is row 1 times six columns plus column 0.
  expect([battleInfo.GetStepNum(), battleInfo.comp_hero_num, battleInfo.GetCurReport()?.moveList]).toEqual([
    99 + (battleInfo.GetCurReport()?.comboAddStep ?? 0),
    1 + battleInfo.combo_num,
    [{ heroIndex: 6, moveDir: 0 }],
  ]);
});

test('into the next stage go one of each strongest hero and then the strongest', () => {
  const { lay, board } = ground();
  lay('14 24 14 23 20 o0', '13 23 o0 33 10 43', '12 12 o3 22 30 o1');
  const name = (hero: HeroObj): string => `${hero.data.hero_id}${hero.stage}`;
  const places = gather(board.all(), 6);
  expect(places.slice(0, 5).map((one) => [name(one.hero), one.row, one.column].join(' '))).toEqual([
    '14 5 0',
    '14 5 1',
    '24 5 2',
    // A row lower, behind the place that the purple box has taken.
    '13 4 4',
    '23 4 5',
  ]);
  // Heroes 1 to 4 first give 14, 24, 33 and 43; the two places left go to the second 14 and one of
  // stage 3. That makes three of stage 4 and none of stage 2.
  const chosen = choose(places, 4, 6).map(name).sort();
  expect([chosen.length, chosen.filter((one) => one.endsWith('4')).length]).toEqual([6, 3]);
  expect(chosen.filter((one) => one.endsWith('2'))).toEqual([]);
});
