/*
 * Turns a number within a range into the size of one or two child objects and, if the component
 * asks for it, a title. Range, value and the children's full sizes are taken in onBuilt, and setup
 * may then replace the range and value. Setters, tweens and resizes change this state and end in
 * show, which derives all the looks afresh from it. So onBuilt has to run before setup, or it
 * would overwrite the element's values.
 */
import { tween, type Tween } from '../engine/Tween';
import type { ComponentDef, ElementDef, ProgressDef } from './PackageFile';
import { UiComponent } from './UiComponent';
import { UiImage } from './UiImage';
import type { UiObject } from './UiObject';

const TITLES: Record<NonNullable<ProgressDef['title']>, (bar: UiProgressBar) => string> = {
  value: (bar) => String(Math.round(bar.value)),
  max: (bar) => `${Math.round(bar.value)}/${Math.round(bar.max)}`,
  // Rounded down, so that 99.6 of 100 reads 99% and 100% appears only when the bar is full.
  percent: (bar) => `${Math.floor(bar.part * 100)}%`,
  none: () => '',
};

/** A bar whose child "bar" grows to the right, or whose "bar_v" grows upwards, with its value. */
export class UiProgressBar extends UiComponent {
  private def: ProgressDef = {};
  private now = 0;
  private low = 0;
  private high = 100;
  private bar: UiObject | undefined;
  private barV: UiObject | undefined;
  /**
   * The sizes at a part of 1, kept here because show overwrites those of the children.
   */
  private fullW = 0;
  private fullH = 0;
  private bottom = 0;
  private move: Tween | undefined;

  get value(): number {
    return this.now;
  }

  set value(value: number) {
    // A run still under way would overwrite the new value at its next update.
    this.move?.kill();
    this.now = value;
    this.show();
  }

  get min(): number {
    return this.low;
  }

  set min(value: number) {
    this.low = value;
    this.show();
  }

  get max(): number {
    return this.high;
  }

  set max(value: number) {
    this.high = value;
    this.show();
  }

  /** How full the bar is, from 0 to 1. */
  get part(): number {
    // An empty or reversed range counts as empty, which also avoids dividing by zero.
    if (this.high <= this.low) return 0;
    return Math.max(0, Math.min(1, (this.now - this.low) / (this.high - this.low)));
  }

  /** Runs to a value in some seconds. */
  tweenValue(value: number, seconds: number): Tween {
    this.move?.kill();
    this.move = tween({
      from: this.now,
      to: value,
      time: seconds,
      while: () => !this.isDisposed,
      onUpdate: (now) => {
        this.now = now;
        this.show();
      },
    });
    return this.move;
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'use') return;
    if (def.min !== undefined) this.low = def.min;
    if (def.max !== undefined) this.high = def.max;
    if (def.value !== undefined) this.now = def.value;
    this.show();
  }

  protected override onBuilt(def: ComponentDef): void {
    this.def = def.progress ?? {};
    this.now = this.def.value ?? 0;
    this.low = this.def.min ?? 0;
    this.high = this.def.max ?? 100;
    this.bar = this.getChild('bar');
    this.barV = this.getChild('bar_v');
    this.fullW = this.bar?.width ?? 0;
    this.fullH = this.barV?.height ?? 0;
    this.bottom = (this.barV?.y ?? 0) + this.fullH;
    this.show();
  }

  protected override onResize(dw: number, dh: number): void {
    super.onResize(dw, dh);
    if (!this.bar && !this.barV) return;
    // Only the difference is added, as the child may be shortened now: 200 becomes 250 when the
    // bar gets 50 wider.
    this.fullW += dw;
    this.fullH += dh;
    this.bottom += dh;
    this.show();
  }

  private show(): void {
    const part = this.part;
    if (this.bar) {
      if (this.bar instanceof UiImage && this.bar.isFilled) this.bar.fillAmount = part;
      else {
        this.bar.width = this.fullW * part;
        this.bar.visible = part > 0;
      }
    }
    if (this.barV) {
      this.barV.height = this.fullH * part;
      // The lower edge stays put: with a full height of 100, a bottom of 120 and a part of 0.25,
      // the child is 25 high at y 95.
      this.barV.y = this.bottom - this.barV.height;
      this.barV.visible = part > 0;
    }
    const title = this.def.title;
    if (title && title !== 'none') this.text = TITLES[title](this);
  }
}
