import { only } from '../../engine/World';
import { CallList } from './CallList';

export interface Watcher {
  readonly order: number;
  readonly record: object;
  readonly names: readonly string[];
  readonly fn: () => void;
}

/** The watchers of one record, by the name that they listen to. */
class RecordWatchers {
  readonly every = new CallList<Watcher>();
  /** A list holds the watchers of its name and those of any field, so that one visit keeps the order of creation. */
  private readonly named = new Map<string, CallList<Watcher>>([[SmartDatRouter.allKeys, new CallList()]]);

  add(watcher: Watcher): void {
    for (const name of watcher.names) {
      if (name === SmartDatRouter.allKeys) for (const list of this.named.values()) list.add(watcher);
      else this.listOf(name).add(watcher);
    }
    this.every.add(watcher);
  }

  remove(watcher: Watcher): void {
    for (const list of this.named.values()) list.remove(watcher);
    this.every.remove(watcher);
  }

  heard(name: string): CallList<Watcher> | undefined {
    return this.named.get(name) ?? this.named.get(SmartDatRouter.allKeys);
  }

  private listOf(name: string): CallList<Watcher> {
    let list = this.named.get(name);
    if (!list) {
      list = new CallList();
      for (const watcher of this.named.get(SmartDatRouter.allKeys) ?? []) list.add(watcher);
      this.named.set(name, list);
    }
    return list;
  }
}

class RouterState {
  readonly routerHandles = new Set<Watcher>();
  readonly lookupHandles = new Map<object, RecordWatchers>();
  newest = 0;
}

const call = (watcher: Watcher): void => watcher.fn();

/** Brings the changes of observable records to their watchers. */
export class SmartDatRouter {
  /** Stands for "any field" among the names of a watcher. */
  static readonly allKeys = '_allSmartDataCare';

  /** Every live watcher; a closed window leaves none behind. */
  static get routerHandles(): ReadonlySet<Watcher> {
    return only(RouterState).routerHandles;
  }

  static watch(record: object, fn: () => void, names: readonly string[]): Watcher {
    const state = only(RouterState);
    state.newest += 1;
    const watcher: Watcher = {
      order: state.newest,
      record,
      names: names.length > 0 ? names : [SmartDatRouter.allKeys],
      fn,
    };
    let watchers = state.lookupHandles.get(record);
    if (!watchers) state.lookupHandles.set(record, (watchers = new RecordWatchers()));
    watchers.add(watcher);
    state.routerHandles.add(watcher);
    return watcher;
  }

  static unwatch(watcher: Watcher): void {
    const state = only(RouterState);
    state.routerHandles.delete(watcher);
    const watchers = state.lookupHandles.get(watcher.record);
    watchers?.remove(watcher);
    if (watchers?.every.size === 0) state.lookupHandles.delete(watcher.record);
  }

  /** Calls the watchers of this name and those of any field. */
  static notify(record: object, name: string): void {
    const state = only(RouterState);
    state.lookupHandles.get(record)?.heard(name)?.visit(state.newest, call);
  }

  /** Calls every watcher of the record, whatever names it gave. */
  static notifyAll(record: object): void {
    const state = only(RouterState);
    state.lookupHandles.get(record)?.every.visit(state.newest, call);
  }

  static Clear(): void {
    for (const watcher of SmartDatRouter.routerHandles) SmartDatRouter.unwatch(watcher);
  }
}
