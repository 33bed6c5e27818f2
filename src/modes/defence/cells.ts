import { DEF_CELL_OFFSET_POS, DEF_CELL_WIDTH, DEF_MAP_COL } from '../../battle/state/BattleConst';
import type { Vec } from '../../engine/geometry';
import type { IJ } from './BattleSceneModelDef';

export const cellNumber = ({ i, j }: IJ): number => i * DEF_MAP_COL + j;

/** The middle of a cell, in the scene's space. */
export const cellCentre = ({ i, j }: IJ): Vec => ({
  x: DEF_CELL_OFFSET_POS.x + DEF_CELL_WIDTH * j,
  y: DEF_CELL_OFFSET_POS.y + DEF_CELL_WIDTH * i,
});
