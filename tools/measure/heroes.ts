import { ENTRIES, PLANTS } from '../../config/entry/all';
import { HEROES, Quality } from '../../config/hero/roster';
import { FIRST_HEROES } from '../../config/ids';
import { Random } from '../../src/engine/Random';
import { share, work } from '../battles/threads';
import { entriesOf } from '../play/entries';
import { differ, isOffered, neededFor } from '../play/entryTrials';
import { field } from '../play/fightField';
import { type Piece, Skirmish } from '../play/Skirmish';
import { type Measured, median } from './Measured';

const BOARDS = 16;
/** Pieces of each hero on a board, by their stage. */
const STAGES = [1, 1, 2, 2];
/** So tough that the three starters take about a third of it. */
const HP = 1400;
/** On every second board the hero owns so many of its entries. */
const PICKS = 3;

interface Trial {
  /** 0: the starters alone. */
  hero: number;
  /** Health that the zombies lose, over all boards. */
  taken?: number;
  idle?: number[];
}

/** The same for every hero but for its entries: the last pieces are its own. */
function planOf(hero: number, seed: number): { pieces: Piece[]; entries: number[] } {
  const chance = new Random(seed);
  const cells = Array.from({ length: 36 }, (_, cell) => cell);
  const pieces = [...FIRST_HEROES.slice(1), hero].filter(Boolean).flatMap((id) =>
    STAGES.map((stage): Piece => {
      const [cell = 0] = cells.splice(chance.whole(0, cells.length - 1), 1);
      return [id, stage, Math.floor(cell / 6), cell % 6];
    }),
  );
  const own = PLANTS.find((plant) => plant.hero === hero)?.own.map(([id]) => id) ?? [];
  const entries: number[] = [];
  const isNext = (id: number): boolean => {
    const needs = ENTRIES.get(id)?.row.appear.split('|').filter(Boolean) ?? [];
    return !entries.includes(id) && needs.every((one) => entries.includes(Number(one)));
  };
  for (let left = seed % 2 === 0 ? PICKS : 0; left > 0; left--) {
    const offer = own.filter(isNext);
    entries.push(...offer.splice(chance.whole(0, Math.max(0, offer.length - 1)), 1));
  }
  return { pieces, entries };
}

/** Entries that are still offered when all others are owned, and change nothing any more. */
function idleOf(hero: number): number[] {
  const all = entriesOf(hero);
  return [...new Set(all)].filter((id) => {
    const others = all.filter((one) => one !== id && !neededFor(one).includes(id));
    return isOffered(id, others) && !differ(hero, [...others, id], others);
  });
}

work(async ({ hero }: Trial): Promise<Trial> => {
  let taken = 0;
  for (let seed = 1; seed <= BOARDS; seed++) {
    const fight = new Skirmish(field(), { ...planOf(hero, seed), seed, hp: HP });
    fight.run(90);
    taken += fight.taken;
  }
  return { hero, taken, idle: idleOf(hero) };
});

/**
 * What a hero is worth: the health that zombies lose more when it stands beside three starters, by its own hits or by
 * what it does for the others. The first hero is worth 100.
 */
export async function measure(): Promise<Measured[]> {
  const trials = await share<Trial, Trial>(
    [0, ...HEROES.map(({ id }) => id)].map((hero) => ({ hero })),
    import.meta.url,
  );
  const taken = (id: number): number => trials.find(({ hero }) => hero === id)?.taken ?? NaN;
  const worth = (id: number): number =>
    Math.round((100 * (taken(id) - taken(0))) / (taken(FIRST_HEROES[0]) - taken(0)));
  const qualities = [Quality.Green, Quality.Blue, Quality.Purple].map((quality) => {
    const heroes = HEROES.filter((hero) => hero.quality === quality);
    return { name: Quality[quality].toLowerCase(), heroes, middle: median(heroes.map(({ id }) => worth(id))) };
  });
  const idle = trials.flatMap((trial) => trial.idle ?? []);
  if (idle.length > 0) console.error(`Offered in vain: ${idle.join(', ')}`);
  const vain = {
    what: 'entries that are offered when they change nothing any more',
    value: idle.length,
    budget: 0,
    unit: '',
  };
  const worths = qualities.flatMap(({ name, heroes, middle }, i): Measured[] => [
    ...heroes.map(({ id, en }) => ({ what: `${en} (${id}) is worth`, value: worth(id), budget: 2 * middle, unit: '' })),
    {
      what: `${name} heroes under half of their median, ${middle}`,
      value: heroes.filter(({ id }) => worth(id) < middle / 2).length,
      budget: 0,
      unit: '',
    },
    ...qualities.slice(i + 1, i + 2).map((next) => ({
      what: `the ${name} median, against the ${next.name} one`,
      value: middle,
      budget: next.middle - 1,
      unit: '',
    })),
  ]);
  return [...worths, vain];
}
