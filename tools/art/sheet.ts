/*
 * Has all pictures of one atlas drawn, keeps those with a name that holds the wanted part, and
 * lays them out in a grid of equal cells. Each picture is fitted into its cell with a label below
 * it, and all are composited onto one green ground that is written as a PNG.
 */
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { atlases } from '../../art/atlases';
import { refuse } from '../refuse';
import { draw } from './build';

/**
 * Draws an atlas's pictures side by side, to look at them:
 * node tools/run.mjs tools/art/sheet.ts ATLAS FILE.png [part of a name] [width of a picture]
 */
const [atlasName, file = 'sheet.png', part = '', width = '110'] = process.argv.slice(2);
const atlas = atlases.find(({ name }) => name === atlasName);
if (!atlas) refuse(`There is no atlas "${atlasName}"; there are ${atlases.map(({ name }) => name).join(', ')}.`);

/**
 * The 22 pixels beyond the picture hold its margins and label: at width 110 a cell has 132, so ten
 * columns fill 1320.
 */
const CELL = Number(width) + 22;
const COLUMNS = Math.max(1, Math.floor(1320 / CELL));
/**
 * An empty part is in every name, so without that argument nothing is filtered by name.
 */
const chosen = (await draw(atlas)).filter(({ names }) => names.some((name) => name.includes(part)));
if (chosen.length === 0) refuse(`No name in "${atlasName}" holds "${part}".`);
const tiles = await Promise.all(
  chosen.map(async ({ png, names }, at) => {
    const side = CELL - 22;
    const fitted = await sharp(png).resize(side, side, { fit: 'contain', background: '#0000' }).png().toBuffer();
    // Cells fill row by row: with ten columns of 132, index 23 is in column 3 of row 2, at 396,
    // 264.
    const left = (at % COLUMNS) * CELL;
    const top = Math.floor(at / COLUMNS) * CELL;
    const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${CELL}" height="16"><text x="${CELL / 2}" y="12" font-size="10" font-family="DejaVu Sans, sans-serif" fill="#fff" text-anchor="middle">${names[0]?.split('/').slice(-2).join('/')}</text></svg>`;
    return [
      { input: fitted, left: left + 11, top: top + 3 },
      { input: Buffer.from(label), left, top: top + CELL - 18 },
    ];
  }),
);
const height = Math.ceil(chosen.length / COLUMNS) * CELL;
const ground = { width: COLUMNS * CELL, height, channels: 4, background: '#5a9a4a' } as const;
writeFileSync(file, await sharp({ create: ground }).composite(tiles.flat()).png().toBuffer());
