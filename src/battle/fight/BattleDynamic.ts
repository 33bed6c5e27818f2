import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { Tween } from '../../engine/Tween';
import type { BattleObjTag } from '../state/BattleEnums';
import type { BattleInfo } from '../state/BattleInfo';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { BattleTweenerType } from './BattleTweenerType';
import type { MonsterObj } from './MonsterObj';
import type { SkillFunc } from './SkillFunc';

/** What a scene can fill in the background. */
export interface PreloadPool {
  preloadCount: number;
  PreloadPut(): void;
  IsPreloaded(): boolean;
}

export declare class BattleDynamic extends Component {
  tag: BattleObjTag;
  isPause: boolean;
  /** Living monsters by their `objId`, in the order in which they came. */
  readonly monsters: Map<number, MonsterObj>;
  readonly battleInfo: BattleInfo;
  readonly playerBattleInfo: BattleInfo;
  AddTweenr(group: BattleTweenerType, tween: Tween): void;
  RemoveTweenr(group: BattleTweenerType, tween: Tween | undefined): void;
  KillTweenr(tween: Tween | undefined): void;
  IsTweenrCompleted(): boolean;
  PauseAllTweenr(group: BattleTweenerType | undefined, flag: boolean): void;
  SetAllTweenrSpeed(group: BattleTweenerType | undefined, factor: number): void;
  PauseAll(flag: boolean): void;
  CreateMonster(info: MonsterCreateInfo): MonsterObj;
  AddMonster(monster: MonsterObj): void;
  RemoveMonster(monster: MonsterObj, returnNode?: boolean): void;
  DieMonster(): void;
  ClearMonster(): void;
  ForeachMonsters(visitor: (monster: MonsterObj) => boolean | void): void;
  PlaySkillFunc(skill: SkillFunc): void;
  StopSkillFunc(skill: SkillFunc): void;
  StopAllSkill(done?: () => void): void;
  GetAllSkill(): readonly SkillFunc[];
  CheckCollider(): void;
  RegisterSkillAssetPool(path: string, parent?: Node): void;
  GetSkillAsset(path: string, onNode?: (node: Node) => void): void;
  PutSkillAsset(node: Node): void;
  IsCanPlaySkill(): boolean;
  IsSkillPoolAlLoaded(): boolean;
  SetPreloadPool(pool: PreloadPool, count?: number): void;
  IsPreloaded(): boolean;
  PreloadPool(): void;
  /** All pools are filled at once, not in the background. */
  quickDownloadFalg: boolean;
  LoadEffect(path: string, parent: Node, at: Readonly<Vec>, onPlaced?: (node: Node) => void): void;
  ClearEffect(): void;
  OnPause(flag: boolean): void;
  OnSpeed(): void;
  Delete(): void;
}
