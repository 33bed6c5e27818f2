import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import { closeBrowser, inBrowser } from './game';
import { type InPage, playBattle } from './hand';

afterAll(closeBrowser);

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
