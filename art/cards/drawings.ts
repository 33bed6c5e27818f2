/*
 * Draws the emblems of the garden's cards as strings of SVG markup. Small helpers place a shared
 * drawing or build a figure at a point, and the table at the end stacks their strings, where
 * whatever comes later covers what came before. It is all computed once, when the module loads, so
 * helpers and constants have to stand above the table that calls them. The table's keys are a
 * contract with cards/garden.ts, which takes its type of card names from them and builds picture
 * names out of them.
 */
import { face } from '../figures/faces';
import { goods } from '../figures/goods';
import { marks } from '../figures/marks';
import { plants } from '../figures/plants';
import { cottage, pane, props } from '../figures/props';
import { redrawn } from '../figures/redrawn';
import { wares } from '../figures/wares';
import { heads, looks, SKIN, skull, wear } from '../figures/zombieParts';
import {
  around,
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  form,
  glint,
  leaf,
  limb,
  line,
  oval,
  paint,
  put,
  tone,
  turned,
} from '../pen';
import { things } from '../things';

/**
 * The two leaf greens are read through tone instead, because leaf is already the name of the
 * imported pen function.
 */
const { gold, red, wood, steel, iron, cream, white, night } = tone;
/**
 * Shared by the cells of bed and the four outer tiles of FIVE, so a change here recolours both.
 */
const SOIL = 0x9a6238;

/** A drawing from the shelf, with its middle at a point. */
const from = (shelf: Record<string, string>, name: string, x: number, y: number, size: number): string => {
  const found = shelf[name];
  // The table below is built while the module loads, so a misspelled name stops the load at once
  // instead of leaving a hole in a card. Places that index a shelf with a fallback to an empty
  // string do not get this check.
  if (!found) throw new Error(`There is no drawing "${name}".`);
  return put(x, y, size, found);
};

const heart = (x: number, y: number, size: number): string => from(redrawn, 'red-heart', x, y, size);
const up = (x: number, y: number, size: number): string => from(things, 'arrowUp', x, y, size);
/**
 * The arms run from 16 to 84 on the full field and are then scaled by put: at size 34, as in
 * moves1, they span about 23 units.
 */
const plus = (x: number, y: number, size: number): string =>
  put(x, y, size, limb('M50 16v68M16 50h68', 24, 0x6fdc45, 9));
const star = (x: number, y: number, size: number): string => from(redrawn, 'star', x, y, size);
const moves = (x: number, y: number, size: number): string => from(goods, 'moves', x, y, size);

/**
 * The point is the middle of the pot, while a sprout is placed by its foot. In growth1 the pot at
 * 74 with size 46 has a field from 51 to 97, so the sprout's foot at 58 lies inside it and is
 * hidden, because the pot is drawn after the sprout.
 */
const pot = (x: number, y: number, size: number): string => from(goods, 'flowerpot', x, y, size);

/** Two leaves on a stem; its foot is at the point. */
const sprout = (x: number, y: number, size: number): string =>
  limb(`M${x} ${y}v${-size * 0.5}`, size * 0.1, tone.leafDark) +
  leaf(x, y - size * 0.42, size * 0.62, -58, tone.leaf, 0.5) +
  leaf(x, y - size * 0.46, size * 0.7, 44, tone.leaf, 0.5);

/**
 * The petals start 6 units above the middle and are repeated around it. The gold ball of radius 17
 * comes last, so that it covers their inner ends.
 */
const flower = (x: number, y: number, size: number, petals = 0xff7ab4): string =>
  put(x, y, size, around(7, 50, 50, leaf(50, 44, 40, 0, petals, 0.6)), ball(50, 50, 17, gold));

/** Grows from the point on a stem and bends towards its tip; at `turn` 0 it points up, and bends to the left. */
const thorn = (x: number, y: number, length: number, turn: number): string =>
  turned(
    turn,
    x,
    y,
    put(x, y - length / 2, length, form('M20 100Q38 50 22 0 76 40 80 100z', 0xfff0c0, 8, paint('M0 0h100v50H0z', red))),
  );
/**
 * Maps x to 100 - x, so the parts must be given in coordinates of the 100-wide field. In thorns2
 * the thorn with its foot at 58 lands at 42 and points left, though its turn of 62 alone would
 * point it right. Around the glove it moves the thumb to the other side, and put scales the result
 * afterwards.
 */
const mirrored = (...parts: string[]): string => `<g transform="matrix(-1 0 0 1 100 0)">${parts.join('')}</g>`;

/**
 * It flies to the right: the streaks trail on the left, and the head sits over the body's right
 * end. The wings come before the body so that their roots disappear behind it. The stripes run
 * from 30 to 94, past the oval's 36 to 88, and rely on form to keep them inside the outline.
 */
const bee = (x: number, y: number, size: number): string =>
  put(
    x,
    y,
    size,
    line('M2 52h16M0 68h20M8 84h14', 5, 0xffffff),
    turned(-24, 48, 34, form(oval(44, 26, 13, 24), 0xd8f4ff, 2)),
    turned(18, 62, 32, form(oval(62, 26, 12, 22), 0xeafaff, 2)),
    form(oval(56, 62, 33, 26), 0xffcf2e, 5, line('M36 30v64M53 30v64', 9, 0x4a2c14)),
    ball(78, 60, 17, 0xffe07a),
    face('happy', 79, 61, 26),
  );

/**
 * The level is the height of the liquid's surface, so a smaller number means a fuller bottle: 56,
 * 48 and 38 for the three grades. The liquid reaches 60 units below its level, which has to pass
 * the bottom of the glass; for tonic3 that is 98 against 96. The cork is drawn first, and its
 * lower end vanishes behind the neck: in tonic1 it ends at 30 while the glass starts at 26.
 */
const bottle = (path: string, cork: string, heartAt: readonly [number, number, number], level: number): string =>
  drawing(
    form(cork, wood, 2),
    form(path, 0xe8f8ff, 3, paint(`M0 ${level}q25 -7 50 0t50 0v60H0z`, 0xff6a94)),
    heart(...heartAt),
  );

/**
 * A cover is 19 high, so books whose y differs by 19 lie exactly on each other, as 76, 57 and 38
 * do in study2. The pages end 2 units beyond the cover on the right, and shift moves both
 * together.
 */
const book = (y: number, colour: number, shift = 0): string =>
  form(box(14 + shift, y, 70, 19, 5), colour, 2) + chip(box(22 + shift, y + 4.5, 64, 10, 2), cream);

/** Soil with room for plants: so many columns and rows of cells. */
const bed = (columns: number, rows: number, cell: number, x: number, y: number, fresh = -1): string =>
  Array.from({ length: columns * rows }, (_, at) => {
    // Cells are counted row by row. In the bed of the land card, cell 7 is in row 2 and column 1,
    // so its corner is at 35, 64, and it turns green because row 2 is the fresh one. The default
    // of -1 matches no row.
    const row = Math.floor(at / columns);
    // Each cell is drawn 2 units smaller than its step, which leaves the gap between neighbours.
    // Three columns of 31 from x 4 thus end at 95, and two of 47 end at 96, both still within the
    // field.
    return form(
      box(x + (at % columns) * cell, y + row * cell, cell - 2, cell - 2, 4),
      row === fresh ? 0x8fe05a : SOIL,
      2,
    );
  }).join('');

/** Five in a row, at the lower edge. */
const FIVE = [11, 30, 50, 70, 89]
  .map((x) => {
    // The middle tile is gold and larger, from 38 to 62, and overlaps each neighbour by one unit.
    // As tiles are joined from left to right, it covers the edge of the tile at 30 and is itself
    // covered by the one at 70.
    const middle = x === 50;
    const tile = middle ? form(box(38, 75, 24, 24, 5), gold, 3) : form(box(x - 9, 79, 18, 18, 4), SOIL, 2);
    // The leaf follows its tile so that it lies on top, with its foot near the tile's lower edge.
    return tile + leaf(x, middle ? 96 : 95, middle ? 18 : 14, 0, tone.leaf, 0.6);
  })
  .join('');

/**
 * The flat lower edge is at 72 on the cloud's own field. In the rain card, at y 26 and size 76, it
 * lands at 26 + 22 × 0.76, about 43, just above the streaks that start at 44 to 46. Moving or
 * resizing the cloud there means moving the streaks too.
 */
const cloud = (x: number, y: number, size: number, colour = 0xe8f4ff): string =>
  put(x, y, size, form('M20 72Q2 70 4 52 6 38 22 38 26 16 48 16q20 0 26 18 22-2 22 20-2 18-20 18z', colour, 7));

/**
 * Takes the ready cottage from the shelf, whereas house1 and house2 call the cottage function to
 * choose their own colours.
 */
const house = (x: number, y: number, size: number): string => put(x, y, size, props.cottage);

/**
 * Goes from back to front: flagpoles, the keep with its battlements, the side towers, then the
 * gate and the heart. The flag and tower are given for the left side, and both supplies the right
 * one. It fills the whole field already, so house3 uses it without put.
 */
const castle = drawing(
  both(limb('M21 22V5', 2.4, wood), form('M21 4l14 5-14 6z', red, 1)),
  form(box(28, 26, 44, 68, 2), 0xd8cfe8, 4, line('M28 62h12M60 74h12M44 50h10', 2, 0x8a80a4)),
  form('M24 32V14h11v8h9v-8h12v8h9v-8h11v18z', 0xd8cfe8, 2),
  both(form(box(8, 38, 26, 57, 2), 0xc4b8dc, 4), form('M5 40l16-21 16 21z', 0xf0583c, 3), pane(13.5, 50, 0xffe27a)),
  form('M39 95V76q0-13 11-13t11 13v19z', 0x8a4a22, 2, line('M50 60v36', 1.6)),
  heart(50, 45, 20),
);

/** Of rubber, for puddles. */
const boot = drawing(
  form('M30 14h34v42q30 2 32 22v10H30z', 0x4fb868, 6),
  form(box(26, 8, 42, 16, 5), 0xffd24a, 3),
  form(box(27, 82, 70, 12, 4), 0x2f7a48, 2),
);

/** Of a boxer; the thumb is on the right. */
const glove = drawing(
  form(box(30, 70, 40, 24, 5), white, 3),
  form('M18 44Q16 10 50 10t34 34q0 28-14 34H32Q18 70 18 44z', 0xffb52e, 7),
  form('M64 38q20-6 22 8 0 12-20 14-10 0-10-10t8-12z', 0xffc860, 3),
);

/** What the garden's own skills do, on fields of 100 × 100. Grades of one effect show one thing growing. */
export const cardDrawings = {
  thorns1: drawing(
    thorn(44, 48, 44, 108),
    limb('M32 88Q35 54 58 20', 13, tone.leafDark),
    leaf(35, 70, 32, -60, tone.leaf),
  ),
  thorns2: drawing(
    thorn(38, 62, 42, 102),
    thorn(50, 36, 42, 112),
    mirrored(thorn(58, 46, 38, 62)),
    limb('M32 88Q36 50 62 16', 16, tone.leafDark),
  ),
  thorns3: drawing(
    thorn(38, 74, 44, 100),
    thorn(44, 50, 46, 106),
    thorn(56, 27, 40, 112),
    mirrored(thorn(62, 66, 38, 72), thorn(54, 40, 38, 58)),
    limb('M34 88Q38 46 66 14', 19, tone.leafDark),
  ),
  bees1: bee(50, 50, 92),
  bees2: bee(34, 68, 66) + bee(66, 32, 66),
  bees3: bee(28, 27, 56) + bee(72, 46, 60) + bee(32, 76, 60),
  moves1: moves(48, 42, 76) + plus(76, 78, 34),
  moves2: moves(50, 38, 80) + plus(34, 82, 32) + plus(66, 82, 32),
  moves3: moves(50, 40, 88) + plus(18, 82, 32) + plus(50, 82, 32) + plus(82, 82, 32),
  tonic1: bottle('M40 26h20v18q18 6 18 26 0 24-28 24T22 70q0-20 18-26z', box(41, 12, 18, 18, 4), [50, 70, 36], 56),
  tonic2: bottle('M36 18h28v20q28 8 28 32 0 26-42 26T8 70q0-24 28-32z', box(38, 2, 24, 20, 5), [50, 68, 46], 48),
  tonic3:
    bottle(
      'M30 16h40v14q26 6 26 24v28q0 14-14 14H18Q4 96 4 82V54q0-18 26-24z',
      box(33, 0, 34, 20, 5),
      [50, 62, 54],
      38,
    ) +
    heart(14, 20, 24) +
    heart(86, 20, 24),
  house1: put(50, 54, 70, cottage(0xffe0a8, 0x8fc04a)),
  house2: put(50, 49, 96, cottage(0xffb08a, 0xd8402e, 0xffe27a)),
  house3: castle,
  study1: book(70, 0x3c8ce0) + star(50, 38, 62),
  study2: book(76, 0x3c8ce0) + book(57, 0xf0583c, -6) + book(38, 0x5cbf3e, 4) + star(50, 21, 46),
  growth1: sprout(36, 58, 46) + pot(36, 74, 46) + up(76, 46, 44),
  growth2: drawing(
    limb('M34 64V30', 5, tone.leafDark),
    leaf(34, 58, 26, -62, tone.leaf),
    leaf(34, 56, 26, 62, tone.leaf),
    flower(34, 24, 44),
    pot(34, 77, 46),
    up(77, 50, 44),
  ),
  growth3: put(40, 50, 98, props.apple) + up(84, 32, 32) + up(84, 70, 32),
  grown: drawing(
    flower(24, 34, 36) + pot(24, 72, 34) + limb('M24 60V48', 4, tone.leafDark),
    flower(76, 34, 36) + pot(76, 72, 34) + limb('M76 60V48', 4, tone.leafDark),
    flower(50, 28, 40) + limb('M50 66V46', 4, tone.leafDark) + pot(50, 80, 38),
  ),
  ready: drawing(chip(burst(50, 42, 30, 46, 12), 0xffe98a), flower(50, 38, 56), pot(50, 80, 42)),
  slow: drawing(
    form('M4 92Q2 78 20 78h50q2-18 8-34 8-4 12 4l6 28q0 16-16 16z', 0xa8dc5a, 4),
    limb('M80 46l-4-16M88 47l6-15', 3.4, 0xa8dc5a),
    ball(76, 28, 5, white) + ball(94, 30, 5, white),
    put(40, 44, 80, skull(SKIN), looks.tired(SKIN), wear.tuft),
  ),
  land: drawing(bed(3, 3, 31, 4, 2, 2), [19, 50, 81].map((x) => sprout(x, 30, 28)).join(''), plus(50, 78, 46)),
  diagonal: drawing(
    bed(2, 2, 47, 4, 4),
    turned(45, 50, 50, form('M50 22L64 40H55v20h9L50 78 36 60h9V40H36z', cream, 2)),
    flower(24, 76, 48, 0x6ab0ff),
    flower(76, 24, 48, 0xff6ab0),
  ),
  dew: drawing(
    around(9, 50, 44, limb('M50 10v-5', 6, gold)),
    ball(50, 44, 30, 0xffd24a),
    form('M4 74q46-18 92 0v20H4z', 0x7fd04a, 4),
    sprout(50, 82, 56),
    from(marks, 'droplet', 26, 62, 26),
    from(marks, 'droplet', 78, 58, 22),
  ),
  daily: from(wares, 'spiral-calendar', 44, 46, 88) + moves(72, 74, 52),
  fiveGrow: FIVE + flower(50, 40, 74, 0xffa0d0) + star(82, 18, 30) + star(18, 18, 30),
  fiveCoin: FIVE + from(redrawn, 'coin', 50, 42, 72) + glint(80, 14, 12),
  fiveBoots: FIVE + put(34, 38, 66, boot) + put(68, 34, 66, boot) + flower(58, 24, 20),
  lastStand: drawing(
    put(50, 36, 88, marks['fire'] ?? ''),
    form('M18 50h64l-4 45H20z', 0xffd9a0, 5, line('M80 44l-10 12 8 8-8 14', 3)),
    turned(-5, 50, 50, form('M50 18l44 30q2 9-7 9l-12-4-8 7-12-6-9 7-11-6-9 6-13-4Q4 56 6 48z', 0xd8402e, 5)),
    turned(24, 30, 44, form(box(20, 39, 24, 8, 3), 0xe8c088, 1) + form(box(28, 31, 8, 24, 3), 0xe8c088, 1)),
    face('fierce', 50, 76, 46),
  ),
  brave: drawing(
    from(redrawn, 'red-heart', 50, 44, 84),
    face('brave', 50, 40, 48),
    turned(-28, 20, 72, put(20, 72, 40, mirrored(glove))),
    turned(28, 80, 72, put(80, 72, 40, glove)),
  ),
  barrow: drawing(
    flower(34, 26, 38) + sprout(60, 46, 44),
    limb('M78 50L97 36M30 80l10 14M70 76l6 18', 5, wood),
    form('M6 44h78L70 78H26z', 0x4aa8e8, 5),
    ball(24, 84, 12, iron) + ball(24, 84, 5, steel),
  ),
  sleep: drawing(
    form(oval(50, 50, 46), 0x3f4a90, 3, paint(oval(24, 40, 1.8) + oval(40, 18, 1.8) + oval(84, 54, 1.8), white)),
    from(marks, 'crescent-moon', 73, 26, 34),
    house(42, 64, 58),
    heart(76, 72, 34),
  ),
  supply: put(46, 46, 86, wares['credit-card'] ?? '') + put(68, 66, 56, plants.TouDanShou),
  sizes: drawing(
    sprout(22, 50, 34) + pot(22, 62, 32),
    limb('M74 56V34', 5, tone.leafDark) + leaf(74, 52, 22, -62, tone.leaf) + flower(74, 24, 46) + pot(74, 62, 36),
    turned(90, 50, 88, form('M50 62L64 78H55v20h9L50 114 36 98h9V78H36z', gold, 2)),
  ),
  boss: drawing(
    form(burst(50, 50, 34, 48, 10), 0xff5a3c, 3),
    put(50, 46, 78, heads.boss),
    turned(-30, 64, 34, form(box(52, 30, 24, 9, 4), 0xffd9a8, 1), paint(box(60, 31, 8, 7, 1), 0xe0a070)),
  ),
  /** Each race of plants gives it a colour. */
  shirt: form(
    'M33 9Q50 24 67 9L96 25 85 51 75 45V93H25V45L15 51 4 25z',
    white,
    6,
    line('M31 10Q50 32 69 10', 5, 0xb8b8b8) + line('M25 46V28M75 46V28', 2, 0x8a8a8a),
  ),

  pupil: drawing(put(50, 58, 84, redrawn['sunflower'] ?? ''), put(50, 14, 40, redrawn['crown'] ?? ''), up(84, 74, 32)),
  rain: drawing(
    line('M24 44l-4 12M42 46l-4 12M60 46l-4 12M78 44l-4 12', 5, 0x58c0ff),
    cloud(50, 26, 76),
    sprout(20, 92, 36) + sprout(50, 92, 36) + sprout(80, 92, 36),
  ),
  shuffle: drawing(
    form(
      'M10 14q40-14 80 0 2 10-14 14 6 10-10 14 4 10-8 14 2 18-10 38-4-20-16-36Q16 46 22 38 6 30 10 14z',
      0x9fd8f0,
      5,
      line('M14 24q36 10 66 2M24 42q24 8 44 0M34 58q12 4 24-2', 3, 0x4a88b8),
    ),
    pot(20, 64, 30) + sprout(20, 54, 26),
    flower(82, 58, 34),
    from(marks, 'mushroom', 56, 16, 30),
  ),
  makeover: drawing(
    from(marks, 'mushroom', 26, 70, 50),
    flower(72, 72, 50),
    turned(45, 50, 34, form(box(46, 28, 9, 44, 4), night, 2), form(box(46, 28, 9, 10, 3), white, 1)),
    star(66, 20, 42),
    glint(34, 16, 9),
    glint(92, 40, 7),
  ),
} as const;
