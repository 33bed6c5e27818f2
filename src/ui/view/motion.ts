import type { Vec } from '../../engine/geometry';
import { Time } from '../../engine/Time';
import { type Tween, tween } from '../../engine/Tween';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiGraph } from '../../uikit/UiGraph';
import type { UiObject } from '../../uikit/UiObject';
import { UiRoot } from '../../uikit/UiRoot';

const SMALL = 0.82;
/** The colour behind all that the game draws. */
const NIGHT = 0x2b2440;
const MIDDLE: Readonly<Vec> = { x: 0.5, y: 0.5 };

/** A view springs up from a point of it, given as parts of its width and height, to the scale `full`. */
export function springIn(view: UiComponent, full: number, pivot: Readonly<Vec> = MIDDLE): Tween {
  view.setPivot(pivot.x, pivot.y);
  return tween({
    from: 0,
    to: 1,
    time: 0.24,
    while: () => !view.isDisposed,
    onUpdate: (part) => pose(view, full, part, backOut(part)),
    onDone: () => pose(view, full, 1, 1),
  });
}

/** It shrinks a little and fades. */
export function sinkOut(view: UiComponent, full: number, onDone: () => void): Tween {
  return tween({
    from: 1,
    to: 0,
    time: 0.12,
    while: () => !view.isDisposed,
    onUpdate: (part) => pose(view, full, part, 0.5 + part / 2),
    onDone,
  });
}

/** Moves an object from where it is; the move ends with the object. */
export function glide(
  object: UiObject,
  to: Readonly<Vec>,
  time: number,
  onDone: () => void,
  ease: 'quadOut' | 'sineOut' = 'quadOut',
): Tween {
  return tween({
    from: [object.x, object.y],
    to: [to.x, to.y],
    time,
    ease,
    while: () => !object.isDisposed,
    onUpdate: (x, { values: [, y = 0] }) => object.setPosition(x, y),
    onDone,
  });
}

const DAWN = 'Dawn';
/** Seconds for which it stays dark, however long the next screen takes. */
const LONGEST_NIGHT = 5;
/** Seconds until all is light. */
const SUNRISE = 0.35;

/**
 * All screens come out of the dark, instead of taking the place of a battle from one frame to the next. It stays dark
 * until there is something to see, which `isReady` tells from the seconds that have passed. One plate over them all
 * fades: screens that faded themselves would let through what lies behind them. Until half of the light is there, it
 * keeps taps from buttons that nobody has seen yet.
 */
export function dawn(isReady: (waited: number) => boolean): void {
  const root = UiRoot.I;
  const from = Time.I.now;
  const plate = new UiGraph(DAWN);
  plate.setSize(root.width, root.height);
  // The page may be turned meanwhile.
  plate.pin = { x: 'both', y: 'both' };
  // It listens to no tap: after one that was answered, the next quick one would not reach what has come to light there.
  plate.drawRect(NIGHT);
  plate.sortingOrder = Number.MAX_SAFE_INTEGER;
  root.addChild(plate);
  tween({
    from: 1,
    to: 0,
    time: SUNRISE,
    while: () => !plate.isDisposed,
    onUpdate: (dark, life) => {
      const waited = Time.I.now - from;
      const isDark = waited < LONGEST_NIGHT && !isReady(waited);
      if (isDark) life.elapsed = 0;
      plate.alpha = isDark ? 1 : dark;
      plate.touchable = plate.alpha > 0.5;
    },
    onDone: () => plate.dispose(),
  });
}

/** It is still dark, or getting light. */
export const isDawn = (): boolean => UiRoot.I.getChild(DAWN) !== undefined;

/** A battle begins, and has its own light. */
export function endDawn(): void {
  UiRoot.I.getChild(DAWN)?.dispose();
}

/** As a view stands when nothing moves it. */
export function rest(view: UiComponent, full: number): void {
  pose(view, full, 1, 1);
}

function pose(view: UiComponent, full: number, shown: number, grown: number): void {
  view.alpha = Math.min(1, shown * 2.5);
  view.setScale(full * (SMALL + (1 - SMALL) * grown));
}

/** Goes a little too far and comes back. */
function backOut(part: number): number {
  const rest = part - 1;
  return 1 + 2.4 * rest ** 3 + 1.4 * rest ** 2;
}
