/*
 * Lays pictures out in a grid of five columns and two rows, each under its caption, and writes as
 * many PNG files as that takes. Each round of the loop makes one sheet and collects its path for
 * the caller; without tiles nothing is written and the answer is empty.
 */
import sharp from 'sharp';
import { writeFile } from '../cache';

export interface Tile {
  caption: string;
  png: Uint8Array;
}

const [COLUMNS, ROWS] = [5, 2];
const [GAP, CAPTION] = [8, 24];

/** Writes screens of one size side by side, as `<path>-1.png` and so on; answers the files. */
export async function writeContactSheets(path: string, tiles: readonly Tile[], width: number, height: number) {
  const written: string[] = [];
  const [across, down] = [width + GAP, height + CAPTION];
  for (let from = 0; from < tiles.length; from += COLUMNS * ROWS) {
    const some = tiles.slice(from, from + COLUMNS * ROWS);
    const layers = some.flatMap(({ caption, png }, at) => {
      // At 400 pixels wide, the seventh tile (`at` is 6) lands at left 408, in the second row.
      const [left, top] = [(at % COLUMNS) * across, Math.floor(at / COLUMNS) * down];
      const words = `<svg width="${width}" height="${CAPTION}"><text x="2" y="18" font-size="17" font-family="sans-serif" fill="#fff">${caption}</text></svg>`;
      return [
        { input: Buffer.from(words), left, top },
        { input: Buffer.from(png), left, top: top + CAPTION },
      ];
    });
    // A sheet that is not full shrinks: three tiles make three columns and one row.
    const size = { width: Math.min(COLUMNS, some.length) * across, height: Math.ceil(some.length / COLUMNS) * down };
    const sheet = sharp({ create: { ...size, channels: 3, background: '#222' } }).composite(layers);
    const file = `${path}-${written.length + 1}.png`;
    writeFile(file, await sheet.png().toBuffer());
    written.push(file);
  }
  return written;
}
