import { Views } from '../../../core/mod/Views';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { OrderCtrl } from '../../orders/OrderCtrl';
import { type BoxPreview, RoundActivityBoxView } from '../RoundActivityBoxView';
import { TrafficPermitData } from './TrafficPermitData';

/** The room that the offer of the gold pass takes. */
const OFFER = 200;

/** A box of the battle pass. One of the gold line offers the gold pass to a player who lacks it. */
@BaseView.registView
export class TrafficPermitBoxView extends RoundActivityBoxView {
  override InitData(preview: BoxPreview & { readonly type?: number }): void {
    super.InitData(preview);
    const data = TrafficPermitData.Inst();
    if (preview.type !== 1 || data.GetIsActive()) return;
    const { Board, GlodShow, BtnBuy } = this.viewNode;
    GlodShow.visible = true;
    Board.height += OFFER;
    UH.SetText(BtnBuy, OrderCtrl.PrefixByGold(data.GetSale(2).price, ' '));
    BtnBuy.onClick(() => {
      Views.Inst().OpenView('TrafficPermitGoldView');
      this.closeView();
    });
  }
}
