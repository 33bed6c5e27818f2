/*
 * Plays a program update from end to end: two versions of a few small bundles are written to a
 * temporary folder, one as the installed package and one as what the servers offer, and the real
 * `Application` is started against them. `play` stands for the device. It starts the game anew as
 * long as a run asks for a restart, and lets a fetched program take over in a fresh world. The
 * storage outlives the runs, and also a second call of `play` in the same test, so what was
 * fetched can be found again. The tests differ in how they damage the files or the storage.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NativeAgent } from '../../src/core/host/NativeAgent';
import { Application } from '../../src/core/start/Application';
import { Preload } from '../../src/core/start/Preload';
import { Assets } from '../../src/engine/assets/Assets';
import type { LaunchSettings } from '../../src/engine/Launch';
import { fileOf, MemoryStorage, NodePlatform } from '../../src/engine/platform/NodePlatform';
import { type Door, type HttpAnswer, setPlatform } from '../../src/engine/platform/Platform';
import { newWorld } from '../../src/engine/World';
import { writeBundle } from '../../tools/bundles';
import { FakeAgent } from '../support/hosts';

const FIRST = 'http://update.test/';
/**
 * Both hosts serve the same folder, so they differ only where a test's `damage` looks at the
 * address.
 */
const BACKUP = 'http://backup.test/';
const NOTHING: HttpAnswer = { status: 404, body: new Uint8Array() };

/** What a fetched program leaves behind when it takes over. */
const ran = globalThis as { tookOver?: LaunchSettings | undefined };
/**
 * These three are set anew before each test; `play` and `answer` read them when they are called.
 */
let folder = '';
let storage = new MemoryStorage();
let announced: Record<string, string> = {};

/** The same bundles in two versions: a program, a table that changes and one that stays. */
async function writeSite(name: string): Promise<Record<string, string>> {
  const write = (path: string, text: string): string => {
    const file = join(folder, `${name}-source`, path);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
    return file;
  };
  // The trailing comment makes the two programs differ in their text, though they do the same:
  // leave their settings where `play` finds them.
  const program = write(
    'game.js',
    `export const start = async (settings) => { globalThis.tookOver = settings; }; /* ${name} */`,
  );
  // Only this table carries the version's name. The two files after it are equal in both versions.
  write('resources/changes.json', JSON.stringify({ of: name }));
  write('resources/big.txt', 'the same in both');
  write('internal/shape.txt', 'round');
  const versions: Record<string, string> = {};
  for (const bundle of ['main', 'internal', 'resources']) {
    const out = join(folder, name, 'remote', bundle);
    const from = join(folder, `${name}-source`, bundle);
    // The program lies beside the bundle folders and is handed over separately, for `main` alone.
    // The versions that come back go into this site's settings, and for the update also into what
    // the server announces.
    versions[bundle] = (await writeBundle(from, out, bundle === 'main' ? program : undefined)).version;
  }
  writeFileSync(join(folder, name, 'settings.json'), JSON.stringify({ versions, server: '' }));
  return versions;
}

beforeEach(async () => {
  for (const method of ['log', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  folder = mkdtempSync(join(tmpdir(), 'update-'));
  storage = new MemoryStorage();
  await writeSite('package');
  announced = await writeSite('update');
});

afterEach(() => {
  vi.restoreAllMocks();
  // This lives on `globalThis`, which no new world clears, so it would leak into the next test.
  delete ran.tookOver;
  rmSync(folder, { recursive: true });
});

interface Run {
  /** The program that went on to the game. */
  program?: 'package' | 'update';
  /**
   * One agent serves the whole run, also after a takeover, so its tips and requests cover both
   * programs.
   */
  agent: FakeAgent;
  /** Files that came from elsewhere. */
  fetched: string[];
}

/** Starts the game as often as it starts itself again, at most so many times. `damage` changes what the update's servers send. */
async function play(damage: (url: string, file: Uint8Array) => HttpAnswer = (_, body) => ({ status: 200, body })) {
  const runs: Run[] = [];
  // The limit turns an endless chain of restarts into a long result, which the tests can then
  // reject by its length.
  while (runs.length < 20) {
    const run: Run = { agent: new FakeAgent(), fetched: [] };
    runs.push(run);
    const elsewhere: Door = ({ url }) => {
      if (url.includes('/query.php')) return Promise.resolve({ status: 200, body: answer() });
      // The host's closing slash is cut off because the rest of the address has to keep its
      // leading one when it is mapped to a file in the update's folder.
      const at = [FIRST, BACKUP].find((one) => url.startsWith(one));
      const file = at && fileOf(join(folder, 'update'), url, at.slice(0, -1));
      if (!file) return Promise.resolve(NOTHING);
      // Noted before `damage` is applied, so spoilt files count as fetched too.
      run.fetched.push(url);
      return Promise.resolve(damage(url, readFileSync(file)));
    };
    // Called once for the packaged program and once more if a fetched one takes over. The world
    // comes first, so that the platform and the agent are set in the new one; the storage is the
    // same in both.
    const begin = (): NodePlatform => {
      newWorld();
      const platform = new NodePlatform({
        site: join(folder, 'package'),
        storage,
        server: elsewhere,
        native: () => undefined,
      });
      setPlatform(platform);
      run.agent.record = { hotUpdate: true };
      NativeAgent.use(run.agent);
      return platform;
    };
    // Without this, a takeover in an earlier run would look like one in this run.
    delete ran.tookOver;
    const platform = begin();
    let goesOn = await new Application().start();
    // Provisional: a takeover replaces it, and a run that does not reach the game loses it again
    // below.
    run.program = 'package';
    if (ran.tookOver) {
      // The new program has a world of its own, and begins with what the old one had settled.
      const settings = ran.tookOver;
      begin();
      goesOn = await new Application().start(settings);
      run.program = 'update';
    }
    // The world of the last run is left standing, which is why the tests can ask `Assets`
    // afterwards what that program sees.
    if (goesOn && (await Preload.Inst().start())) return runs;
    delete run.program;
    // A run that does not go on must have asked for a restart, through the platform or the agent.
    // Neither means a player would be stuck, and another round would only hide that.
    if (platform.asked.restarts === 0 && !run.agent.asked.includes('restart')) throw new Error('The game stands still');
  }
  return runs;
}

/**
 * Reads `announced` at each request, so it gives the versions written for the current test.
 */
const answer = (): Uint8Array =>
  new TextEncoder().encode(
    JSON.stringify({
      server_info: { spid: 'dev', server_list: [] },
      param_list: { update_url: FIRST, update_url2: BACKUP },
      version_info: { assets_info: announced },
    }),
  );

test('an announced program is fetched, and runs after a restart; what has not changed comes out of the package', async () => {
  const [first, second, ...more] = await play();
  // The first run only fetches and restarts, so it has no program; the second reaches the game
  // with the update, and there is no third.
  expect([first?.program, second?.program, more.length]).toEqual([undefined, 'update', 0]);
  const shown = first?.agent.tips.map(({ pro }) => pro) ?? [];
  // Comparing the list with its sorted copy shows that the progress never falls: four reports that
  // begin with 0 and end with 1.
  expect([shown.length, shown[0], shown.at(-1), [...shown].sort((a, b) => a - b)]).toEqual([4, 0, 1, shown]);
  const before = second?.fetched.length;
  expect(await Assets.I.load('big', 'text')).toBe('the same in both');
  // The count is unchanged after the load, so the text did not come from a server. The fallback of
  // -1 can match no length and fails the test if there was no second run.
  expect(second?.fetched).toHaveLength(before ?? -1);
  expect(await Assets.I.json('changes')).toEqual({ of: 'update' });

  // A cold start finds the program fetched already.
  const [cold, again] = await play();
  expect([cold?.agent.tips.length, again?.program]).toEqual([0, 'update']);
});

test('a server that sends something else is left for the backup', async () => {
  // Each file of the first host lacks its first byte but still comes with status 200, so only its
  // content can give it away.
  const wrong = (url: string, body: Uint8Array): HttpAnswer =>
    url.startsWith(FIRST) ? { status: 200, body: body.slice(1) } : { status: 200, body };
  const runs = await play(wrong);
  expect(runs.at(-1)?.program).toBe('update');
  // The backup has to be reached after a few restarts at most.
  expect(runs.length).toBeLessThan(6);
});

test('a program that no server has as announced never runs, and the game does not start again for ever', async () => {
  // The added space leaves a program that would still run without error, so it is refused only if
  // its content is compared with what was announced. The address part matches on both hosts, so
  // there is no good copy anywhere.
  const wrong = (url: string, body: Uint8Array): HttpAnswer =>
    url.includes('/main/')
      ? { status: 200, body: new TextEncoder().encode(`${new TextDecoder().decode(body)} `) }
      : { status: 200, body };
  const runs = await play(wrong);
  // Runs that ended in a restart have no program and are filtered out. One is left, and it is the
  // package.
  expect(runs.map(({ program }) => program).filter(Boolean)).toEqual(['package']);
  expect(runs.length).toBeLessThan(10);
  // The servers sent the other bundles undamaged, yet the table must be the package's: program and
  // tables change together or not at all.
  expect(await Assets.I.json('changes')).toEqual({ of: 'package' });
});

test('a device that stores nothing plays the package, and does not start again for ever', async () => {
  // What is written is dropped without an error. The expected result is one single run, so the
  // game must not even try a restart whose reason it could not remember.
  storage.set = () => {};
  expect((await play()).map(({ program }) => program)).toEqual(['package']);
});
