import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroData } from '../../src/core/model/HeroData';
import { allHeroRows, type HeroRow } from '../../src/core/model/heroRows';
import { Item } from '../../src/core/model/Item';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import type { Vec } from '../../src/engine/geometry';
import { Chance } from '../../src/engine/Random';
import { Phase, Time } from '../../src/engine/Time';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { RankData } from '../../src/features/rank/RankData';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { start } from '../../src/main';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { drawFrame, holdTime, hurry, outside } from '../../tools/look/hurry';
import { below } from '../../tools/play/child';
import { watchFinger } from '../../tools/play/finger';
import { onPage, tap, wait } from '../../tools/play/newcomer';
import { canTouch, fixChance, type Move, nextMove, readAtHome } from '../../tools/play/screenReader';
import { inModes } from './modesInPage';

// What a test in a browser asks of the page when it leads a finger through the screens.

/** These come up at home by themselves. */
const GREETINGS: readonly ViewName[] = [
  'ActivityAdvertisingView',
  'FunUnlockView',
  'GrowUpGiftView',
  'PlaceReturnsView',
  'RoleLevelUpView',
  'ZombieLogTipsView',
];

const views = () => ViewManager.Inst();

/** Looks five times a second, for half a minute. */
async function soon<T>(look: () => T | undefined, missed: string): Promise<T> {
  for (let tries = 0; tries < 150; tries++) {
    const found = look();
    if (found !== undefined) return found;
    await wait(0.2);
  }
  throw new Error(`${missed}; open are ${[...views()._opens].join(', ')}`);
}

/** Behind a path that begins with a view's name: "MiningView/Prop1". */
function objectAt(path: string): UiObject | undefined {
  const [name, ...names] = path.split('/');
  const view = [...views()._views].find(([key]) => key === name && views().IsOpened(key))?.[1];
  // The panel that a window with tabs shows has no name, and counts as the window.
  const panel = view?.view.children.find((one) => one.visible && !one.name && below(one, names));
  return below(panel ?? view?.view, names);
}

/** Where a thing is on the page, once it stands still and nothing lies over it. */
function placeOf(path: string): Promise<Vec> {
  let now: Vec | undefined;
  return soon(() => {
    for (const greeting of GREETINGS) if (views().IsOpen(greeting)) views().CloseView(greeting);
    const [object, before] = [objectAt(path), now];
    now = canTouch(object) ? tap(object).from : undefined;
    return now && before && Math.hypot(now.x - before.x, now.y - before.y) < 0.5 ? now : undefined;
  }, `${path} cannot be touched`);
}

/** Closes what lies over the home screen, until it has stayed clear for two seconds. */
async function clearHome(): Promise<void> {
  let calm = 0;
  await soon(() => {
    const isIn = !views().IsOpen('LoginView');
    calm = isIn && (views().IsTopView('MainView') || views().IsTopView('ActivityCombatView')) ? calm + 1 : 0;
    if (isIn) views().ShowSkip();
    return calm >= 10 || undefined;
  }, 'The home screen is not clear');
}

const ICON_LISTS = ['MainActCollectView/List', 'MainView/ActListL', 'MainView/ActListR', 'MainView/ActListR2'];

function iconIn(path: string, modKey: number): string | undefined {
  const list = objectAt(path);
  if (!(list instanceof UiList)) return undefined;
  const icon = list.items.find((one) => one instanceof MainViewActItem && one.ModKey() === modKey);
  return icon && `${path}/${list.indexOf(icon)}`;
}

function canSummon(): boolean {
  const isDue = ({ hero_id, jihuo }: HeroRow): boolean =>
    HeroData.Inst().GetHeroLevel(hero_id) === 0 && jihuo.every(({ item_id, num }) => Item.GetNum(item_id) >= num);
  return allHeroRows().some(isDue);
}

function heroesOnBoard(): Record<number, { level: number; attack: number }> | undefined {
  const scene = BattleCtrl.Inst().battleScene;
  if (!(scene instanceof BattleScene) || !scene.isLoaded || !scene.board.acceptsMove) return undefined;
  const rows = scene.board.all().flatMap((piece) => piece.attriCfg ?? []);
  return Object.fromEntries(rows.map((row) => [row.hero_id, { level: row.hero_level, attack: row.att }]));
}

let hasLifted = false;

/** The browser may hand a touch over a moment after it has said that it did. The game hears it in its next step. */
async function touchEnded(): Promise<void> {
  if (!hasLifted) await outside(new Promise((done) => addEventListener('pointerup', done, { once: true })));
  hasLifted = false;
  await wait(0.1);
}

/** What is drawn now. Sheets that were not on the graphics card show in the next picture. */
function picture(): string | undefined {
  drawFrame();
  return document.querySelector('canvas')?.toDataURL();
}

/** As a phone does with a page in the background. */
async function loseAndRestoreContext(): Promise<void> {
  const canvas = document.querySelector('canvas');
  const context = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  if (!canvas || !context) throw new Error('The context cannot be lost.');
  const told = (name: string) => new Promise((done) => canvas.addEventListener(name, () => setTimeout(done)));
  context.loseContext();
  await told('webglcontextlost');
  context.restoreContext();
  await told('webglcontextrestored');
}

/** Where the game itself points: the first battle's finger, or that of a guide over the screens. */
async function pointedAt(): Promise<Move | undefined> {
  if (BattleData.Inst().IsGuide()) {
    const shown = await watchFinger(wait);
    return shown && { what: 'finger', from: onPage(shown.from), to: onPage(shown.to) };
  }
  const finger = views().getView('GuideView')?.view.getChild('Finger');
  return finger?.visible ? { what: 'finger', ...tap(finger) } : undefined;
}

/** What a newcomer does next who looks for nothing: at home he waits to be led. */
async function ledMove(): Promise<Move> {
  for (let tries = 0; tries < 300; tries++) {
    const led = await pointedAt();
    if (led) return led;
    if (BattleData.Inst().IsGuide() || views().IsTopView('MainView') || GuideCtrl.Inst().IsGuiding()) await wait(0.1);
    else return nextMove(true);
  }
  throw new Error(`Nothing leads on; open are ${[...views()._opens].join(', ')}`);
}

/** Seconds for which a guide has held all taps and shown no finger, at the longest. */
const holds = { now: 0, longest: 0 };

function timeHolds(): void {
  const guide = views().getView('GuideView');
  const [block, finger] = ['Block', 'Finger'].map((name) => guide?.isBuilt && guide.view.getChild(name));
  holds.now = block && block.visible && finger && !finger.visible ? holds.now + 1 / 60 : 0;
  holds.longest = Math.max(holds.longest, holds.now);
}

const questions = {
  ...inModes,
  picture,
  loseContext: () => outside(loseAndRestoreContext()),
  wait,
  touchEnded,
  placeOf,
  clearHome,
  nextMove,
  ledMove,
  /** The guide that runs, 0 for none. */
  guide: (): number => GuideCtrl.Inst().CurGuide()?.id ?? 0,
  longestHold: (): number => holds.longest,
  lineUp: () => HeroData.Inst().GetInBattleHeros(),
  minutes: () => Time.I.now / 60,
  readAtHome,
  canSummon,
  /** The path of a module's icon, once it is there. */
  iconOf: (modKey: number): Promise<string> =>
    soon(() => ICON_LISTS.map((path) => iconIn(path, modKey)).find(Boolean), `No icon leads to ${modKey}`),
  /** Waits for the battle's board, and tells who stands on it. */
  heroesOnBoard: () => soon(heroesOnBoard, 'No board takes a move'),
  sceneType: () => BattleData.Inst().battleInfo.sceneType,
  textOf: (path: string): string | undefined => objectAt(path)?.text,
  isShown: (path: string): boolean => objectAt(path)?.visible ?? false,
  scrollTo(path: string, entry: number): void {
    const list = objectAt(path);
    if (list instanceof UiList) list.scrollToView(entry, false, true);
  },
  held: (itemId: number): number => Item.GetNum(itemId),
  /** The server's clock has been put forward. */
  askTheTime: (): void => TimeCtrl.Inst().sendTimeReq(),
  rankedPlayers: (): number => RankData.Inst().GetRankList(RANK_TYPE.Main).length,
  idleSlot: (): number => TerritoryData.Inst().InfoItemList.findIndex(({ seq, endTime }) => seq > 0 && endTime === 0),
};

export type Questions = typeof questions;

/** Starts the game at a moment. Its time passes only while the test waits for an answer. */
export async function startHeld(wall: number): Promise<void> {
  holdTime(wall);
  addEventListener('pointerup', () => (hasLifted = true));
  const started = start();
  Chance.I.rules.seed(1);
  Chance.I.looks.seed(2);
  fixChance(13);
  Time.I.onStep(Phase.Input, timeHolds);
  await hurry(started);
  Object.assign(window, { questions, hurry });
}
