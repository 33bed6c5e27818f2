/*
 * Draws the gene gift window from the shared `OfferPopup`, this time with the `discount` option
 * set.
 */
import { OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const GeneGiftView = () => (
  <OfferPopup
    title={{ sc: '基因新手礼', en: 'Gene Starter Gift' }}
    about={{ sc: '史诗基因，让你的英雄脱胎换骨。', en: 'Epic genes that bring out the best in your heroes.' }}
    discount
  />
);
