/*
 * Fills in `OfferView` for the ad pass. When the info says the pass is owned, `offer()` returns
 * undefined and the base class closes the window.
 */
import { Mod } from '../../../core/mod/Mod';
import { BaseView } from '../../../ui/view/BaseView';
import { popup } from '../../../ui/view/popup';
import { OfferView } from '../OfferView';
import { AdFreeData } from './AdFreeData';

@BaseView.registView
export class AdFreeView extends OfferView {
  override readonly viewRegcfg = popup('AdFree');
  protected readonly data = AdFreeData.Inst();
  protected readonly modKey = Mod.AdFree.View;
  /**
   * Folder and file below "spine/"; an empty string here would make `show` skip the animation.
   */
  protected readonly figure = 'mianguanggao/mianguanggao';

  protected offer() {
    return this.data.GetOffer();
  }
}
