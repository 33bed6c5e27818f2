import { fir, tree } from './figures/props';
import { heroes } from './heroes';
import { box, burst, chip, form, leaf, limb, line, lit, mix, oval, paint, tone } from './pen';
import { badge, layer, type Picture, type Pictures, picture, within } from './Picture';
import { fade, fence, flowers, glow, hills, stand, tufts } from './scenes/land';
import { color } from './theme';

const W = 900;
const H = 1800;
const FLAGS = [tone.red, tone.gold, 0x57aef5, tone.cream] as const;

/** A string of flags that hangs across the whole picture. */
export function bunting(y: number, sag: number): string {
  const at = (part: number): [number, number] => [W * part, y + 4 * sag * part * (1 - part)];
  const flags = Array.from({ length: 15 }, (_, i) => {
    const [[x1, y1], [x2, y2]] = [at((i + 0.12) / 15), at((i + 0.88) / 15)];
    return chip(`M${x1} ${y1}L${x2} ${y2}L${(x1 + x2) / 2} ${(y1 + y2) / 2 + 52}z`, FLAGS[i % FLAGS.length] ?? 0);
  });
  return `<g stroke-width="3.5">${line(`M0 ${y}Q${W / 2} ${y + 2 * sag} ${W} ${y}`, 4)}${flags.join('')}</g>`;
}

/** Its upper left corner and size, on a background of 900 × 1800. */
const RING = [20, 1090, 860, 344] as const;
/** What a background loses on the design's screen. */
const SMALLER = 800 / W;
/**
 * The ring in which two gardens meet: one half blue, one red. It is no part of the background, which grows with a wide
 * screen: heroes stand on it.
 */
const ring =
  `<g stroke-width="5">${form(oval(450, 1262, 420, 160), 0xb9803f, 14)}${chip(oval(450, 1240, 396, 140), 0xecd8a6)}</g>` +
  paint('M444 1122A362 118 0 0 0 444 1358z', 0x57aef5, 0.4) +
  paint('M456 1122A362 118 0 0 1 456 1358z', tone.red, 0.36);

/** A garden fair at dusk, behind all screens of the arena. */
const fair: Picture = {
  ground:
    fade('sky', W, 1000, 0x3f2f7a, 0xf2946a) +
    glow(450, 640, 420, 0xffe08a) +
    hills(W, H, 950, 150, 0x5f8f6a, 3) +
    stand(tree(0x4fa24a), 70, 1010, 260) +
    stand(fir(0x2f8a5a), 250, 990, 170) +
    stand(fir(0x2f8a5a), 660, 990, 170) +
    stand(tree(0x4fa24a), 840, 1010, 260) +
    `<rect y="1020" width="${W}" height="${H - 1020}" fill="#5fae4e"/>` +
    fence(W, 950, 100, 0xfff0dc, 0xcdb494) +
    tufts(W, 700, 80, 0x478c3a, 7, 1080) +
    flowers(W, 360, [0xffffff, 0xffe27a], 36, 4, 1430) +
    bunting(900, 36),
  layers: [],
};

export const arenaBackgrounds: Pictures = { 'loader/ui_bg/ArenaBg': fair };

const letters =
  `<g stroke-width="3">${form(burst(50, 50, 38, 49, 12), tone.red, 4)}</g>` +
  limb('M22 34l11 33 11-33', 8, tone.gold) +
  limb('M76 38q-6-7-15-3-8 7 3 14 16 7 10 16-8 6-19-2', 8, tone.gold);

export const versus: Picture = { size: [200, 200], ground: `<g transform="scale(2)">${letters}</g>`, layers: [] };

const team = (...members: readonly Picture[]): Picture => ({
  size: [330, 220],
  layers: members.flatMap((one, at) =>
    within(one, [0.22, 0.78, 0.5][at] ?? 0.5, at < 2 ? 0.42 : 0.6, at < 2 ? 0.6 : 0.76),
  ),
});
const hero = (at: number): Picture => Object.values(heroes)[at] ?? picture('seedling');

const crumbs = Array.from({ length: 14 }, (_, i) => {
  const size = 4 + (i % 3);
  return paint(oval(28 + ((i * 53) % 178), 32 + ((i * 37) % 58), size, size * 0.6), i % 2 ? 0x95694a : 0x5c3a24);
});
/** A raised bed whose hole waits for a plant, on a field as large as a place of the line-up. */
const bed =
  `<g stroke-width="3.5">${form(box(6, 6, 220, 104, 20), 0xc98a4a, 6)}${chip(box(16, 15, 200, 82, 13), 0x7a5034)}</g>` +
  paint('M18 28q0-11 11-11h174q11 0 11 11v4q0-7-11-7H29q-11 0-11 7z', 0x4c2f1c) +
  crumbs.join('') +
  paint(oval(116, 72, 52, 22), 0x96683f) +
  paint(oval(116, 69, 48, 18), 0xb07d50) +
  paint(oval(116, 71, 38, 13), 0x3d2413) +
  paint('M78 69a38 13 0 0 1 76 0a44 11 0 0 0-76 0z', 0x27150a) +
  line('M17 113q-2-10-8-14m8 14q0-13 2-19m-2 19q3-9 10-12M212 113q-2-9-7-12m7 12q0-12 2-16', 4, 0x3f8a2c) +
  `<g transform="translate(214 0)">${flowers(8, 6, [tone.cream], 1, 3, 8)}</g>`;

/** Stands behind the hole for as long as nobody grows there. */
const bedSign =
  `<g stroke-width="3">${limb('M24 42V30', 6, tone.wood, 2.5)}${chip(box(2, 2, 44, 34, 7), tone.cream)}</g>` +
  `<g stroke-width="2">${leaf(24, 30, 21, -48, tone.leaf, 0.5)}${leaf(24, 30, 21, 48, tone.leaf, 0.5)}</g>`;

/** What a hero of the line-up stands on, by its colour: green, blue or purple. */
const spots = Object.fromEntries(
  [color.quality1, color.quality2, color.quality3].map((tint, at): [string, Picture] => [
    `ArenaReady/Spot${at + 1}`,
    {
      size: [116, 46],
      ground:
        paint(oval(58, 23, 57, 22), mix(tint, 0, 0.35)) +
        paint(oval(58, 21, 54, 19), tint) +
        paint(oval(58, 20, 44, 14), lit(tint)),
      layers: [],
    },
  ]),
);

export const arenaPictures: Pictures = {
  'ArenaReady/Bed': { size: [232, 116], ground: bed, layers: [] },
  'ArenaReady/BedSign': { size: [48, 46], ground: bedSign, layers: [] },
  ...spots,
  'ArenaOther/Versus': versus,
  'ArenaOther/Ring': {
    size: [Math.ceil(RING[2] * SMALLER), Math.ceil(RING[3] * SMALLER)],
    ground: `<g transform="scale(${SMALLER}) translate(${-RING[0]} ${-RING[1]})">${ring}</g>`,
    layers: [],
  },
  'ArenaMain/Blue': team(hero(1), hero(3), hero(0)),
  'ArenaMain/Red': team(hero(6), hero(9), hero(2)),
  'ArenaMain/Report': picture('own:scroll', badge('crossed-swords')),
  'ArenaMain/Reward': picture('own:chest'),
  'ArenaMain/Rank': picture('trophy'),
  'ArenaMain/Shop': picture('own:stall'),
  'ArenaMain/Skin': picture(layer('framed-picture')),
  'ArenaMain/Pass': picture('admission-tickets', badge('star')),
  'Battle/Kills': picture('own:zombieHead'),
};
