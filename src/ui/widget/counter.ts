import type { UiObject } from '../../uikit/UiObject';

/** Binds the four buttons that choose a quantity from 1 to `most`. The answer tells the one that is chosen. */
export function counter(
  [min, less, more, max]: readonly [UiObject, UiObject, UiObject, UiObject],
  most: number,
  show: (count: number) => void,
): () => number {
  let count = 1;
  const choose = (wish: number): void => show((count = Math.max(1, Math.min(wish, most))));
  min.onClick(() => choose(1));
  less.onClick(() => choose(count - 1));
  more.onClick(() => choose(count + 1));
  max.onClick(() => choose(most));
  choose(1);
  return () => count;
}
