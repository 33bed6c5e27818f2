import type { HeroObj } from '../board/HeroObj';
import { HeroAnimationRemind } from '../state/BattleConst';
import { HeroAnimationType } from '../state/BattleEnums';
import type { BattleScene } from './BattleScene';

/** Seconds without a touch until a piece shows where it could go. */
const WAIT = 5;

/** Hints at a move when the player does nothing. */
export class IdleHint {
  private _remindTime = 0;
  private isCheckRemind = false;
  private curRemindHero: HeroObj | undefined;

  constructor(private readonly scene: BattleScene) {}

  /** In real time, also while the battle is paused. */
  update(dt: number): void {
    if (!this.isCheckRemind) return;
    this._remindTime += dt;
    if (this._remindTime < WAIT) return;
    this._remindTime = 0;
    // The tutorial shows moves of its own.
    if (!this.scene.isCanCtrl || this.scene.battleInfo.data.IsGuide()) return;
    const found = this.scene.board.sanxiao.GetRemindCell();
    if (!found) return;
    found.hero.PlayAnimation(HeroAnimationRemind[found.dir] ?? HeroAnimationType.Await);
    this.curRemindHero = found.hero;
    this.isCheckRemind = false;
  }

  Start(): void {
    this._remindTime = 0;
    this.isCheckRemind = true;
  }

  StopHeroRemind(): void {
    this.isCheckRemind = false;
    const hero = this.curRemindHero;
    this.curRemindHero = undefined;
    if (hero?.isValid) hero.StopAnimation();
  }
}
