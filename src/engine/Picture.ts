import { Mesh, Sprite, Texture } from 'pixi.js';
import { setAdditive } from './batchLooks';
import { Component } from './Component';
import { Pictures } from './Pictures';
import { type Corners, roundedGeometry } from './roundedGeometry';

/** Shows a picture on a node, in the node's size; a node without a size takes the picture's. */
export class Picture extends Component {
  private shown = '';
  private readonly sprite = new Sprite(Texture.EMPTY);
  private part = 1;
  private radii: Corners | undefined;
  /** Drawn in place of the sprite while there are round corners. */
  private rounded: Mesh | undefined;

  get path(): string {
    return this.shown;
  }

  set path(value: string) {
    this.shown = value;
    this.refresh();
  }

  get tint(): number {
    return this.sprite.tint;
  }

  set tint(value: number) {
    this.sprite.tint = value;
    if (this.rounded) this.rounded.tint = value;
  }

  get alpha(): number {
    return this.sprite.alpha;
  }

  set alpha(value: number) {
    this.sprite.alpha = value;
    if (this.rounded) this.rounded.alpha = value;
  }

  /** Adds its light to what lies behind. */
  set add(value: boolean) {
    setAdditive(this.sprite, value);
  }

  /** How much of the picture shows, from its left edge, 0 to 1. */
  get fill(): number {
    return this.part;
  }

  set fill(value: number) {
    this.part = Math.max(0, Math.min(1, value));
    this.refresh();
  }

  /** Cuts the corners round. A mask could do that too, but costs three draw calls. */
  set corners(value: Corners | undefined) {
    this.radii = value;
    this.refresh();
  }

  override onLoad(): void {
    this.node.content = this.sprite;
    this.node.on('sizeChanged', () => this.refresh(), this);
    this.refresh();
  }

  override onDestroy(): void {
    this.node.offOwner(this);
    this.dropRounded();
    if (this.node.content === this.sprite) this.node.content = undefined;
    this.sprite.destroy();
  }

  private refresh(): void {
    const { node, sprite } = this;
    if (!node) return;
    sprite.texture = Pictures.I.get(this.shown) ?? Texture.EMPTY;
    const { width, height } = sprite.texture.orig;
    if (node.width === 0 && node.height === 0 && sprite.texture !== Texture.EMPTY) node.setSize(width, height);
    sprite.anchor.set(0, 1 - node.anchorY);
    sprite.position.x = 0 - node.width * node.anchorX;
    sprite.setSize(node.width * this.part, node.height);
    this.dropRounded();
    if (this.radii) this.drawRounded(this.radii);
  }

  private drawRounded(corners: Corners): void {
    const { node, sprite } = this;
    const { texture, tint, alpha, x } = sprite;
    const width = node.width * this.part;
    const geometry = roundedGeometry(width, node.height, corners);
    const y = node.height * (node.anchorY - 1);
    this.rounded = new Mesh({ geometry, texture, tint, alpha, x, y, scale: { x: width, y: node.height } });
    node.content = this.rounded;
  }

  private dropRounded(): void {
    if (!this.rounded) return;
    const { geometry } = this.rounded;
    this.node.content = this.sprite;
    this.rounded.destroy();
    geometry.destroy();
    this.rounded = undefined;
  }
}
