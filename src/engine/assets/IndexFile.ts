import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

/**
 * What a bundle holds: `index.VERSION.json` in its folder. All other files are named by their content, so a new version
 * makes a client fetch only what has changed.
 */
export interface IndexFile {
  /** The path of the program, for a bundle that has one. */
  script?: string;
  /** Digest → size. A pack is one JSON file that holds many small ones: path → document. */
  packs: Record<string, number>;
  /** By path with extension. */
  files: Record<string, FileEntry>;
  /** Sheet (path without ending) → the pictures in it. */
  sheets: Record<string, string[]>;
}

export interface FileEntry {
  digest: string;
  size: number;
  /** The digest of the pack that holds the file, which then has no file of its own. */
  pack?: string;
  /** A picture's pixels; without a screen they are all that is known of it. */
  w?: number;
  h?: number;
}

/** Under which a bundle's files are stored and checked. */
export function digestOf(file: Uint8Array): string {
  return bytesToHex(sha256(file)).slice(0, 16);
}

/** A bundle's version is the beginning of its index's digest; the index names the digests of all the rest. */
export function versionOf(index: Uint8Array): string {
  return digestOf(index).slice(0, 5);
}

export function fileName(path: string, entry: FileEntry): string {
  return `${entry.digest}${path.slice(path.lastIndexOf('.'))}`;
}

export function packName(digest: string): string {
  return `${digest}.pack.json`;
}

export function indexName(version: string): string {
  return `index.${version}.json`;
}

/** `settings.json` beside the page: what this build was made with. */
export interface SettingsFile {
  /** Bundle → version. */
  versions: Record<string, string>;
  /** Where remote bundles come from; empty for the page's own server. */
  server: string;
}
