/*
 * Turns the descriptions of skins, pictures, sounds and effects into files in the game's bundles.
 * For an atlas, `draw` makes PNGs with their names and borders, `trimmed` and `sheetsOf` work on
 * these, and `writeAtlas` writes the sheets and answers their paths. The paths gather in one set,
 * and old files may go when that set is complete. Fonts are a second step with inputs of their
 * own.
 */
import { rmSync } from 'node:fs';
import { type Atlas, atlases } from '../../art/atlases';
import { effects } from '../../art/effects';
import { music } from '../../art/music';
import type { Picture } from '../../art/Picture';
import { rigs } from '../../art/rigs';
import { sounds } from '../../art/sounds';
import { templates } from '../../art/templates';
import { borderOf } from '../../art/theme';
import { BUILD, filesUnder, IMPORTED, whenChanged, writeFile } from '../cache';
import { drawSvg, pictureSvg } from './draw';
import { makeFonts } from './fonts';
import { type Drawn, writeAtlas } from './pack';
import { skinSvg } from './plates';
import { sheetsOf } from './sheets';
import { trimmed } from './trim';

/** What is not drawn but played, by its path among the resources. */
const documents = { 'audio/sounds': sounds, 'audio/music': music, rigs, effects, templates };

/** Of WebP. Flat drawings lose nothing by it that shows on a phone. */
const QUALITY = 75;

/** Draws all that `art/` describes, into the bundles of the game. */
export async function makeArt(): Promise<void> {
  const assets = `${BUILD}/assets`;
  const folders = [`${assets}/resources/atlas`, `${assets}/main/atlas`];
  await whenChanged('art', [IMPORTED], folders, async () => {
    // Filled across the atlases, because several can write into the same folder: clearing up after
    // one of them would delete the sheets of the others.
    const written = new Set<string>();
    for (const atlas of atlases) {
      const pictures = await Promise.all((await draw(atlas)).map(trimmed));
      // A quality of 100 is what makes `writeAtlas` encode without loss.
      const sheets = Array.from(sheetsOf(atlas, pictures), ([name, drawn]) =>
        writeAtlas(`${assets}/${atlas.bundle}/atlas/${name}`, drawn, atlas.scale, atlas.lossless ? 100 : QUALITY),
      );
      for (const file of (await Promise.all(sheets)).flat()) written.add(file);
    }
    // A sheet that is no longer needed would still offer its old pictures.
    for (const file of folders.flatMap(filesUnder)) if (!written.has(file)) rmSync(file);
    // The key is the path of the file: `audio/sounds` becomes `resources/audio/sounds.json`.
    for (const [path, data] of Object.entries(documents)) {
      writeFile(`${assets}/resources/${path}.json`, JSON.stringify(data));
    }
  });
  // The fonts hold the letters found in the texts of these three folders, so a changed text can
  // call for new fonts.
  await whenChanged(
    'fonts',
    ['config', 'src', 'server', ...['fonts', 'firstLetters', 'plainFace'].map((name) => `tools/art/${name}.ts`)],
    [`${assets}/resources/font`],
    makeFonts,
  );
}

/**
 * Sizes are rounded as `drawSvg` rounds them, because the packer cuts `w` × `h` pixels out of the
 * PNG and may not reach beyond it.
 */
export async function draw(atlas: Atlas): Promise<Drawn[]> {
  const { scale } = atlas;
  const drawn: Drawn[] = [];
  for (const name of atlas.skins ?? []) {
    const { svg, w, h, border } = skinSvg(name);
    drawn.push({
      names: [`skin/${name}`],
      png: await drawSvg(svg, w, h, scale),
      w: Math.round(w * scale),
      h: Math.round(h * scale),
      border: inPixels(border, scale),
    });
  }
  /** Packages that show the same thing share one picture. */
  const known = new Map<string, Drawn>();
  for (const [name, picture] of Object.entries(atlas.pictures)) {
    const [w, h] = picture.size ?? atlas.size;
    const svg = svgOf(name, picture, w, h);
    const names = [name, ...(picture.also ?? [])];
    const key = `${w} ${h} ${svg}`;
    const same = known.get(key);
    // The entry is in `drawn` already, so it is enough to add the names: one PNG is then found
    // under all of them.
    if (same) {
      same.names.push(...names);
      continue;
    }
    const one: Drawn = {
      names,
      png: await drawSvg(svg, w, h, scale),
      w: Math.round(w * scale),
      h: Math.round(h * scale),
    };
    // Layers would be pulled out of shape if the middle were stretched, so a border is given to
    // bare plates.
    if (picture.plate && picture.layers.length === 0) one.border = inPixels(borderOf(picture.plate), scale);
    if (picture.whole) one.whole = true;
    known.set(key, one);
    drawn.push(one);
  }
  return drawn;
}

type Border = [number, number, number, number];

/**
 * At a scale of 1.5, a side of 15 units becomes 23 pixels.
 */
function inPixels([left, top, right, bottom]: Border, scale: number): Border {
  return [Math.round(left * scale), Math.round(top * scale), Math.round(right * scale), Math.round(bottom * scale)];
}

/**
 * Adds the picture's name to what was thrown, and keeps the first error as the cause.
 */
function svgOf(name: string, picture: Picture, w: number, h: number): string {
  try {
    return pictureSvg(picture, w, h);
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    throw new Error(`A fault in a picture:\n  ${name}: ${message}`, { cause: error });
  }
}
