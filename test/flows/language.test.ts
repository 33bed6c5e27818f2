/*
 * Starts the game in its three languages and reads samples from different sources: code, tables,
 * packages, fonts and effects. `start` brings a client up to the logged-in state, `whatItSays`
 * collects the samples, and `SAYS` holds the expected row for each language number. The restart
 * test hands only the storage to the second client, so the chosen language has to be found there.
 */
import { expect, onTestFinished, test } from 'vitest';
import { BattleStartFightTip } from '../../src/battle/hud/BattleStartFightTip';
import { CommonId } from '../../src/core/enums/Items';
import { Item } from '../../src/core/model/Item';
import { Language } from '../../src/core/text/Language';
import { LH } from '../../src/core/text/LH';
import { Effect } from '../../src/engine/effects/Effect';
import { Effects } from '../../src/engine/effects/Effects';
import { Glyphs } from '../../src/engine/text/Glyphs';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import { SettingUsertServeView } from '../../src/features/userServe/SettingUsertServeView';
import { DialogTipsView } from '../../src/ui/popup/DialogTipsView';
import { RewardGetView } from '../../src/ui/reward/RewardGetView';
import { UiRichText } from '../../src/uikit/UiRichText';
import { enter } from '../../tools/play/enter';
import { Client, type ClientOptions } from '../support/client';
import { serverFor } from '../support/serverFor';

/**
 * Given to the client and to the server alike, so that their clocks agree.
 */
const AT = '2027-03-01 12:00';

/** As the page does it: the language is chosen before anything loads. */
async function start(options: ClientOptions): Promise<Client> {
  const game = new Client({ at: AT, server: serverFor(AT, undefined, true).handle, ...options });
  // Checked when the test is over, for each client started in it, so errors that come late are
  // seen as well.
  onTestFinished(() => expect(game.errors).toEqual([]));
  // The device's language is the same in all tests, so a different result can only come from the
  // option or the storage.
  LH.init({ language: 'zh_CN' });
  await game.start();
  await enter('anna', (met, what) => game.until(met, what));
  return game;
}

/** The code's texts, those of the tables and of the packages, the letters, and a word within an effect. */
async function whatItSays(game: Client): Promise<unknown[]> {
  await game.open(RewardGetView, { reward_data: [] });
  const button = game.see('BtnContinue').text;
  await game.open(BattleStartFightTip);
  // Pictures are gathered in the order of the effects and their parts; the last one is the word
  // that depends on the language.
  const words: unknown[] = [];
  for (const { path } of game.see('TopEffect').node.allBelow(Effect))
    for (const part of Effects.I.get(path)?.parts ?? []) if ('picture' in part) words.push(part.picture);
  // The families are listed by preference, so the first one is the font for this language.
  const [font] = Glyphs.I.families.split(',');
  return [Language.Common.Confirm, Item.GetName(CommonId.Gold), button, font, words.at(-1)];
}

/**
 * The place in the array is the language number. Rows 0 and 1 share the button text and the
 * picture, so the other samples have to tell them apart.
 */
const SAYS = [
  ['确 定', '金币', '收 下', 'KuaiLe', 'fx/wordGo'],
  ['確 定', '金幣', '收 下', 'Huninn', 'fx/wordGo'],
  ['Confirm', 'Gold', 'Collect', 'Fredoka', 'fx/wordGoEn'],
] as const;

test.each([
  [0, 2],
  [2, 1],
] as const)('after the restart nothing is left of the language before (%i to %i)', async (from, to) => {
  const before = await start({ language: from });
  expect(await whatItSays(before)).toEqual(SAYS[from]);
  // The assignment does not switch the texts at once: it brings up a question, and the restart
  // follows only its confirmation.
  LH.LangType = to;
  await before.until(() => before.views.IsOpened(DialogTipsView));
  before.see('BtnConfirm').click();
  expect(before.platform.asked.restarts).toBe(1);

  const { storage } = before.platform;
  expect(await whatItSays(await start({ storage }))).toEqual(SAYS[to]);
});

test.each([
  [0, '花园'],
  [1, '花園'],
  [2, 'garden'],
] as const)('the news can be read in every language (%i)', async (language, word) => {
  const game = await start({ language });
  LoginCtrl.Inst().TryOpenAnnounce();
  await game.until(() => game.views.IsOpened(SettingUsertServeView));
  // The loop over 0, 1 and 2 needs a word that is spelt differently in each language.
  expect(game.see('List/0/Text', UiRichText).text).toContain(word);
});
