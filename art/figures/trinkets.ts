/*
 * Builds SVG drawings as plain strings and keeps them in a table keyed by emoji name. The shapes
 * are path data on a field of about 100 units, with y growing downwards, and SVG paints later
 * parts over earlier ones, so the order inside an entry decides what hides what. Long things are
 * drawn upright and then turned: the pencil runs from y −10 to 108, which is 118 units, and fits
 * once it leans 45 degrees, because the field's diagonal is about 141. Everything is computed
 * once, when the module loads, and nothing is changed afterwards.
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
  puffy,
  put,
  tone,
  turned,
} from '../pen';
import { face } from './faces';

/**
 * The shared palette, unpacked so that entries can use bare names. These are plain numbers, and
 * `bouquet` relies on that: it compares a flower's colour with `gold` to give the gold flower a
 * red heart and the others a gold one. Writing the same flower with a slightly different literal
 * would make that test fail and put a gold heart on a nearly gold flower.
 */
const { gold, red, wood, steel, iron, cream, white, night } = tone;
/**
 * The palette calls this colour `leaf`, but that name already belongs to the drawing function
 * imported above, so unpacking it with the others would declare the name twice. The dark companion
 * is read in place as `tone.leafDark`.
 */
const green = tone.leaf;
/**
 * A colour of this module, not of the shared palette. `medal` pairs it with 0x3c8ce0, which is
 * lower in red, green and blue alike (60, 140, 224 against 72, 164, 245), so the two crossing
 * bands stay distinct; a new value here should keep that gap. It must also stay above the table,
 * since the entries read it while the module loads.
 */
const sky = 0x48a4f5;
/**
 * The broken heart uses this for its left half and 0xe03a68, about 32 lower in all three channels,
 * for its right, so the halves read as two pieces of one thing. The neighbouring module of wares
 * writes the same number out as a literal, so a change here does not reach it.
 */
const pink = 0xff5a88;

/**
 * The common body of four medals, which differ in disc colour, ribbon marks and sign. The two
 * bands mirror each other about x = 50: the corners 14, 40, 62 and 44 of the first become 86, 60,
 * 38 and 56 in the second. Both get the same `ribbon` string, so one path can hold the marks for
 * left and right. The disc comes after the bands and hides their lower ends: with radius 30 around
 * y 64 it begins at y 34, while the ends lie between 40 and 52. `sign` goes last, or the inner
 * face would cover it.
 */
const medal = (disc: number, ribbon: string, sign: string): string =>
  drawing(
    form('M14 4h26l22 36-18 12z', sky, 3, ribbon),
    form('M86 4H60L38 40l18 12z', 0x3c8ce0, 3, ribbon),
    ball(50, 64, 30, disc),
    form(oval(50, 64, 21), disc, 0),
    sign,
  );
/**
 * One stroke width and one brown for the three place numbers, so that they look like one set. A
 * path has to fit the inner face of `medal`, a circle of radius 21 around (50, 64). The three
 * paths stay within about x 42 to 58 and y 51 to 78; the far corner (42, 77) is some 15 units from
 * the centre, and half the stroke adds 3.5, which leaves a small margin.
 */
const figure = (path: string): string => line(path, 7, 0x6a3a10);

/**
 * One half of the scissors' blades, pointing up and to the right from (46, 58) to (74, 6).
 * `scissors` hands it to `both` together with the ring at the lower left, (28, 76), so that a ring
 * and the blade on the opposite side belong to one arm and the two arms cross. The crossing falls
 * near (50, 56), where the gold ball is added last as the pivot. Moving the root of the blade
 * means moving that ball too.
 */
const blade = form('M46 58L74 6q10 10 6 22L56 66z', 0xe0e8f6, 3);

/** Small things that stand in for the emoji of these names. */
export const trinkets: Record<string, string> = {
  balloon: drawing(
    line('M50 80q-10 8 0 18', 2.4),
    form('M43 84l7-9 7 9z', 0xd8302c, 1),
    form('M50 4c22 0 34 16 34 34S66 78 50 78 16 56 16 38 28 4 50 4z', red, 7),
    gloss(34, 24, 9, -50),
  ),
  'running-shoe': drawing(
    form(
      'M10 30q8 8 18 2l8-10q14 26 40 30 20 4 20 18l-2 8H6q-2-24 4-48z',
      sky,
      5,
      paint('M66 44q34 4 34 40H72q4-20-6-40z', white),
    ),
    form(box(3, 74, 94, 13, 6), white, 3, line('M6 82h90', 3, red)),
    line('M38 38l12-8M46 46l12-8M56 52l12-8', 5, white),
    line('M16 46q10 16 36 18', 5, gold),
  ),
  wheel: drawing(
    form(`${oval(50, 50, 45)}${oval(50, 50, 31)}`, wood, 0),
    ball(50, 50, 45, wood),
    chip(oval(50, 50, 32), 0x5a3418),
    around(8, 50, 50, limb('M50 20v22', 5, 0xe0a860), 22),
    ball(50, 50, 11, steel),
    around(8, 50, 50, paint(oval(50, 11.5, 2.4), steel)),
  ),
  rosette: drawing(
    around(10, 50, 50, form('M50 50Q34 24 42 8q8-8 16 0 8 16-8 42z', 0xff9a2e, 4)),
    ball(50, 50, 26, 0xffc83a),
    around(5, 50, 50, paint(oval(50, 36, 5, 8), 0xfff0a0)),
    ball(50, 50, 7, red),
  ),
  collision: drawing(
    form(burst(50, 50, 27, 47, 9), red, 4),
    paint(burst(50, 51, 20, 35, 9), 0xff9a2e) + paint(burst(50, 52, 11, 22, 9), 0xfff0a0),
  ),
  'sports-medal': medal(gold, line('M30 0l24 46M70 0L46 46', 6, white), paint(burst(50, 65, 8, 17, 5), 0xd9710a)),
  '1st-place-medal': medal(gold, '', figure('M44 56l7-5v27')),
  '2nd-place-medal': medal(0xc8d2e4, '', figure('M42 57q2-7 9-6 8 3 5 10L42 77h16')),
  '3rd-place-medal': medal(0xe09a5a, '', figure('M42 53q12-5 14 3 0 6-8 7 10 0 9 8-3 9-15 5')),
  receipt: drawing(
    form('M20 8l8 6 8-6 8 6 8-6 8 6 8-6 8 6 6-4v78q0 12-12 12H18q-8 0-8-10h10z', cream, 5),
    line('M32 34h38M32 48h38M32 62h24', 4.4, 0xc08a48),
    chip('M10 82h50q0 14 14 14H18q-8 0-8-14z', 0xe8c890),
  ),
  notebook: drawing(
    form(box(18, 8, 66, 84, 8), 0x6a48c8, 6, paint('M0 0h30v100H0z', 0x4a2f98)),
    form(box(40, 22, 34, 20, 4), cream, 2, line('M46 32h22', 3, 0xc08a48)),
    line('M74 60v30', 5, red),
    limb('M14 24h10M14 42h10M14 60h10M14 78h10', 3.4, steel),
  ),
  dizzy: drawing(
    limb('M18 20q10-18 40-12 34 8 30 44-4 26-34 28', 8, 0xffe27a),
    form(burst(36, 70, 14, 29, 5), gold, 4),
    face('dizzy', 36, 72, 22),
  ),
  hammer: put(
    46,
    54,
    84,
    turned(
      42,
      50,
      50,
      limb('M50 34v70', 9, wood),
      form('M22 0h46q22 2 26 24-16-8-28-2v10H22z', steel, 5),
      form(box(12, -4, 16, 40, 4), iron, 3),
      form(box(44, 76, 12, 28, 5), red, 2),
    ),
  ),
  'shopping-bags': drawing(
    limb('M50 50q0-16 14-16t14 16', 4, 0xc4601a),
    form('M40 46h50l5 48H36z', 0xffa83a, 5),
    limb('M20 30q0-20 16-20t16 20', 4, 0x1f68b8),
    form('M8 26h56l6 66H4z', sky, 6),
    leaf(34, 76, 32, -30, 0xbff07a) + leaf(36, 76, 32, 34, 0xbff07a),
  ),
  scissors: both(limb(oval(28, 76, 13), 7, red), turned(0, 50, 50, blade)) + ball(50, 56, 5, gold),
  bullseye: drawing(
    ball(47, 54, 42, red),
    chip(oval(47, 54, 30), white),
    chip(oval(47, 54, 18), red),
    paint(oval(47, 54, 7), white),
    limb('M48 53L80 20', 4.4, wood),
    form('M74 26l2-16L90 2v12l12 1-12 13z', sky, 2),
  ),
  'broken-heart': drawing(
    form('M48 92Q6 62 6 34 8 10 30 10q12 0 20 12l-8 16 12 14-10 16z', pink, 6),
    form('M54 92q40-30 40-58Q92 10 70 10q-10 0-16 8l-2 20 12 14-10 18z', 0xe03a68, 5),
    gloss(22, 28, 8, -50),
  ),
  memo: drawing(
    form('M14 6h50l22 22v66H14z', cream, 5, line('M28 36h38M28 50h44M28 64h24', 4.4, 0xc08a48)),
    chip('M64 6v22h22z', 0xe8c890),
    turned(
      42,
      72,
      70,
      form(box(64, 40, 16, 44, 2), gold, 3),
      form(box(64, 34, 16, 12, 3), pink, 2),
      form('M64 84h16l-8 16z', cream, 1),
    ),
  ),
  pencil: turned(
    45,
    50,
    50,
    form('M37 80h26L50 108z', cream, 2, paint('M30 97h40v20H30z', night)),
    form(box(37, 12, 26, 70, 2), gold, 5, line('M46 10v76M54 10v76', 1.8, 0xd98a10)),
    form(box(37, 4, 26, 13, 2), steel, 2),
    form(box(37, -10, 26, 17, 6), pink, 3),
  ),
  'mobile-phone': drawing(
    form(box(24, 3, 52, 94, 11), night, 5),
    form(box(30, 13, 40, 72, 4), 0x8fdcff, 0, paint(box(28, 60, 44, 30, 0), 0x7fd04a)),
    leaf(50, 66, 24, -38, green) + leaf(50, 66, 26, 36, green),
    ball(60, 26, 6, gold),
    line('M44 91h12', 3, steel),
  ),
  'video-game': drawing(
    form('M24 26h52q18 2 22 34 2 22-10 24-10 2-20-16H32Q22 86 12 84 0 82 2 60 6 28 24 26z', 0x7a5ae8, 6),
    line('M28 40v20M18 50h20', 7, white),
    ball(72, 40, 5, red) + ball(82, 50, 5, gold) + ball(62, 50, 5, 0x6fdc3c) + ball(72, 60, 5, sky),
  ),
  door: drawing(
    form('M16 96V30Q16 4 50 4t34 26v66z', 0xe0a860, 4),
    form('M25 96V34q0-20 25-20t25 20v62z', 0xa85f2a, 5, line('M42 10v90M58 10v90', 1.8, 0x6a3814)),
    form(oval(50, 36, 9), 0x9fe0ff, 1),
    ball(66, 62, 4, gold),
  ),
  'drop-of-blood': form('M50 4q30 36 30 58 0 32-30 32T20 62Q20 40 50 4z', 0xf0304a, 7) + gloss(34, 58, 9, -70),
  biohazard:
    form(
      'M50 4q30 36 30 58 0 32-30 32T20 62Q20 40 50 4z',
      0x8fdc3c,
      7,
      paint(oval(60, 80, 5) + oval(70, 66, 3), 0xd8ff9a),
    ) +
    gloss(34, 44, 7, -70) +
    face('sad', 50, 62, 40),
  'ping-pong': drawing(
    limb('M8 90h84', 6, green),
    limb('M10 44Q22 20 32 80 46 4 62 58', 4, sky),
    ball(70, 66, 20, 0x9be03c),
    gloss(62, 56, 5),
  ),
  cyclone: limb('M50 52q-8-8 2-12t14 10q2 18-16 20T26 50q0-26 26-28t32 28q0 22-14 34', 9, sky, 2.6),
  'pot-of-food': drawing(
    both(limb('M16 52H4v12h12', 5, iron)),
    form('M10 44h80q2 48-28 50H38Q8 92 10 44z', 0x8a94b0, 7),
    form(oval(50, 44, 42, 14), steel, 2),
    form(oval(50, 44, 34, 9), 0xff8a2e, 0),
    ball(38, 42, 7, red, 5) + ball(58, 46, 6, green, 4) + ball(66, 40, 5, gold, 4),
    line('M36 24q-6-8 0-14M52 22q-6-8 0-16M68 24q-6-8 0-14', 4, white, 0.9),
  ),
  'wilted-flower': drawing(
    limb('M30 96Q26 20 52 14q20-2 22 18', 5, tone.leafDark),
    leaf(30, 76, 30, -60, green) + leaf(29, 84, 28, 110, 0xa8b04a),
    form('M56 36q18-12 36 0l2 26-12-6-8 10-8-10-12 6z', 0xe8406a, 5),
    form('M86 74q10 8 2 16-12 0-10-10z', 0xe8406a, 2),
  ),
  'balance-scale': drawing(
    limb('M50 12v76', 6, gold),
    form(box(26, 84, 48, 12, 6), gold, 3),
    limb('M14 24h72', 5, gold),
    ball(50, 13, 8, red),
    both(line('M16 26L4 58M16 26l14 32', 2), form('M0 56h34q-2 18-17 18T0 56z', 0xffdf6a, 3)),
  ),
  'framed-picture': drawing(
    form(box(4, 8, 92, 84, 6), wood, 5),
    form(
      box(15, 19, 70, 62, 3),
      0x9fe0ff,
      0,
      ball(66, 36, 8, gold) + paint('M10 90V64l22-20 20 18 14-10 30 24v20z', green),
    ),
  ),
  books: drawing(
    form(box(8, 68, 80, 24, 5), 0x4aad3c, 4, paint(box(70, 60, 40, 24, 0), cream)),
    form(box(16, 44, 78, 24, 5), red, 4, paint(box(10, 48, 16, 15, 0), cream)),
    form(box(10, 20, 72, 24, 5), sky, 4, paint(box(66, 24, 30, 15, 0), cream)),
    limb('M60 20V6l-5 4-5-4v14', 3, gold),
  ),
  backpack: drawing(
    limb('M38 20q0-14 12-14t12 14', 5, 0x8a4a1e),
    both(form(box(6, 54, 18, 34, 8), 0x3f9a4a, 3)),
    form('M18 44q0-30 32-30t32 30v42q0 8-8 8H26q-8 0-8-8z', 0x5cbf5a, 6),
    form(box(28, 58, 44, 28, 7), 0xffc83a, 3, line('M28 66h44', 2)),
    form('M22 42q28 12 56 0l-2 12H24z', 0x8a5426, 2),
    leaf(50, 38, 18, 0, 0xbff07a),
  ),
  'lady-beetle': drawing(
    line('M42 18Q36 6 28 8M58 18q6-12 14-10', 3),
    both(limb('M18 46L6 40M16 62H4M22 78l-10 8', 3, night)),
    ball(50, 28, 20, night, 17),
    form(
      oval(50, 60, 37, 34),
      red,
      6,
      line('M50 24v74', 2.4) + both(paint(oval(32, 50, 6) + oval(30, 70, 6) + oval(43, 82, 4), night)),
    ),
    both(paint(oval(42, 24, 4.6), white), paint(oval(43, 25, 2.2), INK)),
  ),
  chestnut: drawing(
    form('M50 8q8 14 24 22 20 12 16 36-4 24-40 26Q14 90 10 66 6 42 26 30 42 22 50 8z', 0x9a4f26, 8),
    form('M12 70q38 14 76 0-6 22-38 22T12 70z', 0xe8c090, 2),
    gloss(32, 42, 8, -40),
  ),
  bouquet: drawing(
    leaf(50, 56, 44, -50, green) + leaf(50, 56, 44, 50, green),
    ...(
      [
        [30, 30, pink],
        [70, 30, 0xb478ff],
        [50, 18, gold],
        [50, 42, white],
      ] as const
    ).map(([x, y, colour]) => form(puffy(x, y, 15, 15, 6), colour, 4) + ball(x, y, 5, colour === gold ? red : gold)),
    form('M24 52q26 14 52 0L56 96H44z', 0xffe6b0, 5, line('M36 56l12 40M64 56L52 96', 1.8, 0xc9a05a)),
    form(box(38, 72, 24, 9, 4), red, 2),
  ),
  'puzzle-piece': form(
    'M12 34h20q-8-24 12-24t12 24h22v20q20-8 20 11t-20 11v18H54q6-16-10-16T34 94H12V76q18 4 18-11T12 54z',
    0x8fdc3c,
    6,
  ),
  label: turned(
    -30,
    50,
    50,
    form('M26 26h60q6 0 6 6v36q0 6-6 6H26L8 50z', gold, 6, line('M46 42h34M46 58h24', 5, 0xd9820f)),
    chip(oval(24, 50, 6), white),
    line('M24 50Q10 44 10 28', 3, red),
  ),
  'shopping-cart': drawing(
    limb('M4 14h12l14 54h50', 5, steel),
    form('M20 24h76L86 58H30z', red, 5, line('M38 20l6 42M56 20v42M74 20l-6 42M22 40h72', 2, white, 0.8)),
    ball(38, 84, 9, night) + ball(74, 84, 9, night),
  ),
  package: drawing(
    form('M50 6l42 18v50L50 96 8 74V24z', 0xd9a05a, 6),
    line('M8 24l42 20 42-20M50 44v52', 2),
    form('M22 18l42 19v16l12-6V31L36 12z', 0xf0d8a8, 0),
  ),
  'bar-chart': drawing(
    form(box(6, 6, 88, 88, 9), cream, 4),
    form(box(17, 46, 18, 38, 3), 0x6fd03f, 3),
    form(box(41, 28, 18, 56, 3), sky, 3),
    form(box(65, 16, 18, 68, 3), pink, 3),
  ),
  'teddy-bear': drawing(
    both(ball(24, 88, 13, 0xc98a4a, 9), limb('M32 64L14 60', 13, 0xc98a4a)),
    ball(50, 74, 24, 0xd9a05a, 21),
    paint(oval(50, 78, 13, 12), cream),
    both(ball(27, 14, 10, 0xc98a4a)),
    ball(50, 32, 29, 0xd9a05a, 26),
    face('cute', 50, 34, 40),
    form('M50 60l-14-6v13zM50 60l14-6v13z', red, 1),
  ),
};
