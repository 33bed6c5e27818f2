import { PB_CSTimeReq } from '#proto';
import { allCounts } from '../../server/role/counts';
import { heroes } from '../../server/role/heroes';
import { profile } from '../../server/role/profile';
import { BagData } from '../../src/core/model/BagData';
import { HeroData } from '../../src/core/model/HeroData';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import type { Fault } from '../support/FaultyDoor';
import type { AtHome } from './atHome';
import { type Spot, spotsOf } from './spots';

/** Seconds in which every late answer arrives. */
const LATE = 3.2;
/** Seconds until a tap has sent what it sends. */
export const SLOW = 2.5;

/** After one good answer, the client must show what the server has. */
export async function compare(home: AtHome): Promise<void> {
  const { game, door } = home;
  const { chance } = door;
  door.chance = 0;
  if (NetManager.Inst().node.isUnderWay(PB_CSTimeReq)) await game.wait(LATE);
  NetManager.Inst().SendProtoBuf(PB_CSTimeReq.create());
  // The answer comes at once. If any time passed, a purchase that was held up might reach the server after it.
  await new Promise((done) => setImmediate(done));
  if (NetManager.Inst().hasSession()) findDifferences(home);
  await game.wait(0.05);
  door.chance = chance;
}

function findDifferences({ server: { role }, explorer }: AtHome): void {
  const pairs: [what: string, client: number, server: unknown][] = [
    ['the level', RoleData.Inst().InfoRoleLevel, profile(role).level],
    ...allCounts(role).map(({ itemId, num }): (typeof pairs)[number] => [
      `item ${itemId}`,
      BagData.Inst().GetItemNum(itemId ?? 0),
      num,
    ]),
    ...heroes(role).list.map(({ heroId, heroLevel }): (typeof pairs)[number] => [
      `hero ${heroId}`,
      HeroData.Inst().GetHeroLevel(heroId),
      heroLevel,
    ]),
  ];
  for (const [what, shown, held] of pairs) if (shown !== held) explorer.fault(`${what} differs from the server's`);
}

/** Touches a spot while its requests meet a fault; answers whether it has sent any. */
async function touchWith({ game, door, explorer }: AtHome, spot: Spot, fault?: Fault): Promise<boolean> {
  const sent = door.log.length;
  Object.assign(door, { chance: fault ? 1 : 0, kinds: fault ? [fault] : [] });
  await explorer.press(spot);
  // Some buttons move first, and a window asks when it is open.
  for (let waited = 0; door.log.length === sent && waited < SLOW; waited += 0.1) await game.wait(0.1);
  door.chance = 0;
  return door.log.length > sent;
}

const isStillThere = ({ game }: AtHome, { key, x, y }: Spot): boolean =>
  spotsOf(game.views).some((one) => one.key === key && one.x === x && one.y === y);

/**
 * The way home may pass other things for sale: only what is being tried counts, if it is sent again meanwhile. The spot
 * itself is avoided: its answer may have come, and another tap would be another purchase.
 */
async function goHome({ server, door, explorer }: AtHome, spot: Spot): Promise<void> {
  const before = server.payments.length;
  const tried = door.log.at(-1)?.request.body ?? new Uint8Array();
  await explorer.goHome(spot);
  const again = server.payments.splice(before).filter(({ body }) => body && Buffer.from(body).equals(tried));
  server.payments.push(...again);
}

/** What an impatient player does on a bad network; each answers whether the spot sends. */
const TRIALS = {
  async doubleTap(home, spot) {
    if (!(await touchWith(home, spot, 'late'))) return false;
    for (let more = 0; more < 2 && isStillThere(home, spot); more++) await touchWith(home, spot, 'late');
    await home.game.wait(LATE);
    return true;
  },
  async lostAnswer(home, spot) {
    if (!(await touchWith(home, spot, 'lostAnswer'))) return false;
    const sent = home.door.log.length;
    await home.game.wait(2);
    // An answer that came through meanwhile has shown the player what happened: another tap is another request.
    if (home.door.log.length === sent && isStillThere(home, spot)) await touchWith(home, spot);
    return true;
  },
  async lostRequest(home, spot) {
    if (!(await touchWith(home, spot, 'lostRequest'))) return false;
    await goHome(home, spot);
    NetManager.Inst().reSend();
    await home.game.wait(0.2);
    return true;
  },
  async lateAnswer(home, spot) {
    if (!(await touchWith(home, spot, 'late'))) return false;
    await goHome(home, spot);
    await home.game.wait(LATE);
    return true;
  },
} satisfies Record<string, (home: AtHome, spot: Spot) => Promise<boolean>>;

export type Trial = keyof typeof TRIALS;
export const ALL_TRIALS = Object.keys(TRIALS) as Trial[];

/** Puts a spot through a trial, and answers whether it has sent anything. */
export async function tryTap(home: AtHome, spot: Spot, trial: Trial): Promise<boolean> {
  const { server, explorer } = home;
  const before = server.payments.length;
  if (!(await TRIALS[trial](home, spot))) return false;
  if (server.payments.length - before > 1) explorer.fault(`${spot.key} pays twice: ${trial}`);
  await compare(home);
  return true;
}

/** From now on the explorer puts each spot that sends through the trials, one at each touch. */
export function tryEachTap(home: AtHome): void {
  const { explorer } = home;
  const passed = new Map<string, number>();
  explorer.touch = async (spot) => {
    const done = passed.get(spot.key) ?? 0;
    const trial = ALL_TRIALS[done % ALL_TRIALS.length];
    if (!trial || !(await tryTap(home, spot, trial))) return;
    passed.set(spot.key, done + 1);
    if (done + 1 < ALL_TRIALS.length) explorer.again(spot.key);
  };
}
