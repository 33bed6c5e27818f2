/*
 * Describes two rigs, a bursting box and a drifting cloud, as trees of parts with clips of keyed
 * values. Paths are bound to them by name, so each `like` must be a key of `boardModels`.
 */
import type { RigClip, RigFile, RigLike } from '../../src/engine/rig/RigFile';
import { clip, move } from './clip';

/** A box that shakes, bursts open in light, and is gone. */
const open = (stage: number): RigClip => {
  // A single key at 0 holds for the whole clip; stage 2 shows `battle/box2` and `battle/boxOpen2`.
  // It is written out because `move` turns values into numbers.
  const shown = (part: string): RigClip['tracks'][number] => ({
    part,
    what: 'picture',
    keys: [[0, `battle/${part === 'body' ? 'box' : 'boxOpen'}${stage}`]],
  });
  // The closed box gives way to the open one between 0.56 and 0.57, while the light is coming up.
  // The root's scale falls to 0 at 1.3 and takes all its children along.
  const moves = clip(
    1.3,
    move('root', 'scaleX', '0:0.86 0.2:1.1 0.3:1.05 1.1:1.1 1.3:0', 'in'),
    move('root', 'scaleY', '0:0.86 0.2:1.1 0.3:1.05 1.1:1.1 1.3:0', 'in'),
    move('body', 'angle', '0:0 0.14:9 0.24:-10 0.34:11 0.44:-9 0.52:0 1.3:0'),
    move('body', 'scaleY', '0:1 0.44:0.8 0.52:0.72 0.58:1.2 1.3:1'),
    move('body', 'alpha', '0:1 0.56:1 0.57:0 1.3:0', 'linear'),
    move('open', 'alpha', '0:0 0.56:0 0.57:1 1.3:1', 'linear'),
    move('open', 'scaleY', '0:1 0.56:1.3 0.7:0.92 0.82:1 1.3:1'),
    move('light', 'alpha', '0:0 0.54:0 0.64:1 1.05:0.8 1.3:0'),
    move('light', 'angle', '0:0 1.3:70', 'linear'),
  );
  return { ...moves, tracks: [...moves.tracks, shown('body'), shown('open')] };
};

/**
 * Both boxes share one pivot, so they squash about the same point when they change places. The
 * stage 1 pictures here are replaced by each clip's picture tracks.
 */
const box: RigFile = {
  box: [-65, -65, 130, 130],
  start: 'box01',
  parts: [
    { name: 'root', y: -50 },
    { name: 'light', parent: 'root', picture: 'fx/rays', size: [380, 380], y: 70, tint: 0xffe08a, add: true },
    { name: 'body', parent: 'root', picture: 'battle/box1', pivot: [0.5, 0.06] },
    { name: 'open', parent: 'root', picture: 'battle/boxOpen1', pivot: [0.5, 0.06] },
  ],
  clips: { box01: open(1), box02: open(2), box03: open(3) },
};

/** A cloud and its shadow cross the garden, from either side. */
const cloud: RigFile = {
  box: [-150, -90, 300, 180],
  start: 'right',
  parts: [
    { name: 'root' },
    { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [260, 90], y: -170, alpha: 0.35 },
    { name: 'body', parent: 'root', picture: 'battle/cloud1', alpha: 0.16 },
  ],
  clips: {
    right: clip(26, move('root', 'x', '0:-900 26:900', 'linear'), move('body', 'y', '0:-12 9:14 18:-10 26:8')),
    left: clip(26, move('root', 'x', '0:900 26:-900', 'linear'), move('body', 'y', '0:10 9:-14 18:12 26:-8')),
  },
};

export const boardModels: Record<string, RigFile> = { box, cloud };
export const boardRigs: Record<string, RigLike> = {
  'effect/ui/1208007': { like: 'box' },
  'battle/cloud': { like: 'cloud' },
};
