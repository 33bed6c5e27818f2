/*
 * Describes the moving things of a garden as models, meaning parts plus clips, and binds paths
 * under `spine/` to those models with a picture for the part `body`. The looping courses for x and
 * y end on the value they began with, so a repeat does not jump. The clouds instead leap from 760
 * to -760 within a hundredth of a second, in mid-clip. Where a path and a quiver both need the
 * same axis, the part `way` carries the path and its child `body` the quiver.
 */
import { HeroId } from '../../config/ids';
import type { RigFile, RigLike } from '../../src/engine/rig/RigFile';
import { type Picture, type Pictures, picture } from '../Picture';
import { cloud } from '../scenes/land';
import { clip, move, named } from './clip';

/**
 * One clip is filed under all three names, so a caller may ask for any of them. The models here
 * start with `idle`, which therefore has to stay in the list.
 */
const LOOP = ['idle', 'ani1', 'await'] as const;
/**
 * Neither part has a picture: the rig brings one for `body`, and the clip of `sailing` moves the
 * part by that name. Both sailing models share this one array, so a change to it reaches both.
 */
const body = [{ name: 'root' }, { name: 'body', parent: 'root' }];

/** Sails over the screen, and comes back from the other side. */
const sailing = (seconds: number, x: string, y: string): RigFile => ({
  box: [-130, -60, 260, 120],
  start: 'idle',
  parts: body,
  clips: named(LOOP, clip(seconds, move('body', 'x', x, 'linear'), move('body', 'y', y))),
});

/** What lives in the garden of the home screen. */
export const gardenModels: Record<string, RigFile> = {
  /** A hero of the line-up, on its feet: breathes, and looks around now and then. */
  standing: {
    box: [-80, 0, 160, 170],
    start: 'idle',
    parts: [
      { name: 'root' },
      { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [120, 30], y: 4 },
      { name: 'body', parent: 'root', picture: 'loader/icon/hero_main/1', size: [150, 150], pivot: [0.5, 0.04] },
    ],
    clips: {
      ...named(
        LOOP,
        clip(
          4.8,
          move('body', 'scaleY', '0:1 0.8:1.04 1.6:1 2.4:1.04 3.2:1 4:1.04 4.8:1'),
          move('body', 'scaleX', '0:1 0.8:0.98 1.6:1 2.4:0.98 3.2:1 4:0.98 4.8:1'),
          move('body', 'angle', '0:-1 1.6:1.5 2.9:1.5 3.1:6 3.5:6 3.7:-5 4.2:-5 4.8:-1'),
        ),
      ),
      // Glad to be touched.
      hello: clip(
        0.8,
        move('body', 'y', '0:0 0.1:0 0.3:56 0.5:0 0.62:14 0.74:0 0.8:0'),
        move('body', 'scaleY', '0:1 0.1:0.78 0.2:1.16 0.5:0.84 0.62:1.05 0.8:1'),
        move('body', 'scaleX', '0:1 0.1:1.16 0.2:0.9 0.5:1.12 0.62:0.97 0.8:1'),
        move('body', 'angle', '0:0 0.2:-8 0.34:9 0.5:0 0.8:0'),
        move('shadow', 'scaleX', '0:1 0.1:1 0.3:0.6 0.5:1 0.8:1'),
      ),
    },
  },
  sailing: sailing(80, '0:-200 35:760 35.01:-760 80:-200', '0:0 20:14 40:0 60:-12 80:0'),
  /** The same, further on its way. */
  sailingAhead: sailing(110, '0:240 38:760 38.01:-760 110:240', '0:0 30:-12 60:8 110:0'),
  /** Flutters from flower to flower. */
  flutter: {
    box: [-30, -30, 60, 60],
    start: 'idle',
    parts: [{ name: 'root' }, { name: 'way', parent: 'root' }, { name: 'body', parent: 'way' }],
    clips: named(
      LOOP,
      clip(
        16,
        move('way', 'x', '0:0 2.5:90 4:70 6:-120 7.5:-130 10:60 12:190 13.5:180 16:0'),
        move('way', 'y', '0:0 1.2:70 2.5:20 4:90 6:-40 7.5:-30 10:110 12:0 13.5:10 16:0'),
        move('way', 'angle', '0:-14 2.5:10 4:20 6:24 7.5:0 10:-20 12:-10 13.5:14 16:-14'),
        move('body', 'scaleX', flaps(16, 0.16, 0.35)),
      ),
    ),
  },
  /** Strolls over the lawn and back, and sniffs now and then. Its picture looks to the left. */
  stroll: {
    box: [-40, 0, 80, 80],
    start: 'idle',
    parts: [{ name: 'root' }, { name: 'body', parent: 'root', pivot: [0.5, 0.04] }],
    clips: named(
      LOOP,
      clip(
        60,
        move('body', 'x', '0:-460 12:-180 16:-180 32:470 36:470 50:90 53:90 60:-460', 'linear'),
        move('body', 'scaleX', '0:-1 35.9:-1 36:1 60:1', 'hold'),
        move('body', 'angle', flaps(60, 0.35, -3, 3)),
      ),
    ),
  },
  /** A bee on its round: steady, with a quiver. */
  buzz: {
    box: [-30, -30, 60, 60],
    start: 'idle',
    parts: [{ name: 'root' }, { name: 'way', parent: 'root' }, { name: 'body', parent: 'way' }],
    clips: named(
      LOOP,
      clip(
        12,
        move('way', 'x', '0:0 3:-110 5:-90 8:60 10:70 12:0'),
        move('way', 'y', '0:0 1.5:24 3:0 5:50 6.5:20 8:40 10:0 12:0'),
        move('body', 'y', flaps(12, 0.14, -3, 3)),
        move('body', 'scaleX', '0:-1 4.9:-1 5:1 9.9:1 10:-1 12:-1', 'hold'),
      ),
    ),
  },
};

/** To and fro between two values, for a whole clip. */
function flaps(time: number, each: number, low: number, high = 1): string {
  // Rounds down to an even number of steps, so that the last key is `high` again, like the first.
  // For 60 seconds at 0.35 this gives floor(85.71) * 2 = 170. The time must be at least twice
  // `each`: with a count of 0 the division below yields NaN.
  const count = Math.floor(time / each / 2) * 2;
  // One key more than there are steps, since both ends count. The steps are stretched to fill the
  // clip exactly: 60 / 170 makes them 0.353 seconds instead of 0.35, and the keys begin `0.000:3
  // 0.353:-3 0.706:3`.
  return Array.from(
    { length: count + 1 },
    (_, at) => `${((at * time) / count).toFixed(3)}:${at % 2 ? low : high}`,
  ).join(' ');
}

/**
 * The cloud is drawn as the ground, with no layers on it. The height follows from the width: 250
 * gives 155, and 170 gives 105.
 */
const puff = (width: number, alpha: number): Picture => ({
  layers: [],
  ground: cloud(0, 0, width, alpha),
  size: [width, Math.round(width * 0.62)],
});

/**
 * The keys must match the `show/` names that `one` builds below. Each `size` stands after the
 * spread, so it replaces a size that the picture may bring along.
 */
export const gardenLife: Pictures = {
  'show/yun01': puff(250, 0.95),
  'show/yun02': puff(170, 0.8),
  'show/hudie': { ...picture('butterfly'), size: [58, 58] },
  'show/mifeng': { ...picture('honeybee'), size: [50, 50] },
  'show/ciwei': { ...picture('hedgehog'), size: [84, 84] },
};

/**
 * `one('hudie', 'flutter')` binds `spine/zhubeijing/hudie` to the model `flutter` with the picture
 * `show/hudie`. The same name serves both paths, so renaming a creature means renaming its picture
 * too.
 */
const one = (name: string, like: string): [string, RigLike] => [
  `spine/zhubeijing/${name}`,
  { like, pictures: { body: `show/${name}` } },
];

/**
 * Each hero gets a rig of its own on the shared model `standing`; only the picture of `body`
 * differs, and it takes the place of the one named in the model.
 */
export const gardenRigs: Record<string, RigLike> = {
  ...Object.fromEntries([
    one('yun01', 'sailing'),
    one('yun02', 'sailingAhead'),
    one('hudie', 'flutter'),
    one('mifeng', 'buzz'),
    one('ciwei', 'stroll'),
  ]),
  ...Object.fromEntries(
    Object.values(HeroId).map((id): [string, RigLike] => [
      `spine/hero_main/${id}`,
      { like: 'standing', pictures: { body: `loader/icon/hero_main/${id}` } },
    ]),
  ),
};
