import { ICON_TYPE } from '../../core/enums/Icons';
import { type HeroLevelRow, type HeroRow, heroLevelRow, heroRow } from '../../core/model/heroRows';
import { OwnedHeroes } from '../../core/model/OwnedHeroes';
import type { EaseName } from '../../engine/ease';
import type { Vec } from '../../engine/geometry';
import { registerComponent } from '../../engine/Templates';
import { type Tween, tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';
import { IconGeterFuncs } from '../../ui/res/icons';
import { BattleObj } from '../fight/BattleObj';
import type { HeroBuff } from '../fight/HeroBuff';
import type { HeroControl } from '../fight/HeroControl';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { HeroBUffTypeMap, HeroCtrlMap, PIECE_CONTROLS } from '../state/battleClasses';
import { BAO_JI_SCALE, BOX_MAX, DEF_MAP_COL, MAP_COL } from '../state/BattleConst';
import { BattleModel, HeroAnimationType, type HeroObjBuffType, SanXiaoMarkType } from '../state/BattleEnums';
import { BattleHeroAttriBuff } from '../state/BattleHeroAttriBuff';
import type { BattleInfo } from '../state/BattleInfo';
import type { HeroBuffData } from '../state/buffs';
import { BattleOutside } from '../state/outside';
import type { HeroBattleRow } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import { PieceLook } from './PieceLook';
import { SanXiaoCtrl } from './SanXiaoCtrl';

/** A piece of a board: a plant hero at a stage, a coin or a box. */
export class HeroObj extends BattleObj<HeroBattleRow> {
  /** Those of the hero; a coin or a box keeps what was there before. */
  baseCfg: HeroRow | undefined;
  attriCfg: HeroLevelRow | undefined;
  /** The hero's level in this battle, at least 1. */
  level = 1;
  /** Row, from the base on, and column; below 0 it waits under the board. */
  i = 0;
  j = 0;
  /** Where its cell is, in the parent. */
  readonly initPos: Vec = { x: 0, y: 0 };
  /** Its place in the round report's list of heroes. */
  reportIndex = -1;
  sanXiaoCtrl: SanXiaoCtrl | undefined;
  /** Undefined for coins, boxes and heroes of stage 0. */
  heroCtrl: HeroControl | undefined;
  sanxiaoMark = SanXiaoMarkType.None;
  readonly buffMap = new Map<HeroObjBuffType, HeroBuff>();
  private localAttriBuff = new BattleHeroAttriBuff();
  private drawn: PieceLook | undefined;
  private moving: Tween | undefined;
  /** The light of the top stage is on it, or on its way. */
  private isLit = false;

  get look(): PieceLook {
    this.drawn ??= this.node.get(PieceLook);
    if (!this.drawn) throw new Error('A piece cannot be seen.');
    return this.drawn;
  }

  get stage(): number {
    return this.data.stage;
  }

  GetLevel(): number {
    return this.data.stage;
  }

  get worldPosition(): Vec {
    return { x: this.node.worldX, y: this.node.worldY };
  }

  /** The index of its cell. */
  get ijNum(): number {
    const columns = RunningBattle.Inst().battleModel === BattleModel.Defense ? DEF_MAP_COL : MAP_COL;
    return this.i * columns + this.j;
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

  /** Makes the piece what a row says, also in the middle of a battle. */
  override SetData(row: HeroBattleRow): void {
    const { battleBG } = this.scene;
    // What its cell and its buffs have given goes with the old record.
    const cell = battleBG.LeaveSpCell?.(this);
    this.ClearBuff();
    // A boss may have taken who stood here.
    this.node.active = true;
    super.Delete();
    this.heroCtrl = undefined;
    this.dropEffects();
    super.SetData(row);
    this.localAttriBuff = new BattleHeroAttriBuff();
    this.sanxiaoMark = SanXiaoMarkType.None;
    if (!this.IsItem()) {
      this.baseCfg = heroRow(row.hero_id);
      this.level = this.levelHere();
      this.attriCfg = heroLevelRow(row.hero_id, this.level);
    }
    this.node.touch = 'self';
    this.look.manner = row.hero_id;
    this.look.SetPicture(IconGeterFuncs[ICON_TYPE.ROLE](row.res_id));
    this.look.SetStage(this.IsItem() ? 0 : row.stage);
    this.ShowLevel(false);
    this.PlayMaxEffect(true);
    this.addControls();
    if (cell) cell.hero = this;
  }

  SetIJ(row: number, column: number): void {
    this.i = row;
    this.j = column;
    this.node.name = `${row}_${column}`;
    this.scene.battleBG.SetSpCellHero?.(this);
    const { heroKeptMap } = this.battleInfo;
    if (this.heroCtrl) Object.assign(this.heroCtrl.kept, heroKeptMap.get(this.ijNum));
    heroKeptMap.delete(this.ijNum);
  }

  /** Where its cell is on the screen, whose size may change at any time. */
  get initWorldPos(): Vec {
    const { x, y } = this.initPos;
    return this.node.parent?.toWorld(x, y, { x: 0, y: 0 }) ?? { x, y };
  }

  InitPos(x: number, y: number): void {
    this.node.setPosition(x, y);
    this.initPos.x = x;
    this.initPos.y = y;
  }

  /** In tower defence and arenas; on the match-3 board its touch control moves it. */
  MovePos(to: Readonly<Vec>, done?: () => void, duration = 0.2, ease: EaseName = 'sineOut'): void {
    const { node } = this;
    this.moving?.kill();
    // In its parent's space: the scene may move meanwhile.
    const end = node.parent?.fromWorld(to.x, to.y, { x: 0, y: 0 }) ?? to;
    this.moving = tween({
      from: [node.x, node.y],
      to: [end.x, end.y],
      time: duration,
      ease,
      while: () => node.isValid,
      onUpdate: (_, { values: [x = 0, y = 0] }) => node.setPosition(x, y),
      onDone: () => done?.(),
    });
  }

  PlayAnimation(name: HeroAnimationType, done?: () => void): void {
    this.look.PlayAnimation(name, done);
  }

  StopAnimation(): void {
    this.look.StopAnimation();
  }

  ShowCreate(done?: () => void): void {
    SceneEffect.Inst().Play(SceneEffectConfig.HeroUp, this.node);
    this.PlayAnimation(HeroAnimationType.Create, done);
  }

  /** It vanishes; then it can go back to the pool. */
  Die(done: () => void): void {
    const { node } = this;
    node.touch = 'none';
    SceneEffect.Inst().Play(SceneEffectConfig.HeroHide, this.scene.node, { x: node.worldX, y: node.worldY });
    this.PlayAnimation(HeroAnimationType.Destroy, done);
  }

  ShowLevel(show: boolean): void {
    this.look.ShowLevel(show ? this.stage : undefined);
  }

  /** The hero has grown stronger. */
  ShowUpAttri(): void {
    const { battleBG } = this.scene;
    const cell = battleBG.GetCell?.(this.i, this.j);
    if (!cell) return;
    const effects = SceneEffect.Inst();
    effects.Play(SceneEffectConfig.GetSkillShow2, cell, { x: cell.worldX, y: cell.worldY - 20 });
    effects.Play(SceneEffectConfig.GetSkillShow1, this.node);
  }

  /** A hero at its top stage shines; `silent` leaves out that it has just got there. */
  PlayMaxEffect(silent = false): void {
    if (this.IsItem() || !this.IsFull()) return;
    if (!silent) {
      SceneEffect.Inst().Play(SceneEffectConfig.MaxLevel, this.node);
      AudioManager.Inst().Play(AudioTag.zhandoumanji);
    }
    if (this.isLit) return;
    this.isLit = true;
    const { data } = this;
    SceneEffect.Inst().Play(SceneEffectConfig.MaxLevelLoop, this.node, undefined, (light) => {
      const conf = light.get(UIEffectConf);
      if (this.isLit && this.data === data) {
        this.node.addChild(light);
        conf?.play();
      } else conf?.clean();
      return true;
    });
  }

  GetHeroSCInfo(): { heroId: number; heroLevel: number; heroStage: number } {
    return { heroId: this.data.hero_id, heroLevel: this.level, heroStage: this.stage };
  }

  /** More of a buff that it has already is added to that one. */
  AddBuff(entry: HeroBuffData): void {
    if (!this.node.isValid || !this.heroCtrl) return;
    const { buffType } = entry;
    const there = this.buffMap.get(buffType);
    if (there) {
      there.Add(entry);
      return;
    }
    const Buff = HeroBUffTypeMap.get(buffType);
    if (!Buff) return;
    const buff = new Buff();
    buff.hero = this;
    buff.buffType = buffType;
    this.buffMap.set(buffType, buff);
    buff.Add(entry);
    buff.Start();
  }

  RemoveBuff(buff: HeroBuff): void {
    this.buffMap.delete(buff.buffType);
    buff.RemoveCallback();
    buff.Delete();
  }

  RemoveBuffAtType(type: HeroObjBuffType): void {
    const buff = this.buffMap.get(type);
    if (buff) this.RemoveBuff(buff);
  }

  RemoveBuffByData(entry: HeroBuffData): void {
    const buff = this.buffMap.get(entry.buffType);
    if (buff?.RemoveBuffData(entry) && buff.BuffDataCount === 0) this.RemoveBuff(buff);
  }

  ClearBuff(): void {
    for (const buff of [...this.buffMap.values()]) this.RemoveBuff(buff);
  }

  HasBuff(type: HeroObjBuffType): boolean {
    return this.buffMap.has(type);
  }

  /** Makes it ready for the pool. */
  override Delete(): void {
    this.scene.battleBG.LeaveSpCell?.(this);
    this.ClearBuff();
    super.Delete();
    this.heroCtrl = undefined;
    this.moving?.kill();
    this.dropEffects();
    this.sanXiaoCtrl?.Delete();
    this.look.Reset();
  }

  /** Nothing fights for it any more. */
  IsDeleted(): boolean {
    return this.heroCtrl === undefined;
  }

  private levelHere(): number {
    const { hero_id } = this.data;
    const { battleModel } = RunningBattle.Inst();
    if (battleModel === BattleModel.Defense) return Math.max(1, OwnedHeroes.Inst().level(hero_id));
    if (battleModel === BattleModel.Arena) return BattleOutside.Inst().ArenaHeroLevel(hero_id, this.tag);
    return this.battleInfo.GetHeroLevel(hero_id);
  }

  private addControls(): void {
    const { battleModel = BattleModel.Normal } = RunningBattle.Inst();
    if (battleModel === BattleModel.Normal) this.sanXiaoCtrl ??= this.node.add(SanXiaoCtrl, { heroObj: this });
    const Touch = PIECE_CONTROLS.get(battleModel);
    if (Touch) this.AddCtrl(this.node.add(Touch));
    if (this.IsItem() || this.stage === 0) return;
    const Plant = HeroCtrlMap.get(this.baseCfg?.ctrl_type ?? 0);
    if (!Plant) return;
    this.heroCtrl = this.node.add(Plant);
    this.AddCtrl(this.heroCtrl);
  }

  /** Effects go back to their pools; with the piece they would come up again later. */
  private dropEffects(): void {
    this.isLit = false;
    for (const child of [...this.node.children]) child.get(UIEffectConf)?.clean();
  }
}

registerComponent('HeroObj', HeroObj);
