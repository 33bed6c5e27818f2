/*
 * Plays the game as a scripted player from the command line and prints how far that player gets.
 * The options choose one of two courses: a run of days, played one after the other on a single
 * store, or a set of stages, each fought several times with different seeds. The days must run in
 * order because each goes on from what the last left in the store, while the battles for stages
 * are independent jobs handed to `share`.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { isMainThread } from 'node:worker_threads';
import { range } from '../config/row';
import { share, work } from './battles/threads';
import { build } from './build';
import { type Fighter, fightForReal, type Fought, onlyTelling } from './days/fighters';
import { type Day, live } from './days/live';
import { HEADING, ledgerOf, lineOf } from './days/report';
import { copyOf, storeOf } from './days/saves';
import { attempt, type Trial, trialsFrom } from './days/stages';

const HELP = `node tools/run.mjs tools/days.ts [options]: a player who pays nothing plays a little each day
  --days 1-60      which ones; a later start needs the day before in the folder of --keep
  --seed 1         of the server's chance and the battles
  --keep FOLDER    keeps the role after each day there
  --told           no battle is fought, and every second one counts as won: shows quickly what the game gives
Prints each day, and what each habit has brought
  --stages 31-100  in place of that: fights these stages with the role that --told has when it gets there
  --tries 6        so many battles of each`;

/**
 * Taken before `main` replaces `console.log` with an empty function, so the report still prints
 * while the game is silent.
 */
const { log } = console;

// Stands at the top level, outside `main`, because `share` is given this module's own address and
// `main` runs in the main thread only.
work(attempt);

/**
 * "31-100" gives [31, 100], and a single "5" gives [5, 5].
 */
function span(text: string): [first: number, last: number] {
  const [first = 1, last = first] = text.split('-').map(Number);
  return [first, last];
}

async function printDays(
  [first, last]: [number, number],
  seed: number,
  fighter: Fighter,
  keep?: string,
): Promise<void> {
  const fileOf = (day: number): string => join(keep ?? '.', `${day}.json`);
  // A start after day 1 reads the file of the day before and throws if it is not there; without
  // `keep` it is looked for in the current folder.
  const store = storeOf(first > 1 ? readFileSync(fileOf(first - 1), 'utf8') : '{}');
  if (keep) mkdirSync(keep, { recursive: true });
  log(HEADING);
  const days: Day[] = [];
  for await (const day of live({ seed, store, fighter }, first)) {
    log(lineOf(day));
    days.push(day);
    if (keep) writeFileSync(fileOf(day.day), copyOf(store));
    // Comes after the save, so the last day is kept too.
    if (day.day >= last) break;
  }
  log(`\n${ledgerOf(days).join('\n')}`);
}

async function printStages([first, last]: [number, number], seed: number, tries: number): Promise<void> {
  const trials = (await trialsFrom(first, seed)).filter(({ stage }) => stage <= last);
  // Seeds of neighbouring runs do not overlap: with 6 tries, seed 1 gives 7 to 12 and seed 2 gives
  // 13 to 18.
  const jobs = trials.flatMap((trial) => range(1, tries).map((one) => ({ ...trial, seed: seed * tries + one })));
  const all = await share<Trial, Fought>(jobs, import.meta.url);
  for (const { stage, day } of trials) {
    const lost = all.filter((one) => one.stage === stage && !one.won).map(({ round }) => round);
    log(
      `stage ${stage} on day ${day}: ${tries - lost.length} of ${tries} won; lost in rounds ${lost.join(' ') || '-'}`,
    );
  }
}

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      days: { type: 'string', default: '1-60' },
      seed: { type: 'string', default: '1' },
      keep: { type: 'string' },
      told: { type: 'boolean', default: false },
      stages: { type: 'string' },
      tries: { type: 'string', default: '6' },
      help: { type: 'boolean', default: false },
    },
  });
  if (values.help) return log(HELP);
  await build();
  // What the game tells the console would hide the days.
  console.log = () => undefined;
  const seed = Number(values.seed);
  // With `--stages` given, the values of `--days`, `--told` and `--keep` are not used.
  if (values.stages) await printStages(span(values.stages), seed, Number(values.tries));
  else await printDays(span(values.days), seed, values.told ? onlyTelling() : fightForReal, values.keep);
}

if (isMainThread) await main();
