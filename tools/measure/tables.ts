/*
 * Serves the built site, opens it in Chromium several times and answers a median wait and a worst
 * pause with their budgets. The wait comes from the page's own resource timings, the pause from
 * parsing the built pack files here in Node.js. All runs share one browser and one server, which
 * are closed even when a run fails.
 */
import { readFileSync } from 'node:fs';
import { createServer } from '../../server/Server';
import { ReportType } from '../../src/core/report/ReportType';
import { BUILD, filesUnder } from '../cache';
import { launchChromium } from '../chromium';
import { serve } from '../serve';
import { type Measured, median } from './Measured';

const RUNS = 5;

/** How long the tables take that are loaded behind the login screen, and whether the screen stands still for them. */
export async function measure(): Promise<Measured[]> {
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer().handle, 0);
  const complete = Buffer.from(String(ReportType.endLoadConfig)).toString('base64');
  try {
    const waits: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      // A new context has an empty cache, so no run profits from files that the one before has
      // loaded.
      const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
      const page = await context.newPage();
      await page.goto(address);
      // Polls until the request with this code is listed. Its startTime counts from the
      // navigation, so the polling adds nothing to the number.
      const told = await page.waitForFunction(
        (code) =>
          performance.getEntriesByType('resource').find(({ name }) => name.includes(`?data=${code}`))?.startTime,
        complete,
      );
      waits.push(Number(await told.jsonValue()));
      await context.close();
    }
    return [
      { what: 'from opening the page until all tables are there', value: median(waits), budget: 4000, unit: 'ms' },
      {
        what: 'the longest that one of their files holds up a frame',
        value: Math.max(...reading()),
        budget: 8,
        unit: 'ms',
      },
    ];
  } finally {
    await browser.close();
    await close();
  }
}

/** How long each file takes to be read that holds several small ones, as the tables are. */
function reading(): number[] {
  const packs = filesUnder(`${BUILD}/site/remote/resources`).filter((file) => file.endsWith('.pack.json'));
  return packs.map((file) => {
    const text = readFileSync(file, 'utf8');
    // Reading the file stays outside the timed part, and the median of the 25 parses drops slow
    // outliers.
    const times = Array.from({ length: 25 }, () => {
      const start = performance.now();
      JSON.parse(text);
      return performance.now() - start;
    });
    return median(times);
  });
}
