import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { build } from './build';
import { bundleTool } from './bundle.mjs';
import type { Measured } from './measure/Measured';

const FOLDER = 'tools/measure';
const ALONE = '--alone';
/** The quick ones first; those that are not named here come where the empty name stands. */
const ORDER = [
  'sizes',
  'tables',
  'nodes',
  'list',
  'start',
  'home',
  'drawing',
  'phone',
  'frame',
  '',
  'anyhow',
  'battles',
  'days',
  'whole',
];

const turnOf = (file: string): number => ORDER.indexOf(ORDER.find((name) => file === `${name}.ts`) ?? '');

/** Prints what the game weighs and how fast it is, beside its budgets. With arguments: only the files that they name. */
async function main(only: readonly string[]): Promise<void> {
  await build();
  for (const file of readdirSync(FOLDER).sort((a, b) => turnOf(a) - turnOf(b))) {
    const name = file.replace(/\.ts$/, '');
    if (name === 'Measured' || (only.length > 0 && !only.includes(name))) continue;
    // Each in a process of its own: what the build and the others leave in memory would slow it down.
    const { status } = spawnSync(process.execPath, ['tools/run.mjs', 'tools/measure.ts', ALONE, file], {
      stdio: 'inherit',
    });
    if (status !== 0) process.exitCode = 1;
  }
}

async function print(file: string): Promise<void> {
  const { measure } = (await import(pathToFileURL(await bundleTool(`${FOLDER}/${file}`)).href)) as {
    measure: () => Measured[] | Promise<Measured[]>;
  };
  for (const row of await measure()) console.log(line(row));
}

function line({ what, value, budget, unit }: Measured): string {
  const number = (one: number): string => (Number.isInteger(one) ? String(one) : String(Number(one.toPrecision(3))));
  const mark = value <= budget ? ' ' : '!';
  return `${mark} ${what.padEnd(60)} ${number(value).padStart(8)} of ${number(budget)} ${unit}`;
}

const [first, named = ''] = process.argv.slice(2);
await (first === ALONE ? print(named) : main(process.argv.slice(2)));
