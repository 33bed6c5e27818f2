/*
 * Gives two rewards, each at most once per role, and tells the client at login which of them are
 * gone. The request's `type` chooses between them, and the flags in `onceOnly` keep a second claim
 * from paying again.
 */
import { PB_CSRoleOtherOperReq, PB_SCRoleWJRewardReq, PB_SCRoleZhuoMianReward } from '#proto';
import { type Feature, handle } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import type { Out } from '../role/Out';
import { part, type Role } from '../role/Role';
import { tables } from '../role/tables';

/** Rewards that are given once in a role's life. */
const onceOnly = part('onceOnly', () => ({ questionnaire: false, desktop: false }));

const questionnaire = (role: Role): PB_SCRoleWJRewardReq =>
  PB_SCRoleWJRewardReq.create({ isFetch: onceOnly(role).questionnaire || tables.player.link === '' });
const desktop = (role: Role): PB_SCRoleZhuoMianReward =>
  PB_SCRoleZhuoMianReward.create({ isFetch: onceOnly(role).desktop });

/**
 * A repeated claim or another `type` gets no answer at all.
 */
function claimOnce(role: Role, { type }: PB_CSRoleOtherOperReq, out: Out): void {
  const state = onceOnly(role);
  if (type === 0 && !state.questionnaire) {
    // The flag is set first because the message built on the next line reads it.
    state.questionnaire = true;
    out.push(questionnaire(role));
    gain(role, out, tables.player.item_wj, Reason.Common);
  } else if (type === 1 && !state.desktop) {
    state.desktop = true;
    out.push(desktop(role));
    gain(role, out, tables.player.zhuo, Reason.Common);
  }
}

export const feature: Feature = {
  login(role, out) {
    out.push(questionnaire(role));
    out.push(desktop(role));
  },
  requests: [handle(PB_CSRoleOtherOperReq, claimOnce)],
};
