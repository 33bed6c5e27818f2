import { PB_SCRaPartsGiftInfo } from '#proto';
import { ItemId } from '../../../config/ids';
import { parts_gift } from '../../../config/parts_gift';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import type { Feature, Offer, Step } from '../../role/Feature';
import { Out } from '../../role/Out';
import { isSameStart, part, Role } from '../../role/Role';
import { CLOCK_SLACK } from '../../settings';

const SALE_SECONDS = 2 * 3600;

/** `begin` is 0 while nothing is on sale; `day` is the last one on which something was. */
const gift = part('partsGift', () => ({ seq: 0, begin: 0, day: 0 }));

const tell: Step = (role, out) => {
  const { seq, begin } = gift(role);
  out.push(PB_SCRaPartsGiftInfo.create({ giftSeq: seq, beginTime: begin, endTime: begin && begin + SALE_SECONDS }));
};

/** Once a day, a player who lacks parts for a cart is offered the smallest box that holds enough. */
export function offerParts(role: Role, out: Out, lacking: number): void {
  if (isSameStart(gift(role).day, role.today)) return;
  const boxes = parts_gift.parts_gift;
  const box =
    boxes.find((row) => row.item.some(({ item_id, num }) => item_id === ItemId.CartPart && num >= lacking)) ??
    boxes.at(-1);
  // The client's clock may be a little behind, and shows nothing that has not begun.
  Object.assign(gift(role), { seq: box?.seq ?? 0, begin: role.now - CLOCK_SLACK, day: role.today });
  tell(role, out);
}

function onSale(role: Role, seq: number): Offer | undefined {
  const row = parts_gift.parts_gift.find((one) => one.seq === seq);
  if (!row || gift(role).seq !== seq || gift(role).begin + SALE_SECONDS <= role.now) return undefined;
  const deliver: Step = (buyer, out) => {
    gift(buyer).begin = 0;
    tell(buyer, out);
  };
  return { price: row.price, items: row.item, deliver };
}

export const feature: Feature = { login: tell, offers: { [ACTIVITY_TYPE.TerritoryModGift]: onSale } };
