import type { Node } from '../../engine/Node';
import { worldGeneration } from '../../engine/World';
import { Singleton } from '../base/Singleton';
import { type NodeMaker, PathPool, type ReleaseStrategy } from './PathPool';

/** Keeps nodes for reuse, by the path of the template that they are made from. */
export class NodePools extends Singleton {
  readonly defaultStrategy: ReleaseStrategy = { cacheReleaseTime: 1000, cacheMinCount: 15, poolReleaseTime: 40000 };
  /** Loads a template and answers what makes nodes from it. Set at the start by what knows the templates. */
  load: (path: string) => Promise<NodeMaker> = (path) => Promise.reject(new Error(`Nothing loads ${path}`));
  private readonly pools = new Map<string, PathPool>();
  /** Which pool made a node. */
  private readonly owners = new WeakMap<Node, PathPool>();

  /**
   * Hands over a spare node or a new one: at once, or later when the template has to be loaded first. Without a node
   * when it cannot be loaded. A caller whose own target has gone meanwhile puts the node back.
   */
  Get(path: string, done: (node: Node | undefined) => void): void {
    this.CreatePool(path).take(done);
  }

  /** Takes a node back, out of the scene. False for a node that no pool made, which is left alone. */
  Put(node: Node, _flag = false): boolean {
    const pool = this.owners.get(node);
    pool?.put(node);
    return pool !== undefined;
  }

  /** The pool of a path, without taking a node from it. */
  CreatePool(path: string): PathPool {
    let pool = this.pools.get(path);
    if (!pool) {
      const made = (node: Node): void => void this.owners.set(node, pool as PathPool);
      pool = new PathPool(() => this.loadHere(path), made, this.defaultStrategy);
      this.pools.set(path, pool);
    }
    return pool;
  }

  /** What arrives after its client has ended is never handed out. */
  private async loadHere(path: string): Promise<NodeMaker> {
    const generation = worldGeneration();
    const maker = await this.load(path);
    return generation === worldGeneration() ? maker : new Promise(() => undefined);
  }
}
