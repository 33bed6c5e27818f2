import { expect, test } from 'vitest';
import { type FontFile, Letters } from '../../../src/engine/assets/FontFile';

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
