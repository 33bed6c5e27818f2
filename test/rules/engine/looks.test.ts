/*
 * Reads the fragment shaders as text and requires `highp` at the start of lines that use
 * `gl_FragCoord` or `fract(`, where sixteen bits are too coarse.
 */
import { expect, test } from 'vitest';
import { looks } from '../../../src/engine/materials/looks';

test('no shader counts with places on the screen in the sixteen bits of a cheap phone', () => {
  for (const [name, look] of Object.entries(looks)) {
    if (!('fragment' in look)) continue;
    const places = look.fragment.split('\n').filter((line) => /gl_FragCoord|fract\(/.test(line));
    for (const line of places) expect(line, name).toMatch(/^\s*highp /);
  }
});
