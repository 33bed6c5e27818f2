import { Sprite } from 'pixi.js';
import { Component } from '../Component';
import { Emitter } from '../Emitter';
import { Node } from '../Node';
import { Pictures } from '../Pictures';
import type { RigEase, RigMove } from './RigFile';
import { Rigs, type Clip, type RigModel } from './Rigs';

/** A clip on a track, with all that can be set while it plays. */
export interface RigEntry {
  readonly name: string;
  loop: boolean;
  /** The stretch of the clip that plays, in seconds. */
  start: number;
  end: number;
  /** Where it is now. */
  time: number;
  /** Below 0 it plays backwards, from its end to its start. */
  timeScale: number;
}

interface Playing extends RigEntry {
  clip: Clip;
  begun: boolean;
  done: boolean;
}

const EASE: Record<RigEase, (t: number) => number> = {
  soft: (t) => t * t * (3 - 2 * t),
  linear: (t) => t,
  in: (t) => t * t,
  out: (t) => t * (2 - t),
  hold: () => 0,
};

/** What each value is in the set-up pose, and how those of several tracks come together. */
const REST: Record<RigMove['what'], number> = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, alpha: 1 };
const VALUES = ['x', 'y', 'angle', 'scaleX', 'scaleY', 'alpha'] as const;

/**
 * Plays a skeletal animation: clips on tracks, where higher tracks add to the lower ones. The game waits for the ends of
 * many clips, so they are told without a screen, too.
 */
export class Rig extends Component {
  readonly events = new Emitter<{
    /** A clip came to its end, or began its next turn. */
    complete: [clip: string, track: number];
    event: [name: string, clip: string];
  }>();
  /** Multiplies the time scale of every entry. */
  timeScale = 1;
  paused = false;
  private model: RigModel | undefined;
  private asked = '';
  private root: Node | undefined;
  private joints: Node[] = [];
  private values: Float32Array = new Float32Array();
  private readonly tracks: (Playing | undefined)[] = [];
  private readonly queues: Playing[][] = [];

  /** Resource path of the rig. */
  get path(): string {
    return this.asked;
  }

  set path(value: string) {
    if (value === this.asked) return;
    this.asked = value;
    this.build(Rigs.I.get(value));
  }

  get ready(): boolean {
    return this.model !== undefined;
  }

  get clipNames(): string[] {
    return [...(this.model?.clips.keys() ?? [])];
  }

  durationOf(clip: string): number {
    return this.model?.clips.get(clip)?.time ?? 0;
  }

  /** Plays a clip at once in place of what the track plays. Undefined when the rig has no such clip. */
  play(clip: string, loop = false, track = 0): RigEntry | undefined {
    const entry = this.entry(clip, loop);
    if (!entry) return undefined;
    this.queues[track] = [];
    this.tracks[track] = entry;
    this.pose();
    return entry;
  }

  /** Plays a clip when those before it on the track are over; a looping one ends after its turn. */
  queue(clip: string, loop = false, track = 0): RigEntry | undefined {
    if (!this.tracks[track]) return this.play(clip, loop, track);
    const entry = this.entry(clip, loop);
    if (entry) (this.queues[track] ??= []).push(entry);
    return entry;
  }

  current(track = 0): RigEntry | undefined {
    return this.tracks[track];
  }

  clearTrack(track: number): void {
    this.tracks[track] = undefined;
    this.queues[track] = [];
  }

  clearTracks(): void {
    this.tracks.length = 0;
    this.queues.length = 0;
  }

  /** Every part as it is when nothing plays. */
  toSetupPose(): void {
    this.values.fill(0);
    this.rest();
    this.write();
    this.model?.parts.forEach((part, i) => this.show(i, part.picture));
  }

  /** The node of a part, to hang others on. */
  joint(part: string): Node | undefined {
    const at = this.model?.parts.findIndex((one) => one.name === part) ?? -1;
    return this.joints[at];
  }

  /** Gives a part another picture. */
  setPicture(part: string, picture: string | undefined): void {
    const at = this.model?.parts.findIndex((one) => one.name === part) ?? -1;
    if (at >= 0) this.show(at, picture);
  }

  setSkin(name: string): void {
    for (const [part, picture] of Object.entries(this.model?.skins[name] ?? {})) this.setPicture(part, picture);
  }

  /** Multiplies the colour of every part. */
  setTint(color: number): void {
    if (this.root) this.root.view.tint = color;
  }

  override update(dt: number): void {
    if (!this.model || this.paused) return;
    let moving = false;
    for (let track = 0; track < this.tracks.length; track++) {
      const entry = this.tracks[track];
      if (!entry) continue;
      moving = true;
      this.advance(entry, track, dt * this.timeScale * entry.timeScale);
    }
    if (moving) this.pose();
  }

  override onDestroy(): void {
    this.events.clear();
  }

  private entry(name: string, loop: boolean): Playing | undefined {
    const clip = this.model?.clips.get(name);
    return clip && { name, clip, loop, start: 0, end: clip.time, time: 0, timeScale: 1, begun: false, done: false };
  }

  private advance(entry: Playing, track: number, by: number): void {
    if (!entry.begun) {
      entry.begun = true;
      if (by < 0 && entry.time <= entry.start) entry.time = entry.end;
      else entry.time = Math.max(entry.time, entry.start);
    }
    if (entry.done) {
      // It stands on its last picture until another one is queued.
      const next = this.queues[track]?.shift();
      if (next) this.tracks[track] = next;
      return;
    }
    const before = entry.time;
    entry.time += by;
    for (const one of entry.clip.events) {
      if (by > 0 && one.at > before && one.at <= entry.time) this.events.emit('event', one.name, entry.name);
    }
    const backwards = by < 0;
    if (by === 0 || (backwards ? entry.time > entry.start + 1e-6 : entry.time < entry.end - 1e-6)) return;
    const length = entry.end - entry.start;
    const next = this.queues[track]?.shift();
    if (next) this.tracks[track] = next;
    else if (entry.loop && length > 0) {
      const rest = (backwards ? entry.start - entry.time : entry.time - entry.end) % length;
      entry.time = backwards ? entry.end - rest : entry.start + rest;
    } else {
      entry.time = backwards ? entry.start : entry.end;
      entry.done = true;
    }
    this.events.emit('complete', entry.name, track);
  }

  private build(model: RigModel | undefined): void {
    this.root?.destroy();
    this.root = undefined;
    this.clearTracks();
    this.model = model;
    this.joints = [];
    if (!model) return;
    const root = this.node.addChild(new Node('rig'), 0);
    root.setScale(model.scale);
    root.touch = 'none';
    this.root = root;
    this.values = new Float32Array(model.parts.length * VALUES.length);
    for (const part of model.parts) {
      const joint = new Node(part.name);
      (this.joints[part.parentAt] ?? root).addChild(joint);
      if (part.order !== undefined) joint.order = part.order;
      this.joints.push(joint);
    }
    this.toSetupPose();
    if (model.start) this.play(model.start, true);
  }

  private show(at: number, picture: string | undefined): void {
    const joint = this.joints[at];
    const part = this.model?.parts[at];
    if (!joint || !part) return;
    const texture = picture ? Pictures.I.get(picture) : undefined;
    if (!texture) {
      joint.content = undefined;
      return;
    }
    const sprite = (joint.content as Sprite | undefined) ?? new Sprite();
    if (sprite.texture === texture) return;
    sprite.texture = texture;
    const [px, py] = part.pivot ?? [0.5, 0.5];
    sprite.anchor.set(px, 1 - py);
    if (part.size) sprite.setSize(part.size[0], part.size[1]);
    if (part.tint !== undefined) sprite.tint = part.tint;
    if (part.add) sprite.blendMode = 'add';
    joint.content = sprite;
  }

  private rest(): void {
    for (let i = 0; i < this.values.length; i++) this.values[i] = REST[VALUES[i % VALUES.length] ?? 'x'];
  }

  private pose(): void {
    this.rest();
    const values = this.values;
    for (const entry of this.tracks) {
      if (!entry) continue;
      for (const { at, track } of entry.clip.moves) {
        const i = at * VALUES.length + VALUES.indexOf(track.what);
        const value = valueAt(track.keys, entry.time);
        const adds = track.what === 'x' || track.what === 'y' || track.what === 'angle';
        values[i] = adds ? (values[i] ?? 0) + value : (values[i] ?? 1) * value;
      }
      for (const { at, track } of entry.clip.pictures) {
        let picture = track.keys[0]?.[1];
        for (const [time, one] of track.keys) if (time <= entry.time) picture = one;
        this.show(at, picture);
      }
    }
    this.write();
  }

  private write(): void {
    const parts = this.model?.parts ?? [];
    const v = this.values;
    for (let i = 0, at = 0; i < parts.length; i++, at += VALUES.length) {
      const part = parts[i] as RigModel['parts'][number];
      const joint = this.joints[i] as Node;
      joint.setPosition((part.x ?? 0) + (v[at] ?? 0), (part.y ?? 0) + (v[at + 1] ?? 0));
      joint.angle = (part.angle ?? 0) + (v[at + 2] ?? 0);
      joint.setScale((part.scale?.[0] ?? 1) * (v[at + 3] ?? 1), (part.scale?.[1] ?? 1) * (v[at + 4] ?? 1));
      joint.alpha = (part.alpha ?? 1) * (v[at + 5] ?? 1);
    }
  }
}

function valueAt(keys: RigMove['keys'], time: number): number {
  let before = keys[0];
  if (!before) return 0;
  for (const key of keys) {
    if (key[0] > time) {
      const span = key[0] - before[0];
      if (span <= 0) return before[1];
      return before[1] + (key[1] - before[1]) * EASE[before[2] ?? 'soft']((time - before[0]) / span);
    }
    before = key;
  }
  return before[1];
}
