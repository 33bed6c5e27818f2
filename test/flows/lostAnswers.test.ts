/*
 * Puts a faulty door between client and server and checks that lost, late or doubled messages
 * neither charge a player twice nor take away what was earned. The game starts through the door
 * before a fault is ordered. Then a test either queues faults with `next`, one for each coming
 * request, or sets `chance` and `kinds` to spoil all of them for a while. The outcome is read from
 * diamonds, gold, stamina, settings or open views, usually after a wait long enough for a repeated
 * request to do its harm.
 */
import { PB_CSBattleRet, PB_CSTimeReq, PB_MainFBOper } from '#proto';
import { expect, test } from 'vitest';
import { ENERGY_SECONDS, REVIVE_PRICE } from '../../server/settings';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { CommonEvent } from '../../src/core/base/CommonEvent';
import { EventCtrl } from '../../src/core/base/EventCtrl';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { Time } from '../../src/engine/Time';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { atRest } from '../support/atRest';
import type { Client } from '../support/client';
import { type Fault, FaultyDoor } from '../support/FaultyDoor';
import { playing, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { diamonds } from '../support/shopper';

const AT = '2027-03-01 12:00';

/**
 * The short wait after the start lets its last requests finish, so that the first fault a test
 * orders meets the test's own request. `goodAnswer` sends a plain time request and leaves 0.1
 * seconds for the reply. It is good only while no fault is waiting in the door.
 */
async function onBadNetwork(): Promise<{ game: Client; door: FaultyDoor; goodAnswer: () => Promise<void> }> {
  const door = new FaultyDoor(serverFor(AT).handle);
  const game = await playing({ at: AT, server: door.open });
  await game.wait(0.1);
  const goodAnswer = (): Promise<void> => {
    NetManager.Inst().SendProtoBuf(PB_CSTimeReq.create());
    return game.wait(0.1);
  };
  return { game, door, goodAnswer };
}

async function fall(game: Client): Promise<void> {
  const scene = await atRest(game);
  // Setting the health to zero does not open the dialog here; the scene has to check its state
  // afterwards. The wait at the end gives the opened dialog time before its buttons are tapped.
  BattleData.Inst().battleInfo.SetHP(0);
  scene.CheckGameState();
  await game.until(() => game.views.IsOpened('BattleReliveView'), 'the dialog opens');
  await game.wait(0.7);
}

const operation = (operType: MainFBReqType): void =>
  void NetManager.Inst().SendProtoBuf(PB_MainFBOper.create({ operType }));

test('a purchase whose answer was lost is one request until the player has seen it, and a new one afterwards', async () => {
  const { game, door, goodAnswer } = await onBadNetwork();
  const before = Item.GetNum(CommonId.Energy);
  // Two faults for three requests: the first purchase and the question after it lose their
  // answers, and the second purchase gets through. Starting from 100 diamonds, 50 are left, so the
  // two purchases were paid as one.
  door.next('lostAnswer', 'lostAnswer');
  for (const one of [MainFBReqType.energy_buy, MainFBReqType.info, MainFBReqType.energy_buy]) {
    operation(one);
    await game.wait(0.1);
  }
  expect([diamonds(), Item.GetNum(CommonId.Energy) > before]).toEqual([50, true]);

  door.next('lostAnswer');
  // The player has seen the result of the first purchase by now, so this operation must be charged
  // in its own right, and once, although its answer is lost as well.
  operation(MainFBReqType.relive);
  await game.wait(0.1);
  await goodAnswer();
  expect(diamonds()).toBe(50 - REVIVE_PRICE);
  // Nothing is left to retry, and nothing old comes back.
  const sent = door.log.length;
  NetManager.Inst().reSend();
  expect(door.log).toHaveLength(sent);
});

test('stamina that came back while requests were lost shows with the next answer', async () => {
  const { game, door, goodAnswer } = await onBadNetwork();
  BattleCtrl.Inst().SendBattleRet(false, SceneType.Main, 1, [1]);
  await game.wait(0.1);
  const spent = Item.GetNum(CommonId.Energy);
  // With a chance of 1 every request is dropped, until the chance goes back to 0 below.
  Object.assign(door, { chance: 1, kinds: ['lostRequest'] });
  // Two full periods and five spare seconds bring exactly two points, hence `spent + 2`. No
  // request gets through in that time, so the client can learn of them only from the next good
  // answer.
  Time.I.run(2 * ENERGY_SECONDS + 5);
  await game.wait(0.1);
  door.chance = 0;
  await goodAnswer();
  expect(Item.GetNum(CommonId.Energy)).toBe(spent + 2);
});

test.each<[what: string, ...Fault[]]>([
  ['is late, too', 'late'],
  ['is lost, and sent again', 'lostRequest', 'late'],
])('an older answer does not undo a newer setting that %s', async (_what, ...faults) => {
  const { game, door } = await onBadNetwork();
  const { SettingMusic, SettingAudio } = ROLE_SETTING_TYPE;
  const role = RoleData.Inst();
  // The first `late` is for the music setting, and the faults of the table row are for the audio
  // setting. In the second row the audio request is lost and its repeat is then late.
  door.next('late', ...faults);
  role.ChangeRoleSystemSetInfo(SettingMusic, 1);
  await game.wait(1);
  role.ChangeRoleSystemSetInfo(SettingAudio, 1);
  // The old answer may arrive at any moment, and a later one could hide the damage, so both
  // settings are checked after each of the eight seconds.
  for (let second = 1; second <= 8; second++) {
    await game.wait(1);
    expect([SettingMusic, SettingAudio].map((setting) => role.GetRoleSystemSetInfo(setting))).toEqual([1, 1]);
  }
});

test('a revival that is bought in the last second, by three taps, is paid once and given', async () => {
  const { game, door } = await onBadNetwork();
  await fall(game);
  await game.wait(8);
  // All answers are late from here on, so the taps follow one another before the first purchase is
  // confirmed. The tap on `BtnGiveUp` comes last and must not cancel a revival that is already
  // being paid for.
  Object.assign(door, { chance: 1, kinds: ['late'] });
  for (const button of ['BtnDiamond', 'BtnDiamond', 'BtnDiamond', 'BtnGiveUp']) await game.tap(button);
  await game.wait(4);
  expect([diamonds(), BattleData.Inst().battleInfo.GetHP() > 0]).toEqual([100 - REVIVE_PRICE, true]);
});

test.each(['late', 'lostRequest', 'lostAnswer'] as const)(
  'a free revival whose answer is "%s" is not paid for by the button beside it',
  async (fault) => {
    const { game, door } = await onBadNetwork();
    await fall(game);
    door.next(fault);
    await game.tap('BtnFree');
    await game.tap('BtnDiamond');
    await game.until(() => !game.views.IsOpen('BattleReliveView'), 'the battle goes on');
    // A repeated request comes after three seconds, so a wrong charge would show within these
    // four.
    await game.wait(4);
    expect([diamonds(), BattleData.Inst().battleInfo.GetHP() > 0]).toEqual([100, true]);
  },
);

test('a chest that is looked at again before its box has come says what the next one costs', async () => {
  const { game, door } = await onBadNetwork();
  door.next('late');
  await game.open('ShopTreasureBoxView', 0);
  await game.tap('BtnBuy');
  await game.open('ShopTreasureBoxView', 0);
  // The answer is still on its way, so the reopened view shows the old price, `1/1`. It must
  // change to 60 once the box has come.
  expect(game.see('BtnBuy').text).toBe('1/1');
  await game.until(() => game.views.IsOpen('RewardGetBoxView'), 'the box comes');
  game.views.CloseView('RewardGetBoxView');
  await game.wait(0.7);
  expect(game.see('BtnBuy').text).toBe('60');
  await game.tap('BtnBuy');
  // Right after the first tap nothing has been spent. After the second tap exactly one price is
  // gone: 100 - 60 = 40.
  expect(diamonds()).toBe(100);
  await game.wait(0.3);
  await game.tap('BtnBuy');
  expect(diamonds()).toBe(40);
});

test('a revival that never reached the server is not bought by a retry after the battle', async () => {
  const { game, door, goodAnswer } = await onBadNetwork();
  await fall(game);
  door.next('lostRequest');
  await game.tap('BtnDiamond');
  await game.tap('BtnGiveUp');
  BattleCtrl.Inst().ExitBattle();
  // The lost purchase could still be waiting to be sent again. The retry is made after the battle
  // has been left, and the good answer gives a wrong charge the chance to show in the diamonds.
  NetManager.Inst().reSend();
  await goodAnswer();
  expect(diamonds()).toBe(100);
});

test('who gives up on the answer to a won battle comes home to its reward and to the next stage', async () => {
  const { game, door } = await onBadNetwork();
  await atRest(game);
  BattleData.Inst().battleInfo.SetBattleState(BattleState.Win);
  // The server has handled the result and only its answer is missing. Closing the question about
  // the connection must therefore lead to the reward and to a passed first stage, not to a lost
  // victory.
  door.next('lostAnswer');
  BattleCtrl.Inst().SendBattleRet(true, SceneType.Main, 10, [1]);
  await game.until(() => game.views.IsOpened('BreakLineView'), 'the player is asked');
  await game.wait(0.5);
  await game.tap('BtnClose');
  await game.until(() => game.views.IsOpen('RewardGetView'), 'the reward is shown');
  expect(RoleData.Inst().IsBarrierPass(1)).toBe(true);
});

test('the failures of a session that has ended bring no dialog', async () => {
  const { game, door, goodAnswer } = await onBadNetwork();
  let timeouts = 0;
  EventCtrl.Inst().on(CommonEvent.NET_HTTP_TIMEOUT, () => (timeouts += 1));
  door.next('lostRequest', 'lostRequest', 'lostRequest');
  // Despite the name, each of these three requests meets one of the faults just ordered and stays
  // without an answer.
  for (let i = 0; i < 3; i++) await goodAnswer();
  // The session ends while the three requests are still open. Six seconds are longer than the wait
  // for a first repeat, so a timeout would be counted by then.
  NetManager.sessionId = '';
  await game.wait(6);
  expect(timeouts).toBe(0);
});

test.each(['lostAnswer', 'late', 'double'] as const)('a defence result that meets "%s" pays once', async (fault) => {
  const door = new FaultyDoor(serverFor(AT, undefined, true).handle);
  const game = await playingLate({ at: AT, server: door.open });
  const send = (result: PB_CSBattleRet): Promise<void> => {
    NetManager.Inst().SendProtoBuf(result);
    return game.wait(0.1);
  };
  const held = (days: number): PB_CSBattleRet =>
    PB_CSBattleRet.create({ battleMode: SceneType.Defense, battleRound: days, battleParam: [1] });
  const gold = (): number => Item.GetNum(CommonId.Gold);
  const before = gold();
  // A single day is sent without a fault first and gives the measure for the rest.
  await send(held(1));
  const oneDay = gold() - before;
  // The same object is sent twice, and the fault meets the first sending. One day and five days
  // make `6 * oneDay`; a second payment for the five days would make it 11.
  const result = held(5);
  door.next(fault);
  await send(result);
  await send(result);
  await game.wait(4);
  expect([oneDay > 0, gold() - before]).toEqual([true, 6 * oneDay]);
});
