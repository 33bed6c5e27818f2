import { afterAll } from 'vitest';
import type { Page } from 'playwright-core';
import { buildPage } from '../../tools/page';
import { closeBrowser, inBrowser, touch } from './game';
import { expect, test } from 'vitest';
import { Barrier_info } from '../../config/Barrier_info';
import { ItemId } from '../../config/ids';
import { VETERAN } from '../../server/features/lateGame';
import { Mod } from '../../src/core/mod/Mod';
import { TabPlace } from '../../src/features/home/MainData';
import { nextMove } from '../support/playerAtHome';
import type * as paths from '../support/pathInPage';

afterAll(closeBrowser);

type InPage = typeof paths & { nextMove: typeof nextMove };

/** The functions of the page's helper, as seen from outside. */
const callIn =
  (page: Page) =>
  <K extends keyof InPage>(name: K, ...args: Parameters<InPage[K]>): Promise<Awaited<ReturnType<InPage[K]>>> =>
    page.evaluate(([key, given]) => Reflect.apply(Reflect.get(window, key), window, given), [name, args] as [
      string,
      unknown[],
    ]);

test('a finger claims a mail, renames, redeems a code, pages through a ranking, and wins and sweeps a gold level', async () => {
  await buildPage(
    'services',
    `import { start } from './src/main';
     import { fixChance, nextMove } from './test/support/playerAtHome';
     import * as paths from './test/support/pathInPage';
     start().then(() => {
       fixChance(13);
       Object.assign(window, paths, { nextMove });
     });`,
  );
  // The server's day is a Monday, when the gold dungeon is open.
  const behind = Date.now() - new Date('2026-01-05 12:00').getTime();
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'nextMove' in window);
      const hand = await page.context().newCDPSession(page);
      const call = callIn(page);
      const tap = async (...all: string[]): Promise<void> => {
        for (const path of all) await touch(hand, await call('placeOf', path));
      };
      const type = async (field: string, text: string): Promise<void> => {
        await tap(field);
        await page.locator('input').fill(text);
        await page.keyboard.press('Enter');
      };
      const gains = async (expected: number, act: () => Promise<void>): Promise<void> => {
        const before = await call('held', ItemId.Gold);
        await act();
        await expect.poll(async () => (await call('held', ItemId.Gold)) - before, { timeout: 20_000 }).toBe(expected);
        await call('clearHome');
      };
      const claimNewestMail = () =>
        tap('MainView/BtnOther', 'MainOtherView/BtnMail', 'MailView/ShowList/0/Bg', 'MailDetailView/BtnGet');

      await type('LoginView/accountInput', VETERAN);
      await tap('LoginView/ButtonLogin', 'LoginView/play');
      await call('clearHome');
      await gains(1000, claimNewestMail);

      await tap('MainView/BtnRoleInfo', 'RoleInfoView/BtnName');
      await type('SettingNameView/InputField', 'Rosie');
      await tap('SettingNameView/BtnConfirm2', 'RoleInfoView/Board/BtnClose');
      expect(await call('textAt', 'MainView/BtnRoleInfo/NameShow')).toBe('Rosie');

      await tap('MainView/BtnOther', 'MainOtherView/BtnSetting', 'SettingView/BtnExchange');
      await type('SettingExchangeView/InputField', 'sunflower');
      await tap('SettingExchangeView/BtnExchange');
      await call('clearHome');
      await gains(2000, claimNewestMail);

      await tap(`MainView/ActListL/${await call('placeInLeftColumn', Mod.Rank.View)}`);
      const { from } = await call('placeOf', 'RankView/List/4');
      for (let pulls = 0; pulls < 40 && (await call('rankedPlayers')) < 34; pulls++) {
        await touch(hand, { from, to: { x: from.x, y: from.y - 60 } });
        await page.waitForTimeout(300);
      }
      expect(await call('rankedPlayers')).toBe(34);
      await tap('RankView/BtnClose');

      const toLevelFive = () =>
        tap(
          `MainMenu/List/${TabPlace.Activity}`,
          'ActivityCombatView/List/0/BtnOpen',
          'ActivityCombatDifficultyView/BtnLeft',
        );
      const pay = Barrier_info.Gold_info[4]?.win[0]?.num ?? 0;
      await gains(pay, async () => {
        await toLevelFive();
        await tap('ActivityCombatDifficultyView/BtnStart');
        for (let move = await call('nextMove', true); ; move = await call('nextMove', true)) {
          await touch(hand, move);
          if (move.what === 'ContinueBtn') break;
        }
      });
      await toLevelFive();
      await gains(pay, () => tap('ActivityCombatDifficultyView/BtnMopUp', 'ActivityCombatMopUpView/BtnMopUp'));
      expect(complaints).toEqual([]);
    },
    { page: 'services.html', width: 100, height: 200, server: { gm: true, clock: () => Date.now() - behind } },
  );
}, 400_000);
