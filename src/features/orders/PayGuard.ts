import { Timer, type TimerHandle } from '../../core/base/Timer';
import type { UiObject } from '../../uikit/UiObject';

interface Entry {
  /** The button that was bound last: it alone shows the seconds. */
  btn: UiObject | undefined;
  /** Seconds still locked. */
  time: number;
  /** The button's title while it is free. */
  text: string;
  /** Greys the button although it is free. */
  readonly GrayedFun: (() => boolean) | undefined;
}

/** Keeps a second tap from paying again while the first payment is under way. Locks belong to keys, not to buttons. */
export class PayGuard {
  /** Seconds for which a key stays locked after a tap. */
  private readonly _btn_djs_time = 10;
  private readonly _btnList = new Map<string, Entry>();
  private ticker: TimerHandle | undefined;

  bind(key: string, btn: UiObject, text = btn.text, isGrayed?: () => boolean): void {
    // A list gives its buttons to other offers while it scrolls.
    for (const other of this._btnList.values()) if (other.btn === btn) other.btn = undefined;
    const entry = this._btnList.get(key) ?? { btn, time: 0, text, GrayedFun: isGrayed };
    this._btnList.set(key, Object.assign(entry, { btn, text }));
    show(entry, isGrayed);
  }

  /** False while the key is locked; else the lock begins. A key that was never bound is never locked. */
  tryLock(key: string): boolean {
    const entry = this._btnList.get(key);
    if (!entry) return true;
    if (entry.time > 0) return false;
    entry.time = this._btn_djs_time;
    if (entry.btn) entry.btn.grayed = true;
    this.startTimeOut();
    return true;
  }

  /** A button that is kept would keep its whole window in memory. */
  forgetDisposed(): void {
    for (const entry of this._btnList.values()) if (entry.btn?.isDisposed) entry.btn = undefined;
  }

  /** One ticker counts for all keys. */
  private startTimeOut(): void {
    this.ticker ??= Timer.Inst().AddRunTimer(() => this.tick(), 1, -1, true);
  }

  private tick(): void {
    this.forgetDisposed();
    const locked = [...this._btnList.values()].filter(({ time }) => time > 0);
    for (const entry of locked) {
      entry.time -= 1;
      show(entry, entry.GrayedFun);
    }
    if (locked.length > 0) return;
    Timer.Inst().CancelTimer(this.ticker);
    this.ticker = undefined;
  }
}

function show({ btn, time, text }: Entry, isGrayed: (() => boolean) | undefined): void {
  if (!btn) return;
  btn.text = time > 0 ? String(time) : text;
  btn.grayed = time > 0 || (isGrayed?.() ?? false);
}
