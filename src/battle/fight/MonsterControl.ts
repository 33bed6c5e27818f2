/*
 * Walks a monster along a route to the base and lets its skills act about once per second of fight
 * time. Starting the attack builds the route, hands it to a `MoveFunc` and then starts the skills;
 * when the route is completed, the monster strikes the base. The number of holds is kept in the
 * control, so it outlasts a change of route. `monsterObj` has to be set before `start`, which
 * already reads its position and speed.
 */
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { BaseControl } from '../board/BaseControl';
import { MONSTER_SKILL_INDEX, registerMonsterControl } from '../state/battleClasses';
import { BattleData } from '../state/BattleData';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill } from '../state/rows';
import { BattleHelper, BattleSceneLayerType } from './BattleHelper';
import type { MonsterObj } from './MonsterObj';
import { MoveFunc, type MovePoint, type MoveRoute } from './MoveFunc';
import type { SkillColliderEvent } from './SkillColliderEvent';
import { SkillFunc } from './SkillFunc';
import type { SkillMonster } from './SkillMonster';

/** Leads a monster to the base, straight down its column, and lets its skills act. Other ways are derived classes. */
export class MonsterControl extends BaseControl {
  creatInfo!: MonsterCreateInfo;
  monsterObj!: MonsterObj;
  moveFunc: MoveFunc | undefined;
  ctrl_skill: SkillMonster[] = [];
  private attacking = false;
  private skillClock = 0;
  /** How many want the monster to stand; its way goes on when the last one lets go, whatever happened meanwhile. */
  private holds = 0;

  override start(): void {
    this.StartAttack();
  }

  override update(dt: number): void {
    if (this.ctrl_skill.length === 0) return;
    const player = BattleData.Inst().GetBattleInfo();
    if (player.isPause) return;
    this.skillClock += dt * player.globalTimeScale;
    // The tolerance absorbs rounding: ten steps of 0.1 add up to slightly less than 1 and still
    // count. Time beyond the second is dropped, so steps of 0.4 act at 1.2 and begin again from 0.
    if (this.skillClock < 1 - 1e-9) return;
    this.skillClock = 0;
    // Loops over a copy because a skill may change the list; health is checked before each one, so
    // a death midway silences the rest.
    for (const skill of [...this.ctrl_skill]) if (this.monsterObj.hp > 0) skill.play(1);
  }

  override onDisable(): void {
    this.moveFunc?.Delete();
    this.moveFunc = undefined;
    this.ctrl_skill = [];
  }

  setCreatInfo(info: MonsterCreateInfo): void {
    this.creatInfo = info;
  }

  StartAttack(): void {
    if (this.attacking) return;
    this.attacking = true;
    this.Walk(this.GetRoute());
    // Has to follow `Walk`, since the scale is applied to the `MoveFunc` created there.
    this.SetMoveSpeed();
    for (const skill of [...this.ctrl_skill]) skill.Start();
  }

  /** Takes another way from here on. */
  Walk(route: MoveRoute): void {
    this.moveFunc?.Delete();
    // Handing over the current holds keeps a held monster standing on its new way.
    this.moveFunc = new MoveFunc(route, this.monsterObj.tag, this.holds);
    this.moveFunc.start();
  }

  GetRoute(): MoveRoute {
    const { x } = this.monsterObj.worldPosition;
    return this.route([{ x, y: this.homeY }]);
  }

  SetMoveSpeed(): void {
    this.moveFunc?.SetSpeedScale(this.monsterObj.speedScale);
  }

  Pause(flag: boolean): void {
    // Two holds and one release leave 1, so it still stands. A surplus release stays at 0 and
    // cannot cancel a later hold.
    this.holds = Math.max(0, this.holds + (flag ? 1 : -1));
    this.moveFunc?.SetHolds(this.holds);
  }

  get isHeld(): boolean {
    return this.holds > 0;
  }

  addSkill(cfg: CfgMonsterSkill): void {
    const Type = MONSTER_SKILL_INDEX.get(cfg.skill_type);
    if (!Type) return;
    const skill = new Type();
    skill.cfg = cfg;
    skill.ctrl = this;
    // `init` comes after `cfg` and `ctrl` are set, so it can use both.
    skill.init();
    this.ctrl_skill.push(skill);
  }

  Die(): void {
    const skills = this.ctrl_skill;
    for (const skill of skills) skill.Die();
    this.ctrl_skill = [];
  }

  Hit(damage: number): void {
    for (const skill of [...this.ctrl_skill]) skill.Hit(damage);
  }

  MoveComlete(): void {
    this.monsterObj.StrikeBase();
  }

  /** A skill object of the monster, placed at its feet; `setup` starts it. */
  CrateSkillFunc(
    path: string,
    setup?: (skill: SkillFunc) => void,
    onHit?: (event: SkillColliderEvent) => void,
    onStop?: (skill: SkillFunc) => void,
    parent?: Node,
    offset?: Readonly<Vec>,
  ): void {
    const { scene, worldPosition } = this.monsterObj;
    scene.dynamic.GetSkillAsset(path, (node) => {
      const skill = node.get(SkillFunc);
      if (!skill) return;
      (parent ?? BattleHelper.GetNodeParent(BattleSceneLayerType.Skill, scene)).addChild(node);
      skill.Reset();
      // Placed only once it has its parent, because a world position is resolved through the
      // parent.
      node.setWorldPosition(worldPosition.x + (offset?.x ?? 0), worldPosition.y + (offset?.y ?? 0));
      skill.OnHit(onHit);
      skill.OnStop(onStop);
      setup?.(skill);
    });
  }

  protected get homeY(): number {
    return this.monsterObj.scene.GetHomePos().y;
  }

  /** A way through some points at the monster's own speed, with the base at its end. */
  protected route(points: readonly Readonly<Vec>[], first?: Partial<MovePoint>): MoveRoute {
    // `first` is spread last and so overrides the speed or position of the first point alone.
    const { node, speed } = this.monsterObj;
    return {
      node,
      targetPosList: points.map((pos, i) => ({ speed, pos, ...(i === 0 ? first : undefined) })),
      ComleteFunc: () => this.MoveComlete(),
    };
  }
}

registerMonsterControl(0, MonsterControl);
