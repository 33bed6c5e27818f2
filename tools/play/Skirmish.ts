import type { MonsterObj } from '../../src/battle/fight/MonsterObj';
import { BattleState, MonsterObjBuffType as Buff } from '../../src/battle/state/BattleEnums';
import { MonsterType } from '../../src/core/enums/Battle';
import { Chance, Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { giveEntries } from './entries';
import { cellAt, type Field } from './fightField';

export type Piece = readonly [heroId: number, stage: number, row: number, column: number];

export interface SkirmishPlan {
  pieces: readonly Piece[];
  entries?: readonly number[];
  seed?: number;
  /** Of a plain zombie; some have a quarter of it, some four times as much. */
  hp: number;
  /** So many come, two each second. */
  zombies?: number;
  /** Zombies keep suffering from what other heroes would give them, each from its own. */
  afflicted?: boolean;
}

const AFFLICTIONS = [
  ...[Buff.ZhuoShao, Buff.ZhongDu, Buff.LiuXue, Buff.FuBai, Buff.BingDong],
  ...[Buff.XuanYun, Buff.JinGu, Buff.ChanRao, Buff.KonJu],
];
const HEALTH = [0.25, 0.5, 1, 1, 1, 2, 4];
const SPAWN_EVERY = 30;
const SPAWN_ROW = 8;
/** Every so many zombies, one is a boss. */
const BOSS_EVERY = 11;

/**
 * One fight on a bare field. Its zombies do not depend on what the plants do, and chance begins anew in each step, so
 * two fights of one seed differ only where the plants have made a difference.
 */
export class Skirmish {
  step = 0;
  /** Health that the zombies came with. */
  sent = 0;
  private readonly zombies: { monster: MonsterObj; objId: number; hp: number }[] = [];
  private readonly waves: Random;

  constructor(
    readonly there: Field,
    private readonly plan: SkirmishPlan,
  ) {
    this.waves = new Random(plan.seed ?? 1);
    giveEntries(plan.entries ?? [], there.battleInfo.tag);
    for (const [heroId, stage, row, column] of plan.pieces) there.hero(heroId, stage, cellAt(row, column));
  }

  get isOver(): boolean {
    return this.zombies.length >= (this.plan.zombies ?? 36) && this.there.dynamic.monsters.size === 0;
  }

  /** Health that the zombies have lost; what is more than they had does not count. */
  get taken(): number {
    return this.sent - this.zombies.reduce((sum, { hp }) => sum + hp, 0);
  }

  /** All that a player could tell apart. */
  get state(): string {
    const { dynamic, battleInfo } = this.there;
    const zombies = [...dynamic.monsters.values()].map(({ hp, node }) => `${hp} ${Math.round(node.y)}`);
    return `${battleInfo.hp}: ${zombies.join()}`;
  }

  /** Lets so many seconds pass, or fewer when it is over. */
  run(seconds: number): void {
    for (let left = seconds * 60; left > 0 && !this.isOver; left--) {
      Chance.I.rules.seed((this.plan.seed ?? 1) * 100_000 + this.step);
      if (this.step % SPAWN_EVERY === 0) this.spawn();
      if (this.plan.afflicted) this.afflict();
      const living = this.zombies.filter(({ monster, objId }) => monster.objId === objId && !monster.IsDied());
      Time.I.step();
      for (const one of living) {
        const hasArrived = one.monster.IsDied() && this.there.told.includes(`struck ${one.objId}`);
        if (!hasArrived) one.hp = Math.max(0, one.monster.hp);
      }
      this.step += 1;
    }
  }

  /** Ends the fight as a scene does. */
  end(): void {
    const { pieces, dynamic, battleInfo } = this.there;
    for (const monster of [...dynamic.monsters.values()]) dynamic.RemoveMonster(monster);
    for (const hero of pieces) hero.heroCtrl?.EndFight();
    battleInfo.SetBattleState(BattleState.SanXiao);
    dynamic.StopAllSkill();
    Time.I.run(0.2);
    dynamic.FightEnd();
    for (const hero of pieces) hero.ClearBuff();
  }

  private spawn(): void {
    const { waves, plan, zombies } = this;
    if (zombies.length >= (plan.zombies ?? 36)) return;
    const hp = Math.round(plan.hp * (HEALTH[waves.whole(0, HEALTH.length - 1)] ?? 1));
    const speed = waves.whole(45, 75);
    const monster_type = zombies.length % BOSS_EVERY === BOSS_EVERY - 1 ? MonsterType.Boss : MonsterType.Normal;
    const row = { hp, speed_min: speed, speed_max: speed, monster_type };
    const monster = this.there.monster(cellAt(SPAWN_ROW, waves.whole(0, 5)), row);
    zombies.push({ monster, objId: monster.objId, hp });
    this.sent += hp;
  }

  /** About a second of it in every three, so that those who are held get on as well. */
  private afflict(): void {
    for (const [i, { monster, objId }] of this.zombies.entries()) {
      const buffType = AFFLICTIONS[i % AFFLICTIONS.length];
      if (buffType && monster.objId === objId && (this.step + 37 * i) % 180 === 0 && monster.isMoved)
        monster.AddBuff({ buffType, time: 1.2, p1: 10, hero: this.there.pieces.at(-1) });
    }
  }
}
