import { Sprite, type Texture } from 'pixi.js';
import { Pictures } from '../engine/Pictures';
import type { Align, ElementDef, LoaderDef, VAlign } from './PackageFile';
import { UiObject } from './UiObject';
import { UiPackages } from './UiPackages';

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
    this.fit();
  }

  get texture(): Texture | undefined {
    return (this.node.content as Sprite | undefined)?.texture;
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'loader') return;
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
      this.node.content?.destroy();
      this.node.content = undefined;
      return;
    }
    const sprite = this.node.content as Sprite | undefined;
    if (sprite) sprite.texture = texture;
    else {
      this.node.content = new Sprite(texture);
      this.node.content.tint = this.tint;
    }
    this.fit();
  }

  protected override onResize(): void {
    this.fit();
  }

  private fit(): void {
    const sprite = this.node.content as Sprite | undefined;
    if (!sprite) return;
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
    sprite.scale.set(scale || sx, scale || sy);
    sprite.position.set(
      (this.width - tw * sprite.scale.x) * this.alignX,
      (this.height - th * sprite.scale.y) * this.alignY,
    );
  }
}

/** A picture in memory, by "Package/name" or resource path. */
export function findPicture(url: string): Texture | undefined {
  const cut = url.indexOf('/');
  const inPackage = cut > 0 ? UiPackages.I.get(url.slice(0, cut))?.pictures[url.slice(cut + 1)] : undefined;
  return Pictures.I.get(inPackage ?? url);
}
