/*
 * Starts a server, a game and an explorer that belong together and hands them back with the player
 * logged in. Requests go from the game through a FaultyDoor to the WatchedServer, and one seed
 * shapes the door, the language and the explorer.
 */
import type { Feature } from '../../server/role/Feature';
import { MemoryStorage } from '../../src/engine/platform/NodePlatform';
import { Time } from '../../src/engine/Time';
import type { Client } from '../support/client';
import { FaultyDoor } from '../support/FaultyDoor';
import { logIn } from '../support/logIn';
import { opening } from '../support/opening';
import { Explorer } from './Explorer';
import { WatchedServer } from './WatchedServer';

const AT = '2027-03-01 12:00';

export interface AtHome {
  game: Client;
  server: WatchedServer;
  door: FaultyDoor;
  explorer: Explorer;
  /** What the device remembers. */
  device: MemoryStorage;
}

/** The whole game, started as a page starts it, with a player on the home screen. Given on, `wear` spares what was touched. */
export async function atHome(
  account: string,
  seed: number,
  extra: readonly Feature[] = [],
  wear?: Map<string, number>,
): Promise<AtHome> {
  // The server needs a clock before the game exists. It gets a closure over this variable, so it
  // follows the later switch to the game's own time; given `clock` itself, it would stay at the
  // start.
  let clock = (): number => new Date(AT).getTime();
  const server = new WatchedServer(() => clock(), extra);
  const door = new FaultyDoor(server.handle, seed);
  const device = new MemoryStorage();
  // Seed 1 plays in English, seed 2 in Chinese.
  const launchData = { language: seed % 2 === 1 ? 'en' : 'zh_CN' };
  const game = opening({ at: AT, server: door.open, storage: device, launchData });
  clock = () => Time.I.wall;
  await logIn(game, account);
  const explorer = new Explorer(game, door, account, seed, wear);
  await explorer.look(2);
  await explorer.goHome();
  return { game, server, door, explorer, device };
}
