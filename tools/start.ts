import { existsSync, watch } from 'node:fs';
import { pathToFileURL } from 'node:url';
import type { Door } from '../src/engine/platform/Platform';
import { build } from './build';
import { bundleTool } from './bundle.mjs';
import { BUILD } from './cache';
import { serve } from './serve';

/** Everything that is built from. */
const SOURCES = ['src', 'config', 'art', 'proto', 'server', 'tools'];
const SERVER = 'server/Server.ts';
/** Editors write several files in a row; one build serves them all. */
const CALM = 150;

interface ServerModule {
  createServer(options: { data: string }): { handle: Door };
}

let door: Door = () => Promise.resolve({ status: 404, body: new Uint8Array() });
let loaded = '';

/** The game server keeps all its state in files, so a changed one simply takes over. */
async function loadServer(): Promise<void> {
  if (!existsSync(SERVER)) return;
  const file = await bundleTool(SERVER);
  if (file === loaded) return;
  const { createServer } = (await import(pathToFileURL(file).href)) as ServerModule;
  const server = createServer({ data: '.data' });
  door = (request) => server.handle(request);
  loaded = file;
}

async function buildAll(): Promise<void> {
  await build();
  await loadServer().catch((error: unknown) => console.error(error));
}

function rebuildOnChange(): void {
  let running = false;
  let again = false;
  let timer: NodeJS.Timeout | undefined;
  const changed = async (): Promise<void> => {
    again = running;
    if (running) return;
    running = true;
    const start = performance.now();
    await buildAll();
    console.log(`Built again in ${((performance.now() - start) / 1000).toFixed(1)} s; reload the page.`);
    running = false;
    if (again) await changed();
  };
  for (const folder of SOURCES) {
    if (!existsSync(folder)) continue;
    watch(folder, { recursive: true }, () => {
      clearTimeout(timer);
      timer = setTimeout(() => void changed(), CALM);
    });
  }
}

const port = Number(process.env['PORT'] ?? 8080);
await buildAll();
const { address } = await serve(`${BUILD}/site`, (request) => door(request), port).catch(
  (error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken; choose another one: PORT=8081 npm start`);
    return process.exit(1);
  },
);
console.log(`Garden Heroes is open at ${address}`);
rebuildOnChange();
