import { Debugger } from '../../core/log/Debugger';
import { NodePools } from '../../core/pool/NodePools';
import type { Node } from '../../engine/Node';
import { Templates } from '../../engine/Templates';
import { SmallObjPool } from './SmallObjPool';

const MOST_SPARE = 100;

/**
 * The nodes of skill objects, by the path of their template. Templates are in memory before a battle begins, so a skill
 * starts in the step in which it is asked for; only its pictures may come later.
 */
export class SkillPools {
  private readonly pools = new Map<string, SmallObjPool>();
  private readonly owners = new Map<Node, SmallObjPool>();
  /** Pools whose pictures are still on their way. */
  private coming = 0;

  get allLoaded(): boolean {
    return this.coming === 0;
  }

  /** The pool of a path; undefined when there is no such template. `added` gets a new one. */
  register(path: string, parent: () => Node, added: (pool: SmallObjPool) => void): SmallObjPool | undefined {
    const known = this.pools.get(path);
    if (known) return known.GetSourceObj() && known;
    const source = Templates.I.make(path);
    const pool = new SmallObjPool(source, MOST_SPARE, source && parent());
    pool.path = path;
    this.pools.set(path, pool);
    if (!source) {
      Debugger.LogError('资源加载失败', path);
      return undefined;
    }
    this.loadPictures(path);
    added(pool);
    return pool;
  }

  take(pool: SmallObjPool): Node {
    const node = pool.Get();
    this.owners.set(node, pool);
    return node;
  }

  put(node: Node): void {
    const pool = this.owners.get(node);
    if (pool) {
      pool.Put(node);
      return;
    }
    Debugger.LogError('销毁了一个没有池子的技能', node.name);
    node.destroy();
  }

  clear(): void {
    for (const pool of this.pools.values()) {
      pool.GetSourceObj()?.destroy();
      pool.Clear();
    }
    this.pools.clear();
    this.owners.clear();
  }

  private loadPictures(path: string): void {
    this.coming += 1;
    const done = (): void => void (this.coming -= 1);
    NodePools.Inst().load(path).then(done, done);
  }
}
