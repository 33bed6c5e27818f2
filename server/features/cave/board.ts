import { ItemId } from '../../../config/ids';
import { mining_cave } from '../../../config/mining_cave';
import { item, type ItemNum } from '../../../config/row';
import { InstituteTalentType } from '../../../src/battle/state/startBonuses';
import {
  MINING_MAP_COL,
  MINING_MAP_ROW,
  MiningBlockType,
  routeOf,
  rowOf,
} from '../../../src/features/cave/mining/caveRules';
import { Role } from '../../role/Role';
import { bonusOf } from '../../role/talents';

const { None, NiTuKuai, ShiKuai, JinBi, HongZhuan, ZuanShi, BaoXiang, DaoJu } = MiningBlockType;

export interface Cell {
  coldType: MiningBlockType;
  excavateCount: number;
}

export interface Board {
  /** Metres, one for each row that has left at the top. */
  depth: number;
  cells: Cell[];
}

/** The rows below the window slide in while the client scrolls. */
const ROWS = MINING_MAP_ROW + 3;
/** The hollow never stays deeper than this row, so that there is always ground under it to dig. */
const FLOOR = MINING_MAP_ROW - 2;

/** Two open rows, and a gem where the guide has a new player strike first. */
const ENTRANCE = [
  [None, None, None, None, None, None],
  [None, None, None, None, None, None],
  [NiTuKuai, ShiKuai, HongZhuan, NiTuKuai, JinBi, NiTuKuai],
  [JinBi, NiTuKuai, NiTuKuai, HongZhuan, ShiKuai, NiTuKuai],
  [NiTuKuai, HongZhuan, ShiKuai, NiTuKuai, NiTuKuai, BaoXiang],
];

export const cellOf = (coldType: MiningBlockType): Cell => ({ coldType, excavateCount: 0 });

export const hitsOf = (type: MiningBlockType): number =>
  mining_cave.clod_rate.find((row) => row.clod_type === type)?.excavations_num ?? 1;

/** Grows the rows that the board lacks. Stone gets more common on the way down, up to a point. */
export function fill(role: Role, board: Board): void {
  if (board.cells.length === 0) board.cells = ENTRANCE.flat().map(cellOf);
  const stone = 14 + Math.min(10, board.depth / 40);
  const odds = [
    [None, 9],
    [NiTuKuai, 46],
    [ShiKuai, stone],
    [JinBi, 9],
    [HongZhuan, 15],
    [ZuanShi, 1.5],
    [BaoXiang, 2],
    [DaoJu, 3],
  ] as const;
  while (board.cells.length < ROWS * MINING_MAP_COL)
    board.cells.push(cellOf(role.weighted(odds, ([, weight]) => weight)?.[0] ?? NiTuKuai));
}

/** Moves the board down after the hollow. The way there crosses every row, so the new top row is open, too. */
export function follow(role: Role, board: Board): void {
  while (rowOf(Math.max(...routeOf(board.cells))) > FLOOR) {
    board.cells.splice(0, MINING_MAP_COL);
    board.depth += 1;
    fill(role, board);
  }
}

const TREASURES = [
  item(ItemId.ResearchNote, 2),
  item(ItemId.RedGem, 40),
  item(ItemId.CartPart, 3),
  item(ItemId.BluePiece, 3),
  item(ItemId.TerritoryTicket, 1),
  item(ItemId.GreenKey, 1),
];
const TOOLS = [item(ItemId.Pickaxe, 3), item(ItemId.Pickaxe, 5), item(ItemId.Drill, 1), item(ItemId.Bomb, 1)];

/** What lies in a cell. Gold and gems are three times as plenty at 400 m as at the top, and stay so. */
export function yieldOf(role: Role, type: MiningBlockType, depth: number): ItemNum | undefined {
  const plenty = 1 + Math.min(2, depth / 200);
  const sieve = 1 + bonusOf(role, InstituteTalentType.GemReward) / 10000;
  if (type === JinBi) return item(ItemId.Gold, 10 * Math.round(role.whole(8, 14) * plenty));
  // Rounded by chance, so that a few percent count on a handful of gems, too.
  if (type === HongZhuan) return item(ItemId.RedGem, Math.floor(8 * plenty * sieve + role.world.chance()));
  if (type === ZuanShi) return item(ItemId.Diamond, role.whole(2, 5));
  if (type === BaoXiang) return role.oneOf(TREASURES);
  return type === DaoJu ? role.oneOf(TOOLS) : undefined;
}
