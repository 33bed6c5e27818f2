import type { Beam, Burst, EffectFile, EffectPart, Fall, Show } from '../../src/engine/effects/EffectFile';
import { type Hue, hues, loop, once, ring, sparks } from '../effects/make';

/** A picture that stays as it is, or turns so many degrees a second. */
export const steady = (picture: string, size: number, turn = 0, more: Partial<Show> = {}): Show => ({
  is: 'show',
  picture: `fx/${picture}`,
  time: turn ? 360 / turn : 1,
  size: [size, size],
  repeat: -1,
  ...(turn ? { angle: [0, 360] } : {}),
  ...more,
});

/** A picture that is shown once; `more` says how it grows, moves and fades. */
export const flash = (picture: string, time: number, size: number[], more: Partial<Show> = {}): Show => ({
  is: 'show',
  picture: `fx/${picture}`,
  time,
  size,
  alpha: [1, 1, 1, 0],
  ...more,
});

/** Something that flies, with a streak behind it. It costs nothing in a step: use it for whatever comes in numbers. */
export const flying = (hue: Hue, picture: string, size = 40, turn = 0, more?: Partial<Show>): EffectFile =>
  loop(
    { is: 'trail', life: 0.16, width: Math.min(40, size * 0.5), colors: [hues[hue][1], hues[hue][2]] },
    // Small shots are drawn larger than they hit, or they would be lost among the zombies.
    steady(picture, Math.max(size, Math.min(64, size * 1.35)), turn, more),
  );

/** Small things that keep coming for as long as the effect lasts. */
export const stream = (hue: Hue, picture: string, rate: number, more: Partial<Burst> = {}): Burst =>
  sparks(hue, picture, { count: 0, rate, speed: [30, 90], size: [22, 10], ...more });

/** Painted pictures that fly off in all directions. */
export const scatter = (picture: string, count: number, size: number, reach: number, more?: Partial<Burst>): Burst =>
  sparks('light', picture, {
    colors: [0xffffff],
    count,
    size: [size, size, size * 0.7],
    speed: [reach * 1.8, reach * 2.6],
    life: [0.4, 0.5],
    ...more,
  });

export const whirl = (hue: Hue, size: number, picture = 'leaf'): EffectFile =>
  loop(
    steady('whirl', size, 720, { tint: hues[hue][1], alpha: [0.95, 0.95] }),
    steady('whirl', size * 0.6, 1000, { tint: hues[hue][0], alpha: [0.9, 0.9] }),
    stream(hue, picture, 12, { radius: size * 0.4, speed: [40, 130], spin: [-400, 400] }),
  );

/** A picture that runs around the middle, headlong. */
export function orbiting(picture: string, size: number, radius: number, from: number, time = 0.45): Show {
  const steps = Array.from({ length: 13 }, (_, i) => from + i * 30);
  const turned = (of: (angle: number) => number) =>
    steps.map((angle) => Math.round(radius * of((angle * Math.PI) / 180)));
  return steady(picture, size, 0, { time, dx: turned(Math.cos), dy: turned(Math.sin), angle: steps });
}

/** A ray upwards with a bright core, which swells and is gone after `time`. */
export function ray(hue: Hue, length: number, width: number, time: number, more: Partial<Beam> = {}): Beam[] {
  const beam = (share: number, colour: number): Beam => ({
    is: 'beam',
    time,
    length,
    width: [0.4, 1, 0.9, 0.7, 0].map((part) => part * width * share),
    colors: [colour],
    alpha: [1, 1, 0.9],
    ...more,
  });
  return [beam(1.5, hues[hue][2]), beam(1, hues[hue][1]), beam(0.45, hues[hue][0])];
}

/** Pictures that shoot out of the ground, each at [x, y]. */
export const sprouting = (picture: string, size: number, time: number, places: readonly number[][]): Show[] =>
  places.map(([x = 0, y = 0], i) =>
    flash(picture, time, [size * 0.2, size * 1.1, size, size, size], {
      x,
      y,
      at: (i % 3) * 0.03,
      dy: [-20, 6, 0, 0, 0],
    }),
  );

/** `count` places on a circle. */
export const onCircle = (count: number, radius: number): number[][] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count;
    return [Math.round(radius * Math.sin(angle)), Math.round(radius * Math.cos(angle))];
  });

/** A wave of water that runs up the field. */
export const wave = (size: number): EffectFile =>
  loop(
    steady('wave', size, 0, { time: 0.5, size: [size, size * 1.06, size], alpha: [0.95, 0.95] }),
    stream('water', 'dot', 16, {
      radius: size * 0.3,
      angle: [-70, 70],
      speed: [60, 140],
      gravity: -300,
      size: [12, 6],
    }),
  );

/** Ground that is soaked with something, with a rim that shows how far. Those who stand on it must stay in sight. */
export const patch = (hue: Hue, size: number, ...parts: EffectPart[]): EffectFile =>
  loop(
    steady('patch', size, 0, {
      time: 1.6,
      size: [size, size * 1.04, size],
      tint: hues[hue][1],
      alpha: [0.6, 0.75, 0.6],
    }),
    ...parts,
  );

/** What rises from a patch. */
export const rising = (hue: Hue, picture: string, size: number, rate = 8, big = 20): Burst =>
  stream(hue, picture, rate, {
    radius: size * 0.4,
    speed: [16, 50],
    angle: [-10, 10],
    life: [0.5, 0.9],
    size: [big, big * 0.4],
  });

/** Things that come down over a rectangle. */
export const falling = (picture: string, w: number, h: number, rate: number, more: Partial<Fall> = {}): Fall => ({
  is: 'fall',
  picture: `fx/${picture}`,
  w,
  h,
  rate,
  life: [0.35, 0.55],
  size: [34, 34],
  speed: [-520, -380],
  ...more,
});

/** Something heavy comes down: a ring, and clods that fly. */
export const slam = (hue: Hue, size: number, ...parts: EffectPart[]): EffectFile =>
  once(
    0.55,
    ring(hue, size * 1.1, { at: 0.06, alpha: [1, 1, 0] }),
    ring(hue, size * 0.7, { at: 0.14 }),
    scatter('clod', 8, 20, size * 0.35, { at: 0.06, gravity: -500 }),
    ...parts,
  );
