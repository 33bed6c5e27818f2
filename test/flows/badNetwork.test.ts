/*
 * Plays a login and two rewarded adverts through a door that spoils traffic, with forty seeds for
 * each of two kinds of player, and checks that two grants count as two. The client under test
 * reaches the server through FaultyDoor, while a second client calls the server's handle directly
 * and reads the final count. Requests are repeated until the client's own state shows them
 * granted, so the loop has to move both game time and the event loop.
 */
import {
  type Message,
  PB_CSAdvertisementFetch,
  PB_CSLoginToAccount,
  PB_SCAdvertisementInfo,
  PB_SCRoleInfoAck,
} from '#proto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createServer } from '../../server/Server';
import { AdType } from '../../src/core/enums/Role';
import { BaseCtrl, on } from '../../src/core/net/BaseCtrl';
import { NetManager } from '../../src/core/net/NetManager';
import { NodePlatform } from '../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../src/engine/platform/Platform';
import { Time } from '../../src/engine/Time';
import { newWorld } from '../../src/engine/World';
import { last, MessageClient } from '../../tools/play/MessageClient';
import { FaultyDoor } from '../support/FaultyDoor';

const NOON = new Date(2027, 2, 1, 12).getTime();

/** Watches adverts that the server rewards again at once, so that one too many would count. */
class Watcher extends BaseCtrl {
  seen = 0;

  override MsgCfg() {
    return [
      on(PB_SCRoleInfoAck, ({ token }) => NetManager.Inst().TakeToken(token)),
      on(PB_SCAdvertisementInfo, (info) => {
        // The count is overwritten, not added up, so an answer that comes twice leaves it the
        // same.
        this.seen = seenIn(info);
      }),
    ];
  }
}

const seenIn = ({ adList }: PB_SCAdvertisementInfo): number =>
  adList.find(({ seq }) => seq === AdType.battle_speed)?.todayCount ?? 0;

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => vi.restoreAllMocks());

/** Sends a request until it is granted: presses "retry" as a patient player would, or the button itself once more. */
async function insist(request: () => Message, isDone: () => boolean, isPatient = true): Promise<void> {
  NetManager.Inst().SendProtoBuf(request());
  for (let tries = 0; !isDone(); tries++) {
    // Rounds 0 to 100 may fail; the next check throws instead of looping for ever.
    if (tries > 100) throw new Error('The request never came through');
    Time.I.run(1);
    // Game time moves by hand, but promises settle in the real event loop, so a few turns pass
    // before the next try.
    for (let turn = 0; turn < 3; turn++) await new Promise((done) => setImmediate(done));
    // An impatient player sends a new request, which could earn one more reward, so the goal is
    // checked once more first.
    if (isPatient) NetManager.Inst().reSend();
    else if (!isDone()) NetManager.Inst().SendProtoBuf(request());
  }
}

test.each([
  ['retries', true],
  ['taps again', false],
])('however bad the network, each request is granted, and only once, when the player %s', async (_, isPatient) => {
  for (let seed = 1; seed <= 40; seed++) {
    newWorld();
    const server = createServer({ clock: () => NOON });
    const other = new MessageClient(server.handle);
    await other.ask('verify', { userId: 'anna' });
    const door = new FaultyDoor(server.handle, seed);
    setPlatform(new NodePlatform({ server: door.open }));
    NetManager.Inst().Init();
    const watcher = Watcher.Inst();
    watcher.OnInit();
    NetManager.Inst().ConnectServer('ws://game.test', 8080, () => undefined);

    door.chance = 0.6;
    // Who taps while an answer is still under way does ask for more.
    if (!isPatient) door.kinds = ['lostRequest', 'lostAnswer', 'double', 'errorPage', 'strangePage'];
    const login = () => PB_CSLoginToAccount.create({ loginStr: 'anna', pname: 'anna', server: 1 });
    await insist(login, () => NetManager.Inst().hasSession());
    for (const count of [1, 2]) {
      const request = () => PB_CSAdvertisementFetch.create({ seq: AdType.battle_speed });
      // With >= a surplus reward ends the loop too, and the server's count below then shows it as
      // more than 2.
      await insist(request, () => watcher.seen >= count, isPatient);
    }
    expect(seenIn(last(await other.logIn(), PB_SCAdvertisementInfo)), `seed ${seed}`).toBe(2);
  }
});
