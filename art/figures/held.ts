/*
 * Draws objects and signs as SVG strings, filed under emoji names and built once at load. A
 * picture lists its parts from back to front, so the hamburger goes from the lower bun to the
 * upper one and the penguin's beak follows its eyes. Long things are drawn upright and then tilted
 * as a whole by leaning, which keeps their coordinates simple. Symmetrical ones draw one part and
 * have it repeated: the snowflake describes a single arm from the middle upwards and asks around
 * for six. Looking up a name that is not in the table gives undefined at run time, although the
 * type promises a string.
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
  put,
  tone,
  turned,
} from '../pen';
import { face } from './faces';

/**
 * Bound ahead of the table because its entries read these colours while the module loads. They end
 * up inside the finished strings, so a later change to tone would not show.
 */
const { gold, red, wood, steel, iron, cream, white, night } = tone;
/**
 * Renamed, because leaf is already the imported function that the identification card calls, and
 * it passes this colour to it.
 */
const green = tone.leaf;
/**
 * The identification card and the blue book set a darker blue, 0x2a78c8, beside this one. That
 * shade is written out in both places and not derived from this value, so change them together.
 */
const sky = 0x48a4f5;
/**
 * Worn by the umbrella alone, whose lighter middle panel has its own fixed colour and will not
 * follow a change here.
 */
const violet = 0x9a62e8;

/**
 * Turns upright parts around the middle of the field and then draws the result 88 wide instead of
 * 100, so that things longer than the field still fit once they lie along the diagonal. The
 * skateboard is 124 long, from y -12 to 112, with round ends of radius 20. Its end circles are
 * centred 42 from the middle, so at 45 degrees the deck reaches 0.88 × (42 × 0.707 + 20), about
 * 44, which is inside the 50 available. Parts should therefore be laid out around 50,50, and may
 * run past 0 and 100 along their length.
 */
const leaning = (degrees: number, ...parts: string[]): string => put(50, 50, 88, turned(degrees, 50, 50, ...parts));
/**
 * Joins all the dots into one path, so the die needs a single painted element for them. Each dot
 * is 4.6 by 5 in radius, slightly taller than wide, to suit the upright sides. The function knows
 * nothing of faces: the die passes two points with x below 50 for its left side and four above 50
 * for its right, and paints the flat red dot on top by itself.
 */
const pips = (...at: [x: number, y: number][]): string => paint(at.map(([x, y]) => oval(x, y, 4.6, 5)).join(''), night);

/** What zombies carry about, and a few signs; these stand in for the emoji of their names. */
export const held: Record<string, string> = {
  umbrella: drawing(
    limb('M50 10v72q0 12 10 12t10-10', 5, wood),
    form(
      'M50 10q40 2 46 46-10-8-18 0-8-8-14 0-6-8-14 0-6-8-14 0-6-8-14 0-8-8-18 0Q10 12 50 10z',
      violet,
      6,
      paint('M50 8Q28 20 36 58h28Q72 20 50 8z', 0xd8b4ff),
    ),
    ball(50, 9, 4, gold),
  ),
  skateboard: leaning(
    45,
    both(ball(28, 12, 8, gold), ball(28, 88, 8, gold)),
    form(box(30, -12, 40, 124, 20), 0xff7a4a, 6, paint('M20 30L80 4v24L20 54zM20 78l60-26v24L20 102z', 0xffd84a)),
    paint(oval(42, 6, 2) + oval(58, 6, 2) + oval(42, 94, 2) + oval(58, 94, 2), night),
  ),
  'fire-extinguisher': drawing(
    limb('M56 18q28 0 26 28v34', 5, night),
    form('M22 8h34l4 10H40z', iron, 2),
    form(box(38, 16, 20, 12, 3), steel, 2),
    form('M22 46q0-20 26-20t26 20v44q0 6-6 6H28q-6 0-6-6z', red, 7),
    form(box(30, 54, 36, 26, 4), cream, 2, paint('M48 58q10 10 6 16-6 6-12 0-4-6 6-16z', 0xff8a2e)),
  ),
  spoon: leaning(
    -45,
    form('M44 40h12l3 64q0 6-9 6t-9-6z', steel, 3),
    form(oval(50, 14, 23, 30), steel, 5),
    paint(oval(50, 12, 15, 21), 0x9aa8c0, 0.8),
    gloss(43, 2, 6, -60),
  ),
  compass: drawing(
    ball(84, 14, 9, gold),
    ball(47, 53, 43, gold),
    form(oval(47, 53, 32), cream, 3, line('M47 24v8M47 74v8M18 53h8M68 53h8', 4, 0xc08a48)),
    turned(40, 47, 53, chip('M39 53L47 27l8 26z', red), chip('M39 53l8 26 8-26z', sky)),
    ball(47, 53, 4, gold),
  ),
  candle: drawing(
    form(
      'M50 2q14 16 12 26-2 10-12 10t-12-10Q38 18 50 2z',
      0xff9a2e,
      3,
      paint('M50 16q8 8 6 14-2 6-6 6t-6-6q-2-6 6-14z', 0xfff0a0),
    ),
    form('M32 44q18-8 36 0v52H32z', cream, 5),
    form('M30 46q20-12 40 0 2 14-4 18-6 0-6-8-6-2-6 8-2 12-7 12t-6-12q0-8-4-6-8 0-7-12z', 0xffe6a0, 2),
  ),
  guitar: leaning(
    45,
    form(box(36, -14, 28, 20, 5), 0x7a4a1e, 2) + both(ball(34, -8, 4, steel, 3), ball(34, 1, 4, steel, 3)),
    form(box(44, 2, 12, 56, 2), wood, 2, line('M40 14h20M40 24h20M40 34h20M40 44h20', 1.8, cream)),
    form('M50 46q18 0 18 16 0 8 6 16 4 30-24 30T26 78q6-8 6-16 0-16 18-16z', red, 6),
    chip(oval(50, 74, 9), night) + line('M47 4v94M53 4v94', 1.2, cream) + form(box(40, 94, 20, 6, 2), night, 1),
  ),
  hamburger: drawing(
    form('M8 76h84q0 18-18 18H26Q8 94 8 76z', 0xe8a04a, 4),
    form(box(6, 64, 88, 16, 8), 0x7a3f1e, 3),
    chip('M12 58h76L70 72 56 62z', gold),
    form('M4 54q10-10 92 0 2 10-8 10-6 8-14 0-8 8-16 0-8 8-16 0-8 8-16 0-8 6-14 0-10 0-8-10z', green, 3),
    form(
      'M6 50Q8 8 50 8t44 42q-44 8-88 0z',
      0xf0b05a,
      7,
      paint(oval(32, 26, 3.6, 2.4) + oval(50, 20, 3.6, 2.4) + oval(68, 28, 3.6, 2.4) + oval(44, 34, 3.6, 2.4), cream),
    ),
  ),
  hook: drawing(
    limb(oval(50, 14, 9), 6, steel),
    limb('M50 24v40', 9, steel),
    limb('M50 62q0 27-20 27T14 66', 9, steel),
    form('M4 72l8-24 18 18z', steel, 3),
    form(box(42, 24, 16, 10, 4), red, 2),
  ),
  alembic: drawing(
    limb('M34 92l8-22M66 92l-8-22M26 80h48', 5, wood),
    form(
      'M38 12h30l30 22-8 8-24-10q18 8 16 28-2 20-30 20T22 60q0-20 18-28z',
      0xd8f4ff,
      5,
      paint('M0 54q20 8 44 0t56 0v46H0z', 0x8fdc3c),
    ),
    paint(oval(42, 68, 4) + oval(58, 64, 3) + oval(52, 74, 2.4), 0xe8ffb0),
    form(box(40, 4, 20, 11, 4), wood, 2),
    gloss(34, 46, 6, -60),
  ),
  'magic-wand': drawing(
    turned(45, 40, 60, form(box(33, 14, 14, 92, 5), night, 4, paint('M20 0h40v34H20zM20 92h40v20H20z', white))),
    form(burst(74, 26, 11, 24, 5), gold, 3),
    glint(36, 22, 9, 0xfff07a) + glint(88, 62, 8, 0xfff07a),
  ),
  'honey-pot': drawing(
    turned(22, 60, 20, limb('M60 34V9', 6, wood)),
    form('M24 28h52q18 14 16 36-2 30-42 30T8 64q-2-22 16-36z', 0xe0914a, 7),
    form('M20 24h60q6 4 2 12-2 12-8 12t-7-9q-4-4-7 2 0 18-8 18t-8-18q-3-5-6-2 0 8-8 8t-9-12q-5-8-1-11z', gold, 3),
    form(box(28, 62, 44, 20, 6), cream, 2) + paint('M50 80q-12-8-9-14 5-4 9 1 4-5 9-1 3 6-9 14z', 0xff9a2e),
  ),
  'meat-on-bone': leaning(
    -45,
    form('M44-8q-8-12 2-12 4 0 4 5 0-5 5-5 9 0 1 12v108q8 12-1 12-5 0-5-5 0 5-4 5-10 0-2-12z', cream, 3),
    form('M50 8q28 0 28 40T50 92 22 48 50 8z', 0xb8562e, 8, paint('M16 66q34 14 68 0v40H16z', 0xd87a4a)),
    line('M34 30q6 6 14 2M52 44q8 6 14 0M32 52q6 5 12 1', 2.6, 0x6a2a14),
    gloss(36, 26, 6, -60),
  ),
  'game-die': drawing(
    form('M50 4l42 20v50L50 96 8 74V24z', cream, 0),
    form('M8 24l42 20v52L8 74z', 0xfff3d6, 3) + form('M92 24L50 44v52l42-22z', 0xe8cfa0, 0),
    line('M8 24l42 20 42-20M50 44v52', 2),
    paint(oval(50, 24, 9, 5), red),
    pips([20, 44], [38, 76], [62, 56], [80, 48], [62, 78], [80, 69]),
  ),
  'postal-horn': drawing(
    limb('M8 78h34q28 0 28-26T46 26 24 48t22 22q22 0 30-30', 8, gold),
    form('M66 34L64 2l34 6-16 30z', gold, 4),
    form(box(2, 71, 10, 15, 4), gold, 2),
    limb('M46 82v14M56 80v12', 4, red),
  ),
  'red-exclamation-mark': form('M36 6h28l-5 56H41z', red, 4) + ball(50, 82, 12, red),
  information: ball(50, 50, 45, sky) + paint(oval(50, 27, 7.6), white) + line('M50 46v28', 13, white),
  construction: drawing(
    both(limb('M24 20v74', 6, wood), ball(24, 14, 7, red)),
    form(
      box(4, 26, 92, 34, 6),
      gold,
      5,
      paint('M14 20h16L10 66H-6zM44 20h16L40 66H24zM74 20h16L70 66H54zM104 20h16l-20 46H84z', night),
    ),
  ),
  'identification-card': drawing(
    form(box(4, 18, 92, 66, 9), sky, 5, paint('M0 18h100v14H0z', 0x2a78c8)),
    form(box(13, 39, 30, 36, 5), cream, 2),
    leaf(28, 68, 20, -34, green) + leaf(28, 68, 22, 34, green),
    line('M54 46h32M54 58h32M54 70h20', 5, white),
  ),
  'blue-book': drawing(
    form(box(16, 6, 70, 88, 8), sky, 6, paint('M0 78h100v12H0z', cream) + paint('M0 0h28v100H0z', 0x2a78c8)),
    limb('M70 78v16', 4, red),
  ),
  penguin: drawing(
    both(ball(34, 92, 11, 0xff9a2e, 5), form('M24 46Q4 60 8 80q12 0 18-12z', night, 3)),
    form(
      'M50 4q32 2 32 50 0 40-32 40T18 54Q18 6 50 4z',
      night,
      6,
      paint(oval(50, 70, 23, 28) + oval(40, 36, 13, 15) + oval(60, 36, 13, 15), white),
    ),
    face('eyes', 50, 38, 36),
    chip('M42 46h16l-8 10z', 0xff9a2e),
  ),
  'anger-symbol': both(limb('M16 38q22 0 22-22M16 62q22 0 22 22', 9, red, 2.6)),
  megaphone: drawing(
    limb('M30 66l6 26h10l-4-24', 6, wood),
    form('M10 40L78 6q14 40 6 78L10 66Q4 52 10 40z', 0xff9a2e, 6, paint('M0 30h30v50H0z', cream)),
    turned(-8, 82, 45, form(oval(82, 45, 10, 40), 0xc4601a, 3)),
  ),
  snowflake: drawing(
    around(6, 50, 50, limb('M50 50V8M50 22l-11-9M50 22l11-9M50 36l-9-7M50 36l9-7', 4.6, 0x8fdcff)),
    ball(50, 50, 8, white),
  ),
};
