/*
 * Composes the scenery of the gardens as SVG pictures: horizon, home, road, field, sides, board
 * cells, islands and arena postcards. `gardenOf` first joins a garden's look, seed, base and
 * border into one object, which the drawing functions then read. They concatenate markup from back
 * to front, so moving a term changes what hides what. Scatter comes from `dice` with fixed seeds,
 * which keeps results repeatable. `gardenPictures` builds the set for one garden on request,
 * whereas `lair` and `stageScenes` are built while the module loads, so the constants they use
 * must be defined above them.
 */
import { gardenId, type GardenKey, GARDENS } from '../../config/gardens';
import { bases, borders } from '../figures/buildings';
import { props } from '../figures/props';
import { heads } from '../figures/zombieParts';
import { ball, box, form, limb, line, lit, mix, oval, paint, puffy, shaded, turned } from '../pen';
import { layer, type Picture, type Pictures, within } from '../Picture';
import { standing } from '../zombies';
import { type GardenLook, gardenLooks } from './gardenLooks';
import { cloud, dice, fade, flowers, glow, hex, hills, patches, stand, tufts } from './land';

/**
 * A look plus what depends on the garden's key, so that drawing functions need a single argument.
 */
interface Garden extends GardenLook {
  /**
   * The garden's id. It seeds the scatter, with small offsets such as +2, +4 or +9 giving other
   * rows of numbers, and it also picks the zombies on the island.
   */
  seed: number;
  /**
   * Markup of the intact base; `ruin` distorts this same drawing after a loss.
   */
  base: string;
  /**
   * Markup of a single length, which `wall` repeats side by side.
   */
  border: string;
}

/**
 * Makes a new object at each call, but its colour and tree lists are still those of `gardenLooks`,
 * so they must not be changed in place.
 */
const gardenOf = (key: GardenKey): Garden => ({
  ...gardenLooks[key],
  seed: gardenId(key),
  base: bases[key],
  border: borders[key],
});

/** The arena's skins are lent from the gardens. */
const ARENAS: readonly GardenKey[] = ['lawn', 'pumpkins', 'snow', 'blossom', 'moonlit'];

/** The land of the zombies, beyond the gate. */
const GLOOM = 0x54408a;

/** Lengths of the border from one x to another. */
function wall({ border }: Garden, from: number, to: number, foot: number, size: number, broken = false): string {
  // A fixed seed: broken borders lean the same way in every garden.
  const roll = dice(5);
  // Rounded up, so a span that is not a multiple of `size` runs past `to`. The home border fits
  // exactly: from -10 to 910 at 92 gives 10 lengths.
  const count = Math.ceil((to - from) / size);
  return Array.from({ length: count }, (_, at) => {
    // The centre of the length, since `stand` places a drawing by its middle: the first at home is
    // at -10 + 46 = 36.
    const x = from + (at + 0.5) * size;
    const length = stand(border, x, foot, size, false);
    if (!broken) return length;
    // Lengths whose centre is nearer than `size` to the middle are left out. At home those at 404
    // and 496 go, which opens a gap from 358 to 542 in front of the ruin. The rest lean by up to
    // 18 degrees about their foot.
    return Math.abs(x - 450) < size ? '' : turned(Math.round((roll() - 0.5) * 36), x, foot, length);
  }).join('');
}

const bush = (one: Garden, x: number, y: number, r: number): string =>
  form(puffy(x, y, r, r * 0.82, 7), one.bush, r * 0.3);
/**
 * Derived from the ground, so that tufts stay visible on it without a colour of their own in the
 * look.
 */
const grass = (one: Garden): number => mix(one.ground, shaded(shaded(one.ground)), 0.55);
/**
 * `ry` is 0.42 of `rx`, as if seen at a slant, and the two glints scale along: with `rx` 96 the
 * first starts 48 left of the centre and is 38.4 long.
 */
const pool = (colour: number, x: number, y: number, rx: number): string =>
  form(
    oval(x, y, rx, rx * 0.42),
    colour,
    -5,
    line(`M${x - rx * 0.5} ${y}h${rx * 0.4}M${x + rx * 0.1} ${y + rx * 0.16}h${rx * 0.36}`, 4, 0xffffff, 0.7),
  );

/** Pebbles and dents of a road. */
function pebbles(one: Garden, x: number, y: number, w: number, h: number, count: number): string {
  // Horizon and road start from the same seed, so their dents follow the same rolls, scaled to
  // each area.
  const roll = dice(one.seed + 4);
  const dents = Array.from({ length: count }, () => {
    // Radii run from 3 to 10. Size is rolled before place, and swapping the order of the rolls
    // would move every dent.
    const r = Math.round(3 + roll() * 7);
    return oval(Math.round(x + roll() * w), Math.round(y + roll() * h), r, r / 2);
  });
  return paint(dents.join(''), shaded(one.road), 0.55);
}

/** Where the zombies come from. Its foot is at 450, 706. */
function gate(one: Garden): string {
  // `x` is the centre line. The pillars at 306 and 594 lie 144 to either side of 450 and are drawn
  // after the arch, covering its ends.
  const pillar = (x: number): string =>
    form(
      box(x - 26, 548, 52, 160, 6),
      0x9a92b4,
      8,
      line(`M${x - 26} 600h52M${x - 26} 652h52M${x} 600v52`, 2.4, 0x5a5078),
    ) +
    form(box(x - 34, 532, 68, 24, 7), 0xb4accc, 4) +
    glow(x, 512, 54, 0xc8ff7a) +
    ball(x, 514, 18, 0xd8ff8a);
  // `way` is -1 for the left wing and 1 for the right. The bars get shorter towards the middle,
  // 120, 107 and 94 high, so the wing looks swung open into the distance. On the right they stand
  // at 562, 545 and 528.
  const wing = (way: number): string =>
    [0, 1, 2]
      .map((at) => limb(`M${450 + way * (112 - at * 17)} ${700 - at * 7}V${580 + at * 6}`, 4, 0x6a6294))
      .join('') + limb(`M${450 + way * 124} 600l${-way * 48} 10M${450 + way * 124} 684l${-way * 48} -14`, 4, 0x6a6294);
  // The coordinates are those of the 900 wide horizon. The lair reuses the gate by shifting it by
  // -150 and -404, which brings its foot from 450, 706 to 300, 302 on the island.
  return (
    glow(450, 630, 190, 0xd08aff) +
    paint('M428 590h44q10 60 92 116H336q82-56 92-116z', mix(one.road, GLOOM, 0.4)) +
    wing(-1) +
    wing(1) +
    limb('M322 560Q450 420 578 560', 12, 0x6a6294, 3) +
    pillar(306) +
    pillar(594) +
    stand(heads.boss, 450, 522, 104, false)
  );
}

function heavens(one: Garden): string {
  // Its own row of rolls, so changing the number of stars leaves the hills and tufts as they are.
  const roll = dice(one.seed);
  // Spread over the full width, between 200 and 540 from the top; the hills drawn later cover the
  // lowest.
  const stars = Array.from({ length: 50 }, () =>
    oval(Math.round(roll() * 900), Math.round(200 + roll() * 340), 2),
  ).join('');
  // The first fade has the same colour twice and is therefore flat. The second starts at 259,
  // overlapping it by 41 so that no seam shows. They need different ids because both gradients end
  // up in the same picture.
  return (
    fade('sky', 900, 300, one.sky[0], one.sky[0]) +
    fade('low', 900, 400, ...one.sky, 259) +
    (one.night ? paint(stars, 0xffffff, 0.8) : cloud(70, 410, 150) + cloud(640, 330, 170, 0.8)) +
    glow(664, 470, 110, 0xfff6c8) +
    paint(oval(664, 470, 40), 0xfffbe0)
  );
}

/** The far end of the garden: 900 × 860. A fight shows its lower two thirds; its lower edge is lost in the field. */
const horizon = (one: Garden): Picture => ({
  size: [900, 860],
  layers: [],
  ground:
    heavens(one) +
    hills(900, 720, 570, 90, mix(one.hills, one.sky[1], 0.35), one.seed) +
    paint('M150 720Q250 470 450 462t300 258z', GLOOM) +
    `<g opacity=".75">${stand(props.deadTree, 356, 540, 150, false)}${stand(props.deadTree, 560, 548, 130, false)}${stand(props.grave, 400, 610, 48, false)}${stand(props.grave, 506, 600, 40, false)}</g>` +
    paint('M0 610q130-40 290 30v80H0zM900 610q-130-40-290 30v80h290z', one.hills) +
    stand(props[one.trees[1]], 226, 670, 150) +
    stand(props[one.trees[1]], 680, 672, 140) +
    stand(props[one.trees[0]], 108, 690, 220) +
    stand(props[one.trees[0]], 796, 690, 210) +
    '<linearGradient id="near" gradientUnits="userSpaceOnUse" x1="0" y1="810" x2="0" y2="860"><stop stop-color="#fff"/><stop offset="1"/></linearGradient><mask id="far"><rect width="900" height="860" fill="url(#near)"/></mask>' +
    `<g mask="url(#far)">${paint('M0 696h900v164H0z', one.ground)}${tufts(900, 90, 30, grass(one), one.seed, 730)}${paint('M336 696h228q122 30 122 100v64H214v-64q0-70 122-100z', one.road)}${pebbles(one, 280, 730, 340, 100, 14)}</g>` +
    wall(one, -16, 284, 708, 100) +
    wall(one, 616, 916, 708, 100) +
    gate(one),
  outline: 3.6,
});

/**
 * Height of the home picture. The road's path has its own numbers, 390 + 570 = 960, and must be
 * changed along with this. Tufts end at 950, just short of the edge.
 */
const HOME = 960;

/** The base after a loss: sooty, askew and smoking. */
const ruin = (base: string): string =>
  '<filter id="soot" color-interpolation-filters="sRGB"><feColorMatrix values=".4 .2 .1 0 0 .2 .36 .1 0 0 .2 .2 .28 0 0 0 0 0 1 0"/></filter>' +
  `<g filter="url(#soot)">${turned(7, 450, 420, stand(base, 450, 430, 330))}</g>` +
  line('M430 170l26 50-34 36 30 54M456 220l50 20', 7) +
  [
    [540, 150, 36],
    [580, 104, 26],
    [350, 210, 28],
  ]
    .map(([x = 0, y = 0, r = 0]) => form(puffy(x, y, r, r * 0.8, 7), 0x9a94a0, 6))
    .join('') +
  stand(props.rock, 320, 430, 80) +
  stand(props.rock, 590, 436, 60);

/** The player's end of the garden: the border, and the base behind it. 900 × 960. */
const home = (one: Garden, lost: boolean): Picture => ({
  size: [900, HOME],
  layers: [],
  outline: 3.6,
  ground:
    paint(`M0 100h900V${HOME}H0z`, one.ground) +
    paint('M0 100h900v30H0z', shaded(one.ground), 0.5) +
    paint(`M410 390h80q20 300 110 570H300q90-270 110-570z`, one.road) +
    tufts(900, HOME - 170, 60, grass(one), one.seed + 9, 160) +
    flowers(900, 300, one.bloom, 22, one.seed, 150) +
    wall(one, -10, 910, 116, 92, lost) +
    (one.water === undefined ? '' : pool(one.water, 690, 300, 96)) +
    stand(props[one.trees[0]], 96, 330, 220) +
    stand(props[one.trees[1]], 826, 290, 180) +
    (lost ? ruin(one.base) : stand(one.base, 450, 410, 340)) +
    stand(props[one.small], 222, 240, 74) +
    stand(props[one.small], 684, one.water === undefined ? 236 : 310, 74) +
    bush(one, 250, 400, 40) +
    bush(one, 660, 410, 34),
});

/** The earth under an island and its top, in a picture of 600 × 500. */
const turf = (one: Garden, marks: string): string =>
  form(
    'M22 340q14 84 96 104 40 36 110 30 70 30 140 0 70 4 112-32 84-22 98-102z',
    mix(one.soil, 0xc98a4a, 0.55),
    14,
    line('M90 410q30 18 60 14M400 448q40 0 66-16M240 452h50', 5, one.soil, 0.5),
  ) +
  form(
    puffy(300, 332, 278, 92, 26),
    one.ground,
    10,
    marks + tufts(600, 120, 22, grass(one), one.seed, 300) + flowers(600, 90, one.bloom, 14, one.seed, 320),
  );

/** Where the boss of the day waits. */
export const lair: Picture = {
  size: [600, 500],
  outline: 4.4,
  layers: [],
  ground:
    turf(gardenOf('moonlit'), paint(oval(300, 350, 150, 52), gardenLooks.moonlit.road)) +
    stand(props.deadTree, 96, 320, 210) +
    stand(props.deadTree, 506, 316, 190) +
    `<g transform="translate(-150 -404)">${gate(gardenOf('moonlit'))}</g>` +
    stand(props.grave, 110, 376, 70) +
    stand(props.toadstool, 490, 380, 64),
};

/** The garden as a small island, for the home screen: 600 × 500. */
const island = (one: Garden): Picture => ({
  size: [600, 500],
  outline: 4.4,
  ground:
    turf(one, paint('M276 320h48q20 60 96 110H220q50-50 56-110z', one.road)) +
    stand(props[one.trees[1]], 452, 276, 170) +
    wall(one, 76, 524, 284, 64) +
    stand(props[one.trees[0]], 112, 322, 210) +
    (one.water === undefined ? bush(one, 96, 346, 26) : pool(one.water, 160, 366, 72)) +
    stand(one.base, 300, 336, 290) +
    stand(props[one.small], 168, 376, 66) +
    bush(one, 532, 322, 26),
  layers: within(standing(ZOMBIES[(one.seed - 1) % ZOMBIES.length] ?? 1), 0.755, 0.64, 0.32),
});

/** Who is seen on the way to each garden's base. */
const ZOMBIES = [1, 2, 4, 7, 14, 11, 12, 16, 13, 20, 21, 19];

/** A skin of the arena, small. */
const postcard = (one: Garden): Picture => ({
  size: [360, 220],
  layers: [],
  outline: 3,
  ground:
    fade('sky', 360, 150, ...one.sky) +
    cloud(30, 16, 80) +
    hills(360, 160, 120, 50, one.hills, one.seed) +
    paint('M0 150h360v70H0z', one.ground) +
    wall(one, 0, 360, 160, 45) +
    stand(props[one.trees[0]], 56, 186, 130) +
    stand(one.base, 200, 204, 160) +
    stand(props[one.small], 314, 204, 52),
});

/**
 * Width of a board column, equal to the side of a cell. Six of them and a margin of 20 on both
 * sides make the road 736 wide, a number its path repeats. The darker bands start at 20, 252 and
 * 484.
 */
const COLUMN = 116;

/** From the gate to the board, and under it; raked in the board's columns. */
const road = (one: Garden): Picture => ({
  size: [6 * COLUMN + 40, 420],
  layers: [],
  ground:
    paint('M0 0h736v420H0z', one.road) +
    paint([0, 2, 4].map((at) => `M${20 + at * COLUMN} 0h${COLUMN}v420h${-COLUMN}z`).join(''), shaded(one.road), 0.14) +
    pebbles(one, 30, 60, 680, 300, 22),
});

/** Behind everything, for any shape of screen: 900 × 1800. */
const field = (one: Garden): Picture => ({
  size: [900, 1800],
  layers: [],
  outline: 2.8,
  ground:
    paint('M0 0h900v1800H0z', one.ground) +
    patches(900, 1800, mix(one.ground, shaded(one.ground), 0.6), 30, one.seed) +
    tufts(900, 900, 80, grass(one), one.seed, 450) +
    flowers(900, 900, one.bloom, 40, one.seed + 2, 450) +
    [760, 1100]
      .map((y) => stand(props[one.trees[0]], 62, y, 130) + stand(props[one.trees[1]], 838, y + 90, 120))
      .join('') +
    [900, 1200].map((y) => stand(props[one.small], 80, y, 52) + stand(props[one.small], 824, y - 200, 52)).join(''),
});

/**
 * A hedge beside the board. Left and right get different seeds, so they are not copies of each
 * other.
 */
const side = (one: Garden, seed: number): Picture => {
  const roll = dice(seed);
  // Placed every 42 units, closer than their width, so that they merge into one hedge. The last
  // centre is at 34 + 24 * 42 = 1042, and with a radius of at most 27 it stays within the height
  // of 1070.
  const bushes = Array.from({ length: 25 }, (_, at) =>
    bush(one, Math.round(35 + roll() * 6), 34 + at * 42, Math.round(24 + roll() * 3)),
  );
  // The flowers are shifted by 18 to lie over the middle of the hedge, and come last so that the
  // leaves do not hide them.
  return {
    size: [76, 1070],
    layers: [],
    outline: 4,
    ground: bushes.join('') + `<g transform="translate(18 0)">${flowers(40, 1000, one.bloom, 14, seed, 30)}</g>`,
  };
};

/** A square of the board. */
const cell = (colour: number): Picture => ({
  size: [116, 116],
  layers: [],
  ground: `<rect width="116" height="116" fill="${hex(mix(colour, 0, 0.16))}"/>${paint(box(2, 2, 112, 112, 12), colour)}${line('M16 4h84', 2, lit(colour), 0.25)}`,
});

/** One sheet for each garden: only the one that is played in is in memory. */
export function gardenPictures(at: number): Pictures {
  // `at` counts from 0. An index outside the list draws the lawn, though the names still carry the
  // number asked for.
  const key = GARDENS[at]?.key ?? 'lawn';
  const one = gardenOf(key);
  const name = `garden${at + 1}`;
  // Counts from 1. A garden that is not lent gives -1 + 1 = 0, which the checks below read as no
  // arena; snow gives 3.
  const arena = ARENAS.indexOf(key) + 1;
  // The arena name for the same picture, or an empty list. For snow, `cell` and `road` give
  // `loader/scene/cell/arena3_road`.
  const also = (folder: string, part: string): string[] =>
    arena ? [`loader/scene/${folder}/arena${arena}_${part}`] : [];
  // Makes one entry of name and picture. `theirs` is for an arena folder that differs from the
  // garden's, as with the horizon. The picture is copied before `also` is set, and an `also` it
  // already had would be replaced.
  const named = (folder: string, part: string, of: Picture, theirs = folder): [string, Picture] => [
    `loader/scene/${folder}/${name}_${part}`,
    { ...of, also: also(theirs, part) },
  ];
  // Home is drawn twice, whole and lost, from the same function, so both keep the same layout. The
  // two cells are the soil colour mixed slightly towards white and towards black, which gives the
  // board its checks.
  const pictures = Object.fromEntries([
    named('adorn', 'up', horizon(one), 'arena'),
    named('adorn', 'down', home(one, false)),
    named('adorn', 'lost', home(one, true)),
    named('adorn', 'left', side(one, at + 1)),
    named('adorn', 'right', side(one, at + 2)),
    named('adorn', 'small', { size: [92, 92], layers: [layer(`own:${one.small}`)] }),
    named('cell', 'field', field(one)),
    named('cell', 'road', road(one)),
    named('cell', 'light', cell(mix(one.soil, 0xffffff, 0.05))),
    named('cell', 'dark', cell(mix(one.soil, 0, 0.08))),
  ]);
  // Added only for lent gardens. Its `also` is written by hand because the icon's path does not
  // follow the pattern of folder and part.
  if (arena)
    pictures[`loader/scene/arena/${arena}`] = { ...postcard(one), also: [`loader/icon/arena_changjing/${arena}`] };
  return pictures;
}

/** The pictures of the stages, by garden. */
export const stageScenes: Pictures = Object.fromEntries(
  GARDENS.map(({ key }) => [`loader/icon/main_fb/${gardenId(key)}`, island(gardenOf(key))]),
);

/**
 * `gardenPictures` has a garden of its own for indexes from 0 up to one less than this.
 */
export const GARDEN_COUNT = GARDENS.length;
