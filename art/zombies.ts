/*
 * Describes the zombies as data and makes their pictures from it. `zombie` and `boss` fill the
 * table `zombies`, and `BUILDS` gives the measures that go with each build. `zombieDrawings`
 * stores the head and body of a kind under names such as `zombieHead7`; `standing` and
 * `zombiePictures` ask for them with `own:` in front, so the names have to agree in all three.
 * Legs, shoes, arms and hands are drawings shared by the kinds, and `standing` colours them
 * through `dye`. It joins everything into one still picture, while `zombiePictures` offers the
 * parts singly.
 */
import { bosses } from './figures/bosses';
import { clothes, heads, looks, SKIN, skull, stitches, TORSOS, wear } from './figures/zombieParts';
import { ball, box, burst, chip, form, oval, paint, shaded, tone } from './pen';
import { type Layer, layer, type Picture, type Pictures, picture } from './Picture';

/** The measures of a body, in pixels of the screen. Its outline tells what to expect: fast, small, tough or slow. */
export interface Build {
  /** The sides of the pictures of head and body. */
  head: number;
  /**
   * Also sets the height of the neck, through `neckOf`: 62 puts it 44.6 above the hips.
   */
  body: number;
  /** The length of its legs and their distance from the middle; without legs it floats. */
  legs?: readonly [length: number, apart: number];
  /** From the middle, and above the hips. */
  shoulder: readonly [x: number, y: number];
  /**
   * The side of the arm's picture; `standing` puts the palm 0.85 of it below the shoulder.
   */
  arm: number;
  /**
   * The side of the hand's picture. What it holds grows along: 24 gives 54 in `heldOf`.
   */
  hand: number;
  /** Seconds for two steps. */
  stride: number;
}

/**
 * `satisfies` demands a build for every torso and still keeps the exact keys. The robe has no
 * legs, so code that reads `legs` from a build chosen at run time needs the wider type `Build`.
 */
export const BUILDS = {
  plain: { head: 106, body: 62, legs: [26, 13], shoulder: [24, 42], arm: 34, hand: 24, stride: 1 },
  runner: { head: 90, body: 56, legs: [46, 9], shoulder: [14, 42], arm: 32, hand: 20, stride: 0.55 },
  tot: { head: 132, body: 48, legs: [16, 10], shoulder: [15, 28], arm: 22, hand: 20, stride: 0.6 },
  brute: { head: 88, body: 88, legs: [22, 15], shoulder: [37, 62], arm: 48, hand: 36, stride: 1.3 },
  tub: { head: 90, body: 94, legs: [15, 19], shoulder: [38, 58], arm: 30, hand: 24, stride: 1.4 },
  robe: { head: 102, body: 82, shoulder: [19, 58], arm: 34, hand: 22, stride: 1.6 },
} satisfies Record<keyof typeof TORSOS, Build>;

export interface Zombie {
  /**
   * Chooses the torso in `TORSOS` as well as the measures in `BUILDS`.
   */
  build: keyof typeof BUILDS;
  /**
   * Finished markup with its colours already in it, like `body`.
   */
  head: string;
  body: string;
  /** The colours of sleeves, trousers and hands. */
  coat: number;
  /**
   * Has no effect on a robe in `standing`, since that build gets no legs.
   */
  legs: number;
  /**
   * Dyes the hands only. The face has its colour in `head`, so another skin has to be given in
   * both places, as kind 19 does with STONE.
   */
  skin: number;
  /** The sign of what it has in its hand. */
  holds?: string;
}

type More = Partial<Pick<Zombie, 'legs' | 'skin' | 'holds' | 'body'>>;

/**
 * `more` is spread last and so replaces the defaults: trousers two shades off the coat, hands in
 * SKIN, and even the torso, as for the carton of kind 38.
 */
const zombie = (build: Zombie['build'], coat: number, marks: string, head: string, more: More = {}): Zombie => ({
  build,
  head,
  body: form(TORSOS[build], coat, 8, marks),
  coat,
  legs: shaded(shaded(coat)),
  skin: SKIN,
  ...more,
});
/**
 * Hair and hats come last, to lie over skull and face. The skin goes to both the skull and the
 * look, so that the two match.
 */
const head = (look: keyof typeof looks, wears: string, skin = SKIN): string =>
  skull(skin, stitches) + looks[look](skin) + wears;
/**
 * The marks are empty because the boss's own body replaces the torso that `zombie` draws. The coat
 * still counts, for the sleeves and for trousers that `more` does not name.
 */
const boss = (
  build: Zombie['build'],
  coat: number,
  { head, body }: { head: string; body: string },
  more: More,
): Zombie => zombie(build, coat, '', head, { body, ...more });

const { gold, red, white, night, cream, steel, wood } = tone;
const STONE = 0xb8bcc4;

/** By kind: plain ones, from 31 the elite, from 71 the bosses. */
export const zombies: Record<number, Zombie> = {
  1: zombie('plain', 0x9a68c8, clothes.tie(), head('dopey', wear.tuft)),
  2: zombie('plain', 0x4a78c8, clothes.buttons(gold), head('dopey', wear.pot)),
  3: zombie('runner', 0xffd630, clothes.shorts(red), head('keen', wear.tuft + wear.band(red)), { legs: SKIN }),
  4: zombie('robe', 0xffd630, clothes.buttons(0x3f6fc8), head('tired', wear.rainHat), { holds: 'umbrella' }),
  5: zombie('plain', 0xc8584a, clothes.belt(night), head('cross', wear.saucepan), { holds: 'own:lid' }),
  6: zombie('tot', 0xffa0c4, chip('M0 64h100v40H0z', white), head('baby', wear.curl), { legs: SKIN }),
  7: zombie('tub', wood, clothes.staves, head('tired', form(box(20, 32, 60, 12, 5), wood, 2))),
  8: zombie('runner', 0xff8a3a, clothes.stripes(white), head('keen', wear.cap(0x38a8f5)), {
    legs: 0x3f5fa8,
    holds: 'skateboard',
  }),
  9: zombie(
    'brute',
    0xe0402f,
    clothes.stripes(0xffe04a),
    head('dopey', wear.hardHat(red, chip(burst(50, 34, 7, 9, 9), gold))),
    { holds: 'fire-extinguisher' },
  ),
  10: zombie('tub', 0xf06aa0, clothes.blossom, head('dopey', wear.kerchief(0xf06aa0))),
  11: zombie('tub', white, clothes.buttons(night) + clothes.scarf(red), head('tired', wear.toque), {
    legs: night,
    holds: 'spoon',
  }),
  12: zombie('plain', 0x2fc0c8, clothes.stars, head('shades', wear.tuft), { legs: white }),
  13: zombie('runner', 0xb0a050, clothes.belt(0x7a4a22), head('dopey', wear.brimmed(0xd8c080, 0x7a4a22)), {
    holds: 'compass',
  }),
  14: zombie('plain', 0xff8a2a, clothes.apron(0x3f68b0), head('dopey', wear.hardHat(gold, ball(50, 34, 8, 0xfffbd0))), {
    legs: 0x3f68b0,
    holds: 'own:spade',
  }),
  15: zombie('robe', 0x5a5ec8, clothes.stars, head('tired', wear.nightCap), { holds: 'candle' }),
  16: zombie('tub', white, clothes.scarf(red) + paint(oval(46, 52, 4) + oval(46, 72, 4), night), heads.snow, {
    legs: white,
    skin: red,
  }),
  17: zombie('plain', 0xf0f4fa, chip(box(30, 30, 40, 28, 5), 0x58a8f0) + clothes.belt(red), head('dopey', wear.globe), {
    legs: 0xf0f4fa,
    skin: white,
  }),
  18: zombie('plain', night, clothes.belt(steel), head('keen', wear.spikes), { legs: 0xc02a6a, holds: 'guitar' }),
  19: zombie('brute', STONE, clothes.cracks, head('cross', wear.moss, STONE), { skin: STONE }),
  20: zombie('runner', 0x4a4478, clothes.belt(red), heads.hooded),
  21: zombie('robe', 0xf4f4ff, '', heads.sheet, { skin: 0xf4f4ff }),
  22: zombie('brute', 0xa8b8d0, clothes.plates, heads.tin, { skin: steel }),
  23: zombie('tub', 0xff9a3a, clothes.bib, head('keen', wear.curl), { legs: 0x3f5fa8, holds: 'hamburger' }),
  24: zombie('runner', white, clothes.stripes(0x2f4fa0), head('cross', wear.kerchief(red)), {
    legs: night,
    holds: 'hook',
  }),
  31: zombie(
    'brute',
    SKIN,
    chip('M26 0h10q14 30 28 0h10l6 100H20z', red) + clothes.belt(night),
    head('cross', wear.band(gold)),
    { legs: red, holds: 'own:dumbbell' },
  ),
  32: zombie('brute', 0xc9a088, clothes.plates, heads.knight, { skin: 0xc9a088, holds: 'shield' }),
  33: zombie('robe', 0x4a8a5a, clothes.belt(night), head('sly', wear.pointed(0x5a3a8a)), { holds: 'alembic' }),
  34: zombie(
    'robe',
    0xb5702a,
    clothes.buttons(gold),
    head('cross', wear.hardHat(night, chip(burst(50, 34, 4, 8, 5), gold))),
    { holds: 'bell' },
  ),
  35: zombie('runner', 0x9a48e0, clothes.tie(gold), head('sly', wear.tall(night, 0x9a48e0)), {
    skin: white,
    holds: 'magic-wand',
  }),
  36: zombie('robe', cream, clothes.scarf(0x58a84a), head('tired', wear.wool), { holds: 'ewe' }),
  37: zombie(
    'tub',
    gold,
    clothes.stripes(0x4a3424),
    head('cross', paint(box(12, 48, 76, 46, 12), white, 0.35) + wear.brimmed(cream, gold)),
    { holds: 'honey-pot' },
  ),
  38: zombie('tub', 0xd8a868, '', head('tired', form('M14 50l8-22h56l8 22z', 0xd8a868, 3)), {
    body: form(box(6, 10, 88, 84, 4), 0xd8a868, 8, clothes.carton),
  }),
  71: boss('tub', 0x6a56a8, bosses.mayor, { holds: 'old-key' }),
  72: boss('brute', 0x2f5fc0, bosses.captain, { skin: 0x9cc8f0, legs: gold, holds: 'anchor' }),
  73: boss('tub', 0xd8322c, bosses.grill, { skin: 0xf0b0c0, legs: night, holds: 'meat-on-bone' }),
  74: boss('runner', night, bosses.maestro, { skin: white, holds: 'magic-wand' }),
  75: boss('robe', 0xd0583a, bosses.scarecrow, { skin: 0xffd94a, holds: 'own:sickle' }),
  76: boss('tub', 0xd0ecff, bosses.fridge, { skin: white, legs: steel }),
  77: boss('plain', 0xa860e8, bosses.swindler, { skin: 0xc0e0a0, holds: 'game-die' }),
  78: boss('robe', 0x34307a, bosses.nightKing, { skin: 0x8a8ae0, holds: 'crystal-ball' }),
  79: boss('brute', 0x9aa0b0, bosses.granite, { skin: STONE }),
  80: boss('robe', 0x9a48d8, bosses.miasma, { skin: 0xdcc0f0, holds: 'lotion-bottle' }),
  81: boss('tub', cream, bosses.ram, { skin: 0xb8b0d8, legs: 0x7a70a0, holds: 'postal-horn' }),
  82: boss('brute', 0xc04a3a, bosses.gardener, { skin: 0x9ab8c8, legs: 0x3f68b0, holds: 'own:spade' }),
  83: boss('tot', 0x7fb8ff, bosses.baby, { legs: SKIN, holds: 'teddy-bear' }),
};

/** Bosses fill more than a column. */
export const scaleOf = (kind: number): number => (kind > 70 ? 1.9 : 1);

/** "own:zombieHead7" and "own:zombieBody7". */
export const zombieDrawings: Record<string, string> = Object.fromEntries(
  Object.entries(zombies).flatMap(([kind, { head, body }]) => [
    [`zombieHead${kind}`, head],
    [`zombieBody${kind}`, body],
  ]),
);

/** Where the head sits, above the hips. */
export const neckOf = ({ body }: Build): number => body * 0.72;
/**
 * The length of the legs, or 8 for a build without them, which therefore hovers that far above the
 * ground.
 */
export const hipsOf = ({ legs }: Build): number => legs?.[0] ?? 8;
/** The side of the picture of what it holds. */
export const heldOf = ({ hand }: Build): number => 30 + hand;

/** A whole zombie that stands still, as a part of a picture (see `within`). */
export function standing(kind: number): Picture {
  // An unknown kind falls back to the plain build with nothing in its hand, so that the sums below
  // have measures to work with.
  const { build, coat, legs, skin, holds } = zombies[kind] ?? zombie('plain', 0, '', '');
  const measures: Build = BUILDS[build];
  const { body, shoulder, arm, hand } = measures;
  const hips = hipsOf(measures);
  // The side of the square that holds the whole figure. For the plain build it is 26 + 44.64 +
  // 101.76 = 172.4.
  const side = hips + neckOf(measures) + measures.head * 0.96;
  // Takes pixels from the middle of the ground, with y upwards, and gives fractions of the square,
  // with y downwards. The plain body at a height of 50.8 comes to 0.99 - 50.8 / 172.4, about 0.70;
  // the 0.99 leaves a narrow rim below the feet.
  const at = (of: string, x: number, y: number, size: number, more: Partial<Layer> = {}): Layer =>
    layer(of, { x: 0.5 + x / side, y: 0.99 - y / side, size: size / side, ...more });
  // Makes a left and a right layer from one drawing. The right one is flipped and turns the
  // opposite way, so a turn of 18 gives 18 on the left and -18 on the right.
  const pair = (of: string, x: number, y: number, size: number, dye: number, turn = 0): Layer[] =>
    [-1, 1].map((way) => at(`own:${of}`, way * x, y, size, { dye, turn: -way * turn, flip: way > 0 }));
  // The hands and the held thing both start from this point, so they move together; for the plain
  // build it is 33.5 across and 39.1 up. `as const` keeps it a pair, which TypeScript needs to
  // spread it into the arguments of `pair`.
  const palm = [shoulder[0] + arm * 0.28, hips + shoulder[1] - arm * 0.85] as const;
  // Undefined for a robe, which leaves out both legs and shoes below.
  const apart = measures.legs?.[1];
  // The order matters where parts overlap: the body follows the legs, the head follows the arms,
  // and the held thing comes just before the hands so that the fingers lie over it. Legs shorter
  // than 28 still get a picture of 28, as on the tub with its 15.
  return picture(
    ...(apart
      ? [
          ...pair('zombieLeg', apart, hips * 0.6, Math.max(28, hips), legs),
          ...pair('zombieShoe', apart + 3, 9, 30, white),
        ]
      : []),
    at(`own:zombieBody${kind}`, 0, hips + body * 0.4, body),
    ...pair('zombieArm', shoulder[0] + arm * 0.13, hips + shoulder[1] - arm * 0.38, arm, coat, 18),
    at(`own:zombieHead${kind}`, 0, hips + neckOf(measures) + measures.head * 0.44, measures.head),
    ...(holds ? [at(holds, palm[0] + 4, palm[1] + 12, heldOf(measures))] : []),
    ...pair('zombieHand', ...palm, hand, skin),
  );
}

/** All parts have one width of line, whatever their size. */
const part = (sign: string, side: number, outline = 2.6): Picture => ({
  ...picture(sign),
  size: [Math.round(side), Math.round(side)],
  outline,
});

/**
 * Head, body and held thing have an entry per kind, but the limbs exist once for all kinds and
 * carry no colour of a kind here. Kind 7, a tub, gets a head of 90 * 0.9 = 81, and boss 71 with
 * the same build one of 126.
 */
export const zombiePictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(zombies).flatMap(([kind, { build, holds }]): [string, Picture][] => {
      // Bosses have fewer pixels than they cover; a line that is as thin as the others' would look frail on them.
      const scale = scaleOf(Number(kind)) > 1 ? 1.4 : 0.9;
      const measures = BUILDS[build];
      // Without the written type the pairs would widen to arrays of mixed values and no longer fit
      // the tuples that the callback returns.
      const parts: [string, Picture][] = [
        [`zombie/head${kind}`, part(`own:zombieHead${kind}`, measures.head * scale)],
        [`zombie/body${kind}`, part(`own:zombieBody${kind}`, measures.body * scale)],
      ];
      // Only kinds that hold something have a `zombie/held` entry, so look at `holds` before
      // asking for one. The sign is passed on as it is, because it may be a plain one like
      // 'umbrella' or already begin with `own:`.
      return holds ? [...parts, [`zombie/held${kind}`, part(holds, heldOf(measures) * scale, 1.8)]] : parts;
    }),
  ),
  'zombie/leg': part('own:zombieLeg', 44, 3.2),
  'zombie/shoe': part('own:zombieShoe', 44, 3.2),
  'zombie/arm': part('own:zombieArm', 52, 3.2),
  'zombie/hand': part('own:zombieHand', 44, 3.6),
};
