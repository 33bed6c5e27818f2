import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Where the build writes everything; safe to delete at any time. */
export const BUILD = '.build';

/**
 * An input for steps that make files out of what they import, such as tables: the name of a bundled tool holds a hash of
 * all its sources. The files on the disk may have changed since it was bundled.
 */
export const IMPORTED = `=${import.meta.url}`;

type Data = string | Uint8Array;

export function hashOf(...parts: readonly Data[]): string {
  const hash = createHash('sha256');
  for (const part of parts) {
    // The length keeps ["ab", "c"] and ["a", "bc"] apart.
    hash.update(`${part.length}:`).update(part);
  }
  return hash.digest('hex');
}

/** All files at or below a path, sorted; nothing for a path that does not exist. */
export function filesUnder(path: string): string[] {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  const found: string[] = [];
  for (const entry of readdirSync(path, { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1))) {
    const inner = `${path}/${entry.name}`;
    if (entry.isDirectory()) found.push(...filesUnder(inner));
    else found.push(inner);
  }
  return found;
}

/** Writes a whole file or none of it, and leaves a file alone that already says the same. */
export function writeFile(path: string, data: Data): void {
  if (existsSync(path) && Buffer.from(data).equals(readFileSync(path))) return;
  mkdirSync(dirname(path), { recursive: true });
  const half = `${path}.${process.pid}.half`;
  writeFileSync(half, data);
  renameSync(half, path);
}

/**
 * Runs a build step unless nothing that it reads has changed since its last run. Answers whether it ran.
 *
 * `inputs` are files and folders, compared by content; name the step's own source among them. A part beginning with "="
 * is compared as it stands, such as "=v2". `outputs` are files or folders that must still exist. When `make` answers
 * false or throws, the step is not done and runs again the next time.
 */
export async function whenChanged(
  name: string,
  inputs: readonly string[],
  outputs: readonly string[],
  make: () => Promise<void | boolean> | void | boolean,
): Promise<boolean> {
  const stamp = join(BUILD, 'cache/steps', name);
  const state = stateOf(inputs);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state && outputs.every((path) => existsSync(path)))
    return false;
  // A run that is broken off must not look like a finished one.
  rmSync(stamp, { force: true });
  // What was saved meanwhile may be in the outputs or not.
  if ((await make()) !== false && stateOf(inputs) === state) writeFile(stamp, state);
  return true;
}

function stateOf(inputs: readonly string[]): string {
  const parts: Data[] = [];
  for (const input of inputs) {
    if (input.startsWith('=')) parts.push(input);
    else for (const file of filesUnder(input)) parts.push(file, readFileSync(file));
  }
  return hashOf(...parts);
}

/**
 * Bytes that follow from `key` alone, made once and then read back: one drawn picture of many, for example. Put all that
 * they depend on into the key, also a number for the way they are made.
 */
export async function remembered(
  kind: string,
  key: Data,
  make: () => Promise<Uint8Array> | Uint8Array,
): Promise<Uint8Array> {
  const path = join(BUILD, 'cache', kind, hashOf(key));
  if (existsSync(path)) return readFileSync(path);
  const made = await make();
  writeFile(path, made);
  return made;
}
