import type { Pin } from './PackageFile';

/** How far an element moves along one axis when its component grows by so much. */
export const shiftOf = (pin: Pin['x' | 'y'], growth: number): number =>
  pin === 'mid' ? growth / 2 : pin === 'max' ? growth : 0;
