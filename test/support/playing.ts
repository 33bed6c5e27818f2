import { createServer, type ServerOptions } from '../../server/Server';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { type Client, type ClientOptions, newClient } from './client';
import { enter } from './enter';

export interface PlayingOptions extends ClientOptions {
  account?: string;
  /** Given on to a second client, the server remembers the first. */
  data?: ServerOptions['data'];
}

/** A client whose player has logged in to a server of its own. What the server decides is the same each time. */
export async function playing({ account = 'anna', data, ...options }: PlayingOptions = {}): Promise<Client> {
  const chance = new Random(1);
  const server = createServer({
    gm: true,
    clock: () => Time.I.wall,
    chance: () => chance.next(),
    ...(data && { data }),
  });
  const game = await newClient({ at: '2027-03-01 12:00', server: server.handle, ...options });
  await enter(account, (met, what) => game.until(met, what));
  return game;
}
