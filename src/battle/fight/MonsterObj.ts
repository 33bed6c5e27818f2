import { EventCtrl } from '../../core/base/EventCtrl';
import { MonsterType, SceneType } from '../../core/enums/Battle';
import { LogError } from '../../core/log/Debugger';
import { LH } from '../../core/text/LH';
import { MathHelper } from '../../core/util/MathHelper';
import { type Matrix, matrix, type Rect, type Vec } from '../../engine/geometry';
import { lerp } from '../../engine/math';
import type { Node } from '../../engine/Node';
import { Chance } from '../../engine/Random';
import { registerComponent } from '../../engine/Templates';
import { Time } from '../../engine/Time';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { HeroObj } from '../board/HeroObj';
import { MonsterCtrlMap } from '../state/battleClasses';
import { BATTLE_HP_NO_SHOW, BuffToHarmType, FIGHT_CELL_WIDTH, MONSTER_MIN_SPEED_SCALE } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { BattleModel, type HeroAttriType, type MonsterHarmType, MonsterObjBuffType } from '../state/BattleEnums';
import { BattleEventType, MonsterEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import type { AttackReport, MonsterReport } from '../state/BattleRoundReport';
import type { MonsterBuffData } from '../state/buffs';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterData } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import { BattleHarmShowIconType } from './BattleHarmShowIconType';
import { BattleObj } from './BattleObj';
import { BossHead } from './BossHead';
import { type Harm, resist, strike } from './harm';
import { MonsterBuffs } from './MonsterBuffs';
import type { MonsterControl } from './MonsterControl';
import { MonsterModel } from './MonsterModel';
import type { MonterBuff } from './MonterBuff';
import { SceneEffect } from './SceneEffect';
import { MonsterDieEffectConfig, type SceneEffectCfg, SceneEffectConfig } from './SceneEffectConfig';

/** What a listener of a monster's own events gets back, to leave again. */
export interface MonsterEventHandle {
  readonly type: MonsterEventType;
  readonly action: (monster: MonsterObj) => void;
}

/** Bosses dress up: so much higher than what can be hit they are. */
const WITH_HAT = 1.3;
/** What keeps a monster away from the base. */
const DELAYS: ReadonlySet<MonsterObjBuffType> = new Set([
  ...[MonsterObjBuffType.JianSu, MonsterObjBuffType.JianTa, MonsterObjBuffType.HuoJuJianSu],
  ...[MonsterObjBuffType.BingDong, MonsterObjBuffType.XuanYun, MonsterObjBuffType.JinGu, MonsterObjBuffType.ChanRao],
  ...[MonsterObjBuffType.MeiHuo, MonsterObjBuffType.KonJu, MonsterObjBuffType.JiTui],
]);
/** Seconds on the field after which nothing delays a monster any more, or some line-ups would fight for ever. */
const PATIENCE = 150;
/** Sways of damage numbers, in pixels. */
const SCATTER = 10;

/** A zombie on the battlefield. Its node and this component live on in the pool; `objId` tells one from the next. */
export class MonsterObj extends BattleObj<CfgMonsterData> {
  static readonly nodes: readonly string[] = ['ShowRoot'];

  /** Carries the figure; its scale is the monster's size. */
  ShowRoot!: Node;
  createInfo!: MonsterCreateInfo;
  /** Unique within the battle. */
  objId = 0;
  exp = 0;
  /** By the clock of its side. */
  bornAt = 0;
  hp = 100;
  maxHp = 100;
  /** Pixels a second, before anything slows it. */
  speed = 0;
  /** The sum of what buffs change. */
  speedScaleBuff = 0;
  /** Factor on what it does to the base. */
  attackHarmScale = 1;
  /** Shares added to damage over time, and to all damage. */
  buffReduceScale = 0;
  damgeScale = 0;
  /** Added to each defence, in percent. */
  defOffset = 0;
  monsterCtrl!: MonsterControl;
  /** Where it came from, in its parent. */
  initPos: Vec | undefined;
  readonly buffs = new MonsterBuffs(this);

  private model: MonsterModel | undefined;
  private headInfo: BossHead | undefined;
  private defences: ReadonlyMap<HeroAttriType, number> = new Map();
  private listeners: MonsterEventHandle[] = [];
  /** Three numbers for each hit so far: there are many, and most monsters fall without a word in the round's report. */
  private readonly hits: number[] = [];
  private hitNumbers = 0;
  private reportedHp = 0;
  private ended = false;
  private readonly feet: Vec = { x: 0, y: 0 };
  private readonly box: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly time = Time.I;
  /** Where and when the two were taken. */
  private readonly taken = { frame: -1, x: 0, y: 0 };

  // Place and size

  get worldPosition(): Vec {
    this.look();
    return { x: this.feet.x, y: this.feet.y };
  }

  get centerWorldPos(): Vec {
    this.look();
    return { x: this.feet.x, y: this.feet.y + (this.model?.box ? this.h / 2 : 0) };
  }

  /** What can be hit. It is always the same object: read it, do not keep it. */
  get wordAABB(): Readonly<Rect> {
    this.look();
    return this.box;
  }

  get w(): number {
    return this.model?.box?.width ?? FIGHT_CELL_WIDTH;
  }

  get h(): number {
    return this.model?.box?.height ?? FIGHT_CELL_WIDTH;
  }

  /** Until its first step nothing can touch it. */
  get isMoved(): boolean {
    const { initPos, node } = this;
    return initPos !== undefined && (node.x !== initPos.x || node.y !== initPos.y);
  }

  /** It stands for a while where it came: no plant should aim at it yet. */
  get isWaiting(): boolean {
    return this.monsterCtrl.isHeld && !this.isMoved;
  }

  // State

  get battleInfo(): BattleInfo {
    return BattleData.Inst().GetBattleInfo(this.tag);
  }

  get hpProgress(): number {
    return this.hp > 0 ? this.hp / this.maxHp : 0;
  }

  get speedScale(): number {
    return Math.max(MONSTER_MIN_SPEED_SCALE, this.battleInfo.skillAttri.monsterMoveParcent + this.speedScaleBuff);
  }

  /** What the base loses when it arrives. */
  get attackHarm(): number {
    return this.data.attack * this.attackHarmScale;
  }

  /** What the round's report tells of it. */
  get report(): MonsterReport {
    const { hits } = this;
    const attackList: AttackReport[] = [];
    for (let i = 0; i < this.hitNumbers; i += 3)
      attackList.push({ heroIndex: hits[i] ?? 0, attackerTime: hits[i + 1] ?? 0, damage: hits[i + 2] ?? 0 });
    return { id: this.data.monster_id, hp: this.reportedHp, attackList };
  }

  IsDied(): boolean {
    return this.hp <= 0;
  }

  override SetData(data: CfgMonsterData): void {
    super.SetData(data);
    this.ShowRoot ??= this.node.child('ShowRoot') ?? this.node;
    this.ended = false;
    this.taken.frame = -1;
    this.defences = BattleData.Inst().GetMonsterDefType(data);
    this.SetHp();
    this.speedScaleBuff = 0;
    this.attackHarmScale = 1;
    this.buffReduceScale = 0;
    this.damgeScale = 0;
    this.defOffset = 0;
    this.model ??= new MonsterModel(data.res_id, this.ShowRoot);
    this.SetShow();
    this.initPos = { x: this.node.x, y: this.node.y };
    this.addControl();
    this.buffs.setResistances(data.control_def);
    for (const entry of this.createInfo.defautBuff) this.AddBuff(entry);
    this.hitNumbers = 0;
    this.reportedHp = this.hp;
    if (data.monster_type === MonsterType.Boss) this.BindHeadInfo();
    this.refreshPace();
  }

  /** Stops it on its way until it is called with false as often. */
  Pause(flag: boolean): void {
    this.monsterCtrl.Pause(flag);
    this.refreshPace();
  }

  AddSpeedScale(delta: number): void {
    this.speedScaleBuff += delta;
    this.monsterCtrl.SetMoveSpeed();
    this.refreshPace();
  }

  /** Pushes it away from the base. */
  backYByCell(cells: number, speed?: number): void {
    this.monsterCtrl.moveFunc?.backYByCell(cells, speed);
    this.model?.flare(this.scene.node);
  }

  backY(dy: number, speed?: number): void {
    this.monsterCtrl.moveFunc?.backY(dy, speed);
  }

  // Damage

  /** A plant's hit. `icon` says what the caller has decided already. */
  DeductHp(hero: HeroObj, damage = 0, icon?: BattleHarmShowIconType): void {
    if (this.IsDied()) return;
    const harm: Harm = { damage, icon };
    const race = hero.baseCfg?.hero_race ?? 0;
    strike(hero, harm);
    resist(harm, (this.defences.get(race) ?? 0) + 100 * this.defOffset);
    let sum = this.GetBuffAddHarm(harm.damage, this.damgeScale);
    if (this.data.monster_type === MonsterType.Boss) sum += sum * this.battleInfo.skillAttri.bossHarmAdd;
    sum = Math.floor(sum);
    const at = this.centerWorldPos;
    at.x += scatter();
    at.y += scatter();
    this.suffer(hero, sum, at, race, harm.icon);
    if (this.IsDied()) EventCtrl.Inst().emit(BattleEventType.MonsterDieByHero, this, hero);
  }

  /** Damage over time; nobody deals it without a hero. */
  BuffDeductHp(entry: MonsterBuffData, damage?: number): void {
    const { hero } = entry;
    if (this.IsDied() || !hero) return;
    const least = damage && damage > 1 ? damage : 1;
    const sum = Math.floor(this.GetBuffAddHarm(least, this.buffReduceScale + this.damgeScale));
    const kind = BuffToHarmType[entry.buffType] ?? hero.baseCfg?.hero_race ?? 0;
    this.suffer(hero, sum, this.centerWorldPos, kind, undefined, entry.heroId);
    if (this.IsDied()) EventCtrl.Inst().emit(BattleEventType.MonsterDieByHero, this, entry);
  }

  /** Takes all its health at one blow. */
  ZhanSha(hero: HeroObj): void {
    if (this.IsDied()) return;
    const race = hero.baseCfg?.hero_race ?? 0;
    this.suffer(hero, this.hp, this.centerWorldPos, race, BattleHarmShowIconType.baoji);
    EventCtrl.Inst().emit(BattleEventType.MonsterDieByHero, this, hero);
  }

  /** With what it suffers more for its buffs; the shares add up. */
  GetBuffAddHarm(damage: number, share: number): number {
    const { skillAttri } = this.battleInfo;
    let sum = damage + damage * share;
    for (const kind of this.buffs.kinds()) sum += damage * skillAttri.GetMonsterBuffHarmScale(kind);
    return sum;
  }

  Die(): void {
    if (this.ended) return;
    this.ended = true;
    this.hp = Math.min(this.hp, 0);
    const player = BattleData.Inst().GetBattleInfo();
    this.showEnd(MonsterDieEffectConfig[player.sceneType] ?? SceneEffectConfig.MonsterDie);
    this.count();
    this.ClearHeadInfo();
    this.monsterCtrl.Die();
    this.scene.MonsterDie(this);
  }

  /** It has reached the base: no death, so nobody gains by it. */
  StrikeBase(): void {
    if (this.ended || this.IsDied() || !this.isValid) return;
    this.ended = true;
    this.ClearHeadInfo();
    this.showEnd(SceneEffectConfig.MonsterDie);
    AudioManager.Inst().Play(AudioTag.GuaiWuZhuangJi);
    this.hp = 0;
    this.scene.BeAttacked(this);
  }

  // Buffs

  /** Refused before its first step, unless it is forced. */
  AddBuff(entry: MonsterBuffData, force?: boolean | number): void {
    if (!this.takesBuff(entry, force)) return;
    this.buffs.add(entry);
    this.refreshPace();
  }

  /** Takes the place of such a buff from heroes of the same kind: the next hit lasts anew and does not add up. */
  RenewBuff(entry: MonsterBuffData): void {
    if (!this.takesBuff(entry)) return;
    this.buffs.renew(entry);
    this.refreshPace();
  }

  RemoveBuff(buff: MonterBuff): void {
    this.buffs.remove(buff);
    this.refreshPace();
  }

  HasBuff(kind: MonsterObjBuffType): boolean {
    return this.buffs.has(kind);
  }

  IsBuffed(): boolean {
    return this.buffs.size > 0;
  }

  RemoveBuffByHero(hero: HeroObj, kind: MonsterObjBuffType): void {
    this.buffs.get(kind)?.RemoveDataByHero(hero);
  }

  ClearBuff(): void {
    this.buffs.clear();
  }

  /** Entries that this very piece has given. */
  GetBuffCountByHero(kind: MonsterObjBuffType, hero: HeroObj): number {
    return this.buffs.get(kind)?.GetBuffCountByHero(hero) ?? 0;
  }

  HasBuffByHeroId(kind: MonsterObjBuffType, heroId: number): boolean {
    return this.buffs.get(kind)?.HasDataByHeroId(heroId) ?? false;
  }

  /** Lengthens what it carries; here nothing limits the time. */
  OffsetBuffTime(kind: MonsterObjBuffType, seconds: number): void {
    if (!this.isImpatient(kind)) this.buffs.get(kind)?.OffsetTime(seconds);
  }

  // Its own events

  OnEvent(type: MonsterEventType, action: (monster: MonsterObj) => void): MonsterEventHandle {
    const handle = { type, action };
    this.listeners.push(handle);
    return handle;
  }

  OffEvent(handle: MonsterEventHandle): void {
    const at = this.listeners.indexOf(handle);
    if (at >= 0) this.listeners.splice(at, 1);
  }

  EmitEvent(type: MonsterEventType): void {
    for (const one of [...this.listeners]) if (one.type === type) one.action(this);
  }

  ClearEvent(): void {
    this.listeners = [];
  }

  // Looks

  /** Shows that it is this one whose skill acts. */
  raiseArms(): void {
    this.model?.raiseArms();
  }

  /** Draws the figure so far above its feet's place, with the bar over it. */
  SetBodyY(y: number): void {
    this.headInfo?.raise(y - this.ShowRoot.y);
    this.ShowRoot.setPosition(0, y);
  }

  BindHeadInfo(): void {
    this.headInfo ??= BossHead.over(this.node, this.h * WITH_HAT + this.ShowRoot.y);
    this.headInfo?.show(this.hp, LH.GetLangCfgStrById(this.data.boss_dec1));
  }

  ClearHeadInfo(): void {
    this.headInfo?.leave(LH.GetLangCfgStrById(this.data.boss_dec2));
    this.headInfo = undefined;
  }

  /** Shows at a glance how it goes on: whether it walks, how fast, and what it suffers from. */
  refreshPace(): void {
    const player = BattleData.Inst().GetBattleInfo();
    const isFrozen = this.HasBuff(MonsterObjBuffType.BingDong) || player.isPause;
    this.model?.setPace({
      clip: isFrozen ? undefined : this.monsterCtrl.isHeld ? 'await' : 'walk',
      speed: this.speedScale * player.globalTimeScale,
      tint: this.buffs.tint,
    });
  }

  override Delete(): void {
    super.Delete();
    this.ClearBuff();
    this.ClearEvent();
    this.headInfo?.drop();
    this.headInfo = undefined;
    this.initPos = undefined;
    this.model?.Delete();
    this.model = undefined;
  }

  private SetHp(): void {
    const { skillAttri } = this.battleInfo;
    const { hp: base, monster_type } = this.data;
    const { sceneType, sceneId = 0 } = BattleData.Inst().GetBattleInfo();
    let hp = base + base * skillAttri.monsterHpPrecent;
    if (sceneType === SceneType.Main) {
      const { stage_id } = this.scene.dataModel.curStage.data;
      const more = BattleData.Inst().GetSceneAtt(sceneId, stage_id)?.hp_add ?? 0;
      if (more > 0) hp += Math.floor((base * more) / 10000);
    }
    const shares: Record<MonsterType, number> = {
      [MonsterType.Normal]: skillAttri.xiaoguaiHpPercent,
      [MonsterType.JingYing]: skillAttri.jingyingHpPercent,
      [MonsterType.Boss]: skillAttri.bossHpPercent,
    };
    hp += base * shares[monster_type];
    this.hp = hp;
    this.maxHp = hp;
  }

  private SetShow(): void {
    const { speed_min, speed_max, size_min, size_max, monster_type } = this.data;
    if (RunningBattle.Inst().battleModel === BattleModel.Arena) {
      this.speed = Math.floor((speed_min + speed_max) / 2);
      this.ShowRoot.setScale(1);
      return;
    }
    const share = (this.createInfo.cfg_ctrl?.speed ?? 10000) / 10000;
    this.speed = MathHelper.GetRandomNum(speed_min, speed_max * share);
    const size = MathHelper.GetRandomNum(10 * size_min, 10 * size_max) / 10;
    this.ShowRoot.setScale(monster_type === MonsterType.Boss ? 1 : size);
  }

  private addControl(): void {
    const Type = MonsterCtrlMap.get(this.createInfo.cfg_ctrl?.move_type ?? 0);
    if (!Type) throw new Error(`Monsters cannot move in way ${this.createInfo.cfg_ctrl?.move_type}.`);
    const control = this.node.add(Type, { creatInfo: this.createInfo, monsterObj: this });
    this.monsterCtrl = control;
    this.AddCtrl(control);
    const { skill } = this.data;
    if (!skill || RunningBattle.Inst().battleModel !== BattleModel.Normal) return;
    for (const id of String(skill).split('|')) {
      const row = BattleData.Inst().GetSceneMonsterSkillCfg(Number(id));
      if (row) control.addSkill(row);
    }
  }

  private isImpatient(kind: MonsterObjBuffType): boolean {
    return DELAYS.has(kind) && this.scene.dynamic.clock - this.bornAt > PATIENCE;
  }

  private takesBuff(entry: MonsterBuffData, force?: boolean | number): boolean {
    if (this.IsDied() || BATTLE_HP_NO_SHOW.includes(this.data.res_id) || this.isImpatient(entry.buffType)) return false;
    if (this.isMoved || force) return true;
    LogError('怪物没有移动的时候是无敌的，无法添加buff', this.hp, this.hpProgress, entry);
    return false;
  }

  /** What every loss of health is followed by. */
  private suffer(
    hero: HeroObj,
    damage: number,
    at: Vec,
    kind: MonsterHarmType,
    icon: BattleHarmShowIconType | undefined,
    heroId = hero.data.hero_id,
  ): void {
    const data = BattleData.Inst();
    data.CenterHarmTip(at, damage, kind, icon, this.data, this.objId, damage >= this.hp);
    this.RecordReport(hero, damage);
    this.DoHp(damage);
    data.AddRecordAttackValue(heroId, damage, this.tag);
  }

  private DoHp(damage: number): void {
    const loss = Number.isNaN(damage) ? 0 : damage;
    this.hp -= loss;
    this.headInfo?.setHp(this.hp);
    if (this.IsDied()) {
      this.EmitEvent(MonsterEventType.Die);
      this.Die();
    } else {
      this.model?.flinch();
    }
    this.monsterCtrl.Hit(loss);
  }

  /** Before the hit is felt: a boss tells of it when it falls. */
  private RecordReport(hero: HeroObj, damage: number): void {
    if (RunningBattle.Inst().battleModel !== BattleModel.Normal) return;
    const { hits } = this;
    hits[this.hitNumbers++] = hero.reportIndex;
    hits[this.hitNumbers++] = this.scene.report?.totalTime ?? 0;
    hits[this.hitNumbers++] = damage;
    this.reportedHp = this.hp - (damage || 0);
  }

  private count(): void {
    const info = this.battleInfo;
    if (this.data.monster_type === MonsterType.JingYing) info.kill_elite += 1;
    else if (this.data.monster_type === MonsterType.Boss) info.kill_boss += 1;
    else info.kill_monster += 1;
  }

  /** In the next step, when the node may be another monster already. */
  private showEnd(effect: SceneEffectCfg): void {
    const { tag } = this;
    const { node } = this.scene;
    const at = this.worldPosition;
    Time.I.after(0, () => {
      if (node.isValid) SceneEffect.Inst().Play(effect, node, at, undefined, undefined, tag);
    });
  }

  /** Takes the feet and the box anew when the monster may have moved. */
  private look(): void {
    const { node, taken, feet, box, ShowRoot } = this;
    const { frame } = this.time;
    if (taken.frame === frame && taken.x === node.x && taken.y === node.y) return;
    taken.frame = frame;
    taken.x = node.x;
    taken.y = node.y;
    const { tx, ty } = node.worldMatrix(here);
    feet.x = tx;
    feet.y = ty;
    const own = this.model?.box;
    const scale = own ? ShowRoot.scaleX : 1;
    box.width = this.w * scale;
    box.height = this.h * scale;
    box.x = feet.x + (own ? own.x * scale : 0 - box.width / 2);
    box.y = feet.y;
  }
}

const here: Matrix = matrix();
const scatter = (): number => lerp(0 - SCATTER, SCATTER, Chance.I.looks.next());

registerComponent('MonsterObj', MonsterObj);
