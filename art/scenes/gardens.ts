import { type Layer, layer, type Picture, type Pictures } from '../Picture';
import { cloud, fade, fence, flowers, hedge, hex, hills, patches, tufts } from './land';

interface Garden {
  sky: readonly [top: number, bottom: number];
  hills: readonly [far: number, near: number];
  ground: readonly [plain: number, shade: number, tuft: number];
  /** The two colours of the board's cells. */
  cells: readonly [light: number, dark: number];
  hedge: readonly [dark: number, light: number];
  fence: readonly [plank: number, shade: number];
  /** In the sky, on the hills, and beside the board. */
  light: string;
  trees: readonly [string, string];
  small: string;
  bloom: readonly number[];
}

const meadow: Garden = {
  sky: [0x8fd4f7, 0xe2f6ff],
  hills: [0x9ed67c, 0x7cc45e],
  ground: [0x7cc558, 0x6ab549, 0x5aa23c],
  cells: [0xa4dc74, 0x92cf62],
  hedge: [0x3f9340, 0x62b54c],
  fence: [0xfffaf0, 0xd9c7a8],
  light: 'sun-with-face',
  trees: ['deciduous-tree', 'evergreen-tree'],
  small: 'tulip',
  bloom: [0xffffff, 0xff9ac0, 0xffe27a],
};

/** The gardens of the main line, in the order in which the player comes through them. */
const GARDENS: readonly Garden[] = [
  meadow,
  {
    ...meadow,
    hills: [0xc4d678, 0xa8c458],
    ground: [0x9cbf56, 0x87ab46, 0x6f9438],
    cells: [0xc6dc7c, 0xb2cc68],
    small: 'carrot',
    trees: ['house-with-garden', 'deciduous-tree'],
    bloom: [0xffffff, 0xffb04a],
  },
  {
    ...meadow,
    sky: [0xf7c48f, 0xfff0d6],
    hills: [0xe6b05a, 0xcf8f42],
    ground: [0xc9a04e, 0xb58a3e, 0x9a7230],
    cells: [0xe6c878, 0xd8b664],
    hedge: [0xb5652f, 0xd98a42],
    trees: ['own:maple', 'own:poplar'],
    small: 'jack-o-lantern',
    bloom: [0xff8f4a, 0xffd35c],
  },
  {
    ...meadow,
    sky: [0x23265e, 0x5a5fa8],
    hills: [0x3f5f8a, 0x35557a],
    ground: [0x3f7a6a, 0x356b5e, 0x2a584e],
    cells: [0x5c9c86, 0x508d78],
    hedge: [0x1f4a52, 0x2f6a66],
    fence: [0xcfd5ee, 0x8f97c0],
    light: 'full-moon-face',
    trees: ['evergreen-tree', 'deciduous-tree'],
    small: 'mushroom',
    bloom: [0xa8c4ff, 0xe6d0ff],
  },
  {
    ...meadow,
    sky: [0xb5dcf7, 0xf2faff],
    hills: [0xdcecf7, 0xc6dff0],
    ground: [0xd5e8f5, 0xbfd8ea, 0xa4c4dc],
    cells: [0xf2faff, 0xe0f0fa],
    hedge: [0x7fb0b5, 0xe9f6fb],
    light: 'sun-behind-cloud',
    trees: ['evergreen-tree', 'snowman'],
    small: 'snowflake',
    bloom: [0xffffff, 0xbfe4ff],
  },
  {
    ...meadow,
    sky: [0x6fd0f2, 0xd8f6ff],
    hills: [0x5ac4e6, 0x8fe0e8],
    ground: [0xf0d9a0, 0xe2c688, 0xcdae6c],
    cells: [0xfbeabc, 0xf2dca6],
    hedge: [0x4fa86a, 0x7ccc7a],
    trees: ['palm-tree', 'umbrella-on-ground'],
    small: 'spiral-shell',
    bloom: [0xff9a7a, 0xffffff],
  },
  {
    ...meadow,
    sky: [0xbfe6c8, 0xf0fbe6],
    hills: [0x8fc48a, 0x6fae70],
    ground: [0x86b86a, 0x75a85c, 0x5f924a],
    cells: [0xb0d890, 0xa0cb80],
    hedge: [0x3f8a4a, 0x7fc45a],
    trees: ['tanabata-tree', 'japanese-castle'],
    small: 'lotus',
    bloom: [0xffb5d0, 0xffffff],
  },
  {
    ...meadow,
    sky: [0xffcf8f, 0xfff2d0],
    hills: [0xe8b070, 0xd89858],
    ground: [0xe6bf7c, 0xd8ae68, 0xbf9450],
    cells: [0xf5dba0, 0xebcc8c],
    hedge: [0x9a8a3f, 0xbfae56],
    light: 'sun',
    trees: ['cactus', 'two-hump-camel'],
    small: 'rock',
    bloom: [0xff7a7a, 0xffe27a],
  },
  {
    ...meadow,
    sky: [0x9a8fd0, 0xe0d4f7],
    hills: [0x7a9a8a, 0x5f8a7a],
    ground: [0x6f9a70, 0x5f8a62, 0x4c7550],
    cells: [0x94bc8e, 0x84ad7e],
    hedge: [0x4a5f8a, 0x6f86b5],
    light: 'crescent-moon',
    trees: ['mushroom', 'evergreen-tree'],
    small: 'brown-mushroom',
    bloom: [0xd0a8ff, 0xff9ac0],
  },
  {
    ...meadow,
    sky: [0xffc4dc, 0xfff2f8],
    hills: [0xf2b5cf, 0xd8d08f],
    ground: [0xa8cf80, 0x98c070, 0x80aa5c],
    cells: [0xcdeaa0, 0xbfdf90],
    hedge: [0xe07aa8, 0xffb0d0],
    trees: ['cherry-blossom', 'shinto-shrine'],
    small: 'cherry-blossom',
    bloom: [0xffb0d0, 0xffffff],
  },
  {
    ...meadow,
    sky: [0x5f2f4a, 0xe0705a],
    hills: [0x7a3f42, 0x5a2f38],
    ground: [0x8a5f56, 0x7a5048, 0x64403a],
    cells: [0xb08474, 0xa07466],
    hedge: [0x5a2a34, 0x8a4440],
    fence: [0xe6c8a8, 0x9a7a62],
    light: 'comet',
    trees: ['volcano', 'rock'],
    small: 'fire',
    bloom: [0xff9a4a, 0xffd35c],
  },
  {
    ...meadow,
    sky: [0x1f1f4a, 0x6a4f9a],
    hills: [0x4a4080, 0x3f3570],
    ground: [0x5f6f9a, 0x52618a, 0x435078],
    cells: [0x8494bf, 0x7585b0],
    hedge: [0x3a2f6a, 0x5f4f9a],
    fence: [0xe0d4f7, 0x9a8ac0],
    light: 'ringed-planet',
    trees: ['castle', 'crystal-ball'],
    small: 'glowing-star',
    bloom: [0xd0c4ff, 0xffe27a],
  },
];

/** The arena's, lent from the gardens: by their place in the list above. */
const ARENAS = [0, 2, 4, 9, 11] as const;

const place = (of: string, x: number, y: number, size: number, more: Partial<Layer> = {}): Layer =>
  layer(of, { x, y, size, ...more });

/** How much sky there is above the hills, for tall screens. */
const SKY = 430;

/** The horizon: 900 × 860. Its lower edge is lost in the grass; what is above the screen does not matter. */
const horizon = (one: Garden, seed: number): Picture => ({
  size: [900, 430 + SKY],
  ground:
    fade('sky', 900, 330 + SKY, ...one.sky) +
    cloud(420, 120, 230, 0.8) +
    cloud(40, 250, 170, 0.7) +
    `<g transform="translate(0 ${SKY})">` +
    cloud(90, 60, 150) +
    cloud(610, 30, 190) +
    cloud(380, 110, 120, 0.7) +
    hills(900, 360, 230, 120, one.hills[0], seed) +
    hills(900, 400, 300, 90, one.hills[1], seed + 3) +
    // The grass and flowers of the field come through little by little.
    `<linearGradient id="near" gradientUnits="userSpaceOnUse" x1="0" y1="400" x2="0" y2="430"><stop stop-color="${hex(one.ground[0])}"/><stop offset="1" stop-color="${hex(one.ground[0])}" stop-opacity="0"/></linearGradient>` +
    `<path d="M0 340Q225 300 450 334T900 330V430H0z" fill="url(#near)"/>` +
    `<g transform="translate(0 262)">${fence(900, 0, 82, ...one.fence)}</g>` +
    `${tufts(900, 40, 46, one.ground[2], seed, 352)}${tufts(900, 16, 40, one.ground[2], seed + 5, 402)}</g>`,
  layers: [
    // Beside the buttons of a battle, not below them.
    place(one.light, 0.715, 0.56, 0.115),
    place(one.trees[0], 0.12, 0.75, 0.21),
    place(one.trees[1], 0.31, 0.78, 0.13),
    place(one.trees[0], 0.74, 0.77, 0.15, { flip: true }),
    place(one.trees[1], 0.93, 0.765, 0.18, { flip: true }),
  ],
});

/** The yard; below it there is lawn, which tall screens see, and who looks at the ruins. */
const YARD = 430;
const HOME = 960;

/** Between the fence and the lawn. */
const yard = (of: string, x: number, y: number, size: number): Layer =>
  place(of, x, (y * YARD) / HOME, (size * YARD) / Math.min(900, HOME));

/** Planks of the path, by their height and half their length: it grows wider towards us. */
const PLANKS = Object.entries({ 130: 40, 190: 47, 256: 56, 330: 65, 470: 86, 550: 100, 638: 112, 734: 126, 838: 144 });
const path =
  `<path d="M278 ${HOME}L330 660Q400 250 410 80h80q10 170 80 580L622 ${HOME}z" fill="#e8d2a0"/>` +
  `<path d="${PLANKS.map(([y, half]) => `M${450 - half} ${y}h${2 * half}`).join('')}" stroke="#cfb27a" stroke-width="7"/>`;

/** The player's end of the garden: a fence with a gate, the house behind it. 900 × 960. */
const home = (one: Garden, seed: number, lost: boolean): Picture => ({
  size: [900, HOME],
  ground:
    `<path d="M0 70q150-34 300-6t300-4 300 6V${HOME}H0z" fill="${hex(one.ground[1])}"/>` +
    path +
    fence(900, 26, 96, ...one.fence, lost) +
    tufts(900, HOME - 170, 100, one.ground[2], seed + 9, 150) +
    flowers(300, HOME - 210, one.bloom, 44, seed, 170) +
    `<g transform="translate(600 0)">${flowers(300, HOME - 210, one.bloom, 44, seed + 1, 170)}</g>`,
  layers: lost
    ? [
        yard('derelict-house', 0.5, 0.56, 0.78),
        yard('dashing-away', 0.68, 0.3, 0.3),
        yard('fire', 0.36, 0.66, 0.2),
        yard('collision', 0.2, 0.4, 0.26),
      ]
    : [
        yard('house-with-garden', 0.5, 0.54, 0.8),
        yard('potted-plant', 0.24, 0.5, 0.3),
        yard('potted-plant', 0.77, 0.5, 0.3),
        yard(one.small, 0.1, 0.66, 0.22),
        yard(one.small, 0.9, 0.66, 0.22),
      ],
});

/** A skin of the arena, small. */
const postcard = (one: Garden, seed: number): Picture => ({
  ground:
    fade('sky', 360, 130, ...one.sky) +
    cloud(30, 16, 80) +
    hills(360, 160, 110, 50, one.hills[0], seed) +
    hills(360, 220, 140, 36, one.hills[1], seed + 3) +
    `<rect y="160" width="360" height="60" fill="${hex(one.ground[0])}"/>${fence(360, 128, 46, ...one.fence)}`,
  layers: [
    place(one.light, 0.84, 0.2, 0.3),
    place(one.trees[0], 0.2, 0.46, 0.5),
    place(one.trees[1], 0.62, 0.5, 0.36),
    place(one.small, 0.5, 0.84, 0.26),
  ],
});

/** A column of the board in the picture of the field, which is drawn larger. */
const COLUMN = (116 * 900) / 1250;
/** Mown in the board's columns, so that one sees whom a zombie is heading for. */
const mown = `<path d="${[-5, -3, -1, 1, 3, 5].map((at) => `M${450 + at * COLUMN} 0h${COLUMN}v1800h${-COLUMN}z`).join('')}" fill="#fff" fill-opacity=".1"/>`;

/** Behind everything, for any shape of screen: 900 × 1800. */
const field = (one: Garden, seed: number): Picture => ({
  size: [900, 1800],
  ground:
    `<rect width="900" height="1800" fill="${hex(one.ground[0])}"/>` +
    mown +
    patches(900, 1800, one.ground[1], 34, seed) +
    tufts(900, 1800, 130, one.ground[2], seed) +
    flowers(900, 1800, one.bloom, 34, seed + 2),
  layers: [],
});

const side = (one: Garden, seed: number, flip: boolean): Picture => ({
  size: [70, 760],
  ground: `<g transform="${flip ? 'translate(70 0) scale(-1 1)' : ''}">${hedge(52, 760, ...one.hedge, seed)}${flowers(44, 740, one.bloom, 12, seed, 10)}</g>`,
  layers: [],
});

/** A square of the board; its lighter upper edge makes the squares readable under the plants. */
const cell = (colour: number): Picture => ({
  size: [116, 116],
  ground: `<rect width="116" height="116" fill="${hex(colour)}"/><path d="M0 0h116v5H0z" fill="#fff" fill-opacity=".16"/><path d="M0 111h116v5H0z" fill="#000" fill-opacity=".06"/>`,
  layers: [],
});

/** One sheet for each garden: only the one that is played in is in memory. */
export function gardenPictures(at: number): Pictures {
  const one = GARDENS[at] ?? meadow;
  const name = `garden${at + 1}`;
  const arena = ARENAS.indexOf(at as (typeof ARENAS)[number]) + 1;
  const also = (folder: string, part: string): string[] =>
    arena ? [`loader/scene/${folder}/arena${arena}_${part}`] : [];
  const named = (folder: string, part: string, of: Picture, theirs = folder): [string, Picture] => [
    `loader/scene/${folder}/${name}_${part}`,
    { ...of, also: also(theirs, part) },
  ];
  const small: Picture = { size: [84, 84], layers: [layer(one.small)] };
  const pictures = Object.fromEntries([
    named('adorn', 'up', horizon(one, at + 1), 'arena'),
    named('adorn', 'down', home(one, at + 1, false)),
    named('adorn', 'lost', home(one, at + 1, true)),
    named('adorn', 'left', side(one, at + 1, false)),
    named('adorn', 'right', side(one, at + 2, true)),
    named('adorn', 'small', small),
    named('cell', 'field', field(one, at + 1)),
    named('cell', 'light', cell(one.cells[0])),
    named('cell', 'dark', cell(one.cells[1])),
  ]);
  if (arena) pictures[`loader/scene/arena/${arena}`] = { ...postcard(one, at + 1), size: [360, 220] };
  return pictures;
}

export const GARDEN_COUNT = GARDENS.length;
