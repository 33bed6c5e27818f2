import * as fs from 'node:fs';
import { join } from 'node:path';

/** Texts by name that outlive the server. Names are the server's own, never a client's. */
export interface Store {
  names(): string[];
  read(name: string): string | undefined;
  write(name: string, text: string): void;
  /** The text that the last `write` has replaced, if the store keeps it. */
  readBefore?(name: string): string | undefined;
}

/** The object or list that a text holds; undefined for one that is damaged or missing. */
export function parse(text = ''): object | undefined {
  try {
    const found: unknown = JSON.parse(text);
    return found instanceof Object ? found : undefined;
  } catch {
    return undefined;
  }
}

export class MemoryStore implements Store {
  private readonly texts = new Map<string, string>();

  names(): string[] {
    return [...this.texts.keys()];
  }

  read(name: string): string | undefined {
    return this.texts.get(name);
  }

  write(name: string, text: string): void {
    this.texts.set(name, text);
  }
}

/** What a folder needs of the file system; a test gives one that dies halfway. */
export interface Disk {
  mkdirSync(path: string, options: { recursive: true }): unknown;
  readdirSync(path: string): string[];
  readFileSync(path: string, encoding: 'utf8'): string;
  openSync(path: string, flags: string, mode?: number): number;
  writeSync(file: number, bytes: Uint8Array, from: number): number;
  fsyncSync(file: number): void;
  closeSync(file: number): void;
  renameSync(from: string, to: string): void;
  copyFileSync(from: string, to: string): void;
}

const ENDING = '.json';

/** Somebody may have put a folder into the place of a file. */
const MISSING: readonly unknown[] = ['ENOENT', 'EISDIR'];

function ifThere<T>(use: () => T): T | undefined {
  try {
    return use();
  } catch (error) {
    if (error instanceof Error && 'code' in error && MISSING.includes(error.code)) return undefined;
    throw error;
  }
}

/**
 * One file per text. A new text is written whole beside the old one and then takes its name, so a kill at any moment
 * leaves either the old or the new one, never a part.
 */
export class FolderStore implements Store {
  constructor(
    private readonly folder: string,
    private readonly disk: Disk = fs,
  ) {
    disk.mkdirSync(folder, { recursive: true });
  }

  names(): string[] {
    const files = this.disk.readdirSync(this.folder);
    return files.filter((file) => file.endsWith(ENDING)).map((file) => file.slice(0, -ENDING.length));
  }

  read(name: string): string | undefined {
    return ifThere(() => this.disk.readFileSync(this.path(name), 'utf8'));
  }

  readBefore(name: string): string | undefined {
    return ifThere(() => this.disk.readFileSync(`${this.path(name)}.before`, 'utf8'));
  }

  write(name: string, text: string): void {
    const path = this.path(name);
    const bytes = Buffer.from(text);
    const file = this.disk.openSync(`${path}.new`, 'w', 0o600);
    try {
      for (let at = 0; at < bytes.length;) at += this.disk.writeSync(file, bytes, at);
      this.disk.fsyncSync(file);
    } finally {
      this.disk.closeSync(file);
    }
    ifThere(() => this.disk.copyFileSync(path, `${path}.before`));
    this.disk.renameSync(`${path}.new`, path);
    this.keepNames();
  }

  /** Makes the new name itself last through a loss of power. Not every system can; the text is whole either way. */
  private keepNames(): void {
    try {
      const folder = this.disk.openSync(this.folder, 'r');
      this.disk.fsyncSync(folder);
      this.disk.closeSync(folder);
    } catch {
      // The rename has happened: the caller must not take this for a failed write.
    }
  }

  private path(name: string): string {
    return join(this.folder, name + ENDING);
  }
}
