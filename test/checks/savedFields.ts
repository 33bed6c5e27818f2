import type { SavedRole } from '../../server/role/Role';

/** The way to a field of a saved role, from the name of its part on. */
export type Field = readonly string[];

/** Stands for every row of a list, and for every id. */
export const ANY = '*';

/** Ids are data: only what stands under them are fields. */
const stepOf = (holder: object, key: string): string => (Array.isArray(holder) || /^-?\d+$/.test(key) ? ANY : key);

/** All fields of a state, the outer ones first. */
export function fieldsIn(state: object, from: Field): Field[] {
  const found = new Map<string, Field>();
  const walk = (value: unknown, path: Field): void => {
    if (!(value instanceof Object)) return;
    for (const [key, one] of Object.entries(value)) {
      const next = [...path, stepOf(value, key)];
      if (next.at(-1) !== ANY) found.set(next.join('.'), next);
      walk(one, next);
    }
  };
  walk(state, from);
  return [...found.values()].sort((a, b) => a.length - b.length);
}

/** A copy of the save that lacks these fields, in all rows. */
export function without(saved: SavedRole, fields: readonly Field[]): SavedRole {
  const copy = structuredClone(saved);
  const remove = (value: unknown, [step = '', ...rest]: Field): void => {
    if (!(value instanceof Object)) return;
    for (const key of Object.keys(value).filter((one) => stepOf(value, one) === step)) {
      if (rest.length === 0) Reflect.deleteProperty(value, key);
      else remove(Reflect.get(value, key), rest);
    }
  };
  for (const field of fields) remove(copy.parts, field);
  return copy;
}
