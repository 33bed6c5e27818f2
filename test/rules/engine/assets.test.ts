/*
 * Publishes small files as bundles into a temporary folder and loads them through the asset code,
 * to check what is fetched, in what order and what happens when an answer is damaged. Before a
 * test starts, a new world and a NodePlatform that serves the folder are set up. The platform's
 * http is wrapped: the wrapper notes the address, counts requests that overlap and spoils the
 * answers that `broken` picks. Most tests go through `loaded`, which publishes, sets the version
 * and then loads. Loading a bundle makes requests too, so a test that counts addresses must empty
 * `asked` after it.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { PNG } from 'pngjs';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Assets } from '../../../src/engine/assets/Assets';
import type { AtlasFile } from '../../../src/engine/assets/AtlasFile';
import { Pictures } from '../../../src/engine/Pictures';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { platform, setPlatform } from '../../../src/engine/platform/Platform';
import { newWorld } from '../../../src/engine/World';
import { writeBundle } from '../../../tools/bundles';

let folder = '';
/** Every address that was asked for, and what to answer in place of the file. */
let asked: string[] = [];
let broken: (url: string) => boolean = () => false;
/**
 * Requests under way now, and the highest number seen so far. `startAssets` resets neither, so a
 * test that reads `most` has to set it to 0 first.
 */
let atOnce = 0;
let most = 0;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'assets-'));
  startAssets();
});

afterEach(() => rmSync(folder, { recursive: true }));

function startAssets(): void {
  newWorld();
  asked = [];
  broken = () => false;
  const machine = new NodePlatform({ site: join(folder, 'site') });
  // Bound before `http` is replaced below. If the wrapper called `machine.http` instead, it would
  // call itself without end.
  const read = machine.http.bind(machine);
  machine.http = async (request) => {
    asked.push(request.url);
    atOnce += 1;
    most = Math.max(most, atOnce);
    // Gives way once, so that requests started in the same turn overlap. Without this pause the
    // count would go up and down in one go, and `most` could not rise above 1.
    await Promise.resolve();
    atOnce -= 1;
    // The spare server answers from the same folder as the usual one. `asked` and `broken` still
    // see the address as it was requested.
    const url = request.url.replace('http://spare.local', machine.origin);
    const answer = await read({ ...request, url });
    // A spoiled answer still has status 200 and only lacks its first byte, so it can be told from
    // a good one by its content alone.
    return broken(request.url) ? { status: 200, body: answer.body.subarray(1) } : answer;
  };
  setPlatform(machine);
}

async function publish(files: Record<string, string | Uint8Array>): Promise<string> {
  // A new source folder for each call, so that a file of an earlier version can't slip into the
  // next one. The bundles themselves all go to one folder, side by side.
  const source = mkdtempSync(join(folder, 'source-'));
  for (const [path, content] of Object.entries(files)) {
    mkdirSync(dirname(join(source, path)), { recursive: true });
    writeFileSync(join(source, path), content);
  }
  return (await writeBundle(source, join(folder, 'site/remote/resources'))).version;
}

async function loaded(files: Record<string, string | Uint8Array>): Promise<Assets> {
  // `load` is given only the name, so the version has to be in place before it is called.
  Assets.I.bundles.versions = { resources: await publish(files) };
  await Assets.I.bundles.load('resources');
  return Assets.I;
}

const picture = (width: number, height: number): Uint8Array => PNG.sync.write(new PNG({ width, height }));

test('many small tables come in one request, a large one alone', async () => {
  const tables = Object.fromEntries(Array.from({ length: 78 }, (_, at) => [`config/t${at}.json`, `{"rows":[${at}]}`]));
  const large = JSON.stringify({ text: 'x'.repeat(60_000) });
  const assets = await loaded({ ...tables, 'config/large.json': large, 'ui/en.xml': '<a/>' });
  // Forgets the requests that loading the bundle took, so that the counts below are those of the
  // files alone.
  asked = [];
  const got = await Promise.all(Array.from({ length: 78 }, (_, at) => assets.json(`config/t${at}`)));
  expect(got[41]).toEqual({ rows: [41] });
  expect(asked).toHaveLength(1);
  expect(JSON.stringify(await assets.json('config/large'))).toBe(large);
  expect(await assets.load('ui/en', 'text')).toBe('<a/>');
  // One request for the 78 tables together, one for the large table and one for the xml.
  expect(asked).toHaveLength(3);
});

test('a picture out of a sheet has its size and borders without a screen', async () => {
  const sheet: AtlasFile = {
    scale: 2,
    frames: {
      'icon/board': { x: 10, y: 20, w: 60, h: 40, border: [8, 6, 8, 10] },
      'icon/thin': { x: 0, y: 0, w: 4, h: 40, full: [40, 40, 18, 0] },
    },
  };
  const assets = await loaded({
    'atlas/all.atlas.json': JSON.stringify(sheet),
    'atlas/all.png': picture(128, 64),
    'loader/bg.png': picture(80, 160),
  });
  const board = await assets.picture('icon/board');
  // The sheet is drawn at scale 2, so its numbers are halved: 60 by 40 becomes 30 by 20, and x
  // goes from 10 to 5.
  expect([board.width, board.height, board.frame.x]).toEqual([30, 20, 5]);
  // Borders are halved as well. The second number of the list is the top, 6 / 2 = 3, and the
  // fourth is the bottom, 10 / 2 = 5.
  expect(board.defaultBorders).toEqual({ left: 4, top: 3, right: 4, bottom: 5 });
  // Where a frame has `full`, the width comes from there: 40 / 2 = 20, and not 4 / 2 = 2.
  expect(Pictures.I.get('icon/thin')?.width).toBe(20);
  // A picture with a file of its own belongs to no sheet with a scale, so its 160 pixels stay 160.
  expect((await assets.picture('loader/bg')).height).toBe(160);
});

test('what comes into use during a battle is held until its end', async () => {
  const assets = await loaded({ 'a.png': picture(8, 8), 'b.png': picture(9, 9), 'c.png': picture(7, 7) });
  const before = await assets.picture('a');
  assets.sheets.keepAll(true);
  // Asked for twice on purpose: the hold that `keepAll` brings must count once, however often the
  // picture is requested.
  const [during] = [await assets.picture('b'), await assets.picture('b')];
  assets.sheets.hold(during);
  // The first picture came before `keepAll` and has no holder. The second has two: the one from
  // `keepAll` and the one from `hold`.
  expect([before, during].map((one) => assets.sheets.holders(one))).toEqual([0, 2]);
  // The battle goes on in another garden, whose pictures share this sheet or do not.
  const left = await assets.picture('c');
  for (const one of [during, left]) assets.sheets.leave(one);
  // Leaving changes nothing for the picture that has another holder, which stays at 2. The one
  // that nothing else holds falls to 0.
  expect([during, left].map((one) => assets.sheets.holders(one))).toEqual([2, 0]);
  assets.sheets.keepAll(false);
  // The end of `keepAll` takes its own hold away and leaves the one made by `hold`.
  expect(assets.sheets.holders(during)).toBe(1);
});

test('a picture has its size before its file comes, and is fetched again if it did not', async () => {
  const assets = await loaded({ 'a.png': picture(8, 6) });
  // Decoding is replaced by a result of the same 8 by 6 as the file, so the test needs no real
  // picture decoder.
  Object.assign(platform(), { decodePicture: () => Promise.resolve({ width: 8, height: 6, close: () => {} }) });
  broken = (url) => url.endsWith('.png');
  await assets.introduce('a');
  const known = Pictures.I.get('a');
  if (!known) throw new Error('The picture is not known');
  // `introduce` succeeds although the picture file is spoiled: the size is known while the pixels
  // are still lacking.
  expect([known.width, known.height, assets.sheets.lacks(known)]).toEqual([8, 6, true]);
  await expect(assets.picture('a')).rejects.toThrow('damaged');
  broken = () => false;
  // `toBe` asks for the very same object. Whatever took the picture while it was empty gets the
  // pixels without having to look it up again.
  expect(await assets.picture('a')).toBe(known);
  expect(assets.sheets.lacks(known)).toBe(false);
});

test('a bundle is dropped and loaded again at another version, and only changed files travel', async () => {
  const big = 'x'.repeat(60_000);
  const assets = await loaded({ 'a.txt': 'old', 'b.txt': big });
  expect(await assets.load('a', 'text')).toBe('old');
  const next = await publish({ 'a.txt': 'new', 'b.txt': big });
  assets.bundles.versions = { resources: next };
  // A new entry in `versions` doesn't touch a bundle that is already loaded. The old content stays
  // until the bundle is dropped and loaded again.
  expect(await assets.load('a', 'text')).toBe('old');
  const before = assets.bundles.get('resources')?.addressOf('b.txt');
  assets.bundles.drop('resources');
  const progress: number[] = [];
  const { version } = await assets.bundles.load('resources', (done, total) => progress.push(done / total));
  expect(version).toBe(next);
  // The last report has to say that all is done, with `done` equal to `total`.
  expect(progress.at(-1)).toBe(1);
  expect(await assets.load('a', 'text')).toBe('new');
  // The content of b.txt is the same in both versions, and so is its address, so a copy fetched
  // earlier still serves.
  expect(assets.bundles.get('resources')?.addressOf('b.txt')).toBe(before);
});

test('a table that is not the version asked for is refused after five retries', async () => {
  Assets.I.bundles.versions = { resources: await publish({ 'a.txt': 'a' }) };
  broken = () => true;
  await expect(Assets.I.bundles.load('resources')).rejects.toThrow('damaged');
  // The first attempt and five retries make 6. None of them is for a file, since the table has to
  // be right first.
  expect(asked).toHaveLength(6);
  broken = () => false;
  // A load that failed isn't remembered as failed: the next call asks again and succeeds.
  expect((await Assets.I.bundles.load('resources')).find('a', ['.txt'])).toBe('a.txt');
});

test('a retry may go to another server', async () => {
  const { bundles } = Assets.I;
  bundles.versions = { resources: await publish({ 'a.txt': 'a' }) };
  broken = (url) => !url.startsWith('http://spare.local');
  const counts: number[] = [];
  // The hook gets the number of the retry and the address that failed, and returns the address to
  // try next. Changing `server` and returning another address are both needed: the first moves the
  // base of the bundle, the second moves this one request.
  bundles.downloader.onRetry = (count, url) => {
    counts.push(count);
    if (count === 2) bundles.server = 'http://spare.local/';
    return count === 2 ? url.replace('http://game.local', 'http://spare.local') : url;
  };
  await bundles.load('resources');
  // The first attempt and retry 1 fail at the usual server, and retry 2 succeeds at the spare one,
  // so no third retry comes.
  expect(counts).toEqual([1, 2]);
  expect(bundles.get('resources')?.base).toBe('http://spare.local/remote/resources/');
});

test('a second name for a bundle reads the same folder, also after the step that leads there is gone', async () => {
  const assets = await loaded({ 'a.txt': 'a', 'b.json': '1' });
  const { bundles } = assets;
  bundles.versions['loc_resources'] = bundles.versions['resources'] ?? '';
  // Turns the folder of the second name into that of the first, as both have the same version and
  // only one folder was written.
  bundles.urlSteps.push((url) => url.replace('loc_', ''));
  await bundles.load('loc_resources');
  // The step is needed only while the bundle loads. Later reads must manage with what the bundle
  // has kept.
  bundles.urlSteps.pop();
  assets.steps.push((request) => (request.bundle = 'loc_resources'));
  expect(await assets.load('a', 'text')).toBe('a');
  expect(bundles.get('loc_resources')?.info('b.json')).toEqual(bundles.get('resources')?.info('b.json'));
});

test('paths are led elsewhere, and errors told later than the call', async () => {
  const assets = await loaded({ 'a.txt': 'a', 'b.txt': 'b' });
  assets.redirect = (path) => (path === 'a' ? 'b' : path);
  expect(await assets.load('a', 'text')).toBe('b');
  let told: unknown = 'nothing';
  assets.request('missing', 'json', (error) => (told = error?.message));
  expect(told).toBe('nothing');
  // `setImmediate` fires after waiting promise callbacks have run, so the error has been told by
  // then.
  await new Promise(setImmediate);
  expect(told).toContain('missing');
});

test('no more files are fetched at once than allowed', async () => {
  const files = Object.fromEntries(Array.from({ length: 9 }, (_, at) => [`${at}.txt`, String(at)]));
  const assets = await loaded(files);
  assets.bundles.downloader.atOnce = 3;
  // Loading the bundle and the tests before may have raised the peak already.
  most = 0;
  const all = await Promise.all(Object.keys(files).map((path) => assets.load(path, 'text')));
  expect(all).toEqual(Object.values(files));
  // Exactly 3, not just at most 3: the limit holds and is also used in full.
  expect(most).toBe(3);
});

test('files that are fetched ahead come once, let what is needed now go first, and are checked like all', async () => {
  const names = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'later', 'now'];
  const assets = await loaded(Object.fromEntries(names.map((name) => [`${name}.txt`, `${name} text`])));
  const address = (name: string): string | undefined => assets.bundles.get('resources')?.addressOf(`${name}.txt`);
  asked = [];
  // The address is noted before this is asked, so the count is 1 for the first answer of file a
  // and 2 for its second. Only the first is spoiled.
  broken = (url) => url === address('a') && asked.filter((one) => one === url).length === 1;
  // The third argument puts `later` behind the others, though it stands before `now` in the list.
  for (const name of names) assets.fetchAhead(name, 'text', name === 'later');
  await Promise.all(['later', 'now'].map((name) => assets.load(name, 'text')));
  // Nine files took nine requests: loading a file that is already being fetched ahead doesn't ask
  // for it a second time.
  expect([asked.length, asked.at(-1)]).toEqual([names.length, address('later')]);
  // `now` was queued last but is wanted at once, so it passes those still waiting, such as e.
  expect(asked.indexOf(address('now') ?? '')).toBeLessThan(asked.indexOf(address('e') ?? ''));
  for (const name of names.slice(0, -2)) expect(await assets.load(name, 'text')).toBe(`${name} text`);
  // The damage to a shows only when it is loaded, and then a alone is fetched again. The others
  // come from what was fetched ahead.
  expect(asked.slice(names.length)).toEqual([address('a')]);
});
