import { hex, INK } from '../../art/pen';

/** The width of the outline in a picture of this size, in its own units. */
export const outlineWidth = (w: number, h: number): number => Math.min(4.6, Math.max(1.3, Math.min(w, h) * 0.024));

/** Light, smoke and the white shapes that effects tint have no outline. */
export const isLight = (svg: string): boolean =>
  svg.includes('stop-opacity="0"') || !/#(?!(?:fff|000|ffffff|000000)\b)[0-9a-f]{3,6}\b|currentColor/i.test(svg);

/**
 * A dark edge around a figure that lies within `reach` of a point. It is the figure's blurred shadow made steep, which
 * stays round where a dilation would get corners.
 */
export function outlined(svg: string, width: number, x: number, y: number, reach: number, id: string): string {
  const half = reach + 3 * width;
  const steep = (slope: number, from: number): string =>
    `<feComponentTransfer><feFuncA type="linear" slope="${slope}" intercept="${-slope * from}"/></feComponentTransfer>`;
  return (
    `<filter id="${id}" filterUnits="userSpaceOnUse" x="${x - half}" y="${y - half}" width="${2 * half}" height="${2 * half}" color-interpolation-filters="sRGB">` +
    // The soft shadows of emoji are no part of their shape.
    `${steep(2.5, 0.3)}<feGaussianBlur stdDeviation="${(width / 1.25).toFixed(2)}"/>${steep(10, 0.06)}` +
    `<feColorMatrix values="${[16, 8, 0].map((bits) => `0 0 0 0 ${(((INK >> bits) & 255) / 255).toFixed(3)}`).join(' ')} 0 0 0 1 0" result="edge"/>` +
    '<feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter>' +
    `<g filter="url(#${id})">${svg}</g>`
  );
}

/** What the pen has drawn brings a thin line along. */
export const hasLine = (svg: string): boolean => svg.includes(`stroke="${hex(INK)}"`);
