/*
 * Draws the territory: its ground and roads, the yard with five tracks, the buildings, the carts
 * and small parts. The tracks and roads take their places from the game's own tables
 * (`TerritoryConfig`, `ROADS`, `YARD`), so they follow when those change, whereas the curves of
 * the roads and the outline of the yard are fixed numbers to be changed by hand. Buildings share a
 * field of 300 × 290 and carts one of 100. Within each drawing the parts are listed from back to
 * front.
 */
import { ON_RAILS, RAILS_LOWER, ROADS, YARD } from '../../src/features/territory/roads';
import { TerritoryConfig } from '../../src/features/territory/TerritoryConfig';
import { face, type Mood } from '../figures/faces';
import { ball, box, chip, form, leaf, limb, line, mix, oval, paint, put, tone } from '../pen';
import { inPackage, layer, picture, type Picture, type Pictures } from '../Picture';
import { fade, flowers, hedge, patches, tufts } from '../scenes/land';
import { at, crystal, drawn, halo, lantern, many } from './draw';

const { wood, iron, cream, red, gold } = tone;

/**
 * The height is fixed: wheels are centred at y 80, just under the cart's body, and end at 93 of
 * the field's 100.
 */
const wheel = (x: number): string => ball(x, 80, 13, iron) + chip(oval(x, 80, 4.5), gold);

/** The owner's carts are green and an attacker's red. On a field of 100. */
const cart = (colour: number, mood: Mood): string =>
  form('M10 32h80l-8 44H18z', colour, 5) +
  form(box(5, 24, 90, 13, 5), mix(colour, 0xffffff, 0.3), 2) +
  face(mood, 50, 56, 40) +
  wheel(24) +
  wheel(76);

const crate =
  form(box(4, 8, 76, 50, 6), 0xd9a05a, 4, line('M4 25h76M4 42h76', 2, 0x8a5424, 0.7)) +
  chip(box(2, 4, 12, 56, 3), wood) +
  chip(box(70, 4, 12, 56, 3), wood);

/** The carts stand beside a resource that has arrived: rails go on that far. */
const BEYOND = 98;

function track(index: number): string {
  // The defender's end is the track's origin and the attacker's end gives its direction. An index
  // without an entry falls back to 0, 0.
  const [x0, y0] = TerritoryConfig.PosDef[index] ?? [0, 0];
  const [x1, y1] = TerritoryConfig.PosAttack[index] ?? [0, 0];
  // The track is first laid out flat, from 0 to this length along x, and turned as a whole at the
  // end.
  const length = Math.hypot(x1 - x0, y1 - y0);
  const rails = `M${-BEYOND}-11H${length + BEYOND}M${-BEYOND} 11H${length + BEYOND}`;
  // Fifteen sleepers have 14 gaps, hence the division. The first starts at -94 and the last ends
  // at `length` + 94, both 4 inside the rails; with a length of 300 they are about 34 apart.
  const sleepers = many(15, (i) =>
    paint(box(4 - BEYOND + (i * (length + 2 * BEYOND - 18)) / 14, -21, 10, 42, 2), 0xa8703a),
  );
  // Green at the owner's end and red at the attacker's, like the carts; each overlaps the rails by
  // 2.
  const buffers =
    chip(box(-BEYOND - 14, -22, 16, 44, 5), 0x6fd03f) + chip(box(length + BEYOND - 2, -22, 16, 44, 5), red);
  // With y pointing down, a positive angle turns clockwise, as `rotate` does: an end 100 to the
  // right and 100 below gives 45.
  const slope = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
  // `at` turns before it moves, so the track pivots on its first end. `YARD.y` is taken off
  // because the drawing starts at the yard's upper edge, not the screen's.
  return at(
    x0 + ON_RAILS.x,
    y0 + ON_RAILS.y + (RAILS_LOWER[index] ?? 0) - YARD.y,
    sleepers + line(rails, 7, 0x5a5f70) + line(rails, 3, 0xdfe6f0) + buffers,
    1,
    slope,
  );
}

/** Flat ground needs no more than every second pixel. */
const road = ({ x, y, width, height }: (typeof ROADS)[keyof typeof ROADS], path: string): Picture =>
  drawn(width / 2, height / 2, at(-x / 2, -y / 2, line(path, 53, 0xe8cf96), 0.5));

/** Through the ends of the outer rails; the lines around it are the ground's edge. */
const corners = 'M44 284L434 50L760 368L372 610z';

/**
 * The darker line is 86 wide and the lighter one on it 74, which leaves a rim of 6 outside. The
 * tracks come last, on top of the ground.
 */
const yard = line(corners, 86, 0xd2b272) + line(corners, 74, 0xe8cf96) + paint(corners, 0xe8cf96) + many(5, track);

const shadow = (w: number): string => paint(oval(150, 262, w, 24), 0x2f6a24, 0.35);

/**
 * The middle upright starts higher than its neighbours, as the roof is domed. The panes follow the
 * leaves, which puts the plants behind the glass.
 */
const panes = line('M110 96V250M150 84V250M190 96V250M40 170h220M52 128h196', 4, 0xffffff, 0.9);

/**
 * The chimney comes before the glass house, which hides its foot; the base comes after and covers
 * the lower edge of the glass.
 */
const institute =
  shadow(136) +
  form(box(206, 50, 26, 80, 4), 0xc3cfdf, 3) +
  ball(226, 30, 13, 0xff9ac0) +
  ball(248, 16, 8, 0xa4e67e) +
  form(
    'M40 250V170Q44 84 150 80T260 170v80z',
    0x9fe2f2,
    8,
    leaf(76, 250, 90, -10, tone.leaf) + leaf(222, 250, 100, 12, tone.leafDark) + panes,
  ) +
  form(box(28, 232, 244, 32, 6), 0xd9705a, 4) +
  form('M118 264v-62q32-40 64 0v62z', wood, 4) +
  chip(oval(170, 232, 3), gold) +
  form('M140 22h20v24l20 32q4 10-8 10h-44q-12 0-8-10l20-32z', 0xeefaff, 3, paint(box(116, 62, 70, 30), 0x8fdc5a)) +
  chip(box(136, 16, 28, 10), wood);

/**
 * The posts overlap the sides of the dark mouth and the lintel their tops. The lantern's cord
 * starts at y 158, just inside the lintel, which ends at 160.
 */
const mine =
  shadow(146) +
  form(
    'M6 258L34 150l44-30 34-74 62-16 40 60 48 30 32 138z',
    0xa79a9a,
    12,
    line('M78 120l26 16M214 90l-16 30M250 170l-24 8', 3, 0x6a5c62) +
      paint('M100 60l12-20 66-16 24 40-30-6-24 14z', 0x7cc558),
  ) +
  chip('M96 262V170q54-50 108 0v92z', 0x2f2030) +
  halo(150, 220, 56, 0xffc46a, 0.8) +
  form(box(82, 150, 22, 114), wood, 3) +
  form(box(196, 150, 22, 114), wood, 3) +
  form(box(70, 136, 160, 24, 5), wood, 3) +
  at(46, 256, crystal(0xff8a96, 0xe0294a), 0.8, -14) +
  at(250, 258, crystal(0x9fe6ff, 0x3a9ae0), 0.9, 12) +
  at(150, 158, lantern, 0.55);

/**
 * After `z` the pen is back at the door's upper left corner, so the line that follows is the first
 * diagonal of the cross; the second needs its own move.
 */
const barn =
  shadow(136) +
  form('M214 258V110q28-44 56 0v148z', 0xc3cfdf, 6, line('M214 150h56M214 196h56', 2, iron)) +
  form('M36 260V150l34-62 60-26 60 26 34 62v110z', 0xe2563f, 8) +
  limb('M26 156l40-72 64-28 64 28 40 72', 12, 0x7a5230, 3.5) +
  chip(box(88, 172, 84, 88), 0xb83a2a) +
  line('M90 174h80v84H90zl80 84M170 174l-80 84', 6, cream) +
  ball(130, 122, 17, cream) +
  form(box(8, 226, 56, 38, 8), 0xf2cf5a, 4, line('M26 226v38M46 226v38', 2, 0xb8862a));

/**
 * Rod, line and float meet at x 196, so they have to be moved together. The second reed is 18
 * shorter than the first, its head included.
 */
const pond =
  form(oval(150, 196, 144, 76), 0xe8cf96, 0) +
  form(
    'M24 196q6-58 110-60 130-6 142 56-4 62-128 64Q30 254 24 196z',
    0x5ac0f0,
    0,
    line('M170 226h40M214 186h30M150 166h26', 4, 0xffffff, 0.7),
  ) +
  chip(box(96, 176, 12, 44), 0x8a5424) +
  form('M6 150h112l-8 40H-2z', wood, 4, line('M34 150l-8 40M62 150l-8 40M90 150l-8 40', 2, 0x7a4a22)) +
  limb('M62 166Q110 60 196 50', 6, 0xd9a05a, 2.5) +
  line('M196 50v140', 2, 0xffffff) +
  ball(196, 196, 9, red) +
  chip('M70 226a22 10 0 1 1 30 8l-10-10z', tone.leaf) +
  [262, 276]
    .map(
      (x, i) =>
        limb(`M${x} 170V${100 + i * 18}`, 4, tone.leafDark) + chip(box(x - 6, 84 + i * 18, 12, 32, 6), 0x8a5424),
    )
    .join('');

const scarecrow =
  shadow(70) +
  limb('M150 260V120M76 160h148', 10, wood, 3.5) +
  form('M96 146h108v30h-24l8 54h-76l8-54H96z', 0x5a9ae0, 5, paint(box(132, 190, 22, 22), gold)) +
  ball(150, 106, 42, 0xff9a2e, 36) +
  face('stern', 150, 110, 56) +
  form('M92 80q58-22 116 0-20 6-28-8-4-38-30-38t-30 38q-8 14-28 8z', 0xf2cf5a, 4);

/**
 * One size for the buildings drawn as SVG, so that the shadows at y 262 lie on the same line in
 * each that has one.
 */
const building = (svg: string): Picture => drawn(300, 290, svg);

/** The figures of the hub, by their names under "spine/huayuan/". */
export const buildings = {
  yanjiusuo_out: building(institute),
  kuangdong_out: building(mine),
  nongchang_out: building(barn),
  diaoyu_out: building(pond),
  taren_youxia: building(scarecrow),
  taren_shang: {
    size: [480, 320],
    layers: [
      layer('evergreen-tree', { x: 0.84, y: 0.62, size: 0.36 }),
      layer('house', { x: 0.5, y: 0.52, size: 0.62, hue: 200 }),
      layer('deciduous-tree', { x: 0.16, y: 0.68, size: 0.34 }),
    ],
  },
} satisfies Pictures;

/**
 * Trees near the edge are meant to be cut by it: the one at 0.95 with size 0.2 reaches 1.05.
 */
export const territoryBackground: Picture = {
  ground:
    fade('g', 900, 1800, 0x9ad86e, 0x74bd52) +
    patches(900, 1800, 0x66ad46, 40, 8) +
    tufts(900, 1800, 130, 0x4f9a36, 6) +
    flowers(900, 1800, [0xffffff, 0xff9ac0, 0xffe27a], 60, 5) +
    hedge(900, 130, 0x3f9340, 0x62b54c, 4),
  layers: [
    layer('evergreen-tree', { x: 0.95, y: 0.16, size: 0.2 }),
    layer('deciduous-tree', { x: 0.44, y: 0.14, size: 0.17 }),
    layer('deciduous-tree', { x: 0.04, y: 0.35, size: 0.18 }),
    layer('mushroom', { x: 0.95, y: 0.59, size: 0.06 }),
  ],
};

/**
 * Pictures drawn on a field of 100 get thicker lines when enlarged. `BigCart` is the same cart at
 * 310, so it sets its own line width of 2, which comes to about 6 instead of nearly 11. The roads
 * are drawn at half size, with path and offset halved alike, so their paths can be written in the
 * coordinates of `ROADS`.
 */
export const territoryPictures: Pictures = inPackage('Territory', {
  ...buildings,
  Ways: road(ROADS.Ways, 'M169 427Q204 569 293 622M551 409Q498 498 444 569M169 1227Q293 1182 373 1102'),
  WayOut: road(ROADS.WayOut, 'M373 960Q356 1156 400 1618L404 1900'),
  Yard: drawn(YARD.width, YARD.height, yard),
  Crate: drawn(84, 62, crate),
  Cart1: drawn(100, 100, cart(0x6cc24a, 'happy')),
  Cart2: drawn(100, 100, cart(0xf0574a, 'fierce')),
  BigCart: drawn(320, 320, `<g stroke-width="2">${put(160, 150, 310, cart(0x6cc24a, 'happy'))}</g>`),
  Shadow: drawn(100, 36, paint(oval(50, 18, 48, 16), 0x000000, 0.22)),
  Rail: drawn(350, 16, many(14, (i) => paint(box(6 + i * 25, 4, 13, 12, 2), 0xa8703a)) + line('M4 4H346', 6, 0x66728c)),
  Plate: drawn(108, 108, ball(54, 54, 51, wood) + chip(oval(54, 53, 42), cream)),
  Neighbours: { ...picture(layer('house', { hue: 200 })), size: [100, 100] },
  Records: { ...picture('scroll'), size: [150, 150] },
});
