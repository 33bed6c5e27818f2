import { UiComponent } from '../../uikit/UiComponent';
import type { UiList } from '../../uikit/UiList';

/**
 * Takes out of a window the height that its list does not need: what reaches around the list gets lower, what stands
 * under it moves up, and the window stays in the middle.
 */
export function fitToList(window: UiComponent, list: UiList, least = 0): void {
  const before = list.height;
  list.ensureBounds();
  list.resizeToFit();
  const height = Math.max(least, Math.min(before, list.height));
  list.height = height;
  const spare = before - height;
  if (spare <= 0) return;
  const bottom = list.y + before;
  for (const one of window.children) {
    if (one.group) continue;
    const isAround = one !== list && one.y <= list.y && one.y + one.height >= bottom;
    const isUnder = one.y >= bottom;
    if (isAround) one.height -= spare;
    one.y += spare / 2 - (isUnder ? spare : 0);
  }
}
