/*
 * Drives the garden's views through a client and checks what a view or a player notices: the order
 * of a view's life, draw orders, the mask, taps, battles and loading that fails. Every test starts
 * with a new client to which the garden's package is added. From there a test opens views, lets
 * time pass with game.wait and reads the log, the state of the views or the dark plate that covers
 * the screen after a battle. Limits in time are tested from both sides, just before and just
 * after.
 */
import { Sprite, Texture } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { Assets } from '../../../src/engine/assets/Assets';
import { SheetSource } from '../../../src/engine/assets/SheetSource';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { ResManager } from '../../../src/ui/res/ResManager';
import { BaseView } from '../../../src/ui/view/BaseView';
import { nodes } from '../../../src/ui/view/nodes';
import { HostModal } from '../../../src/ui/view/packageFailed';
import { RedPoint } from '../../../src/ui/view/RedPoint';
import { TimeMeter } from '../../../src/ui/view/TimeMeter';
import { UiButton } from '../../../src/uikit/UiButton';
import { UiGraph } from '../../../src/uikit/UiGraph';
import { UiList } from '../../../src/uikit/UiList';
import type { UiObject } from '../../../src/uikit/UiObject';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';
import { type Client, newClient } from '../../support/client';
import {
  ArenaMainView,
  BattleSaveView,
  Garden,
  GARDEN,
  GuideView,
  HeroView,
  MoonBed,
  MoonView,
  PlainView,
  RainView,
  ShopView,
  ShyView,
  SunBed,
  SunView,
} from './garden';

let game: Client;

beforeEach(async () => {
  game = await newClient();
  UiPackages.I.add(GARDEN);
});

/**
 * Takes the lines out of the log, so each call gives only what was added since the one before.
 * Called without using the result, it clears the log.
 */
const told = (): string[] => Garden.Inst().log.splice(0);
const orderOf = (view: typeof SunView | typeof PlainView): number | undefined =>
  game.views.getView(view)?.view.sortingOrder;

test('a view goes through its life in order, and hears nothing after it', async () => {
  const { FlushData } = Garden.Inst();
  const events: unknown[] = [];
  EventCtrl.Inst().on(CommonEvent.VIEW_OPEN, (key) => void events.push(`open ${key}`));
  EventCtrl.Inst().on(CommonEvent.VIEW_CLOSE, (key) => void events.push(`close ${key}`));
  await game.open(SunView, 'noon');
  expect(told()).toEqual(['SunView InitData noon', 'SunView InitUI', 'SunView OpenCallBack']);
  // No view watches this field, so nothing may be logged.
  FlushData.FlushSun = true;
  expect(told()).toEqual([]);
  FlushData.FlushInfo = true;
  await game.tap('BtnSun');
  game.views.CloseView(SunView);
  // The view is closed by now. If it still listened, a second "flushed" would follow the closing
  // in the log.
  FlushData.FlushInfo = false;
  expect(told()).toEqual(['SunView flushed', 'SunView clicked', 'SunView CloseCallBack']);
  expect(events).toEqual(['open SunView', 'close SunView']);
});

test('a kept view opens again without loading, and nothing that it binds doubles', async () => {
  // The handle is complete from the start, so it holds up neither the first opening nor the
  // second.
  Garden.Inst().handles = [{ name: 'loadBG', complete: true }];
  const first = await game.open(ShopView);
  game.views.CloseView(ShopView);
  // Closing twice must do no harm: the same view object comes back below.
  game.views.CloseView(ShopView);
  told();
  expect(game.views.OpenView(ShopView)).toBe(first);
  // It is there within the call.
  expect(told()).toEqual(['ShopView InitData undefined', 'ShopView InitUI', 'ShopView OpenCallBack']);
  Garden.Inst().FlushData.FlushInfo = true;
  await game.tap('BtnSun');
  // InitData has bound these twice by now, yet each may answer only once.
  expect(told()).toEqual(['ShopView flushed', 'ShopView clicked']);
  expect(game.views.getView(ShopView)?.view.sortingOrder).toBe(100_000);
});

test('a kept view that was closed while it loaded opens the next time', async () => {
  game.views.OpenView(ShopView);
  game.views.CloseView(ShopView);
  await game.open(ShopView);
  // One set of lines: the opening that was called off has left none.
  expect(told()).toEqual(['ShopView InitData undefined', 'ShopView InitUI', 'ShopView OpenCallBack']);
});

/** Puts a picture into a view that has left the graphics card; the answer lets it come back. */
function losePicture(view: BaseView): () => void {
  // Replaced at once, since a promise runs its function while it is made; calling it later
  // delivers the bitmap.
  let come = (): void => {};
  const bitmap = { width: 8, height: 8, close: () => undefined };
  const decoded = new Promise<ImageBitmap>((done) => (come = () => done(bitmap)));
  // The source has no bitmap of its own and gets one from a promise that stays open, so the
  // picture counts as missing until the test lets it come.
  const source = new SheetSource(
    'lost',
    { width: 8, height: 8 },
    undefined,
    () => decoded,
    () => undefined,
  );
  view.view.node.view.addChild(new Sprite(new Texture({ source })));
  return () => come();
}

// The last value is the longest wait in seconds. With another screen to look at the view may take
// 5, without one only 0.5.
test.each([
  ['while there is another screen', true, 5],
  ['if there is nothing else to see', false, 0.5],
])('a kept view waits for its pictures, %s', async (_, isOther, most) => {
  const { views } = game;
  const come = losePicture(await game.open(ShopView));
  views.CloseView(ShopView);
  if (isOther) await game.open(HeroView);

  views.OpenView(ShopView);
  // Looks 0.1 seconds before the limit and again 0.1 after it, for example at 4.9 and 5.1.
  await game.wait(most - 0.1);
  expect(views.IsOpened(ShopView)).toBe(false);
  await game.wait(0.2);
  expect(views.IsOpened(ShopView)).toBe(true);

  // Leaves the view closed with a wait still under way. Neither the picture, when it comes, nor
  // the end of the time limit may open it then.
  views.CloseView(ShopView);
  views.OpenView(ShopView);
  views.CloseView(ShopView);
  told();
  come();
  await game.wait(6);
  expect(told(), 'closed while it waits, it stays away').toEqual([]);
  // No wait follows, so it must open within the call.
  views.OpenView(ShopView);
  expect(views.IsOpened(ShopView), 'it has its pictures').toBe(true);
});

test('a view that closes itself while it opens is gone', async () => {
  await game.open(ShyView);
  // InitUI and OpenCallBack are missing because the view closed itself in InitData.
  expect(told()).toEqual(['ShyView InitData undefined', 'ShyView CloseCallBack']);
  expect([game.views.IsOpen(ShyView), game.views.IsOpened(ShyView)]).toEqual([false, false]);
});

test('a view waits for all of its handles, but not for ever', async () => {
  const handles = ['loadBG', 'loadHouZai'].map((name) => ({ name, complete: false }));
  Garden.Inst().handles = handles;
  game.views.OpenView(SunView);
  await game.wait(1);
  // Each round first checks that the view is still waiting, so the second one proves that a single
  // complete handle is not enough.
  for (const one of handles) {
    expect(game.views.IsOpened(SunView)).toBe(false);
    one.complete = true;
    await game.wait(0.1);
  }
  expect(game.views.IsOpened(SunView)).toBe(true);

  Garden.Inst().handles = [{ name: 'never', complete: false }];
  game.views.OpenView(PlainView);
  await game.wait(4.9);
  expect(game.views.IsOpened(PlainView)).toBe(false);
  // Now 5.1 seconds have passed, and the view opens although its handle never completed.
  await game.wait(0.2);
  expect(game.views.IsOpened(PlainView)).toBe(true);
});

test('draw orders begin with the layer and go on from the last one in use', async () => {
  await game.open(SunView);
  await game.open(PlainView);
  // The layer begins at 200,000 and each further view is put 100 higher.
  expect([orderOf(SunView), orderOf(PlainView)]).toEqual([200_000, 200_100]);
  game.views.CloseView(PlainView);
  await game.open(PlainView);
  // The order that the closed view gave up is used again.
  expect(orderOf(PlainView)).toBe(200_100);
  // One of the two is always open, so the layer never starts again by itself.
  for (let i = 0; i < 60; i++) {
    const [next, last] = i % 2 === 0 ? [MoonView, PlainView] : [PlainView, MoonView];
    await game.open(next);
    game.views.CloseView(last);
    if (i === 10) game.views.CloseView(SunView);
    // Sixty openings at 100 each would lead from 200,100 to 206,100 if orders only grew, so
    // staying below 205,000 shows that they are given out anew.
    expect(game.views.getView(next)?.view.sortingOrder).toBeLessThan(205_000);
  }
});

test('the mask shows what the view over it wants, and nothing else', async () => {
  // Gives the visibility of BG and of Block, then the draw order. The mask lies one below its
  // view: 199,999 under a view at 200,000.
  const mask = (): unknown[] => {
    const found = game.views.getMask();
    return [found?.viewNode.BG.visible, found?.viewNode.Block.visible, found?.view.sortingOrder];
  };
  expect(mask()).toEqual([false, false, 0]);
  await game.open(MoonView);
  expect(mask()).toEqual([true, false, 199_999]);
  await game.open(SunView);
  expect(mask()).toEqual([true, true, 200_099]);
  await game.open(RainView);
  expect(mask()).toEqual([false, true, 200_199]);
  await game.open(BattleSaveView);
  expect(mask()).toEqual([false, false, 200_299]);
  // From here the views close from the top down, and the mask must return each time to exactly
  // what it was for the view below.
  game.views.CloseView(BattleSaveView);
  expect(mask()).toEqual([false, true, 200_199]);
  game.views.CloseView(RainView);
  expect(mask()).toEqual([true, true, 200_099]);
  game.views.CloseView(SunView);
  expect(mask()).toEqual([true, false, 199_999]);
  game.views.CloseView(MoonView);
  // The order is left out, as there is no view left for the mask to lie under.
  expect(mask().slice(0, 2)).toEqual([false, false]);
});

test('a home screen that appears below a popup takes nothing from its mask', async () => {
  await game.open(SunView);
  // Opened after the popup, but in a lower layer. When MoonView closes, the mask must go to
  // SunView, the highest view that wants one, and not to the one opened last.
  await game.open(ShopView);
  await game.open(MoonView);
  game.views.CloseView(MoonView);
  expect(game.views.getMask()?.parentView).toBe(game.views.getView(SunView));
});

test('a tap beside a popup closes that one alone', async () => {
  await game.open(PlainView);
  await game.open(SunView);
  await game.open(RainView);
  // The point lies on none of the screen's elements. SunView would close at such a tap too, but
  // only the view on top may take it.
  await game.tapAt(20, 20);
  expect([RainView, SunView, PlainView].map((view) => game.views.IsOpen(view))).toEqual([false, true, true]);
  await game.open(MoonView);
  await game.tapAt(20, 20);
  // The mask of MoonView does not close its view, so the same tap leaves it open.
  expect(game.views.IsOpen(MoonView)).toBe(true);
});

test('each view makes the items of its own class, whichever opened last', async () => {
  const bedsOf = (view: BaseView): (string | undefined)[] => {
    const list = view.view.getChild('List') as UiList;
    return list.items.map((item) => item.constructor.name);
  };
  const sun = await game.open(SunView);
  const moon = await game.open(MoonView);
  // The lists grow from 200 to 400, room for eight rows of 50 instead of four. They need new items
  // now that both views are open, so SunView's must still be its own although MoonView came later.
  for (const { view } of [sun, moon]) (view.getChild('List') as UiList).setSize(400, 400);
  expect(new Set(bedsOf(sun))).toEqual(new Set([SunBed.name]));
  expect(new Set(bedsOf(moon))).toEqual(new Set([MoonBed.name]));
});

test('a battle hides the home screens and closes what is open over them', async () => {
  for (const view of [ShopView, PlainView, GuideView]) await game.open(view);
  game.views.ShowBattle(true);
  const { views } = game;
  const state = () => [views.getView(ShopView)?.view.visible, views.IsOpen(PlainView), views.IsOpen(GuideView)];
  // ShopView, a home screen, is only hidden; PlainView is closed and does not come back after the
  // battle; GuideView in the top layer is left alone.
  expect(state()).toEqual([false, false, true]);
  expect(views.getView('FillView')?.view.visible).toBe(false);
  views.ShowBattle(false);
  expect(state()).toEqual([true, false, true]);
  expect(views.getView('FillView')?.view.visible).toBe(true);
});

/**
 * Finds the first graph that lies directly in the root; the tests rely on this being the plate.
 */
const plate = (): UiObject | undefined => UiRoot.I.children.find((one) => one instanceof UiGraph);

/**
 * Gives 0 for full darkness and 1 for a clear sight. A plate that is gone counts as alpha 0, so it
 * gives 1 as well.
 */
async function lightAfter(seconds: number): Promise<number> {
  await game.wait(seconds);
  return 1 - (plate()?.alpha ?? 0);
}

test('after a battle it stays dark until there is a screen to see, for five seconds at most', async () => {
  const { views } = game;
  views.ShowBattle(true);
  views.ShowBattle(false);
  // This very step may still be drawn.
  expect(plate()?.alpha).toBe(1);
  // No screen is open yet, so it has not begun to get lighter.
  expect(await lightAfter(0.5)).toBe(0);
  views.OpenView(ShopView);
  expect(await lightAfter(0.4)).toBe(1);

  views.CloseView(ShopView);
  views.ShowBattle(true);
  views.ShowBattle(false);
  // This time no screen is opened. It is still dark after 4.9 seconds, and after 5.4 the limit has
  // passed and the fading is done.
  expect(await lightAfter(4.9)).toBe(0);
  expect(await lightAfter(0.5)).toBe(1);
});

test('one plate fades before all screens; it covers a page that is turned, and takes touches until the player has seen what is there', async () => {
  const { view } = await game.open(ShopView);
  game.views.ShowBattle(true);
  game.views.ShowBattle(false);
  await game.wait(0.1);
  expect([UiRoot.I.alpha, view.alpha], 'what is behind them would shine through').toEqual([1, 1]);
  // The last child is drawn over all others.
  expect(UiRoot.I.node.view.children.at(-1)).toBe(plate()?.node.view);
  // The plate was made for the old size and must follow the new one.
  Stage.I.resize(1600, 900);
  const { x, y, width, height } = plate() ?? {};
  expect([x, y, width, height]).toEqual([0, 0, UiRoot.I.width, UiRoot.I.height]);
  // Asked after the resize, since that may move the button; the point lies 10 inside its corner.
  const { x: sunX, y: sunY } = game.see('BtnSun').toRoot(10, 10);
  told();
  // The plate takes this first tap. The second, at the same point, must reach the button.
  await game.tapAt(sunX, sunY);
  expect(told()).toEqual([]);
  await game.tapAt(sunX, sunY);
  expect(told()).toEqual(['ShopView clicked']);
  await game.wait(0.1);
  expect(plate()).toBeUndefined();

  game.views.ShowBattle(true);
  game.views.ShowBattle(false);
  // The next battle begins before the plate has had time to fade, so it must go at once.
  game.views.ShowBattle(true);
  expect(plate(), 'it would take the first drag of the next battle').toBeUndefined();
});

test('a screen that a battle has hidden comes out of the dark with all its pictures, and takes taps from then on', async () => {
  const arena = await game.open(ArenaMainView);
  // Noted while the screen can be seen; the same point is tapped in the dark and again in the
  // light.
  const { x, y } = game.see('BtnSun').toRoot(10, 10);
  game.views.ShowBattle(true);
  // The picture is lost while the battle hides the screen, so the dark must last until it is back.
  const come = losePicture(arena);
  game.views.ShowBattle(false);
  expect(await lightAfter(0.5)).toBe(0);
  told();
  await game.tapAt(x, y);
  expect(told()).toEqual([]);
  come();
  expect(await lightAfter(0.4)).toBe(1);
  await game.tapAt(x, y);
  expect(told()).toEqual(['ArenaMainView clicked']);
});

test('screens are loaded out of sight, and appear when they are asked for', async () => {
  // This is static and holds for all views, so it has to be set back before the screen is asked
  // for.
  BaseView.InitShowReady = true;
  const { view } = await game.open(HeroView);
  expect([view.alpha, view.touchable]).toEqual([0, false]);
  BaseView.InitShowReady = false;
  game.views.OpenViewByKey(3000, undefined, true);
  // The same view object as before: it goes from alpha 0 to 1 without a wait, so nothing was
  // loaded again.
  expect([view.alpha, view.touchable]).toEqual([1, true]);
});

test('a package that does not come asks for a restart, and its view can be opened again', async () => {
  const shown: string[] = [];
  // Confirms at once, as a player would by pressing the button; that leads to the one restart
  // counted below.
  HostModal.Inst().show = (title, _text, confirm) => {
    shown.push(title);
    confirm();
  };
  const load = ResManager.Inst().LoadPackage;
  ResManager.Inst().LoadPackage = () => Promise.reject(new Error('no connection'));
  await game.open(SunView);
  // The failed opening must not leave the view marked as open, or the next one could not start
  // afresh.
  expect(game.views.IsOpen(SunView)).toBe(false);
  expect([shown, game.platform.asked.restarts]).toEqual([['资源下载失败'], 1]);
  ResManager.Inst().LoadPackage = load;
  await game.open(SunView);
  expect(game.views.IsOpened(SunView)).toBe(true);
});

test('a child that is missing, or is something else, is told by its name', async () => {
  // Its names do not fit the screen: there is no BtnMoon, and List is a list and not a button.
  @BaseView.registView
  class WrongView extends BaseView {
    override readonly viewRegcfg = { UIPackName: 'Garden', ViewName: 'Screen' };
    override readonly viewNode = nodes({ BtnMoon: UiButton, List: UiButton });

    override InitUI(): void {
      // The errors come in the order of use, List before BtnMoon. The first must not end the
      // method, or the second name would never be reached.
      this.viewNode.List.selected = true;
      this.viewNode.BtnMoon.selected = true;
    }
  }
  await game.open(WrongView);
  const errors = game.errors.splice(0).map((error) => (error as Error).message);
  expect(errors.slice(0, 2)).toEqual([
    'Garden/Screen: the child List is not a UiButton',
    '节点缺失请重新导出UI =====Garden/Screen BtnMoon',
  ]);
  // The view is open all the same, and can be closed.
  expect(game.views.IsOpened(WrongView)).toBe(true);
});

test('a view holds the pictures of its package until it closes', async () => {
  const picture = await Assets.I.picture('skin/panel');
  // The picture may have holders already, so the test compares with this count and not with 0.
  const before = Assets.I.sheets.holders(picture);
  const view = await game.open('EnergyBuyView');
  expect(Assets.I.sheets.holders(picture)).toBeGreaterThan(before);
  view.closeView();
  await game.wait(1);
  expect(Assets.I.sheets.holders(picture)).toBe(before);
});

test('a package can be dropped', () => {
  // The event is answered within the call, as the package must be gone on the next line.
  EventCtrl.Inst().emit(CommonEvent.UI_PACKAGE, 'CommonBoard');
  expect(UiPackages.I.get('CommonBoard')).toBeUndefined();
});

test('common components are of the classes that stand behind them', () => {
  const dot = UiPackages.I.create('CommonWidgets/RedPoint') as RedPoint;
  expect(dot.viewNode.GpPoint.visible).toBe(false);
  dot.SetNum(3);
  expect(dot.viewNode.GpPoint.visible).toBe(true);
  const meter = UiPackages.I.create('CommonWidgets/TimeMeter') as TimeMeter;
  let ends = 0;
  meter.SetCallBack(() => (ends += 1));
  // Two seconds are put in place of {0} as hours, minutes and seconds.
  meter.TotalTime(2, 0, '刷新:{0}');
  expect(meter.text).toBe('刷新:00:00:02');
  meter.dispose();
  // Runs past the two seconds of the meter; once disposed of, it must not call back.
  Time.I.run(3);
  expect(ends).toBe(0);
});
