/*
 * Checks that payments and the client's state survive requests that go wrong. The first test tries
 * each tap that sends, the second makes a quarter of the requests faulty and compares client and
 * server now and then, and the third plants an operation that breaks both rules. Faults gather in
 * the explorer, which each test reads at its end.
 */
import { PB_MainFBOper } from '#proto';
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { pay } from '../../server/role/counts';
import { mainlineOperations } from '../../server/role/mainline';
import { Out } from '../../server/role/Out';
import { NetManager } from '../../src/core/net/NetManager';
import { atHome } from './atHome';
import { PATIENCE, SEEDS, steps } from './size';
import { spotsOf } from './spots';
import { compare, tryEachTap } from './trials';

test.each(SEEDS)(
  'every tap that sends pays once, whatever becomes of its request (seed %i)',
  async (seed) => {
    const home = await atHome(VETERAN, seed);
    tryEachTap(home);
    await home.explorer.explore(steps(800));
    expect([...home.explorer.faults]).toEqual([]);
    // Without this, a run in which hardly anything was paid would pass as well.
    expect(home.server.payments.length).toBeGreaterThan(10);
  },
  PATIENCE,
);

test.each(SEEDS)(
  'with a quarter of all requests faulty, the client agrees with the server after the next good answer (seed %i)',
  async (seed) => {
    const home = await atHome(VETERAN, seed + 10);
    const { game, door, explorer } = home;
    door.chance = 0.25;
    let taps = 0;
    explorer.touch = async ({ x, y }) => {
      await game.tapAt(x, y);
      // A faulty request may leave the two sides apart for a while, so they are compared at every
      // fourth tap only.
      if (++taps % 4 === 0) await compare(home);
    };
    await explorer.explore(steps(500));
    expect([...explorer.faults]).toEqual([]);
    expect(door.log.filter(({ fault }) => fault).length).toBeGreaterThan(10);
  },
  PATIENCE,
);

test(
  'the check finds faults that are planted for it',
  async () => {
    const UNTOLD = 100;
    // The payment goes into a new Out instead of the request's own, so the answer does not tell
    // the client of it.
    const home = await atHome('anna', 1, [
      { requests: [mainlineOperations({ [UNTOLD]: (role) => pay(role, new Out(), [item(ItemId.Gold, 1)]) })] },
    ]);
    let taps = 0;
    const view = await home.game.open('EnergyBuyView');
    await home.game.wait(1);
    // Each tap makes another request of it.
    view.view.onClick(() =>
      NetManager.Inst().SendProtoBuf(PB_MainFBOper.create({ operType: UNTOLD, operParam: [++taps] })),
    );
    tryEachTap(home);
    // The view itself listens, so its key is the bare name without a path.
    const spot = spotsOf(home.game.views).find(({ key }) => key === 'EnergyBuyView');
    if (spot) await home.explorer.touch(spot);
    // The match is exact: these two faults, in this order, and no others. Without a spot the list
    // would be empty and the test would fail.
    expect([...home.explorer.faults]).toEqual(
      [/pays twice/, /^item 40000 differs/].map((one) => expect.stringMatching(one)),
    );
  },
  PATIENCE,
);
