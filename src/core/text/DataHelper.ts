import { Item, type ItemOptions, type ItemRecord } from '../model/Item';
import { Base64 } from '../util/Base64';
import { MathHelper } from '../util/MathHelper';
import { Language } from './Language';
import { LH } from './LH';
import { Format, TextHelper } from './TextHelper';

/** Lists of rows by the value of a column; with a further column, each list is parted again by that one. */
export type Grouped<T, Columns extends readonly unknown[]> = Columns extends readonly [unknown, ...infer Rest]
  ? Readonly<Record<string | number, Grouped<T, Rest>>>
  : readonly T[];

/** What a text may hold that passes `filterWord`. */
const REFUSED = /[^\u4E00-\u9FA5A-Za-z0-9\s|,.?!，。？！…—&$=()*+/{}[\]]|\r\n\s/g;

/** Turns what messages and tables hold into what a player reads. */
export class DataHelper {
  static TextDecoder: InstanceType<typeof TextDecoder>;
  static TextEncoder: InstanceType<typeof TextEncoder>;

  static {
    if (typeof TextEncoder !== 'undefined' && typeof TextDecoder !== 'undefined') DataHelper.init();
  }

  /** On a host without a text codec this has to wait until the host adapter has installed one. */
  static init(): void {
    DataHelper.TextDecoder ??= new TextDecoder();
    DataHelper.TextEncoder ??= new TextEncoder();
  }

  /** A text of a message, with the server's markup expanded. */
  static BytesToString(bytes: Uint8Array | null | undefined): string {
    return bytes?.length ? TextHelper.LanguageForamt(DataHelper.TextDecoder.decode(bytes)) : '';
  }

  static StringToByte(text: string): Uint8Array {
    return DataHelper.TextEncoder.encode(text);
  }

  static StringToUTF8(text: string): string | undefined {
    return text ? Base64.utf8_encode(text) : undefined;
  }

  /** An amount of an item, shortened with the units of the language. */
  static ConverMoney(value: number, noThousands?: unknown): string {
    const { Wan, Yi, baiwan, qian } = Language.Common;
    const [big, bigUnit, small, smallUnit] = LH.LangType === 2 ? [1e6, baiwan, 1e3, qian] : [1e8, Yi, 1e4, Wan];
    if (value >= big) return shorten(value, big, bigUnit);
    return value >= small && (noThousands ?? null) === null ? shorten(value, small, smallUnit) : String(value);
  }

  /** A number of the battle; the units are the same in every language. */
  static ConverNum(value: number): string {
    const { baiwan, qian } = Language.Common;
    if (value >= 1e7) return shorten(value, 1e6, baiwan);
    return value >= 1e4 ? shorten(value, 1e3, qian) : shorten(value, 1, '');
  }

  static TabGroup<T extends object, Columns extends readonly (keyof T)[]>(
    rows: readonly T[],
    ...columns: Columns
  ): Grouped<T, Columns> {
    const [column, ...rest] = columns;
    if (column === undefined) return rows as Grouped<T, Columns>;
    const lists = new Map<string, T[]>();
    for (const row of rows) {
      const value = String(row[column]);
      const list = lists.get(value);
      if (list) list.push(row);
      else lists.set(value, [row]);
    }
    const groups = Array.from(lists, ([value, list]) => [value, DataHelper.TabGroup(list, ...rest)]);
    return Object.fromEntries(groups) as Grouped<T, Columns>;
  }

  static FormatItemList(list: readonly ItemRecord[], flags: ItemOptions = { is_num: true, is_click: true }): Item[] {
    return list.map((record) => Item.Create(record, flags));
  }

  static GetTurnName(grade: number | { grade: number; star: number }, star = 0): string {
    return typeof grade === 'number'
      ? Format(Language.Common.Reincarnation, grade, star)
      : DataHelper.GetTurnName(grade.grade, grade.star);
  }

  static SplitList(value: string | number, separator: string): string[] {
    return String(value).split(separator);
  }

  static Nums(record: object): number {
    return Object.keys(record).length;
  }

  /** The binary digits of a whole number, the lowest first. */
  static ToBinary(value: number): number[] {
    return Array.from(value.toString(2), Number).reverse();
  }

  /** The server that a player's unique id names. */
  static Uid2ServerId(uid: number | undefined): number {
    return (uid ?? 0) >> 16;
  }

  /** Chinese characters, letters, digits and common marks; everything else is dropped. */
  static filterWord(text: string): string {
    return text.replace(REFUSED, '');
  }
}

const shorten = (value: number, unit: number, name: string): string =>
  `${MathHelper.PreciseDecimal(value / unit, 2)}${name}`;
