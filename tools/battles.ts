/*
 * Runs in two roles: the main thread reads the options, builds, and makes a job of each pair of
 * stage and seed, while the threads that `share` starts load this same file and play the jobs they
 * are sent. Results come back one by one in whatever order they finish. A stage is summed up in
 * one line as soon as its last battle is in, so stages may be printed out of order.
 */
import { parseArgs } from 'node:util';
import { isMainThread } from 'node:worker_threads';
import { range } from '../config/row';
import { type Job, PICKS, type Played, play } from './battles/play';
import { share, work } from './battles/threads';
import { build } from './build';
import { median } from './measure/Measured';

const HELP = `node tools/run.mjs tools/battles.ts [options]: lets the simple player play main stages
  --stages 1-10   which ones; several such, or single ones, with commas between
  --seeds 20      so many battles of each
  --grown         heroes have the levels that the stages before pay for, not level 1
  --pick first    which entries the player takes: first, random or good ones
  --speed 3       as the player sets it: 1, 2 or 3
  --threads 7     so many battles at once
Prints how many are won, the middle of their lengths, how much of the fight there are only one or two zombies, on how
many days they reach the board, and in which rounds the base is hit`;

// Does nothing in the main thread. In a worker it starts listening for jobs, and has to be called
// at the top level because `main` does not run there.
work(play);

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      stages: { type: 'string', default: '1-10' },
      seeds: { type: 'string', default: '20' },
      grown: { type: 'boolean', default: false },
      pick: { type: 'string', default: 'first' },
      speed: { type: 'string', default: '1' },
      threads: { type: 'string' },
      help: { type: 'boolean', default: false },
    },
  });
  if (values.help) {
    console.log(HELP);
    return;
  }
  await build();
  const stages = values.stages.split(',').flatMap((some) => {
    // A single number is both first and last, so "5" stands for stage 5 alone.
    const [first = 1, last = first] = some.split('-').map(Number);
    return range(first, last);
  });
  // Seeds count from 1 and are the same for each stage, so a run can be repeated and compared.
  const seeds = Array.from({ length: Number(values.seeds) }, (_, i) => i + 1);
  const { grown, threads } = values;
  const speed = Number(values.speed);
  // A name that is not in `PICKS` falls back to "first" without a message.
  const pick = Object.keys(PICKS).find((one): one is keyof typeof PICKS => one === values.pick) ?? 'first';
  const all: Played[] = [];
  const jobs = stages.flatMap((stage) => seeds.map((seed) => ({ stage, seed, grown, pick, speed })));
  await share<Job, Played>(jobs, import.meta.url, threads ? Number(threads) : undefined, (played) => {
    all.push(played);
    const ofStage = all.filter(({ stage }) => stage === played.stage);
    // `filter` has made a new array, so sorting by seed leaves `all` as it is.
    if (ofStage.length === seeds.length) console.log(line(ofStage.sort((a, b) => a.seed - b.seed)));
  });
}

function line(battles: readonly Played[]): string {
  const [first] = battles;
  const mean = (of: (one: Played) => number): number => battles.reduce((sum, one) => sum + of(one), 0) / battles.length;
  const won = battles.filter((one) => one.won).length;
  const lost = battles.filter((one) => !one.won).map((one) => one.round);
  // Battles differ in length, and a round that one did not reach counts as no hits: [0, 2] and [1]
  // give "0.5 1.0".
  const hits = Array.from({ length: Math.max(...battles.map((one) => one.hits.length)) }, (_, i) =>
    mean((one) => one.hits[i] ?? 0).toFixed(1),
  );
  return [
    `stage ${first?.stage}`.padEnd(10),
    `won ${won}/${battles.length}`.padEnd(12),
    `${Math.round(median(battles.map((one) => one.seconds)))} s`.padEnd(7),
    `${median(battles.map((one) => one.round))} rounds`.padEnd(11),
    `${Math.round(mean((one) => one.seconds / one.took))}× as fast`.padEnd(15),
    `base ${Math.round(mean((one) => one.hp))}`.padEnd(11),
    `few ${Math.round(100 * mean((one) => one.few))}%`.padEnd(8),
    `at the board ${Math.round(100 * mean((one) => one.reached / one.round))}%`.padEnd(18),
    `lost in ${lost.join(',')}`.padEnd(30),
    `hits ${hits.join(' ')}`,
  ].join(' ');
}

// Without this test each worker would read the options and start threads of its own.
if (isMainThread) await main();
