import { Deed } from '../../config/deeds';
import { MemoryStore } from '../../server/host/Store';
import { type Feature, Turn } from '../../server/role/Feature';
import type { Role } from '../../server/role/Role';
import { createServer, type GameServer } from '../../server/Server';
import type { Door } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';

/** A server with the testers' roles, whose last request can be looked into. */
export class WatchedServer {
  /** How many requests have taken goods or money from a player. */
  payments = 0;
  private last: Role | undefined;
  private hasPaid = false;
  private readonly store = new MemoryStore();
  private server: GameServer;

  constructor(
    private readonly clock: () => number,
    private readonly extra: readonly Feature[] = [],
  ) {
    this.server = this.start();
  }

  /** The role of the last request, as that request has left it. */
  get role(): Role {
    if (!this.last) throw new Error('Nobody has sent a request');
    return this.last;
  }

  readonly handle: Door = (request) => {
    this.hasPaid = false;
    return this.server.handle(request);
  };

  restart(): void {
    this.server = this.start();
  }

  private start(): GameServer {
    const paid = (): void => {
      if (!this.hasPaid) this.payments += 1;
      this.hasPaid = true;
    };
    const watcher: Feature = {
      turn: Turn.Settings,
      wakeUp: (role) => void (role.token && (this.last = role)),
      hears: { [Deed.Spend]: paid, [Deed.Money]: paid },
    };
    const random = new Random(1);
    const features = [watcher, ...this.extra];
    return createServer({
      data: this.store,
      gm: true,
      tutorial: false,
      clock: this.clock,
      chance: () => random.next(),
      features,
    });
  }
}
