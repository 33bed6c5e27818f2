/*
 * Marks the pieces that share the tapped one's hero and stage, then has a timer call the same
 * method without a hero to unmark them.
 */
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { HeroAnimationType } from '../state/BattleEnums';
import type { BoardPieces } from './BoardPieces';
import type { HeroObj } from './HeroObj';

const SHOWN = 2;

/** After a tap all pieces of that kind have an outline and show their stage. */
export class TapHighlight {
  private _th_TouchSingleHero: TimerHandle | undefined;

  constructor(private readonly board: BoardPieces) {}

  show(hero: HeroObj | undefined): void {
    // A timer left from an earlier tap would otherwise end the new highlight too soon.
    this.Delete();
    // Without a hero both values are undefined, so no piece matches and the loop takes outlines
    // and stages away.
    const { hero_id, stage } = hero?.data ?? {};
    for (const one of this.board.all()) {
      const alike = one.data.hero_id === hero_id && one.data.stage === stage;
      one.look.ShowOutline(alike);
      one.ShowLevel(alike);
      if (alike) one.PlayAnimation(HeroAnimationType.Dou);
    }
    if (hero) this._th_TouchSingleHero = Timer.Inst().AddRunTimer(() => this.show(undefined), SHOWN, 1);
  }

  Delete(): void {
    Timer.Inst().CancelTimer(this._th_TouchSingleHero);
  }
}
