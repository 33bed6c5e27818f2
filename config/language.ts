import { allTexts } from './text';
import { traditional } from './traditional';

/** All texts of the tables in one language; a missing id shows as itself. */
export interface LanguageTable {
  language: Record<string, { language: string }>;
}

const table = (of: (id: string) => string | undefined): LanguageTable => ({
  language: Object.fromEntries([...allTexts().keys()].sort().map((id) => [id, { language: of(id) ?? id }])),
});

/** Complete only when every table has been imported. */
export function languageTables(): Record<'SC' | 'TC' | 'En', LanguageTable> {
  const texts = allTexts();
  return {
    SC: table((id) => texts.get(id)?.sc),
    TC: table((id) => traditional(texts.get(id)?.sc ?? id)),
    En: table((id) => texts.get(id)?.en),
  };
}
