/*
 * Plays effects on a stage without drawing them and steps the time by hand, then reads the sprites
 * below the node. One test films an effect twice from the same seed and compares the frames. The
 * other starts many bursts at nearly the same time and counts the sprites in view.
 */
import { type Container, Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import { Effect } from '../../../src/engine/effects/Effect';
import type { EffectPart } from '../../../src/engine/effects/EffectFile';
import { Effects } from '../../../src/engine/effects/Effects';
import { Node } from '../../../src/engine/Node';
import { Chance } from '../../../src/engine/Random';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

const COLORS = [0xff0000, 0x0000ff];
const SPARK = { picture: 'dot', life: [0.2, 0.6], size: [20, 5], speed: [50, 90], colors: COLORS } as const;
const PARTS: EffectPart[] = [
  { is: 'burst', ...SPARK, count: 6, rate: 10, spin: [-90, 90], drag: 0.5, gravity: -200 },
  { is: 'fall', ...SPARK, w: 100, h: 50, rate: 25, sway: 8, mixed: true },
  { is: 'ring', at: 0.1, time: 0.8, size: [10, 90], colors: COLORS },
];

/**
 * Collects sprites from the top down. A hidden container hides all below it, unless `hidden` is
 * set, which also finds the sprites that are kept for later use.
 */
function sprites(view: Container, hidden = false): Sprite[] {
  if (!view.visible && !hidden) return [];
  return view instanceof Sprite ? [view] : view.children.flatMap((one) => sprites(one, hidden));
}

test.each(PARTS)('a $is that is played again looks as it did the first time, with the same sprites', (part) => {
  newWorld();
  Stage.I.hasScreen = true;
  Effects.I.add({ effect: { time: 0, parts: [part] } });
  const node = Stage.I.root.addChild(new Node());
  const effect = node.add(Effect, { playOnAwake: false, path: 'effect' });
  const seen = (): string[] =>
    sprites(node.view)
      .map(({ x, y, rotation, scale, alpha, tint }) => [x, y, rotation, scale.x, alpha, tint].join())
      .sort();
  const film = (): string[][] => {
    // Both films need the same chances, so the seed is set anew before each play.
    Chance.I.looks.seed(1);
    effect.play();
    const frames = [seen()];
    for (let step = 0; step < 30; step++) {
      Time.I.step();
      frames.push(seen());
    }
    // In the middle of burning out.
    effect.stop(true);
    effect.stop();
    expect(seen()).toEqual([]);
    return frames;
  };
  const first = film();
  // Taken with hidden ones included, as nothing is visible any more after the stop.
  const made = sprites(node.view, true);
  // Makes sure that the films compared below don't just end in empty frames.
  expect(first.at(-1)).not.toEqual([]);
  expect(film()).toEqual(first);
  // The same uids mean that the second play made no new sprites.
  expect(sprites(node.view, true).map(({ uid }) => uid)).toEqual(made.map(({ uid }) => uid));
});

test('in a crowd of sparks a new burst is thin, and whole again when the crowd has gone', () => {
  newWorld();
  Stage.I.hasScreen = true;
  Effects.I.add({ effect: { time: 1, parts: [{ is: 'burst', ...SPARK, count: 100 }] } });
  const burst = (): number => {
    const node = Stage.I.root.addChild(new Node());
    node.add(Effect, { path: 'effect' });
    Time.I.step();
    return sprites(node.view).length;
  };
  // Each burst adds just one step of time, so the sparks of the earlier ones, which live at least
  // 0.2 seconds, are still there in part when the later ones start.
  const counts = Array.from({ length: 8 }, burst);
  expect(counts.slice(0, 3)).toEqual([100, 100, 100]);
  expect(counts.at(-1)).toBeGreaterThan(0);
  expect(counts.at(-1)).toBeLessThan(40);
  // Longer than the effect's 1 second and the longest life of a spark, 0.6 seconds, together.
  Time.I.run(2);
  expect(burst()).toBe(100);
});
