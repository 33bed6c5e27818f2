import { Deed } from '../../config/deeds';
import { noSession } from '../../server/host/Session';
import { MemoryStore } from '../../server/host/Store';
import { type Feature, tellEverything, Turn } from '../../server/role/Feature';
import type { Role, SavedRole } from '../../server/role/Role';
import { createServer, type GameServer } from '../../server/Server';
import type { Door, HttpRequest } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';

/** A server with the testers' roles, whose last request can be looked into. */
export class WatchedServer {
  /** The requests that have taken goods or money from a player. */
  payments: HttpRequest[] = [];
  private last: Role | undefined;
  private now: HttpRequest | undefined;
  private readonly store = new MemoryStore();
  private server: GameServer;

  constructor(
    private readonly clock: () => number,
    private readonly extra: readonly Feature[] = [],
    /** A role that it finds among its saves. */
    saved?: SavedRole,
  ) {
    if (saved) this.store.write(`role-${saved.id}`, JSON.stringify({ role: saved, session: noSession() }));
    this.server = this.start();
  }

  /** The role of the last request, as that request has left it. */
  get role(): Role {
    if (!this.last) throw new Error('Nobody has sent a request');
    return this.last;
  }

  readonly handle: Door = (request) => {
    this.now = request;
    return this.server.handle(request);
  };

  restart(): void {
    this.server = this.start();
  }

  /** What it answers puts all roles back to where they are now, and says whether that has changed any. */
  remember(): () => boolean {
    const read = (name: string): readonly [role: string, session: string] => {
      const text = this.store.read(name) ?? '';
      const end = text.lastIndexOf('"session":');
      return [text.slice(0, end), text.slice(end)];
    };
    const names = this.store.names().filter((name) => name.startsWith('role-'));
    const before = names.map((name) => [name, read(name)[0]] as const);
    return () => {
      const changed = before.filter(([name, role]) => read(name)[0] !== role);
      // The sessions go on.
      for (const [name, role] of changed) this.store.write(name, role + read(name)[1]);
      if (changed.length > 0) this.restart();
      return changed.length > 0;
    };
  }

  private start(): GameServer {
    const paid = (): void => {
      if (this.now) this.payments.push(this.now);
      this.now = undefined;
    };
    const watcher: Feature = {
      turn: Turn.Settings,
      wakeUp: (role) => void (role.token && (this.last = role)),
      hears: { [Deed.Spend]: paid, [Deed.Money]: paid },
      commands: { tell: tellEverything },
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
