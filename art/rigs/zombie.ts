import type { RigFile, RigLike } from '../../src/engine/rig/RigFile';
import { zombies } from '../zombies';
import { clip, move, named } from './clip';

/** Walks towards the player. The origin is the middle of the figure, the ground 60 below. */
export const zombie: RigFile = {
  box: [-36, -60, 72, 120],
  start: 'walk',
  parts: [
    { name: 'root', y: -60 },
    { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [84, 26], y: 2 },
    { name: 'hip', parent: 'root', y: 26 },
    { name: 'zuoTui', parent: 'hip', picture: 'zombie/leg', x: -12, y: 4, pivot: [0.5, 0.9] },
    { name: 'shoeL', parent: 'zuoTui', picture: 'zombie/shoe', x: -2, y: -17, size: [26, 26] },
    { name: 'youTui', parent: 'hip', picture: 'zombie/leg', x: 12, y: 4, pivot: [0.5, 0.9] },
    { name: 'shoeR', parent: 'youTui', picture: 'zombie/shoe', x: 2, y: -17, size: [26, 26], scale: [-1, 1] },
    { name: 'body', parent: 'hip', picture: 'zombie/body1', y: -5, pivot: [0.5, 0.1] },
    { name: 'lHand', parent: 'body', picture: 'zombie/arm', x: -23, y: 36, pivot: [0.5, 0.9], angle: -16 },
    { name: 'palmL', parent: 'lHand', picture: 'zombie/hand', y: -25 },
    { name: 'rHand', parent: 'body', picture: 'zombie/arm', x: 23, y: 36, pivot: [0.5, 0.9], angle: 16 },
    { name: 'palmR', parent: 'rHand', picture: 'zombie/hand', y: -25, scale: [-1, 1] },
    { name: 'tou', parent: 'body', picture: 'zombie/head1', y: 36, pivot: [0.5, 0.04] },
    { name: 'top', parent: 'tou', y: 100 },
  ],
  clips: {
    ...named(
      ['walk', 'run', 'ani1'],
      clip(
        1,
        move('zuoTui', 'y', '0:0 0.25:7 0.5:0 1:0'),
        move('zuoTui', 'angle', '0:-7 0.25:4 0.5:7 1:-7'),
        move('youTui', 'y', '0:0 0.5:0 0.75:7 1:0'),
        move('youTui', 'angle', '0:7 0.5:-7 0.75:-4 1:7'),
        move('body', 'angle', '0:-4 0.5:4 1:-4'),
        move('body', 'y', '0:0 0.25:3 0.5:0 0.75:3 1:0'),
        move('tou', 'angle', '0:6 0.5:-6 1:6'),
        move('lHand', 'angle', '0:10 0.5:-10 1:10'),
        move('rHand', 'angle', '0:10 0.5:-10 1:10'),
      ),
    ),
    ...named(
      ['await', 'idle'],
      clip(
        1.8,
        move('body', 'scaleY', '0:1 0.9:1.04 1.8:1'),
        move('tou', 'angle', '0:-3 0.9:4 1.8:-3'),
        move('lHand', 'angle', '0:0 0.9:-6 1.8:0'),
        move('rHand', 'angle', '0:0 0.9:6 1.8:0'),
      ),
    ),
    attack: {
      ...clip(
        0.7,
        move('lHand', 'angle', '0:0 0.25:-130 0.4:-20 0.7:0'),
        move('rHand', 'angle', '0:0 0.25:130 0.4:20 0.7:0'),
        move('body', 'y', '0:0 0.25:6 0.4:-6 0.7:0'),
        move('tou', 'y', '0:0 0.25:5 0.4:-7 0.7:0'),
        move('root', 'scaleY', '0:1 0.25:1.06 0.4:0.92 0.7:1'),
      ),
      events: [{ at: 0.35, name: 'e_attack' }],
    },
    // Out of the ground.
    born: clip(
      0.5,
      move('root', 'scaleY', '0:0.02 0.28:1.18 0.4:0.95 0.5:1'),
      move('root', 'scaleX', '0:0.7 0.28:0.92 0.4:1.04 0.5:1'),
      move('lHand', 'angle', '0:-150 0.3:-120 0.5:0'),
      move('rHand', 'angle', '0:150 0.3:120 0.5:0'),
    ),
    hit: clip(
      0.3,
      move('body', 'angle', '0:0 0.08:10 0.3:0'),
      move('tou', 'angle', '0:0 0.1:16 0.3:0'),
      move('root', 'scaleX', '0:1 0.08:1.08 0.3:1'),
    ),
    ...named(
      ['die', 'death'],
      clip(
        0.8,
        move('hip', 'angle', '0:0 0.35:80 0.8:86', 'in'),
        move('hip', 'y', '0:0 0.15:10 0.4:-12 0.8:-14'),
        move('tou', 'angle', '0:0 0.2:-20 0.45:12 0.6:0'),
        move('root', 'alpha', '0:1 0.5:1 0.8:0'),
      ),
    ),
  },
};

const hexOf = (shade: number, light: number): number =>
  [16, 8, 0].reduce((sum, bits) => sum | (Math.round(((shade >> bits) & 255) * light) << bits), 0);

export const zombieRigs: Record<string, RigLike> = Object.fromEntries(
  Object.entries(zombies).map(([kind, { coat, legs }]): [string, RigLike] => {
    const trousers = legs ?? hexOf(coat, 0.66);
    return [
      `actors/monster/${150000 + Number(kind)}`,
      {
        like: 'zombie',
        pictures: { body: `zombie/body${kind}`, tou: `zombie/head${kind}` },
        tints: { zuoTui: trousers, youTui: trousers, lHand: coat, rHand: coat },
        // Bosses fill more than a column.
        scale: Number(kind) > 70 ? 1.9 : 1,
      },
    ];
  }),
);
