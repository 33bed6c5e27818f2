/** One text in simplified Chinese and English; traditional Chinese is converted at build time unless it is given. */
export interface Words {
  sc: string;
  en: string;
  tc?: string;
}

const texts = new Map<string, Words>();

/**
 * A text, written where it is used; answers its id for the row. The ids appear as fields of server markup
 * (`[id,argument]`), so they hold letters, digits and "_" only.
 */
export function text(id: string, sc: string, en: string, tc?: string): string {
  if (!/^\w+$/.test(id)) throw new Error(`Text id "${id}" holds something other than letters, digits and "_"`);
  const words: Words = tc === undefined ? { sc, en } : { sc, en, tc };
  const old = texts.get(id);
  if (old !== undefined && (old.sc !== sc || old.en !== en)) throw new Error(`Two texts have the id "${id}"`);
  texts.set(id, words);
  return id;
}

/** All texts of the tables that have been imported. */
export function allTexts(): ReadonlyMap<string, Words> {
  return texts;
}
