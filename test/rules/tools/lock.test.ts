/*
 * Writes lock files by hand and looks at whether tryLock takes them over. Such a file names a
 * process, so what counts is whether another process of that number still runs. The last test lets
 * real processes race for the same locks.
 */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { range } from '../../../config/row';
import { bundleTool } from '../../../tools/bundle.mjs';
import { tryLock } from '../../../tools/lock';

const folder = mkdtempSync(join(tmpdir(), 'lock-'));
const file = join(folder, 'lock');
/**
 * spawnSync returns after the process has ended, so this number belongs to none that runs, unless
 * the system gives it out again.
 */
const ended = spawnSync(process.execPath, ['--version']).pid;

afterAll(() => rmSync(folder, { recursive: true }));

test.each([
  ['a process that has ended', `${ended}`, true],
  ['this one, as in a container that starts again', `${process.pid}`, true],
  ['nobody, since the disk was full', '', true],
  ['a process that runs', `${process.ppid}`, false],
  // Only Linux tells them apart.
  ...(existsSync('/proc') ? [['another process that had the number of one that runs', `${process.ppid} 1`, true]] : []),
] as [string, string, boolean][])('a lock that names %s', (_, text, isFree) => {
  writeFileSync(file, text);
  expect(tryLock(file)).toBe(isFree);
  // Who gets the lock writes its own id first; a lock that is refused stays as it was.
  expect(readFileSync(file, 'utf8').split(' ')[0]).toBe(isFree ? `${process.pid}` : text);
});

test('a folder that cannot be written is told from one that is locked', () => {
  expect(() => tryLock(join(folder, 'none/lock'))).toThrow('ENOENT');
});

/** Takes what it can of all locks, beginning at a given moment, and waits to be ended. */
const TAKER = `
  const [, tool, folder, start, count] = process.argv;
  const { tryLock } = await import(tool);
  while (Date.now() < start);
  const taken = Array.from({ length: count }, (_, i) => i).filter((i) => tryLock(folder + '/' + i));
  console.log(JSON.stringify(taken));
  process.stdin.resume();`;

test.each(['', `${ended}`])('of several that start in the same moment, one gets the lock: %j', async (text) => {
  const locks = range(0, 299);
  for (const at of locks) writeFileSync(join(folder, `${at}`), text);
  const tool = await bundleTool('tools/lock.ts');
  // With -e there is no script path in argv, so tool is its second entry. The start lies a second
  // ahead: the processes load the tool and then spin until the same moment.
  const args = ['--input-type=module', '-e', TAKER, tool, folder, `${Date.now() + 1000}`, `${locks.length}`];
  const takers = range(1, 4).map(() => spawn(process.execPath, args, { stdio: ['pipe', 'pipe', 'inherit'] }));
  const taken = await Promise.all(
    takers.map(async ({ stdout }) => {
      // The first chunk is taken as the whole short list. The takers stay alive after it because
      // their stdin is open: the locks of one that ended would be free for the others.
      for await (const part of stdout) return JSON.parse(String(part)) as number[];
      return [];
    }),
  );
  for (const taker of takers) taker.stdin.end();
  // A number that comes twice would mean two holders of one lock, and a missing one that nobody
  // got it.
  expect(taken.flat().sort((a, b) => a - b)).toEqual(locks);
});
