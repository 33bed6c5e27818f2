/*
 * Loads stored saves into the server and checks that they can still be played, also after parts
 * were removed, damaged or copied. Before each test a fixture lands in a temporary folder as the
 * save of role 100001, and afterwards the folder goes away. A test may change the file with edit,
 * then start builds a new server on the folder, so calling start again works like a restart that
 * reads what was saved. Errors on the console are watched throughout: some tests forbid them,
 * others expect them.
 */
import {
  PB_CSBattleRet,
  PB_CSGMCommand,
  PB_CSHeroReq,
  PB_CSRankReq,
  PB_CSTimeReq,
  PB_MainFBOper,
  PB_MainFBRankInfo,
  PB_SCBattleReport,
  PB_SCRankList,
  PB_SCRoleInfoAck,
  PB_SCRoleSystemSetInfo,
  PB_SCTimeAck,
} from '#proto';
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import type { Account } from '../../server/host/Accounts';
import type { Feature } from '../../server/role/Feature';
import { createServer } from '../../server/Server';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { RANK_PAGE, RANK_TYPE } from '../../src/core/enums/Rank';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { all, last, MessageClient } from '../../tools/play/MessageClient';

/** Saves as earlier versions of the server wrote them. Every later one must load and play them: add, never change. */
const SAVES = 'test/fixtures/saves';
const clock = (): number => new Date(2027, 2, 10, 12).getTime();

/**
 * Both are set anew before each test, and the helpers below read them when they are called, not
 * when they are defined.
 */
let folder = '';
let file = '';
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'garden-'));
  file = join(folder, 'role-100001.json');
  copyFileSync(join(SAVES, 'early.json'), file);
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  // Several tests silence console.error; without this the silence would carry over to the next
  // test.
  vi.restoreAllMocks();
});

const read = (): Account => JSON.parse(readFileSync(file, 'utf8')) as Account;
/**
 * The default account comes out of the save itself. It is read at the time of the call, so a test
 * that has made the file unreadable must pass a name.
 */
const start = (account = read().role.account): MessageClient =>
  new MessageClient(createServer({ data: folder, clock }).handle, account);
const levelOf = async (player: MessageClient): Promise<number> =>
  all(await player.logIn(), PB_SCRoleInfoAck)[0]?.mainFbLevel ?? 0;
/**
 * Claims a win after 99 rounds, more than the stages in this file's tests have.
 */
const won = (stage: number): PB_CSBattleRet =>
  PB_CSBattleRet.create({ battleResult: 1, battleRound: 99, battleParam: [stage] });

/** Changes the save at a path of keys; without a value, takes the last key out. */
function edit(path: string, value?: unknown): void {
  const account = read();
  const keys = path.split('.');
  const key = keys.pop() ?? '';
  // Walks down from role.parts. List positions work as keys too: 'heroes.list.0.geneId' reaches
  // the first hero and leaves geneId for the change. A holder on the way must exist, or
  // Reflect.get throws.
  const holder = keys.reduce<object>((object, one) => Reflect.get(object, one) as object, account.role.parts);
  if (value === undefined) Reflect.deleteProperty(holder, key);
  else Reflect.set(holder, key, value);
  writeFileSync(file, JSON.stringify(account));
}

/**
 * The common check for an old save: it must log in as its own role with its progress, have a full
 * list of settings, and earn something from a win. The spy is set before the server starts, so
 * that errors while loading count as well.
 */
async function expectPlayable(): Promise<void> {
  const error = vi.spyOn(console, 'error');
  const player = start();
  const told = await player.logIn();
  const { roleinfo, mainFbLevel } = told.find((one) => one instanceof PB_SCRoleInfoAck) ?? PB_SCRoleInfoAck.create();
  expect([roleinfo?.roleId, mainFbLevel > 2]).toEqual([100001, true]);
  expect(last(told, PB_SCRoleSystemSetInfo).systemSetList).toHaveLength(ROLE_SETTING_TYPE.Max + 1);
  // The answers to this request and the next do not matter. They make the server use the box flags
  // of a stage and the genes of a hero, which an old save may lack, and an error there would show
  // in the last expectation.
  await player.send(PB_MainFBOper.create({ operType: MainFBReqType.fetch_box, operParam: [1] }));
  await player.send(PB_CSHeroReq.create({ reqType: HeroReqType.HERO_GENE_REMOVE, paramList: [1, 0] }));
  expect(last(await player.send(won(mainFbLevel)), PB_SCBattleReport).rewardList).not.toEqual([]);
  expect(error).not.toHaveBeenCalled();
}

test.each(readdirSync(SAVES))('the save %s loads and plays', (name) => {
  copyFileSync(join(SAVES, name), file);
  return expectPlayable();
});

test('who has lost on the eighth of ten days still wins the stage, now that it has eight, for the first time', async () => {
  const stage = (level: number, round: number) => ({ level, round, rewardFlag: [false, false, false] });
  // Stages 1 to 4 are stored with round 9 and stage 5 with round 8, under the old length of ten.
  edit('mainline.list', [...[1, 2, 3, 4].map((level) => stage(level, 9)), stage(5, 8)]);
  const reached = async (): Promise<number[]> => {
    const { mainFbLevel, mainFbRound } = last(await start().logIn(), PB_SCRoleInfoAck);
    return [mainFbLevel, mainFbRound];
  };
  // The stored 8 would now look like a finished stage, so it is read as 7, one short of the end.
  // The win then still pays the diamonds, and the stage stands at 8.
  expect(await reached()).toEqual([5, 7]);
  const player = start();
  await player.logIn();
  const { rewardList } = last(await player.send(won(5)), PB_SCBattleReport);
  expect(rewardList.map(({ itemId }) => itemId)).toContain(ItemId.Diamond);
  expect(await reached()).toEqual([5, 8]);

  // Who had won it has still won it, and is not paid twice.
  edit('mainline.list', [...[1, 2, 3, 4].map((level) => stage(level, 9)), stage(5, 10)]);
  expect(await reached()).toEqual([5, 8]);
});

test.each([
  ['a shorter list of settings', 'settings.values', [0, 0, 1]],
  ['a hero without a field', 'heroes.list.0.geneId', undefined],
  ['a stage without a field', 'mainline.list.0.rewardFlag', undefined],
  ['a number in place of a list', 'heroes.lineUp', 4],
])('a save with %s grows what it lacks', (_what, path, value) => {
  // Each case changes one thing in an otherwise good save, before the server first sees it. The
  // short list of three settings, for example, must come back with ROLE_SETTING_TYPE.Max + 1
  // entries.
  edit(path, value);
  return expectPlayable();
});

test('a copy beside a save is nobody', async () => {
  // One copy has a file name that is no role's, the other a number that differs from the role
  // inside it. Both keep the old stage, so if either were taken for the role, the win below would
  // seem lost after the restart.
  copyFileSync(file, join(folder, 'role-100001 copy.json'));
  copyFileSync(file, join(folder, 'role-100002.json'));
  vi.spyOn(console, 'error').mockReturnValue();
  const player = start();
  const stage = await levelOf(player);
  await player.send(won(stage + 1));
  expect(await levelOf(start())).toBe(stage + 1);
});

test('a save that can not be read gives way to the one before it, and is kept', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const player = start();
  const stage = await levelOf(player);
  await player.send(won(stage + 1));
  // One more request after the win, so that the save before the current one can hold the new stage
  // too. The last login depends on that older save, because the current file is overwritten next.
  await player.send(PB_CSTimeReq.create());
  writeFileSync(file, '{"role":');
  // The account is named here because the default would try to parse the broken file.
  expect(await levelOf(start('anna'))).toBe(stage + 1);
  expect(error).toHaveBeenCalledWith(expect.stringContaining('the one before it is used'));
  expect(readFileSync(join(folder, 'damaged-role-100001.json'), 'utf8')).toBe('{"role":');
});

test("a broken role does not stop another player's rankings", async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  edit('mainline.list', []);
  edit('arena', null);
  // A new player without a save of their own; the rankings must still find them a place above 0
  // while the other role is broken.
  const other = start('bert');
  await other.logIn();
  expect(
    last(await other.send(PB_MainFBOper.create({ operType: MainFBReqType.rank_info })), PB_MainFBRankInfo).myRank,
  ).toBeGreaterThan(0);
  const arena = PB_CSRankReq.create({ type: RANK_TYPE.Arena });
  expect(last(await other.send(arena), PB_SCRankList).myRank).toBeGreaterThan(0);
});

test('a ranking shows what the others have done since it was last asked for', async () => {
  const other = start('bert');
  await other.logIn();
  const player = new MessageClient(other.door, read().role.account);
  // Turns the pages until the role is found or a page comes back short, which is the last one. The
  // result is undefined for a role that is not ranked.
  const stageSeen = async (): Promise<number | undefined> => {
    for (let from = 0; ; from += RANK_PAGE) {
      const ask = PB_MainFBOper.create({ operType: MainFBReqType.rank_info, operParam: [from] });
      const { rankList } = last(await other.send(ask), PB_MainFBRankInfo);
      const found = rankList.find(({ roleInfo }) => roleInfo?.roleId === 100001);
      if (found || rankList.length < RANK_PAGE) return found?.rankLevel;
    }
  };
  await player.logIn();
  // Asking once before the win matters: an answer that the server kept from this call would show
  // the old stage below.
  const before = await stageSeen();
  await player.send(won((before ?? 0) + 1));
  expect(await stageSeen()).toBe((before ?? 0) + 1);
});

test('who has fought a player whose saves are damaged gets the answer', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  edit('mainline.list', []);
  // A feature made for this test: its command changes role 100001 from within the request of
  // another player, then answers. The change meets the damaged save, and the error must be logged
  // with the number of that role while the answer still goes out.
  const fight: Feature = {
    commands: {
      fight({ world }, out) {
        world.change(100001, () => undefined);
        out.push(PB_SCTimeAck.create());
      },
    },
  };
  const { handle } = createServer({ data: folder, clock, gm: true, features: [fight] });
  const player = new MessageClient(handle, 'bert');
  await player.logIn();
  last(await player.send(PB_CSGMCommand.create({ type: new TextEncoder().encode('fight') })), PB_SCTimeAck);
  expect(error).toHaveBeenCalledWith(expect.stringContaining('100001'), expect.any(Error));
});
