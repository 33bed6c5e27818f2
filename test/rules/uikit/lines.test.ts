/*
 * Checks where `layoutText` breaks a text and how wide its letters come out. The table uses a
 * made-up font and compares all lines as one string, while the last test lets `Fonts` measure on a
 * faked canvas. That canvas comes from a spy on an adapter shared by all of pixi.js, so it is
 * taken back after each test.
 */
import { DOMAdapter } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { Stage } from '../../../src/engine/Stage';
import { newWorld } from '../../../src/engine/World';
import { Fonts } from '../../../src/uikit/text/Fonts';
import { layoutText } from '../../../src/uikit/text/layout';

afterEach(() => vi.restoreAllMocks());

const font = { advance: () => 1, ascent: 1, descent: 0 };

/**
 * A letter advances 1 at size 10 and so takes 10 units, which makes `letters` the room counted in
 * letters.
 */
const linesOf = (text: string, letters: number): string =>
  layoutText([{ text }], font, { size: 10, width: letters * 10 })
    .lines.map(({ placed }) => placed.map(({ letter }) => letter).join(''))
    .join('|');

// Filling 16 letters greedily would leave "up" alone, so "gives" goes down with it. A closing
// space may overhang: "somewhere " has ten letters in a room of nine.
test.each([
  { what: 'breaks where the room ends', text: '一二三四五六七八', room: 5, lines: '一二三四五|六七八' },
  { what: 'leaves no letter alone at the end', text: '一二三四五六', room: 5, lines: '一二三|四五六' },
  { what: 'leaves no short word alone', text: 'it never gives up', room: 16, lines: 'it never |gives up' },
  { what: 'lets a word stand alone that has no company', text: 'somewhere up', room: 9, lines: 'somewhere |up' },
  {
    what: 'cuts no word for that',
    text: 'an unforgettable day it is',
    room: 14,
    lines: 'an |unforgettable |day it is',
  },
  { what: 'keeps paragraphs apart', text: '一二三四五\n六', room: 5, lines: '一二三四五|六' },
  {
    what: 'shares its letters out over all lines',
    text: '一二三四五六七八九十百',
    room: 5,
    lines: '一二三四|五六七八|九十百',
  },
  { what: 'ends no line with an opening sign', text: '一二三「四五」六七八', room: 4, lines: '一二三|「四五」|六七八' },
  { what: 'cuts no Chinese word to give a number company', text: '一二三四五六+9', room: 6, lines: '一二三四五六|+9' },
  { what: 'keeps a number with its unit', text: '一二三四五9秒', room: 6, lines: '一二三四五|9秒' },
  { what: 'never takes one line more for that', text: '一二三', room: 2, lines: '一二|三' },
])('a text $what', ({ text, room, lines }) => {
  expect(linesOf(text, room)).toBe(lines);
});

test('before the fonts are there, letters stand as the browser draws them', () => {
  newWorld();
  Stage.I.hasScreen = true;
  const pen = { font: '', measureText: (text: string) => ({ width: text === 'm' ? 97 : 28 }) };
  const canvas = { width: 0, height: 0, getContext: () => pen } as unknown as HTMLCanvasElement;
  // The inner `get()` runs before the mock value is set, so it still answers with the real
  // adapter, of which only `createCanvas` is replaced.
  vi.spyOn(DOMAdapter, 'get').mockReturnValue({ ...DOMAdapter.get(), createCanvas: () => canvas });
  const [first] = layoutText([{ text: 'mi' }], Fonts.I.measure, { size: 10 }).lines;
  // The canvas's 97 gives 9.7 at size 10, so its widths count as hundredths of the font size.
  expect(first?.placed.map(({ width }) => width)).toEqual([9.7, 2.8].map((width) => expect.closeTo(width)));
});
