import { distance } from '../../engine/math';
import type { MonsterObj } from './MonsterObj';
import type { SkillFunc } from './SkillFunc';

/** What a skill object has touched in one test. */
export class SkillColliderEvent {
  private first: MonsterObj | undefined;

  constructor(
    readonly skillFunc: SkillFunc,
    /** In the order in which they came, until the nearest one is asked for. */
    readonly objs: MonsterObj[],
  ) {}

  /** The monster nearest to where the skill set out. */
  GetFirstHitObj(): MonsterObj | undefined {
    if (this.first) return this.first;
    const { objs } = this;
    if (objs.length > 1) {
      const far = new Map(objs.map((one) => [one, this.distanceTo(one)]));
      objs.sort((a, b) => (far.get(a) ?? 0) - (far.get(b) ?? 0));
    }
    this.first = objs[0];
    return this.first;
  }

  SetExcludeObj(monster: MonsterObj): void {
    this.skillFunc.SetExcludeObj(monster);
  }

  SetAllExcludeObj(): void {
    for (const one of this.objs) this.skillFunc.SetExcludeObj(one);
  }

  /** To its feet; for one that is wholly below the start, to the far end of its body. */
  private distanceTo(monster: MonsterObj): number {
    const { playPos } = this.skillFunc;
    if (!playPos) return 0;
    const feet = monster.worldPosition;
    const straight = distance(playPos.x, playPos.y, feet.x, feet.y);
    return feet.y + monster.h < playPos.y ? straight + monster.h : straight;
  }
}
