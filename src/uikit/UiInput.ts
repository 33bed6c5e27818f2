/*
 * Keeps a line of typed text and shows it through an inner `UiText`, with a hint when empty and
 * dots for a password. Text from code and from the player both pass `filter` before they are
 * stored and shown. A click opens the platform's field, whose changes come back through `type`.
 * `close` is set while that field is open, and that alone is what `editing` means.
 */
import { type FieldPlace, platform } from '../engine/platform/Platform';
import { Stage } from '../engine/Stage';
import { Glyphs } from '../engine/text/Glyphs';
import type { ElementDef, TextStyleDef } from './PackageFile';
import { UiObject } from './UiObject';
import { UiText } from './UiText';

/** A line that the player types. The machine's own field lies over it while it is edited. */
export class UiInput extends UiObject {
  private readonly shown = new UiText('text');
  private words = '';
  private hint = '';
  private style: TextStyleDef = { size: 26, color: 0 };
  private password = false;
  private max = 0;
  private only: RegExp | undefined;
  private close: (() => void) | undefined;

  override get text(): string {
    return this.words;
  }

  override set text(value: string) {
    this.words = this.filter(value);
    this.show();
  }

  get editing(): boolean {
    return this.close !== undefined;
  }

  /** Does what the player's typing does. */
  type(text: string): string {
    const kept = this.filter(text);
    // Listeners hear `changed` only if the filtered text differs; setting `text` from code emits
    // nothing.
    if (kept !== this.words) {
      this.words = kept;
      this.show();
      this.events.emit('changed');
    }
    return this.words;
  }

  override setup(def: ElementDef): void {
    // These are stored before the base setup, because a resize during it would call `show`, which
    // reads them.
    if (def.is === 'input') {
      this.style = def.style;
      this.password = def.password ?? false;
      this.max = def.max ?? 0;
      this.only = def.only ? new RegExp(def.only, 'u') : undefined;
      this.hint = def.prompt ?? '';
    }
    super.setup(def);
    if (def.is !== 'input') return;
    this.node.addChild(this.shown.node);
    this.shown.touchable = false;
    this.text = def.text;
    this.onClick(() => this.edit());
  }

  protected override onResize(): void {
    this.show();
  }

  protected override onDispose(): void {
    this.close?.();
    this.shown.dispose();
  }

  private filter(text: string): string {
    let kept = '';
    let length = 0;
    // The loop goes by code points, so an emoji made of two code units counts as one letter.
    // Letters that `only` refuses don't use up `max`: with digits allowed and a limit of 3,
    // "a1b2c34" gives "123".
    for (const letter of text.replace(/[\r\n]/g, ' ')) {
      if (this.max > 0 && length >= this.max) break;
      if (this.only && !this.only.test(letter)) continue;
      kept += letter;
      length += 1;
    }
    return kept;
  }

  private show(): void {
    const empty = this.words === '';
    const text = empty ? this.hint : this.password ? '•'.repeat([...this.words].length) : this.words;
    this.shown.setup({
      is: 'text',
      id: '',
      x: 0,
      y: 0,
      w: this.width,
      h: this.height,
      text: '',
      single: true,
      fit: 'shrink',
      style: { ...this.style, valign: 'middle' },
    });
    this.shown.text = text;
    this.shown.alpha = empty ? 0.55 : 1;
    this.shown.visible = !this.editing;
  }

  private onPage(): FieldPlace {
    const { pagePixels, pageLeft } = Stage.I;
    const from = this.toRoot();
    const to = this.toRoot(this.width, this.height);
    const width = (to.x - from.x) * pagePixels;
    // The font grows with the box: a box 200 wide that covers 100 on the page turns size 26 into
    // 13.
    return {
      x: pageLeft + from.x * pagePixels,
      y: from.y * pagePixels,
      width,
      height: (to.y - from.y) * pagePixels,
      fontSize: (this.style.size * width) / this.width,
    };
  }

  private edit(): void {
    if (this.editing) return;
    // On a platform without `editText` this stays undefined, so `editing` is false and the drawn
    // text remains visible.
    this.close = platform().editText?.({
      place: () => this.onPage(),
      fontFamily: Glyphs.I.familiesAt(this.style.size),
      color: `#${this.style.color.toString(16).padStart(6, '0')}`,
      align: this.style.align ?? 'left',
      password: this.password,
      max: this.max,
      text: this.words,
      onChange: (text) => this.type(text),
      onDone: () => {
        this.close = undefined;
        // The end of editing may be reported after disposal, when the inner text must not be set
        // up again.
        if (!this.isDisposed) this.show();
      },
    });
    // This comes after `close` is set, so that `show` hides the drawn text beneath the open field.
    this.show();
  }
}
