import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { serve } from '../serve';
import { type Measured, median } from './Measured';

const RUNS = 7;

/** From the first line of our program to the first screen that a player can use, in a browser that knows no file yet. */
export async function measure(): Promise<Measured[]> {
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer().handle, 0);
  try {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
      const page = await context.newPage();
      await page.goto(address);
      const time = await page.waitForFunction(() => {
        const [from, to] = ['starting', 'started'].map((name) => performance.getEntriesByName(name)[0]?.startTime);
        return from !== undefined && to !== undefined && to - from;
      });
      times.push(Number(await time.jsonValue()));
      await context.close();
    }
    return [{ what: 'start of our own code', value: median(times), budget: 400, unit: 'ms' }];
  } finally {
    await browser.close();
    await close();
  }
}
