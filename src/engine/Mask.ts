import { Graphics } from 'pixi.js';
import { Component } from './Component';
import { registerComponent } from './Templates';

/** Shows what is on a node and below it only within the node's rectangle. It costs three draw calls. */
export class Mask extends Component {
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
      .rect(0 - width * anchorX, top, width, height)
      .fill(0xffffff);
  }
}

registerComponent('Mask', Mask);
