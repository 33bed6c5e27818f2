import { adornPath, cellPath, fromTemplate, SceneBG, type Shown } from '../../battle/board/SceneBG';
import { BattleHelper } from '../../battle/fight/BattleHelper';
import { DEF_MAP_COL } from '../../battle/state/BattleConst';
import type { CfgSceneBGRow } from '../../battle/state/rows';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import type { BattleRouteModelDef, IJ } from './BattleSceneModelDef';
import { cellCentre } from './cells';

/** The scene slides up so far for the list of heroes. */
export const SLIDE_UP = 524;

type Step = readonly [from: IJ, to: IJ];

/** The yard of the tower defence, with the paths that zombies take. */
export class DefSceneBG extends SceneBG<CfgSceneBGRow> {
  static override readonly nodes: readonly string[] = [...SceneBG.nodes, 'PathRoot', 'ArrowRoot'];

  PathRoot!: Node;
  ArrowRoot!: Node;
  readonly maxCol = DEF_MAP_COL;

  /** Draws the paths of a stage, each from its gate on into the base's yard. */
  SetPaths(routes: readonly BattleRouteModelDef[]): void {
    const { PathRoot } = this;
    PathRoot.destroyChildren();
    const intoYard = routes.map(({ EndIJ }): Step => [EndIJ, { i: EndIJ.i - 1, j: EndIJ.j }]);
    const steps = [...stepsOf(routes), ...intoYard];
    for (const template of ['battle/DefPathEdge', 'battle/DefPath'])
      for (const step of steps) lay(template, step, PathRoot);
    for (const { StartIJ } of routes) lay('battle/DefGate', [StartIJ, StartIJ], PathRoot);
  }

  /** Marks the paths that the next round takes. */
  SetArrows(routes: readonly BattleRouteModelDef[]): void {
    this.ArrowRoot.destroyChildren();
    for (const step of stepsOf(routes)) lay('battle/DefArrow', step, this.ArrowRoot);
  }

  // Zombies follow their routes here, so nobody needs the board's edges.
  GetMapLeftX(): number {
    return 0;
  }

  GetMapRightX(): number {
    return 0;
  }

  GetMapTopY(): number {
    return 0;
  }

  GetWorldPos(row: number, column: number): Vec {
    return BattleHelper.GetDefWorldPos(row, column);
  }

  protected picturesOf(row: CfgSceneBGRow): Shown[] {
    return [
      [adornPath(row.up_res_id), this.TopImg],
      [adornPath(row.down_res_id), this.BottomImg],
      [cellPath(row.gezi1_id), this.BGIcon],
    ];
  }

  protected fitMeadow(width: number, height: number): void {
    this.BGIcon.setSize(Math.max(width, (height + SLIDE_UP) / 2), height + SLIDE_UP);
  }
}

/** Where routes share a step, it counts once. */
function stepsOf(routes: readonly BattleRouteModelDef[]): Step[] {
  const steps = routes.flatMap(({ IJList }) => IJList.slice(1).map((to, at): Step => [IJList[at] ?? to, to]));
  return [...new Map(steps.map((step) => [JSON.stringify(step), step])).values()];
}

/** Between two cells, looking from the first to the second. */
function lay(template: string, [from, to]: Step, parent: Node): void {
  const node = parent.addChild(fromTemplate(template));
  const { x, y } = cellCentre({ i: (from.i + to.i) / 2, j: (from.j + to.j) / 2 });
  node.setPosition(x, y);
  node.angle = to.j < from.j ? 180 : 90 * Math.sign(to.i - from.i);
}

registerComponent('DefSceneBG', DefSceneBG);
