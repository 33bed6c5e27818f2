import type { Vec } from '../../engine/geometry';
import { atan2Deg } from '../../engine/math';
import { Chance } from '../../engine/Random';
import { TextHelper } from '../text/TextHelper';

const random = (): number => Chance.I.rules.next();

/**
 * Chance and angles of the battle. A bearing counts clockwise from straight up, from 0 to 360; a rotation counts
 * counter-clockwise, as nodes do.
 */
export class MathHelper {
  /** For callers that must not allocate; they hold nothing from one call to the next. */
  static readonly v2Cache1: Vec = { x: 0, y: 0 };
  static readonly v2Cache2: Vec = { x: 0, y: 0 };
  static readonly Format = TextHelper.Format;

  /** Both ends are possible, each half as likely as a number between them. */
  static GetRandomNum(min: number, max: number): number {
    return min + Math.round(random() * (max - min));
  }

  static GetRandomFloat(min: number, max: number): number {
    return min + random() * (max - min);
  }

  /** True with the chance `value` / `base`. */
  static RandomResult(value: number, base = 100): boolean {
    return random() * base < value;
  }

  static RndRetPercent(percent: number): boolean {
    return MathHelper.RandomResult(percent);
  }

  /** A percentage of the tables as a factor. */
  static NumToPer(value: number): number {
    return value / 100;
  }

  /** Cuts further decimals off: a player never sees more than there is. */
  static PreciseDecimal(value: number, digits: number): number {
    const scale = 10 ** digits;
    // 1.15 × 100 is a little less than 115, which must not cost a digit.
    return Math.trunc(Number((value * scale).toPrecision(14))) / scale;
  }

  /** The bearing from one point to another. */
  static GetVecAngle(from: Readonly<Vec>, to: Readonly<Vec>): number {
    const angle = atan2Deg(to.x - from.x, to.y - from.y);
    return angle < 0 ? angle + 360 : angle + 0;
  }

  /** The rotation that turns what points up towards (dx, dy). */
  static VecZEuler(dx: number, dy: number): number {
    return atan2Deg(0 - dx, dy);
  }

  /** The rotation from the first direction to the second, from -180 to 180. */
  static SignAngle(ax: number, ay: number, bx: number, by: number): number {
    return atan2Deg(ax * by - ay * bx, ax * bx + ay * by);
  }

  /** Shuffles the list itself. */
  static UpsetArr<T>(list: T[]): T[] {
    for (let last = list.length - 1; last > 0; last--) {
      const other = Math.floor(random() * (last + 1));
      [list[last], list[other]] = [list[other] as T, list[last] as T];
    }
    return list;
  }

  /** Different whole numbers between two, both included; all of them when there are fewer than asked for. */
  static GetRandomNumList(min: number, max: number, count: number): number[] {
    const all = Array.from({ length: Math.max(0, max - min + 1) }, (_, i) => min + i);
    return MathHelper.UpsetArr(all).slice(0, count);
  }
}
