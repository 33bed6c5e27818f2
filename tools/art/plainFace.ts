import { Font, type TTF } from 'fonteditor-core';
import { readFileSync, readdirSync } from 'node:fs';
import subsetFont from 'subset-font';

const FOLDER = 'node_modules/@fontsource-variable/chiron-goround-tc/files';
/** Each of these files has some letters of the font. */
const PART = /-\d+-wght-normal\.woff2$/;
const WEIGHT = 560;

/** In thousandths of the font size: as wide as the letters of the titles' font, and in the middle of the same line. */
const WIDTH = 920;
const RISE = 15;
const SCALE = 0.96;
/** The font size in the font's own units. The 1000 that it comes with make it a fifth larger, and nobody sees it. */
const UNITS = 400;

/** Changes with all that decides how the letters look. */
export const PLAIN_LOOK = [WEIGHT, WIDTH, SCALE, RISE, UNITS].join(' ');

/** Makes one font of the many files. Texts measure the same in it as in the titles' font. */
export async function plainFace(letters: string): Promise<Uint8Array> {
  let font: TTF.TTFObject | undefined;
  for (const name of readdirSync(FOLDER)) {
    if (!PART.test(name)) continue;
    const part = await subsetFont(readFileSync(`${FOLDER}/${name}`), letters, {
      targetFormat: 'truetype',
      noHinting: true,
      variationAxes: { wght: WEIGHT },
      dropTables: ['GPOS', 'GSUB', 'GDEF', 'BASE', 'vhea', 'vmtx', 'VORG'],
    });
    const read = Font.create(Buffer.from(part), { type: 'ttf' }).get();
    font ??= { ...read, glyf: read.glyf.slice(0, 1) };
    font.glyf.push(...read.glyf.filter(({ unicode }) => unicode?.length > 0).map(fitted));
  }
  if (!font) throw new Error(`${FOLDER} has no font`);
  font.head = { ...font.head, unitsPerEm: UNITS };
  font.hhea = { ...font.hhea, ...inUnits(font.hhea, ['ascent', 'descent', 'lineGap']) };
  font['OS/2'] = { ...font['OS/2'], ...inUnits(font['OS/2'], LINE) };
  return Font.create().set(font).write({ type: 'ttf', toBuffer: true });
}

const LINE = ['sTypoAscender', 'sTypoDescender', 'sTypoLineGap', 'usWinAscent', 'usWinDescent'] as const;

const inUnits = <K extends string>(table: Record<K, number>, keys: readonly K[]): Partial<Record<K, number>> =>
  Object.fromEntries(keys.map((key) => [key, Math.round((table[key] * UNITS) / 1000)])) as Partial<Record<K, number>>;

function fitted(glyph: TTF.Glyph): TTF.Glyph {
  const k = UNITS / 1000;
  const left = (WIDTH - SCALE * glyph.advanceWidth) / 2;
  const place = (x: number): number => Math.round((x * SCALE + left) * k);
  const rise = (y: number): number => Math.round((y * SCALE + RISE) * k);
  return {
    ...glyph,
    contours: glyph.contours.map((line) => line.map(({ x, y, onCurve }) => ({ x: place(x), y: rise(y), onCurve }))),
    ...{ xMin: place(glyph.xMin), xMax: place(glyph.xMax), yMin: rise(glyph.yMin), yMax: rise(glyph.yMax) },
    leftSideBearing: place(glyph.xMin),
    advanceWidth: WIDTH * k,
  };
}
