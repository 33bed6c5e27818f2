/*
 * Supplies the building blocks of effects: colour sets by hue, functions that make one part, and
 * functions that bundle parts into an effect. Part makers fill in defaults and spread the caller's
 * options last, so an option replaces the whole default, arrays included. The larger makers, such
 * as the blast and the aura, are put together from the smaller ones and scale their parts from a
 * single size.
 */
import type { Burst, EffectFile, EffectPart, Fall, Glow, Ring } from '../../src/engine/effects/EffectFile';

/** Colours of a kind of magic: bright, plain, deep. */
export type Hues = readonly [bright: number, plain: number, deep: number];

/**
 * The const assertion keeps the exact names, while the check against Hues still demands three
 * shades for each. Order matters, since some makers pick shades by position.
 */
export const hues = {
  force: [0xfff2c8, 0xf2c46a, 0xa8743a],
  water: [0xe6faff, 0x6fc8ff, 0x2f7fd6],
  ice: [0xffffff, 0xbfeaff, 0x6ab4f0],
  dark: [0xe6c8ff, 0x9a5fe0, 0x4a2a8a],
  poison: [0xeaffb0, 0x9bdc3a, 0x4f8a2a],
  fire: [0xfff0a0, 0xff9a2e, 0xe0431c],
  earth: [0xf2dcb0, 0xc0925a, 0x7a5230],
  light: [0xffffff, 0xfff0a0, 0xffcf4a],
  gold: [0xfff6c8, 0xffd24a, 0xe89a1c],
  leaf: [0xe6ffc0, 0x8fdc5a, 0x3f9a3a],
  pink: [0xffe6f2, 0xff8fc0, 0xd8488a],
  grey: [0xf2ede4, 0xc4bcae, 0x8a8276],
} as const satisfies Record<string, Hues>;
/**
 * Taken from the table, so a new hue is accepted everywhere at once and a misspelt one fails to
 * compile.
 */
export type Hue = keyof typeof hues;

/** Sparks that fly off and fade. */
export const sparks = (hue: Hue, picture = 'spark', more: Partial<Burst> = {}): Burst => ({
  is: 'burst',
  picture: `fx/${picture}`,
  colors: hues[hue],
  count: 10,
  life: [0.35, 0.65],
  size: [22, 6],
  speed: [110, 240],
  drag: 0.8,
  ...more,
});

/**
 * Grows from a fifth of its size to the full size while it fades out: 150 runs from 30 to 150.
 */
export const ring = (hue: Hue, size: number, more: Partial<Ring> = {}): Ring => ({
  is: 'ring',
  time: 0.4,
  size: [size * 0.2, size],
  colors: hues[hue],
  alpha: [1, 0.8, 0],
  ...more,
});

/**
 * Swells and shrinks again, 90 giving 45, 90 and 63, and leaves out the deep shade. The blast
 * turns adding off and passes one colour instead.
 */
export const glow = (hue: Hue, size: number, more: Partial<Glow> = {}): Glow => ({
  is: 'glow',
  time: 0.35,
  size: [size * 0.5, size, size * 0.7],
  colors: [hues[hue][0], hues[hue][1]],
  alpha: [0.4, 0.9, 0],
  add: true,
  ...more,
});

/** Rays that turn behind something worth a look. */
export const rays = (hue: Hue, size: number, more: Partial<Glow> = {}): Glow => ({
  is: 'glow',
  picture: 'fx/rays',
  time: 4,
  size: [size, size],
  colors: [hues[hue][1]],
  alpha: [0.75, 0.75],
  spin: 22,
  repeat: -1,
  add: true,
  ...more,
});

/** Paper and petals from above. */
export const confetti = (w = 700): Fall => ({
  is: 'fall',
  picture: 'fx/confetti',
  colors: [0xff6a5a, 0xffc83a, 0x6ad07a, 0x5ab8f2, 0xf28ac8, 0xffffff],
  mixed: true,
  w,
  h: 60,
  y: 400,
  rate: 26,
  time: 1.6,
  life: [1.8, 2.8],
  size: [15, 13],
  speed: [-320, -210],
  sway: 36,
  spin: [-260, 260],
});

/**
 * The time, in seconds, is that of the whole effect, so it has to cover late starters too.
 */
export const once = (time: number, ...parts: EffectPart[]): EffectFile => ({ time, parts });
/**
 * A time of 0 stands for no end. The parts must keep themselves going, by repeat -1 or a steady
 * rate.
 */
export const loop = (...parts: EffectPart[]): EffectFile => ({ time: 0, parts });

/** Something bursts where it hits. */
export const hit = (hue: Hue, size = 90, picture = 'spark'): EffectFile =>
  once(
    0.5,
    glow(hue, size, { time: 0.2 }),
    sparks(hue, picture, { count: 7, size: [size * 0.24, 4], speed: [size, size * 2.4] }),
  );

/** A ball that swells and falls apart. */
export const puffs = (hue: Hue, size: number, count = 8): Burst =>
  sparks(hue, 'puff', {
    colors: [0xffffff, ...hues[hue]],
    count,
    radius: size * 0.1,
    size: [size * 0.2, size * 0.46, size * 0.34, 0],
    speed: [size * 0.4, size * 2.4],
    drag: 0.99,
    life: [0.3, 0.5],
    alpha: [1, 1, 0.9, 0.6],
  });

/** A blast with smoke. */
export const blast = (hue: Hue, size = 180, picture = 'spark'): EffectFile =>
  once(
    0.8,
    glow(hue, size * 1.5, { time: 0.25, add: false, colors: [hues[hue][1]] }),
    sparks('grey', 'smoke', {
      at: 0.15,
      count: 5,
      size: [size * 0.25, size * 0.5],
      speed: [20, size * 0.6],
      life: [0.4, 0.6],
      alpha: [0.5, 0],
    }),
    puffs(hue, size),
    ring(hue, size * 1.2),
    sparks(hue, picture, { count: 12, size: [size * 0.2, 6], speed: [size, size * 2.6] }),
  );

/** Sits on a board cell or a button and never stops. */
export const aura = (hue: Hue, size = 130, picture = 'spark', rate = 5): EffectFile =>
  loop(
    {
      is: 'glow',
      time: 1.6,
      size: [size, size * 1.15, size],
      colors: [hues[hue][1]],
      alpha: [0.45, 0.8, 0.45],
      repeat: -1,
      add: true,
    },
    sparks(hue, picture, {
      count: 0,
      rate,
      radius: size * 0.45,
      speed: [10, 44],
      angle: [-10, 10],
      life: [0.7, 1.2],
      size: [14, 4],
    }),
  );
