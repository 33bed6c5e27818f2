import { Language } from './Language';

export type FormatValue = string | number;

/** Fills texts, writes the tags that rich text understands, and spells numbers. */
export class TextHelper {
  /**
   * Fills the places {0} and {1:D2} (at least two digits) of a template. A place without a value stays empty, a value
   * without a place is ignored, and what a value holds is never filled again.
   */
  static Format(template: string, ...values: readonly FormatValue[]): string {
    return template.replace(/\{(\d+)(:D2)?\}/g, (_, index: string, twoDigits?: string) => {
      const value = values[Number(index)] ?? '';
      return twoDigits ? String(Math.trunc(Number(value))).padStart(2, '0') : String(value);
    });
  }

  /** Colours are six hexadecimal digits without "#", as in `COLORSTR`. */
  static ColorStr(text: FormatValue, color: string): string {
    return `<color=#${color}>${text}</color>`;
  }

  static SizeStr(text: FormatValue, size: number): string {
    return `<size=${size}>${text}</size>`;
  }

  /** Shows a picture of a UI package within the line. */
  static RichTextImg(packageName: string, item: string): string {
    return `<img=${packageName}/${item}>`;
  }

  static RichTextOutLine(text: FormatValue, color: string, width = 2): string {
    return `<outline color=#${color} width=${width}>${text}</outline>`;
  }

  /** Cuts what is longer than `length` characters and puts `tail` behind it. */
  static TextSlice(text: string, length: number, tail = ''): string {
    const letters = [...text];
    return letters.length > length ? letters.slice(0, length).join('') + tail : text;
  }

  /** A whole number in words, such as 一百零五; nothing above 99999. */
  static NumToWrord(value: number): string {
    if (value < 0) return Language.TextHelper.Negative + TextHelper.NumToWrord(-value);
    const whole = Math.trunc(value);
    if (whole > 99999) return '';
    const digits = [...String(whole)].map(Number);
    const words = digits.map((digit, i) => {
      const place = digits.length - 1 - i;
      // Ten to nineteen begin with the ten alone.
      const word = i === 0 && digit === 1 && place === 1 ? '' : Language.TextHelperWord[digit];
      return digit === 0 || place === 0 ? word : `${word}${Language.TextHelperUnits[place]}`;
    });
    // One zero stands for a run of them, and none ends the number.
    const spoken = words.filter((_, i) => digits[i] !== 0 || digits[i - 1] !== 0);
    if (digits.length > 1 && digits.at(-1) === 0) spoken.pop();
    return spoken.join('').trimEnd();
  }
}

export const Format = TextHelper.Format;
