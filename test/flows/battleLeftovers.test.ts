/*
 * Plays the same battle four times in one game, leaves it each time, and compares the state hashes
 * and what living() reports after the pools have had time to empty.
 */
import { expect, test } from 'vitest';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleRun, playOut, stateHash } from '../../tools/play/BattleRun';
import { living } from '../../tools/play/living';
import { playing } from '../support/playing';

test('a battle leaves nothing behind, and the next one does not feel it', async () => {
  const game = await playing();
  await game.open('MainMenu');
  const after: ReturnType<typeof living>[] = [];
  const hashes = new Set<number>();
  for (let i = 0; i < 4; i++) {
    const run = new BattleRun({ stage: 5, seed: 3 });
    await playOut(run);
    hashes.add(stateHash());
    await game.wait(1);
    BattleCtrl.Inst().ExitBattle();
    // Pools let go of what nobody needs.
    await game.wait(90);
    after.push(living());
  }
  // Compared with the first exit, so what one battle loads for good does not count.
  expect(after.at(-1)).toEqual(after[0]);
  expect(hashes.size).toBe(1);
});
