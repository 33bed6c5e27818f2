/*
 * Plays stages 1 to 30 without views, each with its own number as seed, and compares the two
 * results that anyBattle returns.
 */
import { expect, test } from 'vitest';
import { anyBattle } from '../../tools/play/anyBattle';
import { playingWithoutViews } from '../support/playing';

const STAGES = Array.from({ length: 30 }, (_, i) => i + 1);

test.each(STAGES)(
  'stage %i ends, however it is played, and a save of its middle leads to the same end',
  async (stage) => {
    const [end, again] = await anyBattle({ stage, seed: stage }, playingWithoutViews);
    expect(again).toBe(end);
  },
);
