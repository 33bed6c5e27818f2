import { box, chip, hex, INK, line, oval, paint } from '../pen';
import type { Layer, Picture } from '../Picture';

// What the pictures of the temple, the cave, the institute and the territory share, beside the pen.

export const at = (x: number, y: number, body: string, scale = 1, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${body}</g>`;

export const many = (count: number, make: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => make(index)).join('');

/** Light that fades towards its edge. */
export function halo(x: number, y: number, radius: number, colour: number, opacity = 0.6): string {
  const id = `halo${colour}${Math.round(opacity * 100)}`;
  return `<radialGradient id="${id}"><stop stop-color="${hex(colour)}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${hex(colour)}" stop-opacity="0"/></radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`;
}

/** Gives the pen's lines their width. */
export const inked = (svg: string): string => `<g stroke-width="3.5">${svg}</g>`;

/** A picture of its own size: SVG behind, signs in front. */
export const drawn = (w: number, h: number, ground: string, ...layers: Layer[]): Picture => ({
  size: [w, h],
  ground: inked(ground),
  layers,
});

/** A crystal that stands on the origin, 60 high. */
export const crystal = (light: number, dark: number): string =>
  chip('M-13 0V-40L0-60L13-40V0z', dark) + paint('M-11-2V-39L0-56V-2z', light);

/** A lantern that hangs from the origin. */
export const lantern =
  halo(0, 46, 90, 0xffd36a, 0.55) +
  line('M0 0V20', 4, INK) +
  chip(box(-15, 28, 30, 38, 9), 0xffe48a) +
  paint(oval(0, 48, 6, 10), 0xffffff) +
  chip('M-18 30L-8 18H8L18 30z', 0x5d687b) +
  chip(box(-17, 63, 34, 9, 3), 0x5d687b);
