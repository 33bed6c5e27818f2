/*
 * Fills the shared offer popup with the words and the look of the cart parts offer.
 */
import { OfferPopup } from '../orders/giftParts';

export { GiftCell } from '../orders/giftParts';

export const TerritoryModGiftView = () => (
  <OfferPopup
    title={{ sc: '零件包', en: 'Box of Parts' }}
    about={{ sc: '零件不够了？多一辆小车，多一份收获', en: 'Short of parts? Every cart brings more home.' }}
    sky="rose"
    discount
    timed
  />
);
