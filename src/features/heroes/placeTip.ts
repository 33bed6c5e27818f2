import type { Vec } from '../../engine/geometry';
import type { UiObject } from '../../uikit/UiObject';

const EDGE = 12;

/** Puts a tip beside a point of the world, as far as the screen leaves room for it. */
export function placeTip(view: UiObject, tip: UiObject, pos: Readonly<Vec>, dx: number, dy: number): void {
  const { x, y } = view.fromWorld(pos.x, pos.y);
  const within = (value: number, room: number): number => Math.max(EDGE, Math.min(value, room - EDGE));
  tip.setPosition(within(x + dx, view.width - tip.width), within(y + dy, view.height - tip.height));
}
