import { ImageSource, Texture, TextureSource } from 'pixi.js';
import { Pictures } from '../Pictures';
import { platform } from '../platform/Platform';
import { Time } from '../Time';
import type { AtlasFile } from './AtlasFile';

/** A sheet that nobody has held for so many seconds is forgotten; a window opened again before that finds it at once. */
const IDLE = 60;

export interface PictureFile {
  /** A new version has a new address. */
  address: string;
  /** 0 when only the file itself knows. */
  width: number;
  height: number;
  load(): Promise<Uint8Array>;
}

/** A loaded picture file. */
interface Sheet {
  address: string;
  /** The pictures that it made known. */
  paths: string[];
  holders: number;
  /** When the last holder let go. */
  idleSince: number;
}

/** Loads picture files, makes their pictures known to `Pictures`, and counts who holds them. */
export class Sheets {
  private readonly coming = new Map<string, Promise<void>>();
  private readonly sheets = new Map<TextureSource, Sheet>();

  /** Makes the sheet's pictures known, or the whole file as one when `frames` is a path. */
  open(file: PictureFile, frames: AtlasFile | string): Promise<void> {
    const there = this.coming.get(file.address);
    if (there) return there;
    this.forgetIdle();
    const coming = this.load(file, frames);
    this.coming.set(file.address, coming);
    coming.catch(() => this.coming.delete(file.address));
    return coming;
  }

  /** Keeps the texture, and with it all of its sheet, until it is released as often. */
  hold({ source }: Texture): void {
    const sheet = this.sheets.get(source);
    if (sheet) sheet.holders += 1;
  }

  release({ source }: Texture): void {
    const sheet = this.sheets.get(source);
    if (!sheet || sheet.holders === 0) return;
    sheet.holders -= 1;
    sheet.idleSince = Time.I.now;
  }

  holders({ source }: Texture): number {
    return this.sheets.get(source)?.holders ?? 0;
  }

  private async load(file: PictureFile, frames: AtlasFile | string): Promise<void> {
    const source = await sourceOf(file);
    const whole = new Texture({ source, label: file.address });
    if (typeof frames === 'string') Pictures.I.add(frames, whole);
    else Pictures.I.addAtlas(frames, whole);
    const paths = typeof frames === 'string' ? [frames] : Object.keys(frames.frames);
    this.sheets.set(source, { address: file.address, paths, holders: 0, idleSince: Time.I.now });
  }

  /**
   * Nothing is destroyed: should a sprite still show a forgotten picture, it stays whole, and its memory is freed with
   * the sprite.
   */
  private forgetIdle(): void {
    for (const [source, { address, paths, holders, idleSince }] of this.sheets) {
      if (holders > 0 || Time.I.now - idleSince < IDLE) continue;
      this.sheets.delete(source);
      this.coming.delete(address);
      for (const path of paths) if (Pictures.I.get(path)?.source === source) Pictures.I.remove(path);
    }
  }
}

async function sourceOf({ address, width, height, load }: PictureFile): Promise<TextureSource> {
  const machine = platform();
  if (!machine.decodePicture) {
    // Whether a stranger's picture exists shows only when it is fetched.
    if (width === 0) await load();
    return new TextureSource({ label: address, width: width || 1, height: height || 1 });
  }
  const resource = await machine.decodePicture(await load());
  return new ImageSource({ label: address, resource, alphaMode: 'premultiply-alpha-on-upload' });
}
