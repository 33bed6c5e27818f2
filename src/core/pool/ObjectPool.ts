import { only } from '../../engine/World';

/** Its constructor takes what `reInit` takes, and calls it. */
export interface Pooled<A extends unknown[]> {
  /** Makes a spare one ready for new use. */
  reInit(...args: A): void;
  /** Clears what goes back into the pool. */
  onPoolReset(): void;
}

/** What `GetObjByCCPool` makes. */
export enum ENUM_OBJ {
  /** Pictures made of downloaded avatars. */
  AVATAR_WX = 0,
}

class Spares {
  readonly caches = new Map<object, Set<object>>();
  readonly cachesPool: Record<ENUM_OBJ, object[]> = { [ENUM_OBJ.AVATAR_WX]: [] };
}

/** Keeps short-lived objects for reuse, by their class. */
export class ObjectPool {
  /** Of the objects that `GetObjByCCPool` made, so many of the latest are remembered for each key. */
  static readonly overSize = 10;

  /** The spare instances of each class. */
  static get caches(): ReadonlyMap<object, ReadonlySet<object>> {
    return only(Spares).caches;
  }

  static get cachesPool(): Readonly<Record<ENUM_OBJ, readonly object[]>> {
    return only(Spares).cachesPool;
  }

  /** A spare instance of exactly this class, made ready with the arguments, or else a new one. */
  static Get<A extends unknown[], T extends Pooled<A>>(Class: new (...args: A) => T, ...args: A): T {
    const spares = only(Spares).caches.get(Class);
    for (const spare of spares ?? []) {
      spares?.delete(spare);
      // Spares are kept under their own constructor.
      const found = spare as T;
      found.reInit(...args);
      return found;
    }
    return new Class(...args);
  }

  /** Takes an object back. One that is already here stays as it is, or two owners would get it. */
  static Push(object: Pooled<never>): void {
    const { caches } = only(Spares);
    const Class = object.constructor;
    let spares = caches.get(Class);
    if (!spares) caches.set(Class, (spares = new Set()));
    if (spares.has(object)) return;
    object.onPoolReset();
    spares.add(object);
  }

  /** A new object each time, remembered under the key. */
  static GetObjByCCPool<T extends object>(key: ENUM_OBJ, create: () => T): T {
    const made = create();
    const list = only(Spares).cachesPool[key];
    list.push(made);
    if (list.length > ObjectPool.overSize) list.shift();
    return made;
  }
}

/** The same pool, as the item records know it. */
export class ItemPool extends ObjectPool {}
