import { report } from '../engine/Errors';
import type { Vec } from '../engine/geometry';
import { Phase, Time } from '../engine/Time';
import { only } from '../engine/World';
import type { TransitionDef } from './PackageFile';
import { type Home, Track } from './Track';
import type { UiComponent } from './UiComponent';

/** The transitions that run. */
class Playing {
  private readonly list: Transition[] = [];

  constructor() {
    Time.I.onStep(Phase.Tweens, (dt) => this.step(dt));
  }

  add(one: Transition): void {
    if (!this.list.includes(one)) this.list.push(one);
  }

  private step(dt: number): void {
    const { list } = this;
    // What begins meanwhile moves for the first time in the next step.
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const one = list[i] as Transition;
      try {
        one.step(dt);
      } catch (error) {
        one.stop(false);
        report(error);
      }
    }
    let kept = 0;
    for (const one of list) if (one.playing) list[kept++] = one;
    list.length = kept;
  }
}

/** A component's prepared movement. It runs in real time, whatever a battle's speed. */
export class Transition {
  paused = false;
  timeScale = 1;
  private readonly tracks: readonly Track[];
  private readonly homes = new Map<string, Home>();
  private onEnd: (() => void) | undefined;
  private isPlaying = false;
  private turns = 0;
  private run = 0;

  constructor(
    private readonly def: TransitionDef,
    private readonly component: UiComponent,
    readonly name: string,
  ) {
    const seen = new Set<string>();
    this.tracks = def.tracks.map((track) => {
      const key = `${track.el} ${track.what}`;
      const isFirst = !seen.has(key);
      seen.add(key);
      return new Track(track, this.homeOf(track.el), isFirst);
    });
  }

  /** Plays by itself whenever the component is shown. */
  get auto(): boolean {
    return this.def.auto ?? false;
  }

  get playing(): boolean {
    return this.isPlaying;
  }

  /** Starts from the beginning; -1 times for ever. `onEnd` comes once, after the last time. */
  play(onEnd?: () => void, times = (this.def.repeat ?? 0) + 1, delay = 0): void {
    this.stop(false, false);
    this.onEnd = onEnd;
    this.turns = times === 0 ? -1 : times;
    this.begin(delay);
  }

  /** Ends it, on its last picture or where it stands; the end call is made only if asked for. */
  stop(toEnd = true, callEnd = false): void {
    if (!this.isPlaying) return;
    this.run += 1;
    this.isPlaying = false;
    if (toEnd) {
      for (const track of this.tracks) track.finish(this.component);
      this.forgetHomes();
    }
    const end = this.onEnd;
    this.onEnd = undefined;
    if (callEnd) end?.();
  }

  /** For the component: an element has gone along with the edges that it is pinned to, and its own place with it. */
  carry(el: string, { x, y }: Readonly<Vec>): void {
    const home = this.homes.get(el);
    if (!home) return;
    home.x += x;
    home.y += y;
    home.leftX += x;
    home.leftY += y;
  }

  /** For the runner. */
  step(dt: number): void {
    if (!this.isPlaying || this.paused) return;
    const { run } = this;
    let isOver = true;
    for (const track of this.tracks) {
      if (!track.isOver) track.step(dt * this.timeScale);
      // What it has shown may have stopped the transition, or begun it anew.
      if (run !== this.run) return;
      if (!track.isOver) isOver = false;
    }
    if (isOver) this.over();
  }

  private begin(delay: number): void {
    this.run += 1;
    this.isPlaying = true;
    let found = false;
    for (const track of this.tracks) if (track.start(this.component, delay)) found = true;
    if (found) only(Playing).add(this);
    else this.over();
  }

  private over(): void {
    this.forgetHomes();
    if (this.turns > 0) this.turns -= 1;
    if (this.turns !== 0 && !this.component.isDisposed) {
      this.begin(0);
      return;
    }
    this.isPlaying = false;
    const end = this.onEnd;
    this.onEnd = undefined;
    end?.();
  }

  private homeOf(el: string): Home {
    let home = this.homes.get(el);
    if (!home) this.homes.set(el, (home = { x: 0, y: 0, isKnown: false, leftX: NaN, leftY: NaN }));
    return home;
  }

  private forgetHomes(): void {
    for (const home of this.homes.values()) home.isKnown = false;
  }
}
