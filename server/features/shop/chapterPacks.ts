/*
 * Sells one-time packs that open as the role advances through the stages. A purchase delivers by
 * recording the pack's seq in the role's part, then sends the same flags that login sends.
 */
import { PB_SCRaBarrierPackInfo } from '#proto';
import { barrier_pack } from '../../../config/barrier_pack';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import type { Feature, Offer, Step } from '../../role/Feature';
import { furthest } from '../../role/mainline';
import { part, Role } from '../../role/Role';

const packs = part('chapterPacks', () => ({ bought: [] as number[] }));

const tell: Step = (role, out) => {
  const isBuy = barrier_pack.pack_set.map(({ seq }) => packs(role).bought.includes(seq));
  out.push(PB_SCRaBarrierPackInfo.create({ isBuy }));
};

/** Pack 0 is on sale from the second stage on. */
function offer(role: Role, seq: number): Offer | undefined {
  const row = barrier_pack.pack_set.find((one) => one.seq === seq);
  // With seq 3 the furthest level must be at least 5. An unknown or already bought pack gives no
  // offer.
  if (!row || furthest(role).level < seq + 2 || packs(role).bought.includes(seq)) return undefined;
  const deliver: Step = (buyer, out) => {
    packs(buyer).bought.push(seq);
    tell(buyer, out);
  };
  return { price: row.price, items: row.pack_gift, deliver };
}

export const feature: Feature = { login: tell, offers: { [ACTIVITY_TYPE.BarrierPack]: offer } };
