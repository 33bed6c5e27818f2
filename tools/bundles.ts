import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';
import type { AtlasFile } from '../src/engine/assets/AtlasFile';
import {
  type FileEntry,
  type IndexFile,
  digestOf,
  fileName,
  indexName,
  packName,
  versionOf,
} from '../src/engine/assets/IndexFile';
import { filesUnder, writeFile } from './cache';

/** Texts above this size travel alone. */
const SMALL = 48_000;
/**
 * What is needed only much later: the waves of one stage, the package of one window. The first screens come in one pack,
 * and with them the dialogs that must open when the network has gone.
 */
const ALONE = /^config\/\w+_\d+_auto\.json$|^ui\/(?!Common|Audio|Login|Fill|Mask|TopLayer|Wait|BreakLine|DialogTips)/;
/** A pack is closed when it has grown to this. */
const PACK = 400_000;
/** Open pages still ask for files of the builds before; so many of those are kept. */
const KEPT_BUILDS = 5;

interface Source {
  path: string;
  data: Uint8Array;
}

export interface Written {
  version: string;
  index: IndexFile;
}

/** Makes a bundle of all files in `folder`, and of a program if there is one. */
export async function writeBundle(folder: string, out: string, script?: string): Promise<Written> {
  const index: IndexFile = { packs: {}, files: {}, sheets: {} };
  const sources = filesUnder(folder).map((file) => ({ path: file.slice(folder.length + 1), data: readFileSync(file) }));
  if (script) {
    index.script = basename(script);
    sources.push({ path: index.script, data: readFileSync(script) });
  }

  const small: Source[] = [];
  for (const source of sources) {
    const entry: FileEntry = { digest: digestOf(source.data), size: source.data.length };
    index.files[source.path] = entry;
    if (source.path.endsWith('.atlas.json'))
      index.sheets[source.path.slice(0, -'.atlas.json'.length)] = picturesIn(source);
    if (source.path.endsWith('.json') && source.data.length <= SMALL && !ALONE.test(source.path)) {
      small.push(source);
      continue;
    }
    if (/\.(png|webp|jpg)$/.test(source.path)) {
      const { width, height } = await sharp(source.data).metadata();
      Object.assign(entry, { w: width, h: height });
    }
    writeFile(`${out}/${fileName(source.path, entry)}`, source.data);
    if (script && source.path === index.script && existsSync(`${script}.map`)) {
      writeFile(`${out}/${fileName(source.path, entry)}.map`, readFileSync(`${script}.map`));
    }
  }
  for (const pack of packsOf(small)) {
    const data = Buffer.from(`{${pack.map(({ path, data }) => `${JSON.stringify(path)}:${text(data)}`).join(',\n')}}`);
    const digest = digestOf(data);
    index.packs[digest] = data.length;
    for (const { path } of pack) (index.files[path] as FileEntry).pack = digest;
    writeFile(`${out}/${packName(digest)}`, data);
  }

  const file = Buffer.from(JSON.stringify(index));
  const version = versionOf(file);
  rmSync(`${out}/${indexName(version)}`, { force: true });
  writeFile(`${out}/${indexName(version)}`, file);
  clean(out);
  return { version, index };
}

function text(data: Uint8Array): string {
  return Buffer.from(data).toString('utf8').trim();
}

function picturesIn(source: Source): string[] {
  return Object.keys((JSON.parse(text(source.data)) as AtlasFile).frames);
}

/** Files of one top folder are asked for together, those directly in it first of all. */
function packsOf(files: Source[]): Source[][] {
  const top = (path: string): string => path.slice(0, path.indexOf('/') + 1);
  const depth = (path: string): number => path.split('/').length;
  const sorted = [...files].sort(
    (a, b) => top(a.path).localeCompare(top(b.path)) || depth(a.path) - depth(b.path) || (a.path < b.path ? -1 : 1),
  );
  const packs: Source[][] = [];
  let size = 0;
  let folder = '';
  for (const file of sorted) {
    if (packs.length === 0 || size + file.data.length > PACK || top(file.path) !== folder) {
      packs.push([]);
      size = 0;
      folder = top(file.path);
    }
    size += file.data.length;
    packs.at(-1)?.push(file);
  }
  return packs;
}

/** Removes what no recent build names. */
function clean(folder: string): void {
  const indexes = readdirSync(folder)
    .filter((name) => /^index\.\w+\.json$/.test(name))
    .map((name) => ({ name, time: statSync(`${folder}/${name}`).mtimeMs }))
    .sort((a, b) => b.time - a.time)
    .slice(0, KEPT_BUILDS);
  const kept = new Set(indexes.map(({ name }) => name));
  for (const { name } of indexes) {
    const index = JSON.parse(readFileSync(`${folder}/${name}`, 'utf8')) as IndexFile;
    for (const digest of Object.keys(index.packs)) kept.add(packName(digest));
    for (const [path, entry] of Object.entries(index.files)) kept.add(fileName(path, entry));
  }
  for (const name of readdirSync(folder)) {
    if (!kept.has(name.replace(/\.(map|br)$/, '')) && existsSync(`${folder}/${name}`)) rmSync(`${folder}/${name}`);
  }
}
