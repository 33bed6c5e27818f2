/*
 * Restarts one player's server in different time zones over the same save, and checks that moving
 * neither resets a running period nor ends a pass. Each part of the save that has a day is marked
 * with a trace of use; after a restart, the parts that have lost their trace are the ones that
 * began anew. What a real new day resets at home serves as the measure for a move that crosses
 * into another day. The last test checks the daily rotation over more than a year.
 */
import { PB_SCRaPassCheckInfo, PB_SCRoleInfoAck } from '#proto';
import { isDeepStrictEqual } from 'node:util';
import { afterEach, expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import { range } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import type { Account } from '../../server/host/Accounts';
import { uidOf } from '../../server/host/side/verify';
import { MemoryStore } from '../../server/host/Store';
import { ofTheDay } from '../../server/role/periods';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { registerMessages } from '../../src/core/net/messageIds';
import { last, MessageClient } from '../../tools/play/MessageClient';

type Part = Record<string, unknown>;

// Otherwise the time zone of one test would still hold in the next.
afterEach(() => vi.unstubAllEnvs());

/** One player's server, to be started again and again in any time zone. */
function garden() {
  registerMessages();
  const data = new MemoryStore();
  // Its door leads nowhere until startIn puts a server behind it. The client itself stays, so each
  // server meets the same account.
  const player = new MessageClient(async () => ({ status: 404, body: new Uint8Array() }), VETERAN);
  const nameOfSave = (): string => data.names().find((name) => name.startsWith('role-')) ?? '';
  const saved = (): Account => JSON.parse(data.read(nameOfSave()) ?? '') as Account;
  return {
    player,
    saved,
    save: (account: Account) => data.write(nameOfSave(), JSON.stringify(account)),
    async startIn(zone: string, at: number) {
      // Set before the import, because the modules are loaded afresh and take the zone in as they
      // start.
      vi.stubEnv('TZ', zone);
      // The server knows the midnights of its calendar from its start.
      vi.resetModules();
      const { createServer } = await import('../../server/Server');
      // The clock stands still at the given moment and chance is fixed, so that two starts differ
      // only in zone and time.
      player.door = createServer({ data, clock: () => at, gm: true, tutorial: false, chance: () => 0.5 }).handle;
      return player.logIn();
    },
  };
}

/** Something that the player may have done: a count that has grown, a first claim, a first purchase. */
function trace(part: Part): [string, unknown] | undefined {
  // A count of 3 becomes 4, [false, false] becomes [1, false], an empty object becomes { 1: 1 }
  // and an empty list [1]. Other values give undefined and are passed over.
  const traces = Object.entries(part).map(([key, value]): [string, unknown] => {
    const [first, ...others] = Array.isArray(value) ? (value as unknown[]) : [];
    if (typeof value === 'number') return [key, value + 1];
    if (first === false || first === 0) return [key, [1, ...others]];
    return [key, { '{}': { 1: 1 }, '[]': [1] }[JSON.stringify(value)]];
  });
  // The day is never used as a trace, since changing it would move the start of the period itself.
  return traces.find(([key, value]) => key !== 'day' && value !== undefined);
}

const bagOf = ({ role }: Account) => role.parts['bag'] as { counts: Record<number, number> };

const DAY = 24 * 3600_000;

test.each([
  { home: 'UTC', away: 'Europe/Berlin', at: '2027-03-10T12:00Z' },
  { home: 'Europe/Berlin', away: 'America/New_York', at: '2027-03-10T12:00Z' },
  // Midnights are 13 hours apart, and those at which a month begins 23.
  { home: 'UTC', away: 'Pacific/Auckland', at: '2027-03-10T05:00Z', isOtherDay: true },
  { home: 'Pacific/Auckland', away: 'Pacific/Honolulu', at: '2027-03-10T12:00Z' },
  // Summer time has begun or ended the day before.
  { home: 'UTC', away: 'Europe/London', at: '2027-03-29T12:00Z' },
  { home: 'Europe/Berlin', away: 'UTC', at: '2027-11-01T12:00Z' },
])('no pass and no period begins anew by a move from $home to $away', async ({ home, away, at, isOtherDay }) => {
  const now = Date.parse(at);
  const { player, startIn, saved, save } = garden();
  // The account begins a day early, so at the second start it has already been through a change of
  // day at home.
  const roleId = last(await startIn(home, now - DAY), PB_SCRoleInfoAck).roleinfo?.roleId;
  await startIn(home, now);
  const order = `1_${roleId}_dev_${uidOf(VETERAN)}_99_1.0_${ACTIVITY_TYPE.PassCheck}-1-0`;
  expect(await player.ask('pay', { money: 30, app_order_id: order })).toEqual({ ret: 0 });

  // Every part of the save that begins anew with a day, a week or a period has its start as its day.
  const before = saved();
  const traces = Object.entries(before.role.parts as Record<string, Part>).flatMap(([name, part]) => {
    // The assignment writes the trace into the save held in `before`, and the same value is kept
    // for the later comparison. Parts without a day or without a usable entry drop out.
    const [key, value] = ('day' in part && name !== 'partsGift' && trace(part)) || [];
    return key ? [{ name, key, value: (part[key] = value) }] : [];
  });
  // Without this the test could pass with hardly a trace to lose.
  expect(traces.length).toBeGreaterThan(40);
  // Week points lie in the bag and not in a part with a day, so they are followed separately.
  bagOf(before).counts[ItemId.WeekPoint] = 30;
  save(before);
  // Names the parts whose traced value is no longer what was written.
  const lost = (): string[] => {
    const parts = saved().role.parts as Record<string, Part>;
    return traces.flatMap(({ name, key, value }) => (isDeepStrictEqual(parts[name]?.[key], value) ? [] : [name]));
  };

  await startIn(home, now + DAY);
  // Inside this test the name means the list of parts that a new day at home resets, not the
  // imported function. The two checks below make sure that it holds daily parts and spares longer
  // periods.
  const ofTheDay = lost();
  expect(ofTheDay).toContain('energyBuys');
  expect(ofTheDay).not.toContain('battlePass');
  // The start a day later has changed the save, so the marked one is put back before the moves.
  save(before);
  // The save is not restored between the moves. Where the first one enters another day, the daily
  // parts are lost once, and going back and forth must not cost more.
  for (const zone of [away, home, away]) {
    expect(last(await startIn(zone, now), PB_SCRaPassCheckInfo).isActive).toBe(1);
    expect(lost()).toEqual(isOtherDay ? ofTheDay : []);
    expect(bagOf(saved()).counts[ItemId.WeekPoint]).toBe(30);
  }
  // Fifty days outlast each of the periods, which proves that all the traces can be lost.
  await startIn(away, now + 50 * DAY);
  expect(lost()).toEqual(traces.map(({ name }) => name));
});

test.each(['Europe/London', 'America/New_York', 'Pacific/Auckland'])(
  'in %s each day of the year has the next one in turn',
  (zone) => {
    vi.stubEnv('TZ', zone);
    // Day 0 is the last day of the year before, and days beyond 31 run on into the later months,
    // so both changes of the clock are passed.
    const turns = range(0, 400).map(
      (day) => ofTheDay({ today: new Date(2027, 0, day).getTime() / 1000 }, [0, 1, 2]) ?? 0,
    );
    // After 0 comes 1, after 1 comes 2, and after 2 again 0. Day 0 has no day before it and is
    // left out.
    expect(turns.filter((turn, day) => day > 0 && turn !== ((turns[day - 1] ?? 0) + 1) % 3)).toEqual([]);
  },
);
