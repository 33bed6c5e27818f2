/*
 * Gives each species its picture, either an SVG drawing put together here or an emoji. An entry in
 * `BUILDS` goes through `fish`, which returns the inner SVG text, and `fishDrawings` files it
 * under `fish-` and the species' key. `speciesPicture` then asks for that same name with `own:` in
 * front, so the two spellings have to change together. The types split the species between
 * `BUILDS` and `EMOJI`, and a species found in neither does not compile.
 */
import type { SpeciesKey } from '../../config/item/species';
import { layer, type Picture, picture } from '../Picture';

// The fish are one drawing with many builds and coats. All of them look to the left, as the emoji among them do.

const EDGE = 'stroke="#3a2418" stroke-width="2" stroke-linejoin="round" stroke-linecap="round"';

/**
 * Each tail begins at x 66 or 70, inside the body, which ends at x 77. `fish` paints tails before
 * the body, so the joint is hidden. They don't grow with `depth`: the veil reaches from y 22 to 82
 * on a slim fish and a deep one alike.
 */
const TAILS = {
  fork: 'M70 50Q82 44 95 31Q93 44 88 50Q93 56 95 69Q82 56 70 50z',
  fan: 'M70 50Q80 36 92 35Q99 50 92 65Q80 64 70 50z',
  veil: 'M66 50Q76 22 96 22Q97 40 87 49Q99 60 95 82Q74 78 66 50z',
} as const;

/**
 * What sets one drawn fish apart from another. Eye, cheek, mouth and side fin are not in here,
 * because `fish` puts them in the same place for each build.
 */
interface Build {
  /** Half of the body's height. */
  depth: number;
  tail: keyof typeof TAILS;
  /**
   * The upper colour of the body's gradient; it stays pure for the first quarter of the height.
   */
  back: string;
  /**
   * Reached at 95% of the height, after an even blend from `back`.
   */
  belly: string;
  /**
   * Fills the tail, the fins above and below, and the side fin that lies over the body.
   */
  fins: string;
  /** Painted on the body, and cut off at its edge. */
  coat?: string;
  /** In front of all: whiskers, teeth, a lamp. */
  more?: string;
}

/**
 * Layers go from back to front: tail and outer fins, body, clipped coat with its gloss, outline,
 * side fin, face, and `more` last. The outline is a path of its own after the coat, which would
 * otherwise paint over its inner half. The ids `a` and `b` are the same in each fish, so every
 * drawing needs an SVG document to itself; in a shared one, fish would take each other's colours
 * and clip.
 */
function fish({ depth, tail, back, belly, fins, coat = '', more = '' }: Build): string {
  // y grows downwards, so `top` is the smaller number: a carp with depth 19 reaches from 31 to 69.
  // The eye stays at y 46 whatever the depth. At depth 14, the slimmest here, the back passes at
  // about y 39, right at the eye's upper edge, so a slimmer fish would have its eye stick out.
  const [top, bottom] = [50 - depth, 50 + depth];
  // The closed outline from the mouth at x 5 along the back to x 77 and home along the belly. It
  // is used three times, as clip, as fill and as outline, and these must stay the same shape.
  const body = `M5 52C8 ${top + 4} 26 ${top} 38 ${top}S68 ${top + 8} 77 50C68 ${bottom - 6} 52 ${bottom} 38 ${bottom}S8 ${bottom - 4} 5 52z`;
  return (
    `<defs><linearGradient id="a" x2="0" y2="1"><stop offset=".25" stop-color="${back}"/><stop offset=".95" stop-color="${belly}"/></linearGradient><clipPath id="b"><path d="${body}"/></clipPath></defs>` +
    `<g fill="${fins}" ${EDGE}><path d="${TAILS[tail]}"/><path d="M28 ${top + 3}Q38 ${top - 14} 60 ${top - 5}Q60 ${top + 5} 65 ${top + 13}z"/><path d="M40 ${bottom - 3}Q46 ${bottom + 11} 58 ${bottom + 6}Q56 ${bottom - 2} 60 ${bottom - 10}z"/></g>` +
    `<path d="${body}" fill="url(#a)"/><g clip-path="url(#b)">${coat}<ellipse cx="36" cy="${top + 6}" rx="17" ry="3.4" fill="#fff" fill-opacity=".35"/></g><path d="${body}" fill="none" ${EDGE}/>` +
    `<path d="M35 55Q46 51 50 58Q46 67 35 55z" fill="${fins}" ${EDGE}/>` +
    `<circle cx="20" cy="46" r="6.4" fill="#fff" ${EDGE}/><circle cx="19" cy="46.6" r="3.7" fill="#2b1a12"/><circle cx="17.7" cy="45" r="1.3" fill="#fff"/>` +
    `<ellipse cx="23" cy="56" rx="4" ry="2.4" fill="#ff6f7d" fill-opacity=".45"/><path d="M7 55q5 4 10 1" fill="none" ${EDGE}/>${more}`
  );
}

/**
 * Each stripe runs from y 14 to 86 and bows 3.5 to the right. That is taller than the deepest
 * build, 21 to 79 for depth 29, and the clip cuts off the rest. Two calls with the same places
 * make a rim: the clown's white 7 over dark 10 leaves 1.5 of dark on each side.
 */
const stripes = (colour: string, width: number, ...places: number[]): string =>
  places.map((x) => `<path d="M${x} 14q7 36 0 72" fill="none" stroke="${colour}" stroke-width="${width}"/>`).join('');
/**
 * Later circles cover earlier ones, so the order of the calls counts: the butterfly's dark spot of
 * radius 4 on a white one of 6 leaves a white ring 2 wide.
 */
const spots = (colour: string, ...all: (readonly [x: number, y: number, r: number])[]): string =>
  all.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`).join('');
/**
 * Sixteen small arcs in four columns. Every second column sits 5 lower, half a row: x 36 starts at
 * y 32, 42, 52 and 62, x 46 at 37, 47, 57 and 67. Starting at 36 keeps the face free.
 */
const scales = (colour: string): string =>
  [36, 46, 56, 66]
    .flatMap((x, at) => [32, 42, 52, 62].map((y) => `M${x} ${y + (at % 2) * 5}q5 4 0 8`))
    .map((d) => `<path d="${d}" fill="none" stroke="${colour}" stroke-width="1.5" stroke-linecap="round"/>`)
    .join('');
/**
 * Meant for `more`, not `coat`: the ends hang to y 72 and 73, below the bellies of catfish (65)
 * and koi (67), and the clip would cut them off.
 */
const whiskers = `<path d="M10 54q-8 6-6 18M15 57q-3 8 2 16" fill="none" ${EDGE}/>`;

/**
 * `satisfies` checks the entries but keeps the exact keys. With a plain type annotation, `keyof
 * typeof BUILDS` would be every species, and `EMOJI` would no longer be asked for the ones that
 * have no build.
 */
const BUILDS = {
  carp: { depth: 19, tail: 'fork', back: '#8fa6b0', belly: '#f2f4ea', fins: '#d9b98a', coat: scales('#6f8792') },
  perch: {
    depth: 20,
    tail: 'fork',
    back: '#86b04a',
    belly: '#f6eeb0',
    fins: '#f0703a',
    coat: stripes('#4a7230', 4.5, 33, 44, 55, 65),
  },
  goldfish: { depth: 23, tail: 'veil', back: '#ff8a1e', belly: '#ffe27a', fins: '#ffb45a', coat: scales('#ffe9a8') },
  catfish: {
    depth: 15,
    tail: 'fan',
    back: '#6f6a8a',
    belly: '#e6dccb',
    fins: '#57526f',
    coat: spots('#4c4763', [38, 41, 2], [47, 45, 1.6], [55, 42, 2.2], [63, 48, 1.5]),
    more: whiskers,
  },
  koi: {
    depth: 17,
    tail: 'veil',
    back: '#fffaf0',
    belly: '#ffe9dc',
    fins: '#ffd0c0',
    coat: spots('#f0402e', [20, 33, 10], [46, 38, 11], [66, 54, 8]) + spots('#33262a', [57, 40, 4], [33, 44, 2.6]),
    more: whiskers,
  },
  clown: {
    depth: 21,
    tail: 'fan',
    back: '#ff7a1a',
    belly: '#ffa640',
    fins: '#ff8f2a',
    coat: stripes('#3a2418', 10, 29, 52, 72) + stripes('#fff', 7, 29, 52, 72),
  },
  tang: {
    depth: 24,
    tail: 'fork',
    back: '#2f62e8',
    belly: '#6fc0ff',
    fins: '#ffd82e',
    coat: '<path d="M26 36Q52 26 76 50Q58 56 50 46Q56 40 44 39z" fill="#1c2464"/>',
  },
  butterfly: {
    depth: 28,
    tail: 'fan',
    back: '#ffd92e',
    belly: '#fffbe0',
    fins: '#ffb81e',
    coat:
      stripes('#33262a', 7, 17) +
      stripes('#ffb81e', 1.6, 34, 41, 48) +
      spots('#fff', [60, 42, 6]) +
      spots('#33262a', [60, 42, 4]),
  },
  lantern: {
    depth: 14,
    tail: 'fork',
    back: '#34448a',
    belly: '#7a8fd0',
    fins: '#5a6ac0',
    coat: spots(
      '#a8fff0',
      [28, 59, 2.2],
      [54, 57, 2.2],
      [61, 54, 2.2],
      [68, 51, 2],
      [36, 46, 1.6],
      [45, 46, 1.6],
      [54, 46, 1.6],
    ),
  },
  parrot: {
    depth: 21,
    tail: 'veil',
    back: '#1fc4b0',
    belly: '#b0f08a',
    fins: '#f06ac0',
    coat: scales('#ff9ad8') + spots('#ffd24a', [4, 53, 8]),
  },
  angler: {
    depth: 27,
    tail: 'fan',
    back: '#5a3f86',
    belly: '#a47ac0',
    fins: '#47306c',
    coat: '<path d="M2 54q16 6 30 2-4 16-26 12z" fill="#3a1424"/><path d="M7 55l3 7 3-6 3 7 3-6 3 6 3-6 3 4 2-5z" fill="#fff"/>',
    more: `<path d="M30 24Q26 4 12 13" fill="none" ${EDGE}/><circle cx="11" cy="17" r="10" fill="#fff6a0" fill-opacity=".4"/><circle cx="11" cy="17" r="5.4" fill="#fff27a" ${EDGE}/>`,
  },
  hatchet: {
    depth: 29,
    tail: 'fork',
    back: '#6f86a8',
    belly: '#ffffff',
    fins: '#b8cbe0',
    coat:
      stripes('#c4d6ea', 1.6, 32, 39, 46, 53, 60) +
      spots('#5ad0ff', [24, 72, 2], [32, 75, 2], [40, 75, 2], [48, 73, 2]),
  },
  blob: {
    depth: 24,
    tail: 'fan',
    back: '#f2a0a8',
    belly: '#ffe0d8',
    fins: '#e88a96',
    more: `<path d="M13 48Q1 50 3 60q3 7 9 2 3-4 3-9" fill="#f2909c" ${EDGE}/>`,
  },
} satisfies Partial<Record<SpeciesKey, Build>>;

/** "own:fish-carp" and so on. */
export const fishDrawings: Record<string, string> = Object.fromEntries(
  Object.entries(BUILDS).map(([key, build]) => [`fish-${key}`, fish(build)]),
);

/**
 * Must hold exactly the species without a build. Giving one of these a build makes its line here a
 * type error until it is removed.
 */
const EMOJI: Record<Exclude<SpeciesKey, keyof typeof BUILDS>, Picture> = {
  frog: picture(layer('frog', { size: 0.86 })),
  crab: picture('crab'),
  puffer: picture('blowfish'),
  octopus: picture('octopus'),
  shrimp: picture(layer('shrimp', { hue: 160 })),
  lobster: picture(layer('lobster', { turn: -90 })),
  jelly: picture('jellyfish'),
  squid: picture('squid'),
  turtle: picture('turtle'),
  shark: picture('shark'),
  whale: picture('spouting-whale'),
};

/**
 * Narrows the key's type, without which `EMOJI[key]` would not compile for a species that is
 * drawn.
 */
const isEmoji = (key: SpeciesKey): key is keyof typeof EMOJI => key in EMOJI;

export const speciesPicture = (key: SpeciesKey): Picture => (isEmoji(key) ? EMOJI[key] : picture(`own:fish-${key}`));
