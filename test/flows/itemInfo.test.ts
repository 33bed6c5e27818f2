/*
 * Checks the window that explains an item and names the ways to get it. The first test compares
 * what is shown for items with open, missing and locked ways; the second follows each way of the
 * configuration to the window it promises. The last opens many windows and makes sure that they
 * cause no traffic of their own while they stay open. Items are given with the server's `command`,
 * so the news arrives as in play.
 */
import { expect, test } from 'vitest';
import { getway_cfg } from '../../config/getway_cfg';
import { HeroId, ItemId, pieceOf } from '../../config/ids';
import { other } from '../../config/item/other';
import { ModManger } from '../../src/core/mod/ModManger';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Item } from '../../src/core/model/Item';
import { WeaponItemModel } from '../../src/core/model/WeaponItemModel';
import { Language } from '../../src/core/text/Language';
import { LH } from '../../src/core/text/LH';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TabPlace } from '../../src/features/menu/MainData';
import { allTabs } from '../../src/features/menu/tabs';
import { UiList } from '../../src/uikit/UiList';
import { watchRequests } from '../../tools/play/watchRequests';
import { type Client, minutes } from '../support/client';
import { command } from '../support/command';
import { playing, playingLate } from '../support/playing';

/**
 * The order is that of the rows, so an index in this array is also the row's place in a `List/…`
 * path.
 */
const shownWays = (game: Client): string[] => game.see('List', UiList).items.map(({ text }) => text);

test('a tap on an item tells what it is, and names only the ways that are open', async () => {
  const game = await playing({ language: 2 });
  const cherry = pieceOf(HeroId.YingTaoZhaDan);
  command('additem', cherry, 1);
  await game.wait(0.1);
  await game.open('CardDebrisView', ItemId.BluePiece);
  await game.wait(0.4);
  // The one piece granted above makes the first cell coloured; the second piece is not owned and
  // stays grey.
  expect([game.see('List/0/Cell').grayed, game.see('List/1/Cell').grayed]).toEqual([false, true]);
  await game.tap('List/0/Cell');
  await game.wait(0.5);
  expect([game.see('Name').text, game.see('Desc').text]).toEqual([Item.GetName(cherry), Item.GetDesc(cherry)]);
  expect(shownWays(game)).toEqual(['Shop', 'Chapters']);
  game.views.ShowSkip();

  // The window takes an object with `item_id` as well as the bare id used further down.
  await game.open('ItemInfoView', { item_id: ItemId.Energy });
  expect(game.see('GpWays').visible).toBe(false);
  game.views.ShowSkip();

  // The draw is still locked: all that is said is that an activity gives it.
  await game.open('ItemInfoView', ItemId.DrawTicket);
  await game.wait(0.5);
  expect(shownWays(game)).toEqual([Language.Common.ActShow]);
  // The item window is left out here but not after the tap. Equality therefore means two things:
  // the tap closed that window, and it opened no other.
  const before = [...game.views._views.keys()].filter((name) => name !== 'ItemInfoView');
  await game.tap('List/0');
  expect([...game.views._views.keys()]).toEqual(before);
});

test('each way that an item names leads there, also from another tab of the home screen', async () => {
  const game = await playingLate({ language: 2 });
  // Starts away from the default tab. Later rounds start from wherever the way before has led.
  await game.open('MainMenu', { tabIndex: TabPlace.Heroes });
  await game.wait(1);
  for (const { id, desc, open_panel } of getway_cfg.get_way) {
    // `get_way` is a list joined by bars. It is split before the comparison, so way 1 is not found
    // in an item that has only 11.
    const itemId = Object.values(other).find((row) => row.get_way.split('|').includes(String(id)))?.id;
    await game.open('ItemInfoView', itemId);
    await game.wait(0.5);
    await game.tap(`List/${shownWays(game).indexOf(LH.GetLangCfgStrById(desc))}`);
    await game.wait(1);

    // `open_panel` is the key of a module. If no view belongs to it, the second value below is not
    // `true` and the test fails.
    const view = ModManger.Inst().GetView(Number(open_panel));
    const tabs = allTabs().filter((tab) => game.views.IsOpenByKey(tab.modKey));
    const marked = allTabs()[game.views.getView(MainMenu)?.viewNode.List.selectedIndex ?? -1];
    expect([view, view && game.views.IsOpened(view), game.views.IsOpen('ItemInfoView')]).toEqual([view, true, false]);
    // Exactly one tab may be open, and it must be the one marked in the menu. A way that changes
    // the page without moving the mark would fail here.
    expect(tabs.map(({ modKey }) => modKey)).toEqual([marked?.modKey]);
  }
});

test('windows about heroes, weapons and draws send nothing while they stand open', async () => {
  const game = await playingLate();
  const weapon = WeaponItemModel.Create(HeroId.NanGua);
  const windows: [ViewName, unknown?][] = [
    ['HeroView'],
    ['TodayGainView'],
    ['DrawCardView'],
    ['DrawCardChanceView'],
    ['HorcruxesActivityView'],
    ['HorcruxesTaskView'],
    ['HorcruxesGiftView'],
    ['HeroInfoView', HeroId.NanGua],
    ['GeneCompoundView'],
    ['HeroGeneBagView', { type: 1, geneIndex: 0 }],
    ['HeroGeneInfoView', { geneIndex: 1, index: 0 }],
    ['WeaponView', weapon],
  ];
  for (const [name, param] of windows) await game.open(name, param);
  await game.wait(0.5);
  await game.tap('TabList/1');
  // News of the bag, the draw and the festival redraw them all.
  const sent = watchRequests();
  // Watching begins after the windows have opened, so what they ask for on opening does not count.
  // The two commands are the test's own requests and must be the only ones.
  for (const ticket of [ItemId.DrawTicket, ItemId.HunTicket]) command('additem', ticket, 1);
  // A whole minute of game time, so that a window that asks again at intervals would be caught
  // too.
  await game.wait(minutes(1));
  expect(sent.map((one) => one.constructor.name)).toEqual(['PB_CSGMCommand', 'PB_CSGMCommand']);
});
