import { EventCtrl } from '../../core/base/EventCtrl';
import { LogError } from '../../core/log/Debugger';
import { NodePools } from '../../core/pool/NodePools';
import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { Tween } from '../../engine/Tween';
import { BattleData } from '../state/BattleData';
import { BattleObjTag, BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import { RunningBattle } from '../state/RunningBattle';
import { BattleHelper, BattleSceneLayerType } from './BattleHelper';
import { BattleTweenerType } from './BattleTweenerType';
import { BattleTweens } from './BattleTweens';
import { isOffScreen, NOBODY, touches } from './collisions';
import { meet } from './encounters';
import { MonsterObj } from './MonsterObj';
import { PreloadSceneEffectConfig } from './SceneEffectConfig';
import { sceneOf } from './side';
import { SkillFunc } from './SkillFunc';
import { SkillPools } from './SkillPools';
import { SmallObjPool } from './SmallObjPool';

/** What a scene can fill in the background. */
export interface PreloadPool {
  preloadCount: number;
  PreloadPut(): void;
  IsPreloaded(): boolean;
}

/** Seconds between two objects that are prepared. */
const PRELOAD_EVERY = 0.1;
const PRELOAD_COUNT = 6;
const MOST_SPARE_MONSTERS = 100;
/** Seconds between two looks at who stands in front of whom. */
const SORT_EVERY = 0.1;
/** Who is nearer to the base is drawn over those behind. */
const depth = (node: Node): number => 0 - Math.round(node.y);
/** Each step tests a quarter of the skills, or this many if that is more. */
const FEWEST_TESTS = 10;

/**
 * All that moves on one side of a battle: monsters, skill objects, tweens and their pools. It tests in each step of the
 * fight what the skills touch. The scene adds it to its node and deletes it in the end.
 */
export class BattleDynamic extends Component {
  tag = BattleObjTag.Player;
  /** All pools are filled at once, not one object at a time. */
  quickDownloadFalg = false;
  /** Living monsters by their `objId`, in the order in which they came. */
  readonly monsters = new Map<number, MonsterObj>();

  /** Seconds of the battle that have been fought. */
  clock = 0;

  private readonly tweens = new BattleTweens();
  private readonly skillPools = new SkillPools();
  private readonly skillFuncs: SkillFunc[] = [];
  /** Where the next test goes on. */
  private checkSkillIndex = 0;
  /** Tests out of turn since the last step's. */
  private earlyTests = 0;
  /** While all skills are stopped, their ends start no new ones. */
  private isEndingSkills = false;
  private readonly shared = new Map<number, Map<object, object>>();
  private pool: SmallObjPool | undefined;
  private readonly preloads: PreloadPool[] = [];
  private preloadIndex = 0;
  private preloadTime = 0;
  private sortTime = 0;
  private effectList: Node[] = [];
  private readonly passing = new Set<() => void>();

  get isPause(): boolean {
    return this.tweens.isPause;
  }

  get battleInfo(): BattleInfo {
    return BattleData.Inst().GetBattleInfo(this.tag);
  }

  /** The pause and the speed are the player's, on both sides. */
  get playerBattleInfo(): BattleInfo {
    return BattleData.Inst().GetBattleInfo();
  }

  get monsterPool(): SmallObjPool {
    if (this.pool) return this.pool;
    const scene = sceneOf(this.tag);
    this.pool = new SmallObjPool(scene.MonsterSource, MOST_SPARE_MONSTERS, scene.MonsterRoot);
    this.SetPreloadPool(this.pool);
    return this.pool;
  }

  override onLoad(): void {
    LogError('注册战斗预加载');
    for (const { effectCfg, preloadCount } of PreloadSceneEffectConfig) {
      this.SetPreloadPool(NodePools.Inst().CreatePool(effectCfg.path), preloadCount);
    }
    EventCtrl.Inst().on(BattleEventType.Pause, this.OnPause, this);
    EventCtrl.Inst().on(BattleEventType.Speed, this.OnSpeed, this);
  }

  override update(dt: number): void {
    const state = this.battleInfo.GetBattleState();
    if (state === BattleState.Figth) {
      if (!this.playerBattleInfo.isPause) this.clock += dt * this.playerBattleInfo.globalTimeScale;
      this.CheckCollider();
      this.sortTime += dt;
      if (this.sortTime < SORT_EVERY) return;
      this.sortTime = 0;
      sceneOf(this.tag).MonsterRoot.orderChildren(depth);
    } else if (state === BattleState.SanXiao) {
      this.preloadTime += dt;
      if (this.preloadTime < PRELOAD_EVERY - 1e-6) return;
      this.preloadTime = 0;
      this.PreloadPool();
    }
  }

  /** Calls `end` after some seconds, or with the fight if that is sooner: no save may hold what soon passes. */
  afterInFight(seconds: number, end: () => void): void {
    const once = (): void => {
      this.passing.delete(once);
      this.cancel(timer);
      end();
    };
    const timer = this.after(seconds, once);
    this.passing.add(once);
  }

  FightEnd(): void {
    for (const end of this.passing) end();
    this.shared.clear();
  }

  /** The record of a kind that the pieces of one hero share during this fight. */
  sharedBy<T extends object>(heroId: number, kind: new () => T): T {
    let records = this.shared.get(heroId);
    if (!records) this.shared.set(heroId, (records = new Map()));
    const known = records.get(kind);
    if (known instanceof kind) return known;
    const made = new kind();
    records.set(kind, made);
    return made;
  }

  // Tweens

  AddTweenr(group: BattleTweenerType, tween: Tween): void {
    this.tweens.add(group, tween, this.playerBattleInfo.globalTimeScale);
  }

  /** Ends it; nobody is told. */
  RemoveTweenr(group: BattleTweenerType, tween: Tween | undefined): void {
    if (tween) this.tweens.remove(group, tween);
  }

  KillTweenr(tween: Tween | undefined): void {
    tween?.kill();
  }

  IsTweenrCompleted(): boolean {
    return this.tweens.allDone();
  }

  /** Without a group: all. */
  PauseAllTweenr(group: BattleTweenerType | undefined, flag: boolean): void {
    this.tweens.pause(group, flag);
  }

  SetAllTweenrSpeed(group: BattleTweenerType | undefined, factor: number): void {
    this.tweens.setSpeed(group, factor);
  }

  PauseAll(flag: boolean): void {
    this.tweens.pause(undefined, flag);
  }

  OnPause(flag: boolean): void {
    this.tweens.isPause = flag;
    this.PauseAll(flag);
    this.ForeachMonsters((monster) => monster.refreshPace());
  }

  /** Skills that fly keep their speed. */
  OnSpeed(): void {
    this.tweens.setSpeed(BattleTweenerType.Monster, this.playerBattleInfo.globalTimeScale);
    this.ForeachMonsters((monster) => monster.refreshPace());
  }

  // Monsters

  CreateMonster(info: MonsterCreateInfo): MonsterObj {
    const row = BattleData.Inst().GetSceneMonsterCfg(info.monster_id);
    if (!row) throw new Error(`The stage has no monster ${info.monster_id}.`);
    const node = this.monsterPool.Get();
    const monster = node.get(MonsterObj) ?? node.add(MonsterObj);
    monster.tag = this.tag;
    node.name = String(info.monster_id);
    sceneOf(this.tag).MonsterRoot.addChild(node, 0);
    if (info.pos) node.setWorldPosition(info.pos.x, info.pos.y);
    node.order = depth(node);
    monster.createInfo = info;
    monster.bornAt = this.clock;
    monster.objId = RunningBattle.Inst().nextMonsterId();
    monster.exp = info.monster_exp;
    monster.SetData(row);
    this.AddMonster(monster);
    return monster;
  }

  AddMonster(monster: MonsterObj): void {
    if (this.monsters.has(monster.objId)) LogError('注意加了一个相同的怪物', monster.objId);
    this.monsters.set(monster.objId, monster);
  }

  RemoveMonster(monster: MonsterObj, returnNode = true): void {
    if (this.monsters.get(monster.objId) === monster) {
      this.monsters.delete(monster.objId);
      monster.Delete();
    }
    if (returnNode && monster.isValid) this.monsterPool.Put(monster.node);
  }

  DieMonster(): void {
    for (const monster of [...this.monsters.values()]) monster.Die();
  }

  ClearMonster(): void {
    const all = [...this.monsters.values()];
    this.monsters.clear();
    for (const monster of all) monster.Delete();
  }

  /** The visitor ends the walk with true. */
  ForeachMonsters(visitor: (monster: MonsterObj) => boolean | void): void {
    for (const monster of this.monsters.values()) if (visitor(monster)) return;
  }

  // Skill objects

  PlaySkillFunc(skill: SkillFunc): void {
    skill.begin();
    this.skillFuncs.push(skill);
  }

  StopSkillFunc(skill: SkillFunc): void {
    skill.Stop();
    const at = this.skillFuncs.indexOf(skill);
    if (at >= 0) this.skillFuncs.splice(at, 1);
  }

  /** `done` is called at once when there is none; else a moment later, with the skills gone. */
  StopAllSkill(done?: () => void): void {
    if (this.skillFuncs.length === 0) {
      done?.();
      return;
    }
    this.after(0.1, () => {
      LogError('清空了全部技能', this.skillFuncs.length);
      this.endSkills();
      done?.();
    });
  }

  GetAllSkill(): readonly SkillFunc[] {
    return this.skillFuncs;
  }

  /** Tells the skills what they touch, some of them in each step. Their owners may stop, start and kill meanwhile. */
  CheckCollider(): void {
    const { skillFuncs } = this;
    // Also after each fight: the next one begins as it does from a save.
    if (skillFuncs.length === 0) this.checkSkillIndex = this.earlyTests = 0;
    if (this.monsters.size === 0 || skillFuncs.length === 0 || this.playerBattleInfo.isPause) return;
    const tests = Math.max(FEWEST_TESTS, Math.ceil(skillFuncs.length / 4)) - this.earlyTests;
    this.earlyTests = 0;
    let gone: SkillFunc[] | undefined;
    for (let i = 0; i < tests && skillFuncs.length > 0; i++) {
      if (this.checkSkillIndex >= skillFuncs.length) this.checkSkillIndex = 0;
      const skill = skillFuncs[this.checkSkillIndex] as SkillFunc;
      if (this.test(skill)) (gone ??= []).push(skill);
      this.checkSkillIndex += 1;
    }
    // Its owner may have stopped it since, and somebody else may fly it now.
    for (const skill of gone ?? []) if (skillFuncs.includes(skill)) this.StopSkillFunc(skill);
  }

  /** A test out of turn, for which the next step makes one less. What is only to be seen must not take it from others. */
  testEarly(skill: SkillFunc): void {
    const isFight = this.battleInfo.GetBattleState() === BattleState.Figth;
    if (!skill.isCheckCollider || this.monsters.size === 0 || !isFight) return;
    this.earlyTests += 1;
    this.test(skill);
  }

  IsCollider(skill: SkillFunc, monster: MonsterObj): boolean {
    skill.refreshShape();
    return touches(skill, monster);
  }

  IsScreenEliminate(skill: SkillFunc): boolean {
    skill.refreshShape();
    return isOffScreen(skill);
  }

  // Their nodes

  RegisterSkillAssetPool(path: string, parent?: Node): void {
    this.skillPool(path, parent);
  }

  /** Hands over a node at once; never while skills may not start. */
  GetSkillAsset(path: string, onNode?: (node: Node) => void): void {
    const pool = this.skillPool(path);
    if (!pool || !onNode || !this.IsCanPlaySkill()) return;
    const node = this.skillPools.take(pool);
    const skill = node.get(SkillFunc);
    if (skill) skill.dynamic = this;
    onNode(node);
  }

  PutSkillAsset(node: Node): void {
    this.skillPools.put(node);
  }

  IsCanPlaySkill(): boolean {
    if (this.isEndingSkills) return false;
    return this.isValid && !this.playerBattleInfo.isPause && this.battleInfo.GetBattleState() === BattleState.Figth;
  }

  /** The pictures of all registered skills are there. */
  IsSkillPoolAlLoaded(): boolean {
    return this.skillPools.allLoaded;
  }

  // Prepared objects

  SetPreloadPool(pool: PreloadPool, count = PRELOAD_COUNT): void {
    pool.preloadCount = count;
    if (!this.preloads.includes(pool)) this.preloads.push(pool);
    if (this.quickDownloadFalg) for (let i = 0; i < count; i++) pool.PreloadPut();
  }

  IsPreloaded(): boolean {
    return this.preloads.every((pool) => pool.IsPreloaded());
  }

  /** Makes one object for the next pool, while nothing moves that could stutter. */
  PreloadPool(): void {
    if (this.IsPreloaded() || !this.IsTweenrCompleted()) return;
    if (this.preloadIndex >= this.preloads.length) this.preloadIndex = 0;
    this.preloads[this.preloadIndex]?.PreloadPut();
    this.preloadIndex += 1;
  }

  // Loose effects

  LoadEffect(path: string, parent: Node, at: Readonly<Vec>, onPlaced?: (node: Node) => void): void {
    NodePools.Inst().Get(path, (node) => {
      if (!node) return;
      if (!this.isValid || !parent.isValid) {
        NodePools.Inst().Put(node);
        return;
      }
      parent.addChild(node);
      node.setWorldPosition(at.x, at.y);
      this.effectList.push(node);
      onPlaced?.(node);
    });
  }

  ClearEffect(): void {
    for (const node of this.effectList) if (node.isValid) NodePools.Inst().Put(node);
    this.effectList = [];
  }

  Delete(): void {
    EventCtrl.Inst().off(BattleEventType.Pause, this.OnPause, this);
    EventCtrl.Inst().off(BattleEventType.Speed, this.OnSpeed, this);
    this.cancelAll();
    this.endSkills();
    this.ClearMonster();
    this.tweens.clear();
    this.skillPools.clear();
    this.preloads.length = 0;
    this.pool?.Clear();
    this.ClearEffect();
  }

  private skillPool(path: string, parent?: Node): SmallObjPool | undefined {
    const layer = (): Node => parent ?? BattleHelper.GetNodeParent(BattleSceneLayerType.Skill, sceneOf(this.tag));
    return this.skillPools.register(path, layer, (pool) => this.SetPreloadPool(pool));
  }

  /** True when it has left the screen. */
  private test(skill: SkillFunc): boolean {
    const { use } = skill;
    skill.mark();
    const isGone = isOffScreen(skill);
    const hasMet = meet(skill, this.reachedBy(skill));
    if (skill.use !== use || !skill.isRunning) return false;
    skill.restart(hasMet);
    return isGone;
  }

  private reachedBy({ isTrueToTarget, target }: SkillFunc): Iterable<MonsterObj> {
    if (!isTrueToTarget) return this.monsters.values();
    return target && this.monsters.get(target.objId) === target ? [target] : NOBODY;
  }

  private endSkills(): void {
    const all = this.skillFuncs.splice(0);
    this.isEndingSkills = true;
    for (const skill of all) skill.Stop();
    this.isEndingSkills = false;
  }
}
