import type { UiComponent } from '../../uikit/UiComponent';
import type { UiObject } from '../../uikit/UiObject';

/**
 * Takes an object of another view over into this one, below `under`, where it stays at the same place of the screen.
 * Calling the answer gives it back.
 */
export function borrow(object: UiObject, view: UiComponent, under: UiObject): () => void {
  const { parent, x, y } = object;
  if (!parent) return () => {};
  const index = parent.getChildIndex(object);
  const { width, height } = parent;
  // Not the object's own corner: it may be turning at the moment.
  const world = parent.toWorld(x, y);
  view.addChild(object, view.getChildIndex(under));
  const at = view.fromWorld(world.x, world.y);
  object.setPosition(at.x, at.y);
  return () => {
    if (object.isDisposed || parent.isDisposed) return;
    parent.addChild(object, index);
    // The screen may have another size by now.
    const { x: across, y: along } = object.pin ?? {};
    const share = { min: 0, both: 0, mid: 0.5, max: 1 } as const;
    object.setPosition(
      x + share[across ?? 'min'] * (parent.width - width),
      y + share[along ?? 'min'] * (parent.height - height),
    );
  };
}
