import type { Vec } from '../../engine/geometry';
import { UiObject } from '../../uikit/UiObject';
import { UiRoot } from '../../uikit/UiRoot';

const GAP = 8;

/** The upper left corner for a bubble: above what it tells of, or below where there is no room, and on the screen. */
export function placeBeside(owner: UiObject, { width, height }: { width: number; height: number }): Vec {
  const { x, y } = owner.toRoot(owner.width / 2, 0);
  const above = y - height - GAP;
  return {
    x: Math.max(GAP, Math.min(x - width / 2, UiRoot.I.width - width - GAP)),
    y: above > height / 2 ? above : y + owner.height + GAP,
  };
}
