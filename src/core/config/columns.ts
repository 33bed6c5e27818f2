/**
 * Tables are stored as columns: a row no longer repeats its keys, and like values stand side by side, which compresses
 * well. A column is a list of values; one of lists or of records is split further.
 */
type Column =
  | unknown[]
  /** Plain values, each so many times over. */
  | { times: number[]; each: unknown[] }
  /** Records with the same keys. */
  | { count: number; fields: Record<string, Column> }
  /** Lists, one after the other. */
  | { lengths: Column; items: Column }
  /** One record with many keys, such as the ids of items. */
  | { keys: string[]; values: Column };

interface Stored {
  $columns: Column;
}

/** From so many keys on, a lone record is a table of its own. */
const MANY = 30;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function pack(values: unknown[]): Column {
  const [first] = values;
  if (first !== undefined && values.every(Array.isArray)) {
    return { lengths: inRuns(values.map(({ length }) => length)), items: pack(values.flat()) };
  }
  if (!isRecord(first) || !values.every(isRecord)) return inRuns(values);
  const keys = Object.keys(first);
  if (values.length === 1 && keys.length >= MANY) return { keys, values: pack(Object.values(first)) };
  if (values.some((one) => Object.keys(one).join() !== keys.join())) return values;
  const fields = keys.map((key) => [key, pack(values.map((one) => one[key]))] as const);
  return { count: values.length, fields: Object.fromEntries(fields) };
}

/** Only where that is shorter. */
function inRuns(values: unknown[]): Column {
  const starts = values.flatMap((value, at) => (at > 0 && value === values[at - 1] ? [] : [at]));
  const runs = {
    times: starts.map((start, run) => (starts[run + 1] ?? values.length) - start),
    each: starts.map((start) => values[start]),
  };
  return JSON.stringify(runs).length < JSON.stringify(values).length ? runs : values;
}

function unpack(column: Column): unknown[] {
  if (Array.isArray(column)) return column;
  if ('times' in column) return column.times.flatMap((count, run) => Array<unknown>(count).fill(column.each[run]));
  if ('lengths' in column) {
    const items = unpack(column.items);
    let at = 0;
    return unpack(column.lengths).map((length) => items.slice(at, (at += Number(length))));
  }
  if ('keys' in column) {
    const values = unpack(column.values);
    return [Object.fromEntries(column.keys.map((key, at) => [key, values[at]]))];
  }
  const rows = Array.from({ length: column.count }, (): Record<string, unknown> => ({}));
  for (const [key, field] of Object.entries(column.fields)) {
    const values = unpack(field);
    rows.forEach((row, at) => (row[key] = values[at]));
  }
  return rows;
}

/** `document` is what JSON can hold. */
export const toColumns = (document: unknown): Stored => ({ $columns: pack([document]) });

const isStored = (file: unknown): file is Stored => isRecord(file) && '$columns' in file;

/** The document of a table's file; one that is not stored as columns is its own. */
export const fromColumns = (file: unknown): unknown => (isStored(file) ? unpack(file.$columns)[0] : file);
