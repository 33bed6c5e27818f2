import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import { closeBrowser, inBrowser, playToFight } from './game';

afterAll(closeBrowser);

test('a new player taps in and follows the finger into the first fight', async () => {
  await buildPage(
    'tutorial',
    `import { start } from './src/main';
     import { nextMove } from './test/support/playerInPage';
     start().then(() => Object.assign(window, { nextMove }));`,
  );
  await inBrowser(
    async ({ page, complaints }) => {
      await playToFight(page, async ({ from, to }) => {
        await page.mouse.move(from.x, from.y);
        await page.mouse.down();
        await page.mouse.move(to.x, to.y, { steps: 4 });
        await page.mouse.up();
      });
      expect(complaints).toEqual([]);
    },
    { page: 'tutorial.html', tutorial: true, width: 200, height: 400 },
  );
}, 300_000);
