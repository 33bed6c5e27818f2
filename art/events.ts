/*
 * Describes the pictures of the timed events as data: composed banners keyed by event, and single
 * pictures keyed by package and name. `satisfies` checks each banner as a `Picture` yet keeps the
 * exact keys, so a misspelt event name fails to compile.
 */
import { layer, type Picture, picture, type Pictures, placed, sized } from './Picture';

/** What moves at the head of each event's screen: heroes at what the event is about. */
export const banners = {
  festival: picture(
    placed('balloon', 0.16, 0.22, 0.36, { turn: -14 }),
    placed('party-popper', 0.82, 0.22, 0.32),
    placed('own:TieChuiLan', 0.5, 0.48, 0.7),
    placed('own:YingTaoZhaDan', 0.2, 0.76, 0.4),
    placed('wrapped-gift', 0.8, 0.8, 0.32, { turn: 8 }),
  ),
  sevenDays: picture(
    placed('spiral-calendar', 0.28, 0.4, 0.52, { turn: -10 }),
    placed('own:DaLiHua', 0.62, 0.56, 0.72),
    placed('wrapped-gift', 0.2, 0.8, 0.32, { turn: -8 }),
  ),
  planting: picture(
    placed('deciduous-tree', 0.66, 0.42, 0.66),
    placed('own:CaiSen', 0.32, 0.66, 0.56),
    placed('own:wateringCan', 0.78, 0.8, 0.34),
  ),
  trail: picture(
    placed('own:signpost', 0.74, 0.46, 0.5),
    placed('own:GongChengShi', 0.38, 0.56, 0.72),
    placed('own:chest', 0.8, 0.8, 0.34),
  ),
} satisfies Record<string, Picture>;

/**
 * Stepping stones running down to the right, joined into the ground of `ActHouZaiTanXian/Way`.
 * With its stroke the last one reaches 124.5 by 71.5, just inside that picture's 126 by 74, so
 * moving or enlarging a stone means enlarging the picture.
 */
const stones = [
  [22, 14],
  [62, 36],
  [104, 60],
].map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="19" ry="10" fill="#ecd8a6" stroke="#6b3f1d" stroke-width="3"/>`);

/**
 * Keys are written out in full, package first. An opened chest is the same art at half saturation,
 * and the `Cultivate` pair shares hue 75 so that closed and open match; change both together.
 * `Way` has no layers and shows only its ground.
 */
export const eventPictures: Pictures = {
  'OpenServiceSevenDay/BaoXiangicon': picture('own:chest'),
  'OpenServiceSevenDay/XiaoBaoXiangYiLingQu': picture(layer('own:chestOpen', { sat: 0.5 })),
  'Cultivate/BaoXiang': picture(layer('own:chest', { hue: 75 })),
  'Cultivate/BaoXiangDaKai': picture(layer('own:chestOpen', { hue: 75, sat: 0.5 })),
  'Cultivate/Sapling': picture('seedling'),
  'Cultivate/Gardener': picture('own:wateringCan'),
  'GeneTask/Banner': sized(picture(placed('dna', 0.7, 0.4, 0.6), placed('own:LingJing', 0.38, 0.6, 0.72)), 210),
  'Cultivate/Soil': {
    size: [94, 94],
    plate: { radius: 14, fill: 0x96623a, edge: { color: 0x55310f, width: 3 } },
    layers: [layer('hole', { y: 0.4, size: 0.5, alpha: 0.35 })],
    edge: false,
  },
  'ActHouZaiTanXian/Way': { size: [126, 74], layers: [], ground: stones.join('') },
  'Farm/Pot': sized(picture('own:flowerpot'), 130),
  'Farm/Sprout': picture('seedling'),
  'Farm/Shop': picture('own:stall'),
  'Farm/Visit': picture('own:signpost'),
  'Farm/Friend': picture('own:TouDanShou'),
};
