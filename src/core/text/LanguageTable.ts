import type { LanguageSC } from './LanguageSC';

/** The same keys, lists of the same lengths, but any texts. Records with numbers as keys may be asked for any number. */
type Texts<T> = T extends string
  ? string
  : T extends readonly unknown[]
    ? { readonly [K in keyof T]: string }
    : keyof T extends number
      ? { readonly [K in keyof T]: string } & { readonly [row: number]: string }
      : { readonly [K in keyof T]: Texts<T[K]> };

/** One table for each language: a key that one of them lacks does not compile. */
export type LanguageTable = Texts<typeof LanguageSC>;
