import type { UiComponent } from '../../uikit/UiComponent';
import type { UiObject } from '../../uikit/UiObject';

/** Puts one of two buttons as far from the view's edge as the other one is, or in the middle while that one is hidden. */
export function placePair(view: UiComponent, one: UiObject, other: UiObject): void {
  const room = view.width - one.width;
  one.x = other.visible ? room - other.x : room / 2;
}
