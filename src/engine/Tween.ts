import { ease, type Ease, type EaseName } from './ease';
import { report } from './Errors';
import { Phase, Time } from './Time';
import { only } from './World';

export interface TweenOptions {
  /** Start and end: one number, or as many as move together. */
  from: number | readonly number[];
  to: number | readonly number[];
  /** Seconds. */
  time: number;
  /** Seconds before it begins. */
  delay?: number;
  ease?: EaseName | Ease;
  /** More turns after the first; -1 for ever. */
  repeat?: number;
  /** Every second turn goes back. */
  yoyo?: boolean;
  /** Told in every step, the end value included; the first argument is the first value. */
  onUpdate?: (value: number, tween: Tween) => void;
  onDone?: (tween: Tween) => void;
  group?: TweenGroup;
  /** When this no longer holds, the tween ends without a word, for instance when its node is destroyed. */
  while?: () => boolean;
}

/** Tweens that are paused and sped up together. */
export class TweenGroup {
  paused = false;
  /** Multiplies each member's own time scale. */
  timeScale = 1;
  readonly members = new Set<Tween>();

  get allDone(): boolean {
    return this.members.size === 0;
  }

  kill(): void {
    for (const one of this.members) one.kill();
  }
}

/** A value on its way. All of its state can be read, and written while it runs. */
export class Tween {
  readonly from: number[];
  readonly to: number[];
  /** The values now. */
  readonly values: number[];
  duration: number;
  /** Seconds into the movement; below 0 while it is delayed. */
  elapsed: number;
  timeScale = 1;
  /** Multiplies it, for who speeds up tweens that are not its own. */
  totalTimeScale = 1;
  /** 1 forwards, -1 back to the start. */
  direction: 1 | -1 = 1;
  paused = false;
  /** A second way to stop it, for several holders at once: it moves only while nobody holds it. */
  holds = 0;
  onUpdate: TweenOptions['onUpdate'];
  onDone: TweenOptions['onDone'];
  private readonly curve: Ease;
  private readonly group: TweenGroup | undefined;
  private readonly keeps: (() => boolean) | undefined;
  private readonly yoyo: boolean;
  private turns: number;
  private state: 'running' | 'done' | 'killed' = 'running';

  constructor(options: TweenOptions) {
    this.from = typeof options.from === 'number' ? [options.from] : [...options.from];
    this.to = typeof options.to === 'number' ? [options.to] : [...options.to];
    this.values = [...this.from];
    this.duration = options.time;
    this.elapsed = 0 - (options.delay ?? 0);
    this.curve = typeof options.ease === 'function' ? options.ease : ease[options.ease ?? 'linear'];
    this.turns = options.repeat ?? 0;
    this.yoyo = options.yoyo ?? false;
    this.onUpdate = options.onUpdate;
    this.onDone = options.onDone;
    this.group = options.group;
    this.keeps = options.while;
    this.group?.members.add(this);
  }

  get value(): number {
    return this.values[0] ?? 0;
  }

  get isDone(): boolean {
    return this.state === 'done';
  }

  get isRunning(): boolean {
    return this.state === 'running';
  }

  /** Ends it where it is; nobody is told. */
  kill(): void {
    if (this.state !== 'running') return;
    this.state = 'killed';
    this.forget();
  }

  /** Goes to its end at once, with its calls. */
  finish(): void {
    if (this.state !== 'running') return;
    this.turns = 0;
    this.elapsed = this.direction > 0 ? this.duration : 0;
    this.show();
    if (this.state === 'running') this.end();
  }

  /** For the runner, or for a clock of one's own. */
  step(seconds: number): void {
    if (this.state !== 'running' || this.paused || this.holds > 0 || this.group?.paused) return;
    if (this.keeps && !this.keeps()) {
      this.kill();
      return;
    }
    this.elapsed += seconds * this.timeScale * this.totalTimeScale * (this.group?.timeScale ?? 1) * this.direction;
    if (this.elapsed < 0 && this.direction > 0) return;
    const over = this.direction > 0 ? this.elapsed >= this.duration - 1e-9 : this.elapsed <= 1e-9;
    if (!over) {
      this.show();
      return;
    }
    const rest = this.direction > 0 ? this.elapsed - this.duration : 0 - this.elapsed;
    this.elapsed = this.direction > 0 ? this.duration : 0;
    this.show();
    // The call may have killed it or sent it elsewhere.
    if (this.state !== 'running') return;
    if (this.turns === 0) this.end();
    else this.turn(rest);
  }

  private turn(rest: number): void {
    if (this.turns > 0) this.turns -= 1;
    if (this.yoyo) this.direction = this.direction > 0 ? -1 : 1;
    this.elapsed = this.direction > 0 ? rest : this.duration - rest;
  }

  private show(): void {
    const part = this.duration > 0 ? this.curve(Math.max(0, Math.min(1, this.elapsed / this.duration))) : 1;
    for (let i = 0; i < this.values.length; i++) {
      const from = this.from[i] as number;
      const to = this.to[i] ?? from;
      this.values[i] = part === 1 ? to : from + (to - from) * part;
    }
    this.onUpdate?.(this.value, this);
  }

  private end(): void {
    this.state = 'done';
    const done = this.onDone;
    this.forget();
    done?.(this);
  }

  private forget(): void {
    this.onUpdate = undefined;
    this.onDone = undefined;
    this.group?.members.delete(this);
  }
}

/** Moves the running tweens on, in the order in which they began. */
export class Tweens {
  static get I(): Tweens {
    return only(Tweens);
  }

  /** Told what a tween's calls throw; the tween ends with it. */
  onError: (error: unknown) => void = report;
  private list: Tween[] = [];

  constructor() {
    Time.I.onStep(Phase.Tweens, (dt) => this.step(dt));
  }

  /** Begins a tween; it moves for the first time in the next step of tweens. */
  run(options: TweenOptions): Tween {
    const made = new Tween(options);
    this.list.push(made);
    return made;
  }

  get count(): number {
    let count = 0;
    for (const one of this.list) if (one.isRunning) count += 1;
    return count;
  }

  private step(dt: number): void {
    const list = this.list;
    const count = list.length;
    let ended = false;
    for (let i = 0; i < count; i++) {
      const one = list[i] as Tween;
      try {
        one.step(dt);
      } catch (error) {
        one.kill();
        this.onError(error);
      }
      if (!one.isRunning) ended = true;
    }
    if (ended) this.list = this.list.filter((one) => one.isRunning);
  }
}

/** Begins a tween on real time. */
export function tween(options: TweenOptions): Tween {
  return Tweens.I.run(options);
}
