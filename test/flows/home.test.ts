/*
 * Plays the home screen with its tabs, activity entries, red dots and stage boxes through a
 * simulated client. Each test begins with atHome, which opens the main menu, waits for the screens
 * behind the tabs and diverts passing messages into a list. Where a test needs features that open
 * later, grow raises the progress on the client alone, without a battle or a request. Tests of
 * calendar changes start the clock just before midnight and let two minutes pass.
 */
import { PB_CSBattleRet, PB_SCActivityStatus } from '#proto';
import { expect, test } from 'vitest';
import { roundsOf } from '../../config/wave/main';
import { ACTIVITY_TYPE, ActStatusType } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { Mod } from '../../src/core/mod/Mod';
import { Views } from '../../src/core/mod/Views';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Stage } from '../../src/engine/Stage';
import { ActivityAdvertisingData } from '../../src/features/activity/ActivityAdvertisingData';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { TabPlace } from '../../src/features/menu/MainData';
import { FirstHour } from '../../src/ui/guide/firstHour';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { BaseView } from '../../src/ui/view/BaseView';
import { RedPoint } from '../../src/ui/view/RedPoint';
import { ViewLayer } from '../../src/ui/view/ViewLayer';
import { EnergyBuyView } from '../../src/ui/widget/currency/EnergyBuyView';
import { UiList } from '../../src/uikit/UiList';
import { type Client, minutes } from '../support/client';
import { playing, type PlayingOptions } from '../support/playing';
import { childOf, settle, tapInto } from '../support/tester';

/** What the player is told in passing ends up in `told`. */
async function atHome(options?: PlayingOptions): Promise<{ game: Client; told: string[] }> {
  const game = await playing(options);
  await game.open('MainMenu');
  await game.until(() => game.views.IsOpened('MainView'), 'the home screen opens');
  // The screens behind the tabs load after the home screen is up; waiting here keeps that loading
  // from running into the test.
  await game.until(() => !BaseView.InitShowReady, 'the screens behind the tabs are loaded');
  const told: string[] = [];
  // Replaces the method that shows passing messages, so they are collected and no longer
  // displayed. The tests empty the list with splice(0) to see only what is new.
  Views.Inst().Center = (text) => told.push(text);
  return { game, told };
}

/** As if the player had come a long way. */
function grow(): void {
  // The values are changed in place, in the objects that RoleData holds. Flipping the flag
  // afterwards gives whoever watches it a change to react to, so it has to come last.
  const { FlushData, ResultData } = RoleData.Inst();
  Object.assign(ResultData.RoleInfo ?? {}, { mainFbLevel: 40 });
  Object.assign(ResultData.RoleInfo?.roleinfo ?? {}, { level: 50 });
  FlushData.FlushRoleInfo = !FlushData.FlushRoleInfo;
}

const isRed = (game: Client, path: string): boolean => game.see(path, RedPoint).num > 0;

/** The activities that the home screen shows, with the path to each. */
const entries = (game: Client): [path: string, item: MainViewActItem][] =>
  ['ActListL', 'ActListR', 'ActListR2'].flatMap((list) =>
    game
      .see(list, UiList)
      .items.flatMap((item, at): [string, MainViewActItem][] =>
        item instanceof MainViewActItem ? [[`${list}/${at}`, item]] : [],
      ),
  );

/**
 * Searches all three columns; an entry hidden by folding does not count as shown.
 */
const shows = (game: Client, modKey: number): boolean => entries(game).some(([, item]) => item.ModKey() === modKey);

test('turning the phone and back leaves every screen as large as the phone', async () => {
  const { game } = await atHome();
  // One size with other proportions, then the tall one; both screens must follow each time.
  for (const [width, height] of [
    [1200, 1600],
    [800, 1731],
  ] as const) {
    Stage.I.resize(width, height);
    for (const name of ['MainMenu', 'MainView'] as const) {
      expect(game.views.getView(name)?.view).toMatchObject({ width, height });
    }
  }
});

test('a tab opens its screen and closes the one before, or says why not and leaves the player there', async () => {
  const { game, told } = await atHome();
  const tabs = game.see('List', UiList);
  await game.tap(`List/${TabPlace.Land}`);
  // From stage 11 on.
  expect(told.splice(0)).toEqual([expect.stringContaining('11')]);
  for (const place of [TabPlace.Shop, TabPlace.Heroes, TabPlace.Activity]) {
    await game.tap(childOf(game, 'MainMenu', 'List', place));
    await game.until(() => tabs.touchable, 'the tabs can be touched');
    // A message means that the tab was refused. The test does not fix which tabs are open, only
    // that each outcome is consistent: refused, the selection returns to Home and MainView stays;
    // accepted, the tab is selected and MainView closes.
    const isRefused = told.splice(0).length > 0;
    expect(tabs.selectedIndex).toBe(isRefused ? TabPlace.Home : place);
    expect(game.views.IsOpen('MainView')).toBe(isRefused);
    await game.tap(childOf(game, 'MainMenu', 'List', TabPlace.Home));
    await game.until(() => game.views.IsOpened('MainView') && tabs.touchable, 'the player is at home again');
  }
});

test('the shop stays when a guide opens it right after a tap on another tab', async () => {
  const { game } = await atHome();
  const tabs = game.see('List', UiList);
  // Clicked without waiting, so the change to the heroes is still under way when the guide asks
  // for the shop. The later wish must win, with one screen open and the tabs free again.
  childOf(game, 'MainMenu', 'List', TabPlace.Heroes).click();
  GuideCtrl.Inst().Start(FirstHour.Chest);
  await game.wait(1);
  const screens = (['MainView', 'HeroView', 'ShopView'] as const).filter((name) => game.views.IsOpen(name));
  expect([screens, tabs.selectedIndex, tabs.touchable]).toEqual([['ShopView'], TabPlace.Shop, true]);
});

test('the purse of stamina is a button on every tab, also when the player comes back to it', async () => {
  const { game } = await atHome();
  grow();
  const tabs = game.see('List', UiList);
  const screens = { [TabPlace.Shop]: 'ShopView', [TabPlace.Heroes]: 'HeroView', [TabPlace.Home]: 'MainView' } as const;
  // Shop and heroes are visited twice, because the second visit comes back to a screen that was
  // opened before.
  for (const place of [TabPlace.Shop, TabPlace.Heroes, TabPlace.Home, TabPlace.Shop, TabPlace.Heroes] as const) {
    await game.tap(childOf(game, 'MainMenu', 'List', place));
    await game.until(() => game.views.IsOpened(screens[place]) && tabs.touchable, `${screens[place]} opens`);
    // The shop names its purse differently from the other two screens.
    const purse = childOf(game, screens[place], place === TabPlace.Shop ? 'Currency2' : 'EnergyShow');
    // The idle returns greet who comes home.
    game.views.CloseView('PlaceReturnsView');
    await game.wait(0.3);
    // In its middle, away from the plus.
    await game.tap(purse);
    await game.until(() => game.views.IsOpened(EnergyBuyView), `stamina is offered on ${screens[place]}`);
    game.views.CloseView(EnergyBuyView);
    await game.wait(0.5);
  }
});

test('a screen that cannot be loaded gives the tabs back', async () => {
  class TerritoryView extends BaseView {
    /**
     * The class takes the name of the real screen, but its package does not exist, so loading it
     * must fail.
     */
    override readonly viewRegcfg = { UIPackName: 'Nowhere', ViewName: 'None', LayerType: ViewLayer.ButtomMain };
  }
  BaseView.registView(TerritoryView);
  const { game } = await atHome();
  // Without this the tab would be refused for lack of progress, and nothing would be loaded at
  // all.
  grow();
  const tabs = game.see('List', UiList);
  await game.tap(`List/${TabPlace.Land}`);
  await game.until(() => tabs.touchable, 'the tabs can be touched');
  // After the failure the selection is back at Home, as if the tab had not been touched.
  expect(tabs.selectedIndex).toBe(TabPlace.Home);
  expect(game.views.IsOpened('MainView')).toBe(true);
});

test('every entry of the home screen opens its screen or says why not', async () => {
  const { game, told } = await atHome();
  grow();
  await game.wait(0.1);
  // Guards the loop below, which would pass without checking anything if the columns were empty.
  expect(entries(game).length).toBeGreaterThan(10);
  for (const [path, item] of entries(game)) {
    await game.tap(path);
    const opened = game.views.IsOpenByKey(item.ModKey());
    // The path is repeated on both sides so that a failure names the entry.
    expect([path, opened || told.splice(0).length > 0]).toEqual([path, true]);
    game.views.ShowSkip();
    await game.wait(0.5);
  }
});

test('red dots follow what waits behind a button, also behind a folded column', async () => {
  const { game } = await atHome();
  grow();
  await game.wait(0.1);
  const remind = RemindCtrl.Inst();
  // Clears every reminder first, so that only the counts set below can light a dot.
  for (const group of Object.values(Mod)) for (const key of Object.values(group)) remind.setCount(key, 0);
  remind.setCount(Mod.MainOther.Mail, 1);
  remind.setCount(Mod.ActivityCombat.Gold, 1);
  // The last entry of the paths beginning with ActListL is one that folding hides. Its dot then
  // has to move to the button of the column.
  const last =
    entries(game)
      .filter(([path]) => path.startsWith('ActListL'))
      .at(-1)?.[1]
      .ModKey() ?? 0;
  remind.setCount(last, 2);
  expect([isRed(game, 'BtnOther/RedPoint'), isRed(game, `List/${TabPlace.Activity}/RedPoint`)]).toEqual([true, true]);
  // While the column is open the entry shows its own dot, and the button stays without one.
  expect(isRed(game, 'BtnActL/RedPoint')).toBe(false);
  await game.tap('BtnActL');
  expect(shows(game, last)).toBe(false);
  expect(isRed(game, 'BtnActL/RedPoint')).toBe(true);
  // With the hidden count back at 0 the dot on the folded column goes out as well.
  remind.setCount(last, 0);
  remind.setCount(Mod.MainOther.Mail, 0);
  expect([isRed(game, 'BtnActL/RedPoint'), isRed(game, 'BtnOther/RedPoint')]).toEqual([false, false]);
});

test('an activity that ends takes its entry and its screen away', async () => {
  class ArenaMainView extends BaseView {
    /**
     * Puts a simple view under the name of the arena screen. What counts is only that a view
     * registered for this activity is open when it ends.
     */
    override readonly viewRegcfg = { UIPackName: 'Fill', ViewName: 'FillView' };
  }
  BaseView.registView(ArenaMainView);
  const { game } = await atHome();
  grow();
  expect(shows(game, Mod.Arena.View)).toBe(true);
  await game.open(ArenaMainView);
  const { Arena: activityType } = ACTIVITY_TYPE;
  // Hands the status straight to the data, in the form of a server message. The checks follow
  // without a wait, so entry and screen have to go at once.
  ActivityData.Inst().SetActivityStatus(PB_SCActivityStatus.create({ activityType, status: ActStatusType.Close }));
  expect([shows(game, Mod.Arena.View), game.views.IsOpen(ArenaMainView)]).toEqual([false, false]);
});

test('the buttons of the arena and the draw are still there when the month has changed', async () => {
  const { game } = await atHome({ account: 'veteran', at: '2027-03-31 23:59' });
  const shown = (): boolean[] => [Mod.Arena.View, Mod.DrawCard.View].map((modKey) => shows(game, modKey));
  expect(shown()).toEqual([true, true]);
  // Two minutes lead from 31 March into 1 April.
  await game.wait(minutes(2));
  expect(shown()).toEqual([true, true]);
});

test('the client asks by itself when the calendar ends a period', async () => {
  const { game } = await atHome({ at: '2027-03-15 23:59' });
  // The start comes in seconds and Date takes milliseconds, hence the factor. Only the day of the
  // month is compared.
  const begun = (): number =>
    new Date(ActivityData.Inst().GetStartStampTime(ACTIVITY_TYPE.ZombieGoGoGo) * 1000).getDate();
  expect(begun()).toBe(1);
  // Passes from the 15th to the 16th. The test sends no request itself, so the new start has to
  // come from one the client makes.
  await game.wait(minutes(2));
  expect(begun()).toBe(16);
});

test('a cleared stage leads to the next one, and its boxes can still be opened', async () => {
  const { game } = await atHome();
  // roundsOf(1) is the full number of rounds, so the report counts stage 1 as cleared.
  const battle = { battleMode: SceneType.Main, battleParam: [1], battleResult: 1, battleRound: roundsOf(1) };
  NetManager.Inst().SendProtoBuf(PB_CSBattleRet.create(battle));
  await game.until(() => RoleData.Inst().InfoMainSceneRound === roundsOf(1), 'the server has counted the battle');
  // Closing and opening the menu shows the home screen anew with the stage that has been reached.
  game.views.CloseView('MainMenu');
  await game.open('MainMenu');
  // The feast of the new level.
  await settle(game);

  const panel = 'TaskShow';
  const seen = (name: string): boolean => game.see(`${panel}/${name}`).visible;
  expect(game.see(`${panel}/NameShow`).text).toMatch(/^2\./);
  // The way back is open and its dot is red, as the boxes of stage 1 still wait. There is no way
  // forward, since stage 2 is not cleared yet.
  expect([seen('BtnArrowLast'), isRed(game, `${panel}/ArrowLastRed`), seen('BtnArrowNext')]).toEqual([
    true,
    true,
    false,
  ]);
  await game.tap(`${panel}/BtnArrowLast`);
  expect(game.see(`${panel}/NameShow`).text).toMatch(/^1\./);
  expect(isRed(game, `${panel}/BtnReward1/redPoint`)).toBe(true);
  // Read before the tap, so that the wait below sees the gold of the box as a rise.
  const gold = Item.GetNum(CommonId.Gold);
  await game.tap(`${panel}/BtnReward1`);
  await game.until(() => Item.GetNum(CommonId.Gold) > gold, 'the box is opened');
  expect(isRed(game, `${panel}/BtnReward1/redPoint`)).toBe(false);
});

test('activities are announced one after the other, each once a day', async () => {
  const { game } = await atHome();
  grow();
  const seen: unknown[] = [];
  // Closes one announcement after the other and notes the parameters of each, until no further one
  // opens within a second.
  const lookAround = async (): Promise<void> => {
    ActivityAdvertisingData.Inst().TipOpenView();
    await game.wait(1);
    while (game.views.IsOpen('ActivityAdvertisingView')) {
      seen.push(game.views.getView('ActivityAdvertisingView')?.ViewParams());
      await game.tap('BtnClose');
      await game.wait(1);
    }
  };
  await lookAround();
  // The second look falls on the same day and must add nothing, so the list still holds two
  // activities.
  await lookAround();
  expect(seen).toEqual([ACTIVITY_TYPE.RoundPack, ACTIVITY_TYPE.DeepCele]);
});

test('a tab that was loaded out of sight can be seen when the player comes to it', async () => {
  const { game } = await atHome();
  await game.until(() => !BaseView.InitShowReady, 'the tabs are loaded');
  await tapInto(game, childOf(game, 'MainMenu', 'List', TabPlace.Shop), 'ShopView');
  // The shop was loaded before anyone looked at it. Being open is not enough here; it must also be
  // fully opaque.
  expect(childOf(game, 'ShopView').alpha).toBe(1);
});
