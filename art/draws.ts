/*
 * Draws the festival wheel with its pointer and lamps, and the cards of the hero draw, mostly as
 * SVG text. One helper repeats a part at equal angles around a centre, and one sector path serves
 * both the wheel and the highlight, so the two keep the same shape.
 */
import { layer, painted, type Picture } from './Picture';

// The roulette of the weapon festival, and the cards of the hero draw.

const around = (count: number, centre: number, part: (at: number) => string): string =>
  Array.from(
    { length: count },
    (_, at) => `<g transform="translate(${centre} ${centre}) rotate(${(at * 360) / count})">${part(at)}</g>`,
  ).join('');

/** An eighth of the wheel, upwards from its middle. */
const SECTOR = 'M0 0L-114 -275A298 298 0 0 1 114 -275z';

/**
 * The sector reaches 114 to each side at a height of 275, about 22.5 degrees either way, so eight
 * of them at steps of 45 degrees close the circle. An even count also lets the two colours
 * alternate without a clash.
 */
export const roulette: Record<string, Picture> = {
  ZhuanPan: painted(
    640,
    640,
    '<circle cx="320" cy="320" r="318" fill="#55310f"/><circle cx="320" cy="320" r="312" fill="#ffc93c"/>' +
      around(
        8,
        320,
        (at) => `<path d="${SECTOR}" fill="${at % 2 ? '#fff3d0' : '#b9a0f0'}" stroke="#7a4a1e" stroke-width="5"/>`,
      ),
  ),
  GuangShan: painted(
    240,
    310,
    `<path transform="translate(120 304)" d="${SECTOR}" fill="#ffe14a" fill-opacity=".8" stroke="#fff" stroke-width="8" stroke-linejoin="round"/>`,
  ),
  ZhiZhen: painted(
    140,
    280,
    '<g stroke="#55310f" stroke-width="6" stroke-linejoin="round"><path d="M70 6L106 100H34z" fill="#f2543f"/>' +
      '<circle cx="70" cy="140" r="62" fill="#f2543f"/><circle cx="70" cy="140" r="42" fill="#ffc93c"/></g>' +
      '<path d="M70 112l8 18 20 2-15 13 5 20-18-11-18 11 5-20-15-13 20-2z" fill="#fff7e0"/>',
  ),
};

/** The ring of lamps that turns around the wheel, and its size. */
export const ROULETTE_LIGHTS = 716;
/**
 * Lamps sit 15 degrees apart. The wider brown stroke lies below the red one and shows as a rim of
 * 6 on both sides.
 */
export const rouletteLights: Picture = painted(
  ROULETTE_LIGHTS,
  ROULETTE_LIGHTS,
  '<circle cx="358" cy="358" r="334" fill="none" stroke="#55310f" stroke-width="46"/>' +
    '<circle cx="358" cy="358" r="334" fill="none" stroke="#e8604a" stroke-width="34"/>' +
    around(24, 358, (at) => `<circle cy="-335" r="10" fill="${at % 2 ? '#fff' : '#ffe14a'}"/>`),
);

/**
 * There is no fill, so whatever lies behind the frame stays visible.
 */
const frame = (tint: string): Picture =>
  painted(
    190,
    230,
    `<rect x="5" y="5" width="180" height="220" rx="26" fill="none" stroke="${tint}" stroke-width="9"/>`,
  );

/**
 * The two frames differ only in tint; the back is a plate with layers and has a size of its own,
 * 255 by 315.
 */
export const drawnCards: Record<string, Picture> = {
  lan: frame('#8fe4ff'),
  zi: frame('#ff9ef7'),
  KaBei: {
    size: [255, 315],
    plate: {
      radius: 28,
      fill: 0x6a55c8,
      edge: { color: 0x2f2468, width: 7 },
      line: { color: 0xffd35c, width: 5, inset: 10 },
    },
    layers: [layer('sparkles', { x: 0.72, y: 0.24, size: 0.28 }), layer('seedling', { y: 0.54, size: 0.6 })],
  },
};
