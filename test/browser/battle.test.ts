/*
 * Plays one battle without a screen, then replays its record in a browser and compares the two.
 * Both sides yield a trail of hashes and a final one, so a difference in the rules' outcome shows,
 * and roughly when it began.
 */
import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import { BattleRun, playOut, stateHash } from '../../tools/play/BattleRun';
import { playing } from '../support/playing';
import type { Replayed, replay } from '../support/replay';
import { closeBrowser, inBrowser } from './game';

afterAll(closeBrowser);

interface InPage {
  replay: typeof replay;
}

test('a battle that was recorded without a screen goes the same way in a browser, at 30 and at 120 frames a second', async () => {
  await playing();
  const run = new BattleRun({ stage: 6, seed: 4 });
  await playOut(run);
  const here: Replayed = { trail: run.trail, end: stateHash() };
  await buildPage(
    'replay',
    `import { startScenes } from './tools/look/views';
     import { replay } from './test/support/replay';
     startScenes({}, false).then(() => Object.assign(window, { replay }));`,
  );
  // Each rate gets its own page, so both replays can run at the same time.
  const compare = (rate: number): Promise<void> =>
    inBrowser(
      async ({ page, complaints }) => {
        // The scenes start asynchronously and `replay` is put on the window only after that, so an
        // earlier call would find nothing.
        await page.waitForFunction(() => 'replay' in window);
        const there = await page.evaluate(([record, frames]) => (window as unknown as InPage).replay(record, frames), [
          run.record,
          rate,
        ] as const);
        // The first second in which they differ says more than the last hash.
        expect(there.trail.findIndex((one, i) => one !== here.trail[i])).toBe(-1);
        // Covers the state at the very end, which the trail need not hold.
        expect(there.end).toBe(here.end);
        expect(complaints).toEqual([]);
      },
      { width: 100, height: 200, page: 'replay.html' },
    );
  await Promise.all([30, 120].map(compare));
});
