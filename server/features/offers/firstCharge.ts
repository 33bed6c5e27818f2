/*
 * Gives a single reward for the first money a role pays. The Money deed sets isActive, and a later
 * request sets isFetch and brings the items. Neither flag is ever reset here, and the client is
 * told after each change.
 */
import { PB_CSFirstRechargeOper, PB_SCFirstRechargeInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { shouchong } from '../../../config/shouchong';
import { type Feature, handle, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { part, Role } from '../../role/Role';
import { constants } from '../../role/tables';

const present = part('firstCharge', () => ({ isActive: false, isFetch: false }));

const tell: Step = (role, out) => out.push(PB_SCFirstRechargeInfo.create(present(role)));

function claim(role: Role, _request: PB_CSFirstRechargeOper, out: Out): void {
  const state = present(role);
  if (!state.isActive) return refuse(out, Notice.NotReached);
  if (state.isFetch) return refuse(out, Notice.Claimed);
  // Set before the message is built, so that the client sees the reward as claimed and a repeated
  // request is refused.
  state.isFetch = true;
  tell(role, out);
  gain(role, out, constants(shouchong.shouchong).reward_item, Reason.Common);
}

export const feature: Feature = {
  login: tell,
  requests: [handle(PB_CSFirstRechargeOper, claim)],
  hears: {
    [Deed.Money](role, out) {
      // Later payments end here, without another message.
      if (present(role).isActive) return;
      present(role).isActive = true;
      tell(role, out);
    },
  },
};
