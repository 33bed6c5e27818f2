import { Singleton } from '../../core/base/Singleton';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Language } from '../../core/text/Language';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';

/** Seconds in which nobody needs to be told that something takes time. */
const SHORT = 0.6;

/** Tells the player that the login takes its time, but only if it does. */
export class WaitingNotice extends Singleton {
  private timer: TimerHandle | undefined;

  /** For some seconds at most. */
  Show(seconds: number): void {
    Timer.Inst().CancelTimer(this.timer);
    const show = (): void => PublicPopupCtrl.Inst().ShowWait(Language.Login.WaitTips.tips1, seconds);
    this.timer = Timer.Inst().AddRunTimer(show, SHORT, 1);
  }

  Hide(): void {
    Timer.Inst().CancelTimer(this.timer);
    PublicPopupCtrl.Inst().HideWait();
  }
}
