import { Texture, TextureSource } from 'pixi.js';
import { Pictures } from '../Pictures';
import { platform } from '../platform/Platform';
import type { AtlasFile } from './AtlasFile';
import { SheetSource } from './SheetSource';

export interface PictureFile {
  /** A new version has a new address. */
  address: string;
  /** 0 when only the file itself knows. */
  width: number;
  height: number;
  load(): Promise<Uint8Array>;
}

/**
 * Loads picture files, makes their pictures known to `Pictures`, and counts who holds them. A picture that nobody holds
 * stays known and can be shown; it may only come a frame or two late.
 */
export class Sheets {
  /** Brings a sheet to the graphics card; the screen puts its function here. */
  upload: (source: TextureSource) => void = () => {};
  private readonly coming = new Map<string, Promise<TextureSource>>();
  private readonly held = new Map<TextureSource, number>();
  private kept: Set<TextureSource> | undefined;
  private readonly all: SheetSource[] = [];

  /** What the sheets take on the graphics card now. */
  get bytes(): number {
    return this.all.reduce((sum, one) => sum + (one.isMissing ? 0 : 4 * one.pixelWidth * one.pixelHeight), 0);
  }

  /** Makes the sheet's pictures known, or the whole file as one when `frames` is a path. Ends when they can be drawn. */
  async open(file: PictureFile, frames: AtlasFile | string): Promise<void> {
    let coming = this.coming.get(file.address);
    if (!coming) {
      coming = this.load(file, frames);
      this.coming.set(file.address, coming);
      coming.catch(() => this.coming.delete(file.address));
    }
    const source = await coming;
    if (source instanceof SheetSource) await source.wake();
    this.used(source);
  }

  /** Makes the pictures known at once, with their sizes; they show when `open` has brought them, or when they are drawn. */
  introduce(file: PictureFile, frames: AtlasFile | string): void {
    if (this.coming.has(file.address) || file.width === 0) return;
    this.coming.set(file.address, Promise.resolve(this.add(file, frames, this.asleep(file))));
  }

  /** Whether the texture can only be drawn when a file has come. */
  lacks({ source }: Pick<Texture, 'source'>): boolean {
    return source instanceof SheetSource && source.isNew;
  }

  /** Keeps the texture, and with it all of its sheet, ready to be drawn until it is released as often. */
  hold({ source }: Pick<Texture, 'source'>): void {
    this.count(source, 1);
    this.keep(source);
  }

  release({ source }: Pick<Texture, 'source'>): void {
    this.count(source, -1);
  }

  holders({ source }: Pick<Texture, 'source'>): number {
    return this.held.get(source) ?? 0;
  }

  /**
   * While this is on, every sheet that comes into use is held: nothing in a battle may appear late. What the screens
   * behind it hold may leave the graphics card meanwhile, and comes back at the end.
   */
  keepAll(on: boolean): void {
    const before = this.kept;
    this.kept = on ? (before ?? new Set()) : undefined;
    for (const source of on ? [] : (before ?? [])) {
      this.release({ source });
      // At once, or the graphics card would carry it beside all that comes back now.
      if (source instanceof SheetSource && !this.held.has(source)) source.unload();
    }
    for (const source of this.held.keys()) this.pin(source);
  }

  /** `keepAll` no longer holds the texture, unless somebody else does, too: it will not be shown again. */
  leave({ source }: Pick<Texture, 'source'>): void {
    if (this.holders({ source }) === 1 && this.kept?.delete(source)) this.count(source, -1);
  }

  private used(source: TextureSource): void {
    if (source instanceof SheetSource) this.upload(source);
    this.keep(source);
  }

  private keep(source: TextureSource): void {
    if (!this.kept || this.kept.has(source)) return;
    this.kept.add(source);
    this.count(source, 1);
  }

  private count(source: TextureSource, change: number): void {
    const holders = Math.max(0, this.holders({ source }) + change);
    if (holders > 0) this.held.set(source, holders);
    else this.held.delete(source);
    this.pin(source);
  }

  private pin(source: TextureSource): void {
    if (!(source instanceof SheetSource)) return;
    const stays = this.held.has(source) && (this.kept?.has(source) ?? true);
    source.autoGarbageCollect = !stays;
    if (stays) source.want();
  }

  private async load(file: PictureFile, frames: AtlasFile | string): Promise<TextureSource> {
    return this.add(file, frames, await this.sourceOf(file));
  }

  private add(file: PictureFile, frames: AtlasFile | string, source: TextureSource): TextureSource {
    if (source instanceof SheetSource) this.all.push(source);
    const whole = new Texture({ source, label: file.address });
    if (typeof frames === 'string') Pictures.I.add(frames, whole);
    else Pictures.I.addAtlas(frames, whole);
    return source;
  }

  private async sourceOf({ address, width, height, load }: PictureFile): Promise<TextureSource> {
    const decodePicture = platform().decodePicture?.bind(platform());
    if (!decodePicture) {
      // Whether a stranger's picture exists shows only when it is fetched.
      if (width === 0) await load();
      return new TextureSource({ label: address, width: width || 1, height: height || 1 });
    }
    const packed = await load();
    const decode = (): Promise<ImageBitmap> => decodePicture(packed);
    const bitmap = await decode();
    return new SheetSource(address, bitmap, bitmap, decode, (source) => this.used(source));
  }

  private asleep(file: PictureFile): TextureSource {
    const machine = platform();
    if (!machine.decodePicture)
      return new TextureSource({ label: file.address, width: file.width, height: file.height });
    let packed: Promise<Uint8Array> | undefined;
    const decode = async (): Promise<ImageBitmap> => {
      packed ??= file.load();
      // The next one who needs it tries again.
      packed.catch(() => (packed = undefined));
      return machine.decodePicture?.(await packed) as Promise<ImageBitmap>;
    };
    return new SheetSource(file.address, file, undefined, decode, (source) => this.used(source));
  }
}
