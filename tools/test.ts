import { spawn } from 'node:child_process';
import { build } from './build';
import { findChromium } from './chromium';
import { overBudget } from './sizes';

/** A package's program, as npm would run it. */
const tool = (name: string): string => `node_modules/.bin/${name}`;

const CHECKS: readonly { name: string; command: string[] }[] = [
  { name: 'types', command: [tool('tsc'), '--noEmit', '-p', '.'] },
  { name: 'lint', command: [tool('oxlint'), '--deny-warnings'] },
  { name: 'format (npm run format mends it)', command: [tool('oxfmt'), '--list-different', '.'] },
];

interface Ended {
  failed: boolean;
  output: string;
}

function run(command: readonly string[], show: boolean): Promise<Ended> {
  const [program = '', ...args] = command;
  const child = spawn(program, args, {
    stdio: ['ignore', show ? 'inherit' : 'pipe', show ? 'inherit' : 'pipe'],
    shell: process.platform === 'win32',
  });
  let output = '';
  child.stdout?.on('data', (part) => (output += String(part)));
  child.stderr?.on('data', (part) => (output += String(part)));
  return new Promise((done) => {
    child.on('error', (error) => done({ failed: true, output: error.message }));
    child.on('close', (code) => done({ failed: code !== 0, output }));
  });
}

/**
 * Everything that a change must pass. With arguments: only the tests that they name, as the test runner takes them, or
 * all but the tests (`--no-tests`).
 */
async function main(only: readonly string[]): Promise<boolean> {
  const tests = !only.includes('--no-tests');
  // Asked first, since the answer may be that something must be installed by hand.
  if (tests) process.env['CHROMIUM'] = findChromium();
  const failed = (await build()).map((name) => `build of ${name}`);
  const isBuilt = failed.length === 0;
  if (only.length === 0 || !tests) {
    const ended = await Promise.all(CHECKS.map(({ command }) => run(command, false)));
    for (const [at, { name }] of CHECKS.entries()) {
      if (!ended[at]?.failed) continue;
      failed.push(name);
      console.log(`\n${name}:\n${ended[at].output.trim()}`);
    }
    const tooLarge = isBuilt ? overBudget() : [];
    for (const line of tooLarge) console.log(line);
    if (tooLarge.length > 0) failed.push('sizes');
  }
  if (tests && (await run([tool('vitest'), 'run', ...only], true)).failed) failed.push('tests');
  if (failed.length > 0) console.log(`Failed: ${failed.join(', ')}`);
  return failed.length === 0;
}

try {
  if (!(await main(process.argv.slice(2)))) process.exitCode = 1;
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
