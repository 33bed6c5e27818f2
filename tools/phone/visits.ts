/*
 * Plays the built game in a browser, as a new player or as one who comes back, and turns what the
 * page tells into measures with budgets. Both visits go through one frame that builds a page with
 * extra hooks, serves it and cleans up. The hooks appear as `phone` once the game has started, so
 * each visit waits for them before it asks anything. The moves are chosen inside the page and
 * carried out from here with the mouse.
 */
import type { Browser, Page } from 'playwright-core';
import { createServer } from '../../server/Server';
import { BUILD } from '../cache';
import { complaintsOf } from '../chromium';
import { compressTexts } from '../compress';
import type { Measured } from '../measure/Measured';
import { buildGamePage } from '../page';
import type { Shown } from '../play/finger';
import { serve } from '../serve';
import { MB } from '../sizes';
import type { Held } from './inPage';

/** 1.6 Mbit/s with 150 ms. */
const SLOW = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };

/**
 * Builds and compresses the page before it is served, and hands it to `play`. Complaints of the
 * page are gathered meanwhile and thrown at the end, so a visit that got through still fails if
 * there was one. The context and the server are closed in either case.
 */
async function visit<T>(
  browser: Browser,
  tutorial: boolean,
  play: (page: Page, url: string) => Promise<T>,
): Promise<T> {
  const name = tutorial ? 'firstVisit' : 'laterVisit';
  await buildGamePage(name, 'tools/phone/program.ts');
  await compressTexts();
  const { address, close } = await serve(`${BUILD}/site`, createServer({ tutorial }).handle, 0);
  // Small, since the browser has to draw without a graphics card; the same pictures are loaded at any size.
  const context = await browser.newContext({ viewport: { width: 130, height: 281 }, locale: 'zh-CN' });
  try {
    const page = await context.newPage();
    page.setDefaultTimeout(120_000);
    const complaints = complaintsOf(page);
    const answer = await play(page, `${address}/${name}.html`);
    if (complaints.length > 0) throw new Error(complaints.join('\n'));
    return answer;
  } finally {
    await context.close();
    await close();
  }
}

async function drag({ mouse }: Page, { from, to }: Shown): Promise<void> {
  await mouse.move(from.x, from.y);
  await mouse.down();
  await mouse.move(to.x, to.y);
  await mouse.up();
}

/** Faults that may be few. Their names are told, so that they can be mended. */
const few = (what: string, faults: readonly string[], budget: number): Measured => {
  return { what: `${what} ${faults.join(' ')}`, value: faults.length, budget, unit: '' };
};

const inMB = (what: string, bytes: number, budget: number): Measured => ({
  what,
  value: bytes / MB,
  budget,
  unit: 'MB',
});

/** What a new player with an empty cache is sent; on a slow network also how long that takes. */
export const firstVisit = (browser: Browser, slow: boolean): Promise<Measured[]> =>
  visit(browser, true, async (page, url) => {
    const network = await page.context().newCDPSession(page);
    let [sent, failed] = [0, 0];
    // Counts bytes as they come over the network, so compressed files count with their compressed
    // size. The listeners and Network.enable have to precede the navigation, or the first files
    // would be missed.
    network.on('Network.loadingFinished', ({ encodedDataLength }) => (sent += encodedDataLength));
    network.on('Network.loadingFailed', () => (failed += 1));
    await network.send('Network.enable');
    if (slow) await network.send('Network.emulateNetworkConditions', SLOW);
    // One line for the bytes, and a second for the time only on the slow network. The last
    // argument holds both budgets: [1.2, 6] allows 1.2 MB and 6 seconds.
    const until = (what: string, bytes: number, time: number, [mostBytes = 0, seconds = 0]: number[]): Measured[] => [
      inMB(`sent until ${what}`, bytes, mostBytes),
      ...(slow ? [{ what: '  on a slow network', value: time / 1000, budget: seconds, unit: 's' }] : []),
    ];

    await page.goto(url);
    await page.waitForFunction(() => performance.getEntriesByName('started').length > 0 && 'phone' in window);
    // By the page's own clock: the game goes on loading while this program learns that the screen is there.
    const { started, bytes } = await page.evaluate(() => {
      const time = performance.getEntriesByName('started')[0]?.startTime ?? 0;
      const files = ['navigation', 'resource'].flatMap((type) => performance.getEntriesByType(type));
      // A file still on its way when the login screen appeared does not count towards it.
      const before = (files as PerformanceResourceTiming[]).filter(({ responseEnd }) => responseEnd <= time);
      return { started: time, bytes: before.reduce((sum, { transferSize }) => sum + transferSize, 0) };
    });
    const wrongFiles = await page.evaluate(() => phone.wrongFiles());
    const login = until('the login screen', bytes, started, [1.2, 6]);
    // Plays on until the tutorial battle has begun or there is no further move. An object is a
    // drag; any other answer that is not empty means waiting 50 ms and asking again.
    for (;;) {
      const move = await page.evaluate(() => (phone.isTutorial() ? undefined : phone.firstMove()));
      if (!move) break;
      await (typeof move === 'object' ? drag(page, move) : page.waitForTimeout(50));
    }
    // The page answers false until the board takes a move, then its own time in milliseconds since
    // the navigation.
    const touched = await page.waitForFunction(() => phone.canBeTouched() && performance.now());
    const battle = until('the first battle can be touched', sent, Number(await touched.jsonValue()), [3, 14]);
    const lateLetters = await page.evaluate(() => phone.lateLetters());
    return [
      ...login,
      ...battle,
      few('files to add to or take from LOGIN in tools/site.ts', wrongFiles, 2),
      few('letters missing in tools/art/firstLetters.ts', lateLetters, 10),
      { what: 'requests that failed', value: failed, budget: 0, unit: '' },
    ];
  });

/** What the game holds in memory at home, in a fight, and at home again after so many battles and all windows. */
export const laterVisit = (browser: Browser, battles: number): Promise<Measured[]> =>
  visit(browser, false, async (page, url) => {
    await page.goto(url);
    await page.waitForFunction(() => 'phone' in window);
    const held = (): Promise<Held> => page.evaluate(() => phone.held());
    const wait = (seconds: number): Promise<void> => page.evaluate((time) => phone.wait(time), seconds);
    const homes: Held[] = [];
    const fights: Held[] = [];
    let last = '';
    // One measure at home comes before the first battle and one after each: with 3 battles the
    // loop ends at 4.
    while (homes.length <= battles) {
      const move = await page.evaluate(() => phone.moveAtHome(true));
      // Home is measured only at first or after a finished battle. Since `last` is cleared then,
      // the next BtnStart is not measured again but pressed, and the next battle begins.
      if (move.what === 'BtnStart' && (homes.length === 0 || last === 'over')) {
        await page.evaluate(() => phone.settle());
        // Asking sets the draw calls back, so the answer half a second later covers only the calm
        // home screen and not the way there.
        await held();
        await wait(0.5);
        homes.push(await held());
        last = '';
        continue;
      }
      if (move.what === 'ContinueBtn') last = 'over';
      // Taken before the move is made, so the memory is that of the fight as it waits for the
      // player.
      if (move.what === 'card' || move.what === 'fight') fights.push(await held());
      await drag(page, move);
    }
    await page.evaluate(() => phone.openEveryWindow());
    // The first home is what later ones are compared with. `peak` and `mostBitmaps` are never set
    // back, so the last answer holds their maximum over the whole visit.
    const [home, fought, end] = [homes[0], homes.at(-1), await held()];
    if (!home || !fought || fights.length === 0) throw new Error('No battle was fought');
    const most = (key: keyof Held): number => Math.max(...fights.map((one) => one[key]));
    return [
      inMB('textures at home', home.textures, 70),
      inMB('textures in a fight', most('textures'), 110),
      inMB('textures at the peak', end.peak, 110),
      inMB(`textures more at home after ${battles} battles`, fought.textures - home.textures, 20),
      inMB('  and after opening every window once', end.textures - home.textures, 20),
      inMB('decoded bitmaps held besides', end.mostBitmaps, 30),
      { what: 'draw calls at home', value: home.drawCalls, budget: 15, unit: '' },
    ];
  });
