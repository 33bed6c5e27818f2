/*
 * Walks a new player through the tutorial with a mouse, from the start of the game to the first
 * fight. A page of its own puts nextMove on window, and the test keeps asking it what to do and
 * does that.
 */
import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import type { nextMove } from '../../tools/play/newcomer';
import { closeBrowser, inBrowser } from './game';

afterAll(closeBrowser);

interface InPage {
  nextMove: typeof nextMove;
}

test('a new player taps in and follows the finger into the first fight', async () => {
  await buildPage(
    'tutorial',
    `import { start } from './src/main';
     import { nextMove } from './tools/play/newcomer';
     start().then(() => Object.assign(window, { nextMove }));`,
  );
  await inBrowser(
    async ({ page, complaints }) => {
      // nextMove is put there only after start has finished, so its presence also means that the
      // game runs.
      await page.waitForFunction(() => 'nextMove' in window);
      const next = () => page.evaluate(() => (window as unknown as InPage).nextMove());
      // The answer is 'fight' at the goal, 'wait' while nothing can be done, or else a move with
      // two points.
      for (let move = await next(); move !== 'fight'; move = await next()) {
        if (move === 'wait') {
          await page.waitForTimeout(100);
          continue;
        }
        await page.mouse.move(move.from.x, move.from.y);
        await page.mouse.down();
        await page.mouse.move(move.to.x, move.to.y, { steps: 4 });
        await page.mouse.up();
      }
      expect(complaints).toEqual([]);
    },
    { page: 'tutorial.html', tutorial: true, width: 200, height: 400 },
  );
});
