import type { Picture, Pictures } from './Picture';
import { hex } from './scenes/land';

/** How the figures of one kind of damage look: the colour from top to bottom, the edge, and a second one around it. */
interface Letters {
  fill: [top: number, bottom: number];
  edge: number;
  /** Around the edge: lets the figures shine, or look frozen or burnt. */
  halo?: number;
}

/** The fonts of the damage numbers, by name. A font is a folder of pictures, one for each letter. */
const fonts: Record<string, Letters> = {
  // The elements.
  WuLiFont: { fill: [0xffffff, 0xf3dcb4], edge: 0x5a3418 },
  ShuiFont: { fill: [0xe6fbff, 0x3fb4ff], edge: 0x10407e },
  AnFont: { fill: [0xf0d8ff, 0x9a55ea], edge: 0x2e1252 },
  DuFont: { fill: [0xf1ffb4, 0x7fcf1e], edge: 0x2c4d0a },
  HuoFont: { fill: [0xfff29a, 0xff6a1c], edge: 0x7c1608 },
  TuFont: { fill: [0xffe9bd, 0xd0883a], edge: 0x55310f },
  GuangFont: { fill: [0xfffff0, 0xffd02e], edge: 0x8f5a00, halo: 0xfff3a0 },
  // What buffs deal.
  BongDongFont: { fill: [0xffffff, 0x8fe4ff], edge: 0x2a7fc4, halo: 0xe2faff },
  CanRaoFont: { fill: [0xe0ffc4, 0x3f9e3a], edge: 0x163f1c, halo: 0x8fd05a },
  KonJuFont: { fill: [0xd9c9ff, 0x5b3fa0], edge: 0x170a30, halo: 0x8a5fd8 },
  LiuXueFont: { fill: [0xffb3b3, 0xd8142c], edge: 0x4f0410 },
  MeiHuoFont: { fill: [0xffffff, 0xff6fb6], edge: 0xa01a62, halo: 0xffc9e4 },
  ZhongDuFont: { fill: [0xd9ff5c, 0x4fae2a], edge: 0x4a1a6e, halo: 0xb4e05a },
  ZuoShaoFont: { fill: [0xffffb0, 0xf0361c], edge: 0x4a0d04, halo: 0xffa02c },
};

const HEIGHT = 54;
/** The figure 1 would stand alone among its neighbours. */
const WIDTHS: Readonly<Record<string, number>> = { 1: 32 };
const WIDTH = 42;

function letter(sign: string, { fill: [top, bottom], edge, halo }: Letters): Picture {
  const width = WIDTHS[sign] ?? WIDTH;
  const text = (paint: string): string =>
    `<text x="${width / 2}" y="43" font-family="Fredoka Light SemiBold" font-size="46" text-anchor="middle" ${paint}>${sign}</text>`;
  const line = (colour: number, thick: number): string =>
    text(`fill="${hex(colour)}" stroke="${hex(colour)}" stroke-width="${thick}" stroke-linejoin="round"`);
  return {
    size: [width, HEIGHT],
    layers: [],
    ground:
      `<defs><linearGradient id="f" x2="0" y2="1"><stop offset=".2" stop-color="${hex(top)}"/><stop offset=".85" stop-color="${hex(bottom)}"/></linearGradient></defs>` +
      (halo === undefined ? '' : line(halo, 13)) +
      line(edge, 9) +
      text('fill="url(#f)"'),
  };
}

export const digitPictures: Pictures = Object.fromEntries(
  Object.entries(fonts).flatMap(([name, letters]) =>
    [...'0123456789'].map((sign) => [`Battle/${name}/${sign}`, letter(sign, letters)]),
  ),
);
