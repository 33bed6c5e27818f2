/*
 * Builds the player for a part of an effect, from a table keyed by the part's kind. Sparks,
 * ribbons and rigs run on their own classes; the kinds that are one picture share `single`, which
 * keeps the clock and hands their draw functions the share of the turn that is done. `fade` only
 * sets a flag, which the next `step` reads, and `step` answers whether the player still has
 * something to do.
 */
import type { Sprite } from 'pixi.js';
import { setAdditive } from '../batchLooks';
import { Node } from '../Node';
import { Chance } from '../Random';
import { Rig } from '../rig/Rig';
import type { Beam, Course, EffectKind, EffectPart, Frames, Glow, Ring, Show, Trail } from './EffectFile';
import { at, mix, type Player, RADIAN, sized, sprite, textureOf } from './Player';
import { Ribbon } from './Ribbon';
import { Sparks } from './Sparks';

/** Pictures of the effects' plain shapes, white and soft. */
const RING = 'fx/ring';
const GLOW = 'fx/glow';
const BEAM = 'fx/beam';

const STAYS: Course = [1, 1, 0];
const SWELLS: Course = [0, 1, 0];

/** A part that is one picture with a time of its own, again and again if it repeats. */
function single(
  part: Ring | Glow | Beam | Show | Frames,
  length: number,
  layer: Node,
  picture: string,
  draw: (one: Sprite, done: number, age: number) => void,
): Player {
  const box = layer.addChild(new Node(part.is));
  box.setPosition(part.x ?? 0, part.y ?? 0);
  const one = sprite(picture, part.add, box.view);
  // Counts the first showing too: `repeat` 2 gives three turns, none gives one, and -1 goes on
  // until `fade`.
  const turns = part.repeat === -1 ? Infinity : (part.repeat ?? 0) + 1;
  const begin = part.at ?? 0;
  let ending = false;
  return {
    fade: () => (ending = true),
    rewind() {
      ending = false;
      one.visible = false;
      // The draw function of `frames` swaps the texture, so the first picture has to be put back.
      one.texture = textureOf(picture);
    },
    step(_dt, time) {
      const age = time - begin;
      // With a length of 2, an age of 5 is in turn 2 with 0.5 of it done. Before the part begins
      // the turn is negative, so the picture stays hidden while `step` still returns true.
      const turn = Math.floor(age / length);
      one.visible = age >= 0 && turn < turns && !ending;
      if (one.visible) draw(one, age / length - turn, age);
      return !ending && turn < turns;
    },
  };
}

/** The streak that a moving node leaves. */
function trail(part: Trail, layer: Node): Player {
  // Of all parts of the effect it is drawn first.
  const box = layer.addChild(new Node('trail'), 0);
  box.setPosition(part.x ?? 0, part.y ?? 0);
  const ribbon = new Ribbon(box, textureOf(BEAM), part.life, part.width);
  ribbon.mesh.tint = mix(part.colors, 0);
  if (part.add) setAdditive(ribbon.mesh, true);
  let ending = false;
  return {
    fade: () => (ending = true),
    rewind() {
      ending = false;
      ribbon.mesh.texture = textureOf(BEAM);
      ribbon.clear();
    },
    // Fading only tells the ribbon so; its own answer decides when the trail is over.
    step: (dt) => ribbon.step(dt, !ending),
  };
}

type Makes = { [K in EffectKind]: (part: Extract<EffectPart, { is: K }>, layer: Node) => Player };

export const makePlayer: Makes = {
  burst: (part, layer) => new Sparks(part, layer),
  fall: (part, layer) => new Sparks(part, layer),
  ring: (part, layer) =>
    single(part, part.time, layer, part.picture ?? RING, (one, done) => {
      sized(one, at(part.size, done, 100));
      one.scale.y *= part.flat ?? 1;
      one.tint = mix(part.colors, done);
      one.alpha = at(part.alpha ?? STAYS, done, 1);
    }),
  glow: (part, layer) =>
    single(part, part.time, layer, part.picture ?? GLOW, (one, done, age) => {
      sized(one, at(part.size, done, 100));
      // Goes by age, not by `done`, so a repeated glow turns on without a jump.
      one.rotation = (part.spin ?? 0) * RADIAN * age;
      one.tint = mix(part.colors, done);
      one.alpha = at(part.alpha ?? SWELLS, done, 1);
    }),
  beam: (part, layer) =>
    single(part, part.time, layer, BEAM, (one, done) => {
      // Held at the middle of its lower edge, the beam turns about its foot.
      one.anchor.set(0.5, 1);
      one.rotation = 0 - (part.angle ?? 0) * RADIAN;
      one.setSize(at(part.width, done, 20), part.length);
      // A new slant in each step, up to 0.15 radians to either side.
      if (part.jagged) one.skew.x = (Chance.I.looks.next() - 0.5) * 0.3;
      one.tint = mix(part.colors, done);
      one.alpha = at(part.alpha ?? STAYS, done, 1);
    }),
  trail,
  show: (part, layer) =>
    single(part, part.time, layer, part.picture, (one, done) => {
      // The renderer's y goes down, so a positive `dy` lifts the picture.
      one.position.set(at(part.dx, done, 0), 0 - at(part.dy, done, 0));
      one.rotation = 0 - at(part.angle, done, 0) * RADIAN;
      sized(one, at(part.size, done, 100));
      one.alpha = at(part.alpha, done, 1);
      one.tint = part.tint ?? 0xffffff;
    }),
  frames: (part, layer) =>
    single(part, part.pictures.length / part.rate, layer, part.pictures[0] ?? '', (one, done) => {
      // `done` stays below 1, so the index stays in the list: of four pictures, 0.6 shows index 2.
      one.texture = textureOf(part.pictures[Math.floor(done * part.pictures.length)] ?? '');
      if (part.size) sized(one, part.size);
    }),
  figure(part, layer) {
    const node = layer.addChild(new Node('figure'));
    node.setPosition(part.x ?? 0, part.y ?? 0);
    node.setScale(part.scale ?? 1);
    const rig = node.add(Rig);
    rig.path = part.rig;
    if (part.clip) rig.play(part.clip, part.loop ?? false);
    // A figure has no length here: even after a clip that does not loop, it stays until `fade`.
    let ending = false;
    return { fade: () => (ending = true), step: () => !ending };
  },
};
