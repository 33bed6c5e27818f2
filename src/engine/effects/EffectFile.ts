/**
 * An effect as a recipe: a few simple things that run side by side. Lengths are in the design's pixels, x to the right
 * and y up from the effect's origin; angles are degrees, counter-clockwise, 0 is up; times are seconds.
 */
export interface EffectFile {
  /** When the effect is over; 0: it runs until it is stopped. */
  time: number;
  parts: EffectPart[];
  /** Drawn below (−1) what it belongs to instead of above. */
  under?: boolean;
}

export type EffectPart = Burst | Fall | Ring | Glow | Beam | Trail | Show | Frames | Figure;
export type EffectKind = EffectPart['is'];

interface PartBase {
  /** Starts this long after the effect. */
  at?: number;
  x?: number;
  y?: number;
  /** Adds its light to what lies behind. */
  add?: boolean;
}

/** From the first value to the last in even steps over a life. */
export type Course = readonly number[];
/** Chosen anew for each particle between the two. */
export type Range = readonly [number, number];

interface Particles extends PartBase {
  /** Picture of a particle; it is tinted with the colours. */
  picture: string;
  colors?: Course;
  /** Each keeps one colour out of `colors` all its life. */
  mixed?: boolean;
  life: Range;
  /** Width over the particle's life. */
  size: Course;
  /** 1 is opaque; absent: fades out in the last third. */
  alpha?: Course;
  /** Degrees a second. */
  spin?: Range;
  /** Pixels a second, each second; below 0 pulls down. */
  gravity?: number;
  /** Points along its way. */
  heading?: boolean;
}

/** Particles that fly from a point. */
export interface Burst extends Particles {
  is: 'burst';
  /** At once; with `rate`, only at the start. */
  count?: number;
  /** More of them each second, for `time` seconds or until the effect stops. */
  rate?: number;
  time?: number;
  speed: Range;
  /** The sector they fly into; absent: all around. */
  angle?: Range;
  /** They start anywhere within this distance. */
  radius?: number;
  /** Share of the speed that is lost each second, 0 to 1. */
  drag?: number;
}

/** Leaves, snow, confetti: particles that drift through a rectangle around the origin. */
export interface Fall extends Particles {
  is: 'fall';
  w: number;
  h: number;
  rate: number;
  time?: number;
  /** Upwards; below 0 falls. */
  speed: Range;
  /** How far they swing to the sides. */
  sway?: number;
}

/** A ring that grows. */
export interface Ring extends PartBase {
  is: 'ring';
  time: number;
  /** Diameter over time. */
  size: Course;
  colors: Course;
  alpha?: Course;
  /** A picture in place of the plain soft ring. */
  picture?: string;
  /** Flattened, as if it lay on the ground: height over width. */
  flat?: number;
  repeat?: number;
}

/** Soft light, or rays, that swells and fades. */
export interface Glow extends PartBase {
  is: 'glow';
  time: number;
  size: Course;
  colors: Course;
  alpha?: Course;
  picture?: string;
  /** Degrees a second. */
  spin?: number;
  /** Starts again at its end, this often; -1 for ever. */
  repeat?: number;
}

/** A straight ray upwards from the origin. */
export interface Beam extends PartBase {
  is: 'beam';
  time: number;
  length: number;
  width: Course;
  colors: Course;
  alpha?: Course;
  angle?: number;
  /** Zigzags like lightning. */
  jagged?: boolean;
  repeat?: number;
}

/** A streak behind the node that the effect hangs on. */
export interface Trail extends PartBase {
  is: 'trail';
  /** How long a point of the streak lives. */
  life: number;
  width: number;
  colors: Course;
}

/** One picture that moves, grows, turns and fades. */
export interface Show extends PartBase {
  is: 'show';
  picture: string;
  time: number;
  size: Course;
  alpha?: Course;
  dx?: Course;
  dy?: Course;
  angle?: Course;
  tint?: number;
  repeat?: number;
}

/** A frame clip. */
export interface Frames extends PartBase {
  is: 'frames';
  pictures: string[];
  /** Pictures a second. */
  rate: number;
  size?: number;
  repeat?: number;
}

/** A skeletal animation by the path of its rig. */
export interface Figure extends PartBase {
  is: 'figure';
  rig: string;
  clip?: string;
  loop?: boolean;
  scale?: number;
}

/** `effects.json`: resource path ("effect/ui/1208012") → recipe. */
export type EffectsFile = Record<string, EffectFile>;
