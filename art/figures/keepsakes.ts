/*
 * Builds two records of SVG markup strings, each picture stored under the name of an object, plant
 * or plant part. Path data on a field of 100 × 100 goes through pen helpers such as `form`, `limb`
 * and `line`, and the strings they return are joined with `+` or handed to `drawing` or `turned`.
 * Order matters, because SVG paints later elements over earlier ones. Everything is built once,
 * while the module loads. `keepsakes` is spread into `redrawn`, while `relics` is exported
 * separately. Slanting things are drawn straight and then turned, so their paths may run past the
 * field, as the baguette does from -4 to 104.
 */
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
  gloss,
  leaf,
  limb,
  line,
  oval,
  paint,
  puffy,
  put,
  shaded,
  tone,
  turned,
} from '../pen';
import { face } from './faces';

/**
 * These are plain colour numbers, interchangeable with the 0x literals used beside them. They are
 * read from `tone` while the module loads and end up inside the finished strings, so changing
 * `tone` later at run time would not recolour a picture. An edit to the palette reaches just the
 * entries that use these names: the straw doll's body, for instance, repeats 0xf0c860 in its arms,
 * legs and trunk, and those have to be changed together to keep it one colour. Calls that give no
 * colour, like the shrimp tail's `line('M50 82v14', 1.8)`, leave the choice to the pen.
 */
const { gold, red, wood, iron, cream, white, night } = tone;
/**
 * The palette's leaf colour needs another name here, because `leaf` is already the imported
 * function that draws a leaf; taking it from `tone` under its own name would declare the same
 * identifier twice and the module would not compile. It is often paired with the literal 0x4aad3c
 * so that neighbouring leaves stand apart. In the herb the two swap sides from pair to pair: the
 * upper pair has `green` at the positive angle, the middle pair at the negative one, and the
 * lowest pair at the positive one again. Keep the two colours distinct, or the pairs merge into
 * one shape.
 */
const green = tone.leaf;

/** A heart that grows from a point upwards: the leaf of a clover. */
const heart = (colour: number): string =>
  form(
    'M50 49Q31 34 31 18 33 4 44 6q6 2 6 8 0-6 6-8 11-2 13 12 0 16-19 31z',
    colour,
    3,
    line('M50 46V24', 1.8, shaded(colour)),
  );

/**
 * The stem runs from the centre 50,50 to 58,96 and comes first in the string, so the leaves cover
 * its upper end. One heart, whose point is at 50,49, is repeated about that centre. `first` keeps
 * the stem clear of the leaves: four leaves are 360 / 4 = 90 degrees apart, and starting at 45
 * puts them at 45, 135, 225 and 315, leaving straight down, 180, free. Three leaves starting at 0
 * stand at 0, 120 and 240, which also leaves 180 free. Starting four leaves at 0 would lay one
 * along the stem.
 */
const clover = (leaves: number, first: number): string =>
  limb('M50 50q0 24 8 46', 6, tone.leafDark) + around(leaves, 50, 50, heart(0x4fc040), first);

/** These stand in for the emoji of their names. */
export const keepsakes: Record<string, string> = {
  'hiking-boot': drawing(
    form('M20 8h40l1 10H20z', cream, 2, line('M30 6v12M40 6v12M50 6v12', 1.6, 0xc9a878)),
    form(
      'M18 16h44l2 24q8 14 24 17 10 3 10 23H14z',
      0xc9783a,
      6,
      paint('M70 50q30 0 30 40H66q8-20 4-40z', 0x9a5426) + line('M22 60h20v14H22zM26 58v-4M34 58v-4', 2, 0x7a3f18, 0.7),
    ),
    form(box(12, 78, 86, 13, 5), night, 2),
    line('M50 26l18-3M52 36l18-5M56 46l18-7', 5, red),
  ),
  'four-leaf-clover': clover(4, 45),
  shamrock: clover(3, 0),
  herb: drawing(
    limb('M50 96Q44 60 52 18', 4.4, tone.leafDark),
    leaf(52, 24, 24, 8, 0xa8e060),
    leaf(50, 44, 34, 52, green) + leaf(50, 44, 34, -48, 0x4aad3c),
    leaf(49, 64, 38, 62, 0x4aad3c) + leaf(49, 64, 38, -60, green),
    leaf(49, 82, 32, 72, green) + leaf(49, 82, 32, -72, 0x4aad3c),
  ),
  feather: turned(
    34,
    50,
    50,
    form(
      'M50-8q28 24 24 58l-8 3 6 7q-2 14-14 24H42Q26 70 26 48l9-2-8-8Q30 10 50-8z',
      0x2fc0b0,
      5,
      paint('M20-10h70v26q-20 8-50 2z', 0x58a8ff) + paint('M20 62h70v40H20z', 0xbff07a),
    ),
    limb('M50 8V108', 2.6, cream, 1.2),
  ),
  'cherry-blossom':
    around(5, 50, 50, form('M50 48Q22 34 30 12 38 2 46 7l4 6 4-6q8-5 16 5 8 22-20 36z', 0xff9ac8, 4)) +
    around(5, 50, 50, line('M50 42V28', 2.4, 0xd8407a), 36) +
    ball(50, 50, 9, gold),
  hibiscus: drawing(
    leaf(62, 66, 40, 124, green, 0.5),
    around(
      5,
      48,
      48,
      form('M48 50Q20 38 26 16 38-2 50 6q20-4 22 14 0 18-24 30z', 0xff62b0, 5, line('M48 44V18', 2, 0xb82a78)),
    ),
    ball(48, 48, 10, 0xc81f6a),
    limb('M48 48L66 24', 4, gold),
    paint(oval(66, 17, 3) + oval(73, 22, 3) + oval(72, 30, 3), 0xfff0a0),
  ),
  'leaf-fluttering-in-wind':
    leaf(46, 92, 62, -38, 0x4aad3c, 0.46) +
    leaf(44, 94, 84, 26, 0x7fd04a, 0.44) +
    limb('M44 92l-6 6', 4, tone.leafDark),
  beans: drawing(
    turned(
      -24,
      34,
      60,
      form('M34 30c16 0 22 16 18 30s2 30-16 32S8 76 12 58s8-28 22-28z', 0xd8506e, 6),
      gloss(24, 46, 6, -60),
    ),
    turned(
      22,
      68,
      44,
      form('M68 10c14 0 20 14 17 27s2 28-14 30-25-14-22-30 6-27 19-27z', 0xffb03a, 6),
      gloss(59, 24, 6, -60),
    ),
  ),
  'fallen-leaf': turned(
    40,
    50,
    50,
    form(
      'M50 2q34 26 26 58-8 24-26 28-18-4-26-28Q16 28 50 2z',
      0xf08a3a,
      6,
      paint('M50 0q40 28 28 62-8 22-28 28z', 0xd9642a),
    ),
    line('M50 20v66M50 40l14-10M50 40L36 30M50 60l16-10M50 60L34 50', 2.6, 0x8a3a14),
    limb('M50 86v16', 3.4, 0x8a5426),
  ),
  'maple-leaf': drawing(
    limb('M50 74v22', 4, 0x8a5426),
    form(
      'M50 4l10 20 12-6-2 26 16-14 2 12 10 2-14 18 4 10-30 4-8 6-8-6-30-4 4-10L2 44l10-2 2-12 16 14-2-26 12 6z',
      0xf0503a,
      6,
      line('M50 78V26M50 66L26 46M50 66l24-20', 2.6, 0x9a1f1a),
    ),
  ),
  'spiral-shell': turned(
    -28,
    50,
    50,
    form('M50 2q10 4 12 14l-24 8q2-16 12-22z', 0xffd8b8, 3),
    form('M34 18q20 6 34-4 8 10 6 20-26 14-50 4 0-12 10-20z', 0xffc0a0, 4),
    form('M20 36q30 12 58-4 12 12 10 28-36 18-76 4-2-18 8-28z', 0xffa88a, 5),
    form(
      'M10 62q40 14 80-4 6 30-30 40-40 4-50-36z',
      0xff9a80,
      6,
      paint(oval(62, 82, 20, 14), 0xfff0e0) + paint(oval(65, 84, 13, 9), 0xd8607a),
    ),
  ),
  hole:
    form(oval(50, 56, 46, 30), 0x8a5a34, 4) +
    chip(oval(50, 54, 34, 19), 0x3a2414) +
    paint(oval(50, 60, 26, 11), 0x22140a),
  'baguette-bread': turned(
    -38,
    50,
    50,
    form(
      box(-4, 32, 108, 37, 18),
      0xe0944a,
      7,
      line('M18 34q10 12 6 26M42 34q10 12 6 26M66 34q10 12 6 26', 7, 0xffe0a8),
    ),
  ),
  worm: drawing(
    limb('M16 84Q34 96 42 78T62 64Q74 62 73 40', 17, 0xff8aa0),
    line('M28 82l2 11M36 74l12 6M54 60l3 13', 2.4, 0xc84a68),
    ball(72, 30, 21, 0xff9ab0),
    face('cute', 72, 31, 32),
  ),
  'fried-shrimp': turned(
    32,
    50,
    50,
    form('M50 76L32 98q18 6 36 0z', red, 3, line('M50 82v14', 1.8)),
    form(puffy(50, 42, 24, 40, 13), 0xf5b04a, 6, paint(puffy(44, 32, 8, 20, 7), 0xffdc90)),
    line('M40 56l4 4M58 44l4 4M46 72l4-3M56 24l3 4', 3, 0xb8701e),
  ),
  'light-bulb': drawing(
    both(form('M48 34Q30 8 12 18q0 20 34 22z', 0xd8f4ff, 3)),
    ball(50, 66, 19, 0xd8f53a, 26),
    paint('M31 62h38v5H31zM34 77h32v5H34z', 0x8aa81a),
    ball(50, 36, 17, night),
    face('cute', 50, 37, 28),
    line('M42 21Q38 8 30 8M58 21q4-13 12-13', 2.4),
  ),
  'ear-of-corn': drawing(
    form(
      'M50 4q24 12 24 46T50 96 26 50 50 4z',
      gold,
      6,
      line('M20 22h60M20 34h60M20 46h60M20 58h60M20 70h60M38 0v100M50 0v100M62 0v100', 1.8, 0xd98a10),
    ),
    form('M52 98Q6 92 8 40q22 8 34 34 6 12 10 24z', green, 4, line('M18 54q10 18 28 36', 1.8, 0x2a7a2a)),
    form('M48 98q46-6 44-58-22 8-34 34-6 12-10 24z', 0x4aad3c, 4, line('M82 54q-10 18-28 36', 1.8, 0x2a7a2a)),
  ),
  'glowing-star': drawing(
    around(8, 50, 50, limb('M50 8V2', 4, 0xfff07a)),
    form(burst(50, 52, 21, 41, 5), gold, 5),
    face('happy', 50, 54, 32),
  ),
};

/** What is found in the demon city, and parts of plants that genes are named after. */
export const relics: Record<string, string> = {
  whetstone: drawing(
    form(box(6, 68, 88, 24, 7), wood, 5),
    form(box(13, 52, 74, 24, 5), 0x8fb0d0, 5, line('M20 60h24M52 66h22', 2, white, 0.6)),
    turned(
      -20,
      50,
      40,
      form('M26 32h62q8 2 10 6-6 10-20 10H26z', 0xe6eefa, 4),
      form(box(-2, 30, 28, 15, 6), red, 3),
      form(box(22, 27, 8, 21, 3), gold, 2),
    ),
    chip(burst(80, 16, 4, 10, 6), gold) + glint(92, 40, 6, 0xfff07a),
  ),
  gluePot: drawing(
    turned(30, 60, 30, limb('M60 40V12', 6, wood), form(box(53, 0, 14, 14, 4), red, 2)),
    form('M20 34h60q16 16 10 40-4 20-40 20T10 74q-6-24 10-40z', 0x9a62e8, 7),
    form(oval(50, 34, 32, 9), 0xfff0c0, 2),
    form(
      'M18 34q32 14 64 0 6 6 2 12-5 6-9 0-4-4-6 4-1 16-8 16t-7-16q0-5-5-5t-5 6q0 7-6 7t-6-8q-1-5-6-4-10 2-8-12z',
      0xfff0c0,
      3,
    ),
    gloss(22, 62, 7, -70),
  ),
  bossBasher: put(
    46,
    54,
    82,
    turned(
      36,
      50,
      50,
      limb('M50 40V104', 9, 0x6a3cc4),
      line('M46 78l8-5M46 88l8-5M46 98l8-5', 3, gold),
      form(box(10, 2, 80, 40, 7), 0x8a90b0, 7),
      both(form(box(4, -2, 16, 48, 5), gold, 3)),
      form('M50 6l13 16-13 16-13-16z', 0xc46aff, 3),
      glint(46, 18, 5),
    ),
  ),
  gardenSign: drawing(
    form(box(43, 56, 14, 39, 3), wood, 3),
    leaf(46, 94, 26, -62, green) + leaf(54, 94, 26, 62, green),
    form(box(6, 12, 88, 50, 9), 0xe0a860, 6, line('M6 37h40M62 37h40', 2, 0x9a6a30, 0.5)),
    around(6, 50, 37, chip(oval(50, 25, 6, 8), white)) + ball(50, 37, 7, gold),
    both(paint(oval(16, 21, 2.4) + oval(16, 53, 2.4), iron)),
  ),
  strawDoll: drawing(
    both(form('M36 62L8 52l6 10-10 4 12 4-4 10 26-8z', 0xf0c860, 3)),
    both(form('M48 78L30 98l20-2z', 0xf0c860, 2)),
    form('M34 58h32l6 30q-22 8-44 0z', 0xf0c860, 4, line('M40 60l-3 28M50 60v30M60 60l3 28', 1.8, 0xb8862a)),
    limb('M32 66q18 8 36 0', 5, red),
    ball(50, 38, 24, 0xffdc80),
    face('smile', 50, 40, 38),
    form('M30 22Q34 2 50 2t20 20z', 0xd9a040, 3, paint('M20 15h60v7H20z', red)),
    form('M12 24q38-12 76 0-4 7-38 6t-38-6z', 0xd9a040, 2),
  ),
  root: drawing(
    leaf(50, 26, 24, -34, green) + leaf(50, 26, 24, 34, green),
    limb('M34 58Q20 64 14 82M64 60q16 4 20 22M50 80q2 10-4 18', 5, 0xd99a58),
    form(
      'M50 22q30 2 28 26-2 24-24 40-4 4-8 0-22-16-24-40-2-24 28-26z',
      0xe8b070,
      6,
      line('M30 42h14M56 52h16M38 64h12', 2.4, 0xa86a2a),
    ),
    gloss(34, 36, 6),
  ),
  stem: drawing(
    leaf(52, 66, 38, 62, green) + leaf(48, 44, 36, -62, 0x4aad3c),
    form('M40 98q6-46 2-88h16q-6 44 2 88z', 0x8fd84a, 4, line('M36 36h28M36 62h28', 3, 0x3f8a2a)),
    form(oval(50, 10, 9, 5), 0xd8f59a, 1),
  ),
};
