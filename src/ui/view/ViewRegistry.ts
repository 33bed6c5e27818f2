import { Singleton } from '../../core/base/Singleton';
import type { ViewName } from '../../core/mod/ViewName';
import type { BaseView } from './BaseView';

export type ViewClass<V extends BaseView = BaseView> = new (record: ViewRecord) => V;

/** What is known of a view class in the running client. */
export interface ViewRecord {
  readonly key: ViewName;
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
export type ViewTarget<V extends BaseView = BaseView> = ViewClass<V> | ViewName | V;

/** By name. They describe the program, not a running client, so they outlive one. */
const classes = new Map<ViewName, ViewClass>();

export function registView(viewClass: ViewClass): void {
  const there = classes.get(nameOf(viewClass));
  if (there && there !== viewClass) console.error(`Two views are named ${viewClass.name}`);
  classes.set(nameOf(viewClass), viewClass);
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
  get keys(): ViewName[] {
    return [...classes.keys()];
  }
}

/** The build makes the names out of the very classes that register here. */
export const nameOf = (viewClass: { readonly name: string }): ViewName => viewClass.name as ViewName;

function keyOf(target: ViewTarget): ViewName {
  if (typeof target === 'string') return target;
  return nameOf(typeof target === 'function' ? target : target.constructor);
}
