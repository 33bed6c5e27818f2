import type { Rect, Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';

/** A node's rectangle as if it stood upright at a point of the world, `scaleX` times as wide. */
export function uprightRect<T extends Rect>(node: Node, at: Readonly<Vec>, scaleX: number, scaleY: number, out: T): T {
  out.width = node.width * scaleX;
  out.height = node.height * scaleY;
  out.x = at.x - node.anchorX * out.width;
  out.y = at.y - node.anchorY * out.height;
  return out;
}
