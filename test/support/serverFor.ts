import type { Feature } from '../../server/role/Feature';
import { createServer, type GameServer, type ServerOptions } from '../../server/Server';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';

/**
 * A game server for a client that begins at a moment: it opens on that day, and decides the same each time. New players
 * are past the tutorial, unless the test is about that.
 */
export function serverFor(
  at: string,
  data?: ServerOptions['data'],
  gm = false,
  tutorial = false,
  features: readonly Feature[] = [],
): GameServer {
  const chance = new Random(1);
  let clock = (): number => new Date(at).getTime();
  const server = createServer({
    gm,
    tutorial,
    features,
    clock: () => clock(),
    chance: () => chance.next(),
    ...(data && { data }),
  });
  // From now on with the client's own time.
  clock = () => Time.I.wall;
  return server;
}
