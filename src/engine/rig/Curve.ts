import type { RigEase, RigMove } from './RigFile';

/** Each ease as the factors of t, t² and t³. */
const EASE: Record<RigEase, readonly [number, number, number]> = {
  soft: [0, 3, -2],
  linear: [1, 0, 0],
  in: [0, 1, 0],
  out: [2, -1, 0],
  hold: [0, 0, 0],
};

/** Numbers of a key: its time, its value and its ease. */
const KEY = 5;

/** One value of a part over a clip's time. Its keys lie in one flat array, since a crowd reads thousands in each step. */
export class Curve {
  private readonly keys: Float64Array;

  constructor(keys: RigMove['keys']) {
    this.keys = Float64Array.from(keys.flatMap(([time, value, ease = 'soft']) => [time, value, ...EASE[ease]]));
  }

  valueAt(time: number): number {
    const { keys } = this;
    if (keys.length === 0) return 0;
    let next = 0;
    while (next < keys.length && (keys[next] as number) <= time) next += KEY;
    if (next === 0) return keys[1] as number;
    const before = next - KEY;
    const from = keys[before + 1] as number;
    if (next === keys.length) return from;
    const begin = keys[before] as number;
    const t = (time - begin) / ((keys[next] as number) - begin);
    const eased =
      t * ((keys[before + 2] as number) + t * ((keys[before + 3] as number) + t * (keys[before + 4] as number)));
    return from + ((keys[next + 1] as number) - from) * eased;
  }
}
