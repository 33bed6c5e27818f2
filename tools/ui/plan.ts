import type { Lang } from '../../src/uikit/PackageFile';
import type { BoxProps, Common, Kids, RootProps, Source, UiNode } from './words/node';

export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** An element in its place: the tree that is laid out and then written flat. */
export interface Item {
  node: UiNode;
  at: Source | undefined;
  parent: Item | undefined;
  kids: Item[];
  /** Within the component, by language. */
  boxes: Record<Lang, Box>;
  /** Where it stands when the component is `STRETCH` larger in both directions. */
  stretched: Box;
}

const NOWHERE: Box = { x: 0, y: 0, w: 0, h: 0 };

export type Direction = 'row' | 'column' | 'stack';

/** How an element lays out its children; none for those that have no children of their own here. */
export function directionOf(item: Item): Direction | undefined {
  const { node } = item;
  if (node.tag === 'row' || node.tag === 'column' || node.tag === 'stack') return node.tag;
  return node.tag === 'component' && item.parent === undefined ? (node.props.layout ?? 'stack') : undefined;
}

export const commonOf = (item: Item): Common => (item.node.tag === 'many' ? {} : (item.node.props as Common));
export const boxPropsOf = (item: Item): BoxProps => item.node.props as BoxProps;

export function outOfFlow(props: Common): boolean {
  return (
    props.float === true ||
    props.x !== undefined ||
    props.y !== undefined ||
    props.right !== undefined ||
    props.bottom !== undefined
  );
}

/** The tree below a component's outermost element. Inner components stay single elements: they are written apart. */
export function planOf(root: UiNode, isPart: (at: Source) => boolean): Item {
  const make = (node: UiNode, parent: Item | undefined): Item => {
    // What a common part is made of is told by the line that uses the part.
    const own = node.at && !isPart(node.at) ? node.at : undefined;
    const item: Item = {
      node,
      at: own ?? parent?.at ?? node.at,
      parent,
      kids: [],
      boxes: { sc: NOWHERE, tc: NOWHERE, en: NOWHERE },
      stretched: NOWHERE,
    };
    if (directionOf(item)) for (const kid of flat(boxPropsOf(item).children)) item.kids.push(make(kid, item));
    return item;
  };
  return make(root, undefined);
}

/** Children as one list; words that stand between elements become texts. */
export function flat(kids: Kids): UiNode[] {
  if (kids === undefined || kids === null || typeof kids === 'boolean') return [];
  if (typeof kids === 'string' || typeof kids === 'number') return [{ tag: 'text', props: { children: kids } }];
  if (isList(kids)) return kids.flatMap(flat);
  return kids.tag === 'many' ? flat(kids.props.children) : [kids];
}
const isList = (kids: UiNode | readonly Kids[]): kids is readonly Kids[] => Array.isArray(kids);

/** Every component has a root that describes it; what is written without one is as large as it is. */
export function rootOf(node: UiNode): UiNode & { tag: 'component' } {
  if (node.tag === 'component') return node;
  const { width, height } = node.props as Common;
  const props: RootProps = { layout: 'stack', children: node };
  if (typeof width === 'number') props.width = width;
  if (typeof height === 'number') props.height = height;
  return { tag: 'component', props, ...(node.at && { at: node.at }) };
}

export function* everyItem(item: Item): Generator<Item> {
  yield item;
  for (const kid of item.kids) yield* everyItem(kid);
}
