import { guard } from '../../engine/Errors';

/** One entry of a `CallList`; the number tells its place in the order of creation. */
export interface Listed {
  readonly order: number;
}

/**
 * Entries in the order in which they were added, safe to change while they are visited: what is removed is not reached
 * any more, and what is added waits for the next visit. Visits may be nested. An entry that throws is reported and does
 * not keep the others, or whoever caused the visit, from going on.
 */
export class CallList<T extends Listed> {
  private readonly entries = new Set<T>();

  get size(): number {
    return this.entries.size;
  }

  add(entry: T): void {
    this.entries.add(entry);
  }

  remove(entry: T): void {
    this.entries.delete(entry);
  }

  /** `newest` is the highest order given out so far: whatever is added from now on lies above it. */
  visit(newest: number, call: (entry: T) => void): void {
    for (const entry of this.entries) {
      if (entry.order > newest) return;
      guard(call, entry);
    }
  }

  [Symbol.iterator](): IterableIterator<T> {
    return this.entries.values();
  }
}
