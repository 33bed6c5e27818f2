/*
 * Keeps a player's club record of likes, login days and rewards already taken, and hands out the
 * welcome reward and the sign-in rewards. Both claims test the record first, send the new state
 * and then give the items. Likes come in through countLike, days through the login deed.
 */
import { PB_CSGameCircleReq, PB_SCGameCircleInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { game_circle } from '../../config/game_circle';
import { GameCircleType } from '../../src/core/enums/Club';
import { claimId } from '../role/claims';
import { type Feature, operations, type Step } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { part, Role } from '../role/Role';
import { constants } from '../role/tables';

/**
 * claimWelcome refuses below this number, so the second counted like opens the reward.
 */
const LIKES_NEEDED = 2;

const club = part('gameClub', () => ({ likes: 0, welcomed: false, days: 0, claimed: [] as number[] }));

const tell: Step = (role, out) => {
  const { likes, welcomed, days, claimed } = club(role);
  // A list indexed by ceq, just long enough for the highest one claimed: claims of 0 and 2 give
  // true, false, true. With no claims the -1 makes the length 0 and the list empty.
  const signFetch = Array.from({ length: Math.max(-1, ...claimed) + 1 }, (_, ceq) => claimed.includes(ceq));
  out.push(
    PB_SCGameCircleInfo.create({
      newReward: welcomed,
      likeCount: likes,
      signCount: days,
      todaySignIn: true,
      signFetch,
    }),
  );
};

/** Only the host's own service can unseal what it says of the club; here each report counts as one like. */
export const countLike: Step = (role, out) => {
  club(role).likes += 1;
  tell(role, out);
};

function claimWelcome(role: Role, out: Out): void {
  const state = club(role);
  if (state.welcomed) return refuse(out, Notice.Claimed);
  if (state.likes < LIKES_NEEDED) return refuse(out, Notice.NotReached);
  state.welcomed = true;
  tell(role, out);
  gain(role, out, constants(game_circle.new).item, Reason.Common);
}

function claimDays(role: Role, out: Out, ceq = -1): void {
  const state = club(role);
  const row = game_circle.sign_in.find((one) => one.ceq === ceq);
  if (!row) return refuse(out, Notice.NotReached);
  // claimId gets the claimed list and whether enough days are counted; if it declines, neither the
  // state nor the items go out.
  if (!claimId(out, state.claimed, ceq, state.days >= row.day)) return;
  tell(role, out);
  gain(role, out, row.item, Reason.Common);
}

export const feature: Feature = {
  login: tell,
  requests: [
    operations(PB_CSGameCircleReq, ({ reqType, reqParam }) => [reqType, ...reqParam], {
      [GameCircleType.Info]: tell,
      [GameCircleType.NewReward]: claimWelcome,
      [GameCircleType.SignIn]: claimDays,
    }),
  ],
  hears: {
    [Deed.Login](role, out) {
      club(role).days += 1;
      tell(role, out);
    },
  },
};
