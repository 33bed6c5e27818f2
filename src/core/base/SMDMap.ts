import { SmartDatRouter } from './SmartDatRouter';

/** An observable map, made with `CreateSMD(SMDMap<Key, Value>)`. Every change reaches all of its watchers. */
export class SMDMap<K, V> {
  /** Watchers may name what they like. */
  declare readonly SMDNames?: string;
  private readonly map = new Map<K, V>();

  get(key: K): V | undefined {
    return this.map.get(key);
  }

  set(key: K, value: V): void {
    this.map.set(key, value);
    SmartDatRouter.notifyAll(this);
  }

  forEach(fn: (value: V, key: K) => void): void {
    this.map.forEach((value, key) => fn(value, key));
  }

  clear(): void {
    this.map.clear();
    SmartDatRouter.notifyAll(this);
  }
}
