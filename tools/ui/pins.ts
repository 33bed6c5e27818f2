import type { Align, Pin } from '../../src/uikit/PackageFile';
import { boxPropsOf, commonOf, directionOf, outOfFlow, type Box, type Item } from './plan';
import type { TextProps } from './words/node';

/** By how much the component grows for the layout that shows how its elements follow. */
export const STRETCH = 200;

/** How an element follows its component's size, read from two layouts of different size. */
export function pinOf(before: Box, after: Box): Pin | undefined {
  const x = follow(after.x - before.x, after.w - before.w);
  const y = follow(after.y - before.y, after.h - before.h);
  return x || y ? { ...(x && { x }), ...(y && { y }) } : undefined;
}

/** What takes only a share of the new room keeps its size and follows with its middle. */
function follow(moved: number, grown: number): 'mid' | 'max' | 'both' | undefined {
  if (grown > STRETCH * 0.75) return 'both';
  const middle = moved + grown / 2;
  if (middle >= STRETCH * 0.75) return 'max';
  return middle > STRETCH / 4 ? 'mid' : undefined;
}

/**
 * Where a text stands in a box that is only as wide as its words: a longer text, written by code, then grows away from
 * its neighbours.
 */
export function alignOf(item: Item): Align | undefined {
  const props = item.node.props as TextProps;
  const { parent } = item;
  if (props.align || props.width !== undefined || props.grow || !parent) return props.align;
  if (outOfFlow(props)) return props.right !== undefined ? 'right' : props.x !== undefined ? 'left' : 'center';
  const box = boxPropsOf(parent);
  if (directionOf(parent) !== 'row') {
    const side = props.self ?? box.align ?? 'center';
    return side === 'start' ? 'left' : side === 'end' ? 'right' : side === 'center' ? 'center' : undefined;
  }
  const row = parent.kids.filter((kid) => !outOfFlow(commonOf(kid)));
  const first = row[0] === item;
  const last = row.at(-1) === item;
  if (first && last) return box.justify === 'end' ? 'right' : box.justify === 'center' ? 'center' : 'left';
  return first ? (box.justify === 'end' ? 'right' : 'left') : last || box.justify !== 'end' ? 'left' : 'right';
}
