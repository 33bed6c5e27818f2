import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { serve } from '../serve';
import { type Measured, median } from './Measured';

const RUNS = 7;

/** How long a player waits for the first screen, in a browser that has no file yet, and how much of it our code works. */
export async function measure(): Promise<Measured[]> {
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer().handle, 0);
  try {
    const waits: number[] = [];
    const works: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
      const page = await context.newPage();
      const inspector = await context.newCDPSession(page);
      // Only the time in which the program really runs: other work on the machine does not count.
      await inspector.send('Performance.enable', { timeDomain: 'threadTicks' });
      await page.goto(address);
      const started = await page.waitForFunction(() => performance.getEntriesByName('started')[0]?.startTime);
      const { metrics } = await inspector.send('Performance.getMetrics');
      waits.push(Number(await started.jsonValue()));
      works.push(1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? NaN));
      await context.close();
    }
    return [
      { what: 'own work until the first screen', value: median(works), budget: 400, unit: 'ms' },
      { what: 'from opening the page to the first screen', value: median(waits), budget: 3000, unit: 'ms' },
    ];
  } finally {
    await browser.close();
    await close();
  }
}
