import { build as bundle } from 'esbuild';
import { readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { PackageFile } from '../src/uikit/PackageFile';
import { build } from './build';
import { BUILD, writeFile } from './cache';
import { launchChromium, takePicture } from './chromium';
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
  const site = `${BUILD}/site`;
  await bundle({
    entryPoints: ['tools/look/page.ts'],
    outfile: `${site}/look.js`,
    bundle: true,
    format: 'esm',
    target: 'es2022',
    keepNames: true,
    logLevel: 'error',
  });
  writeFile(
    `${site}/look.html`,
    '<!doctype html><meta charset="utf-8"><style>body{margin:0;overflow:hidden}canvas{display:block}</style><canvas></canvas><script type="module" src="look.js"></script>',
  );
  const served = await serve(site, () => Promise.resolve({ status: 404, body: new Uint8Array() }), 0);
  const browser = await launchChromium();
  let bad = 0;
  try {
    for (const component of positionals.flatMap(componentsOf)) {
      const size = sizeOf(component);
      const width = Number(values.width ?? size.w);
      const height = Number(values.height ?? size.h);
      for (const lang of values.lang.split(',')) {
        const query = new URLSearchParams({ component, lang, pages: values.pages, texts: values.texts });
        if (values.width) query.set('width', values.width);
        if (values.height) query.set('height', values.height);
        const out = `${values.out}/${component.replace('/', '-')}.${lang}.png`;
        const complaints = await takePicture(browser, {
          url: `${served.address}/look.html?${query.toString()}`,
          out,
          before: async (page) => {
            await page.waitForSelector('[data-ready]', { state: 'attached', timeout: 15_000 }).catch(() => undefined);
          },
          // The design's shape, so that one unit is one pixel; what is left around the component is cut off.
          width: 800,
          height: 1600,
          clip: { width: width + 80, height: height + 80 },
        });
        for (const one of complaints) console.error(`${component} ${lang}: ${one}`);
        bad += complaints.length;
        console.log(out);
      }
    }
  } finally {
    await browser.close();
    await served.close();
  }
  if (bad > 0) process.exitCode = 1;
}

function packageOf(name: string): PackageFile {
  return JSON.parse(readFileSync(`${BUILD}/assets/resources/ui/${name}.json`, 'utf8')) as PackageFile;
}

function componentsOf(name: string): string[] {
  if (name.includes('/')) return [name];
  return Object.keys(packageOf(name).components).map((one) => `${name}/${one}`);
}

function sizeOf(component: string): { w: number; h: number } {
  const [name = '', child = ''] = component.split('/');
  const found = packageOf(name).components[child];
  if (!found) throw new Error(`The package ${name} has no component ${child}.`);
  return found;
}

await look();
