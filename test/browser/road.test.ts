import type { CDPSession, Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import type { nextMove, readAtHome } from '../support/playerAtHome';
import { closeBrowser, inBrowser, touch } from './game';

afterAll(closeBrowser);

interface InPage {
  nextMove: typeof nextMove;
  readAtHome: typeof readAtHome;
}

/** Starts a battle and does what is next until another one can be started, and tells what that was. */
async function playBattle(page: Page, hand: CDPSession, merges: boolean): Promise<string[]> {
  const done: string[] = [];
  for (;;) {
    const move = await page.evaluate((kind) => (window as unknown as InPage).nextMove(kind), merges);
    if (move.what === 'BtnStart' && done.includes('ContinueBtn')) return done;
    await touch(hand, move);
    done.push(move.what);
  }
}

test('a finger loses a battle, is revived, loses again, and wins the next one', async () => {
  await buildPage(
    'home',
    `import { start } from './src/main';
     import { fixChance, nextMove, readAtHome } from './test/support/playerAtHome';
     start().then(() => {
       fixChance(13);
       Object.assign(window, { nextMove, readAtHome });
     });`,
  );
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'nextMove' in window);
      const hand = await page.context().newCDPSession(page);
      const read = (name: string) => page.evaluate((one) => (window as unknown as InPage).readAtHome(one), name);

      const lost = await playBattle(page, hand, false);
      expect(lost).toContain('BtnFree');
      expect(await read('NameShow')).toMatch(/^1\./);
      expect(await read('RecordShow')).toMatch(/[1-9]/);

      const won = await playBattle(page, hand, true);
      expect(won).toContain('swap');
      expect(await read('NameShow')).toMatch(/^2\./);
      expect(complaints).toEqual([]);
    },
    { page: 'home.html', width: 100, height: 200 },
  );
}, 300_000);
