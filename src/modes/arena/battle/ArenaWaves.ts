import { ColumnWaves } from '../../../battle/scene/ColumnWaves';
import type { ArenaBattleScene } from './ArenaBattleScene';

/** Seconds until a zombie whose turn has come is there. */
const COMING = 0.3;

/** The waves of one side. Both sides get the same zombies at the same moments. */
export class ArenaWaves extends ColumnWaves<ArenaBattleScene> {
  /** The middle one of three. */
  protected bossPoint(points: number): number {
    return 1 % points;
  }

  protected override comingTime(): number {
    return COMING;
  }
}
