import { ItemId } from '../config/ids';
import { item, type ItemNum } from '../config/row';
import { tables } from './tables';

export interface Offer {
  /** In tenths of the currency's unit. */
  price: number;
  items: readonly ItemNum[];
}

const DIAMONDS = 1;

/** What can be bought for money: type of the order → the offer of a number. Each feature with offers adds its own. */
export const OFFERS: Readonly<Record<number, (seq: number) => Offer | undefined>> = {
  [DIAMONDS]: (seq) => {
    const row = tables.diamondPacks.find((one) => one.seq === seq);
    return row && { price: row.chongzhi, items: [item(ItemId.Diamond, row.chongzhi)] };
  },
};
