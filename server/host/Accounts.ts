import { digest } from '../role/digest';
import { grown } from '../role/grown';
import { DAY, Role, type SavedRole, type World } from '../role/Role';
import { nextSession, newToken, noSession, type Session } from './Session';
import { parse, type Store } from './Store';

/** A role and its session share a file, so that neither can ever be newer than the other. */
export interface Account {
  role: SavedRole;
  session: Session;
}

const ROLE = 'role-';
const VERIFIED = 'verified';
const FIRST_ID = 100001;
/** New roles are counted by the seconds since then, so that their numbers stay short. */
const ID_EPOCH = 1_700_000_000;
/** A login is accepted this many seconds after the account was verified. */
const VERIFIED_FOR = DAY;

/** All roles of this server, kept in memory and saved at every change. */
export class Accounts {
  private readonly byId = new Map<number, Account>();
  /** Account → when it was last verified. */
  private readonly verified: Map<string, number>;
  /** Roles that can't be played. They keep their file and their account, and nobody else meets them. */
  private readonly broken = new Set<number>();
  /** Read at the start and not used since: trying out thousands would keep everybody waiting. */
  private readonly untried = new Set<number>();
  /** Roles as others see them, each as long as its save is the last one. */
  private readonly seen = new WeakMap<SavedRole, Role>();
  private lastId = FIRST_ID - 1;

  /** `tryOut` throws for a role that the game can't be played with. */
  constructor(
    private readonly store: Store,
    private readonly tryOut: (role: SavedRole) => void,
  ) {
    // A copy that somebody has put beside a save has another name, and is none of ours.
    for (const name of store.names()) if (/^role-[1-9]\d*$/.test(name)) this.load(name);
    this.verified = new Map(Object.entries((parse(store.read(VERIFIED)) ?? {}) as Record<string, number>));
  }

  verify(account: string, now: number): void {
    this.verified.set(account, now);
    for (const [name, at] of this.verified) if (now - at > VERIFIED_FOR) this.verified.delete(name);
    this.store.write(VERIFIED, JSON.stringify(Object.fromEntries(this.verified)));
  }

  isVerified(account: string, now: number): boolean {
    return now - (this.verified.get(account) ?? -Infinity) <= VERIFIED_FOR;
  }

  all(): Account[] {
    return [...this.byId.values()];
  }

  byRole(id: number): Account | undefined {
    return this.tried(this.byId.get(id));
  }

  /** Who a token speaks for. `replaced`: the player has logged in again since. */
  byToken(token: string): { account: Account; replaced: boolean } | undefined {
    const key = digest(token);
    const knows = ({ session }: Account): boolean => session.key === key || session.former.includes(key);
    const account = this.tried(this.all().find(knows));
    // The save before it may know another token.
    return account && knows(account) ? { account, replaced: account.session.key !== key } : undefined;
  }

  /** The account's role on a game server. */
  find(name: string, server: number): Account | undefined {
    return this.all().find(({ role }) => role.account === name && role.server === server);
  }

  /** The same, new at its first login, with a fresh session. */
  enter(name: string, server: number, world: World): { account: Account; token: string } {
    const found = this.tried(this.find(name, server));
    const token = newToken();
    const role = found?.role ?? this.newRole(name, server, world);
    return { account: { role, session: nextSession(found?.session ?? noSession(), token) }, token };
  }

  save(account: Account): void {
    this.store.write(ROLE + account.role.id, JSON.stringify(account));
    this.byId.set(account.role.id, account);
    this.broken.delete(account.role.id);
    this.untried.delete(account.role.id);
  }

  /** The other roles on a role's game server. */
  others(of: SavedRole, world: World): Role[] {
    const others = this.all().filter(
      ({ role }) => role.server === of.server && role.id !== of.id && !this.broken.has(role.id),
    );
    return others.map(({ role }) => {
      const seen = this.seen.get(role) ?? new Role(role, world);
      seen.world = world;
      this.seen.set(role, seen);
      return seen;
    });
  }

  private newRole(account: string, server: number, world: World): SavedRole {
    // From the clock: devices keep marks under these numbers, also of a garden whose folder was deleted.
    this.lastId = Math.max(this.lastId + 1, world.now - ID_EPOCH);
    return {
      id: this.lastId,
      account,
      server,
      createTime: world.now,
      lastLogin: world.now,
      day: 0,
      parts: {},
    };
  }

  private load(name: string): void {
    const id = Number(name.slice(ROLE.length));
    // Counted even when it can't be read: its name must never be given to another role.
    if (id > this.lastId) this.lastId = id;
    const saved = accountIn(this.store.read(name), id);
    if (saved) {
      this.byId.set(id, saved);
      this.untried.add(id);
    } else this.fallBack(id);
  }

  /** An account before its first use: in place of one that can't be played, there may be the save before it. */
  private tried(account: Account | undefined): Account | undefined {
    if (!account || !this.untried.delete(account.role.id) || this.isPlayable(account)) return account;
    return this.fallBack(account.role.id) ?? account;
  }

  private fallBack(id: number): Account | undefined {
    const name = ROLE + id;
    const before = accountIn(this.store.readBefore?.(name), id);
    if (!before || !this.isPlayable(before)) {
      console.error(`The save "${name}" can't be read, nor can the one before it. It is left as it is.`);
      this.broken.add(id);
      return undefined;
    }
    this.store.write(`damaged-${name}`, this.store.read(name) ?? '');
    this.byId.set(id, before);
    console.error(`The save "${name}" can't be read: the one before it is used. "damaged-${name}" is a copy.`);
    return before;
  }

  private isPlayable(account: Account | undefined): boolean {
    try {
      if (account) this.tryOut(account.role);
      return account !== undefined;
    } catch {
      return false;
    }
  }
}

function accountIn(text: string | undefined, id: number): Account | undefined {
  const { role, session } = (parse(text) ?? {}) as Partial<Account>;
  if (role?.id !== id || typeof role.account !== 'string' || !(role.parts instanceof Object)) return undefined;
  // One that is `null` counts as none.
  const whole = grown(noSession(), session ?? undefined);
  // A session from before the answers were counted.
  return { role, session: { ...whole, answered: Math.max(whole.answered, whole.kept.length) } };
}
