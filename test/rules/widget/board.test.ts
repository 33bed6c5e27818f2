/*
 * Opens a window with tabs in a whole client and checks how its panels, red dots and combo box
 * live and end. The panels come from `./tabs` and report what happens to them in `told`, which the
 * tests read and empty with `splice(0)`. Taps and openings are awaited, because the client handles
 * them asynchronously.
 */
import { beforeEach, expect, test } from 'vitest';
import { Mod } from '../../../src/core/mod/Mod';
import { RemindCtrl } from '../../../src/core/remind/RemindCtrl';
import { RedPoint } from '../../../src/ui/view/RedPoint';
import type { CommonBoardTab1 } from '../../../src/ui/widget/board/CommonBoardTab1';
import type { CommonComboBox } from '../../../src/ui/widget/board/CommonComboBox';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';
import { type Client, newClient } from '../../support/client';
import { MailPanel, TABS, TabsView, told } from './tabs';

let game: Client;

beforeEach(async () => {
  game = await newClient();
  UiPackages.I.add(TABS);
  // The array is shared with `./tabs`, so it has to be emptied in place; a new one would not
  // receive the reports.
  told.length = 0;
});

const titleOfTab = (tab: number): string =>
  game.see(`Board/TabList/${tab}`, UiComponent).getChild('TitleUp')?.text ?? '';
/**
 * The window has other children besides its panels, and panels not chosen stay there invisible.
 * Both the address and the visibility are needed to find the one on show.
 */
const shown = (): string[] =>
  (game.views.getView(TabsView)?.view.children ?? []).flatMap((one) =>
    one instanceof UiComponent && one.visible && one.url.startsWith('Tabs/') ? [one.url] : [],
  );

test('a panel is made when its tab is first chosen, and only shown again later', async () => {
  await game.open(TabsView, { modkey: Mod.InviteFriend.View });
  // The key chooses the second tab directly, so the first panel is not made at all.
  expect(told.splice(0)).toEqual(['Tabs/Friends made', 'Tabs/Friends shown']);
  expect([titleOfTab(1), game.see('Board/title').text]).toEqual(['好友', '好 友']);

  await game.tap('Board/TabList/0');
  await game.tap('Board/TabList/1');
  // Friends was made on opening and now reports only that it is shown.
  expect(told.splice(0)).toEqual(['Tabs/Mails made', 'Tabs/Mails shown', 'Tabs/Friends shown']);
  expect(shown()).toEqual(['Tabs/Friends']);

  // Asked for by its key while the window is open; a key that no tab has means the first one.
  const board = game.views.getView(TabsView)?.viewNode.Board;
  board?.SelectTabbar(Mod.ShopGift.View);
  expect(shown()).toEqual(['Tabs/Gifts']);
  // No tab carries this key, so the choice falls back to index 0.
  board?.SelectTabbar(Mod.Arena.View);
  expect(shown()).toEqual(['Tabs/Mails']);
});

test('a kept window comes back with its tab, or with the one that it is opened for', async () => {
  await game.open(TabsView);
  await game.tap('Board/TabList/1');
  game.views.CloseView(TabsView);
  // Reports from before the window closed are dropped, so that what follows shows only the return.
  told.length = 0;
  await game.open(TabsView);
  // The panel neither is made anew nor counts as chosen again; it has a report of its own for
  // coming back.
  expect([shown(), told.splice(0)]).toEqual([['Tabs/Friends'], ['Tabs/Friends again']]);
  game.views.CloseView(TabsView);
  await game.open(TabsView, { modkey: Mod.ShopGift.View });
  expect(shown()).toEqual(['Tabs/Gifts']);
  game.views.getView(TabsView)?.view.dispose();
  // By now all three panels have been made: Mails by the first opening, Friends by the tap, Gifts
  // by its key. Disposing of the window must close the hidden ones too.
  expect(told.filter((one) => one.endsWith('closed'))).toHaveLength(3);
});

test('a tab shows what waits behind it, as long as it is its tab', async () => {
  await game.open(TabsView);
  RemindCtrl.Inst().setCount(Mod.Mail.View, 2);
  const list = game.see('Board/TabList', UiList);
  const dots = () => list.items.map((tab) => (tab.getChild('RedPointShow') as RedPoint).num);
  expect(dots()).toEqual([2, 0, 0]);
  const friends = { panel: MailPanel, viewName: 'Friends', titleName: '好友' };
  // The tab gets an entry without a key for reminders. It has to let go of the mail count, or the
  // change to 3 would still light its dot.
  (list.itemAt(0) as CommonBoardTab1).SetData(friends);
  RemindCtrl.Inst().setCount(Mod.Mail.View, 3);
  expect(dots()).toEqual([0, 0, 0]);
});

test('a combo box offers its entries, and closes with its window', async () => {
  await game.open(TabsView);
  // The last child is the panel on show, which holds the combo box.
  const panel = game.views.getView(TabsView)?.view.children.at(-1) as UiComponent;
  const choice = panel.getChild('Choice') as CommonComboBox;
  await game.tap(choice);
  // The popup is looked up anew at each call, because it comes and goes during the test.
  const list = () => (UiRoot.I.popupShown as UiComponent | undefined)?.getChild('list') as UiList | undefined;
  const entries = list()?.items.map((one) => [one.name, one.text, one.color]);
  expect(entries).toEqual([
    ['all', '全部', 0x4b3526],
    ['new', '未读', 0x2a8d13],
    ['', '已读', 0xd42f1e],
  ]);
  await game.tap(list()?.itemAt(1) as UiComponent);
  // Choosing takes over the entry's name as the value and its label as the text, and closes the
  // popup.
  expect([choice.value, choice.text, list()]).toEqual(['new', '未读', undefined]);
  await game.tap(choice);
  // The popup hangs on the root rather than in the window, so it would stay behind if closing the
  // window did not take it along.
  game.views.CloseView(TabsView);
  await game.wait(0.5);
  expect(list()).toBeUndefined();
});
