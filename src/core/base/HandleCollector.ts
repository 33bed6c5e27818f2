import type { HandleBase } from './HandleBase';

/**
 * The handles of one owner, released together. Releasing is safe at any moment, also from inside a call that one of the
 * handles delivers.
 */
export class HandleCollector {
  private readonly handles = new Set<HandleBase>();
  private readonly keyed = new Map<string, HandleBase>();
  private retired = false;

  static Create(): HandleCollector {
    return new HandleCollector();
  }

  /** Releases everything and retires the collector. */
  static Destory(collector: HandleCollector | null | undefined): void {
    if (!collector) return;
    collector.retired = true;
    collector.RemoveAll();
  }

  Add(handle: HandleBase): void {
    // An owner that is gone would never release it.
    if (this.retired) handle.Release();
    else this.handles.add(handle);
  }

  /** A key holds one handle: the one before is released. */
  KeyAdd(key: string, handle: HandleBase): void {
    if (this.keyed.get(key) === handle) return;
    this.KeyRemove(key);
    if (this.retired) handle.Release();
    else this.keyed.set(key, handle);
  }

  KeyRemove(key: string): void {
    const handle = this.keyed.get(key);
    this.keyed.delete(key);
    handle?.Release();
  }

  /** Releases every handle; the collector stays usable. */
  RemoveAll(): void {
    const all = [...this.handles, ...this.keyed.values()];
    this.handles.clear();
    this.keyed.clear();
    for (const handle of all) handle.Release();
  }
}
