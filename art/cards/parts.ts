/*
 * Draws the emblems for hero cards as strings of SVG markup, computed once when the module loads.
 * Effects that share a shape come from one builder and differ in their colours or in what is put
 * inside; the rest are drawn in place. Order matters throughout, since later shapes cover earlier
 * ones: the torch's handle hides the foot of its flame, and the thunder cloud hides the top of its
 * bolt. Shelf lookups here fall back to an empty string, so a missing name leaves a gap without an
 * error.
 */
import { face } from '../figures/faces';
import { marks } from '../figures/marks';
import { redrawn } from '../figures/redrawn';
import { SKIN, skull, wear } from '../figures/zombieParts';
import {
  around,
  ball,
  both,
  burst,
  chip,
  drawing,
  form,
  gloss,
  INK,
  limb,
  line,
  oval,
  paint,
  puffy,
  put,
  tone,
  turned,
} from '../pen';

const { gold, red, wood, white, mouth } = tone;
/**
 * Shared by the ice block, the snowflake and the frost ring, so that the cold effects keep one
 * colour.
 */
const ICE = 0x8fdcff;

/**
 * The funnel's outline and its three stripes are fixed, and the callers choose the two colours:
 * whirlpool, firewhirl, durianStorm and gale are the same shape. The second colour should stand
 * out from the first, as the stripes alone show the spin.
 */
const twister = (colour: number, lines: number): string =>
  form(
    'M8 16q42-16 84 0 2 12-14 16 4 12-10 16 2 12-8 16 0 16-10 32-6-18-16-32-12-6-10-14-14-8-12-16-16-4-14-18z',
    colour,
    5,
    line('M12 26q38 12 72 2M24 46q24 8 44 0M38 64q10 4 20-2', 4, lines),
  );

/** With bubbles, if they have a colour. */
const drop = (colour: number, bubbles?: number): string =>
  form('M50 6c10 20 32 36 32 58 0 18-14 30-32 30S18 82 18 64C18 42 40 26 50 6z', colour, 7) +
  (bubbles === undefined
    ? gloss(35, 56, 10, -70)
    : paint(oval(40, 62, 6) + oval(58, 76, 5) + oval(60, 52, 4), bubbles));

/**
 * The pale spots are passed into form as the content of the body, while the two loose drops lie
 * outside its outline and so are added after it as balls. All three take the same colour, which is
 * the sole difference between slime and curse.
 */
const puddle = (colour: number): string =>
  form(puffy(50, 62, 40, 22, 8), colour, 6, paint(oval(34, 58, 6, 4) + oval(62, 66, 8, 5), white, 0.6)) +
  ball(24, 26, 9, colour) +
  ball(70, 20, 12, colour);

/** A ball of force. */
const force = (light: number, colour: number, inside: string): string =>
  form(burst(50, 50, 36, 49, 9), light, 2) + ball(50, 50, 31, colour) + inside;

/** What hero cards are put together from, on fields of 100 × 100. */
export const partDrawings = {
  /** Lies under what flies up. */
  speed: limb('M26 68v18M50 74v22M74 68v18', 7, 0xc8f0ff, 3),
  wide: turned(45, 50, 50, form('M50 0L76 30H61V70H76L50 100 24 70H39V30H24z', gold, 3)),
  ways: around(4, 50, 50, form('M50 2L76 33H24z', gold, 2)),
  again: drawing(limb('M76 40A31 31 0 1 0 79 62', 13, 0x58c0ff, 3.4), form('M92 14L94 54 56 42z', 0x58c0ff, 2)),
  bounce: drawing(
    limb('M8 88Q22 26 42 76 56 34 72 40', 8, 0x7fe05a, 3),
    turned(66, 78, 38, form('M78 18L98 48H58z', 0x7fe05a, 2)),
  ),
  ko: drawing(put(50, 52, 96, skull(SKIN), wear.tuft), face('dizzy', 50, 64, 58), chip(burst(82, 22, 8, 17, 5), gold)),
  scared: drawing(
    put(50, 46, 106, skull(0xd4f0f0)),
    both(chip(oval(34, 54, 12, 14), white), paint(oval(36, 56, 4), INK)),
    chip(oval(50, 81, 10, 12), mouth),
  ),
  clover:
    limb('M52 54q2 24 18 38', 6, tone.leafDark) +
    around(4, 50, 44, form('M50 42Q28 30 32 14q8-10 18 0 10-10 18 0 4 16-18 28z', 0x5fd04a, 3), 45),
  ice: drawing(
    form(
      'M50 6l40 20v46L50 95 10 72V26z',
      ICE,
      0,
      paint('M10 26l40 20v50L10 72z', 0x5cb8f5) + paint('M90 26L50 46v50l40-24z', 0x3c98e8),
    ),
    line('M10 26l40 20 40-20M50 46v48', 2, white, 0.9),
    gloss(42, 24, 9, -20),
  ),
  flake: limb(
    [0, 60, 120]
      .map((turn) => {
        // Half of one stroke through the middle, 42 long, with 0 degrees upright. Three strokes 60
        // degrees apart give six arms, since each one runs both ways. For 60 degrees the offset is
        // 36.4, 21.0, and the stroke goes from 13.6 29.0 to 86.4 71.0.
        const [x, y] = [Math.sin((turn * Math.PI) / 180) * 42, Math.cos((turn * Math.PI) / 180) * 42];
        // Each stroke starts with its own M, so the joined text is one path of separate strokes,
        // and limb draws them together with the barbs that follow. The barbs are written out for
        // arms of this length and these angles, for example with a corner at 50, 30 on the upper
        // arm, so they have to be redrawn if the 42 or the angles change.
        return `M${(50 - x).toFixed(1)} ${(50 - y).toFixed(1)}L${(50 + x).toFixed(1)} ${(50 + y).toFixed(1)}`;
      })
      .join('') +
      'M38 18l12 12 12-12M38 82l12-12 12 12M16 46l16-4-4-16M84 54l-16 4 4 16M84 46l-16-4 4-16M16 54l16 4-4 16',
    7,
    ICE,
    3,
  ),
  snail: drawing(
    form('M4 90Q4 76 20 76h48q6-6 8-26 12-8 18 4 2 36-18 36z', 0xffd88a, 4),
    limb('M80 50l-4-18M88 50l6-16', 4, 0xffd88a),
    ball(42, 50, 33, 0xe0814a) + line('M42 52q-8-8 2-14 14 0 14 14 0 16-18 16-18-2-18-20', 5, 0x8a4420),
  ),
  dizzy: drawing(
    limb('M50 26a42 20 0 1 0 .1 0z', 6, 0xffe98a),
    chip(burst(18, 36, 9, 20, 5), gold),
    chip(burst(78, 32, 10, 22, 5), gold),
    chip(burst(52, 70, 11, 24, 5), gold),
  ),
  hurt:
    (redrawn['red-heart'] ?? '') +
    line('M52 24L40 42l18 10-14 16 8 18', 7, white) +
    line('M52 24L40 42l18 10-14 16 8 18', 2.4),
  blood: drop(0xf03a4a),
  poison: drop(0x7fdc3c, 0xeaffc0),
  rot: drop(0xa062d8, 0xecd0ff),
  bat: drawing(
    both(form('M40 46Q24 18 4 26q8 10 4 24 10-2 14 8 8-4 14 4 4-6 12-4z', 0x8a5ad8, 4)),
    both(form('M38 34l-3-20 14 12z', 0x6a3cb8, 2)),
    ball(50, 50, 22, 0x6a3cb8),
    face('happy', 50, 50, 36),
  ),
  frostRing: drawing(
    limb(oval(50, 50, 32), 10, ICE, 3),
    around(8, 50, 50, form('M50 0L58 17 50 32 42 17z', 0xe4f8ff, 2)),
  ),
  blaze: drawing(
    put(24, 46, 56, marks['fire'] ?? ''),
    put(76, 46, 56, marks['fire'] ?? ''),
    put(50, 38, 74, marks['fire'] ?? ''),
    form(oval(50, 80, 46, 13), 0x8a5a34, 4),
  ),
  fist:
    form('M18 34q0-16 16-16h36q18 0 18 20v22q0 24-24 24H36q-18 0-18-22z', 0xff9ac0, 7) +
    line('M35 20v28M52 19v28M69 20v28', 3.4) +
    form('M16 52q0-10 12-10h28q12 0 12 10t-12 10H30q-14 0-14-10z', 0xffb8d4, 3),
  slime: puddle(0x8fdc3c),
  curse: puddle(0xa062d8),
  force: force(0xfff07a, 0x3cb8ff, line('M36 60Q30 34 52 36 70 40 62 56 52 68 48 52', 6, white)),
  love: force(0xffe0f0, 0xff6ab0, put(50, 51, 40, redrawn['red-heart'] ?? '')),
  whirlpool: twister(0x7fd0ff, 0x2f88d0),
  firewhirl: twister(0xff9a2e, 0xd8401c),
  durianStorm: twister(0xd0d84a, 0x7a8a1c),
  gale: twister(0xe8f0f4, 0x9ab0c0),
  torch:
    put(50, 34, 66, marks['fire'] ?? '') + form('M34 58h32l-8 38H42z', wood, 4) + form('M30 54h40v10H30z', gold, 2),
  mist:
    form('M20 76Q2 74 4 56 6 42 22 42 26 18 48 18q20 0 26 18 22-2 22 22-2 18-20 18z', 0xb8a8e0, 7) +
    limb('M18 88h30M58 88h24', 5, 0xd8ccf4),
  thunder:
    form('M40 46h28L58 64h14L40 98l6-24H32z', gold, 3) +
    form('M20 58Q2 56 4 40 6 26 22 28 26 6 48 6q20 0 26 16 22-2 22 20-2 16-20 16z', 0x8a9ac8, 6),
  cry:
    put(50, 48, 100, skull(SKIN), wear.tuft) +
    face('sad', 50, 62, 58) +
    both(form('M22 66q-10 16 0 20 10-4 0-20z', 0x58c0ff, 1)),
  angry: put(50, 50, 96, marks['fire'] ?? '') + face('glare', 50, 72, 56),
  crack:
    (redrawn['shield'] ?? '') +
    form('M50 6l38 12v32q0 30-38 44Q12 80 12 50V18z', 0xaab8d0, 5) +
    line('M56 8L42 34l20 14-18 18 10 26', 5, red),
};
