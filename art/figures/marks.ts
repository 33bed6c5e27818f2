/*
 * Composes small signs as SVG markup strings, keyed by emoji name, for `redrawn` to spread into
 * its own record. Each value is finished while the module loads, either by joining pen results
 * with `+` or through `drawing`, and what comes later in a string is painted over what came
 * before. The handshake draws nothing itself but places two pictures from `plants` side by side,
 * so it changes whenever they do.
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
  gloss,
  INK,
  leaf,
  limb,
  line,
  oval,
  paint,
  put,
  tone,
} from '../pen';
import { plants } from './plants';

/**
 * Colour numbers shared with the other figures. Colours used for one sign are written out where
 * they are needed, so the musical notes repeat 0xb478ff for the beam and both heads, and all three
 * must change together. `INK` is no part of `tone`; it comes from the pen by itself and fills the
 * skull's eyes and nose.
 */
const { gold, red, wood, cream, white } = tone;

/**
 * The part that the loud and the muted speaker have in common; as a plain string it can be put
 * into both. The cone's right edge is at x 52 (26 + 26), while the sound waves start at x 64 and
 * the red cross at x 66, so there is a gap between them. Widening the cone means moving both. The
 * inner line goes from y 36 to 64 at x 26, exactly where the box meets the cone.
 */
const speaker = form('M8 36h18l26-22v72L26 64H8z', 0x8fb0e0, 5, line('M26 36v28', 2));

/** Small signs that are on many screens; they stand in for the emoji of these names. */
export const marks: Record<string, string> = {
  stopwatch: drawing(
    form(box(40, 5, 20, 14, 4), red, 2),
    ball(50, 56, 38, 0x48a4f5),
    form(oval(50, 56, 28), white, 0, paint('M50 56V20a36 36 0 0 1 34 46z', 0xffd870)),
    line('M50 56V36M50 56l16 5', 5),
  ),
  'red-question-mark': limb('M32 32q2-20 20-19 18 2 17 18-1 10-11 15-8 4-8 14M50 84v.1', 14, white, 3.4),
  'cross-mark': limb('M22 22l56 56M78 22L22 78', 17, red, 3),
  bell:
    ball(50, 84, 10, 0xd9820f) +
    form('M50 8q6 0 7 7 20 6 21 34 0 16 11 24 2 8-39 8t-39-8q11-8 11-24 1-28 21-34 1-7 7-7z', gold, 7) +
    gloss(36, 32, 8, -60),
  'speaker-high-volume': speaker + limb('M64 36q10 14 0 28M76 22q22 28 0 56', 6, 0x7fdc4a),
  'muted-speaker': speaker + limb('M66 38l22 24M88 38L66 62', 7, red),
  'musical-notes':
    form('M34 18l52-10v62h-9V30l-34 7v42h-9z', 0xb478ff, 2) +
    ball(28, 79, 15, 0xb478ff, 12) +
    ball(71, 70, 15, 0xb478ff, 12),
  handshake: put(68, 52, 62, plants.BingShuang) + put(34, 60, 66, plants.TouDanShou),
  bomb:
    limb('M62 26q8-16 20-10', 3, cream) +
    chip(burst(84, 15, 5, 11, 7), gold) +
    limb('M56 36l7-9', 15, tone.iron) +
    ball(44, 60, 33, 0x54507a) +
    gloss(30, 44, 9),
  bread:
    form('M16 46Q2 40 8 24 16 10 50 10t42 14q6 16-8 22v38q0 7-7 7H23q-7 0-7-7z', 0xe09a48, 3) +
    paint('M25 41Q12 36 17 27q8-9 33-9t33 9q5 9-8 14v41H25z', 0xffeec0),
  fire: form(
    'M52 5c2 18 20 22 22 34 4-2 6-7 6-12 8 10 9 24 8 38C86 84 70 94 50 94S13 84 12 64c0-14 6-24 14-34 0 6 2 10 6 12C33 24 44 18 52 5z',
    0xff6424,
    5,
    paint('M50 44c4 12 20 16 20 32 0 12-10 18-20 18s-20-6-20-18c0-14 16-20 20-32z', 0xffdc4a),
  ),
  droplet:
    form('M50 6c10 20 32 36 32 58 0 18-14 30-32 30S18 82 18 64C18 42 40 26 50 6z', 0x48b4ff, 7) +
    gloss(35, 56, 10, -70),
  'crescent-moon': form('M56 8a42 42 0 1 0 36 54A34 34 0 0 1 56 8z', 0xffdc5a, 6),
  skull:
    form(
      'M50 8c28 0 40 16 40 36 0 14-6 20-14 24v16q0 8-8 8H32q-8 0-8-8V68C16 64 10 58 10 44 10 24 22 8 50 8z',
      white,
      6,
    ) +
    both(paint(oval(33, 48, 11), INK), line('M42 80v11', 3)) +
    paint('M50 60l6 10H44z', INK),
  mountain: form('M6 88L36 16l18 30 12-14 28 56z', 0xc08a52, 9, paint('M36 16L18 60l14-8 6 14z', 0xf0d0a0)),
  sun: form(burst(50, 50, 33, 46, 10), 0xffa81f, 2) + ball(50, 50, 27, 0xffe04a) + gloss(40, 38, 7),
  rock: form(
    'M8 82l8-36 24-24 32 6 18 24 2 30-40 6z',
    0xb4b0bc,
    9,
    line('M40 22l8 26 42 6M48 48L28 84', 1.6, 0x6a6478),
  ),
  'dashing-away': limb('M8 34h30M6 52h22M12 70h26', 6, 0xa8e4ff) + form('M40 18h20l32 34-32 34H40l30-34z', 0x58c0ff, 4),
  lotus:
    form(oval(50, 76, 44, 14), 0x3fb870, 3) +
    both(leaf(48, 76, 46, -58, 0xff7ab4), leaf(49, 74, 54, -26, 0xff9ac8)) +
    leaf(50, 76, 62, 0, 0xffb8d9),
  mushroom:
    form(box(34, 48, 32, 45, 12), cream, 4) +
    form(
      'M6 56Q10 10 50 10t44 46q-44 10-88 0z',
      red,
      6,
      paint(oval(30, 38, 9, 7) + oval(60, 26, 8, 6) + oval(74, 46, 7, 5), white),
    ),
  wood:
    form('M24 34v46q26 18 52 0V34z', wood, 6, line('M38 48v34M58 52v26', 2, 0x7a4420)) +
    form(oval(50, 32, 26, 14), 0xf5d8a0, 0, line(oval(50, 32, 14, 7), 2, 0xc08a48)),
  blossom: around(8, 50, 50, leaf(50, 46, 41, 0, white, 0.36)) + ball(50, 50, 15, gold),
};
