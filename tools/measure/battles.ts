/*
 * Plays battles with a simulated player over stages and seeds, and sets what comes out against
 * budgets: losses, lengths, how often few zombies are there, what stays alive afterwards and how
 * long the machine works. The leftovers and the timed battles run one at a time, before playAll
 * gets the large batches. One batch over the first ten stages feeds several rows, while grown
 * heroes, later stages and ways of picking have batches of their own. The console is silent
 * meanwhile.
 */
import { PB_CSGMCommand } from '#proto';
import { range } from '../../config/row';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { CommonId } from '../../src/core/enums/Items';
import { NetManager } from '../../src/core/net/NetManager';
import { Time } from '../../src/engine/Time';
import { type Job, newPlayer, type Played, play, playAll } from '../battles/play';
import { work } from '../battles/threads';
import { arrive, BattleRun, playOut } from '../play/BattleRun';
import { living } from '../play/living';
import { type Measured, median } from './Measured';

const SEEDS = 20;
/** Battles that the simple player may lose, by stage: the first stages are for everybody, then it gets harder gently. */
const LOSSES = [1, 1, 2, 3, 4, 6, 8, 10, 12, 18];
/** Stages that need heroes who have grown. */
const LATER = Array.from({ length: 20 }, (_, i) => i + 11);

// Runs as the module loads, not from measure: playAll is later given this same module's address
// along with the jobs.
work(play);

export async function measure(): Promise<Measured[]> {
  const { log } = console;
  console.log = () => undefined;
  try {
    // The await matters: with a bare return, finally would bring the log back while the battles
    // are still being played.
    return await playing();
  } finally {
    console.log = log;
  }
}

async function playing(): Promise<Measured[]> {
  const seeds = Array.from({ length: SEEDS }, (_, i) => i + 1);
  const left = await leftovers();
  // Alone, before the others make the machine busy.
  const minutes: number[] = [];
  for (const seed of [1, 2, 3, 4, 5]) {
    const { seconds, took } = await play({ stage: 5, seed });
    // Real milliseconds for a minute of battle: 120 seconds of battle that took 1.2 seconds give
    // 60,000 × 1.2 / 120 = 600.
    minutes.push((60_000 * took) / seconds);
  }
  // Keeps only the battles that were not won, so the length of the answer is the number of losses.
  const lost = async (jobs: readonly Job[]): Promise<Played[]> =>
    (await playAll(jobs, import.meta.url)).filter(({ won }) => !won);
  // Ten stages with twenty seeds each, 200 battles in all; lengths, shares and losses below are
  // read from these without playing again.
  const early = await playAll(
    LOSSES.flatMap((_, i) => seeds.map((seed) => ({ stage: i + 1, seed }))),
    import.meta.url,
  );
  const plain = early.filter(({ won }) => !won);
  const longest = (stage: number): number =>
    Math.max(...early.filter((one) => one.stage === stage).map(({ seconds }) => seconds / 60));
  // The worst stage counts, not the average: medians of 200, 280 and 240 give 280, so one slow
  // stage cannot hide behind quick ones.
  const middle = (from: number, to: number, of: (one: Played) => number): number =>
    Math.max(...range(from, to).map((stage) => median(early.filter((one) => one.stage === stage).map(of))));
  const few = (from: number, to: number): number => Math.round(100 * middle(from, to, (one) => one.few));
  // The last of these rows is read again for the wins at stage 10: 13 losses there mean 20 - 13 =
  // 7 wins.
  const losses = LOSSES.map((budget, i): Measured => {
    const value = plain.filter(({ stage }) => stage === i + 1).length;
    return { what: `stage ${i + 1}: the simple player loses`, value, budget, unit: `of ${SEEDS}` };
  });
  // With a third of them, chance alone moves the figure by ten.
  const many = Array.from({ length: 10 * SEEDS }, (_, seed) => seed);
  // About two of three are won: of twenty, luck alone would take too many every now and then.
  const grown = await lost(many.map((seed) => ({ stage: 10, seed, grown: true })));
  // Twenty stages with three seeds each make the 60 battles that the row's unit names.
  const later = await lost(LATER.flatMap((stage) => [1, 2, 3].map((seed) => ({ stage, seed, grown: true }))));
  // Both ways of picking meet the same 200 seeds at stage 10, so that only the picks differ. With
  // 40 losses against 50, the row shows 80.
  const picking = (pick: NonNullable<Job['pick']>) => lost(many.map((seed) => ({ stage: 10, seed, pick })));
  const [well, byChance] = [await picking('good'), await picking('random')];
  return [
    { what: 'the longest first battle, before the first home screen', value: longest(1), budget: 4, unit: 'min' },
    {
      what: 'the longest battles up to the first boss',
      value: longest(1) + longest(2) + longest(3),
      budget: 12,
      unit: 'min',
    },
    { what: 'the longest of stages 1 to 9', value: middle(1, 9, ({ seconds }) => seconds), budget: 300, unit: 's' },
    { what: 'only one or two zombies are there, in stages 1 to 4', value: few(1, 4), budget: 35, unit: '%' },
    { what: 'the same in stages 5 to 10', value: few(5, 10), budget: 27, unit: '%' },
    ...losses,
    {
      what: 'stage 10: the simple player wins',
      value: SEEDS - (losses.at(-1)?.value ?? 0),
      budget: 9,
      unit: `of ${SEEDS}`,
    },
    {
      what: 'stage 10, with the heroes that the stages before have paid for',
      value: grown.length,
      budget: 80,
      unit: `of ${many.length}`,
    },
    { what: 'stages 11 to 30, with such heroes', value: later.length, budget: 30, unit: `of ${3 * LATER.length}` },
    {
      what: 'losses of who picks entries well, beside 100 of who picks by chance',
      value: Math.round((100 * well.length) / byChance.length),
      budget: 80,
      unit: '',
    },
    { what: `what lives after ${SEEDS} battles and not after the first`, value: left, budget: 0, unit: '' },
    {
      what: 'a minute of a battle without a screen',
      value: median(minutes),
      budget: 600,
      unit: 'ms',
    },
  ];
}

/** Nodes, watchers, timers and their like that are there after many battles, and were not after the first. */
async function leftovers(): Promise<number> {
  await newPlayer();
  const text = new TextEncoder();
  // An item and its amount, parted by a space. The amount grows with the number of battles, here
  // 20 × 10 = 200.
  const command = text.encode(`${CommonId.Energy} ${SEEDS * 10}`);
  NetManager.Inst().SendProtoBuf(PB_CSGMCommand.create({ type: text.encode('additem'), command }));
  const counts: number[] = [];
  for (let i = 0; i < SEEDS; i++) {
    // The same stage and seed each time, so that a higher count does not come from a different
    // battle.
    await playOut(new BattleRun({ stage: 1, seed: 1 }));
    await pass(1);
    BattleCtrl.Inst().ExitBattle();
    // Pools let go of what nobody needs.
    await pass(90);
    // The different kinds are added up to one number for each battle.
    counts.push(Object.values(living()).reduce((sum, count) => sum + count, 0));
  }
  // The first count is the base and is among those compared, so the answer is never below zero:
  // 50, 53, 51 give 3.
  return Math.max(...counts) - (counts[0] ?? 0);
}

async function pass(seconds: number): Promise<void> {
  // Sixty steps make a second of game time, without waiting for the clock. What is due to arrive
  // gets its turn at every thirtieth step, beginning with the first, so even a short pass lets it
  // in.
  for (let step = 0; step < seconds * 60; step++) {
    if (step % 30 === 0) await arrive();
    Time.I.step();
  }
}
