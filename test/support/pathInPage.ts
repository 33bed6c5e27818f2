/*
 * Turns a written path into an object on the game's open screens and waits for a moment when a
 * finger can touch it. Paths are resolved anew at every look, so nothing is held on to while
 * windows open and close. All waiting goes through the game's own timer, so the game has to keep
 * running for the promises to settle.
 */
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { Item } from '../../src/core/model/Item';
import type { Vec } from '../../src/engine/geometry';
import { Time } from '../../src/engine/Time';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { RankData } from '../../src/features/rank/RankData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import { UiObject } from '../../src/uikit/UiObject';
import type { Shown } from './finger';
import { canTouch } from './playerAtHome';
import { tap } from './playerInPage';

/**
 * A list takes the step as an entry's number, other components as a child's name. Once a step
 * gives undefined, the later ones pass it on.
 */
const childOf = (parent: UiObject | undefined, name: string): UiObject | undefined =>
  parent instanceof UiList
    ? parent.itemAt(Number(name))
    : parent instanceof UiComponent
      ? parent.getChild(name)
      : undefined;

/** "MailView/ShowList/0": a view, then children or a list's entries. The panel of a tab counts as its window. */
function objectAt(path: string): UiObject | undefined {
  const [name, ...steps] = path.split('/');
  const views = ViewManager.Inst();
  const view = [...views._opens].map((one) => views.getView(one)).find((one) => one?.name === name)?.view;
  const roots = view ? [view, ...view.children.filter((one) => one.visible)] : [];
  // Without steps the view itself is found. Otherwise the first root in which the whole path
  // resolves wins, the view before its panels.
  return roots.map((root) => steps.reduce<UiObject | undefined>(childOf, root)).find((found) => found !== undefined);
}

/** Where a finger touches something, once it stands still and nothing lies over it. */
export async function placeOf(path: string): Promise<Shown> {
  // Two looks in a row must agree to within one pixel; a look at which the object cannot be
  // touched clears this, and the comparison starts afresh.
  let last: Vec | undefined;
  for (let tries = 0; tries < 200; tries++) {
    await new Promise<void>((done) => Time.I.after(0.15, done));
    const object = objectAt(path);
    const place = canTouch(object) ? tap(object) : undefined;
    if (place && last && Math.hypot(place.from.x - last.x, place.from.y - last.y) < 1) return place;
    last = place?.from;
  }
  throw new Error(`${path} cannot be touched; open are ${[...ViewManager.Inst()._opens].join(', ')}`);
}

export const textAt = (path: string): string | undefined => objectAt(path)?.text;
export const placeInLeftColumn = (modKey: number): number =>
  ActivityData.Inst()
    .GetMainActList(0, 1)
    .findIndex((row) => row.mod_key === modKey);
export const held = (itemId: number): number => Item.GetNum(itemId);
export const rankedPlayers = (): number => RankData.Inst().GetRankList(RANK_TYPE.Main).length;

/** Closes what comes up by itself, until the home screen has stayed clear for a moment. */
export async function clearHome(): Promise<void> {
  const views = ViewManager.Inst();
  // Eight clear looks in a row, 0.25 apart, make two seconds; one that is not clear sets the count
  // back to 0.
  for (let calm = 0; calm < 8;) {
    await new Promise<void>((done) => Time.I.after(0.25, done));
    const isClear = views.IsTopView('MainView') || views.IsTopView('ActivityCombatView');
    calm = isClear && !views.IsOpen('LoginView') ? calm + 1 : 0;
    if (!views.IsOpen('LoginView')) views.ShowSkip();
  }
}
