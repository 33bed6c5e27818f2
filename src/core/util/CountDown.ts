import { Timer, type TimerHandle } from '../base/Timer';
import { FormatTimeLeft, type TimeFormatType } from './TimeFormat';

/**
 * The count-down behind a time label: it gives the label a new text every second. The label's methods of the same names
 * lead here, and its disposal to `Dispose`.
 */
export class CountDown {
  private timer: TimerHandle | undefined;
  private onEnd: (() => void) | undefined;
  private onTick: ((now: number, end: number) => void) | undefined;

  constructor(private readonly show: (text: string) => void) {}

  /** Counts some seconds down from now, whatever the server's clock does meanwhile. */
  TotalTime(seconds: number, type: TimeFormatType, frame?: string): void {
    const timer = Timer.Inst();
    const end = timer.RunTime + seconds;
    this.begin(() => end - timer.RunTime, type, frame);
    this.timer = timer.AddCountDownTT(this.tick, this.finish, seconds);
  }

  /** Counts down to a time of the server. */
  StampTime(endServerSeconds: number, type: TimeFormatType, frame?: string): void {
    const timer = Timer.Inst();
    this.begin(() => endServerSeconds - timer.ServerTime, type, frame);
    this.timer = timer.AddCountDownCT(this.tick, this.finish, endServerSeconds, 1);
  }

  /** Counts up instead, from some seconds to others, such as what a miner has worked so far. */
  CreateRunTime(from: number, to: number, type: TimeFormatType, frame?: string): void {
    const timer = Timer.Inst();
    const start = timer.RunTime - from;
    const passed = (): number => timer.RunTime - start;
    this.begin(
      () => to - passed(),
      type,
      frame,
      () => Math.floor(Math.min(passed(), to) + 0.001),
    );
    this.timer = timer.AddCountDownTT(this.tick, this.finish, to - from);
  }

  /** May come before or after the start. `onTick` gets the server's time now and at the end. */
  SetCallBack(onEnd?: () => void, onTick?: (now: number, end: number) => void): void {
    this.onEnd = onEnd;
    this.onTick = onTick;
  }

  /** Stops without `onEnd` and shows the text. */
  SetTime(text: string): void {
    this.CloseCountDownTime();
    this.show(text);
  }

  /** Stops without `onEnd`; the last text stays. */
  CloseCountDownTime(): void {
    Timer.Inst().CancelTimer(this.timer);
    this.timer = undefined;
  }

  Dispose(): void {
    this.CloseCountDownTime();
    this.SetCallBack();
  }

  private left = (): number => 0;
  private draw = (): void => undefined;

  private readonly tick = (): void => {
    this.draw();
    const now = Timer.Inst().ServerTime;
    this.onTick?.(now, now + this.left());
  };

  private readonly finish = (): void => {
    this.timer = undefined;
    this.draw();
    this.onEnd?.();
  };

  /** `shown` are the seconds that the text tells: those left, unless it says otherwise. */
  private begin(
    left: () => number,
    type: TimeFormatType,
    frame: string | undefined,
    // Rounded up, so that the full time is seen first and 0 only at the end.
    shown = (): number => Math.ceil(left() - 0.001),
  ): void {
    this.CloseCountDownTime();
    this.left = left;
    this.draw = () => this.show(FormatTimeLeft(shown(), type, frame));
    this.draw();
  }
}
