/**
 * Skeletal animation as data. Positions are in the design's pixels in the parent part's space, x to the right and y up;
 * angles are degrees, counter-clockwise; times are seconds.
 */
export interface RigFile {
  /** The rectangle that the figure fills in its set-up pose, around the rig's origin: left, bottom, width, height. */
  box: [number, number, number, number];
  /** Parents stand before their children. Drawn in this order, unless a part names another one. */
  parts: RigPart[];
  clips: Record<string, RigClip>;
  /** The clip that runs when nobody asks for another; absent: the set-up pose stands still. */
  start?: string;
}

export interface RigPart {
  name: string;
  parent?: string;
  /** Absent: a joint, or a place where code hangs nodes. */
  picture?: string;
  /** Drawn at this size; absent: at the picture's own. */
  size?: [number, number];
  /** The picture's point that lies on the joint, from 0 to 1 from its lower left corner; the middle if absent. */
  pivot?: [number, number];
  x?: number;
  y?: number;
  angle?: number;
  scale?: [number, number];
  alpha?: number;
  tint?: number;
  /** Adds its light to what lies behind. */
  add?: boolean;
  /** Higher ones are drawn later; parts of one order keep the list's. */
  order?: number;
}

export interface RigClip {
  time: number;
  tracks: RigTrack[];
  /** Heard when the clip passes them; its end is always told and needs no entry. */
  events?: { at: number; name: string }[];
}

/**
 * Changes of one value of one part. `x`, `y` and `angle` are added to the set-up pose, scales and `alpha` are multiplied
 * with it, so that one clip fits figures of any build.
 */
export type RigTrack = RigMove | RigPictures;

export interface RigMove {
  part: string;
  what: 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'alpha';
  /** Time, value, and how the value is left towards the next key: `soft` (slow, fast, slow) unless given. */
  keys: [time: number, value: number, ease?: RigEase][];
}

/** Pictures one after the other: a frame clip. An empty text shows none. */
export interface RigPictures {
  part: string;
  what: 'picture';
  keys: [time: number, picture: string][];
}

export type RigEase = 'soft' | 'linear' | 'in' | 'out' | 'hold';

/** A rig that takes its parts and clips from another one and brings its own pictures. */
export interface RigLike {
  /** Name of the rig in `models` of the same file. */
  like: string;
  /** Part → picture; an empty text removes the part's picture. */
  pictures?: Record<string, string>;
  /** The whole figure, larger or smaller. */
  scale?: number;
  tints?: Record<string, number>;
  start?: string;
}

/** `rigs.json`: all skeletal animations of a bundle. */
export interface RigsFile {
  models: Record<string, RigFile>;
  /** Resource path ("actors/monster/1001", "spine/fish/3") → its rig. */
  rigs: Record<string, RigLike>;
}
