import { expect, test } from 'vitest';
import { BattleData } from '../../src/battle/state/BattleData';
import { type BattleRecord, BattleRun, type RunOptions, playOut, stateHash } from '../../tools/play/BattleRun';
import { playing, playingWithoutViews } from '../support/playing';

async function played(
  options: RunOptions,
  fps = 60,
  start = playing,
): Promise<{ record: BattleRecord; trail: number[]; end: number }> {
  await start();
  const run = new BattleRun(options);
  await playOut(run, { fps });
  return { record: run.record, trail: run.trail, end: stateHash() };
}

test('a recorded battle goes the same way again, at any frame rate, with and without its views', async () => {
  // Two gardens, so that heroes are carried over while the next one loads.
  const first = await played({ stage: 6, seed: 4 });
  const { stage, seed, acts } = first.record;
  expect(acts.length).toBeGreaterThan(100);
  expect(BattleData.Inst().battleInfo.stageIndex).toBeGreaterThan(0);
  for (const [fps, start] of [
    [30, playing],
    [120, playingWithoutViews],
  ] as const) {
    const again = await played({ stage, seed, acts }, fps, start);
    // The first second in which they differ says more than the last hash.
    expect(again.trail.findIndex((one, i) => one !== first.trail[i])).toBe(-1);
    expect(again.end).toBe(first.end);
  }
});
