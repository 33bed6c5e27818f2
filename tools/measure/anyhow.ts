import { HeroId } from '../../config/ids';
import { Random } from '../../src/engine/Random';
import { type AnyBattle, anyBattle } from '../play/anyBattle';
import { entriesOf } from '../play/entries';
import { newPlayer } from '../battles/play';
import { share, work } from '../battles/threads';
import type { Measured } from './Measured';

const BATTLES = 1000;
const STAGES = 30;

/** What is wrong with a battle; empty if nothing is. */
async function fault(battle: AnyBattle): Promise<string> {
  try {
    const [end, again] = await anyBattle(battle, newPlayer);
    return end === again ? '' : `${JSON.stringify(battle)}: ${end}; but from the save: ${again}`;
  } catch (error) {
    return `${JSON.stringify(battle)}: ${String(error)}`;
  }
}

/** Any four heroes, with about a third of their entries. */
function anyLineUp(stage: number, seed: number): AnyBattle {
  const chance = new Random(seed);
  const left: number[] = Object.values(HeroId);
  const heroes = [0, 1, 2, 3].flatMap(() => left.splice(chance.whole(0, left.length - 1), 1));
  return { stage, seed, heroes, entries: heroes.flatMap(entriesOf).filter(() => chance.next() < 1 / 3) };
}

work(fault);

export async function measure(): Promise<Measured[]> {
  const battles = Array.from({ length: BATTLES }, (_, i) => anyLineUp(1 + (i % STAGES), 100 + i));
  const faults = (await share<AnyBattle, string>(battles, import.meta.url)).filter(Boolean);
  for (const one of faults) console.error(one);
  return [
    { what: 'battles that go wrong when anybody plays anyhow', value: faults.length, budget: 0, unit: `of ${BATTLES}` },
  ];
}
