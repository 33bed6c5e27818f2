/** What the operations of the shared activity request mean to a pass. */
export interface PassOps {
  readonly info: number;
  /** With the line and the row. */
  readonly claim: number;
  readonly claimAll: number;
  readonly buyLevel: number;
  /** The boxes that are earned beyond the last row. */
  readonly claimExtra?: number;
}

/** Passes with a free and two paid lines. */
export const TRACK_OPS: PassOps = { info: 0, claim: 1, claimAll: 2, buyLevel: 3 };
/** Passes with a free and one paid line. */
export const PAIR_OPS: PassOps = { info: 0, claim: 1, claimAll: 2, claimExtra: 3, buyLevel: 4 };
export const BATTLE_PASS_OPS: PassOps = { info: 0, claim: 1, buyLevel: 2, claimExtra: 3, claimAll: 4 };

export enum GrowReqType {
  GROW_REWARD,
  GROW_ONKEYREWARD,
}
