import type { GroundName } from './cells';

/** What makes a stage unlike the one before. Kinds are those of `monster/kinds.ts`. */
export interface StagePlan {
  /** Plain zombies in the order in which they join the battle. What is not given is put together from what is known. */
  kinds?: readonly number[];
  elites?: readonly number[];
  /** Comes in the last round. */
  boss?: number;
  /** Cells "row,column" by what their ground does; row 0 is next to the base. */
  ground?: Partial<Record<GroundName, readonly string[]>>;
  /** More or fewer zombies than the stage's place asks for. */
  crowd?: number;
  /** The same for the last round; the others come near it step by step. */
  rise?: number;
  /** Of a short battle: how far its last round comes towards the strength of a long one's, from 0 to 1. */
  peak?: number;
  /** How long the zombies of a round keep coming. */
  seconds?: number;
  /** Rows of the control table that its waves take in turn; otherwise they come from everywhere. */
  ways?: readonly number[];
  /** In these rounds one kind comes alone, and in numbers. */
  hordes?: Readonly<Record<number, number>>;
}

/** Control rows: where a wave comes from. */
const [ALL, MIDDLE, SLANTING, LEFT, RIGHT, EDGES] = [1, 2, 3, 8, 9, 10];

/** The stages that are made by hand. Each shows one new thing: a zombie, a skill or a kind of ground. */
export const PLANS: Readonly<Record<number, StagePlan>> = {
  // Short, dense waves: some zombies get through, and the base has something to bear.
  1: { peak: 0.62, seconds: 5, crowd: 1.1 },
  2: { peak: 0.55, seconds: 5, crowd: 1.05, hordes: { 4: 3 } },
  // The first boss is a small one.
  3: { peak: 0.55, seconds: 5, boss: 83 },
  4: { peak: 0.6, seconds: 6, crowd: 0.95 },
  5: { crowd: 1.05 },
  // The first special ground, and it is friendly.
  6: { crowd: 0.93, ground: { soil: ['2,2', '2,3'] } },
  7: { crowd: 0.95 },
  8: { crowd: 0.92 },
  9: { crowd: 0.78, seconds: 8, ground: { breeze: ['1,1', '1,4'] } },
  // From here on heroes should have grown.
  10: { crowd: 1.2, rise: 1.25, seconds: 10 },
  // Fire alone no longer does it.
  11: { crowd: 0.91, kinds: [1, 6, 2, 9], elites: [31], hordes: { 7: 6 } },
  // Who will stand on the rich soil?
  12: { crowd: 0.95, kinds: [1, 3, 4, 10], elites: [31], ground: { soil: ['2,2', '2,3'] } },
  // From the sides, while the others draw the eye to the middle.
  13: { crowd: 1.16, kinds: [1, 5, 13], elites: [31], ways: [MIDDLE, ALL], hordes: { 9: 3 } },
  // Slow, heavy and many: strength counts, not speed.
  14: { crowd: 1.04, kinds: [2, 5, 7], elites: [32], ground: { breeze: ['1,1', '1,4'] } },
  // Who walks through fire hates water, and there is a bed for it.
  15: {
    rise: 1.46,
    kinds: [1, 3, 9],
    elites: [31, 32],
    boss: 73,
    ground: { waterBed: ['2,1', '2,4'] },
    hordes: { 10: 9 },
  },
  // Left, right, left: no half of the board may sleep.
  16: { kinds: [1, 6, 10, 11], elites: [31], ways: [LEFT, RIGHT] },
  // Bees everywhere: on the ground, and with the new one.
  17: {
    crowd: 1.12,
    kinds: [3, 6, 8],
    elites: [37],
    ground: { beehive: ['1,2', '3,3'], soil: ['2,0', '2,5'] },
    hordes: { 8: 8 },
  },
  // Plants change places before each fight.
  18: {
    crowd: 1.06,
    kinds: [1, 2, 4, 12],
    elites: [32, 31],
    ground: { molehill: ['2,2', '3,3'], lightBed: ['0,2', '0,3'] },
  },
  // Its gong stuns whom it has passed: stop it in time.
  19: { crowd: 0.75, rise: 0.65, kinds: [1, 13, 11, 7], elites: [34], ways: [ALL, EDGES] },
  // All plants stop when he waves.
  20: {
    crowd: 0.88,
    rise: 1.6,
    kinds: [1, 10, 2, 12],
    elites: [32, 34],
    boss: 74,
    ground: { breeze: ['2,1', '2,4', '4,2', '4,3'] },
  },
  // More and more little ones, until somebody stops the cook.
  21: { kinds: [4, 1, 6, 11], elites: [33], ground: { mud: ['1,2', '1,3'] }, hordes: { 12: 6 } },
  // Mud on the ground, and diggers who like it.
  22: { crowd: 0.95, kinds: [1, 3, 5, 14], elites: [32], ground: { mud: ['0,1', '0,4'], waterBed: ['3,1', '3,4'] } },
  // At night they come along the hedges.
  23: { kinds: [6, 8, 13, 15], elites: [34], ways: [EDGES, SLANTING], hordes: { 6: 8, 11: 3 } },
  // Two who move your plants about.
  24: { kinds: [1, 10, 12, 2], elites: [35], ground: { molehill: ['1,1', '4,4'], soil: ['2,3', '3,2'] } },
  // Straw burns.
  25: {
    rise: 1.85,
    kinds: [3, 1, 14],
    elites: [33, 35],
    boss: 75,
    ground: { fireBed: ['1,1', '1,4', '3,2'] },
    hordes: { 10: 3 },
  },
  // Ice does not help against snow.
  26: {
    crowd: 0.85,
    kinds: [4, 9, 2, 16],
    elites: [32],
    ground: { rubble: ['0,2', '0,3', '5,2', '5,3'], fireBed: ['2,2', '2,3'] },
  },
  // A plant that is a lamb does not fight.
  27: { kinds: [1, 5, 11, 8], elites: [36], ways: [MIDDLE, LEFT, RIGHT], hordes: { 9: 10 } },
  // Nobody knows how many fit into the box.
  28: { crowd: 0.88, kinds: [3, 15, 10, 7], elites: [38], ground: { beehive: ['2,2', '2,3'], breeze: ['0,0', '0,5'] } },
  // All who can do something march together.
  29: { crowd: 0.63, kinds: [1, 12, 14, 17], elites: [34, 36, 35, 33], ways: [ALL, SLANTING, EDGES] },
  // The night takes a plant with each beam, and only light hurts it.
  30: {
    rise: 1.6,
    kinds: [6, 15, 13, 17],
    elites: [37, 38],
    boss: 78,
    ground: { lightBed: ['1,2', '1,3'], rubble: ['3,0', '3,5'], soil: ['4,2', '4,3'] },
    hordes: { 5: 6, 12: 15 },
  },
};
