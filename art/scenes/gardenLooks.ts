/*
 * Holds the palette and planting of the gardens as plain data, keyed by garden. Nothing is drawn
 * here: the scene code merges an entry with the garden's seed, base and border, then derives
 * further shades by mixing and shading these few colours. Both imports are types only, so loading
 * this table does not load the figures.
 */
import type { GardenKey } from '../../config/gardens';
import type { props } from '../figures/props';

/**
 * Taken from the keys of `props`, so a misspelt or removed figure fails to compile instead of
 * leaving a gap in a scene.
 */
type Prop = keyof typeof props;

/** The colours of a garden and what grows in it. Its border and its base are in `figures/buildings.ts`. */
export interface GardenLook {
  /**
   * The order matters, because the pair is spread straight into the arguments of `fade`. The
   * bottom colour also tints the farthest hills.
   */
  sky: readonly [top: number, bottom: number];
  /**
   * Used plain for the near slopes and mixed with the lower sky for the far row.
   */
  hills: number;
  /**
   * Tufts, patches and the shaded edge are derived from it, so changing it shifts them too.
   */
  ground: number;
  /** What the zombies walk on: light and plain, so that they stand out. */
  road: number;
  /** The cells of the board: dark, so that the pieces stand out. */
  soil: number;
  /** Along the sides of the board. */
  bush: number;
  /**
   * The first is drawn larger and nearer the sides of the horizon, the second smaller and further
   * in. Both may name the same figure.
   */
  trees: readonly [Prop, Prop];
  /**
   * Also used by name in an `own:` layer, as a picture by itself.
   */
  small: Prop;
  /**
   * Flowers take these in turn. An empty list draws none, whatever count is asked for.
   */
  bloom: readonly number[];
  /** The colour of a pool beside the base. */
  water?: number;
  /**
   * Left out means day. At night stars replace the clouds, but the bright disc in the sky stays.
   */
  night?: boolean;
}

/**
 * The `Record` type demands an entry for every garden key, so a new garden does not compile until
 * it has a look here. The moonlit entry also colours the lair.
 */
export const gardenLooks: Record<GardenKey, GardenLook> = {
  lawn: {
    sky: [0x5ab8f5, 0xd8f2ff],
    hills: 0x8fd070,
    ground: 0x7cc850,
    road: 0xecd09a,
    soil: 0x634128,
    bush: 0x46a83e,
    trees: ['oak', 'fir'],
    small: 'tulip',
    bloom: [0xffffff, 0xff9ac0],
  },
  patch: {
    sky: [0x6ac4f0, 0xfff4d0],
    hills: 0xc4d468,
    ground: 0xa4c84e,
    road: 0xe6bc84,
    soil: 0x5a3622,
    bush: 0x6ab83a,
    trees: ['corn', 'oak'],
    small: 'carrot',
    bloom: [0xffffff, 0xffb04a],
  },
  pond: {
    sky: [0x58c0e8, 0xe0fbf4],
    hills: 0x78c8a0,
    ground: 0x62c080,
    road: 0xe0d8a8,
    soil: 0x2f5058,
    bush: 0x35a070,
    trees: ['willow', 'willow'],
    small: 'duck',
    bloom: [0xffffff, 0xffb5d0],
    water: 0x58c4f0,
  },
  orchard: {
    sky: [0x7ac0f5, 0xffeccc],
    hills: 0xa8d060,
    ground: 0x8cc444,
    road: 0xf0d4a0,
    soil: 0x5e3a2c,
    bush: 0x4f9e34,
    trees: ['apple', 'apple'],
    small: 'basket',
    bloom: [0xffffff, 0xffe27a],
  },
  pumpkins: {
    sky: [0xf59a6a, 0xffeab8],
    hills: 0xe0a850,
    ground: 0xd0aa48,
    road: 0xf5dcaa,
    soil: 0x583428,
    bush: 0xd8702c,
    trees: ['maple', 'corn'],
    small: 'pumpkin',
    bloom: [0xff7a3a, 0xffe27a],
  },
  greenhouse: {
    sky: [0x7fdcd0, 0xf0fff0],
    hills: 0x7fd0a0,
    ground: 0x58b878,
    road: 0xf0c8ac,
    soil: 0x40382e,
    bush: 0x2a9a68,
    trees: ['fern', 'palm'],
    small: 'tulip',
    bloom: [0xff7ab0, 0xffe27a],
  },
  beach: {
    sky: [0x38b8f5, 0xd8f8ff],
    hills: 0x38b8e0,
    ground: 0xf5d88c,
    road: 0xfff0c8,
    soil: 0x2c5070,
    bush: 0x58b868,
    trees: ['palm', 'palm'],
    small: 'starfish',
    bloom: [],
    water: 0x40cce8,
  },
  snow: {
    sky: [0x88b8f0, 0xf0f8ff],
    hills: 0xdcecfa,
    ground: 0xeaf5ff,
    road: 0xb8cce8,
    soil: 0x38486e,
    bush: 0xc8e4f8,
    trees: ['snowyFir', 'snowyFir'],
    small: 'snowman',
    bloom: [],
  },
  canyon: {
    sky: [0xf5a860, 0xfff0c8],
    hills: 0xd8784a,
    ground: 0xe8b068,
    road: 0xfae0b0,
    soil: 0x6a3428,
    bush: 0xc8804e,
    trees: ['cactus', 'rock'],
    small: 'cactus',
    bloom: [],
  },
  blossom: {
    sky: [0xf8a8d0, 0xfff2f4],
    hills: 0xf0c0d4,
    ground: 0xa8d478,
    road: 0xf5e4d0,
    soil: 0x54344a,
    bush: 0xf58ab8,
    trees: ['cherry', 'cherry'],
    small: 'lantern',
    bloom: [0xffb0d0, 0xffffff],
  },
  moonlit: {
    sky: [0x1c1c58, 0x6a62b8],
    hills: 0x40508f,
    ground: 0x3f7488,
    road: 0xa8a4d0,
    soil: 0x2a2850,
    bush: 0x2f5a90,
    trees: ['nightTree', 'deadTree'],
    small: 'toadstool',
    bloom: [0xa8e4ff, 0xe6d0ff],
    night: true,
  },
  volcano: {
    sky: [0x4a1c40, 0xf07848],
    hills: 0x7a3840,
    ground: 0x8a6060,
    road: 0xd8b0a0,
    soil: 0x38262e,
    bush: 0x5e4658,
    trees: ['deadTree', 'lavaRock'],
    small: 'lavaRock',
    bloom: [],
    water: 0xff8a2a,
    night: true,
  },
};
