import { launchChromium } from '../chromium';
import { firstVisit, laterVisit } from '../phone/visits';
import type { Measured } from './Measured';

/** What the game costs a cheap phone: downloads, waiting and memory. */
export async function measure(): Promise<Measured[]> {
  const browser = await launchChromium();
  try {
    return [...(await firstVisit(browser, true)), ...(await laterVisit(browser, 5))];
  } finally {
    await browser.close();
  }
}
