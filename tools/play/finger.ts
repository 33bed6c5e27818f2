import { BattleData } from '../../src/battle/state/BattleData';
import type { ViewName } from '../../src/core/mod/ViewName';
import type { Vec } from '../../src/engine/geometry';
import { Input } from '../../src/engine/Input';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';

/** Each shows its lesson with a finger of the same kind. */
const LESSONS: readonly ViewName[] = ['BattleGuideView', 'BattleDefGuideView', 'DragGuideView'];

/** What a lesson's finger shows, in world coordinates: a tap, or a drag. */
export interface Shown {
  from: Vec;
  to: Vec;
}

/** Further than a finger trembles when it taps. */
const MOVES = 40;
/** Where a drag begins, its tip touches the piece so far to the lower right of its middle. */
const ASIDE = 30;
/** Seconds in which it has shown all of its movement. */
const LOOP = 1.6;

/** Where the finger stands, and where its tip is at the moment; undefined while nobody sees it. */
export function look(): Shown | undefined {
  const views = ViewManager.Inst();
  const guide = LESSONS.map((name) => views.getView(name)).find(Boolean);
  if (!guide?.isBuilt || guide.view.alpha === 0) return undefined;
  const finger = guide.view.getChild('ShouZhi');
  const hand = finger instanceof UiComponent ? finger.getChild('Hand') : undefined;
  if (!finger?.visible || !hand) return undefined;
  return { from: finger.toWorld(), to: hand.toWorld(hand.width * hand.pivotX, hand.height * hand.pivotY) };
}

/** Lets the game's time pass. */
export type Wait = (seconds: number) => Promise<void>;

/** Watches the finger for a while; undefined when it goes away meanwhile, or is not there. */
export async function watchFinger(wait: Wait): Promise<Shown | undefined> {
  let shown = look();
  const far = ({ from, to }: Shown): number => Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y));
  for (let time = 0; shown && time < LOOP; time += 0.1) {
    await wait(0.1);
    const now = look();
    if (!now || now.from.x !== shown.from.x || now.from.y !== shown.from.y) return undefined;
    if (far(now) > far(shown)) shown = now;
  }
  if (!shown) return undefined;
  const { from, to } = shown;
  return far(shown) < MOVES ? { from, to: from } : { from: { x: from.x + ASIDE, y: from.y - ASIDE }, to };
}

/** Does what the finger shows and nothing else, up to a step of the tutorial, or to its end. */
export async function followFinger(wait: Wait, last = Infinity): Promise<void> {
  const data = BattleData.Inst();
  for (let tries = 0; ViewManager.Inst().IsOpened('BattleGuideView') && data.guideStepIndex < last; tries++) {
    if (tries > 200) throw new Error(`Step ${data.guideStepIndex} of the tutorial never ends.`);
    const shown = await watchFinger(wait);
    if (shown) await drag(shown, wait);
    else await wait(0.1);
  }
}

async function drag({ from, to }: Shown, wait: Wait): Promise<void> {
  Input.I.push('touchStart', 1, from.x, from.y);
  await wait(0.05);
  Input.I.push('touchMove', 1, to.x, to.y);
  await wait(0.05);
  Input.I.push('touchEnd', 1, to.x, to.y);
  await wait(0.05);
}
