/** The package's own entry is not loadable by Node.js; this file of it is. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  interface Rect {
    x: number;
    y: number;
    width: number;
    height: number;
  }
  interface Bin<T> {
    width: number;
    height: number;
    rects: T[];
  }
  export class MaxRectsPacker<T extends Rect> {
    bins: Bin<T>[];
    constructor(
      width: number,
      height: number,
      padding: number,
      options: { smart: boolean; pot: boolean; square: boolean; allowRotation: boolean },
    );
    addArray(rects: T[]): void;
  }
}
