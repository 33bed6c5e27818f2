import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { Time } from '../../src/engine/Time';
import { wait } from '../../tools/look/views';
import { BattleRun, type RunOptions } from '../../tools/play/BattleRun';

/** Steps: ten minutes, which no battle lasts. */
const LONGEST = 60 * 600;

/** Enters a stage, lets the simple player play until something is to be seen, and a little further. */
export async function playUntil(options: RunOptions, seen: (run: BattleRun) => boolean, further = 0): Promise<void> {
  BattleCtrl.Inst().ExitBattle();
  const run = new BattleRun(options);
  while (!run.isLoaded) await wait(0.2);
  await wait(1.2);
  for (let i = 0; !seen(run); i++) {
    if (run.won !== undefined) throw new Error('The battle is over before that is to be seen.');
    if (i > LONGEST) throw new Error(`The battle gets no further: ${run.describe()}`);
    Time.I.step();
    if (i % 60 === 0) await wait(0);
  }
  run.end();
  await wait(further);
}

export const info = () => BattleData.Inst().battleInfo;
export const zombies = () => [...(BattleCtrl.Inst().battleScene?.dynamic.monsters.values() ?? [])];
