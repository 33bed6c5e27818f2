import type { FontFile } from '../../engine/assets/FontFile';
import { Letters } from '../../engine/assets/FontFile';
import { Glyphs } from '../../engine/text/Glyphs';
import { only } from '../../engine/World';
import type { Measure } from './layout';

/** For texts that are shown before the fonts are there, in the machine's own letters. */
const ROUGH: Measure = {
  advance: (letter) => Glyphs.I.advance(letter) ?? (letter.charCodeAt(0) > 0x2e80 ? 1 : 0.55),
  ascent: 0.88,
  descent: 0.22,
};

/** The measures of the language's font. */
export class Fonts {
  static get I(): Fonts {
    return only(Fonts);
  }

  measure: Measure = ROUGH;
  /** Families with the letters that the first screens do not show. */
  next: readonly string[] = [];

  setFonts(file: FontFile, lang: string): void {
    this.measure = new Letters(file, lang);
    this.next = file.stacks[lang]?.next ?? [];
  }
}
