import type { START_DOCUMENTS } from '../../../config';
import type { LanguageTable } from '../../../config/language';
import type { WaveTable } from '../../../config/wave/table';

type Widened<T> = { -readonly [K in keyof T]: T[K] };

/** All documents of the game, as the rules see them. */
export interface Tables {
  start: Widened<typeof START_DOCUMENTS>;
  waves: ReadonlyMap<string, WaveTable>;
  languages: Readonly<Record<'SC' | 'TC' | 'En', LanguageTable>>;
  /** Seconds. */
  now: number;
}

/** A rule says what is wrong, and where. */
export type Rule = (tables: Tables, say: Say) => void;
export type Say = (place: string, column: string, fault: string) => void;

/** "config/hero_auto hero_att[3]" */
export const at = (path: string, section: string, row: number): string => `${path} ${section}[${row}]`;

export function problems(tables: Tables, rules: readonly Rule[]): string[] {
  const found: string[] = [];
  for (const rule of rules) rule(tables, (place, column, fault) => found.push(`${place} ${column}: ${fault}`));
  return found;
}

export interface Place {
  place: string;
  row: Record<string, unknown>;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Every row of every start table. */
export function* rows({ start }: Tables): Generator<Place> {
  for (const [path, table] of Object.entries(start)) {
    for (const [section, list] of Object.entries(table)) {
      if (Array.isArray(list)) {
        for (const [i, row] of list.entries()) if (isRecord(row)) yield { place: at(path, section, i), row };
      } else if (isRecord(list)) yield { place: `${path} ${section}`, row: list };
    }
  }
}

/** The ids in a cell such as "3|7|12". */
export const ids = (cell: string | number): number[] => (cell === '' ? [] : String(cell).split('|').map(Number));

/** Rows that are found by their place must carry that place as their id. */
export function inOrder(
  path: string,
  section: string,
  list: readonly object[],
  column: string,
  first: number,
  say: Say,
): void {
  for (const [i, row] of list.entries()) {
    const id = new Map<string, unknown>(Object.entries(row)).get(column);
    if (id !== i + first)
      say(at(path, section, i), column, `is ${String(id)}, but the row is looked up as ${i + first}`);
  }
}
