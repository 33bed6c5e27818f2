import type { Browser, Page } from 'playwright-core';
import { createServer } from '../../server/Server';
import { complaintsOf, launchChromium } from '../../tools/chromium';
import { serve } from '../../tools/serve';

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
    agent = '',
    door = createServer({ tutorial }).handle,
  } = {},
): Promise<void> {
  browser ??= launchChromium();
  const served = await serve(site, door, 0);
  const context = await (
    await browser
  ).newContext({
    viewport: { width, height },
    hasTouch: true,
    ...(agent && { userAgent: agent }),
  });
  try {
    const page = await context.newPage();
    // On a busy machine everything takes longer; the test's own limit ends what hangs.
    page.setDefaultTimeout(0);
    const complaints = complaintsOf(page);
    await page.goto(`${served.address}/${name}`);
    await play({ page, complaints });
  } finally {
    await context.close();
    await served.close();
  }
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = undefined;
}
