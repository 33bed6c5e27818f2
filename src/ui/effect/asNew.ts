import type { UiObject } from '../../uikit/UiObject';

/** For objects that go into a pool: who takes one next must not find it large, or over everything else. */
export function asNew(object: UiObject): void {
  object.setPivot(0, 0);
  object.setPosition(0, 0);
  object.setScale(1);
  object.rotation = 0;
  object.alpha = 1;
  object.sortingOrder = 0;
  object.visible = true;
  object.pin = undefined;
}
