import { BaseControl } from '../board/BaseControl';
import type { HeroObj } from '../board/HeroObj';
import type { HeroBattleRow } from '../state/rows';
import type { MonsterObj } from './MonsterObj';

export declare class HeroControl extends BaseControl {
  hero: HeroObj;
  heroData: HeroBattleRow;
  isBattle: boolean;
  Init(): void;
  OnSkillChange(): void;
  /** The scene calls both for every piece. */
  OnFightStart(): void;
  OnFightEnd(): void;
  OnMonsterEnter(monster: MonsterObj): void;
  OnMonsterLeave(): void;
  addPauseNum(on: boolean): void;
}
