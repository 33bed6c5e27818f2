import { wait } from '../../tools/look/views';
import { Time } from '../../src/engine/Time';
import { type BattleRecord, BattleRun, stateHash } from './battle';

export interface Replayed {
  trail: number[];
  end: number;
}

/** Plays a record where there is a screen, as fast as it goes; some frames are drawn meanwhile. */
export async function replay({ stage, type, seed, acts }: BattleRecord): Promise<Replayed> {
  const run = new BattleRun({ stage, type, seed, acts });
  while (run.won === undefined) {
    if (!run.isLoaded) await wait(0.05);
    else for (let i = 0; i < 600 && run.isLoaded && run.won === undefined; i++) Time.I.step();
    await new Promise((done) => setTimeout(done));
  }
  run.end();
  return { trail: run.trail, end: stateHash() };
}
