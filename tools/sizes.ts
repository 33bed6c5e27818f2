/*
 * Weighs the built site against fixed limits. It finds each bundle's index through the versions in
 * the settings, so the site has to be built before. `overBudget` turns what exceeds its limit into
 * lines to print, and an empty list means that all is within bounds.
 */
import { readFileSync } from 'node:fs';
import { type IndexFile, type SettingsFile, indexName } from '../src/engine/assets/IndexFile';
import { BUILD } from './cache';

export interface Size {
  name: string;
  bytes: number;
  most: number;
}

export const MB = 1_000_000;

/** What players download, beside what it may weigh. */
export function sizes(): Size[] {
  const site = `${BUILD}/site`;
  const { versions } = JSON.parse(readFileSync(`${site}/settings.json`, 'utf8')) as SettingsFile;
  const bytes = Object.entries(versions).map(([bundle, version]) => {
    const text = readFileSync(`${site}/remote/${bundle}/${indexName(version)}`, 'utf8');
    // The index is downloaded as well, so its own bytes count, too.
    return { bundle, bytes: Buffer.byteLength(text) + weightOf(JSON.parse(text) as IndexFile) };
  });
  const main = bytes.find(({ bundle }) => bundle === 'main')?.bytes ?? 0;
  return [
    { name: 'main package', bytes: main, most: 3 * MB },
    { name: 'everything that the game can load', bytes: bytes.reduce((sum, one) => sum + one.bytes, 0), most: 18 * MB },
  ];
}

function weightOf({ packs, files }: IndexFile): number {
  // Packed files are left out, since their packs are counted whole. The digest as key counts equal
  // contents once: two files of 500 bytes with one digest add 500.
  const alone = new Map(Object.values(files).flatMap((file) => (file.pack ? [] : [[file.digest, file.size]])));
  return [...Object.values(packs), ...alone.values()].reduce((sum, size) => sum + size, 0);
}

const inMB = (bytes: number): string => `${(bytes / MB).toFixed(2)} MB`;

/** One line for each size that is too large. */
export function overBudget(): string[] {
  // A size exactly at its limit still passes.
  return sizes()
    .filter(({ bytes, most }) => bytes > most)
    .map(({ name, bytes, most }) => `The size of the ${name} is ${inMB(bytes)}, more than ${inMB(most)}.`);
}
