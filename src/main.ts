import { Assets } from './engine/assets/Assets';
import { Launch, type LaunchSettings } from './engine/Launch';
import { BrowserPlatform } from './engine/platform/BrowserPlatform';
import { setPlatform } from './engine/platform/Platform';

/** Called by the page, or by an older program that has fetched this one. */
export async function start(settings?: LaunchSettings): Promise<void> {
  performance.mark('starting');
  setPlatform(new BrowserPlatform());
  if (!(await Launch.I.run(settings))) return;
  await Assets.I.bundles.load('resources');
  performance.mark('started');
}
