import { MathHelper } from '../../core/util/MathHelper';
import { boundsOf, type Matrix, matrix, type Rect, type Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { BattleObjTag } from '../state/BattleEnums';
import type { BattleDynamic } from './BattleDynamic';
import type { MonsterObj } from './MonsterObj';
import { uprightRect } from './rects';
import { sceneOf } from './side';
import type { SkillFunc } from './SkillFunc';

const rect = (): Rect => ({ x: 0, y: 0, width: 0, height: 0 });
const can = (monster: MonsterObj, exclusions: readonly MonsterObj[] | undefined): boolean =>
  !monster.IsDied() && !monster.isWaiting && !exclusions?.includes(monster);

/** Questions about one side's battlefield. The side is never optional: only an arena would show that it was forgotten. */
export const BattleDynamicHelper = {
  GetBattleDynamic: (side: BattleObjTag): BattleDynamic => sceneOf(side).dynamic,
  GetMonsterMap: (side: BattleObjTag): ReadonlyMap<number, MonsterObj> => sceneOf(side).dynamic.monsters,
  PlaySkill: (skill: SkillFunc, side: BattleObjTag): void => sceneOf(side).dynamic.PlaySkillFunc(skill),
  StopSkill: (skill: SkillFunc, side: BattleObjTag): void => sceneOf(side).dynamic.StopSkillFunc(skill),

  /** By the monsters' feet; of two alike the one that came first. */
  FindClosestMonster(
    at: Readonly<Vec>,
    exclusions: readonly MonsterObj[] | undefined,
    side: BattleObjTag,
  ): MonsterObj | undefined {
    let closest: MonsterObj | undefined;
    let least = Infinity;
    for (const monster of BattleDynamicHelper.GetMonsterMap(side).values()) {
      if (!can(monster, exclusions)) continue;
      const { x, y } = monster.worldPosition;
      const square = (x - at.x) * (x - at.x) + (y - at.y) * (y - at.y);
      if (square >= least) continue;
      least = square;
      closest = monster;
    }
    return closest;
  },

  /** The one that came first. */
  FindPosRandomMonster(
    _at: Readonly<Vec>,
    exclusions: readonly MonsterObj[] | undefined,
    side: BattleObjTag,
  ): MonsterObj | undefined {
    for (const monster of BattleDynamicHelper.GetMonsterMap(side).values())
      if (can(monster, exclusions)) return monster;
    return undefined;
  },

  /** The first and the last that came are half as likely as those between them. */
  FindRandomMonster(exclusions: readonly MonsterObj[] | undefined, side: BattleObjTag): MonsterObj | undefined {
    const all = [...BattleDynamicHelper.GetMonsterMap(side).values()];
    if (!all.some((monster) => can(monster, exclusions))) return undefined;
    for (;;) {
      const monster = all[MathHelper.GetRandomNum(0, all.length - 1)];
      if (monster && can(monster, exclusions)) return monster;
    }
  },

  SmallTransformToRect: (node: Node, at: Readonly<Vec>, scale: Readonly<Vec>, out = rect()): Rect =>
    uprightRect(node, at, scale.x, scale.y, out),

  /** The upright rectangle around a node's own in the world; `scale` takes the place of the node's. */
  TransformToRect(node: Node, scale?: Readonly<Vec>, out = rect()): Rect {
    const m = node.worldMatrix(own);
    if (scale) {
      const x = scale.x / (node.scaleX || 1);
      const y = scale.y / (node.scaleY || 1);
      m.a *= x;
      m.b *= x;
      m.c *= y;
      m.d *= y;
    }
    return boundsOf(m, node.rect(rect()), out);
  },
};

const own: Matrix = matrix();
