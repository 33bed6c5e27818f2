import { onTestFinished } from 'vitest';
import { createServer, type ServerOptions } from '../../server/Server';
import type { Door } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { startGame } from '../../src/startGame';
import { Client, type ClientOptions } from './client';

export interface OpeningOptions extends ClientOptions {
  /** Given on to a second client, the server remembers the first. */
  data?: ServerOptions['data'];
  /** What stands between the client and the server, such as a bad network. */
  between?: (server: Door) => Door;
}

/** A client whose player has just opened the page: it starts as the real one does, up to the login screen. */
export function opening({ data, between = (door) => door, ...options }: OpeningOptions = {}): Client {
  const chance = new Random(1);
  const server = createServer({ clock: () => Time.I.wall, chance: () => chance.next(), ...(data && { data }) });
  const game = new Client({
    at: '2027-03-01 12:00',
    server: between(server.handle),
    launchData: { language: 'zh_CN' },
    ...options,
  });
  onTestFinished(() => {
    if (game.errors.length > 0) throw game.errors[0];
  });
  void startGame(() => Promise.resolve());
  return game;
}
