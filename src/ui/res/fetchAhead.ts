import { Assets } from '../../engine/assets/Assets';
import { Stage } from '../../engine/Stage';
import { picturesOfPackage } from '../../uikit/loadUi';
import { picturesOfFigure } from '../effect/loadFigures';

/** What a screen will ask for. One picture stands for its whole sheet. */
export interface Needs {
  readonly documents?: readonly string[];
  readonly packages?: readonly string[];
  /** Templates, skeletons and effects; they are known only once the first screen is there. */
  readonly figures?: readonly string[];
  readonly pictures?: readonly string[];
  readonly fonts?: readonly string[];
  /** The screen opens without them: they let all that is named before them go first, even when it asks. */
  readonly canWait?: boolean;
}

/**
 * A screen learns what it needs step by step, and each step waits for the network. This downloads it all beforehand,
 * screen after screen, whenever the line has nothing else to do.
 */
export function fetchAhead(...screens: readonly Needs[]): void {
  // Without a screen no picture is downloaded at all.
  if (!Stage.I.hasScreen) return;
  // What does not come now is asked for again, and missed, by the screen itself.
  wishFor(screens).catch(() => undefined);
}

async function wishFor(screens: readonly Needs[]): Promise<void> {
  const assets = Assets.I;
  for (const { documents = [], packages = [] } of screens) {
    for (const path of [...documents, ...packages.map((name) => `ui/${name}/${name}`)]) assets.fetchAhead(path, 'json');
  }
  for (const screen of screens) {
    for (const path of await picturesIn(screen)) assets.fetchAhead(path, 'picture', screen.canWait);
    for (const family of screen.fonts ?? []) assets.fetchAhead(`font/${family}`, 'font', screen.canWait);
  }
}

export async function picturesIn({ packages = [], figures = [], pictures = [] }: Needs): Promise<string[]> {
  const packed = await Promise.all(packages.map(picturesOfPackage));
  return [...packed.flat(), ...figures.flatMap(picturesOfFigure), ...pictures];
}
