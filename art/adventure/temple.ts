/*
 * Draws the temple adventure: the floating stones and their events, the cards, the scenes in
 * windows, the stalls and the backgrounds. Motifs such as `fire`, `juice` and `flask` are SVG on a
 * field of 100, and `put` sets the first two into a scene at any size; `fruits` stand on the
 * origin and go through `at`. Scenes are strings listed from back to front, and `drawn`, `framed`
 * or `inked` gives their lines a width. Gradients are found by id, so two different ones in the
 * same picture need different names, as "wall" and "floor" have in a stall.
 */
import { face } from '../figures/faces';
import { props } from '../figures/props';
import { ball, box, chip, form, glint, gloss, limb, line, oval, paint, puffy, put, shaded, tone } from '../pen';
import { inPackage, layer, type Layer, picture, type Picture, type Pictures, thing } from '../Picture';
import { dice, fade, hills } from '../scenes/land';
import { at, drawn, halo, inked, lantern, many } from './draw';

const { wood, cream, gold, night } = tone;

const stars = (w: number, h: number, count: number, seed: number): string => {
  const roll = dice(seed);
  // Sizes go round 3, 5, 7, 9 by index, while the places come from the dice, x before y.
  return many(count, (i) => glint(Math.round(roll() * w), Math.round(roll() * h), 3 + (i % 4) * 2, 0xfff0c8));
};

/** A floating stone whose top has its middle at (110, 54). */
const stone = (top: number, rock: number, extra = ''): string =>
  form(
    'M12 60l14 44 30 10 18 30 26-8 18 18 26-34 30-8 34-52z',
    rock,
    8,
    line('M56 114l4-26M144 120l-6-28M100 136l2-34', 2.5, shaded(shaded(rock)), 0.6),
  ) +
  form(
    'M8 56Q6 26 52 16q58-12 116 0 46 10 44 40-2 28-48 36-54 9-108 0Q10 84 8 56z',
    top,
    7,
    line('M52 18l16 30-40 26M68 48l78 4 22-34M146 52l18 38M104 50l-8 44', 2.5, shaded(shaded(top)), 0.35),
  ) +
  extra;

/**
 * x is the tower's middle and y the top of its wall; the roof rises above that by 1.05 times the
 * width. The tower at (300, 130), 104 wide, has its tip near y 21, so leave that much room above
 * y. The window reaches down to y + 78 and needs a wall higher than that.
 */
const tower = (x: number, y: number, w: number, h: number): string =>
  form(
    box(x - w / 2, y, w, h, 4),
    0x7f6cb4,
    9,
    line(
      many(6, (i) => `M${x - w / 2} ${y + 34 + i * 40}h${w}`),
      2,
      0x4a3a80,
      0.5,
    ),
  ) +
  form(`M${x - w / 2 - 14} ${y + 4}L${x} ${y - w * 1.05}L${x + w / 2 + 14} ${y + 4}z`, 0xd8487a, 7) +
  chip(`M${x - 11} ${y + 78}v-28q11-20 22 0v28z`, 0xffe27a);

/**
 * The wall between the front towers is nine battlements of 42, from x 110 to 488. The outer
 * towers, drawn after it, cover both its ends, and the clouds come last to hide the feet at y 400.
 */
const castle =
  halo(300, 250, 250, 0xff8fd0, 0.5) +
  tower(300, 130, 104, 200) +
  tower(196, 190, 70, 150) +
  tower(404, 190, 70, 150) +
  form(`M110 400V262${many(9, () => 'h22v18h20v-18')}V400z`, 0x8f7cc4, 9) +
  tower(96, 230, 84, 170) +
  tower(504, 230, 84, 170) +
  chip('M252 400v-62q48-64 96 0v62z', 0x2b2440) +
  halo(300, 366, 50, 0xffb04a, 0.9) +
  line('M276 316v84M300 306v94M324 316v84', 4, 0x1c1630) +
  paint(puffy(130, 418, 120, 28, 11), 0xc9b4ec) +
  paint(puffy(470, 418, 120, 28, 11), 0xc9b4ec) +
  paint(puffy(300, 428, 130, 24, 11), 0xdccbf5);

/** On a field of 100. */
const fire =
  limb('M20 88l60-14', 11, wood) +
  limb('M80 88L20 74', 11, wood) +
  form('M50 6q4 18 18 30 14 14 8 28-6 16-26 16T24 64q-4-14 8-26 2 8 8 10-2-24 10-42z', 0xff7a2e, 4) +
  paint('M50 42q14 16 12 24-2 11-12 11T38 66q0-10 12-24z', 0xffe27a);

/**
 * Odd rows are shifted by 55, half a brick. Rows and joints are rounded up, so the pattern runs
 * past the given size: a height of 280 makes six rows, down to 300. What calls it must cover or
 * cut the rest, as the hall does with its floor from 286 on and the stall with its floor from 560
 * on.
 */
const bricks = (w: number, h: number, colour: number): string =>
  line(
    many(
      Math.ceil(h / 50),
      (row) =>
        `M0 ${row * 50}H${w}${many(Math.ceil(w / 110) + 1, (i) => `M${i * 110 + (row % 2) * 55} ${row * 50}v50`)}`,
    ),
    3,
    colour,
    0.45,
  );

/** A small scene in a window. */
const framed = (w: number, h: number, svg: string, ...layers: Layer[]): Picture =>
  drawn(
    w,
    h,
    `<clipPath id="frame"><path d="${box(2, 2, w - 4, h - 4, 18)}"/></clipPath><g clip-path="url(#frame)">${svg}</g>${line(box(2, 2, w - 4, h - 4, 18), 4)}`,
    ...layers,
  );

/**
 * The handle starts 20 below the middle, behind the flame, which is 70 high and drawn last.
 */
const torch = (x: number, y: number): string =>
  halo(x, y, 110, 0xffb04a, 0.6) + limb(`M${x} ${y + 20}v50`, 10, tone.iron) + put(x, y, 70, fire);

/**
 * The floor is drawn after the arch and its glow and so cuts both off at y 286. Arch and carpet
 * share the middle at 352; the carpet widens from 164 to 304 towards the viewer.
 */
const hall =
  fade('wall', 704, 380, 0x4a3a80, 0x6a54a0) +
  bricks(704, 280, 0x2f2458) +
  chip('M222 290V150q130-190 260 0v140z', 0x241c40) +
  halo(352, 220, 190, 0xff6a9a, 0.55) +
  chip(box(-6, 286, 716, 100), 0x8f7cc4) +
  paint('M270 288h164l70 96H200z', 0xc8385e) +
  torch(110, 140) +
  torch(594, 140);

/**
 * The glow comes after hills and ground so that it lights them, and before the fire so that the
 * flames stay clear.
 */
const camp =
  fade('sky', 628, 310, 0x241c48, 0x5a4490) +
  stars(628, 150, 26, 3) +
  hills(628, 310, 200, 40, 0x3a2f68, 3) +
  paint(oval(314, 300, 400, 84), 0x4f4a7a) +
  halo(314, 200, 260, 0xffa84a, 0.7) +
  put(314, 200, 170, fire);

/** On a field of 100. */
const juice = (colour: number): string =>
  limb('M54 40L62 8h16', 5, tone.red) +
  form(
    'M20 26h56l-7 68H27z',
    0xe8f8ff,
    3,
    paint('M0 40h100v60H0z', colour) + paint(oval(40, 62, 4) + oval(56, 74, 3), cream, 0.7),
  ) +
  ball(22, 28, 17, 0xffa82e) +
  chip(oval(22, 28, 11), 0xffe08a) +
  line('M22 18v20M13 23l18 10M13 33l18-10', 2.4, 0xffa82e);

/** They stand on the origin. */
const fruits = [
  ball(0, -15, 15, 0xffa82e) + gloss(-5, -21, 4),
  limb('M0-28q0-7 6-8', 3, wood) + ball(0, -14, 14, tone.red) + gloss(-5, -20, 4),
  form('M-18-26h36Q18 0 0 0t-18-26z', 0xff5a78, 0, paint(box(-20, -28, 40, 5, 0), 0xfff6e0)) +
    paint(oval(-6, -16, 1.6, 2.4) + oval(6, -16, 1.6, 2.4) + oval(0, -9, 1.6, 2.4), night),
  put(0, -23, 50, juice(0x9be03c)),
];

/**
 * Four fruits stand on each shelf, 46 apart: on the left one at x 40, 86, 132 and 178, on a board
 * from 14 to 202. The counter is drawn after the keeper, whose round body ends at y 184, and hides
 * all of it below 176. Basket and glass come last, to stand on the counter.
 */
const bar =
  fade('wall', 658, 230, 0x8a5a3a, 0xb57a48) +
  line(
    many(9, (i) => `M${i * 80} 0v230`),
    3,
    0x6a4024,
    0.5,
  ) +
  [14, 456]
    .map(
      (x) => fruits.map((fruit, i) => at(x + 26 + i * 46, 104, fruit, 1.2)).join('') + chip(box(x, 104, 188, 12), wood),
    )
    .join('') +
  at(230, 0, lantern, 0.8) +
  at(428, 0, lantern, 0.8) +
  ball(329, 130, 62, 0xff9a2e, 54) +
  limb('M329 78q2-14 12-18', 8, tone.leafDark) +
  face('wink', 329, 130, 84) +
  form(box(-6, 176, 670, 60), 0xd9a05a, 0, paint(box(-6, 176, 670, 12), 0xf0c488)) +
  put(204, 138, 96, props.basket) +
  put(440, 139, 96, juice(0xff6a9a));

const flask =
  form('M40 14h20v22q26 10 26 32 0 26-36 26T14 68q0-22 26-32z', 0xeefaff, 3, paint(box(8, 52, 84, 50), 0xffc21f)) +
  chip(box(35, 6, 30, 13, 4), wood) +
  chip('M50 50h14l-8 14h10L44 88l4-17H38z', 0xfff6c0);

/**
 * Fill and edge of each card; the place in the list gives the number in the name, from 1. `as
 * const` keeps them as pairs, which `relicCard` asks for.
 */
const RELIC_CARDS = [
  [0x8fd868, 0x3f8a2a],
  [0x6fb8f7, 0x2a62a8],
  [0xbd8af2, 0x6a34a8],
] as const;

/**
 * The edge shows 6 wide at the top and sides and 10 at the bottom.
 */
const relicCard = ([fill, edge]: readonly [number, number]): Picture =>
  drawn(
    200,
    320,
    chip(box(2, 2, 196, 316, 22), edge) +
      paint(box(8, 8, 184, 300, 17), fill) +
      halo(100, 80, 84, 0xffffff, 0.7) +
      paint(box(14, 190, 172, 112, 12), cream),
  );

const shelfCard = (fill: number): Picture =>
  drawn(
    236,
    390,
    form(box(2, 2, 232, 386, 20), fill, 6) +
      paint(box(10, 12, 216, 48, 14), night, 0.55) +
      halo(118, 146, 100, 0xffffff, 0.45),
  );

/**
 * The packages are spread into one record, where a name given twice would keep the later picture;
 * the prefixes keep them apart. `Dusk` is dark down to 70% of its height, y 266 of 380, and fades
 * to nothing at its lower edge.
 */
export const templePictures: Pictures = {
  ...inPackage('LoseTemple', {
    DiBan2: drawn(220, 160, stone(0xe2d2f7, 0x8f74c0, chip('M20 66q-4-16 16-14 14-6 18 8-12 16-34 6z', 0x7cc558))),
    DiBan3: drawn(
      220,
      160,
      `<g opacity=".8">${stone(0x7a6ca6, 0x54467f)}</g>${paint(puffy(76, 66, 60, 18, 9), 0xcdbdf0, 0.55)}${paint(puffy(150, 44, 54, 16, 9), 0xcdbdf0, 0.55)}`,
    ),
    ShiJian1: thing(130, 'crossed-swords'),
    ShiJian2: thing(130, 'own:stall'),
    ShiJian3: thing(130, 'amphora'),
    ShiJian4: drawn(130, 130, put(65, 65, 130, fire)),
    ShiJian5: drawn(130, 130, put(65, 65, 126, juice(0xff6a9a))),
    ShiJian6: thing(130, 'own:chest'),
    TuBiao1: picture('crystal-ball'),
    TuBiao2: picture('own:stall'),
    TuBiao3: picture('scroll'),
    Seal: drawn(92, 92, ball(46, 46, 43, 0x8f7cc4) + paint(oval(46, 45, 35), 0x3a2f68)),
    Flask: drawn(100, 100, flask),
    Castle: drawn(600, 460, castle),
    Dusk: {
      size: [40, 380],
      layers: [],
      ground:
        '<linearGradient id="d" x2="0" y2="1"><stop offset=".7" stop-color="#1f1840" stop-opacity=".88"/><stop offset="1" stop-color="#1f1840" stop-opacity="0"/></linearGradient><rect width="40" height="380" fill="url(#d)"/>',
    },
    Ledge: drawn(
      800,
      440,
      chip(`M-6 446V4${many(9, () => 'h56v22h38V4')}V446z`, 0x54467f) + at(0, 50, bricks(800, 390, 0x3a2f68)),
    ),
  }),
  ...inPackage(
    'LoseTempleRemains',
    Object.fromEntries(RELIC_CARDS.map((shades, i) => [`XuanZeKuang${i + 1}`, relicCard(shades)])),
  ),
  ...inPackage('LoseTempleMerchant', { GouMaiJinBiDi: shelfCard(0x8f7cc4), GouMaiYingXiongDi: shelfCard(0xd9884a) }),
  'LoseTempleCombat/Hall': framed(704, 380, hall),
  'LoseTempleTavern/Bar': framed(658, 230, bar),
  'LoseTempleBonfire/Camp': framed(
    628,
    310,
    camp,
    layer('own:TouDanShou', { x: 0.2, y: 0.64, size: 0.46 }),
    layer('own:BingShuang', { x: 0.8, y: 0.64, size: 0.46, flip: true }),
  ),
  'LoseTempleBonfire/Stew': picture('pot-of-food'),
};

const mist = (seed: number, colour: number, alpha: number): string => {
  const roll = dice(seed);
  // Nine banks of cloud, 170 apart from y 300 to 1660; chance sets only where they lie across and
  // how wide they are.
  return many(9, (i) =>
    paint(puffy(Math.round(roll() * 900), 300 + i * 170, 150 + Math.round(roll() * 90), 40, 13), colour, alpha),
  );
};

const sky = fade('sky', 900, 1800, 0x241c50, 0x8455a8) + stars(900, 1400, 70, 5);

/**
 * Offsets and sizes in a stall are divided by this, so signs keep their size and their distance
 * from the middle in the picture's own units if the width changes.
 */
const STALL = 1350;

/**
 * A stall: its keeper behind the counter, which ends where the shelves begin. It is as wide as a tablet, since a picture
 * that grows to fill one would bring the keeper's face under what stands at the top.
 */
const shop = (wall: readonly [number, number], cloth: number, keeper: string, wares: readonly string[]): Picture => ({
  size: [STALL, 1800],
  ground: inked(
    fade('wall', STALL, 1800, ...wall) +
      bricks(STALL, 560, shaded(wall[1])) +
      halo(STALL / 2, 380, 330, 0xffd8a0, 0.55) +
      many(16, (i) => chip(`M${i * 100 - 175}-6h100v130q-50 56-100 0z`, i % 2 ? cream : cloth)) +
      at(STALL / 2 - 300, 150, lantern, 1.2) +
      at(STALL / 2 + 300, 150, lantern, 1.2) +
      fade('floor', STALL, 1240, 0x6a4428, 0x3f2818, 560) +
      line(
        many(8, (i) => `M0 ${720 + i * 140}h${STALL}`),
        4,
        0x2f1c10,
        0.5,
      ) +
      form(box(-10, 530, STALL + 20, 56), 0xd9a05a, 8),
  ),
  layers: [
    layer(keeper, { x: 0.5, y: 0.205, size: 360 / STALL }),
    ...wares.map((sign, i) => {
      // Two wares on either side of the keeper: -360 becomes 0.233, which is x 315 of 1350. There
      // are places for four; a fifth would fall back to 0 and stand in the middle, over the
      // keeper.
      const x = 0.5 + ([-360, -234, 234, 360][i] ?? 0) / STALL;
      // At 0.272 of 1800 the middle is near y 490, so a ware 117 high ends near 548, on the
      // counter that spans 530 to 586. The inner wares reach a little over the keeper's sides and
      // lie in front, as they come later in the list.
      return layer(sign, { x, y: 0.272, size: 117 / STALL });
    }),
  ],
});

/**
 * The names are full loader paths, so `inPackage` is not used. The first background lays a light
 * mist over a dark one's place in the sky with another seed, so that their banks do not coincide.
 */
export const templeBackgrounds: Pictures = {
  'loader/LoseTemple/LoseTempleBg': {
    layers: [],
    ground:
      sky +
      halo(760, 520, 260, 0xffe8c0, 0.4) +
      paint(oval(760, 520, 80), 0xfff0d0, 0.85) +
      mist(3, 0xb79ae0, 0.16) +
      mist(8, 0x2a2058, 0.18),
  },
  'loader/LoseTemple/LoseTempleAchievementBg': {
    layers: [],
    ground:
      fade('wall', 900, 1800, 0x5a4490, 0x2f2458) +
      bricks(900, 1800, 0x241c40) +
      inked(torch(90, 200) + torch(810, 200)),
  },
  'loader/LoseTemple/Merchant1': shop([0x7a5fb0, 0x3f2f6a], 0xd8487a, 'own:ErMo', [
    'crystal-ball',
    'scroll',
    'amphora',
    'own:chest',
  ]),
  'loader/LoseTemple/Merchant2': shop([0x4f8aa8, 0x23445f], 0x3fae9a, 'own:MeiHuoGu', [
    'potted-plant',
    'hourglass-not-done',
    'money-bag',
    'open-book',
  ]),
};

/** The line-up's flag; its foot is in the middle of the lower edge. */
export const lineUpFlag = drawn(
  140,
  140,
  limb('M70 136V14', 7, wood, 3) +
    form('M74 18q30-10 60 4l-14 26 14 28q-30-14-60-4z', 0x6fd03f, 4) +
    ball(98, 46, 12, gold) +
    ball(70, 11, 8, gold),
);
