/*
 * Composes wide pictures for side battles and window banners, each from a painted ground and
 * layers of icons, heroes and zombies. `poster` makes the ground and its frame, `figure` breaks a
 * hero or zombie into layers, and the table at the end is exported with a path before each name. A
 * layer's x is a part of the width but its size a part of the height, so `figure` divides sideways
 * offsets by the aspect to keep a body from being pulled apart. A layer without an x counts as
 * standing at the figure's middle.
 */
import { heroes } from './heroes';
import { hex } from './pen';
import { type Layer, type Picture, type Pictures, placed, within } from './Picture';
import { cloud, fade, hills } from './scenes/land';
import { color } from './theme';
import { standing } from './zombies';

/** A wide picture with a rounded edge. `draw` paints its ground; the layers' sizes are parts of its height. */
export function poster(
  w: number,
  h: number,
  sky: readonly [number, number],
  draw: string,
  ...layers: Layer[]
): Picture {
  // The inset of 3 is half the outline's width of 6, so the stroke ends exactly at the picture's
  // border: at a width of 740 the rectangle runs from 3 to 737 and the stroke from 0 to 740.
  // Change the two together.
  const frame = `x="3" y="3" width="${w - 6}" height="${h - 6}" rx="22"`;
  // Sky and drawing are clipped to the rounded rectangle. The outline uses the same rectangle but
  // stays outside the clipped group, which would cut off its outer half.
  return {
    size: [w, h],
    ground:
      `<clipPath id="edge"><rect ${frame}/></clipPath><g clip-path="url(#edge)">${fade('sky', w, h, ...sky)}${draw}</g>` +
      `<rect ${frame} fill="none" stroke="${hex(color.brownDark)}" stroke-width="6"/>`,
    layers,
  };
}

/** A hero or a zombie in a picture that is `aspect` times as wide as it is high. */
const figure = (of: Picture, x: number, y: number, size: number, aspect: number): Layer[] =>
  within(of, x, y, size).map((one) => ({ ...one, x: x + ((one.x ?? x) - x) / aspect }));

const W = 740;
const H = 220;
/**
 * About 3.36. An offset of 0.1 in a figure becomes 0.1 / 3.36, or 0.03 of the width: 22 pixels,
 * which is also 0.1 of the height.
 */
const WIDE = W / H;
const wide = (sky: readonly [number, number], draw: string, ...layers: Layer[]): Picture =>
  poster(W, H, sky, draw, ...layers);

/**
 * The far hills are painted first so that the near ones cover them. Both scale with the height: at
 * 220 the far ones get 132 and 39.6, the near ones 171.6 and 22.
 */
const lawn = (w: number, h: number, far: number, near: number): string =>
  hills(w, h, h * 0.6, h * 0.18, far, 3) + hills(w, h, h * 0.78, h * 0.1, near, 8);

/**
 * The aspect given to `figure` must match the poster's own width and height; the banners repeat it
 * by hand as 648 / 380 or 648 / 290, so a new size has to be changed in both places. In the `wide`
 * posters the layers keep to the right, from x 0.62 on. Each key becomes the last part of a
 * picture's path.
 */
const pictures: Pictures = {
  JinBiGuan: wide(
    [0x58b8f0, 0xffe2a0],
    cloud(430, 24, 110, 0.7) + hills(W, H, 150, 22, 0x4aa8e0, 2) + hills(W, H, 180, 18, 0x2f88c8, 5),
    placed('sailboat', 0.84, 0.42, 0.72),
    placed('own:chestOpen', 0.68, 0.55, 0.42),
    placed('coin', 0.62, 0.3, 0.17, { turn: -15 }),
    placed('coin', 0.72, 0.2, 0.14, { turn: 20 }),
  ),
  SuiPianGuan: wide(
    [0x2f9a7a, 0xb8f0b0],
    lawn(W, H, 0x5cc080, 0x3a9e62),
    placed('mushroom', 0.93, 0.5, 0.4, { hue: 130 }),
    ...figure(heroes.BingShuang, 0.8, 0.42, 0.62, WIDE),
    placed('own:shard', 0.66, 0.3, 0.26, { turn: -18 }),
    placed('own:shard', 0.69, 0.6, 0.2, { turn: 22 }),
    placed('sparkles', 0.91, 0.18, 0.2),
  ),
  JiangShiChongChongChong: wide(
    [0xe8604a, 0xffc890],
    lawn(W, H, 0xc8884a, 0xa06a38),
    ...figure(standing(2), 0.89, 0.4, 0.56, WIDE),
    ...figure(standing(6), 0.66, 0.52, 0.42, WIDE),
    ...figure(standing(3), 0.77, 0.42, 0.7, WIDE),
  ),
  ShiLuoShenDian: wide(
    [0x3a2a70, 0xb088e0],
    lawn(W, H, 0x5a4490, 0x3f2f6a),
    placed('crescent-moon', 0.66, 0.24, 0.26),
    placed('castle', 0.82, 0.42, 0.74, { hue: 40 }),
    placed('bat', 0.94, 0.24, 0.24, { turn: 12 }),
    placed('amphora', 0.68, 0.62, 0.26),
  ),
  MeiRiTaoZhan: wide(
    [0x3f7fd8, 0xc8ecff],
    cloud(400, 30, 120, 0.7) + lawn(W, H, 0x9ad878, 0x70bc50),
    ...figure(heroes.TouDanShou, 0.66, 0.48, 0.56, WIDE),
    placed('crossed-swords', 0.785, 0.32, 0.3),
    ...figure(standing(78), 0.89, 0.42, 0.7, WIDE),
  ),
  JingJiChang: poster(
    590,
    130,
    [0x6b3bb0, 0xd08ae0],
    hills(590, 130, 96, 14, 0x5a3098, 4),
    placed('crossed-swords', 0.77, 0.38, 0.52),
    placed('trophy', 0.9, 0.36, 0.52),
  ),
  RushBanner: poster(
    648,
    380,
    [0xe8604a, 0xffd8a0],
    cloud(180, 50, 150, 0.5) + lawn(648, 380, 0xc8884a, 0xa06a38),
    ...figure(standing(2), 0.15, 0.62, 0.44, 648 / 380),
    ...figure(standing(6), 0.7, 0.76, 0.32, 648 / 380),
    placed('own:grave', 0.9, 0.84, 0.2),
  ),
  ChallengeBanner: poster(
    688,
    390,
    [0x4a3a9a, 0xf0a8c0],
    cloud(440, 70, 150, 0.35) + lawn(688, 390, 0x6aa860, 0x4a8c48),
    placed('evergreen-tree', 0.9, 0.56, 0.4),
    placed('own:grave', 0.24, 0.76, 0.2),
  ),
  InviteBanner: poster(
    648,
    290,
    [0xff9ab8, 0xffe8c8],
    lawn(648, 290, 0xa5dc84, 0x7cc558),
    ...figure(heroes.TouDanShou, 0.17, 0.66, 0.56, 648 / 290),
    ...figure(heroes.BingShuang, 0.83, 0.64, 0.58, 648 / 290),
  ),
  ClubBanner: poster(
    648,
    290,
    [0x58b8f0, 0xe6f7ff],
    lawn(648, 290, 0xa5dc84, 0x7cc558),
    ...figure(heroes.ErMo, 0.22, 0.68, 0.5, 648 / 290),
    ...figure(heroes.TouDanShou, 0.5, 0.66, 0.58, 648 / 290),
    ...figure(heroes.ShiLaiMu, 0.78, 0.68, 0.5, 648 / 290),
    placed('speech-balloon', 0.34, 0.26, 0.3),
    placed('red-heart', 0.66, 0.26, 0.22, { turn: 14 }),
  ),
  DefenceBanner: poster(
    648,
    380,
    [0x58b8f0, 0xe6f7ff],
    cloud(200, 36, 150) + lawn(648, 380, 0xa5dc84, 0x7cc558),
    ...figure(heroes.JianGuoQiang, 0.13, 0.76, 0.3, 648 / 380),
    ...figure(heroes.TouDanShou, 0.72, 0.8, 0.28, 648 / 380),
  ),
};

/** The posters of the side battles, and the banners of their windows. */
export const posterPictures: Pictures = Object.fromEntries(
  Object.entries(pictures).map(([name, of]) => [`loader/icon/activity_combat/${name}`, of]),
);
