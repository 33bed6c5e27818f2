/*
 * Compares three answers to the question of which plate lies on top at a point: the colour the
 * browser draws, the target that a click finds there, and what plateAt says in Node without a
 * screen. The same heap is built from one seed in the page and in this process. A small page is
 * bundled into a temporary folder, opened in the browser, photographed and then clicked.
 */
import { build } from 'esbuild';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PNG } from 'pngjs';
import { afterAll, expect, test } from 'vitest';
import { Stage } from '../../src/engine/Stage';
import { newWorld } from '../../src/engine/World';
import { heapUp, plateAt } from '../support/heap';
import { closeBrowser, inBrowser } from './game';

const SEED = 11;
const WIDTH = 400;
const HEIGHT = 800;
/** What the screen is cleared with. */
const GROUND = 0x2b2440;
const folder = mkdtempSync(join(tmpdir(), 'taps-'));

afterAll(async () => {
  // The browser goes first, since it is served from the folder that is removed next.
  await closeBrowser();
  rmSync(folder, { recursive: true });
});

/**
 * Runs in the browser. The seed is written into the text, and each touch adds the colour of what
 * it hit to window.tapped, or -1 for nothing. The title changes last, as the sign that the heap is
 * drawn.
 */
const PAGE = `
  import { Input } from './src/engine/Input';
  import { BrowserPlatform } from './src/engine/platform/BrowserPlatform';
  import { setPlatform } from './src/engine/platform/Platform';
  import { startScreen } from './src/engine/platform/screen';
  import { Stage } from './src/engine/Stage';
  import { heapUp } from './test/support/heap';
  setPlatform(new BrowserPlatform());
  const draw = await startScreen(document.querySelector('canvas'), true);
  heapUp(${SEED});
  draw();
  window.tapped = [];
  Input.I.all.on('touchStart', ({ target }) => tapped.push(target?.holder?.color ?? -1));
  document.title = 'ready';`;

test('a finger finds what the browser draws on top, and the same without a screen', async () => {
  writeFileSync(
    join(folder, 'index.html'),
    '<link rel="icon" href="data:,"><style>body{margin:0}canvas{display:block}</style><canvas></canvas><script type="module" src="page.js"></script>',
  );
  // Code from stdin has no place on disk, so resolveDir tells where its relative imports start.
  const stdin = { contents: PAGE, resolveDir: process.cwd(), loader: 'ts' } as const;
  await build({ stdin, outfile: join(folder, 'page.js'), bundle: true, format: 'esm', target: 'es2022' });

  newWorld();
  Stage.I.resize(WIDTH, HEIGHT);
  heapUp(SEED);
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => document.title === 'ready');
      const { data } = PNG.sync.read(await page.screenshot());
      // Rows lie one after another with four bytes a pixel: the point 5, 5 starts at (5 × 400 + 5)
      // × 4 = 8020.
      const drawn = (x: number, y: number): number => data.readUIntBE((y * WIDTH + x) * 4, 3);
      const points: [x: number, y: number][] = [];
      // A grid of 40 by 80 gives 3200 points. Starting at 5 keeps the neighbours that are looked
      // at next inside the picture.
      for (let y = 5; y < HEIGHT; y += 10) for (let x = 5; x < WIDTH; x += 10) points.push([x, y]);
      // At an edge, a pixel shows a little of both.
      const clear = points.filter(([x, y]) =>
        [-1, 1].every((d) => drawn(x + d, y) === drawn(x, y) && drawn(x, y + d) === drawn(x, y)),
      );
      const wrong = clear.filter(
        ([x, y]) => plateAt(x, y, Stage.I.pixels) !== (drawn(x, y) === GROUND ? -1 : drawn(x, y)),
      );
      expect(wrong).toEqual([]);
      // An empty screen would agree with an empty heap, so many different colours must have been
      // compared.
      expect(new Set(clear.map(([x, y]) => drawn(x, y))).size).toBeGreaterThan(15);

      // At most 53 of the points are clicked. A step of 61 is no multiple of the 40 in a row,
      // which spreads them over the columns.
      const taps = clear.filter((_, i) => i % 61 === 0);
      for (const [x, y] of taps) await page.mouse.click(x, y);
      // The touches may be handled after the clicks return, so the list is read only when it is
      // complete.
      await page.waitForFunction(
        (count) => (window as unknown as { tapped: number[] }).tapped.length === count,
        taps.length,
      );
      const tapped = await page.evaluate(() => (window as unknown as { tapped: number[] }).tapped);
      expect(tapped).toEqual(taps.map(([x, y]) => plateAt(x, y, Stage.I.pixels)));
      expect(complaints).toEqual([]);
    },
    { width: WIDTH, height: HEIGHT, site: folder },
  );
});
