/*
 * Finds where things of a battle belong: world positions for cells, and parent nodes for layers.
 * `GetWorldPos` picks the grid by the mode of the running battle; outside the arena the cell is
 * placed in the scene's own space, and the scene's node converts it to world space. Layers go
 * through a table of functions, so a node is read from the scene at the time of the call.
 */
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { HeroObj } from '../board/HeroObj';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { CELL_OFFSET_POS, CELL_WIDTH, DEF_CELL_OFFSET_POS, DEF_CELL_WIDTH } from '../state/BattleConst';
import { BattleModel, BattleObjTag } from '../state/BattleEnums';
import { RunningBattle } from '../state/RunningBattle';
import { sceneOf } from './side';

/** Where things are drawn in a battle. */
export enum BattleSceneLayerType {
  BGRoot = 1,
  BGTop,
  HeroBottom = 11,
  HeroRoot,
  HeroTop,
  MonsterBottom = 21,
  MonsterRoot,
  MonsterTop,
  Skill = 31,
  Top = 101,
}

/**
 * Layers may share a node: HeroRoot and HeroTop give the same one, as do BGTop and HeroBottom. The
 * Record type turns a layer without an entry into a compile error.
 */
const LAYERS: Readonly<Record<BattleSceneLayerType, (scene: BaseBattleScene) => Node>> = {
  [BattleSceneLayerType.BGRoot]: (scene) => scene.BGRoot,
  [BattleSceneLayerType.BGTop]: (scene) => scene.BottomSkillRoot,
  [BattleSceneLayerType.HeroBottom]: (scene) => scene.BottomSkillRoot,
  [BattleSceneLayerType.HeroRoot]: (scene) => scene.HeroRoot,
  [BattleSceneLayerType.HeroTop]: (scene) => scene.HeroRoot,
  [BattleSceneLayerType.MonsterBottom]: (scene) => scene.BottomEffectRoot,
  [BattleSceneLayerType.MonsterRoot]: (scene) => scene.MonsterRoot,
  [BattleSceneLayerType.MonsterTop]: (scene) => scene.TopSkillRoot,
  [BattleSceneLayerType.Skill]: (scene) => scene.TopRoot,
  [BattleSceneLayerType.Top]: (scene) => scene.node,
};

/** Cells, layers and the board's pieces. A cell is (i, j): its row, counted from the base, and its column. */
export const BattleHelper = {
  GetWorldPosByIJ(
    origin: Readonly<Vec>,
    i: number,
    j: number,
    cell: number,
    scale = 1,
    out: Vec = { x: 0, y: 0 },
  ): Vec {
    // Columns run along x and rows along y; `scale` stretches the cells but not the origin. With
    // origin (10, 20) and cells of 100, row 2 and column 3 give (310, 220) before the conversion.
    return sceneOf().node.toWorld(origin.x + cell * j * scale, origin.y + cell * i * scale, out);
  },

  GetNormalWorldPos: (i: number, j: number): Vec => BattleHelper.GetWorldPosByIJ(CELL_OFFSET_POS, i, j, CELL_WIDTH),

  GetDefWorldPos: (i: number, j: number): Vec =>
    BattleHelper.GetWorldPosByIJ(DEF_CELL_OFFSET_POS, i, j, DEF_CELL_WIDTH),

  GetWorldPos(i: number, j: number, side = BattleObjTag.Player): Vec {
    const { battleModel } = RunningBattle.Inst();
    if (battleModel === BattleModel.Defense) return BattleHelper.GetDefWorldPos(i, j);
    // `side` matters in the arena alone; the other modes ignore it.
    if (battleModel === BattleModel.Arena) return sceneOf(side).battleBG.GetWorldPos(i, j);
    return BattleHelper.GetNormalWorldPos(i, j);
  },

  /** A cell's index as x, its column, and y, its row. */
  NumToIJ: (n: number, columns: number): Vec => ({ x: n % columns, y: Math.floor(n / columns) }),
  // Undoes `NumToIJ` when `columns` is the same: with 5 of them, 13 becomes (3, 2), and 2 * 5 + 3
  // is 13 again.
  IJToNum: (v: Readonly<Vec>, columns: number): number => v.y * columns + v.x,
  IJTonum2: (i: number, j: number, columns: number): number => i * columns + j,

  GetNodeParent: (layer: BattleSceneLayerType, scene: BaseBattleScene = sceneOf()): Node => LAYERS[layer](scene),

  SetParent(node: Node, layer: BattleSceneLayerType, scene?: BaseBattleScene): void {
    BattleHelper.GetNodeParent(layer, scene).addChild(node);
  },

  /** Column by column, each from the base upwards. The visitor gets (piece, row, column) and ends the walk with true. */
  ForeachHeros(
    board: readonly (readonly (HeroObj | null | undefined)[] | null | undefined)[],
    visitor: (hero: HeroObj, i: number, j: number) => boolean | void,
  ): void {
    // The outer index is the column, though the visitor gets the row first. Empty columns and
    // cells are skipped.
    for (const [j, column] of board.entries()) {
      for (const [i, hero] of (column ?? []).entries()) if (hero && visitor(hero, i, j)) return;
    }
  },
};
