import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { HeroObj } from '../board/HeroObj';
import type { MonsterBuffData } from '../state/buffs';
import type { MonsterEventType } from '../state/BattleEvents';
import type { MonsterObjBuffType } from '../state/BattleEnums';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterData } from '../state/rows';
import { BattleObj } from './BattleObj';
import type { MonsterControl } from './MonsterControl';

/** What a monster has suffered; it goes into the round's report. */
export interface MonsterReport {
  id: number;
  hp: number;
  attackList: { heroIndex: number; attackerTime: number; damage: number }[];
}

/** What a listener of a monster's own events gets back, to leave again. */
export interface MonsterEventHandle {
  readonly type: MonsterEventType;
  readonly action: (monster: MonsterObj) => void;
}

export declare class MonsterObj extends BattleObj<CfgMonsterData> {
  ShowRoot: Node;
  createInfo: MonsterCreateInfo;
  /** Unique within the scene; a node that is used again gets another one. */
  objId: number;
  exp: number;
  hp: number;
  maxHp: number;
  speed: number;
  damgeScale: number;
  defOffset: number;
  attackHarmScale: number;
  buffReduceScale: number;
  report: MonsterReport;
  monsterCtrl: MonsterControl;
  get worldPosition(): Vec;
  get centerWorldPos(): Vec;
  get w(): number;
  get h(): number;
  get hpProgress(): number;
  /** What the base loses when it arrives. */
  get attackHarm(): number;
  get isMoved(): boolean;
  Pause(flag: boolean): void;
  AddSpeedScale(delta: number): void;
  DeductHp(hero: HeroObj, damage: number | undefined, icon?: string): void;
  BuffDeductHp(entry: MonsterBuffData, damage: number | undefined): void;
  ZhanSha(hero: HeroObj): void;
  IsDied(): boolean;
  Die(): void;
  AddBuff(entry: MonsterBuffData, force?: boolean | number): void;
  HasBuff(kind: MonsterObjBuffType): boolean;
  IsBuffed(): boolean;
  ClearBuff(): void;
  OnEvent(type: MonsterEventType, action: (monster: MonsterObj) => void): MonsterEventHandle;
  OffEvent(handle: MonsterEventHandle): void;
  EmitEvent(type: MonsterEventType): void;
  backYByCell(cells: number, speed?: number): void;
  BindHeadInfo(): void;
  ClearHeadInfo(): void;
}
