import { Sprite, Texture, type Container } from 'pixi.js';
import { lerp } from '../math';
import { Node } from '../Node';
import { Pictures } from '../Pictures';
import { Chance } from '../Random';
import { Rig } from '../rig/Rig';
import type {
  Beam,
  Burst,
  Course,
  EffectKind,
  EffectPart,
  Fall,
  Frames,
  Glow,
  Range,
  Ring,
  Show,
  Trail,
} from './EffectFile';
import { Ribbon } from './Ribbon';
import { setAdditive } from '../additive';

/** One part of a running effect. */
export interface Player {
  /** Moves it on; false when there is nothing left to see. */
  step(dt: number, time: number): boolean;
  /** No new sparks from now on. */
  fade?(): void;
}

/** Pictures of the effects' plain shapes, white and soft. */
const RING = 'fx/ring';
const GLOW = 'fx/glow';
const BEAM = 'fx/beam';

const RADIAN = Math.PI / 180;

const at = (course: Course | undefined, part: number, otherwise: number): number => {
  if (!course || course.length === 0) return otherwise;
  const place = Math.max(0, Math.min(1, part)) * (course.length - 1);
  const low = Math.floor(place);
  const from = course[low] ?? otherwise;
  return lerp(from, course[low + 1] ?? from, place - low);
};

const mix = (colors: Course | undefined, part: number): number => {
  if (!colors || colors.length === 0) return 0xffffff;
  const place = Math.max(0, Math.min(1, part)) * (colors.length - 1);
  const low = Math.floor(place);
  const a = colors[low] ?? 0xffffff;
  const b = colors[low + 1] ?? a;
  const t = place - low;
  const channel = (shift: number): number => Math.round(lerp((a >> shift) & 255, (b >> shift) & 255, t)) << shift;
  return channel(16) | channel(8) | channel(0);
};

const oneOf = (colors: Course = []): Course =>
  colors.slice(Math.floor(Chance.I.looks.next() * colors.length)).slice(0, 1);

const pick = (range: Range | undefined): number => (range ? lerp(range[0], range[1], Chance.I.looks.next()) : 0);

const textureOf = (picture: string): Texture => Pictures.I.get(picture) ?? Texture.EMPTY;

function sprite(picture: string, add: boolean | undefined, into: Container): Sprite {
  const made = new Sprite(textureOf(picture));
  made.anchor.set(0.5);
  if (add) setAdditive(made, true);
  made.visible = false;
  into.addChild(made);
  return made;
}

/** Gives a sprite a width and keeps its picture's shape. */
function sized(one: Sprite, width: number): void {
  one.scale.set(width / Math.max(1, one.texture.orig.width));
}

interface Spark {
  sprite: Sprite;
  age: number;
  life: number;
  vx: number;
  vy: number;
  spin: number;
  x0: number;
  phase: number;
  /** Its own colours, when the part mixes them. */
  colors: Course | undefined;
}

/** Bursts and falls: many small pictures, whose sprites are used again. */
class Sparks implements Player {
  private readonly live: Spark[] = [];
  private readonly spare: Sprite[] = [];
  private readonly box: Node;
  private due = 0;
  private begun = false;
  private ending = false;

  constructor(
    private readonly part: Burst | Fall,
    layer: Node,
  ) {
    this.box = layer.addChild(new Node(part.is));
    this.box.setPosition(part.x ?? 0, part.y ?? 0);
  }

  fade(): void {
    this.ending = true;
  }

  step(dt: number, time: number): boolean {
    const part = this.part;
    const since = time - (part.at ?? 0);
    if (since < 0) return !this.ending;
    const first = !this.begun;
    this.begun = true;
    if (first && part.is === 'burst') for (let i = 0; i < (part.count ?? 0); i++) this.add();
    const more = !this.ending && (part.rate ?? 0) > 0 && (part.time === undefined || since < part.time);
    if (more) {
      this.due += dt * (part.rate ?? 0);
      for (; this.due >= 1; this.due--) this.add();
    }
    for (let i = this.live.length - 1; i >= 0; i--) if (!this.move(this.live[i] as Spark, dt)) this.live.splice(i, 1);
    return more || this.live.length > 0;
  }

  private add(): void {
    const part = this.part;
    const one = this.spare.pop() ?? sprite(part.picture, part.add, this.box.view);
    const looks = Chance.I.looks;
    const speed = pick(part.speed);
    const spark: Spark = {
      sprite: one,
      age: 0,
      life: pick(part.life),
      vx: 0,
      vy: 0,
      spin: pick(part.spin),
      x0: 0,
      phase: 0,
      colors: part.mixed ? oneOf(part.colors) : part.colors,
    };
    if (part.is === 'burst') {
      const angle = (part.angle ? pick(part.angle) : looks.next() * 360) * RADIAN;
      const from = (part.radius ?? 0) * Math.sqrt(looks.next());
      const around = looks.next() * Math.PI * 2;
      spark.vx = -Math.sin(angle) * speed;
      spark.vy = -Math.cos(angle) * speed;
      one.position.set(Math.cos(around) * from, Math.sin(around) * from);
    } else {
      spark.vy = 0 - speed;
      spark.x0 = (looks.next() - 0.5) * part.w;
      spark.phase = looks.next() * 6;
      one.position.set(spark.x0, (looks.next() - 0.5) * part.h);
    }
    one.rotation = part.heading ? 0 : looks.next() * (part.spin ? 6 : 0);
    one.visible = true;
    this.live.push(spark);
    this.move(spark, 0);
  }

  private move(spark: Spark, dt: number): boolean {
    const { part } = this;
    const one = spark.sprite;
    spark.age += dt;
    if (spark.age >= spark.life) {
      one.visible = false;
      this.spare.push(one);
      return false;
    }
    const done = spark.age / spark.life;
    spark.vy -= (part.gravity ?? 0) * dt;
    if (part.is === 'burst' && part.drag) {
      const keep = Math.pow(1 - Math.min(0.999, part.drag), dt);
      spark.vx *= keep;
      spark.vy *= keep;
    }
    const sway = part.is === 'fall' ? Math.sin(spark.age * 2 + spark.phase) * (part.sway ?? 0) : undefined;
    one.position.set(
      sway === undefined ? one.position.x + spark.vx * dt : spark.x0 + sway,
      one.position.y + spark.vy * dt,
    );
    one.rotation = part.heading
      ? Math.atan2(spark.vy, spark.vx) + Math.PI / 2
      : one.rotation + spark.spin * RADIAN * dt;
    sized(one, at(part.size, done, 16));
    one.tint = mix(spark.colors, done);
    one.alpha = part.alpha ? at(part.alpha, done, 1) : Math.min(1, (1 - done) * 3);
    return true;
  }
}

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
  const turns = part.repeat === -1 ? Infinity : (part.repeat ?? 0) + 1;
  let ending = false;
  return {
    fade: () => (ending = true),
    step(_dt, time) {
      const age = time - (part.at ?? 0);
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
      one.alpha = at(part.alpha ?? [1, 1, 0], done, 1);
    }),
  glow: (part, layer) =>
    single(part, part.time, layer, part.picture ?? GLOW, (one, done, age) => {
      sized(one, at(part.size, done, 100));
      one.rotation = (part.spin ?? 0) * RADIAN * age;
      one.tint = mix(part.colors, done);
      one.alpha = at(part.alpha ?? [0, 1, 0], done, 1);
    }),
  beam: (part, layer) =>
    single(part, part.time, layer, BEAM, (one, done) => {
      one.anchor.set(0.5, 1);
      one.rotation = 0 - (part.angle ?? 0) * RADIAN;
      one.setSize(at(part.width, done, 20), part.length);
      if (part.jagged) one.skew.x = (Chance.I.looks.next() - 0.5) * 0.3;
      one.tint = mix(part.colors, done);
      one.alpha = at(part.alpha ?? [1, 1, 0], done, 1);
    }),
  trail,
  show: (part, layer) =>
    single(part, part.time, layer, part.picture, (one, done) => {
      one.position.set(at(part.dx, done, 0), 0 - at(part.dy, done, 0));
      one.rotation = 0 - at(part.angle, done, 0) * RADIAN;
      sized(one, at(part.size, done, 100));
      one.alpha = at(part.alpha, done, 1);
      one.tint = part.tint ?? 0xffffff;
    }),
  frames: (part, layer) =>
    single(part, part.pictures.length / part.rate, layer, part.pictures[0] ?? '', (one, done) => {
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
    let ending = false;
    return { fade: () => (ending = true), step: () => !ending };
  },
};
