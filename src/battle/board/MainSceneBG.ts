import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { BaseSceneBG } from '../state/BaseBattleScene';
import type { BaseCellSpCell } from '../state/BaseCellSpCell';
import { INIT_MAP_ROW, MAP_COL } from '../state/BattleConst';
import type { CfgSceneBGRow, CfgSpCell } from '../state/rows';
import type { HeroObj } from './HeroObj';

/** The garden of the match-3 battle: its pictures, the cells of the board, and where everything is. */
export class MainSceneBG extends Component implements BaseSceneBG {
  static readonly nodes: readonly string[] = ['Home'];
  /** Monsters strike when they reach it. */
  Home!: Node;
  readonly maxCol = MAP_COL;
  data: CfgSceneBGRow | undefined;

  get Row(): number {
    return INIT_MAP_ROW;
  }

  SetData(row: CfgSceneBGRow): void {
    this.data = row;
  }
  LoadIcon(_done: () => void): void {}
  SetSpCellData(_rows: readonly CfgSpCell[] | undefined): void {}
  GetSpCells(): ReadonlyMap<number, BaseCellSpCell> | undefined {
    return undefined;
  }
  SetSpCellHero(_hero: HeroObj): void {}
  SetInitMap(_rows = this.Row): void {}
  CrateRowCell(_row: number, _mask = true): void {}
  SetMask(): void {}
  /** The columns in which a boss will come; none hides the marks. */
  SetBossRange(_columns?: readonly number[]): void {}
  FlushBossRangeSize(): void {}
  SetFailImg(_done?: () => void): void {}

  /** The middle of a cell in the garden. */
  GetPos(_row: number, _column: number): Vec {
    return { x: 0, y: 0 };
  }
  GetWorldPos(_row: number, _column: number): Vec {
    return { x: 0, y: 0 };
  }
  GetCell(_row: number, _column: number): Node | undefined {
    return undefined;
  }
  GetTopMonsterPos(column: number, row = 8): Vec {
    return this.GetWorldPos(row, column);
  }
  GetMapLeftX(): number {
    return 0;
  }
  GetMapRightX(): number {
    return 0;
  }
  GetMapTopY(): number {
    return 0;
  }
  /** The cell of a place in the world: `i` is the column and `j` the row, or the other way round with `rowFirst`. */
  GetIJByPos(_worldPos: Readonly<Vec>, _rowFirst = false): { i: number; j: number } {
    return { i: 0, j: 0 };
  }
  WorldPosConvertIJPos(_worldPos: Readonly<Vec>): Vec {
    return { x: 0, y: 0 };
  }
  GetSceneTop(): number {
    return 0;
  }
}
