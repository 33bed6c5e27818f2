import { guard } from '../../engine/Errors';
import type { Node } from '../../engine/Node';
import { Time } from '../../engine/Time';

export type NodeMaker = () => Node;

/** When spare nodes are let go; times in milliseconds. */
export interface ReleaseStrategy {
  readonly cacheReleaseTime: number;
  readonly cacheMinCount: number;
  readonly poolReleaseTime: number;
}

type Look = Pick<Node, 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'alpha'>;

/** The spare nodes of one template. */
export class PathPool {
  /** How many spare nodes `PreloadPut` prepares; they are kept, however long nobody needs them. */
  preloadCount = 0;
  private readonly spares: Node[] = [];
  private maker: NodeMaker | undefined;
  private state: 'new' | 'loading' | 'ready' | 'missing' = 'new';
  private waiting: ((node: Node | undefined) => void)[] = [];
  private look: Look | undefined;
  /** The fewest spares since the last check: that many were not needed meanwhile. */
  private fewest = 0;
  private used = 0;
  private check = 0;

  constructor(
    private readonly load: () => Promise<NodeMaker>,
    private readonly made: (node: Node) => void,
    private readonly strategy: ReleaseStrategy,
  ) {}

  get spareCount(): number {
    return this.spares.length;
  }

  /** Adds one spare node while fewer than `preloadCount` exist; the first calls start the loading. */
  PreloadPut(): void {
    if (this.state === 'new' && this.preloadCount > 0) this.startLoading();
    if (this.maker && this.spares.length < this.preloadCount) this.put(this.make(this.maker));
  }

  /** A template that is missing has nothing to prepare, and must not keep a battle waiting. */
  IsPreloaded(): boolean {
    return this.state === 'missing' || this.spares.length >= this.preloadCount;
  }

  take(done: (node: Node | undefined) => void): void {
    if (this.state === 'ready') {
      done(this.next());
      return;
    }
    this.waiting.push(done);
    // A template that failed to load is tried again: the network may be back.
    if (this.state !== 'loading') this.startLoading();
  }

  put(node: Node): void {
    if (!node.isValid || this.spares.includes(node)) return;
    node.active = false;
    node.parent = undefined;
    this.spares.push(node);
    this.use();
  }

  private startLoading(): void {
    this.state = 'loading';
    this.load().then(
      (maker) => this.loaded(maker),
      () => this.loaded(undefined),
    );
  }

  private loaded(maker: NodeMaker | undefined): void {
    this.maker = maker;
    this.state = maker ? 'ready' : 'missing';
    const { waiting } = this;
    this.waiting = [];
    for (const done of waiting) guard(done, this.next());
  }

  private next(): Node | undefined {
    this.use();
    const spare = this.spares.pop();
    this.fewest = Math.min(this.fewest, this.spares.length);
    if (!spare) return this.maker && this.make(this.maker);
    // What the last owner did to the node must not show at the next one.
    Object.assign(spare, this.look);
    spare.active = true;
    return spare;
  }

  private make(maker: NodeMaker): Node {
    const node = maker();
    const { x, y, angle, scaleX, scaleY, alpha } = node;
    this.look ??= { x, y, angle, scaleX, scaleY, alpha };
    this.made(node);
    return node;
  }

  private use(): void {
    this.used = Time.I.now;
    if (this.check !== 0 || this.spares.length === 0) return;
    this.fewest = this.spares.length;
    this.check = Time.I.after(this.strategy.cacheReleaseTime / 1000, () => this.release());
  }

  /** Lets surplus spares go, and all of them when the pool has not been used for long. */
  private release(): void {
    const { cacheMinCount, cacheReleaseTime, poolReleaseTime } = this.strategy;
    const idle = Time.I.now - this.used >= poolReleaseTime / 1000;
    const keep = Math.max(this.preloadCount, idle ? 0 : cacheMinCount);
    for (let surplus = this.fewest - keep; surplus > 0; surplus--) this.spares.shift()?.destroy();
    this.fewest = this.spares.length;
    this.check = idle || this.spares.length === 0 ? 0 : Time.I.after(cacheReleaseTime / 1000, () => this.release());
  }
}
