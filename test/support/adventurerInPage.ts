import type { ViewName } from '../../src/core/mod/ViewName';
import { Item } from '../../src/core/model/Item';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import type { Vec } from '../../src/engine/geometry';
import { Time } from '../../src/engine/Time';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiInput } from '../../src/uikit/UiInput';
import { UiList } from '../../src/uikit/UiList';
import { UiObject } from '../../src/uikit/UiObject';
import { below } from './child';
import { inModes } from './modesInPage';
import { canTouch, nextMove } from './playerAtHome';
import { tap } from './playerInPage';

// What a test in a browser asks of the page when it leads a finger through the screens.

/** The server's name for a player of many months; the page cannot import it from there. */
const VETERAN = 'veteran';

/** These come up at home by themselves, each at a moment of its own. */
const GREETINGS: readonly ViewName[] = [
  'ActivityAdvertisingView',
  'FunUnlockView',
  'PlaceReturnsView',
  'ZombieLogTipsView',
];

const frames = (): Promise<void> => new Promise((done) => Time.I.after(0.05, done));

/** Behind a path that begins with a view's name: "MiningView/Prop1". */
function objectAt(path: string): UiObject | undefined {
  const [name, ...names] = path.split('/');
  const views = ViewManager.Inst();
  const view = [...views._views].find(([key]) => key === name && views.IsOpened(key))?.[1];
  // The panel that a window with tabs shows has no name, and counts as the window.
  const panel = view?.view.children.find((one) => one.visible && !one.name && below(one, names));
  return below(panel ?? view?.view, names);
}

/** Where a thing is on the page, once it stands still and nothing lies over it. */
async function placeOf(path: string): Promise<Vec> {
  let before: Vec | undefined;
  for (let tries = 0; tries < 400; tries++) {
    for (const greeting of GREETINGS) if (ViewManager.Inst().IsOpen(greeting)) ViewManager.Inst().CloseView(greeting);
    const object = objectAt(path);
    const now = canTouch(object) ? tap(object).from : undefined;
    if (now && now.x === before?.x && now.y === before.y) return now;
    before = now;
    await frames();
  }
  throw new Error(`${path} cannot be touched; open are ${[...ViewManager.Inst()._opens].join(', ')}`);
}

/** Without the login screen's own steps, which other tests go through. */
async function logIn(): Promise<void> {
  const views = ViewManager.Inst();
  while (!views.IsOpened('MainView') || views.IsOpen('LoginView')) {
    const name = objectAt('LoginView/accountInput');
    if (name instanceof UiInput && name.text !== VETERAN) name.type(VETERAN);
    if (!views.IsOpen('WaitView'))
      ['play', 'ButtonLogin']
        .map((button) => objectAt(`LoginView/${button}`))
        .find(canTouch)
        ?.click();
    await frames();
  }
  for (let frame = 0; frame < 4; frame++)
    await placeOf('MainView/BtnStart').then(() => new Promise<void>((done) => Time.I.after(0.5, done)));
}

const ICON_LISTS = ['MainActCollectView/List', 'MainView/ActListL', 'MainView/ActListR', 'MainView/ActListR2'];

/** The path of a module's icon, once it is there. */
async function iconOf(modKey: number): Promise<string> {
  for (let tries = 0; tries < 400; tries++) {
    for (const path of ICON_LISTS) {
      const list = objectAt(path);
      if (!(list instanceof UiList)) continue;
      const icon = list.items.find((one) => one instanceof MainViewActItem && one.ModKey() === modKey);
      if (icon) return `${path}/${list.indexOf(icon)}`;
    }
    await frames();
  }
  throw new Error(`No icon leads to ${modKey}`);
}

export const inPage = {
  ...inModes,
  logIn,
  iconOf,
  placeOf,
  nextMove,
  textOf: (path: string): string | undefined => objectAt(path)?.text,
  isShown: (path: string): boolean => objectAt(path)?.visible ?? false,
  scrollTo(path: string, entry: number): void {
    const list = objectAt(path);
    if (list instanceof UiList) list.scrollToView(entry, false, true);
  },
  held: (itemId: number): number => Item.GetNum(itemId),
  /** The server's clock has been put forward. */
  askTheTime: (): void => TimeCtrl.Inst().sendTimeReq(),
  idleSlot: (): number => TerritoryData.Inst().InfoItemList.findIndex(({ seq, endTime }) => seq > 0 && endTime === 0),
};
