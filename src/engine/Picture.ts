import { Sprite, Texture } from 'pixi.js';
import { Component } from './Component';
import { Pictures } from './Pictures';
import { setAdditive } from './additive';

/** Shows a picture on a node, in the node's size; a node without a size takes the picture's. */
export class Picture extends Component {
  private shown = '';
  private readonly sprite = new Sprite(Texture.EMPTY);
  private part = 1;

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
  }

  get alpha(): number {
    return this.sprite.alpha;
  }

  set alpha(value: number) {
    this.sprite.alpha = value;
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

  override onLoad(): void {
    this.node.content = this.sprite;
    this.node.on('sizeChanged', () => this.refresh(), this);
    this.refresh();
  }

  override onDestroy(): void {
    this.node.offOwner(this);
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
  }
}
