/*
 * Measures a server that holds thousands of accounts. `models` plays two accounts on a small
 * server in memory and takes their saves; `measure` writes copies of these into a temporary
 * folder, times a second server starting on it, and then times a login and each of `REQUESTS`. The
 * slowest answer is kept with its name, so that the printed row tells which request it was.
 */
import { type Message, PB_CSArenaReq, PB_CSRankReq, PB_CSTerritoryReq, PB_MainFBOper, PB_SCRoleInfoAck } from '#proto';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { range } from '../../config/row';
import type { Account } from '../../server/host/Accounts';
import { MemoryStore } from '../../server/host/Store';
import { createServer } from '../../server/Server';
import { ArenaReq } from '../../src/core/enums/Arena';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { TerritoryReqType } from '../../src/features/territory/TerritoryConfig';
import { last, MessageClient } from '../play/MessageClient';
import type { Measured } from './Measured';

const ROLES = 5000;
/** One in so many has played for months. */
const VETERANS = 10;
/**
 * The first of these is not counted, so three answers of each kind are.
 */
const TIMES = 4;

/**
 * Heroes 1 to 4 stand in the first four slots; 0 fills the rest.
 */
const team = range(0, 17).map((slot) => (slot < 4 ? slot + 1 : 0));
/**
 * A numeric enum's values include its names as strings, so only the numbers become requests.
 * `Main` is left out of them because the first entry asks for the stages' ranking in its own way.
 */
const REQUESTS: Readonly<Record<string, Message>> = {
  'the stages’ ranking': PB_MainFBOper.create({ operType: MainFBReqType.rank_info }),
  ...Object.fromEntries(
    Object.values(RANK_TYPE).flatMap((type) =>
      typeof type === 'number' && type !== RANK_TYPE.Main
        ? [[`ranking ${RANK_TYPE[type]}`, PB_CSRankReq.create({ type })]]
        : [],
    ),
  ),
  'an opponent in the arena': PB_CSArenaReq.create({ type: ArenaReq.Match }),
  'the territory': PB_CSTerritoryReq.create({ type: TerritoryReqType.info }),
};

/** The saves of a new player and of one of many months. */
async function models(): Promise<Account[]> {
  // The store is kept at hand so that the saves can be read back from it after the requests.
  const store = new MemoryStore();
  const { handle } = createServer({ data: store, gm: true, tutorial: false });
  const saves: Account[] = [];
  for (const account of ['anna', 'veteran']) {
    const player = new MessageClient(handle, account);
    const { roleinfo } = last(await player.logIn(), PB_SCRoleInfoAck);
    await player.send(PB_CSArenaReq.create({ type: ArenaReq.SetHero, param1: team, param2: team.map(() => 1) }));
    saves.push(JSON.parse(store.read(`role-${roleinfo?.roleId}`) ?? '') as Account);
  }
  return saves;
}

/** How a server with many accounts starts and answers. */
export async function measure(): Promise<Measured[]> {
  const [fresh, late] = await models();
  const data = mkdtempSync(join(tmpdir(), 'garden-'));
  try {
    for (let at = 0; at < ROLES; at++) {
      // Accounts 0, 10, 20 and so on get the late save: 500 of the 5000.
      const { role, session } = (at % VETERANS === 0 ? late : fresh) ?? {};
      // Id and account must differ in each copy, and the id must match the one in the file's name.
      const save = {
        role: { ...role, id: 100001 + at, account: `veteran${at}` },
        session: { ...session, key: '', former: [] },
      };
      writeFileSync(join(data, `role-${100001 + at}.json`), JSON.stringify(save));
    }
    const start = performance.now();
    const { handle } = createServer({ data, gm: true, tutorial: false });
    const started = performance.now() - start;

    // 50 is a multiple of `VETERANS`, so this player logs in to one of the late saves.
    const player = new MessageClient(handle, 'veteran50');
    let slowest = { took: 0, what: '' };
    const time = async (what: string, ask: () => Promise<unknown>): Promise<void> => {
      for (let i = 0; i < TIMES; i++) {
        const begin = performance.now();
        await ask();
        const took = performance.now() - begin;
        if (i > 0 && took > slowest.took) slowest = { took, what };
      }
    };
    await time('a login', () => player.logIn());
    for (const [what, message] of Object.entries(REQUESTS)) await time(what, () => player.send(message));
    return [
      { what: `the server's start with ${ROLES} roles`, value: started, budget: 5000, unit: 'ms' },
      { what: `its slowest answer from the second on: ${slowest.what}`, value: slowest.took, budget: 200, unit: 'ms' },
    ];
  } finally {
    // The folder goes away even when a request fails.
    rmSync(data, { recursive: true });
  }
}
