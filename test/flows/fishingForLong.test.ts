/*
 * Runs a fisher with the card through 2,000 pieces of bread while a fifth of the requests go
 * wrong, and then checks the accounts. A feature on the server side keeps its own books of catches
 * and sales, apart from what the client believes. Simulated time is advanced in small steps, and
 * whenever automatic fishing has stopped the loop acts as the player and starts it again. At the
 * end the books, the client and a fresh login from the same store must agree.
 */
import { expect, test } from 'vitest';
import { afterEach, vi } from 'vitest';
import { Deed } from '../../config/deeds';
import { fish } from '../../config/fish';
import { ItemId } from '../../config/ids';
import { MemoryStore } from '../../server/host/Store';
import type { Feature } from '../../server/role/Feature';
import { SMDHandle } from '../../src/core/base/SMDHandle';
import { Notice } from '../../src/core/enums/Notice';
import { Item } from '../../src/core/model/Item';
import { Language } from '../../src/core/text/Language';
import { Time } from '../../src/engine/Time';
import { AutoToggle, FishState } from '../../src/features/fishing/FishConfig';
import { FishCtrl } from '../../src/features/fishing/FishCtrl';
import { FishData } from '../../src/features/fishing/FishData';
import { command } from '../support/command';
import { buyCard, fisher, switchOff } from '../support/fisher';
import { playing } from '../support/playing';
import { overhear } from '../support/tester';

const CASTS = 2000;
/** Seconds of a cast with the card, and of its two requests when both hang. */
const LONGEST_CAST = 3 + 2 * 10 + 1;
/**
 * Seconds of game time for each turn of the loop, and so the precision with which a hanging cast
 * is measured.
 */
const STEP = 0.25;

afterEach(() => vi.restoreAllMocks());

test('over 2,000 automatic casts on a bad network no catch is lost or sold twice, and the fisher never hangs', async () => {
  // Each fault may be logged, and thousands of such lines would bury the result of the test.
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  const books = { landed: 0, sold: 0, earned: 0 };
  const accountant: Feature = {
    hears: {
      [Deed.Fish]: () => (books.landed += 1),
      [Deed.Gain](_role, _out, count, itemId) {
        if (itemId === ItemId.FishCoin) Object.assign(books, { sold: books.sold + 1, earned: books.earned + count });
      },
    },
  };
  const store = new MemoryStore();
  const angler = await fisher({ store, features: [accountant], at: '2027-03-01 06:00' });
  const { game, data, door } = angler;
  await buyCard(angler);
  switchOff(AutoToggle.StopAtRecord, AutoToggle.StopAtNewSpecies);
  // Bread turns into power, so the amount is the difference that brings the fisher to exactly
  // 2,000.
  command('additem', ItemId.Bread, CASTS - data.Info.power);
  await game.wait(0.5);
  const before = Item.GetNum(ItemId.FishCoin);
  const told = overhear();
  const flags = data.FlushData;
  let [changedAt, longest, steps] = [Time.I.now, 0, 0];
  // Notes when each cast begins. The longest gap since then tells whether the fisher got stuck, in
  // whatever state that was.
  SMDHandle.Create(flags, () => flags.FishState === FishState.paogan && (changedAt = Time.I.now), 'FishState');

  const species = new Set<number>();
  SMDHandle.Create(flags, () => flags.FishShow && species.add(data.InfoFish.fishId), 'FishShow');

  // Faults begin only now, so that the card, the bread and the settings have surely arrived.
  door.chance = 0.2;
  while (data.Info.power > 0 || flags.FishState !== FishState.idle) {
    Time.I.run(STEP);
    await game.wait(0);
    longest = Math.max(longest, Time.I.now - changedAt);
    // A fisher that hangs would keep the loop running forever. Leaving it here lets the check of
    // the longest gap fail instead.
    if (longest > 10 * LONGEST_CAST) break;
    // Now and then the client asks for an island that the server refuses.
    if (++steps % 500 === 0) data.Info.areaId = 99;
    if (flags.IsAutoFish || data.IsSettling) continue;
    // What a player does who finds it stopped.
    data.Info.areaId = 1 + (Math.floor(steps / 100) % 4);
    // An unsettled catch has to be sold and closed before a new run can start, so the restart
    // comes on a later turn.
    if (flags.FishState === FishState.idle3) {
      FishCtrl.Inst().SendRoleFishReqSell();
      data.CatchClosed();
    } else if (flags.FishState === FishState.idle && data.Info.power > 0) data.AutoFish();
  }
  door.chance = 0;
  flags.IsAutoFish = false;
  // The client may have missed answers, so it fetches the server's state over a clean line before
  // the two are compared.
  FishCtrl.Inst().SendRoleFishReqInfo();
  await game.wait(10);

  expect(door.log.filter(({ fault }) => fault).length).toBeGreaterThan(CASTS / 4);
  expect(told.filter((text) => text === Language.ErrorInfo[Notice.NotOpen]).length).toBeGreaterThan(10);
  expect(longest).toBeLessThan(2 * LONGEST_CAST);
  const handedIn = data.Info.taskInfo.reduce((sum, { processNum }) => sum + processNum, 0);
  expect(books.landed).toBeGreaterThan(CASTS * 0.7);
  // Each landed fish was sold, handed in for an order or is still in hand. A lost one makes the
  // left side smaller, one sold twice makes it larger.
  expect(books.sold + handedIn + Number(data.InfoFish.fishId > 0)).toBe(books.landed);
  expect(Item.GetNum(ItemId.FishCoin) - before).toBe(books.earned);

  expect(fish.fish_info.filter(({ fish_id }) => !species.has(fish_id))).toEqual([]);

  // As a new login finds it, with every group of the handbook complete.
  const { power } = data.Info;
  await playing({ data: store, at: new Date(Time.I.wall).toISOString() });
  const again = FishData.Inst();
  expect([again.Info.power, Item.GetNum(ItemId.FishCoin)]).toEqual([power, before + books.earned]);
  expect(again.CfgTuJianByPage().filter((group) => !again.IsGroupClaimable(group))).toEqual([]);
});
