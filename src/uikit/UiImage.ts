/*
 * Shows a named picture stretched, tiled or nine-sliced to the object's size, mirrored or partly
 * masked if asked. A new `src` goes through `draw`, which swaps the pixi node, and on to `fit` for
 * size and mirroring. A resize enters at `fit`, a new amount at `drawFill`. The mask in `cover`
 * exists only while less than the whole picture shows.
 */
import { type Container, Graphics, NineSliceSprite, Sprite, Texture, TilingSprite } from 'pixi.js';
import { Pictures } from '../engine/Pictures';
import type { ElementDef, FillMethod, PageValues } from './PackageFile';
import { UiObject } from './UiObject';

type Drawn = Sprite | NineSliceSprite | TilingSprite;

/** The part of a rectangle that a fill shows, as x, y, width and height from 0 to 1; a clock is drawn otherwise. */
const FILLED: Record<Exclude<FillMethod, 'clock'>, (part: number) => [number, number, number, number]> = {
  right: (part) => [0, 0, part, 1],
  // A fill is named for the way it grows: at 0.25, `left` gives x 0.75 and width 0.25, so the
  // right-hand quarter shows first.
  left: (part) => [1 - part, 0, part, 1],
  down: (part) => [0, 0, 1, part],
  up: (part) => [0, 1 - part, 1, part],
};

/** A picture or skin that takes the object's size. */
export class UiImage extends UiObject {
  private path = '';
  private tile = false;
  private flip = '';
  private tint = 0xffffff;
  private method: FillMethod | undefined;
  private part = 1;
  private cover: Graphics | undefined;

  get src(): string {
    return this.path;
  }

  set src(value: string) {
    if (value === this.path) return;
    this.path = value;
    this.draw();
  }

  override get icon(): string {
    return this.path;
  }

  override set icon(value: string) {
    this.src = value;
  }

  override get color(): number {
    return this.tint;
  }

  override set color(value: number) {
    this.tint = value;
    const drawn = this.drawn;
    // Without a node the colour is just kept; `make` gives it to the next one.
    if (drawn) drawn.tint = value;
  }

  /** How much of the picture shows, from 0 to 1. */
  get fillAmount(): number {
    return this.part;
  }

  set fillAmount(value: number) {
    // With no method set it grows to the right; `fill` stores that method, so `isFilled` is true
    // from then on.
    this.fill(this.method ?? 'right', value);
  }

  /** The package says that it shows in parts, as bars and clocks do. */
  get isFilled(): boolean {
    return this.method !== undefined;
  }

  fill(method: FillMethod, part: number): void {
    this.method = method;
    this.part = Math.max(0, Math.min(1, part));
    this.drawFill();
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'image') return;
    // Tiling, mirroring and tint come before `src`, since setting `src` draws at once and reads
    // them.
    this.tile = def.tile ?? false;
    this.flip = def.flip ?? '';
    if (def.tint !== undefined) this.tint = def.tint;
    this.src = def.src;
    if (def.fill) this.fill(def.fill.method, def.fill.amount);
  }

  override read(like: PageValues): PageValues {
    const out = super.read(like);
    if (like.src !== undefined) out.src = this.path;
    return out;
  }

  override apply(values: PageValues): void {
    super.apply(values);
    if (values.src !== undefined) this.src = values.src;
  }

  protected override onResize(): void {
    this.fit();
  }

  private get drawn(): Drawn | undefined {
    return this.node.content as Drawn | undefined;
  }

  private draw(): void {
    const old = this.node.content;
    const texture = Pictures.I.get(this.path);
    // If the picture is not found the content becomes undefined, and `fit` then has nothing to do.
    this.node.content = texture && this.make(texture);
    old?.destroy();
    this.fit();
    if (this.cover) this.drawFill();
  }

  private make(texture: Texture): Drawn {
    // Tiling wins over borders: a picture that has both is repeated, not nine-sliced.
    const made = this.tile
      ? new TilingSprite({ texture })
      : texture.defaultBorders
        ? new NineSliceSprite({ texture })
        : new Sprite(texture);
    made.tint = this.tint;
    return made;
  }

  private fit(): void {
    const drawn = this.drawn;
    if (!drawn) return;
    const x = this.flip === 'x' || this.flip === 'both';
    const y = this.flip === 'y' || this.flip === 'both';
    drawn.width = this.width;
    drawn.height = this.height;
    // Taking the absolute value first keeps repeated calls from flipping the picture back. A
    // negative scale mirrors about the node's origin, so the position moves by the full width or
    // height to bring the picture back into its box.
    drawn.scale.x = Math.abs(drawn.scale.x) * (x ? -1 : 1);
    drawn.scale.y = Math.abs(drawn.scale.y) * (y ? -1 : 1);
    drawn.position.set(x ? this.width : 0, y ? this.height : 0);
    if (this.cover) this.drawFill();
  }

  private drawFill(): void {
    const view: Container = this.node.view;
    if (this.part >= 1) {
      // The view lets go of the mask before the mask is destroyed, so it never points at a dead
      // node.
      view.mask = null;
      this.cover?.destroy();
      this.cover = undefined;
      return;
    }
    if (!this.cover) {
      this.cover = new Graphics();
      view.addChild(this.cover);
      view.mask = this.cover;
    }
    const g = this.cover.clear();
    const { width: w, height: h } = this;
    if (this.method === 'clock') {
      // The radius must reach past the corners: at 100 by 50 it is 150, while a corner is about 56
      // from the centre. The arc starts at the top and runs clockwise, so 0.25 ends pointing
      // right.
      const r = w + h;
      g.moveTo(w / 2, h / 2).arc(w / 2, h / 2, r, -Math.PI / 2, -Math.PI / 2 + this.part * 2 * Math.PI);
      g.lineTo(w / 2, h / 2).fill(0xffffff);
      return;
    }
    const [x, y, fw, fh] = FILLED[this.method ?? 'right'](this.part);
    g.rect(x * w, y * h, fw * w, fh * h).fill(0xffffff);
  }
}
