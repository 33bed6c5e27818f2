/*
 * Cuts the network at the very moment when the client has to ask the server for something, and
 * checks that it still learns the answer later. `phone` supplies a game and an `offline` span in
 * which every request is lost. Most tests move the clock to just before a due time, let that time
 * pass offline, check that nothing has changed yet, and then wait for the repeat. Others first let
 * the client give up, so that an action of the player has to start the question again.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { VETERAN } from '../../server/features/lateGame';
import { ENERGY_SECONDS } from '../../server/settings';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { mayEnter } from '../../src/battle/state/mayEnter';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { Time } from '../../src/engine/Time';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { enterTemple } from '../support/adventurer';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { FaultyDoor } from '../support/FaultyDoor';
import { logIn } from '../support/logIn';
import { opening } from '../support/opening';
import { playing, type PlayingOptions, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { atHome, settle } from '../support/tester';

const AT = '2027-03-01 12:00';
/** The first repeat comes after three seconds. */
const SOON = 4;

interface Phone {
  game: Client;
  /** Nothing reaches the server while this happens. */
  offline(happens: () => Promise<unknown>): Promise<void>;
}

/**
 * `start` decides what kind of player the test begins with, while the door and the server are made
 * here, one pair for each test.
 */
async function phone(start: (options: PlayingOptions) => Promise<Client>, at = AT): Promise<Phone> {
  const door = new FaultyDoor(serverFor(at, undefined, true).handle);
  const game = await start({ at, language: 2, server: door.open });
  return {
    game,
    async offline(happens) {
      Object.assign(door, { chance: 1, kinds: ['lostRequest'] });
      await happens();
      // The network is back only when the awaited action has finished, so waits inside the
      // callback count as time offline.
      door.chance = 0;
    },
  };
}

test('stamina goes on counting when the question for the next point was lost', async () => {
  const { game, offline } = await phone(playing);
  BattleCtrl.Inst().SendBattleRet(false, SceneType.Main, 1, [1]);
  await game.wait(0.2);
  await atHome(game);
  const spent = Item.GetNum(CommonId.Energy);
  // This stops about three seconds before the next point at the latest, so the four seconds
  // offline cover the moment when the client asks. The repeat comes three seconds after a loss and
  // falls within `SOON`.
  Time.I.run(ENERGY_SECONDS - 3);
  await offline(() => game.wait(4));
  expect(Item.GetNum(CommonId.Energy)).toBe(spent);
  await game.wait(SOON);
  expect(Item.GetNum(CommonId.Energy)).toBe(spent + 1);
});

test('who gave up on the network hears of due stamina at the plus and at the start of a battle', async () => {
  const { game, offline } = await phone(playing);
  // Several battles are reported so that stamina is still missing in both rounds of the loop
  // below.
  for (let battles = 0; battles < 6; battles++) {
    BattleCtrl.Inst().SendBattleRet(false, SceneType.Main, 1, [1]);
    await game.wait(0.2);
  }
  await atHome(game);
  const stamina = (): number => Item.GetNum(CommonId.Energy);
  // `mayEnter` returns at once, so its result is wrapped in a promise and both ways of asking can
  // be awaited alike.
  for (const ask of [() => game.tap('EnergyShow/BtnAdd'), () => Promise.resolve(mayEnter(1, SceneType.Main))]) {
    const before = stamina();
    // The due time is in seconds and `wall` in milliseconds, hence the division. With a point due
    // in 600 seconds the clock moves by 597.
    Time.I.run(RoleData.Inst().InfoRoleEnergyUpTime - Time.I.wall / 1000 - 3);
    await offline(() => game.wait(35));
    // As the dialog's button does.
    NetManager.Inst().cleanReSend();
    // After the waiting requests have been dropped, a whole minute brings no point. Only this
    // makes sure that the point seen below comes from `ask` and not from a repeat.
    await game.wait(60);
    expect(stamina()).toBe(before);
    await ask();
    await game.wait(0.2);
    expect(stamina()).toBe(before + 1);
    await settle(game);
  }
});

test('the client learns of ended activities and their next period when the question at midnight was lost', async () => {
  const { game, offline } = await phone(playingLate, '2027-03-01 23:59:50');
  const left = (): number => ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.EverydayChallenge) - Time.I.wall / 1000;
  // The start is ten seconds before midnight, so twelve seconds offline end just after it. The old
  // period is then over and `left` is negative until the client has asked again.
  await offline(() => game.wait(12));
  expect(left()).toBeLessThan(0);
  await game.wait(SOON);
  expect(left()).toBeGreaterThan(0);
});

test('a research ends when the word of it was lost', async () => {
  const { game, offline } = await phone(playingLate);
  command('additem', ItemId.RedGem, 10);
  MiningCtrl.Inst().SendReq(MiningReqType.InstituteUpLevel, 1);
  await game.wait(0.2);
  await game.open('InstituteView');
  const left = InstituteData.Inst().GetTimestamp() - Time.I.wall / 1000;
  // The upgrade was accepted while the network was good, and only the word of its end is lost. The
  // clock stops three seconds before that end.
  Time.I.run(left - 3);
  await offline(() => game.wait(4));
  // The time has run out, but the view goes on showing the research until the server has confirmed
  // the end.
  expect(game.see('Instituting').visible).toBe(true);
  await game.wait(SOON);
  expect([game.views.IsOpen('InstituteFinishView'), InstituteData.Inst().GetItemLevel(1)]).toEqual([true, 1]);
});

test('a battle of the temple is offered when the line-up has reached its cell, not before', async () => {
  const { game, offline } = await phone(playingLate);
  await enterTemple(game);
  const battle = LoseTempleData.Inst()
    .GetTempleMapCfg()
    .find(({ line, event_type }) => line === 2 && event_type === 1);
  // Without such a cell the path below would contain the word `undefined` and the tap would fail
  // with a less telling message.
  expect(battle).toBeDefined();
  await game.wait(1);
  await offline(async () => {
    await game.tap(`MapList/0/Cells/Cell2_${battle?.block}/BtnMapItem`);
    await game.wait(2);
  });
  // The tap alone must not open the battle, because the server has not moved the line-up yet. The
  // repeated request does that, and `nowLine` becomes 2.
  expect(game.views.IsOpen('LoseTempleCombatView')).toBe(false);
  await game.wait(SOON);
  expect([game.views.IsOpened('LoseTempleCombatView'), LoseTempleData.Inst().Info?.nowLine]).toEqual([true, 2]);
});

/** The answer brings the end of the floor; what the client asks then may be lost. */
function endStorey(): void {
  // The last row of the map table is taken as the end of the floor. For an empty table `at(-1)`
  // gives `undefined`, and zeros are sent.
  const last = LoseTempleData.Inst().GetTempleMapCfg().at(-1);
  command('GMRALTSet', last?.line ?? 0, last?.block ?? 0);
}

/** With the dialogs of the real start. */
async function fromTheStart(options: PlayingOptions): Promise<Client> {
  const game = opening(options);
  await logIn(game, VETERAN);
  return atHome(game);
}

// Each row gives a starting time, an action that makes news due, and a test for whether the client
// knows it. The first row needs no action: it starts a minute before midnight, and the 240 seconds
// offline pass it.
test.each<[what: string, at: string, begins: () => void, isKnown: () => boolean]>([
  [
    'the next period of the activities',
    '2027-03-01 23:59',
    () => undefined,
    () => ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.EverydayChallenge) > Time.I.wall / 1000,
  ],
  ["the temple's next floor", AT, endStorey, () => LoseTempleData.Inst().Storey === 2],
])('who says "Retry" long after the network went learns of %s', async (_what, at, begins, isKnown) => {
  const { game, offline } = await phone(fromTheStart, at);
  await enterTemple(game);
  begins();
  await offline(() => game.wait(240));
  expect(isKnown()).toBe(false);
  // After so long the client waits for the player, so this tap has to send the question again. One
  // second is then enough for the answer.
  await game.tap('BtnTautology');
  await game.wait(1);
  expect(isKnown()).toBe(true);
});

test('the temple leads up to the next floor when the question for it was lost', async () => {
  const { game, offline } = await phone(playingLate);
  await enterTemple(game);
  endStorey();
  // The floor was ended before the network went, so this second loses only the question that
  // follows from it.
  await offline(() => game.wait(1));
  await game.wait(SOON);
  expect(LoseTempleData.Inst().Storey).toBe(2);
});
