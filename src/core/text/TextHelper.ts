import { Cfg } from '../config/Cfg';
import { ItemData } from '../model/ItemData';
import { Language } from './Language';
import { LH } from './LH';
import { plainNumber } from './plainNumber';

export type FormatValue = string | number;

/** A part of a server's text that names a text of the tables: [id,argument,argument]. */
const GROUP = /\[[^[\]]+\]/g;
/** Texts that name each other would go on for ever. */
const MOST_GROUPS = 200;

/** Fills texts, writes the tags that rich text understands, and spells numbers. */
export class TextHelper {
  /**
   * Fills the places {0} and {1:D2} (at least two digits) of a template. A place without a value stays empty, a value
   * without a place is ignored, and what a value holds is never filled again.
   */
  static Format(template: string, ...values: readonly FormatValue[]): string {
    return template.replace(/\{(\d+)(:D2)?\}/g, (_, index: string, twoDigits?: string) => {
      const value = values[Number(index)] ?? '';
      return twoDigits
        ? String(Math.trunc(Number(value))).padStart(2, '0')
        : typeof value === 'number'
          ? plainNumber(value)
          : value;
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

  /**
   * Expands what the server writes in square brackets: `[id,argument,...]` is a text of the tables, filled with the
   * arguments. What a text brings along is expanded in its turn, and inner brackets before the outer ones.
   */
  static LanguageForamt(text: string): string {
    let left = MOST_GROUPS;
    for (let groups = text.match(GROUP); groups; groups = text.match(GROUP)) {
      for (const group of groups) {
        if (left-- === 0) return text;
        text = text.replace(group, () => expand(group.slice(1, -1)));
      }
    }
    return text;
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

function expand(inside: string): string {
  const [id = '', ...values] = inside.split(',');
  if (!Cfg.CfgLanguage?.language[id]) return inside;
  const filled = TextHelper.Format(LH.GetLangCfgStrById(id), ...values.map(readValue));
  return id.includes('role_name_1') ? `${filled} ` : filled;
}

/** {i;item id;count} stands for an item and its count, 1 when there is none. */
function readValue(value: string): string {
  const [kind, id, count = '1'] = /\{([^}]*)\}/.exec(value)?.[1]?.split(';') ?? [];
  if (kind !== 'i') return value;
  const name = ItemData.GetConfig(Number(id))?.name;
  return `${name ? LH.GetLangCfgStrById(name) : ''}X${count}`;
}

export const Format = TextHelper.Format;
