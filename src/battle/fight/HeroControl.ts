import type { CfgSkillData } from '../../core/config/rows';
import { LogWxError } from '../../core/log/Debugger';
import { circleTouchesRect, type Rect, rectsTouch, type Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { ResPath } from '../../ui/res/ResPath';
import { BaseControl } from '../board/BaseControl';
import { HeroObj } from '../board/HeroObj';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { FIGHT_CELL_WIDTH, MIN_ATTACK_SPEED } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { BattleState, HeroAnimationType, MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import type { BattleHeroAttriBuff } from '../state/BattleHeroAttriBuff';
import type { BattleInfo } from '../state/BattleInfo';
import type { BattleSkillAttriData } from '../state/BattleSkillAttriData';
import type { HeroBattleRow } from '../state/rows';
import type { BattleDynamic } from './BattleDynamic';
import { BattleHelper, BattleSceneLayerType } from './BattleHelper';
import { FightLeases } from './FightLeases';
import { HeroAttackRange } from './HeroAttackRange';
import type { MonsterObj } from './MonsterObj';
import type { SkillColliderEvent } from './SkillColliderEvent';
import { SkillFunc } from './SkillFunc';
import { SkillFuncLocker } from './SkillFuncLocker';
import { type SkillFuncRes, SkillFuncResInit, SkillFuncResUnlock } from './SkillFuncRes';

type HitHandler = (event: SkillColliderEvent) => void;
type BeforeHandler = (row: CfgSkillData) => void;
type AfterHandler = (row: CfgSkillData, event: SkillColliderEvent) => void;
type Setup = (skill: SkillFunc) => void;

/** Stands in for a plant's missing projectile. */
const ANY_SHOT = 'toudanshou_1';
/** The first attack comes as soon as a monster is in range. */
const RESTED = 100;

/** Bonuses that came and went leave traces in the last digits; they must not cost a step, nor a point of damage. */
const SLACK = 1e-6;

/**
 * Decides when a plant attacks, how hard and how often, and runs its skill entries around each attack and hit. Each kind
 * of plant derives its own: it sets its range and assets in the constructor, registers its entries in `Init`, and says
 * what it does in `DefaultSkillAction`, `OnHitEvent` and the other hooks.
 */
export class HeroControl extends BaseControl {
  hero!: HeroObj;
  /** The piece's row when the control began. */
  heroData!: HeroBattleRow;
  /** Takes part in the fight. */
  isBattle = false;
  /** Seconds of the fight since the last attack. */
  t = RESTED;
  attackRange = new HeroAttackRange(0, 0);
  /** Seconds between two looks for monsters. */
  checkAttackTime = 0.2;
  isMonsterEnter = false;
  globalSkillAttri!: BattleSkillAttriData;
  /** How many reasons there are to stand still. */
  pause_num = 0;
  skillFuncRes: Record<string, SkillFuncRes> | null = null;
  /** What this piece counts from fight to fight. A saved battle keeps these numbers, and no other field. */
  kept: Record<string, number> = {};
  /** For `OnFightStart`: what is taken here ends with the fight, or with the piece. */
  protected fight!: FightLeases;
  private dynamic: BattleDynamic | undefined;
  private lockTable: SkillFuncLocker | undefined;
  /** It came onto the board in the middle of a fight, and has not yet been told that the fight began. */
  private joinsLate = false;
  private isGone = false;
  private checked = this.checkAttackTime;
  private readonly beforeSkillMap = new Map<number, BeforeHandler>();
  private readonly afterSkillMap = new Map<number, AfterHandler>();
  private readonly skillDataHandleMap = new Map<number, BeforeHandler>();

  get scene(): BaseBattleScene {
    return this.hero.scene;
  }

  get battleInfo(): BattleInfo {
    return BattleData.Inst().GetBattleInfo(this.hero.tag);
  }

  /** Pause and speed are the player's, on both sides. */
  get playerBattleInfo(): BattleInfo {
    return BattleData.Inst().GetBattleInfo();
  }

  /** What entries add to all pieces of this hero. */
  get skillBuff(): BattleHeroAttriBuff {
    return this.battleInfo.skillAttri.GetHeroAttriBuff(this.heroData.hero_id);
  }

  /** The targets of its homing shots. */
  get locker(): SkillFuncLocker {
    return (this.lockTable ??= new SkillFuncLocker());
  }

  /** The one record of a kind that all pieces of this hero share on this side, new in each fight. */
  shared<T extends object>(kind: new () => T): T {
    return this.scene.dynamic.sharedBy(this.heroData.hero_id, kind);
  }

  // Hooks, in the order in which they are called

  /** Once before `Init`, and whenever the side's entries change. It may set numbers; what must start waits for `Run`. */
  OnSkillChange(): void {}
  Init(): void {}
  /** Also for a piece that is put on the board during a fight. */
  OnFightStart(): void {}

  /** With true the plant rests: it neither waits for its next attack nor looks around. */
  IsHeroRest(_dt: number): boolean {
    return false;
  }

  GetTotalAttackSpeed(): number {
    return this.attackSpeed;
  }

  /** The plain attack. */
  DefaultSkillAction(): void {}

  /** At every look around that finds a monster, with the first one. */
  OnMonsterEnter(_monster: MonsterObj): void {}
  OnMonsterLeave(): void {}
  /** In every step of the fight. */
  Run(_dt: number): void {}

  OnHitEvent(event: SkillColliderEvent): void {
    this.AfterSkill(event);
  }

  GetTotalAttackValue(_of?: unknown): number {
    return this.CalculateAttackValue();
  }

  OnFightEnd(): void {}

  // Life

  override start(): void {
    const hero = this.node.get(HeroObj);
    if (!hero) throw new Error('A plant needs its piece.');
    this.hero = hero;
    this.heroData = hero.data;
    this.dynamic = this.scene.dynamic;
    this.fight = new FightLeases(hero.tag);
    this.globalSkillAttri = this.battleInfo.skillAttri;
    this.AddSmartDataCare(this.battleInfo, () => this.FlushRoundState(), 'battleState');
    this.AddSmartDataCare(this.battleInfo, () => this.PreloadSkillAssetUnlock(), 'skillListMap');
    this.FlushRoundState();
    this.PreloadSkillAsset();
    this.Init();
    this.joinsLate = this.isBattle;
  }

  /** For the scene, at the start of each fight. A control that has not started yet joins by itself. */
  BeginFight(): void {
    if (!this.hero) return;
    this.joinsLate = false;
    this.fight.release();
    this.OnFightStart();
  }

  /** For the scene, at the end of each fight. */
  EndFight(): void {
    if (!this.hero) return;
    this.OnFightEnd();
    this.leaveFight();
  }

  /** Its skill objects end with it: its piece goes back to the pool, and they would hit in the name of the next hero. */
  override Delete(): void {
    const { dynamic } = this;
    this.isGone = true;
    if (!dynamic) return;
    this.leaveFight();
    this.lockTable?.Destroy();
    for (const skill of dynamic.GetAllSkill().filter(({ owner }) => owner === this)) dynamic.StopSkillFunc(skill);
  }

  override onDestroy(): void {
    super.onDestroy();
    if (!this.isGone) this.Delete();
  }

  override update(dt: number): void {
    const player = this.playerBattleInfo;
    if (player.isPause || !this.isBattle || this.hero.stage === 0 || this.pause_num !== 0) return;
    if (this.joinsLate) this.BeginFight();
    const time = dt * player.globalTimeScale;
    if (this.IsHeroRest(time)) return;
    this.t += time;
    if (this.isMonsterEnter && this.isAttackDue) {
      this.Play();
      this.t = 0;
    }
    this.checked += time;
    if (this.checked > this.checkAttackTime) {
      this.CheckAttackCondition();
      this.checked = 0;
    }
    this.Run(time);
  }

  FlushRoundState(): void {
    if (this.battleInfo.GetBattleState() === BattleState.Figth) this.StartBattle();
    else this.StopBattle();
  }

  StartBattle(): void {
    if (this.isBattle) return;
    this.isBattle = true;
    this.t = RESTED;
    this.checked = this.checkAttackTime;
  }

  StopBattle(): void {
    this.isBattle = false;
    this.isMonsterEnter = false;
    this.leaveFight();
  }

  addPauseNum(on: boolean): void {
    this.pause_num = Math.max(0, this.pause_num + (on ? 1 : -1));
  }

  /** The fight goes on and is not paused. */
  IsCanBattle(): boolean {
    return !this.isGone && this.battleInfo.GetBattleState() === BattleState.Figth && !this.playerBattleInfo.isPause;
  }

  // Range

  get IsMosnterEnter(): boolean {
    return this.isMonsterEnter;
  }

  GetattackRange(): HeroAttackRange {
    return this.attackRange;
  }

  CheckAttackCondition(): void {
    const { here } = this;
    for (const monster of this.scene.dynamic.monsters.values()) {
      if (!this.CheckAttackRange(monster, here)) continue;
      this.OnMonsterEnter(monster);
      this.isMonsterEnter = true;
      this.stepForward();
      return;
    }
    if (!this.isMonsterEnter) return;
    this.OnMonsterLeave();
    this.isMonsterEnter = false;
    this.node.index = 0;
    this.hero.PlayAnimation(HeroAnimationType.Await);
  }

  CheckAttackRange(monster: MonsterObj, here = this.here): boolean {
    const isOutOfReach = monster.isWaiting || monster.HasBuff(MonsterObjBuffType.WuDi);
    return !isOutOfReach && this.CheckAttackConditionRange(monster, here);
  }

  CheckAttackConditionRange(monster: MonsterObj, here = this.here): boolean {
    const { attackRange } = this;
    if (attackRange.r !== undefined) {
      return circleTouchesRect(here.x, here.y, attackRange.r * FIGHT_CELL_WIDTH * 0.5, monster.wordAABB);
    }
    return rectsTouch(attackRange.GetWordAABB(here, this.skillBuff.attackRangeScale), monster.wordAABB);
  }

  /** For those who shoot along their column: the rotation towards a monster. */
  columnAngle(monster: MonsterObj): 0 | 180 {
    return monster.worldPosition.y >= this.node.worldY ? 0 : 180;
  }

  /** All monsters in the square of cells `r` around a point of the world; 0 is one cell. */
  GetRoundMonsters(r: number, at: Readonly<Vec>): MonsterObj[] {
    const width = (2 * r + 1) * FIGHT_CELL_WIDTH;
    const box: Rect = { x: at.x - width / 2, y: at.y - width / 2, width, height: width };
    return [...this.scene.dynamic.monsters.values()].filter((monster) => rectsTouch(box, monster.wordAABB));
  }

  /** The fighting pieces at most `r` rows and columns away. */
  GetRoundHeros(r: number): HeroObj[] {
    return this.scene.GetRoundHeros(this.hero, r);
  }

  // Attack

  Play(): void {
    this.BeforeSkillData();
    this.DefaultSkillAction();
    this.BeforeSkill();
    this.DoPlay();
  }

  DoPlay(): void {
    this.hero.PlayAnimation(HeroAnimationType.Attack);
  }

  BeforeSkillData(): void {
    for (const [id, handler] of this.skillDataHandleMap) this.withSkill(id, handler);
  }

  BeforeSkill(): void {
    for (const [id, handler] of this.beforeSkillMap) this.withSkill(id, handler);
  }

  AfterSkill(event: SkillColliderEvent): void {
    for (const [id, handler] of this.afterSkillMap) this.withSkill(id, (row) => handler(row, event));
  }

  /** Of several handlers for one entry the first stays. */
  RegisterSkill(kind: SkillPlayType.Before, id: number, handler: BeforeHandler): void;
  RegisterSkill(kind: SkillPlayType.After, id: number, handler: AfterHandler): void;
  RegisterSkill(kind: SkillPlayType, id: number, handler: AfterHandler): void {
    const map = kind === SkillPlayType.Before ? this.beforeSkillMap : this.afterSkillMap;
    // The signatures above match each kind with what its handlers are told.
    if (!map.has(id)) map.set(id, handler as BeforeHandler);
  }

  UnRegisterSkill(kind: SkillPlayType, id: number): void {
    (kind === SkillPlayType.Before ? this.beforeSkillMap : this.afterSkillMap).delete(id);
  }

  /** For entries that change numbers, at the start of each attack. Of several handlers the last stays. */
  RegisterSkillHandle(id: number, handler: BeforeHandler): void {
    this.skillDataHandleMap.set(id, handler);
  }

  // Entries

  GetHasSkill(id: number): CfgSkillData | null {
    const data = BattleData.Inst();
    return data.IsHasSkill(id, this.hero.tag) ? (data.GetSkillCfg(id) ?? null) : null;
  }

  /** Of a family of entries, each better than the one before, the best that is owned. */
  GetGoodSkill(...ids: number[]): CfgSkillData | null {
    for (let i = ids.length - 1; i >= 0; i--) {
      const row = this.GetHasSkill(ids[i] ?? 0);
      if (row) return row;
    }
    return null;
  }

  IsHasSkills(ids: readonly number[]): boolean {
    return ids.some((id) => BattleData.Inst().IsHasSkill(id, this.hero.tag));
  }

  IsHasSkillByData(row: CfgSkillData): boolean {
    return BattleData.Inst().IsHasSkillByData(row, this.hero.tag);
  }

  GetSkillCount(row: CfgSkillData): number {
    return BattleData.Inst().GetSkillCount(row, this.hero.tag);
  }

  // Numbers

  get otherAttackValue(): number {
    const side = this.battleInfo.skillAttri;
    return this.skillBuff.harmValue + side.attackValue + this.hero.LocalAttriBuff.harmValue;
  }

  get baseAttackValue(): number {
    return (this.hero.attriCfg?.att ?? 0) * this.hero.data.coefficients + this.otherAttackValue;
  }

  get attackValue(): number {
    const { battleInfo, skillBuff, hero } = this;
    const share = battleInfo.globalAttackScale + battleInfo.skillAttri.GetHarmPercent();
    return Math.floor(this.baseAttackValue * (share + skillBuff.harmScale + hero.LocalAttriBuff.harmScale) + SLACK);
  }

  /** Not rounded. */
  CalculateAttackValue(extra = 0, scale = 1): number {
    return (this.attackValue + this.baseAttackValue * extra) * scale;
  }

  get baseSpeedValue(): number {
    return this.hero.attriCfg?.att_speed ?? 0;
  }

  get minSpeedValue(): number {
    return this.baseSpeedValue * MIN_ATTACK_SPEED;
  }

  /** Seconds between two attacks. */
  get attackSpeed(): number {
    const base = this.baseSpeedValue;
    const { skillAttri } = this.battleInfo;
    return (
      base - base * (skillAttri.attackSpeedPercent + this.skillBuff.attackSpeed + this.hero.LocalAttriBuff.attackSpeed)
    );
  }

  /** All pieces of this hero attack faster for some seconds, also when this one is merged meanwhile. */
  AddAttackSpeedFor(share: number, seconds: number): void {
    const { skillBuff } = this;
    skillBuff.attackSpeed += share;
    this.scene.dynamic.afterInFight(seconds, () => (skillBuff.attackSpeed -= share));
  }

  // Skill objects

  get shootEffectPath(): string {
    const { bullet_res_id } = this.hero.data;
    if (bullet_res_id) return ResPath.SkillAsset(bullet_res_id);
    console.log('英雄技能资源未找到');
    return ResPath.SkillAsset(ANY_SHOT);
  }

  get hitEffectPath(): string | null {
    const { bullet_hit_id } = this.hero.data;
    return bullet_hit_id ? ResPath.SkillAsset(bullet_hit_id) : null;
  }

  skillAssetPath(key: string): string {
    const res = this.skillFuncRes?.[key];
    if (res) return ResPath.SkillAsset(res.nameAt(this.heroData.stage, key));
    console.log(`英雄技能资源未找到,resKey=${key},heroId=${this.heroData.hero_id}`);
    return ResPath.SkillAsset(ANY_SHOT);
  }

  foreachSkillFuncRes<T extends SkillFuncRes>(
    kind: abstract new (...args: never[]) => T,
    visitor: (res: T, key: string) => void,
  ): void {
    for (const [key, res] of Object.entries(this.skillFuncRes ?? {})) if (res instanceof kind) visitor(res, key);
  }

  PreloadSkillAsset(): void {
    if (this.hero.stage === 0) return;
    const { dynamic } = this.scene;
    if (this.heroData.bullet_res_id) dynamic.RegisterSkillAssetPool(this.shootEffectPath);
    if (this.hitEffectPath) dynamic.RegisterSkillAssetPool(this.hitEffectPath);
    this.foreachSkillFuncRes(SkillFuncResInit, (_, key) => dynamic.RegisterSkillAssetPool(this.skillAssetPath(key)));
    this.PreloadSkillAssetUnlock();
  }

  PreloadSkillAssetUnlock(): void {
    this.foreachSkillFuncRes(SkillFuncResUnlock, (res, key) => {
      if (this.IsHasSkills(res.skillId)) this.scene.dynamic.RegisterSkillAssetPool(this.skillAssetPath(key));
    });
    this.OnSkillChange();
  }

  /** Starts a skill object here; what it hits comes to `OnHitEvent`. */
  CrateSkillFunc(path: string, setup?: Setup, parent?: Node): void {
    if (!this.hero || this.isGone) return;
    const { i, j, data } = this.hero;
    if (!this.scene.GetHero(i, j)) {
      LogWxError('战斗异常，英雄没有记录在场景中', i, j, data.hero_id, data.stage);
      return;
    }
    this.take(
      path,
      this.here,
      (event) => this.OnHitEvent(event),
      parent,
      (skill) => {
        setup?.(skill);
        this.PlaySkill(skill);
      },
    );
  }

  CrateSkillFuncByName(key: string, setup?: Setup, parent?: Node): void {
    this.CrateSkillFunc(this.skillAssetPath(key), setup, parent);
  }

  /** Puts a skill object somewhere in the world; `setup` must start it. */
  CrateHitSkillFunc(path: string, at: Readonly<Vec>, onHit: HitHandler, setup?: Setup, parent?: Node): void {
    if (this.hero && !this.isGone) this.take(path, at, onHit, parent, setup);
  }

  CrateHitSkillFuncByName(key: string, at: Readonly<Vec>, onHit: HitHandler, setup?: Setup, parent?: Node): void {
    this.CrateHitSkillFunc(this.skillAssetPath(key), at, onHit, setup, parent);
  }

  PlaySkill(skill: SkillFunc): void {
    this.scene.dynamic.PlaySkillFunc(skill);
  }

  StopSkill(skill: SkillFunc): void {
    this.scene.dynamic.StopSkillFunc(skill);
  }

  /** Where the plant stands in the world. */
  get here(): Vec {
    return this.hero.worldPosition;
  }

  private get isAttackDue(): boolean {
    const interval = Math.max(this.GetTotalAttackSpeed(), this.minSpeedValue);
    return this.t < 0 || (interval > 0 && this.t >= interval - SLACK);
  }

  private take(path: string, at: Readonly<Vec>, onHit: HitHandler, parent: Node | undefined, setup?: Setup): void {
    const { scene } = this;
    scene.dynamic.GetSkillAsset(path, (node) => {
      const skill = node.get(SkillFunc);
      if (!skill || !this.IsCanBattle()) {
        scene.dynamic.PutSkillAsset(node);
        return;
      }
      (parent ?? BattleHelper.GetNodeParent(BattleSceneLayerType.Skill, scene)).addChild(node);
      skill.Reset();
      skill.owner = this;
      node.setWorldPosition(at.x, at.y);
      skill.OnHit(onHit);
      setup?.(skill);
    });
  }

  /** Delays end here too, or shots and retries of one fight would come in the next. */
  private leaveFight(): void {
    this.joinsLate = false;
    this.cancelAll();
    this.fight.release();
  }

  private withSkill(id: number, handler: BeforeHandler): void {
    const row = this.GetHasSkill(id);
    if (row) handler(row);
  }

  /** Who fights is drawn over the shade that lies on the others. */
  private stepForward(): void {
    const mask = this.node.parent?.child('FightMask');
    if (!mask || this.node.index >= mask.index) return;
    this.node.index = mask.index;
    this.hero.PlayAnimation(HeroAnimationType.InFight);
  }
}
