/*
 * Draws animals as SVG strings on a field of 100 × 100, kept in a table under the emoji names they
 * replace; a name that is not in the table gives undefined at run time. Animals seen from the
 * front borrow a whole face from the faces module, while most of those seen from the side get the
 * single eye built here. Everything is assembled once at load, with the parts listed from back to
 * front. The hedgehog's spikes are cut off at y 84 by a clip path with the id "above", and ids
 * count for the whole page, so that id must not be given to another shape.
 */
import { ball, both, burst, chip, drawing, form, gloss, INK, limb, line, oval, paint, puffy, tone } from '../pen';
import { face } from './faces';

/**
 * These must be bound before the table below is built, because eye reads white as soon as the
 * first side view calls it during load. In that eye the pupil sits a little left of the middle, to
 * match animals that look left: at the default radius of 5.5 it has a radius of 3.41 and is
 * shifted by 0.825, and the white highlight goes further up and left.
 */
const { cream, white } = tone;

/** Of an animal that is seen from the side. */
const eye = (x: number, y: number, r = 5.5): string =>
  chip(oval(x, y, r), white) +
  paint(oval(x - r * 0.15, y, r * 0.62), INK) +
  paint(oval(x - r * 0.35, y - r * 0.3, r * 0.24), white);
/**
 * Only the left claw, at a fixed place in the upper left of the field, which is why there is no
 * position to pass; crab and lobster hand it to both to get the pair. The outline starts and
 * closes at 16,42, and the arms are drawn to meet it there: the crab's ends at exactly 16,42 and
 * the lobster's at 18,42. Move one and the other has to follow. The open pincer comes from the
 * notch at 18,24 between the tips at 17,10 and 27,14. Each caller passes the colour of its
 * animal's body, so that the two match.
 */
const claw = (colour: number): string => form('M16 42Q2 34 7 18q4-8 10-8l1 14 9-10q8 20-11 28z', colour, 3);

/** Animals that stand in for the emoji of these names; those seen from the side look to the left. */
export const creatures: Record<string, string> = {
  crab:
    both(limb('M26 66l-16 6M28 74l-14 12M26 56L16 42', 4, 0xf0583c), claw(0xff6a4a)) +
    form(oval(50, 62, 32, 23), 0xff6a4a) +
    gloss(34, 48, 6) +
    face('happy', 50, 61, 38),
  lobster: drawing(
    both(
      line('M46 28Q42 10 32 6', 1.8),
      limb('M38 54l-14 6M40 62l-12 10M38 46L18 42', 3.4, 0xd8302c),
      claw(0xe8402f),
      form('M50 80L32 92q12 6 18 0z', 0xd8302c, 2),
    ),
    form(
      'M50 22q20 6 17 32-2 24-17 32-15-8-17-32-3-26 17-32z',
      0xe8402f,
      4,
      line('M30 58q20 8 40 0M34 70q16 7 32 0', 1.8),
    ),
    face('smile', 50, 42, 28),
  ),
  shrimp: drawing(
    line('M16 34Q6 14 30 8M20 32Q22 16 48 12', 1.8),
    form('M56 74L30 72l8 10-6 10 26-6z', 0xff7a4a, 2),
    form(
      'M8 42q24-24 56-16 30 10 26 38-4 24-36 24l-2-14q18-2 16-14-4-10-24-4Q20 58 8 42z',
      0xff9a6a,
      5,
      line('M46 22v34M70 26l-10 28M92 54l-24 6M80 82L66 68', 1.8),
    ),
    eye(28, 41),
  ),
  blowfish:
    form('M78 50l18-14v30z', 0xe8902a, 2) +
    chip(burst(46, 52, 32, 42, 16), cream) +
    form(oval(46, 52, 34), 0xf5b848, 5, paint(oval(46, 84, 34, 24), cream)) +
    eye(30, 44, 8) +
    ball(13, 57, 5, 0xff8a7a) +
    form('M50 54l16-8v18z', 0xe8902a, 1),
  octopus:
    both(limb('M34 58Q26 76 12 68q-6-6-2-12M44 62q-2 30-20 24', 9, 0xb060e8)) +
    form(oval(50, 39, 32, 31), 0xc074f5, 6) +
    gloss(34, 19, 7) +
    face('cute', 50, 45, 44),
  squid: drawing(
    both(limb('M38 66Q30 84 14 76M46 68q0 18-10 24', 6, 0xff7a9a)),
    form('M50 5l32 28H18z', 0xff7a9a, 3),
    form('M50 12q22 18 20 54-20 10-40 0-2-36 20-54z', 0xff9ab4, 4),
    face('smile', 50, 53, 34),
  ),
  jellyfish:
    both(limb('M28 56q-8 12 0 20t-2 14M43 58q-6 12 0 20t0 12', 4, 0xc4b0ff)) +
    form('M10 54Q10 10 50 10t40 44q-6 12-16 2-8 10-16 2-8 8-16 0-8 8-16-2-10 10-16-2z', 0x9a8aff, 5) +
    gloss(30, 23, 8) +
    face('cute', 50, 38, 40),
  turtle: drawing(
    ball(36, 72, 9, 0x9be060, 11) + ball(74, 72, 9, 0x9be060, 11) + chip('M86 60l10 6-12 3z', 0x9be060),
    form(
      'M24 66q2-42 34-42t32 42q-34 10-66 0z',
      0x3fa060,
      5,
      line('M46 36h22l8 14-8 12H46l-8-12zM46 36l-6-8M68 36l6-8M38 50H24M76 50h14', 2, 0x1a5a38),
    ),
    ball(19, 50, 15, 0x9be060),
    eye(16, 46) + line('M7 56q6 5 13 1', 1.8),
  ),
  shark: drawing(
    form('M44 34q8-18 20-20-2 12 4 24zM78 50l17-22q2 14-4 24 6 10 2 22z', 0x6a8ab8, 2),
    form(
      'M4 52Q20 28 48 30t38 22Q70 76 40 74T4 52z',
      0x7fa0d0,
      4,
      paint('M0 54q44 2 90 2v30H0z', white) + line('M44 44v10M50 44v10', 1.6),
    ),
    form('M46 64l16 20q4-12 0-22z', 0x6a8ab8, 1),
    eye(24, 45) + chip('M12 58q12 4 24 1-10 13-24-1z', tone.mouth) + paint('M17 60l3 4 3-3 3 4 3-4z', white),
  ),
  'spouting-whale': drawing(
    limb('M36 36q0-22-14-20M36 36q0-22 14-20', 4, 0xa8e4ff),
    form(
      'M5 62q0-28 32-28 26 0 34 22 8 2 8-10-10-2-10-12 10 0 14 6 4-6 13-6 0 10-9 13 2 42-48 41Q5 86 5 62z',
      0x48a4f5,
      5,
      paint('M0 72q40 8 70 4v20H0z', 0xd8f2ff),
    ),
    eye(28, 57) + line('M8 68q14 8 28 2', 1.8) + gloss(22, 43, 6),
  ),
  frog:
    both(ball(18, 78, 13, 0x58b83e, 14), ball(32, 24, 14, 0x7fd04a)) +
    form(oval(50, 58, 38, 33), 0x7fd04a, 5, paint(oval(50, 90, 24, 20), cream)) +
    both(eye(32, 24, 8), ball(36, 90, 9, 0x58b83e, 4.5), paint(oval(22, 54, 6, 4), 0xff5a78, 0.5)) +
    line('M30 50q20 16 40 0', 2.6),
  honeybee: drawing(
    form(oval(46, 28, 12, 18), 0xe0f4ff, 2) + form(oval(64, 30, 11, 15), 0xe0f4ff, 2),
    chip('M84 56l12 5-12 6z', tone.night),
    form(oval(48, 60, 39, 26), 0xffd630, 5, line('M48 30v60M68 30v60', 10, 0x4a3020)),
    eye(26, 56, 7),
  ),
  butterfly:
    both(
      form('M48 54Q14 52 14 76q10 22 34-10z', 0xffb52e, 3),
      form('M48 52Q40 10 10 14-2 46 48 56z', 0xff7ab4, 4, paint(oval(22, 30, 6), white)),
      line('M48 32q-2-12-10-16', 2.4),
    ) + ball(50, 54, 5.5, tone.night, 24),
  snail: drawing(
    limb('M70 42L66 24M84 42l6-17', 3, 0xffd9a0),
    ball(66, 22, 4.5, 0xffd9a0) + ball(90, 23, 4.5, 0xffd9a0),
    form('M3 90q14-14 52-16-4-40 22-38t17 36q-3 20-28 20z', 0xffd9a0, 4),
    ball(35, 56, 28, 0xf5893a),
    line('M36 56q7-2 6 6-3 8-13 4-9-6-4-17 8-11 21-5 12 8 8 24', 2.6, 0x9a4418),
    gloss(22, 38, 6),
    face('sleepy', 77, 58, 30),
  ),
  hedgehog: drawing(
    ball(36, 84, 8, 0xe8b888, 5) + ball(70, 84, 8, 0xe8b888, 5),
    `<clipPath id="above"><path d="M0 0h100v84H0z"/></clipPath><g clip-path="url(#above)">${form(burst(58, 62, 30, 39, 15), 0x9a6238, 5)}</g>`,
    form('M5 68q14-4 20-18 20-4 20 16 0 18-18 16Q10 78 5 68z', 0xf5d0a0, 3),
    ball(7, 67, 4, tone.night) + paint(oval(26, 63, 3.2), INK) + form(puffy(40, 51, 3, 3, 5), 0xf5d0a0, 1),
  ),
};
