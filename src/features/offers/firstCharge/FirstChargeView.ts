/*
 * Shows the first top-up present and leads the player through its two stages. `InitUI` fills the
 * parts that come from the config once, while the buttons follow the server's info through
 * `FlushButtons`. Before a payment the shop button leads to the shop's tab; after it the other
 * button sends the claim through `FirstChargeCtrl`.
 */
import { LH } from '../../../core/text/LH';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { goShopping } from '../../menu/goShopping';
import { GiftCell } from '../../orders/GiftCell';
import { FirstChargeCtrl } from './FirstChargeCtrl';
import { FirstChargeData } from './FirstChargeData';

/** Sends the player to the shop for a first payment, and hands out the present after it. */
@BaseView.registView
export class FirstChargeView extends BaseView {
  override readonly viewRegcfg = popup('FirstCharge');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    Desc: UiText,
    List: UiList,
    BtnShop: UiButton,
    BtnGet: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: GiftCell }];

  override InitUI(): void {
    const { Board, Figure, Desc, List, BtnShop, BtnGet } = this.viewNode;
    const data = FirstChargeData.Inst();
    // The defaults cover a missing config row: the list is then empty, and the window still opens.
    const { desc = '', reward_item = [] } = data.GetFirstChargeCfg() ?? {};
    Board.SetData(new BoardData(this));
    Figure.LoadSpine(ResPath.Spine('shouchong/shouchong'));
    UH.SetText(Desc, LH.GetLangCfgStrById(desc));
    List.SetData(reward_item);
    // No `closeView` is needed in this handler, as `goShopping` leaves the open windows itself.
    BtnShop.onClick(goShopping);
    BtnGet.onClick(() => {
      FirstChargeCtrl.Inst().SendFirstChargeReq();
      // Closes without waiting for the server's answer.
      this.closeView();
    });
    // A payment can be reported while the window is open; the buttons then swap without reopening
    // it.
    this.AddSmartDataCare(data.FlushData, () => this.FlushButtons(), 'FlushInfo');
    this.FlushButtons();
  }

  private FlushButtons(): void {
    const { BtnShop, BtnGet } = this.viewNode;
    BtnGet.visible = FirstChargeData.Inst().GetInfoActive();
    // Derived from the other button, so exactly one is visible: with `isActive` false or no info
    // yet, that is `BtnShop`.
    BtnShop.visible = !BtnGet.visible;
  }
}
