/*
 * Lays out the window for growth packs: the common offer popup with seal and count-down, plus an
 * icon and two arrows that turn from gift to gift.
 */
import { Loader } from '#uic';
import { Arrow, OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const GrowUpGiftView = () => (
  <OfferPopup
    title={{ sc: '成长礼包', en: 'Growth Pack' }}
    about={{
      sc: '英雄长大了！趁热打铁，让它再进一步。',
      en: 'Your heroes are growing! Here is some plant food, for a short while.',
    }}
    sky="rose"
    discount
    timed
  >
    <Loader name="Icon" x={16} y={16} size={96} />
    <Arrow name="BtnLeft" x={6} y={170} />
    <Arrow name="BtnRight" right={6} y={170} next />
  </OfferPopup>
);
