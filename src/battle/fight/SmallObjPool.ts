import { Node } from '../../engine/Node';
import { Templates } from '../../engine/Templates';

interface Destroyable {
  destroy(): void;
}

/** Keeps objects of one kind for reuse, up to a number; spare ones can be prepared while there is time. */
export class SmallObjPool<T extends Destroyable = Node> {
  /** Where the source is loaded from. */
  path = '';
  /** Where new nodes are put. */
  parent: Node | undefined;
  /** Spare objects that `PreloadPut` prepares. */
  preloadCount = 0;
  /** Objects are switched on when they are taken, and off when they come back. */
  isNode = true;
  private source: T | undefined;
  private readonly idle = new Set<T>();
  private readonly out = new Set<T>();
  /** In place of copying the source. */
  private create: (() => T) | undefined;
  private end: (one: T) => void = (one) => one.destroy();

  constructor(
    source?: T,
    readonly maxCount = 30,
    parent?: Node,
  ) {
    this.parent = parent;
    this.SetSourceObj(source);
  }

  SetSourceObj(source: T | undefined): void {
    this.source = source;
    if (source instanceof Node) source.active = false;
  }

  GetSourceObj(): T | undefined {
    return this.source;
  }

  SetCreateFunc(create: () => T): void {
    this.create = create;
  }

  SetDestroyFunc(end: (one: T) => void): void {
    this.end = end;
  }

  /** The spare object that has waited longest, or a new one. */
  Get(): T {
    const one = this.next() ?? this.make();
    this.show(one, true);
    this.out.add(one);
    return one;
  }

  GetHasNode(): T | undefined {
    return this.IsHas() ? this.Get() : undefined;
  }

  /** One that is here already stays as it is, or two owners would get it. */
  Put(one: T, untrack = true): void {
    if (untrack) this.out.delete(one);
    if (this.idle.has(one)) return;
    if (this.idle.size >= this.maxCount) {
      this.end(one);
      return;
    }
    this.idle.add(one);
    this.show(one, false);
  }

  /** Takes back all that is still in use. */
  ClearRefList(): void {
    const all = [...this.out];
    this.out.clear();
    for (const one of all) this.Put(one, false);
  }

  /** The end of the pool; what is in use stays with its owners. */
  Clear(): void {
    for (const one of this.idle) this.end(one);
    this.idle.clear();
    this.source = undefined;
    this.create = undefined;
  }

  PreloadPut(): void {
    if (this.idle.size >= this.preloadCount || (!this.source && !this.create)) return;
    this.Put(this.make(), false);
  }

  IsPreloaded(): boolean {
    return this.idle.size >= this.preloadCount;
  }

  IsHas(): boolean {
    return this.idle.size > 0;
  }

  GetStack(): ReadonlySet<T> {
    return this.idle;
  }

  private next(): T | undefined {
    for (const one of this.idle) {
      this.idle.delete(one);
      return one;
    }
    return undefined;
  }

  private make(): T {
    if (this.create) return this.create();
    const { source, parent } = this;
    if (!(source instanceof Node)) throw new Error(`The pool ${this.path} has nothing to copy.`);
    const copy = Templates.I.clone(source);
    parent?.addChild(copy);
    // Without a function of its own, a pool holds nodes.
    return copy as unknown as T;
  }

  private show(one: T, on: boolean): void {
    if (this.isNode && one instanceof Node) one.active = on;
  }
}
