import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import { createServer } from '../server/Server';
import { build } from './build';
import { BUILD } from './cache';
import { complaintsOf, launchChromium } from './chromium';
import { buildPage } from './page';
import { refuse } from './refuse';
import { serve } from './serve';

const HELP = `npm run scenes -- FILE [scene ...]
  --lang 0,1,2      simplified Chinese, traditional Chinese, English; one picture each (0)
  --size 800x1600   the screen in pixels
  --notch 88        so many pixels at its top are covered (0)
  --out FOLDER      where the pictures go (.build/look)
FILE exports functions that open views; each is a scene, and gives a picture of the whole screen.`;

interface Scenes {
  scenes: string[];
  play(name: string): Promise<void>;
}

/** Draws whole views, with the data that a file gives them, to PNG files. */
async function draw(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      lang: { type: 'string', default: '0' },
      size: { type: 'string', default: '800x1600' },
      notch: { type: 'string', default: '0' },
      out: { type: 'string', default: `${BUILD}/look` },
    },
  });
  const [file, ...wanted] = positionals;
  if (!file) {
    console.log(HELP);
    return;
  }
  await build();
  // Of its own, so that several people can look at several things.
  const name = `scenes-${basename(file, '.ts')}`;
  await buildPage(
    name,
    `import * as scenes from './${file}'; import { startScenes } from './tools/look/views'; startScenes(scenes);`,
  );
  const served = await serve(`${BUILD}/site`, createServer({ gm: true, tutorial: false }).handle, 0);
  const browser = await launchChromium();
  const [width = 800, height = 1600] = values.size.split('x').map(Number);
  try {
    for (const lang of values.lang.split(',')) {
      const page = await browser.newPage({ viewport: { width, height } });
      const complaints = complaintsOf(page);
      await page.goto(`${served.address}/${name}.html?lang=${lang}&notch=${values.notch}`);
      await page.waitForFunction(() => 'play' in window).catch(() => undefined);
      const all = await page.evaluate(() => (window as unknown as Scenes).scenes ?? []);
      const missing = wanted.filter((one) => !all.includes(one));
      if (missing.length > 0) refuse(`${file} has no scene "${missing.join('", "')}"; there are ${all.join(', ')}.`);
      for (const scene of wanted.length > 0 ? wanted : all) {
        await page.evaluate((one) => (window as unknown as Scenes).play(one), scene);
        const path = `${values.out}/${scene}.${lang}.png`;
        await page.screenshot({ path });
        console.log(path);
      }
      for (const one of complaints) console.error(`${lang}: ${one}`);
      if (complaints.length > 0) process.exitCode = 1;
      await page.close();
    }
  } finally {
    await browser.close();
    await served.close();
  }
}

await draw();
