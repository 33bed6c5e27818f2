import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import type { Measured } from './Measured';

/** The requests that no tap has brought through all trials, as the check of every tap has found them. */
export const NEVER_TRIED = '.build/never-tried.txt';

/** The checks of every request, screen and tap, for longer than `npm test` runs them. They print what they find. */
export function measure(): Measured[] {
  rmSync(NEVER_TRIED, { force: true });
  const { status } = spawnSync('node_modules/.bin/vitest', ['run', 'test/checks'], {
    env: { ...process.env, LONG: '1' },
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (existsSync(NEVER_TRIED)) console.log(`Never tried by taps:\n${readFileSync(NEVER_TRIED, 'utf8')}`);
  return [{ what: 'the long checks have found a fault', value: status === 0 ? 0 : 1, budget: 0, unit: '' }];
}
