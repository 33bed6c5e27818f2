import type { Align, VAlign } from '../PackageFile';
import type { Run } from './markup';

/** What the layout asks of a font; lengths are parts of the font size. */
export interface Measure {
  advance(letter: string): number;
  readonly ascent: number;
  readonly descent: number;
}

export interface LayoutOptions {
  size: number;
  /** Lines break here; absent: only at line ends in the text. */
  width?: number;
  leading?: number;
  spacing?: number;
  /** Width over height of a picture in the text. */
  shapeOf?: (picture: string) => number;
}

/** A letter or picture with its place: x of its left edge, y of its base line, from the text's top left corner. */
export interface Placed {
  letter: string;
  x: number;
  y: number;
  width: number;
  size: number;
  run: Run;
}

export interface Line {
  /** Without the blanks at its end. */
  width: number;
  top: number;
  height: number;
  placed: Placed[];
}

export interface Layout {
  width: number;
  height: number;
  lines: Line[];
}

/** Chinese and full-width signs: a line may break before and after them. */
const WIDE = /[\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef]/;
/** Closing signs never begin a line. */
const CLOSING = /[，。！？：；、）》」』”’…,.!?:;)%]/;
/** Opening signs never end one. */
const OPENING = /[（《「『“‘(]/;

/** A line may break after a hyphen that stands before one of these, but not after a minus sign. */
const LETTER = /[a-z]/i;

/** A line that is narrower than so many letters looks lost at the end of a paragraph. */
const LOST = 2.5;
/** So many words may move down to keep such a line company. */
const MOST_MOVED = 4;

interface Broken {
  placed: Placed[];
  /** The line before it belongs to the same paragraph. */
  goesOn: boolean;
  /** It ends within a word that is wider than all the room. */
  isCut: boolean;
}

/** Breaks a text into lines. The package compiler measures with it, too, so both always agree. */
export function layoutText(runs: readonly Run[], font: Measure, options: LayoutOptions): Layout {
  const lines = shareOut(runs, font, options).map(({ placed }): Line => ({ width: 0, top: 0, height: 0, placed }));
  let top = 0;
  let widest = 0;
  for (const one of lines) {
    const size = sizeOf(one.placed) || options.size;
    one.top = top;
    one.height = size * (font.ascent + font.descent);
    one.width = inkOf(one.placed);
    for (const placed of one.placed) placed.y = top + size * font.ascent;
    widest = Math.max(widest, one.width);
    top += one.height + (options.leading ?? 0);
  }
  return { width: widest, height: top - (options.leading ?? 0), lines };
}

/**
 * No paragraph ends in a lost word, if a little less room for all lines brings it company. What is no Chinese, such as
 * "+10%" behind Chinese signs, stays alone where its company would be half a word.
 */
function shareOut(runs: readonly Run[], font: Measure, options: LayoutOptions): Broken[] {
  const full = breakLines(runs, font, options, options.width ?? Infinity);
  let lines = full;
  let readable: Broken[] | undefined;
  for (let moved = 0; moved <= MOST_MOVED; moved++) {
    const lost = lines.flatMap((line, i) => (isLost(line, lines[i + 1]) ? [i] : []));
    const [first] = lost;
    if (first === undefined) return readable && cutsIn(readable) < cutsIn(lines) ? readable : lines;
    if (lost.every((i) => WIDE.test(lastOf(lines[i - 1])) && !WIDE.test(firstOf(lines[i])))) readable ??= lines;
    lines = breakLines(runs, font, options, inkOf(lines[first - 1]?.placed ?? []) - 0.01);
    if (lines.length > full.length || lines.some(({ isCut }) => isCut)) break;
  }
  return readable ?? full;
}

const isLost = ({ placed, goesOn }: Broken, next: Broken | undefined): boolean =>
  goesOn && !next?.goesOn && inkOf(placed) < LOST * sizeOf(placed);

/** How many lines begin with a Chinese sign that may belong to the word, or the number, before it. */
const cutsIn = (lines: readonly Broken[]): number =>
  lines.filter((line, i) => {
    const [last, first] = [lastOf(lines[i - 1]), firstOf(line)];
    return line.goesOn && WIDE.test(first) && !OPENING.test(first) && !CLOSING.test(last);
  }).length;

const firstOf = (line: Broken | undefined): string => line?.placed[0]?.letter ?? '';
const lastOf = (line: Broken | undefined): string => line?.placed.at(-1)?.letter ?? '';

function breakLines(runs: readonly Run[], font: Measure, options: LayoutOptions, room: number): Broken[] {
  const spacing = options.spacing ?? 0;
  const lines: Broken[] = [];
  let goesOn = false;
  let line: Placed[] = [];
  /** What stays together: a word with the blanks behind it, or one wide sign with the opening and closing signs beside it. */
  let word: Placed[] = [];
  let x = 0;
  let wordX = 0;

  const flushWord = (): void => {
    const ink = inkOf(word);
    if (line.length > 0 && x + ink > room) endLine(true);
    for (const one of word) {
      if (x + one.width > room && line.length > 0 && one.letter !== ' ') endLine(true, true);
      one.x = x;
      x += one.width;
      line.push(one);
    }
    word = [];
    wordX = 0;
  };
  const endLine = (willGoOn: boolean, isCut = false): void => {
    lines.push({ placed: line, goesOn, isCut });
    goesOn = willGoOn;
    line = [];
    x = 0;
  };

  for (const run of runs) {
    const size = run.size ?? options.size;
    if (run.picture) {
      flushWord();
      const width = size * 1.2 * (options.shapeOf?.(run.picture) ?? 1);
      word.push({ letter: '', x: 0, y: 0, width, size, run });
      flushWord();
      continue;
    }
    for (const letter of run.text) {
      if (letter === '\n') {
        flushWord();
        endLine(false);
        continue;
      }
      const last = word[word.length - 1];
      const breaks =
        last !== undefined &&
        !CLOSING.test(letter) &&
        !OPENING.test(last.letter) &&
        (WIDE.test(letter) ||
          WIDE.test(last.letter) ||
          (last.letter === ' ' && letter !== ' ') ||
          (last.letter === '-' && word.length > 3 && LETTER.test(letter)));
      if (breaks) flushWord();
      const width = font.advance(letter) * size + spacing;
      word.push({ letter, x: wordX, y: 0, width, size, run });
      wordX += width;
    }
  }
  flushWord();
  endLine(false);
  return lines;
}

const sizeOf = (placed: readonly Placed[]): number => placed.reduce((most, { size }) => Math.max(most, size), 0);

function inkOf(placed: readonly Placed[]): number {
  let width = 0;
  let ink = 0;
  for (const one of placed) {
    width += one.width;
    if (one.letter !== ' ') ink = width;
  }
  return ink;
}

const SIDE: Record<Align | VAlign, number> = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** How far a line, or the whole text, stands from the box's left or upper edge. */
export const alignBy = (side: Align | VAlign | undefined, room: number, taken: number): number =>
  (room - taken) * SIDE[side ?? 'left'];
