/*
 * Counts the new players that a role has brought in and hands out rewards for reaching set numbers
 * of them. The count and the claimed rewards belong to the activity's period, while the accounts
 * already counted are kept apart from it, so nobody counts again in a later period. The client is
 * told after each change.
 */
import { PB_SCRaFriendInfo } from '#proto';
import { baozilaile } from '../../config/baozilaile';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { ClaimOp } from '../../src/core/enums/EventOps';
import type { Feature, Step } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { Out } from '../role/Out';
import { periodPart } from '../role/periods';
import { Notice, refuse } from '../role/refuse';
import { DAY, part, Role, type SavedRole } from '../role/Role';

const TYPE = ACTIVITY_TYPE.InviteFriend;
/** A friend counts whose role is no older than this many seconds: an invitation is for new players. */
const NEW_FOR = DAY;

const month = periodPart('invitations', TYPE, () => ({ friends: 0, claimed: 0 }));
/** The accounts that have been counted, in any month. */
const invited = part('invited', () => ({ accounts: [] as string[] }));

const tell: Step = (role, out) =>
  out.push(PB_SCRaFriendInfo.create({ friendCount: month(role).friends, rewardFlag: month(role).claimed }));

/** Somebody has opened the game from this role's invitation. */
export function countFriend(role: Role, out: Out, friend: SavedRole): void {
  const { accounts } = invited(role);
  // A role exactly NEW_FOR seconds old still counts.
  const isNew = role.now - friend.createTime <= NEW_FOR && !accounts.includes(friend.account);
  // Opening one's own invitation adds nothing.
  if (!isNew || friend.account === role.saved.account) return;
  accounts.push(friend.account);
  month(role).friends += 1;
  tell(role, out);
}

function claim(role: Role, out: Out, type = -1): void {
  const state = month(role);
  const row = baozilaile.reward.find((one) => one.type === type);
  // The row must exist before `type` is used as a bit position below; the default of -1 is meant
  // to match none.
  if (!row || state.friends < row.invitation_friend_num) return refuse(out, Notice.NotReached);
  if (state.claimed & (1 << type)) return refuse(out, Notice.Claimed);
  // Each type has its own bit: with claimed at 1, claiming type 2 adds 4 and gives 5. `>>> 0`
  // keeps the result unsigned.
  state.claimed = (state.claimed | (1 << type)) >>> 0;
  tell(role, out);
  gain(role, out, [row.reward_item], Reason.Common);
}

export const feature: Feature = {
  login: tell,
  activities: { [TYPE]: { newPeriod: tell, operations: { [ClaimOp.Info]: tell, [ClaimOp.Claim]: claim } } },
};
