/*
 * Binds the common offer window to the gene packs: GeneGiftData picks the pack on offer, and
 * OfferView works with the layout, module key and figure given here.
 */
import { Mod } from '../../../core/mod/Mod';
import { Item } from '../../../core/model/Item';
import { BaseView } from '../../../ui/view/BaseView';
import { popup } from '../../../ui/view/popup';
import { OfferView } from '../OfferView';
import { GeneGiftData } from './GeneGiftData';

@BaseView.registView
export class GeneGiftView extends OfferView {
  override readonly viewRegcfg = popup('GeneGift');
  protected readonly data = GeneGiftData.Inst();
  protected readonly modKey = Mod.GeneGift.View;
  protected readonly figure = 'jiyinxinshoulibao/jiyinxinshoulibao';
  /**
   * A function, so the bag is looked at when it is called and not when the window is built.
   */
  protected override readonly payOptions = { after: () => !Item.IsGeneBagMax() };

  protected offer() {
    return this.data.GetOffer();
  }
}
