import { RunTimerHandle } from '../../core/base/TimerHandles';
import { BaseView } from '../view/BaseView';

/** A popup over the whole screen that tells of something gained, step by step. */
export abstract class Celebration extends BaseView {
  /** Does not happen if the popup is closed before. */
  protected after(seconds: number, step: () => void): void {
    this.handleCollector.Add(RunTimerHandle.Create(step, seconds));
  }

  protected play(transition: string): void {
    this.view.getTransition(transition)?.play();
  }
}
