/*
 * Plays many battles with line-ups drawn by chance and counts those that go wrong. `measure`
 * builds the battles and hands them to `share`, `tried` turns each into a fault or an empty
 * string, and the faults are printed before the two rows are answered.
 */
import { HeroId } from '../../config/ids';
import { Random } from '../../src/engine/Random';
import { newPlayer } from '../battles/play';
import { share, work } from '../battles/threads';
import { type AnyBattle, anyBattle } from '../play/anyBattle';
import { entriesOf } from '../play/entries';
import type { Measured } from './Measured';

const BATTLES = 1000;
const STAGES = 30;
/** Seconds that a round's fight may last. */
const LONGEST = 300;

interface Tried {
  /** What is wrong with the battle; empty if nothing is. */
  fault: string;
  /** Seconds of its longest round's fight. */
  longest: number;
}

/**
 * An error becomes a fault of its battle instead of ending the whole run. Its length is then 0,
 * which cannot raise the maximum.
 */
async function tried(battle: AnyBattle): Promise<Tried> {
  const name = JSON.stringify(battle);
  try {
    const [end, again, longest] = await anyBattle(battle, newPlayer);
    const slow = longest > LONGEST ? `${name}: a fight of ${Math.round(longest)} s` : '';
    // A battle must end the same when it is continued from its save; only if it does is its length
    // judged.
    return { fault: end === again ? slow : `${name}: ${end}; but from the save: ${again}`, longest };
  } catch (error) {
    return { fault: `${name}: ${String(error)}`, longest: 0 };
  }
}

/** Any four heroes, with about a third of their entries. */
function anyLineUp(stage: number, seed: number): AnyBattle {
  const chance = new Random(seed);
  const left: number[] = Object.values(HeroId);
  // `splice` takes the drawn hero out of `left`, so no hero comes twice.
  const heroes = [0, 1, 2, 3].flatMap(() => left.splice(chance.whole(0, left.length - 1), 1));
  return { stage, seed, heroes, entries: heroes.flatMap(entriesOf).filter(() => chance.next() < 1 / 3) };
}

work(tried);

export async function measure(): Promise<Measured[]> {
  // Battle 31, for example, is stage 2 with seed 131; as the seed follows from the index, a fault
  // can be played again.
  const battles = Array.from({ length: BATTLES }, (_, i) => anyLineUp(1 + (i % STAGES), 100 + i));
  const all = await share<AnyBattle, Tried>(battles, import.meta.url);
  const faults = all.map(({ fault }) => fault).filter(Boolean);
  for (const one of faults) console.error(one);
  return [
    { what: 'battles that go wrong when anybody plays anyhow', value: faults.length, budget: 0, unit: `of ${BATTLES}` },
    {
      what: "the longest round's fight among them",
      value: Math.max(...all.map(({ longest }) => longest)),
      budget: LONGEST,
      unit: 's',
    },
  ];
}
