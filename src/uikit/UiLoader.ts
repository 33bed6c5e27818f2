/*
 * Shows one picture found by address, scaled and aligned within the object's box. Setting `icon`
 * leads to `load`, which looks the picture up and hands it to `show`; `draw` then picks the kind
 * of node and `fit` places it. A subclass may replace `load` and call `show` later, once it has a
 * texture. A resize needs `fit` alone.
 */
import { NineSliceSprite, Sprite, type Texture } from 'pixi.js';
import { Pictures } from '../engine/Pictures';
import type { Align, ElementDef, LoaderDef, VAlign } from './PackageFile';
import { UiObject } from './UiObject';
import { UiPackages } from './UiPackages';

/**
 * The share of the free space that goes before the picture: 0 puts it at the left or top, 1 at the
 * right or bottom.
 */
const SIDE: Record<Align | VAlign, number> = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/**
 * Shows a picture that code names: "Package/name", or a resource path. A class that can fetch pictures overrides
 * `load` and takes its place as `UiPackages.I.loaderClass`.
 */
export class UiLoader extends UiObject {
  private url = '';
  private fitting: NonNullable<LoaderDef['fill']> = 'fit';
  private alignX = 0.5;
  private alignY = 0.5;
  private tint = 0xffffff;

  override get icon(): string {
    return this.url;
  }

  override set icon(value: string) {
    if (value === this.url) return;
    this.url = value;
    if (!value) this.show(undefined);
    else this.load(value);
  }

  override get color(): number {
    return this.tint;
  }

  override set color(value: number) {
    this.tint = value;
    const drawn = this.node.content;
    if (drawn) drawn.tint = value;
  }

  get fill(): NonNullable<LoaderDef['fill']> {
    return this.fitting;
  }

  set fill(value: NonNullable<LoaderDef['fill']>) {
    this.fitting = value;
    // The node may have to change its kind when `stretch` is set or left, so this draws again
    // instead of just fitting.
    if (this.texture) this.draw(this.texture);
  }

  get texture(): Texture | undefined {
    return this.drawn?.texture;
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'loader') return;
    // Fitting and alignment are stored before `icon`, whose setter may draw at once.
    this.fitting = def.fill ?? 'fit';
    this.alignX = SIDE[def.align ?? 'center'];
    this.alignY = SIDE[def.valign ?? 'middle'];
    if (def.src) this.icon = def.src;
  }

  /** Finds the picture behind an address; what is not in memory stays as it was. */
  protected load(url: string): void {
    const texture = findPicture(url);
    if (texture) this.show(texture);
  }

  protected show(texture: Texture | undefined): void {
    if (!texture) {
      // Destroying the node without options leaves its texture alive for others that show it.
      this.node.content?.destroy();
      this.node.content = undefined;
      return;
    }
    this.draw(texture);
  }

  protected override onResize(): void {
    this.fit();
  }

  private get drawn(): Sprite | NineSliceSprite | undefined {
    return this.node.content as Sprite | NineSliceSprite | undefined;
  }

  /** A plate that is stretched keeps its corners. */
  private draw(texture: Texture): void {
    const old = this.drawn;
    const isPlate = this.fitting === 'stretch' && texture.defaultBorders !== undefined;
    // A plain sprite is kept and just gets the new texture. A plate is kept only for the same
    // texture; otherwise a new node is made, which needs the tint again.
    if (old instanceof Sprite && !isPlate) old.texture = texture;
    else if (!(isPlate && old instanceof NineSliceSprite && old.texture === texture)) {
      this.node.content = isPlate ? new NineSliceSprite({ texture }) : new Sprite(texture);
      this.node.content.tint = this.tint;
      old?.destroy();
    }
    this.fit();
  }

  private fit(): void {
    const sprite = this.drawn;
    if (!sprite) return;
    if (sprite instanceof NineSliceSprite) {
      sprite.setSize(this.width, this.height);
      return;
    }
    const { width: tw, height: th } = sprite.texture.orig;
    const sx = this.width / tw;
    const sy = this.height / th;
    const scale = {
      none: 1,
      fit: Math.min(sx, sy),
      cover: Math.max(sx, sy),
      down: Math.min(1, sx, sy),
      stretch: 0,
    }[this.fitting];
    // A picture of 100 by 50 in a box of 200 by 200 has ratios 2 and 4: `fit` takes 2, `cover` 4
    // and `down` 1. The 0 of `stretch` falls through to both ratios. Centred, `fit` leaves 100 of
    // height free and starts at y 50, while `cover` is 400 wide and starts at x -100.
    sprite.scale.set(scale || sx, scale || sy);
    sprite.position.set(
      (this.width - tw * sprite.scale.x) * this.alignX,
      (this.height - th * sprite.scale.y) * this.alignY,
    );
  }
}

/** A picture in memory, by "Package/name" or resource path. */
export function findPicture(url: string): Texture | undefined {
  // The first slash splits the address, so "Bag/icons/coin" asks package "Bag" for "icons/coin".
  // If the package or the picture is unknown, the whole address is taken as a resource path.
  const cut = url.indexOf('/');
  const inPackage = cut > 0 ? UiPackages.I.get(url.slice(0, cut))?.pictures[url.slice(cut + 1)] : undefined;
  return Pictures.I.get(inPackage ?? url);
}
