/*
 * Leads a veteran's finger through what hangs on the home screen: mail, name, codes, ranking and
 * the side battles. Gains of gold are measured around an action by `gainsGold`, which leaves the
 * home screen clear for the next one. The second test enters three kinds of battle, each by its
 * own way of taps, and plays them to the end.
 */
import { afterAll, expect, test } from 'vitest';
import { Barrier_info } from '../../config/Barrier_info';
import { ItemId } from '../../config/ids';
import { SceneType } from '../../src/core/enums/Battle';
import { Mod } from '../../src/core/mod/Mod';
import { TabPlace } from '../../src/features/menu/MainData';
import { closeBrowser } from './game';
import { asVeteran, type Hand } from './Hand';

afterAll(closeBrowser);

const SIDE_BATTLES = `MainMenu/List/${TabPlace.Activity}`;
/** Both dungeons are open. */
const SUNDAY = '2027-03-07 12:00';

/**
 * Waits for the exact sum, so a payment too large fails as one too small does. The stock is read
 * before `act`, and greetings are closed only after the gold has come.
 */
async function gainsGold(hand: Hand, expected: number, act: () => Promise<unknown>): Promise<void> {
  const before = await hand.ask('held', ItemId.Gold);
  await act();
  await hand.holds(ItemId.Gold, before + expected);
  await hand.ask('clearHome');
}

test('a finger claims a mail, renames, redeems a code, pages through a ranking, and wins and sweeps a gold level', () =>
  asVeteran(async (hand) => {
    // Takes the top entry of the list. It serves twice, because the redeemed code pays by a mail
    // that must then stand first.
    const claimNewestMail = () =>
      hand.tap('MainView/BtnOther', 'MainOtherView/BtnMail', 'MailView/ShowList/0/Bg', 'MailDetailView/BtnGet');
    await gainsGold(hand, 1000, claimNewestMail);

    await hand.tap('MainView/BtnRoleInfo', 'RoleInfoView/BtnName');
    await hand.type('SettingNameView/InputField', 'Rosie');
    await hand.tap('SettingNameView/BtnConfirm2', 'RoleInfoView/Board/BtnClose');
    await hand.sees('MainView/BtnRoleInfo/NameShow', 'Rosie');

    await hand.tap('MainView/BtnOther', 'MainOtherView/BtnSetting', 'SettingView/BtnExchange');
    await hand.type('SettingExchangeView/InputField', 'sunflower');
    await hand.tap('SettingExchangeView/BtnExchange');
    await hand.ask('clearHome');
    await gainsGold(hand, 2000, claimNewestMail);

    await hand.enter(Mod.Rank.View);
    // Asked once and used for all pulls, as the entry itself moves away with the list.
    const from = await hand.ask('placeOf', 'RankView/List/4');
    // Pulls the list up by 60 pixels at a time until 34 players are loaded. After 40 pulls it
    // gives up, and the check below tells how many there were.
    for (let pulls = 0; pulls < 40 && (await hand.ask('rankedPlayers')) < 34; pulls++) {
      await hand.move(from, { x: from.x, y: from.y - 60 });
      await hand.ask('wait', 0.3);
    }
    expect(await hand.ask('rankedPlayers')).toBe(34);
    await hand.tap('RankView/BtnClose');

    // One step left from the level that the window shows at first.
    const toLevelFive = () =>
      hand.tap(SIDE_BATTLES, 'ActivityCombatView/List/0/BtnOpen', 'ActivityCombatDifficultyView/BtnLeft');
    // Rows count from 0, so level five is row 4. Winning and sweeping must pay the same.
    const pay = Barrier_info.Gold_info[4]?.win[0]?.num ?? 0;
    await gainsGold(hand, pay, async () => {
      await toLevelFive();
      await hand.tap('ActivityCombatDifficultyView/BtnStart');
      await hand.playBattle();
    });
    await toLevelFive();
    await gainsGold(hand, pay, () =>
      hand.tap('ActivityCombatDifficultyView/BtnMopUp', 'ActivityCombatMopUpView/BtnMopUp'),
    );
  }));

test.each([
  ['the daily challenge', SceneType.DayChallenge, ['MainView/BtnBlueR', 'MainView/BtnStart']],
  [
    'the dungeon for pieces',
    SceneType.Fragment,
    [SIDE_BATTLES, 'ActivityCombatView/List/1/BtnOpen', 'ActivityCombatDifficultyView/BtnStart'],
  ],
  ['the rush', SceneType.RunRunRun, [SIDE_BATTLES, 'ActivityCombatView/List/2/BtnOpen', 'ZombieView/BtnStart']],
])('a finger plays %s to its end', (_what, sceneType, way) =>
  asVeteran(async (hand) => {
    await hand.tap(...way);
    // Waits until the board takes a move. The scene's type is read at once, without waiting, and
    // could still be that of an earlier battle.
    await hand.ask('heroesOnBoard');
    expect(await hand.ask('sceneType')).toBe(sceneType);
    // At least one swap shows that the battle was really played, not just left by its result.
    expect(await hand.playBattle()).toContain('swap');
    await hand.ask('clearHome');
  }, SUNDAY),
);
