/*
 * Follows mails from their arrival to the moment they are claimed, expire or disappear, and gift
 * codes that turn into mails. The tests work through the views where the player would, and send
 * requests directly where a view would stand in the way, so that the server's own refusal is seen.
 * Messages are collected by `overhear`, which is called just before the actions in question so
 * that earlier messages stay out of the comparison.
 */
import { expect, test } from 'vitest';
import { CommonId } from '../../src/core/enums/Items';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import { Item } from '../../src/core/model/Item';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { MailConfig } from '../../src/features/mail/MailConfig';
import { MailCtrl } from '../../src/features/mail/MailCtrl';
import { MailData } from '../../src/features/mail/MailData';
import { UiInput } from '../../src/uikit/UiInput';
import { UiList } from '../../src/uikit/UiList';
import { Client } from '../support/client';
import { command } from '../support/command';
import { playing, playingLate } from '../support/playing';
import { atHome, overhear, tapInto } from '../support/tester';

const gold = (): number => Item.GetNum(CommonId.Gold);
const red = (): number => RemindCtrl.Inst().GetRemindNum(Mod.Mail.View);
const { normal } = MailConfig.MailType;

async function atTheMailbox(game: Client): Promise<void> {
  await tapInto(game, 'BtnOther', 'MainOtherView');
  await tapInto(game, 'BtnMail', 'MailView');
}

async function closeDetail(game: Client): Promise<void> {
  await game.tap('Board/BtnClose');
  await game.wait(0.5);
}

test('the red dot leads a new player to the welcome, which stays until its items are claimed', async () => {
  const game = await atHome(await playing());
  expect(game.redDot('BtnOther')).toBe(true);
  await atTheMailbox(game);
  await tapInto(game, 'ShowList/0/Bg', 'MailDetailView');
  // Opening the mail is enough to put out the red dot, although its items have not been claimed.
  expect([game.see('Board').text, game.redDot('BtnOther')]).toEqual(['欢迎来到花园！', false]);
  await closeDetail(game);

  const before = gold();
  await tapInto(game, 'ShowList/0/Bg', 'MailDetailView');
  await game.tap('BtnGet');
  await game.closeRewards();
  const told = overhear();
  await game.tap('BtnGet');
  // The button answers a second claim with its own hint. This request goes past the button, and
  // the server's refusal is the second message. The gold rises by 1000 once for all three
  // attempts.
  MailCtrl.Inst().SendMailReqFetch(2, 1);
  await closeDetail(game);
  expect(told).toEqual([Language.Mail.FetchTips, Language.ErrorInfo[Notice.Claimed]]);
  expect([gold() - before, game.see('GpEmpty').visible]).toEqual([1000, true]);
});

test('a mail that expires leaves the open list and the red dot, and cannot be claimed any more', async () => {
  const game = await playingLate();
  // The system mails are claimed first, so the red dot afterwards counts the test mail alone.
  MailCtrl.Inst().SendMailReqFetchAll(MailConfig.MailType.system);
  command('mailtest', normal, 1, 20);
  await game.closeRewards();
  game.views.OpenViewByKey(MailData.Inst().AutoMail());
  await game.wait(1);
  expect([game.see('GpEmpty').visible, game.see('Board/TabList', UiList).selectedIndex, red()]).toEqual([false, 1, 1]);
  // The mail was made with a life of 20, and the view stays open meanwhile: it must empty itself
  // without being opened again.
  await game.wait(20);
  expect([game.see('GpEmpty').visible, red()]).toEqual([true, 0]);
  const told = overhear();
  MailCtrl.Inst().SendMailReqFetch(normal, 2);
  await game.wait(0.2);
  expect(told).toEqual([Language.ErrorInfo[Notice.Gone]]);
});

test('an advert mail pays only for its advert, and a mail without items goes once it is read', async () => {
  const game = await playingLate();
  command('mailtest', normal, 3, 0);
  await game.open('MailView', { modkey: Mod.Mail.Normal });
  await game.wait(0.5);
  const before = gold();
  // The three new mails have the numbers 2 to 4, and the newest is listed first. Asking for number
  // 4 without its advert pays nothing; the button in the same row pays 100.
  MailCtrl.Inst().SendMailReqFetch(normal, 4);
  await game.wait(0.2);
  expect(gold()).toBe(before);
  await game.tap('ShowList/0/BtnAd');
  await game.closeRewards();
  expect(gold() - before).toBe(100);

  // The second row is mail 3, which has no items. Closing it after reading removes it, and 4 and 2
  // remain.
  await tapInto(game, 'ShowList/1/Bg', 'MailDetailView');
  await closeDetail(game);
  expect(
    MailData.Inst()
      .GetMailNormalList()
      .map(({ mailIndex }) => mailIndex),
  ).toEqual([4, 2]);
});

test('a gift code comes by mail, once; what is typed reaches the service as it is', async () => {
  const game = await playing();
  await game.open('SettingExchangeView');
  await game.wait(0.5);
  const told = overhear();
  // The second code would be cut at its `&` if it were not encoded. The last two differ only in
  // case: the first is accepted, and the second is refused as a repeat with another message.
  for (const code of ['', 'a&b=c', 'GREENTHUMB', 'sunflower', 'SUNFLOWER']) {
    game.see('InputField', UiInput).type(code);
    await game.tap('BtnExchange');
    await game.wait(0.3);
  }
  const { EmptyHint, RetCode } = Language.CDKeyExchange;
  expect(told).toEqual([EmptyHint, RetCode[1], RetCode[6], RetCode[0], RetCode[2]]);
  // The gift is the first system mail, with 100 and 2000 as its amounts. Exactly one other mail
  // beside it shows that the repeated code sent nothing.
  const [gift, ...others] = MailData.Inst().GetMailSystemList();
  expect([gift?.itemData.map(({ num }) => num), others.length]).toEqual([[100, 2000], 1]);
});
