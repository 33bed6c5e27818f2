/*
 * Runs the game under a host that takes over login, adverts, payments and event reports, and
 * checks what passes between the two. `throughHost` is the shared path: the client asks the agent
 * to log in, the test answers through the agent's adapter, and the player enters only after a
 * further message. From there a test calls `ChannelAgent` or `HostHooks` and compares what the
 * fake agent or a wrapped `http` has recorded. The last test needs no login and calls
 * `NativeAgent` directly.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Cfg } from '../../src/core/config/Cfg';
import { AdType } from '../../src/core/enums/Role';
import { ChannelAgent } from '../../src/core/host/ChannelAgent';
import { HostHooks } from '../../src/core/host/HostHooks';
import { NativeAgent } from '../../src/core/host/NativeAgent';
import { LoginData } from '../../src/core/login/LoginData';
import { RoleData } from '../../src/core/model/RoleData';
import type { HttpRequest } from '../../src/engine/platform/Platform';
import { GetLiuHaiScreenSize } from '../../src/ui/view/screenSize';
import { Client } from '../support/client';
import { FakeAgent, fakeMiniGame } from '../support/hosts';
import { isHome } from '../support/logIn';
import { opening, type OpeningOptions } from '../support/opening';

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => vi.restoreAllMocks());

/** A player of a host that logs in itself, on the home screen. */
async function throughHost(agent = new FakeAgent(), options: OpeningOptions = {}) {
  // Each wait is for something the client does, and the adapter answers only after it: first the
  // account, then `EnterGame`. The later options are spread last, so a test can add a mini-game
  // host or the `gm` flag.
  const game = opening({ agent, ...options });
  await game.until(() => agent.asked.includes('login'), 'the host is asked to log in');
  expect([game.see('GpWhite').visible, game.see('ButtonLogin').visible]).toEqual([false, false]);
  agent.adapter?.OnLogin({ uid: 'hosted', token: 'secret', account: 'anna@host' });
  await game.until(() => agent.asked.includes('showEnterGame'), 'the account is verified');
  agent.adapter?.Message('EnterGame');
  await game.until(() => isHome(game), 'the player is in');
  return { game, agent };
}

test('a host logs its player in, and takes the player into the game', async () => {
  const { agent } = await throughHost();
  // The game's account is the `uid` that the host gave, not the host's own `account` field.
  expect(LoginData.Inst().rspUserInfo?.account).toBe('hosted');
  expect(agent.adapter?.GetUserInfo()).toMatchObject({ server_id: 1, role_id: RoleData.Inst().InfoRoleId, level: 1 });
  // `arrayContaining` asks only that these types occur, so further events and another order do not
  // fail the test.
  expect(agent.events.map(({ type }) => type)).toEqual(
    expect.arrayContaining(['beginQuery', 'endQuery', 'beginLogin', 'endLogin', 'beginCreateRole', 'beginGame']),
  );
});

test('an advert is watched in the host and rewarded by the server, once it has been seen to its end', async () => {
  const { game, agent } = await throughHost();
  const row = RoleData.Inst().CfgAdTypeSeq(AdType.battle_speed);
  if (!row) throw new Error('The advert has no row');
  const seen = (): number => RoleData.Inst().GetTodayAdCount(AdType.battle_speed);
  ChannelAgent.Inst().advert(row);
  // The host gets the fields of the configured row with `adEnter_type` added to them.
  expect(agent.adverts).toEqual([{ ...row, adEnter_type: '3x_speed' }]);
  expect(Cfg.CfgAdData?.ad_type).toContainEqual(row);
  // The two messages differ only in their last part: with 0 the count stays at 0, with 1 it goes
  // up to 1. The half second in between gives a wrong reward time to arrive before the count is
  // read.
  agent.adapter?.Message('wx_advert-e', 'x-x-0-0-0');
  await game.wait(0.5);
  expect(seen()).toBe(0);
  agent.adapter?.Message('wx_advert-e', 'x-x-0-0-1');
  await game.until(() => seen() === 1, 'the reward has come');
  // With the hook answering true, the same call leads to a reward without the host. That is why
  // the count reaches 2 while the list of adverts still has one entry.
  HostHooks.Inst().IsAdFree = () => true;
  await game.wait(60);
  ChannelAgent.Inst().advert(row);
  await game.until(() => seen() === 2, 'the second reward has come');
  expect(agent.adverts).toHaveLength(1);
});

test('buttons of adverts that appear together are reported together, each place once', async () => {
  const { game, agent } = await throughHost();
  // The home screen has an advert's button of its own.
  await game.wait(0.2);
  // Setting the length empties the agent's own array, so later events are still found through
  // `agent.events`.
  agent.events.length = 0;
  const host = ChannelAgent.Inst();
  host.reportAdvert(AdType.energy_buy);
  host.reportAdvert(AdType.shop_gold, 2);
  host.reportAdvert(AdType.shop_gold, 2);
  host.reportAdvert(AdType.energy_buy);
  // Nothing is reported during the calls themselves. The four calls come out as three events
  // within the next 0.2 seconds, and their order is compared too.
  expect(agent.events).toEqual([]);
  await game.wait(0.2);
  const shown = (v: string) => ({ type: 'adEntranceShow', param: [{ k: 'AdEntrance', v }] });
  expect(agent.events).toEqual([shown('Free_coins'), shown('Physical_purchase'), shown('Physical_purchase')]);
});

test('a payment that the host does not take is made for the tester, and the server is asked for its result', async () => {
  const agent = new FakeAgent();
  const { game } = await throughHost(agent, { gm: true });
  const asked: HttpRequest[] = [];
  // `bind` keeps the platform as `this` when the original function is called from the wrapper. The
  // wrapper passes each request on, so the game still gets its answers.
  const http = game.platform.http.bind(game.platform);
  game.platform.http = (request) => {
    if (request.url.includes('/pay')) asked.push(request);
    return http(request);
  };
  let polls = 0;
  HostHooks.Inst().CheckMai = () => (polls += 1);
  // The `&` in the order id must arrive as `%26`, or it would end the parameter early. The amount
  // is sent as a tenth: 65 becomes `money=6.5`.
  const order = { orderId: '1_2_a&b', currencyAmount: 65 };
  ChannelAgent.Inst().Mai(order);
  await game.wait(0.1);
  expect([asked.length, polls]).toEqual([0, 0]);
  // The same order is used twice, so this flag alone decides between the host and the request to
  // the server.
  agent.takesPayments = false;
  ChannelAgent.Inst().Mai(order);
  await game.wait(0.1);
  expect(asked.map(({ url }) => url.split('?')[1])).toEqual(['money=6.5&app_order_id=1_2_a%26b&Provider=devTest']);
  expect(polls).toBe(1);
});

test('a notch takes its part of the screen in a mini-game host', async () => {
  const { game: miniGame } = fakeMiniGame();
  const game = opening({ miniGame });
  // Of the notch's 50 points 32 remain after the free 18, and they count twice: 1600 - 64 gives a
  // height of 1536.
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  // On this system, 18 of the notch's 50 points are free.
  expect(GetLiuHaiScreenSize()).toEqual({ width: 800, height: 1600 - 2 * 32 });
  expect(ChannelAgent.Inst().system).toBe('iOS 17');
});

test('the game hears of the club when the player comes back from it, once for each return', async () => {
  const { game: miniGame, callbacks } = fakeMiniGame();
  const { game } = await throughHost(new FakeAgent(), { miniGame });
  const told: string[] = [];
  const http = game.platform.http.bind(game.platform);
  // The wrapper goes in after the login, so `told` holds only what the returns cause.
  game.platform.http = (request) => {
    if (request.url.includes('encryptedData')) told.push(request.url.split('?')[1] ?? '');
    return http(request);
  };
  // Two `show` calls one second apart must give a single request. The five seconds after the
  // second leave time for a surplus one to appear in `told`.
  callbacks.show();
  await game.wait(1);
  callbacks.show();
  await game.wait(5);
  const role = RoleData.Inst().InfoRoleId;
  expect(told).toEqual([
    `server_id=1&role_id=${role}&plat_id=dev&type=1&token=secret&encryptedData=a%2Bb&iv=c&signature=d`,
  ]);
});

test('native methods are called by the names of their system', () => {
  const calls: unknown[][] = [];
  const native = (...args: unknown[]): unknown => calls.push(args);
  const methods = {
    apple: { className: 'Agent', methods: { pay: ['payWith'] } },
    other: { className: 'org/game/Activity', methods: { pay: ['pay', '(I)V'] } },
  } as const;
  for (const os of ['iOS', 'Android']) {
    // The client is created only for its effect on the surroundings that `NativeAgent` then works
    // in, so the object itself is dropped.
    void new Client({ os, native });
    NativeAgent.use(new FakeAgent(), methods);
    // The entry without a signature passes `undefined` in its place, so the arguments keep their
    // positions. The unknown name is in neither table and adds no call: four calls leave two
    // records.
    NativeAgent._callNativeMethod('pay', 7);
    NativeAgent._callNativeMethod('unknown', 7);
  }
  expect(calls).toEqual([
    ['Agent', 'payWith', undefined, 7],
    ['org/game/Activity', 'pay', '(I)V', 7],
  ]);
});
