import { heroRow } from '../../core/model/heroRows';
import { BOX_MAX } from '../state/BattleConst';

/** How far a piece can grow; hero 0 stands for coins and boxes. */
export const topStage = (heroId: number): number => (heroId === 0 ? BOX_MAX : (heroRow(heroId)?.stage_all ?? Infinity));
