import type { CellWay } from '../../battle/fight/monsterWays';
import { BattleSceneModel } from '../../battle/scene/BattleSceneModel';
import type { BattleInfo } from '../../battle/state/BattleInfo';
import type { CfgWaves } from '../../battle/state/rows';

export type CfgDefBlock = NonNullable<CfgWaves['block_pos']>[number];
type CfgDefWay = NonNullable<CfgWaves['monster_way']>[number];

/** A cell of the board: its row, counted from the base, and its column. */
export interface IJ {
  readonly i: number;
  readonly j: number;
}

/** A stage has the same rounds here as in any battle. */
export { BattleStageModel as BattleStageModelDef } from '../../battle/scene/BattleSceneModel';

/** A level of the tower defence: beside its rounds, each stage has blocks, and each wave a route. */
export class BattleSceneModelDef extends BattleSceneModel {
  /** Rows by their stage's id. */
  readonly blockGroup: readonly (readonly CfgDefBlock[] | undefined)[];
  private readonly routeMap = new Map<number, BattleRouteModelDef>();

  constructor(data: CfgWaves, info: BattleInfo) {
    super(data, info);
    const groups: CfgDefBlock[][] = [];
    for (const row of data.block_pos ?? []) (groups[row.stage_id] ??= []).push(row);
    this.blockGroup = groups;
  }

  get curblockGroup(): readonly CfgDefBlock[] {
    return this.blockGroup[this.curStage.data.stage_id] ?? [];
  }

  /** By place in the table, from 1. */
  GetMonsterRoute(id = 0): BattleRouteModelDef | undefined {
    const row = this.data.monster_way?.[id - 1];
    if (row && !this.routeMap.has(id)) this.routeMap.set(id, new BattleRouteModelDef(row));
    return this.routeMap.get(id);
  }

  /** The routes that zombies take in these rounds, each once. */
  routesOf(roundIds: readonly number[]): BattleRouteModelDef[] {
    const rows = roundIds.flatMap((id) => this.roundGroup[id] ?? []);
    return [...new Set(rows.flatMap(({ route_id }) => this.GetMonsterRoute(route_id) ?? []))];
  }
}

/** The cells that a zombie walks, from its gate to the base. */
export class BattleRouteModelDef implements CellWay {
  readonly IJList: readonly IJ[];

  constructor(readonly vo: CfgDefWay) {
    this.IJList = vo.route_i_j.split('|').map((cell) => {
      const [i = 0, j = 0] = cell.split(',').map(Number);
      return { i, j };
    });
  }

  get StartIJ(): IJ {
    return this.IJList[0] ?? { i: 0, j: 0 };
  }

  get EndIJ(): IJ {
    return this.IJList.at(-1) ?? this.StartIJ;
  }
}
