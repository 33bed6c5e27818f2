import { MathHelper } from '../../../core/util/MathHelper';
import type { Vec } from '../../../engine/geometry';
import type { MonsterObj } from '../../fight/MonsterObj';
import type { SkillColliderEvent } from '../../fight/SkillColliderEvent';
import type { SkillFunc } from '../../fight/SkillFunc';

/** Visits all that a skill object has touched; it will not touch them again. */
export function eachOnce(event: SkillColliderEvent, visit: (monster: MonsterObj) => unknown): void {
  event.SetAllExcludeObj();
  // A splash from one of them may have killed the next.
  for (const monster of event.objs) if (!monster.IsDied()) visit(monster);
}

/** Visits only the nearest of them; the others are reported again at the next test. */
export function firstOnce(event: SkillColliderEvent, visit: (monster: MonsterObj) => unknown): void {
  const monster = event.GetFirstHitObj();
  if (!monster) return;
  event.SetExcludeObj(monster);
  visit(monster);
}

/** As `firstOnce`, for a shot that ends when its `hp` is used up. */
export function pierce(event: SkillColliderEvent, visit: (monster: MonsterObj) => unknown): void {
  firstOnce(event, (monster) => {
    event.skillFunc.DeductHp();
    visit(monster);
  });
}

/** Where a skill object is now, in the world. */
export const placeOf = ({ playNode }: SkillFunc): Vec => ({ x: playNode.worldX, y: playNode.worldY });

/** The rotation that sends a shot from one point to another. */
export const angleTo = (from: Readonly<Vec>, to: Readonly<Vec>): number =>
  MathHelper.VecZEuler(to.x - from.x, to.y - from.y);

/** Sends a `SkillStraight` on towards a monster; without one it keeps its course. */
export function turnTo(skill: SkillFunc, monster: MonsterObj | undefined): void {
  if (monster) skill.SetEulerAngle(angleTo(placeOf(skill), monster.centerWorldPos));
}

/** A skill object as the kind of motion that its template must have. */
export function motion<T extends SkillFunc>(skill: SkillFunc, kind: new () => T): T {
  if (skill instanceof kind) return skill;
  throw new Error(`The template ${skill.node.name} has another motion than its plant expects.`);
}

/** Remembers a skill object without mistaking its node's next use for it. */
export class HeldSkill {
  private held: SkillFunc | undefined;
  private use = 0;

  get skill(): SkillFunc | undefined {
    const { held } = this;
    return held?.use === this.use && held.isRunning ? held : undefined;
  }

  hold(skill: SkillFunc): void {
    this.held = skill;
    this.use = skill.use;
  }

  stop(): void {
    const { skill } = this;
    skill?.StopSkill(skill);
  }
}
