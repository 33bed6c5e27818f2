import { Assets } from './assets/Assets';
import { only } from './World';

/** What the engine starts with: the build's own settings, changed by the hooks. */
export interface LaunchSettings {
  assets: {
    /** Where remote bundles come from, with a slash at its end. */
    server: string;
    remoteBundles: readonly string[];
    /** Loaded before the game begins. */
    preloadBundles: readonly string[];
    bundleVers: Readonly<Record<string, string>>;
  };
  profiling: { showFPS: boolean };
}

export type LaunchOverrides = { [Category in keyof LaunchSettings]?: Partial<LaunchSettings[Category]> };

/** What the bundle "main" exports: it begins with the settings of the program that fetched it. */
export interface Program {
  start(settings?: LaunchSettings): Promise<void>;
}

/**
 * The way from the page's program to the game's first scene. The settings may name another version of "main" than the one
 * that runs: then that program is fetched and takes over.
 */
export class Launch {
  static get I(): Launch {
    return only(Launch);
  }

  settings: LaunchSettings = {
    assets: { server: '', remoteBundles: ['resources'], preloadBundles: ['main'], bundleVers: {} },
    profiling: { showFPS: false },
  };
  /** The settings are read and may be changed; nothing has been loaded yet. */
  onPostInitBase: (() => void) | undefined;
  /** Everything is ready for the first scene. */
  onPostInitSubsystem: (() => void) | undefined;
  onPostBundleMainFailDelegate: (() => void) | undefined;

  override(changes: LaunchOverrides): void {
    const { assets, profiling } = this.settings;
    this.settings = { assets: { ...assets, ...changes.assets }, profiling: { ...profiling, ...changes.profiling } };
  }

  /** Answers whether this program goes on; if not, another one has taken over or there is nothing to go on with. */
  async run(handed?: LaunchSettings): Promise<boolean> {
    const { bundles } = Assets.I;
    if (handed) {
      this.settings = handed;
    } else {
      await bundles.readSettings();
      this.override({ assets: { server: bundles.server, bundleVers: bundles.versions } });
      this.onPostInitBase?.();
    }
    const { server, remoteBundles, preloadBundles, bundleVers } = this.settings.assets;
    Object.assign(bundles, { server, remote: remoteBundles, versions: { ...bundleVers } });
    try {
      for (const name of preloadBundles) await bundles.load(name);
      if (!handed && bundleVers['main'] !== bundles.packaged['main']) {
        const program = (await bundles.run('main')) as Program;
        await program.start(this.settings);
        return false;
      }
    } catch (error) {
      console.error('The bundle "main" could not be loaded:', error);
      this.onPostBundleMainFailDelegate?.();
      return false;
    }
    this.onPostInitSubsystem?.();
    return true;
  }
}
