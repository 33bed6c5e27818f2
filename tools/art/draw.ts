/*
 * Puts a picture together as an SVG fragment and renders fragments to PNG. `pictureSvg` works in
 * the picture's own units; `drawSvg` keeps these in the viewBox and applies the scale to width and
 * height.
 */
import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '../../art/Picture';
import { remembered } from '../cache';
import { wordFonts } from './fonts';
import { hasLine, outlineWidth } from './outline';
import { plateSvg } from './plates';
import { layerSvg } from './signs';

/** Draws an SVG fragment of w × h units at a scale; the next build finds it drawn. */
export async function drawSvg(body: string, w: number, h: number, scale: number): Promise<Uint8Array> {
  const size = `width="${Math.round(w * scale)}" height="${Math.round(h * scale)}"`;
  const links = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
  const svg = `<svg ${links} viewBox="0 0 ${w} ${h}" ${size}>${body}</svg>`;
  // The key is the whole SVG text, which includes the size in pixels, so another scale is drawn
  // anew.
  return remembered('pictures', svg, async () => {
    const fontFiles = svg.includes('<text') ? await wordFonts() : [];
    return new Resvg(svg, { font: { loadSystemFonts: false, fontFiles } }).render().asPng();
  });
}

export function pictureSvg(picture: Picture, w: number, h: number): string {
  const plate = picture.plate ? plateSvg(picture.plate, w, h) : '';
  const width = picture.outline ?? outlineWidth(w, h);
  // The index gives each layer an id of its own within the picture.
  const layers = picture.layers
    .map((layer, at) => layerSvg(picture.edge === false ? { ...layer, edge: false } : layer, w, h, width, `l${at}`))
    .join('');
  if (picture.ground !== undefined || plate) {
    const ground = picture.ground ?? '';
    return (hasLine(ground) ? `<g stroke-width="${width * 0.7}">${ground}</g>` : ground) + plate + layers;
  }
  if (!layers.includes('edge)')) return layers;
  // Figures fill their field, so the outline needs room.
  const scale = 1 - (1.6 * width) / Math.min(w, h);
  // With 100 × 100 units and an outline of 2.4, the scale is 0.9616, which leaves 1.92 units free
  // on each side.
  return `<g transform="translate(${(w * (1 - scale)) / 2} ${(h * (1 - scale)) / 2}) scale(${scale})">${layers}</g>`;
}
