import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import type { AtlasFile, AtlasFrame } from '../../src/engine/assets/AtlasFile';
import { hashOf, remembered, writeFile } from '../cache';

/** A drawn picture, ready to be packed. */
export interface Drawn {
  names: string[];
  png: Uint8Array;
  /** In pixels. */
  w: number;
  h: number;
  border?: [number, number, number, number];
  /** Its empty edges must stay. */
  whole?: boolean;
  /** The size of `png` and the place of `w` × `h` in it, when its empty edges are left out. */
  full?: AtlasFrame['full'];
}

/** The widest texture that every phone takes. */
const SIDE = 2048;
/** Each picture's edge pixels are repeated around it: a stretched picture would fade into the gap otherwise. */
const RIM = 1;

/** Writes pictures as `<path>.atlas.json` with `<path>.webp`, and as many further sheets as they need; answers the files. */
export async function writeAtlas(path: string, drawn: Drawn[], scale: number, quality: number): Promise<string[]> {
  const written: string[] = [];
  const packer = new MaxRectsPacker<Placed>(SIDE, SIDE, 1, {
    smart: true,
    pot: false,
    square: false,
    allowRotation: false,
  });
  packer.addArray(drawn.map((one) => ({ one, x: 0, y: 0, width: one.w + 2 * RIM, height: one.h + 2 * RIM })));
  for (const [at, bin] of packer.bins.entries()) {
    const sheet = at === 0 ? path : `${path}-${at + 1}`;
    const frames: Record<string, AtlasFrame> = {};
    for (const { one, x, y } of bin.rects) {
      const frame: AtlasFrame = { x: x + RIM, y: y + RIM, w: one.w, h: one.h };
      if (one.border) frame.border = one.border;
      if (one.full) frame.full = one.full;
      for (const name of one.names) frames[name] = frame;
    }
    const key = hashOf(
      ...bin.rects.flatMap(({ one, x, y }) => [`${x},${y}${one.full?.join() ?? ''}`, one.png]),
      `${quality} 5`,
    );
    writeFile(`${sheet}.webp`, await remembered('sheets', key, () => paint(bin.rects, bin.width, bin.height, quality)));
    const file: AtlasFile = { scale, frames };
    writeFile(`${sheet}.atlas.json`, JSON.stringify(file));
    written.push(`${sheet}.webp`, `${sheet}.atlas.json`);
  }
  return written;
}

interface Placed {
  one: Drawn;
  x: number;
  y: number;
  width: number;
  height: number;
}

async function paint(placed: Placed[], width: number, height: number, quality: number): Promise<Uint8Array> {
  const soft = await Promise.all(placed.map(({ one }) => fadesOut(one)));
  const isSoft = soft.includes(true);
  const layers = await Promise.all(
    placed.map(async ({ one, x, y }, at) => {
      const around = { top: RIM, bottom: RIM, left: RIM, right: RIM, extendWith: 'copy' } as const;
      const [, , left = 0, top = 0] = one.full ?? [];
      const cut = sharp(one.png).extract({ left, top, width: one.w, height: one.h });
      const input = await cut.extend(around).ensureAlpha().raw().toBuffer();
      // A soft neighbour makes the encoder keep every step, and edges would cost a third more.
      if (quality < 100 && isSoft && !soft[at]) coarsenAlpha(input);
      return { input, raw: { width: one.w + 2 * RIM, height: one.h + 2 * RIM, channels: 4 as const }, left: x, top: y };
    }),
  );
  const empty = { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } as const;
  const sheet = sharp({ create: empty }).composite(layers);
  const how = quality >= 100 ? { lossless: true } : { quality, alphaQuality: isSoft ? 100 : 70, smartSubsample: true };
  return sheet.webp({ ...how, effort: 5 }).toBuffer();
}

/** To sixteen steps. */
function coarsenAlpha(pixels: Buffer): void {
  for (let at = 3; at < pixels.length; at += 4) pixels[at] = 17 * Math.round((pixels[at] ?? 0) / 17);
}

/** Light and shadow. The sixteen steps of opacity that are enough for a figure's edge would show in them as rings. */
async function fadesOut({ png }: Drawn): Promise<boolean> {
  const alphas = await sharp(png).ensureAlpha().extractChannel('alpha').raw().toBuffer();
  return alphas.filter((alpha) => alpha > 0 && alpha < 250).length > alphas.length / 5;
}
