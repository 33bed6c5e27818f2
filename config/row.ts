/** An amount of an item, as in rewards, costs and prices. */
export interface ItemNum {
  item_id: number;
  num: number;
}

export const item = (item_id: number, num: number): ItemNum => ({ item_id, num });

export const times = (items: readonly ItemNum[], count: number): ItemNum[] =>
  items.map(({ item_id, num }) => item(item_id, num * count));

/** The form in which a cell holds several values. */
export const list = (...values: readonly (number | string)[]): string => values.join('|');

/** The numbers in such a cell. */
export const numbers = (cell: string | number): number[] => (cell === '' ? [] : String(cell).split('|').map(Number));

/** Whole numbers from the first to the last one. */
export const range = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => first + i);

/** A price or amount that reads well: two leading digits, the rest zeros. */
export function round2(value: number): number {
  if (value < 100) return Math.round(value);
  const unit = 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / unit) * unit;
}

/** The start of a period that holds for every run of its activity. */
export const ALWAYS = 1687362600;

/** A day's text in calendar tables. */
export const day = (year: number, month: number, date: number): string => `${year}_${month}_${date}`;

export const seconds = (year: number, month: number, date: number): number => Date.UTC(year, month - 1, date) / 1000;
