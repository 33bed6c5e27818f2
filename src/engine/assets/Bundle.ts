import { type FileEntry, type IndexFile, fileName, packName } from './IndexFile';

/** What one version of an asset is made of; two bundles compare it to see whether they hold the same. */
export interface AssetInfo {
  uuid: string;
  ver: string;
  nativeVer: string;
  packs: { uuid: string; ver: string; nativeVer: string }[];
}

/** The table of a loaded bundle: which files there are, and where they come from. */
export class Bundle {
  private readonly sheetOf = new Map<string, string>();

  constructor(
    readonly name: string,
    readonly version: string,
    readonly index: IndexFile,
    /** The address of the bundle's folder, with a slash at its end. May change when a server fails. */
    public base: string,
  ) {
    for (const [sheet, pictures] of Object.entries(index.sheets)) {
      for (const picture of pictures) this.sheetOf.set(picture, sheet);
    }
  }

  /** The full path of a file, from its path without ending and the endings that will do. */
  find(path: string, endings: readonly string[]): string | undefined {
    if (Object.hasOwn(this.index.files, path)) return path;
    for (const ending of endings) {
      if (Object.hasOwn(this.index.files, path + ending)) return path + ending;
    }
    return undefined;
  }

  /** The sheet that holds a picture. */
  sheet(picture: string): string | undefined {
    return this.sheetOf.get(picture);
  }

  entry(file: string): FileEntry {
    const found = this.index.files[file];
    if (!found) throw new Error(`The bundle ${this.name} has no ${file}`);
    return found;
  }

  addressOf(file: string): string {
    return this.base + fileName(file, this.entry(file));
  }

  addressOfPack(digest: string): string {
    return this.base + packName(digest);
  }

  info(file: string): AssetInfo | undefined {
    const entry = Object.hasOwn(this.index.files, file) ? this.index.files[file] : undefined;
    if (!entry) return undefined;
    const packs = entry.pack ? [{ uuid: entry.pack, ver: entry.pack, nativeVer: '' }] : [];
    return { uuid: file, ver: entry.digest, nativeVer: entry.pack ? '' : entry.digest, packs };
  }
}
