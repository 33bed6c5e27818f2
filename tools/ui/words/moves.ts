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
const tween =
  <T>(what: Track['what'], values: (value: T) => number[]) =>
  (of: string, from: T, to: T, how: How = {}): Track => ({
    of,
    what,
    from: values(from),
    to: values(to),
    time: 0.2,
    ...how,
  });

export const fade = tween('alpha', (value: number) => [value]);
export const zoom = tween('scale', pair);
/** By how much it stands away from its place in the layout. */
export const shift = tween<Pair>('shift', pair);
/** Between places of the component. */
export const move = tween<Pair>('move', pair);
export const turn = tween('angle', (value: number) => [value]);
export const show = (of: string, at = 0): Track => ({ of, what: 'show', at });
export const hide = (of: string, at = 0): Track => ({ of, what: 'hide', at });
export const sound = (value: string, at = 0): Track => ({ of: '', what: 'sound', value, at });
/** Starts a transition of an object inside. */
export const play = (of: string, value: string, at = 0): Track => ({ of, what: 'play', value, at });
