import { type Container, DOMAdapter, ImageSource, Rectangle, Texture } from 'pixi.js';
import { guard } from '../Errors';
import { Stage } from '../Stage';
import { only } from '../World';

const PAGE = 1024;
/** Beyond so many pages everything is drawn anew; a sharper screen gets more of them. */
const MOST_PAGES = 4;

/** The Chinese fonts have one weight only, and it is faint beside the Latin one: their strokes are drawn wider. */
const CHINESE = /[\u2e80-\u9fff]/u;
const BOLDER = 0.012;

/** Letters up to this size are for reading; larger ones are titles and buttons, and may be playful. */
export const SMALL = 30;

const sharpness = (): number => Math.max(1, Math.min(3, Stage.I.pixels));

function isShown(view: Container): boolean {
  const top = Stage.I.root.view;
  for (let at: Container | null = view; at?.visible; at = at.parent) if (at === top) return true;
  return false;
}

export interface Glyph {
  texture: Texture;
  /** From the letter's place on the base line to the picture's top left corner, in the text's units. */
  left: number;
  top: number;
  width: number;
  height: number;
}

interface Page {
  source: ImageSource;
  pen: CanvasRenderingContext2D;
  x: number;
  y: number;
  row: number;
}

/**
 * Pictures of letters, each drawn once for its size and outline, in white: the colour comes from the tint. A text that
 * changes costs nothing but a new list of pictures.
 */
export class Glyphs {
  static get I(): Glyphs {
    return only(Glyphs);
  }

  /** Families in the order in which a letter is looked for. */
  families = 'sans-serif';
  /** The same for letters up to the size `SMALL`. */
  smallFamilies = 'sans-serif';
  /** Told before a letter is drawn, so that its font can be fetched. */
  onNewLetter: (letter: string, isSmall: boolean) => void = () => {};
  private readonly glyphs = new Map<string, Glyph>();
  private readonly users = new Map<() => void, Container>();
  private readonly due = new Map<() => void, Container>();
  private pages: Page[] = [];
  private isFull = false;
  /** Pages with letters that the graphics card does not have yet. */
  private readonly changed = new Set<ImageSource>();

  get firstPage(): ImageSource | undefined {
    return this.pages[0]?.source;
  }

  familiesAt(size: number): string {
    return size <= SMALL ? this.smallFamilies : this.families;
  }

  /**
   * A text is given its words, size and colour one after the other. It is drawn once, before the first picture
   * that shows it: letters that nobody sees are never made.
   */
  drawSoon(draw: () => void, view: Container): void {
    if (Stage.I.hasScreen) this.due.set(draw, view);
    else draw();
  }

  /** Whoever shows glyphs redraws when they are made anew; the answer ends that. */
  use(redraw: () => void, view: Container): () => void {
    this.users.set(redraw, view);
    return () => {
      this.users.delete(redraw);
      this.due.delete(redraw);
    };
  }

  /** Forgets all pictures, for example when the fonts have arrived or the screen became sharper. */
  reset(): void {
    const old = this.pages;
    this.pages = [];
    this.changed.clear();
    this.glyphs.clear();
    this.users.forEach((view, redraw) => this.drawSoon(redraw, view));
    for (const { source, pen } of old) {
      // The renderer keeps the groups of textures that it has drawn with, and warns when one of them is destroyed.
      source.unload();
      pen.canvas.width = 0;
    }
  }

  /**
   * Brings what was drawn to the graphics card, before each picture. A page always goes there as a whole, so doing it for
   * every letter would hold up the screens with many new ones.
   */
  upload(): void {
    this.drawDue();
    if (this.isFull) {
      // Now, or the graphics card would carry a page too many. What is shown may fill more pages than that by itself.
      this.reset();
      this.drawDue();
      this.isFull = false;
    }
    for (const source of this.changed) source.update();
    this.changed.clear();
  }

  private drawDue(): void {
    this.due.forEach((view, draw) => {
      if (!isShown(view)) return;
      this.due.delete(draw);
      guard(draw, undefined);
    });
  }

  /** How wide the browser draws a letter, as a part of its size. Without a screen nobody draws it. */
  advance(letter: string): number | undefined {
    if (!Stage.I.hasScreen) return undefined;
    const { pen } = this.pages[this.pages.length - 1] ?? this.addPage();
    pen.font = `100px ${this.families}`;
    return pen.measureText(letter).width / 100;
  }

  /** A letter as it is drawn at a size; `outline` is how far its edge reaches out. */
  get(letter: string, size: number, outline: number): Glyph | undefined {
    if (!Stage.I.hasScreen) return undefined;
    const key = `${letter} ${size} ${outline}`;
    let glyph = this.glyphs.get(key);
    if (!glyph) {
      glyph = this.draw(letter, size, outline);
      this.glyphs.set(key, glyph);
    }
    return glyph;
  }

  private draw(letter: string, size: number, reach: number): Glyph {
    const outline = reach + (CHINESE.test(letter) ? Math.min(0.7, size * BOLDER) : 0);
    this.onNewLetter(letter, size <= SMALL);
    const sharp = sharpness();
    const font = `${size * sharp}px ${this.familiesAt(size)}`;
    let page = this.pages[this.pages.length - 1] ?? this.addPage();
    page.pen.font = font;
    const m = page.pen.measureText(letter);
    const edge = Math.ceil(outline * sharp) + 1;
    const left = Math.ceil(m.actualBoundingBoxLeft) + edge;
    const top = Math.ceil(m.actualBoundingBoxAscent) + edge;
    const w = Math.max(1, left + Math.ceil(m.actualBoundingBoxRight) + edge);
    const h = Math.max(1, top + Math.ceil(m.actualBoundingBoxDescent) + edge);
    if (page.x + w > PAGE) {
      page.x = 0;
      page.y += page.row;
      page.row = 0;
    }
    if (page.y + h > PAGE) page = this.addPage();
    const pen = page.pen;
    pen.font = font;
    pen.fillStyle = '#fff';
    if (outline > 0) {
      pen.strokeStyle = '#fff';
      pen.lineJoin = 'round';
      pen.lineWidth = outline * sharp * 2;
      pen.strokeText(letter, page.x + left, page.y + top);
    }
    pen.fillText(letter, page.x + left, page.y + top);
    this.changed.add(page.source);
    const texture = new Texture({ source: page.source, frame: new Rectangle(page.x, page.y, w, h) });
    page.x += w;
    page.row = Math.max(page.row, h);
    return { texture, left: -left / sharp, top: -top / sharp, width: w / sharp, height: h / sharp };
  }

  private addPage(): Page {
    // Nothing ends here: some text is in the middle of being drawn.
    this.isFull ||= this.pages.length >= Math.round(MOST_PAGES * sharpness() ** 2);
    const canvas = DOMAdapter.get().createCanvas(PAGE, PAGE) as HTMLCanvasElement;
    // Letters are drawn by the processor: going to the graphics chip and back for each one takes five times as long.
    const pen = canvas.getContext('2d', { willReadFrequently: true });
    if (!pen) throw new Error('The browser gives no canvas to draw letters on.');
    const page: Page = { source: new ImageSource({ resource: canvas }), pen, x: 0, y: 0, row: 0 };
    this.pages.push(page);
    return page;
  }
}
