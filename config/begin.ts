import { FIRST_HEROES } from './ids';
import { list } from './row';
import { text } from './text';

/** The first battle: what it asks for, the pieces that make that possible, and the entries that it offers. */
export interface BattleGuideTable {
  step: {
    /** Names the step in reports. */
    seq: number;
    /** 1 swap, 2 drag off the board, 3 take an entry, 4 tap the steps, 5 look at the speed button. */
    guide_id: number;
    /** Cells are "column,row"; row 0 is next to the base. */
    step_param_1: string;
    step_param_2: string;
    /** Pieces that stay bright. */
    step_param_3: string;
    word: string;
    word_pos: string;
  }[];
  /** The pieces of each column in the order in which they arrive; hero 0 is a coin. */
  position: { x_pos: number; hero_id: number; stage: number }[];
  /** Each offer takes the next row. */
  entry: { entry1: number; entry2: number; entry3: number }[];
}

type Cell = readonly [column: number, row: number];
/** Words over the board hide nothing. */
const ABOVE: Cell = [2.5, 7.2];
const cell = ([column, row]: Cell): string => `${column},${row}`;

/**
 * Columns from left to right, pieces by their place in the line-up (0: a coin). The steps below merge three, three, four
 * and five of them; five in a row merge twice and give the one step more that the last move takes. That move shifts three
 * coins into a line, and their box brings the first offer. One other piece, and the lesson has no end.
 */
const COLUMNS: readonly (readonly number[])[] = [
  [2, 4, 3, 1, 3, 3, 3, 4],
  [3, 1, 3, 3, 4, 2, 0, 0],
  [3, 4, 1, 1, 2, 2, 1, 1, 0, 2],
  [1, 3, 2, 1, 2, 4, 0, 3],
  [3, 2, 1, 2, 1, 4, 0, 4, 3],
  [3, 2, 3, 1, 1, 2, 4],
];

interface Move {
  from: Cell;
  to: Cell;
  line: readonly Cell[];
  sc: string;
  en: string;
}

const SWAPS: readonly Move[] = [
  {
    from: [1, 0],
    to: [1, 1],
    line: [
      [2, 1],
      [3, 1],
    ],
    sc: '三棵相同的小苗连成一线，\n长出一株植物！',
    en: 'Match three seedlings\nto grow a plant!',
  },
  {
    from: [3, 2],
    to: [4, 2],
    line: [
      [4, 1],
      [4, 3],
    ],
    sc: '长大的植物才会战斗。\n再来三棵！',
    en: 'Grown plants fight for you.\nThree more!',
  },
  {
    from: [1, 2],
    to: [0, 2],
    line: [
      [0, 0],
      [0, 1],
      [0, 3],
    ],
    sc: '四棵连线，长出两株！',
    en: 'Match four: two plants!',
  },
  {
    from: [3, 4],
    to: [3, 5],
    line: [
      [1, 5],
      [2, 5],
      [4, 5],
      [5, 5],
    ],
    sc: '五棵连线，威力惊人，\n还送一步！',
    en: 'Match five: a mighty plant\nand one more move!',
  },
];
const DROP: Omit<Move, 'line'> = {
  from: [2, 5],
  to: [2, 6],
  sc: '用不上的小苗？\n拖出花园就行！',
  en: 'In the way?\nDrag it out of the garden!',
};

const SWAP = 1;
const DRAG = 2;
const TAKE = 3;
const FIGHT = 4;
const SPEED = 5;

const plain = (seq: number, guide_id: number, at: Cell, sc: string, en: string) => ({
  seq,
  guide_id,
  step_param_1: '',
  step_param_2: '',
  step_param_3: '',
  word: text(`begin_${seq}`, sc, en),
  word_pos: cell(at),
});

export const begin: BattleGuideTable = {
  step: [
    ...SWAPS.map(({ from, to, line, sc, en }, seq) => ({
      seq,
      guide_id: SWAP,
      step_param_1: cell(from),
      step_param_2: cell(to),
      step_param_3: list(...line.map(cell)),
      word: text(`begin_${seq}`, sc, en),
      word_pos: cell(ABOVE),
    })),
    {
      seq: 4,
      guide_id: DRAG,
      step_param_1: cell(DROP.from),
      step_param_2: cell(DROP.to),
      step_param_3: '',
      word: text('begin_4', DROP.sc, DROP.en),
      word_pos: cell(ABOVE),
    },
    plain(5, TAKE, [2.5, 0], '选这个技能：一次投出两颗豆子！', 'Take this skill: two beans at once!'),
    plain(
      6,
      FIGHT,
      [2.5, 3],
      '点这里迎战！\n没用完的步数会留到明天。',
      'Tap here to fight! Unused moves are kept for the next day.',
    ),
    plain(7, SPEED, ABOVE, '赶时间？在这里加速。', 'In a hurry? Speed up here.'),
  ],
  position: COLUMNS.flatMap((pieces, x_pos) =>
    pieces.map((place) => ({ x_pos, hero_id: FIRST_HEROES[place - 1] ?? 0, stage: 0 })),
  ),
  entry: [
    { entry1: 41, entry2: 54, entry3: 1 },
    { entry1: 64, entry2: 72, entry3: 8 },
    { entry1: 42, entry2: 2, entry3: 19 },
  ],
};
