/*
 * Plays the tower defence with twelve heroes drawn by chance, at three levels and with five seeds
 * each, and reports by how many days the median run falls short. A Stand goes out to a thread as a
 * job and comes back with its days filled in. The worker sets up a new player and the heroes'
 * levels before it creates the run.
 */
import { HEROES } from '../../config/hero/roster';
import { range } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { BattleData } from '../../src/battle/state/BattleData';
import { HeroData } from '../../src/core/model/HeroData';
import { Random } from '../../src/engine/Random';
import { newPlayer } from '../battles/play';
import { share, work } from '../battles/threads';
import { playOut } from '../play/BattleRun';
import { DefenceRun } from '../play/DefenceRun';
import { type Measured, median } from './Measured';

const DAYS = 30;
const SEEDS = 5;
/** By the heroes' level, how many days may be left unseen. */
const SHORT_OF = { 3: 18, 6: 10, 9: 2 };

interface Stand {
  level: number;
  seed: number;
  days?: number;
}

work(async ({ level, seed }: Stand): Promise<Stand> => {
  await newPlayer(VETERAN);
  // The draw depends on the seed alone, so the same twelve heroes are tried at each level.
  const chance = new Random(seed);
  // The player takes the heroes of the highest level first.
  const chosen = new Set<number | undefined>();
  // A set ignores a hero drawn twice, so the loop goes on until twelve different ones are in.
  while (chosen.size < 12) chosen.add(HEROES[chance.whole(0, HEROES.length - 1)]?.id);
  for (const hero of HeroData.Inst().HeroList) hero.heroLevel = chosen.has(hero.heroId) ? level : 1;
  const run = new DefenceRun(seed);
  await playOut(run, { minutes: 60 });
  // A day that was lost does not count as held: a defeat with the progress at 19 gives 18.
  return { level, seed, days: BattleData.Inst().battleInfo.roundProgerss - Number(!run.won) };
});

/** How far heroes drawn by chance get in the tower defence, put into the pots without a thought. */
export async function measure(): Promise<Measured[]> {
  const levels = Object.entries(SHORT_OF).map(([level, budget]) => ({ level: Number(level), budget }));
  const stands = levels.flatMap(({ level }) => range(1, SEEDS).map((seed) => ({ level, seed })));
  const all = await share<Stand, Stand>(stands, import.meta.url);
  const early = all.filter(({ level, days }) => level < 9 && days === DAYS).length;
  const rows = levels.map(({ level, budget }): Measured => {
    const days = all.filter((one) => one.level === level).map((one) => one.days ?? 0);
    const what = `tower defence, level ${level} (holds ${days.sort((a, b) => a - b).join(', ')}): days short`;
    // Runs that held 12, 13, 14, 16 and 20 days have the median 14, so 30 - 14 = 16 days are
    // short.
    return { what, value: DAYS - median(days), budget, unit: `of ${DAYS}` };
  });
  return [...rows, { what: 'tower defences that are won below level 9', value: early, budget: 0, unit: '' }];
}
