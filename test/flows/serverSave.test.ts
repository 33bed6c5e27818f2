/*
 * Runs servers over a temporary folder and checks what their saves keep through kills, repeated
 * messages, unreadable files and a clock that moves. A restart is a second createServer on the
 * same folder: the MessageClient keeps its token and its built request, so that either can be
 * handed to the next server unchanged. Doing a request twice shows in the diamonds, because a
 * revive costs REVIVE_PRICE each time. The tests share the folder, made new before each one and
 * removed after it, and a clock that stands still.
 */
import {
  PB_CSRoleSystemSetReq,
  PB_MainFBOper,
  PB_SCBattleRevive,
  PB_SCKnapsackAllInfo,
  PB_SCRoleInfoAck,
} from '#proto';
import * as fs from 'node:fs';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import type { Session } from '../../server/host/Session';
import { type Disk, FolderStore } from '../../server/host/Store';
import { createServer } from '../../server/Server';
import { REVIVE_PRICE } from '../../server/settings';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { last, MessageClient } from '../../tools/play/MessageClient';
import { type Fault, FaultyDoor } from '../support/FaultyDoor';

/**
 * Months count from zero, so this is noon on 1 March 2027 in local time.
 */
const NOON = new Date(2027, 2, 1, 12).getTime();
const clock = (): number => NOON;
/** Takes its price each time it is asked for, so doing it twice would show. */
const revive = (): PB_MainFBOper => PB_MainFBOper.create({ operType: MainFBReqType.relive });

/**
 * Logs in again for each count and reads the bag out of the login's answers, so the number is what
 * the server holds. A bag without an entry for diamonds counts as 0.
 */
async function diamondsOf(player: MessageClient): Promise<number> {
  const { itemList } = last(await player.logIn(), PB_SCKnapsackAllInfo);
  return itemList.find(({ itemId }) => itemId === ItemId.Diamond)?.num ?? 0;
}

let folder = '';
beforeEach(() => void (folder = mkdtempSync(join(tmpdir(), 'garden-'))));
afterEach(() => {
  // Without the force option this throws when the folder is gone, so a test that removes it needs
  // a server to create it again.
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

/** A disk that stops for good at its n-th step; a write gets halfway. */
function dyingDisk(steps: number): { disk: Disk; isDead: () => boolean } {
  let left = steps;
  // Counts a step before it is done. With steps = 3 the first two calls leave 2 and 1, and the
  // third reaches 0 and throws. Later calls go below 0 and throw too, so a dead disk never comes
  // back.
  const live = (): void => {
    left -= 1;
    if (left <= 0) throw new Error('The server was killed');
  };
  // Only the four functions replaced here count as steps. The others come from fs as they are and
  // go on working after the disk has died.
  const disk: Disk = {
    ...fs,
    openSync: (path, flags, mode) => (live(), fs.openSync(path, flags, mode)),
    writeSync(file, bytes, from) {
      // One step left means that live() is about to throw, so half of the bytes go out first and a
      // torn file stays behind.
      if (left === 1) fs.writeSync(file, bytes.subarray(0, bytes.length / 2));
      live();
      return fs.writeSync(file, bytes, from);
    },
    fsyncSync: (file) => (live(), fs.fsyncSync(file)),
    renameSync: (from, to) => (live(), fs.renameSync(from, to)),
  };
  return { disk, isDead: () => left <= 0 };
}

test('killed at any moment, the server has done a request either wholly or not at all', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const start = await diamondsOf(new MessageClient(createServer({ data: folder, clock }).handle));
  let kills = 0;
  // The loop has no upper bound, because the number of disk steps in a request is not known here.
  // If a request takes five, the runs with 1 to 5 are killed at each step in turn, and the run
  // with 6 ends the loop.
  for (let steps = 1; ; steps++) {
    // Everything begins anew, so that each kill meets the same state.
    rmSync(folder, { recursive: true });
    const player = new MessageClient(createServer({ data: folder, clock }).handle);
    expect(await diamondsOf(player)).toBe(start);
    const { disk, isDead } = dyingDisk(steps);
    const request = player.request(revive());
    // This server knows the player only from the folder. Its handle has to settle even when the
    // disk dies under it, since a rejection would fail the test here.
    await createServer({ data: new FolderStore(folder, disk), clock }).handle(request);
    if (!isDead()) break;
    kills += 1;

    // Whether an answer got out or not, the client heard none, and asks the next server without a new login.
    player.door = createServer({ data: folder, clock }).handle;
    // The next server either finds the revive done and answers again, or does it now. The check of
    // the diamonds after it tells whether the price was taken exactly once.
    expect(last(player.read(await player.door(request)), PB_SCBattleRevive).reviveHp).toBeGreaterThan(0);
    expect(await diamondsOf(player)).toBe(start - REVIVE_PRICE);
  }
  // A loop that ended at once would have checked nothing, so a least number of kills is asked for.
  expect(kills).toBeGreaterThanOrEqual(4);
});

test.each<Fault>(['lostRequest', 'lostAnswer', 'double', 'cut', 'errorPage', 'strangePage'])(
  'a request that meets the fault "%s" and is sent again is granted once',
  async (fault) => {
    const faulty = new FaultyDoor(createServer({ clock }).handle);
    const player = new MessageClient(faulty.open);
    const start = await diamondsOf(player);
    const request = player.request(revive());
    // The fault is set only after the login, so that it strikes the revive. What comes back from
    // that first try is dropped, and only the answer to the second is read.
    faulty.next(fault);
    await faulty.open(request);
    last(player.read(await faulty.open(request)), PB_SCBattleRevive);
    expect(await diamondsOf(player)).toBe(start - REVIVE_PRICE);
    // The same message under a number of its own is a second request.
    await player.send(revive());
    expect(await diamondsOf(player)).toBe(start - 2 * REVIVE_PRICE);
  },
);

test('a login that arrives twice leaves the client with a session that works', async () => {
  const faulty = new FaultyDoor(createServer({ clock }).handle);
  const player = new MessageClient(faulty.open);
  const answers: Uint8Array[] = [];
  // Each POST goes to the server twice. The client gets the second answer, while the first is put
  // aside.
  player.door = async (request) => {
    if (request.method === 'POST') answers.push((await faulty.open(request)).body);
    return faulty.open(request);
  };
  await player.logIn();
  // The older login answer now reaches the client after the newer one. The revive that follows
  // must still be accepted, and it arrives twice as well, since the door is still the doubling
  // one.
  player.read({ status: 200, body: answers[0] ?? new Uint8Array() });
  last(await player.send(revive()), PB_SCBattleRevive);
});

test('nobody can speak for a player with what is saved, and an answer given again still carries the token', async () => {
  const player = new MessageClient(createServer({ data: folder, clock }).handle);
  await player.logIn();
  const request = player.request(PB_CSRoleSystemSetReq.create());
  const { token } = player;
  const first = player.read(await player.door(request));
  expect(player.token).toBe(token);
  const file = fs.readdirSync(folder).find((name) => name.startsWith('role-')) ?? '';
  const { session } = JSON.parse(fs.readFileSync(join(folder, file), 'utf8')) as { session: Session };
  expect(session.kept).toHaveLength(1);
  // Base64 would hide the token from a text search, so each answer is turned back into its bytes,
  // with one character for each byte.
  const saved = [session.key, ...session.kept.map(({ answer }) => Buffer.from(answer, 'base64').toString('latin1'))];
  expect(saved.filter((text) => text.includes(token))).toEqual([]);
  // A new server on the same folder can know this request only from the save, so an equal answer
  // shows that the kept one was given again.
  expect(player.read(await createServer({ data: folder, clock }).handle(request))).toEqual(first);
  expect(player.token).toBe(token);
});

test('a request stays in the save only as a digest, however long it is', async () => {
  const player = new MessageClient(createServer({ data: folder, clock }).handle);
  await player.logIn();
  const file = join(folder, fs.readdirSync(folder).find((name) => name.startsWith('role-')) ?? '');
  const before = fs.statSync(file).size;
  // Even at a few bytes an entry, 50,000 of them make a request of more than 100,000 bytes, while
  // the save may grow by less than 1000. That limit also covers what the role keeps of the
  // settings.
  const systemSetList = Array.from({ length: 50_000 }, () => ({ systemSetType: 1, systemSetParam: 1 }));
  const long = player.request(PB_CSRoleSystemSetReq.create({ systemSetList }));
  await player.door(long);
  expect(fs.statSync(file).size - before).toBeLessThan(1000);
});

test('no two players ever get the same number, also after the folder was deleted', async () => {
  let now = NOON;
  const ids: number[] = [];
  for (const [passed, accounts] of [
    [0, ['anna', 'bert']],
    // The clock was put back.
    [-3600_000, ['cleo']],
    [3600_000, ['dora']],
  ] as const) {
    // The steps add up: noon, eleven o'clock, then noon again. The third server therefore starts
    // at the very moment of the first and can't tell its players apart by time alone.
    now += passed;
    const { handle } = createServer({ data: folder, clock: () => now });
    for (const account of accounts) {
      const { roleinfo } = last(await new MessageClient(handle, account).logIn(), PB_SCRoleInfoAck);
      ids.push(roleinfo?.roleId ?? 0);
    }
  }
  // This server gets no folder, so it can't learn from the saves which numbers are taken.
  const anew = new MessageClient(createServer({ clock: () => now + 60_000 }).handle);
  ids.push(last(await anew.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId ?? 0);
  expect(new Set(ids).size).toBe(5);
  // The numbers have to fit into a signed integer of 32 bits.
  expect(Math.max(...ids)).toBeLessThan(2 ** 31);
});

test('a save that can not be read is left alone, and its role keeps its number', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  await diamondsOf(new MessageClient(createServer({ data: folder, clock }).handle));
  const file = join(folder, fs.readdirSync(folder).find((name) => name.startsWith('role-')) ?? '');
  fs.writeFileSync(file, '{"role":');
  // The same player logs in to a server that can't read the save. It must report that once, leave
  // the file as it is and start a second role beside it, hence two role files at the end.
  await diamondsOf(new MessageClient(createServer({ data: folder, clock }).handle));
  expect(error).toHaveBeenCalledOnce();
  expect(fs.readFileSync(file, 'utf8')).toBe('{"role":');
  expect(fs.readdirSync(folder).filter((name) => name.startsWith('role-'))).toHaveLength(2);
});

test('a save without a session is played on after a login', async () => {
  const player = new MessageClient(createServer({ data: folder, clock }).handle);
  const id = last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId;
  const file = join(folder, `role-${id}.json`);
  // Only the session is taken out and the role stays, so the login has to lead back to the same
  // number.
  fs.writeFileSync(file, JSON.stringify({ ...JSON.parse(fs.readFileSync(file, 'utf8')), session: null }));
  player.door = createServer({ data: folder, clock }).handle;
  expect(last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId).toBe(id);
});

test('a folder in the place of a save, and damaged answers to the questionnaire, stop nobody', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // The name is taken although no role can be read from it, so the new player must get a higher
  // number.
  fs.mkdirSync(join(folder, 'role-100001.json'));
  fs.writeFileSync(join(folder, 'survey.json'), '[{"at": 18');
  const player = new MessageClient(createServer({ data: folder, clock }).handle);
  expect(last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId).toBeGreaterThan(100001);
  for (const stars of [4, 5]) await player.ask('survey', { stars, words: 'Good!' });
  const kept = (name: string): string => fs.readFileSync(join(folder, `${name}.json`), 'utf8');
  // The list begins anew with both answers in the order they were sent, while the damaged text is
  // kept under another name.
  expect(JSON.parse(kept('survey'))).toMatchObject([{ stars: 4 }, { stars: 5 }]);
  expect(kept('damaged-survey')).toBe('[{"at": 18');
});
