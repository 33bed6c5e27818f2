/*
 * Draws the bosses as vector markup, with a head and a body apiece built from the pen's shapes and
 * the parts shared with the other zombies. Each shape comes back as a string, and pieces are put
 * together with `+` or as arguments of `drawing`. Later pieces are painted over earlier ones, so
 * the order is the depth: the maestro's hair comes before his skull to stand behind it, and hats
 * come after the face. Coordinates sit on a grid of about 100 by 100 with its middle at 50, and
 * `both` adds the mirrored half of a one-sided shape.
 */
import {
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  form,
  glint,
  gloss,
  INK,
  limb,
  line,
  oval,
  paint,
  puffy,
  tone,
} from '../pen';
import { clothes, looks, SKIN, skull, TORSOS, wear } from './zombieParts';

/**
 * Shared colours taken out of `tone` under short names, so that they read easily between the
 * paths. A change to one of them in `tone` shows on each boss that uses it, while the hex numbers
 * written in place belong to that one drawing. They must stay plain numbers, because helpers such
 * as `moustache` take a number. `tone.leaf` is needed once, for a single ball in the fridge, and
 * is written out there.
 */
const { gold, red, wood, steel, cream, white, night, mouth } = tone;

/**
 * Each patch is given as x, y and radius, and is flattened to 0.7 of its radius in height: `[30,
 * 12, 8]` becomes a blob 8 wide and 5.6 high each way from its middle. Joining with an empty
 * string matters, since the default comma would end up as stray text in the markup. Positions are
 * on the boss's own grid and are not clipped to what lies beneath, so they have to be chosen to
 * land on the clothes. Add the patches last, as the mayor and granite do, or the cloth or stone
 * will cover them.
 */
const mould = (...at: [number, number, number][]): string =>
  at.map(([x, y, r]) => form(puffy(x, y, r, r * 0.7, 7), 0x9ad04a, 1)).join('');
/**
 * The path holds only the left half. It starts at 50,75, swings out to the tip at 20,75, comes
 * back underneath through 36,85 and ends at 50,79, and `both` supplies the right half out to 80.
 * Start and end both lie on x 50, so the halves meet without a gap; moving either off the middle
 * would split them or make them overlap. It has to follow the face in the sum, as with the mayor,
 * because it lies over it.
 */
const moustache = (colour: number): string => both(form('M50 75q-12-5-20 3-6 2-10-3 2 12 16 10 10-1 14-6z', colour, 1));
/**
 * Used in place of a face from `looks`, for bosses whose eyes are plain lit shapes. The path is
 * one eye, from the outer corner at 26,56 down to the inner one at 46,63, and the lower curve
 * returns exactly to the start. The inner corner being lower gives the scowl. Mirrored, the other
 * eye begins at 54, leaving 8 between them for a nose or brow. Call it after the skull or head
 * shape, which would otherwise cover it, and before brows that should cut across it, as granite
 * does.
 */
const glowing = (colour: number): string => both(chip('M26 56l20 7q-2 9-11 8t-9-15z', colour));

/** Each boss's head and body, on the fields that `zombieParts.ts` describes. */
export const bosses = {
  mayor: {
    head:
      skull(SKIN) +
      looks.cross() +
      moustache(white) +
      line(oval(64, 64, 11), 2.4, gold) +
      wear.tall(0x5a4a8a, red) +
      mould([30, 12, 8], [76, 44, 6]),
    body:
      form(
        TORSOS.tub,
        0x6a56a8,
        6,
        chip('M32 4h36l-4 92H36z', cream) +
          chip('M14 16l14-8 60 70-12 12z', red) +
          paint(oval(50, 74, 2.4) + oval(50, 84, 2.4), INK),
      ) +
      form(burst(54, 50, 9, 13, 10), gold, 2) +
      mould([18, 72, 9], [82, 40, 6]),
  },
  baby: {
    head:
      form(puffy(50, 58, 40, 34, 13), white, 3) +
      form(oval(50, 58, 37, 33), 0x7fb8ff, 3) +
      skull(SKIN) +
      looks.baby() +
      line('M25 49l22 8M76 52l-20 7', 4.4) +
      wear.curl,
    body: form(
      TORSOS.tot,
      0x7fb8ff,
      7,
      chip('M0 62q50 14 100 0v40H0z', white) + chip('M28 8h44q0 36-22 36T28 8z', gold),
    ),
  },
  captain: {
    head: drawing(
      skull(0x9cc8f0),
      form('M18 68q8 10 32 8 24 2 32-8 4 26-12 24-6 8-12 3-8 5-16 0-6 5-12-3-16 2-12-24z', 0x2fa08a, 3),
      looks.cross(),
      form(
        'M3 44q12-2 18-14Q30 12 50 12t29 18q6 12 18 14-12 12-47 5Q15 56 3 44z',
        0x2a4a9a,
        3,
        line('M5 44q12 8 45 1 33 7 45-1', 3, gold),
      ),
      line('M50 20v16M44 24h12M41 31q9 11 18 0', 2.6, white),
    ),
    body:
      form(TORSOS.brute, 0x2f5fc0, 6, clothes.buttons(gold)) +
      both(form(box(3, 10, 24, 10, 5), gold, 2)) +
      form(box(5, 62, 90, 26, 13), 0xffd630, 4, both(paint('M18 60h14v30H18z', red))) +
      gloss(44, 69, 8, 0),
  },
  grill: {
    head:
      form('M24 44Q14 26 28 14q2 10 8 10 0-14 14-21 0 14 10 18 6-2 8-10 18 14 8 33z', 0xff8a24, 3) +
      skull(0xf0b0c0) +
      looks.cross() +
      form('M22 48l-1-16 14 7 15-12 15 12 14-7-1 16q-28-6-56 0z', gold, 2),
    body: drawing(
      form(TORSOS.tub, 0xd8322c, 6),
      form(
        'M14 46h72q-2 38-36 38T14 46z',
        0x3a2438,
        0,
        paint('M18 84q0-22 12-28 2 8 8 8 2-12 12-16 2 12 10 14 4-2 6-8 16 10 14 30z', 0xffb52e) +
          line('M26 46v40M38 46v40M50 46v40M62 46v40M74 46v40', 2.4, steel),
      ),
      form(box(6, 38, 88, 9, 4), steel, 2),
      gloss(30, 22, 8),
    ),
  },
  maestro: {
    head:
      form(burst(50, 50, 33, 46, 11), 0xf4f0ff, 4) +
      skull(0xc8c0f0) +
      looks.cross() +
      form(puffy(50, 35, 20, 6, 7), 0xf4f0ff, 2),
    body:
      both(form('M30 50L8 96l34-18z', night, 2)) +
      form(
        'M28 6h44q12 2 10 18L66 92H34L18 24Q16 8 28 6z',
        night,
        4,
        chip('M34 4h32L54 76h-8z', white) + chip('M0 72h100v10H0z', red),
      ) +
      both(chip('M50 24l-14-8v16z', red)),
  },
  scarecrow: {
    head: drawing(
      both(chip('M22 48L6 66l12-2-6 14 12-8z', 0xffd94a)),
      form(oval(50, 66, 31, 29), 0xe8c88a),
      glowing(0xff8a24),
      line('M30 80q20 12 40 0M36 79l-2 8M45 82v8M55 82v8M64 79l2 8', 2.4),
      wear.pointed(0xa8703c),
      ball(84, 37, 9, night) + chip('M76 35l-8 3 8 3z', gold) + paint(oval(81, 34, 2), white),
    ),
    body: drawing(
      limb('M50 60V95', 7, wood),
      chip('M22 60l-6 28 14-10 4 14 10-12 6 8 8-8 10 12 2-14 14 10-6-28z', 0xffd94a),
      form(
        'M8 10h84l2 22-18 2 6 38-16-6-16 8-16-8-16 6 6-38-18-2z',
        0xd0583a,
        5,
        line('M36 8v70M64 8v70M0 24h100M0 46h100', 4, 0x8a2a1a, 0.5) + chip(box(54, 34, 16, 15, 1), 0x58a8f0),
      ),
    ),
  },
  fridge: {
    head: drawing(
      form(box(10, 40, 80, 56, 12), 0xe6f6ff, 5),
      form('M10 52q0-16 16-16h48q16 0 16 16l-6 8-6-10-8 6-8-7H36l-8 8-6-7-6 12z', white, 2),
      glowing(0x38c8ff),
      chip('M28 78h44v12H28z', 0x24407a) + paint('M29 79l5 8 5-8 5 9 6-9 6 9 5-9 5 8 5-8z', white),
      form(box(80, 64, 5, 22, 2), steel, 1),
    ),
    body: drawing(
      form(box(14, 6, 72, 89, 10), 0xd0ecff, 5),
      form(box(21, 24, 50, 63, 4), 0x58b8f0, 0, line('M20 46h52M20 67h52', 2.4, white)),
      ball(34, 39, 6, red) +
        chip(box(48, 29, 10, 16), white) +
        chip('M27 65l22-13v13z', gold) +
        ball(58, 79, 6, tone.leaf) +
        glint(36, 77, 6),
      form('M71 24l22-6v76l-22-7z', 0xe6f6ff, 3),
    ),
  },
  swindler: {
    head:
      skull(0xc0e0a0) +
      looks.sly() +
      form('M26 46q-2-28 24-28t24 28z', 0xe07a2a, 3, paint('M20 36h60v8H20z', night)) +
      chip('M58 38l6-22 14 4-6 22z', white) +
      paint('M68 23l3 6-5 5-2-6z', red) +
      form('M10 42q40 10 80 0 0 12-40 10-40 2-40-10z', 0xe07a2a, 2),
    body:
      both(form('M34 8L4 30l4 58 28-8z', 0x5a2a8a, 2), chip(box(11, 40, 12, 16, 2), white), ball(17, 70, 5, gold)) +
      form(
        TORSOS.runner,
        0xa860e8,
        5,
        line('M38 0v100M62 0v100M0 36h100M0 58h100M0 80h100', 5, 0xffe27a, 0.6) + clothes.tie(0x4fd08a),
      ),
  },
  nightKing: {
    head: drawing(
      both(form('M34 96L4 44l26 16z', 0xb02a5a, 2)),
      skull(0x8a8ae0),
      glowing(0xfff07a),
      chip('M34 80q16 5 32 0-4 11-16 11T34 80z', mouth) + both(paint('M38 81l4 7 4-6z', white)),
      form('M22 48L16 14l18 16L50 22l16 8 18-16-6 34q-28-8-56 0z', 0x2c2460, 2),
      form('M56 4a14 14 0 1 0 8 23A12 12 0 0 1 56 4z', 0xffe27a, 1),
    ),
    body:
      form(
        'M30 5h40q22 20 27 80-10-6-16 6-8-8-16 3-8-6-15 0-7-6-15 0-8-11-16-3-6-12-16-6Q8 25 30 5z',
        0x34307a,
        5,
        chip('M44 4h12l12 92H32z', 0xb02a5a) +
          paint(burst(22, 62, 3, 7, 5) + burst(76, 48, 3, 6, 5) + burst(82, 74, 2, 5, 5), 0xffe27a),
      ) + ball(50, 22, 6, gold),
  },
  granite: {
    head:
      form('M22 40l28-6 28 6 6 30-8 24H24l-8-24z', 0xb0b4c0, 5, line('M66 38l-4 10 8 6', 1.8)) +
      glowing(0x6ff0d0) +
      line('M22 53l26 8M78 53l-26 8', 5) +
      line('M34 86l8-5h16l8 5', 3) +
      wear.crown(0x8a90a4),
    body: drawing(
      form('M16 16l34-8 34 8 8 30-16 46H24L8 46z', 0x9aa0b0, 7, clothes.cracks),
      both(form('M3 28l6-18 18-4 8 16-12 16z', 0xb8bcc8, 3), form('M12 10l2-8 8 5z', 0x6ff0d0, 1)),
      form('M50 38l11 13-11 15-11-15z', 0x6ff0d0, 2),
      mould([70, 80, 9]),
    ),
  },
  miasma: {
    head: drawing(
      form(puffy(50, 34, 27, 26, 10), 0x9ae03c, 5),
      skull(0xdcc0f0),
      looks.tired(0xb060e0),
      line('M26 58l-6-4M73 59l6-4', 2.4),
      form('M16 52q8-24 34-18 26-6 34 18-20 0-34-12-14 12-34 12z', 0x9ae03c, 2),
      ball(70, 22, 8, 0xb060e0),
    ),
    body:
      form(puffy(50, 84, 41, 9, 12), 0xb4f060, 3) +
      form(
        'M36 5h28l-2 26q28 14 28 48-40 14-80 0 0-34 28-48z',
        0x9a48d8,
        6,
        line('M12 62q10 10 19 2 10 10 19 2 9 8 19-2 9 8 19-2', 3, 0xf0d0ff) + chip('M30 28h40v8H30z', 0x9ae03c),
      ),
  },
  ram: {
    head: drawing(
      form(puffy(50, 46, 28, 16, 9), cream, 3),
      form('M26 52q24-14 48 0 2 26-10 38-14 10-28 0-12-12-10-38z', 0xb8b0d8, 4),
      glowing(0xff6a4a),
      line('M44 80l6 4 6-4M50 84v5M42 90h16', 2.2),
      both(limb('M32 40Q8 26 9 54q2 18 15 12 5-6-2-11', 9, gold, 1.4), line('M18 33l2 9M6 48l9 2M10 66l7-6', 1.2)),
      form(puffy(50, 42, 14, 7, 7), cream, 2),
    ),
    body:
      form(
        puffy(50, 52, 41, 39, 13),
        cream,
        7,
        line('M24 50q6 6 10-2M62 68q6 6 10-2M34 76q6 6 10-2M68 40q6 6 10-2', 2, 0xc9a870) +
          chip('M20 10q30 30 60 0v10q-30 28-60 0z', red),
      ) + form('M42 46q0-14 8-14t8 14l3 4H39z', gold, 2),
  },
  gardener: {
    head: drawing(
      skull(0x9ab8c8),
      form('M20 72q30 10 60 0 2 22-14 20l-16 6-16-6q-16 2-14-20z', 0xd8dce8, 3),
      glowing(0xff5a4a),
      line('M40 85q10-5 20 0', 2.6),
      wear.brimmed(0xe8c060, 0x4a7a3a),
      limb('M66 36q4-22 16-18', 1.6, 0x7a8a3a),
      chip(puffy(84, 24, 5, 5, 5), 0xc07a9a),
    ),
    body:
      form(
        TORSOS.brute,
        0xc04a3a,
        6,
        chip('M26 6h8v26h32V6h8v40l10 54H16l10-54z', 0x3f68b0) +
          chip(box(38, 46, 24, 20), 0x5a88d0) +
          both(chip(oval(30, 34, 3.4), gold)),
      ) +
      limb('M8 30q14 24 22 56', 2.6, 0x4a8a3a) +
      chip('M14 42l-8 4 10 3zM22 62l-8 5 10 2z', cream),
  },
};
