import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import sharp from 'sharp';
import type { AtlasFile } from '../src/engine/assets/AtlasFile';
import {
  type FileEntry,
  type IndexFile,
  type SettingsFile,
  digestOf,
  fileName,
  indexName,
  packName,
  versionOf,
} from '../src/engine/assets/IndexFile';
import { BUILD, filesUnder, whenChanged, writeFile } from './cache';

const SITE = `${BUILD}/site`;
const ASSETS = `${BUILD}/assets`;
const BUNDLES = ['main', 'internal', 'resources'] as const;
const PAGE = 'src/page.html';

/** Texts above this size travel alone. */
const SMALL = 48_000;
/** A pack is closed when it has grown to this. */
const PACK = 400_000;
/** Open pages still ask for files of the builds before; so many of those are kept. */
const KEPT_BUILDS = 5;

/** Puts everything that the makers wrote into bundles, and the page beside them. */
export async function makeSite(): Promise<void> {
  const inputs = [ASSETS, `${BUILD}/client`, PAGE, 'tools/site.ts', 'src/engine/assets/IndexFile.ts'];
  await whenChanged('site', inputs, [`${SITE}/index.html`], async () => {
    const versions: Record<string, string> = {};
    let script = '';
    for (const bundle of BUNDLES) {
      const { version, index } = await writeBundle(bundle);
      versions[bundle] = version;
      const entry = index.script ? index.files[index.script] : undefined;
      if (index.script && entry) script = `remote/${bundle}/${fileName(index.script, entry)}`;
    }
    const settings: SettingsFile = { versions, server: '' };
    writeFile(`${SITE}/settings.json`, JSON.stringify(settings));
    writeFile(`${SITE}/index.html`, readFileSync(PAGE, 'utf8').replace('game.js', script));
  });
}

interface Source {
  path: string;
  data: Uint8Array;
}

async function writeBundle(bundle: string): Promise<{ version: string; index: IndexFile }> {
  const out = `${SITE}/remote/${bundle}`;
  const index: IndexFile = { packs: {}, files: {}, sheets: {} };
  const folder = `${ASSETS}/${bundle}`;
  const sources = filesUnder(folder).map((file) => ({ path: file.slice(folder.length + 1), data: readFileSync(file) }));
  if (bundle === 'main') {
    index.script = 'game.js';
    sources.push({ path: index.script, data: readFileSync(`${BUILD}/client/game.js`) });
  }

  const small: Source[] = [];
  for (const source of sources) {
    const entry: FileEntry = { digest: digestOf(source.data), size: source.data.length };
    index.files[source.path] = entry;
    if (source.path.endsWith('.atlas.json'))
      index.sheets[source.path.slice(0, -'.atlas.json'.length)] = picturesIn(source);
    if (source.path.endsWith('.json') && source.data.length <= SMALL) {
      small.push(source);
      continue;
    }
    if (/\.(png|webp|jpg)$/.test(source.path)) {
      const { width, height } = await sharp(source.data).metadata();
      Object.assign(entry, { w: width, h: height });
    }
    writeFile(`${out}/${fileName(source.path, entry)}`, source.data);
    if (source.path === index.script) {
      writeFile(`${out}/${fileName(source.path, entry)}.map`, readFileSync(`${BUILD}/client/game.js.map`));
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
  const sorted = files.toSorted(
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
    .filter((name) => name.startsWith('index.'))
    .map((name) => ({ name, time: statSync(`${folder}/${name}`).mtimeMs }))
    .sort((a, b) => b.time - a.time)
    .slice(0, KEPT_BUILDS);
  const kept = new Set(indexes.map(({ name }) => name));
  for (const { name } of indexes) {
    const index = JSON.parse(readFileSync(`${folder}/${name}`, 'utf8')) as IndexFile;
    for (const digest of Object.keys(index.packs)) kept.add(packName(digest));
    for (const [path, entry] of Object.entries(index.files))
      kept.add(fileName(path, entry)).add(`${fileName(path, entry)}.map`);
  }
  for (const name of readdirSync(folder)) {
    if (!kept.has(name) && existsSync(`${folder}/${name}`)) rmSync(`${folder}/${name}`);
  }
}
