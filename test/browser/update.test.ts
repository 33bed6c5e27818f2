/*
 * Checks that a page which carries one program fetches a newer one and lets it take over. The new
 * program is a single line that writes its version into the title, so the title alone tells which
 * of the two has run. Order matters: the bundle is written first, because the page is built with
 * the version that this yields.
 */
import { build } from 'esbuild';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { writeBundle } from '../../tools/bundles';
import { closeBrowser, inBrowser } from './game';

const folder = mkdtempSync(join(tmpdir(), 'update-'));

afterAll(async () => {
  await closeBrowser();
  rmSync(folder, { recursive: true });
});

/** A page whose settings ask for the program `version`. */
const page = (version: string): string => `
  import { Launch } from './src/engine/Launch';
  import { BrowserPlatform } from './src/engine/platform/BrowserPlatform';
  import { setPlatform } from './src/engine/platform/Platform';
  setPlatform(new BrowserPlatform());
  Launch.I.onPostInitBase = () => Launch.I.override({ assets: { bundleVers: { main: '${version}' } } });
  document.title = (await Launch.I.run()) ? 'old' : document.title;`;

test('a newer program is fetched and takes the page over', async () => {
  const site = join(folder, 'site');
  // It lies beside the site and not in it, so the page can reach the program only through the
  // bundle.
  const program = join(folder, 'game.js');
  mkdirSync(site);
  writeFileSync(
    program,
    'export const start = async ({ assets }) => { document.title = `new ${assets.bundleVers.main}`; };',
  );
  const { version } = await writeBundle(join(folder, 'none'), join(site, 'remote/main'), program);
  // The settings name a different version, so the right one in the title shows that the page's
  // override reached the new program.
  writeFileSync(join(site, 'settings.json'), JSON.stringify({ versions: { main: '00000' }, server: '' }));
  writeFileSync(
    join(site, 'index.html'),
    '<title>none</title><link rel="icon" href="data:,"><script type="module" src="page.js"></script>',
  );
  await build({
    stdin: { contents: page(version), resolveDir: process.cwd(), loader: 'ts' },
    outfile: join(site, 'page.js'),
    bundle: true,
    format: 'esm',
    target: 'es2022',
  });
  await inBrowser(
    async ({ page, complaints }) => {
      // Both 'old' and 'new' end the wait. If the old program kept the page, the next line would
      // fail with its title instead of a timeout here.
      await page.waitForFunction(() => document.title !== 'none');
      expect(await page.title()).toBe(`new ${version}`);
      expect(complaints).toEqual([]);
    },
    { site },
  );
});
