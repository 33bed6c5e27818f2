import { type Rect, rectsTouch } from '../../engine/geometry';
import { canMeet, hasPlace, isOffScreen, NOBODY, touchedBy } from './collisions';
import type { MonsterObj } from './MonsterObj';
import { ColliderCheckType, type SkillFunc } from './SkillFunc';

/** A monster on a skill's way. The way's stretches are counted: 1.5 is the middle of the second. */
interface Contact {
  monster: MonsterObj;
  from: number;
  to: number;
}

const around: Rect = { x: 0, y: 0, width: 0, height: 0 };
const stretch = { from: 0, to: 0 };

/**
 * Tells a skill what it touches, and what it has met on its way since the last test. Its shape must be up to date. True
 * when there was anybody.
 */
export function meet(skill: SkillFunc, monsters: Iterable<MonsterObj>): boolean {
  if (hasCome(skill)) {
    const contacts = contactsOf(skill, monsters);
    if (contacts.length > 0) replay(skill, contacts);
    else skill.ColliderHit(NOBODY);
    return contacts.length > 0;
  }
  if (isOffScreen(skill)) return false;
  const touched = touchedBy(skill, monsters);
  if (touched.length > 0) tell(skill, touched);
  else skill.ColliderHit(NOBODY);
  return touched.length > 0;
}

function hasCome({ way, colliderType }: SkillFunc): boolean {
  if (colliderType !== ColliderCheckType.RectRect) return false;
  const [x, y] = way;
  for (let i = 2; i < way.length; i += 2) if (way[i] !== x || way[i + 1] !== y) return true;
  return false;
}

/** Whom a skill has met since the last test, the first one first. */
function contactsOf(skill: SkillFunc, monsters: Iterable<MonsterObj>): Contact[] {
  const found: Contact[] = [];
  if (!skill.colliderTrans || !skill.isCheckCollider) return found;
  const { way, worldAABB } = skill;
  surround(way, worldAABB);
  for (const monster of monsters) {
    const box = monster.wordAABB;
    if (!hasPlace(monster) || skill.tag !== monster.tag || !rectsTouch(around, box) || !canMeet(skill, monster))
      continue;
    let contact: Contact | undefined;
    for (let i = 0; i + 3 < way.length; i += 2) {
      if (!passes(way, i, worldAABB, box)) continue;
      contact ??= { monster, from: i / 2 + stretch.from, to: 0 };
      contact.to = i / 2 + stretch.to;
    }
    if (contact) found.push(contact);
  }
  return found.length > 1 ? found.sort((a, b) => a.from - b.from) : found;
}

/** The rectangle around the whole way. */
function surround(way: readonly number[], { width, height }: Readonly<Rect>): void {
  let left = Infinity;
  let right = -Infinity;
  let low = Infinity;
  let high = -Infinity;
  for (let i = 0; i < way.length; i += 2) {
    const x = way[i] as number;
    const y = way[i + 1] as number;
    if (x < left) left = x;
    if (x > right) right = x;
    if (y < low) low = y;
    if (y > high) high = y;
  }
  around.x = left - width / 2;
  around.y = low - height / 2;
  around.width = right - left + width;
  around.height = high - low + height;
}

/** Whether a rectangle touches `box` on one stretch of its way, and from where to where: see `stretch`. */
function passes(way: readonly number[], at: number, { width, height }: Readonly<Rect>, box: Readonly<Rect>): boolean {
  const x = way[at] as number;
  const y = way[at + 1] as number;
  stretch.from = 0;
  stretch.to = 1;
  return (
    narrow(x, (way[at + 2] as number) - x, box.x - width / 2, box.x + box.width + width / 2) &&
    narrow(y, (way[at + 3] as number) - y, box.y - height / 2, box.y + box.height + height / 2)
  );
}

/** Keeps of the stretch only where `start + share * by` lies between two borders. */
function narrow(start: number, by: number, low: number, high: number): boolean {
  if (by === 0) return start >= low && start <= high;
  const a = (low - start) / by;
  const b = (high - start) / by;
  stretch.from = Math.max(stretch.from, Math.min(a, b));
  stretch.to = Math.min(stretch.to, Math.max(a, b));
  return stretch.from <= stretch.to;
}

/** Tells a skill of each contact while it stands where that happened, until it ends or turns. */
function replay(skill: SkillFunc, contacts: readonly Contact[]): void {
  const { node, use, way, playNodePos } = skill;
  const last = way.length - 2;
  for (const { from } of contacts) {
    const at = Math.min(Math.floor(from) * 2, last - 2);
    const share = from - at / 2;
    const back = (i: number): number =>
      (way[at + i] as number) * (1 - share) + (way[at + i + 2] as number) * share - (way[last + i] as number);
    const dx = back(0);
    const dy = back(1);
    if (isOffScreen(skill, { x: playNodePos.x + dx, y: playNodePos.y + dy })) return;
    const touched = contacts.filter((one) => one.from <= from && one.to >= from && canMeet(skill, one.monster));
    if (touched.length === 0) continue;
    const { x, y } = node;
    node.setWorldPosition(node.worldX + dx, node.worldY + dy);
    const there = { x: node.x, y: node.y, angle: node.angle };
    tell(
      skill,
      touched.map(({ monster }) => monster),
    );
    // One that was sent elsewhere goes on from there.
    if (skill.use !== use || !skill.isRunning) return;
    if (node.x !== there.x || node.y !== there.y || node.angle !== there.angle) return;
    node.setPosition(x, y);
  }
}

/** Its owner may take only some of the touched at a time: the others are reported again. */
function tell(skill: SkillFunc, touched: MonsterObj[]): void {
  const { use } = skill;
  for (let left = touched; left.length > 0;) {
    const { length } = left;
    skill.ColliderHit(left);
    if (skill.use !== use || !skill.isRunning || !skill.isCheckCollider) return;
    left = left.filter((monster) => canMeet(skill, monster));
    if (left.length === length) return;
  }
}
