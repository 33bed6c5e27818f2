import { traditional } from '../../config/traditional';
import type { Lang } from '../../src/uikit/PackageFile';
import type { Say, Words } from './words/node';

export const LANGS: readonly Lang[] = ['sc', 'tc', 'en'];
/** The files that hold each language's texts. */
export const STRINGS: Record<Lang, string> = { sc: 'LocalizationSC', tc: 'LocalizationTC', en: 'LocalizationEn' };

export const isWords = (say: unknown): say is Words => typeof say === 'object' && say !== null && 'sc' in say;

/** The text in a language; one without languages is the same in all. */
export function inLang(say: Say, lang: Lang): string {
  if (!isWords(say)) return String(say);
  return lang === 'tc' ? traditional(say.sc) : say[lang];
}
