import { config_filter_list } from './config_filter_list';

const { phrases, parts, words } = config_filter_list;

/** Keeps insults and false officials out of names. */
export class ChatFilter {
  /** Case, wide letters, and signs between the letters do not hide a banned word. */
  static IsIllegal(text: string): boolean {
    const plain = text.normalize('NFKC').toLowerCase();
    const unsigned = plain.replace(/[^\p{L}\p{N}\s]/gu, '');
    const joined = unsigned.replace(/\s/g, '');
    return (
      phrases.some((phrase) => joined.includes(phrase)) ||
      parts.some((part) => unsigned.includes(part)) ||
      (plain.match(/[a-z]+/g) ?? []).some((word) => words.includes(word))
    );
  }
}
