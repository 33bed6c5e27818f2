import { Singleton } from '../../core/base/Singleton';
import type { BaseView } from './BaseView';

export type ViewClass<V extends BaseView = BaseView> = new (record: ViewRecord) => V;

/** What is known of a view class in the running client. */
export interface ViewRecord {
  /** The class's name. */
  readonly key: string;
  readonly viewClass: ViewClass;
  /** The instance that is open, or kept. */
  view: BaseView | undefined;
  /** What the last opening was asked with. */
  param: unknown;
  /** Keeps the instance whatever its description says. */
  isNew: boolean;
  /** Opened only to be loaded: it never counts as the top view. */
  isOnlyLoad: boolean;
}

/** How the callers name a view: by its class, its name or an instance. */
export type ViewTarget<V extends BaseView = BaseView> = ViewClass<V> | string | V;

/** By name. They describe the program, not a running client, so they outlive one. */
const classes = new Map<string, ViewClass>();

export function registView(viewClass: ViewClass): void {
  const there = classes.get(viewClass.name);
  if (there && there !== viewClass) console.error(`Two views are named ${viewClass.name}`);
  classes.set(viewClass.name, viewClass);
}

export class ViewRegistry extends Singleton {
  private readonly records = new Map<string, ViewRecord>();

  find(target: ViewTarget): ViewRecord | undefined {
    const key = keyOf(target);
    const viewClass = classes.get(key);
    let record = this.records.get(key);
    if (!record && viewClass) {
      record = { key, viewClass, view: undefined, param: undefined, isNew: false, isOnlyLoad: false };
      this.records.set(key, record);
    }
    return record;
  }

  /** Every class that the program has registered. */
  get keys(): string[] {
    return [...classes.keys()];
  }
}

function keyOf(target: ViewTarget): string {
  if (typeof target === 'string') return target;
  return typeof target === 'function' ? target.name : target.constructor.name;
}
