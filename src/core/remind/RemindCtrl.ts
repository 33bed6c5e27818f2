import { CallList } from '../base/CallList';
import { Singleton } from '../base/Singleton';

/** The module keys of one group: a sub-table of `Mod`. A number may stand in several groups, and twice in one. */
export type RemindGroup = Readonly<Record<string, number>>;

export interface GroupWatcher {
  readonly order: number;
  readonly keys: ReadonlySet<number>;
  readonly fn: () => void;
}

const call = (watcher: GroupWatcher): void => watcher.fn();

/** How much each screen holds that waits for the player; a red dot shows a count above 0. */
export class RemindCtrl extends Singleton {
  private readonly counts = new Map<number, number>();
  private readonly watchers = new Map<number, CallList<GroupWatcher>>();
  private newest = 0;

  GetRemindNum(modKey: number): number {
    return this.counts.get(modKey) ?? 0;
  }

  /** The sum over a group; 0 for a key that belongs to none. */
  GetGroupNum(group: RemindGroup | undefined): number {
    let sum = 0;
    for (const key of keysOf(group)) sum += this.GetRemindNum(key);
    return sum;
  }

  /** Calls `fn` after every change of a count in the group, for as long as the client runs. */
  RegisterGroup(group: RemindGroup, fn: () => void, _flag = false): void {
    this.watch(group, fn);
  }

  /**
   * Stores a count and tells the watchers of every group that lists the key. An unchanged count tells nobody: that is
   * what ends the loop of a group callback that recounts a key of its own group.
   */
  setCount(modKey: number, count: number): void {
    if (count === this.GetRemindNum(modKey)) return;
    this.counts.set(modKey, count);
    this.watchers.get(modKey)?.visit(this.newest, call);
  }

  /** For `RemindGroupMonitor`. */
  watch(group: RemindGroup | undefined, fn: () => void): GroupWatcher {
    this.newest += 1;
    const watcher = { order: this.newest, keys: keysOf(group), fn };
    for (const key of watcher.keys) {
      let list = this.watchers.get(key);
      if (!list) this.watchers.set(key, (list = new CallList()));
      list.add(watcher);
    }
    return watcher;
  }

  unwatch(watcher: GroupWatcher): void {
    for (const key of watcher.keys) this.watchers.get(key)?.remove(watcher);
  }
}

function keysOf(group: RemindGroup | undefined): ReadonlySet<number> {
  return new Set(Object.values(group ?? {}));
}
