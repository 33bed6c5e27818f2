import { readFileSync } from 'node:fs';
import { skins } from '../../art/theme';
import type { AtlasFile } from '../../src/engine/assets/AtlasFile';
import { BUILD, filesUnder } from '../cache';
import type { Size } from './measure';

export const atlases = (): string[] => filesUnder(`${BUILD}/assets`).filter((file) => file.endsWith('.atlas.json'));

/** The pictures that the art build has drawn, and how large each is on the 800 × 1600 screen. */
export class Art {
  private readonly sizes = new Map<string, Size>();

  constructor(files: readonly string[] = atlases()) {
    for (const file of files) this.add(JSON.parse(readFileSync(file, 'utf8')) as AtlasFile);
  }

  add({ scale = 1, frames }: AtlasFile): void {
    for (const [name, { w, h, full }] of Object.entries(frames))
      this.sizes.set(name, { w: Math.round((full?.[0] ?? w) / scale), h: Math.round((full?.[1] ?? h) / scale) });
  }

  has(name: string): boolean {
    return name.startsWith('skin/') ? name.slice(5) in skins : this.sizes.has(name);
  }

  /** Plates have none: they take any. */
  sizeOf(name: string): Size | undefined {
    return name.startsWith('skin/') ? undefined : this.sizes.get(name);
  }

  /** The names after "Package/" of the pictures that belong to a package. */
  of(pack: string): string[] {
    const prefix = `${pack}/`;
    return [...this.sizes.keys()].filter((name) => name.startsWith(prefix)).map((name) => name.slice(prefix.length));
  }
}
