/*
 * Finds the report on the loaded tables among the addresses that the page has requested, and
 * checks that it was sent once.
 */
import { afterAll, expect, test } from 'vitest';
import { ReportType } from '../../src/core/report/ReportType';
import { closeBrowser, inBrowser } from './game';

afterAll(closeBrowser);

/**
 * The report's code travels as base64 of its decimal digits; a code of 12 would be MTI=.
 */
const complete = Buffer.from(String(ReportType.endLoadConfig)).toString('base64');

test('all tables arrive behind the login screen, and that is reported once', () =>
  inBrowser(async ({ page, complaints }) => {
    await page.waitForFunction(
      (code) =>
        performance.getEntriesByName('started').length > 0 &&
        performance.getEntriesByType('resource').some(({ name }) => name.includes(`?data=${code}`)),
      complete,
    );
    // A second report could still be under way, so the count waits until the network is quiet.
    await page.waitForLoadState('networkidle');
    const urls = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
    expect(urls.filter((url) => url.includes(`?data=${complete}`))).toHaveLength(1);
    expect(complaints).toEqual([]);
  }));
