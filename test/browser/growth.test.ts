import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { HeroId } from '../../config/ids';
import type { ViewName } from '../../src/core/mod/ViewName';
import { buildPage } from '../../tools/page';
import { closeBrowser, inBrowser, touch } from './game';
import { playBattle } from './hand';
import type * as player from '../support/playerAtHome';
import type * as grower from '../support/playerOfHeroes';

afterAll(closeBrowser);

declare const window: typeof player & typeof grower;

const read = (page: Page, view: ViewName, path: string) =>
  page.evaluate(([name, at]) => window.readOn(name, at), [view, path] as const);

test('a new player wins stages, raises a hero, wakes a fifth, lines it up, and fights with both', async () => {
  await buildPage(
    'growth',
    `import { start } from './src/main';
     import * as player from './test/support/playerAtHome';
     import * as grower from './test/support/playerOfHeroes';
     start().then(() => {
       player.fixChance(13);
       Object.assign(window, player, grower);
     });`,
  );
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'nextMove' in window);
      const hand = await page.context().newCDPSession(page);
      const aim = (view: ViewName, path: string, calm?: number) =>
        page.evaluate(([name, at, seconds]) => window.tapOn(name, at, seconds), [view, path, calm] as const);
      /** Closes what comes up by itself, until the control can be touched. */
      const reach = async (view: ViewName, path: string, calm?: number): Promise<player.Move> => {
        for (;;) {
          const move = await aim(view, path, calm);
          if (move.what === path) return move;
          await touch(hand, move);
        }
      };
      const tap = async (view: ViewName, path: string): Promise<void> => touch(hand, await reach(view, path));

      for (let battles = 0; !(await page.evaluate(() => window.canSummon())); battles++) {
        expect(battles).toBeLessThan(5);
        await playBattle(page, hand, true);
        await reach('MainView', 'BtnStart', 1.5);
      }

      await tap('MainMenu', 'List/3');
      await tap('HeroView', 'HeroItem1/BtnItem');
      await tap('HeroView', 'HeroItem1/BtnUpgrade');
      await tap('HeroInfoView', 'BtnUpgrade');
      await tap('HeroLevelUpView', 'BtnOnGo');
      const attack = await read(page, 'HeroInfoView', 'EffectList/1/AttrValue');
      await tap('HeroInfoView', 'Board/BtnClose');

      for (const button of ['BtnItem', 'BtnSummon']) await tap('HeroView', `List/1/List/0/${button}`);
      await tap('HeroActivateView', 'BtnOnGo');
      for (const button of ['BtnItem', 'BtnBattle']) await tap('HeroView', `List/1/List/0/${button}`);
      await tap('HeroView', 'HeroItem4/BtnItem');
      await tap('MainMenu', 'List/2');
      await tap('MainView', 'BtnStart');

      const board = await page.evaluate(() => window.heroesOnBoard());
      expect(Object.keys(board).map(Number)).toEqual([1, 2, 3, HeroId.YingTaoZhaDan]);
      expect(board[HeroId.TouDanShou]).toEqual({ level: 2, attack: Number(attack) });
      expect(complaints).toEqual([]);
    },
    { page: 'growth.html', width: 100, height: 200 },
  );
}, 600_000);
