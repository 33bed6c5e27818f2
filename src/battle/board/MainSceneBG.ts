import type { Vec } from '../../engine/geometry';
import { clamp } from '../../engine/math';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { BaseCellSpCell } from '../state/BaseCellSpCell';
import { CellSPTypeMap } from '../state/battleClasses';
import { CELL_OFFSET_POS, CELL_WIDTH, FIGHT_SCALE, INIT_MAP_ROW, MAP_COL, MAX_MAP_ROW } from '../state/BattleConst';
import type { CfgSceneBGRow, CfgSpCell } from '../state/rows';
import { GridBG } from './GridBG';
import type { HeroObj } from './HeroObj';
import { adornPath, cellPath, fromTemplate, type Shown } from './SceneBG';

const BOSS_RANGE_PATH = 'battle/BossRange';
const HALF = CELL_WIDTH / 2;
/** A boss needs three columns, and ground beyond the board. */
const BOSS_WIDTH = 3 * CELL_WIDTH;
const BOSS_HEIGHT = 954;
/** Over the upper garden, where monsters come from. */
const SCENE_TOP = 70;

/** The garden of the match-3 battle: its pictures, the cells of the board, and where everything is. */
export class MainSceneBG extends GridBG<CfgSceneBGRow> {
  static override readonly nodes: readonly string[] = [
    ...GridBG.nodes,
    ...['Road', 'LeftIcon', 'RightIcon', 'ZhuangShi1', 'ZhuangShi2', 'BossRoot'],
  ];

  /** The hedges beside the board, and two things at its corners. */
  LeftIcon!: Node;
  RightIcon!: Node;
  ZhuangShi1!: Node;
  ZhuangShi2!: Node;
  Road!: Node;
  BossRoot!: Node;

  readonly maxCol = MAP_COL;
  protected readonly firstCell = CELL_OFFSET_POS;
  private readonly bossRanges: Node[] = [];
  private spCellCfg: readonly CfgSpCell[] = [];
  private spCellMap: Map<number, BaseCellSpCell> | undefined;

  override onDestroy(): void {
    for (const cell of this.spCellMap?.values() ?? []) cell.Delete();
    this.spCellMap = undefined;
    super.onDestroy();
  }

  override CrateRowCell(row: number, mask = true): void {
    super.CrateRowCell(row, mask);
    this.FlushBossRangeSize();
    this.CreateAllSpCell();
  }

  protected picturesOf(row: CfgSceneBGRow): Shown[] {
    return [
      [adornPath(row.up_res_id), this.TopImg],
      [adornPath(row.down_res_id), this.BottomImg],
      [cellPath(row.gezi1_id), this.BGIcon],
      [cellPath(row.road_id), this.Road],
      [cellPath(row.gezi2_id)],
      [cellPath(row.gezi3_id)],
      [adornPath(row.left_res_id), this.LeftIcon],
      [adornPath(row.right_res_id), this.RightIcon],
      [adornPath(row.small_res_id), this.ZhuangShi1, this.ZhuangShi2],
    ];
  }

  protected fitMeadow(width: number, height: number): void {
    // In the fight all of it is drawn smaller.
    const side = Math.max(width, height / 2) / FIGHT_SCALE + 100;
    this.BGIcon.setSize(side, side * 2);
  }

  // Special cells

  /** Only the first stage's count, for the whole battle. */
  SetSpCellData(rows: readonly CfgSpCell[] | undefined): void {
    if (!rows || rows.length === 0 || this.spCellMap) return;
    this.spCellCfg = rows;
    this.spCellMap = new Map();
  }

  GetSpCells(): ReadonlyMap<number, BaseCellSpCell> | undefined {
    return this.spCellMap;
  }

  SetSpCellHero(hero: HeroObj): void {
    const cell = hero.i >= 0 ? this.spCellMap?.get(hero.ijNum) : undefined;
    if (cell?.hero !== hero) this.LeaveSpCell(hero);
    if (cell) cell.hero = hero;
  }

  /** The cell is not found by the piece's place: on the way into the next stage, that changes without a word. */
  LeaveSpCell(hero: HeroObj): BaseCellSpCell | undefined {
    const cell = [...(this.spCellMap?.values() ?? [])].find((one) => one.hero === hero);
    if (cell) cell.hero = undefined;
    return cell;
  }

  /** Rows that the board does not have yet bring theirs later. */
  private CreateAllSpCell(): void {
    const { spCellMap } = this;
    if (!spCellMap) return;
    for (const row of this.spCellCfg) {
      const index = row.pos_i * MAP_COL + row.pos_j;
      const Type = CellSPTypeMap.get(row.block_type);
      if (!Type || spCellMap.has(index) || !this.GetCell(row.pos_i, row.pos_j)) continue;
      const cell = new Type();
      spCellMap.set(index, cell);
      cell.SetData(row);
      cell.Start();
    }
  }

  // Bosses

  /** Marks the columns in which a boss will come; without any the marks are gone. */
  SetBossRange(columns?: readonly number[]): void {
    const { bossRanges } = this;
    for (const range of bossRanges) range.active = false;
    if (!columns) return;
    columns.forEach((column, at) => {
      const range = (bossRanges[at] ??= this.BossRoot.addChild(fromTemplate(BOSS_RANGE_PATH)));
      const { x, y } = this.GetPos(0, column);
      range.setPosition(x, y - HALF);
      range.active = true;
    });
    AudioManager.Inst().Play(AudioTag.boss);
    this.FlushBossRangeSize();
  }

  /** The mark in it stays at its far end. */
  FlushBossRangeSize(): void {
    const height = BOSS_HEIGHT + (this.Row - INIT_MAP_ROW) * CELL_WIDTH;
    for (const range of this.bossRanges) {
      range.setSize(BOSS_WIDTH, height);
      const [mark] = range.children;
      if (mark) mark.y = height - mark.height;
    }
  }

  // Places

  GetTopMonsterPos(column: number, row = MAX_MAP_ROW): Vec {
    return this.GetWorldPos(row, column);
  }

  /** The cell of a place in the world: `i` is the column and `j` the row, or the other way round with `rowFirst`. */
  GetIJByPos(worldPos: Readonly<Vec>, rowFirst = false): { i: number; j: number } {
    const size = CELL_WIDTH * this.scale;
    const { x, y } = this.origin;
    // The first cell whose middle is not before the place. The slack keeps a cell's own middle in it.
    const column = Math.max(0, Math.ceil((worldPos.x - x) / size - 1e-6));
    const row = clamp(Math.ceil((worldPos.y - y) / size - 1e-6), 0, MAX_MAP_ROW);
    const i = column < MAP_COL ? column : 0;
    return rowFirst ? { i: row, j: i } : { i, j: row };
  }

  WorldPosConvertIJPos(worldPos: Readonly<Vec>): Vec {
    const { i, j } = this.GetIJByPos(worldPos);
    return this.GetWorldPos(j, i);
  }

  GetSceneTop(): number {
    return this.TopImg.worldY + SCENE_TOP;
  }
}

registerComponent('MainSceneBG', MainSceneBG);
