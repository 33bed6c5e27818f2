import { existsSync, readFileSync } from 'node:fs';
import { Letters, type FontFile } from '../../src/engine/assets/FontFile';
import type { Lang } from '../../src/uikit/PackageFile';
import { BUILD } from '../cache';

export const FONTS = `${BUILD}/assets/resources/font/fonts.json`;

/** What is known before the fonts are cut: wide signs are square, others about half as wide. */
const ROUGH: FontFile = {
  faces: {
    Rough: {
      file: '',
      ascent: 900,
      descent: 200,
      widths: [
        [280, " .,:;'|!iljI()[]"],
        [560, Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('')],
      ],
    },
  },
  stacks: {},
};
for (const lang of ['sc', 'tc', 'en']) ROUGH.stacks[lang] = { faces: ['Rough'], top: 940, bottom: 220 };

/** The letters of each language, measured by the art build. */
export class Fonts {
  private readonly letters = new Map<Lang, Letters>();
  private readonly file: FontFile = existsSync(FONTS) ? (JSON.parse(readFileSync(FONTS, 'utf8')) as FontFile) : ROUGH;

  of(lang: Lang): Letters {
    let letters = this.letters.get(lang);
    if (!letters) this.letters.set(lang, (letters = new Letters(this.file, lang)));
    return letters;
  }
}
