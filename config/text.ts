/** One text in simplified Chinese and English; traditional Chinese is made from the former. */
export interface Words {
  sc: string;
  en: string;
}

const texts = new Map<string, Words>();

/**
 * A text, written where it is used; answers its id for the row. The ids appear as fields of server markup
 * (`[id,argument]`), so they hold letters, digits and "_" only.
 */
export function text(id: string, sc: string, en: string): string {
  if (!/^\w+$/.test(id)) throw new Error(`Text id "${id}" holds something other than letters, digits and "_"`);
  const old = texts.get(id);
  if (old !== undefined && (old.sc !== sc || old.en !== en)) throw new Error(`Two texts have the id "${id}"`);
  texts.set(id, { sc, en });
  return id;
}

/** All texts of the tables that have been imported. */
export function allTexts(): ReadonlyMap<string, Words> {
  return texts;
}
