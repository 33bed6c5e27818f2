/** Of a chest that opens at a count. */
export enum BoxState {
  Claimed = -1,
  NotReached = 0,
  Claimable = 1,
}

export function boxState(isClaimed: boolean, isReached: boolean): BoxState {
  if (isClaimed) return BoxState.Claimed;
  return isReached ? BoxState.Claimable : BoxState.NotReached;
}
