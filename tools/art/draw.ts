import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Picture } from '../../art/Picture';
import { remembered } from '../cache';
import { layerSvg } from './signs';

/** A drawn picture, ready to be packed. */
export interface Drawn {
  name: string;
  png: Uint8Array;
  /** In pixels. */
  w: number;
  h: number;
  border?: [number, number, number, number];
}

/** Rises when the same picture would be drawn otherwise than before. */
const WAY = 1;

/** Draws an SVG fragment of w × h units at a scale; remembers it for the next build. */
export async function drawSvg(body: string, w: number, h: number, scale: number): Promise<Uint8Array> {
  const svg = svgFile(body, w, h, scale);
  return remembered('pictures', `${WAY}${svg}`, () => render(svg));
}

export function render(svg: string): Uint8Array {
  return new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
}

export function svgFile(body: string, w: number, h: number, scale: number): string {
  const size = `width="${Math.round(w * scale)}" height="${Math.round(h * scale)}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${w} ${h}" ${size}>${body}</svg>`;
}

export function pictureSvg(picture: Picture, w: number, h: number): string {
  const body = picture.layers.map((layer, at) => layerSvg(layer, w, h, `l${at}`)).join('');
  if (!picture.edge) return body;
  const width = Math.min(w, h) * 0.02;
  return (
    `<filter id="edge" x="-10%" y="-10%" width="120%" height="120%"><feMorphology in="SourceAlpha" operator="dilate" radius="${width}" result="fat"/>` +
    '<feFlood flood-color="#4a2c14"/><feComposite in2="fat" operator="in" result="rim"/>' +
    `<feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#edge)">${body}</g>`
  );
}

export async function webp(png: Uint8Array, quality: number): Promise<Uint8Array> {
  const options = quality >= 100 ? { lossless: true } : { quality, alphaQuality: 90, smartSubsample: true };
  return sharp(png)
    .webp({ ...options, effort: 5 })
    .toBuffer();
}
