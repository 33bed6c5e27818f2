import type { Page } from 'playwright-core';
import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { buildPage } from '../page';
import type { Shown } from '../play/finger';
import { serve } from '../serve';
import { type Measured, median } from './Measured';

const RUNS = 5;
/** Small, since the browser has to draw without a graphics card. */
const viewport = { width: 200, height: 400 };
/** Milliseconds in which a quick player finds the next button. */
const REACTION = 500;

interface Hooks {
  nextMove(): Promise<Shown | 'wait' | 'fight'>;
  isHome(): boolean;
}

/** How long a new player waits for the home screen, from the second and last tap on the login screen. */
export async function measure(): Promise<Measured[]> {
  await buildPage(
    'toHome',
    `import { start } from './src/main';
     import { ViewManager } from './src/ui/view/ViewManager';
     import { nextMove } from './tools/play/newcomer';
     const isHome = () => ViewManager.Inst().IsOpened('MainView') && !ViewManager.Inst().IsOpen('LoginView');
     start().then(() => Object.assign(window, { nextMove, isHome }));`,
  );
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer({ tutorial: false }).handle, 0);
  try {
    const waits: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const context = await browser.newContext({ viewport });
      const page = await context.newPage();
      await page.goto(`${address}/toHome.html`);
      await page.waitForFunction(() => 'nextMove' in window);
      await tap(page, await tap(page));
      const start = performance.now();
      await page.waitForFunction(() => (window as unknown as Hooks).isHome());
      waits.push(performance.now() - start);
      await context.close();
    }
    return [{ what: 'from the last tap to the home screen', value: median(waits), budget: 3000, unit: 'ms' }];
  } finally {
    await browser.close();
    await close();
  }
}

/** Taps the next button as soon as it is there, and answers how far down it stands: the one before may still be seen. */
async function tap(page: Page, before?: number): Promise<number> {
  for (;;) {
    const move = await page.evaluate(() => (window as unknown as Hooks).nextMove());
    if (typeof move === 'object' && move.from.y !== before) {
      await page.waitForTimeout(REACTION);
      await page.mouse.click(move.from.x, move.from.y);
      return move.from.y;
    }
    await page.waitForTimeout(50);
  }
}
