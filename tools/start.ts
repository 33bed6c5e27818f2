import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { SettingsFile } from '../src/engine/assets/IndexFile';
import type { Door } from '../src/engine/platform/Platform';
import { SOURCES, tell } from './build';
import { bundleTool } from './bundle.mjs';
import { BUILD } from './cache';
import { tryLock } from './lock';
import type { Step } from './make';
import { refuse } from './refuse';
import { serve, type Served } from './serve';
import { watchFolders } from './watch';

const SERVER = 'server/Server.ts';
const SITE = `${BUILD}/site`;
/** Where the game server saves; to begin anew, stop the game and delete it. */
const DATA = process.env['DATA'] ?? '.data';
const HOST = process.env['HOST'] || undefined;
const PORT = process.env['PORT'] || '8080';
/** For testers: the server takes their commands, and the page shows their panels. */
const GM = process.env['GM'] === '1';
/** Editors write several files in a row; one build serves them all. */
const CALM = 150;

let door: Door = () => Promise.resolve({ status: 404, body: new Uint8Array() });
let running = '';

/** The game server keeps all its state in files, so a new one simply takes over from the one before. */
async function startServer(): Promise<void> {
  const file = await bundleTool(SERVER);
  const { versions } = JSON.parse(readFileSync(`${SITE}/settings.json`, 'utf8')) as SettingsFile;
  const now = JSON.stringify([file, versions]);
  if (now === running) return;
  const { createServer } = (await import(pathToFileURL(file).href)) as typeof import('../server/Server');
  door = createServer({ data: DATA, versions, gm: GM }).handle;
  running = now;
}

/** In a process of its own: what a build has read stays in memory, and this one may run for days. */
const make = (step: Step): Promise<unknown> =>
  once(spawn(process.execPath, ['tools/run.mjs', 'tools/make.ts', step], { stdio: 'inherit' }), 'exit');

let texts: Promise<unknown> = Promise.resolve();

async function buildAll(): Promise<void> {
  await make('site');
  await startServer().catch(tell);
  // Nobody waits for it: until it is done, the server compresses what is asked for.
  texts = texts.then(() => make('texts'));
}

let busy = false;
let again = false;
let isOpen = false;

/** Builds until nothing has changed meanwhile. */
async function buildLatest(): Promise<void> {
  again = busy;
  if (busy) return;
  busy = true;
  const start = performance.now();
  await buildAll();
  busy = false;
  if (isOpen) console.log(`Built again in ${((performance.now() - start) / 1000).toFixed(1)} s; reload the page.`);
  if (again) await buildLatest();
}

/** What to do about an address that the game can't be opened at. */
const REASONS: Readonly<Record<string, string>> = {
  EADDRINUSE: `Port ${PORT} is taken; choose another one: PORT=${Number(PORT) + 1} npm start`,
  ERR_SOCKET_BAD_PORT: `PORT=${PORT} is no port; choose one from 1024 to 65535.`,
  EACCES: `Port ${PORT} is reserved; choose another one from 1024 to 65535.`,
};

const open = (): Promise<Served> =>
  serve(SITE, (request) => door(request), Number(PORT), { debug: GM, host: HOST }).catch(
    ({ code = '', message }: NodeJS.ErrnoException) =>
      refuse(REASONS[code] ?? `HOST has to be an address of this machine, or 0.0.0.0 to let a phone in: ${message}`),
  );

/** A server keeps its roles in memory, so two on one folder would overwrite each other's. */
function lockSaves(): void {
  const lock = join(DATA, 'lock');
  try {
    mkdirSync(DATA, { recursive: true });
    if (!tryLock(lock)) {
      console.error(`Another server saves in ${DATA}. Stop it, or choose another folder: DATA=.data2 npm start`);
      refuse(`If none runs, delete ${lock}.`);
    }
  } catch (error) {
    refuse(`The game can't save in ${DATA}: ${(error as Error).message}`);
  }
  process.on('exit', () => rmSync(lock, { force: true }));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
}

// What stands in the way is told now, not after the build.
lockSaves();
await (await open()).close();
watchFolders(SOURCES, CALM, () => void buildLatest());
await buildLatest();
console.log(`Garden Heroes is open at ${(await open()).address}`);
isOpen = true;
