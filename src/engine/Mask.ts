import { Graphics } from 'pixi.js';
import { Component } from './Component';
import { registerComponent } from './Templates';

/** Shows what is on a node and below it only within the node's rectangle, which may have round corners. */
export class Mask extends Component {
  radius = 0;
  private readonly shape = new Graphics();

  override onLoad(): void {
    const { node, shape } = this;
    node.content = shape;
    node.view.mask = shape;
    node.on('sizeChanged', () => this.draw(), this);
    this.draw();
  }

  override onDestroy(): void {
    const { node, shape } = this;
    node.offOwner(this);
    node.view.mask = null;
    node.content = undefined;
    shape.destroy();
  }

  private draw(): void {
    const { width, height, anchorX, anchorY } = this.node;
    const top = 0 - height * (1 - anchorY);
    this.shape
      .clear()
      .roundRect(0 - width * anchorX, top, width, height, this.radius)
      .fill(0xffffff);
  }
}

registerComponent('Mask', Mask);
