/*
 * Draws trees, houses and garden things as SVG strings, through builders that take colours and a
 * record of finished pictures made with them. The builders are exported so that other modules can
 * make variants, as `places` does with `cottage`. In `fir` the lowest and widest tier is painted
 * first, so that the upper ones overlap it. A tier's hem goes back by 0.66, 0.68 and 0.66 of
 * `half`, together 2, which leads from the right tip to the left: with `half` 38, from x 88 to x
 * 12. `props` has no `Record` type, so a misspelt key is a compile error.
 */
import {
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  form,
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
 * Just these two are taken out of `tone`. Its `leaf` colour is written as `tone.leaf` throughout,
 * since the bare name is the imported function that draws a leaf.
 */
const { wood, cream } = tone;

/**
 * Shared by `tree` and the willow. It widens from 14 at y 56 to 30 at y 95, and both put it before
 * the crown, which hides its flat top; painted afterwards, the top would show in front of the
 * leaves. As a `const` it has to stand above `props`, whose entries call `tree` while the module
 * loads.
 */
const trunk = form('M43 56h14q0 26 8 39-15 4-30 0 8-13 8-39z', wood, 4);

/** A tree with a round crown; `fruit` hangs in it. */
export const tree = (colour: number, fruit?: number): string =>
  drawing(
    trunk,
    form(
      puffy(50, 40, 38, 30, 9),
      colour,
      8,
      line('M26 34q4 6 10 4M56 22q5 5 11 2M50 50q5 5 11 2', 1.6, shaded(shaded(colour)), 0.7),
    ),
    fruit === undefined
      ? ''
      : [
          [28, 48],
          [44, 28],
          [70, 40],
          [56, 58],
        ]
          .map(([x = 0, y = 0]) => ball(x, y, 5, fruit))
          .join(''),
  );

/** A fir; `cap` lies on its branches. */
export const fir = (colour: number, cap?: number): string =>
  drawing(
    form(box(43, 76, 14, 20), wood, 3),
    ...[
      [36, 82, 38],
      [20, 60, 30],
      [4, 38, 21],
    ].map(([top = 0, low = 0, half = 0]) =>
      form(
        `M50 ${top}Q${50 + half * 0.4} ${low - 14} ${50 + half} ${low - 3}q${-half * 0.3} 8 ${-half * 0.66} 2q${-half * 0.34} 7 ${-half * 0.68} 0q${-half * 0.36} 6 ${-half * 0.66} -2Q${50 - half * 0.4} ${low - 14} 50 ${top}z`,
        colour,
        4,
        cap === undefined ? '' : paint(puffy(50, low - 26, half, 13, 9), cap),
      ),
    ),
  );

/**
 * A window 15 wide and high with its upper left corner at `x`, `y`; the bars cross at half of
 * that, 7.5. For `cottage` the call with 20, 62 puts the upright bar at x 27.5, which is also the
 * middle of the bush and of the window box below, so these move together. An undefined `glass`
 * takes the default, which lets `cottage` pass its own optional colour straight on. The round
 * gable window repeats the same 0x9fe0ff, so change both.
 */
export const pane = (x: number, y: number, glass = 0x9fe0ff): string =>
  form(box(x, y, 15, 15, 3), glass, 2) + line(`M${x + 7.5} ${y}v15M${x} ${y + 7.5}h15`, 1.4, cream);

/**
 * It takes no position: the door is fixed between x 41 and 59, with its foot at y 94, the same
 * height as the foot of the cottage's walls. The arch peaks at 50,63, and the seam runs the 31
 * from there to the foot, in the door's colour shaded twice so that it shows on any colour given.
 * The knob comes last in the string, or the door would cover it.
 */
export const door = (colour = 0xa85f2a): string =>
  form('M41 94V74q0-11 9-11t9 11v20z', colour, 2, line('M50 63v31', 0.8, shaded(shaded(colour)))) +
  paint(oval(55, 80, 1.4), tone.gold);

/** A house with a gable. */
export const cottage = (wall: number, roof: number, glass?: number): string =>
  drawing(
    form(box(66, 12, 11, 24, 1.5), 0xc9704a, 2),
    form(box(63, 9, 17, 6, 2), 0xe0906a, 1),
    form(
      'M15 94V48l35-28 35 28v46z',
      wall,
      3,
      paint('M10 48l40-30 40 30v8L50 27 10 56z', shaded(wall)) + paint('M0 87h100v9H0z', 0xb8a898),
    ),
    form(
      'M50 6l45 38q3 8-5 10L50 23 10 54q-8-2-5-10z',
      roof,
      3,
      both(line('M39 16l5 8M28 25l6 8M17 34l6 8', 1, shaded(shaded(roof)))),
    ),
    ball(50, 44, 7, glass ?? 0x9fe0ff),
    both(pane(20, 62, glass), form(puffy(27.5, 79, 8, 2, 7), tone.leaf, 1), chip(box(18, 80, 19, 4.5, 1.5), wood)),
    door(),
  );

/** What stands in gardens, on fields of 100 × 100 and on their lower edge. */
export const props = {
  oak: tree(0x62c23e),
  fir: fir(0x2fa05a),
  palm: drawing(
    form('M40 96q-2-36 10-62l8 2q-6 30-2 60z', 0xd09a58, 3, line('M40 82h16M40 68h16M44 54h12', 1.2, 0x8a5426)),
    ...[-118, 118, -72, 72, -24, 26].map((turn) => leaf(53, 36, Math.abs(turn) < 30 ? 33 : 43, turn, 0x46b84a, 0.26)),
    ball(48, 39, 5.5, 0x9a5a2a),
    ball(58, 40, 5.5, 0x9a5a2a),
  ),
  cottage: cottage(0xfff0cc, 0xf0583c),
  apple: tree(0x58b83e, tone.red),
  maple: tree(0xff9a38),
  cherry: tree(0xffb0d4),
  nightTree: tree(0x4a78b8, 0xfff07a),
  snowyFir: fir(0x3f9a80, tone.white),
  willow:
    trunk +
    form(
      'M50 8c28 0 42 22 42 62q-8 6-12-8-4 18-14 4-2-14-16-16-14 2-16 16-10 14-14-4-4 14-12 8C8 30 22 8 50 8z',
      0x8ad05a,
      6,
      both(line('M40 18Q24 30 22 54M46 24q-10 12-10 26', 1.4, 0x3f8a3a)),
    ),
  cactus:
    limb('M44 66H28q-8 0-8-8V40M56 54h16q8 0 8-8V28', 13, 0x4fb060) +
    form('M37 96V22q0-14 13-14t13 14v74z', 0x4fb060, 5, line('M46 22v66M55 22v66', 1.2, 0x24803a)),
  fern:
    [-64, 64, -32, 32, 0].map((turn) => leaf(50, 68, 58 - Math.abs(turn) * 0.14, turn, 0x3fb868, 0.28)).join('') +
    form('M30 70h40l-5 26H35z', 0xe0814a, 4) +
    form(box(26, 64, 48, 11), 0xf09a5c, 2),
  corn:
    limb('M50 94V12', 4, 0x7fb83a) +
    both(
      leaf(50, 90, 50, -50, 0x7fc04a, 0.18),
      leaf(50, 56, 40, -40, 0x7fc04a, 0.18),
      form('M47 66Q30 60 30 38q16 4 17 28z', tone.gold, 2),
    ),
  grave: form('M24 96V46q0-26 26-26t26 26v50z', 0xa8a0c4, 6, line('M38 48h24M38 60h24', 3, 0x5a5078)),
  rock: form('M6 94l8-34 24-20 32 6 20 22 4 26z', 0xb8a8a0, 9),
  lavaRock: form(
    'M6 94l8-34 24-20 32 6 20 22 4 26z',
    0x6a5468,
    9,
    line('M44 42l6 20-12 14 6 20M50 62l22 8', 5, 0xff8a2a),
  ),
  tulip:
    limb('M50 94V50', 5, tone.leafDark) +
    both(leaf(50, 96, 46, -38, tone.leaf, 0.26)) +
    form('M26 12l14 12 10-16 10 16 14-12q6 46-24 46T26 12z', 0xff5a88, 6),
  carrot:
    [-30, 30, 0].map((turn) => leaf(50, 58, 48, turn, tone.leaf, 0.26)).join('') +
    form('M28 90q-2-38 22-38t22 38z', 0xff8a24, 6, line('M34 70h12M56 78h12', 3, 0xc4520c)) +
    form(oval(50, 90, 38, 7), 0x8a5a34, 2),
  duck:
    form('M8 56q22 10 44 0 36-2 34 20T48 94 8 56z', 0xffe04a, 6, line('M30 70q12 16 28 4', 3, 0xd9961a)) +
    chip('M82 34l15 6-15 8z', 0xff7a24) +
    ball(64, 38, 21, 0xffe04a) +
    paint(oval(70, 34, 3.6), INK),
  basket:
    ball(34, 52, 15, tone.red) +
    ball(66, 52, 15, tone.red) +
    ball(50, 42, 15, 0xa8dc3c) +
    form('M12 56h76L78 94H22z', 0xd9a058, 6, line('M12 70h76M12 82h76M38 56v40M62 56v40', 2.4, 0x8a5426)),
  pumpkin:
    limb('M50 40q0-14 10-16', 7, 0x6a9a3a) +
    both(form(oval(29, 66, 24, 28), 0xff8420, 5)) +
    form(oval(50, 66, 20, 29), 0xff9a2e, 5),
  starfish: form(
    burst(50, 58, 19, 42, 5),
    0xff7a6a,
    5,
    paint(oval(50, 58, 3) + oval(50, 38, 3) + oval(68, 52, 3) + oval(32, 52, 3), cream),
  ),
  snowman:
    ball(50, 70, 26, tone.white) +
    ball(50, 32, 19, tone.white) +
    chip(box(31, 44, 38, 9, 4), tone.red) +
    paint(oval(43, 28, 2.6) + oval(57, 28, 2.6), INK) +
    chip('M49 32l16 4-16 3z', 0xff8a24),
  lantern:
    form(box(40, 60, 20, 36), 0xb8b0b8, 3) +
    form(box(30, 36, 40, 28), 0xffd870, 3) +
    form('M50 10q14 18 36 22-4 8-36 8t-36-8q22-4 36-22z', 0xa8a0b0, 4),
  toadstool:
    form(box(36, 50, 28, 45, 10), 0xe8e0f8, 4) +
    form(
      'M8 58Q12 14 50 14t42 44q-42 10-84 0z',
      0x58d8e8,
      6,
      paint(oval(32, 40, 8, 6) + oval(62, 30, 7, 5) + oval(72, 48, 6, 4), tone.white),
    ),
  deadTree: limb('M50 94V50Q48 30 34 20M50 60q16-6 22-26l10-6M44 34q10-8 10-24M40 27l-18 3M72 36l-4-16', 6, 0x6a5478),
};
