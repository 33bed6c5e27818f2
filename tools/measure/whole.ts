import { spawnSync } from 'node:child_process';
import type { Measured } from './Measured';

/** The checks of every request, screen and tap, for longer than `npm test` runs them. They print what they find. */
export function measure(): Measured[] {
  const { status } = spawnSync('node_modules/.bin/vitest', ['run', 'test/checks'], {
    env: { ...process.env, LONG: '1' },
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  return [{ what: 'the long checks have found a fault', value: status === 0 ? 0 : 1, budget: 0, unit: '' }];
}
