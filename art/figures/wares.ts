/*
 * Makes a second table of SVG strings keyed by emoji name, out of the same drawing functions and
 * the same field of about 100 units. Where two entries share a shape, a small function takes what
 * differs, such as the colour or the place of the foot, and returns the finished markup. Parts are
 * listed from back to front, because SVG paints them in that order. Several long things are laid
 * out upright and turned as a whole: the dagger points up from y 101 to −2 before −135 degrees
 * swing its tip to the lower left. All strings are ready once the module has loaded.
 */
import {
  around,
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  fast,
  form,
  glint,
  gloss,
  INK,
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
 * The leaf colours are missing from this list on purpose: `leaf` is the name of an imported
 * drawing function, so the plants below read `tone.leaf` and `tone.leafDark` in full.
 */
const { gold, red, wood, steel, iron, cream, white, night } = tone;
/**
 * The pale body of both the hourglass and the test tube. What they hold, sand or liquid, is passed
 * to `form` as an inner part over this colour, so it has to stay light enough for gold and green
 * to stand out from it.
 */
const GLASS = 0xd8f2ff;

/**
 * A ticket from x 5 to 95 with a round notch in both short sides. On the right the `q` curve goes
 * in from (95, 41) to (86, 50), and `t` mirrors its control point to come out smoothly at (95,
 * 59); the left side does the same in reverse. So the notches are 9 deep and 18 high, centred on y
 * 50. The pale inner frame runs from x 20 to 80 and clears them by 6 units. `admission-tickets`
 * uses it twice, with a smaller, turned, darker ticket behind.
 */
const ticket = (colour: number): string =>
  form('M5 24h90v17q-9 1-9 9t9 9v17H5V59q9-1 9-9t-9-9z', colour, 4, line(box(20, 32, 60, 36, 5), 2.2, white, 0.85));

/**
 * A finished drawing, used by `spiral-calendar`. The day boxes come from one index: `at % 3` picks
 * the column and `Math.floor(at / 3)` the row, so 4 gives x 42 and y 67. The grid spans x 21 to 78
 * and y 47 to 81, below the red header, which ends at y 38. Joining the boxes into one path lets a
 * single `paint` fill them all. The green tick lies over the first box. `tear-off-calendar`
 * repeats the card, header and rings with its own code, so change both if they are to match.
 */
const calendar = drawing(
  form(box(10, 16, 80, 77, 12), cream, 4, chip('M0 10h100v28H0z', red)),
  both(limb('M31 9v15', 5, steel)),
  paint(
    [0, 1, 2, 3, 4, 5].map((at) => box(21 + (at % 3) * 21, 47 + Math.floor(at / 3) * 20, 15, 14, 3)).join(''),
    0xe8b870,
  ),
  line('M22 53l5 6 10-14', 4.4, 0x3da32a),
);

/**
 * Drawn upright and then turned 45 degrees about the centre. The outline is a shaft 12 wide with
 * two teeth that stand out 13 units to the right, at y 66 to 75 and 81 to 91. The head follows the
 * shaft so that it covers the shaft's upper end at y 40. The hole is not cut out: it is an oval in
 * the key's own colour after three steps of `shaded`, so it follows whatever colour is passed.
 * `old-key` and `key` differ in that colour alone.
 */
const key = (colour: number): string =>
  turned(
    45,
    50,
    50,
    form('M44 40h12v26h13v9H56v6h13v10H56v7H44z', colour, 3),
    form(puffy(50, 24, 17, 17, 5), colour, 4),
    chip(oval(50, 23, 7.5), shaded(shaded(shaded(colour)))),
  );

/**
 * A stem with two uneven leaves, measured upwards from `foot`, the y of its lower end. With foot
 * 84 and size 56 the stem rises 33.6 to y 50.4, and the leaves start at 56 and 52.64, just below
 * its top, with sizes 44.8 and 50.4. The minus sign makes the relative `v` go up. Both callers add
 * their soil or pot afterwards and rely on it to hide the cut end: the seedling's mound peaks at y
 * 74, and the pot's rim covers y 57 to 70 around a foot at 62.
 */
const sprout = (foot: number, size: number): string =>
  limb(`M50 ${foot}v${-size * 0.6}`, 4.4, tone.leafDark) +
  leaf(50, foot - size * 0.5, size * 0.8, -62, tone.leaf, 0.48) +
  leaf(50, foot - size * 0.56, size * 0.9, 48, tone.leaf, 0.48);

/** Things that stand in for the emoji of these names. They keep about the emoji's hue, since pictures turn it. */
export const wares: Record<string, string> = {
  'admission-tickets':
    turned(10, 50, 50, put(50, 53, 92, ticket(0xd8306a))) +
    ticket(0xff5a88) +
    fast(paint(burst(50, 51, 6, 13, 5), 0xfff3b0)),
  ticket: ticket(0xffc83a) + paint(burst(50, 51, 6, 13, 5), 0xe07a12),
  'spiral-calendar': calendar,
  'tear-off-calendar': drawing(
    form(box(10, 16, 80, 77, 12), cream, 4, chip('M0 10h100v28H0z', 0x48a4f5)),
    both(limb('M31 9v15', 5, steel)),
    line('M37 51h26L47 81', 8, red),
  ),
  'crystal-ball': drawing(
    fast(form('M28 74h44l10 19H18z', gold, 3)),
    form(oval(50, 44, 37), 0xa878ff, 7, line('M30 56q20 16 36-6 6-18-12-18-12 4-6 16', 4, 0xe8d8ff, 0.7)),
    gloss(33, 24, 10),
    glint(70, 28, 7),
  ),
  fireworks: drawing(
    around(10, 38, 38, limb('M38 24V10', 4.4, 0xff5a88)),
    around(8, 72, 62, limb('M72 52V43', 4, 0x58c8ff)),
    chip(burst(38, 38, 5, 10, 5), gold),
    chip(burst(30, 82, 6, 12, 5), gold),
    chip(burst(82, 18, 5, 10, 5), 0x9be03c),
  ),
  'party-popper': drawing(
    limb('M46 42q-6-18 8-30M60 56q16-8 30 0', 4, 0x58c8ff),
    limb('M54 48q8-16 18-10t12-16', 4, 0xff5a88),
    form('M8 92l22-56 34 34z', gold, 4, line('M14 56l30 28M8 74l18 16', 7, red)),
    turned(45, 47, 53, chip(oval(47, 53, 24, 7), 0xc9781a)),
    chip(burst(72, 13, 4, 8, 5), gold) + ball(28, 20, 4, 0x9be03c) + ball(84, 74, 4.5, 0xa878ff),
  ),
  'vs-button': drawing(
    form(burst(50, 50, 36, 48, 12), red, 4, paint(burst(50, 50, 27, 37, 12), 0xff9a2e)),
    limb('M24 34l11 32 11-32M74 38q-6-7-14-3-8 7 4 14 14 8 5 16-8 4-15-4', 7, white, 2.4),
  ),
  'love-letter':
    form(box(6, 22, 88, 60, 8), cream, 4, line('M6 80l34-30M94 80L60 50', 1.6) + chip('M2 18h96L50 60z', white)) +
    form('M50 70Q32 57 35 47q8-9 15 2 7-11 15-2 3 10-15 23z', red, 2),
  envelope:
    form(box(6, 20, 88, 62, 8), cream, 4, line('M6 80l34-30M94 80L60 50', 1.8) + chip('M2 16h96L50 60z', white)) +
    ball(50, 57, 9, red),
  pig: drawing(
    both(form(box(24, 76, 16, 18, 5), 0xf07a9a, 2)),
    fast(ball(50, 16, 11, gold)),
    both(form('M16 42l-3-24 24 10z', 0xf07a9a, 2)),
    form(oval(50, 56, 43, 33), 0xffa0b8, 6),
    line('M39 28h22', 4.4),
    gloss(24, 42, 7, -45),
    both(paint(oval(33, 51, 4.4, 5.4), INK), paint(oval(32, 49, 1.6), white), paint(oval(20, 63, 6, 4), 0xff5a78, 0.5)),
    ball(50, 64, 15, 0xff86a4, 11),
    both(paint(oval(45, 64, 2.4, 3.6), 0xa82a50)),
  ),
  prohibited: limb(`${oval(50, 50, 39)}M23 23l54 54`, 9, red),
  microscope: drawing(
    limb('M58 28q30 12 20 42-4 10-14 14', 9, 0x58a8f0),
    turned(
      24,
      48,
      34,
      form(box(40, 4, 16, 12), night, 1),
      form(box(37, 14, 22, 34, 4), white, 3),
      form(box(42, 48, 12, 9, 2), gold, 1),
    ),
    form(box(16, 66, 46, 7), iron, 1),
    leaf(32, 66, 14, -30, tone.leaf),
    form(box(16, 82, 70, 12, 6), 0x58a8f0, 3),
    ball(76, 52, 7, gold),
  ),
  toolbox: drawing(
    limb('M36 32V20q0-5 5-5h18q5 0 5 5v12', 5, iron),
    form(box(8, 32, 84, 56, 8), red, 6, line('M8 54h84', 2)),
    both(form(box(22, 47, 12, 16, 3), steel, 2)),
    gloss(24, 39, 8, 0),
  ),
  'money-bag': drawing(
    form('M38 26L28 8q12 5 22 0 10 5 22 0L62 26z', 0xe8b058, 3),
    form('M38 26h24q30 22 28 48-2 20-40 20T10 74Q8 48 38 26z', 0xe8b058, 7),
    form(box(34, 22, 32, 8, 4), red, 1),
    ball(50, 63, 18, 0xffd630),
    paint('M48 75v-8q-10 0-10-10 10-1 12 6 1-11 12-11 1 13-10 14v9z', 0xc9740f),
  ),
  dna: turned(
    28,
    50,
    50,
    limb('M34 22h32M39 32h22M39 68h22M34 78h32', 4, gold),
    limb('M30 10v8C30 44 70 56 70 82v8', 8, 0x48b8f5),
    limb('M70 10v8C70 44 30 56 30 82v8', 8, 0xff5a88),
  ),
  pick: turned(
    -40,
    50,
    50,
    limb('M50 16v80', 8, wood),
    form('M6 36Q22 8 50 8t44 28Q72 22 50 24 28 22 6 36z', steel, 3),
    form(box(42, 5, 16, 22), iron, 2),
  ),
  shield:
    form('M50 6l38 12v32q0 30-38 44Q12 80 12 50V18z', steel, 3) +
    form('M50 15l29 9v26q0 23-29 35-29-12-29-35V24z', 0x3c9cf5, 0, paint('M50 0h50v100H50z', 0x1a5ac8, 0.4)) +
    fast(leaf(50, 68, 38, 0, 0xffe27a)),
  sparkles: drawing(
    form('M60 14q4 32 34 38-30 6-34 38-4-32-34-38 30-6 34-38z', 0xffd630, 4),
    chip(
      'M22 8q2 13 14 15-12 2-14 15-2-13-14-15 12-2 14-15zM22 66q2 11 12 13-10 2-12 13-2-11-12-13 10-2 12-13z',
      0xfff0a0,
    ),
  ),
  seedling: sprout(84, 56) + form('M20 92q4-18 30-18t30 18z', 0x9a6238, 3),
  'potted-plant': sprout(62, 48) + form('M28 66h44l-6 28H34z', 0xe0814a, 4) + form(box(23, 57, 54, 13, 4), 0xf09a5c, 2),
  'hourglass-not-done': drawing(
    form(
      'M24 14h52q2 26-20 36 22 10 20 36H24q-2-26 20-36-22-10-20-36z',
      GLASS,
      2,
      paint('M20 30h60L52 52v18l22 16H26l22-16V52z', gold),
    ),
    form(box(16, 6, 68, 11, 5), wood, 2),
    form(box(16, 83, 68, 11, 5), wood, 2),
  ),
  'fishing-pole': drawing(
    line('M86 10v44', 1.6),
    limb('M12 92Q30 24 86 10', 4.4, wood),
    limb('M12 92l6-18', 7, red),
    ball(31, 66, 7, steel),
    form('M86 78l-9 14h18z', 0x2f8cf0, 1),
    form('M86 46q18 16 0 36-18-20 0-36z', 0x58c0ff, 3),
    paint(oval(83, 57, 2), INK),
  ),
  scroll:
    form('M24 12h56v66H24z', 0xffe6b0, 4, line('M35 36h34M35 48h34M35 60h22', 3.4, 0xc08a48)) +
    form(box(14, 8, 74, 15, 7), 0xf0c880, 2) +
    form(box(14, 74, 74, 17, 8), 0xf0c880, 2),
  basket:
    limb('M22 50Q24 10 50 10t28 40', 6, wood) +
    form('M10 50h80L80 92H20z', 0xe0a858, 6, line('M10 66h80M10 79h80M36 50l2 44M64 50l-2 44', 2, 0x8a5426)) +
    form(box(6, 45, 88, 11, 5), wood, 2),
  'old-key': key(0xe8a840),
  key: key(gold),
  joker:
    form(box(19, 6, 62, 88, 9), cream, 3) +
    form(box(25, 12, 50, 76, 5), 0x9a62e8, 0, around(8, 50, 50, paint('M50 50L43 0h14z', white, 0.25))) +
    chip(burst(50, 52, 10, 20, 5), gold),
  clipboard: drawing(
    form(box(16, 12, 68, 82, 9), wood, 3),
    form(box(23, 20, 54, 66, 4), cream, 2),
    form(box(35, 6, 30, 16, 6), steel, 2),
    line('M29 40l5 5 8-11M29 64l5 5 8-11', 4.6, 0x3da32a),
    line('M50 41h19M50 65h19', 4.6, 0xc9a06a),
  ),
  gear:
    around(8, 50, 50, form(box(40, 6, 20, 22, 4), 0x9ab0d0, 2)) +
    ball(50, 50, 32, 0xb0c4e0) +
    chip(oval(50, 50, 13), iron),
  'open-book':
    form('M4 26h92v58q-26-4-46 6-20-10-46-6z', 0x3c8ce0, 2) +
    both(
      form(
        'M10 18q24-6 40 8v56q-16-12-40-8z',
        cream,
        2,
        line('M18 34q14-2 24 5M18 46q14-2 24 5M18 58q14-2 24 5', 2.6, 0xc9a06a),
      ),
    ),
  'test-tube': turned(
    32,
    50,
    50,
    form(
      'M37 12h26v68q0 15-13 15T37 80z',
      GLASS,
      3,
      paint('M30 44h40v60H30z', 0x6fdc3c) + paint(oval(46, 60, 3) + oval(54, 74, 4), white, 0.7),
    ),
    form(box(32, 6, 36, 11, 5), steel, 2),
  ),
  'triangular-flag': limb('M24 10v82', 5, wood) + form('M27 12l62 24-62 26z', red, 4),
  'nazar-amulet':
    form(
      'M50 6q4 16 22 30t12 36Q76 94 50 94T16 72Q10 50 30 36q6 8 10 6 2-20 10-36z',
      0x3c78f5,
      5,
      paint(oval(50, 68, 22, 20), 0xbfeaff),
    ) + glint(50, 67, 16),
  dagger: turned(
    -135,
    50,
    50,
    form('M50 -2l11 18v48H39V16z', 0xe6eefa, 4, line('M50 12v50', 1.6, iron, 0.5)),
    limb('M50 72v18', 7, 0x9a4a22),
    form(box(31, 62, 38, 10, 5), gold, 2),
    ball(50, 95, 6, gold),
  ),
  'credit-card':
    form(box(5, 20, 90, 60, 10), 0x48a4f5, 4, paint('M0 32h100v12H0z', night) + line('M42 64h14M64 64h18', 4, white)) +
    chip(box(14, 55, 19, 15, 3), gold),
  'magnifying-glass-tilted-left':
    limb('M62 62l24 24', 11, wood) + ball(41, 41, 33, gold) + ball(41, 41, 24, 0xa8e4ff) + gloss(33, 31, 8),
  'speech-balloon':
    form('M50 12c26 0 44 14 44 32S76 76 50 76l-28 14 6-18Q6 62 6 44c0-18 18-32 44-32z', white, 5) +
    paint(oval(31, 44, 5) + oval(50, 44, 5) + oval(69, 44, 5), 0x48a4f5),
  'full-moon': form(
    oval(50, 50, 43),
    0xfff0b0,
    7,
    paint(oval(34, 36, 8) + oval(62, 60, 11) + oval(36, 68, 5), 0xe8c870, 0.7),
  ),
  'red-apple':
    limb('M50 28q0-12 5-18', 4, wood) +
    leaf(53, 20, 26, 70, tone.leaf) +
    form('M50 28c30-14 46 14 38 40-8 24-24 28-38 22-14 6-30 2-38-22-8-26 8-54 38-40z', red, 7) +
    gloss(28, 42, 8, -55),
  coral: limb('M50 92V20M50 70Q22 66 20 36M24 54L10 50M50 56q26-2 28-28M74 46l16 4M50 38L38 24', 9, 0xff8a6a),
  amphora:
    both(limb('M34 22Q12 18 20 44', 4, 0xc9683a)) +
    form(
      'M36 12h28q-6 14 4 20 22 20-10 52l6 10H34l6-10Q8 52 30 32q10-6 6-20z',
      0xe8884a,
      6,
      paint('M10 44h80v14H10z', 0x5a3040) + line('M16 54l7-7 7 7 7-7 7 7 7-7 7 7 7-7 7 7 7-7', 2, gold),
    ),
  'hatching-chick':
    ball(50, 42, 30, 0xffe04a) +
    face('eyes', 50, 41, 40) +
    chip('M43 47h14l-7 9z', 0xff7a24) +
    form('M14 56l13 10 11-10 12 11 12-11 11 10 13-10q2 38-36 38T14 56z', cream, 5),
};
