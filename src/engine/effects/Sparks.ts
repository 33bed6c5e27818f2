import type { Sprite } from 'pixi.js';
import { lerp } from '../math';
import { Node } from '../Node';
import { Chance } from '../Random';
import { Time } from '../Time';
import { only } from '../World';
import type { Burst, Course, Fall, Range } from './EffectFile';
import { at, mix, type Player, RADIAN, sprite, textureOf } from './Player';

/** Moments of a spark's life for which its looks are worked out: more than it has frames, but for the slowest. */
const MOMENTS = 128;

/** With more sparks than this on the screen, new effects get fewer: nobody misses them in such a crowd. */
const CROWDED = 250;

const pick = (range: Range | undefined): number => (range ? lerp(range[0], range[1], Chance.I.looks.next()) : 0);

const oneOf = (colors: Course = []): number => colors[Math.floor(Chance.I.looks.next() * colors.length)] ?? 0xffffff;

/**
 * What all sparks of a recipe's part have in common. A fight moves hundreds in each step, and reading the recipe for each
 * is slow: every part of a JSON file has a shape of its own.
 */
class Kind {
  private static readonly known = new WeakMap<Burst | Fall, Kind>();

  static of(part: Burst | Fall): Kind {
    let kind = Kind.known.get(part);
    if (!kind) Kind.known.set(part, (kind = new Kind(part)));
    return kind;
  }

  readonly widths = new Float32Array(MOMENTS);
  readonly alphas = new Float32Array(MOMENTS);
  readonly tints = new Int32Array(MOMENTS);
  readonly begin: number;
  /** More sparks each second, and for how long. */
  readonly rate: number;
  readonly lasts: number;
  readonly gravity: number;
  /** Share of the speed that is left after a second. */
  readonly keeps: number;
  readonly sway: number;
  readonly heading: boolean;
  readonly mixed: boolean;

  private constructor(part: Burst | Fall) {
    this.begin = part.at ?? 0;
    this.rate = part.rate ?? 0;
    this.lasts = part.time ?? Infinity;
    this.gravity = part.gravity ?? 0;
    this.keeps = part.is === 'burst' ? 1 - Math.min(0.999, part.drag ?? 0) : 1;
    this.sway = part.is === 'fall' ? (part.sway ?? 0) : 0;
    this.heading = part.heading ?? false;
    this.mixed = part.mixed ?? false;
    for (let i = 0; i < MOMENTS; i++) {
      const done = i / MOMENTS;
      this.widths[i] = at(part.size, done, 16);
      this.alphas[i] = part.alpha ? at(part.alpha, done, 1) : Math.min(1, (1 - done) * 3);
      this.tints[i] = mix(part.colors, done);
    }
  }
}

/** Counts the sparks of all effects, step by step. */
class Crowd {
  private readonly time = Time.I;
  private frame = 0;
  private now = 0;
  private before = 0;

  /** How many of the sparks that a recipe asks for are made, from 0 to 1. */
  get share(): number {
    return Math.min(1, CROWDED / Math.max(this.count, 1)) ** 2;
  }

  /** Nobody could follow a single spark. */
  get isDense(): boolean {
    return this.count > CROWDED;
  }

  add(count: number): void {
    this.turn();
    this.now += count;
  }

  private get count(): number {
    this.turn();
    return Math.max(this.before, this.now);
  }

  private turn(): void {
    const { frame } = this.time;
    if (frame === this.frame) return;
    this.before = frame === this.frame + 1 ? this.now : 0;
    this.now = 0;
    this.frame = frame;
  }
}

/** In the renderer's terms: y goes down, angles are radians. */
interface Spark {
  readonly sprite: Sprite;
  age: number;
  life: number;
  x: number;
  y: number;
  vx: number;
  vy: number;
  spin: number;
  phase: number;
}

/** Bursts and falls: many small pictures, whose sprites are used again. */
export class Sparks implements Player {
  /** The first `alive` ones fly, the others wait. */
  private readonly sparks: Spark[] = [];
  private alive = 0;
  private readonly kind: Kind;
  private readonly crowd = only(Crowd);
  private readonly box: Node;
  private pictureWidth = 1;
  private due = 0;
  /** Seconds that the sparks have not moved for yet. */
  private lag = 0;
  private begun = false;
  private ending = false;

  constructor(
    private readonly part: Burst | Fall,
    layer: Node,
  ) {
    this.kind = Kind.of(part);
    this.box = layer.addChild(new Node(part.is));
    this.box.setPosition(part.x ?? 0, part.y ?? 0);
  }

  fade(): void {
    this.ending = true;
  }

  rewind(): void {
    while (this.alive > 0) this.remove(this.alive - 1);
    this.due = 0;
    this.lag = 0;
    this.begun = false;
    this.ending = false;
  }

  step(dt: number, time: number): boolean {
    const { kind, part, crowd } = this;
    const since = time - kind.begin;
    if (since < 0) return !this.ending;
    const before = this.alive;
    if (!this.begun && part.is === 'burst')
      for (let i = Math.ceil((part.count ?? 0) * crowd.share); i > 0; i--) this.add();
    this.begun = true;
    const more = !this.ending && kind.rate > 0 && since < kind.lasts;
    if (more) for (this.due += dt * kind.rate * crowd.share; this.due >= 1; this.due--) this.add();
    this.lag += dt;
    // In a dense crowd every second step is enough, but new ones need their place at once.
    if (this.alive !== before || this.lag > dt || !crowd.isDense) {
      if (this.alive > 0) this.move(this.lag);
      this.lag = 0;
    }
    crowd.add(this.alive);
    return more || this.alive > 0;
  }

  /** It gets its place and looks in `move`, in the same step. */
  private add(): void {
    const { part } = this;
    const { looks } = Chance.I;
    const spark = (this.sparks[this.alive] ??= this.make());
    this.alive += 1;
    const speed = pick(part.speed);
    spark.age = 0;
    spark.life = pick(part.life);
    spark.spin = pick(part.spin) * RADIAN;
    if (part.is === 'burst') {
      const angle = (part.angle ? pick(part.angle) : looks.next() * 360) * RADIAN;
      const from = (part.radius ?? 0) * Math.sqrt(looks.next());
      const around = looks.next() * Math.PI * 2;
      spark.vx = -Math.sin(angle) * speed;
      spark.vy = -Math.cos(angle) * speed;
      spark.x = Math.cos(around) * from;
      spark.y = Math.sin(around) * from;
    } else {
      spark.vy = 0 - speed;
      spark.x = (looks.next() - 0.5) * part.w;
      spark.y = (looks.next() - 0.5) * part.h;
      spark.phase = looks.next() * 6;
    }
    const one = spark.sprite;
    one.texture = textureOf(part.picture);
    this.pictureWidth = Math.max(1, one.texture.orig.width);
    if (part.spin) one.rotation = looks.next() * 6;
    if (part.mixed) one.tint = oneOf(part.colors);
    one.visible = true;
  }

  private make(): Spark {
    const one = sprite(this.part.picture, this.part.add, this.box.view);
    return { sprite: one, age: 0, life: 0, x: 0, y: 0, vx: 0, vy: 0, spin: 0, phase: 0 };
  }

  private remove(index: number): void {
    const { sparks } = this;
    const spark = sparks[index] as Spark;
    spark.sprite.visible = false;
    this.alive -= 1;
    sparks[index] = sparks[this.alive] as Spark;
    sparks[this.alive] = spark;
  }

  private move(dt: number): void {
    const { gravity, keeps, sway, heading, mixed, widths, alphas, tints } = this.kind;
    const keep = keeps === 1 ? 1 : Math.pow(keeps, dt);
    for (let i = this.alive - 1; i >= 0; i--) {
      const spark = this.sparks[i] as Spark;
      spark.age += dt;
      if (spark.age >= spark.life) {
        this.remove(i);
        continue;
      }
      spark.vx *= keep;
      spark.vy = (spark.vy - gravity * dt) * keep;
      spark.x += spark.vx * dt;
      spark.y += spark.vy * dt;
      const one = spark.sprite;
      one.position.set(sway === 0 ? spark.x : spark.x + Math.sin(spark.age * 2 + spark.phase) * sway, spark.y);
      if (heading) one.rotation = Math.atan2(spark.vy, spark.vx) + Math.PI / 2;
      else if (spark.spin !== 0) one.rotation += spark.spin * dt;
      const moment = Math.floor((spark.age / spark.life) * MOMENTS);
      one.scale.set((widths[moment] as number) / this.pictureWidth);
      one.alpha = alphas[moment] as number;
      if (!mixed) one.tint = tints[moment] as number;
    }
  }
}
