import { Blob as FontBlob, Face, Font } from 'harfbuzzjs';
import { existsSync, readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { traditional } from '../../config/traditional';
import type { FontFace, FontFile } from '../../src/engine/assets/FontFile';
import { BUILD, filesUnder, remembered, writeFile } from '../cache';
import { FIRST_LETTERS } from './firstLetters';
import { PLAIN_LOOK, plainFace } from './plainFace';

interface Source {
  file: string;
  /** Which of the wanted letters it is asked for. */
  takes: RegExp;
  /** Only the letters of one part of the game. Without it: all. */
  only?: keyof Parts;
  /** Only letters that these fonts have, too. */
  like?: string[];
}

type Parts = ReturnType<typeof partsOf>;

/** The letters of the first screens, those of the game's other texts, and what players type besides. */
function partsOf(own: string, typed: string) {
  const { titles, texts } = FIRST_LETTERS;
  const signs = [...own].filter((letter) => !CHARACTERS.test(letter)).join('');
  const without = (letters: string, known: string): string =>
    [...letters].filter((letter) => !known.includes(letter)).join('');
  const inTraditional = traditional(titles + texts) + FIRST_LETTERS.traditional + signs;
  return {
    all: own + typed,
    titles: titles + signs,
    otherTitles: without(own, titles + signs),
    texts,
    otherTexts: without(own, texts),
    traditional: inTraditional,
    otherTraditional: without(own, inTraditional),
    typed: without(typed, own),
  };
}

const CHINESE = /[\u2e80-\uffff]/u;
const ANY = /[^]/u;
/** The figures and letters of the Chinese fonts are hard to read: a 0 looks like a character, a point like a comma, ¥ like ×. */
const NO_LATIN = /[^!-~¥]/u;
const CHARACTERS = /[\u4e00-\u9fff]/u;

const KUAILE = { file: 'zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2', takes: NO_LATIN };
const HUNINN = { file: 'huninn/files/huninn-chinese-traditional-400-normal.woff2', takes: NO_LATIN };
const PLAIN = { file: `plain ${PLAIN_LOOK}`, takes: CHARACTERS };

const original = async ({ file }: Source, letters: string): Promise<Uint8Array> =>
  file === PLAIN.file
    ? remembered('fonts', `${file} ${letters}`, () => plainFace(letters))
    : readFileSync(`node_modules/@fontsource/${file}`);

/** Some signs of the traditional font come in packages of their own. */
const SOURCES: Record<string, Source> = {
  KuaiLe: { ...KUAILE, only: 'titles' },
  KuaiLeMore: { ...KUAILE, only: 'otherTitles' },
  KuaiLeTyped: { ...KUAILE, only: 'typed' },
  Plain: { ...PLAIN, only: 'texts' },
  PlainMore: { ...PLAIN, only: 'otherTexts', like: ['KuaiLe', 'KuaiLeMore'] },
  Huninn: { ...HUNINN, only: 'traditional' },
  HuninnMore: { ...HUNINN, only: 'otherTraditional' },
  HuninnTyped: { ...HUNINN, only: 'typed' },
  HuninnMarks1: { file: 'huninn/files/huninn-119-400-normal.woff2', takes: /[；]/u },
  HuninnMarks2: { file: 'huninn/files/huninn-122-400-normal.woff2', takes: /[！？（）]/u },
  HuninnMarks3: { file: 'huninn/files/huninn-123-400-normal.woff2', takes: /[，：]/u },
  Fredoka: { file: 'fredoka/files/fredoka-latin-600-normal.woff2', takes: ANY },
};

const KUAILES = ['KuaiLe', 'KuaiLeMore', 'KuaiLeTyped'];
const HUNINNS = ['Huninn', 'HuninnMore', 'HuninnTyped'];
const MARKS = ['HuninnMarks1', 'HuninnMarks2', 'HuninnMarks3'];

const STACKS = {
  sc: [...KUAILES, ...HUNINNS, 'Fredoka'],
  tc: [...HUNINNS, ...MARKS, ...KUAILES, 'Fredoka'],
  en: ['Fredoka', ...KUAILES, ...HUNINNS],
};

/** The playful shapes of the titles cannot be read when they are small. */
const SMALL: Partial<Record<keyof typeof STACKS, string[]>> = { sc: ['Plain', 'PlainMore'] };

/** What the first screens show in the language. */
const FIRST: Record<keyof typeof STACKS, string[]> = {
  sc: ['KuaiLe', 'Plain', 'Fredoka'],
  tc: ['Huninn', ...MARKS, 'Fredoka'],
  en: ['Fredoka'],
};

/** What the other texts need. */
const NEXT: typeof FIRST = { sc: ['KuaiLeMore', 'PlainMore'], tc: ['HuninnMore'], en: [] };

/** The same fonts as files for drawing words in pictures. */
export async function wordFonts(): Promise<string[]> {
  return Promise.all(
    ['KuaiLe', 'Huninn', 'Fredoka'].map(async (name) => {
      const file = `${BUILD}/cache/words/${name}.ttf`;
      if (!existsSync(file)) {
        const original = readFileSync(`node_modules/@fontsource/${SOURCES[name]?.file}`);
        writeFile(file, await subsetFont(original, ownLetters() + typedLetters(), { targetFormat: 'truetype' }));
      }
      return file;
    }),
  );
}

/** Cuts the fonts to the letters that the game uses and those that players type, and measures them. */
export async function makeFonts(): Promise<void> {
  const parts = partsOf(ownLetters(), typedLetters());
  const all: FontFile = { faces: {}, stacks: {} };
  const reaches: Record<string, Map<string, Reach>> = {};
  for (const [name, source] of Object.entries(SOURCES)) {
    const known = source.like?.flatMap((like) => all.faces[like]?.widths.map(([, some]) => some) ?? []).join('');
    const wanted = new Set(source.only ? parts[source.only] : parts.all);
    const letters = [...wanted]
      .sort()
      .filter((letter) => source.takes.test(letter) && (known?.includes(letter) ?? true))
      .join('');
    const cut = (format: 'woff2' | 'truetype'): Promise<Uint8Array> =>
      remembered('fonts', `2 ${format} ${source.file} ${letters}`, async () =>
        // Without these tables every letter has one shape and one width, and texts can be measured by adding up.
        subsetFont(await original(source, letters), letters, {
          targetFormat: format,
          noHinting: true,
          dropTables: ['GPOS', 'GSUB', 'GDEF', 'kern'],
        }),
      );
    const file = `font/${name}.woff2`;
    writeFile(`${BUILD}/assets/resources/${file}`, await cut('woff2'));
    const { face, reach } = measure(await cut('truetype'));
    all.faces[name] = { file, ...face };
    reaches[name] = reach;
  }
  for (const [lang, names] of Object.entries(STACKS)) {
    const middles = [...TYPICAL[lang as keyof typeof TYPICAL]].map((letter): number => {
      const face = names.find((name) => reaches[name]?.has(letter)) ?? '';
      const [above, below] = reaches[face]?.get(letter) ?? [0, 0];
      return (above - below) / 2;
    });
    const middle = Math.round(middles.reduce((sum, one) => sum + one, 0) / middles.length);
    all.stacks[lang] = {
      faces: names,
      first: FIRST[lang as keyof typeof STACKS],
      next: NEXT[lang as keyof typeof STACKS],
      ...(lang in SMALL && { small: SMALL[lang as keyof typeof STACKS] }),
      top: LINE / 2 + middle,
      bottom: LINE / 2 - middle,
    };
  }
  writeFile(`${BUILD}/assets/resources/font/fonts.json`, JSON.stringify(all));
}

/** Above and below the base line. */
type Reach = [number, number];
/** The middle of these letters is the middle of a line, so that texts stand in the middle of their buttons. */
const TYPICAL = { sc: '国菜领取确定8', tc: '國菜領取確定8', en: 'HEB80dab' };
const ALL_TYPICAL = Object.values(TYPICAL).join('');
/** The height of a line. */
const LINE = 1160;

function measure(truetype: Uint8Array): { face: Omit<FontFace, 'file'>; reach: Map<string, Reach> } {
  const face = new Face(new FontBlob(new Uint8Array(truetype).buffer), 0);
  const font = new Font(face);
  const part = (value: number): number => Math.round((value * 10_000) / face.upem) / 10;
  const byWidth = new Map<number, string>();
  const reach = new Map<string, Reach>();
  for (const code of face.collectUnicodes()) {
    const glyph = font.glyph(code);
    if (glyph === undefined) continue;
    const letter = String.fromCodePoint(code);
    const width = part(font.glyphHAdvance(glyph));
    byWidth.set(width, (byWidth.get(width) ?? '') + letter);
    const box = ALL_TYPICAL.includes(letter) ? font.glyphExtents(glyph) : null;
    if (box) reach.set(letter, [part(box.yBearing), part(-box.yBearing - box.height)]);
  }
  const { ascender, descender } = font.hExtents();
  const widths = [...byWidth].sort(([a], [b]) => a - b);
  return { face: { ascent: part(ascender), descent: part(-descender), widths }, reach };
}

/** Where texts that players see are written. */
const TEXTS = ['config', 'src', 'server'];

const typedLetters = (): string => table('gb2312', [0xa1, 0xa3], [0xb0, 0xd7]) + table('big5', [0xa4, 0xc6]);

function ownLetters(): string {
  const letters = new Set<string>();
  const add = (text: string): void => {
    for (const letter of text) if (letter > ' ') letters.add(letter);
  };
  letters.add(' ').add('\u00a0').add('\u3000');
  for (let code = 0x21; code < 0x100; code++) if (code < 0x7f || code > 0xa0) add(String.fromCharCode(code));
  add('–—‘’“”…·×÷←↑→↓★☆●○■□▲△▼▽◆◇♪√');
  for (const file of TEXTS.flatMap(filesUnder)) {
    if (!/\.(ts|tsx|json)$/.test(file)) continue;
    const lines = readFileSync(file, 'utf8')
      .split('\n')
      .filter((line) => CHINESE.test(line))
      .join('\n');
    add(lines);
    add(traditional(lines));
  }
  return [...letters].join('');
}

/** The rows of an old character set that holds the common characters first. */
function table(encoding: string, ...rows: [number, number][]): string {
  const decoder = new TextDecoder(encoding);
  let text = '';
  for (const [from, to] of rows) {
    for (let high = from; high <= to; high++) {
      for (let low = 0x40; low <= 0xfe; low++) {
        const letter = decoder.decode(Uint8Array.of(high, low));
        if (letter.length === 1 && letter !== '\ufffd') text += letter;
      }
    }
  }
  return text;
}
