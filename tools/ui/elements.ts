import { color } from '../../art/theme';
import type { ElementDef, Lang, LangBox, PageValues, TextStyleDef } from '../../src/uikit/PackageFile';
import { foursides, textOf } from './layout';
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
  say(say: Say): string;
  /** The pages of an object's own controllers, by number. */
  pagesOf(item: Item, pages: Readonly<Record<string, string>>): Record<string, number>;
  /** The page of a controller around a button that a press switches to. */
  switches(item: Item, to: Readonly<Record<string, string>>): { controller: string; page: number } | undefined;
  /** The name of the component that one written in its place becomes. */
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
      fill: props.fill,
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
      margin: foursides(props.padding),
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
          : props.items?.map(({ title, title2, ...one }) => ({
              ...one,
              ...given({ title: title && scope.say(title), title2: title2 && scope.say(title2) }),
            })),
    }),
  }),
  use: ({ props }, item, scope) => {
    const src = scope.ref(item, props.of);
    return {
      is: 'use',
      src,
      ...given({
        title: props.title === undefined ? undefined : scope.say(props.title),
        texts: props.texts && mapValues(props.texts, scope.say),
        icon: props.icon === undefined ? undefined : scope.picture(item, props.icon),
        selected: props.selected,
        value: props.value,
        max: props.max,
        min: props.min,
        pages: props.pages && scope.pagesOf(item, props.pages),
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
function staysOnOneLine(item: Item): boolean {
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
    scale:
      props.scale === undefined ? undefined : typeof props.scale === 'number' ? both(props.scale) : pairOf(props.scale),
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
    src: (change.src ?? change.skin) ? scope.picture(item, pictureOf(change)) : undefined,
    color: change.color && color[change.color],
    size: change.size,
    grey: change.grey,
    alpha: change.alpha,
    angle: change.angle,
    scale:
      change.scale === undefined
        ? undefined
        : typeof change.scale === 'number'
          ? both(change.scale)
          : pairOf(change.scale),
    touch: change.touch,
  });
}

const mapValues = <A, B>(record: Readonly<Record<string, A>>, to: (value: A) => B): Record<string, B> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, to(value)]));

const both = (value: number): [number, number] => [value, value];
const pairOf = ([x, y]: readonly [number, number]): [number, number] => [x, y];

/** What tells an unnamed element from others. */
export function contentOf({ node }: Item): string {
  if (node.tag === 'text') return textOf(node.props, 'sc');
  if (node.tag === 'image') return pictureOf(node.props);
  if (node.tag === 'use') return typeof node.props.of === 'string' ? node.props.of : node.props.of.name;
  return '';
}

/** What differs from the simplified Chinese form: the box, and the letters' size. */
export function langOf(item: Item, sizes: Partial<Record<Lang, number>>): ElementDef['lang'] {
  const base = item.boxes.sc;
  const all: Partial<Record<Lang, LangBox>> = {};
  for (const lang of ['tc', 'en'] as const) {
    const box = item.boxes[lang];
    const own: LangBox = given({ size: sizes[lang] });
    for (const side of ['x', 'y', 'w', 'h'] as const) if (box[side] !== base[side]) own[side] = box[side];
    if (Object.keys(own).length > 0) all[lang] = own;
  }
  return Object.keys(all).length > 0 ? all : undefined;
}
