import { EventCtrl } from '../../core/base/EventCtrl';
import { BattleEventType } from './BattleEvents';

/** Why a battle stands still. */
export enum PauseReason {
  /** Entries are on offer, or a kept one is shown. */
  Offer,
  /** The player has opened the pause dialog. */
  Dialog,
  /** The base has fallen, and the player decides about its revival. */
  Revival,
  /** The player drags a hero. */
  Drag,
  GameOver,
  /** These two stop only the rules: what moves goes on, so that their end can be shown. */
  RoundEnd,
  StageEnd,
}

const RULES_ONLY: ReadonlySet<PauseReason> = new Set([PauseReason.RoundEnd, PauseReason.StageEnd]);

/**
 * The pause of a battle, for both of its sides. Everybody ends only the own reason, and the battle goes on when none is
 * left. The event `Pause` tells when it freezes and thaws.
 */
export class BattlePause {
  /** Tweens and figures stand still, too. */
  isFrozen = false;
  private readonly reasons = new Set<PauseReason>();

  /** No wave comes, no plant acts and nothing is hit. */
  get isOn(): boolean {
    return this.reasons.size > 0;
  }

  holds(reason: PauseReason): boolean {
    return this.reasons.has(reason);
  }

  hold(reason: PauseReason): void {
    this.reasons.add(reason);
    this.announce();
  }

  release(reason: PauseReason): void {
    this.reasons.delete(reason);
    this.announce();
  }

  private announce(): void {
    const isFrozen = [...this.reasons].some((reason) => !RULES_ONLY.has(reason));
    if (isFrozen === this.isFrozen) return;
    this.isFrozen = isFrozen;
    EventCtrl.Inst().emit(BattleEventType.Pause, isFrozen);
  }
}
