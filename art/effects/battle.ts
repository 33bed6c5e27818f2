/*
 * Describes the battle effects as plain data: what clings to a zombie or plant while a state
 * lasts, what flies off when something is hit, and what plants and bosses do. Local helpers build
 * single parts or whole effects from a hue, a picture and a few sizes, and the table wraps loose
 * parts in either a loop or a run of fixed length. Nothing is played here. Positions are offsets
 * from the middle of the piece, with positive y towards the head, and picture names refer to
 * entries under "fx/", a prefix that the spark helper adds by itself.
 */
import type { EffectFile, EffectPart } from '../../src/engine/effects/EffectFile';
import { blast, type Hue, hues, loop, once, puffs, ring, sparks } from './make';

/** Small things that rise around a zombie or plant for as long as its state lasts. */
const state = (hue: Hue, picture: string, rate = 6, size = 20): EffectFile =>
  loop(
    sparks(hue, picture, {
      count: 0,
      rate,
      radius: 30,
      angle: [-18, 18],
      speed: [24, 60],
      life: [0.6, 1],
      size: [size, size * 0.5],
    }),
  );
/** The ground under a zombie, and the height of its head, from its middle. */
const FEET = -66;
/**
 * Together with FEET this spans 150 units, so a sign over the head and a puddle below frame the
 * whole zombie. It is the default height of signs that turn, and the scared face uses it directly.
 * A sign that belongs elsewhere passes its own height, as 'fx/target' does with 0 to sit on the
 * middle. Other heights are set from FEET: the lumps of ice lie at FEET + 12, which is -54, a
 * little above the puddle at -66. Changing either constant moves all effects tied to it, but not
 * those with a number of their own, such as the drops at 44.
 */
const HEAD = 84;
/** Something flat that it stands in. */
const puddle = (colors: readonly number[], size: number, alpha = 0.9): EffectPart => ({
  is: 'ring',
  picture: 'fx/glow',
  y: FEET,
  time: 1.2,
  size: [size, size * 1.12, size],
  flat: 0.42,
  ...{ colors, alpha: [alpha, alpha * 0.8, alpha], repeat: -1 },
});
/** A picture that turns over the head. */
const over = (picture: string, size: number, y = HEAD): EffectFile =>
  loop({ is: 'show', picture, y, time: 1.2, size: [size, size * 1.08, size], angle: [-14, 14, -14], repeat: -1 });
/** The sign of a boost, each at a place of its own on the plant's piece, whose colours stay as they are. */
const boost = (picture: string, x: number, y: number): EffectFile =>
  loop({ is: 'show', picture, x, y, time: 1, size: [42, 48, 42], angle: [-6, 6, -6], repeat: -1 });
/**
 * Lightning that starts 20 wide and thins to 4 within 0.3 seconds, running through all three
 * shades of its hue. It doesn't end at width 0, so it stops while still visible, unlike the
 * straight beam below. Only the length can be chosen: the default of 420 suits a long strike,
 * while 'purpleheros/10480162' passes 220 to keep it near its ring of 150. The part carries no
 * position, so it starts from the middle of the effect, and the time given to the surrounding
 * effect has to be at least 0.3 or the bolt would be cut short.
 */
const bolt = (hue: Hue, length = 420): EffectPart => ({
  is: 'beam',
  jagged: true,
  time: 0.3,
  length,
  width: [20, 12, 4],
  colors: hues[hue],
});
/**
 * Width swells and closes again: 130 gives 39, 130, 78 and then 0, so the beam vanishes without a
 * jump. As the result is a plain object, a caller can spread it and add a place and a start.
 * 'purpleheros/10480155' does so for five beams from -220 to 220, with the start growing by
 * distance from the middle: 0.25 at 0, about 0.32 at 110 and about 0.40 at 220. The outermost thus
 * ends near 0.90, inside the 1.1 seconds of the whole effect. Starting later or lasting longer
 * would need a longer effect as well.
 */
const beam = (hue: Hue, length: number, width: number): EffectPart => ({
  is: 'beam',
  time: 0.5,
  length,
  width: [width * 0.3, width, width * 0.6, 0],
  colors: hues[hue],
  add: true,
});

/**
 * Keys are paths without the leading "effect/", which is put in front when all effects are merged,
 * so renaming one breaks whoever asks for it by path. Lasting states use a loop whose parts
 * repeat: shown pictures set repeat to -1 and end on the value they began with, and sparks replace
 * the default burst of 10 with a count of 0 and a steady rate. In a single run the time must cover
 * its parts; 'hit/bean' lasts 0.3 seconds, just as long as its longest-lived spark. Where sparks
 * pass colours of their own, these replace those of the hue.
 */
export const battleEffects: Record<string, EffectFile> = {
  // What zombies suffer from.
  'buff/1019001': loop(
    puddle([0xd8f4ff], 130),
    // Lumps of ice on its shoes.
    ...[-17, 17].map((x): EffectPart => ({
      is: 'show',
      picture: 'fx/ice',
      x,
      y: FEET + 12,
      time: 1,
      size: [42, 42],
      alpha: [0.9, 0.9],
      repeat: -1,
    })),
    sparks('ice', 'flake', {
      colors: [0xeefaff, 0x6cc4f5],
      count: 0,
      rate: 5,
      y: -18,
      radius: 40,
      angle: [150, 210],
      speed: [14, 40],
      life: [0.8, 1.1],
      size: [40, 26],
      spin: [-60, 60],
    }),
  ),
  'buff/1019000': loop(
    { is: 'show', picture: 'fx/ice', time: 1, size: [100, 100], alpha: [0.78, 0.78], repeat: -1 },
    sparks('ice', 'spark', { count: 0, rate: 3, radius: 40, speed: [4, 14], size: [24, 2] }),
  ),
  'buff/1058003': over('fx/dizzy', 52),
  'buff/1058006': loop(
    sparks('fire', 'dot', {
      colors: [0xff6a6a, 0xd01c2c, 0x7a0c18],
      count: 0,
      rate: 10,
      radius: 18,
      angle: [-60, 60],
      speed: [40, 90],
      gravity: -420,
      life: [0.4, 0.7],
      size: [13, 8],
    }),
  ),
  'buff/1058004': loop(
    puddle([0xffa030], 120, 0.8),
    sparks('fire', 'flame', {
      count: 0,
      rate: 13,
      y: -26,
      radius: 34,
      angle: [-12, 12],
      speed: [50, 110],
      life: [0.45, 0.8],
      size: [46, 14],
    }),
  ),
  'buff/1019002': state('poison', 'skull', 3, 20),
  'buff/1058008': loop({ is: 'show', picture: 'fx/roots', y: -34, time: 1, size: [92, 96, 92], repeat: -1 }),
  'buff/1058002': loop(
    puddle([0x8fe000], 130),
    sparks('poison', 'toxic', {
      colors: [0xffffff],
      count: 0,
      rate: 7,
      y: -14,
      radius: 34,
      angle: [-16, 16],
      speed: [30, 80],
      life: [0.6, 1],
      size: [14, 30],
    }),
  ),
  'buff/1058009': loop(
    {
      is: 'show',
      picture: 'fx/scared',
      y: HEAD,
      time: 0.4,
      size: [56, 60, 56],
      repeat: -1,
      dx: [-3, 3, -3, 3, -3],
    },
    sparks('water', 'drop', {
      colors: [0xffffff],
      count: 0,
      rate: 5,
      y: 44,
      radius: 14,
      angle: [-80, 80],
      speed: [90, 130],
      gravity: -340,
      life: [0.4, 0.6],
      size: [18, 12],
      heading: true,
    }),
  ),
  'buff/10390001': state('earth', 'dot', 5, 12),
  'buff/1058007': state('pink', 'heart', 5, 24),
  'buff/1058018': state('dark', 'arrowDown', 4, 22),
  'buff/1058005': loop({ is: 'show', picture: 'fx/vines', y: 26, time: 1.2, size: [92, 96, 92], repeat: -1 }),
  'buff/1058010': over('fx/target', 40, 0),
  'buff/10480195': over('fx/flakeMark', 44),
  // It is gone from here before one looks: the streaks show whereto.
  'buff/1058017': once(
    0.6,
    ring('light', 150, { y: 6, flat: 0.42, time: 0.35 }),
    ...[-26, 0, 26].map((x): EffectPart => ({
      is: 'beam',
      x,
      y: x === 0 ? 20 : 0,
      time: 0.45,
      length: 120,
      width: [16, 12, 0],
      colors: [0xffffff],
      alpha: [1, 0.9, 0],
    })),
    { is: 'show', picture: 'fx/pow', y: 40, time: 0.4, size: [40, 80, 72, 66], alpha: [1, 1, 0.9, 0] },
    sparks('grey', 'smoke', { count: 7, angle: [70, 290], speed: [60, 150], size: [30, 62], alpha: [0.9, 0] }),
  ),
  // What flies off a zombie that is hit. There are many of them, so each is small.
  'hit/bean': once(0.3, sparks('leaf', 'dot', { count: 5, size: [14, 4], speed: [90, 190], life: [0.15, 0.3] })),
  'hit/ice': once(0.4, sparks('ice', 'flake', { count: 5, size: [20, 8], speed: [70, 160], life: [0.25, 0.4] })),
  'hit/blade': once(
    0.3,
    {
      is: 'show',
      picture: 'fx/slash',
      tint: hues.leaf[0],
      time: 0.22,
      size: [50, 86, 90],
      angle: [20, -20],
      alpha: [1, 0.9, 0],
    },
    sparks('leaf', 'leaf', { count: 3, size: [16, 8], life: [0.2, 0.3] }),
  ),
  'hit/bats': once(0.5, ring('dark', 240), sparks('dark', 'bat', { colors: [0xffffff], count: 5, size: [34, 24] })),
  // What plants gain.
  'buff/1058013': once(
    0.8,
    ring('leaf', 150),
    sparks('leaf', 'arrow', { count: 6, angle: [-8, 8], radius: 36, speed: [90, 170], size: [24, 16] }),
  ),
  'buff/1058014': once(0.9, ring('gold', 170), sparks('gold', 'star', { count: 10 })),
  'buff/1018001': state('light', 'bolt', 5, 22),
  'buff/1043007': state('water', 'zzz', 2, 26),
  'buff/10480051': boost('fx/bat', 0, 46),
  'buff/10380241': boost('fx/torch', -40, 36),
  'purpleheros/10480154': boost('fx/blessing', 40, -4),
  'purpleheros/10480213': boost('fx/rage', 40, 36),
  'purpleheros/10480214': boost('fx/cheer', -40, -4),
  // What plants do.
  'blueheros/1038006': once(0.5, puffs('light', 90, 6), ring('gold', 120), sparks('gold', 'star', { count: 6 })),
  'blueheros/10390021': once(0.4, ring('gold', 120), sparks('force', 'star', { count: 5 })),
  'blueheros/10380151': once(
    0.8,
    ring('earth', 280, { flat: 0.5 }),
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 14,
      angle: [-70, 70],
      speed: [140, 340],
      gravity: -800,
      size: [26, 18],
    }),
  ),
  'greenheros/10290131': blast('fire', 190),
  'greenheros/1028002': once(
    0.5,
    bolt('gold', 420),
    ring('gold', 110, { flat: 0.45 }),
    sparks('gold', 'spark', { count: 5 }),
  ),
  'purpleheros/10490171': once(
    0.9,
    ring('ice', 300, { time: 0.6 }),
    sparks('ice', 'flake', { count: 16, speed: [120, 330] }),
  ),
  'purpleheros/10490172': once(2, {
    is: 'fall',
    picture: 'fx/flake',
    colors: hues.ice,
    w: 700,
    h: 500,
    rate: 60,
    time: 1.6,
    life: [0.8, 1.4],
    size: [26, 14],
    speed: [-420, -240],
    sway: 60,
    spin: [-200, 200],
  }),
  'purpleheros/10490141': blast('water', 180, 'dot'),
  'purpleheros/10480204': blast('leaf', 170, 'leaf'),
  'purpleheros/10480125': once(1.6, {
    is: 'fall',
    picture: 'fx/petal',
    colors: hues.pink,
    w: 620,
    h: 460,
    rate: 50,
    time: 1.2,
    life: [0.8, 1.3],
    size: [26, 20],
    speed: [-360, -200],
    sway: 50,
    spin: [-300, 300],
  }),
  'purpleheros/10480162': once(0.5, ring('water', 150), bolt('water', 220), sparks('water', 'bolt', { count: 4 })),
  'purpleheros/10480188': once(
    0.6,
    ring('fire', 290),
    sparks('fire', 'flame', { count: 20, size: [50, 20], speed: [200, 300] }),
  ),
  'purpleheros/10480013': once(
    0.5,
    ring('poison', 250),
    sparks('poison', 'spike', { heading: true, speed: [200, 300] }),
  ),
  'purpleheros/10480153': once(
    1.2,
    beam('light', 620, 130),
    ring('light', 240),
    sparks('light', 'star', { count: 12 }),
  ),
  'purpleheros/10480155': once(
    1.1,
    ...[-220, -110, 0, 110, 220].map((x) => ({
      ...beam('light', 1300, 110),
      x,
      y: -460,
      at: 0.25 + Math.abs(x) / 1500,
    })),
    {
      is: 'show',
      picture: 'fx/hammer',
      time: 1,
      size: [120, 300, 320, 320],
      dy: [420, 200, 0, 0, 0],
      angle: [-50, -40, 50, 44, 44],
      alpha: [0, 1, 1, 1, 0],
    },
    ring('gold', 900, { at: 0.5, time: 0.55 }),
  ),
  'purpleheros/10480141': once(
    0.5,
    { is: 'show', picture: 'fx/bite', time: 0.4, size: [40, 130, 100], alpha: [1, 1, 0] },
    sparks('dark', 'dot', { count: 8 }),
  ),
  'purpleheros/10480224': {
    ...once(
      2.4,
      { is: 'glow', time: 2.4, size: [300, 900, 900], colors: hues.poison, alpha: [0.5, 0.5, 0] },
      sparks('poison', 'bubble', {
        count: 0,
        rate: 40,
        time: 1.8,
        radius: 340,
        size: [20, 44],
        angle: [-12, 12],
        speed: [20, 60],
      }),
    ),
    under: true,
  },
  'purpleheros/firestorm': once(
    0.9,
    ring('fire', 900, { time: 0.7 }),
    sparks('fire', 'flame', { count: 50, radius: 320, angle: [-10, 10], size: [40, 80, 20], life: [0.5, 0.85] }),
  ),
  // What bosses do.
  'boss/15020': once(
    1.2,
    ring('dark', 900, { time: 1 }),
    sparks('dark', 'note', { count: 18, speed: [200, 480], size: [34, 24], life: [0.7, 1.1] }),
  ),
  'boss/15022': loop(
    { is: 'glow', time: 0.6, size: [60, 76, 60], colors: hues.dark, alpha: [1, 1, 1], repeat: -1 },
    { is: 'trail', life: 0.3, width: 34, colors: [0x9a5fe0, 0x2a1a5a] },
  ),
  'boss/15025': blast('dark', 200),
  'boss/15023': once(0.8, beam('dark', 700, 70), ring('dark', 180)),
  'boss/15026': blast('grey', 190, 'shard'),
  'boss/15027': once(
    0.7,
    sparks('dark', 'smoke', { count: 9, size: [40, 90], speed: [20, 90], alpha: [0.9, 0] }),
    sparks('gold', 'star', { count: 7 }),
  ),
  'boss/15024': once(0.7, sparks('grey', 'smoke', { count: 10, size: [40, 96], speed: [20, 110], alpha: [1, 0] })),
  'boss/15029': once(0.7, sparks('gold', 'star', { count: 9 })),
  'boss/15028': loop({
    is: 'show',
    picture: 'fx/sheep',
    time: 1.4,
    size: [96, 100, 96],
    angle: [-5, 5, -5],
    repeat: -1,
  }),
};
