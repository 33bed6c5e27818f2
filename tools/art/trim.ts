import sharp from 'sharp';
import { hashOf, remembered } from '../cache';
import type { Drawn } from './pack';

/** Nobody sees a pixel that is no more opaque than this. */
const FAINT = 2;
/** Empty pixels that stay around a picture, so that its edge is soft when it is stretched. */
const MARGIN = 1;

type Box = [left: number, top: number, width: number, height: number];

/** Cuts off a picture's empty edges, which are a fifth of all pixels. The game still sees its full size. */
export async function trimmed(one: Drawn): Promise<Drawn> {
  if (one.border || one.whole) return one;
  const found = await remembered('boxes', hashOf(one.png, `${FAINT} ${MARGIN}`), async () =>
    Buffer.from(JSON.stringify(await boxOf(one))),
  );
  const [left, top, w, h] = JSON.parse(Buffer.from(found).toString()) as Box;
  return w === one.w && h === one.h ? one : { ...one, w, h, full: [one.w, one.h, left, top] };
}

async function boxOf({ png, w, h }: Drawn): Promise<Box> {
  const alpha = await sharp(png).ensureAlpha().extractChannel('alpha').raw().toBuffer();
  let [left, top, right, bottom] = [w, h, -1, -1];
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      if ((alpha[y * w + x] ?? 0) <= FAINT) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  }
  if (right < 0) return [0, 0, 1, 1];
  [left, top] = [Math.max(0, left - MARGIN), Math.max(0, top - MARGIN)];
  return [left, top, Math.min(w, right + 1 + MARGIN) - left, Math.min(h, bottom + 1 + MARGIN) - top];
}
