import { IsSMD } from '../../src/core/base/SmartData';
import { TimerHandle } from '../../src/core/base/Timer';
import { DataManager } from '../../src/core/net/DataManager';

/** Differ from login to login, whoever plays. */
const LEFT_OUT: readonly string[] = ['token', 'login_time', 'last_login_time', 'handleCollector', 'guide_view'];

/** Everything that the data objects hold at the moment, by class: what a player could see of an account. */
export function heldData(): Record<string, unknown> {
  const seen = new Set<unknown>();
  const plain = (value: unknown): unknown => {
    if (!(value instanceof Object)) return value;
    if (typeof value === 'function' || value instanceof TimerHandle || seen.has(value)) return undefined;
    seen.add(value);
    if (Symbol.iterator in value) return [...(value as Iterable<unknown>)].map(plain);
    const fields = Object.entries(value).filter(([key]) => !LEFT_OUT.includes(key));
    // The flags of a record only say that something has changed.
    const held = IsSMD(value) ? fields.filter(([, one]) => typeof one !== 'boolean') : fields;
    return Object.fromEntries(held.map(([key, one]) => [key, plain(one)]));
  };
  const list = Reflect.get(DataManager.Inst(), 'list') as object[];
  return Object.fromEntries(list.map((data) => [data.constructor.name, plain(data)]));
}
