import { HandleBase } from './HandleBase';
import { Timer, type TimerHandle } from './Timer';

/** A frame timer that a collector can hold; the arguments are those of `AddRunFrameTimer`. */
export class FrameTimerHandle extends HandleBase {
  private constructor(private readonly timer: TimerHandle) {
    super();
  }

  static Create(fn: () => void, frames: number, count = -1, flag = false): FrameTimerHandle {
    return new FrameTimerHandle(Timer.Inst().AddRunFrameTimer(fn, frames, count, flag));
  }

  protected override onRelease(): void {
    Timer.Inst().CancelTimer(this.timer);
  }
}

/** A timer in seconds that a collector can hold; it calls once unless `count` says otherwise. */
export class RunTimerHandle extends HandleBase {
  private constructor(private readonly timer: TimerHandle) {
    super();
  }

  static Create(fn: () => void, seconds: number, count = 1): RunTimerHandle {
    return new RunTimerHandle(Timer.Inst().AddRunTimer(fn, seconds, count));
  }

  protected override onRelease(): void {
    Timer.Inst().CancelTimer(this.timer);
  }
}

/** A count-down of some seconds from now that a collector can hold: `onTick` every second, `onEnd` at the end. */
export class CountDownTTTimerHandle extends HandleBase {
  private constructor(private readonly timer: TimerHandle) {
    super();
  }

  static Create(onTick: () => void, onEnd: () => void, seconds: number): CountDownTTTimerHandle {
    return new CountDownTTTimerHandle(Timer.Inst().AddCountDownTT(onTick, onEnd, seconds));
  }

  protected override onRelease(): void {
    Timer.Inst().CancelTimer(this.timer);
  }
}
