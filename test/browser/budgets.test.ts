/*
 * Measures what the game costs a phone and expects an empty list of rows over budget, so a failure
 * names the offenders with their numbers.
 */
import { expect, test } from 'vitest';
import { launchChromium } from '../../tools/chromium';
import { drawCalls } from '../../tools/phone/drawCalls';
import { firstVisit, laterVisit } from '../../tools/phone/visits';

test.each([
  ['downloads', (browser: Parameters<typeof firstVisit>[0]) => firstVisit(browser, false)],
  ['textures', (browser: Parameters<typeof laterVisit>[0]) => laterVisit(browser, 1)],
])('%s stay within what a cheap phone can take', async (_what, visit) => {
  const browser = await launchChromium();
  // The browser is closed even if the visit throws.
  const rows = await visit(browser).finally(() => browser.close());
  // Bytes are the same at every run; draw calls depend on the moment.
  expect(rows.filter(({ what, value, budget }) => !what.startsWith('draw calls') && !(value <= budget))).toEqual([]);
});

test('the fullest screens are drawn with few calls', async () => {
  // Written as a negation so that a value of NaN counts as over budget too.
  expect((await drawCalls()).filter(({ value, budget }) => !(value <= budget))).toEqual([]);
});
