import { Debugger } from './core/log/Debugger';
import type { LaunchSettings } from './engine/Launch';
import { BrowserPlatform } from './engine/platform/BrowserPlatform';
import { setPlatform } from './engine/platform/Platform';
import { startScreen } from './engine/platform/screen';
import { Chance } from './engine/Random';
import { startGame } from './startGame';

/** Called by the page, or by an older program that has fetched this one. */
export async function start(settings?: LaunchSettings): Promise<void> {
  setPlatform(new BrowserPlatform());
  const [rules = 1, looks = 2] = crypto.getRandomValues(new Uint32Array(2));
  Chance.I.rules.seed(rules);
  Chance.I.looks.seed(looks);
  // For the browser's console: `exported.get('CfgHero')`.
  Object.assign(globalThis, { exported: Debugger.exported });
  await startGame(async () => {
    await startScreen(document.querySelector('canvas') as HTMLCanvasElement);
  }, settings);
}
