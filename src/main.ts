import { Assets } from './engine/assets/Assets';
import { Launch, type LaunchSettings } from './engine/Launch';
import { BrowserPlatform } from './engine/platform/BrowserPlatform';
import { platform, setPlatform } from './engine/platform/Platform';
import { startScreen } from './engine/platform/screen';
import { FillView } from './ui/view/FillView';
import { MaskView } from './ui/view/MaskView';
import { ViewManager } from './ui/view/ViewManager';
import './views';

/** Called by the page, or by an older program that has fetched this one. */
export async function start(settings?: LaunchSettings): Promise<void> {
  setPlatform(new BrowserPlatform());
  // Before the screen: a newer program brings its own.
  if (!(await Launch.I.run(settings))) return;
  const resources = Assets.I.bundles.load('resources');
  await startScreen(document.querySelector('canvas') as HTMLCanvasElement);
  await resources;

  const views = ViewManager.Inst();
  await new Promise<void>((done) => views.Init(done));
  views.OpenView(FillView);
  views.OpenView(MaskView);
  performance.mark('started');
  await platform().endLaunchScreen?.();
}
