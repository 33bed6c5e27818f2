import type { Lang, TextStyleDef } from '../../src/uikit/PackageFile';
import { Fonts } from './fonts';

export interface Size {
  w: number;
  h: number;
}

let fonts: Fonts | undefined;

const TAGS = /<\/?[a-z]+[^>]*>|\[\/?url[^\]]*\]/g;
/** Signs that may start a new line before or after them: Chinese, Japanese and full-width ones. */
const WIDE = /[\u2E80-\u9FFF\uF900-\uFAFF\uFF00-\uFFEF]/;

/** The size of a text as it is drawn; lines break at `room` pixels if it is given. */
export function measure(text: string, style: TextStyleDef, lang: Lang, rich = false, room = Infinity): Size {
  const font = (fonts ??= new Fonts()).of(lang);
  const spacing = style.spacing ?? 0;
  const wide = (part: string) => {
    let sum = 0;
    for (const sign of part) sum += font.advance(sign) * style.size + spacing;
    return sum;
  };
  let lines = 0;
  let widest = 0;
  for (const line of (rich ? text.replace(TAGS, '') : text).split('\n')) {
    let x = 0;
    lines++;
    for (const piece of piecesOf(line)) {
      const w = wide(piece);
      if (x > 0 && x + wide(piece.trimEnd()) > room) {
        lines++;
        x = 0;
      }
      x += w;
      widest = Math.max(widest, x - (w - wide(piece.trimEnd())));
    }
  }
  const height = lines * (font.ascent + font.descent) * style.size + (lines - 1) * (style.leading ?? 0);
  return { w: Math.ceil(widest), h: Math.ceil(height) };
}

/** What stays together in a line: words with the blanks behind them, or single wide signs. */
function piecesOf(line: string): string[] {
  const pieces: string[] = [];
  let word = '';
  for (const sign of line) {
    if (WIDE.test(sign)) {
      if (word) pieces.push(word);
      word = '';
      pieces.push(sign);
    } else if (sign !== ' ' && word.endsWith(' ')) {
      pieces.push(word);
      word = sign;
    } else word += sign;
  }
  if (word) pieces.push(word);
  return pieces;
}
