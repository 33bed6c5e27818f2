/*
 * Shows a string either as glyphs drawn into one Graphics or, when the style names a font, as
 * picture letters. A new text is parsed into runs, the old layout is dropped, the box is refitted
 * if the element wants that, and drawing is requested. The layout is made when something first
 * needs it and kept until text, style or box make it stale. Glyph drawing is handed to Glyphs,
 * which gets the redraw callback, while picture letters are written at once.
 */
import { type Container, Graphics, type Texture } from 'pixi.js';
import { Glyphs } from '../engine/text/Glyphs';
import type { Align, ElementDef, PageValues, TextDef, TextStyleDef } from './PackageFile';
import { Fonts } from './text/Fonts';
import { alignBy, layoutText, type Layout, type Placed } from './text/layout';
import { parseMarkup, type Run } from './text/markup';
import { PictureLetters } from './text/PictureLetters';
import { findPicture } from './UiLoader';
import { UiObject } from './UiObject';

/** Letters never shrink below this part of their size to fit a box. */
const SMALLEST = 0.5;

/** A text in the language's font. What it shows is laid out by the same rules as in the package compiler. */
export class UiText extends UiObject {
  protected runs: Run[] = [];
  private words = '';
  private style: TextStyleDef = { size: 26, color: 0xffffff };
  private fitting: TextDef['fit'];
  private single = false;
  private isRich = false;
  /**
   * Undefined when stale. It belongs together with shrink, which layout sets anew, so shrink is
   * valid only after a call of layout.
   */
  private laid: Layout | undefined;
  private shrink = 1;
  private endUse: (() => void) | undefined;
  /**
   * One function for the object's whole life, given to both use and drawSoon. It checks the font
   * again because the style may have changed to picture letters since the drawing was requested.
   */
  private readonly redraw = (): void => (this.style.font ? undefined : this.drawGlyphs());

  override get text(): string {
    return this.words;
  }

  override set text(value: string) {
    if (value === this.words) return;
    this.words = value;
    this.parse();
    this.change();
  }

  override get color(): number {
    return this.style.color;
  }

  override set color(value: number) {
    this.restyle({ color: value });
  }

  get fontSize(): number {
    return this.style.size;
  }

  set fontSize(value: number) {
    this.restyle({ size: value });
  }

  get align(): Align {
    return this.style.align ?? 'left';
  }

  set align(value: Align) {
    this.restyle({ align: value });
  }

  setOutline(color: number, width: number): void {
    this.restyle({ outline: { color, width } });
  }

  /** "Package/Name" of letters that are pictures; empty for the language's font. */
  get font(): string {
    return this.style.font ?? '';
  }

  set font(value: string) {
    if (value !== this.font) this.restyle({ font: value });
  }

  get rich(): boolean {
    return this.isRich;
  }

  /** The size of the text itself, whatever the box. */
  get textWidth(): number {
    const drawn = this.node.content;
    return drawn instanceof PictureLetters ? drawn.length : this.layout().width * this.shrink;
  }

  /** What it would take without getting smaller to fit its box. */
  get fullWidth(): number {
    return this.layout().width;
  }

  get textHeight(): number {
    return this.style.font ? this.style.size : this.layout().height * this.shrink;
  }

  override setup(def: ElementDef): void {
    if (def.is === 'text') {
      this.isRich = def.rich ?? false;
      // Style and fit come before super.setup, whose setSize already leads to onResize and a draw.
      // The text comes after it, so that fitting starts from the element's box.
      this.style = def.style;
      this.fitting = def.fit;
      this.single = def.single ?? false;
    }
    super.setup(def);
    if (def.is === 'text') this.text = def.text;
  }

  override read(like: PageValues): PageValues {
    const out = super.read(like);
    if (like.size !== undefined) out.size = this.fontSize;
    return out;
  }

  override apply(values: PageValues): void {
    // A new font size can refit the box, so it goes first and the width and height of the page are
    // applied after it.
    if (values.size !== undefined) this.fontSize = values.size;
    super.apply(values);
  }

  protected restyle(change: Partial<TextStyleDef>): void {
    const keys = Object.keys(change) as (keyof TextStyleDef)[];
    // Compared by identity, so an outline from setOutline, a new object each time, counts as a
    // change even with equal values.
    if (keys.every((key) => this.style[key] === change[key])) return;
    // A copy, since setup takes the style object straight from the definition, which must not
    // change with this text.
    this.style = { ...this.style, ...change };
    // Runs are not kept up to date while picture letters are in use, so they are made anew when
    // the font changes.
    if (change.font !== undefined) this.parse();
    this.change();
  }

  protected override onResize(dw: number): void {
    // Lines break by width, while height matters only to shrinking. Otherwise the layout stays
    // good, as placeOf reads the box afresh at each drawing.
    if (dw !== 0 || this.fitting === 'shrink') this.laid = undefined;
    this.draw();
  }

  protected override onDispose(): void {
    this.endUse?.();
  }

  /** Where a letter stands in the object, as its left edge, base line and size. */
  protected placeOf(line: number, placed: Placed): { x: number; y: number; size: number } {
    const layout = this.layout();
    // Read after layout has run, which may have changed it. The layout is in unshrunk units, so
    // every distance and size from it is multiplied by this.
    const k = this.shrink;
    const width = layout.lines[line]?.width ?? 0;
    return {
      x: alignBy(this.style.align, this.width, width * k) + placed.x * k,
      y: alignBy(this.style.valign ?? 'top', this.height, layout.height * k) + placed.y * k,
      size: placed.size * k,
    };
  }

  protected layout(): Layout {
    if (this.laid) return this.laid;
    const { size, leading, spacing } = this.style;
    // Lays out at full letter size in a box widened by the shrinking: at 0.8 a box of 200 gives
    // lines of up to 250, which are 200 again once drawn. Without a width limit, lines do not
    // wrap.
    const lay = (part: number): Layout =>
      layoutText(this.runs, Fonts.I.measure, {
        size,
        shapeOf,
        ...(leading === undefined ? {} : { leading }),
        ...(spacing === undefined ? {} : { spacing }),
        ...(this.single || this.fitting === 'size' || this.width === 0 ? {} : { width: this.width / part }),
      });
    this.shrink = 1;
    let laid = lay(1);
    if (this.fitting === 'shrink' && this.width > 0) {
      // Each step lays out again, since wider lines may need fewer rows. A single line of 130 in a
      // box of 100 still takes 104 at 0.8 and stops at 0.75 with 97.5. What does not fit at
      // SMALLEST sticks out.
      while (
        this.shrink > SMALLEST &&
        (laid.width * this.shrink > this.width + 0.5 || laid.height * this.shrink > this.height + 0.5)
      ) {
        this.shrink = Math.max(SMALLEST, this.shrink - 0.05);
        laid = lay(this.shrink);
      }
    }
    this.laid = laid;
    return laid;
  }

  /** Letters that are pictures need no layout. */
  private parse(): void {
    if (this.style.font) return;
    this.runs = this.isRich ? parseMarkup(this.words) : this.words ? [{ text: this.words }] : [];
  }

  private change(): void {
    this.laid = undefined;
    // The layout knows nothing of picture letters, so fitting does not apply and the box keeps its
    // size.
    if (this.style.font) {
      this.draw();
      return;
    }
    if (this.fitting === 'size') this.setSize(Math.ceil(this.layout().width), Math.ceil(this.layout().height));
    else if (this.fitting === 'height') this.setSize(this.width, Math.ceil(this.layout().height));
    // Needed even after setSize, which returns early when the size is the same and then draws
    // nothing.
    this.draw();
  }

  private draw(): void {
    if (this.style.font) return this.drawPictures(this.style.font);
    // The use has been ended by onDispose, so a late change must not start another or ask for a
    // drawing on a destroyed node.
    if (this.isDisposed) return;
    this.endUse ??= Glyphs.I.use(this.redraw, this.node.view);
    Glyphs.I.drawSoon(this.redraw, this.node.view);
  }

  private drawPictures(font: string): void {
    const { size, spacing = 0, align, valign } = this.style;
    const letters = this.content(PictureLetters);
    letters.write(this.words, font, size, spacing);
    letters.position.set(alignBy(align, this.width, letters.length), alignBy(valign, this.height, size));
  }

  /** What the text is drawn with; another kind of it goes. */
  private content<T extends Container>(type: new () => T): T {
    const old = this.node.content;
    if (old instanceof type) return old;
    const made = new type();
    this.node.content = made;
    // Destroyed only after the node has its new content, so the node never holds a destroyed one.
    old?.destroy({ children: true });
    return made;
  }

  /** Outlines first, or a letter's outline would lie over its neighbour. */
  private drawGlyphs(): void {
    const g = this.content(Graphics);
    // By itself the renderer gives a long text a draw call of its own, and would not grey it.
    g.context.batchMode = 'batch';
    g.clear();
    if (this.runs.length > 0) {
      const { shadow, outline } = this.style;
      // The shadow is as fat as the outlined letter. It goes first, to lie beneath both other
      // passes.
      if (shadow) this.drawLetters(g, () => ({ color: shadow.color, width: outline?.width ?? 0 }), shadow.x, shadow.y);
      this.drawLetters(g, (run) => run.outline ?? outline, 0, 0);
      // Only this pass draws pictures, so they appear once and get neither shadow nor outline.
      this.drawLetters(g, (run) => ({ color: run.color ?? this.style.color, width: 0 }), 0, 0, true);
    }
  }

  private drawLetters(
    g: Graphics,
    look: (run: Run) => { color: number; width: number } | undefined,
    dx: number,
    dy: number,
    pictures = false,
  ): void {
    this.layout().lines.forEach((line, i) => {
      for (const placed of line.placed) {
        const at = this.placeOf(i, placed);
        const picture = placed.run.picture;
        if (picture) {
          const texture = pictures ? findPicture(picture) : undefined;
          // From a base line at 40 and a size of 20, the picture reaches from 20 to 44, a little
          // below the line.
          if (texture) drawPicture(g, texture, at.x, at.y - at.size, placed.width * this.shrink, at.size * 1.2);
          continue;
        }
        const how = look(placed.run);
        // A run without a look in this pass, such as one with no outline, is skipped.
        if (!how || placed.letter === ' ') continue;
        const glyph = this.glyph(placed.letter, at.size, how.width);
        if (glyph)
          g.texture(glyph.texture, how.color, at.x + dx + glyph.left, at.y + dy + glyph.top, glyph.width, glyph.height);
      }
    });
  }

  private glyph(letter: string, size: number, outline: number): ReturnType<Glyphs['get']> {
    // Sizes go in steps of a half, 19.3 becoming 19.5, so that texts shrunk by slightly different
    // amounts can share glyphs.
    return Glyphs.I.get(letter, Math.round(size * 2) / 2, outline);
  }
}

/** The box is that of the whole picture, of which the sheet has only what is not empty. */
function drawPicture(g: Graphics, texture: Texture, x: number, y: number, width: number, height: number): void {
  const { orig } = texture;
  const part = texture.trim ?? orig;
  // A picture 100 wide drawn at 200 has a factor of 2: if its trimmed part starts at 10 and is 80
  // wide, that lands 20 to the right and 160 wide.
  const [across, down] = [width / orig.width, height / orig.height];
  g.texture(texture, 0xffffff, x + part.x * across, y + part.y * down, part.width * across, part.height * down);
}

const shapeOf = (picture: string): number => {
  const texture = findPicture(picture);
  // Width by height; a picture that is not found counts as square, so the layout still gets a
  // usable number.
  return texture ? texture.orig.width / texture.orig.height : 1;
};
