/*
 * Runs delayed calls and tweens by moving the time by hand, in steps of `STEP`. Expected values
 * follow from the time that was run, so no test waits for a real clock.
 */
import { beforeEach, expect, test } from 'vitest';
import { Errors } from '../../../src/engine/Errors';
import { STEP, Time } from '../../../src/engine/Time';
import { tween, TweenGroup, Tweens } from '../../../src/engine/Tween';
import { newWorld, only } from '../../../src/engine/World';

beforeEach(() => newWorld());

test('delayed calls come in order, may cancel each other, and one that throws stops nothing', () => {
  const calls: string[] = [];
  const errors: unknown[] = [];
  only(Errors).handler = (error) => errors.push(error);
  const time = Time.I;
  time.after(0.5, () => calls.push('second'));
  time.after(0.2, () => {
    // Both calls are due at 0.2, and the earlier one cancels the later one in that same moment.
    // Then it throws, which must not stop the rest.
    time.cancel(gone);
    throw new Error('broken');
  });
  const gone = time.after(0.2, () => calls.push('gone'));
  const ticks = time.every(0.1, () => calls.push('tick'));
  time.run(0.35);
  time.cancel(ticks);
  time.run(1);
  // The ticks at 0.1, 0.2 and 0.3 fit into 0.35 seconds.
  expect(calls).toEqual(['tick', 'tick', 'tick', 'second']);
  expect(errors).toHaveLength(1);
  expect(time.waiting).toBe(0);
});

test('a tween is held, sped up, turned round and taken over while it runs', () => {
  const group = new TweenGroup();
  let done = 0;
  const one = tween({ from: [0, 10], to: [60, 10], time: 1, group, onDone: () => (done += 1) });
  Time.I.run(0.5);
  expect(one.value).toBeCloseTo(30);
  one.holds = 2;
  // Holds are counted, so one of the two is left and the tween still stands.
  one.holds -= 1;
  Time.I.run(1);
  expect(one.value).toBeCloseTo(30);
  one.holds = 0;
  group.timeScale = 2;
  one.direction = -1;
  Time.I.run(0.1);
  // Backwards at double speed, 0.1 seconds take away 0.2 * 60 = 12 from 30.
  expect(one.value).toBeCloseTo(18);
  one.direction = 1;
  // At double speed a single step covers the two that are left.
  one.elapsed = 1 - 2 * STEP;
  Time.I.step();
  expect([one.value, done, group.allDone, Tweens.I.count]).toEqual([60, 1, true, 0]);
});

test('a tween repeats to and fro without losing time', () => {
  const seen: number[] = [];
  tween({ from: 0, to: 1, time: 2 * STEP, repeat: 2, yoyo: true, delay: STEP, onUpdate: (value) => seen.push(value) });
  Time.I.run(1);
  // Three runs of two steps each. The values at the turns, 1 and 0, come once and not twice.
  expect(seen.map((value) => Math.round(value * 100) / 100)).toEqual([0, 0.5, 1, 0.5, 0, 0.5, 1]);
});
