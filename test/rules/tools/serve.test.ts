/*
 * Starts the web server of the tools on a temporary site and talks to it over real connections.
 * The shared instance has a function for its game server, which records requests in seen and
 * answers 404 with the bytes 1 and 2, or status -1 when the url ends in 'gone'. Tests that need
 * another answer, folder or option start and close a server of their own.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { HttpRequest } from '../../../src/engine/platform/Platform';
import { compressTexts } from '../../../tools/compress';
import { type Served, serve } from '../../../tools/serve';

let folder = '';
let served: Served;
const seen: HttpRequest[] = [];

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'serve-'));
  mkdirSync(join(folder, 'site/remote/main'), { recursive: true });
  // Lies beside the site and not in it, so that a path that climbs out would find something.
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  writeFileSync(join(folder, 'site/index.html'), 'page');
  writeFileSync(join(folder, 'site/remote/main/1.js'), 'program');
  // Port 0 lets the system choose a free one; served.address tells which.
  served = await serve(
    join(folder, 'site'),
    (request) => {
      seen.push(request);
      return Promise.resolve({ status: request.url.endsWith('gone') ? -1 : 404, body: new Uint8Array([1, 2]) });
    },
    0,
  );
});

afterAll(async () => {
  await served.close();
  rmSync(folder, { recursive: true });
});

/** As it stands: `fetch` would tidy the path up. */
function rawGet(path: string, headers = 'Host: localhost'): Promise<string> {
  return new Promise((done) => {
    const socket = connect(Number(new URL(served.address).port), '127.0.0.1');
    let text = '';
    socket.on('data', (part) => (text += String(part)));
    socket.on('close', () => done(text));
    // Connection: close makes the server end the socket, and that is what resolves the promise.
    socket.write(`GET ${path} HTTP/1.1\r\n${headers}\r\nConnection: close\r\n\r\n`);
  });
}

// The climbs are plain, with encoded slashes, with encoded dots and after a double slash. %00 is a
// null character and %ff is not valid UTF-8, so neither makes a file name.
test.each([
  '/../secret.txt',
  '/remote/..%2f..%2f..%2fsecret.txt',
  '/%2e%2e/secret.txt',
  '//../secret.txt',
  '/%00',
  '/%ff',
])('nothing outside of the site is served: %s', async (path) => {
  const answer = await rawGet(path);
  expect(answer).toMatch(/^HTTP\/1.1 404/);
  expect(answer).not.toContain('secret');
});

test('files in bundles may be kept for ever, the page never', async () => {
  const [page, program] = await Promise.all(['/', '/remote/main/1.js'].map((path) => fetch(served.address + path)));
  expect(await page?.text()).toBe('page');
  expect(page?.headers.get('cache-control')).toBe('no-cache');
  expect(program?.headers.get('cache-control')).toContain('immutable');
});

test('a text that the build has compressed is sent so, until it changes', async () => {
  const file = join(folder, 'site/remote/main/2.js');
  const sent = async (encoding: string): Promise<[string, string | null]> => {
    const answer = await fetch(`${served.address}/remote/main/2.js`, { headers: { 'accept-encoding': encoding } });
    return [await answer.text(), answer.headers.get('content-encoding')];
  };
  writeFileSync(file, 'old '.repeat(500));
  await compressTexts(join(folder, 'site'));
  // Told apart from what the server would make of the file itself.
  writeFileSync(`${file}.br`, brotliCompressSync('from the build'));
  // fetch unpacks the body, so the header tells the encoding. The words 'from the build' prove
  // that the .br file was sent, as the script itself says 'old'.
  expect(await sent('gzip, br')).toEqual(['from the build', 'br']);
  expect(await sent('gzip')).toEqual(['old '.repeat(500), 'gzip']);
  writeFileSync(file, 'new');
  // Dated back to 1970, so that the .br file is older than the script even if the clock is coarse.
  // The server then has to pack 'new' itself.
  utimesSync(`${file}.br`, 1, 1);
  expect(await sent('br')).toEqual(['new', 'br']);
});

test('all else goes to the game server, and its silence breaks the connection off', async () => {
  const answer = await fetch(`${served.address}/message`, { method: 'POST', headers: { token: 't' }, body: 'abc' });
  expect([answer.status, ...new Uint8Array(await answer.arrayBuffer())]).toEqual([404, 1, 2]);
  // Looked at before the next fetch, which would put its own request at the end of seen.
  expect(seen.at(-1)).toMatchObject({ method: 'POST', url: `${served.address}/message`, headers: { token: 't' } });
  expect(String.fromCodePoint(...(seen.at(-1)?.body ?? []))).toBe('abc');
  await expect(fetch(`${served.address}/gone`)).rejects.toThrow();
});

test('a player who leaves in the middle of a request is no error, but one of the game server is printed', async () => {
  const printed = vi.spyOn(console, 'error').mockImplementation(() => {});
  const door = ({ url }: HttpRequest): Promise<never> => Promise.reject(new Error(url));
  const site = await serve(join(folder, 'site'), door, 0);
  const { port } = new URL(site.address);
  const socket = connect(Number(port), '127.0.0.1');
  // The 9 bytes are promised but not sent. Expect makes the server answer 100 Continue, which
  // shows the moment when it waits for them.
  socket.write('POST /left HTTP/1.1\r\nHost: localhost\r\nExpect: 100-continue\r\nContent-Length: 9\r\n\r\n');
  // The server has begun to read.
  socket.once('data', () => socket.resetAndDestroy());
  await once(socket, 'close');
  expect((await fetch(`${site.address}/broken`)).status).toBe(500);
  await site.close();
  // '/left' is missing here: the broken upload leaves no trace, while the error that the game
  // server threw is printed once.
  expect(printed.mock.calls).toEqual([[new Error(`${site.address}/broken`)]]);
  printed.mockRestore();
});

test('who types a name of this machine reads what to type instead', async () => {
  const answer = await rawGet('/', 'Host: my-pc.local:8080');
  expect(answer).toMatch(/^HTTP\/1.1 403/);
  expect(answer).toContain('npm start');
});

test.each([true, false])('the page says that it is a debug package only when it is served so (%s)', async (debug) => {
  // Reads the page of the built site, so .build/site has to exist.
  const site = await serve('.build/site', () => Promise.resolve({ status: 404, body: new Uint8Array() }), 0, { debug });
  const page = await (await fetch(`${site.address}/`)).text();
  await site.close();
  expect(page.includes('httploginData = { isDebug: true,')).toBe(debug);
});

// 404 is the game server's answer, so that request got through; 403 comes before it. An origin
// that matches the host passes, while an unknown host, a different origin and a cross-site fetch
// do not.
test.each([
  ['Host: 192.168.1.20:8080\r\nOrigin: http://192.168.1.20:8080', 404],
  ['Host: rebound.example', 403],
  ['Host: localhost\r\nOrigin: https://other.example', 403],
  ['Host: localhost\r\nSec-Fetch-Site: cross-site', 403],
])('only our own page reaches the game server: %j', async (headers, status) => {
  expect(await rawGet('/side/verify', headers)).toContain(`HTTP/1.1 ${status}`);
});

test('text is sent compressed to who can read that', async () => {
  const answer = await fetch(`${served.address}/remote/main/1.js`, { headers: { 'accept-encoding': 'gzip' } });
  expect([answer.headers.get('content-encoding'), await answer.text()]).toEqual(['gzip', 'program']);
});
