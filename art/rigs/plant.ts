import { HeroId } from '../../config/ids';
import type { RigClip, RigFile, RigLike } from '../../src/engine/rig/RigFile';
import { clip, move, named } from './clip';

/** Nudges towards a neighbour: where a swap would match. */
const nudge = (dx: number, dy: number): RigClip =>
  clip(0.9, move('body', 'x', `0:0 0.25:${dx * 16} 0.5:0 0.9:0`), move('body', 'y', `0:0 0.25:${dy * 16} 0.5:0 0.9:0`));

/** A plant stands on the lawn and squashes and stretches. Its origin is its middle. */
export const plant: RigFile = {
  box: [-56, -56, 112, 112],
  start: 'await',
  parts: [
    { name: 'root', y: -52 },
    { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [96, 28], y: 2 },
    { name: 'body', parent: 'root', picture: 'loader/icon/role/11', pivot: [0.5, 0.03] },
    { name: 'top', parent: 'body', y: 104 },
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
