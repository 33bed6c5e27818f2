import type { Vec } from '../../engine/geometry';
import { platform } from '../../engine/platform/Platform';
import type { Tween } from '../../engine/Tween';
import { Singleton } from '../base/Singleton';
import { ConstValue } from '../enums/ConstValue';
import { DEFAULT_SCREEN_H } from '../util/CfgCommon';

class LocalValues extends Singleton {
  readonly _localValue = new Map<string, unknown>();
}

/** Small helps for lists, tweens and positions, and values that the device keeps as JSON. */
export class UtilHelper {
  /** An empty text when there is none, or when what is stored cannot be read. */
  static getLocalValue(key: string): unknown {
    const cache = LocalValues.Inst()._localValue;
    const known = cache.get(key);
    if (known) return known;
    const stored = platform().storage.get(key);
    if (!stored) return '';
    try {
      const value: unknown = JSON.parse(stored);
      cache.set(key, value);
      return value;
    } catch {
      return '';
    }
  }

  /** Keeps only what counts as true. */
  static setLocalValue(key: string, value: unknown): void {
    if (!value) return;
    LocalValues.Inst()._localValue.set(key, value);
    platform().storage.set(key, JSON.stringify(value));
  }

  static getLocalGameValue(index: number): unknown {
    const values = UtilHelper.getLocalValue(ConstValue.LocalStrogeKey.Game);
    return values instanceof Object ? Reflect.get(values, index) : '';
  }

  /** Changes the values of the device; it never begins them. */
  static setLocalGameValue(index: number, value: unknown): void {
    const values = UtilHelper.getLocalValue(ConstValue.LocalStrogeKey.Game);
    if (values instanceof Object)
      UtilHelper.setLocalValue(ConstValue.LocalStrogeKey.Game, { ...values, [index]: value });
  }

  static copyStr(text: string): void {
    platform().copyText(text);
  }

  /** Takes the first of equal entries out. */
  static ArrayRemove<T>(list: T[] | null | undefined, item: T): void {
    const at = list?.indexOf(item) ?? -1;
    if (at >= 0) list?.splice(at, 1);
  }

  /** Neither its updates nor its end are told any more. */
  static KillUiTweener(tweener: Tween | null | undefined): void {
    tweener?.kill();
  }

  /** From the world, where y points up from the bottom left corner, to the UI, where it points down from the top left. */
  static SceneWorldPosToUi(position: Readonly<Vec>): Vec {
    return { x: position.x, y: DEFAULT_SCREEN_H - position.y };
  }

  /** Visits every entry of every list until `visit` answers true or 1. */
  static ForeachArray<T>(
    lists: readonly (readonly T[] | null | undefined)[],
    visit: (entry: T, index: number, list: number) => unknown,
  ): void {
    lists.some((list, at) =>
      list?.some((entry, i) => {
        const answer = visit(entry, i, at);
        return answer === true || answer === 1;
      }),
    );
  }
}
