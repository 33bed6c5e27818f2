import { color } from '../../art/theme';
import type { ElementDef, Lang, PageValues, TextStyleDef } from '../../src/uikit/PackageFile';
import { textOf } from './layout';
import { alignOf } from './pins';
import { boxPropsOf, commonOf, directionOf, type Item } from './plan';
import { styleOf } from './style';
import type { Change, Common, ComponentRef, NodeOf, Say, Tag } from './words/node';

/** What an element writes besides its place and name. */
type Own = { [D in ElementDef as D['is']]: Omit<D, 'id' | 'x' | 'y' | 'w' | 'h'> }[ElementDef['is']];

/** What writing elements needs to know of the rest. */
export interface Scope {
  /** "Package/Component", or the name alone within the package; tells it when there is none. */
  ref(item: Item, to: ComponentRef): string;
  picture(item: Item, name: string): string;
  say(say: Say | undefined): string;
  /** The numbers of pages that a component's controllers are given by name. */
  pages(item: Item, of: string, pages: Readonly<Record<string, string>>): Record<string, number>;
  switches(item: Item, to: Readonly<Record<string, string>>): { controller: string; page: number } | undefined;
  /** The component that an inner one is written as. */
  inner(item: Item): string;
}

type Writer<T extends Tag> = (node: NodeOf<T>, item: Item, scope: Scope) => Own;

/** Leaves out what is not given, so that files stay small. */
export function given<T extends object>(values: T): { [K in keyof T]: Exclude<T[K], undefined> } {
  for (const key of Object.keys(values) as (keyof T)[]) if (values[key] === undefined) delete values[key];
  return values as { [K in keyof T]: Exclude<T[K], undefined> };
}

const group: Writer<'row' | 'column' | 'stack'> = () => ({ is: 'group' });

const WRITERS: { [T in Exclude<Tag, 'many'>]: Writer<T> } = {
  row: group,
  column: group,
  stack: group,
  image: ({ props }, item, scope) => ({
    is: 'image',
    src: scope.picture(item, pictureOf(props)),
    ...given({
      tint: props.tint && color[props.tint],
      tile: props.tile,
      flip: props.flip,
      fill: props.fill,
    }),
  }),
  text: ({ props }, item) => ({
    is: 'text',
    text: textOf(props, 'sc'),
    style: alignedStyle(item),
    ...given({ rich: props.rich, fit: props.fit, single: staysOnOneLine(item) || undefined }),
  }),
  input: ({ props }, _item, scope) => ({
    is: 'input',
    text: props.children ?? '',
    style: { ...styleOf(props), valign: 'middle' },
    ...given({
      prompt: props.prompt === undefined ? undefined : scope.say(props.prompt),
      password: props.password,
      max: props.max,
      only: props.accept,
    }),
  }),
  loader: ({ props }, item, scope) => ({
    is: 'loader',
    ...given({
      src: props.src === undefined ? undefined : scope.picture(item, props.src),
      fill: props.fill ?? 'fit',
      align: props.align,
      valign: props.valign,
    }),
  }),
  list: ({ props }, item, scope) => ({
    is: 'list',
    ...given({
      item: props.item && scope.ref(item, props.item),
      layout: props.layout,
      columns: props.columns,
      gap: props.gap === undefined ? undefined : typeof props.gap === 'number' ? both(props.gap) : pairOf(props.gap),
      margin: marginOf(props.padding),
      align: props.align,
      valign: props.valign,
      scroll: props.scroll,
      virtual: props.virtual,
      loop: props.loop,
      select: props.select,
      clip: props.clip,
      items:
        typeof props.items === 'number'
          ? Array.from({ length: props.items }, () => ({}))
          : props.items && [...props.items],
    }),
  }),
  use: ({ props }, item, scope) => {
    const src = scope.ref(item, props.of);
    return {
      is: 'use',
      src,
      ...given({
        title: props.title === undefined ? undefined : scope.say(props.title),
        icon: props.icon === undefined ? undefined : scope.picture(item, props.icon),
        selected: props.selected,
        value: props.value,
        max: props.max,
        min: props.min,
        pages: props.pages && scope.pages(item, src, props.pages),
        switches: props.switches && scope.switches(item, props.switches),
      }),
    };
  },
  graph: ({ props }) => ({
    is: 'graph',
    shape: props.shape ?? 'rect',
    ...given({ color: props.color && color[props.color], opacity: props.opacity, radius: props.radius }),
  }),
  holder: () => ({ is: 'holder' }),
  component: (_node, item, scope) => ({ is: 'use', src: scope.inner(item) }),
};

export function ownOf(item: Item, scope: Scope): Own {
  const write = WRITERS[item.node.tag as Exclude<Tag, 'many'>] as Writer<Tag>;
  return write(item.node, item, scope);
}

/** The name by which an atlas knows an image's picture. */
export function pictureOf(props: { src?: string; skin?: string; sign?: string }): string {
  return props.src ?? (props.skin ? `skin/${props.skin}` : `sign/${props.sign}`);
}

function alignedStyle(item: Item): TextStyleDef {
  const { node } = item;
  if (node.tag !== 'text') throw new Error('Only texts have a text style');
  const style = styleOf(node.props);
  const align = alignOf(item) ?? style.align;
  return { ...style, ...(align && { align }) };
}

/** A text with a width of its own breaks there; one whose box follows its words must not break for a rounded pixel. */
export function staysOnOneLine(item: Item): boolean {
  if (item.node.tag !== 'text') return false;
  const { props } = item.node;
  if (props.single !== undefined) return props.single;
  const style = styleOf(props);
  const free = props.width === undefined && !props.grow && props.align === undefined;
  const low = Object.values(item.boxes).every((box) => box.h < style.size * 2);
  const { parent } = item;
  return free && low && !(parent && directionOf(parent) === 'column' && boxPropsOf(parent).align === 'stretch');
}

/** What every element may say of its looks. */
export function looksOf(props: Common) {
  return given({
    pivot: props.pivot && pairOf(props.pivot),
    scale: props.scale === undefined ? undefined : typeof props.scale === 'number' ? both(props.scale) : pairOf(props.scale),
    angle: props.angle,
    alpha: props.alpha,
    hidden: props.hidden || undefined,
    grey: props.grey || undefined,
    touch: props.touch === false ? false : undefined,
    data: dataOf(props.data),
  });
}

export const dataOf = (data: Common['data']): string | undefined =>
  typeof data === 'object' ? JSON.stringify(data) : data;

/** Only a name makes a row, a column or a stack an object, or that something happens to it as a whole. */
export function isObject(item: Item): boolean {
  if (!directionOf(item)) return true;
  const props = commonOf(item);
  return props.name !== undefined || !!props.only || !!props.on || Object.keys(looksOf(props)).length > 0;
}

/** A page's values in the form of the package file; `from` is where the parent stands in the component. */
export function valuesOf(change: Change, item: Item, scope: Scope, from: { x: number; y: number }): PageValues {
  return given({
    hidden: change.hidden,
    x: change.x === undefined ? undefined : change.x + from.x,
    y: change.y === undefined ? undefined : change.y + from.y,
    w: change.width,
    h: change.height,
    text: change.text === undefined ? undefined : scope.say(change.text),
    icon: change.icon === undefined ? undefined : scope.picture(item, change.icon),
    src: change.src ?? change.skin ? scope.picture(item, pictureOf(change)) : undefined,
    color: change.color && color[change.color],
    size: change.size,
    grey: change.grey,
    alpha: change.alpha,
    angle: change.angle,
    scale:
      change.scale === undefined ? undefined : typeof change.scale === 'number' ? both(change.scale) : pairOf(change.scale),
    touch: change.touch,
  });
}

const both = (value: number): [number, number] => [value, value];
const pairOf = ([x, y]: readonly [number, number]): [number, number] => [x, y];

function marginOf(value: Common['margin']): [number, number, number, number] | undefined {
  if (value === undefined) return undefined;
  if (typeof value === 'number') return [value, value, value, value];
  return value.length === 2 ? [value[0], value[1], value[0], value[1]] : [value[0], value[1], value[2], value[3]];
}

/** The languages whose boxes differ from the simplified Chinese ones. */
export const OTHERS: readonly Lang[] = ['tc', 'en'];
