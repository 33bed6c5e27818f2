/*
 * Measures entries by playing the same days twice, once with an entry and what it needs, once with
 * its needs alone. Worker threads first bring each day to its middle and save it there, then play
 * every saved day with every set of entries. The outcomes are paired by seed, so the two sides of
 * a comparison start from the same save.
 */
import { parseArgs } from 'node:util';
import { isMainThread } from 'node:worker_threads';
import { entry as table } from '../config/entry';
import { ENTRIES } from '../config/entry/all';
import type { EntryRow } from '../config/entry/plant';
import { FIRST_HEROES } from '../config/ids';
import { share, work } from './battles/threads';
import { type Day, type Outcome, reach, tryDay } from './battles/trial';
import { build } from './build';

const HELP = `node tools/run.mjs tools/entries.ts [options]: tells what the entries of the first heroes are worth
Days from the middle of battles are played with and without an entry, against zombies that are too strong. An entry that
needs others is compared with these alone.
  --ids 1,72      only these
  --days 16       so many days
  --threads 7     so many at once`;

// One worker serves both rounds: a day without a save still has to be reached, one with a save is
// played on from there.
work((day: Day) => (day.save ? tryDay(day) : reach(day)));

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      ids: { type: 'string' },
      days: { type: 'string', default: '16' },
      threads: { type: 'string' },
      help: { type: 'boolean', default: false },
    },
  });
  if (values.help) {
    console.log(HELP);
    return;
  }
  await build();
  const threads = values.threads ? Number(values.threads) : undefined;
  const wanted = values.ids?.split(',').map(Number);
  // Without --ids the left side is undefined and the offered entries are taken. With it, a plain
  // false stays false, so an entry that isn't offered can be asked for by its number.
  const rows = table.public_entry.filter((row) => wanted?.includes(row.skill_id) ?? isOffered(row));
  const days = await share<Day, Day>(middles(Number(values.days)), import.meta.url, threads);
  // Keyed by the joined numbers, so a set that several rows share is played once. All rows without
  // needs share the empty set as their base.
  const sets = new Map(rows.flatMap((row) => [needs(row), withNeeds(row)]).map((set) => [set.join(), set]));
  // Days that came back without a save are left out for every set alike, which keeps the pairs
  // complete.
  const jobs = [...sets.values()].flatMap((entries) =>
    days.filter(({ save }) => save).map((day) => ({ ...day, entries })),
  );
  const played = await share<Day, Outcome>(jobs, import.meta.url, threads);
  // Sorted because compare pairs the two lists by index. Each day has a seed of its own, so equal
  // places mean equal days.
  const of = (entries: readonly number[]): Outcome[] =>
    played.filter((one) => one.entries.join() === entries.join()).sort((a, b) => a.seed - b.seed);
  const lines = rows.map((row) => ({ row, ...compare(row.hero_id, of(withNeeds(row)), of(needs(row))) }));
  for (const { row, saved, harm } of lines.sort((a, b) => b.saved[0] - a.saved[0])) {
    const { skill_id, hero_id, color } = row;
    console.log(
      `${skill_id}`.padStart(4),
      (hero_id ? `hero ${hero_id}` : '').padEnd(7),
      ['', 'green', 'blue', 'purple'][color]?.padEnd(7),
      `base saved ${show(saved)}`.padEnd(24),
      `damage ${show(harm)}`.padEnd(20),
      ENTRIES.get(skill_id)?.en.replace(/\{(\d)\}/g, (_, i) => String([row.pram1, row.pram2, row.pram3][Number(i)])),
    );
  }
}

/**
 * "3|7" gives [3, 7]. An empty text splits into one empty part, which the filter drops before it
 * could become 0.
 */
const needs = ({ appear }: EntryRow): number[] => appear.split('|').filter(Boolean).map(Number);
const withNeeds = (row: EntryRow): number[] => [...needs(row), row.skill_id];

const isOffered = ({ skill_id, hero_id, entry_source }: EntryRow): boolean =>
  entry_source === 0 &&
  (FIRST_HEROES.some((id) => id === hero_id) || table.entry_group.some((group) => group.skill_id === skill_id));

/** The heroes have grown by then, and most offers are still to come. */
const middles = (count: number): Day[] =>
  Array.from({ length: count }, (_, i) => {
    // The eighth day, i = 7, has stage 14, seed 8 and day 8. Stages run from 13 to 18 and days
    // from 5 to 8.
    return { stage: 13 + (i % 6), seed: i + 1, grown: true, pick: 'random', day: 5 + (i % 4), entries: [] };
  });

/** A mean and how far it can be off, in percent. */
type Mean = readonly [mean: number, error: number];

const show = ([mean, error]: Mean): string => `${Math.round(mean)}% ± ${Math.round(error)}`;

/**
 * The error is the standard error of the mean: 0.1 and 0.3 give 20 ± 10. It takes two values at
 * least, since one leaves 0 / 0.
 */
function meanOf(values: readonly number[]): Mean {
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  const square = values.reduce((sum, value) => sum + (value - mean) ** 2, 0);
  return [100 * mean, 100 * Math.sqrt(square / (values.length - 1) / values.length)];
}

/** What the base is saved, of all that it loses without the entry; and what its hero, or all of them, deal more. */
function compare(hero: number, own: readonly Outcome[], plain: readonly Outcome[]): { saved: Mean; harm: Mean } {
  const loss = plain.reduce((sum, { lost }) => sum + lost, 0) / plain.length;
  const harm = (one?: Outcome): number =>
    one?.harm.reduce((sum, [id, damage]) => sum + (hero === 0 || hero === id ? damage : 0), 0) ?? 0;
  // A day on which the hero dealt nothing without the entry has no ratio and is left out.
  const ratios = own.flatMap((one, i) => (harm(plain[i]) > 0 ? harm(one) / harm(plain[i]) - 1 : []));
  // Differences are divided by the mean loss and not by their own day's, so a day with hardly any
  // loss can't outweigh the rest. Losses of 10 and 30 that become 5 and 25 save 25% each.
  return { saved: meanOf(own.map(({ lost }, i) => ((plain[i]?.lost ?? 0) - lost) / loss)), harm: meanOf(ratios) };
}

// Workers load this module too and must not start the whole run again. It stands last because main
// uses the constants above.
if (isMainThread) await main();
