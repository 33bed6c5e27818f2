import { expect, test } from 'vitest';
import { LEVEL_MAX } from '../../config/hero';
import { ItemId } from '../../config/ids';
import { onlyTelling } from '../../tools/days/fighters';
import { firstDays, HABITS, OVERNIGHT } from '../../tools/days/live';

// A request that the server refuses, a battle without an end and an error of the client all end the days with an error.

test('a new player who pays nothing fights through ten stages in two days', async () => {
  const [, second] = await firstDays(2, { seed: 1 });
  expect(second?.stage).toBeGreaterThanOrEqual(10);
});

test('in the first weeks every habit comes to something, and the heroes still have far to grow', async () => {
  const days = await firstDays(18, { seed: 1, fighter: onlyTelling() });
  const changes = (habit: string): number[] => days.flatMap(({ ledger }) => Object.values(ledger[habit] ?? {}));
  // The carts that are sent out come home overnight.
  const habits = Object.keys(HABITS).map((habit) => (habit === 'territory' ? OVERNIGHT : habit));
  expect(habits.filter((habit) => changes(habit).length === 0)).toEqual([]);
  expect(days.some(({ ledger }) => ledger[OVERNIGHT]?.[ItemId.Gold])).toBe(true);

  const lineUp = days.at(-1)?.lineUp ?? [];
  expect(Math.max(...lineUp.map(({ level }) => level))).toBeLessThanOrEqual(LEVEL_MAX - 3);
  expect(lineUp.filter(({ genes }) => genes >= 3).length).toBeGreaterThanOrEqual(3);
});
