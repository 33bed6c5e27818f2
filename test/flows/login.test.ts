/*
 * Takes the login through its normal course and its troubles: reloads, changed accounts, logouts,
 * maintenance and network failures. A `MemoryStore` stands for what the server keeps and a
 * `MemoryStorage` for what the device remembers, so passing one or both to `opening` decides
 * whether the next client is a reload, another device or a stranger. Most waiting is done on the
 * visible state, since the login verifies the account first and offers `play` only afterwards.
 * Where the way in is not the subject, `logIn` or repeated `pressOn` does the tapping.
 */
import { PB_SCDisconnectNotice } from '#proto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { SceneType } from '../../src/core/enums/Battle';
import { ENUM_9001_EVENT } from '../../src/core/enums/Host';
import { AdType, ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { RoleCtrl } from '../../src/core/model/RoleCtrl';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { Language } from '../../src/core/text/Language';
import { MemoryStorage } from '../../src/engine/platform/NodePlatform';
import { Chance } from '../../src/engine/Random';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import { Main } from '../../src/features/login/Main';
import { UiInput } from '../../src/uikit/UiInput';
import type { Client } from '../support/client';
import { heldData } from '../support/heldData';
import { isHome, logIn, pressOn, toldTo } from '../support/logIn';
import { opening } from '../support/opening';
import { atHome, report } from '../support/tester';

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => vi.restoreAllMocks());

async function tapTwice(game: Client): Promise<void> {
  await game.tap('ButtonLogin');
  // The second button shows only once the account is verified; a tap before that would have
  // nothing to hit.
  await game.until(() => game.see('play').visible, 'the account is verified');
  await game.tap('play');
  await game.until(() => isHome(game), 'the player is in');
}

test('type a name and tap twice: in; after a reload, two taps lead to the same role', async () => {
  const data = new MemoryStore();
  const game = opening({ data });
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  game.see('accountInput', UiInput).type('anna');
  await tapTwice(game);
  const role = RoleData.Inst().InfoRoleId;
  // Makes sure there is a real role, as otherwise two missing ids could be equal below.
  expect(role).toBeGreaterThan(0);

  // The same store and the same storage in a new client amount to a reload of the page.
  const again = opening({ data, storage: game.platform.storage });
  await again.until(() => again.views.IsOpened('LoginView'), 'the login screen opens');
  expect(again.see('accountInput').text).toBe('anna');
  await tapTwice(again);
  expect(RoleData.Inst().InfoRoleId).toBe(role);
});

test('“New player” asks before it replaces the name of the garden that the device remembers', async () => {
  const storage = new MemoryStorage();
  storage.set('Account', 'Tulip');
  const game = opening({ storage });
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  // First the refusal, then the consent. The second round also proves the refusal: the question
  // comes again and still names Tulip.
  for (const answer of ['BtnClose', 'BtnTautology']) {
    await game.tap('ButtonLoginNew');
    await game.until(() => toldTo(game) === 'BreakLineView', 'the player is asked');
    expect(game.see('tip').text).toContain('Tulip');
    expect(storage.get('Account')).toBe('Tulip');
    await game.tap(answer);
  }
  await game.until(() => game.see('play').visible, 'the account is verified');
  // The name made for a new player consists of digits only.
  expect(storage.get('Account')).toMatch(/^\d+$/);
});

// The question comes only when a name of digits is remembered and a different one is typed. Spaces
// do not count: in the second case the typed name ends with one and is still taken as the
// remembered name. A remembered word such as Tulip is replaced without asking.
test.each([
  { held: '1803916802547', typed: ' anna', isAsked: true },
  { held: '1803916802547', typed: '1803916802547 ', isAsked: false },
  { held: 'Tulip', typed: 'anna', isAsked: false },
])('with $held remembered, “Log in” as $typed asks first: $isAsked', async ({ held, typed, isAsked }) => {
  const storage = new MemoryStorage();
  storage.set('Account', held);
  const game = opening({ storage });
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  const field = game.see('accountInput', UiInput);
  for (const answer of isAsked ? ['BtnClose', 'BtnTautology'] : []) {
    // Typed anew in each round, because the refusal puts the remembered name back into the field.
    field.type(typed);
    await game.tap('ButtonLogin');
    await game.until(() => toldTo(game) === 'BreakLineView', 'the player is asked');
    expect(game.see('tip').text).toContain(held);
    await game.tap(answer);
    // A “no” brings the garden's name back.
    if (answer === 'BtnClose') expect([field.text, storage.get('Account')]).toEqual([held, held]);
  }
  if (!isAsked) {
    field.type(typed);
    await game.tap('ButtonLogin');
  }
  await game.until(() => game.see('play').visible, 'the account is verified');
  expect(storage.get('Account')).toBe(typed.trim());
});

test('two new players who tap in the same second get a garden each, and are asked nothing', async () => {
  const names = [];
  for (const seed of [1, 2]) {
    const game = opening();
    // The two seeds stand for two devices. A name made from the clock alone would be the same for
    // both.
    Chance.I.looks.seed(seed);
    await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
    await game.tap('ButtonLoginNew');
    // A question would keep the account from being verified, so this wait also shows that none was
    // asked.
    await game.until(() => game.see('play').visible, 'the account is verified');
    names.push(game.platform.storage.get('Account'));
  }
  expect(new Set(names).size).toBe(2);
});

test('taps on the login screen reach nothing of the home screen that is built behind it', async () => {
  const game = opening();
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  game.see('accountInput', UiInput).type('anna');
  await game.tap('ButtonLogin');
  await game.until(() => game.views.IsOpened('MainView'), 'the home screen stands behind the login');
  const late = Time.I.now + 1;
  vi.spyOn(Main, 'readyChcek').mockImplementation(() => Time.I.now > late);
  await game.tap('play');

  const start = game.views.getView('MainView')?.view.getChild('BtnStart');
  // The middle of the button in world coordinates. There y grows upwards while `tapAt` counts from
  // the top, hence the subtraction below: with a stage 1600 high, a y of 300 is tapped at 1300.
  const { x = 0, y = 0 } = start?.toWorld(start.width / 2, start.height / 2) ?? {};
  const pressed = vi.fn();
  start?.onClick(pressed);
  while (game.views.IsOpen('LoginView')) await game.tapAt(x, Stage.I.height - y);
  expect(pressed).not.toHaveBeenCalled();
  // The same tap once the login is gone. It must arrive, which proves that the taps before were
  // aimed at the right spot.
  await game.tapAt(x, Stage.I.height - y);
  expect(pressed).toHaveBeenCalled();
});

test('the tabs are loaded ahead also for who taps in after the home screen is built', async () => {
  const game = opening();
  // Presses on only until the menu exists, so that the last tap into the game is still to be made.
  // The bound ends the loop if it never comes.
  for (let tries = 0; tries < 100 && !game.views.IsOpen('MainMenu'); tries++) {
    await pressOn(game, 'anna');
    await game.wait(0.1);
  }
  await game.wait(2);
  // The situation the test is about: the home screen is built, but the player has not entered.
  expect([game.views.mainViewLoaded, RoleData.Inst().inGame]).toEqual([true, false]);
  await game.tap('play');
  await game.until(() => game.views.IsOpen('HeroView'), 'the heroes’ tab is loaded');
  await game.until(() => isHome(game) && game.views.IsTopView('MainView'), 'the home screen is free');
});

test('a second role on the same page finds nothing of the first', async () => {
  const data = new MemoryStore();
  const game = opening({ data });
  // Creates the role first, so that both later logins as bea find an existing one and can be
  // compared.
  await logIn(game, 'bea');
  LoginCtrl.Inst().OnLougout();
  await logIn(game, 'anna');
  // Leaves traces of the first role in three places: its name, its count of watched advertisements
  // and its settings.
  RoleCtrl.Inst().SendOutUserInfo('Annabel', '');
  RoleCtrl.Inst().ReqAdverReward(AdType.battle_speed);
  RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingMusic, 1);
  await game.until(() => RoleData.Inst().GetTodayAdCount(AdType.battle_speed) === 1, 'the server has answered');
  expect(RoleData.Inst().InfoRoleName).toBe('Annabel');

  LoginCtrl.Inst().OnLougout();
  await logIn(game, 'bea');
  // Taken before the next client starts. That one begins on a fresh page with the same stored
  // role, and so gives the measure of what bea may hold.
  const after = heldData();
  await logIn(opening({ data }), 'bea');
  expect(after).toEqual(heldData());
});

test('who logs in elsewhere during a battle is led out of it, and back to the login', async () => {
  const game = opening();
  await logIn(game, 'anna');
  BattleCtrl.Inst().EnterBattle(1, SceneType.Main);
  // The battle counts as begun only when the menu is gone too; a notice in between would test a
  // half-finished change.
  await game.until(() => BattleCtrl.Inst().IsBattle() && !game.views.IsOpen('MainMenu'), 'the battle has begun');
  const reason = ENUM_9001_EVENT.DISCONNECT_NOTICE_TYPE_LOGIN_OTHER_PLACE;
  // The notice is handed straight to its receiver, so no second client has to log in.
  LoginCtrl.Inst().recvDisconnectNotice(PB_SCDisconnectNotice.create({ reason }));
  await game.until(() => toldTo(game) === 'BreakLineView', 'the player is told');
  await pressOn(game, 'anna');
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  // Both must be gone: a battle left running would go on under the login, and an open session
  // would still belong to the old account.
  expect([BattleCtrl.Inst().IsBattle(), NetManager.Inst().hasSession()]).toEqual([false, false]);
  await logIn(game, 'bea');
  expect(game.views.IsOpened('MainView')).toBe(true);
});

test('a popup that is closed by a logout hands on to no other', async () => {
  const game = opening();
  await logIn(game, 'anna');
  await game.wait(3);
  for (const stage of [1, 2]) await report(game, SceneType.Main, stage, { battleResult: 1, battleRound: 99 });
  await atHome(game);
  await game.open('NewPackView');
  LoginCtrl.Inst().OnLougout();
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  // Gives a popup that was waiting its turn the time to open, if the logout had not dropped it.
  await game.wait(1);
  // The complete list, not just the absence of some names. It is sorted because the map keeps the
  // order of opening.
  expect([...game.views._views.keys()].sort()).toEqual([
    'FillView',
    'GuideView',
    'LoginView',
    'MaskView',
    'TopLayerView',
  ]);
});

test('a server under maintenance says so, and lets the player in when it is over', async () => {
  const game = opening();
  // Bound and kept before it is replaced, so that all other requests still reach the real server.
  const http = game.platform.http.bind(game.platform);
  let flag = 5;
  game.platform.http = async (request) => {
    if (!request.url.includes('/side/status')) return http(request);
    // `flag` is read at each request, so changing the variable later is enough to end the
    // maintenance.
    const state = { server_stat: { 1: { flag, open_time: 0, ahead_time: 0 } } };
    return { status: 200, body: new TextEncoder().encode(JSON.stringify(state)) };
  };
  for (; !toldTo(game); await game.wait(0.1)) await pressOn(game, 'anna');
  // The text is chosen by the same number that the server reported, here 5.
  expect(game.see('ContentShow').text).toBe(Language.Login.ServerTips.BadTips[5]);
  flag = 1;
  await logIn(game, 'anna');
});

/** Seconds without a network. */
const OUTAGE = 20;

// The second value is looked for in the method and address joined by a space. That is why `POST`
// can pick out the login, which has no address part of its own here.
test.each([
  ['the program', '/remote/main/'],
  ['the list of servers', '/query.php'],
  ['the table of resources', '/remote/resources/index'],
  ['the first packages', '/remote/resources/'],
  ['the account', '/side/verify'],
  ['the state of the server', '/side/status'],
  ['the login itself', 'POST'],
])('the network goes while %s is asked for, and comes back: the player was told, and gets in', async (_, what) => {
  const game = opening();
  const http = game.platform.http.bind(game.platform);
  let since: number | undefined;
  let now = 0;
  game.platform.http = (request) => {
    // Only the first matching request starts the outage; repeated attempts do not prolong it.
    if (`${request.method} ${request.url}`.includes(what)) since ??= now;
    // While it lasts, all requests fail, not just the matching ones. If the first match comes at
    // 3, requests fail up to 22.5 and go through from 23 on.
    const isDead = since !== undefined && now < since + OUTAGE;
    return isDead ? Promise.resolve({ status: -1, body: new Uint8Array() }) : http(request);
  };
  let told = '';
  // Half a second per round and 90 in all, which leaves time to recover once the outage is over.
  for (; !isHome(game) && now < 90; now += 0.5) {
    await game.wait(0.5);
    // Read before pressing on, because that may close the message. The first text is kept.
    told ||= toldTo(game);
    await pressOn(game, 'anna');
  }
  // No restart is allowed: the game has to recover by itself from where it stood.
  expect([isHome(game), told !== '', game.platform.asked.restarts]).toEqual([true, true, 0]);
});
