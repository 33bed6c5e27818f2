/*
 * Rewards that hang on something outside the game: an invitation, the host's club, a questionnaire
 * page, a desktop shortcut, and last a folder on the home screen that only leads on. Fake hosts
 * and agents stand in for the platform; they record what the game asks and let a test send the
 * host's messages back. A claim or message is often repeated on purpose, and the difference in
 * diamonds shows that it paid once.
 */
import { expect, test, vi } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { ChannelToGame, GameToChannel } from '../../src/core/host/messages';
import { LoginData } from '../../src/core/login/LoginData';
import { Mod } from '../../src/core/mod/Mod';
import { Language } from '../../src/core/text/Language';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { InviteFriendCtrl } from '../../src/features/invite/InviteFriendCtrl';
import { InviteFriendData } from '../../src/features/invite/InviteFriendData';
import { UiList } from '../../src/uikit/UiList';
import { Client } from '../support/client';
import { FakeAgent, fakeMiniGame } from '../support/hosts';
import { logIn } from '../support/logIn';
import { opening, type OpeningOptions } from '../support/opening';
import { playing, playingLate } from '../support/playing';
import { diamonds } from '../support/shopper';
import { atHome, settle, tapInto } from '../support/tester';

/** The game inside a host that leaves the login to it. */
async function inHost(account: string, options: OpeningOptions): Promise<{ game: Client; agent: FakeAgent }> {
  const agent = Object.assign(new FakeAgent(), { isActive: false, record: { language: 'zh_CN' } });
  // The agent comes before the spread, so options could replace it; the one returned is the one
  // made here.
  const game = opening({ agent, ...options });
  await logIn(game, account);
  await game.wait(2);
  await settle(game);
  return { game, agent };
}

test('a friend who opens the game from an invitation counts once, and the inviter is paid once', async () => {
  // One store serves all three sessions, so what the friend's session writes is there when the
  // inviter logs in again.
  const data = new MemoryStore();
  const inviter = await inHost('anna-marie', { data });
  await inviter.game.open('InviteFriendView');
  await inviter.game.wait(0.5);
  await inviter.game.tap('BtnInvite');
  // The last thing the agent was asked is the share request. Without its leading word, the rest is
  // the invitation that a friend would arrive with.
  const invitation = inviter.agent.asked.at(-1)?.replace('arouseShare ', '') ?? '';
  // Her own invitation brings her nothing.
  inviter.agent.adapter?.Message(ChannelToGame.bearouseShareSuc, invitation);
  await inviter.game.wait(0.2);

  const friend = await inHost('bea', { data });
  expect(friend.agent.asked).toContain(GameToChannel.arouseShareCheck);
  // The host may report the same arrival twice, and the second report must not count as another
  // friend.
  for (let i = 0; i < 2; i++) friend.agent.adapter?.Message(ChannelToGame.bearouseShareSuc, invitation);
  await friend.game.wait(0.2);

  const { game } = await inHost('anna-marie', { data });
  // Exactly 1: neither the inviter's own arrival nor the friend's repeated one has been added.
  expect(InviteFriendData.Inst().GetInviteJindu()).toBe(1);
  await tapInto(game, 'BtnOther', 'MainOtherView');
  expect(game.redDot('InviteRed')).toBe(true);
  await tapInto(game, 'BtnInvite', 'InviteFriendView');
  const before = diamonds();
  await game.tap('List/0/BtnPrize');
  await game.closeRewards();
  for (const type of [0, 1]) InviteFriendCtrl.Inst().SendInviteGetReward(type);
  await game.wait(0.2);
  // The prize was taken from List/0, but the mark is looked for at List/3. The two requests sent
  // afterwards have added nothing to the 50 diamonds.
  expect([diamonds() - before, game.see('List/3/Got').visible, InviteFriendData.Inst().GetAllRed()]).toEqual([
    50,
    true,
    0,
  ]);
});

test('the club counts what the host reports and the days of logins, and pays for both', async () => {
  const host = fakeMiniGame();
  const { game } = await inHost('anna', { miniGame: host.game, at: '2027-03-01 23:59:30' });
  LoginData.Inst().GetLoginData().token = 'of-the-host';
  await game.open('GameCircleView');
  await game.wait(0.5);
  await game.tap('TabList/1');
  expect(game.see('BtnReward').grayed).toBe(true);
  // Plays the host's signal that the game is in front again. Until then the reward button is grey.
  host.callbacks.show();
  await game.wait(4);
  const before = diamonds();
  await game.tap('BtnReward');
  await game.closeRewards();
  expect([diamonds() - before, game.see('BtnReward').text]).toEqual([50, Language.ActCommon.YiLingQu]);

  await game.tap('TabList/2');
  // The session began thirty seconds before midnight, so this wait carries it into the next day.
  // The count becomes 2, which lights the first sign-in reward but not the second.
  await game.wait(30);
  expect([game.see('SignIn/Day').text, game.redDot('SignIn/List/0'), game.redDot('SignIn/List/1')]).toEqual([
    `${Language.GameCircle.day}2`,
    true,
    false,
  ]);
  await tapInto(game, 'SignIn/List/0', 'RewardGetView');
  expect(game.see('SignIn/List/0/Mask').visible).toBe(true);
});

test('the questionnaire pays after its page was opened, and its button then leaves the home screen', async () => {
  const game = await playingLate();
  const before = diamonds();
  const hasButton = (): boolean => ActivityData.Inst().ActfunOpen(Mod.Questionnaire.View);
  // The first pass asks for the reward without opening the page. Its failure is checked at the top
  // of the second pass, where the diamonds and the button must be as before.
  for (const opens of [false, true]) {
    expect([diamonds(), hasButton()]).toEqual([before, true]);
    await game.open('QuestionnaireView');
    await game.wait(0.5);
    if (opens) await game.tap('BtnLink');
    await game.tap('BtnGet');
    await game.closeRewards();
  }
  expect([diamonds() - before, hasButton(), game.platform.asked.urls]).toEqual([
    100,
    false,
    [`${game.platform.origin}/survey.html`],
  ]);
});

test('asking the host for a shortcut is rewarded once', async () => {
  const host = fakeMiniGame('bytedance');
  const addShortcut = vi.fn();
  // Only addShortcut is added to the api; the spreads keep the rest of the fake host as it was.
  const game = await playing({ miniGame: { ...host.game, api: { ...host.game.api, addShortcut } } });
  await game.open('AddDesktopView');
  await game.wait(0.5);
  const before = diamonds();
  for (let i = 0; i < 3; i++) {
    await game.tap('BtnAdd');
    await game.closeRewards();
  }
  // Three taps lead to two calls of the host and one payment of 50.
  expect([diamonds() - before, addShortcut.mock.calls.length, game.see('List/0/Got').visible]).toEqual([50, 2, true]);
});

test('a folder of the home screen unfolds on the screen, and leads to its members', async () => {
  const game = await atHome(await playingLate());
  const folder = game
    .see('ActListR', UiList)
    .items.find((one) => one instanceof MainViewActItem && one.ModKey() === Mod.MainActCollect.Gift);
  // If no item has the folder's key, these words are passed as the target in place of undefined.
  await tapInto(game, folder ?? 'the folder of offers', 'MainActCollectView');
  // The key is read before the tap, because the tap closes the folder that holds the item.
  const key = game.see('List/0', MainViewActItem).ModKey();
  await game.tap('List/0');
  expect([game.views.IsOpen('MainActCollectView'), game.views.IsOpenByKey(key)]).toEqual([false, true]);
});
