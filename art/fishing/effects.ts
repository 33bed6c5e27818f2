/*
 * Sets up the endless motion on the fishing screens: waves, passing shadows and a weather of its
 * own for each island, and bubbles for the tank. `water` puts the same wave and shadow objects
 * into every island's loop, so changing one of them changes all four islands.
 */
import type { EffectFile, EffectPart, Fall } from '../../src/engine/effects/EffectFile';
import { loop } from '../effects/make';

// What moves on each island, from the middle of the screen. The water begins 230 above it.

/** Small far away and larger nearby; no two keep the same time. */
const waves = Array.from({ length: 14 }, (_, at): EffectPart => {
  // Grows from 60 at the horizon to 138 for the last wave, while `y` falls from 190 to -486.
  const size = 60 + at * 6;
  return {
    is: 'show',
    picture: 'fish/wave',
    x: ((at * 337) % 760) - 380,
    y: 190 - at * 52,
    at: (at * 0.7) % 3,
    time: 3.4 + (at % 4) * 0.6,
    size: [size, size * 1.2],
    dx: [-26, 26],
    alpha: [0, 0.55, 0.55, 0],
    repeat: -1,
  };
});

/**
 * Each row is height, seconds for one crossing, and size. The shadows never fade out fully, so the
 * jump back must happen out of sight: at 520, even the largest still starts at 440.
 */
const shadows = [
  [-230, 17, 130],
  [90, 23, 70],
  [-370, 29, 160],
].map(([y = 0, time = 0, size = 0], at): EffectPart => ({
  is: 'show',
  picture: 'fish/shadow',
  y,
  at: at * 4,
  time,
  size: [size, size],
  dx: [-520, 520],
  dy: [0, 26, -14, 20, 0],
  alpha: [0.1, 0.22, 0.12, 0.22, 0.1],
  repeat: -1,
}));

/**
 * `more` is spread last, so a field given there replaces the default whole, lists included. A
 * negative speed falls and a positive one rises.
 */
const drifting = (picture: string, colour: number, more: Partial<Fall>): Fall => ({
  is: 'fall',
  picture: `fx/${picture}`,
  colors: [colour],
  w: 860,
  h: 900,
  rate: 2,
  life: [4, 7],
  size: [20, 20],
  speed: [-60, -30],
  sway: 36,
  alpha: [0, 1, 1, 0],
  ...more,
});

const water = (weather: Fall): EffectFile => loop(...shadows, ...waves, weather);

/**
 * A number not listed here gives undefined, though the type does not say so.
 */
export const islandEffects: Record<number, EffectFile> = {
  1009009: water(drifting('petal', 0xffb0d0, { y: 300, spin: [-90, 90] })),
  1009002: water(
    drifting('spark', 0xffffff, {
      y: -200,
      h: 800,
      rate: 7,
      life: [0.8, 1.6],
      speed: [0, 4],
      sway: 0,
      size: [8, 28, 8],
    }),
  ),
  1009003: water(drifting('dot', 0x9affe0, { rate: 5, speed: [14, 40], size: [10, 18, 10], add: true })),
  1009004: water(drifting('dot', 0xffffff, { y: 300, h: 1100, rate: 9, size: [11, 11] })),
};

/**
 * Starts far below the middle, because bubbles have to rise through the whole view.
 */
export const tankEffect: EffectFile = loop(
  drifting('bubble', 0xdff6ff, { x: 400, y: -1100, rate: 4, speed: [50, 110], life: [6, 10], size: [12, 30] }),
);
