import { type Container, Sprite, Texture } from 'pixi.js';
import { setAdditive } from '../batchLooks';
import { lerp } from '../math';
import { Pictures } from '../Pictures';
import type { Course } from './EffectFile';

/** One part of a running effect. */
export interface Player {
  /** Moves it on; false when there is nothing left to see. */
  step(dt: number, time: number): boolean;
  /** No new sparks from now on. */
  fade?(): void;
  /** As when it was made, with its pictures looked up anew. An effect whose parts all can is played again with them. */
  rewind?(): void;
}

export const RADIAN = Math.PI / 180;

/** A course's value after some share of its time. */
export function at(course: Course | undefined, part: number, otherwise: number): number {
  if (!course || course.length === 0) return otherwise;
  const last = course.length - 1;
  const place = Math.max(0, Math.min(1, part)) * last;
  const low = Math.floor(place);
  return lerp(course[low] as number, course[Math.min(low + 1, last)] as number, place - low);
}

/** The same for colours. */
export function mix(colors: Course | undefined, part: number): number {
  if (!colors || colors.length === 0) return 0xffffff;
  const last = colors.length - 1;
  const place = Math.max(0, Math.min(1, part)) * last;
  const low = Math.floor(place);
  const a = colors[low] as number;
  const b = colors[Math.min(low + 1, last)] as number;
  const t = place - low;
  return channel(a, b, t, 16) | channel(a, b, t, 8) | channel(a, b, t, 0);
}

const channel = (a: number, b: number, t: number, shift: number): number =>
  Math.round(lerp((a >> shift) & 255, (b >> shift) & 255, t)) << shift;

export const textureOf = (picture: string): Texture => Pictures.I.get(picture) ?? Texture.EMPTY;

export function sprite(picture: string, add: boolean | undefined, into: Container): Sprite {
  const made = new Sprite(textureOf(picture));
  made.anchor.set(0.5);
  if (add) setAdditive(made, true);
  made.visible = false;
  into.addChild(made);
  return made;
}

/** Gives a sprite a width and keeps its picture's shape. */
export function sized(one: Sprite, width: number): void {
  one.scale.set(width / Math.max(1, one.texture.orig.width));
}
