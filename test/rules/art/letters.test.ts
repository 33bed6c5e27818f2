/*
 * Checks how `Letters` measures text, first on a small font table made here, then on the built
 * fonts against the signs the game needs. The later tests read `fonts.json` from `.build`, so the
 * assets have to be built before they run.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { documents } from '../../../config';
import { type FontFile, Letters } from '../../../src/engine/assets/FontFile';

/**
 * Widths are thousandths of the font size: in `en`, "a bi" is 500 + 500 + 500 + 250 = 1750, thus
 * 1.75 sizes. Both faces have an "a", so the order of the stack decides: 0.5 in `en`, 1 in `sc`.
 */
const face = (...widths: [number, string][]) => ({ file: '', ascent: 900, descent: 200, widths });
const fonts: FontFile = {
  faces: { Round: face([500, 'ab '], [250, 'i']), Wide: face([1000, '花a']) },
  stacks: {
    en: { faces: ['Round', 'Wide'], top: 900, bottom: 200 },
    sc: { faces: ['Wide', 'Round'], top: 800, bottom: 100 },
  },
};

test.each([
  ['en', 'a bi', 1.75],
  ['en', 'a花', 1.5],
  ['sc', 'a花b', 2.5],
  // No font has it: the machine draws it, most likely as wide as it is high.
  ['en', 'a龘', 1.5],
  ['en', '', 0],
])('%s: "%s" is %d times as wide as its size', (lang, text, width) => {
  expect(new Letters(fonts, lang).width(text, 40)).toBeCloseTo(width * 40);
});

test.each([
  ['sc', 'config/language_cn_auto'],
  ['tc', 'config/language_tcn_auto'],
])("%s: the fonts of the game's own texts have every sign of the tables", (lang, table) => {
  const built = JSON.parse(readFileSync('.build/assets/resources/font/fonts.json', 'utf8')) as FontFile;
  const letters = [...(built.stacks[lang]?.first ?? []), ...(built.stacks[lang]?.next ?? [])].flatMap(
    (name) => built.faces[name]?.widths ?? [],
  );
  const known = new Set(letters.flatMap(([, signs]) => [...signs]));
  // Takes Chinese characters alone; Latin letters, digits and punctuation in the table are not
  // checked here.
  const signs = JSON.stringify(documents().get(table)).match(/[\u4e00-\u9fff]/g);
  expect([...new Set(signs)].filter((sign) => !known.has(sign))).toEqual([]);
});

test('prices are drawn in the font of their figures: the Chinese one has a ¥ that looks like ×', () => {
  const { faces, stacks } = JSON.parse(readFileSync('.build/assets/resources/font/fonts.json', 'utf8')) as FontFile;
  for (const { faces: names } of Object.values(stacks)) {
    // The first font in the order of the stack that has the sign, which is the one it is drawn
    // with.
    const fontOf = (sign: string) =>
      names.find((name) => faces[name]?.widths.some(([, signs]) => signs.includes(sign)));
    expect(fontOf('¥')).toBe(fontOf('6'));
  }
});
