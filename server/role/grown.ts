const isRecord = (value: unknown): value is Record<string, unknown> => value instanceof Object && !Array.isArray(value);

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);

/** Keys that are numbers, such as the ids of items, come and go as the player plays: they are data, not fields. */
const isField = (key: string): boolean => !/^\d+$/.test(key);

function grow(fresh: unknown, saved: unknown): unknown {
  if (fresh === undefined || fresh === null) return saved === undefined ? fresh : saved;
  if (kindOf(saved) !== kindOf(fresh) || (saved === null && !isRecord(fresh))) return fresh;
  if (Array.isArray(fresh) && Array.isArray(saved)) {
    const [like] = fresh;
    return isRecord(like) ? saved.map((row) => (isRecord(row) ? grow(structuredClone(like), row) : row)) : saved;
  }
  if (!isRecord(fresh) || !isRecord(saved)) return saved;
  const fields = Object.keys(fresh).filter(isField);
  return { ...saved, ...Object.fromEntries(fields.map((key) => [key, grow(fresh[key], saved[key])])) };
}

/**
 * A saved state with what it lacks, at any depth, taken from a fresh one. The rows of a list take their new fields from
 * the first row of the fresh list.
 */
export const grown = <T extends object>(fresh: T, saved: unknown): T => grow(fresh, saved) as T;
