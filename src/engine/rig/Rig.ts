import { type Container, Sprite } from 'pixi.js';
import { setAdditive } from '../batchLooks';
import { Component } from '../Component';
import { Emitter } from '../Emitter';
import { Node } from '../Node';
import { Pictures } from '../Pictures';
import { Stage } from '../Stage';
import { Rigs, type Clip, type RigModel, VALUES } from './Rigs';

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
  /** The values of each part now, and what its node shows: most parts only follow the one that they hang on. */
  private values: Float32Array = new Float32Array();
  private written: Float32Array = new Float32Array();
  /** Somebody can tell how the parts lie: there is a screen, or code has asked for one. */
  private watched = false;
  private readonly tracks: (Playing | undefined)[] = [];
  private readonly queues: Playing[][] = [];
  /** Told when the parts have moved, so that a listener finds the pose of that moment. */
  private told: (() => void)[] = [];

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

  /** The clip that runs when nobody asks for another. */
  get startClip(): string {
    return this.model?.start ?? '';
  }

  /** What is drawn of it, for filters. */
  get view(): Container | undefined {
    return this.root?.view;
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

  /** Every part as it is at the beginning, with its own picture. */
  toSetupPose(): void {
    this.model?.parts.forEach((part, i) => this.show(i, part.picture));
    const start = this.entry(this.startClip, false);
    this.pose(start ? [start] : []);
  }

  /** As when it was made: its start clip runs, if it has one. */
  reset(): void {
    this.clearTracks();
    this.timeScale = 1;
    this.paused = false;
    this.toSetupPose();
    this.play(this.startClip, true);
  }

  /** The node of a part, to hang others on. */
  joint(part: string): Node | undefined {
    if (!this.watched) {
      this.watched = true;
      this.pose();
    }
    return this.joints[this.numberOf(part)];
  }

  hasPart(part: string): boolean {
    return this.numberOf(part) >= 0;
  }

  /** Gives a part another picture. */
  setPicture(part: string, picture: string | undefined): void {
    const at = this.numberOf(part);
    if (at >= 0) this.show(at, picture);
  }

  /** Multiplies the colour of every part. */
  setTint(color: number): void {
    if (this.root) this.root.view.tint = color;
  }

  /** Shows at once what was changed in an entry; else the next step does. */
  refresh(): void {
    this.pose();
  }

  override update(dt: number): void {
    if (!this.model || this.paused) return;
    let moved = false;
    for (let track = 0; track < this.tracks.length; track++) {
      const entry = this.tracks[track];
      if (entry && this.advance(entry, track, dt * this.timeScale * entry.timeScale)) moved = true;
    }
    if (moved) this.pose();
    if (this.told.length === 0) return;
    const { told } = this;
    this.told = [];
    for (const tell of told) tell();
  }

  override onDestroy(): void {
    this.events.clear();
  }

  private numberOf(part: string): number {
    return this.model?.parts.findIndex((one) => one.name === part) ?? -1;
  }

  private entry(name: string, loop: boolean): Playing | undefined {
    const clip = this.model?.clips.get(name);
    return clip && { name, clip, loop, start: 0, end: clip.time, time: 0, timeScale: 1, begun: false, done: false };
  }

  /** False when the entry stands still. */
  private advance(entry: Playing, track: number, by: number): boolean {
    if (entry.done) {
      // It stands on its last picture until another one is queued.
      const next = this.queues[track]?.shift();
      if (next) this.tracks[track] = next;
      return next !== undefined;
    }
    if (by === 0) return false;
    const backwards = by < 0;
    const before = placeOf(entry);
    entry.begun = true;
    entry.time = before + by;
    for (const one of entry.clip.events) {
      if (!backwards && one.at > before && one.at <= entry.time) this.tellEvent(one.name, entry.name);
    }
    if (backwards ? entry.time > entry.start + 1e-6 : entry.time < entry.end - 1e-6) return true;
    const length = entry.end - entry.start;
    const next = this.queues[track]?.shift();
    if (next) this.tracks[track] = next;
    else if (entry.loop && length > 0) {
      const rest = Math.max(0, backwards ? entry.start - entry.time : entry.time - entry.end) % length;
      entry.time = backwards ? entry.end - rest : entry.start + rest;
    } else {
      entry.time = backwards ? entry.start : entry.end;
      entry.done = true;
    }
    this.tellComplete(entry.name, track);
    return true;
  }

  // Apart from `advance`, which would allocate what a closure captures at each of its calls.
  private tellEvent(name: string, clip: string): void {
    this.told.push(() => this.events.emit('event', name, clip));
  }

  private tellComplete(clip: string, track: number): void {
    this.told.push(() => this.events.emit('complete', clip, track));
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
    const [left, bottom, width, height] = model.box;
    root.setSize(width, height);
    root.setAnchor(0 - left / width, 0 - bottom / height);
    this.root = root;
    this.watched = Stage.I.hasScreen;
    this.values = new Float32Array(model.parts.length * VALUES.length);
    this.written = new Float32Array(this.values.length).fill(NaN);
    for (const part of model.parts) {
      const joint = new Node(part.name);
      (this.joints[part.parentAt] ?? root).addChild(joint);
      if (part.order !== undefined) joint.order = part.order;
      this.joints.push(joint);
    }
    this.reset();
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
    if (part.add) setAdditive(sprite, true);
    joint.content = sprite;
  }

  private pose(entries: readonly (Playing | undefined)[] = this.tracks): void {
    const { values, model } = this;
    if (!this.watched || !model) return;
    values.set(model.rest);
    for (const entry of entries) {
      if (!entry) continue;
      const time = placeOf(entry);
      for (const { at, adds, curve } of entry.clip.moves) {
        const value = curve.valueAt(time);
        values[at] = adds ? (values[at] ?? 0) + value : (values[at] ?? 1) * value;
      }
      for (const { at, track } of entry.clip.pictures) {
        let picture = track.keys[0]?.[1];
        for (const [from, one] of track.keys) if (from <= time) picture = one;
        this.show(at, picture);
      }
    }
    this.write();
  }

  /** Most moving parts only turn or only bob, so each value is written when it has changed. */
  private write(): void {
    const { values, written, joints } = this;
    for (let i = 0, at = 0; i < joints.length; i++, at += VALUES.length) {
      const joint = joints[i] as Node;
      if (values[at] !== written[at]) joint.x = values[at] as number;
      if (values[at + 1] !== written[at + 1]) joint.y = values[at + 1] as number;
      if (values[at + 2] !== written[at + 2]) joint.angle = values[at + 2] as number;
      if (values[at + 3] !== written[at + 3]) joint.scaleX = values[at + 3] as number;
      if (values[at + 4] !== written[at + 4]) joint.scaleY = values[at + 4] as number;
      if (values[at + 5] !== written[at + 5]) joint.alpha = values[at + 5] as number;
    }
    written.set(values);
  }
}

/** Where an entry is; one that has not moved yet is at its beginning, which lies at the end when it plays backwards. */
function placeOf(entry: Playing): number {
  if (entry.begun) return entry.time;
  if (entry.timeScale < 0) return entry.time > entry.start ? entry.time : entry.end;
  return Math.max(entry.time, entry.start);
}
