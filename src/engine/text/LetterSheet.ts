import { Sprite, Texture } from 'pixi.js';
import { Component } from '../Component';
import { Glyphs } from './Glyphs';

/** Shows the first page of drawn letters on a node, in the node's size. */
export class LetterSheet extends Component {
  private readonly sprite = new Sprite(Texture.EMPTY);

  get hasPicture(): boolean {
    return this.sprite.texture !== Texture.EMPTY;
  }

  override onLoad(): void {
    this.sprite.anchor.set(this.node.anchorX, 1 - this.node.anchorY);
    this.node.content = this.sprite;
  }

  /** The page is replaced whenever the letters are drawn anew. */
  override update(): void {
    const source = Glyphs.I.firstPage;
    if (source === (this.hasPicture ? this.sprite.texture.source : undefined)) return;
    this.sprite.texture = source ? new Texture({ source }) : Texture.EMPTY;
    this.sprite.setSize(this.node.width, this.node.height);
  }

  override onDestroy(): void {
    this.node.content = undefined;
    this.sprite.destroy();
  }
}
