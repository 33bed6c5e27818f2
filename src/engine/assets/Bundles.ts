import { platform } from '../platform/Platform';
import { Bundle } from './Bundle';
import { Downloader } from './Downloader';
import { type IndexFile, type SettingsFile, digestOf, indexName, versionOf } from './IndexFile';

export type FileProgress = (done: number, total: number) => void;

/** The loaded bundles, and from where and in which version the next ones are loaded. */
export class Bundles {
  readonly downloader = new Downloader();
  /** The versions that came with the page; its own program is among them and runs already. */
  packaged: Readonly<Record<string, string>> = {};
  /** Bundle → the version to load. */
  versions: Record<string, string> = {};
  /** Where the bundles named in `remote` come from, with a slash at its end; the others come with the page. */
  server = `${platform().origin}/`;
  remote: readonly string[] = ['resources'];
  /** Each is run on an address before the first try to fetch it. */
  readonly urlSteps: ((url: string) => string)[] = [];
  private readonly loaded = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle>>();
  private readonly packs = new Map<string, Promise<Record<string, unknown>>>();

  /** Reads what this build was made with; the start may change it before it loads a bundle. */
  async readSettings(): Promise<void> {
    const settings = JSON.parse(textOf(await this.fetch(`${platform().origin}/settings.json`))) as SettingsFile;
    this.packaged = settings.versions;
    this.versions = { ...settings.versions };
    if (settings.server) this.server = settings.server;
  }

  get(name: string): Bundle | undefined {
    return this.loaded.get(name);
  }

  all(): Iterable<Bundle> {
    return this.loaded.values();
  }

  /**
   * Loads a bundle's table, and its program if it has one. Fails when what comes is not the version asked for. A loaded
   * bundle stays as it is until it is dropped.
   */
  load(name: string, onFile?: FileProgress): Promise<Bundle> {
    const there = this.loaded.get(name);
    if (there) return Promise.resolve(there);
    const coming = this.loading.get(name) ?? this.loadNew(name, onFile).finally(() => this.loading.delete(name));
    this.loading.set(name, coming);
    return coming;
  }

  drop(name: string): void {
    this.loaded.delete(name);
  }

  /** Runs a loaded bundle's program and answers what it exports. */
  async run(name: string): Promise<unknown> {
    const bundle = this.loaded.get(name);
    const script = bundle?.index.script;
    if (!bundle || !script) throw new Error(`The bundle ${name} is not loaded, or has no program`);
    return platform().runScript(textOf(await this.file(bundle, script)), bundle.addressOf(script));
  }

  /** A file's bytes, checked against the bundle's table. */
  file(bundle: Bundle, path: string): Promise<Uint8Array> {
    const { digest, size } = bundle.entry(path);
    return this.fetch(bundle.addressOf(path), (file) => file.length === size && digestOf(file) === digest);
  }

  /** Lets a file, or the pack that holds it, come before it is asked for. */
  fetchAhead(bundle: Bundle, path: string, canWait: boolean): void {
    const { pack } = bundle.entry(path);
    this.downloader.ahead(this.step(pack ? bundle.addressOfPack(pack) : bundle.addressOf(path)), canWait);
  }

  /** A JSON file's content, out of its pack if it has one. */
  async document(bundle: Bundle, path: string): Promise<unknown> {
    const { pack } = bundle.entry(path);
    if (!pack) return JSON.parse(textOf(await this.file(bundle, path))) as unknown;
    return (await this.pack(bundle, pack))[path];
  }

  private async loadNew(name: string, onFile?: FileProgress): Promise<Bundle> {
    const version = this.versions[name];
    if (!version) throw new Error(`No version of the bundle ${name} is known`);
    const file = await this.fetch(this.baseOf(name) + indexName(version), (got) => versionOf(got) === version);
    // Asked again, since a retry may have changed the server. The steps of now hold for all of the bundle's files.
    const base = this.step(this.baseOf(name));
    const bundle = new Bundle(name, version, JSON.parse(textOf(file)) as IndexFile, base);
    const script = version === this.packaged[name] ? undefined : bundle.index.script;
    onFile?.(1, script ? 2 : 1);
    if (script) {
      await this.file(bundle, script);
      onFile?.(2, 2);
    }
    this.loaded.set(name, bundle);
    return bundle;
  }

  private baseOf(name: string): string {
    return `${this.remote.includes(name) ? this.server : `${platform().origin}/`}remote/${name}/`;
  }

  private pack(bundle: Bundle, digest: string): Promise<Record<string, unknown>> {
    const there = this.packs.get(digest);
    if (there) return there;
    const coming = this.fetch(bundle.addressOfPack(digest), (file) => digestOf(file) === digest).then(
      (file) => JSON.parse(textOf(file)) as Record<string, unknown>,
    );
    this.packs.set(digest, coming);
    coming.catch(() => this.packs.delete(digest));
    return coming;
  }

  private fetch(url: string, check?: (file: Uint8Array) => boolean): Promise<Uint8Array> {
    return this.downloader.get(this.step(url), check);
  }

  private step(url: string): string {
    return this.urlSteps.reduce((address, step) => step(address), url);
  }
}

export function textOf(file: Uint8Array): string {
  return new TextDecoder().decode(file);
}
