/*
 * Builds the SVG markup for two tables with one entry per garden: the building to be defended, and
 * a length of border. Path helpers such as box, oval and puffy give outlines, form, chip, paint
 * and line turn these into markup, and drawing or a plain + joins the pieces from back to front,
 * since SVG paints later elements over earlier ones. The strings are made once, when the module
 * loads, and later code only looks them up. Because both tables are typed as Record over
 * GardenKey, a new garden does not compile until it has an entry in each.
 */
import type { GardenKey } from '../../config/gardens';
import {
  ball,
  both,
  box,
  chip,
  drawing,
  form,
  glint,
  leaf,
  limb,
  line,
  oval,
  paint,
  puffy,
  shaded,
  tone,
} from '../pen';
import { door, pane, props } from './props';

/**
 * The colours are worked into the strings at load, so changing tone while the program runs would
 * not alter a finished building. The leaf colour stays written as tone.leaf, because leaf is
 * already the imported drawing function and a second binding of that name would not compile.
 */
const { gold, red, wood, cream, white } = tone;
/**
 * A pale yellow, red 255, green 226 and blue 122, for windows and lamps that look lit from inside.
 * Not every garden uses it: canyon hands its own 0x48c0c8 to pane and snow fills its doorway with
 * 0xffc24a, so a change here leaves those two as they are.
 */
const WARM = 0xffe27a;

/**
 * Gives the horizontal joints of a wall as one path: heights 54 and 62 become "M0 54h100M0
 * 62h100". The lines cross the whole field however narrow the wall is, so the result belongs in
 * the detail argument of form, as the callers have it, and not in a drawing by itself. Pass the
 * wall's own colour; it is shaded twice here to stand out against the wall. Heights count from the
 * top of the field, not of the wall: the pond wall spans 42 to 86 and its joints lie at 54, 62, 70
 * and 78, so moving a wall means moving its heights too.
 */
const courses = (colour: number, ...heights: number[]): string =>
  line(heights.map((y) => `M0 ${y}h100`).join(''), 0.9, shaded(shaded(colour)), 0.7);

/** What the player defends in each garden, on fields of 100 × 100. */
export const bases: Record<GardenKey, string> = {
  lawn: props.cottage,
  patch: drawing(
    form(
      'M12 94V48l12-22 26-12 26 12 12 22v46z',
      0xe04a38,
      3,
      line('M22 20v76M33 16v80M67 16v80M78 20v76', 0.8, 0x8a2018),
    ),
    form('M50 6l30 14 16 30-7 4-15-27-24-11-24 11-15 27-7-4 16-30z', 0x6a7898, 2),
    chip(box(42, 28, 16, 16, 2), cream) + chip(box(45, 31, 10, 10, 1), WARM),
    chip(box(30, 56, 40, 38, 1), cream) +
      chip(box(34, 60, 32, 34, 1), 0xb8322a) +
      line('M35 61l30 32M65 61L35 93M50 60v34', 2.6, cream),
  ),
  pond: drawing(
    both(form(box(18, 80, 7, 16, 1), 0x8a5426, 1)),
    form(box(17, 42, 66, 44, 2), 0x7fc0e0, 3, courses(0x7fc0e0, 54, 62, 70, 78)),
    form(
      'M50 10Q74 20 95 50q-6 6-11 0-6 7-12 0-5 7-11 0-6 7-11 0-5 7-11 0-6 7-11 0-6 7-12 0-5 6-11 0Q26 20 50 10z',
      0xe8c060,
      4,
      line('M50 16v22M40 22l-12 20M60 22l12 20', 1, 0xa8781a),
    ),
    both(ball(28, 65, 7, WARM)),
    `<g transform="translate(0 -8)">${door()}</g>`,
    form(box(8, 84, 84, 6, 2), wood, 1),
  ),
  orchard: drawing(
    form('M34 50h32q0 30 12 45H22q12-15 12-45z', wood, 4),
    form(puffy(50, 34, 42, 25, 11), 0x58b83e, 6),
    ball(14, 34, 4, red) + ball(84, 26, 4, red) + ball(30, 15, 4, red) + ball(86, 44, 4, red),
    form(box(28, 34, 44, 28, 1), 0xf0c888, 2, courses(0xf0c888, 44, 53)),
    form('M50 16l29 18-3 6-26-14-26 14-3-6z', red, 2),
    pane(42.5, 39, WARM),
    form(box(21, 60, 58, 5, 2), 0xa86a34, 1),
    line('M44 65v30M56 65v30M44 72h12M44 80h12M44 88h12', 2, cream),
  ),
  pumpkins: drawing(
    form('M44 30q0-14 8-22l10 5q-6 6-5 17z', 0x6a9a3a, 2),
    both(form(oval(27, 61, 22, 33), 0xff8420, 3)),
    form(oval(50, 60, 28, 35), 0xff9a2e, 3),
    leaf(46, 28, 24, -76, tone.leaf),
    both(pane(12, 54, WARM)),
    ball(50, 45, 7, WARM),
    door(0x7a4420),
  ),
  greenhouse: drawing(
    form(
      'M7 92V58q0-10 18-12Q26 14 50 12q24 2 25 34 18 2 18 12v34z',
      0xb8f0ec,
      3,
      paint(puffy(22, 84, 12, 14, 7) + puffy(78, 84, 12, 14, 7) + puffy(50, 56, 14, 16, 8), 0x4fb868, 0.8) +
        line('M25 46v46M75 46v46M38 16q-3 30-1 76M62 16q3 30 1 76M7 64h86M25 46h50M29 30h42', 2, white),
    ),
    ball(50, 9, 4, gold),
    glint(34, 38, 5),
    form(box(5, 84, 90, 10, 2), 0xd0785a, 2),
    door(0x3fa888),
  ),
  beach: drawing(
    form('M36 32h28l10 62H26z', white, 4, paint('M0 44h100v13H0zM0 70h100v13H0z', red)),
    form(box(39, 16, 22, 16, 1), WARM, 1, line('M46 16v16M54 16v16', 1)),
    form('M35 17Q50-3 65 17z', red, 2),
    form(box(31, 29, 38, 6, 2), 0x4a78c8, 1),
    ball(50, 51, 4.5, 0x9fe0ff),
    door(0x4a78c8),
    both(form('M8 95q0-14 12-14t14 14z', 0xa8b0c4, 3)),
  ),
  snow: drawing(
    form(box(62, 18, 10, 18, 1), 0x8a94b0, 1),
    form(
      'M5 90Q5 26 50 26t45 64q-45 8-90 0z',
      0xeef9ff,
      6,
      line(
        'M0 74q50 8 100 0M10 56q40 8 80 0M24 40q26 6 52 0M22 76v16M78 76v16M32 59l-2 18M68 59l2 18M50 43v17M40 28l-3 14M60 28l3 14',
        1,
        0x6aa8d8,
      ),
    ),
    form('M31 95V80q0-20 19-20t19 20v15z', 0xd0ecff, 2),
    chip('M39 95V81q0-13 11-13t11 13v14z', 0xffc24a),
    line('M40 28V8', 1.6) + chip('M40 8l-15 5 15 6z', red),
  ),
  canyon: drawing(
    form(box(30, 16, 44, 34, 5), 0xf0b078, 3),
    form(box(8, 44, 84, 50, 6), 0xf5be88, 4, paint(box(14, 82, 12, 5, 1) + box(72, 54, 12, 5, 1), 0xd0804a)),
    ...[18, 34, 50, 66, 82].map((x) => ball(x, 52, 2.6, 0x8a5426)),
    pane(44.5, 24, 0x48c0c8),
    both(pane(17, 63, 0x48c0c8)),
    door(0x2fa0a8),
  ),
  blossom: drawing(
    form(box(33, 22, 34, 24, 1), cream, 2),
    form('M50 6q12 14 32 14-2 9-12 10H30q-10-1-12-10Q38 20 50 6z', 0x3f9a98, 2),
    form(box(18, 54, 64, 40, 1), cream, 3, both(chip('M18 50h6v46h-6z', red))),
    form('M32 39h36q10 10 29 8-2 12-16 13H19Q5 59 3 47q19 2 29-8z', 0x3f9a98, 3),
    both(ball(32, 75, 6, WARM), ball(9, 66, 4.5, red, 5.5)),
    door(red),
  ),
  moonlit: drawing(
    form('M26 46h48q8 26 6 48H20q-2-22 6-48z', 0xe8e0f8, 4),
    form(
      'M50 8c26 0 45 22 45 38 0 12-26 8-45 8S5 58 5 46C5 30 24 8 50 8z',
      0x9a58e8,
      4,
      paint(oval(26, 34, 8, 6) + oval(54, 20, 7, 5) + oval(76, 38, 8, 6), 0xe0d0ff),
    ),
    ball(50, 40, 7, WARM),
    both(ball(31, 70, 5, WARM)),
    door(),
  ),
  volcano: drawing(
    both(form('M6 94V44h6v6h6v-6h6v6h6v44z', 0xa89ca8, 2, courses(0xa89ca8, 62, 72, 82))),
    form(
      'M28 94V38l-4-4V20h9v6h7v-6h7v6h6v-6h7v6h7v-6h9v14l-4 4v56z',
      0xc0b4bc,
      4,
      courses(0xc0b4bc, 38, 50, 62, 74, 86),
    ),
    line('M50 24V4', 1.6) + chip('M50 4l17 5-17 6z', tone.leaf),
    chip('M44 56V48q6-9 12 0v8z', WARM),
    door(),
  ),
};

/**
 * Two stones below and one across them. The lower pair spans x 2 to 54 and 50 to 98, and the upper
 * one reaches down to y 69 while the lower ones start at 66, so the overlaps of 4 and 3 leave no
 * gap to see through. The upper stone comes last in order to cover the joint. Callers that add
 * moss or snow place it near y 40, close to the upper stone's top edge at 38, and must append it
 * after the stones.
 */
const stones = (colour: number): string =>
  form(box(2, 66, 52, 30, 9), colour, 4) +
  form(box(50, 66, 48, 30, 9), colour, 4) +
  form(box(14, 38, 72, 31, 10), colour, 4);
/**
 * Both rails run from x -2 to 102, which is 2 past the tile on either side, so their rounded ends
 * fall outside it and rails of neighbouring lengths join up in a row. The colour is shaded once to
 * set the rails behind the posts, so pass the posts' colour or one close to it. Put the call first
 * in a sum: the posts have to be painted over the rails.
 */
const rails = (colour: number): string =>
  form(box(-2, 48, 104, 11, 2), shaded(colour), 2) + form(box(-2, 74, 104, 11, 2), shaded(colour), 2);

/** A length of each garden's border: 100 wide, to stand in a row. */
export const borders: Record<GardenKey, string> = {
  lawn: rails(0xfff6e4) + both(form('M8 96V30l17-16 17 16v66z', 0xfffaf0, 5)),
  patch: rails(0xd09a58) + form('M36 96V26q14-8 28 0v70z', 0xd09a58, 5, line('M46 36v20M55 62v22', 2, 0x8a5426)),
  pond: [14, 38, 62, 86]
    .map(
      (x, at) =>
        leaf(x, 96, 56, at % 2 ? 12 : -12, 0x5aa84a, 0.24) +
        limb(`M${x} 94V40`, 3, 0x7fc04a) +
        form(box(x - 6, 12 + (at % 2) * 14, 12, 32, 6), 0x9a5a2a, 2),
    )
    .join(''),
  orchard: stones(0xd8c8b0) + form(puffy(40, 40, 18, 5, 7), 0x7fc04a, 2),
  pumpkins: form(
    box(2, 40, 96, 56, 12),
    0xf5cc58,
    7,
    line('M28 40v56M72 40v56', 4, 0xb0502a) + line('M8 56h12M38 64h22M44 80h18M80 72h10', 2, 0xc9901f),
  ),
  greenhouse:
    form(
      'M2 96V40Q50 0 98 40v56z',
      0xc4f4f0,
      3,
      line('M50 20v76M2 54h96', 4, white) + line('M14 50l18-14', 4, white, 0.8),
    ) + form(box(0, 74, 100, 22, 2), 0xd0785a, 3),
  beach:
    limb('M0 44q25 24 50 0 25 24 50 0', 5, 0xffe6b0) +
    form(box(34, 26, 32, 70, 8), 0xc9a070, 5, line('M34 44h32M34 52h32', 4, 0xffe6b0)),
  snow: stones(0xbfe6ff) + form(puffy(50, 40, 33, 7, 9), white, 2),
  canyon: form(
    'M0 96V52h22V36h56v16h22v44z',
    0xe89a60,
    6,
    paint(box(30, 56, 22, 9, 2) + box(58, 74, 24, 9, 2), 0xc06a38),
  ),
  blossom:
    [2, 26, 50, 74]
      .map((x, at) =>
        form(
          box(x, 22 + (at % 2) * 10, 23, 74 - (at % 2) * 10, 6),
          0xa8d060,
          4,
          line(`M${x} 50h24M${x} 78h24`, 2, 0x5a8a2a),
        ),
      )
      .join('') + limb('M0 64h100', 4, red),
  moonlit:
    limb('M0 52h100M0 84h100', 5, 0x8a88c0) +
    [17, 50, 83].map((x) => limb(`M${x} 94V32`, 5, 0x9a98d0) + chip(`M${x} 12l9 20h-18z`, 0xb8b8e8)).join(''),
  volcano: form(
    'M0 96l8-46 18-22 14 26 18-38 22 30 12 4 8 46z',
    0x6a5468,
    7,
    line('M30 96l8-22-6-14M66 96l-6-26 8-16', 4, 0xff8a2a),
  ),
};
