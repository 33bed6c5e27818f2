/*
 * Draws the full-screen grounds and gathers them in one table keyed by picture path. A ground is a
 * string of SVG joined from back to front, so a later part covers an earlier one; signs that stand
 * on it go into `layers`, with places and sizes as shares of the picture. Builders cover the kinds
 * that recur, and single scenes are written out in full. The pictures are built once, when the
 * module loads, and their scattered details come from a seed or from remainders of an index.
 */
import { caveBackground } from '../adventure/cave';
import { templeBackgrounds } from '../adventure/temple';
import { territoryBackground } from '../adventure/territory';
import { props } from '../figures/props';
import { form, limb, line, mix, puffy } from '../pen';
import { type Layer, type Picture, type Pictures, placed } from '../Picture';
import { frontGarden, homeLawn } from './front';
import { cloud, dice, fade, fence, flowers, hex, hills, patches, stand, tufts } from './land';

/**
 * Units of the drawings, not pixels of a screen. Many paths spell the same measures out, such as
 * `h900`, a light at x 450 or stalks up to x 850, so another width means going through those
 * strings too.
 */
const W = 900;
const H = 1800;

/** Faint signs strewn over a plain ground, like wrapping paper. */
function strewn(signs: readonly string[], seed: number, alpha = 0.13, size = 0.13): Layer[] {
  // One roller serves the whole pattern and is called once for each sign, row by row. Another
  // number of columns would therefore deal the turns out to different signs, even with the same
  // seed.
  const roll = dice(seed);
  const layers: Layer[] = [];
  for (let row = 0; row < 11; row++) {
    for (let column = 0; column < 5; column++) {
      // Adding the row shifts the list by one each time: three signs run 0 1 2 0 1 in row 0 and 1
      // 2 0 1 2 in row 1, so equal signs form diagonals, not columns. An empty list makes the
      // remainder NaN, which finds nothing and ends at the star.
      const sign = signs[(row + column) % signs.length] ?? 'star';
      // Odd rows move half a step to the right, like bricks. Divided by 4.6, even rows span 0 to
      // 0.87 and odd rows 0.11 to 0.98, so together they reach both sides.
      const x = (column + (row % 2 ? 0.5 : 0)) / 4.6;
      layers.push(placed(sign, x, (row + 0.5) / 11, size, { alpha, turn: (roll() - 0.5) * 50 }));
    }
  }
  return layers;
}

/**
 * One triangle is repeated 14 times, each copy turned a further 25.7 degrees around the point. It
 * is 240 wide at a distance of 1500, about 9 degrees, which leaves gaps of nearly 17. From the
 * light of `paper` at (450, 620) the farthest corner is some 1263 away, so the rays run off the
 * picture on all sides.
 */
const rays = (colour: number, x: number, y: number, alpha = 0.16): string =>
  `<g fill="${hex(colour)}" fill-opacity="${alpha}">${Array.from({ length: 14 }, (_, at) => `<path d="M${x} ${y}L${x - 120} ${y - 1500}H${x + 120}z" transform="rotate(${(at * 360) / 14} ${x} ${y})"/>`).join('')}</g>`;

const paper = (top: number, bottom: number, signs: readonly string[], seed: number, light = 0xffffff): Picture => ({
  ground: fade('g', W, H, top, bottom) + rays(light, W / 2, 620, 0.08),
  layers: strewn(signs, seed),
});

/**
 * The order of the strings is the depth: light, far hill, weeds, near sand, bubbles. Weeds start
 * at y 1600 and come before the sand, which can thus cover their feet. Each repeat of their path
 * climbs 180; the six stalks get 2, 3, 1, 2, 3 and 1 repeats, so the second rises 540. Bubbles
 * scatter by remainders: number 6 has x 1038 % 880 = 158, y 1626 % 1500 = 126 and radius 7.
 */
const under = (water: readonly [number, number], sand: number, ...layers: Layer[]): Picture => ({
  ground:
    fade('sea', W, H, ...water) +
    rays(0xffffff, 450, -100, 0.08) +
    hills(W, H, 1440, 220, mix(water[1], water[0], 0.2), 7) +
    [60, 130, 250, 690, 770, 850]
      .map((x, at) =>
        limb(`M${x} 1600${'q-34-45 0-90t0-90'.repeat(1 + ((at + 1) % 3))}`, 20, at % 2 ? 0x3fb878 : 0x2a9a70, 3),
      )
      .join('') +
    hills(W, H, 1580, 70, sand, 4) +
    `<g fill="#fff" fill-opacity=".25">${Array.from({ length: 26 }, (_, at) => `<circle cx="${(at * 173) % 880}" cy="${(at * 271) % 1500}" r="${4 + (at % 5) * 3}"/>`).join('')}</g>`,
  layers,
});

/** A pond seen from the bank, for the angler. */
const shore = (
  sky: readonly [number, number],
  water: readonly [number, number],
  bank: number,
  ...layers: Layer[]
): Picture => ({
  ground:
    fade('sky', W, 640, ...sky) +
    cloud(100, 180, 200, 0.8) +
    cloud(600, 90, 240, 0.8) +
    hills(W, 700, 600, 150, bank, 3) +
    fade('sea', W, H - 640, ...water, 640) +
    `<g stroke="#fff" stroke-opacity=".4" stroke-width="6" stroke-linecap="round">${Array.from({ length: 24 }, (_, at) => `<path d="M${(at * 191) % 820} ${700 + ((at * 97) % 900)}h${40 + (at % 4) * 24}"/>`).join('')}</g>` +
    `<path d="M0 1640q220-70 450-30t450-20V${H}H0z" fill="${hex(bank)}"/>`,
  layers,
});

/** As wide as a tablet: a picture that grows to fill one would bring the seller's face under the purses. */
const STALL = 1350;

/**
 * Widths are written in units and divided by STALL, since layers take shares. The wares stand in
 * two columns 720 apart, at x 315 and 1035, both within the middle 900 of the 1350. They fill
 * left, right, then the next row: number 2 is on the left at y 0.29. The 16 stripes of the awning
 * run from -175 to 1425 and so pass both edges.
 */
const shop = (wall: readonly [number, number], seller: string, wares: readonly string[]): Picture => ({
  size: [STALL, H],
  ground:
    fade('wall', STALL, 700, ...wall) +
    Array.from(
      { length: 16 },
      (_, at) => `<path d="M${at * 100 - 175} 0h100v90q-50 60-100 0z" fill="${at % 2 ? '#fff6e0' : '#ee6a4a'}"/>`,
    ).join('') +
    `<path d="M0 600h${STALL}v60H0z" fill="#c98a4a"/><path d="M0 600h${STALL}v14H0z" fill="#e6b070"/>` +
    fade('floor', STALL, H - 660, 0xa86a34, 0x7a4a22, 660) +
    `<g stroke="#6b3f1c" stroke-width="5">${[0, 1, 2, 3, 4, 5, 6, 7].map((at) => `<path d="M0 ${800 + at * 140}h${STALL}"/>`).join('')}</g>`,
  layers: [
    placed(seller, 0.5, 0.235, 378 / STALL),
    ...wares.map((sign, at) =>
      placed(sign, 0.5 + ((at % 2) - 0.5) * (720 / STALL), 0.2 + Math.floor(at / 2) * 0.09, 153 / STALL),
    ),
  ],
});

/** From inside: the garden shows through its panes. */
const greenhouse: Picture = {
  outline: 5,
  ground:
    fade('sky', W, 1260, 0x7fd0f0, 0xeafbf0) +
    cloud(60, 420, 240, 0.8) +
    cloud(600, 620, 260, 0.8) +
    hills(W, 1300, 1080, 160, 0xb0e0a0, 2) +
    limb('M225 1260V420Q225 200 450 150 675 200 675 420V1260M450 150V1260M0 420h900M0 840h900', 10, 0xf4fff8, 0) +
    limb('M-10 420Q60 190 450 150 840 190 910 420', 22, 0xf4fff8, 4) +
    [0, 1, 2, 3, 4, 5, 6].map((at) => form(puffy(at * 150, 20, 110, 130 + (at % 2) * 24, 11), 0x3f9e48, 16)).join('') +
    fade('floor', W, H - 1260, 0xe0a070, 0xb87444, 1260) +
    line('M0 1260h900M0 1380h900M0 1520h900M0 1680h900M300 1260L180 1800M600 1260l120 540', 5, 0x8f5630, 0.5) +
    stand(props.fern, 70, 1330, 210) +
    stand(props.fern, 830, 1330, 210),
  layers: [],
};

/** Seen from above, as a chart shows it. */
const openSea: Picture = {
  ground:
    fade('sea', W, H, 0x4cc4e8, 0x2478c0) +
    patches(W, H, 0x7fe0f0, 14, 3) +
    line(
      Array.from(
        { length: 44 },
        (_, at) => `M${((at * 337) % 880) - 20} ${at * 41}${'q14 16 28 0'.repeat(2 + (at % 2))}`,
      ).join(''),
      5,
      0xffffff,
      0.35,
    ),
  layers: [],
};

/** Pictures that fill the whole screen, 900 × 1800 for all its shapes. */
export const backgrounds: Pictures = {
  'scene/garden': frontGarden,
  'loader/main/YingXiongTian': homeLawn,
  'loader/ui_bg/combat_bg': paper(0x6ab8e8, 0x3f7fb8, ['crossed-swords', 'shield', 'trophy'], 12),
  'loader/gene/GeneBg': paper(0x4a3a8a, 0x2a2458, ['dna', 'test-tube', 'petri-dish'], 3),
  'loader/level_up/ZheZhao': {
    ground: fade('g', W, H, 0x3a2460, 0x1c1230) + rays(0xffe08a, 450, 700, 0.14),
    layers: [],
  },
  'loader/common/SevenDaysPackBg': paper(0xff9a6a, 0xee5a5a, ['wrapped-gift', 'star', 'balloon'], 5),
  'loader/pass/round': paper(0x58b8e8, 0x3a64b8, ['shield', 'sunflower', 'triangular-flag'], 11),
  'loader/pass/rush': paper(0x7a62b8, 0x3f2f6a, ['own:zombieHead', 'bone', 'running-shoe'], 12),
  'loader/pass/defence': paper(0x6fbf5a, 0x2f7a44, ['shield', 'brick', 'tulip'], 13),
  'loader/pass/growth': paper(0x4fc4b4, 0x23788a, ['gem-stone', 'seedling', 'herb'], 14),
  'loader/pass/season': paper(0xf7a83c, 0xd0602a, ['crown', 'star', 'admission-tickets'], 15),
  'loader/pass/arena': paper(0xe0645a, 0x8a2f4f, ['crossed-swords', 'trophy', 'shield'], 16),
  'loader/shop/DaDiShangCheng': shop([0xffe2a8, 0xf5c27a], 'own:CaiSen', [
    'potted-plant',
    'basket',
    'own:wateringCan',
    'money-bag',
  ]),
  'loader/territory/BeiJing': territoryBackground,
  ...templeBackgrounds,
  'loader/event/festival': paper(0xf58ab0, 0x9a4fc0, ['balloon', 'party-popper', 'tulip'], 21),
  'loader/event/sevenDays': paper(0xffc45a, 0xf0783a, ['sunflower', 'wrapped-gift', 'star'], 22),
  'loader/event/farm': greenhouse,
  'loader/fish/BeiJing1': shore(
    [0x8fd4f7, 0xe6f8ff],
    [0x6fc4ea, 0x2f7fb5],
    0x86c860,
    placed('lotus', 0.1, 0.63, 0.11),
    placed('lotus', 0.92, 0.64, 0.12),
    placed('deciduous-tree', 0.9, 0.3, 0.26),
    placed('duck', 0.91, 0.42, 0.08),
  ),
  'loader/fish/BeiJing2': shore(
    [0xffc48f, 0xfff0d8],
    [0x5ad0d0, 0x1f8a9a],
    0xf0d9a0,
    placed('palm-tree', 0.89, 0.29, 0.28),
    placed('coral', 0.93, 0.63, 0.12),
    placed('sailboat', 0.46, 0.335, 0.1),
  ),
  'loader/fish/BeiJing3': shore(
    [0x1f2458, 0x5a4f9a],
    [0x2f5fa8, 0x14285a],
    0x3f4f7a,
    placed('full-moon', 0.52, 0.17, 0.2),
    placed('jellyfish', 0.08, 0.63, 0.09, { alpha: 0.6 }),
    placed('jellyfish', 0.92, 0.58, 0.12, { alpha: 0.6 }),
    placed('glowing-star', 0.3, 0.22, 0.05),
  ),
  'loader/fish/BeiJing4': shore(
    [0x6f9ab5, 0xcfe0ea],
    [0x2f6a94, 0x0f2f4a],
    0x7f96a5,
    placed('spouting-whale', 0.92, 0.37, 0.13),
    placed('snow-capped-mountain', 0.38, 0.296, 0.26),
  ),
  'loader/fish/BeiJingBox': under(
    [0x5ac8f0, 0x14508a],
    0xe6cf94,
    placed('coral', 0.12, 0.87, 0.26),
    placed('coral', 0.92, 0.84, 0.16, { hue: 300 }),
    placed('spiral-shell', 0.36, 0.94, 0.1),
    placed('own:chest', 0.66, 0.92, 0.2),
  ),
  'loader/fish/DiBan': openSea,
  'loader/ui_bg/HorcruxesBg': paper(0x2f7f9a, 0x27306e, ['dagger', 'sparkles', 'nazar-amulet'], 7),
  'loader/ui_bg/DrawCardBg': {
    ground: fade('g', W, H, 0x6f5fd0, 0xff9ac0) + rays(0xffffff, 450, 700, 0.14) + hills(W, H, 1500, 120, 0x5a4fb0, 5),
    layers: strewn(['sparkles', 'star'], 6, 0.22, 0.08),
  },
  'loader/ui_bg/DrawCardEffectBg': {
    ground: fade('g', W, H, 0x2a2a6e, 0x7a4fb0) + rays(0xffe9a0, 450, 800, 0.2),
    layers: strewn(['sparkles'], 8, 0.25, 0.07),
  },
  'loader/ui_bg/houzai_bg': {
    ground:
      fade('sky', W, 620, 0x3f9ae8, 0xd8f2ff) +
      hills(W, 800, 560, 120, 0xa8dc8c, 3) +
      `<g transform="translate(0 540)">${fence(W, 0, 120, 0xd9a86a, 0xa8743f)}</g><rect y="650" width="${W}" height="${H - 650}" fill="#74c04e"/>` +
      patches(W, H, 0x58a83e, 26, 5).replace('<g ', '<g transform="translate(0 650)" ') +
      line('M450 720q-220 130 0 270t0 280 0 280 0 280', 130, 0xe6c88e) +
      tufts(W, 1100, 70, 0x4a9a38, 7, 680) +
      flowers(W, 1100, [0xffffff, 0xff9ac0, 0xffe27a], 70, 3, 680),
    layers: [placed('deciduous-tree', 0.08, 0.3, 0.22), placed('deciduous-tree', 0.93, 0.31, 0.18)],
  },
  'loader/ui_bg/mining_bg': caveBackground,
};
