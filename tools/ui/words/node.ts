import type { ColorName, SignName, SkinName, TextName } from '../../../art/theme';
import type {
  Align,
  ComboDef,
  Ease,
  FillMethod,
  ListDef,
  LoaderDef,
  ProgressDef,
  TrackDef,
  VAlign,
} from '../../../src/uikit/PackageFile';

/** A text in the game's languages. Traditional Chinese is made from the simplified text. */
export interface Words {
  sc: string;
  en: string;
}
export type Say = string | number | Words;

/** Where an element was written, for messages. */
export interface Source {
  file: string;
  line: number;
}

type Sides = number | readonly [vertical: number, horizontal: number] | readonly [number, number, number, number];
type Length = number | `${number}%`;

/** A component of a package: the function that writes it, "Package/Component", or the name alone for one's own package. */
export type ComponentRef = string | (() => UiNode);

/** A page or several, by controller. */
export type Only = Readonly<Record<string, string | readonly string[]>>;

/** What a page gives to an element. */
export interface Change {
  hidden?: boolean;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  text?: Say;
  icon?: string;
  src?: string;
  skin?: SkinName;
  color?: ColorName;
  size?: number;
  grey?: boolean;
  alpha?: number;
  angle?: number;
  scale?: number | readonly [number, number];
  touch?: boolean;
}

/** What every element understands. */
export interface Common {
  /** What code finds it by: always a direct child of the component, however deep it stands here. */
  name?: string;

  width?: Length;
  height?: Length;
  minWidth?: number;
  minHeight?: number;
  /** Takes the room that is left; a number shares it. */
  grow?: boolean | number;
  /** Room around it. */
  margin?: Sides;
  /** Across the parent's direction, where it differs from the parent's `align`. */
  self?: 'start' | 'center' | 'end' | 'stretch';
  /** Any of these four takes the element out of the flow and places it by the parent's edges. */
  x?: number;
  y?: number;
  right?: number;
  bottom?: number;
  /** Out of the flow, where the parent's `align` and `justify` put it. */
  float?: boolean;

  alpha?: number;
  hidden?: boolean;
  grey?: boolean;
  /** False: touches fall through. */
  touch?: boolean;
  angle?: number;
  scale?: number | readonly [number, number];
  /** Where scale and angle turn, from 0 to 1. */
  pivot?: readonly [number, number];
  /** Free data that code reads; an object is written as JSON. */
  data?: string | object;
  /** Seen on these pages alone: { state: 'open' }. */
  only?: Only;
  /** What pages change: { state: { open: { alpha: 0.5 } } }. */
  on?: Readonly<Record<string, Readonly<Record<string, Change>>>>;
}

export type Kids = UiNode | string | number | boolean | null | undefined | readonly Kids[];

/** Rows, columns and stacks are no objects in the game, unless they have a name: then they are groups. */
export interface BoxProps extends Common {
  children?: Kids;
  gap?: number;
  padding?: Sides;
  /** Across the direction; in the middle if absent. */
  align?: 'start' | 'center' | 'end' | 'stretch';
  /** Along the direction. */
  justify?: 'start' | 'center' | 'end' | 'between' | 'around' | 'evenly';
  wrap?: boolean;
  /** A plate of the theme behind everything in it. */
  skin?: SkinName;
  /** Children may reach over the edges. */
  overflow?: boolean;
}

export interface ImageProps extends Common {
  /** One of: a picture of art/, a plate or a sign of the theme. */
  src?: string;
  skin?: SkinName;
  sign?: SignName;
  /** Width and height at once. */
  size?: number;
  tint?: ColorName;
  tile?: boolean;
  flip?: 'x' | 'y' | 'both';
  fill?: { method: FillMethod; amount: number };
}

export interface TextProps extends Common {
  children?: Say | readonly (string | number)[] | undefined;
  /** A text style of the theme; `body` if none is given. */
  style?: TextName;
  size?: number;
  color?: ColorName;
  outline?: ColorName | 'none';
  align?: Align;
  valign?: VAlign;
  leading?: number;
  spacing?: number;
  /** Name of a bitmap font. */
  font?: string;
  /** Understands colour, outline, link and picture tags. */
  rich?: boolean;
  fit?: 'shrink' | 'size' | 'height';
  /** Never breaks. Texts without a width of their own do not break either. */
  single?: boolean;
  /** The longest text that code will write into it: its box is made for that. */
  room?: Say;
}

export interface InputProps extends Common {
  children?: string;
  style?: TextName;
  size?: number;
  align?: Align;
  prompt?: Say;
  password?: boolean;
  max?: number;
  /** Only characters that match this pattern are taken. */
  accept?: string;
}

export interface LoaderProps extends Common {
  /** A package picture "Package/name" or a resource path. */
  src?: string;
  size?: number;
  fill?: LoaderDef['fill'];
  align?: Align;
  valign?: VAlign;
}

export interface ListProps extends Common {
  item?: ComponentRef;
  layout?: ListDef['layout'];
  columns?: number;
  gap?: number | readonly [column: number, row: number];
  /** Room inside the list before the first and after the last item. */
  padding?: Sides;
  align?: Align;
  valign?: VAlign;
  scroll?: 'x' | 'y' | 'none';
  virtual?: boolean;
  loop?: boolean;
  select?: 'single' | 'multiple' | 'none';
  clip?: boolean;
  /** Items that stand there before code fills the list: how many, or their titles and icons. `title2` is for a selected one. */
  items?: number | readonly { title?: Say; title2?: Say; icon?: string; name?: string }[];
}

export interface UseProps extends Common {
  of: ComponentRef;
  title?: Say;
  /** The texts of its children, by their names. */
  texts?: Readonly<Record<string, Say>>;
  icon?: string;
  selected?: boolean;
  value?: number;
  max?: number;
  min?: number;
  /** Pages that its own controllers begin with. */
  pages?: Readonly<Record<string, string>>;
  /** Of a button: the page of a controller around it that a press switches to. */
  switches?: Readonly<Record<string, string>>;
}

export interface GraphProps extends Common {
  shape?: 'rect' | 'ellipse' | 'none';
  color?: ColorName;
  opacity?: number;
  radius?: number;
}

export type HolderProps = Common;

/** One movement of a transition; the helpers `fade`, `zoom`, `shift`, … write them. */
export interface Track extends Omit<TrackDef, 'el' | 'ease'> {
  /** The element's name; empty for the component itself. */
  of: string;
  ease?: Ease;
}
export type Transition = readonly Track[] | { tracks: readonly Track[]; auto?: boolean; repeat?: number };

export interface RootProps extends Omit<BoxProps, 'only' | 'on' | 'x' | 'y' | 'right' | 'bottom' | 'width' | 'height'> {
  width?: number;
  height?: number;
  /** How the children stand: one under the other, side by side, or on top of each other (the default). */
  layout?: 'column' | 'row' | 'stack';
  kind?: 'component' | 'button' | 'label' | 'progress' | 'combo';
  /** Controllers and their pages; each begins with its first one. */
  controllers?: Readonly<Record<string, readonly string[]>>;
  transitions?: Readonly<Record<string, Transition>>;
  anchor?: boolean;
  /** The whole rectangle takes touches, not only the children. */
  opaque?: boolean;
  clip?: boolean;
  scroll?: 'x' | 'y' | 'both';
  mask?: { child: string; inverted?: boolean };
  /** Of a button. */
  mode?: 'check' | 'radio';
  sound?: string;
  press?: 'scale' | 'dark' | 'none';
  progress?: ProgressDef;
  combo?: Omit<ComboDef, 'dropdown' | 'item'> & { dropdown: ComponentRef; item: ComponentRef };
}

interface PropsOf {
  row: BoxProps;
  column: BoxProps;
  stack: BoxProps;
  many: { children?: Kids };
  image: ImageProps;
  text: TextProps;
  input: InputProps;
  loader: LoaderProps;
  list: ListProps;
  use: UseProps;
  graph: GraphProps;
  holder: HolderProps;
  /** A component: as the root of one, or as a part that is written in its place. */
  component: RootProps & Common;
}
export type Tag = keyof PropsOf;
export type NodeOf<T extends Tag> = { [K in T]: { tag: K; props: PropsOf[K]; at?: Source } }[T];
export type UiNode = NodeOf<Tag>;
