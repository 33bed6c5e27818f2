/*
 * Draws the screen on which talents hang from vines: the greenhouse behind it, the vines between a
 * talent and its children, and the talents' icons. Vines and greenhouse are SVG made by `drawn`,
 * while icons are signs with a badge in the corner. Names decide where a picture ends up:
 * `inPackage` prefixes those of the package, and the icons carry a full loader path with a number.
 * Inside the greenhouse the ids "c", "sky" and "bed" must stay different, as its parts refer to
 * them by id.
 */
import { TALENT_ICONS } from '../../config/institute';
import { box, chip, INK, leaf, limb, line, paint } from '../pen';
import { badge, inPackage, layer, picture, type Picture, type Pictures } from '../Picture';
import { cloud, fade } from '../scenes/land';
import { at, drawn, halo, many } from './draw';

/** From the middle of a talent to that of a child so far to the right, one line below; it is green once the way is open. */
function vine(across: number, isOpen: boolean): Picture {
  const [stem, leaves] = isOpen ? [0x6fd03f, 0xa4e67e] : [0x9aa39a, 0xb9c0b4];
  // Both control points lie straight below or above their ends, so the vine leaves and arrives
  // vertically. The 20 on either side is room for the stem's thickness: 84 across runs from x 20
  // to 104 in a picture 124 wide. `across` must not be negative, as the width is taken from it.
  const path = `M20 0C20 130 ${20 + across} 60 ${20 + across} 180`;
  // The curve is symmetrical, so halfway along it is at this x and at y 93.75, which is why the
  // leaves sprout at 96 and 100.
  const middle = 20 + across / 2;
  const sprouts = isOpen ? leaf(middle, 96, 22, 50, leaves) + leaf(middle, 100, 22, -130, leaves) : '';
  // The stem comes after the leaves and covers their feet.
  return drawn(across + 40, 180, sprouts + limb(path, 9, stem, 3.5));
}

/**
 * The numbers do not follow the widths: 2 is the one straight down, 3 the widest.
 */
const vines = (name: string, isOpen: boolean): Pictures => ({
  [`${name}1`]: vine(84, isOpen),
  [`${name}2`]: vine(0, isOpen),
  [`${name}3`]: vine(168, isOpen),
});

/**
 * Its foot is on the origin, so a smaller scale leaves it standing on the bench. At the liquid's
 * surface, y -23, the glass is 17 to either side and the liquid 15.
 */
const flask = (fill: number): string =>
  chip('M-8-62h16v24L26-8q4 8-6 8H-20q-10 0-6-8L-8-38z', 0xeefaff) +
  paint('M-15-23H15L24-6q1 4-4 4H-20q-5 0-4-4z', fill) +
  chip(box(-11, -68, 22, 9, 3), 0xb97a3c);

/** Under glass: a work bench at the top, and below it the trellis on which the talents climb. */
const greenhouse =
  `<clipPath id="c"><path d="${box(2, 2, 668, 936, 18)}"/></clipPath><g clip-path="url(#c)">` +
  fade('sky', 672, 200, 0x8fd6f5, 0xe2f7ef) +
  cloud(30, 20, 120, 0.8) +
  cloud(420, 70, 100, 0.7) +
  line('M112 0V190M224 0V190M448 0V190M560 0V190M0 84Q336 -30 672 84', 7, 0xffffff) +
  fade('bed', 672, 750, 0x2f7f6a, 0x1c4f4c, 190) +
  line(
    many(18, (i) => `M${i * 84 - 756} 190l750 750M${i * 84} 190l-750 750`),
    3,
    0x8fdcb0,
    0.16,
  ) +
  halo(336, 260, 420, 0xd8ffb0, 0.25) +
  at(170, 182, flask(0xff6a8a)) +
  at(222, 182, flask(0x5ab8f2), 0.7) +
  at(470, 182, flask(0xffd24a), 0.85) +
  chip(box(-10, 180, 692, 26), 0xc98a4a) +
  line('M0 187H672', 5, 0xe6b070) +
  '</g>' +
  line(box(2, 2, 668, 936, 18), 4, INK);

/** In the order of the table's talents. */
const TALENT_SIGNS = [
  picture('seedling', badge('own:arrowUp')),
  picture('droplet', badge('high-voltage')),
  picture('backpack', badge('pick')),
  picture('scissors', badge('herb')),
  picture('hourglass-not-done', badge('lady-beetle')),
  picture('pick', badge('stopwatch')),
  picture('test-tube', badge('crossed-swords')),
  picture('chestnut', badge('collision')),
  picture('hiking-boot', badge('own:plus')),
  picture('basket', layer('gem-stone', { x: 0.72, y: 0.72, size: 0.52, hue: 150 })),
  picture('petri-dish', badge('high-voltage')),
  picture('open-book', badge('star')),
  picture('four-leaf-clover', badge('coin')),
  picture('potted-plant', badge('own:arrowUp')),
  picture('alembic', badge('running-shoe')),
  picture('dna', badge('sunflower')),
];

/**
 * The number comes from the place in the list, the first sign getting `TALENT_ICONS` + 1, so
 * moving a sign gives its icon to another talent.
 */
export const talentIcons: Pictures = Object.fromEntries(
  TALENT_SIGNS.map((sign, i) => [`loader/icon/skill/${TALENT_ICONS + i + 1}`, { ...sign, size: [110, 110] }]),
);

export const institutePictures: Pictures = inPackage('Institute', {
  ...vines('Xian', true),
  ...vines('AnXian', false),
  Greenhouse: drawn(
    672,
    940,
    greenhouse,
    layer('potted-plant', { x: 0.1, y: 0.135, size: 0.18 }),
    layer('books', { x: 0.86, y: 0.15, size: 0.14 }),
  ),
});

/**
 * The seedling comes second and so stands in front of the microscope.
 */
export const researchBench: Picture = picture('microscope', layer('seedling', { x: 0.3, y: 0.56, size: 0.36 }));
