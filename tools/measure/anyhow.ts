import { type AnyBattle, anyBattle } from '../../test/support/anyBattle';
import { newPlayer } from '../battles/play';
import { share, work } from '../battles/threads';
import type { Measured } from './Measured';

const BATTLES = 1000;
const STAGES = 30;

/** What is wrong with a battle; empty if nothing is. */
async function fault(battle: AnyBattle): Promise<string> {
  try {
    const [end, again] = await anyBattle(battle, newPlayer);
    return end === again ? '' : `Stage ${battle.stage}, seed ${battle.seed}: ${end}; but from the save: ${again}`;
  } catch (error) {
    return String(error);
  }
}

work(fault);

export async function measure(): Promise<Measured[]> {
  const battles = Array.from({ length: BATTLES }, (_, i): AnyBattle => ({ stage: 1 + (i % STAGES), seed: 100 + i }));
  const faults = (await share<AnyBattle, string>(battles, import.meta.url)).filter(Boolean);
  for (const one of faults) console.error(one);
  return [
    { what: 'battles that go wrong when anybody plays anyhow', value: faults.length, budget: 0, unit: `of ${BATTLES}` },
  ];
}
