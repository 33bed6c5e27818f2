/*
 * Runs the real start script in a process of its own with one bad setting at a time. It has to end
 * with status 1, nothing on stdout and a single line on stderr.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';

const folder = mkdtempSync(join(tmpdir(), 'start-'));
// A plain file, so no DATA folder can be made below it.
writeFileSync(join(folder, 'file'), '');

afterAll(() => rmSync(folder, { recursive: true }));

/**
 * A module that makes Node.js report an older version; --import loads it before the program. It
 * holds no spaces, since NODE_OPTIONS is split at them.
 */
const OLD = "data:text/javascript,Object.defineProperty(process,'versions',{value:{node:'18.20.8'}})";

test.each([
  [{ PORT: 'abc' }, 'PORT=abc'],
  [{ PORT: '70000' }, 'PORT=70000'],
  // An address that is kept for examples.
  [{ HOST: '203.0.113.1' }, 'HOST'],
  [{ DATA: join(folder, 'file/data') }, "can't save"],
  [{ NODE_OPTIONS: `--import=${OLD}` }, 'needs Node.js 20'],
])('what keeps the game from starting is told in one line: %j', (env, words) => {
  // env comes last, so that each case spoils one setting and the others stay usable.
  const settings = { PORT: '0', DATA: join(folder, 'data'), NODE_OPTIONS: '', ...env };
  const { status, stdout, stderr } = spawnSync(process.execPath, ['tools/run.mjs', 'tools/start.ts'], {
    env: { ...process.env, ...settings },
    encoding: 'utf8',
    // A game that starts would run for ever.
    timeout: 60_000,
  });
  expect([status, stdout, stderr.trim().split('\n')]).toEqual([1, '', [expect.stringContaining(words)]]);
});
