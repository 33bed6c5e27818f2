import { only } from '../../engine/World';
import { LanguageSC } from './LanguageSC';
import type { LanguageTable } from './LanguageTable';

class TableInForce {
  table: LanguageTable = LanguageSC;
}

/** The texts that the code shows, in the language of the running client: `Language.Login.Tip`. */
export const Language = Object.defineProperties(
  {},
  Object.fromEntries(
    (Object.keys(LanguageSC) as (keyof LanguageTable)[]).map((group) => [
      group,
      { enumerable: true, get: () => only(TableInForce).table[group] },
    ]),
  ),
) as LanguageTable;

export function useLanguage(table: LanguageTable): void {
  only(TableInForce).table = table;
}

/** The text of a number in one of the language's lists. */
export const textOf = (texts: Readonly<Record<number, string>>, key: number): string => texts[key] ?? '';
