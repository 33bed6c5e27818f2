/*
 * Layers animal heads as SVG strings, from back to front, in one `drawing` for each pet. Ears
 * placed before the head have their roots hidden by it, as on the cat; the dog's hang over the
 * head and so come last. `face` is asked for 'eyes', and `snout` then adds the nose and mouth over
 * the muzzle.
 */
import { ball, both, chip, drawing, form, INK, line, oval, paint, tone } from '../pen';
import { face } from './faces';

/**
 * `cream` is for muzzles, `white` for the rabbit's teeth and the panda's head; `night` is read
 * from `tone` in place.
 */
const { cream, white } = tone;

/** The mouth of an animal that looks at the player; `muzzle` lies under it. */
const snout = (nose: number, muzzle = ''): string =>
  muzzle + line('M50 68v5M41 73q4.500 6 9 0 4.500 6 9 0', 2.6) + chip('M43 62q7-4 14 0-2 7-7 7t-7-7z', nose);

/**
 * A constant, as it is the same for the cat, rabbit and panda. It must follow the head's `form`,
 * which would otherwise paint over it.
 */
const cheeks = both(paint(oval(19, 66, 6, 4), 0xff5a78, 0.5));

/** Heads that a player can choose; they stand in for the emoji of these names. */
export const pets: Record<string, string> = {
  'dog-face': drawing(
    form(oval(50, 55, 37, 36), 0xf0c08a, 6, paint('M50 0h50v62q-40 6-40-30 0-10-10-12z', 0xb8763e)),
    face('eyes', 50, 52, 50),
    snout(INK, form(oval(50, 72, 19, 14), cream, 2) + form('M43 78h14v9q-7 9-14 0z', 0xff6a8a, 2)),
    form('M32 20Q4 10 3 44q2 20 15 18 12-12 14-42z', 0xb8763e, 4),
    form('M68 20Q96 10 97 44q-2 20-15 18-12-12-14-42z', 0x8a5028, 4),
  ),
  'cat-face': drawing(
    both(form('M14 50L14 8l30 18z', 0xffa83a, 3), paint('M20 34l0-15 13 8z', 0xffb0b8)),
    line('M2 60l14 3M3 72l13-3M98 60l-14 3M97 72l-13-3', 2),
    form(oval(50, 56, 41, 35), 0xffa83a, 6, line('M40 18v14M50 16v18M60 18v14', 4.4, 0xd0701a)),
    cheeks,
    face('eyes', 50, 55, 54),
    snout(0xff6a8a, paint(oval(50, 74, 18, 12), cream)),
  ),
  'rabbit-face': drawing(
    both(
      form('M43 42Q18 34 23 8q4-8 11-2 12 10 14 34z', 0xf5f0ff, 4, paint('M40 36Q27 28 29 13q9 4 12 21z', 0xffa8c0)),
    ),
    form(oval(50, 62, 38, 33), 0xf5f0ff, 6),
    cheeks,
    face('eyes', 50, 61, 52),
    form('M44 78h12v9q-6 3-12 0z', white, 0, line('M50 78v10', 1.4)),
    snout(0xff6a8a),
  ),
  bear: drawing(
    both(ball(19, 26, 15, 0x9a6238), paint(oval(19, 27, 8), 0xe0a878)),
    form(oval(50, 56, 41, 36), 0x9a6238, 7),
    face('eyes', 50, 53, 50),
    snout(INK, form(oval(50, 71, 19, 14), 0xf0c898, 2)),
  ),
  panda: drawing(
    both(ball(18, 25, 15, tone.night)),
    form(oval(50, 56, 41, 36), white, 7, both(paint('M22 42q16-12 24 4 2 22-14 24-18-4-10-28z', tone.night))),
    cheeks,
    face('eyes', 50, 55, 46),
    snout(INK),
  ),
};
