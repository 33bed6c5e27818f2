/*
 * Lays out the newcomers' pack window: the common offer popup with a discount seal and a fixed
 * icon, but no count-down.
 */
import { Image } from '#uic';
import { OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const NewPackView = () => (
  <OfferPopup
    title={{ sc: '新手礼包', en: 'Newbie Pack' }}
    about={{ sc: '送给新园丁的见面礼，每份限购一次。', en: 'A head start for new gardeners. Each pack is sold once.' }}
    sky="rose"
    discount
  >
    <Image name="Icon" src="loader/icon/growpack/growpack5" x={16} y={16} size={96} />
  </OfferPopup>
);
