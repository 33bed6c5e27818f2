import type { TextStyleDef } from '../src/uikit/PackageFile';
import { lit } from './pen';

/**
 * The look of the game: a warm garden at night's edge. Every colour, radius, text style and skin stands here; packages
 * name them and never write a colour themselves.
 */
export const color = {
  white: 0xffffff,
  black: 0x000000,
  /** Text on cream. */
  ink: 0x5a3014,
  inkSoft: 0x7f5128,
  inkFaint: 0x94703f,
  /** Outlines of white text, by what lies behind it. */
  outline: 0x3a2a20,
  outlineBrown: 0x7a3f10,
  outlineGreen: 0x1f5c14,
  outlineBlue: 0x1d4a80,
  outlineRed: 0x7c1c18,
  outlineGrey: 0x55504b,
  outlinePurple: 0x4a2a7a,
  cream: 0xfdecc0,
  creamLight: 0xfff7e0,
  creamDark: 0xf3d9a2,
  tan: 0xe0b268,
  brown: 0x7a4a1e,
  brownDark: 0x55310f,
  night: 0x2b2440,
  lawn: 0x5aa94a,
  /** Words that say yes, no, or look here, on cream. */
  good: 0x2f8a1f,
  bad: 0xd8362b,
  hint: 0xd0600a,
  link: 0x2f74c9,
  /** The same on dark tips. */
  goodLight: 0xaeff91,
  badLight: 0xff8a7a,
  hintLight: 0xffd35c,
  gold: 0xffc93c,
  /** Qualities 0 to 4: none, green, blue, purple, yellow. */
  quality0: 0xb9b2a4,
  quality1: 0x6cc24a,
  quality2: 0x4c9be8,
  quality3: 0xa86be0,
  quality4: 0xf5a623,
} as const;
export type ColorName = keyof typeof color;

/** Small Chinese letters would run together in a thick outline. */
const white = (size: number, outline: number, width = size > 22 ? 3 : 2): TextStyleDef => ({
  size,
  color: color.white,
  align: 'center',
  valign: 'middle',
  outline: { color: outline, width },
});
const inked = (size: number, tint: number = color.ink): TextStyleDef => ({ size, color: tint, valign: 'middle' });

/** Text styles by name. White ones have an outline that fits what lies behind them. */
export const text = {
  /** The name of a window, on its orange band. */
  title: white(40, color.outlineBrown, 4),
  heading: { ...inked(32), align: 'center' },
  body: inked(26),
  note: inked(24, color.inkSoft),
  faint: inked(24, color.inkFaint),
  good: inked(26, color.good),
  bad: inked(26, color.bad),
  hint: inked(26, color.hint),
  link: inked(24, color.link),
  /** On pictures, the lawn and dark tips. */
  light: white(26, color.outline),
  lightSmall: white(22, color.outline),
  /** The small print, on a dark ground. */
  fine: { ...inked(20, color.white), align: 'center' },
  lightBig: white(36, color.outline, 4),
  gold: { ...white(30, color.outlineBrown), color: color.hintLight },
  huge: { ...white(64, color.brownDark, 6), color: color.hintLight },
  /** The count in the lower right corner of a slot. */
  count: { ...white(24, color.outline), align: 'right' },
  level: white(22, color.outline),
  /** On progress bars. */
  bar: white(22, color.outline, 3),
  /** On buttons, by their colour. */
  buttonOrange: white(34, color.outlineBrown),
  buttonGreen: white(34, color.outlineGreen),
  buttonBlue: white(34, color.outlineBlue),
  buttonRed: white(34, color.outlineRed),
  buttonGrey: white(34, color.outlineGrey),
  buttonPurple: white(34, color.outlinePurple),
  /** The same on small buttons. */
  miniOrange: white(28, color.outlineBrown),
  miniGreen: white(28, color.outlineGreen),
  miniBlue: white(28, color.outlineBlue),
  miniRed: white(28, color.outlineRed),
  miniGrey: white(28, color.outlineGrey),
  miniPurple: white(28, color.outlinePurple),
  tab: inked(28, color.inkSoft),
  tabOn: white(30, color.outlineBrown),
  /** Under an entry of the home screen. */
  entry: white(20, color.outline),
  redDot: white(18, color.outlineRed, 2),
  input: inked(26),
  prompt: inked(26, color.inkFaint),
} satisfies Record<string, TextStyleDef>;
export type TextName = keyof typeof text;

/** Corner radii in the design's pixels. */
export const radius = { window: 26, board: 18, row: 14, slot: 14, button: 22, mini: 16, bar: 12 } as const;

/**
 * A rounded plate, the one shape that all skins are made of. It is baked to a nine-slice picture "skin/<name>" just large
 * enough for its corners; anything larger stretches.
 */
export interface Plate {
  radius: number;
  fill: number;

  edge?: { color: number; width: number };
  /** The thick lower edge that makes a plate stand out; `color` may differ from the side edge. */
  base?: { color: number; height: number };
  /** The light strip under the upper edge. */
  rim?: { color: number; height: number };
  /** A thin line inside. */
  line?: { color: number; width: number; inset: number };
  /** A soft darker band along the upper inner edge: the plate looks sunk in. */
  sunk?: number;
  /** Of the fill. */
  opacity?: number;
  /** Only these corners are round: top left, top right, bottom right, bottom left. */
  corners?: [boolean, boolean, boolean, boolean];
}

const edge = (tint: number, width = 3) => ({ color: tint, width });

/** A button that stands up from its base. */
function button(fill: number, rim: number, base: number, r: number): Plate {
  const [height, shine] = r > 16 ? [7, 16] : [4, 10];
  return { radius: r, fill, edge: edge(base), rim: { color: rim, height: shine }, base: { color: base, height } };
}

const shades = {
  Orange: [0xffb42e, 0xffdc7c, 0xb8640e],
  Green: [0x64c83c, 0xa4e67e, 0x2b7a1b],
  Blue: [0x57aef5, 0xa5d7ff, 0x2467ac],
  Red: [0xf2695a, 0xffa99c, 0xa32c22],
  Purple: [0xb07af0, 0xd9bcff, 0x6b3bb0],
  Grey: [0xbdb6ab, 0xdfdad0, 0x7d766c],
} as const;
export type ButtonKind = keyof typeof shades;

type ButtonSkins = Record<`${'button' | 'mini'}${ButtonKind}`, Plate>;
function buttons(): ButtonSkins {
  const all: Record<string, Plate> = {};
  for (const [kind, [fill, rim, base]] of Object.entries(shades)) {
    all[`button${kind}`] = button(fill, rim, base, radius.button);
    all[`mini${kind}`] = button(fill, rim, base, radius.mini);
  }
  return all as ButtonSkins;
}

const band = (fill: number, side: number): Plate => ({
  radius: 16,
  fill,
  edge: edge(side, 4),
  base: { color: side, height: 4 },
  line: { color: lit(fill), width: 2, inset: 0 },
});
const sky = (fill: number): Plate => ({ radius: 22, fill, edge: edge(color.brownDark, 5) });
const bar = (fill: number, rim: number): Plate => ({ radius: 9, fill, rim: { color: rim, height: 6 } });
const slot = (fill: number, side: number, shine: number): Plate => ({
  radius: radius.slot,
  fill,
  edge: edge(side, 4),
  line: { color: shine, width: 2, inset: 0 },
});
const plain = (r: number): Plate => ({ radius: r, fill: color.white });

export const skins = {
  ...buttons(),
  /** Windows. */
  panel: {
    radius: radius.window,
    fill: color.cream,
    edge: edge(color.brown, 6),
    base: { color: color.brown, height: 5 },
    line: { color: color.tan, width: 3, inset: 7 },
  },
  /** A window without the inner line: small popups. */
  panelPlain: {
    radius: radius.board,
    fill: color.cream,
    edge: edge(color.brown, 5),
    base: { color: color.brown, height: 4 },
  },
  /** The same for light texts. */
  panelNight: {
    radius: radius.board,
    fill: 0x4a3660,
    edge: edge(color.brownDark, 5),
    line: { color: 0x7a62a0, width: 3, inset: 0 },
  },
  /** Whole-screen sheet with a wooden frame. */
  wood: {
    radius: radius.window,
    fill: 0xb97a3c,
    edge: edge(color.brownDark, 5),
    base: { color: color.brownDark, height: 6 },
    line: { color: 0xd69a58, width: 3, inset: 2 },
  },
  /** A field on a window that holds lists and slots. */
  board: { radius: radius.board, fill: color.creamDark, edge: edge(color.tan), sunk: 0xdcb977 },
  boardLight: { radius: radius.board, fill: color.creamLight, edge: edge(color.tan) },
  boardBlue: { radius: radius.board, fill: 0xcfe4fb, edge: edge(0x88b3e0) },
  boardGreen: { radius: radius.board, fill: 0xdcf0c0, edge: edge(0x97c46a) },
  /** A framed piece of garden. */
  lawn: {
    radius: radius.board,
    fill: 0x7cc653,
    edge: edge(color.brownDark, 4),
    line: { color: 0xc98a4a, width: 7, inset: 0 },
  },
  /** Rows of lists. */
  row: { radius: radius.row, fill: color.creamLight, edge: edge(color.tan), base: { color: color.tan, height: 3 } },
  rowOn: { radius: radius.row, fill: 0xffe9a0, edge: edge(0xf09a24, 4), base: { color: 0xd27a10, height: 3 } },
  rowMine: { radius: radius.row, fill: 0xdff3bd, edge: edge(0x7fb94d), base: { color: 0x7fb94d, height: 3 } },
  rowGrey: { radius: radius.row, fill: 0xe5dccb, edge: edge(0xbcae96), base: { color: 0xbcae96, height: 3 } },
  /** Bands behind headings. */
  bandOrange: band(0xf39a3b, 0xb8621c),
  bandGreen: band(0x77c04b, 0x3d7d25),
  bandBlue: band(0x6fb0ec, 0x356fae),
  bandRed: band(0xe8705f, 0xa33a2d),
  bandPurple: band(0xa98be6, 0x6a49ad),
  bandNight: band(0x6a5a80, 0x3a2f50),
  bandGold: band(0xffc62e, 0xa8690a),
  bandSilver: band(0xb9c6dc, 0x5f6f8f),
  bandBronze: band(0xd98f55, 0x84481e),
  /** One of several pages, while another one is chosen. */
  choice: button(0xcf9f62, 0xe8c58e, 0x845426, radius.button),
  /** Behind a `Scenery`. */
  skyDay: sky(0x62bdf5),
  skyGold: sky(0xffb43c),
  skyRose: sky(0xf58ab0),
  skyDusk: sky(0x6a4aa8),
  skyNight: sky(0x33286a),
  /** A quiet label in a window. */
  label: { radius: 12, fill: 0xeccb8e },
  labelDark: { radius: 12, fill: color.brown, opacity: 0.72 },
  caption: { radius: 12, fill: color.brownDark },
  /** Slots. */
  slot: slot(0xa9cbf3, 0x5a7fba, 0xc4dcf8),
  slotEmpty: { radius: radius.slot, fill: 0xe9cf9d, edge: edge(0xcfa865), sunk: 0xd5b37a },
  slotOn: { radius: radius.slot + 3, fill: color.gold, opacity: 0, edge: edge(0xffd52e, 6) },
  /** Tabs on top of a window, and the large ones of the home menu. */
  tab: {
    radius: 16,
    fill: 0xe3bd7c,
    edge: edge(0xb0803f),
    corners: [true, true, false, false],
  },
  tabOn: {
    radius: 16,
    fill: 0xf8a53a,
    edge: edge(0xb8621c),
    rim: { color: 0xffcd7a, height: 8 },
    corners: [true, true, false, false],
  },
  menu: { radius: 4, fill: 0x8a5a2b, edge: edge(0x5d3914), line: { color: 0xa87340, width: 3, inset: 0 } },
  menuOn: { radius: 4, fill: 0xf3a73c, edge: edge(0xa8600f), line: { color: 0xffd07a, width: 3, inset: 0 } },
  /** Progress bars: the trough and what fills it. */
  trough: { radius: radius.bar, fill: 0x6a4a30, edge: edge(0x4b301a), sunk: 0x573a22 },
  barGreen: bar(0x6fd03f, 0xb5f08c),
  barOrange: bar(0xffab2d, 0xffd988),
  barBlue: bar(0x4fb2f7, 0xa9dcff),
  barRed: bar(0xf0574a, 0xff9d92),
  barPurple: bar(0xaf74f2, 0xdcbfff),
  /** Where the player writes. */
  input: { radius: 14, fill: color.white, edge: edge(0xcf9f58, 4), sunk: 0xeee3cf },
  /** Tips, floating texts and speech. */
  tip: { radius: 16, fill: 0x3b2a1c, opacity: 0.92 },
  tipLight: { radius: 18, fill: color.creamLight, edge: edge(color.brown, 4) },
  bubble: { radius: 22, fill: color.white, edge: edge(0x8a6a4a, 4) },
  /** The currency bar on top of the screen. */
  purse: { radius: 20, fill: 0x3b2a1c, opacity: 0.8 },
  /** Behind an icon at the screen's edge. */
  entry: {
    radius: 24,
    fill: color.creamLight,
    edge: edge(color.brown, 4),
    base: { color: color.brown, height: 4 },
    line: { color: color.creamDark, width: 3, inset: 0 },
  },
  /** White shapes to be tinted. */
  white: plain(0),
  white8: plain(8),
  white16: plain(16),
  white28: plain(28),
} satisfies Record<string, Plate>;
export type SkinName = keyof typeof skins;

/** The nine-slice border of a skin in the design's pixels: left, top, right, bottom. */
export const skinBorder = (name: SkinName): Border => borderOf(skins[name]);

type Border = [left: number, top: number, right: number, bottom: number];

export function borderOf(plate: Plate): Border {
  const side = Math.max(plate.radius, 2) + (plate.edge?.width ?? 0) + (plate.line ? plate.line.inset : 0);
  const top = Math.max(side, (plate.rim?.height ?? 0) + 6);
  return [side, top, side, side + (plate.base?.height ?? 0)];
}

/** Signs of the whole game, in their own colours: "sign/<name>" in packages. `common.ts` tells what each is made of. */
export const signs = [
  'close',
  'back',
  'next',
  'help',
  'plus',
  'minus',
  'max',
  'min',
  'refresh',
  'check',
  'checkOn',
  'radio',
  'tick',
  'cross',
  'redDot',
  'lock',
  'arrowUp',
  'arrowDown',
  'arrowNext',
  'drop',
  'clock',
  'sound',
  'music',
  'advert',
  'finger',
  'chest',
  'chestOpen',
  'gift',
  'heart',
  'star',
  'sword',
  'shield',
  'trophy',
  'crown',
  'flag',
  'info',
  'search',
  'edit',
  'copy',
  'bell',
  'gear',
  'mail',
  'friends',
  'person',
  'chat',
  'calendar',
  'key',
  'coin',
  'gem',
  'energy',
  'exp',
] as const;
export type SignName = (typeof signs)[number];
