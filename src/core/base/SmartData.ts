import { SmartDatRouter } from './SmartDatRouter';

/**
 * Observable records: a plain class whose fields carry `@smartdata`, brought to life by `CreateSMD`. Assigning another
 * value to such a field calls its watchers before the assignment returns; see `SMDHandle`.
 */
interface SmartRecord {
  readonly _SmDataFlag: true;
  readonly _SmDataKeys: readonly string[];
  /** The values that the record began with. */
  readonly _SmDataDV: Readonly<Record<string, unknown>>;
  readonly _SmDataPar: object | undefined;
  _SmDataRouterEnable: boolean;
}

interface Hooks {
  OnSMDCreate?(): void;
}

/** What a record can be watched for: its fields, and the names in `SMDNames` that it announces without such a field. */
export type SMDName<T> =
  | {
      [K in keyof T & string]: K extends 'SMDNames' ? never : T[K] extends (...args: never[]) => unknown ? never : K;
    }[keyof T & string]
  | (T extends { readonly SMDNames?: infer N } ? Extract<N, string> : never);

/** By prototype. It describes classes, not a running client, so it outlives one. */
const marked = new WeakMap<object, string[]>();
/** The observed fields of a class together with those of its bases. */
const dataCache = new Map<object, readonly string[]>();

/** Marks a field of a record class as observed. */
export function smartdata(prototype: object, name: string): void {
  const names = marked.get(prototype);
  if (names) names.push(name);
  else marked.set(prototype, [name]);
}

function fieldsOf(prototype: object): readonly string[] {
  const known = dataCache.get(prototype);
  if (known) return known;
  const base: unknown = Object.getPrototypeOf(prototype);
  const inherited = base instanceof Object ? fieldsOf(base) : [];
  const fields = [...new Set([...inherited, ...(marked.get(prototype) ?? [])])];
  dataCache.set(prototype, fields);
  return fields;
}

export function CreateSMD<T extends object>(RecordClass: new () => T): T {
  const record = new RecordClass();
  const keys = fieldsOf(RecordClass.prototype as object);
  const defaults: Record<string, unknown> = {};
  for (const key of keys) {
    defaults[key] = Reflect.get(record, key);
    observe(record, key, defaults[key]);
  }
  const own: SmartRecord = {
    _SmDataFlag: true,
    _SmDataKeys: keys,
    _SmDataDV: defaults,
    _SmDataPar: undefined,
    _SmDataRouterEnable: true,
  };
  // Not enumerable: copying a record or turning it into JSON gives its fields alone.
  for (const [name, value] of Object.entries(own)) Object.defineProperty(record, name, { value, writable: true });
  (record as Hooks).OnSMDCreate?.();
  return record;
}

/** The class has defined the field on the instance itself, so the accessors have to stand there too. */
function observe(record: object, key: string, first: unknown): void {
  let value = first;
  Object.defineProperty(record, key, {
    enumerable: true,
    configurable: true,
    get: () => value,
    set: (next: unknown) => {
      if (next === value) return;
      value = next;
      if (isRouterEnabled(record)) SmartDatRouter.notify(record, key);
    },
  });
}

export function IsSMD(value: unknown): boolean {
  return smartOf(value) !== undefined;
}

/** Calls the watchers of a name without an assignment, such as after a change inside a list. */
export function SMDTriggerNotify<T extends object>(record: T, name: NoInfer<SMDName<T>>): void {
  if (isRouterEnabled(record)) SmartDatRouter.notify(record, name);
}

/** Turns change flags over, so that their watchers draw anew. */
export function flip<Flag extends string>(record: Record<NoInfer<Flag>, boolean>, ...flags: Flag[]): void {
  for (const flag of flags) record[flag] = !record[flag];
}

/** While the router of a record is off, its changes reach nobody. */
export function isRouterEnabled(record: object): boolean {
  return smartOf(record)?._SmDataRouterEnable ?? false;
}

export function routerEnable(record: object, on: boolean): void {
  const smart = smartOf(record);
  if (smart) smart._SmDataRouterEnable = on;
}

export function CleanSMDCache(): void {
  dataCache.clear();
  SmartDatRouter.Clear();
}

function smartOf(value: unknown): SmartRecord | undefined {
  return value instanceof Object && '_SmDataFlag' in value ? (value as SmartRecord) : undefined;
}
