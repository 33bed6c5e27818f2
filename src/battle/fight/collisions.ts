import { type Rect, rectsTouch, rectTouchesPolygon } from '../../engine/geometry';
import { Stage } from '../../engine/Stage';
import { MonsterObjBuffType } from '../state/BattleEnums';
import type { MonsterObj } from './MonsterObj';
import { ColliderCheckType, type SkillFunc } from './SkillFunc';

/** Half the width of the arms of a cross or a star. */
const ARM = 20;
/** Most tests find nothing: they share one empty list. */
export const NOBODY: MonsterObj[] = [];

/** The skill has left the screen. Its shape must be up to date. */
export function isOffScreen({ isScreenEliminate, playNodePos }: SkillFunc, { x, y } = playNodePos): boolean {
  return isScreenEliminate && (x < 0 || x > Stage.I.width || y < 0 || y > Stage.I.height);
}

/** The monsters that a skill touches, in the order in which they came. Its shape must be up to date. */
export function touchedBy(skill: SkillFunc, monsters: Iterable<MonsterObj>): MonsterObj[] {
  if (!skill.colliderTrans || !skill.isCheckCollider) return NOBODY;
  let found = NOBODY;
  for (const monster of monsters) {
    if (!touches(skill, monster)) continue;
    if (found === NOBODY) found = [];
    found.push(monster);
  }
  return found;
}

export function touches(skill: SkillFunc, monster: MonsterObj): boolean {
  const box = monster.wordAABB;
  if (!hasPlace(monster)) return false;
  if (!skill.colliderTrans || !skill.isCheckCollider || skill.tag !== monster.tag) return false;
  // The shapes first: they rule out nearly all.
  const near =
    skill.colliderType === ColliderCheckType.RectPolygon
      ? rectTouchesPolygon(box, skill.worldPoints)
      : rectsTouch(skill.worldAABB, box);
  return near && (skill.arms === 0 || isOnArm(skill, box)) && canMeet(skill, monster);
}

/** One that has got lost dies, or the fight would have no end. */
export function hasPlace(monster: MonsterObj): boolean {
  const { x, y } = monster.wordAABB;
  if (!Number.isNaN(x) && !Number.isNaN(y)) return true;
  monster.Die();
  return false;
}

/** Nothing but their places can keep them apart. */
export function canMeet(skill: SkillFunc, monster: MonsterObj): boolean {
  return !monster.IsDied() && monster.isMoved && !skill.IsExclude(monster) && !monster.HasBuff(MonsterObjBuffType.WuDi);
}

function isOnArm({ arms, playNodePos }: SkillFunc, box: Readonly<Rect>): boolean {
  const dx = Math.abs(box.x + box.width / 2 - playNodePos.x);
  const dy = Math.abs(box.y + box.height / 2 - playNodePos.y);
  if (dx <= ARM + box.width / 2 || dy <= ARM + box.height / 2) return true;
  return arms > 4 && Math.abs(dx - dy) <= ARM + (box.width + box.height) / 2;
}
