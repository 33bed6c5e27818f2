/*
 * Builds the pieces of a zombie figure as SVG markup: faces, skulls, headgear, finished heads,
 * clothes and limbs, with the bodies kept as bare path outlines. Pieces are joined with `+`, and
 * what comes later in a sum is painted over what came before, so the order of the terms decides
 * what hides what. Faces, skulls and hats share the same 100 × 100 coordinates, which is what lets
 * them be stacked without being moved. Some entries are ready markup while others are functions
 * waiting for a colour, so whoever picks one must know which kind it is. The constants are built
 * once, when the module loads.
 */
import {
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  form,
  gloss,
  INK,
  leaf,
  limb,
  line,
  oval,
  paint,
  puffy,
  shaded,
  tone,
} from '../pen';

/**
 * `tone.leaf` is left out here and written in full further down, because the name `leaf` already
 * belongs to the drawing function imported above.
 */
const { gold, red, wood, steel, iron, cream, white, night, mouth } = tone;

/** Cold and pale, so that zombies stand out on grass and on sand. */
export const SKIN = 0xa4dcd2;

// Heads: on a field of 100 × 100 the skull fills the lower two thirds, and what it wears sits on it.

const whites = chip(oval(37, 63, 11.5), 0xfffbd8) + chip(oval(64, 64, 9), 0xfffbd8);
/**
 * Each pupil sits 2 inward and 2 below the centre of its white: 39,65 against 37,63 on the left,
 * and 62,66 against 64,64 on the right. That gives the slightly crossed stare, so move the whites
 * and pupils together.
 */
const pupils = paint(oval(39, 65, 3.8) + oval(62, 66, 3.2), INK);
/**
 * The two teeth come after the mouth, or its dark shape would cover them.
 */
const gape = chip('M36 83q14-7 29-1 0 9-14 9t-15-8z', mouth) + paint('M42 81l7-1v6h-6zM54 80l5 1v4h-5z', white);

/**
 * Every look is a function, even those that ignore the skin, so a caller can pass the skin to
 * whichever it has chosen.
 */
export const looks = {
  // The lid is a half circle of radius 9 running from x 55 to 73, the same width as the right
  // white. It takes the shaded skin so that it reads as part of the face, and it must follow the
  // pupils to droop over them.
  dopey: (skin: number) => whites + pupils + chip('M55 63a9 9 0 0 1 18 0z', shaded(skin)) + gape,
  // Both eyes get lids here, with radii 11.5 and 9 copied from the whites. If an eye changes size,
  // its lid has to change too, or a rim of white shows at the sides.
  tired: (skin: number) =>
    whites +
    pupils +
    chip('M25.5 63a11.5 11.5 0 0 1 23 0zM55 64a9 9 0 0 1 18 0z', shaded(skin)) +
    chip(oval(52, 84, 5), mouth),
  // The tongue starts at y 86 inside the mouth and curves down to 96, past the lower lip at 91, so
  // it hangs out.
  keen: () => whites + pupils + gape + chip('M52 86h10v7q-5 6-10 0z', 0xff7f9a),
  // The brows fall towards the nose, from y 51 to 60 on the left, which makes the frown. The lines
  // between the teeth are 10 long, just the height of the box behind them.
  cross: () =>
    whites +
    pupils +
    line('M24 51l24 9M76 53l-21 8', 5) +
    chip(box(34, 79, 33, 10, 4), white) +
    line('M42 79v10M50 79v10M59 79v10', 1.4),
  // The grin is curved, so the tooth lines start and end at different heights to follow it.
  sly: () =>
    whites +
    pupils +
    line('M25 50q10-6 22 4M75 55l-20 5', 4) +
    chip('M32 78q20 6 38-2-4 14-19 14T32 78z', white) +
    line('M43 81v7M52 81v8M61 80v7', 1.4),
  // Leaves out the shared pupils in favour of larger ones, 6 and 5 across the radius, each with a
  // white glint up and to the left.
  baby: () =>
    whites +
    paint(oval(39, 64, 6) + oval(63, 65, 5), INK) +
    paint(oval(37, 61, 2) + oval(61, 63, 1.6), white) +
    ball(51, 84, 8, 0xff8fb8, 6) +
    chip(oval(51, 85, 3), white),
  // Draws no eyes at all, since the glasses hide them. One path makes both lenses, joined by a
  // bridge from x 47 to 53.
  shades: () =>
    chip('M20 55h60v6q-1 13-14 13T53 62h-6q0 12-13 12T20 61z', 0x2c2440) +
    paint('M28 58h8l-6 12zM60 58h8l-6 12z', white, 0.45) +
    gape,
};

/**
 * The ears come first, so that the skull, whose left edge is at x 18, covers the inner part of an
 * ear reaching from 11 to 23. `marks` are handed to `form` along with the outline; `hooded` passes
 * a band from x 10 to 90, wider than the skull's 18 to 82, and counts on `form` to trim it.
 */
export const skull = (skin: number, marks = ''): string =>
  both(ball(17, 68, 6, skin)) +
  form('M50 32c22 0 32 14 32 32 0 20-12 31-32 31S18 84 18 64c0-18 10-32 32-32z', skin, 5, marks);

/**
 * A long scar with two short strokes, each crossing it near its own middle. It lies between y 38
 * and 48, so a brim, which starts at y 44, overlaps its lower end.
 */
export const stitches = line('M60 38l12 9M62 44l5-6M68 48l5-6', 1.8, 0x3f6a70);

/**
 * Spans x 17 to 83, one unit more than the skull on either side, so no skin shows beside the hat.
 */
const dome = (colour: number, marks = ''): string => form('M17 48q1-28 33-28t33 28z', colour, 3, marks);
/**
 * `half` is measured from the centre line at x 50: the usual 39 gives a brim from 11 to 89, and 35
 * gives one from 15 to 85.
 */
const brim = (colour: number, half = 39): string => form(box(50 - half, 44, 2 * half, 8, 4), colour, 2);

export const wear = {
  tuft: form('M30 38q-4-12 4-17 2 7 8 7 0-10 10-12-1 8 5 11 5-7 13-4-3 6 0 15-20-9-40 0z', 0x5a4a78, 2),
  curl: limb('M50 33q-8-12 2-14 6 1 3 6', 2.4, 0x5a4a78),
  pot:
    leaf(50, 16, 14, -50, tone.leaf) +
    leaf(50, 16, 15, 40, tone.leaf) +
    form('M30 14h40l8 28H22z', 0xe0814a, 4) +
    form(box(15, 38, 70, 12, 4), 0xf09a5c, 2),
  // The loose end goes first so that the band covers where it is tied. The band's lower edge runs
  // from x 18 to 82, exactly the width of the skull.
  band: (colour: number) =>
    form('M78 44l16-8-1 10 4 8z', colour, 1) + form('M21 42q29-9 58 0l3 9q-32-9-64 0z', colour, 2),
  rainHat: form('M24 40q2-20 26-20t26 20l16 16q-42-14-84 0z', 0xffd630, 3, line('M24 40q26-6 52 0', 1.6)),
  saucepan:
    limb('M78 40l17-8', 4, night) + form(box(20, 20, 60, 28, 7), steel, 4) + brim(0x9aa8c0, 35) + gloss(33, 28, 7, 0),
  // The peak starts at x 70, well inside the dome, and is drawn before it, so the joint stays
  // hidden.
  cap: (colour: number) =>
    form('M70 42h24q2 8-6 9H70z', shaded(colour), 1) + dome(colour, paint('M38 20h24l4 30H34z', white, 0.85)),
  // `badge` is finished markup in head coordinates, added last so that neither dome nor brim
  // covers it.
  hardHat: (colour: number, badge: string) => dome(colour) + brim(colour) + badge,
  // The lower edge bows upwards: its ends are at y 54 but its middle is at 47, which keeps it
  // above the eyes, whose whites begin at 51.5.
  kerchief: (colour: number) =>
    form('M78 46l17 2-6 8 2 9z', colour, 1) +
    form(
      'M17 54q0-30 33-30t33 30q-33-14-66 0z',
      colour,
      3,
      paint(oval(32, 38, 3.4) + oval(50, 32, 3.4) + oval(68, 38, 3.4), white),
    ),
  toque: form(puffy(50, 21, 27, 12, 7), white, 4) + form(box(25, 30, 50, 17, 3), white, 2),
  // The ribbon is drawn from x 20 to 80 although the crown is only 27 to 73 wide, so it reaches
  // both sides whatever the curve. The wide brim follows and covers the crown's lower edge.
  brimmed: (colour: number, ribbon: number) =>
    form('M27 44q0-26 23-26t23 26z', colour, 3, paint('M20 35h60v9H20z', ribbon)) +
    form('M4 46q46-12 92 0-4 9-46 5Q8 55 4 46z', colour, 2),
  nightCap:
    form(
      'M20 46Q22 16 56 14q28 0 34 26-12-12-20-8 8 6 10 14z',
      0x6a78e0,
      3,
      line('M34 20l6 28M52 12l6 36', 4, white, 0.6),
    ) +
    ball(89, 44, 7, white) +
    brim(white, 34),
  globe: `<circle cx="50" cy="58" r="38" fill="#cfeeff" fill-opacity=".3" stroke="#fff" stroke-width="3"/>${line(oval(50, 58, 40), 1.8)}${gloss(30, 34, 9)}`,
  spikes: form('M32 40L24 14l14 10 4-20 9 17L62 5l2 20 14-10-9 25q-18-8-37 0z', 0xff4aa8, 3),
  moss: form(puffy(48, 38, 25, 7, 9), 0x7fc04a, 2) + chip(puffy(62, 29, 4, 4, 5), white),
  // The crown ends at y 46, 2 below the top of the brim, so no gap opens between them.
  tall: (colour: number, ribbon: number) =>
    form('M25 8q25-6 50 0l-4 38H29z', colour, 4, paint('M20 33h60v10H20z', ribbon)) + brim(colour, 40),
  // The brim's upper edge rises to y 42 in the middle and so hides the base of the cone at 46.
  pointed: (colour: number) =>
    form('M24 46Q38 26 42 12 52 0 74 8q-12 3-11 11 3 14 13 27z', colour, 4, paint('M20 36h60v8H20z', gold)) +
    form('M4 49q46-14 92 0-8 7-46 3Q12 56 4 49z', colour, 2),
  // The jewel is added after the gold, near the foot of the middle point.
  crown: (colour: number) =>
    form('M26 42l-4-26 15 11 13-18 13 18 15-11-4 26q-24-6-48 0z', colour, 3) + ball(50, 31, 4, red),
  wool: form(puffy(50, 38, 30, 11, 10), cream, 3),
};

/**
 * Complete heads that bring their own face and colours, so they take no skin from outside. `snow`
 * and `hooded` reuse the shared whites and pupils, and `boss` is put together from `skull`,
 * `looks.cross` and `wear.crown`; a change to any of those shows here as well.
 */
export const heads = {
  knight: drawing(
    form('M50 30Q44 6 72 6q14 2 16 18-16-8-28 10z', red, 3),
    form(
      'M18 92V58q0-30 32-30t32 30v34q-32 8-64 0z',
      0xc9a088,
      5,
      paint(oval(28, 42, 7, 5) + oval(72, 84, 8, 6), 0xb0602e),
    ),
    chip(box(23, 54, 54, 18, 7), 0x2c2440),
    paint(oval(38, 63, 6) + oval(62, 63, 5), 0xfffbd8) + paint(oval(39, 64, 2.4) + oval(61, 64, 2.2), INK),
    line('M38 79v9M50 80v10M62 79v9', 2.6),
  ),
  sheet: drawing(
    form('M50 22c24 0 34 18 34 40v30q-34 8-68 0V62c0-22 10-40 34-40z', 0xf4f4ff, 5),
    paint(oval(37, 60, 8, 11) + oval(63, 60, 8, 11) + oval(50, 81, 6, 7), night),
    paint(oval(35, 56, 3) + oval(61, 56, 3), 0x9ff0ff),
  ),
  tin: drawing(
    limb('M50 34V20', 2.4, iron),
    ball(50, 17, 5, red),
    both(form(box(11, 56, 10, 20), iron, 1)),
    form(box(18, 33, 64, 61, 12), steel, 5, paint(oval(76, 40, 10, 8) + oval(22, 88, 9, 7), 0xc9783f)),
    both(ball(36, 59, 10, 0xfff07a), paint(oval(37, 60, 3.4), INK)),
    chip(box(33, 77, 34, 10, 2), white) + line('M41 77v10M50 77v10M59 77v10', 1.4),
  ),
  snow:
    ball(50, 64, 32, white) +
    whites +
    pupils +
    form('M48 72l26 5-25 6z', 0xff8a24, 1) +
    paint(oval(38, 86, 2) + oval(46, 89, 2) + oval(55, 89, 2), INK) +
    form('M34 16h28l6 22q-20-5-40 2z', 0x58a8f0, 3),
  hooded:
    form('M76 44l19-8-2 12 4 8z', red, 1) +
    skull(0x4a4478, chip(box(22, 51, 56, 25, 12), SKIN) + chip('M10 40h80v7H10z', red)) +
    whites +
    pupils,
  /** Stands for any boss, in small. */
  boss: skull(0xc4a4f0) + looks.cross() + wear.crown(gold),
};

// Bodies: the neck is at the top of the field, the hips at its lower edge.

export const TORSOS = {
  plain: 'M28 8h44q14 4 16 22l4 56-12-4-8 12-12-8-10 10-10-10-12 8-8-12-12 4 4-56q2-18 16-22z',
  runner: 'M36 6h28q10 2 10 14l-4 72q-20 6-40 0l-4-72q0-12 10-14z',
  tot: 'M34 10h32q22 24 20 62-2 22-36 22T14 72q-2-38 20-62z',
  brute: 'M20 10h60q16 4 15 24L76 90q-26 8-52 0L5 34q-1-20 15-24z',
  tub: 'M50 6c26 0 45 24 45 52 0 26-20 37-45 37S5 84 5 58C5 30 24 6 50 6z',
  robe: 'M34 5h32q12 30 26 84-10 9-21 2-10 8-21 2-11 6-21-2-11 7-21-2Q22 35 34 5z',
};

/** What is painted on a body. */
export const clothes = {
  // The tie starts at y 20, above the tip of the shirt front at 34, and so covers the point.
  tie: (colour: number = red) => chip('M34 4l16 30L66 4z', cream) + chip('M45 20h10l4 38-9 11-9-11z', colour),
  // Clothes such as this run the full 100 across, wider than every torso, and rely on being cut
  // off at the body's outline. The stripes are 10 thick and 22 apart, leaving 12 of the body
  // between them.
  stripes: (colour: number) => line('M0 30h100M0 52h100M0 74h100', 10, colour),
  // The buckle is 22 high against the belt's 14, so it stands out by 4 above and below.
  belt: (colour: number) => chip('M0 66h100v14H0z', colour) + chip(box(39, 62, 22, 22, 5), gold),
  // The buttons sit 10 to the right of the seam, as on a coat that closes over itself.
  buttons: (colour: number) => line('M50 6v90', 2.4) + chip(oval(60, 36, 4.5) + oval(60, 58, 4.5), colour),
  // One outline makes bib and skirt: 36 wide down to y 44, then widening to 60 by y 50.
  apron: (colour: number) => chip('M32 22h36v22l12 6v50H20V50l12-6z', colour) + line(box(38, 60, 24, 16), 2),
  // The cloth goes down to y 100, past the end of the shorter torsos, so no strip of body is left
  // bare at the hips.
  shorts: (colour: number) => chip('M0 68h100v32H0z', colour) + paint(box(38, 30, 24, 24), white),
  plates: line('M50 8v86M4 44q46 14 92 0M10 68q40 12 80 0', 2.4) + both(paint(oval(22, 28, 3.4), white, 0.8)),
  staves:
    both(line('M32 6q-12 44 0 90', 2, 0x6a3a14)) +
    line('M50 6v90', 2, 0x6a3a14) +
    chip('M0 26q50 10 100 0v10q-50 10-100 0zM0 68q50 10 100 0v10q-50 10-100 0z', iron),
  bib:
    chip('M26 4h48q2 44-24 44T26 4z', white) +
    paint(oval(54, 32, 5) + oval(44, 38, 3), red) +
    chip('M0 76q50 14 100 0v30H0z', SKIN),
  // The hanging end begins at y 26, while the scarf's own edge sags to 32 in the middle, so the
  // two overlap and look like one piece.
  scarf: (colour: number) => chip('M0 0h100v26q-50 12-100 0zM60 26h16v34H60z', colour),
  blossom: chip(oval(50, 62, 28, 26), cream) + chip(puffy(50, 62, 13, 13, 6), red) + chip(oval(50, 62, 6), gold),
  cracks: line('M30 12l10 20-10 14 8 14M74 40l-12 12 6 18', 2.4),
  stars: paint(burst(34, 66, 4, 9, 5) + burst(62, 44, 3, 7, 5) + burst(68, 76, 3, 7, 5), 0xffe27a),
  carton:
    chip('M42 0h16v100H42z', 0xf0d8a0) + line('M22 74V56l-6 7M22 56l6 7', 3) + chip(box(66, 56, 20, 16, 1), white),
};

/** Drawn white: each zombie tints them. */
export const limbs = {
  zombieArm: form('M32 16q18-16 36 0l5 62-12 10-10-8-10 10-14-10z', white, 8),
  zombieHand: form(
    'M24 22q26-16 52 0 10 20 8 40-2 12-12 6 0 20-12 18-6 0-8-8-4 12-14 8-6-2-6-12-14 4-16-10 0-22 8-42z',
    white,
    9,
  ),
  zombieLeg: form('M26 6h48l-4 84H30z', white, 9),
  zombieShoe: form('M12 66q0-26 32-28h26q18 2 18 38H14z', 0x6a4a5a, 8) + chip(box(8, 68, 84, 14, 6), wood),
};
