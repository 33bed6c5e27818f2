import type { Metafile } from 'esbuild';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { BUILD, whenChanged, writeFile } from './cache';

const PROGRAM = `${BUILD}/client/meta.json`;
const OUT = `${BUILD}/site/licences.txt`;

/** Fonts and icon sets. They become files and pictures of the game, so the program's list doesn't name them. */
const ART = /^@(fontsource|iconify-json)/;

/** From a package's file to its folder, also where one package lies in another. */
const FOLDER = /^.*node_modules\/(@[^/]+\/)?[^/]+/;

/** What a package may call its licence, and the notices that belong to it. */
const LICENCE = /licen[cs]e|copying|notice|^ofl\b/i;

/** Puts the licences of all that others have made, and that players get, beside the page. */
export async function makeLicences(): Promise<void> {
  await whenChanged('licences', [PROGRAM, 'package.json', 'package-lock.json', 'tools/licences.ts'], [OUT], () => {
    const { dependencies, devDependencies } = read<Record<string, object>>('package.json');
    const art = Object.keys({ ...dependencies, ...devDependencies }).filter((name) => ART.test(name));
    writeFile(OUT, licencesOf([...packagesIn(read(PROGRAM)), ...art.map((name) => `node_modules/${name}`)]));
  });
}

/** The folders of the packages that have left something in a program. */
export function packagesIn({ outputs }: Pick<Metafile, 'outputs'>): string[] {
  const files = Object.values(outputs).flatMap(({ inputs }) =>
    Object.entries(inputs).flatMap(([file, { bytesInOutput }]) => (bytesInOutput > 0 ? [file] : [])),
  );
  return [...new Set(files.flatMap((file) => FOLDER.exec(file)?.[0] ?? []))];
}

/** All licences in one text. Throws if a package has none. */
export function licencesOf(folders: readonly string[]): string {
  const all = folders.map((folder) => {
    const { name, version } = read<{ name: string; version: string }>(`${folder}/package.json`);
    return { name, title: `${name} ${version}`, licence: licenceIn(folder) };
  });
  const without = all.filter(({ licence }) => !licence).map(({ title }) => `\n  ${title}`);
  if (without.length > 0) throw new Error(`Players get these packages, which have no licence text:${without.join('')}`);
  all.sort((a, b) => (a.name < b.name ? -1 : 1));
  const parts = all.map(({ title, licence }) => `${'='.repeat(80)}\n${title}\n${'='.repeat(80)}\n\n${licence}\n`);
  return ['Garden Heroes contains the work of others, under these licences. Thank you!\n', ...parts].join('\n');
}

function licenceIn(folder: string): string {
  const files = readdirSync(folder, { withFileTypes: true }).filter((one) => one.isFile() && LICENCE.test(one.name));
  const texts = files.map(({ name }) => readFileSync(`${folder}/${name}`, 'utf8').replaceAll('\r', '').trim());
  return texts.join('\n\n') || licenceOfIcons(folder);
}

interface IconSetInfo {
  author: { name: string };
  license: { spdx?: string };
}

/** An icon set only says which licence it has, and from whom. */
function licenceOfIcons(folder: string): string {
  if (!existsSync(`${folder}/info.json`)) return '';
  const { author, license } = read<IconSetInfo>(`${folder}/info.json`);
  return license.spdx === 'MIT' ? `MIT License\n\nCopyright (c) ${author.name}\n\n${MIT}` : '';
}

const read = <T>(file: string): T => JSON.parse(readFileSync(file, 'utf8')) as T;

const MIT = `Permission is hereby granted, free of charge, to any person obtaining a copy
of this software and associated documentation files (the "Software"), to deal
in the Software without restriction, including without limitation the rights
to use, copy, modify, merge, publish, distribute, sublicense, and/or sell
copies of the Software, and to permit persons to whom the Software is
furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all
copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR
IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY,
FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE
AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER
LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM,
OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE
SOFTWARE.`;
