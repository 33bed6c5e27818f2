import { RunTimerHandle } from '../../core/base/TimerHandles';
import { BaseView } from '../../ui/view/BaseView';
import type { CommonBoard4 } from '../../ui/widget/board/CommonBoard4';

/** A popup over the whole screen that tells of something gained, step by step. */
export abstract class Celebration extends BaseView {
  /** For `DoOpenWaitHandle`: the view shows itself when the light behind it has begun. */
  protected waitFor(frame: CommonBoard4): void {
    const loadBG = this.createWaitHandle('loadBG');
    this.AddWaitHandle(loadBG);
    frame.FlushShow(() => (loadBG.complete = true));
  }

  /** Does not happen if the popup is closed before. */
  protected after(seconds: number, step: () => void): void {
    this.handleCollector.Add(RunTimerHandle.Create(step, seconds));
  }

  protected play(transition: string): void {
    this.view.getTransition(transition)?.play();
  }
}
