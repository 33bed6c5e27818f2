/*
 * Builds the game's assets and a small page, then has Chromium draw each component asked for, once
 * per language, and saves a picture of each. Names and sizes come from the built package files, so
 * the build has to precede them. Complaints of the page don't stop the drawing; they are printed
 * after each language and make the command fail at the end.
 */
import { existsSync, readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { PackageFile } from '../src/uikit/PackageFile';
import { build } from './build';
import { BUILD } from './cache';
import { complaintsOf, launchChromium, middle } from './chromium';
import type { Look } from './look/page';
import { buildPage } from './page';
import { refuse } from './refuse';
import { serve } from './serve';

const HELP = `npm run look -- Package/Component [more ...]
  --lang sc,tc,en     languages, one picture each (sc)
  --pages '{"state":1}'   pages of the component's controllers
  --texts '{"title":"…"}'  texts of its children
  --width N --height N    its size
  --out FOLDER        where the pictures go (.build/look)
A package without a component means all of its components.`;

/** Draws components to PNG files, to be looked at. */
async function look(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      lang: { type: 'string', default: 'sc' },
      pages: { type: 'string', default: '{}' },
      texts: { type: 'string', default: '{}' },
      width: { type: 'string' },
      height: { type: 'string' },
      out: { type: 'string', default: `${BUILD}/look` },
    },
  });
  if (positionals.length === 0) {
    console.log(HELP);
    return;
  }
  await build();
  // Every name is looked up before the server and the browser start, so a wrong one is refused
  // while there is nothing to close.
  const components = positionals.flatMap(componentsOf).map((component) => ({ component, size: sizeOf(component) }));
  await buildPage('look', `import './tools/look/page';`);
  const served = await serve(`${BUILD}/site`, () => Promise.resolve({ status: 404, body: new Uint8Array() }), 0);
  const browser = await launchChromium();
  let bad = 0;
  try {
    for (const lang of values.lang.split(',')) {
      // The design's shape, so that one unit is one pixel.
      const page = await browser.newPage({ viewport: { width: 800, height: 1600 } });
      // Listens before the page is opened, so that complaints from loading it count too.
      const complaints = complaintsOf(page);
      await page.goto(`${served.address}/look.html?lang=${lang}`);
      // The page's script has to have put its function on the window before it can be called
      // below.
      await page.waitForFunction(() => 'show' in window);
      for (const { component, size } of components) {
        // An option replaces one side and the other keeps the component's own: --width 300 on one
        // of 200 by 120 gives 300 by 120.
        const { width = size.w, height = size.h } = { ...number('width'), ...number('height') };
        const look: Look = {
          component,
          pages: JSON.parse(values.pages) as Look['pages'],
          texts: JSON.parse(values.texts) as Look['texts'],
          width,
          height,
        };
        // Runs inside the page, so the look is handed over as an argument; the function couldn't
        // reach a variable out here. The picture waits until the promise of show is fulfilled.
        await page.evaluate((one) => (window as unknown as { show(look: Look): Promise<void> }).show(one), look);
        const path = `${values.out}/${component.replace('/', '-')}.${lang}.png`;
        // The picture is 80 units wider and higher than the component, which leaves room for what
        // sticks out.
        await page.screenshot({ path, clip: middle({ width: width + 80, height: height + 80 }, page) });
        console.log(path);
      }
      for (const one of complaints) console.error(`${lang}: ${one}`);
      bad += complaints.length;
      await page.close();
    }
  } finally {
    await browser.close();
    await served.close();
  }
  // Sets the code without ending the process, after all pictures are written and everything is
  // closed.
  if (bad > 0) process.exitCode = 1;

  function number(name: 'width' | 'height'): { width?: number; height?: number } {
    return values[name] === undefined ? {} : { [name]: Number(values[name]) };
  }
}

function packageOf(name: string): PackageFile {
  const file = `${BUILD}/assets/resources/ui/${name}/${name}.json`;
  if (!existsSync(file)) refuse(`There is no package "${name}": nobody wrote a ${name}.ui.tsx.`);
  return JSON.parse(readFileSync(file, 'utf8')) as PackageFile;
}

/**
 * "Bag/Item" stands for itself, while "Bag" becomes one name for each component in its package
 * file.
 */
function componentsOf(name: string): string[] {
  if (name.includes('/')) return [name];
  return Object.keys(packageOf(name).components).map((one) => `${name}/${one}`);
}

/**
 * The size from the package file, which holds unless --width or --height replaces it. A name
 * without a child, or with an unknown one, is refused here.
 */
function sizeOf(component: string): { w: number; h: number } {
  const [name = '', child = ''] = component.split('/');
  const found = packageOf(name).components[child];
  if (!found) refuse(`The package ${name} has no component "${child}".`);
  return found;
}

await look();
