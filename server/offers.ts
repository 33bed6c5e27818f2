import { DIAMOND_PACKS } from '../config/chongzhireward_spid';
import { ItemId } from '../config/ids';
import { item, type ItemNum } from '../config/row';

export interface Offer {
  /** In tenths of the currency's unit. */
  price: number;
  items: readonly ItemNum[];
}

const DIAMONDS = 1;

/** What can be bought for money: type of the order → the offer of a number. Each feature with offers adds its own. */
export const OFFERS: Readonly<Record<number, (seq: number) => Offer | undefined>> = {
  [DIAMONDS](seq) {
    const pack = DIAMOND_PACKS[seq];
    return pack ? { price: pack, items: [item(ItemId.Diamond, pack)] } : undefined;
  },
};
