/*
 * Sells the ad pass, which a role can hold once: the offer exists while the pass is not active,
 * and delivery activates it and tells the client.
 */
import { PB_SCAdPassInfo } from '#proto';
import { privilege } from '../../../config/privilege';
import { RechargeType } from '../../../src/core/enums/Orders';
import type { Feature, Offer, Step } from '../../role/Feature';
import { part, Role } from '../../role/Role';

const adFree = part('adFree', () => ({ isActive: false }));

const tell: Step = (role, out) => out.push(PB_SCAdPassInfo.create(adFree(role)));

function offer(role: Role, seq: number): Offer | undefined {
  const row = privilege.privilege_info.find((one) => one.seq === seq);
  if (!row || adFree(role).isActive) return undefined;
  // Asking for an offer changes nothing; the flag is set only when the order is delivered.
  const deliver: Step = (buyer, out) => {
    adFree(buyer).isActive = true;
    tell(buyer, out);
  };
  return { price: row.price, items: row.item, deliver };
}

export const feature: Feature = { login: tell, offers: { [RechargeType.BUY_TYPE_AD_PASS]: offer } };
