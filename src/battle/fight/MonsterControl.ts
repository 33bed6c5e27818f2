import { BaseControl } from '../board/BaseControl';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { MonsterObj } from './MonsterObj';

export declare class MonsterControl extends BaseControl {
  creatInfo: MonsterCreateInfo;
  monsterObj: MonsterObj;
  Pause(flag: boolean): void;
  Die(): void;
  Hit(damage: number): void;
}
