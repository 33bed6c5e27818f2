/*
 * Describes each shown object by one string, so that two moments can be compared. Objects are
 * matched by identity, and one that is missing on either side counts as changed.
 */
import { UiButton } from '../../src/uikit/UiButton';
import { UiComponent } from '../../src/uikit/UiComponent';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiRoot } from '../../src/uikit/UiRoot';

/** All that is shown, and how. */
export type Picture = ReadonlyMap<UiObject, string>;

export function picture(): Picture {
  const shown = new Map<UiObject, string>();
  const into = (object: UiObject): void => {
    // A hidden object takes all that is in it out of the picture.
    if (!object.visible || !object.node.active) return;
    const { x, y, width, height, scaleX, alpha, text, icon, color, grayed } = object;
    const selected = object instanceof UiButton && object.selected;
    // Rounding drops tiny differences: alpha 0.5 and 0.501 both become 50.
    const numbers = [x, y, width, height, scaleX * 100, alpha * 100].map(Math.round);
    shown.set(object, [...numbers, text, icon, color, grayed, selected].join());
    if (object instanceof UiComponent) for (const child of object.children) into(child);
  };
  into(UiRoot.I);
  return shown;
}

/** What has changed, come or gone. */
export function changes(before: Picture, after: Picture): UiObject[] {
  const all = new Set([...before.keys(), ...after.keys()]);
  return [...all].filter((object) => before.get(object) !== after.get(object));
}
