/**
 * A compiled UI package: what the package compiler writes and the kit builds objects from. Positions are in pixels from
 * the parent's top left corner, y down. Absent fields have their default, so files stay small.
 */
export interface PackageFile {
  /** Eight characters, the same in every build; the string files' keys begin with it. */
  id: string;
  name: string;
  /** Packages whose components or pictures this one uses. */
  needs: string[];
  components: Record<string, ComponentDef>;
  /** The pictures that code may ask for by name: name in the package → picture in an atlas. */
  pictures: Record<string, string>;
  /** Sound items: name → sound path. */
  sounds?: Record<string, string>;
}

/** What a component is when an object is made from it. */
export type ComponentKind = 'component' | 'button' | 'label' | 'progress' | 'combo';

export interface ComponentDef {
  id: string;
  kind?: ComponentKind;
  w: number;
  h: number;
  /** Where scale and rotation turn, from 0 to 1. With `anchor` the position means this point, too. */
  pivot?: [number, number];
  anchor?: boolean;
  /** The whole rectangle takes touches, not only the children. */
  opaque?: boolean;
  /** False: touches fall through it and all its children, wherever it is used. */
  touch?: boolean;
  /** Cuts off what reaches over the edges. */
  clip?: boolean;
  /** Free data for the class bound to the component. */
  data?: string;
  elements: ElementDef[];
  controllers?: ControllerDef[];
  transitions?: Record<string, TransitionDef>;
  button?: ButtonDef;
  progress?: ProgressDef;
  combo?: ComboDef;
  /** Scrolls when the content is larger than the component. */
  scroll?: 'x' | 'y' | 'both';
  /** A child's name whose shape the others are cut to; `inverted` cuts a hole instead. */
  mask?: { child: string; inverted?: boolean };
}

export type Lang = 'sc' | 'tc' | 'en';

/** What differs in a language from the simplified Chinese form. */
export interface LangBox {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  size?: number;
}

/**
 * How a child follows its parent when the parent's size is changed at run time. Per side: `min` keeps the distance to
 * the left or top edge (the default), `max` to the right or bottom edge, `mid` to the middle, `both` stretches.
 */
export interface Pin {
  x?: 'mid' | 'max' | 'both';
  y?: 'mid' | 'max' | 'both';
}

interface ElementBase {
  /** The element's id within its component; part of the string files' keys. */
  id: string;
  name?: string;
  x: number;
  y: number;
  w: number;
  h: number;
  pivot?: [number, number];
  anchor?: boolean;
  scale?: [number, number];
  /** Degrees, clockwise. */
  angle?: number;
  alpha?: number;
  hidden?: boolean;
  grey?: boolean;
  /** False: touches fall through. */
  touch?: boolean;
  data?: string;
  pin?: Pin;
  /** The name of the group that the element belongs to. */
  group?: string;
  lang?: Partial<Record<Lang, LangBox>>;
}

export type ElementDef = ImageDef | TextDef | LoaderDef | ListDef | UseDef | GroupDef | GraphDef | HolderDef | InputDef;

export type FillMethod = 'right' | 'left' | 'up' | 'down' | 'clock';

/** A picture or skin out of an atlas. */
export interface ImageDef extends ElementBase {
  is: 'image';
  src: string;
  tint?: number;
  tile?: boolean;
  flip?: 'x' | 'y' | 'both';
  fill?: { method: FillMethod; amount: number };
}

export type Align = 'left' | 'center' | 'right';
export type VAlign = 'top' | 'middle' | 'bottom';

export interface TextStyleDef {
  size: number;
  color: number;
  align?: Align;
  valign?: VAlign;
  outline?: { color: number; width: number };
  shadow?: { color: number; x: number; y: number };
  /** Pixels between lines, on top of the font's own height. */
  leading?: number;
  spacing?: number;
  /** Name of a bitmap font in place of the language's font. */
  font?: string;
}

export interface TextDef extends ElementBase {
  is: 'text';
  text: string;
  style: TextStyleDef;
  /** Understands colour, outline, link and picture tags. */
  rich?: boolean;
  /** `shrink` makes the letters smaller until the text fits; `size` lets the box follow the text; `height` only its height. */
  fit?: 'shrink' | 'size' | 'height';
  /** One line only, or as many as the box's width asks for (the default). */
  single?: boolean;
}

export interface InputDef extends ElementBase {
  is: 'input';
  text: string;
  style: TextStyleDef;
  prompt?: string;
  password?: boolean;
  max?: number;
  /** Only characters that match this pattern are taken. */
  only?: string;
}

export interface LoaderDef extends ElementBase {
  is: 'loader';
  /** A package picture "pkg/name" or a resource path. */
  src?: string;
  fill?: 'none' | 'fit' | 'cover' | 'stretch' | 'down';
  align?: Align;
  valign?: VAlign;
}

export interface ListDef extends ElementBase {
  is: 'list';
  /** The component of an item: "Package/Component". */
  item?: string;
  /** `column`: one under the other; `row`: side by side; `flow`: in rows that break, downwards; `flowx`: in columns, sideways. */
  layout?: 'column' | 'row' | 'flow' | 'flowx';
  /** Items in a line of a flow; 0 or absent: as many as fit. */
  columns?: number;
  gap?: [number, number];
  margin?: [number, number, number, number];
  align?: Align;
  valign?: VAlign;
  scroll?: 'x' | 'y' | 'none';
  virtual?: boolean;
  loop?: boolean;
  select?: 'single' | 'multiple' | 'none';
  clip?: boolean;
  /** Items that stand there before code fills the list. */
  items?: { title?: string; title2?: string; icon?: string; name?: string }[];
}

/** An object of another component, of this package or another one. */
export interface UseDef extends ElementBase {
  is: 'use';
  /** "Package/Component", or only the component's name for this package. */
  src: string;
  title?: string;
  /** The texts of its children, by their names. */
  texts?: Record<string, string>;
  icon?: string;
  selected?: boolean;
  value?: number;
  max?: number;
  min?: number;
  /** Pages that the object's own controllers begin with. */
  pages?: Record<string, number>;
  /** Of a button: a controller of the component around it that a press switches, and the page. */
  switches?: { controller: string; page: number };
}

/** Holds others together to move, show or hide them at once; draws nothing. */
export interface GroupDef extends ElementBase {
  is: 'group';
}

/** A plain shape, for backdrops and masks. */
export interface GraphDef extends ElementBase {
  is: 'graph';
  shape: 'rect' | 'ellipse' | 'none';
  color?: number;
  opacity?: number;
  radius?: number;
}

/** An empty place that code hangs engine nodes on. */
export interface HolderDef extends ElementBase {
  is: 'holder';
}

/** Values that a page of a controller gives to elements. */
export interface PageValues {
  hidden?: boolean;
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  text?: string;
  icon?: string;
  src?: string;
  color?: number;
  size?: number;
  grey?: boolean;
  alpha?: number;
  angle?: number;
  scale?: [number, number];
  touch?: boolean;
}

export interface ControllerDef {
  name: string;
  pages: string[];
  selected?: number;
  /** Element id → page index → what it changes there. A page without an entry restores the element's own values. */
  changes: Record<string, Record<number, PageValues>>;
}

export interface ButtonDef {
  mode?: 'check' | 'radio';
  /** Package sound item or sound path; absent: the common click. */
  sound?: string;
  /** How a press shows: a little smaller, or darker. */
  press?: 'scale' | 'dark' | 'none';
  /** A controller of the parent that a press switches, and the page. */
  switches?: { controller: string; page: number };
}

export interface ProgressDef {
  title?: 'value' | 'max' | 'percent' | 'none';
  value?: number;
  min?: number;
  max?: number;
}

export interface ComboDef {
  dropdown: string;
  item: string;
  rows?: number;
}

export type Ease =
  | 'linear'
  | 'quadIn'
  | 'quadOut'
  | 'quadInOut'
  | 'cubicIn'
  | 'cubicOut'
  | 'cubicInOut'
  | 'quartIn'
  | 'quartOut'
  | 'quartInOut'
  | 'sineIn'
  | 'sineOut'
  | 'sineInOut'
  | 'backIn'
  | 'backOut'
  | 'elasticOut'
  | 'bounceOut';

/** One movement on a transition's line of time. */
export interface TrackDef {
  /** Element id; empty for the component itself. */
  el: string;
  what: 'move' | 'shift' | 'scale' | 'alpha' | 'angle' | 'color' | 'show' | 'hide' | 'sound' | 'size' | 'play';
  /** Seconds from the transition's start. */
  at?: number;
  /** Absent: the end value is set at once. */
  time?: number;
  from?: number[];
  to?: number[];
  ease?: Ease;
  /** More turns after the first; -1 for ever. */
  repeat?: number;
  yoyo?: boolean;
  /** Sound or inner transition to start. */
  value?: string;
}

export interface TransitionDef {
  tracks: TrackDef[];
  /** Starts by itself when the object is shown. */
  auto?: boolean;
  repeat?: number;
}

/** One language's texts: key → text. */
export type StringFile = Record<string, string>;
