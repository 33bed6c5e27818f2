import { CallList } from './CallList';
import type { EventName } from './EventName';
import { Singleton } from './Singleton';

interface Subscription {
  readonly order: number;
  readonly fn: (this: never, ...args: never) => void;
  readonly target: object | undefined;
  readonly once: boolean;
}

/** What a subscriber is told; only the event's name decides what that is. */
type Told<A extends unknown[]> = A extends infer B extends unknown[] ? B : never;

/** The event bus of the whole client. */
export class EventCtrl extends Singleton {
  private readonly subscriptions = new Map<string, CallList<Subscription>>();
  private newest = 0;

  /** Calls `fn` with `target` as its `this` whenever the event is emitted, or only the next time with `once`. */
  on<A extends unknown[], T extends object>(
    name: EventName<A>,
    fn: (this: T, ...args: Told<A>) => void,
    target?: T,
    once = false,
  ): void {
    let list = this.subscriptions.get(name);
    if (!list) this.subscriptions.set(name, (list = new CallList()));
    this.newest += 1;
    list.add({ order: this.newest, fn, target, once });
  }

  off<A extends unknown[], T extends object>(
    name: EventName<A>,
    fn: (this: T, ...args: Told<A>) => void,
    target?: T,
  ): void {
    const list = this.subscriptions.get(name);
    if (!list) return;
    for (const one of list) {
      if (one.fn === fn && one.target === target) list.remove(one);
    }
  }

  /** Calls every subscriber before it returns, in the order in which they subscribed. */
  emit<A extends unknown[]>(name: EventName<A>, ...args: A): void {
    const list = this.subscriptions.get(name);
    list?.visit(this.newest, (one) => {
      if (one.once) list.remove(one);
      // `on` lets only functions in that take what events of this name carry.
      (one.fn as (this: object | undefined, ...args: A) => void).apply(one.target, args);
    });
  }

  /** How many subscriptions live; a closed window leaves none behind. */
  get count(): number {
    let sum = 0;
    for (const list of this.subscriptions.values()) sum += list.size;
    return sum;
  }
}
