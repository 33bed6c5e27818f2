/*
 * Plays through the player's own screens: renaming, choosing a picture and a frame, and the
 * settings. Each test works a client by taps and typing, then compares the model, the screen and
 * the messages collected by overhear. Clients that must know of each other, or of an earlier
 * session, are given the same MemoryStore. The order of steps matters in the rename tests, since
 * names, diamonds and the count of renames carry over from one step to the next.
 */
import { expect, test } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { CommonId } from '../../src/core/enums/Items';
import { Notice } from '../../src/core/enums/Notice';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { Language } from '../../src/core/text/Language';
import { CommonComboBox } from '../../src/ui/widget/board/CommonComboBox';
import { UiButton } from '../../src/uikit/UiButton';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiInput } from '../../src/uikit/UiInput';
import { UiList } from '../../src/uikit/UiList';
import { UiRoot } from '../../src/uikit/UiRoot';
import { Client } from '../support/client';
import { command } from '../support/command';
import { logIn } from '../support/logIn';
import { opening } from '../support/opening';
import { playing } from '../support/playing';
import { atHome, overhear, settle, tapInto } from '../support/tester';

const role = (): RoleData => RoleData.Inst();

/**
 * Opens the naming window unless it is still open from a refused try, types the texts one after
 * the other and confirms. Without a text it only presses the button again. Which button is there
 * depends on whether the player has renamed before.
 */
async function rename(game: Client, ...typed: string[]): Promise<void> {
  if (!game.views.IsOpen('SettingNameView')) await tapInto(game, 'BtnName', 'SettingNameView');
  for (const text of typed) game.see('InputField', UiInput).type(text);
  await game.tap(role().InfoRoleNameNum > 0 ? 'BtnConfirm1' : 'BtnConfirm2');
  await game.wait(0.5);
}

test('the first rename is free and the next costs; only a real one says that it has worked', async () => {
  const data = new MemoryStore();
  // A first account in the same store, whose name the second player then tries to take.
  await playing({ data, account: 'bea' });
  const taken = role().InfoRoleName;
  const game = await atHome(await playing({ data }));
  await tapInto(game, 'BtnRoleInfo', 'RoleInfoView');
  const told = overhear();
  // Refused, the window stays open, so the next call types into the same one.
  await rename(game, taken);
  command('setrolelevel', 2);
  await game.wait(0.3);
  expect([told, game.views.IsOpen('SettingNameView')]).toEqual([[Language.ErrorInfo[Notice.NameTaken]], true]);

  await rename(game, 'abc');
  expect([told.at(-1), game.see('NameShow').text, Item.GetNum(CommonId.Diamond)]).toEqual([
    Language.SettingName.tip,
    'abc',
    100,
  ]);
  // Neither one's own name nor that of an invented player is for sale.
  for (const name of ['abc', 'thistle']) await rename(game, name);
  // A refused name costs nothing: the 100 diamonds are still there.
  expect([told.slice(-2), Item.GetNum(CommonId.Diamond)]).toEqual([
    Array(2).fill(Language.ErrorInfo[Notice.NameTaken]),
    100,
  ]);
  // This one costs all 100 diamonds, so the next name fails for want of them and the player stays
  // Rose.
  await rename(game, 'Rose');
  await rename(game, 'Tulip');
  expect([told.at(-1), role().InfoRoleName, Item.GetNum(CommonId.Diamond)]).toEqual(['钻石不足', 'Rose', 0]);
});

// Spaces around a name go without a word. Where a letter is dropped, as the é, or the end is cut,
// as 'Montgomery Clift' to its first ten characters, the player has to confirm the corrected name
// with a second tap.
test.each([
  { typed: 'Rose', taps: 1, name: 'Rose' },
  { typed: ' Rose ', taps: 1, name: 'Rose' },
  { typed: 'José', taps: 2, name: 'Jos' },
  { typed: 'Montgomery Clift', taps: 2, name: 'Montgomery' },
])('who types $typed is called $name after so many taps: $taps', async ({ typed, taps, name }) => {
  const game = await playing();
  const before = role().InfoRoleName;
  const told = overhear();
  await game.open('SettingNameView');
  // Typed as on a keyboard, each step holding the whole text so far: 'R', 'Ro', 'Ros', 'Rose'.
  await rename(game, ...[...typed].map((_, at) => typed.slice(0, at + 1)));
  if (taps === 2) {
    expect([game.see('InputField').text, role().InfoRoleName, told.at(-1)]).toEqual([
      name,
      before,
      Language.SettingName.TipName,
    ]);
    await rename(game);
  }
  expect([role().InfoRoleName, told.at(-1)]).toEqual([name, Language.SettingName.tip]);
});

test('a name without one letter that is allowed is never taken', async () => {
  const game = await playing();
  const before = role().InfoRoleName;
  const told = overhear();
  await game.open('SettingNameView');
  await rename(game, '玫瑰');
  // The first tap has removed both characters; the second one finds an empty name and is told so.
  await rename(game);
  expect([told.slice(-2), role().InfoRoleName]).toEqual([
    [Language.SettingName.TipName, Language.SettingName.Name],
    before,
  ]);
});

test('a picture and a frame are chosen, each on its tab, unless they are locked', async () => {
  const game = await playing();
  await game.open('RoleInfoView');
  await game.wait(0.5);
  expect([game.see('BtnUse').visible, game.see('UseDesc').text]).toEqual([false, Language.RoleInfo.use]);
  // The third picture of the list, counted from 0, has the id 3.
  await game.tap('HeadList/2');
  await game.tap('BtnUse');
  await game.wait(0.2);
  expect([role().InfoRoleHeadPicId, game.see('HeadList/2/GpUse').visible]).toEqual([3, true]);

  await game.tap('BtnTitleList/1');
  // The first frame for which GetRoleHeadFrameIsLock gives false; the screen then shows it as
  // locked, with no button to use it.
  const locked = role()
    .GetRoleHeadFrameCfg()
    .findIndex(({ head_id }) => !role().GetRoleHeadFrameIsLock(head_id));
  await game.tap(`list/${locked}`);
  expect([game.see('BtnUse').visible, game.see('UseDesc').text]).toEqual([false, Language.FunOpen.lock]);
  expect(game.see('LockDesc').text).not.toBe('');
});

test('music, sounds and the language are set in the settings, and are still so after a reload', async () => {
  const data = new MemoryStore();
  const game = opening({ data });
  await logIn(game, 'anna');
  await game.wait(2);
  await settle(game);
  await tapInto(game, 'BtnOther', 'MainOtherView');
  await tapInto(game, 'BtnSetting', 'SettingView');
  // Music is switched once and sounds twice, so after the reload music must be off and sounds on
  // as before.
  await game.tap('TogMusic');
  await game.tap('TogAudio');
  await game.tap('TogAudio');
  await game.tap('CbLang');
  // The choices are not part of the view but a popup of the root, so the list is looked up there.
  const choices = UiRoot.I.popupShown;
  const list = choices instanceof UiComponent && choices.children.find((one) => one instanceof UiList);
  await tapInto(game, (list && list.itemAt(2)) || 'the choice of English', 'DialogTipsView');
  // Until the dialog is confirmed, the box still shows the old language.
  expect(game.see('CbLang', CommonComboBox).value).toBe('0');
  await game.tap('BtnConfirm');

  // The new client shares the store and the device's storage with the old one and nothing else.
  const again = opening({ data, storage: game.platform.storage });
  await logIn(again, 'anna');
  await again.open('SettingView');
  expect([again.see('TogMusic', UiButton).selected, again.see('TogAudio', UiButton).selected]).toEqual([false, true]);
  expect(again.see('Board').text).toBe('Settings');
});
