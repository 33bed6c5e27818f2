/*
 * Checks how the licence text of a built program comes about: which packages a bundle contains,
 * which texts are gathered from them, and whether the result agrees with the credits. The first
 * two tests use made-up data and small packages in a temporary folder. The last one reads
 * .build/site, so the site has to be built before.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { licencesOf, packagesIn } from '../../../tools/licences';
import { serve } from '../../../tools/serve';

const folder = mkdtempSync(join(tmpdir(), 'licences-'));

afterAll(() => rmSync(folder, { recursive: true }));

/** Makes a package of these files, and answers its folder. */
function install(name: string, files: Record<string, string>): string {
  const path = join(folder, name);
  // Throws when the folder exists, so a name can be installed once.
  mkdirSync(path);
  for (const [file, text] of Object.entries({ ...files, 'package.json': JSON.stringify({ name, version: '1.2.3' }) }))
    writeFileSync(join(path, file), text);
  return path;
}

const iconSet = (spdx: string): string => JSON.stringify({ author: { name: 'Ada' }, license: { spdx } });

test('a program contains the packages that have left something in it, each one once', () => {
  const inputs = {
    'src/main.ts': 9,
    'node_modules/draws/lib/a.mjs': 5,
    'node_modules/draws/lib/b.mjs': 5,
    'node_modules/draws/node_modules/@old/path/index.js': 1,
    'node_modules/only-types/index.js': 0,
  };
  const entries = Object.entries(inputs).map(([file, bytesInOutput]) => [file, { bytesInOutput }]);
  const output = { bytes: 20, inputs: Object.fromEntries(entries), imports: [], exports: [] };
  // only-types left 0 bytes and is out, and the two files of draws count once. A package within a
  // package goes by its innermost folder, scope included.
  expect(packagesIn({ outputs: { 'game.js': output } })).toEqual([
    'node_modules/draws',
    'node_modules/draws/node_modules/@old/path',
  ]);
});

test('licences and notices are copied, an icon set gets the words of its licence, and who has none is named', () => {
  const good = [
    install('zoo', { 'LICENSE-MIT.md': 'Free for all.\r\nBy Zoe.', NOTICE: 'Thank Zoe.' }),
    install('icons', { 'info.json': iconSet('MIT') }),
  ];
  // icons comes first although zoo was given first, the notice follows the licence, and Windows
  // line ends have become plain ones.
  expect(licencesOf(good)).toMatch(
    /icons 1\.2\.3\n[^]*\(c\) Ada\n\nPermission[^]*zoo 1\.2\.3\n[^]*all\.\nBy Zoe\.\n\nThank/,
  );
  // A README is no licence, and the set marked 'Other' gets no words. One error names both
  // packages instead of stopping at the first.
  const bad = [install('bare', { 'README.md': '' }), install('other-icons', { 'info.json': iconSet('Other') })];
  expect(() => licencesOf([...good, ...bad])).toThrow(/:\n {2}bare 1\.2\.3\n {2}other-icons 1\.2\.3$/);
});

test('players can read the licence of all that the credits name, and the credits name all fonts and icon sets', async () => {
  const site = await serve('.build/site', () => Promise.resolve({ status: 404, body: new Uint8Array() }), 0);
  const answer = await fetch(`${site.address}/licences.txt`);
  const text = await answer.text();
  await site.close();
  expect(answer.headers.get('content-type')).toBe('text/plain; charset=utf-8');
  const licensed = [...text.matchAll(/^=+\n(\S+) [\d.]+\n=+$/gm)].map(([, name = '']) => name);
  const credited = [...readFileSync('art/CREDITS.md', 'utf8').matchAll(/\(`(\S+)`\) +\|/g)].map(
    ([, name = '']) => name,
  );
  // What is credited must be licensed; the other way round, this is asked just of fonts and icon
  // sets.
  expect(licensed).toEqual(expect.arrayContaining(credited));
  expect(credited).toEqual(expect.arrayContaining(licensed.filter((name) => /^@(fontsource|iconify)/.test(name))));
});
