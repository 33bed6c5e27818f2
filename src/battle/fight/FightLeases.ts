import { EventCtrl } from '../../core/base/EventCtrl';
import type { EventName } from '../../core/base/EventName';
import type { BattleObjTag } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { HeroSkillChangeListener } from './HeroSkillChangeListener';
import type { MonsterObj } from './MonsterObj';

/**
 * What a plant listens to during one fight, of its own side only. Plants subscribe in `OnFightStart`, which comes in the
 * board's order: so they are told in the same order in a battle that was taken up again.
 */
export class FightLeases {
  private readonly ends: (() => void)[] = [];

  constructor(private readonly side: BattleObjTag) {}

  /** A monster has left the fight, killed or at the base. It still has its place and its buffs. */
  onMonsterDie(fn: (monster: MonsterObj) => void): void {
    this.on(BattleEventType.MonsterDie, (monster) => monster.tag === this.side && fn(monster));
  }

  /** Any plant, or a wound, has killed a monster. */
  onKill(fn: () => void): void {
    this.on(BattleEventType.MonsterDieByHero, (monster) => monster.tag === this.side && fn());
  }

  onBaseHit(fn: () => void): void {
    this.on(BattleEventType.BeAttack, (side) => side === this.side && fn());
  }

  /** The side has gained one of these entries. */
  onEntry(ids: readonly number[], fn: () => void): void {
    const listener = new HeroSkillChangeListener(this.side);
    for (const id of ids) listener.AddLinsten(id, fn);
    this.atEnd(() => listener.Detroy());
  }

  /** Calls `fn` when the fight is over for the plant, also because it leaves the board. */
  atEnd(fn: () => void): void {
    this.ends.push(fn);
  }

  release(): void {
    for (const end of this.ends.splice(0)) end();
  }

  private on<A extends unknown[]>(name: EventName<A>, fn: Parameters<typeof EventCtrl.prototype.on<A, this>>[1]): void {
    const events = EventCtrl.Inst();
    events.on(name, fn, this);
    this.atEnd(() => events.off(name, fn, this));
  }
}
