/*
 * Runs made-up requests for two accounts and expects them to cause no faults. An empty set of
 * faults would also come from a check that notices nothing, so the second test plants four harmful
 * operations and expects a report of each.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { addCount } from '../../server/role/counts';
import type { Operation } from '../../server/role/Feature';
import { gain } from '../../server/role/gain';
import { mainlineOperations } from '../../server/role/mainline';
import { Notice, refuse } from '../../server/role/refuse';
import { part } from '../../server/role/Role';
import { Requests } from './Requests';
import { PATIENCE, SEEDS, steps } from './size';

test.each(SEEDS.flatMap((seed) => [VETERAN, 'anna'].map((account) => [account, seed] as const)))(
  'no request that %s can make up does harm (seed %i)',
  async (account, seed) => {
    const requests = new Requests(account, seed);
    await requests.run(steps(10));
    expect([...requests.faults]).toEqual([]);
  },
  PATIENCE,
);

const planted = part('planted', () => ({ share: 0 }));

/**
 * The last one has to change the role before it refuses: a refusal that left the role as it was
 * would give nothing to find.
 */
const PLANTED: readonly (readonly [found: RegExp, Operation])[] = [
  [/status 500/, (role, out) => addCount(role, out, ItemId.Gold, -1e9)],
  [/again and again/, (role, out) => gain(role, out, [item(ItemId.Gold, 1)])],
  [/share is NaN/, (role) => (planted(role).share = Number('a half'))],
  [/refused/, (role, out) => (addCount(role, out, ItemId.Gold, 1), refuse(out, Notice.SoldOut))],
];

test(
  'the check finds faults that are planted for it',
  async () => {
    // The four become operations 100 to 103, in the order of the list, and reach the server
    // through a feature added for this test.
    const table = Object.fromEntries(PLANTED.map(([, operation], at) => [100 + at, operation]));
    const requests = new Requests('anna', 1, [{ requests: [mainlineOperations(table)] }]);
    await requests.run(1);
    for (const [found] of PLANTED) expect([...requests.faults]).toContainEqual(expect.stringMatching(found));
  },
  PATIENCE,
);
