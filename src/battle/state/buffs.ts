import type { HeroObj } from '../board/HeroObj';
import type { HeroObjBuffType, MonsterObjBuffType } from './BattleEnums';

/** One effect that a plant has put on a monster; the kind says what the numbers mean. */
export interface MonsterBuffData {
  buffType: MonsterObjBuffType;
  hero?: HeroObj | undefined;
  /** The hero's id when the entry was added: its piece may be another hero before the entry is over. */
  heroId?: number | undefined;
  /** Seconds left; a monster fills in what is missing. */
  time?: number | undefined;
  p1?: number | undefined;
  p2?: number | undefined;
}

/** One effect on a hero. The record itself is what its owner takes off again. */
export interface HeroBuffData {
  buffType: HeroObjBuffType;
  time: number;
  p1?: number | undefined;
  p2?: number | undefined;
  hero?: HeroObj | undefined;
}
