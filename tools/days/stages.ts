import { MAIN_STAGES } from '../../config/wave/main';
import { MemoryStore } from '../../server/host/Store';
import { SceneType } from '../../src/core/enums/Battle';
import { fightForReal, type Fought, onlyTelling } from './fighters';
import { live } from './live';
import { copyOf, storeOf } from './saves';
import { Visit } from './Visit';

/** A stage, and the role as it is on the morning of the day that reaches it. */
export interface Trial {
  stage: number;
  day: number;
  save: string;
  seed: number;
}

/** The roles of a player who gets on by a stage a day, for the stages from `first` on. */
export async function trialsFrom(first: number, seed: number): Promise<Trial[]> {
  const store = new MemoryStore();
  const trials: Trial[] = [];
  let save = copyOf(store);
  for await (const { day, stage: passed } of live({ seed, store, fighter: onlyTelling() })) {
    for (let stage = first + trials.length; stage <= passed; stage++) trials.push({ stage, day, save, seed });
    if (passed === MAIN_STAGES) break;
    save = copyOf(store);
  }
  return trials;
}

/** Fights the stage for real. */
export async function attempt({ stage, day, save, seed }: Trial): Promise<Fought> {
  const visit = new Visit(day, seed);
  await visit.logIn(storeOf(save));
  return fightForReal(visit, SceneType.Main, stage);
}
