/*
 * Runs the client's network layer against a simulated server whose answers can be lost, damaged or
 * delayed. A request goes from the Game controller through NetManager to the door, which applies
 * the next fault and asks the current answer function for a body; the frames that come back reach
 * Game's handlers. Till and Game each keep a count of coins, and comparing them shows whether a
 * request was granted twice or an answer was missed. The shared variables are set anew before each
 * test, and game time passes through wait.
 */
import {
  type Message,
  type MessageClass,
  PB_CSBattleRet,
  PB_CSHeroReq,
  PB_CSKnapsackReq,
  PB_CSLoginToAccount,
  PB_CSTimeReq,
  PB_SCBattleReport,
  PB_SCDisconnectNotice,
  PB_SCKnapsackSingleInfo,
  PB_SCLoginToAccount,
  PB_SCRoleInfoAck,
  PB_SCTimeAck,
} from '#proto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { describeAnswers } from '../../../src/core/net/answers';
import { BaseCtrl, on } from '../../../src/core/net/BaseCtrl';
import { HEADER } from '../../../src/core/net/frame';
import { registerMessages } from '../../../src/core/net/messageIds';
import { classOf, idOf } from '../../../src/core/net/MsgId';
import { NetManager } from '../../../src/core/net/NetManager';
import { ProtocolHelper } from '../../../src/core/net/ProtocolHelper';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { type HttpRequest, setPlatform } from '../../../src/engine/platform/Platform';
import { Random } from '../../../src/engine/Random';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';
import { FaultyDoor } from '../../support/FaultyDoor';

registerMessages();
const helper = new ProtocolHelper();
const bytesOf = (...messages: Message[]): Uint8Array =>
  Buffer.concat(messages.map((message) => helper.handlePackageData(message)));

/** Sells one coin for each request, and repeats the answer to a request that it has answered before. */
class Till {
  coins = 0;
  private readonly answers = new Map<string, Uint8Array>();

  answer(request: HttpRequest): Uint8Array {
    // The token and the request number together name a request. Number 1 sent twice gets the same
    // bytes both times and sells one coin; number 2 sells the next.
    const name = `${request.headers?.[HEADER.token]} ${request.headers?.[HEADER.request]}`;
    const found = this.answers.get(name);
    if (found) return found;
    this.coins += 1;
    const answer = bytesOf(PB_SCKnapsackSingleInfo.create({ item: { itemId: 40000, num: this.coins } }));
    this.answers.set(name, answer);
    return answer;
  }
}

class Game extends BaseCtrl {
  readonly heard: string[] = [];
  coins = 0;

  override MsgCfg() {
    return [
      on(PB_SCLoginToAccount, () => this.heard.push('login')),
      on(PB_SCTimeAck, ({ serverTime }) => this.heard.push(`time ${serverTime}`)),
      on(PB_SCKnapsackSingleInfo, this.onCoins),
      on(PB_SCRoleInfoAck, ({ token }) => NetManager.Inst().TakeToken(token)),
      on(PB_SCBattleReport, () => this.heard.push('report')),
      on(PB_SCDisconnectNotice, () => {
        NetManager.sessionId = '';
      }),
    ];
  }

  private onCoins({ item }: PB_SCKnapsackSingleInfo): void {
    // The message carries the total and not an increase, so hearing a repeated answer leaves the
    // count right.
    this.coins = item?.num ?? 0;
  }
}

/**
 * The door reads this variable at each request, so a test can change the server's behaviour
 * halfway.
 */
let answer: (request: HttpRequest) => Uint8Array;
/** The server counts its answers, as ours does. */
let counts: boolean;
let door: FaultyDoor;
let game: Game;
let till: Till;
let events: string[];

/** From now on, requests that are lost may go out again: the client has heard a counted answer. */
async function startCounting(): Promise<void> {
  counts = true;
  // The empty body bypasses the till, so the coins stay at 0. What matters is the header that
  // comes with it. The log is emptied afterwards, so that a test sees its own requests alone.
  const body = answer;
  answer = () => new Uint8Array();
  await send(PB_CSTimeReq.create());
  answer = body;
  door.log.length = 0;
}

/** Lets the answers arrive that are on their way. */
const settle = async (): Promise<void> => {
  // Several turns of the event loop let a chain of promises finish, including a request that is
  // sent because an answer came.
  for (let i = 0; i < 3; i++) await new Promise((done) => setImmediate(done));
};
const wait = async (seconds: number): Promise<void> => {
  // Moves the game's clock, not the real one, so a test of 100 seconds takes no such time.
  Time.I.run(seconds);
  await settle();
};
const send = async (message: Message): Promise<void> => {
  game.SendToServer(message);
  await settle();
};
/**
 * The names in the order of sending. Lost requests are in the log too, which is how the tests
 * count repeated attempts.
 */
const sent = (): string[] => door.log.map(({ request }) => classOf(message(request)).name.replace('PB_CS', ''));
const message = ({ body = new Uint8Array() }: HttpRequest): Message => {
  const types: readonly MessageClass[] = [
    PB_CSBattleRet,
    PB_CSHeroReq,
    PB_CSKnapsackReq,
    PB_CSLoginToAccount,
    PB_CSTimeReq,
  ];
  // The last frame of the body decides; an id that is not in the list leaves nothing and ends in
  // the error below.
  let found: Message | undefined;
  helper.readPackages(body, (id, reader, length) => {
    const type = types.find((one) => idOf(one) === id);
    found = type && helper.getPackageData(reader, type, length);
  });
  if (!found) throw new Error('no request');
  return found;
};

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  // Comes before the calls of Inst() below, so that the manager and the controller belong to this
  // test's world.
  newWorld();
  till = new Till();
  answer = (request) => till.answer(request);
  counts = false;
  const serials = new Map<string, number>();
  door = new FaultyDoor((request) => {
    const [body, number = ''] = [answer(request), request.headers?.[HEADER.request]];
    // A request keeps the serial of its first arrival: numbers 5, 6, 5 get serials 1, 2, 1. The
    // client can thus tell a repeated answer from a new one.
    const serial = serials.get(number) ?? serials.size + 1;
    serials.set(number, serial);
    const answers = describeAnswers([{ serial, request: Number(number), frames: body }]);
    // The header is left out until startCounting, which makes this a server that gives no promise
    // about repeated requests.
    return Promise.resolve({ status: 200, body, ...(counts && { headers: { [HEADER.answers]: answers } }) });
  });
  setPlatform(new NodePlatform({ server: door.open }));
  NetManager.Inst().Init();
  game = Game.Inst();
  game.OnInit();
  NetManager.Inst().ConnectServer('ws://game.test', 8000, () => undefined);
  // Tests begin with a session, since without one every request but the login would wait.
  NetManager.sessionId = 'session';
  events = [];
  for (const name of ['NET_HTTP_TIMEOUT', 'NET_HTTP_RESUCCESS'] as const) {
    EventCtrl.Inst().on(CommonEvent[name], () => events.push(name));
  }
});
afterEach(() => vi.restoreAllMocks());

test('requests wait for the session; only the login goes out without one', async () => {
  NetManager.sessionId = '';
  const asked = [
    PB_CSHeroReq.create({ reqType: 1, paramList: [5] }),
    PB_CSHeroReq.create({ reqType: 2 }),
    PB_CSHeroReq.create({ reqType: 1, paramList: [6] }),
  ];
  for (const one of asked) await send(one);
  expect(sent()).toEqual([]);
  answer = () =>
    bytesOf(
      PB_SCLoginToAccount.create(),
      PB_SCRoleInfoAck.create({ token: new TextEncoder().encode('t1') }),
      PB_SCTimeAck.create({ serverTime: 5 }),
      // Nobody handles this one.
      PB_CSTimeReq.create(),
      // Partial, and without a token: the session stays.
      PB_SCRoleInfoAck.create({ sendReason: 1 }),
    );
  await send(PB_CSLoginToAccount.create());
  // The requests that waited get this same answer and add more lines, so only the first two are
  // compared.
  expect(game.heard.slice(0, 2)).toEqual(['login', 'time 5']);
  expect(door.log.map(({ request }) => request.headers?.[HEADER.token])).toEqual(['', 't1', 't1']);
  // Of two with one operation, the newer.
  expect(door.log.slice(1).map(({ request }) => message(request))).toEqual(asked.slice(1));
});

// The scheme ws becomes http and wss becomes https, and a port is added when there is one. Debug
// mode appends a msg parameter, 1500 for this request.
test.each([
  ['ws://game.test', 8000, 'http://game.test:8000'],
  ['ws://game.test', undefined, 'http://game.test'],
  ['wss://game.test', 443, 'https://game.test:443'],
])('%s and port %s are reached at %s', async (host, port, url) => {
  NetManager.Inst().ConnectServer(host, port, () => undefined);
  await send(PB_CSKnapsackReq.create());
  NetManager.Inst().isDebug = true;
  NetManager.Inst().ConnectServer(host, port, () => undefined);
  await send(PB_CSKnapsackReq.create());
  expect(door.log.map(({ request }) => request.url)).toEqual([url, `${url}/?msg=1500`]);
});

test.each([
  // What the client knows after the fault, and after the player has pressed "retry".
  { fault: 'lostRequest', first: 0, retried: 1 },
  { fault: 'lostAnswer', first: 0, retried: 1 },
  { fault: 'errorPage', first: 0, retried: 1 },
  { fault: 'double', first: 1, retried: 1 },
  { fault: 'cut', first: 0, retried: 1 },
  { fault: 'strangePage', first: 0, retried: 1 },
] as const)('$fault: nothing is granted twice', async ({ fault, first, retried }) => {
  // With lostAnswer the till has sold its coin while the game still shows 0. The retry keeps its
  // request number, so the till repeats the stored answer and both stand at 1.
  door.next(fault);
  await send(PB_CSKnapsackReq.create());
  expect(game.coins).toBe(first);
  NetManager.Inst().reSend();
  await settle();
  expect(game.coins).toBe(retried);
  expect(till.coins).toBeLessThanOrEqual(1);
  // A new request has a new number, so it is a real second purchase, and the two counts must agree
  // again.
  await send(PB_CSKnapsackReq.create());
  expect(game.coins).toBe(till.coins);
});

test('a late answer counts, and its request is not sent again meanwhile', async () => {
  door.next('late');
  await send(PB_CSKnapsackReq.create());
  // The request is still under way here, so the retry finds nothing to send and the log stays at
  // one entry.
  NetManager.Inst().reSend();
  await wait(4);
  expect([game.coins, sent().length]).toEqual([1, 1]);
});

test('answers may overtake each other', async () => {
  door.next('disordered');
  await send(PB_CSKnapsackReq.create());
  // The first request was answered by the till before this change, so each request has its own
  // kind of answer.
  answer = () => bytesOf(PB_SCTimeAck.create({ serverTime: 1 }));
  await send(PB_CSTimeReq.create());
  expect([game.heard, game.coins]).toEqual([['time 1'], 1]);
});

test('the network dialog comes after three failures in a row, also while others go on failing', async () => {
  Object.assign(door, { chance: 1, kinds: ['lostRequest', 'errorPage'] });
  for (let i = 0; i < 3; i++) await send(PB_CSKnapsackReq.create());
  // Failures come at seconds 0 and 4, and the dialog is there by second 6. If the later failures
  // started the delay again, it would still be missing then.
  await wait(4);
  for (let i = 0; i < 3; i++) await send(PB_CSKnapsackReq.create());
  expect(events).toEqual([]);
  await wait(2);
  expect(events).toEqual(['NET_HTTP_TIMEOUT']);
  door.chance = 0;
  NetManager.Inst().reSend();
  await settle();
  await send(PB_CSKnapsackReq.create());
  expect(events).toEqual(['NET_HTTP_TIMEOUT', 'NET_HTTP_RESUCCESS']);
});

test('a request that was lost goes out again by itself, after 3, 10 and 30 seconds, and is granted once', async () => {
  await startCounting();
  Object.assign(door, { chance: 1, kinds: ['lostRequest', 'lostAnswer'] });
  await send(PB_CSKnapsackReq.create());
  const times: number[] = [];
  for (let second = 1; second <= 100; second++) {
    await wait(1);
    // The first sending is not counted, hence the minus 1. The loop would record a second twice if
    // two attempts fell into it.
    while (times.length < sent().length - 1) times.push(second);
  }
  // The delays add up: 3, then 3 + 10 = 13, then 13 + 30 = 43. Nothing more goes out up to second
  // 100.
  expect(times).toEqual([3, 13, 43]);
  // They count like any others.
  expect(events).toEqual(['NET_HTTP_TIMEOUT']);

  // The player's retry meets the first of these faults, and the attempts that follow by themselves
  // get past both. The till stays at 1 because the number is the same throughout.
  door.next('lostRequest', 'lostAnswer');
  door.chance = 0;
  NetManager.Inst().reSend();
  await settle();
  for (let second = 0; second < 60; second++) await wait(1);
  expect([game.coins, till.coins]).toEqual([1, 1]);
});

test('a server that may grant a request twice is not asked again', async () => {
  // Without startCounting the client has heard no counted answer, so a repeat might be granted
  // again. The request is left to the player, and 60 seconds bring no second attempt.
  door.next('lostAnswer');
  await send(PB_CSKnapsackReq.create());
  for (let second = 0; second < 60; second++) await wait(1);
  expect(sent()).toEqual(['KnapsackReq']);
});

test.each([
  ['one that was given up', 'Knapsack', () => NetManager.Inst().cleanReSend(PB_CSKnapsackReq)],
  ['one of an earlier session', 'Knapsack', () => (NetManager.sessionId = '')],
])('%s does not go out again', async (_what, expected, happens) => {
  await startCounting();
  door.next('lostRequest');
  await send(PB_CSKnapsackReq.create({ reqType: 1 }));
  // Happens before the first automatic attempt, which would be due after 3 seconds.
  happens();
  for (let second = 0; second < 60; second++) await wait(1);
  expect(sent().join(' ').replaceAll('Req', '')).toBe(expected);
});

test('a request that was lost goes out before the next one of its kind', async () => {
  await startCounting();
  door.next('lostRequest');
  // No time passes between the two, so the second sending of 1 is caused by the request that
  // follows and not by the delay. The till then sells in the order 1, 2.
  for (const reqType of [1, 2]) await send(PB_CSKnapsackReq.create({ reqType }));
  const asked = door.log.map(({ request }) => Reflect.get(message(request), 'reqType') as number);
  expect([asked, till.coins]).toEqual([[1, 1, 2], 2]);

  // Sent at once, both are lost, and both come through.
  door.next('lostRequest', 'lostRequest');
  await Promise.all([3, 4].map((reqType) => send(PB_CSKnapsackReq.create({ reqType }))));
  await wait(4);
  expect(till.coins).toBe(4);
});

test('a fault of the server is no lost request: only the player sends it again, and no dialog comes of it', async () => {
  await startCounting();
  // The second fault meets the player's retry. Unlike a lost request, this one does not go out
  // ahead of the next of its kind, so the log reads 1, 1, 2 and not 1, 1, 1, 2.
  door.next('serverFault', 'serverFault');
  await send(PB_CSKnapsackReq.create({ reqType: 1 }));
  for (let second = 0; second < 60; second++) await wait(1);
  NetManager.Inst().reSend();
  for (let second = 0; second < 60; second++) await wait(1);
  await send(PB_CSKnapsackReq.create({ reqType: 2 }));
  const asked = door.log.map(({ request }) => Reflect.get(message(request), 'reqType') as number);
  expect([asked, events]).toEqual([[1, 1, 2], []]);
});

test('nobody hears of the loss of a request that another one has replaced', async () => {
  await startCounting();
  const missed = vi.fn();
  // Both requests have reqType 1 and so are one operation, in which hero 6 replaces hero 5. They
  // share the callback, so a call for either would fail the test.
  const ask = (hero: number): Promise<void> =>
    send(Object.assign(game.GetProtocol(PB_CSHeroReq, { func: missed }), { reqType: 1, paramList: [hero] }));
  door.next('heldUp');
  await ask(5);
  await ask(6);
  await wait(11);
  expect(missed).not.toHaveBeenCalled();
});

test('a request whose sender answers its loss does not go out again', async () => {
  await startCounting();
  const missed = vi.fn();
  door.next('lostRequest');
  // The callback takes the place of the automatic attempts: it hears of the loss once, and the
  // sender decides what to do.
  await send(game.GetProtocol(PB_CSBattleRet, { care: PB_SCBattleReport, func: missed }));
  for (let second = 0; second < 60; second++) await wait(1);
  expect([sent(), missed.mock.calls.length]).toEqual([['BattleRet'], 1]);
});

test('a good answer in time saves the player from the dialog', async () => {
  // The fourth request gets through before the delay of the dialog is over. It also ends the row
  // of failures, so the two losses further down start from zero.
  door.next('lostRequest', 'lostRequest', 'lostRequest');
  for (let i = 0; i < 4; i++) await send(PB_CSKnapsackReq.create());
  await wait(10);
  // Two more are not three in a row.
  door.next('lostRequest', 'lostRequest');
  for (let i = 0; i < 2; i++) await send(PB_CSKnapsackReq.create());
  await wait(10);
  expect(events).toEqual([]);
});

test.each([undefined, 'cut', 'lostAnswer', 'errorPage', 'strangePage'] as const)(
  'a request learns that its reply is missing (%s)',
  async (fault) => {
    const missed: Message[] = [];
    const request = game.GetProtocol(PB_CSBattleRet, { care: PB_SCBattleReport, func: (one) => missed.push(one) });
    // Without a fault the till's answer arrives whole but holds no battle report. With a fault the
    // report is in the answer but does not get through. Either way the expected reply is missing.
    if (fault) answer = () => bytesOf(PB_SCBattleReport.create({ battleResult: 1 }));
    door.next(fault);
    await send(request);
    expect(missed).toEqual([request]);
    expect(game.heard).toEqual([]);

    answer = () => bytesOf(PB_SCBattleReport.create({ battleResult: 1 }));
    // Sending the same message object again keeps its request number.
    await send(request);
    expect([missed.length, game.heard]).toEqual([1, ['report']]);
    // The same request, so the server may repeat its answer.
    const numbers = door.log.map((one) => one.request.headers?.[HEADER.request]);
    expect(numbers[0]).toBe(numbers[1]);
  },
);

test('without anyone to tell, a missing reply brings the dialog and the request waits', async () => {
  // The till's answer lacks the report that care asks for. Here one failure is enough and the
  // dialog comes at once, with no wait.
  await send(game.GetProtocol(PB_CSBattleRet, { care: PB_SCBattleReport }));
  await send(PB_CSKnapsackReq.create());
  expect(events).toEqual(['NET_HTTP_TIMEOUT']);
  // Given a class, it drops the waiting requests of that class alone, so the battle request still
  // goes out at the retry.
  NetManager.Inst().cleanReSend(PB_CSKnapsackReq);
  NetManager.Inst().reSend();
  await settle();
  expect(sent()).toEqual(['BattleRet', 'KnapsackReq', 'BattleRet']);
  NetManager.Inst().cleanReSend(PB_CSBattleRet);
  NetManager.Inst().reSend();
  await settle();
  expect(sent().length).toBe(3);
});

test('what an earlier session asked for reaches nobody', async () => {
  door.next('late', 'late');
  await send(PB_CSKnapsackReq.create());
  answer = () => new Uint8Array();
  const missed = vi.fn();
  await send(game.GetProtocol(PB_CSHeroReq, { func: missed }));
  // The session changes while both answers are under way. Neither the coins nor the callback may
  // reach the new session.
  NetManager.sessionId = '';
  NetManager.Inst().cleanReSend();
  NetManager.sessionId = 'another';
  await wait(5);
  expect(game.coins).toBe(0);
  expect(missed).not.toHaveBeenCalled();

  // The handler of the first frame empties the session, so the coins that follow in the same
  // answer are no longer delivered.
  answer = () =>
    bytesOf(PB_SCDisconnectNotice.create({ reason: 1 }), PB_SCKnapsackSingleInfo.create({ item: { num: 9 } }));
  await send(PB_CSHeroReq.create());
  expect(game.coins).toBe(0);
});

test('10,000 random and damaged answers', async () => {
  const random = new Random(3);
  const good = bytesOf(
    PB_SCTimeAck.create({ serverTime: 77, openDays: 3 }),
    PB_SCKnapsackSingleInfo.create({ item: { itemId: 1, num: 77 } }),
    PB_SCRoleInfoAck.create({ roleinfo: { roleId: 1, name: new Uint8Array(9) }, fightList: [1, 2, 3, 4] }),
  );
  let longest = 0;
  const { node } = NetManager.Inst();
  // The spy still calls the real method and records the reader and the length of each frame. The
  // check below takes off 8 bytes, which are the length and the id at the head of a frame.
  const read = vi.spyOn(ProtocolHelper.prototype, 'getPackageData');
  for (let i = 0; i < 10_000; i++) {
    // Each fourth answer is pure noise of up to 60 bytes; the others are the good answer with 1 to
    // 3 bytes overwritten. Noise gets no hits, so the line below does not index into an empty
    // array. Every third answer is cut as well.
    const bytes =
      i % 4 === 0 ? Uint8Array.from({ length: random.whole(0, 60) }, () => random.whole(0, 255)) : good.slice();
    for (let hits = i % 4; hits > 0; hits--) bytes[random.whole(0, bytes.length - 1)] = random.whole(0, 255);
    const damaged = bytes.subarray(0, i % 3 === 0 ? random.whole(0, bytes.length) : bytes.length);
    longest = Math.max(longest, node.receive(damaged).size);
  }
  // The good answer has three frames, so damage must not bring more different ids than that, and
  // at least one answer still brought three.
  expect(longest).toBe(3);
  // Whatever reached a handler was one whole frame of the answer.
  expect(read.mock.calls.every(([{ len }, , length = 0]) => length <= len - 8)).toBe(true);
  // A damaged id may turn into that of another message, so login and report are allowed. A time
  // must still be plain digits, which rules out undefined or a minus sign.
  expect(game.heard.every((line) => /^time \d+$/.test(line) || line === 'login' || line === 'report')).toBe(true);
});

// The bytes 40, 35 are 40 + 35 * 256 = 9000, the id of the time message. A length counts the 4
// bytes of the id, so 1 to 3 cannot hold one, and 5 promises a body byte that does not come. In 8,
// 255 a number begins that has no end.
test.each([
  ['a length of 1 to 3', [3, 0, 0, 0, 1, 2, 3, 4, 0, 0, 0, 0]],
  ['a length beyond the end', [5, 0, 0, 0, 40, 35, 0, 0]],
  ['a huge length', [255, 255, 255, 255, 40, 35, 0, 0, 8, 1]],
  ['half a head', [4, 0, 0, 0, 40]],
  ['a body that is no message', [6, 0, 0, 0, 40, 35, 0, 0, 8, 255]],
  ['a length of 0, which ends the answer', [0, 0, 0, 0, 40, 35, 0, 0]],
])('%s reaches no handler, and what came before does', (_name, tail) => {
  const before = bytesOf(PB_SCTimeAck.create({ serverTime: 1 }));
  // The tails with a whole id carry 9000 as well, so the set alone could not show a second
  // delivery; the single line in heard does.
  const ids = NetManager.Inst().node.receive(Uint8Array.from([...before, ...tail]));
  expect([game.heard, ids]).toEqual([['time 1'], new Set([9000])]);
});
