/*
 * Sends randomly filled requests to a server running in the same process and gathers every broken
 * rule as text in `faults`. Both runs log in first, so that `learn` can collect ids from the
 * answers; `make` and `mutate` then mix those ids with edge values. Each request goes through
 * `send`, which compares the goods before and after it and checks the saved state. `attempt` adds
 * to this by keeping the requests that changed something, as seeds for mutations, and by repeating
 * those that gave something for nothing. The clock moves only between rounds or days, never while
 * requests are sent.
 */
import { type Message, type MessageClass, PB_CSTimeReq, PB_SCItemNotEnoughNotice, PB_SCNoticeNum } from '#proto';
import { allCounts } from '../../server/role/counts';
import type { Feature } from '../../server/role/Feature';
import { allGenes } from '../../server/role/genes';
import { heroes } from '../../server/role/heroes';
import { profile } from '../../server/role/profile';
import type { SavedRole, World } from '../../server/role/Role';
import { classOf } from '../../src/core/net/MsgId';
import { Random } from '../../src/engine/Random';
import { all, MessageClient } from '../../tools/play/MessageClient';
import { fieldsOf, NUMBER_LISTS, operationsOf } from './operations';
import { WatchedServer } from './WatchedServer';

/**
 * Values are drawn evenly by position, so 0 and 1, listed twice, come up twice as often as the
 * others.
 */
const EDGES = [0, 0, 1, 1, 2, 3, 4, 5, 7, 10, 32, 100, 65_536, -1, 2 ** 31 - 1, -(2 ** 31)];
/** Goods that come so often in a row, for nothing and in no time, come for ever. */
const FOR_EVER = 150;
const HOUR = 3_600_000;

/** Made-up requests for all that the server's features have registered, and what must hold after each of them. */
export class Requests {
  readonly faults = new Set<string>();
  private now = new Date(2027, 2, 1, 12).getTime();
  private readonly server: WatchedServer;
  private readonly player: MessageClient;
  private readonly random: Random;
  /** The numbers that the server has told, such as ids, by the name of their field. */
  private readonly told = new Map<string, number[]>();
  /** Requests that have changed something. */
  private readonly fruitful: Message[] = [];
  private readonly repeated = new Set<string>();

  constructor(account: string, seed: number, extra: readonly Feature[] = [], saved?: SavedRole) {
    // The server gets a function, not a number, so adding to `now` moves its clock as well.
    this.server = new WatchedServer(() => this.now, extra, saved);
    this.player = new MessageClient(this.server.handle, account);
    this.random = new Random(seed);
  }

  /** Each operation so many times with edge values and held ids, then as many mutations of those that changed something. */
  async run(times: number): Promise<void> {
    // Must come before the first `make`: `number` draws from `told`, and with nothing in it the
    // outer `pick` would be handed undefined.
    this.learn(await this.player.logIn());
    const operations = operationsOf(this.server.role.world.features);
    for (let round = 0; round < times; round++) {
      for (const [type, ...first] of operations) await this.attempt(this.make(type, first));
      // `attempt` may add to `fruitful` during this loop, so a mutation that changes something can
      // itself be mutated further.
      for (let i = 0; i < operations.length && this.fruitful.length > 0; i++) {
        await this.attempt(this.mutate(this.pick(this.fruitful)));
      }
      this.now += this.random.whole(1, 40) * HOUR;
      // What the time has changed is not the next request's doing.
      await this.player.send(PB_CSTimeReq.create());
    }
    // What the role owns has to survive being saved and loaded; the second login comes before the
    // comparison.
    const before = this.goods();
    this.server.restart();
    await this.player.logIn();
    if (JSON.stringify(this.goods()) !== JSON.stringify(before)) this.faults.add('A restart changes the goods');
  }

  /** Each operation once, on two days. */
  async runOnce(): Promise<void> {
    for (let day = 0; day < 2; day++) {
      this.learn(await this.player.logIn());
      for (const [type, ...first] of operationsOf(this.server.role.world.features))
        await this.send(this.make(type, first));
      this.now += 24 * HOUR;
    }
  }

  get world(): World {
    return this.server.role.world;
  }

  /** The role as it would be saved now. */
  get saved(): SavedRole {
    // Going through JSON gives a copy, which later requests cannot alter.
    return JSON.parse(JSON.stringify(this.server.role.saved)) as SavedRole;
  }

  /**
   * Number fields take the values of `first` in order, and the rest are made up: with `first` [3,
   * 0], the first two number fields become 3 and 0, a third is random. `shift` empties the list,
   * so callers must pass one of their own, as the rest pattern in their loops does.
   */
  private make(type: MessageClass, first: number[]): Message {
    const fields = Object.entries(fieldsOf(type.create())).map(([name, empty]) => {
      const value = typeof empty === 'number' ? first.shift() : undefined;
      return [name, value ?? this.valueLike(name, empty)];
    });
    return type.create(Object.fromEntries(fields));
  }

  private mutate(request: Message): Message {
    const fields = fieldsOf(request);
    // A message without fields yields undefined here, hence the empty fallback.
    const [name = '', value] = this.pick(Object.entries(fields)) ?? [];
    // An index equal to the length appends an element instead of replacing one; `near` then finds
    // no old value and draws a new number.
    const at = Array.isArray(value) ? this.random.whole(0, value.length) : 0;
    const near = (old: unknown): unknown =>
      typeof old === 'number' && this.random.next() < 0.6
        ? old + this.random.whole(-1, 2)
        : this.valueLike(name, old ?? 0);
    const changed =
      Array.isArray(value) && NUMBER_LISTS.test(name)
        ? Object.assign([...value], { [at]: near(value[at]) })
        : near(value);
    return classOf(request).create({ ...fields, [name]: changed });
  }

  /**
   * The sample's type decides what is made. Strings, nested messages and lists that are not of
   * numbers come back as they are.
   */
  private valueLike(name: string, empty: unknown): unknown {
    if (typeof empty === 'number') return this.number();
    if (typeof empty === 'boolean') return this.random.next() < 0.5;
    if (empty instanceof Uint8Array)
      return Uint8Array.from({ length: this.random.whole(0, 12) }, () => this.random.whole(40, 130));
    const isNumbers = Array.isArray(empty) && NUMBER_LISTS.test(name);
    return isNumbers ? Array.from({ length: this.random.whole(0, 4) }, () => this.number()) : empty;
  }

  private number(): number {
    // First a field name is drawn, then one of its values, so a field with one known id weighs as
    // much as one with a hundred.
    return this.random.next() < 0.65 ? this.pick(EDGES) : this.pick(this.pick([...this.told.values()]));
  }

  private pick<T>(from: readonly T[]): T {
    return from[this.random.whole(0, from.length - 1)] as T;
  }

  private learn(value: unknown, name = ''): void {
    // Elements keep the name of their list, so numbers in a list called `ids` would not match, but
    // those in `heroId` would.
    if (Array.isArray(value)) for (const one of value) this.learn(one, name);
    else if (typeof value === 'number' && /id$|index$|seq$/i.test(name)) {
      const known = this.told.get(name) ?? [];
      if (!known.includes(value)) this.told.set(name, [...known, value]);
    } else if (value instanceof Object && !(value instanceof Uint8Array)) {
      for (const [field, one] of Object.entries(value)) this.learn(one, field);
    }
  }

  private async attempt(request: Message): Promise<void> {
    // Compared as text, because a kept reference would change along with the role.
    const state = JSON.stringify(this.server.role.saved.parts);
    const isFree = await this.send(request);
    if (JSON.stringify(this.server.role.saved.parts) !== state) this.fruitful.push(request);
    if (!isFree || this.repeated.has(describe(request))) return;
    this.repeated.add(describe(request));
    let times = 1;
    // The first sending counts as one. The clock stands still here, so whatever waits for time to
    // pass cannot refill.
    while (times < FOR_EVER && (await this.send(request))) times += 1;
    if (times === FOR_EVER) this.faults.add(`${describe(request)} can be claimed again and again`);
  }

  /** Answers whether it has brought goods and cost none. */
  private async send(request: Message): Promise<boolean> {
    const fault = (what: string): false => {
      this.faults.add(`${describe(request)}: ${what}`);
      return false;
    };
    const before = this.goods();
    const answer = await this.server.handle(this.player.request(request));
    if (answer.status !== 200) return fault(`status ${answer.status}`);
    const messages = this.player.read(answer);
    this.learn(messages);
    const broken = brokenIn(this.server.role.saved.parts, 'role');
    if (broken) this.faults.add(broken);
    const after = this.goods();
    // A missing key counts as 0: an item that falls from 3 to none gives -3.
    const changes = Object.keys({ ...before, ...after }).map((key) => (after[key] ?? 0) - (before[key] ?? 0));
    const isRefused = all(messages, PB_SCNoticeNum).length + all(messages, PB_SCItemNotEnoughNotice).length > 0;
    if (isRefused && changes.some((change) => change !== 0)) return fault('refused, and the goods have changed');
    // Gaining 10 of one thing while losing 1 of another is not free.
    return changes.some((change) => change > 0) && !changes.some((change) => change < 0);
  }

  /**
   * Heroes count by the sum of their levels, and experience is weighted so that a new level is a
   * gain even if `exp` starts over: level 4 with 900 gives 4,000,000,900, level 5 with 0 gives
   * 5,000,000,000.
   */
  private goods(): Record<string, number> {
    const { role } = this.server;
    const levels = heroes(role).list.map((hero) => hero.heroLevel + hero.horcruxesLevel + hero.horcruxesSteps);
    return {
      ...Object.fromEntries(allCounts(role).map(({ itemId, num }) => [itemId, num])),
      genes: allGenes(role).geneList.length,
      heroes: levels.reduce((sum, one) => sum + one, 0),
      exp: profile(role).level * 1e9 + profile(role).exp,
    };
  }
}

/**
 * Bytes are left out, so requests that differ only in them share one description, and `attempt`
 * repeats just the first.
 */
const describe = (request: Message): string =>
  `${classOf(request).name} ${JSON.stringify(Object.values(fieldsOf(request)).filter((one) => !(one instanceof Uint8Array)))}`;

/** Where a saved state holds a number that is none, or is negative; -1 stands for "none" in some places. */
function brokenIn(value: unknown, path: string): string | undefined {
  if (typeof value === 'number') return Number.isFinite(value) && value >= -1 ? undefined : `${path} is ${value}`;
  if (!(value instanceof Object)) return undefined;
  // Goes depth first and stops at the first bad number; list positions become part of the path, as
  // in `role.bag.0 is -2`.
  for (const [key, one] of Object.entries(value)) {
    // The client keeps there whatever it likes.
    const broken = key === 'settings' ? undefined : brokenIn(one, `${path}.${key}`);
    if (broken) return broken;
  }
  return undefined;
}
