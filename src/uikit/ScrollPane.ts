import type { Touch } from '../engine/Input';
import { clamp } from '../engine/math';
import type { Node } from '../engine/Node';
import { Phase, STEP, Time } from '../engine/Time';
import { tween, type Tween } from '../engine/Tween';
import type { UiComponent } from './UiComponent';

/** A press that moves farther than this scrolls, and is no tap any more. */
const SLOP = 12;
/** What is left of a throw's speed after a second. */
const GLIDE = 0.04;
/** Below this speed (pixels a second) a throw ends. */
const STILL = 20;
/** A plain list's step, for code that scrolls by steps. */
export const SCROLL_STEP = 25;

/** Moves a component's content under the finger, with a throw at the end and a soft stop at the edges. */
export class ScrollPane {
  /** How far the content is scrolled, in pixels from its beginning. */
  private px = 0;
  private py = 0;
  private width = 0;
  private height = 0;
  private vx = 0;
  private vy = 0;
  private lastX = 0;
  private lastY = 0;
  private lastFrame = 0;
  private dragging = false;
  /** `reachedEnd` has come for the present movement. */
  private endTold = false;
  private stopSteps: (() => void) | undefined;
  private move: Tween | undefined;
  /** Without an end: the content repeats itself. */
  endless = false;
  /** The player may scroll. */
  touchable = true;
  step = SCROLL_STEP;

  constructor(
    private readonly owner: UiComponent,
    private readonly content: Node,
    private readonly axis: 'x' | 'y' | 'both',
    private readonly changed: () => void,
  ) {
    const node = owner.node;
    node.on('touchStart', (touch) => this.press(touch));
    node.on('touchMove', (touch) => this.drag(touch));
    node.on('touchEnd', () => this.release());
    node.on('touchCancel', () => this.release());
    node.on('wheel', (touch, amount) => {
      if (!this.touchable || (!this.movesX && !this.movesY)) return;
      touch.stop();
      this.halt();
      this.endTold = this.atEnd;
      if (this.axis === 'x') this.setPosition(this.px + amount, this.py);
      else this.setPosition(this.px, this.py + amount);
      this.tellEnd();
    });
  }

  get posX(): number {
    return this.px;
  }

  set posX(value: number) {
    this.halt();
    this.setPosition(value, this.py);
  }

  get posY(): number {
    return this.py;
  }

  set posY(value: number) {
    this.halt();
    this.setPosition(this.px, value);
  }

  get viewWidth(): number {
    return this.owner.width;
  }

  get viewHeight(): number {
    return this.owner.height;
  }

  get contentHeight(): number {
    return this.height;
  }

  get isMoving(): boolean {
    return this.dragging || this.stopSteps !== undefined || (this.move?.isRunning ?? false);
  }

  get atBottom(): boolean {
    return this.py >= this.maxY - 1;
  }

  get atRight(): boolean {
    return this.px >= this.maxX - 1;
  }

  setContentSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    if (!this.isMoving) this.setPosition(this.px, this.py);
  }

  /** Scrolls to a place, at once or in a short movement. */
  scrollTo(x: number, y: number, animated = false, seconds = 0.3): void {
    this.halt();
    if (!animated) {
      this.setPosition(x, y);
      return;
    }
    const to = this.endless ? [x, y] : [clamp(x, 0, this.maxX), clamp(y, 0, this.maxY)];
    this.move = tween({
      from: [this.px, this.py],
      to,
      time: seconds,
      ease: 'cubicOut',
      while: () => !this.owner.isDisposed,
      onUpdate: (_value, one) => this.put(one.values[0] ?? 0, one.values[1] ?? 0),
      onDone: () => this.owner.events.emit('scrollEnd'),
    });
  }

  scrollTop(animated = false): void {
    this.scrollTo(0, 0, animated);
  }

  scrollDown(steps = 1, animated = false): void {
    this.scrollTo(this.px, this.py + steps * this.step, animated);
  }

  /** Stops any movement where it is. */
  halt(): void {
    this.move?.kill();
    this.move = undefined;
    this.stopSteps?.();
    this.stopSteps = undefined;
    this.vx = 0;
    this.vy = 0;
  }

  private get maxX(): number {
    return this.axis === 'y' ? 0 : Math.max(0, this.width - this.viewWidth);
  }

  private get maxY(): number {
    return this.axis === 'x' ? 0 : Math.max(0, this.height - this.viewHeight);
  }

  /** What fits into the view stays where it is, and leaves the touch to the lists around it. */
  private get movesX(): boolean {
    return this.axis !== 'y' && (this.endless || this.maxX > 0);
  }

  private get movesY(): boolean {
    return this.axis !== 'x' && (this.endless || this.maxY > 0);
  }

  private get atEnd(): boolean {
    if (this.endless) return false;
    return this.axis === 'x' ? this.movesX && this.atRight : this.movesY && this.atBottom;
  }

  private tellEnd(): void {
    if (this.endTold || !this.atEnd) return;
    this.endTold = true;
    this.owner.events.emit('reachedEnd');
  }

  private setPosition(x: number, y: number): void {
    if (this.endless) this.put(x, y);
    else this.put(clamp(x, 0, this.maxX), clamp(y, 0, this.maxY));
  }

  private put(x: number, y: number): void {
    const same = x === this.px && y === this.py;
    this.px = x;
    this.py = y;
    this.content.view.position.set(0 - Math.round(x), 0 - Math.round(y));
    if (same) return;
    this.changed();
    this.owner.events.emit('scroll');
  }

  private press(touch: Touch): void {
    if (!this.touchable) return;
    this.halt();
    this.lastX = touch.x;
    this.lastY = touch.y;
    this.lastFrame = touch.frame;
  }

  private drag(touch: Touch): void {
    if (!this.touchable) return;
    const dx = touch.x - touch.startX;
    const dy = touch.y - touch.startY;
    if (!this.dragging) {
      const wantsX = this.movesX && Math.abs(dx) > SLOP && Math.abs(dx) >= Math.abs(dy);
      const wantsY = this.movesY && Math.abs(dy) > SLOP && Math.abs(dy) >= Math.abs(dx);
      if (!wantsX && !wantsY) return;
      this.dragging = true;
      touch.capture(this.owner.node);
    }
    // Lists around this one keep still.
    touch.stop();
    const frames = Math.max(1, touch.frame - this.lastFrame);
    // World coordinates of a list that stands scaled on the screen.
    const scale = Math.abs(this.owner.node.worldMatrix({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 }).a) || 1;
    const mx = (this.lastX - touch.x) / scale;
    const my = (touch.y - this.lastY) / scale;
    this.lastX = touch.x;
    this.lastY = touch.y;
    this.lastFrame = touch.frame;
    this.vx = this.vx * 0.4 + (mx / (frames * STEP)) * 0.6;
    this.vy = this.vy * 0.4 + (my / (frames * STEP)) * 0.6;
    const x = this.movesX ? this.px + mx * this.slack(this.px, mx, this.maxX) : this.px;
    const y = this.movesY ? this.py + my * this.slack(this.py, my, this.maxY) : this.py;
    this.put(x, y);
  }

  /** Over the edge the content follows only half as far. */
  private slack(at: number, by: number, most: number): number {
    if (this.endless) return 1;
    return (at < 0 && by < 0) || (at > most && by > 0) ? 0.4 : 1;
  }

  private release(): void {
    if (!this.dragging) return;
    this.dragging = false;
    if (Time.I.frame - this.lastFrame > 6) {
      this.vx = 0;
      this.vy = 0;
    }
    this.endTold = false;
    this.tellEnd();
    this.stopSteps?.();
    this.stopSteps = Time.I.onStep(Phase.Late, () => this.glide());
  }

  private glide(): void {
    if (this.owner.isDisposed) {
      this.halt();
      return;
    }
    const slow = Math.pow(GLIDE, STEP);
    const [x, vx] = this.glideOne(this.px, this.movesX ? this.vx * slow : 0, this.maxX);
    const [y, vy] = this.glideOne(this.py, this.movesY ? this.vy * slow : 0, this.maxY);
    this.vx = vx;
    this.vy = vy;
    this.put(x, y);
    this.tellEnd();
    if (vx !== 0 || vy !== 0 || x !== this.inside(x, this.maxX) || y !== this.inside(y, this.maxY)) return;
    this.halt();
    this.owner.events.emit('scrollEnd');
  }

  private inside(at: number, most: number): number {
    return this.endless ? at : clamp(at, 0, most);
  }

  private glideOne(at: number, speed: number, most: number): [number, number] {
    const home = this.inside(at, most);
    if (home !== at) {
      // Back from over the edge.
      const next = at + (home - at) * 0.2;
      return [Math.abs(home - next) < 0.5 ? home : next, 0];
    }
    if (Math.abs(speed) < STILL) return [at, 0];
    return [at + speed * STEP, speed];
  }
}
