/*
 * Collects the screen effects into one table, keyed by id, that is built once when the module
 * loads. Helpers from `make` supply the parts, `once` or `loop` wraps them into an effect, and the
 * helpers below cover shapes that several ids share. `islandEffects` is spread in the middle, so
 * on a shared id it replaces an entry written above it and loses to one written below, without an
 * error. Whole-number ids become string keys that enumerate in ascending order ahead of names such
 * as `denglu`, so the written order of the table carries no meaning.
 */
import type { EffectFile, EffectPart, Show } from '../../src/engine/effects/EffectFile';
import { islandEffects, tankEffect } from '../fishing/effects';
import { aura, blast, confetti, glow, type Hue, hues, loop, once, puffs, rays, ring, sparks } from './make';

/**
 * The nine sizes pair with the nine alphas. At the default 420 they run 840, 394.8, 436.8, then
 * stay at 420, so the word drops in from double size, dips a little too small, swells a little too
 * large and settles. The first and last alpha are 0, which hides both the oversized start and the
 * end, so keep the two lists the same length when adding a step. The ids that show a word wrap it
 * in `once(1.7, ...)`, a little longer than the 1.6 here, so a longer time needs a longer wrapper
 * too.
 */
const word = (picture: string, size = 420): Show => ({
  is: 'show',
  picture: `fx/${picture}`,
  time: 1.6,
  size: [size * 2, size * 0.94, size * 1.04, size, size, size, size, size, size],
  alpha: [0, 1, 1, 1, 1, 1, 1, 1, 0],
});
/**
 * Without a clip the key is left out altogether instead of being set to undefined, so a reader
 * that tests for the key, or a strict optional type, sees no clip at all. `isLoop` comes third, so
 * a caller that wants to change it without naming a clip has to pass undefined in second place. It
 * defaults to true, which suits the `idle` figures inside `loop`; the figures inside `once`, such
 * as `box02` and `in`, pass false so that they don't start over. The rig is given as a full path,
 * because nothing is put in front of it here.
 */
const figure = (rig: string, clip?: string, isLoop = true): EffectPart =>
  clip === undefined ? { is: 'figure', rig, loop: isLoop } : { is: 'figure', rig, clip, loop: isLoop };
/**
 * Turning rays with a soft light breathing in front of them, for something that stays on show. The
 * light is sized from the rays: at 420 it goes 252, 294, 252, and at 820 it goes 492, 574, 492.
 * Size and alpha both end on the value they began with, so the endless repeat has no visible jump;
 * keep first and last equal when changing them. The rays keep their own defaults here, while the
 * effects that end pass `repeat: 0` and a time to them. Each call builds a new object, so
 * `1208016` and `1208016_idle` look alike but share nothing.
 */
const shine = (size: number): EffectFile =>
  loop(rays('gold', size), {
    is: 'glow',
    time: 2,
    size: [size * 0.6, size * 0.7, size * 0.6],
    colors: [0xffe9a0],
    alpha: [0.6, 0.9, 0.6],
    repeat: -1,
    add: true,
  });
/** A tool that swings over a plot or a lump of soil. */
const tool = (picture: string, ...more: EffectPart[]): EffectFile =>
  once(
    0.7,
    { is: 'show', picture, time: 0.6, size: [84, 84, 84], angle: [20, -50, 10, -50, 0], alpha: [1, 1, 1, 0] },
    ...more,
  );
/**
 * Water for the kettle, handed to `tool` as an extra part. A count of 0 with a rate makes a steady
 * stream instead of one burst: at 40 a second for 0.4 seconds that is about 16 drops. The angles
 * are centred on 180, the same direction `rising` uses for its down arrows, so the drops fall. The
 * negative x moves the source off the middle, away from the point the kettle swings about. The
 * stream stops at 0.4 while `tool` runs for 0.7, which leaves the last drops time to fall before
 * the effect ends.
 */
const drops = sparks('water', 'dot', {
  count: 0,
  rate: 40,
  time: 0.4,
  angle: [150, 210],
  speed: [80, 160],
  size: [8, 6],
  x: -26,
});
/**
 * The burst behind something just opened, the same for each hue. The rays last as long as the
 * whole effect, so the two 2.2 values must change together, or the rays are cut off or leave a
 * dead end. `repeat: 0` keeps them to one pass, and the alphas fade them in and out. Ring and
 * stars wait until 0.2, when the rays have begun to show; a star lives at most 1.1, so the last is
 * gone by about 1.3. The confetti takes no hue. The parameter lists six hues, so a new one must be
 * added to its type first.
 */
const opened = (hue: 'leaf' | 'water' | 'dark' | 'gold' | 'fire' | 'pink'): EffectFile =>
  once(
    2.2,
    rays(hue, 620, { repeat: 0, time: 2.2, alpha: [0, 1, 1, 0] }),
    ring(hue, 420, { at: 0.2 }),
    sparks(hue, 'star', { at: 0.2, count: 20, speed: [200, 460], size: [34, 10], life: [0.6, 1.1] }),
    confetti(620),
  );

/** A sign on a dark disc in a marked cell's corner, where the piece leaves room. */
const sign = (picture: string): EffectPart[] =>
  [
    { picture: 'fx/disc', size: [48, 48] },
    { picture: `loader/${picture}`, size: [36, 40, 36] },
  ].map((one) => ({ ...one, is: 'show', x: -35, y: -35, time: 1.6, repeat: -1 }));
/**
 * A thin, endless trickle used by `ground`, `corner` and id 1208012. The picture's name decides
 * the direction: `arrowDown` goes around 180, which is down, and any other name goes around 0,
 * which is up. Another picture meant to fall would therefore rise until it is added to that test.
 * With speeds of 24 to 60 and lives of 0.7 to 1.1, a piece travels between about 17 and 66 units.
 * Starting within a radius of 44 keeps the sources inside the cell that `ground` draws, which
 * reaches 58 from its middle.
 */
const rising = (hue: Hue, picture: string): EffectPart =>
  sparks(hue, picture, {
    count: 0,
    rate: 4,
    radius: 44,
    size: [20, 12],
    speed: [24, 60],
    angle: picture === 'arrowDown' ? [170, 190] : [-10, 10],
    life: [0.7, 1.1],
  });
/** A marked cell; something rises from it while it works. */
const ground = (hue: Hue, picture?: string, works?: string, tint: number = hues[hue][1]): EffectFile => ({
  ...loop(
    { is: 'show', picture: 'fx/cell', tint, time: 2, size: [116, 116], alpha: [0.85, 1, 0.85], repeat: -1 },
    ...(works === undefined ? [] : [rising(hue, works)]),
    ...(picture === undefined ? [] : sign(picture)),
  ),
  under: true,
});
/**
 * The counterpart of `ground` for marks that belong above the pieces: it draws no cell and leaves
 * `under` unset. Here `works` is a hue and the rising picture is fixed to `arrow`, whereas in
 * `ground` the argument of that name is the picture. The path also differs: this adds `icon/`
 * itself and `sign` then adds `loader/`, so `sp_icon/1` becomes `loader/icon/sp_icon/1`, while
 * callers of `ground` write `icon/` themselves. Without `works` the spread adds an empty list and
 * only the sign on its disc remains, as for `sp_icon/6`.
 */
const corner = (picture: string, works?: Hue): EffectFile =>
  loop(...(works === undefined ? [] : [rising(works, 'arrow')]), ...sign(`icon/${picture}`));

/** "effect/ui/<id>". The numbers are the game's own; the words beside them say where each is seen. */
export const screenEffects: Record<string | number, EffectFile> = {
  // Fishing islands and levels.
  1009000: once(0.8, ring('gold', 120), sparks('gold')),
  1009001: once(
    1.6,
    glow('gold', 360, { time: 1.4 }),
    sparks('gold', 'coin', {
      colors: [0xffffff],
      count: 18,
      speed: [160, 420],
      angle: [-50, 50],
      gravity: -700,
      size: [34, 30],
      life: [1, 1.5],
    }),
  ),
  ...islandEffects,
  1009010: once(
    1.4,
    ring('gold', 320),
    sparks('gold', 'star', { count: 16, speed: [160, 360] }),
    sparks('light', 'arrow', {
      count: 6,
      angle: [-8, 8],
      radius: 120,
      speed: [120, 240],
      size: [30, 22],
      life: [0.7, 1.1],
    }),
  ),
  1009011: once(
    2,
    rays('dark', 620, { repeat: 0, time: 2, alpha: [0, 1, 1, 0] }),
    ring('dark', 460, { at: 0.3 }),
    sparks('dark', 'spark', { at: 0.3, count: 26, speed: [180, 460] }),
  ),
  1009012: aura('gold', 150),
  // The bars.
  1203001: loop({
    is: 'glow',
    time: 1.2,
    size: [60, 74, 60],
    colors: [0xb5f08c],
    alpha: [0.4, 0.8, 0.4],
    repeat: -1,
    add: true,
  }),
  1203002: once(0.9, glow('light', 260, { time: 0.6 }), sparks('light', 'spark', { count: 12 })),
  1203003: once(1, ring('leaf', 260), sparks('leaf', 'star', { count: 14 })),
  // The board.
  // A piece grows out of a merge, and the others burst into leaves.
  1208001: once(
    0.55,
    glow('gold', 190, { time: 0.3 }),
    ring('gold', 170),
    sparks('gold', 'star', { count: 8, speed: [150, 320], size: [32, 8] }),
    sparks('leaf', 'leaf', { count: 8, speed: [130, 260], spin: [-300, 300], size: [30, 14] }),
  ),
  1208002: once(
    0.45,
    glow('light', 140, { time: 0.2 }),
    sparks('leaf', 'leaf', { count: 9, speed: [130, 300], spin: [-300, 300], size: [30, 12] }),
  ),
  1208003: once(1, ring('gold', 150, { time: 0.9 })),
  1208004: loop({
    ...confetti(800),
    picture: 'fx/dot',
    colors: [0xffb04a, 0xff5a2e],
    rate: 7,
    speed: [50, 110],
    y: -500,
    h: 300,
    life: [3, 5],
    size: [8, 3],
    add: true,
  }),
  1208005: once(
    0.7,
    ring('dark', 120, { flat: 0.4 }),
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 8,
      angle: [-60, 60],
      speed: [100, 220],
      gravity: -620,
      size: [18, 14],
    }),
  ),
  1208006: once(
    0.7,
    puffs('grey', 80, 4),
    sparks('leaf', 'skull', { count: 1, angle: [0, 0], speed: [60, 70], size: [26, 38], life: [0.6, 0.7] }),
  ),
  1208007: once(1.4, figure('effect/ui/1208007', 'box02', false)),
  1208008: once(
    2,
    confetti(),
    ring('gold', 700, { time: 0.8 }),
    sparks('gold', 'star', { count: 26, speed: [260, 620], size: [40, 12], life: [0.7, 1.2] }),
  ),
  1208009: once(
    0.8,
    sparks('leaf', 'heart', { count: 7, angle: [-20, 20], radius: 60, speed: [60, 130], size: [22, 14] }),
  ),
  1208010: once(0.9, ring('gold', 170), sparks('gold', 'star', { count: 10 })),
  1208011: once(
    1.2,
    ring('fire', 900, { time: 0.8 }),
    sparks('fire', 'spark', { count: 24, speed: [300, 700], size: [36, 8] }),
  ),
  // No glow: it would bleach the hero.
  1208012: loop(rising('gold', 'spark')),
  1208013: once(1.7, glow('fire', 620, { time: 1.5 }), word('wordGo')),
  1208104: once(1.7, glow('fire', 620, { time: 1.5 }), word('wordGoEn')),
  1208028: once(0.8, sparks('leaf', 'leaf', { count: 12, spin: [-300, 300] }), ring('leaf', 150)),
  1208031: once(
    1.8,
    ...blast('fire', 420).parts,
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 16,
      speed: [200, 460],
      gravity: -800,
      size: [34, 26],
      life: [0.8, 1.3],
    }),
  ),
  1208032: loop(
    sparks('grey', 'smoke', {
      count: 0,
      rate: 5,
      radius: 160,
      angle: [-12, 12],
      speed: [50, 100],
      life: [1.6, 2.6],
      size: [50, 130],
      alpha: [0.5, 0],
    }),
    sparks('fire', 'flame', {
      count: 0,
      rate: 7,
      radius: 140,
      angle: [-8, 8],
      speed: [20, 60],
      life: [0.5, 0.9],
      size: [50, 20],
    }),
  ),
  // Ash comes down on what is left of the base.
  1208033: once(
    4,
    {
      is: 'glow',
      time: 4,
      size: [500, 900, 900, 900],
      colors: [0x2a1c2c],
      alpha: [0, 0.55, 0.5, 0],
    },
    {
      ...confetti(700),
      picture: 'fx/petal',
      colors: [0x4a4448, 0x8a8288, 0xff9a4a],
      y: 280,
      rate: 22,
      time: 3,
      speed: [-170, -90],
      size: [13, 9],
    },
  ),
  1208043: once(
    0.8,
    glow('fire', 200, { time: 0.4 }),
    sparks('fire', 'heart', { count: 5, angle: [150, 210], speed: [60, 140], size: [22, 14] }),
  ),
  1208048: once(
    0.9,
    sparks('gold', 'coin', {
      colors: [0xffffff],
      count: 6,
      angle: [-50, 50],
      speed: [160, 300],
      gravity: -760,
      size: [28, 26],
      life: [0.6, 0.85],
    }),
  ),
  1208049: once(0.8, sparks('dark', 'shard', { count: 8, spin: [-300, 300], angle: [-60, 60], gravity: -600 })),
  // Special cells, below and above the pieces; the brighter ones are for who fights there.
  1208065: ground('leaf', undefined, undefined, 0x8cf04a),
  1208066: ground('grey'),
  1208069: ground('grey', undefined, 'arrowDown'),
  1208063: corner('hero_effect/GongJiLi'),
  1208059: corner('sp_icon/1', 'fire'),
  1208060: corner('sp_icon/6'),
  1208064: corner('hero_effect/GongJiSuDu'),
  1208061: corner('sp_icon/2', 'light'),
  1208062: corner('sp_icon/7'),
  1208067: ground('gold', 'icon/sp_icon/3'),
  1208057: ground('gold', 'icon/sp_icon/3', 'star'),
  1208068: ground('pink', 'icon/sp_icon/4'),
  1208056: ground('pink', 'icon/sp_icon/4', 'star'),
  // For one race, in its colour.
  ...Object.fromEntries(
    (['force', 'water', 'dark', 'poison', 'fire', 'earth', 'light'] as const).map((hue, i) => [
      `cell_race_${i + 1}`,
      ground(hue, `scene/cell/cell_race_${i + 1}`, 'leaf'),
    ]),
  ),
  // Rewards, levels and draws.
  1208014: once(1.8, rays('gold', 700, { repeat: 0, time: 1.8, alpha: [0, 1, 0] }), confetti()),
  1208015: once(0.9, ring('gold', 260), sparks('gold', 'star', { count: 14 })),
  1208016: shine(420),
  '1208016_idle': shine(420),
  1208017: once(1.2, ring('light', 380), sparks('light', 'spark', { count: 16, speed: [160, 380] })),
  1208018: shine(720),
  1208019: once(
    2.4,
    confetti(),
    sparks('gold', 'star', { count: 20, speed: [200, 520], size: [36, 10], life: [0.8, 1.3] }),
  ),
  1208020: once(
    1.6,
    rays('leaf', 620, { repeat: 0, time: 1.6, alpha: [0, 1, 0] }),
    sparks('leaf', 'arrow', {
      count: 9,
      angle: [-6, 6],
      radius: 150,
      speed: [160, 300],
      size: [34, 24],
      life: [0.7, 1.2],
    }),
  ),
  1208024: aura('gold', 132),
  1208025: aura('gold', 300, 'star', 6),
  1208026: once(0.7, glow('light', 240), sparks('gold', 'star', { count: 9 })),
  1208027: once(1.4, ring('gold', 420), sparks('gold', 'star', { count: 20, speed: [180, 420] })),
  1208029: opened('leaf'),
  1208030: opened('water'),
  1208022: opened('dark'),
  1208044: opened('gold'),
  1208045: opened('gold'),
  1208046: opened('fire'),
  1208047: opened('pink'),
  1208038: loop(sparks('gold', 'star', { count: 0, rate: 4, radius: 40, speed: [20, 50], life: [0.7, 1.1] })),
  1208039: aura('gold', 128, 'spark', 5),
  1208040: once(
    1.4,
    sparks('gold', 'star', { count: 20, speed: [200, 460], size: [34, 10], life: [0.7, 1.2] }),
    ring('gold', 560),
  ),
  1208042: shine(820),
  1208050: once(1, glow('light', 420, { time: 0.8 }), sparks('light', 'star', { count: 16, speed: [160, 400] })),
  1208075: loop({ ...confetti(), rate: 4, time: 1000000 }),
  1208077: aura('gold', 170),
  1208078: aura('fire', 90, 'flame', 5),
  1208083: once(1.7, word('wordWow')),
  '1208083_1': once(1.7, word('wordWowEn')),
  1208084: once(0.9, glow('water', 520, { time: 0.7 }), sparks('water', 'star', { count: 18, speed: [200, 480] })),
  1208085: once(1, ring('light', 620), sparks('light', 'spark', { count: 18, speed: [200, 520] })),
  1208086: once(0.9, glow('dark', 520, { time: 0.7 }), sparks('dark', 'star', { count: 18, speed: [200, 480] })),
  1208087: aura('light', 150, 'arrow', 4),
  1208105: shine(520),
  1208106: once(1.2, ring('gold', 620), sparks('gold', 'star', { count: 18, speed: [220, 520] })),
  1208107: shine(640),
  1208108: once(1.7, word('wordDone')),
  1208109: once(1.7, word('wordDoneEn')),
  1208110: loop(rays('dark', 1500, { alpha: [0.22, 0.22] }), {
    ...confetti(800),
    picture: 'fx/spark',
    colors: [0xe6c8ff],
    rate: 3,
    time: 1000000,
    speed: [-70, -40],
    life: [3, 5],
    size: [6, 18, 6],
  }),
  1208122: aura('gold', 200),
  1208123: shine(560),
  1208131: aura('water', 110, 'bubble', 4),
  1208132: aura('leaf', 150),
  1208133: once(
    0.7,
    sparks('light', 'arrow', { count: 5, angle: [-8, 8], radius: 60, speed: [60, 140], size: [22, 16] }),
  ),
  1208134: once(1.2, ring('gold', 180, { repeat: 2 })),
  1208135: once(1, sparks('gold', 'star', { count: 12 }), ring('gold', 220)),
  1208126: once(2, rays('gold', 620, { repeat: 0, time: 2, alpha: [0, 1, 0] }), confetti(560)),
  1208136: aura('water', 520, 'bubble', 9),
  1208137: aura('water', 190),
  1208138: aura('dark', 190),
  1208140: once(
    1.3,
    ring('dark', 360),
    sparks('dark', 'arrow', { count: 8, angle: [-8, 8], radius: 130, speed: [140, 260], size: [30, 20] }),
  ),
  1208142: aura('fire', 170, 'flame', 6),
  1208143: aura('fire', 210, 'flame', 6),
  // Genes.
  1208070: loop(
    rays('leaf', 520, { alpha: [0.4, 0.4] }),
    sparks('leaf', 'dot', {
      count: 0,
      rate: 8,
      radius: 200,
      angle: [-10, 10],
      speed: [20, 70],
      life: [1, 2],
      size: [10, 4],
    }),
  ),
  1208071: aura('water', 150),
  1208072: aura('dark', 150),
  1208073: loop({
    is: 'beam',
    time: 1,
    length: 150,
    width: [12, 18, 12],
    colors: [0x8ff0c0],
    alpha: [0.6, 1, 0.6],
    repeat: -1,
    add: true,
  }),
  1208079: once(0.8, ring('water', 150), sparks('water')),
  1208080: once(0.8, ring('dark', 150), sparks('dark')),
  // The temple map.
  1208052: aura('gold', 120, 'star', 3),
  1208053: once(
    0.7,
    sparks('earth', 'clod', { colors: [0xffffff], count: 9, speed: [80, 220], gravity: -600, size: [26, 20] }),
    sparks('grey', 'smoke', { count: 5, size: [40, 90], speed: [20, 70], alpha: [0.6, 0] }),
  ),
  1208054: once(0.7, glow('light', 260), sparks('gold', 'star')),
  // The mining cave.
  1208088: once(0.6, { is: 'show', picture: 'fx/ban', time: 0.6, size: [110, 90, 90], alpha: [1, 1, 0] }),
  1208089: loop(ring('fire', 330, { repeat: -1, time: 0.9, size: [300, 330, 300], alpha: [0.9, 0.6, 0.9] })),
  1208090: once(0.6, { is: 'show', picture: 'fx/ban', time: 0.6, size: [100, 84, 84], alpha: [1, 1, 0] }),
  1208091: loop({
    is: 'beam',
    time: 0.9,
    length: 900,
    width: [110, 120, 110],
    colors: [0xffc24a],
    alpha: [0.3, 0.5, 0.3],
    repeat: -1,
    y: -450,
  }),
  1208092: once(0.4, ring('gold', 110)),
  1208093: once(0.5, { is: 'show', picture: 'fx/ban', time: 0.5, size: [84, 70, 70], alpha: [1, 1, 0] }),
  1208094: once(
    0.7,
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 9,
      angle: [-80, 80],
      speed: [100, 260],
      gravity: -760,
      size: [22, 16],
      spin: [-300, 300],
    }),
  ),
  1208095: once(
    0.7,
    sparks('grey', 'stone', {
      colors: [0xffffff],
      count: 9,
      angle: [-80, 80],
      speed: [100, 260],
      gravity: -760,
      size: [24, 18],
      spin: [-300, 300],
    }),
  ),
  1208096: blast('fire', 150),
  1208097: tool('loader/icon/item/40055'),
  1208100: once(
    0.9,
    { is: 'show', picture: 'loader/icon/item/40060', time: 0.5, size: [60, 84, 70, 96] },
    ...blast('fire', 300).parts.map((part) => ({ ...part, at: 0.5 })),
  ),
  1208103: once(
    1.2,
    { is: 'show', picture: 'loader/icon/item/40057', time: 1.2, size: [130, 130], angle: [-90, -90] },
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 0,
      rate: 26,
      time: 1,
      speed: [100, 240],
      gravity: -600,
      size: [20, 14],
    }),
  ),
  // A cell of the planting day opens: soil flies, a sapling shoots up.
  1208111: once(
    0.9,
    ring('gold', 220, { at: 0.5 }),
    sparks('earth', 'clod', {
      colors: [0xffffff],
      count: 12,
      speed: [120, 260],
      gravity: -700,
      size: [22, 14],
      life: [0.5, 0.8],
    }),
  ),
  1208112: once(0.9, {
    is: 'show',
    picture: 'show/sapling',
    time: 0.9,
    size: [10, 100, 84, 96, 120],
    dy: [-30, 8, 0, 4, 14],
    alpha: [1, 1, 1, 1, 0.6],
  }),
  // The farm.
  1208115: tool(
    'show/manure',
    sparks('earth', 'dot', { count: 12, angle: [140, 220], speed: [40, 120], size: [9, 7] }),
  ),
  1208116: tool(
    'show/spray',
    sparks('poison', 'smoke', {
      count: 0,
      rate: 16,
      time: 0.4,
      angle: [60, 120],
      speed: [60, 140],
      size: [14, 44],
      alpha: [0.7, 0],
    }),
  ),
  1208117: tool('show/kettle', drops),
  1208118: tool('show/sickle', sparks('leaf', 'leaf', { count: 9, spin: [-300, 300] })),
  1208119: tool('show/hoe', sparks('earth', 'clod', { colors: [0xffffff], count: 7, gravity: -600, size: [18, 12] })),
  // The pond.
  1208124: tankEffect,
  1208125: loop(figure('effect/ui/1208125', 'idle')),
  // Covering the screen while a battle loads.
  1208021: once(1, figure('effect/ui/1208021', 'in', false)),
  1208041: once(1, figure('effect/ui/1208041', 'in', false)),
  denglu: loop(figure('effect/ui/denglu', 'idle')),
};
