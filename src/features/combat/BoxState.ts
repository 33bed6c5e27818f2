/** Of a chest that opens at a count of kills or days. */
export enum BoxState {
  Claimed = -1,
  NotReached = 0,
  Claimable = 1,
}
