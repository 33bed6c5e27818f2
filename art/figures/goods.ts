/*
 * Builds the pictures that are in use throughout the game, as SVG strings on a field of 100 × 100,
 * once at load. The chest functions take a colour and are exported, and the table calls them for
 * the plain chest and for three coloured boxes, each with a closed and an open picture. Some
 * entries borrow from other modules, such as the zombie's head and the scroll, so those modules
 * must have finished loading before this one runs.
 */
import {
  around,
  ball,
  both,
  box,
  chip,
  drawing,
  fast,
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
  shaded,
  tone,
  turned,
} from '../pen';
import { face } from './faces';
import { wares } from './wares';
import { looks, SKIN, skull, stitches, wear } from './zombieParts';

/**
 * Colours used here less often, such as iron and night, are read from tone directly; leaf has to
 * be, since that name is taken by the drawing function.
 */
const { gold, red, wood, steel, cream, white } = tone;

/** The box of a chest; its lid lies on it or stands behind it. */
const coffer = (colour: number): string =>
  form(
    'M10 50h80v34q0 8-8 8H18q-8 0-8-8z',
    colour,
    5,
    line('M10 72h80', 1.8, shaded(shaded(colour))) + both(fast(chip('M8 48h16v46H8z', gold))),
  );
/**
 * Needs no colour argument, as gold and the dark keyhole suit a chest of any colour. The keyhole
 * is one path made of two outlines, a circle around 50,51 and a slot that widens from y 52 to 60;
 * this works because oval returns path data and not markup.
 */
const clasp = fast(form(box(40, 42, 20, 24, 6), gold, 3)) + paint(`${oval(50, 51, 3.4)}M48 52h4l1 8h-6z`, 0x6a3410);

/**
 * The lid ends at y 50, just where the coffer begins, and the gold band from 45 to 55 hides that
 * seam. The clasp comes last because it lies across the band.
 */
export const chest = (colour: number): string =>
  drawing(
    coffer(colour),
    form(
      'M10 50V36q0-22 22-22h36q22 0 22 22v14z',
      colour,
      3,
      line('M10 32h80', 1.8, shaded(shaded(colour))) + both(fast(chip('M6 12h20l-2 40H6z', gold))),
    ),
    fast(form(box(7, 45, 86, 10, 4), gold, 2)),
    gloss(38, 22, 8, -4),
    clasp,
  );

/**
 * The order makes the depth: lid, dark hollow, heap of gold, and only then the coffer, whose front
 * covers the lower part of the heap. The heap also fills the gap between the lid's edge at y 44
 * and the coffer's top at 50.
 */
export const openChest = (colour: number): string =>
  drawing(
    form('M14 44V22Q14 6 32 6h36q18 0 18 16v22z', colour, 3),
    chip('M22 44V24q0-10 12-10h32q12 0 12 10v20z', shaded(shaded(shaded(colour)))),
    fast(form(puffy(50, 48, 35, 14, 11), 0xffdc4a, 3)),
    glint(34, 32, 8),
    glint(66, 26, 6),
    coffer(colour),
    fast(form(box(7, 49, 86, 10, 4), gold, 2)),
    fast(form(box(41, 52, 18, 16, 5), gold, 3)),
  );

/**
 * Used for both the fill and the outline of a tier. The shadow on the right half and the pale
 * inner ring are written out separately there, so a new outline means adjusting those paths as
 * well.
 */
const SHIELD = 'M50 6l33 12v30q0 28-33 42-33-14-33-42V18z';
/**
 * There must be eight colours, because each wedge is turned by 45 degrees and 8 × 45 closes the
 * circle. The wedge spans x 34.7 to 65.3 at radius 40, since 40 × sin 22.5° is about 15.3 on
 * either side of 50. The first colour is at the top.
 */
const WHEEL = [0xff8f6a, 0xffe07c, 0x8fd86a, 0x6ac4f0, 0xb58af0, 0xff9ac0, 0xffb04a, 0x7ae0c0];

/**
 * Shared by the closed and the open chest, so that opening it does not change its colour.
 */
const CHEST = 0xc0722e;

/** What is always seen, on fields of 100 × 100. */
export const goods: Record<string, string> = {
  chest: chest(CHEST),
  chestOpen: openChest(CHEST),
  // The boxes of the board.
  ...Object.fromEntries(
    [0x5cc84a, 0x48a4f5, 0xb068f0].flatMap((colour, at) => [
      [`box${at + 1}`, chest(colour)],
      [`boxOpen${at + 1}`, openChest(colour)],
    ]),
  ),
  moves: drawing(
    form('M8 32L36 8v14h34q20 2 20 24-8-6-20-6H36v16z', 0x58c0ff, 4),
    form('M92 68L64 92V78H30Q10 76 10 54q8 6 20 6h34V44z', 0xffb52e, 4),
  ),
  flowerpot: drawing(
    form('M18 28h64l-7 42q-2 9-11 9H36q-9 0-11-9z', 0xe0814a, 7),
    form(box(9, 12, 82, 22, 8), 0xf09a5c, 4),
    gloss(26, 20, 8, 0),
  ),
  zombieHead: put(50, 41, 118, skull(SKIN, stitches), looks.dopey(SKIN), wear.tuft),
  lid: ball(50, 50, 42, steel) + line(oval(50, 50, 31), 2, tone.iron) + ball(50, 50, 10, tone.night) + gloss(32, 28, 9),
  dumbbell: limb('M20 68h60', 8, steel) + both(form(box(6, 42, 22, 52, 8), tone.night, 4)),
  scroll: wares['scroll'] ?? '',
  shard:
    form(
      'M14 30h20q-8-22 10-22t10 22h18v18q22-8 22 10T72 68v20H54q6-18-10-18T34 88H14V68q18 6 18-10T14 48z',
      0xffc62e,
      5,
    ) + gloss(42, 17, 5),
  crate:
    form(
      box(8, 12, 84, 78, 7),
      0xe0a860,
      5,
      chip('M14 74L78 20l10 10-64 54z', wood) + chip('M0 0h100v27H0zM0 75h100v25H0z', 0xd0924c),
    ) + both(paint(oval(17, 20, 2.6) + oval(17, 82, 2.6), tone.iron)),
  /** Stands for the player: a radish who gardens. */
  person: drawing(
    form('M14 96q2-24 36-24t36 24z', 0x4a84d8, 4),
    ball(50, 54, 31, 0xffb0c0, 29),
    face('smile', 50, 59, 44),
    leaf(50, 18, 14, -40, tone.leaf) + leaf(50, 18, 14, 36, tone.leaf),
    put(50, 40, 90, wear.brimmed(0xf5d070, red)),
  ),
  coconut: form(oval(50, 52, 43), 0xb97a44, 8, paint(oval(40, 38, 5) + oval(56, 34, 5) + oval(50, 50, 5), 0x5a3010)),
  horns: both(form('M24 70Q2 48 14 12q6 24 30 30z', 0x9a2f50, 4)),
  spade:
    limb('M50 10v48M40 8h20', 6, wood) +
    form('M29 54h42v20q0 15-21 22-21-7-21-22z', steel, 5, line('M50 56v26', 2.4, tone.iron)),
  /** A tier of the arena; the picture names its colour. */
  tier: drawing(
    both(...[0, 1, 2].map((at) => leaf(34 - at * 7, 88 - at * 15, 26, -84 + at * 26, tone.leaf))),
    `<path d="${SHIELD}" fill="currentColor"/>`,
    paint('M50 6l33 12v30q0 28-33 42z', 0x38200f, 0.16),
    paint('M50 15l25 9v24q0 22-25 33-25-11-25-33V24z', white, 0.55),
    line(SHIELD, 2.6),
    gloss(33, 23, 6, -20),
  ),
  wheel: drawing(
    ball(50, 50, 47, gold),
    ...WHEEL.map((colour, at) => turned(at * 45, 50, 50, chip('M50 50L34.7 13A40 40 0 0 1 65.3 13z', colour))),
    around(16, 50, 50, paint(oval(50, 6.6, 1.7), white)),
    ball(50, 50, 9, gold),
  ),
  stall: drawing(
    both(limb('M19 40v30', 5, wood)),
    ball(36, 60, 9, red) + ball(64, 60, 9, 0x9be03c) + ball(50, 58, 9, gold),
    form(box(10, 62, 80, 30, 5), wood, 5, line('M10 77h80', 1.8, 0x7a4420)),
    form(
      'M18 10h64l13 26q-2 12-11 11t-11-9q-2 9-11.5 9T50 38q-2 9-11.5 9T27 38q-2 8-11 9T5 36z',
      red,
      3,
      both(paint('M34 8h16v42H25z', cream)),
    ),
  ),
  island: drawing(
    form('M6 62h88Q84 88 50 95 16 88 6 62z', 0xb07040, 6),
    form(oval(50, 60, 45, 16), 0x7fd04a, 4),
    form('M36 64l4-36h20l4 36q-14 5-28 0z', cream, 4),
    chip('M45 66V54q5-7 10 0v12z', 0x9a5a2a),
    form('M35 30Q40 14 50 12q10 2 15 18z', red, 3),
    around(4, 50, 30, form(box(50, 5, 10, 20, 2), white, 2), 25),
    ball(50, 30, 4, gold),
    form(puffy(19, 54, 8, 6, 6), tone.leafDark, 2),
    form(puffy(80, 56, 8, 6, 6), tone.leafDark, 2),
  ),
  signpost: drawing(
    form(
      'M6 24l29-10 30 10 29-10v62L65 86 35 76 6 86z',
      0xffe6a8,
      3,
      paint('M35 10l30 10v70L35 80z', 0xd9a04a, 0.35) + paint(oval(24, 44, 13, 10) + oval(76, 64, 14, 9), 0x7fd04a),
    ),
    `<g stroke-dasharray="1 8">${line('M20 70q20 2 26-12t26-10', 4.4, 0x9a4a22)}</g>`,
    limb('M72 48V8', 3, wood),
    form('M73 7l23 10-23 11z', red, 2),
  ),
};
