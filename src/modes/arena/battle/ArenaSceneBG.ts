import { GridBG } from '../../../battle/board/GridBG';
import { adornPath, cellPath, type Shown } from '../../../battle/board/SceneBG';
import { ARENA_CELL_OFFSET_POS, ARENA_MAP_COL, ARENA_MAP_ROW, FIGHT_SCALE } from '../../../battle/state/BattleConst';
import type { CfgArenaBGRow } from '../../../battle/state/rows';
import type { Vec } from '../../../engine/geometry';
import type { Node } from '../../../engine/Node';
import { registerComponent } from '../../../engine/Templates';

/** The board sinks for the fight; the meadow reaches further, so that it still covers the screen. */
const SPARE = 200;

/** The ground of one side of an arena, in the look of its skin. */
export class ArenaSceneBG extends GridBG<CfgArenaBGRow> {
  static override readonly nodes: readonly string[] = [...GridBG.nodes, 'Road'];

  Road!: Node;

  readonly maxCol = ARENA_MAP_COL;
  protected readonly firstCell = ARENA_CELL_OFFSET_POS;

  GetTopMonsterPos(column: number, row = ARENA_MAP_ROW): Vec {
    return this.GetWorldPos(row, column);
  }

  protected picturesOf(row: CfgArenaBGRow): Shown[] {
    return [
      [`loader/scene/arena/${row.up_res_id}`, this.TopImg],
      [adornPath(row.down_res_id), this.BottomImg],
      [cellPath(row.gezi1_id), this.BGIcon],
      [cellPath(row.road_id), this.Road],
      [cellPath(row.gezi2_id)],
      [cellPath(row.gezi3_id)],
    ];
  }

  /** It keeps its shape; the side's mask cuts off what is too wide. */
  protected fitMeadow(width: number, height: number): void {
    const high = Math.max(width, height) / FIGHT_SCALE + SPARE;
    this.BGIcon.setSize(high / 2, high);
  }
}

registerComponent('ArenaSceneBG', ArenaSceneBG);
