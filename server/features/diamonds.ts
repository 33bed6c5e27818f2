/*
 * Offers diamond packs for sale and hooks up the adverts for shop diamonds and shop gold.
 */
import { DIAMOND_PACKS } from '../../config/chongzhireward_spid';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { AdType } from '../../src/core/enums/Role';
import type { Feature } from '../role/Feature';
import { advertAward } from '../role/gain';

const DIAMONDS = 1;

export const feature: Feature = {
  offers: {
    [DIAMONDS](_role, seq) {
      // The same number is both price and amount; a seq outside the list yields no offer.
      const pack = DIAMOND_PACKS[seq];
      return pack ? { price: pack, items: [item(ItemId.Diamond, pack)] } : undefined;
    },
  },
  adverts: {
    [AdType.shop_diamond]: advertAward(AdType.shop_diamond),
    [AdType.shop_gold]: advertAward(AdType.shop_gold),
  },
};
