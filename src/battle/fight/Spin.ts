import { Component } from '../../engine/Component';
import { registerComponent } from '../../engine/Templates';

/** Turns what flies, for the eye alone. */
export class Spin extends Component {
  /** Degrees a second, clockwise. */
  speed = 360;

  override update(dt: number): void {
    this.node.angle -= this.speed * dt;
  }
}

registerComponent('Spin', Spin);
