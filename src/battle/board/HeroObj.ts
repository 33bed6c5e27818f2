import type { HeroLevelRow, HeroRow } from '../../core/model/heroRows';
import type { Vec } from '../../engine/geometry';
import type { EaseName } from '../../engine/ease';
import type { Node } from '../../engine/Node';
import type { SpSkeletonBase } from '../../ui/effect/SpSkeletonBase';
import { BattleObj } from '../fight/BattleObj';
import type { HeroControl } from '../fight/HeroControl';
import type { HeroBuff } from '../fight/HeroBuff';
import { BAO_JI_SCALE, BOX_MAX, MAP_COL } from '../state/BattleConst';
import { type HeroAnimationType, type HeroObjBuffType, SanXiaoMarkType } from '../state/BattleEnums';
import { BattleHeroAttriBuff } from '../state/BattleHeroAttriBuff';
import type { BattleInfo } from '../state/BattleInfo';
import type { HeroBuffData } from '../state/buffs';
import type { HeroBattleRow } from '../state/rows';
import type { SanXiaoCtrl } from './SanXiaoCtrl';

/** A piece of a board: a plant hero at a stage, a coin or a box. */
export class HeroObj extends BattleObj<HeroBattleRow> {
  static readonly nodes: readonly string[] = ['Icon', 'LevelText'];

  /** What carries the picture, for materials. */
  Icon!: Node;
  LevelText!: Node;
  Anima!: SpSkeletonBase;

  /** Those of the hero; a coin or a box keeps what was there before. */
  baseCfg: HeroRow | undefined;
  attriCfg: HeroLevelRow | undefined;
  /** The hero's level in this battle, at least 1. */
  level = 1;
  /** Row, from the base on, and column; below 0 it waits under the board. */
  i = 0;
  j = 0;
  /** Where its cell is, in the parent and in the world. */
  readonly initPos: Vec = { x: 0, y: 0 };
  readonly initWorldPos: Vec = { x: 0, y: 0 };
  /** Its place in the round report's list of heroes. */
  reportIndex = -1;
  sanXiaoCtrl: SanXiaoCtrl | undefined;
  /** Undefined for coins, boxes and heroes of stage 0. */
  heroCtrl: HeroControl | undefined;
  sanxiaoMark = SanXiaoMarkType.None;
  readonly buffMap = new Map<HeroObjBuffType, HeroBuff>();
  private localAttriBuff = new BattleHeroAttriBuff();

  get stage(): number {
    return this.data.stage;
  }

  GetLevel(): number {
    return this.data.stage;
  }

  /** The index of its cell. */
  get ijNum(): number {
    return this.i * MAP_COL + this.j;
  }

  get battleInfo(): BattleInfo {
    return this.scene.battleInfo;
  }

  /** What its own cell and its buffs add. */
  get LocalAttriBuff(): BattleHeroAttriBuff {
    return this.localAttriBuff;
  }

  /** What its side's entries add to this hero. */
  GetSkillAttri(): BattleHeroAttriBuff {
    return this.battleInfo.skillAttri.GetHeroAttriBuff(this.data.hero_id);
  }

  /** Chances in percent of a heavy and of a critical hit, and what a critical one multiplies by. */
  get zhongji(): number {
    return this.GetSkillAttri().zhongji + this.battleInfo.skillAttri.zhongji;
  }

  get baoji(): number {
    return this.GetSkillAttri().baoji + this.battleInfo.skillAttri.baoji;
  }

  get baojiScale(): number {
    return this.battleInfo.skillAttri.baojiScale + BAO_JI_SCALE + this.GetSkillAttri().baojiScale;
  }

  /** A coin or a box. */
  IsItem(): boolean {
    return this.data.hero_id === 0;
  }

  /** At the top stage: it joins no more lines. */
  IsFull(stage?: number): boolean {
    const at = stage || this.stage;
    return at >= (this.IsItem() ? BOX_MAX : (this.baseCfg?.stage_all ?? 0));
  }

  /** Stages left to the top. */
  NeedFull(): number {
    return (this.baseCfg?.stage_all ?? 0) - this.stage;
  }

  SetIJ(row: number, column: number): void {
    this.i = row;
    this.j = column;
  }

  InitPos(_x: number, _y: number): void {}

  MovePos(_worldPos: Readonly<Vec>, _done?: () => void, _duration = 0.2, _ease: EaseName = 'sineOut'): void {}

  PlayAnimation(_name: HeroAnimationType, _done?: () => void): void {}
  AnimationFinish(_name: string): void {}
  StopAnimation(): void {}
  ShowCreate(_done?: () => void): void {}
  Die(_done: () => void): void {}
  ShowLevel(_show: boolean): void {}
  ShowUpAttri(): void {}
  PlayMaxEffect(_silent = false): void {}

  GetHeroSCInfo(): { heroId: number; heroLevel: number; heroStage: number } {
    return { heroId: this.data.hero_id, heroLevel: this.level, heroStage: this.stage };
  }

  AddBuff(_entry: HeroBuffData): void {}
  RemoveBuff(_buff: HeroBuff): void {}
  RemoveBuffAtType(_type: HeroObjBuffType): void {}
  RemoveBuffByData(_entry: HeroBuffData): void {}
  ClearBuff(): void {}

  HasBuff(type: HeroObjBuffType): boolean {
    return this.buffMap.has(type);
  }

  /** Nothing fights for it any more. */
  IsDeleted(): boolean {
    return this.heroCtrl === undefined;
  }
}
