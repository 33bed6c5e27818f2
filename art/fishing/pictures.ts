/*
 * Makes the pictures for fishing: icons for the items, and named pictures for the scene, its
 * buttons and the island map. Both tables are built partly from the lists of species, tools, skins
 * and baits, so a position in a list becomes part of an item number or picture name. Adding an
 * entry in the middle of such a list therefore shifts every one after it. Fish, tools and skins
 * count from 1, while baits and grades count from 0.
 */
import {
  baitItem,
  BAITS,
  fishItem,
  GRADES,
  skinItem,
  SKINS,
  SPECIES,
  Tool,
  toolItem,
  TOOLS,
} from '../../config/item/species';
import { badge, type Layer, layer, type Picture, picture, type Pictures, placed, sized } from '../Picture';
import { hex } from '../scenes/land';
import { speciesPicture } from './species';
import { type Look, LOOKS } from './tackle';

/** The sizes that the angler's skeleton counts on. */
export const ROD = 300;
/**
 * Used for both the drawn path and the picture's height in `worn`, so the thread always fills its
 * picture.
 */
export const LINE = 400;

/**
 * The hook has one picture whatever the skin; for other tools, skin 0 is the plain one.
 * `Fish/Auto` spells out a name of this pattern by hand, so a change here must be made there too.
 */
const toolSign = (tool: Tool, skin: number): string => (tool === Tool.Hook ? 'hook' : `own:tackle${tool}-${skin}`);
/**
 * The lowest grade is 0 and gets no stars. Grade 3 puts them at x 0.15, 0.35 and 0.55; a sixth
 * would land at 1.15, off the icon.
 */
const stars = (count: number): Layer[] =>
  Array.from({ length: count }, (_, at) => layer('star', { x: 0.15 + at * 0.2, y: 0.14, size: 0.26 }));

/** By item. */
export const fishingItems: [number, Picture][] = [
  ...SPECIES.map(({ key }, at): [number, Picture] => [fishItem(at + 1), speciesPicture(key)]),
  ...TOOLS.flatMap((_tool, at) =>
    GRADES.map((_, grade): [number, Picture] => [
      toolItem(at + 1, grade),
      picture(toolSign(at + 1, 0), ...stars(grade)),
    ]),
  ),
  ...SKINS.map(({ tool }, at): [number, Picture] => [
    skinItem(at + 1),
    picture(toolSign(tool, at + 1), layer('sparkles', { x: 0.2, y: 0.2, size: 0.36 })),
  ]),
  ...BAITS.map(({ icon }, at): [number, Picture] => [baitItem(at), picture(icon, badge('hook', { size: 0.4 }))]),
];

/**
 * Returns a name and picture as a pair, ready for `Object.fromEntries`. Whatever is neither rod
 * nor float is drawn as a line, so such a look needs two colours.
 */
function worn({ tool, skin, colors }: Look): [string, Picture] {
  // `edge` has to come after the spread, or a value from `sized` could replace it.
  if (tool === Tool.Rod) return [`fish/gan${skin}`, { ...sized(picture(`own:rod${skin}`), ROD), edge: false }];
  if (tool === Tool.Float) return [`fish/gou${skin}`, sized(picture(toolSign(tool, skin)), 54)];
  // Centred at x 4 with a width of 4, the stroke covers 2 to 6 and leaves 2 free on each side of
  // the 8 wide picture.
  const thread = (colour: number, more = ''): string =>
    `<path d="M4 0v${LINE}" stroke="${hex(colour)}" stroke-width="4" ${more}/>`;
  // The second colour lies over the first in dashes of 14 with gaps of 14, so the two alternate
  // down the thread like a twisted cord.
  const ground = thread(colors[0]) + thread(colors[1], 'stroke-dasharray="14"');
  // The thread is all in `ground`, so there are no layers to place.
  return [`fish/yuxian${skin}`, { layers: [], ground, size: [8, LINE] }];
}

/** A piece of land in its water, with what grows and lives there. */
const island = (water: number, land: number, ...layers: Layer[]): Picture => ({
  ground:
    `<ellipse cx="170" cy="190" rx="166" ry="64" fill="${hex(water)}" stroke="#fff" stroke-opacity=".7" stroke-width="5"/>` +
    `<path d="M52 190q20-70 118-70t118 70q-118 46-236 0z" fill="${hex(land)}" stroke="#3a2418" stroke-width="4" stroke-linejoin="round"/>`,
  layers,
  size: [340, 260],
});

/**
 * The generated entries come first, so a name written out below would win over the same name from
 * a list. Species are numbered from 1 in list order, matching `fishItem` above. On the map, each
 * island's water reaches from x 4 to 336 and down to y 254, which leaves room for its outline
 * inside 340 × 260.
 */
export const fishingPictures: Pictures = {
  ...Object.fromEntries(SPECIES.map(({ key }, i) => [`fish/species${i + 1}`, sized(speciesPicture(key), 260)])),
  ...Object.fromEntries(LOOKS.map(worn)),
  'fish/gou': sized(picture('own:brokenHook'), 54),
  'fish/angler': sized(picture('own:angler', layer('own:smile', { x: 0.55, y: 0.68, size: 0.42 })), 250),
  'fish/hand': sized(picture('own:hand'), 40),
  'fish/boat': sized(picture(layer('own:boat', { size: 2.5 })), 380, 152),
  'fish/alert': sized(picture('red-exclamation-mark'), 90),
  'fish/wave': sized(picture('own:wave'), 110),
  'fish/shadow': { ...sized(picture('own:fishShadow'), 120), edge: false },

  'Fish/Card': picture(
    layer('identification-card', { hue: 190, turn: -8 }),
    badge('own:fish-goldfish', { size: 0.56 }),
  ),
  'Fish/Bread': picture('bread', badge('own:advert')),
  'Fish/Pass': picture(layer('admission-tickets', { hue: 200, turn: -12 }), badge('own:fish-clown', { size: 0.56 })),
  'Fish/Rank': picture('trophy', badge('own:fish-tang', { size: 0.5 })),
  'Fish/Handbook': picture('blue-book', layer('own:fish-butterfly', { y: 0.44, size: 0.56 })),
  'Fish/Shop': picture('shopping-bags', badge('worm')),
  'Fish/Map': picture('own:signpost'),
  'Fish/Auto': picture('gear', badge('own:tackle4-0', { size: 0.54 })),
  'Fish/Attr': picture('bar-chart'),
  'Fish/List': picture('clipboard', badge('own:fish-perch', { size: 0.56 })),
  'Fish/Box': sized(picture('own:tank', layer('own:fish-goldfish', { y: 0.6, size: 0.5 })), 150),

  'FishMap/Route': {
    size: [220, 200],
    layers: [],
    ground:
      '<path d="M10 10Q20 170 210 186" fill="none" stroke="#fff6de" stroke-width="10" stroke-linecap="round" stroke-dasharray="1 24"/>',
  },
  'FishMap/Map1': island(
    0x6fc4ea,
    0x86c860,
    placed('deciduous-tree', 0.42, 0.36, 0.62),
    placed('mushroom', 0.66, 0.58, 0.2),
    placed('lotus', 0.82, 0.78, 0.26),
    placed('duck', 0.2, 0.78, 0.24),
  ),
  'FishMap/Map2': island(
    0x5ad0d0,
    0xf0d9a0,
    placed('palm-tree', 0.42, 0.36, 0.64),
    placed('crab', 0.64, 0.64, 0.2),
    placed('coral', 0.86, 0.72, 0.28),
    placed('spiral-shell', 0.28, 0.68, 0.14),
  ),
  'FishMap/Map3': island(
    0x3f4fb0,
    0x7a6ab8,
    placed('crescent-moon', 0.74, 0.2, 0.32),
    placed('gem-stone', 0.44, 0.5, 0.38),
    placed('sparkles', 0.26, 0.28, 0.24),
    placed('jellyfish', 0.82, 0.76, 0.28),
  ),
  'FishMap/Map4': island(
    0x2f6a94,
    0xe6f2fa,
    placed('snow-capped-mountain', 0.46, 0.42, 0.6),
    placed('penguin', 0.24, 0.64, 0.22),
    placed('spouting-whale', 0.8, 0.72, 0.38),
  ),
};
