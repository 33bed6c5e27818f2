import type { Node } from './Node';
import { Time } from './Time';

/** How far a component has come. */
export enum Life {
  New,
  Loaded,
  Gone,
}

/**
 * Behaviour on a node. The hooks come in this order: `onLoad` once, when the node first is active in the scene;
 * `onEnable`; `start` before the first `update`; `update` in every step; `onDisable`; `onDestroy`.
 */
export abstract class Component {
  /** Set before any hook is called. */
  node!: Node;
  /** For the engine: how far the life cycle has come. */
  life = Life.New;
  /** For the engine: between `onEnable` and `onDisable`. */
  running = false;
  /** For the engine: `start` was called. */
  started = false;
  private on = true;
  private calls: number[] | undefined;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled(): boolean {
    return this.on;
  }

  set enabled(value: boolean) {
    if (value === this.on) return;
    this.on = value;
    this.node.refreshComponent(this);
  }

  /** False once the component or its node is destroyed. */
  get isValid(): boolean {
    return this.life !== Life.Gone;
  }

  /** Calls `fn` after some seconds of real time, 0 for the next step; forgotten with the component. */
  after(seconds: number, fn: () => void): number {
    const time = Time.I;
    const id = time.after(seconds, () => {
      this.forget(id);
      fn();
    });
    (this.calls ??= []).push(id);
    return id;
  }

  every(seconds: number, fn: () => void): number {
    const id = Time.I.every(seconds, fn);
    (this.calls ??= []).push(id);
    return id;
  }

  cancel(id: number): void {
    this.forget(id);
    Time.I.cancel(id);
  }

  cancelAll(): void {
    if (!this.calls) return;
    for (const id of this.calls) Time.I.cancel(id);
    this.calls = undefined;
  }

  destroy(): void {
    this.node.removeComponent(this);
  }

  private forget(id: number): void {
    const at = this.calls?.indexOf(id) ?? -1;
    if (at >= 0) this.calls?.splice(at, 1);
  }
}
