import type { Out } from './Out';
import { Notice, refuse } from './refuse';

function mayClaim(out: Out, isClaimed: boolean, isReached: boolean): boolean {
  if (isClaimed) refuse(out, Notice.Claimed);
  else if (!isReached) refuse(out, Notice.NotReached);
  return !isClaimed && isReached;
}

/** Adds a reward's id to those that are claimed, or says why it cannot be claimed. */
export function claimId(out: Out, claimed: number[], id: number, isReached: boolean): boolean {
  if (!mayClaim(out, claimed.includes(id), isReached)) return false;
  claimed.push(id);
  return true;
}

/** The same where each reward has a flag. */
export function claimFlag(out: Out, flags: boolean[], place: number, isReached: boolean): boolean {
  if (!mayClaim(out, flags[place] ?? false, isReached)) return false;
  flags[place] = true;
  return true;
}
