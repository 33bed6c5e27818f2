import type { MonsterBuffData } from '../state/buffs';
import type { MonsterObjBuffType } from '../state/BattleEnums';
import type { MonsterObj } from './MonsterObj';

export declare class MonterBuff {
  monster: MonsterObj;
  buffType: MonsterObjBuffType;
  Start(): void;
  Add(entry: MonsterBuffData): void;
  Delete(): void;
}
