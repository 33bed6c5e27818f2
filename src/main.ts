import { Assets } from './engine/assets/Assets';
import { BrowserPlatform } from './engine/platform/BrowserPlatform';
import { setPlatform } from './engine/platform/Platform';

/** The page's program. */
async function main(): Promise<void> {
  setPlatform(new BrowserPlatform());
  const { bundles } = Assets.I;
  await bundles.readSettings();
  await bundles.load('resources');
}

await main();
