import type { Page } from 'playwright-core';
import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { serve } from '../serve';
import { type Measured, median } from './Measured';

const RUNS = 7;

/** All ways in which a program comes to run. The browser's own sum leaves out the last: all that follows an `await`. */
const SCRIPT = ['v8.evaluateModule', 'FunctionCall', 'RunMicrotasks'];

/** Times are millionths of a second. */
interface Traced {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** How long its thread really worked: other programs on the machine do not count. */
  tdur?: number;
}

/** How long a player waits for the first screen, in a browser that has no file yet, and how much of it our code works. */
export async function measure(): Promise<Measured[]> {
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer().handle, 0);
  try {
    const waits: number[] = [];
    const works: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
      const events = await traced(page, async () => {
        await page.goto(address);
        const started = await page.waitForFunction(() => performance.getEntriesByName('started')[0]?.startTime);
        waits.push(Number(await started.jsonValue()));
      });
      works.push(workUntilStarted(events) / 1000);
      await page.close();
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

async function traced(page: Page, work: () => Promise<void>): Promise<Traced[]> {
  const inspector = await page.context().newCDPSession(page);
  const events: Traced[] = [];
  inspector.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as Traced[])));
  const includedCategories = ['devtools.timeline', 'v8.execute', 'blink.user_timing'];
  await inspector.send('Tracing.start', { traceConfig: { includedCategories } });
  await work();
  const all = new Promise<void>((done) => inspector.once('Tracing.tracingComplete', () => done()));
  await inspector.send('Tracing.end');
  await all;
  return events;
}

function workUntilStarted(events: readonly Traced[]): number {
  const mark = events.find(({ name }) => name === 'started');
  if (!mark) return NaN;
  const runs = events.filter(
    ({ name, pid, tid, ts }) => SCRIPT.includes(name) && pid === mark.pid && tid === mark.tid && ts <= mark.ts,
  );
  let [sum, end] = [0, 0];
  for (const { ts, dur = 0, tdur = 0 } of runs.sort((a, b) => a.ts - b.ts)) {
    // It lies within the one before.
    if (ts < end) continue;
    sum += tdur;
    end = ts + dur;
  }
  return sum;
}
