const isRecord = (value: unknown): value is Record<string, unknown> => value instanceof Object && !Array.isArray(value);

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);

/** Keys that are numbers, such as the ids of items, come and go as the player plays: they are data, not fields. */
const isField = (key: string): boolean => !/^\d+$/.test(key);

/** Where a list or a table that begins empty keeps what its rows are like. */
const ROW = Symbol('row');

const withRow = <T extends object>(rows: T, row: () => object): T => Object.defineProperty(rows, ROW, { value: row });

/** An empty list for a role's state. Rows of older saves take the fields that they lack from `row`. */
export const listOf = <T extends object>(row: () => T): T[] => withRow([], row);

/** The same for rows under ids. */
export const tableOf = <T extends object>(row: () => T): Record<number, T> => withRow({}, row);

/** What a row of these would begin as. */
function newRow(rows: object): unknown {
  const row = (rows as { [ROW]?: () => object })[ROW];
  return row ? row() : structuredClone(Array.isArray(rows) ? rows[0] : undefined);
}

function growRow(rows: object, saved: unknown): unknown {
  const fresh = newRow(rows);
  return fresh instanceof Object && kindOf(fresh) === kindOf(saved) && saved !== null ? grow(fresh, saved) : saved;
}

function grow(fresh: unknown, saved: unknown): unknown {
  if (fresh === undefined || fresh === null) return saved === undefined ? fresh : saved;
  if (kindOf(saved) !== kindOf(fresh) || (saved === null && !isRecord(fresh))) return fresh;
  if (Array.isArray(fresh) && Array.isArray(saved)) return saved.map((row) => growRow(fresh, row));
  if (!isRecord(fresh) || !isRecord(saved)) return saved;
  const fields = Object.keys(fresh).filter(isField);
  const rows = Object.keys(saved).filter((key) => !isField(key));
  return {
    ...saved,
    ...Object.fromEntries(fields.map((key) => [key, grow(fresh[key], saved[key])])),
    ...Object.fromEntries(rows.map((key) => [key, growRow(fresh, saved[key])])),
  };
}

/**
 * A saved state with what it lacks, at any depth, taken from a fresh one. The rows of a list take their new fields from
 * the first row of the fresh list; where that begins empty, `listOf` and `tableOf` say what a row is like.
 */
export const grown = <T extends object>(fresh: T, saved: unknown): T => grow(fresh, saved) as T;
