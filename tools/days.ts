import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { build } from './build';
import { fightForReal, onlyTelling } from './days/fighters';
import { type Day, live } from './days/live';
import { HEADING, ledgerOf, lineOf } from './days/report';
import { copyOf, storeOf } from './days/saves';

const HELP = `node tools/run.mjs tools/days.ts [options]: a player who pays nothing plays a little each day
  --days 1-60     which ones; a later start needs the day before in the folder of --keep
  --seed 1        of the server's chance and the battles
  --keep FOLDER   keeps the role after each day there
  --told          no battle is fought, and every second one counts as won: shows quickly what the game gives
Prints each day, and what each habit has brought`;

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      days: { type: 'string', default: '1-60' },
      seed: { type: 'string', default: '1' },
      keep: { type: 'string' },
      told: { type: 'boolean', default: false },
      help: { type: 'boolean', default: false },
    },
  });
  const { log } = console;
  if (values.help) return log(HELP);
  await build();
  const { keep, told } = values;
  const [first = 1, last = first] = values.days.split('-').map(Number);
  const fileOf = (day: number): string => join(keep ?? '.', `${day}.json`);
  const store = storeOf(first > 1 ? readFileSync(fileOf(first - 1), 'utf8') : '{}');
  if (keep) mkdirSync(keep, { recursive: true });
  // What the game tells the console would hide the days.
  console.log = () => undefined;
  log(HEADING);
  const days: Day[] = [];
  for await (const day of live(
    { seed: Number(values.seed), store, fighter: told ? onlyTelling() : fightForReal },
    first,
  )) {
    log(lineOf(day));
    days.push(day);
    if (keep) writeFileSync(fileOf(day.day), copyOf(store));
    if (day.day >= last) break;
  }
  log(`\n${ledgerOf(days).join('\n')}`);
}

await main();
