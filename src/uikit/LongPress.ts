import { Component } from '../engine/Component';
import type { Touch } from '../engine/Input';

/** A finger that strays farther than this holds nothing. */
const STILL = 10;

/** Tells when its node is held down. A list that begins to scroll takes the touch away, and with it the press. */
export class LongPress extends Component {
  /** 0: never. */
  seconds = 0;
  onHeld: (touch: Touch) => void = () => {};
  private waiting = 0;

  override onLoad(): void {
    const { node } = this;
    node.on('touchStart', (touch) => this.begin(touch));
    node.on('touchMove', (touch) => touch.moved > STILL && this.end());
    node.on('touchEnd', () => this.end());
    node.on('touchCancel', () => this.end());
  }

  override onDisable(): void {
    this.end();
  }

  private begin(touch: Touch): void {
    this.end();
    if (this.seconds > 0) this.waiting = this.after(this.seconds, () => this.onHeld(touch));
  }

  private end(): void {
    this.cancel(this.waiting);
  }
}
