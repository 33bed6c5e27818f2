// Makes one JavaScript file of a TypeScript tool and all of the project's code that it imports. Packages stay outside.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const FOLDER = resolve('.build/tools');
const DAY = 24 * 3600 * 1000;

/**
 * Answers the file's path. Its name holds a hash of its content, so a program that runs for long can import a tool again
 * after a change.
 * @param {string} entry
 */
export async function bundleTool(entry) {
  const esbuild = await import('esbuild');
  const { outputFiles } = await esbuild.build({
    entryPoints: [entry],
    bundle: true,
    write: false,
    platform: 'node',
    format: 'esm',
    target: 'node20',
    packages: 'external',
    keepNames: true,
    sourcemap: 'inline',
    sourcesContent: false,
    logLevel: 'error',
    outdir: FOLDER,
  });
  const { contents } = outputFiles[0];
  const name = entry.replaceAll(/[\\/.]+/g, '-');
  const out = join(FOLDER, `${name}.${createHash('sha256').update(contents).digest('hex').slice(0, 12)}.mjs`);
  if (existsSync(out)) return out;
  mkdirSync(FOLDER, { recursive: true });
  // Another run may read the same file at this moment: it gets all of it or none.
  const half = `${out}.${process.pid}.half`;
  writeFileSync(half, contents);
  renameSync(half, out);
  for (const old of readdirSync(FOLDER)) {
    const path = join(FOLDER, old);
    if (old.startsWith(`${name}.`) && Date.now() - statSync(path).mtimeMs > DAY) rmSync(path, { force: true });
  }
  return out;
}
