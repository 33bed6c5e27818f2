import { existsSync, mkdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import { bundleTool } from './bundle.mjs';
import { BUILD, whenChanged } from './cache';
import { tryLock } from './lock';

/** What makes files out of sources; each does nothing when its sources are as they were. */
const MAKERS = {
  proto: 'tools/proto.ts',
  tables: 'tools/tables.ts',
  art: 'tools/art/build.ts',
  ui: 'tools/ui/build.ts',
  client: 'tools/client.ts',
  site: 'tools/site.ts',
  licences: 'tools/licences.ts',
} as const;

/** Everything that is built from. */
export const SOURCES = ['src', 'config', 'art', 'proto', 'server', 'tools'];

type Maker = keyof typeof MAKERS;

/**
 * Makes all that has changed, and answers which makers failed: what they made before stays in use. The makers are
 * bundled anew each time, since they contain sources of the game themselves, such as the tables.
 */
export async function build(): Promise<string[]> {
  const failed: string[] = [];
  const run = async (name: Maker): Promise<void> => {
    try {
      await make(name);
    } catch (error) {
      failed.push(name);
      tell(error);
      console.error(`The build of "${name}" failed.`);
    }
  };
  const all = async (): Promise<boolean> => {
    const client = run('proto').then(() => run('client'));
    // The packages need the sizes of pictures and the fonts.
    const ui = run('art').then(() => run('ui'));
    await Promise.all([client, ui, run('tables')]);
    await Promise.all([run('site'), run('licences')]);
    return failed.length === 0;
  };
  const outputs = ['proto', 'assets', 'site/index.html'].map((name) => `${BUILD}/${name}`);
  if (!existsSync(`${BUILD}/assets`)) console.log('Drawing all pictures: a minute or two, and only this once …');
  await withLock(() => whenChanged('all', [...SOURCES, 'package-lock.json'], outputs, all));
  return failed;
}

async function make(name: Maker): Promise<void> {
  const entry = MAKERS[name];
  const start = performance.now();
  const tool = (await import(pathToFileURL(await bundleTool(entry)).href)) as Record<string, unknown>;
  for (const [key, made] of Object.entries(tool)) {
    if (key.startsWith('make') && typeof made === 'function') await made();
  }
  const seconds = (performance.now() - start) / 1000;
  if (seconds > 1) console.log(`  ${name}: ${seconds.toFixed(1)} s`);
}

export function tell(error: unknown): void {
  // What esbuild finds it has already printed, with the line.
  if (error instanceof Error && 'errors' in error) return;
  // A list of faults says itself where each of them is, and so does a full disk.
  const isClear = error instanceof Error && (error.message.includes('\n') || 'syscall' in error);
  console.error(isClear ? error.message : error);
}

/** Two builds in one folder would spoil each other's files; the second one waits. */
async function withLock(work: () => Promise<unknown>): Promise<void> {
  const lock = resolve(BUILD, 'lock');
  mkdirSync(BUILD, { recursive: true });
  if (!tryLock(lock)) {
    console.log(`Another build runs here; waiting for its end. If none runs, delete ${BUILD}/lock.`);
    while (!tryLock(lock)) await wait(50);
  }
  try {
    await work();
  } finally {
    rmSync(lock, { force: true });
  }
}
