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

/** After one good answer, the client must show what the server has. */
export async function compare({ game, server, door, explorer }: AtHome): Promise<void> {
  const { chance } = door;
  door.chance = 0;
  if (NetManager.Inst().node.isUnderWay(PB_CSTimeReq)) await game.wait(LATE);
  NetManager.Inst().SendProtoBuf(PB_CSTimeReq.create());
  await game.wait(0.05);
  door.chance = chance;
  if (!NetManager.Inst().hasSession()) return;
  const { role } = server;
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
async function touchWith({ game, door }: AtHome, spot: Spot, fault?: Fault): Promise<boolean> {
  const sent = door.log.length;
  Object.assign(door, { chance: fault ? 1 : 0, kinds: fault ? [fault] : [] });
  await game.tapAt(spot.x, spot.y);
  door.chance = 0;
  return door.log.length > sent;
}

const isStillThere = ({ game }: AtHome, { key, x, y }: Spot): boolean =>
  spotsOf(game.views).some((one) => one.key === key && one.x === x && one.y === y);

/** What an impatient player does on a bad network; each answers whether the spot sends. */
const TRIALS: readonly ((home: AtHome, spot: Spot) => Promise<boolean>)[] = [
  async function thriceWithLateAnswers(home, spot) {
    if (!(await touchWith(home, spot, 'late'))) return false;
    for (let more = 0; more < 2 && isStillThere(home, spot); more++) await touchWith(home, spot, 'late');
    await home.game.wait(LATE);
    return true;
  },
  async function againAfterALostAnswer(home, spot) {
    if (!(await touchWith(home, spot, 'lostAnswer'))) return false;
    const sent = home.door.log.length;
    await home.game.wait(2);
    // An answer that came through meanwhile has shown the player what happened: another tap is another wish.
    if (home.door.log.length === sent && isStillThere(home, spot)) await touchWith(home, spot);
    return true;
  },
  async function retryAtHomeAfterALostRequest(home, spot) {
    if (!(await touchWith(home, spot, 'lostRequest'))) return false;
    const before = home.server.payments;
    await home.explorer.goHome();
    // The way home may pass other things for sale.
    home.server.payments = before;
    NetManager.Inst().reSend();
    await home.game.wait(0.2);
    return true;
  },
];

/** From now on the explorer puts each spot that sends through the trials, one at each touch. */
export function tryEachTap(home: AtHome): void {
  const { server, explorer } = home;
  const passed = new Map<string, number>();
  explorer.touch = async (spot) => {
    const done = passed.get(spot.key) ?? 0;
    const trial = TRIALS[done % TRIALS.length];
    const before = server.payments;
    if (!trial || !(await trial(home, spot))) return;
    if (server.payments - before > 1) explorer.fault(`${spot.key} pays twice: ${trial.name}`);
    await compare(home);
    passed.set(spot.key, done + 1);
    if (done + 1 < TRIALS.length) explorer.again(spot.key);
  };
}
