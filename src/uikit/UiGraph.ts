/*
 * Draws a rectangle, rounded rectangle or ellipse as large as the object. `setup`, `drawRect`, a
 * new colour and a resize all end in `draw`, which builds the shape anew from the stored fields,
 * so those must be set before it runs.
 */
import { Graphics } from 'pixi.js';
import type { ElementDef } from './PackageFile';
import { UiObject } from './UiObject';

/** A plain shape, drawn once for each size. */
export class UiGraph extends UiObject {
  private shape: 'rect' | 'ellipse' | 'none' = 'none';
  private tint = 0;
  private opacity = 1;
  private radius = 0;

  override get color(): number {
    return this.tint;
  }

  override set color(value: number) {
    this.tint = value;
    this.draw();
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'graph') return;
    this.shape = def.shape;
    this.tint = def.color ?? 0;
    this.opacity = def.opacity ?? 1;
    this.radius = def.radius ?? 0;
    this.draw();
  }

  /** A plain rectangle made by code. */
  drawRect(color: number, opacity = 1, radius = 0): void {
    this.shape = 'rect';
    this.tint = color;
    this.opacity = opacity;
    this.radius = radius;
    this.draw();
  }

  /** A shape takes touches, so that backdrops keep them from what lies below. */
  protected override get solid(): boolean {
    return this.shape !== 'none' || super.solid;
  }

  protected override onResize(): void {
    this.draw();
  }

  private draw(): void {
    // `solid` depends on the shape, so touch is refreshed ahead of the early return and also for
    // `none`.
    this.refreshTouch();
    if (this.shape === 'none') return;
    const g = (this.node.content as Graphics | undefined) ?? new Graphics();
    g.clear();
    const { width: w, height: h } = this;
    // An ellipse is given by its centre and half axes: at 100 by 40 these are 50, 20 and again 50,
    // 20.
    if (this.shape === 'ellipse') g.ellipse(w / 2, h / 2, w / 2, h / 2);
    else if (this.radius > 0) g.roundRect(0, 0, w, h, this.radius);
    else g.rect(0, 0, w, h);
    g.fill({ color: this.tint, alpha: this.opacity });
    this.node.content = g;
  }
}
