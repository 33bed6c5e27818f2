import type { Texture } from 'pixi.js';
import { Pictures } from '../Pictures';
import { platform } from '../platform/Platform';
import { only } from '../World';
import type { AtlasFile } from './AtlasFile';
import type { Bundle } from './Bundle';
import { Bundles, textOf } from './Bundles';
import { type PictureFile, Sheets } from './Sheets';

/** What code gets for each kind of asset. */
export interface AssetKinds {
  /** Shared by all who ask for it: never change it. */
  json: unknown;
  text: string;
  bytes: Uint8Array;
  picture: Texture;
  /** The paths of a sheet's pictures; all of them are then in `Pictures`. */
  atlas: readonly string[];
  /** The packed file; the sound player unpacks it. */
  sound: Uint8Array;
  /** The font's family name. */
  font: string;
}

export type AssetKind = keyof AssetKinds;

const SHEET = '.atlas.json';

/** Paths are asked for without these. */
const ENDINGS: Record<AssetKind, readonly string[]> = {
  json: ['.json'],
  text: ['.txt', '.xml', '.glsl'],
  bytes: ['.bin'],
  picture: ['.webp', '.png', '.jpg'],
  atlas: [SHEET],
  sound: ['.mp3', '.ogg', '.m4a', '.wav'],
  font: ['.woff2', '.ttf'],
};

/** In the order in which a path without a kind is looked up. */
const KINDS: readonly AssetKind[] = ['json', 'picture', 'text', 'sound', 'font', 'atlas', 'bytes'];

/** What is asked for, before it is known where it lies. */
export interface AssetRequest {
  path: string;
  kind: AssetKind;
  /** Absent: the first loaded bundle that has the path. */
  bundle?: string;
}

interface Found {
  bundle: Bundle;
  /** With its ending. */
  file: string;
}

type Loaders = { [K in AssetKind]: (found: Found, path: string) => Promise<AssetKinds[K]> };

/** Everything that the game loads: by path, out of bundles, and always later than the call. */
export class Assets {
  static get I(): Assets {
    return only(Assets);
  }

  readonly bundles = new Bundles();
  /** Who shows a texture for long holds it here, and releases it in the end. */
  readonly sheets = new Sheets();
  /** May answer another path than the one asked for. */
  redirect: (path: string) => string = (path) => path;
  /** The endings of picture files that this machine can show, the best first. */
  textureFormats: readonly string[] = ENDINGS.picture;
  /** Each may change a request, such as the bundle that it goes to. */
  readonly steps: ((request: AssetRequest) => void)[] = [];
  /** Address → what came from there. A new version of a file has a new address. */
  private readonly kept = new Map<string, Promise<unknown>>();

  private readonly loaders: Loaders = {
    json: ({ bundle, file }) => this.keep(bundle.addressOf(file), () => this.bundles.document(bundle, file)),
    text: async ({ bundle, file }) => textOf(await this.bundles.file(bundle, file)),
    bytes: ({ bundle, file }) => this.bundles.file(bundle, file),
    picture: (found, path) => this.loadPicture(found, path),
    atlas: ({ bundle, file }) => this.loadSheet(bundle, file),
    sound: ({ bundle, file }) => this.bundles.file(bundle, file),
    font: ({ bundle, file }) => this.keep(bundle.addressOf(file), () => this.loadFont(bundle, file)),
  };

  async load<K extends AssetKind>(path: string, kind: K): Promise<AssetKinds[K]> {
    const request = this.requestFor(path, kind);
    const found = this.find(request);
    if (!found) throw new Error(`There is no ${kind} ${request.path}`);
    return this.loaders[kind](found, request.path);
  }

  /**
   * Downloads what `load` will need, behind all that is needed now. Nothing is decoded yet. What `canWait` keeps its place
   * in that queue even when it is asked for.
   */
  fetchAhead(path: string, kind: AssetKind, canWait = false): void {
    const request = this.requestFor(path, kind);
    const bundle = this.find(request)?.bundle;
    if (bundle) for (const file of this.filesOf(bundle, request)) this.bundles.fetchAhead(bundle, file, canWait);
  }

  /** For callers that want errors told, not thrown. `done` is never called within this call. */
  request<K extends AssetKind>(path: string, kind: K, done: (error?: Error, asset?: AssetKinds[K]) => void): void {
    this.load(path, kind).then(
      (asset) => done(undefined, asset),
      (error: unknown) => done(error instanceof Error ? error : new Error(String(error))),
    );
  }

  json<T = unknown>(path: string): Promise<T> {
    return this.load(path, 'json') as Promise<T>;
  }

  /** A picture file, or one out of a sheet. From then on `Pictures` has it, too. */
  picture(path: string): Promise<Texture> {
    return this.load(path, 'picture');
  }

  /** Makes a picture known before it comes: from then on `Pictures` has it, in its size. */
  async introduce(path: string): Promise<void> {
    const request = this.requestFor(path, 'picture');
    const found = this.find(request);
    if (!found) throw new Error(`There is no picture ${request.path}`);
    const { bundle, file } = found;
    const picture = file.endsWith(SHEET) ? bundle.find(file.slice(0, -SHEET.length), this.textureFormats) : file;
    if (picture === undefined) throw new Error(`The sheet ${file} has no picture`);
    const frames = picture === file ? request.path : ((await this.bundles.document(bundle, file)) as AtlasFile);
    this.sheets.introduce(this.pictureFile(bundle, picture), frames);
  }

  /** Whether a loaded bundle has it; nothing is loaded for the answer. */
  has(path: string, kind: AssetKind): boolean {
    return this.find({ path: this.redirect(path), kind }) !== undefined;
  }

  /** The files of a bundle that a request would load: those of a sheet are two. */
  filesOf(bundle: Bundle, { path, kind }: AssetRequest): string[] {
    const file = this.fileIn(bundle, path, kind);
    if (!file?.endsWith(SHEET)) return file === undefined ? [] : [file];
    const picture = bundle.find(file.slice(0, -SHEET.length), this.textureFormats);
    return picture === undefined ? [file] : [file, picture];
  }

  /** What a path without a kind stands for. */
  kindOf(path: string): AssetKind | undefined {
    return KINDS.find((kind) => this.has(path, kind));
  }

  /** A picture from anywhere, such as a player's portrait. */
  async remotePicture(url: string): Promise<Texture> {
    const load = (): Promise<Uint8Array> => this.bundles.downloader.get(url);
    await this.sheets.open({ address: url, width: 0, height: 0, load }, url);
    return known(url);
  }

  private requestFor(path: string, kind: AssetKind): AssetRequest {
    const request: AssetRequest = { path: this.redirect(path), kind };
    for (const step of this.steps) step(request);
    return request;
  }

  private find({ path, kind, bundle: only }: AssetRequest): Found | undefined {
    for (const bundle of this.bundles.all()) {
      if (only !== undefined && only !== bundle.name) continue;
      const file = this.fileIn(bundle, path, kind);
      if (file !== undefined) return { bundle, file };
    }
    return undefined;
  }

  private fileIn(bundle: Bundle, path: string, kind: AssetKind): string | undefined {
    const sheet = kind === 'picture' ? bundle.sheet(path) : undefined;
    if (sheet !== undefined) return sheet + SHEET;
    return bundle.find(path, kind === 'picture' ? this.textureFormats : ENDINGS[kind]);
  }

  private async loadPicture({ bundle, file }: Found, path: string): Promise<Texture> {
    if (file.endsWith(SHEET)) await this.loadSheet(bundle, file);
    else await this.sheets.open(this.pictureFile(bundle, file), path);
    return known(path);
  }

  /** Answers the paths of its pictures. */
  private async loadSheet(bundle: Bundle, file: string): Promise<readonly string[]> {
    const path = file.slice(0, -SHEET.length);
    const picture = bundle.find(path, this.textureFormats);
    if (picture === undefined) throw new Error(`The sheet ${path} has no picture`);
    const atlas = (await this.bundles.document(bundle, file)) as AtlasFile;
    await this.sheets.open(this.pictureFile(bundle, picture), atlas);
    return Object.keys(atlas.frames);
  }

  private pictureFile(bundle: Bundle, file: string): PictureFile {
    const { w = 1, h = 1 } = bundle.entry(file);
    return { address: bundle.addressOf(file), width: w, height: h, load: () => this.bundles.file(bundle, file) };
  }

  private async loadFont(bundle: Bundle, file: string): Promise<string> {
    const family = file.slice(file.lastIndexOf('/') + 1, file.lastIndexOf('.'));
    const machine = platform();
    if (!machine.addFont) return family;
    // Checked and tried again like every file.
    await this.bundles.file(bundle, file);
    await machine.addFont(family, bundle.addressOf(file));
    return family;
  }

  /** A failure is not kept: the next call tries again. */
  private keep<T>(address: string, load: () => Promise<T>): Promise<T> {
    const there = this.kept.get(address) as Promise<T> | undefined;
    if (there) return there;
    const coming = load();
    this.kept.set(address, coming);
    coming.catch(() => this.kept.delete(address));
    return coming;
  }
}

function known(path: string): Texture {
  const texture = Pictures.I.get(path);
  if (!texture) throw new Error(`The picture ${path} is not where the index says`);
  return texture;
}
