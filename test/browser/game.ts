import type { Browser, CDPSession, Page } from 'playwright-core';
import { createServer, type ServerOptions } from '../../server/Server';
import { complaintsOf, launchChromium } from '../../tools/chromium';
import { serve } from '../../tools/serve';
import type { Shown } from '../support/finger';

export interface OpenGame {
  page: Page;
  /** Errors that the page has reported so far. */
  complaints: string[];
}

let browser: Promise<Browser> | undefined;

/** Runs `play` with the built game in a page of its own, against a fresh server that forgets everything. */
export async function inBrowser(
  play: (game: OpenGame) => Promise<void>,
  {
    width = 400,
    height = 800,
    site = '.build/site',
    tutorial = false,
    page: name = '',
    server = {} as Partial<ServerOptions>,
  } = {},
): Promise<void> {
  browser ??= launchChromium();
  const served = await serve(site, createServer({ tutorial, ...server }).handle, 0);
  const context = await (await browser).newContext({ viewport: { width, height }, hasTouch: true });
  try {
    const page = await context.newPage();
    const complaints = complaintsOf(page);
    await page.goto(`${served.address}/${name}`);
    await play({ page, complaints });
  } finally {
    await context.close();
    await served.close();
  }
}

/** Puts a finger down, moves it and takes it away, as the screen of a phone tells it. */
export async function touch(hand: CDPSession, { from, to }: Shown): Promise<void> {
  const tell = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Shown['from'][]) =>
    hand.send('Input.dispatchTouchEvent', { type, touchPoints });
  const moves = from.x !== to.x || from.y !== to.y;
  await Promise.all([tell('touchStart', from), moves && tell('touchMove', to), tell('touchEnd')]);
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = undefined;
}
