import { ball, both, box, chip, drawing, form, leaf, limb, line, oval, paint, puffy, shaded, tone } from '../pen';

const { wood, cream } = tone;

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

export const pane = (x: number, y: number, glass = 0x9fe0ff): string =>
  form(box(x, y, 15, 15, 3), glass, 2) + line(`M${x + 7.5} ${y}v15M${x} ${y + 7.5}h15`, 1.4, cream);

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
  deadTree: limb('M50 94V50Q48 30 34 20M50 60q16-6 22-26l10-6M44 34q10-8 10-24M40 27l-18 3M72 36l-4-16', 6, 0x6a5478),
};
