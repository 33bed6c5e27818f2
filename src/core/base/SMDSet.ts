import { SmartDatRouter } from './SmartDatRouter';

/** An observable set, made with `CreateSMD(SMDSet<Value>)`. Every change reaches all of its watchers. */
export class SMDSet<V> {
  /** Watchers may name what they like. */
  declare readonly SMDNames?: string;
  private readonly values = new Set<V>();

  has(value: V): boolean {
    return this.values.has(value);
  }

  add(value: V): void {
    if (this.values.has(value)) return;
    this.values.add(value);
    SmartDatRouter.notifyAll(this);
  }

  delete(value: V): void {
    if (this.values.delete(value)) SmartDatRouter.notifyAll(this);
  }

  forEach(fn: (value: V) => void): void {
    for (const value of this.values) fn(value);
  }

  clear(): void {
    this.values.clear();
    SmartDatRouter.notifyAll(this);
  }
}
