import type { Page } from 'playwright-core';
import { BUILD } from '../cache';
import { launchChromium } from '../chromium';
import { NOON, PageServer } from '../look/pageServer';
import { buildPage } from '../page';
import { serve } from '../serve';
import type { Measured } from './Measured';

const STEPS = 4000;
/** The first ones teach the browser what is asked of it. */
const WARM = 1000;
/** Each fight goes the same way again, and a step counts with its least time: the rest is the machine's and the compiler's. */
const RUNS = 3;
const WALL = new Date(NOON).getTime();

interface Mark {
  name: string;
  /** What the page's own thread has worked until then, in millionths of a second: other programs do not count. */
  tts: number;
}

/** What the game itself works in a frame of fights that are as full as can be, in a browser; drawing comes on top. */
export async function measure(): Promise<Measured[]> {
  await buildPage(
    'frames',
    `import { hurry } from './tools/look/hurry';
     import { startScenes } from './tools/look/views';
     import { costliest, crowd, heroCrowd } from './tools/play/crowd';
     import { fullArena } from './tools/play/fullArena';
     import { markedSteps } from './tools/play/FullFight';
     import { countDrawCalls } from './tools/phone/inPage';
     const takeDrawCalls = countDrawCalls();
     const fights = { crowd, heroCrowd, fullArena };
     const play = async (fight, heroes, steps) => markedSteps(await hurry(fights[fight](heroes)), steps);
     const lateGame = location.search.includes('fullArena');
     startScenes({ lateGame }).then(() => Object.assign(window, { play, takeDrawCalls, costliest: () => hurry(costliest()) }));`,
  );
  const heroes = await inPage('heroCrowd', (page) => page.evaluate(() => (window as unknown as InPage).costliest()));
  // Side by side: each page mostly sleeps between its steps, and only its own thread's work is counted.
  const fights = await Promise.all([
    frames('a frame with 60 zombies and 300 shots', 'crowd', [1.5, 3]),
    frames(`a frame with 60 zombies and heroes ${heroes.join(', ')}`, 'heroCrowd', [1.5, 3], heroes),
    frames('a frame of an arena with 36 heroes', 'fullArena', [0.5, 1.5]),
  ]);
  return fights.flat();
}

type Fight = 'crowd' | 'heroCrowd' | 'fullArena';

interface InPage {
  play(fight: Fight, heroes: readonly number[], steps: number): Promise<void>;
  costliest(): Promise<number[]>;
  draw(): void;
  takeDrawCalls(): number;
}

async function frames(
  what: string,
  fight: Fight,
  [usual, slowest]: readonly [usual: number, slowest: number],
  heroes: readonly number[] = [],
): Promise<Measured[]> {
  const runs: number[][] = [];
  let drawCalls = 0;
  for (let run = 0; run < RUNS; run++) {
    await inPage(fight, async (page) => {
      runs.push(await timesOf(page, fight, heroes));
      drawCalls = await drawCallsOf(page);
    });
  }
  const times = Array.from({ length: STEPS }, (_, i) => Math.min(...runs.map((run) => run[i] ?? NaN)));
  const sorted = times.slice(WARM).sort((a, b) => a - b);
  const share = (part: number): number => sorted[Math.floor((STEPS - WARM) * part)] ?? NaN;
  return [
    { what, value: share(0.5), budget: usual, unit: 'ms' },
    { what: 'the same, 99th of 100', value: share(0.99), budget: slowest, unit: 'ms' },
    { what: 'its draw calls', value: drawCalls, budget: 30, unit: '' },
  ];
}

/** Milliseconds of each step. */
async function timesOf(page: Page, fight: Fight, heroes: readonly number[]): Promise<number[]> {
  const inspector = await page.context().newCDPSession(page);
  const marks = new Map<string, number>();
  inspector.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, tts } of value as unknown as Mark[]) marks.set(name, tts);
  });
  await inspector.send('Tracing.start', { traceConfig: { includedCategories: ['blink.user_timing'] } });
  await page.evaluate((args) => (window as unknown as InPage).play(...args), [fight, heroes, STEPS] as const);
  const all = new Promise<void>((done) => inspector.once('Tracing.tracingComplete', () => done()));
  await inspector.send('Tracing.end');
  await all;
  const at = (name: string): number => marks.get(name) ?? NaN;
  return Array.from({ length: STEPS }, (_, i) => (at(`end ${i}`) - at(`begin ${i}`)) / 1000);
}

function drawCallsOf(page: Page): Promise<number> {
  return page.evaluate(() => {
    const { draw, takeDrawCalls } = window as unknown as InPage;
    takeDrawCalls();
    draw();
    return takeDrawCalls();
  });
}

/** In a page of its own, whose time moves only with the steps of its fight. */
async function inPage<T>(fight: Fight, work: (page: Page) => Promise<T>): Promise<T> {
  const { address, close } = await serve(`${BUILD}/site`, new PageServer(WALL).handle, 0);
  const browser = await launchChromium();
  const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
  page.setDefaultTimeout(180_000);
  try {
    await page.goto(`${address}/frames.html?wall=${WALL}&fight=${fight}`);
    await page.waitForFunction(() => 'play' in window && 'takeDrawCalls' in window, undefined, { polling: 50 });
    return await work(page);
  } finally {
    await browser.close();
    await close();
  }
}
