import type { Lang, TextStyleDef } from '../../src/uikit/PackageFile';
import { layoutText } from '../../src/uikit/text/layout';
import { parseMarkup } from '../../src/uikit/text/markup';
import { Fonts } from './fonts';

export interface Size {
  w: number;
  h: number;
}

let fonts: Fonts | undefined;

/** The size of a text as the game draws it; lines break at `room` pixels if it is given. */
export function measure(text: string, style: TextStyleDef, lang: Lang, rich = false, room = Infinity): Size {
  fonts ??= new Fonts();
  const { size, leading = 0, spacing = 0 } = style;
  const runs = rich ? parseMarkup(text) : [{ text }];
  const { width, height } = layoutText(runs, fonts.of(lang), { size, leading, spacing, width: room });
  return { w: Math.ceil(width), h: Math.ceil(height) };
}

/** The width of the widest word; one that is wider than its box would be cut in two. */
export function widestWord(text: string, style: TextStyleDef, lang: Lang): number {
  const words = text.match(/[\w'-]+/g) ?? [];
  return Math.max(0, ...words.map((word) => measure(word, style, lang).w));
}
