/** `font/fonts.json` of the resources: the game's fonts, and all that is needed to measure texts without a screen. */
export interface FontFile {
  /** Family name → its file and its letters. */
  faces: Record<string, FontFace>;
  stacks: Record<string, FontStack>;
}

/** The fonts of a language. */
export interface FontStack {
  /** Family names, in the order in which a letter is looked for. */
  faces: string[];
  /** Looked at first for small letters. A letter is as wide in them as in the others. */
  small?: string[];
  /** Those that the first screen waits for; each of the others is fetched when a letter needs it. */
  first?: string[];
  /** Those that the game's other texts need. */
  next?: string[];
  /** How far a line reaches above and below the base line; its letters stand in the middle. */
  top: number;
  bottom: number;
}

/** Lengths are in thousandths of the font size. */
export interface FontFace {
  /** Path among the resources. */
  file: string;
  /** The line's reach above and below the base line. */
  ascent: number;
  descent: number;
  /** Letters by their advance. There is no kerning, so a text is as wide as its letters together. */
  widths: [advance: number, letters: string][];
}

/** What one letter takes up, looked up in a language's fonts one after the other. */
export class Letters {
  private readonly all: FontFace['widths'];
  /** Those that have been asked for: the fonts have many thousands. */
  private readonly widths = new Map<string, number>();
  /** Of a line, as parts of the font size. */
  readonly ascent: number;
  readonly descent: number;

  constructor(file: FontFile, lang: string) {
    const stack = file.stacks[lang];
    this.all = (stack?.faces ?? []).flatMap((name) => file.faces[name]?.widths ?? []);
    this.ascent = (stack?.top ?? 900) / 1000;
    this.descent = (stack?.bottom ?? 200) / 1000;
  }

  /** The width of a letter as a part of the font size; one that no font has is as wide as it is high. */
  advance(letter: string): number {
    let width = this.widths.get(letter);
    if (width === undefined) {
      const [advance = 1000] = this.all.find(([, letters]) => letters.includes(letter)) ?? [];
      width = advance / 1000;
      this.widths.set(letter, width);
    }
    return width;
  }

  width(text: string, size: number): number {
    let sum = 0;
    for (const letter of text) sum += this.advance(letter);
    return sum * size;
  }
}
