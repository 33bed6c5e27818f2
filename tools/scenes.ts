/*
 * Plays scenes in a browser page and writes a picture of each as a PNG file, or joins the pictures
 * on contact sheets. The command line becomes files, languages and a screen size; then the project
 * is built, and `playScenes` hands its results to two callbacks. They share the map of tiles:
 * `shown` fills it picture by picture, and `done` turns the tiles of one file and language into
 * sheets. With `--against`, the pictures go to a `Comparison` instead.
 */
import { rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { build } from './build';
import { BUILD, writeFile } from './cache';
import { Comparison } from './look/Comparison';
import { type Tile, writeContactSheets } from './look/contactSheets';
import { playScenes, sceneFiles } from './look/playScenes';

/** Pairs of pictures, before and after. */
const CHANGES = `${BUILD}/changes`;

const HELP = `npm run scenes -- FILE [scene ...]
npm run scenes -- FILE FILE ...
npm run scenes -- --all
  --all             every scene of every file, also on contact sheets, in simplified Chinese and English
  --sheets          contact sheets, too; all pictures at a phone's size
  --against FOLDER  compares with the pictures that an earlier run has written there, and writes only those that
                    differ, before and after side by side (to ${CHANGES})
  --lang 0,1,2      simplified Chinese, traditional Chinese, English; one picture each (0)
  --size 800x1600   the screen in pixels
  --notch 88        so many pixels at its top are covered (0)
  --out FOLDER      where the pictures go (.build/look)
FILE exports functions that open views; each is a scene, and gives a picture of the whole screen.`;

/** Draws whole views, with the data that a file gives them, to PNG files. */
async function draw(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      all: { type: 'boolean', default: false },
      sheets: { type: 'boolean', default: false },
      against: { type: 'string' },
      lang: { type: 'string' },
      size: { type: 'string' },
      notch: { type: 'string', default: '0' },
      out: { type: 'string', default: `${BUILD}/look` },
    },
  });
  const { all, notch, out, against } = values;
  const sheets = all || values.sheets;
  // A given `--lang` or `--size` wins over these defaults: `--sheets` alone means language 0 at
  // 390x780, `--all` means 0 and 2 at the same size.
  const { lang = all ? '0,2' : '0', size = sheets ? '390x780' : '800x1600' } = values;
  const langs = lang.split(',');
  const named = positionals.filter((one) => one.endsWith('.ts'));
  // Whatever doesn't end in ".ts" counts as the name of a scene.
  const only = positionals.filter((one) => !named.includes(one));
  const files = all ? sceneFiles() : named;
  // Leaves before the build, and before the old pairs are deleted.
  if (files.length === 0) return console.log(HELP);
  const comparison = against === undefined ? undefined : new Comparison(against, CHANGES, langs);
  // Pairs of an earlier run would otherwise stay among the new ones.
  if (comparison) rmSync(CHANGES, { recursive: true, force: true });
  await build();
  // "390x780" gives 390 and 780; "390" alone keeps the height of 1600.
  const [width = 800, height = 1600] = size.split('x').map(Number);
  const tiles = new Map<string, Tile[]>();
  const { complaints } = await playScenes({
    files,
    only,
    langs,
    viewport: { width, height },
    notch,
    pages: 2,
    async done(from, lang) {
      const sheet = `${out}/sheet-${from}.${lang}`;
      for (const one of await writeContactSheets(sheet, tiles.get(sheet) ?? [], width, height)) console.log(one);
      // Lets go of the pictures, which would otherwise pile up in memory over a long run.
      tiles.delete(sheet);
    },
    async shown(page, from, scene, lang) {
      const png = await page.screenshot();
      const name = `${from}/${scene}.${lang}.png`;
      // Returns early, so nothing goes to `out` and no tiles are collected, even with `--all`.
      if (comparison) return comparison.add(name, png);
      writeFile(`${out}/${name}`, png);
      const sheet = `${out}/sheet-${from}.${lang}`;
      if (sheets) tiles.set(sheet, [...(tiles.get(sheet) ?? []), { caption: scene, png }]);
      else console.log(`${out}/${name}`);
    },
  });
  comparison?.end(all);
  for (const one of complaints) console.error(one);
  // Sets the code without exiting, so that output still on its way gets written.
  if (complaints.length > 0) process.exitCode = 1;
}

await draw();
