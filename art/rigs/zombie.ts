/*
 * Derives a jointed walking figure from the measures of a build, and binds each kind of zombie to
 * the figure of its build. `partsOf` lays out the skeleton, `walk` times the stride, and `zombie`
 * joins both with the clips that are the same for all builds. A kind then adds only pictures,
 * tints and a scale. The part names tie all of this together: clips, pictures and tints find their
 * target by them, so a renamed part has to be renamed in all three.
 */
import type { RigClip, RigFile, RigLike, RigMove, RigPart } from '../../src/engine/rig/RigFile';
import { type Build, BUILDS, heldOf, hipsOf, neckOf, scaleOf, zombies } from '../zombies';
import { clip, move, named } from './clip';

const square = (side: number): [number, number] => [side, side];

/**
 * `way` is -1 for one side and 1 for the other; it flips offsets, angles and pictures, so that a
 * single drawing serves both sides.
 */
function partsOf(build: Build): RigPart[] {
  const { head, body, legs, shoulder, arm, hand } = build;
  const hips = hipsOf(build);
  // A build without legs still gets a bare part of the same name, so the courses and tints for
  // `zuoTui` and `youTui` have a target. With legs, the shoe ends up at hips + 4 + 5 - hips = 9
  // above the root, however high the hips are. A hip height of 50 gives a leg 35 wide and 54 high.
  const leg = (name: string, way: number): RigPart[] =>
    legs
      ? [
          {
            name,
            parent: 'hip',
            picture: 'zombie/leg',
            x: way * legs[1],
            y: 4,
            size: [Math.max(28, hips * 0.7), hips + 4],
            pivot: [0.5, 0.9],
          },
          {
            name: `${name}Shoe`,
            parent: name,
            picture: 'zombie/shoe',
            x: way * 3,
            y: 5 - hips,
            size: square(30),
            scale: [-way, 1],
          },
        ]
      : [{ name, parent: 'hip' }];
  // Turns about a point near its upper end, the shoulder, so the `angle` courses swing the arm and
  // the hand goes along as its child.
  const sleeve = (name: string, way: number): RigPart => ({
    name,
    parent: 'body',
    picture: 'zombie/arm',
    x: way * shoulder[0],
    y: shoulder[1],
    size: square(arm),
    pivot: [0.5, 0.88],
    angle: way * 18,
  });
  // The same 0.88 as in the sleeve's pivot puts the hand at the sleeve's lower edge: an arm of 50
  // has it 44 below the shoulder. Change both together.
  const palm = (name: string, parent: string, way: number): RigPart => ({
    name,
    parent,
    picture: 'zombie/hand',
    y: -arm * 0.88,
    size: square(hand),
    scale: [-way, 1],
  });
  // Parents stand before their children. The root lies at the bottom edge of the box, which is the
  // ground. `held` has no picture of its own and gets one only from a kind that holds something.
  return [
    { name: 'root', y: -60 },
    { name: 'shadow', parent: 'root', picture: 'fx/shadow', size: [body + 30, 28], y: 2 },
    { name: 'hip', parent: 'root', y: hips },
    ...leg('zuoTui', -1),
    ...leg('youTui', 1),
    { name: 'body', parent: 'hip', picture: 'zombie/body1', size: square(body), pivot: [0.5, 0.1] },
    { name: 'tou', parent: 'body', picture: 'zombie/head1', y: neckOf(build), size: square(head), pivot: [0.5, 0.06] },
    { name: 'top', parent: 'tou', y: head * 0.9 },
    sleeve('lHand', -1),
    palm('palmL', 'lHand', -1),
    sleeve('rHand', 1),
    { name: 'held', parent: 'rHand', x: 8, y: 10 - arm * 0.88, size: square(heldOf(build)), angle: -18 },
    palm('palmR', 'rHand', 1),
  ];
}

/** A course of one second, stretched to a stride. */
const over = (seconds: number, course: string): string =>
  course.replaceAll(/([\d.]+):/g, (_, time: string) => `${(Number(time) * seconds).toFixed(3)}:`);

function walk({ stride, legs }: Build): RigClip {
  // Courses are written for one second and only the times are stretched: with a stride of 0.8,
  // `0.25:8` becomes `0.200:8` and the last key falls on the end of the clip.
  const step = (part: string, what: RigMove['what'], course: string): RigMove => move(part, what, over(stride, course));
  // Quick walkers, with a stride under one second, swing their arms wider; a stride of exactly 1
  // gets 10.
  const swing = stride < 1 ? 24 : 10;
  // One leg lifts in the first half and the other in the second, while the head tilts against the
  // body. Legless builds hop once per stride, by 9, instead of rising twice by 3. Each course ends
  // on its first value, so that strides join.
  return clip(
    stride,
    step('zuoTui', 'y', '0:0 0.25:8 0.5:0 1:0'),
    step('zuoTui', 'angle', '0:-7 0.25:4 0.5:7 1:-7'),
    step('youTui', 'y', '0:0 0.5:0 0.75:8 1:0'),
    step('youTui', 'angle', '0:7 0.5:-7 0.75:-4 1:7'),
    step('body', 'angle', '0:-4 0.5:4 1:-4'),
    step('body', 'y', legs ? '0:0 0.25:3 0.5:0 0.75:3 1:0' : '0:0 0.5:9 1:0'),
    step('tou', 'angle', '0:6 0.5:-6 1:6'),
    step('lHand', 'angle', `0:${swing} 0.5:${-swing} 1:${swing}`),
    step('rHand', 'angle', `0:${swing} 0.5:${-swing} 1:${swing}`),
  );
}

/**
 * Walks towards the player. The origin is the middle of the figure, the ground 60 below. All builds have the same box:
 * it is what shots hit, so it belongs to the rules.
 */
const zombie = (build: Build): RigFile => ({
  box: [-36, -60, 72, 120],
  start: 'walk',
  parts: partsOf(build),
  clips: {
    ...named(['walk', 'run', 'ani1'], walk(build)),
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
});

/**
 * The prefix must match the `like` of the rigs below.
 */
export const zombieModels: Record<string, RigFile> = Object.fromEntries(
  Object.entries(BUILDS).map(([name, build]) => [`zombie-${name}`, zombie(build)]),
);

/**
 * Kind 7 would become `actors/monster/150007` with `zombie/body7` and `zombie/head7`. Here `legs`
 * is a tint, unlike the measures of that name in a build.
 */
export const zombieRigs: Record<string, RigLike> = Object.fromEntries(
  Object.entries(zombies).map(([kind, { build, coat, legs, skin, holds }]): [string, RigLike] => [
    `actors/monster/${150000 + Number(kind)}`,
    {
      like: `zombie-${build}`,
      pictures: { body: `zombie/body${kind}`, tou: `zombie/head${kind}`, ...(holds && { held: `zombie/held${kind}` }) },
      tints: { zuoTui: legs, youTui: legs, lHand: coat, rHand: coat, palmL: skin, palmR: skin },
      scale: scaleOf(Number(kind)),
    },
  ]),
);
