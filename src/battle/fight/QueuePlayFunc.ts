/** Seconds on the clock of a fresh queue: its first entry never waits. */
const AT_ONCE = 9999;
/** Plays in one call; a loop without waits would have no end. */
const MOST_AT_ONCE = 1000;

/** Plays a list, each entry so many seconds after the one before. Its owner passes the time. */
export class QueuePlayFunc<T extends { out_time: number }> {
  queue: T[] = [];
  /** The next to play. */
  index = 0;
  /** Gathered towards its wait. */
  t = AT_ONCE;
  isLoop = false;
  private onPlay: ((item: T) => void) | undefined;
  private onFinish: ((queue: QueuePlayFunc<T>) => void) | undefined;

  constructor(list?: T[]) {
    this.Reset(list);
  }

  /** The list itself is played, not a copy. */
  Reset(list: T[] = []): void {
    this.queue = list;
    this.index = 0;
    this.t = AT_ONCE;
  }

  PushData(item: T): void {
    this.queue.push(item);
  }

  /** Entries without a wait follow within the same call, and so does the end. */
  Update(dt: number): void {
    let add = dt;
    for (let played = 0; !this.IsFinish(); played++) {
      this.t += add;
      const item = this.queue[this.index] as T;
      // The slack keeps a wait of 0.5 s at 30 steps, although their sum is not exact.
      if (this.t < item.out_time - 1e-6 || played === MOST_AT_ONCE) return;
      add = 0;
      this.t = 0;
      // Before the call, which may reset the queue.
      this.index += 1;
      if (this.isLoop && this.IsFinish()) this.index = 0;
      this.Play(item);
    }
    const { onFinish } = this;
    this.onFinish = undefined;
    onFinish?.(this);
  }

  IsFinish(): boolean {
    return this.index >= this.queue.length;
  }

  OnPlay(fn: ((item: T) => void) | undefined): void {
    this.onPlay = fn;
  }

  /** Called once. */
  OnFinish(fn: ((queue: QueuePlayFunc<T>) => void) | undefined): void {
    this.onFinish = fn;
  }

  Clear(): void {
    this.index = 0;
    this.queue.length = 0;
  }

  SetLoop(loop: boolean): void {
    this.isLoop = loop;
  }

  Play(item: T): void {
    this.onPlay?.(item);
  }
}
