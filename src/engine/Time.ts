import { guard } from './Errors';
import { only } from './World';

/** The length of a step in seconds. Time always moves by whole steps, so a run can be repeated exactly. */
export const STEP = 1 / 60;

/** After a pause of the page, no more than this many steps are caught up in one frame. */
const MOST_STEPS = 5;

/** The order of work within a step. */
export enum Phase {
  /** Touches that arrived since the last step. */
  Input,
  /** Calls of `after` and `every` that are due. */
  Timeouts,
  /** Components: `start` before the first `update`, then their own delayed calls. */
  Components,
  /** The game's timer service. */
  Timers,
  Tweens,
  /** What follows the others, such as effects that follow a target. */
  Late,
}

type StepFn = (dt: number) => void;

interface Later {
  id: number;
  due: number;
  every: number;
  fn: () => void;
}

/**
 * The real time of one running client, in whole steps: neither paused nor sped up with a battle. Game code takes every
 * delay from here, never from the platform.
 */
export class Time {
  static get I(): Time {
    return only(Time);
  }

  /** Steps since the start. */
  frame = 0;
  /** Milliseconds since 1970 at the start of the run; tests set it. Undefined: the device's clock is asked each time. */
  private wallStart: number | undefined;
  private carried = 0;
  private lastId = 0;
  /** The first step in which a delayed call is due. */
  private soonest = Infinity;
  private later: Later[] = [];
  private readonly phases: StepFn[][] = [[], [], [], [], [], []];

  /** Seconds since the start. */
  get now(): number {
    return this.frame * STEP;
  }

  /** Milliseconds since 1970. */
  get wall(): number {
    return this.wallStart === undefined ? Date.now() : this.wallStart + Math.round(this.now * 1000);
  }

  /** From now on the wall clock follows the steps, beginning at this moment. */
  setWall(ms: number): void {
    this.wallStart = ms - this.now * 1000;
  }

  /** Calls `fn` in every step; the answer takes it out again. Within a phase the order is that of the calls here. */
  onStep(phase: Phase, fn: StepFn): () => void {
    const list = this.phases[phase] as StepFn[];
    list.push(fn);
    return () => {
      const at = list.indexOf(fn);
      if (at >= 0) list.splice(at, 1);
    };
  }

  /** Calls `fn` once after some seconds, 0 for the next step. The answer is an id for `cancel`, never 0. */
  after(seconds: number, fn: () => void): number {
    return this.add(seconds, 0, fn);
  }

  every(seconds: number, fn: () => void): number {
    return this.add(seconds, Math.max(seconds, STEP), fn);
  }

  cancel(id: number): void {
    const at = this.later.findIndex((one) => one.id === id);
    if (at >= 0) this.later.splice(at, 1);
  }

  /** How many delayed calls wait; a closed window leaves none behind. */
  get waiting(): number {
    return this.later.length;
  }

  /** Moves time on by what a display frame took. */
  advance(seconds: number): void {
    this.carried = Math.min(this.carried + seconds, MOST_STEPS * STEP);
    while (this.carried >= STEP - 1e-6) {
      this.carried -= STEP;
      this.step();
    }
  }

  /** Runs the steps that fit into some seconds, at least one. */
  run(seconds: number): void {
    const steps = Math.max(1, Math.round(seconds / STEP));
    for (let i = 0; i < steps; i++) this.step();
  }

  step(): void {
    this.frame += 1;
    for (let phase = 0; phase < this.phases.length; phase++) {
      if (phase === Phase.Timeouts) this.callLater();
      const list = this.phases[phase] as StepFn[];
      for (let i = 0; i < list.length; i++) guard(list[i] as StepFn, STEP);
    }
  }

  private add(seconds: number, every: number, fn: () => void): number {
    const steps = Math.max(1, Math.ceil(seconds / STEP - 1e-6));
    this.lastId += 1;
    const due = this.frame + steps;
    this.later.push({ id: this.lastId, due, every, fn });
    this.soonest = Math.min(this.soonest, due);
    return this.lastId;
  }

  /** In the order of their due steps, then of their creation. What a call adds waits for the next step. */
  private callLater(): void {
    if (this.frame < this.soonest) return;
    const due = this.later.filter((one) => one.due <= this.frame).sort((a, b) => a.due - b.due || a.id - b.id);
    for (const one of due) {
      if (!this.later.includes(one)) continue;
      if (one.every > 0) one.due = this.frame + Math.max(1, Math.round(one.every / STEP));
      else this.later.splice(this.later.indexOf(one), 1);
      guard(one.fn, undefined);
    }
    this.soonest = Infinity;
    for (const one of this.later) if (one.due < this.soonest) this.soonest = one.due;
  }
}
