/**
 * Keeps the listeners of all event types in one list, in the order they were added, and calls the
 * matching ones synchronously. Removal marks an entry as gone, and the list is compacted only
 * while no emit is running, so indexes hold during nested emits.
 */
interface Listener {
  type: string;
  fn: unknown;
  owner: unknown;
  once: boolean;
  gone: boolean;
}

/** Events by name with typed arguments. Listeners may come and go while an event is being told. */
export class Emitter<Events extends { [K in keyof Events]: unknown[] }> {
  private listeners: Listener[] = [];
  /**
   * A depth, not a flag: a listener may emit again, and only the outermost emit may sweep.
   */
  private telling = 0;

  on<K extends keyof Events & string>(type: K, fn: (...args: Events[K]) => void, owner?: unknown): void {
    this.listeners.push({ type, fn, owner, once: false, gone: false });
  }

  once<K extends keyof Events & string>(type: K, fn: (...args: Events[K]) => void, owner?: unknown): void {
    this.listeners.push({ type, fn, owner, once: true, gone: false });
  }

  off<K extends keyof Events & string>(type: K, fn?: (...args: Events[K]) => void, owner?: unknown): void {
    // An omitted `fn` or `owner` matches every listener of the type.
    this.drop((one) => one.type === type && (!fn || one.fn === fn) && (owner === undefined || one.owner === owner));
  }

  /** Takes out everything that an owner listens to. */
  offOwner(owner: unknown): void {
    this.drop((one) => one.owner === owner);
  }

  clear(): void {
    this.drop(() => true);
  }

  /** The answer takes out what has been added since. */
  bookmark(): () => void {
    // Entries are compared by identity, so a function registered again later counts as new.
    const known = new Set(this.listeners);
    return () => this.drop((one) => !known.has(one));
  }

  has(type: keyof Events & string): boolean {
    return this.listeners.some((one) => one.type === type && !one.gone);
  }

  emit<K extends keyof Events & string>(type: K, ...args: Events[K]): void {
    // Listeners added during this emit land behind `count` and are not called by it.
    const count = this.listeners.length;
    if (count === 0) return;
    this.telling += 1;
    try {
      for (let i = 0; i < count; i++) {
        const one = this.listeners[i];
        if (!one || one.gone || one.type !== type) continue;
        // Marked before the call, so a nested emit of the same event cannot call it twice.
        if (one.once) one.gone = true;
        (one.fn as (...args: Events[K]) => void).apply(one.owner, args);
      }
    } finally {
      this.telling -= 1;
      if (this.telling === 0) this.sweep();
    }
  }

  private drop(test: (one: Listener) => boolean): void {
    for (const one of this.listeners) if (test(one)) one.gone = true;
    if (this.telling === 0) this.sweep();
  }

  private sweep(): void {
    if (this.listeners.some((one) => one.gone)) this.listeners = this.listeners.filter((one) => !one.gone);
  }
}
