import { Rectangle, Texture } from 'pixi.js';
import type { AtlasFile } from './assets/AtlasFile';
import { only } from './World';

/** The pictures that are in memory, by their resource path. Without a screen they have their size and no pixels. */
export class Pictures {
  static get I(): Pictures {
    return only(Pictures);
  }

  private readonly textures = new Map<string, Texture>();

  get(path: string): Texture | undefined {
    return this.textures.get(path);
  }

  has(path: string): boolean {
    return this.textures.has(path);
  }

  add(path: string, texture: Texture): void {
    this.textures.set(path, texture);
  }

  /** Makes every frame of a sheet known; the sheet's scale becomes the texture's resolution. */
  addAtlas(file: AtlasFile, sheet: Texture): void {
    const scale = file.scale ?? 1;
    const units = (x: number, y: number, w: number, h: number): Rectangle =>
      new Rectangle(x / scale, y / scale, w / scale, h / scale);
    sheet.source.resolution = scale;
    for (const [path, f] of Object.entries(file.frames)) {
      const full = f.full ?? [f.w, f.h, 0, 0];
      const border = f.border?.map((one) => one / scale);
      this.textures.set(
        path,
        new Texture({
          source: sheet.source,
          frame: units(f.x, f.y, f.w, f.h),
          orig: units(0, 0, full[0], full[1]),
          ...(f.full ? { trim: units(full[2], full[3], f.w, f.h) } : {}),
          ...(border
            ? {
                defaultBorders: {
                  left: border[0] ?? 0,
                  top: border[1] ?? 0,
                  right: border[2] ?? 0,
                  bottom: border[3] ?? 0,
                },
              }
            : {}),
        }),
      );
    }
  }
}
