/*
 * Draws the ad-free window from the shared `OfferPopup`, without a discount; `GiftCell` is
 * exported for `OfferView` to bind.
 */
import { OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const AdFreeView = () => (
  <OfferPopup
    title={{ sc: '免广告特权', en: 'Ad-Free' }}
    about={{
      sc: '永久有效：不看广告，也能领所有广告奖励。\n另外还送：',
      en: 'For good: take every ad’s reward without the ad. And these on top:',
    }}
  />
);
