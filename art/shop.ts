/*
 * Builds the pictures of chests, heaps of goods, offer cards and pass tickets, and merges them
 * into one table by path. Small builders return a `Picture`, `numbered` turns a list of them into
 * paths that end in a number, and the table spreads the results. The position in a list therefore
 * decides which path a picture gets. Pictures made by `picture` are spread first and given their
 * own `size` after, because the later key wins.
 */
import { range } from '../config/row';
import { hex } from './pen';
import { badge, layer, type Layer, type Picture, picture, type Pictures, thing } from './Picture';

/**
 * The index plus `from` becomes the end of the path: three pictures with `from` 1 end in 1, 2 and
 * 3. Putting a picture in the middle of a list renames all that follow it, so new ones belong at
 * the end unless the paths are meant to move.
 */
const numbered = (name: string, pictures: readonly Picture[], from = 0): Pictures =>
  Object.fromEntries(pictures.map((of, at) => [`${name}${at + from}`, of]));

/** By a box's colour: wooden, green, blue, purple, golden. */
const BOXES = [
  layer('own:chest'),
  ...[1, 2, 3].map((at) => layer(`own:box${at}`)),
  layer('own:chest', { hue: 15, light: 1.3 }),
];
/**
 * A colour is an index into BOXES, from 0 for the wooden chest to 4 for the golden one; any other
 * number falls back to the wooden chest. The number in a path need not be the colour:
 * `ShopTreasureBox/XiangZi0` shows colour 1.
 */
const chest = (colour: number, size: number): Picture => ({
  ...picture(BOXES[colour] ?? 'own:chest'),
  size: [size, size],
});
/** The colours by the type of the reveal: the shop's three, the passes' three, and that of a won battle. */
const REVEALED = [1, 2, 3, 1, 2, 3, 4];

/**
 * A radius of half the side makes a disc, as for the plates of 110 with radius 55.
 */
const plate = (w: number, h: number, fill: number, edge: number, radius = 16): Picture => ({
  size: [w, h],
  plate: { radius, fill, edge: { color: edge, width: 4 } },
  layers: [],
});
const cell = (fill: number, edge: number): Picture => plate(150, 150, fill, edge);

/**
 * Each row holds the fill, the edge and the sign of one perk. Three sets of pictures are made from
 * it, all numbered from 1, so one row supplies the card, the disc and the icon of the same number.
 */
const PERKS = [
  [0xcfe4fb, 0x4a7fc4, 'stopwatch'],
  [0xffd8c8, 0xd0482c, 'crossed-swords'],
  [0xdcf0c0, 0x58a53a, 'high-voltage'],
] as const;

type Place = readonly [x: number, y: number, size: number];
// From the back to the front.
const PILE: readonly Place[] = [
  [0.5, 0.34, 0.46],
  [0.3, 0.62, 0.5],
  [0.7, 0.64, 0.5],
];
/**
 * The large piece in the middle of the front comes last, so it overlaps its neighbours.
 */
const MOUND: readonly Place[] = [
  [0.36, 0.36, 0.4],
  [0.64, 0.34, 0.4],
  [0.2, 0.66, 0.38],
  [0.8, 0.66, 0.38],
  [0.5, 0.66, 0.46],
];
/**
 * The pieces keep to the sides and the top, which leaves the lower middle free for the basket or
 * the open chest behind them.
 */
const SPILT: readonly Place[] = [
  [0.16, 0.8, 0.3],
  [0.84, 0.8, 0.3],
  [0.34, 0.3, 0.3],
  [0.64, 0.26, 0.36],
];

/** More and more of a thing, from what an advert brings up to a whole chest. */
function heaps(sign: string): Picture[] {
  // What is passed as `behind` is laid down first, so the pieces lie on top of it although the
  // argument comes second.
  const of = (places: readonly Place[], ...behind: Layer[]): Picture => ({
    ...picture(...behind, ...places.map(([x, y, size]) => layer(sign, { x, y, size }))),
    size: [166, 166],
  });
  // The order gives the numbers 0 to 6 for gems and coins alike. Heaps 1 to 4 show one, two, three
  // and five pieces; the last two show four and a container.
  return [
    of([[0.66, 0.66, 0.52]], layer('wrapped-gift', { x: 0.42, y: 0.46, size: 0.72 })),
    of([[0.5, 0.52, 0.62]]),
    of(PILE.slice(1)),
    of(PILE),
    of(MOUND),
    of(SPILT, layer('basket', { y: 0.56, size: 0.84 })),
    of(SPILT, layer('own:chestOpen', { size: 0.92 })),
  ];
}

/**
 * The turn has no centre of its own and goes around 0,0. Draw the path from there and wrap the
 * result in a group that moves it into place, as the card does with (120, 140). Sixteen spokes
 * stand 22.5 degrees apart.
 */
const spokes = (count: number, path: string): string =>
  Array.from({ length: count }, (_, at) => `<path d="${path}" transform="rotate(${(at * 360) / count})"/>`).join('');

/** A card with light that streams from its left, where something may stand. */
const card = (w: number, h: number, fill: number, edge: number, ...layers: Layer[]): Picture => ({
  size: [w, h],
  layers,
  ground:
    `<clipPath id="c"><rect x="5" y="5" width="${w - 10}" height="${h - 14}" rx="22"/></clipPath>` +
    `<rect width="${w}" height="${h}" rx="26" fill="${hex(edge)}"/>` +
    `<g clip-path="url(#c)"><rect width="${w}" height="${h}" fill="${hex(fill)}"/>` +
    `<g transform="translate(120 140)" fill="#fff" fill-opacity=".3">${spokes(16, 'M0 0L-70-760H70z')}</g></g>`,
});

const SALE = 'loader/icon/shop_gift/';
/**
 * Chapter 1 owns the picture of the card's front, and `slice(1)` lists the remaining chapters as
 * further paths to it.
 */
const CHAPTERS = range(1, 10);
const GIFT = badge('wrapped-gift');
/**
 * On this size the sign of `standing` falls at x 0.14 * 780 = 109 and y 0.38 * 374 = 142, close to
 * the point (120, 140) from which the card's light streams. Another size would part the two, since
 * the light stays put while the layers move in shares.
 */
const sale = (fill: number, edge: number, ...layers: Layer[]): Picture => card(780, 374, fill, edge, ...layers);
/** What stands on the card of an offer that has no picture of its own. */
const standing = (sign: string): Layer[] => [
  layer(sign, { x: 0.14, y: 0.38, size: 0.48 }),
  layer('wrapped-gift', { x: 0.21, y: 0.54, size: 0.24 }),
];
/**
 * In the order of the chapters: the first sign becomes `chapter1`.
 */
const CHAPTER_SIGNS = ['cottage', 'oak', 'apple', 'cherry', 'pumpkin', 'fir', 'palm', 'cactus', 'island', 'stall'];

/** The cards of the shop's second tab, and what stands on them. */
const salePictures: Pictures = {
  ...numbered(
    `${SALE}chapter`,
    CHAPTER_SIGNS.map((sign) => thing(200, `own:${sign}`, GIFT)),
    1,
  ),
  [`${SALE}chapter1_front`]: {
    ...sale(0xa8d0f5, 0x4a7fc4),
    also: CHAPTERS.slice(1).map((at) => `${SALE}chapter${at}_front`),
  },
  [`${SALE}growpack1`]: {
    ...sale(0xc4e89a, 0x58a53a, ...standing('own:TouDanShou')),
    also: [2, 3, 4].map((at) => `${SALE}growpack${at}`),
  },
  [`${SALE}barriericon_6`]: thing(200, 'own:YingTaoZhaDan', GIFT),
  [`${SALE}barrierbg_1`]: sale(0xffd98a, 0xd98a1c),
  [`${SALE}adfreebg`]: thing(200, layer('own:advert', { size: 0.86 }), badge('cross-mark')),
  [`${SALE}barrierbg_5`]: sale(0xffc4ae, 0xd0482c),
  [`${SALE}gene_gift`]: sale(0x9fe6d0, 0x2f9a80, ...standing('dna')),
  [`${SALE}gene_offer`]: sale(0xd5b8f5, 0x8a55c8),
};

/** The pictures of the shop, the offers and the passes. */
export const shopPictures: Pictures = {
  ...numbered(
    'RewardGetBox/BaoXiang',
    REVEALED.map((colour) => chest(colour, 320)),
  ),
  ...numbered(
    'TrafficPermitBox/XiangZi',
    BOXES.map((_, colour) => chest(colour, 240)),
  ),
  ...numbered(
    'ShopTreasureBox/XiangZi',
    [1, 2, 3].map((colour) => chest(colour, 240)),
  ),
  ...numbered('ShopTreasureBox/Di', [cell(0xdcf0c0, 0x58a53a), cell(0xcfe4fb, 0x4a7fc4), cell(0xe4d0fa, 0x8a55c8)]),
  ...numbered('Shop/ZuanShi', heaps('gem-stone')),
  ...numbered('Shop/JinBi', heaps('coin')),
  'Shop/LiBaoDiKuang1': cell(0xffe0b0, 0xe0902c),
  'Shop/LiBaoDiKuang2': cell(0xcfe8ff, 0x5a9ad8),
  'Shop/PassCard': card(780, 250, 0xffc94a, 0xa8600f),
  ...salePictures,
  'AssessScore/XingXing1': picture('star'),
  'AssessScore/XingXing2': picture(layer('star', { sat: 0, light: 0.85, alpha: 0.7 })),
  // The lines of a pass: the free one, and the two that are bought.
  ...numbered('Pass/ItemCellBg', [cell(0xdcf0c0, 0x7fb94d), cell(0xffd98a, 0xd98a1c), cell(0xe4c4ff, 0x8a55c8)]),
  'Pass/GoldTicket': picture(layer('admission-tickets', { hue: 45, turn: -12 }), layer('crown', { size: 0.6 })),
  'Pass/LevelUp': { ...picture(layer('star', { size: 0.9 }), badge('own:arrowUp')), size: [170, 170] },
  'SevenDaysPack/BaoXiang': { ...picture('own:chest'), size: [200, 200] },
  'SevenDaysPack/BaoXiangKai': { ...picture('own:chestOpen'), size: [200, 200] },
  // What the supply card does in battles.
  ...numbered(
    'SevenDayHero/bg',
    PERKS.map(([fill, edge]) => plate(200, 250, fill, edge)),
    1,
  ),
  ...numbered(
    'SevenDayHero/bgi',
    PERKS.map(([, edge]) => plate(110, 110, 0xffffff, edge, 55)),
    1,
  ),
  ...numbered(
    'SevenDayHero/icon',
    PERKS.map(([, , sign]) => picture(sign)),
    1,
  ),
  'Offer/Helix': { ...picture(layer('dna', { turn: -20 })), size: [180, 180] },
  'Offer/Seal': {
    size: [150, 150],
    layers: [],
    ground:
      `<g transform="translate(75 75)"><g fill="#e8483a" stroke="#7c1c18" stroke-width="5" stroke-linejoin="round">` +
      `${spokes(14, 'M-15-56L0-71L15-56z')}</g><circle r="58" fill="#e8483a"/>` +
      '<circle r="53" fill="none" stroke="#ffd9a0" stroke-width="3" stroke-dasharray="3 7" stroke-linecap="round"/></g>',
  },
  'Offer/Rays': {
    size: [620, 332],
    layers: [],
    ground:
      '<radialGradient id="l" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="330"><stop stop-color="#fff" stop-opacity=".9"/>' +
      '<stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>' +
      `<g transform="translate(310 166)" fill="url(#l)">${spokes(14, 'M0 0L-44-380H44z')}<circle r="120" fill-opacity=".6"/></g>`,
  },
};
