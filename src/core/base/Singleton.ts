import { only } from '../../engine/World';

/**
 * A class of which a running client has exactly one instance. Each subclass has its own; constructors take no
 * arguments and are called by `Inst()` alone.
 */
export abstract class Singleton {
  static Inst<T extends Singleton>(this: new () => T): T {
    return only(this);
  }
}
