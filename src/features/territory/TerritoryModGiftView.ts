/*
 * Presents the parts gift in the common offer window. offer() turns the gift's table row into the
 * form that OfferView works with, and show() adds the title and the countdown to what the base
 * class draws. Both ask TerritoryGiftData anew, so the view keeps no copy of the gift that could
 * go stale.
 */
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { LH } from '../../core/text/LH';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { OFFER_NODES, OfferView } from '../offers/OfferView';
import type { Offer } from '../orders/Offer';
import { TerritoryGiftData } from './TerritoryGiftData';

/** The product's name among the words of the table. */
const PRODUCT = 26;

/** A box of cart parts, for as long as it is on sale. */
@BaseView.registView
export class TerritoryModGiftView extends OfferView {
  override readonly viewRegcfg = popup('TerritoryModGift');
  override readonly viewNode = nodes({ ...OFFER_NODES, timer: TimeMeter });
  protected readonly data = TerritoryGiftData.Inst();
  protected readonly modKey = Mod.TerritoryModGift.View;
  protected readonly figure = 'huayuan/lingjianlibao';

  /**
   * Undefined stands for nothing to sell, either because the gift has no row or because its time
   * is not now. The row is tested as well as IsOnSale so that its fields can be read below.
   */
  protected offer(): Offer | undefined {
    const row = this.data.GetGiftCfg();
    if (!row || !this.data.IsOnSale) return undefined;
    return {
      type: ACTIVITY_TYPE.TerritoryModGift,
      seq: row.seq,
      price: row.price,
      name: PRODUCT,
      rewards: row.item,
      discount: row.discount,
    };
  }

  protected override show(offer: Offer): void {
    super.show(offer);
    const { Board, timer } = this.viewNode;
    Board.SetTitle(LH.GetLangCfgStrById(this.data.GetGiftCfg()?.gift_name ?? ''));
    // Set before the clock is started, so that it does not run without its callback. StampTime
    // takes the moment of the end, not the seconds left.
    timer.SetCallBack(() => this.FlushShow());
    timer.StampTime(this.data.GiftInfoEndTime, TimeFormatType.TYPE_TIME_0);
  }
}
