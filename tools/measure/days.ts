/*
 * Lives through the first days of a game for two seeds and tries later stages on their own, then
 * reports how many days the goals took and how many stages stayed unbeaten. Both kinds of work go
 * through share as jobs for one worker, which tells them apart by their keys. Trials must be ready
 * before the jobs are shared out, and the daily tables are printed once the results are back.
 */
import { range } from '../../config/row';
import { share, work } from '../battles/threads';
import { type Day, firstDays } from '../days/live';
import { dayOf, HEADING, ledgerOf, lineOf, longestStay } from '../days/report';
import { attempt, type Trial, trialsFrom } from '../days/stages';
import type { Measured } from './Measured';

const DAYS = 60;
const SEEDS = [1, 2];
const GOALS = [
  [10, 2],
  [30, 14],
  [60, DAYS],
] as const;
const LONGEST_STAY = 4;
/** The battles of so many days. */
const TRIES = 4 * LONGEST_STAY;

type Job = { life: number } | Trial;
type Result = { seed: number; days: Day[] } | { unbeaten: boolean };

async function isUnbeaten(trial: Trial): Promise<boolean> {
  // The first win ends the search, so only an unbeaten stage costs all the tries. The seed here
  // replaces one that the trial may bring.
  for (const seed of range(1, TRIES)) if ((await attempt({ ...trial, seed })).won) return false;
  return true;
}

work(async (job: Job): Promise<Result> =>
  'life' in job
    ? { seed: job.life, days: await firstDays(DAYS, { seed: job.life }) }
    : { unbeaten: await isUnbeaten(job) },
);

function rowsOf(seed: number, days: readonly Day[]): Measured[] {
  console.log([`Seed ${seed}`, HEADING, ...days.map(lineOf), '', ...ledgerOf(days), ''].join('\n'));
  const row = (what: string, value: number, budget: number): Measured => ({
    what: `seed ${seed}: ${what}`,
    value,
    budget,
    unit: 'days',
  });
  return [
    ...GOALS.map(([stage, day]) => row(`until stage ${stage} is passed`, dayOf(days, stage), day)),
    row('the longest stay at one stage', longestStay(days), LONGEST_STAY),
  ];
}

export async function measure(): Promise<Measured[]> {
  const { log } = console;
  console.log = () => undefined;
  // The log comes back even if this fails, and before rowsOf prints its tables.
  const trials = await trialsFrom(31, 1).finally(() => (console.log = log));
  const results = await share<Job, Result>([...SEEDS.map((life) => ({ life })), ...trials], import.meta.url);
  // Sorted by seed, so that tables and rows do not depend on the order of the results.
  const lives = results.filter((one) => 'days' in one).sort((a, b) => a.seed - b.seed);
  return [
    ...lives.flatMap(({ seed, days }) => rowsOf(seed, days)),
    {
      what: `stages 31 to 100 that are not won in ${TRIES} battles`,
      value: results.filter((one) => 'unbeaten' in one && one.unbeaten).length,
      budget: 0,
      unit: '',
    },
  ];
}
