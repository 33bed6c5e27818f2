import { guard } from '../../engine/Errors';
import { Phase, STEP, Time } from '../../engine/Time';
import { Singleton } from './Singleton';

/** Names one timer for as long as the client runs; only `CancelTimer` looks inside. */
export abstract class TimerHandle {
  protected abstract readonly brand: 'timer';
}

interface CountDown {
  readonly clock: () => number;
  readonly end: number;
  readonly onEnd: () => void;
}

class Entry extends TimerHandle {
  protected readonly brand = 'timer';
  live = true;

  constructor(
    readonly fn: () => void,
    /** In steps, like `due`. */
    readonly interval: number,
    /** Below 0: until it is cancelled. */
    public left: number,
    public due: number,
    readonly countDown?: CountDown,
  ) {
    super();
  }
}

/**
 * Timers in real seconds, in frames, and count-downs against the server's clock. Neither the pause nor the speed of a
 * battle touches them. A callback may start and cancel any timer, its own included.
 */
export class Timer extends Singleton {
  private entries: Entry[] = [];
  private serverClock = (): number => Time.I.wall / 1000;

  constructor() {
    super();
    Time.I.onStep(Phase.Timers, () => this.update());
  }

  /** Where count-downs read the server's time, in seconds; the device's clock until this is called. */
  setServerClock(clock: () => number): void {
    this.serverClock = clock;
  }

  /** The server's time in seconds, for what must not know the controller that keeps it. */
  get ServerTime(): number {
    return this.serverClock();
  }

  /** Seconds since the start of the client. */
  get RunTime(): number {
    return Time.I.now;
  }

  /**
   * Calls `fn` after `seconds` and then every `seconds`, `count` times in all, -1 for ever. With 0 seconds the first
   * call comes at the next update. `_flag` is part of the calls' form and changes nothing.
   */
  AddRunTimer(fn: () => void, seconds: number, count = -1, _flag = false): TimerHandle {
    const steps = seconds / STEP;
    return this.add(new Entry(fn, steps, count, Time.I.frame + steps));
  }

  /** The same, counted in frames: (fn, 1, 1) calls `fn` on the next frame. */
  AddRunFrameTimer(fn: () => void, frames: number, count = -1, _flag = false): TimerHandle {
    return this.add(new Entry(fn, frames, count, Time.I.frame + frames));
  }

  /**
   * Calls `onTick` at the next update and then every `tickSeconds` until the server's clock reaches `endServerSeconds`;
   * then `onEnd`, once.
   */
  AddCountDownCT(onTick: () => void, onEnd: () => void, endServerSeconds: number, tickSeconds = 1): TimerHandle {
    return this.addCountDown(onTick, tickSeconds, { clock: () => this.serverClock(), end: endServerSeconds, onEnd });
  }

  /** A count-down of some seconds from now, which a correction of the server's clock neither shortens nor stretches. */
  AddCountDownTT(onTick: () => void, onEnd: () => void, seconds: number, tickSeconds = 1): TimerHandle {
    const clock = (): number => this.RunTime;
    return this.addCountDown(onTick, tickSeconds, { clock, end: clock() + seconds, onEnd });
  }

  /** A missing handle, or that of a timer which is over, is accepted. */
  CancelTimer(handle: TimerHandle | null | undefined): void {
    if (handle instanceof Entry) handle.live = false;
  }

  /** How many timers run; a closed window leaves none behind. */
  get count(): number {
    return this.entries.filter((one) => one.live).length;
  }

  private addCountDown(onTick: () => void, tickSeconds: number, countDown: CountDown): TimerHandle {
    return this.add(new Entry(onTick, tickSeconds / STEP, -1, Time.I.frame, countDown));
  }

  private add(entry: Entry): TimerHandle {
    this.entries.push(entry);
    return entry;
  }

  private update(): void {
    // What a callback adds waits for the next update, also with an interval of 0.
    const count = this.entries.length;
    let ended = false;
    for (let i = 0; i < count; i++) {
      const entry = this.entries[i] as Entry;
      if (entry.live) guard(run, entry);
      if (!entry.live) ended = true;
    }
    if (ended) this.entries = this.entries.filter((one) => one.live);
  }
}

/** The entry is brought up to date before the call, so that a callback that throws leaves it sound. */
function run(entry: Entry): void {
  const { countDown } = entry;
  if (countDown && countDown.clock() >= countDown.end - 1e-6) {
    entry.live = false;
    countDown.onEnd();
    return;
  }
  const now = Time.I.frame;
  // The small slack keeps 0.1 s at six steps although neither number is exact.
  if (entry.due > now + 1e-6) return;
  // Counting on from the due time keeps the pace; an interval below one step runs once per step.
  entry.due = Math.max(entry.due + entry.interval, now);
  if (entry.left > 0) entry.left -= 1;
  if (entry.left === 0) entry.live = false;
  entry.fn();
}
