import type { HeroObj } from '../board/HeroObj';
import type { HeroBuffData } from '../state/buffs';
import type { HeroObjBuffType } from '../state/BattleEnums';

export declare class HeroBuff {
  /** Both are set by the hero that makes it, right after `new`. */
  hero: HeroObj;
  buffType: HeroObjBuffType;
  get BuffDataCount(): number;
  Start(): void;
  Add(record: HeroBuffData): void;
  /** False when the record is not held. */
  RemoveBuffData(record: HeroBuffData): boolean;
  RemoveCallback(): void;
  Delete(): void;
}
