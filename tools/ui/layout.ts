/*
 * Turns a tree of items into a tree of Yoga nodes of the same shape, lets Yoga compute it, and
 * hands each item's box back through a callback. `build` goes down the tree: `place` sets what a
 * parent needs to know about an element, then `contain` arranges a box's children, or `content`
 * gives a leaf its size. Boxes come back in the coordinates of the root, not of the parent. The
 * Yoga nodes live for one call of `layOut`; the config is shared by all calls.
 */
import Yoga, { Align, Edge, FlexDirection, Gutter, Justify, MeasureMode, PositionType, Wrap } from 'yoga-layout';
import type { Node } from 'yoga-layout';
import type { Lang } from '../../src/uikit/PackageFile';
import { inLang } from './languages';
import { measure, type Size } from './measure';
import { boxPropsOf, commonOf, directionOf, outOfFlow, type Box, type Direction, type Item } from './plan';
import { styleOf } from './style';
import type { BoxProps, Common, TextProps } from './words/node';

/** The size that another component, or an inner one, has by itself. */
export type NaturalSize = (item: Item) => Size;

const ALIGN = { start: Align.FlexStart, center: Align.Center, end: Align.FlexEnd, stretch: Align.Stretch };
const JUSTIFY = {
  start: Justify.FlexStart,
  center: Justify.Center,
  end: Justify.FlexEnd,
  between: Justify.SpaceBetween,
  around: Justify.SpaceAround,
  evenly: Justify.SpaceEvenly,
};
/**
 * The order must match the tuple from `foursides`, since `sides` pairs the two by index.
 */
const EDGES = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left] as const;

const config = Yoga.Config.create();
// One layout unit is one pixel, so Yoga rounds edges to whole pixels.
config.setPointScaleFactor(1);

/** Places every element in one language; `size` is the component's, or what its content asks for. */
export function layOut(
  root: Item,
  lang: Lang,
  size: Partial<Size>,
  natural: NaturalSize,
  tell: (item: Item, box: Box) => void,
): void {
  // Without a parent the root skips `place`: a width or height in its own props has no effect here
  // and must come in through `size`. A length missing there follows from the content.
  const top = build(root, undefined, lang, natural);
  if (size.w !== undefined) top.setWidth(size.w);
  if (size.h !== undefined) top.setHeight(size.h);
  top.calculateLayout(undefined, undefined);
  const read = (item: Item, node: Node, x: number, y: number) => {
    const { left, top: up, width, height } = node.getComputedLayout();
    tell(item, { x: x + left, y: y + up, w: width, h: height });
    // Yoga's positions are relative to the parent, so the offsets add up on the way down: a kid at
    // 5 in a box at 20 is told as 25. `getChild(i)` fits `kids[i]` because `build` inserts them
    // under the same index.
    item.kids.forEach((kid, i) => read(kid, node.getChild(i), x + left, y + up));
  };
  read(root, top, 0, 0);
  // Yoga's nodes lie outside the reach of the garbage collector. Nothing may keep one after this.
  top.freeRecursive();
}

/**
 * Elements without a direction are leaves. This matters for texts: Yoga allows no children in a
 * node that has a measure function.
 */
function build(item: Item, parent: Direction | undefined, lang: Lang, natural: NaturalSize): Node {
  const node = Yoga.Node.create(config);
  const props = commonOf(item);
  const direction = directionOf(item);
  if (parent) place(node, item, props, parent);
  if (direction) contain(node, boxPropsOf(item), direction);
  else content(node, item, props, lang, natural);
  item.kids.forEach((kid, i) => {
    const inner = build(kid, direction, lang, natural);
    // Absolute children lie on top of each other and add nothing to their parent's size. The first
    // may stay in the flow to lend its own: over a first child of 100×40, a second of 300×20
    // leaves the stack at 100×40.
    if (direction === 'stack' && !(i === 0 && takesFirst(item))) inner.setPositionType(PositionType.Absolute);
    node.insertChild(inner, i);
  });
  return node;
}

/** A stack without a size of its own is as large as its first child. */
function takesFirst(item: Item): boolean {
  // One missing length is enough. A stack that grows gets its size from its parent instead, and a
  // first child out of the flow has none to lend.
  const { width, height, grow } = commonOf(item);
  const first = item.kids[0];
  return (width === undefined || height === undefined) && !grow && !!first && !outOfFlow(commonOf(first));
}

/** How an element stands in its parent. */
function place(node: Node, item: Item, props: Common, parent: Direction): void {
  if (props.width !== undefined) node.setWidth(props.width);
  if (props.height !== undefined) node.setHeight(props.height);
  if (props.minWidth !== undefined) node.setMinWidth(props.minWidth);
  if (props.minHeight !== undefined) node.setMinHeight(props.minHeight);
  sides(props.margin, (edge, value) => node.setMargin(edge, value));
  const floats = outOfFlow(props);
  if (floats) {
    node.setPositionType(PositionType.Absolute);
    if (props.x !== undefined) node.setPosition(Edge.Left, props.x);
    if (props.y !== undefined) node.setPosition(Edge.Top, props.y);
    if (props.right !== undefined) node.setPosition(Edge.Right, props.right);
    if (props.bottom !== undefined) node.setPosition(Edge.Bottom, props.bottom);
  }
  if (props.grow && parent !== 'stack') {
    node.setFlexGrow(props.grow === true ? 1 : props.grow);
    node.setFlexShrink(1);
    // From a basis of 0 the whole room is shared by the numbers alone, whatever the contents ask
    // for: grow 1 and grow 2 in 300 pixels get 100 and 200.
    node.setFlexBasis(0);
  } else if (parent === 'row' && props.width === undefined && (directionOf(item) || item.node.tag === 'text')) {
    // Texts break into lines before they push their neighbours out.
    node.setFlexShrink(1);
  }
  if (props.self) node.setAlignSelf(ALIGN[props.self]);
  const wide = !hasLength(props, 'x') && wantsAll(item, 'x');
  const high = !hasLength(props, 'y') && wantsAll(item, 'y');
  // Stretching works across the flow only, so children of a stack and floating elements take 100%
  // instead. In a row or column, an explicit `self` wins over the wish for all the room.
  if (parent === 'stack' || floats) {
    if (wide || (parent === 'stack' && props.grow)) node.setWidth('100%');
    if (high || (parent === 'stack' && props.grow)) node.setHeight('100%');
  } else if (!props.self && (parent === 'column' ? wide : high)) node.setAlignSelf(Align.Stretch);
}

/** Its length is given, or follows from two edges. */
function hasLength(props: Common, axis: 'x' | 'y'): boolean {
  // Two opposite edges count as a length: x 10 and right 10 in a parent of 300 leave 280. A width
  // set on top would override that.
  return axis === 'x'
    ? props.width !== undefined || (props.x !== undefined && props.right !== undefined)
    : props.height !== undefined || (props.y !== undefined && props.bottom !== undefined);
}

/** Lists, and boxes that share out their room, take all of it across the parent's direction. */
function wantsAll(item: Item, axis: 'x' | 'y'): boolean {
  // Asks from the bottom up whether a box would be pointless at the size of its content. Along its
  // direction, a growing child or a `justify` that spreads needs spare room; across it, a child
  // that stretches or itself wants all passes the wish on. So a row with a growing child fills the
  // width of the column around it. A stack has no direction along which to share, and heeds only
  // children with `self: 'stretch'`.
  const { node } = item;
  if (node.tag === 'list') return true;
  if (node.tag === 'text') return axis === 'x' && node.props.align !== undefined;
  const direction = directionOf(item);
  if (!direction) return false;
  const along = (direction === 'row') === (axis === 'x') && direction !== 'stack';
  const { justify } = boxPropsOf(item);
  if (along && (justify === 'between' || justify === 'around' || justify === 'evenly')) return true;
  return item.kids.some((kid) => {
    const props = commonOf(kid);
    if (outOfFlow(props)) return false;
    if (along) return !!props.grow;
    if ((axis === 'x' ? props.width : props.height) !== undefined) return false;
    return props.self === 'stretch' || (direction !== 'stack' && wantsAll(kid, axis));
  });
}

/** How an element arranges its children. */
function contain(node: Node, props: BoxProps, direction: Direction): void {
  // Yoga knows no stacks: one is a column whose children `build` takes out of the flow, centred
  // both ways by default.
  node.setFlexDirection(direction === 'row' ? FlexDirection.Row : FlexDirection.Column);
  node.setAlignItems(ALIGN[props.align ?? 'center']);
  node.setJustifyContent(JUSTIFY[props.justify ?? (direction === 'stack' ? 'center' : 'start')]);
  if (props.wrap) {
    node.setFlexWrap(Wrap.Wrap);
    node.setAlignContent(ALIGN[props.align ?? 'center']);
  }
  if (props.gap !== undefined) node.setGap(Gutter.All, props.gap);
  sides(props.padding, (edge, value) => node.setPadding(edge, value));
}

function content(node: Node, item: Item, props: Common, lang: Lang, natural: NaturalSize): void {
  const { node: source } = item;
  if (source.tag === 'text') {
    const { room, single, rich } = source.props;
    const style = styleOf(source.props);
    const text = textOf(source.props, lang);
    const longest = room === undefined ? text : inLang(room, lang);
    // Yoga calls this during `calculateLayout`, perhaps several times with different widths. The
    // box is made for `room` where that is given, not for the present words.
    node.setMeasureFunc((width, mode) => {
      const size = measure(longest, style, lang, rich, single || mode === MeasureMode.Undefined ? Infinity : width);
      const limit = mode === MeasureMode.Undefined ? Infinity : width;
      // Without a limit the width that Yoga passes is not a number, hence the separate `limit`. A
      // single line of 320 in at most 200 answers 200, and an exact width is returned as it came.
      return { width: mode === MeasureMode.Exactly ? width : Math.min(size.w, limit), height: size.h };
    });
    return;
  }
  const size = 'size' in source.props && typeof source.props.size === 'number' ? source.props.size : undefined;
  // A numeric `size` makes a square and spares the call of `natural`. Lengths of 0 are not set,
  // which leaves them to Yoga.
  const own = size === undefined ? natural(item) : { w: size, h: size };
  if (!hasLength(props, 'x') && own.w > 0 && !props.grow) node.setWidth(own.w);
  if (!hasLength(props, 'y') && own.h > 0) node.setHeight(own.h);
}

/** The words of a text element; several children stand one behind the other. */
export function textOf(props: TextProps, lang: Lang): string {
  const { children } = props;
  if (children === undefined) return '';
  // Lists must be caught first: `inLang` would turn ['a', 3] into "a,3" instead of "a3".
  return isMany(children) ? children.join('') : inLang(children, lang);
}
const isMany = (value: NonNullable<TextProps['children']>): value is readonly (string | number)[] =>
  Array.isArray(value);

function sides(value: Common['margin'], set: (edge: Edge, value: number) => void): void {
  const all = foursides(value);
  if (all) EDGES.forEach((edge, i) => set(edge, all[i] ?? 0));
}

/** Top, right, bottom, left. */
export function foursides(value: Common['margin']): [number, number, number, number] | undefined {
  if (value === undefined) return undefined;
  if (typeof value === 'number') return [value, value, value, value];
  // A pair is vertical, then horizontal: [4, 10] becomes [4, 10, 4, 10].
  return value.length === 2 ? [value[0], value[1], value[0], value[1]] : [value[0], value[1], value[2], value[3]];
}
