/*
 * Judges the art by measured pixels instead of by eye. Pictures become SVG, `pixelsOf` turns that
 * into a list of colour values, and each test reduces the list to brightness, hue or position and
 * compares it with a limit. The limits are what a change of the art has to respect: stages and
 * heroes that can be told apart in grey, weapons of more than one colour, and figures that stay
 * inside their frame.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { atlases } from '../../../art/atlases';
import { redrawn } from '../../../art/figures/redrawn';
import { weapons } from '../../../art/figures/weapons';
import { heroes } from '../../../art/heroes';
import type { Picture } from '../../../art/Picture';
import { piecePictures } from '../../../art/pieces';
import { plant } from '../../../art/rigs/plant';
import { gardenLooks } from '../../../art/scenes/gardenLooks';
import { zombies } from '../../../art/zombies';
import { hero } from '../../../config/hero';
import { range } from '../../../config/row';
import { drawSvg, pictureSvg } from '../../../tools/art/draw';

/** A cell of the board on a phone that is 390 pixels wide. */
const CELL = 56;

/**
 * Gives one [r, g, b, a] per pixel, row after row. `ensureAlpha` matters: without a fourth channel
 * the steps of 4 would run across pixel borders. `range` includes its last number, hence the -1.
 */
async function pixelsOf(svg: string, w: number, h: number, scale: number): Promise<number[][]> {
  const data = await sharp(await drawSvg(svg, w, h, scale))
    .ensureAlpha()
    .raw()
    .toBuffer();
  return range(0, data.length / 4 - 1).map((at) => [...data.subarray(at * 4, at * 4 + 4)]);
}

/**
 * Relative luminance from 0 to 1, with the power 2.2 standing for the sRGB curve. Alpha is
 * ignored, so callers have to sort out transparent pixels themselves.
 */
const luminance = ([r = 0, g = 0, b = 0]: readonly number[]): number =>
  0.2126 * (r / 255) ** 2.2 + 0.7152 * (g / 255) ** 2.2 + 0.0722 * (b / 255) ** 2.2;

/** What the clip of a stage does to a piece. */
function poseOf(stage: number): { size: number; pictures: Picture[] } {
  const tracks = plant.clips[`stage${stage}`]?.tracks ?? [];
  // A stage without a `scaleX` track gives NaN, and no comparison of sizes holds for that, so the
  // test of growing plants fails for it.
  return {
    size: Number(tracks.find(({ what }) => what === 'scaleX')?.keys[0]?.[1]),
    pictures: tracks.flatMap(({ what, keys }) =>
      what === 'picture' ? (piecePictures[String(keys[0]?.[1])] ?? []) : [],
    ),
  };
}

const GROWN = range(1, Math.max(...hero.battle_info.map(({ stage }) => stage)));

test('no two stages of a hero look alike, also in grey and as small as on a phone', async () => {
  const greys = await Promise.all(
    GROWN.map(async (stage) => {
      const { size, pictures } = poseOf(stage);
      // The order of the picture tracks in the clip counts: the first is taken as the plate, the
      // second as the rank.
      const [plate = '', rank = ''] = pictures.map((one) => pictureSvg(one, ...(one.size ?? [0, 0])));
      // The widest of the first heroes hides most of its plate.
      const figure = `<g transform="translate(58 92) scale(${size}) translate(-56 -109)">${pictureSvg(heroes.ShiLaiMu, 112, 112)}</g>`;
      const svg = `<rect width="116" height="116" fill="#634128"/>${plate}${figure}<g transform="translate(13 85)">${rank}</g>`;
      // Drawn at 56 pixels for 116 units. The power 1 / 2.2 turns light back into grey as the eye
      // grades it, so a step of 0.2 means about the same in dark and bright places.
      return (await pixelsOf(svg, 116, 116, CELL / 116)).map((pixel) => luminance(pixel) ** (1 / 2.2));
    }),
  );
  const alike = greys.flatMap((one, at) =>
    greys.slice(0, at).flatMap((other, before) => {
      // The share of pixels whose grey differs by more than 0.2. Of the 56 × 56 = 3136 pixels at
      // least some 565 must differ, or the pair is reported with its share. Each pair is compared
      // once, the later stage with those before it.
      const apart = one.filter((grey, pixel) => Math.abs(grey - (other[pixel] ?? 0)) > 0.2).length / one.length;
      return apart < 0.18 ? [`${before + 1} and ${at + 1}: ${apart}`] : [];
    }),
  );
  expect(alike).toEqual([]);
});

test('a plant is larger with every stage', () => {
  for (const stage of GROWN.slice(1)) expect(poseOf(stage).size).toBeGreaterThan(poseOf(stage - 1).size);
});

test('the first four heroes stand out from the cells of every garden, and from each other in grey', async () => {
  const lights = await Promise.all(
    [heroes.BingShuang, heroes.TouDanShou, heroes.ErMo, heroes.ShiLaiMu].map(async (one) => {
      // Fully opaque pixels alone, as the smoothed rim would mix in values that belong to no
      // colour of the figure.
      const solid = (await pixelsOf(pictureSvg(one, 112, 112), 112, 112, 1)).filter((pixel) => pixel[3] === 255);
      // Without the lines.
      const body = solid
        .map(luminance)
        .filter((light) => light > 0.06)
        .sort((a, b) => a - b);
      // The median, so a few very bright or dark spots do not shift the brightness of a hero.
      return body[body.length >> 1] ?? 0;
    }),
  );
  // The contrast ratio of the WCAG, with the lighter value first.
  const contrast = (light: number, dark: number): number => (light + 0.05) / (dark + 0.05);
  // A soil is one number of the form 0xRRGGBB, taken apart into its three channels.
  const soils = Object.values(gardenLooks).map(({ soil }) => luminance([soil >> 16, (soil >> 8) & 255, soil & 255]));
  // The darkest hero against the lightest soil is the worst case, so this covers all pairs.
  expect(contrast(Math.min(...lights), Math.max(...soils))).toBeGreaterThan(2);
  // Relies on the heroes above being listed from light to dark. `slice(1)` shifts the index, so
  // `lights[at]` is the hero before `light`; if neighbours differ enough, those further apart do
  // as well.
  lights.slice(1).forEach((light, at) => expect(contrast(lights[at] ?? 0, light)).toBeGreaterThan(1.12));
});

test('what is larger than an item cell is drawn by our own hand', () => {
  // The size of a sign is a share of the shorter side of its picture, and 1 if not given. At 112 ×
  // 112 a sign of 0.8 covers 89.6 and may stay, while one without a size covers 112 and is
  // reported.
  const borrowed = atlases.flatMap(({ pictures, size }) =>
    Object.entries(pictures).flatMap(([name, picture]) =>
      picture.layers
        .filter(({ of }) => !/^(own|word):/.test(of) && !(of in redrawn))
        .filter((sign) => (sign.size ?? 1) * Math.min(...(picture.size ?? size)) > 100)
        .map(({ of }) => `${name}: ${of}`),
    ),
  );
  expect(borrowed, 'figures/redrawn.ts has none of these').toEqual([]);
});

/** The part of a figure that is not of its main colour: of another hue, or grey where the rest is not. */
function besidesMainColour(pixels: readonly number[][]): number {
  const hues = pixels
    .filter((pixel) => pixel[3] === 255 && luminance(pixel) > 0.06)
    .map(([r = 0, g = 0, b = 0]) => {
      const most = Math.max(r, g, b);
      const span = most - Math.min(r, g, b);
      // A spread below 15% of the strongest channel counts as grey, which has no hue and is kept
      // as undefined.
      if (span < most * 0.15) return undefined;
      return 60 * (most === r ? (g - b) / span + 6 : most === g ? (b - r) / span + 2 : (r - g) / span + 4);
    });
  // The shorter way around the colour circle: 350 and 10 give (340 + 540) % 360 - 180 = -20, so
  // they are 20 degrees apart and count as one hue. Grey differs from every hue and equals grey.
  const apart = (one?: number, other?: number): boolean =>
    one === undefined || other === undefined ? one !== other : Math.abs(((one - other + 540) % 360) - 180) > 25;
  // Tries 36 hues, ten degrees apart, and grey as the last candidate for the main colour. The
  // candidate that leaves the fewest pixels over is the main colour, and what it leaves is the
  // result.
  const parts = range(0, 36).map((at) => hues.filter((hue) => apart(hue, at < 36 ? at * 10 : undefined)).length);
  return Math.min(...parts) / hues.length;
}

test('no weapon is of one colour', async () => {
  const parts = await Promise.all(
    Object.keys(weapons).map(async (hero) => {
      const svg = pictureSvg({ layers: [{ of: `own:weapon${hero}` }] }, 100, 100);
      return [hero, besidesMainColour(await pixelsOf(svg, 100, 100, 1))] as const;
    }),
  );
  // At least 12% of a weapon has to differ from its main colour.
  expect(parts.filter(([, part]) => part < 0.12)).toEqual([]);
});

test('no hero, no weapon and no part of a zombie is cut off by the edge of its picture', async () => {
  const parts = Object.keys(zombies).flatMap((kind) => [`zombieHead${kind}`, `zombieBody${kind}`]);
  const arms = Object.keys(weapons).map((hero) => `weapon${hero}`);
  const cut: string[] = [];
  for (const name of [...Object.keys(heroes), ...arms, ...parts]) {
    const pixels = await pixelsOf(pictureSvg({ layers: [{ of: `own:${name}` }] }, 100, 100), 100, 100, 1);
    // The dark outline may touch the edge, the figure's own colours may not.
    const isEdge = (at: number): boolean => at < 100 || at >= 9900 || at % 100 === 0 || at % 100 === 99;
    // Pixels are numbered row by row in a square of 100, so 0 to 99 is the top row, 9900 and above
    // the bottom one, and the remainders 0 and 99 are the sides. Alpha up to 200 is passed over as
    // a soft rim.
    if (pixels.some((pixel, at) => isEdge(at) && (pixel[3] ?? 0) > 200 && luminance(pixel) > 0.06)) cut.push(name);
  }
  expect(cut).toEqual([]);
});
