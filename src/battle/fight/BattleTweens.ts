/*
 * Holds running tweens in one set per kind, so that pause and speed can reach one kind or all of
 * them. A tween that has ended stays in its set until `allDone`, `remove` or `clear` takes it out.
 */
import type { Tween } from '../../engine/Tween';
import { BattleTweenerType } from './BattleTweenerType';

/** Those that the battle's speed makes faster. */
const FAST: ReadonlySet<BattleTweenerType> = new Set([BattleTweenerType.Monster, BattleTweenerType.Skill]);

/** The running tweens of one side of a battle. */
export class BattleTweens {
  isPause = false;
  private readonly groups: Record<BattleTweenerType, Set<Tween>> = {
    [BattleTweenerType.Hero]: new Set(),
    [BattleTweenerType.Monster]: new Set(),
    [BattleTweenerType.Skill]: new Set(),
    [BattleTweenerType.Other]: new Set(),
  };
  /**
   * Field initialisers run from top to bottom, so this must stay below `groups`.
   */
  private readonly all = Object.values(this.groups);

  add(group: BattleTweenerType, tween: Tween, speed: number): void {
    this.groups[group].add(tween);
    // A tween that starts during a pause must wait too. `pause` itself leaves `isPause` as it is;
    // the owner sets both.
    tween.paused = this.isPause;
    if (FAST.has(group)) tween.totalTimeScale = speed;
  }

  remove(group: BattleTweenerType, tween: Tween): void {
    tween.kill();
    this.groups[group].delete(tween);
  }

  /** Whether nothing moves; what is over is forgotten. */
  allDone(): boolean {
    // There is no early return, so that finished tweens are dropped from the remaining groups as
    // well.
    let done = true;
    for (const group of this.all) {
      for (const tween of group) {
        if (tween.isRunning) done = false;
        else group.delete(tween);
      }
    }
    return done;
  }

  pause(group: BattleTweenerType | undefined, flag: boolean): void {
    for (const tween of this.of(group)) tween.paused = flag;
  }

  /**
   * Without a group this also changes the kinds that are not in `FAST`.
   */
  setSpeed(group: BattleTweenerType | undefined, factor: number): void {
    for (const tween of this.of(group)) tween.totalTimeScale = factor;
  }

  clear(): void {
    for (const group of this.all) {
      for (const tween of group) tween.kill();
      group.clear();
    }
  }

  private of(group: BattleTweenerType | undefined): Iterable<Tween> {
    return group === undefined ? this.all.flatMap((one) => [...one]) : this.groups[group];
  }
}
