import { BaseItem } from '../../ui/list/BaseItem';
import type { Transition } from '../../uikit/Transition';

/** Where a finger moves to from a cell, in columns and rows. */
export type Towards = readonly [columns: number, rows: number];

/** Shows the player what to do: tap here, or drag from here. */
export class GuideFinger extends BaseItem {
  private running: Transition | undefined;

  /** Points at a place of the world; with `towards` it drags. */
  ShowShouZhi(x: number, y: number, towards?: Towards): void {
    this.put(x, y);
    this.play(towards ? `${directionOf(towards)}_move` : 'click');
  }

  /** Draws a last look to a place. */
  End(x: number, y: number, done: () => void): void {
    this.put(x, y);
    this.play('end', done, 2);
  }

  private put(x: number, y: number): void {
    const at = this.parent?.fromWorld(x, y);
    if (at) this.setPosition(at.x, at.y);
    this.visible = true;
  }

  private play(name: string, done?: () => void, times = 0): void {
    this.running?.stop();
    this.running = this.getTransition(name);
    this.running?.play(done, times);
  }
}

function directionOf([columns, rows]: Towards): string {
  if (rows < 0) return 'down';
  if (rows > 0) return 'up';
  return columns < 0 ? 'left' : 'right';
}
