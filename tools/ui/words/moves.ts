import type { Ease } from '../../../src/uikit/PackageFile';
import type { Track } from './node';

/** When a movement begins, how long it takes (seconds), and how it goes on. */
export interface How {
  at?: number;
  time?: number;
  ease?: Ease;
  /** More turns after the first; -1 for ever. */
  repeat?: number;
  yoyo?: boolean;
}
type Pair = readonly [number, number];
const pair = (value: number | Pair): number[] => (typeof value === 'number' ? [value, value] : [...value]);

/** `of` is the element's name, or empty for the component itself. */
export const fade = (of: string, from: number, to: number, how: How = {}): Track => ({
  of,
  what: 'alpha',
  from: [from],
  to: [to],
  time: 0.2,
  ...how,
});
export const zoom = (of: string, from: number | Pair, to: number | Pair, how: How = {}): Track => ({
  of,
  what: 'scale',
  from: pair(from),
  to: pair(to),
  time: 0.2,
  ...how,
});
/** By how much it stands away from its place in the layout. */
export const shift = (of: string, from: Pair, to: Pair, how: How = {}): Track => ({
  of,
  what: 'shift',
  from: [...from],
  to: [...to],
  time: 0.2,
  ...how,
});
/** Between places of the component. */
export const move = (of: string, from: Pair, to: Pair, how: How = {}): Track => ({
  of,
  what: 'move',
  from: [...from],
  to: [...to],
  time: 0.2,
  ...how,
});
export const turn = (of: string, from: number, to: number, how: How = {}): Track => ({
  of,
  what: 'angle',
  from: [from],
  to: [to],
  time: 0.2,
  ...how,
});
export const show = (of: string, at = 0): Track => ({ of, what: 'show', at });
export const hide = (of: string, at = 0): Track => ({ of, what: 'hide', at });
export const sound = (value: string, at = 0): Track => ({ of: '', what: 'sound', value, at });
/** Starts a transition of an object inside. */
export const play = (of: string, value: string, at = 0): Track => ({ of, what: 'play', value, at });
