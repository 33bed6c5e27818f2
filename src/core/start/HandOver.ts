import { platform } from '../../engine/platform/Platform';
import type { BundleVersions } from './QueryAnswer';

const KEYS = {
  /** The versions that came with the package. */
  packaged: 'localBundleVers',
  /** What the next start shall use. */
  versions: 'hotBundleVers',
  server: 'hotRemoteServerAddress',
  backup: 'hotRemoteServerAddress2',
  /** From here the program could not be loaded. */
  failedServer: 'lastHotRemoteServerAddress',
  /** An announced version of the program that was fetched before. */
  fetched: 'downLoadMainVersion',
  /** How often which version of the program has failed to start. */
  failures: 'failedMainVersion',
} as const;
type Key = keyof typeof KEYS;

/** So often a version of the program may fail to start before the package's own runs. */
const MOST_FAILURES = 3;

/** What one run of the game leaves for the next about the bundles to use. An empty text counts as none. */
export class HandOver {
  static get(key: Key): string {
    return platform().storage.get(KEYS[key]) ?? '';
  }

  static set(key: Key, value: string): void {
    if (value) platform().storage.set(KEYS[key], value);
    else platform().storage.remove(KEYS[key]);
  }

  static versions(key: 'packaged' | 'versions'): BundleVersions | undefined {
    return mapOf(HandOver.get(key));
  }

  static setVersions(key: 'packaged' | 'versions', versions: BundleVersions): void {
    HandOver.set(key, JSON.stringify(versions));
  }

  /** Whether the next run will find what this one leaves. Each start writes the package's versions. */
  static lasts(): boolean {
    return HandOver.get('packaged') !== '' && !platform().storage.forgets;
  }

  /** The next start uses the package's own bundles. */
  static clear(): void {
    for (const key of ['server', 'backup', 'versions'] as const) HandOver.set(key, '');
  }

  static mainFailed(version: string): void {
    HandOver.set('failures', JSON.stringify({ [version]: failuresOf(version) + 1 }));
  }

  static mainStarted(): void {
    HandOver.set('failures', '');
  }

  /** True once for each few failures, so that a later start tries the version again. */
  static givesUp(version: string): boolean {
    if (failuresOf(version) < MOST_FAILURES) return false;
    HandOver.set('failures', '');
    return true;
  }
}

const failuresOf = (version: string): number => Number(mapOf(HandOver.get('failures'))?.[version] ?? 0);

function mapOf(text: string): BundleVersions | undefined {
  try {
    const value: unknown = JSON.parse(text || 'null');
    return value instanceof Object ? (value as BundleVersions) : undefined;
  } catch {
    return undefined;
  }
}
