import { Launch, type LaunchOverrides, type LaunchSettings } from '../../engine/Launch';
import { platform } from '../../engine/platform/Platform';
import { HostHooks } from '../host/HostHooks';
import { Language } from '../text/Language';
import { HandOver } from './HandOver';

/** Milliseconds before the game starts again. */
const PAUSE = 1000;

/** The start script: what the run before has left decides which bundles this one uses. */
export class Application {
  private failed = false;

  /** Answers whether this program goes on; if not, a newer one has taken over, or the game starts again. */
  async start(settings?: LaunchSettings): Promise<boolean> {
    this.init(Launch.I);
    for (;;) {
      this.failed = false;
      const goesOn = await Launch.I.run(settings).catch((error: unknown) => {
        console.error('The game could not be started:', error);
        this.failed = true;
        return false;
      });
      if (!this.failed) return goesOn;
      const { Tip, NetCloseTip } = Language.Login;
      await new Promise<void>((again) => HostHooks.Inst().Modal(Tip, NetCloseTip, again));
    }
  }

  init(engine: Launch): void {
    engine.onPostInitBase = () => engine.override(this.getOverrideSettings());
    engine.onPostBundleMainFailDelegate = () => this.onMainFailed();
  }

  getOverrideSettings(): LaunchOverrides {
    const { assets } = Launch.I.settings;
    HandOver.setVersions('packaged', assets.bundleVers);
    const defaults = { remoteBundles: ['resources'], preloadBundles: ['main'] };
    const versions = HandOver.versions('versions');
    if (!versions) return { assets: defaults, profiling: { showFPS: false } };

    const [server, backup, failed] = (['server', 'backup', 'failedServer'] as const).map((key) => HandOver.get(key));
    HandOver.set('versions', '');
    HandOver.set('failedServer', '');
    const newer = ['main', 'internal'].filter((name) => versions[name] !== assets.bundleVers[name]);
    const chosen = failed === server && backup ? backup : server;
    console.log('热更版本', versions, chosen);
    return {
      assets: {
        ...defaults,
        remoteBundles: [...defaults.remoteBundles, ...newer],
        bundleVers: versions,
        server: chosen || assets.server,
      },
      profiling: { showFPS: false },
    };
  }

  /** A program from another server: the next start tries the backup. One that came with the page is asked for again. */
  private onMainFailed(): void {
    const { server, remoteBundles, bundleVers } = Launch.I.settings.assets;
    if (!remoteBundles.includes('main')) {
      this.failed = true;
      return;
    }
    HandOver.set('failedServer', server);
    HandOver.mainFailed(bundleVers['main'] ?? '');
    void platform()
      .sleep(PAUSE)
      .then(() => platform().restart());
  }
}
