import type { Touch } from '../engine/Input';
import type { UiObject } from './UiObject';

/** A press that moves farther than this drags. Less than what makes a list scroll, so that lists leave the object alone. */
const SLOP = 8;

/** Lets the player pull an object about. */
export class Dragging {
  enabled = false;
  /** The touch that drags, from the press on. */
  private touch: Touch | undefined;
  private moving = false;
  /** From the finger to the object, in the space that the object stands in. */
  private dx = 0;
  private dy = 0;

  constructor(private readonly object: UiObject) {
    const { node } = object;
    node.on('touchStart', (touch) => (this.touch ??= this.enabled ? touch : undefined));
    node.on('touchMove', (touch) => this.move(touch));
    node.on('touchEnd', (touch) => this.end(touch));
    node.on('touchCancel', (touch) => this.end(touch));
  }

  stop(): void {
    this.touch = undefined;
    this.moving = false;
  }

  private move(touch: Touch): void {
    const { object } = this;
    if (touch !== this.touch || (!this.moving && touch.moved <= SLOP)) return;
    if (!this.moving) {
      touch.capture(object.node);
      touch.isTap = false;
      this.moving = true;
      object.events.emit('dragStart', touch);
      // Refused, or gone.
      if (!this.moving || object.isDisposed) return;
      // Only now: the object may have been put elsewhere, over what it will pass.
      const from = this.placeOf(touch.startX, touch.startY);
      this.dx = object.x - from.x;
      this.dy = object.y - from.y;
    }
    // Lists around it keep still.
    touch.stop();
    const at = this.placeOf(touch.x, touch.y);
    object.setPosition(at.x + this.dx, at.y + this.dy);
    object.events.emit('dragMove', touch);
  }

  private end(touch: Touch): void {
    if (touch !== this.touch) return;
    const { moving } = this;
    this.stop();
    if (moving) this.object.events.emit('dragEnd', touch);
  }

  /** A point of the world as the object counts its place, but for where that begins. */
  private placeOf(x: number, y: number): { x: number; y: number } {
    const at = { x, y };
    this.object.node.parent?.fromWorld(x, y, at);
    at.y = 0 - at.y;
    return at;
  }
}
