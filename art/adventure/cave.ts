/*
 * Builds the pictures of a mine: square blocks, the timber frame, two tools with their forbidden
 * forms, and a tall background. Small helpers return SVG text, which `drawn` or `inked` wraps in
 * the group that sets the width of the pen's lines; `inPackage` then puts "Mining/" before the
 * names. Constants are built as the module loads, so a helper must stand above the constant that
 * calls it. What comes later in a string covers what comes earlier, so the order of the parts is
 * their depth.
 */
import { box, chip, line, oval, paint } from '../pen';
import { inPackage, layer, type Layer, picture, type Picture, type Pictures } from '../Picture';
import { dice, fade, patches } from '../scenes/land';
import { at, crystal, drawn, halo, inked, lantern, many } from './draw';

/**
 * The fill leaves 3 of the dark box showing at the left, top and right, but 11 below (105 against
 * 94), which gives the block its thick lower edge.
 */
const lump = (fill: number, dark: number, light: number): string =>
  chip(box(3, 3, 102, 102, 16), dark) + paint(box(6, 6, 96, 88, 13), fill) + line('M18 13H70', 6, light);

const mud =
  lump(0xb9814c, 0x8a5a30, 0xd6a36c) +
  [
    [24, 40, 6],
    [78, 30, 4],
    [60, 76, 7],
    [88, 66, 4],
    [26, 78, 3],
  ]
    .map(([x = 0, y = 0, r = 0]) => paint(oval(x, y, r, r * 0.7), 0x96633a))
    .join('');

const stone =
  lump(0xa9afbb, 0x6f7686, 0xd5d9e2) +
  line('M8 38H100M8 67H100M40 10V38M72 38V67M32 67V92', 4, 0x7d8494) +
  line('M16 46H58M42 75H80', 4, 0xc6cbd6);

/**
 * Called without layers it is an empty hole. `Kuai_4` takes the ground of that and adds the rubies
 * to it, since they are SVG and not signs.
 */
const buried = (...things: Layer[]): Picture =>
  drawn(108, 108, mud + paint(oval(54, 54, 40, 37), 0x6e4422, 0.55), ...things);

const rubies = [
  [34, 80, 0.75, -28],
  [76, 80, 0.8, 26],
  [54, 82, 1.05, 0],
]
  .map(([x = 0, y = 0, scale = 1, turn = 0]) => at(x, y, crystal(0xff8a96, 0xe0294a), scale, turn))
  .join('');

/**
 * The longer side decides which way the grain runs. The grain has a fixed length: it ends 650 from
 * the left end of a lying beam and 670 below the top of a standing one, so a beam shorter than
 * that would have grain beyond its wood.
 */
const beam = (x: number, y: number, w: number, h: number): string =>
  chip(box(x, y, w, h, 10), 0xb97a3c) +
  (w > h
    ? line(`M${x + 20} ${y + 12}H${x + w - 20}`, 6, 0xdba262) +
      line(`M${x + 90} ${y + h - 20}h150m90-10h190m60 12h70`, 4, 0x92592a)
    : line(`M${x + 12} ${y + 20}V${y + h - 20}`, 6, 0xdba262) +
      line(`M${x + w - 16} ${y + 120}v130m-8 80v170m8 50v120`, 4, 0x92592a));

const bolt = (x: number, y: number): string => chip(oval(x, y, 8), 0xaab2c2);

/** The pit props around the board, whose window lies at (86, 90) and is 628 × 730. */
const timbers =
  beam(38, 50, 52, 800) +
  beam(710, 50, 52, 800) +
  beam(14, 36, 772, 58) +
  beam(22, 816, 756, 46) +
  bolt(64, 65) +
  bolt(736, 65) +
  bolt(64, 839) +
  bolt(736, 839) +
  at(46, 96, lantern) +
  at(754, 96, lantern);

const rock = (seed: number): string => {
  const roll = dice(seed);
  return many(46, () => {
    // Three rolls a stone, in this order; one more in between would shift the stones after it.
    const [x, y, r] = [roll() * 900, roll() * 1800, 14 + roll() * 30];
    return paint(oval(x, y, r, r * 0.6), 0x2a1c24, 0.35) + paint(oval(x - 2, y - 4, r * 0.9, r * 0.5), 0x80604e, 0.3);
  });
};

/**
 * The crystals stand on y and the glow is centred half a crystal's height above it. At scale 1.5
 * on (846, 1690) the glow sits at y 1645 with radius 165, and the upright crystal, last and so in
 * front, is drawn at 1.725.
 */
const cluster = (x: number, y: number, scale: number, light: number, dark: number): string =>
  halo(x, y - 30 * scale, 110 * scale, light, 0.4) +
  [
    [-22, 0.8, -26],
    [22, 0.7, 28],
    [0, 1.15, 0],
  ]
    .map(([dx = 0, size = 1, turn = 0]) => at(x + dx * scale, y, crystal(light, dark), size * scale, turn))
    .join('');

/**
 * Wrapped in `inked` here because it does not go through `drawn`, which would also fix a size. The
 * cave walls run 10 past the edges, so that their outline shows on the inner side alone.
 */
export const caveBackground: Picture = {
  layers: [],
  ground: inked(
    fade('g', 900, 1800, 0x6a4a3c, 0x2f2030) +
      rock(9) +
      halo(450, 330, 430, 0xffc46a, 0.35) +
      chip(
        'M-10-10H910V50l-50 20-30 110-40-110-70-10-30 70-40-80-110 14-30 60-30-66-130 6-40 70-30-76-90 10-40 120-40-120-60-10-20 60-30-70z',
        0x43302e,
      ) +
      chip('M-10 1690q200-50 460-30t460-20V1810H-10z', 0x3b2a2c) +
      many(12, (i) => chip(box(130 + i * 70, 1738, 26, 58, 4), 0x8a5a30)) +
      line('M110 1752H910M110 1782H910', 12, 0x22161a) +
      line('M110 1752H910M110 1782H910', 6, 0x9aa2b4) +
      cluster(846, 1690, 1.5, 0x9fe6ff, 0x3a9ae0) +
      cluster(40, 1560, 1.1, 0xe2b8ff, 0x9a5fe0) +
      cluster(864, 1480, 0.8, 0xff8a96, 0xe0294a),
  ),
};

const banned = (sign: string): Picture => ({
  ...picture(sign, layer('prohibited', { alpha: 0.85 })),
  size: [120, 120],
});

export const cavePictures: Pictures = inPackage('Mining', {
  Kuai_1: drawn(108, 108, mud),
  Kuai_2: drawn(108, 108, stone),
  Kuai_2_2: drawn(
    108,
    108,
    stone + line('M56 6L46 30L62 44L44 62L54 78M62 44L84 38L98 50M46 30L24 26M44 62L18 68', 5, 0x33303c),
  ),
  Kuai_3: buried(layer('coin', { x: 0.37, y: 0.58, size: 0.42 }), layer('coin', { x: 0.62, y: 0.42, size: 0.48 })),
  Kuai_4: drawn(108, 108, buried().ground + rubies),
  Kuai_5: buried(layer('gem-stone', { size: 0.62 })),
  Kuai_6: buried(layer('own:chest', { y: 0.48, size: 0.72 })),
  Kuai_7: buried(layer('toolbox', { y: 0.48, size: 0.64 })),
  WeiGuaZuanTou: { ...picture('own:drill'), size: [120, 120] },
  YingTaoDaPao: { ...picture('own:cherryBomb'), size: [120, 120] },
  WeiGuaZuanTouJinZhi: banned('own:drill'),
  YingTaoDaPaoJinZhi: banned('own:cherryBomb'),
  Hollow: drawn(
    314,
    365,
    fade('g', 314, 365, 0x5a3c2c, 0x382420) + patches(314, 365, 0x2a1a18, 10, 4) + halo(157, 40, 260, 0xffc46a, 0.3),
  ),
  Timbers: drawn(800, 880, timbers),
  Holster: drawn(
    150,
    150,
    chip(oval(75, 75, 71), 0xb97a3c) + chip(oval(75, 75, 58), 0xfdecc0) + halo(75, 75, 56, 0xffffff, 0.9),
  ),
});
