// What the client and the local server agree on about the cave's board: a list of cells, row by row from the top.

export const MINING_MAP_COL = 6;
/** The rows that can be dug; the list may hold more, which come into sight as the board moves up. */
export const MINING_MAP_ROW = 7;

export enum MiningReqType {
  Info,
  Excvate,
  Drill,
  Domb,
  GetReward,
  InstituteInfo,
  InstituteUpLevel,
  InstituteJump,
  InstituteEnd,
}

export enum MiningBlockType {
  None,
  /** Mud. */
  NiTuKuai,
  /** Stone. */
  ShiKuai,
  /** Gold. */
  JinBi,
  /** Red gems. */
  HongZhuan,
  /** Diamonds. */
  ZuanShi,
  /** A chest. */
  BaoXiang,
  /** A tool. */
  DaoJu,
}

export enum MiningRangeType {
  /** The cells that a pickaxe lights around the one that it breaks. */
  YiQuan = 1,
  /** The drill's. */
  DiZuan,
  /** The bomb's. */
  ZaDan,
}

export const rowOf = (index: number): number => Math.floor(index / MINING_MAP_COL);
export const columnOf = (index: number): number => index % MINING_MAP_COL;
export const indexOf = (row: number, column: number): number => row * MINING_MAP_COL + column;
export const isInWindow = (row: number, column: number): boolean =>
  row >= 0 && row < MINING_MAP_ROW && column >= 0 && column < MINING_MAP_COL;

/** Above, below, left and right of a cell, in a list of `count`. */
export function neighboursOf(index: number, count: number): number[] {
  const beside = [index - 1, index + 1].filter((other) => rowOf(other) === rowOf(index));
  return [index - MINING_MAP_COL, index + MINING_MAP_COL, ...beside].filter((other) => other >= 0 && other < count);
}

/** The hollow: all empty cells that are joined to an empty cell of the top row. */
export function routeOf(cells: readonly { readonly coldType: number }[]): Set<number> {
  const isEmpty = (index: number): boolean => cells[index]?.coldType === MiningBlockType.None;
  const route = new Set(Array.from({ length: MINING_MAP_COL }, (_, index) => index).filter(isEmpty));
  // A set also visits what is added on the way.
  for (const index of route) for (const next of neighboursOf(index, cells.length)) if (isEmpty(next)) route.add(next);
  return route;
}

/** Light falls into the hollow and on its walls; a pickaxe digs nowhere else. */
export const isLit = (route: ReadonlySet<number>, index: number, count: number): boolean =>
  route.has(index) || neighboursOf(index, count).some((other) => route.has(other));

type Place = readonly [row: number, column: number];

const RING: readonly Place[] = [
  [-1, 0],
  [0, -1],
  [1, 0],
  [0, 1],
];
const CORNERS: readonly Place[] = [
  [-1, -1],
  [1, 1],
  [1, -1],
  [-1, 1],
];
const TIPS: readonly Place[] = [
  [2, 0],
  [0, 2],
  [-2, 0],
  [0, -2],
];
const BOTTOM = MINING_MAP_ROW - 1;

const around = (steps: readonly Place[]) => (row: number, column: number) =>
  steps.map(([down, right]): Place => [row + down, column + right]);

const RANGES: Record<MiningRangeType, (row: number, column: number) => Place[]> = {
  [MiningRangeType.YiQuan]: around(RING),
  [MiningRangeType.DiZuan]: (_, column) => [
    ...Array.from({ length: MINING_MAP_ROW }, (_, row): Place => [row, column]),
    [BOTTOM, column + 1],
    [BOTTOM, column - 1],
  ],
  [MiningRangeType.ZaDan]: around([[0, 0], ...CORNERS, ...RING, ...TIPS]),
};

/** The cells that a tool reaches from a place, in the order in which they break. */
export const rangeOf = (range: MiningRangeType, row: number, column: number): number[] =>
  RANGES[range](row, column)
    .filter((place) => isInWindow(...place))
    .map((place) => indexOf(...place));
