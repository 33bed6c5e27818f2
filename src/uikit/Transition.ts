import { Tween, TweenGroup, tween } from '../engine/Tween';
import type { TrackDef, TransitionDef } from './PackageFile';
import type { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';
import { UiSound } from './UiSound';

type Values = readonly number[];

/** How a track writes its values to an element; `home` is where the element stood when the transition began. */
const write: Record<TrackDef['what'], (el: UiObject, v: Values, home: Values, def: TrackDef) => void> = {
  move: (el, v) => el.setPosition(v[0] ?? el.x, v[1] ?? el.y),
  shift: (el, v, home) => el.setPosition((home[0] ?? 0) + (v[0] ?? 0), (home[1] ?? 0) + (v[1] ?? 0)),
  scale: (el, v) => el.setScale(v[0] ?? 1, v[1] ?? v[0] ?? 1),
  size: (el, v) => el.setSize(v[0] ?? el.width, v[1] ?? el.height),
  alpha: (el, v) => (el.alpha = v[0] ?? 1),
  angle: (el, v) => (el.rotation = v[0] ?? 0),
  color: (el, v) => (el.color = rgb(v)),
  show: (el) => (el.visible = true),
  hide: (el) => (el.visible = false),
  sound: (_el, _v, _home, def) => UiSound.I.play(def.value ?? ''),
  play: (el, _v, _home, def) => (el as Partial<UiComponent>).getTransition?.(def.value ?? '')?.play(),
};

const rgb = (v: Values): number =>
  v.length === 1 ? (v[0] ?? 0) : (Math.round(v[0] ?? 0) << 16) | (Math.round(v[1] ?? 0) << 8) | Math.round(v[2] ?? 0);

/** A component's prepared movement. It runs in real time, whatever a battle's speed. */
export class Transition {
  private group = new TweenGroup();
  private readonly homes = new Map<string, Values>();
  private onEnd: (() => void) | undefined;
  private left = 0;
  private turns = 0;
  private run = 0;

  constructor(
    private readonly def: TransitionDef,
    private readonly component: UiComponent,
    readonly name: string,
  ) {}

  /** Plays by itself whenever the component is shown. */
  get auto(): boolean {
    return this.def.auto ?? false;
  }

  get playing(): boolean {
    return this.left > 0;
  }

  get paused(): boolean {
    return this.group.paused;
  }

  set paused(value: boolean) {
    this.group.paused = value;
  }

  get timeScale(): number {
    return this.group.timeScale;
  }

  set timeScale(value: number) {
    this.group.timeScale = value;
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
    if (!this.playing) return;
    this.run += 1;
    this.left = 0;
    this.group.kill();
    if (toEnd) {
      for (const def of this.def.tracks) this.finish(def);
      this.homes.clear();
    }
    const end = this.onEnd;
    this.onEnd = undefined;
    if (callEnd) end?.();
  }

  private begin(delay: number): void {
    this.run += 1;
    const run = this.run;
    this.left = this.def.tracks.length;
    const first = new Set<string>();
    for (const def of this.def.tracks) {
      const el = this.component.byId(def.el);
      if (!el) {
        this.left -= 1;
        continue;
      }
      if (def.what === 'shift' && !this.homes.has(def.el)) this.homes.set(def.el, [el.x, el.y]);
      const home = this.homes.get(def.el) ?? [];
      const key = `${def.el} ${def.what}`;
      // A later movement shows its beginning from the start, or the element would jump there.
      if (def.from && !first.has(key)) write[def.what](el, def.from, home, def);
      first.add(key);
      this.track(def, el, home, delay, run);
    }
    if (this.left === 0) this.over();
  }

  private track(def: TrackDef, el: UiObject, home: Values, delay: number, run: number): void {
    const to = def.to ?? [];
    tween({
      from: def.from ?? to,
      to,
      time: def.time ?? 0,
      delay: delay + (def.at ?? 0),
      ...(def.ease ? { ease: def.ease } : { ease: 'quadOut' as const }),
      repeat: def.repeat ?? 0,
      yoyo: def.yoyo ?? false,
      group: this.group,
      while: () => !el.isDisposed,
      onUpdate: (_value: number, one: Tween) => write[def.what](el, one.values, home, def),
      onDone: () => {
        if (run !== this.run) return;
        this.left -= 1;
        if (this.left === 0) this.over();
      },
    });
  }

  private over(): void {
    this.homes.clear();
    if (this.turns > 0) this.turns -= 1;
    if (this.turns !== 0 && !this.component.isDisposed) {
      this.begin(0);
      return;
    }
    const end = this.onEnd;
    this.onEnd = undefined;
    end?.();
  }

  private finish(def: TrackDef): void {
    const el = this.component.byId(def.el);
    if (!el || def.what === 'sound' || def.what === 'play') return;
    const back = def.yoyo && (def.repeat ?? 0) % 2 !== 0;
    write[def.what](el, (back ? def.from : def.to) ?? [], this.homes.get(def.el) ?? [], def);
  }
}
