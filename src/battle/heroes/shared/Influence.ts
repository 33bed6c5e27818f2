import type { MonsterObj } from '../../fight/MonsterObj';
import type { SkillRange } from '../../fight/motions/SkillRange';

const FIELDS = ['damgeScale', 'buffReduceScale', 'defOffset'] as const;

/** What is added to a monster's own numbers. */
export type Changes = Partial<Record<(typeof FIELDS)[number], number>>;

interface Inside {
  monster: MonsterObj;
  /** In so many of the areas it stands. */
  areas: number;
}

/** Changes monsters while they stand in one of a plant's areas, and takes back exactly that when they leave. */
export class Influence {
  /** By `objId`: the node of a dead monster soon is another one, which has nothing to give back. */
  private readonly inside = new Map<number, Inside>();
  private changes: Changes = {};

  constructor(
    private readonly onEnter?: (monster: MonsterObj) => void,
    private readonly onExit?: (monster: MonsterObj) => void,
  ) {}

  get monsters(): MonsterObj[] {
    for (const [id, { monster }] of this.inside) if (monster.objId !== id || monster.IsDied()) this.inside.delete(id);
    return [...this.inside.values()].map(({ monster }) => monster);
  }

  follow(area: SkillRange): void {
    area.OnMonsterEnterRange = (monsters) => monsters.forEach((monster) => this.enter(monster));
    area.OnMonsterExitRange = (monsters) => monsters.forEach((monster) => this.exit(monster));
  }

  /** Who is inside gets the difference. */
  set(changes: Changes): void {
    const { monsters } = this;
    for (const monster of monsters) this.apply(monster, -1);
    this.changes = changes;
    for (const monster of monsters) this.apply(monster, 1);
  }

  /** Everybody leaves. */
  clear(): void {
    for (const monster of this.monsters) this.release(monster);
  }

  private enter(monster: MonsterObj): void {
    const known = this.inside.get(monster.objId);
    if (known) {
      known.areas += 1;
      return;
    }
    this.inside.set(monster.objId, { monster, areas: 1 });
    this.apply(monster, 1);
    this.onEnter?.(monster);
  }

  private exit(monster: MonsterObj): void {
    const known = this.inside.get(monster.objId);
    if (!known) return;
    known.areas -= 1;
    if (known.areas === 0) this.release(monster);
  }

  private release(monster: MonsterObj): void {
    this.inside.delete(monster.objId);
    this.apply(monster, -1);
    this.onExit?.(monster);
  }

  private apply(monster: MonsterObj, sign: 1 | -1): void {
    for (const field of FIELDS) monster[field] += sign * (this.changes[field] ?? 0);
  }
}
