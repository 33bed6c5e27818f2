import { HeroId } from '../../config/ids';
import { range } from '../../config/row';
import type { RigClip, RigFile, RigLike, RigMove, RigTrack } from '../../src/engine/rig/RigFile';
import { plants } from '../plants';
import { TOP_STAGE } from '../stages';
import { clip, move, named } from './clip';

/** Nudges towards a neighbour: where a swap would match. */
const nudge = (dx: number, dy: number): RigClip =>
  clip(0.9, move('body', 'x', `0:0 0.25:${dx * 16} 0.5:0 0.9:0`), move('body', 'y', `0:0 0.25:${dy * 16} 0.5:0 0.9:0`));

/** The first four heroes wait in manners of their own; the number is the hero's. */
const manners: Record<string, RigClip> = {
  // The slinger cannot stand still.
  await1: clip(
    1.2,
    move('body', 'angle', '0:-5 0.3:0 0.6:5 0.9:0 1.2:-5'),
    move('body', 'y', '0:0 0.3:5 0.6:0 0.9:5 1.2:0'),
  ),
  // The sprout shivers.
  await2: clip(
    2.4,
    move('body', 'scaleY', '0:1 1.2:1.04 2.4:1'),
    move('body', 'x', '0:0 1.5:0 1.56:-3 1.62:3 1.68:-3 1.74:3 1.8:-2 1.86:2 1.92:0 2.4:0', 'linear'),
  ),
  // The imp flickers like a flame.
  await3: clip(
    0.9,
    move('body', 'scaleY', '0:1 0.15:1.07 0.3:1.01 0.5:1.09 0.7:0.99 0.9:1'),
    move('body', 'scaleX', '0:1 0.2:0.96 0.45:1.03 0.65:0.97 0.9:1'),
    move('body', 'angle', '0:-2 0.25:2 0.45:-1 0.7:3 0.9:-2'),
  ),
  // The slime wobbles like jelly.
  await4: clip(
    1.4,
    move('body', 'scaleY', '0:0.94 0.35:1.07 0.7:0.94 1.05:1.07 1.4:0.94'),
    move('body', 'scaleX', '0:1.07 0.35:0.95 0.7:1.07 1.05:0.95 1.4:1.07'),
  ),
};

/** A pose that is added to all that a piece does: its plate, its rank, and its size, which grows with the stage. */
function grownTo(stage: number): RigClip {
  const size = stage === 0 ? 1 : 0.76 + 0.015 * stage;
  const held = (what: RigMove['what'], value: number): RigMove => move('grown', what, `0:${value}`);
  const shown = (part: string): RigTrack => ({
    part,
    what: 'picture',
    keys: [[0, stage ? `battle/${part}${stage}` : '']],
  });
  return {
    time: 60,
    tracks: [held('scaleX', size), held('scaleY', size), held('y', stage ? 17 : 0), shown('plate'), shown('rank')],
  };
}

/** A plant stands on the lawn and squashes and stretches. Its origin is its middle. */
export const plant: RigFile = {
  box: [-56, -56, 112, 112],
  start: 'await',
  parts: [
    { name: 'root', y: -52 },
    { name: 'plate', parent: 'root', y: 52 },
    { name: 'grown', parent: 'root' },
    { name: 'shadow', parent: 'grown', picture: 'fx/shadow', size: [90, 24], y: 2 },
    { name: 'body', parent: 'grown', picture: 'loader/icon/role/11', pivot: [0.5, 0.03] },
    { name: 'top', parent: 'body', y: 104 },
    { name: 'rank', parent: 'root', y: 8 },
  ],
  clips: {
    ...named(
      ['await', 'idle', 'ani1'],
      clip(
        1.6,
        move('body', 'scaleY', '0:1 0.8:1.045 1.6:1'),
        move('body', 'scaleX', '0:1 0.8:0.975 1.6:1'),
        move('body', 'angle', '0:-1.5 0.8:1.5 1.6:-1.5'),
      ),
    ),
    attack: {
      ...clip(
        0.4,
        move('body', 'scaleY', '0:1 0.1:0.78 0.2:1.2 0.4:1'),
        move('body', 'scaleX', '0:1 0.1:1.18 0.2:0.88 0.4:1'),
        move('body', 'y', '0:0 0.1:0 0.2:10 0.4:0'),
      ),
      events: [{ at: 0.2, name: 'e_attack' }],
    },
    InFight: clip(
      0.5,
      move('body', 'y', '0:0 0.2:22 0.4:0 0.5:0'),
      move('body', 'scaleY', '0:0.86 0.2:1.1 0.4:0.9 0.5:1'),
    ),
    create: clip(
      0.35,
      move('root', 'scaleX', '0:0 0.2:1.15 0.35:1', 'out'),
      move('root', 'scaleY', '0:0 0.2:1.15 0.35:1', 'out'),
    ),
    destroy: clip(
      0.25,
      move('root', 'scaleX', '0:1 0.08:1.12 0.25:0', 'in'),
      move('root', 'scaleY', '0:1 0.08:1.12 0.25:0', 'in'),
      move('root', 'alpha', '0:1 0.15:1 0.25:0'),
    ),
    dou: clip(0.45, move('body', 'angle', '0:0 0.07:9 0.16:-9 0.25:7 0.34:-5 0.45:0')),
    // These are added to what the plant does: it arrives in its cell, or does not want to move.
    land: clip(
      0.34,
      move('body', 'scaleY', '0:0.8 0.12:1.1 0.22:0.97 0.34:1'),
      move('body', 'scaleX', '0:1.14 0.12:0.94 0.22:1.02 0.34:1'),
    ),
    refuse: clip(
      0.4,
      move('body', 'x', '0:0 0.07:-9 0.16:9 0.25:-7 0.33:4 0.4:0'),
      move('body', 'angle', '0:0 0.07:5 0.16:-5 0.25:4 0.33:-2 0.4:0'),
    ),
    hit: clip(0.3, move('body', 'scaleY', '0:1 0.08:0.84 0.3:1'), move('body', 'angle', '0:0 0.08:-8 0.3:0')),
    ...named(
      ['die', 'death'],
      clip(0.6, move('body', 'scaleY', '0:1 0.4:0.4 0.6:0.3'), move('root', 'alpha', '0:1 0.35:1 0.6:0')),
    ),
    up_remind: nudge(0, 1),
    up_right_remind: nudge(0.7, 0.7),
    right_remind: nudge(1, 0),
    down_right_remind: nudge(0.7, -0.7),
    down_remind: nudge(0, -1),
    down_left_remind: nudge(-0.7, -0.7),
    left_remind: nudge(-1, 0),
    up_left_remind: nudge(-0.7, 0.7),
    ...manners,
    ...Object.fromEntries(plants.map(({ hero, attack }) => [`attack${hero}`, attack])),
    ...Object.fromEntries(range(0, TOP_STAGE).map((stage) => [`stage${stage}`, grownTo(stage)])),
  },
};

/** Heroes in screens, by id; a board piece takes the model and changes its picture as it grows. */
export const plantRigs: Record<string, RigLike> = {
  'battle/piece': { like: 'plant' },
  ...Object.fromEntries(
    Object.values(HeroId).map((id): [string, RigLike] => [
      `spine/hero/${id}`,
      { like: 'plant', pictures: { body: `loader/icon/role/${id * 10 + 1}` } },
    ]),
  ),
};
