/*
 * Checks how a client gets into the server and what it meets there: the messages of a first login,
 * accounts and their roles, sessions, names, and a flood of made-up requests. Each test gets a
 * fresh server through start. Where two players or two sessions must meet, a second client is
 * built on the first one's door, so that both talk to the same server.
 */
import {
  PB_CSLoginToAccount,
  PB_CSRoleWXInfoSetReq,
  PB_CSTimeReq,
  PB_SCActivityStatus,
  PB_SCDisconnectNotice,
  PB_SCHeroInfo,
  PB_SCKnapsackAllInfo,
  PB_SCLoginToAccount,
  PB_SCNoticeNum,
  PB_SCRoleInfoAck,
  PB_SCRoleSystemSetInfo,
} from '#proto';
import { expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import { createServer } from '../../server/Server';
import { Notice } from '../../src/core/enums/Notice';
import { idOf, MsgId } from '../../src/core/net/MsgId';
import { Random } from '../../src/engine/Random';
import { all, last, MessageClient, refusal } from '../../tools/play/MessageClient';

/**
 * Noon in the local time zone. The clock never moves from it, which lets the creation time of a
 * role be compared exactly.
 */
const NOON = new Date(2027, 2, 1, 12).getTime();
const start = (): MessageClient => new MessageClient(createServer({ clock: () => NOON }).handle);
const utf8 = (text: string): Uint8Array => new TextEncoder().encode(text);

test('the first login makes a role and says everything about it, in an order that the client can follow', async () => {
  const player = start();
  const messages = await player.logIn();

  // Turns each message into its protocol number by way of its class, so that the order can be
  // checked as plain numbers.
  const ids = messages.map((one) => idOf(one.constructor as typeof PB_SCLoginToAccount));
  expect(ids.slice(0, 3)).toEqual([7000, 9000, 1400]);
  expect(ids.at(-1)).toBe(1461);
  const bag = ids.indexOf(1505);
  // A missing message would have index -1, and then the next line would pass wherever 2021 stood.
  // This line rules that out.
  expect(bag).toBeGreaterThan(0);
  expect(ids.indexOf(2021)).toBeGreaterThan(bag);
  expect(last(messages, PB_SCLoginToAccount).result).toBe(0);

  const role = last(messages, PB_SCRoleInfoAck);
  expect(role.sendReason).toBe(0);
  expect(role.fightList).toEqual([1, 2, 3, 4]);
  // The clock counts milliseconds, the role's creation time seconds.
  expect(role.createTime).toBe(NOON / 1000);
  expect(last(messages, PB_SCHeroInfo).heroList.map((hero) => hero.heroId)).toEqual([1, 2, 3, 4]);
  const energy = last(messages, PB_SCKnapsackAllInfo).itemList.find((item) => item.itemId === ItemId.Energy);
  expect(energy?.num).toBeGreaterThanOrEqual(20);
  // The types must run from 2049 to 2077 without a gap and in this order.
  expect(all(messages, PB_SCActivityStatus).map((one) => one.activityType)).toEqual(
    Array.from({ length: 29 }, (_, i) => 2049 + i),
  );
  const settings = last(messages, PB_SCRoleSystemSetInfo).systemSetList;
  expect(settings.map((one) => one.systemSetType)).toEqual(Array.from({ length: 61 }, (_, i) => i));
});

test('an account has one role on each game server, and only a verified account gets in', async () => {
  const player = start();
  const id = last(await player.logIn(1), PB_SCRoleInfoAck).roleinfo?.roleId;
  const other = last(await player.logIn(2), PB_SCRoleInfoAck).roleinfo?.roleId;
  expect(last(await player.logIn(1), PB_SCRoleInfoAck).roleinfo?.roleId).toBe(id);
  expect(other).not.toBe(id);
  // Game server 3 is turned away with -4 and must leave no role behind: the list below names just
  // 1 and 2.
  expect(last(await player.logIn(3), PB_SCLoginToAccount).result).toBe(-4);

  const roles = (await player.ask<{ role_data: object }>('verify', { userId: 'anna' })).role_data;
  expect(Object.keys(roles)).toEqual(['1', '2']);

  // Sent directly instead of through logIn, for an account name that this server has not verified
  // before.
  const stranger = PB_CSLoginToAccount.create({ loginStr: 'mallory', server: 1 });
  expect(last(await player.send(stranger), PB_SCLoginToAccount).result).toBe(-11);
});

test('a session ends when the player logs in elsewhere, and an unknown one never counts', async () => {
  const first = start();
  await first.logIn();
  await first.send(PB_CSTimeReq.create());
  // The same account on the same door takes over the session. The first client hears of it with
  // its next request, as reason 1; a token that the server does not know gives reason 4 instead.
  await new MessageClient(first.door).logIn();
  expect(last(await first.send(PB_CSTimeReq.create()), PB_SCDisconnectNotice).reason).toBe(1);
  first.token = 'made up';
  expect(last(await first.send(PB_CSTimeReq.create()), PB_SCDisconnectNotice).reason).toBe(4);
});

test('names are unique, hold no markup, and only the first change is free', async () => {
  const anna = start();
  const bert = new MessageClient(anna.door, 'bert');
  await anna.logIn();
  await bert.logIn();
  const rename = (player: MessageClient, name: string) =>
    player.send(PB_CSRoleWXInfoSetReq.create({ name: utf8(name) }));
  expect(last(await rename(anna, 'Rose'), PB_SCRoleInfoAck).setNameCount).toBe(1);
  // This differs from the taken name in nothing but the case of a letter, so case does not make a
  // name unique.
  expect(last(await rename(bert, 'rose'), PB_SCNoticeNum).noticeNum).toBe(206);
  // Among these are square brackets, a name of 11 letters, one with a space and one with a control
  // character.
  for (const name of ['', '[b]Bert', 'elevenchars', 'a b', 'Admin', '\u0000'])
    expect(await rename(bert, name)).toEqual(refusal(Notice.BadName));
});

/** Numbers that a client may make up: ids that exist, numbers next to a limit, and both ends of what fits. */
const NUMBERS = [0, 1, 2, 3, 4, 5, 7, 99, 290, 1000, ItemId.Gold, ItemId.GreenKey, 2 ** 31 - 1, -1, -(2 ** 31)];

test('whatever a client sends, the server gives a sane answer', async () => {
  const errors = vi.spyOn(console, 'error');
  const player = start();
  await player.logIn();
  const random = new Random(7);
  const pick = <T>(from: readonly T[]): T => from[random.whole(0, from.length - 1)] as T;
  const requests = [...MsgId.msgMap.values()].filter(({ name }) => /CS|Oper$|Req$|Fetch$/.test(name));
  for (let i = 0; i < 5000; i++) {
    const type = pick(requests);
    const message = type.create();
    const fields = message as unknown as Record<string, unknown>;
    // Plain number fields are found through the names on the prototype, since a new message need
    // not hold them itself. Lists are looked up on the message below, and those with "param" in
    // their name get three numbers.
    for (const name of Object.getOwnPropertyNames(type.prototype)) {
      if (typeof fields[name] === 'number') fields[name] = pick(NUMBERS);
    }
    for (const [name, list] of Object.entries(fields)) {
      if (Array.isArray(list) && /param/i.test(name)) list.push(pick(NUMBERS), pick(NUMBERS), pick(NUMBERS));
    }
    const request = player.request(message);
    // About three requests in ten are damaged, and in those about one byte in ten is drawn anew,
    // so a body of 40 bytes has some four of them replaced. The server may call such a request bad
    // with 400, but must neither fail nor log an error.
    const isDamaged = random.next() < 0.3;
    const noisy = (byte: number): number => (isDamaged && random.next() < 0.1 ? random.whole(0, 255) : byte);
    const { status } = await player.door({ ...request, body: (request.body ?? new Uint8Array()).map(noisy) });
    expect([200, 400]).toContain(status);
  }
  expect(errors).not.toHaveBeenCalled();
  const items = last(await player.logIn(), PB_SCKnapsackAllInfo).itemList;
  // Written as a negation so that NaN is caught too: it fails both comparisons and would slip past
  // a test for num < 0 or num >= 1e9.
  expect(items.filter(({ num }) => !(num >= 0 && num < 1e9))).toEqual([]);
});
