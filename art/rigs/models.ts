/*
 * Supplies reusable movements that rigs choose by key through `like`. A model joins a small tree
 * of parts to clips, and the courses in a clip address the parts by name with `time:value` keys,
 * the time in seconds. Most simple models leave `body` without a picture for the rig to fill,
 * while `chest` and `gate` name `show/` pictures that screens.ts provides. The index merges this
 * table first, so a later table with the same key would replace a model from here. Clips that
 * follow each other must agree at the seam: `box02` ends with `body` at alpha 0 and `open` at 1,
 * just as `box03` shows them.
 */
import type { RigFile, RigPart } from '../../src/engine/rig/RigFile';
import { clip, move, named } from './clip';

/**
 * For models whose resting loop answers to all three names; each of them starts with `idle`, so
 * that name must remain. Models where `ani1` means something else do not use this list: in `stamp`
 * it is the entrance, which runs once through to alpha 0, and `idle` is a separate clip. A loop
 * has to end where it began or end on an equal pose. The wheel goes from 0 to -360 degrees in 12
 * seconds, a full turn, and its linear course keeps the speed even across the seam; `choujiang`
 * makes the same turn in 0.8 seconds, 15 times as fast.
 */
const LOOP = ['idle', 'ani1', 'await'] as const;
/**
 * Builds a new `root` and `body` pair at each call, so models do not share parts. The given fields
 * are spread last and would win over `name` and `parent` too; callers must leave those two alone,
 * because the clips look for `body`. `only({ y: -44, pivot: [0.5, 0.06] })` rests the gift 44
 * below the root and lets it squash and tilt near its foot. The course for its y still begins at
 * 0, as it is written relative to that resting place. A pivot close to 0 in its second number
 * means the foot, as in `sway` and `stand`.
 */
const only = (part: Partial<RigPart>): RigPart[] => [{ name: 'root' }, { name: 'body', parent: 'root', ...part }];

/** Movements for single pictures, by what they do. */
export const models: Record<string, RigFile> = {
  /** Floats gently. */
  float: {
    box: [-60, -60, 120, 120],
    start: 'idle',
    parts: only({}),
    clips: named(LOOP, clip(2.4, move('body', 'y', '0:-4 1.2:5 2.4:-4'), move('body', 'angle', '0:-2 1.2:2 2.4:-2'))),
  },
  /** Jumps and shakes: there is something in it. */
  gift: {
    box: [-50, -50, 100, 100],
    start: 'idle',
    parts: only({ y: -44, pivot: [0.5, 0.06] }),
    clips: named(
      LOOP,
      clip(
        1.5,
        move('body', 'y', '0:0 0.15:0 0.35:18 0.55:0 1.5:0'),
        move('body', 'scaleY', '0:1 0.15:0.84 0.35:1.08 0.55:0.88 0.7:1 1.5:1'),
        move('body', 'angle', '0:0 0.7:0 0.8:8 0.9:-8 1:6 1.1:-4 1.2:0 1.5:0'),
      ),
    ),
  },
  /** Sways in the wind from its foot. */
  sway: {
    box: [-60, 0, 120, 120],
    start: 'idle',
    parts: only({ pivot: [0.5, 0.02] }),
    clips: named(
      LOOP,
      clip(3.2, move('body', 'angle', '0:-4 1.6:5 3.2:-4'), move('body', 'scaleY', '0:1 1.6:1.03 3.2:1')),
    ),
  },
  /** Stands on its foot and breathes a little: a building that can be entered. */
  stand: {
    box: [-150, 0, 300, 290],
    start: 'idle',
    parts: only({ pivot: [0.5, 0.1] }),
    clips: named(LOOP, clip(3, move('body', 'scaleY', '0:1 1.5:1.02 3:1'))),
  },
  /** Falls slowly to and fro, and starts again above. */
  drift: {
    box: [-200, -400, 400, 800],
    start: 'idle',
    parts: only({}),
    clips: named(
      LOOP,
      clip(
        7,
        move('body', 'y', '0:420 7:-420', 'linear'),
        move('body', 'x', '0:-80 1.6:70 3.3:-60 5:90 7:-40'),
        move('body', 'angle', '0:-40 1.6:60 3.3:-50 5:70 7:-30'),
        move('body', 'alpha', '0:0 0.8:1 6:1 7:0'),
      ),
    ),
  },
  /** Turns; "choujiang" is the spin of a draw. */
  wheel: {
    box: [-150, -150, 300, 300],
    start: 'idle',
    parts: only({}),
    clips: {
      ...named(LOOP, clip(12, move('body', 'angle', '0:0 12:-360', 'linear'))),
      choujiang: clip(0.8, move('body', 'angle', '0:0 0.8:-360', 'linear')),
    },
  },
  /** Appears with a bounce and ends: a word, a stamp. */
  stamp: {
    box: [-150, -60, 300, 120],
    start: 'ani1',
    parts: only({}),
    clips: {
      ani1: clip(
        1.4,
        move('root', 'scaleX', '0:2.4 0.18:0.9 0.3:1.06 0.4:1 1.4:1', 'out'),
        move('root', 'scaleY', '0:2.4 0.18:0.9 0.3:1.06 0.4:1 1.4:1', 'out'),
        move('root', 'alpha', '0:0 0.12:1 1.15:1 1.4:0'),
      ),
      idle: clip(2, move('body', 'y', '0:-2 1:3 2:-2')),
    },
  },
  /** A chest that opens: "box01" waits, "box02" rattles and opens, "box03" stays open. */
  chest: {
    box: [-100, -80, 200, 160],
    start: 'box01',
    parts: [
      { name: 'root', y: -70 },
      { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [190, 46] },
      {
        name: 'light',
        parent: 'root',
        picture: 'fx/glow',
        size: [340, 340],
        y: 90,
        tint: 0xffe08a,
        add: true,
      },
      { name: 'body', parent: 'root', picture: 'show/chest', pivot: [0.5, 0.03] },
      { name: 'open', parent: 'root', picture: 'show/chestOpen', pivot: [0.5, 0.03], alpha: 1 },
    ],
    clips: {
      ...named(
        ['box01', 'idle', 'ani1'],
        clip(
          1.6,
          move('open', 'alpha', '0:0 1.6:0'),
          move('light', 'alpha', '0:0 1.6:0'),
          move('body', 'scaleY', '0:1 0.8:1.04 1.6:1'),
          move('body', 'angle', '0:0 1:0 1.1:3 1.2:-3 1.3:2 1.4:0 1.6:0'),
        ),
      ),
      box02: clip(
        0.9,
        move('body', 'angle', '0:0 0.08:7 0.16:-7 0.24:8 0.32:-8 0.4:0 0.9:0'),
        move('body', 'scaleY', '0:1 0.4:0.8 0.5:1.2 0.9:1'),
        move('body', 'alpha', '0:1 0.5:1 0.51:0 0.9:0'),
        move('open', 'alpha', '0:0 0.5:0 0.51:1 0.9:1'),
        move('open', 'scaleY', '0:1 0.5:1.2 0.7:0.94 0.9:1'),
        move('light', 'alpha', '0:0 0.5:0 0.6:1 0.9:1'),
      ),
      box03: clip(
        2,
        move('body', 'alpha', '0:0 2:0'),
        move('light', 'alpha', '0:1 1:0.7 2:1'),
        move('light', 'angle', '0:0 2:20'),
      ),
    },
  },
  /** A ring of leaves around something that comes or goes. */
  puff: {
    box: [-80, -80, 160, 160],
    start: 'ani1',
    parts: [
      { name: 'root' },
      { name: 'ring', parent: 'root', picture: 'fx/ring', size: [170, 170], tint: 0x9be05a },
      { name: 'body', parent: 'root', picture: 'fx/rays', size: [240, 240], tint: 0xffe08a, add: true },
    ],
    clips: {
      ...named(
        ['ani1', 'in', 'levelup'],
        clip(
          0.7,
          move('root', 'scaleX', '0:0.3 0.3:1.1 0.7:1.2', 'out'),
          move('root', 'scaleY', '0:0.3 0.3:1.1 0.7:1.2', 'out'),
          move('root', 'alpha', '0:0 0.12:1 0.35:1 0.7:0'),
          move('body', 'angle', '0:0 0.7:50', 'linear'),
        ),
      ),
      out: clip(
        0.5,
        move('root', 'scaleX', '0:1.2 0.5:0.1', 'in'),
        move('root', 'scaleY', '0:1.2 0.5:0.1', 'in'),
        move('root', 'alpha', '0:0 0.15:1 0.5:0'),
      ),
      idle: clip(4, move('ring', 'alpha', '0:0.4 2:0.8 4:0.4'), move('body', 'angle', '0:0 4:72', 'linear')),
    },
  },
  /** Two leafy halves that close over the whole screen and open again. */
  gate: {
    box: [-400, -800, 800, 1600],
    start: 'in',
    parts: [
      { name: 'root' },
      { name: 'left', parent: 'root', picture: 'show/hedge', size: [900, 2000], pivot: [1, 0.5], x: 40 },
      {
        name: 'right',
        parent: 'root',
        picture: 'show/hedge',
        size: [900, 2000],
        pivot: [1, 0.5],
        x: -40,
        scale: [-1, 1],
      },
      { name: 'mark', parent: 'root', picture: 'show/gateMark' },
    ],
    clips: {
      ...named(
        ['in', 'ani1'],
        // Played backwards from second 1 it opens.
        clip(
          1,
          move('left', 'x', '0:-1000 0.6:0 1:0', 'out'),
          move('right', 'x', '0:1000 0.6:0 1:0', 'out'),
          move('mark', 'scaleX', '0:0 0.55:0 0.8:1.2 1:1', 'out'),
          move('mark', 'scaleY', '0:0 0.55:0 0.8:1.2 1:1', 'out'),
        ),
      ),
      out: clip(
        0.8,
        move('left', 'x', '0:0 0.8:-1000', 'in'),
        move('right', 'x', '0:0 0.8:1000', 'in'),
        move('mark', 'alpha', '0:1 0.2:0 0.8:0'),
      ),
      idle: clip(1.5, move('mark', 'angle', '0:-4 0.75:4 1.5:-4')),
    },
  },
  /** The light behind the title of the game. */
  title: {
    box: [-450, -450, 900, 900],
    start: 'idle',
    parts: [
      { name: 'root' },
      { name: 'rays', parent: 'root', picture: 'fx/rays', size: [900, 900], tint: 0xfff0b0, alpha: 0.35, add: true },
    ],
    clips: {
      kaichang: clip(1.3, move('rays', 'alpha', '0:0 0.5:0 1.3:1')),
      ...named(LOOP, clip(3, move('rays', 'angle', '0:0 3:36', 'linear'))),
    },
  },
};
