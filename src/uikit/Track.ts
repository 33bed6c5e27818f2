import { ease, type Ease } from '../engine/ease';
import type { Vec } from '../engine/geometry';
import type { TrackDef } from './PackageFile';
import type { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';
import { UiSound } from './UiSound';

type Values = readonly number[];

/** Where an element stood when the transition began, and where the transition has put it. */
export interface Home extends Vec {
  isKnown: boolean;
  leftX: number;
  leftY: number;
}

const near = (a: number, b: number): boolean => Math.abs(a - b) < 0.01;

/** How a track writes its values to an element. */
const write: Record<TrackDef['what'], (el: UiObject, v: Values, home: Home, def: TrackDef) => void> = {
  move: (el, v) => el.setPosition(v[0] ?? el.x, v[1] ?? el.y),
  shift: (el, v, home) => {
    home.leftX = home.x + (v[0] ?? 0);
    home.leftY = home.y + (v[1] ?? 0);
    el.setPosition(home.leftX, home.leftY);
  },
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

const NOTHING: Values = [];

/** One movement of a transition. It is made once and serves every run, since some transitions play all the time. */
export class Track {
  isOver = true;
  private el: UiObject | undefined;
  private readonly to: Values;
  private readonly from: Values;
  private readonly values: number[];
  private readonly time: number;
  private readonly curve: Ease;
  private elapsed = 0;
  private turns = 0;
  private isBack = false;

  constructor(
    readonly def: TrackDef,
    private readonly home: Home,
    /** No track before it moves the same thing. */
    private readonly isFirst: boolean,
  ) {
    this.to = def.to ?? NOTHING;
    this.from = def.from ?? this.to;
    this.values = [...this.from];
    this.time = def.time ?? 0;
    this.curve = ease[def.ease ?? 'quadOut'];
  }

  /** False when the component has no such element. */
  start(component: UiComponent, delay: number): boolean {
    const { def, home } = this;
    if (!this.el || this.el.isDisposed || (this.el !== component && this.el.parent !== component))
      this.el = component.byId(def.el);
    const { el } = this;
    this.isOver = !el;
    if (!el) return false;
    if (def.what === 'shift' && !home.isKnown) {
      home.isKnown = true;
      // What still stands where the last run has left it must not wander off, run by run.
      if (!near(el.x, home.leftX) || !near(el.y, home.leftY)) {
        home.x = el.x;
        home.y = el.y;
      }
    }
    this.elapsed = 0 - delay - (def.at ?? 0);
    this.turns = def.repeat ?? 0;
    this.isBack = false;
    // A later movement shows its beginning from the start, or the element would jump there.
    if (def.from && this.isFirst) write[def.what](el, def.from, home, def);
    return true;
  }

  step(seconds: number): void {
    const { el, time } = this;
    if (!el || el.isDisposed) {
      this.isOver = true;
      return;
    }
    this.elapsed += seconds;
    if (this.elapsed < 0) return;
    const rest = this.elapsed - time;
    if (rest < -1e-9) {
      this.show(el, this.elapsed / time);
      return;
    }
    this.isOver = this.turns === 0;
    this.show(el, 1);
    if (this.isOver) return;
    if (this.turns > 0) this.turns -= 1;
    if (this.def.yoyo) this.isBack = !this.isBack;
    this.elapsed = Math.max(0, rest);
  }

  /** Its last picture. */
  finish(component: UiComponent): void {
    const { def } = this;
    const el = component.byId(def.el);
    if (!el || def.what === 'sound' || def.what === 'play') return;
    const ends = def.yoyo && (def.repeat ?? 0) % 2 !== 0;
    write[def.what](el, (ends ? def.from : def.to) ?? NOTHING, this.home, def);
  }

  private show(el: UiObject, done: number): void {
    const { from, to, values } = this;
    const part = this.curve(this.isBack ? 1 - done : done);
    for (let i = 0; i < values.length; i++) {
      const start = from[i] ?? 0;
      const end = to[i] ?? start;
      values[i] = part === 1 ? end : start + (end - start) * part;
    }
    write[this.def.what](el, values, this.home, this.def);
  }
}
