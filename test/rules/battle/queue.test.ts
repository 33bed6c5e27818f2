/*
 * Checks in which step a queue hands out its entries. The out_time of an entry is its wait after
 * the one before it, and the end is told in the same step as the last entry.
 */
import { expect, test } from 'vitest';
import { QueuePlayFunc } from '../../../src/battle/fight/QueuePlayFunc';

/** Plays a queue in even steps and tells in which of them each entry came. */
function played(queue: QueuePlayFunc<{ out_time: number }>, step: number, steps: number): string[] {
  const log: string[] = [];
  let at = 0;
  queue.OnPlay(({ out_time }) => log.push(`${at}: ${out_time}`));
  queue.OnFinish(() => log.push(`${at}: end`));
  for (at = 1; at <= steps; at++) queue.Update(step);
  return log;
}

const waits = (...list: number[]) => list.map((out_time) => ({ out_time }));

test('the first entry comes at once, the others after their wait', () => {
  expect(played(new QueuePlayFunc(waits(1, 0, 2)), 0.5, 6)).toEqual(['1: 1', '1: 0', '5: 2', '5: end']);
});

test('what joins a queue that has run out waits its full time', () => {
  const queue = new QueuePlayFunc(waits(0));
  queue.Update(1);
  queue.Update(5);
  queue.PushData({ out_time: 0.5 });
  // The 5 seconds spent empty do not count: 0.5 is passed with the third step of 0.2.
  expect(played(queue, 0.2, 4)).toEqual(['3: 0.5', '3: end']);
});

test('clearing keeps the time that has been gathered', () => {
  const queue = new QueuePlayFunc(waits(0, 9));
  queue.Update(0);
  queue.Update(0.3);
  queue.Clear();
  queue.PushData({ out_time: 0.5 });
  // The 0.3 from before the clearing counts, so two steps of 0.1 complete the 0.5.
  expect(played(queue, 0.1, 3)).toEqual(['2: 0.5', '2: end']);
});

test('an empty queue ends once, and a loop without waits does not hang', () => {
  expect(played(new QueuePlayFunc(), 1, 3)).toEqual(['1: end']);
  const loop = new QueuePlayFunc(waits(0, 0));
  loop.SetLoop(true);
  // More than four notes in two steps means that the loop went round within a step and still
  // returned.
  expect(played(loop, 1, 2).length).toBeGreaterThan(4);
});
