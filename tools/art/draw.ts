import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '../../art/Picture';
import { remembered } from '../cache';
import { plateSvg } from './plates';
import { wordFonts } from './fonts';
import { layerSvg } from './signs';

/** Draws an SVG fragment of w × h units at a scale; the next build finds it drawn. */
export async function drawSvg(body: string, w: number, h: number, scale: number): Promise<Uint8Array> {
  const size = `width="${Math.round(w * scale)}" height="${Math.round(h * scale)}"`;
  const links = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
  const svg = `<svg ${links} viewBox="0 0 ${w} ${h}" ${size}>${body}</svg>`;
  return remembered('pictures', svg, async () => {
    const fontFiles = svg.includes('<text') ? await wordFonts() : [];
    return new Resvg(svg, { font: { loadSystemFonts: false, fontFiles } }).render().asPng();
  });
}

export function pictureSvg(picture: Picture, w: number, h: number): string {
  const plate = picture.plate ? plateSvg(picture.plate, w, h) : '';
  const body =
    (picture.ground ?? '') + plate + picture.layers.map((layer, at) => layerSvg(layer, w, h, `l${at}`)).join('');
  if (!picture.edge) return body;
  const width = Math.min(w, h) * 0.018;
  return (
    `<filter id="edge" x="-10%" y="-10%" width="120%" height="120%">` +
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${width}" result="fat"/>` +
    '<feFlood flood-color="#4a2c14"/><feComposite in2="fat" operator="in" result="rim"/>' +
    `<feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>` +
    `<g filter="url(#edge)">${body}</g>`
  );
}
