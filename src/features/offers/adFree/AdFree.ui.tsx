import { OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const AdFreeView = () => (
  <OfferPopup
    title={{ sc: '免广告特权', en: 'Ad-Free' }}
    about={{
      sc: '永久生效：无需观看广告，直接领取所有广告奖励。',
      en: 'For good: take every ad’s reward without the ad. And these on top:',
    }}
  />
);
