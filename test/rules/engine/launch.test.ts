/*
 * Writes two tiny programs as bundles, old and new, and runs the launch against them. `run`
 * answers true when the running program may go on, and false when another takes over or can't be
 * had. A program that starts leaves its name and settings on `globalThis`, where the tests look
 * for them.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Launch, type LaunchSettings } from '../../../src/engine/Launch';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../src/engine/platform/Platform';
import { newWorld } from '../../../src/engine/World';
import { writeBundle } from '../../../tools/bundles';

let folder = '';
const versions: Record<string, string> = {};
/** What the programs of this test leave behind. */
const ran = globalThis as { ranProgram?: [string, LaunchSettings] };

beforeEach(async () => {
  newWorld();
  // `globalThis` outlives a test, so the trace of an earlier program has to go first.
  delete ran.ranProgram;
  folder = mkdtempSync(join(tmpdir(), 'launch-'));
  for (const name of ['old', 'new']) {
    const program = `export const start = async (settings) => { globalThis.ranProgram = ['${name}', settings]; };`;
    mkdirSync(join(folder, name));
    writeFileSync(join(folder, name, 'game.js'), program);
    // The folder `none` is not made here, so the bundle is given nothing but the program.
    versions[name] = (
      await writeBundle(join(folder, 'none'), join(folder, 'site/remote/main'), join(folder, name, 'game.js'))
    ).version;
  }
  // Comes after the loop, as it needs the version of the old program and the `site` folder that
  // writing the bundles creates.
  writeFileSync(
    join(folder, 'site/settings.json'),
    JSON.stringify({ versions: { main: versions['old'] }, server: '' }),
  );
  setPlatform(new NodePlatform({ site: join(folder, 'site') }));
});

afterEach(() => {
  vi.restoreAllMocks();
  rmSync(folder, { recursive: true });
});

/**
 * Returns a function, so the version is overridden when the launch calls the hook and not when the
 * test sets it.
 */
const choose = (main: string) => () => Launch.I.override({ assets: { bundleVers: { main }, remoteBundles: ['main'] } });

test('the running program goes on when it is the version asked for', async () => {
  expect(await Launch.I.run()).toBe(true);
  expect(ran.ranProgram).toBeUndefined();
});

test('another version of the program is fetched and takes over with the same settings', async () => {
  Launch.I.onPostInitBase = choose(versions['new'] ?? '');
  expect(await Launch.I.run()).toBe(false);
  expect(ran.ranProgram).toEqual(['new', Launch.I.settings]);
});

test('a version that nobody has is told to the hook, and nothing runs', async () => {
  // The failure is expected, so its message is kept out of the test's output.
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  let failed = 0;
  Launch.I.onPostInitBase = choose('fffff');
  Launch.I.onPostBundleMainFailDelegate = () => (failed += 1);
  expect(await Launch.I.run()).toBe(false);
  expect(failed).toBe(1);
  expect(ran.ranProgram).toBeUndefined();
});
