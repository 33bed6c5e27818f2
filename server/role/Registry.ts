/*
 * Turns a list of features into lookup tables, so that a message class, an order type or a command
 * leads straight to what handles it. The constructor does all the work: requests pass through
 * `claim`, which lets features share a message class, while the other tables come from `merged`,
 * where a key has one owner. A clash therefore stops the construction, before anything is looked
 * up.
 */
import type { MessageClass } from '#proto';
import {
  type Activity,
  type Advert,
  type Battle,
  type Feature,
  type Offers,
  type Operation,
  type Request,
  type Score,
  Turn,
} from './Feature';

/** All features, sorted by what they take part in. Two claims on one thing throw. */
export class Registry {
  readonly all: readonly Feature[];
  readonly requests = new Map<MessageClass, Request[]>();
  readonly activities: Readonly<Record<number, Activity>>;
  readonly offers: Readonly<Record<number, Offers>>;
  readonly adverts: Readonly<Record<number, Advert>>;
  readonly battles: Readonly<Record<number, Battle>>;
  readonly rankings: Readonly<Record<number, Score>>;
  readonly commands: Readonly<Record<string, Operation>>;

  constructor(features: readonly Feature[]) {
    // Turn.Clock is 0, so `||` in place of `??` would move it to Any. Features of equal turn keep
    // their given order, since the sort is stable.
    this.all = [...features].sort((a, b) => (a.turn ?? Turn.Any) - (b.turn ?? Turn.Any));
    for (const request of features.flatMap((feature) => feature.requests ?? [])) this.claim(request);
    this.activities = merged('activity', features, (feature) => feature.activities);
    this.offers = merged('type of order', features, (feature) => feature.offers);
    this.adverts = merged('advert', features, (feature) => feature.adverts);
    this.battles = merged('kind of battle', features, (feature) => feature.battles);
    this.rankings = merged('ranking', features, (feature) => feature.rankings);
    this.commands = merged('command', features, (feature) => feature.commands);
  }

  private claim(request: Request): void {
    const others = this.requests.get(request.type) ?? [];
    if (others.some((other) => overlap(request, other))) {
      throw new Error(`Two features claim the request ${request.type.name}`);
    }
    this.requests.set(request.type, [...others, request]);
  }
}

/**
 * A request without operations takes the whole message and tolerates no other; [1, 2] and [3] can
 * share one, [1, 2] and [2] cannot.
 */
const overlap = ({ operations: a }: Request, { operations: b }: Request): boolean =>
  !a || !b || a.some((operation) => b.includes(operation));

function merged<T>(
  what: string,
  features: readonly Feature[],
  claimsOf: (feature: Feature) => Partial<Record<string, T>> | undefined,
): Record<string, T> {
  // Without a prototype, since clients name the keys.
  const all: Record<string, T> = Object.create(null);
  for (const [key, claim] of features.flatMap((feature) => Object.entries(claimsOf(feature) ?? {}))) {
    if (key in all) throw new Error(`Two features claim the ${what} ${key}`);
    // An undefined entry claims nothing and leaves its key free.
    if (claim) all[key] = claim;
  }
  return all;
}
