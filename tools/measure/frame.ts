import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { buildPage } from '../page';
import type { Held } from '../phone/inPage';
import { serve } from '../serve';
import type { Measured } from './Measured';

const STEPS = 4000;
/** The first ones teach the browser what is asked of it. */
const WARM = 1000;

interface Mark {
  name: string;
  /** What the page's own thread has worked until then, in millionths of a second: other programs do not count. */
  tts: number;
}

/** What the game itself works in a frame of fights that are as full as can be, in a browser; drawing comes on top. */
export async function measure(): Promise<Measured[]> {
  // Side by side: each page mostly sleeps between its steps, and only its own thread's work is counted.
  const fights = await Promise.all([
    frames('crowd', 'a frame with 60 zombies and 300 shots'),
    frames('costliest', 'a frame with 60 zombies and heroes', 'crowd'),
    frames('fullArena', 'a frame of an arena with 36 heroes'),
  ]);
  return fights.flat();
}

/** A fight that chooses its heroes answers who they are. */
type Page = { crowd(steps: number): Promise<number[] | undefined>; draw(): void; held(): Held };

async function frames(fight: 'crowd' | 'costliest' | 'fullArena', what: string, file = fight): Promise<Measured[]> {
  await buildPage(
    fight,
    `import { startScenes } from './tools/look/views';
     import { ${fight} as crowd } from './tools/play/${file}';
     import { count, held } from './tools/phone/inPage';
     count();
     startScenes({ lateGame: ${fight === 'fullArena'} }).then(() => Object.assign(window, { crowd, held }));`,
  );
  const browser = await launchChromium();
  const { address, close } = await serve(`${BUILD}/site`, createServer({ tutorial: false, gm: true }).handle, 0);
  try {
    const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
    await page.goto(`${address}/${fight}.html`);
    await page.waitForFunction(() => 'crowd' in window);
    const inspector = await page.context().newCDPSession(page);
    const marks = new Map<string, number>();
    inspector.on('Tracing.dataCollected', ({ value }) => {
      for (const { name, tts } of value as unknown as Mark[]) marks.set(name, tts);
    });
    await inspector.send('Tracing.start', { traceConfig: { includedCategories: ['blink.user_timing'] } });
    const heroes = await page.evaluate((steps) => (window as unknown as Page).crowd(steps), STEPS);
    const all = new Promise<void>((done) => inspector.once('Tracing.tracingComplete', () => done()));
    await inspector.send('Tracing.end');
    await all;
    const drawCalls = await page.evaluate(async () => {
      const { draw, held } = window as unknown as Page;
      draw();
      await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
      return held().drawCalls;
    });
    const at = (name: string): number => marks.get(name) ?? NaN;
    const times = Array.from({ length: STEPS }, (_, i) => (at(`end ${i}`) - at(`begin ${i}`)) / 1000);
    const sorted = times.slice(WARM).sort((a, b) => a - b);
    const share = (part: number): number => sorted[Math.floor(sorted.length * part)] ?? NaN;
    return [
      { what: heroes ? `${what} ${heroes.join(', ')}` : what, value: share(0.5), budget: 2, unit: 'ms' },
      { what: 'the same, 99th of 100', value: share(0.99), budget: 4, unit: 'ms' },
      { what: 'its draw calls', value: drawCalls, budget: 30, unit: '' },
    ];
  } finally {
    await browser.close();
    await close();
  }
}
