import { EventCtrl } from '../../core/base/EventCtrl';
import { BattleEventType } from '../state/BattleEvents';
import { BattleDynamicHelper } from './BattleDynamicHelper';
import type { MonsterObj } from './MonsterObj';
import { SkillBulletTrack } from './motions/SkillBulletTrack';
import type { SkillColliderEvent } from './SkillColliderEvent';
import type { SkillFunc } from './SkillFunc';

type Search = (skill: SkillFunc, isFirst: boolean) => MonsterObj | undefined;

/** Any monster first; when that is gone, the one closest to the skill. */
const anyThenClosest: Search = ({ node, dynamic: { tag } }, isFirst) =>
  isFirst
    ? BattleDynamicHelper.FindRandomMonster(undefined, tag)
    : BattleDynamicHelper.FindClosestMonster({ x: node.worldX, y: node.worldY }, undefined, tag);

/** Gives each homing skill object a target of its own, and another one when that dies. */
export class SkillFuncLocker {
  /** Who has a target, with its use at that time: later its node may fly for somebody else. */
  private readonly lockInfo = new Map<SkillFunc, number>();

  constructor(private readonly searchMonsterFunc = anyThenClosest) {
    EventCtrl.Inst().on(BattleEventType.MonsterDie, this.OnMonsterDie, this);
  }

  /** Shots on their way to a target. */
  get count(): number {
    return this.lockInfo.size;
  }

  BeginLock(skill: SkillFunc): void {
    this.lock(skill, this.searchMonsterFunc(skill, true));
  }

  /** Gives it another target. */
  changeLock(skill: SkillFunc): void {
    this.lock(skill, this.searchMonsterFunc(skill, false));
  }

  EndLock(skill: SkillFunc): void {
    this.lockInfo.delete(skill);
  }

  /** The skill's target, when it is among those that were hit. */
  OnHitEvent({ skillFunc, objs }: SkillColliderEvent): MonsterObj | undefined {
    const { target } = skillFunc;
    return target && this.lockInfo.has(skillFunc) && objs.includes(target) ? target : undefined;
  }

  Destroy(): void {
    EventCtrl.Inst().off(BattleEventType.MonsterDie, this.OnMonsterDie, this);
    this.lockInfo.clear();
  }

  private OnMonsterDie(monster: MonsterObj): void {
    let orphans: SkillFunc[] | undefined;
    for (const [skill, use] of this.lockInfo) {
      if (use !== skill.use || !skill.isRunning) this.lockInfo.delete(skill);
      else if (skill.target === monster) (orphans ??= []).push(skill);
    }
    // Afterwards: who gets a new target stands last in the list, and would be met again.
    for (const skill of orphans ?? []) this.relock(skill, monster);
  }

  private relock(skill: SkillFunc, dead: MonsterObj): void {
    this.changeLock(skill);
    if (skill.target !== dead) return;
    const about = `objid=${dead.objId},hp=${dead.hp}`;
    console.error(`SkillFuncLocker Relock Exception!Find Died Monster when OnMonsterDie.${about}`);
  }

  private lock(skill: SkillFunc, monster: MonsterObj | undefined): void {
    this.lockInfo.delete(skill);
    skill.target = monster;
    if (monster) this.lockInfo.set(skill, skill.use);
    if (skill instanceof SkillBulletTrack) skill.SetTrackNode(monster?.node);
  }
}
