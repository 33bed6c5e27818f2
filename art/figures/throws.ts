/*
 * Makes SVG strings for things thrown, swung or conjured, and for some animals and faces, which
 * `redrawn` then spreads into its record. Each picture is put together from back to front while
 * the module loads: a later part hides what lies under it, so the boxing glove's cuff comes before
 * the glove. Long things are drawn upright or level, where their coordinates are easy to follow,
 * and are then slanted as a whole by `leaning` or `turned`. Inner details go in as the last
 * argument of `form`, while separate parts follow as further arguments of `drawing`.
 */
import {
  ball,
  both,
  box,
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
  tone,
  turned,
} from '../pen';
import { face } from './faces';

/**
 * Named colours from the palette, all of them numbers. `mouth` serves the screaming face, which
 * asks `face` for 'eyes' and adds an open mouth of its own. Shades that belong to one picture stay
 * with it, such as the two reds of the wall: a brick whose index divides by 3 gets the darker
 * 0xd0522e, the others 0xe0683a. Of the seven bricks those are 0, 3 and 6, one in each row of two,
 * three and two. Adding or reordering bricks shifts this pattern, since the colour depends on the
 * place in the list.
 */
const { gold, red, wood, steel, iron, cream, white, night, mouth } = tone;
/**
 * Renamed because `leaf` in this module is the imported function, and a second declaration of that
 * name would not compile. It colours the leaves of the rose and of the bottle's label as well as
 * the stalk and cap of the pepper. The darker `tone.leafDark` is read in place for the rose's
 * stem.
 */
const green = tone.leaf;
/**
 * A blue of this module, not of `tone`, so a change to the palette does not touch it. It is used
 * for the stripe on the glove's cuff, the water under the sailboat, the falling rain and the
 * clown's hat. The telescope's widest tube writes the same 0x48a4f5 as a literal, as does the
 * stopwatch in `marks`; if they are meant to keep matching, they have to be changed along with
 * this one. It must stay above `throws`, which reads it while the module loads.
 */
const sky = 0x48a4f5;

/**
 * Turns the parts together about the centre 50,50, then places the result there at size 90, which
 * gives long things room once they slant. The ruler is 116 by 32, so a corner lies 58 along and 16
 * across from the centre. Turned by 45 degrees it reaches (58 + 16) * 0.707, about 52.3, on one
 * axis, more than the 50 there is to the edge; nine tenths of that is 47.1, which fits. Positive
 * degrees lean to the right, as the rocket shows. With 0, as for the clown, just the smaller size
 * remains.
 */
const leaning = (degrees: number, ...parts: string[]): string => put(50, 50, 90, turned(degrees, 50, 50, ...parts));

/** What heroes throw, strike with and conjure; these stand in for the emoji of their names. */
export const throws: Record<string, string> = {
  // It flies to the upper right.
  rocket: leaning(
    45,
    form('M38 84q-2 16 12 28 14-12 12-28z', 0xff9a2e, 3, paint('M45 84q0 10 5 16 5-6 5-16z', 0xfff07a)),
    both(form('M36 54Q16 66 18 94l20-12z', red, 3)),
    form('M50-12q20 20 20 54 0 24-8 44H38q-8-20-8-44 0-34 20-54z', cream, 6, paint('M20-20h60v34H20z', red)),
    form(oval(50, 38, 11), 0x9fe0ff, 3),
    form(box(46, 62, 8, 30, 4), red, 1),
  ),
  boomerang: form(
    'M18 6q44 2 66 20 10 10 10 60 0 10-10 10t-12-10q-2-30-14-40Q46 34 16 32 6 30 6 18T18 6z',
    0xe09a52,
    6,
    line('M34 0l-6 40M46 0l-8 44M70 74h32M70 62h32', 5, red),
  ),
  crayon: leaning(
    45,
    form('M38 14L46-6h8l8 20z', 0xff9a2e, 3),
    form(
      box(30, 12, 40, 90, 6),
      0xff9a2e,
      7,
      paint(box(24, 26, 52, 62, 0), 0xffd8a0) + line('M26 34h50M26 80h50', 4, 0x8a2a0c),
    ),
    line('M42 58q4-8 8 0t8 0', 3.4, 0x8a2a0c),
  ),
  banana: form(
    'M76 6l10 2-2 14q18 44-16 62-34 18-58 2-4-6 2-8 34-2 48-26 10-18 12-36z',
    0xffd630,
    7,
    line('M82 26q8 38-24 52-20 8-42 6', 2.2, 0xd9961a) + paint('M70 0h20v16H70zM0 76h14v14H0z', 0x7a4a1e),
  ),
  rose: drawing(
    limb('M50 56Q46 78 56 98', 5, tone.leafDark),
    leaf(50, 78, 32, -66, green) + leaf(52, 84, 28, 66, green),
    form(puffy(50, 36, 31, 26, 7), 0xd01840, 4),
    form('M28 22q10-12 24-8 14-4 22 8-8 12-23 12T28 22z', 0xf03058, 3, line('M40 23q10-7 20 0-8 7-14 2', 2)),
    form('M20 26q18-2 30 8 12-10 30-8 4 40-30 40T20 26z', 0xff5c78, 5),
  ),
  'roll-of-paper': drawing(
    form('M62 74h34v14q-18 8-40 4z', cream, 3),
    form(
      'M12 30q0-14 22-14h34q20 0 20 34t-20 36H34Q12 86 12 70z',
      cream,
      6,
      line('M70 20q12 12 12 32T70 84M58 18q12 14 12 34T58 86', 2, 0xc9a878),
    ),
    form(oval(30, 51, 19, 35), 0xfff9ea, 2),
    line('M30 30q10 6 10 21t-10 21-10-21 8-14 6 14', 2.4, 0xc9a878),
    form('M66 66Q52 56 54 47q6-7 12 1 6-8 12-1 2 9-12 19z', 0xff5a88, 2),
  ),
  'straight-ruler': leaning(
    -45,
    form(
      box(-8, 34, 116, 32, 4),
      gold,
      5,
      line('M4 30v20M16 30v12M28 30v20M40 30v12M52 30v20M64 30v12M76 30v20M88 30v12M100 30v20', 3.4, 0x8a5a10),
    ),
  ),
  'hot-pepper': drawing(
    form('M62 20q24 6 22 34-6 36-42 42-26 2-36-8-2-4 4-5 28-4 32-30 0-26 20-33z', 0xf5283c, 7),
    gloss(70, 44, 8, -75),
    limb('M66 16q0-10 12-12', 5, green),
    form('M46 30q0-18 20-18t22 20q-8 8-13 0-4 8-10 1-4 8-10 0-6 4-9-3z', green, 3),
  ),
  'boxing-glove': drawing(
    form(box(30, 68, 42, 28, 6), white, 4, line('M26 82h50', 5, sky)),
    form('M28 74Q6 54 14 28 22 6 48 6t32 24q2 24-8 44z', red, 7),
    form('M60 40q10-18 26-10 10 10 2 26-8 16-24 18-8-2-8-12 6-10 4-22z', red, 4),
    gloss(30, 24, 8),
  ),
  'water-wave': form(
    'M4 92Q2 26 44 10q38-8 50 26-14-10-26-4-12 10-4 24 10 12 32 8v28z',
    0x3c9cf5,
    6,
    paint('M40 0q48-4 60 40-14-14-32-8-14-16-30 2Q30 26 24 34 20 20 40 0z', white) +
      line('M16 92q0-30 18-40M32 92q0-20 14-28', 3.4, 0xbfeaff),
  ),
  comet: drawing(
    form('M6 92Q14 50 54 24l22 24Q54 84 6 92z', 0xff9a2e, 4, paint('M6 92q16-36 50-50l12 12Q46 80 6 92z', 0xffe27a)),
    ball(70, 32, 25, 0x9a6a58),
    paint(oval(62, 24, 5) + oval(78, 36, 6) + oval(66, 44, 3.6), 0x6a4438),
    gloss(60, 16, 4),
  ),
  zzz: drawing(
    limb('M10 60h26L10 92h28', 8, 0x8fb0ff),
    limb('M44 36h20L44 60h22', 7, 0xb4c8ff),
    limb('M72 12h16L72 32h18', 6, 0xdfe8ff),
  ),
  battery: drawing(
    form(box(38, 4, 24, 14, 4), steel, 2),
    form(box(22, 13, 56, 83, 9), 0x6fd03f, 7, paint(box(16, 8, 68, 28, 0), night)),
    chip('M56 42L36 70h12l-5 18 22-28H52z', gold),
  ),
  butter: drawing(
    form('M4 70h92l-10 18H14z', 0x9fd8ff, 4),
    form('M16 44l20-20h48v26L66 70H16z', 0xffd84a, 0),
    form('M16 44h50v28H16z', 0xffe27a, 4),
    form('M16 44l20-20h48L66 44z', 0xfff0a8, 0),
    form('M66 44l18-20v28L66 72z', 0xf0b82a, 0),
    line('M50 44v28M50 44l20-20', 2, 0xd9961a),
  ),
  microphone: leaning(
    40,
    form('M38 40h24l-6 66H44z', night, 5),
    form(box(46, 56, 8, 12, 3), red, 1),
    ball(50, 16, 26, steel),
    paint('M24 12h52v8H24z', gold) + line('M36-6q-8 22 0 44M50-10v52M64-6q8 22 0 44M28 2h44M28 30h44', 1.8, iron),
    form(box(34, 36, 32, 10, 4), gold, 2),
  ),
  anchor: drawing(
    limb(oval(50, 15, 9), 5, 0x6a86b8),
    limb('M50 26v62M32 38h36', 9, 0x6a86b8),
    limb('M10 58Q14 90 50 90t40-32', 9, 0x6a86b8),
    both(form('M2 66L10 44l18 18z', 0x6a86b8, 3)),
    limb('M38 44q24 8 24 16t-24 14', 3.6, cream, 1.4),
  ),
  'fork-and-knife-with-plate': drawing(
    ball(50, 54, 35, white),
    form(oval(50, 54, 23), 0xe8f0ff, 2),
    limb('M12 44v48', 6, steel) + limb('M4 10v20q0 12 8 12t8-12V10M12 10v30', 3.4, steel),
    form('M84 6q14 10 12 46H84z', steel, 3) + limb('M88 54v38', 6, steel),
  ),
  magnet: form(
    'M8 8h26v42q0 16 16 16t16-16V8h26v44q0 42-42 42T8 52z',
    red,
    7,
    paint('M0 0h100v28H0z', 0xeef3fa) + line('M0 28h100', 2.4),
  ),
  wrench: leaning(
    42,
    form('M40 30h20v56H40z', steel, 4, line('M50 34v48', 3, iron, 0.5)),
    form('M36-12v22l14 8 14-8v-22q20 10 16 32-6 16-30 18-24-2-30-18-4-22 16-32z', steel, 5),
    ball(50, 94, 16, steel) + chip(oval(50, 94, 6), iron),
  ),
  telescope: drawing(
    limb('M50 62L30 96M50 62l20 34', 5, wood),
    turned(
      -28,
      50,
      42,
      form(box(2, 32, 26, 20, 3), gold, 3),
      form(box(24, 28, 34, 28, 3), 0x3c8ce0, 5),
      form(box(56, 22, 38, 40, 4), 0x48a4f5, 6),
      form(box(88, 18, 11, 48, 4), gold, 3),
    ),
  ),
  bat: drawing(
    both(
      form(
        'M44 46Q30 20 3 22q-4 24 4 46 5-12 14-4 4-12 12-2 5-6 11 0z',
        0x6a48c8,
        4,
        line('M5 24l16 38M5 24l28 38', 1.8, 0xa890f0),
      ),
    ),
    both(form('M38 38L34 14l14 14z', 0x7a5ae0, 2)),
    form(oval(50, 52, 18, 24), 0x7a5ae0, 5),
    face('fierce', 50, 47, 30),
  ),
  ewe: drawing(
    both(limb('M34 78v14', 7, night)),
    form(puffy(52, 54, 40, 30, 11), cream, 7),
    form('M8 38Q-2 32 2 24q12-2 18 8zM46 32q6-10 18-8 4 8-6 14z', night, 2),
    form(oval(32, 46, 18, 20), 0x5a5078, 4),
    form(puffy(33, 26, 17, 9, 7), cream, 3),
    face('cute', 32, 48, 30),
  ),
  sailboat: drawing(
    limb('M52 4v64', 4, wood),
    form('M56 8q30 24 34 50H56z', 0xfff6de, 5, line('M58 34h40M58 46h40', 4, red)),
    form('M48 16Q24 36 18 58h30z', 0xffc83a, 4),
    form('M8 64h84L80 86H20z', red, 5, paint('M0 60h100v10H0z', white)),
    form('M0 84q12-8 25 0t25 0 25 0 25 0v14H0z', sky, 3),
  ),
  tornado: form(
    'M8 12q42-12 84 0 4 12-12 16 6 10-8 16 4 10-8 16 0 20-20 36 2-18-6-26-12-4-8-14-14-6-10-16Q6 32 8 12z',
    0x9ac8f0,
    6,
    line('M14 22q36 10 70 2M26 40q22 8 44 0M36 56q14 6 26 0', 4, white),
  ),
  'cloud-with-rain': drawing(
    line('M28 70l-6 18M50 72l-6 20M72 70l-6 18', 6, sky),
    form(puffy(50, 42, 41, 24, 9), 0xb4c0dc, 7),
    face('sad', 50, 44, 36),
  ),
  'clown-face': leaning(
    0,
    both(form(puffy(14, 46, 14, 18, 7), red, 4)),
    ball(50, 54, 37, cream),
    form('M32 24L50-2l18 26z', sky, 3, ball(48, 14, 3, gold)) + ball(50, 5, 6, gold),
    face('happy', 50, 54, 54),
    ball(50, 60, 9, red),
  ),
  'oncoming-fist': drawing(
    form(box(30, 70, 40, 28, 8), 0xe8e060, 4),
    form('M12 30q0-14 14-14 6-8 16-4 8-6 16 0 10-4 16 4 14 0 14 16v24q0 22-26 22H38Q12 78 12 56z', 0xf0e068, 6),
    line('M30 18v24M50 14v28M70 18v24', 2.6),
    form('M16 50q20-12 44-4 12 6 4 16-24 8-46 2z', 0xf0e068, 3),
  ),
  'face-screaming-in-fear': drawing(
    form('M50 4c28 0 40 22 40 44S76 96 50 96 10 70 10 48 22 4 50 4z', 0xa8d8ff, 7),
    face('eyes', 50, 46, 62),
    both(line('M22 20l16-6', 4)),
    form(oval(50, 74, 10, 14), mouth, 0),
    both(form('M8 92Q2 66 16 54q8 0 8 12l-2 28z', 0x8fc4f5, 3)),
  ),
  ice: drawing(
    form(
      'M50 4l40 20v50L50 96 10 74V24z',
      0x8fdcff,
      5,
      paint('M50 44L10 24v50l40 22z', white, 0.35) + paint('M50 4l40 20-40 20-40-20z', white, 0.6),
    ),
    line('M10 24l40 20 40-20M50 44v52', 2, white, 0.9),
    glint(30, 62, 9) + gloss(70, 52, 6, -70),
  ),
  fish: drawing(
    form('M70 50l26-22v44z', 0x2f7fd8, 4),
    form('M36 26q14-16 28-12l-2 20z', 0x2f7fd8, 2),
    form('M4 52q18-32 46-30t32 28q-8 28-34 30T4 52z', 0x58b0ff, 7, paint('M0 60q30 14 90 0v40H0z', 0xcdeaff)),
    line('M34 32q10 20 0 40', 2.4),
    ball(22, 46, 6, white) + paint(oval(21, 46, 3.4), 0x2b160c),
  ),
  'tropical-fish': drawing(
    form('M72 50l24-20v40z', gold, 4),
    form('M30 28L56 4l14 26zM30 72l26 24 14-26z', gold, 4),
    form('M4 50q16-32 42-32t34 32Q72 82 46 82T4 50z', gold, 6, paint('M30 0h14v100H30zM58 0h12v100H58z', 0x3c8ce0)),
    ball(20, 46, 6, white) + paint(oval(19, 46, 3.4), 0x2b160c),
  ),
  bone: leaning(
    -45,
    form(
      'M16 40Q4 36 4 26q4-12 16-8 10 4 8 18h44q-2-14 8-18 12-4 16 8 0 10-12 14v20q12 4 12 14-4 12-16 8-10-4-8-18H28q2 14-8 18-12 4-16-8 0-10 12-14z',
      cream,
      6,
    ),
  ),
  brick: drawing(
    form(box(4, 8, 92, 84, 6), 0xe8d0b8, 3),
    ...(
      [
        [9, 13, 38],
        [52, 13, 39],
        [9, 40, 18],
        [32, 40, 36],
        [73, 40, 18],
        [9, 67, 38],
        [52, 67, 39],
      ] as const
    ).map(([x, y, w], at) => form(box(x, y, w, 21, 3), at % 3 ? 0xe0683a : 0xd0522e, 3)),
  ),
  'lotion-bottle': drawing(
    limb('M50 26V12H30', 6, steel),
    form(box(38, 22, 24, 13, 4), 0x3f9a4a, 2),
    form(box(22, 33, 56, 62, 13), 0x8fdc6a, 6),
    form(box(30, 50, 40, 32, 6), cream, 2),
    leaf(50, 78, 26, 0, green),
  ),
  'petri-dish': drawing(
    form(oval(50, 58, 45, 34), 0xbfe8ff, 5),
    form(oval(50, 50, 45, 34), 0xe6f8ff, 2),
    paint(oval(50, 50, 37, 26), 0x8fdcff),
    ball(36, 44, 8, 0x8fdc3c) + ball(60, 40, 6, 0xff7ac0) + ball(56, 60, 9, gold),
  ),
  fountain: drawing(
    limb('M50 40V14M50 16Q30 2 24 28M50 16Q70 2 76 28', 5, 0x58c0ff, 1.6),
    form('M8 42h84q-4 26-32 28H40Q12 68 8 42z', 0xc8d0e0, 5),
    form(oval(50, 42, 42, 8), 0x58c0ff, 1),
    form('M42 68h16l4 18H38z', 0xc8d0e0, 3) + form(box(26, 84, 48, 12, 5), 0xc8d0e0, 3),
  ),
};
