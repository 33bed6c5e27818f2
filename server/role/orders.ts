import { PB_SCRechargeInfo } from '#proto';
import type { Offer } from './Feature';
import { gain, Reason } from './gain';
import type { Out } from './Out';
import { Notice, refuse } from './refuse';
import type { Role } from './Role';

/** What an order names. Its price and its goods are the server's to say. */
export interface Goods {
  type: number;
  seq: number;
  param: number;
}

/** What is on sale under an order's numbers; if nothing is, the player is told. */
export function offerFor(role: Role, out: Out, { type, seq, param }: Goods): Offer | undefined {
  return role.world.features.offers[type]?.(role, seq, param) ?? refuse(out, Notice.SoldOut);
}

/** Hands over what has been paid for. */
export function deliver(role: Role, out: Out, offer: Offer): void {
  offer.deliver?.(role, out);
  gain(role, out, offer.items, Reason.Common);
  out.push(PB_SCRechargeInfo.create());
}
