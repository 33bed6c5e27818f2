import type { FontFile } from '../../engine/assets/FontFile';
import { Letters } from '../../engine/assets/FontFile';
import { only } from '../../engine/World';
import type { Measure } from './layout';

/** Widths for texts that are shown before the fonts are there. */
const ROUGH: Measure = {
  advance: (letter) => (letter.charCodeAt(0) > 0x2e80 ? 1 : 0.55),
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
