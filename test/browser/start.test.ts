/*
 * Waits for the 'started' entry and for the launch element to go, then demands that the browser
 * has nothing to complain of.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, inBrowser } from './game';

afterAll(closeBrowser);

test('the page starts the game without an error', () =>
  inBrowser(async ({ page, complaints }) => {
    await page.waitForFunction(() => performance.getEntriesByName('started').length > 0);
    await page.locator('#launch').waitFor({ state: 'detached' });
    expect(complaints).toEqual([]);
  }));
