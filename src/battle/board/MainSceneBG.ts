import { LogWxError } from '../../core/log/Debugger';
import { Component } from '../../engine/Component';
import { clamp } from '../../engine/math';
import '../../engine/Mask';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Picture } from '../../engine/Picture';
import { registerComponent, Templates } from '../../engine/Templates';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiRoot } from '../../uikit/UiRoot';
import type { BaseSceneBG } from '../state/BaseBattleScene';
import type { BaseCellSpCell } from '../state/BaseCellSpCell';
import { CELL_OFFSET_POS, CELL_WIDTH, FIGHT_SCALE, INIT_MAP_ROW, MAP_COL, MAX_MAP_ROW } from '../state/BattleConst';
import { BattleState } from '../state/BattleEnums';
import { CellSPTypeMap } from '../state/battleClasses';
import type { CfgSceneBGRow, CfgSpCell } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import { GardenPictures } from './GardenPictures';
import type { HeroObj } from './HeroObj';

const CELL_PATH = 'battle/Cell';
const BOSS_RANGE_PATH = 'battle/BossRange';
const HALF = CELL_WIDTH / 2;
const EDGE = 18;
/** How much further down the pieces wait that come next. */
const WAITING = 50;
/** A boss needs three columns, and ground beyond the board. */
const BOSS_WIDTH = 3 * CELL_WIDTH;
const BOSS_HEIGHT = 954;
/** Over the upper garden, where monsters come from. */
const SCENE_TOP = 70;

/** The garden of the match-3 battle: its pictures, the cells of the board, and where everything is. */
export class MainSceneBG extends Component implements BaseSceneBG {
  static readonly nodes: readonly string[] = [
    ...['TopImg', 'BottomImg', 'BGIcon', 'LeftIcon', 'RightIcon', 'ZhuangShi1', 'ZhuangShi2'],
    ...['CellRoot', 'Frame', 'BossRoot', 'Home', 'Masks'],
  ];

  /** The upper and the lower garden. */
  TopImg!: Node;
  BottomImg!: Node;
  /** The meadow behind everything, the hedges beside the board, and two things at its corners. */
  BGIcon!: Node;
  LeftIcon!: Node;
  RightIcon!: Node;
  ZhuangShi1!: Node;
  ZhuangShi2!: Node;
  CellRoot!: Node;
  /** The edge around the cells. */
  Frame!: Node;
  BossRoot!: Node;
  /** Holds a mask for each corner of the board. */
  Masks!: Node;
  /** Monsters strike when they reach it. */
  Home!: Node;

  readonly maxCol = MAP_COL;
  data: CfgSceneBGRow | undefined;
  /** By row, from the base on, then by column. */
  private readonly cells: Node[][] = [];
  /** The cells that are drawn with a round corner. */
  private maskCell: Node[] = [];
  private readonly bossRanges: Node[] = [];
  private spCellCfg: readonly CfgSpCell[] = [];
  private spCellMap: Map<number, BaseCellSpCell> | undefined;
  private readonly pictures = new GardenPictures();
  private topSize: Vec = { x: 0, y: 0 };
  private bottomSize: Vec = { x: 0, y: 0 };
  private readonly fit = (): void => this.fitWindow();

  /** Rows of cells. */
  get Row(): number {
    return Math.max(INIT_MAP_ROW, this.cells.length);
  }

  override onLoad(): void {
    const { TopImg, BottomImg } = this;
    this.topSize = { x: TopImg.width, y: TopImg.height };
    this.bottomSize = { x: BottomImg.width, y: BottomImg.height };
    this.fitWindow();
    ViewManager.Inst().OnWindowChange(this.fit);
  }

  override onDestroy(): void {
    ViewManager.Inst().OffWindowChange(this.fit);
    for (const cell of this.spCellMap?.values() ?? []) cell.Delete();
    this.spCellMap = undefined;
    this.pictures.release();
  }

  // Pictures

  SetData(row: CfgSceneBGRow): void {
    this.data = row;
  }

  /** `done` is called when all have come, or failed; never within this call. */
  LoadIcon(done: () => void): void {
    const { data } = this;
    if (!data) return;
    const adorn = (name: string): string => `loader/scene/adorn/${name}`;
    const cell = (name: string): string => `loader/scene/cell/${name}`;
    const small = adorn(data.small_res_id);
    const shown: [path: string, ...nodes: Node[]][] = [
      [adorn(data.up_res_id), this.TopImg],
      [adorn(data.down_res_id), this.BottomImg],
      [cell(data.gezi1_id), this.BGIcon],
      [cell(data.gezi2_id)],
      [cell(data.gezi3_id)],
      [adorn(data.left_res_id), this.LeftIcon],
      [adorn(data.right_res_id), this.RightIcon],
      [small, this.ZhuangShi1, this.ZhuangShi2],
    ];
    this.pictures.load(
      shown.map(([path]) => path),
      (arrived) => {
        if (!this.isValid) return;
        for (const [path, ...nodes] of shown) if (arrived.has(path)) for (const node of nodes) show(node, path);
        done();
      },
      (path, error) => LogWxError('背景icon加载失败', path, error),
    );
  }

  /** The base lies in ruins. */
  SetFailImg(done?: () => void): void {
    const path = `loader/scene/adorn/${this.data?.def_id ?? ''}`;
    this.pictures.load(
      [path],
      (arrived) => {
        if (!this.isValid) return;
        if (arrived.has(path)) show(this.BottomImg, path);
        done?.();
      },
      (_, error) => LogWxError('背景icon加载失败', path, error),
      true,
    );
  }

  // Cells

  /** Builds the rows of a new stage, or gives those that are there its look. */
  SetInitMap(rows = this.Row): void {
    for (let row = 0; row < rows; row++) this.CrateRowCell(row, false);
    this.SetMask();
  }

  CrateRowCell(row: number, mask = true): void {
    const cells = (this.cells[row] ??= []);
    for (let column = 0; column < MAP_COL; column++) {
      const cell = (cells[column] ??= made(CELL_PATH));
      const { x, y } = this.GetPos(row, column);
      this.CellRoot.addChild(cell);
      cell.setPosition(x, y);
      const { gezi2_id = '', gezi3_id = '' } = this.data ?? {};
      show(cell, `loader/scene/cell/${(row + column) % 2 === 0 ? gezi2_id : gezi3_id}`);
    }
    if (mask) this.SetMask();
    this.FlushBossRangeSize();
    this.fitFrame();
    this.CreateAllSpCell();
  }

  /** The board has round corners. */
  SetMask(): void {
    for (const cell of this.maskCell) this.CellRoot.adopt(cell);
    const top = this.cells.length - 1;
    const corners = [
      this.GetCell(0, 0),
      this.GetCell(top, 0),
      this.GetCell(0, MAP_COL - 1),
      this.GetCell(top, MAP_COL - 1),
    ];
    this.maskCell = [];
    this.Masks.children.forEach((mask, at) => {
      const cell = corners[at];
      if (!cell) return;
      mask.setPosition(cell.x, cell.y);
      mask.addChild(cell);
      cell.setPosition(0, 0);
      this.maskCell.push(cell);
    });
  }

  GetCell(row: number, column: number): Node | undefined {
    return this.cells[row]?.[column];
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
    const cell = this.spCellMap?.get(hero.ijNum);
    if (cell && hero.i >= 0) cell.hero = hero;
  }

  LeaveSpCell(hero: HeroObj): BaseCellSpCell | undefined {
    const cell = this.spCellMap?.get(hero.ijNum);
    if (cell?.hero !== hero) return undefined;
    cell.hero = undefined;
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
      const range = (bossRanges[at] ??= this.BossRoot.addChild(made(BOSS_RANGE_PATH)));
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

  /** The middle of a cell in the garden; below row 0 the pieces wait that come next. */
  GetPos(row: number, column: number): Vec {
    const y = CELL_OFFSET_POS.y + row * CELL_WIDTH - (row < 0 ? WAITING : 0);
    return { x: CELL_OFFSET_POS.x + column * CELL_WIDTH, y };
  }

  /** The middle of a cell in the world, as large as the board is drawn now. */
  GetWorldPos(row: number, column: number): Vec {
    const { x, y } = this.origin;
    return { x: x + CELL_WIDTH * column * this.scale, y: y + CELL_WIDTH * row * this.scale };
  }

  GetTopMonsterPos(column: number, row = MAX_MAP_ROW): Vec {
    return this.GetWorldPos(row, column);
  }

  GetMapLeftX(): number {
    return this.origin.x - HALF;
  }

  GetMapRightX(): number {
    return this.GetWorldPos(0, MAP_COL - 1).x + HALF;
  }

  GetMapTopY(): number {
    return this.GetWorldPos(this.Row - 1, 0).y + HALF;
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

  /** The base. */
  GetBottomPos(): Vec {
    return { x: this.BottomImg.worldX, y: this.BottomImg.worldY };
  }

  private get origin(): Vec {
    return this.CellRoot.toWorld(CELL_OFFSET_POS.x, CELL_OFFSET_POS.y, { x: 0, y: 0 });
  }

  private get scale(): number {
    const isFight = RunningBattle.Inst().data.battleInfo.GetBattleState() === BattleState.Figth;
    return isFight ? FIGHT_SCALE : 1;
  }

  // Window

  /** Screens of other shapes see more of the garden. */
  private fitWindow(): void {
    const { width, height } = UiRoot.I;
    const ratio = width / height / 0.5;
    const top = ratio >= 1.1 ? ratio : 2.2 - ratio;
    const bottom = ratio >= 1 ? ratio : 2 - ratio;
    this.TopImg.setSize(this.topSize.x * top, this.topSize.y * top);
    this.BottomImg.setSize(this.bottomSize.x * bottom, this.bottomSize.y * bottom);
    // In the fight all of it is drawn smaller.
    const side = Math.max(width, height / 2) / FIGHT_SCALE + 100;
    this.BGIcon.setSize(side, side * 2);
  }

  private fitFrame(): void {
    for (const rim of this.Frame.children) {
      const edge = 2 * (EDGE - rim.y);
      for (const node of [rim, ...rim.children])
        node.setSize(MAP_COL * CELL_WIDTH + edge, this.Row * CELL_WIDTH + edge);
    }
  }
}

function show(node: Node, path: string): void {
  const picture = node.get(Picture);
  if (picture) picture.path = path;
}

function made(path: string): Node {
  const node = Templates.I.make(path);
  if (!node) throw new Error(`There is no template ${path}.`);
  return node;
}

registerComponent('MainSceneBG', MainSceneBG);
