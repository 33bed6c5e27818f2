import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Picture } from '../../engine/Picture';
import type { Corners } from '../../engine/roundedGeometry';
import { CELL_WIDTH, FIGHT_SCALE, INIT_MAP_ROW } from '../state/BattleConst';
import { BattleState } from '../state/BattleEnums';
import { RunningBattle } from '../state/RunningBattle';
import { cellPath, fromTemplate, type GroundRow, SceneBG, showPicture } from './SceneBG';

const CELL_PATH = 'battle/Cell';
const HALF = CELL_WIDTH / 2;
const EDGE = 18;
/** How much further down the pieces wait that come next. */
const WAITING = 50;
const ROUND = 26;
/** Of the cells in the board's corners, in the order of their masks. */
const CORNERS: readonly Corners[] = [
  [0, 0, 0, ROUND],
  [ROUND, 0, 0, 0],
  [0, 0, ROUND, 0],
  [0, ROUND, 0, 0],
];

interface GridRow extends GroundRow {
  readonly gezi2_id: string;
  readonly gezi3_id: string;
}

/** A ground with a chequered board, which is drawn smaller in the fight. */
export abstract class GridBG<Row extends GridRow> extends SceneBG<Row> {
  static override readonly nodes: readonly string[] = [...SceneBG.nodes, 'CellRoot', 'Frame', 'MaskList'];

  CellRoot!: Node;
  /** The edge around the cells. */
  Frame!: Node;
  /** Holds a node for each corner of the board; the cell under it has that corner cut round. */
  MaskList!: Node;

  /** By row, from the base on, then by column. */
  private readonly cells: Node[][] = [];
  /** The cells that are drawn with a round corner. */
  private maskCell: Node[] = [];

  /** The middle of the cell in row 0, column 0. */
  protected abstract readonly firstCell: Readonly<Vec>;
  /** Where monsters come from. */
  abstract GetTopMonsterPos(column: number, row?: number): Vec;

  /** Rows of cells. */
  get Row(): number {
    return Math.max(INIT_MAP_ROW, this.cells.length);
  }

  // Cells

  /** Builds the rows of a new stage, or gives those that are there its look. */
  SetInitMap(rows = this.Row): void {
    for (let row = 0; row < rows; row++) this.CrateRowCell(row, false);
    this.SetMask();
  }

  CrateRowCell(row: number, mask = true): void {
    const cells = (this.cells[row] ??= []);
    for (let column = 0; column < this.maxCol; column++) {
      const cell = (cells[column] ??= fromTemplate(CELL_PATH));
      const { x, y } = this.GetPos(row, column);
      this.CellRoot.addChild(cell);
      cell.setPosition(x, y);
      const { gezi2_id = '', gezi3_id = '' } = this.data ?? {};
      showPicture(cell, cellPath((row + column) % 2 === 0 ? gezi2_id : gezi3_id));
    }
    if (mask) this.SetMask();
    this.fitFrame();
  }

  /** The board has round corners. */
  SetMask(): void {
    for (const cell of this.maskCell) {
      this.CellRoot.adopt(cell);
      cutCorners(cell, undefined);
    }
    const top = this.cells.length - 1;
    const right = this.maxCol - 1;
    const corners = [this.GetCell(0, 0), this.GetCell(top, 0), this.GetCell(0, right), this.GetCell(top, right)];
    this.maskCell = [];
    this.MaskList.children.forEach((mask, at) => {
      const cell = corners[at];
      if (!cell) return;
      mask.setPosition(cell.x, cell.y);
      mask.addChild(cell);
      cell.setPosition(0, 0);
      cutCorners(cell, CORNERS[at]);
      this.maskCell.push(cell);
    });
  }

  GetCell(row: number, column: number): Node | undefined {
    return this.cells[row]?.[column];
  }

  // Places

  /** The middle of a cell in the garden; below row 0 the pieces wait that come next. */
  GetPos(row: number, column: number): Vec {
    const { x, y } = this.firstCell;
    return { x: x + column * CELL_WIDTH, y: y + row * CELL_WIDTH - (row < 0 ? WAITING : 0) };
  }

  /** The middle of a cell in the world, as large as the board is drawn now. */
  GetWorldPos(row: number, column: number): Vec {
    const { x, y } = this.origin;
    return { x: x + CELL_WIDTH * column * this.scale, y: y + CELL_WIDTH * row * this.scale };
  }

  GetMapLeftX(): number {
    return this.origin.x - HALF;
  }

  GetMapRightX(): number {
    return this.GetWorldPos(0, this.maxCol - 1).x + HALF;
  }

  GetMapTopY(): number {
    return this.GetWorldPos(this.Row - 1, 0).y + HALF;
  }

  protected get origin(): Vec {
    return this.CellRoot.toWorld(this.firstCell.x, this.firstCell.y, { x: 0, y: 0 });
  }

  protected get scale(): number {
    const isFight = RunningBattle.Inst().data.battleInfo.GetBattleState() === BattleState.Figth;
    return isFight ? FIGHT_SCALE : 1;
  }

  private fitFrame(): void {
    for (const rim of this.Frame.children) {
      const edge = 2 * (EDGE - rim.y);
      rim.setSize(this.maxCol * CELL_WIDTH + edge, this.Row * CELL_WIDTH + edge);
    }
  }
}

function cutCorners(cell: Node, corners: Corners | undefined): void {
  const picture = cell.get(Picture);
  if (picture) picture.corners = corners;
}
