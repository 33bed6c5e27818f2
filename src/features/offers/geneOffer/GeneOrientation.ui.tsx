/*
 * Lays out the window for a hero's gene pack: the common offer popup with seal and count-down, a
 * helix, and a loader that the view fills with the hero's drawing.
 */
import { Image, Loader } from '#uic';
import { OfferPopup } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const GeneOrientationView = () => (
  <OfferPopup
    title={{ sc: '专属基因礼包', en: 'Gene Pack' }}
    about={{
      sc: '为这位英雄量身培育的基因，凑齐还有套装效果。',
      en: 'Genes bred for this very hero. Worn together, they do even more.',
    }}
    discount
    timed
  >
    <Image src="Offer/Helix" x={30} y={70} size={180} />
    <Loader name="Hero" y={16} size={270} />
  </OfferPopup>
);
