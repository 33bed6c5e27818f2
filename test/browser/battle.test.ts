import { afterAll, expect, test } from 'vitest';
import { buildPage } from '../../tools/page';
import { type BattleRecord, BattleRun, playOut, stateHash } from '../support/battle';
import { playing } from '../support/playing';
import type { Replayed } from '../support/replay';
import { closeBrowser, inBrowser } from './game';

afterAll(closeBrowser);

test('a battle that was recorded without a screen goes the same way in a browser', async () => {
  await playing();
  const run = new BattleRun({ stage: 6, seed: 4 });
  await playOut(run);
  const here: Replayed = { trail: run.trail, end: stateHash() };
  await buildPage(
    'replay',
    `import { startScenes } from './tools/look/views';
     import { replay } from './test/support/replay';
     startScenes({}).then(() => Object.assign(window, { replay }));`,
  );
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'replay' in window);
      const there = await page.evaluate(
        (record) => (window as unknown as { replay(record: BattleRecord): Promise<Replayed> }).replay(record),
        run.record,
      );
      // The first second in which they differ says more than the last hash.
      expect(there.trail.findIndex((one, i) => one !== here.trail[i])).toBe(-1);
      expect(there.end).toBe(here.end);
      expect(complaints).toEqual([]);
    },
    { width: 800, height: 1600, page: 'replay.html' },
  );
}, 240_000);
