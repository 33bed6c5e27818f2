/*
 * Lays out the weekly gift offers on the shared OfferPopup, adding a button at either side to leaf
 * through them.
 */
import { Component, Image } from '#uic';
import { OfferPopup } from '../orders/giftParts';

export { GiftCell } from '../orders/giftParts';

/**
 * The caller gives x or right, so one component serves both edges.
 */
const Turn = ({ name, sign, ...place }: { name: string; sign: 'back' | 'next'; x?: number; right?: number }) => (
  <Component name={name} kind="button" y={126} width={88} height={88} opaque {...place}>
    <Image sign={sign} size={76} />
  </Component>
);

export const HorcruxesGiftView = () => (
  <OfferPopup
    title={{ sc: '魂器特惠', en: 'Soul Offers' }}
    about={{ sc: '每个礼包每周限购一次', en: 'Each offer can be bought once a week' }}
    timed
  >
    <Turn name="BtnLeft" sign="back" x={8} />
    <Turn name="BtnRight" sign="next" right={8} />
  </OfferPopup>
);
