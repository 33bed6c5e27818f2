import type { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import type { UiList } from '../../uikit/UiList';

/** The height that a list had in its package: no window gets taller than it was drawn. */
const drawn = new WeakMap<UiList, number>();

/**
 * Makes a window as high as its list needs, but for `least`: what reaches around the list gets lower, what stands under
 * it moves up, and the window stays in the middle. Called again when the list has changed.
 */
export function fitToList(window: UiComponent, list: UiList, least = 0): void {
  const before = list.height;
  const most = drawn.get(list) ?? before;
  drawn.set(list, most);
  list.ensureBounds();
  list.resizeToFit();
  list.height = Math.max(least, Math.min(most, list.height));
  const spare = before - list.height;
  const bottom = list.y + before;
  for (const one of window.children) {
    const isAround = one !== list && one.y <= list.y && one.y + one.height >= bottom;
    // Members follow their group, and what is in the middle of the list stays there.
    if (one.group || (isAround && one instanceof UiGroup)) continue;
    if (isAround) one.height -= spare;
    one.y += one.y >= bottom ? -spare / 2 : spare / 2;
  }
}
