/*
 * Asks the server for what lies beside the game's messages: the server list, the addresses it
 * names, and the gift codes. The player goes through the same MessageClient for both kinds, so a
 * code that was redeemed by address can be followed to the mail that arrives with the next
 * message.
 */
import { PB_CSTimeReq, PB_SCMailListAck, PB_SCRoleInfoAck } from '#proto';
import { expect, test } from 'vitest';
import { createServer } from '../../server/Server';
import { GIFT_CODES, GIFT_KEY } from '../../server/settings';
import { MD5 } from '../../src/core/util/MD5';
import { all, last, MessageClient } from '../../tools/play/MessageClient';

interface ServerList {
  server_info: { server_list: { id: number; ip: string; port: number }[]; last_server: number };
  param_list: Record<string, unknown> & { switch_list: Record<string, number> };
}

const start = (gm = false): MessageClient =>
  new MessageClient(createServer({ clock: () => Date.UTC(2027, 2, 1), gm }).handle);
const roleOf = async (player: MessageClient): Promise<number> =>
  last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId ?? 0;

test('the server list leads to every other address, under the one that the client used', async () => {
  const player = start();
  const { server_info, param_list } = await player.ask<ServerList>('servers', { plat: 'dev' });
  expect(server_info.server_list[0]).toMatchObject({ id: 1, ip: 'ws://127.0.0.1', port: 8080 });
  const addresses = Object.entries(param_list).filter(([name]) => name.endsWith('_url') && name !== 'update_url');
  // Keeps the loop from passing because the filter found next to nothing.
  expect(addresses.length).toBeGreaterThan(8);
  for (const [, url] of addresses) {
    // Each address is used just as the list gives it, with only a query added.
    expect((await player.door({ method: 'GET', url: `${String(url)}?spid=dev` })).status).toBe(200);
  }
  // A path that climbs out of its directory must not lead to a save.
  expect((await player.door({ method: 'GET', url: 'http://127.0.0.1:8080/side/../role-100001' })).status).toBe(404);
});

test('a gift code is given once to each player who is named truly', async () => {
  const player = start();
  const role = await roleOf(player);
  const code = GIFT_CODES[0].code;
  // The signature is made after the changes in keys are applied, so a changed field is still
  // signed correctly. The refusal of "bert" is therefore about the name that doesn't belong to the
  // role, and only the call with another key tests the signature itself.
  const redeem = async (keys: Record<string, string | number>, key = GIFT_KEY): Promise<number> => {
    const all = { spid: 'dev', server: 1, user: 'anna', role, level: 1, card: code, time: 5, ...keys };
    const { spid, server, user, level, card, time } = all;
    const sign = MD5.encode([spid, server, user, all.role, level, card, time].join('') + key);
    return (await player.ask<{ ret: number }>('gift', { ...all, vip: 0, sign })).ret;
  };
  expect(await redeem({ card: 'NOSUCH' })).toBe(1);
  expect(await redeem({}, 'wrong key')).toBe(7);
  expect(await redeem({ user: 'bert' })).toBe(7);
  expect(await redeem({ card: GIFT_CODES[1].code })).toBe(6);
  // The refusals before this must not have used up the code. Afterwards it counts as spent in
  // small letters too.
  expect(await redeem({})).toBe(0);
  expect(await redeem({ card: code.toLowerCase() })).toBe(2);
  // The mail waits for the next request, and comes once.
  const items = last(await player.send(PB_CSTimeReq.create()), PB_SCMailListAck).mailBriefData.flatMap(
    (mail) => mail.itemData,
  );
  expect(items.map(({ itemId, num }) => [itemId, num])).toEqual(
    GIFT_CODES[0].items.map((one) => [one.item_id, one.num]),
  );
  expect(all(await player.send(PB_CSTimeReq.create()), PB_SCMailListAck)).toEqual([]);
});
