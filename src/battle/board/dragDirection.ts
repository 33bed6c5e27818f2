import { atan2Deg, distance } from '../../engine/math';
import { DIRECTIONS } from './SanXiaoLogic';

/**
 * Where a drag points, in rows and columns; undefined when it is too short. Across corners there are eight sectors, else
 * four. A border belongs to the sector before it.
 */
export function dragDirection(
  dx: number,
  dy: number,
  diagonal: boolean,
  threshold: number,
): readonly [row: number, column: number] | undefined {
  if (distance(0, 0, dx, dy) < threshold) return undefined;
  const sectors = diagonal ? 8 : 4;
  const width = 360 / sectors;
  // Clockwise from straight up.
  const angle = (atan2Deg(dx, dy) + 360) % 360;
  const sector = Math.ceil(((angle + width / 2) % 360) / width) || sectors;
  return DIRECTIONS[diagonal ? sector : 2 * sector - 1];
}

/** Within 60 degrees of straight down: a piece that is pulled towards the base stays on the board. */
export const isDown = (dx: number, dy: number): boolean => 0 - dy >= 0.5 * distance(0, 0, dx, dy);
