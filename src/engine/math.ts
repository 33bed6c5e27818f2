/**
 * Angles and sines for rules. Browsers differ in the last digit of `Math.sin` and its like, which is enough to make a
 * repeated battle end otherwise; nine digits are the same everywhere.
 */
const same = (value: number): number => Math.round(value * 1e9) / 1e9;

const DEGREE = Math.PI / 180;

export const sinDeg = (degrees: number): number => same(Math.sin(degrees * DEGREE));
export const cosDeg = (degrees: number): number => same(Math.cos(degrees * DEGREE));
/** Degrees counter-clockwise from the x axis, from -180 to 180. */
export const atan2Deg = (y: number, x: number): number => same(Math.atan2(y, x) / DEGREE);

export const clamp = (value: number, low: number, high: number): number =>
  value < low ? low : value > high ? high : value;

export const lerp = (from: number, to: number, part: number): number => from + (to - from) * part;

/** The distance, without `Math.hypot`, which is slow and differs between browsers. */
export const distance = (x1: number, y1: number, x2: number, y2: number): number => {
  const dx = x2 - x1;
  const dy = y2 - y1;
  return Math.sqrt(dx * dx + dy * dy);
};
