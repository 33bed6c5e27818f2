import { SPECIES } from '../../config/item/species';
import type { RigClip, RigFile, RigLike, RigMove } from '../../src/engine/rig/RigFile';
import { clip, move } from '../rigs/clip';
import { LINE, ROD } from './pictures';

/** Where the hand is, seen from the boat's middle; the rod's tip from the hand; and the water under the tip. */
const HAND = { x: 56, y: 70 };
const GRIP = 0.12;
const TIP = { x: ROD * (0.96 - GRIP), y: ROD * (0.95 - GRIP) };
const WATER = -120;

/** At a time: how far the rod is raised, in degrees; how high the float hangs above the water; how far it swings out. */
type Pose = readonly [time: number, raised: number, height: number, swing?: number];

/** The line hangs straight down however the rod is held, and is as long as the float's height needs it. */
function angling(...poses: Pose[]): RigMove[] {
  const lengthOf = ([, raised, height]: Pose): number => {
    const turn = (raised * Math.PI) / 180;
    return HAND.y + TIP.x * Math.sin(turn) + TIP.y * Math.cos(turn) - WATER - height;
  };
  const track = (part: string, what: RigMove['what'], value: (pose: Pose) => number): RigMove => ({
    part,
    what,
    keys: poses.map((pose) => [pose[0], Math.round(value(pose) * 1000) / 1000]),
  });
  return [
    track('rHand', 'angle', ([, raised]) => raised),
    track('body', 'angle', ([, raised]) => raised / 5),
    track('tip', 'angle', ([, raised, , swing = 0]) => swing - raised),
    track('yuxian1', 'scaleY', (pose) => lengthOf(pose) / LINE),
    track('gou1', 'y', (pose) => LINE - lengthOf(pose)),
  ];
}

/** Rings that spread from the float, each from its start for so long. */
function ripples(time: number, ...starts: number[]): RigMove[] {
  const course = (from: number, to: number): string =>
    starts.map((start) => `${start}:${from} ${start + time - 0.01}:${to}`).join(' ');
  const before = starts[0] === 0 ? '' : `0:0 ${(starts[0] ?? 0) - 0.01}:0 `;
  return [
    move('ripple', 'scaleX', course(0.2, 1), 'linear'),
    move('ripple', 'scaleY', course(0.2, 1), 'linear'),
    move('ripple', 'alpha', before + course(1, 0), 'linear'),
  ];
}

const dry = move('ripple', 'alpha', '0:0');
const rocking = (time: number): RigMove => move('boat', 'y', `0:0 ${time / 2}:-6 ${time}:0`);

const CLIPS: Record<string, RigClip> = {
  idle: clip(
    3,
    ...angling([0, 2, 200, -3], [1.5, 5, 210, 3], [3, 2, 200, -3]),
    rocking(3),
    dry,
    move('body', 'scaleY', '0:1 1.5:1.03 3:1'),
  ),
  // The bait is in the water.
  idle2: clip(1, ...angling([0, -8, 0], [0.5, -9, -8], [1, -8, 0]), ...ripples(1, 0)),
  // The catch dangles.
  idle3: clip(
    1.2,
    ...angling([0, 12, 270, -4], [0.6, 10, 262, 4], [1.2, 12, 270, -4]),
    dry,
    move('fish', 'angle', '0:-12 0.3:12 0.6:-12 0.9:12 1.2:-12'),
  ),
  paogan: clip(1, ...angling([0, 2, 200], [0.35, 58, 330, -40], [0.62, -14, 130, 30], [0.9, -8, -10], [1, -8, 0]), dry),
  // Two nibbles, the bite, a fight, and after three seconds out it comes.
  qigan: clip(
    4,
    ...angling(
      [0, -8, 0],
      [0.2, -10, -20],
      [0.4, -8, 0],
      [0.7, -10, -24],
      [0.9, -8, 0],
      [1.15, -20, -50],
      [1.5, 6, -16, -7],
      [1.8, -14, -44, 6],
      [2.1, 10, -10, -8],
      [2.4, -12, -40, 7],
      [2.8, -16, -30],
      [3.2, 20, 310, -8],
      [3.6, 10, 260, 6],
      [4, 12, 270, -4],
    ),
    ...ripples(0.5, 0.1, 0.6, 1.1, 1.6, 2.1, 2.6),
    move('boat', 'y', '0:0 1.15:0 1.5:-8 1.8:2 2.1:-8 2.4:2 3.2:-10 4:0'),
    move('alert', 'alpha', '0:0 1:0 1.1:1 2.7:1 2.9:0'),
    move('alert', 'y', '0:0 1:-20 1.2:14 1.4:0'),
    move('fish', 'angle', '0:0 3:0 3.2:24 3.4:-24 3.6:18 3.8:-18 4:-12'),
  ),
};
for (const name of ['idle', 'idle2', 'idle3', 'paogan']) CLIPS[name]?.tracks.push(move('alert', 'alpha', '0:0'));

export const fishingModels: Record<string, RigFile> = {
  /** Swims on the spot, its head to the right. */
  fish: {
    box: [-100, -100, 200, 200],
    start: 'idle',
    parts: [{ name: 'root' }, { name: 'body', parent: 'root', size: [200, 200], scale: [-1, 1] }],
    clips: {
      idle: clip(
        1.4,
        move('body', 'angle', '0:-4 0.7:4 1.4:-4'),
        move('body', 'scaleX', '0:1 0.35:0.94 0.7:1 1.05:0.94 1.4:1'),
      ),
    },
  },
  /** The angler in his boat. Skins go on `gan1`, `yuxian1` and `gou1`, the catch hangs on `fish`. */
  fisher: {
    box: [-330, -400, 600, 480],
    start: 'idle',
    parts: [
      { name: 'root', x: -130, y: -250 },
      { name: 'ripple', parent: 'root', picture: 'fx/ring', size: [220, 76], x: HAND.x + TIP.x + 34, y: WATER - 14 },
      { name: 'boat', parent: 'root' },
      { name: 'body', parent: 'boat', picture: 'fish/angler', x: -34, y: 12, pivot: [0.5, 0.05] },
      { name: 'alert', parent: 'root', picture: 'fish/alert', x: HAND.x + TIP.x + 100, y: WATER + 120 },
      { name: 'hull', parent: 'boat', picture: 'fish/boat', y: -20 },
      { name: 'rHand', parent: 'boat', ...HAND },
      { name: 'tip', parent: 'rHand', ...TIP },
      { name: 'yuxian1', parent: 'tip', picture: 'fish/yuxian0', pivot: [0.5, 1] },
      { name: 'gan1', parent: 'rHand', picture: 'fish/gan0', pivot: [GRIP, GRIP] },
      { name: 'hand', parent: 'rHand', picture: 'fish/hand', x: -4, y: 4 },
      { name: 'gou1', parent: 'tip', picture: 'fish/gou0', y: -LINE },
      { name: 'fish', parent: 'gou1', y: -96, angle: 90 },
    ],
    clips: CLIPS,
  },
};

export const fishingRigs: Record<string, RigLike> = {
  'effect/ui/1208125': { like: 'fisher' },
  ...Object.fromEntries(
    SPECIES.map((_, at) => [`spine/fish/${at + 1}`, { like: 'fish', pictures: { body: `fish/species${at + 1}` } }]),
  ),
};
