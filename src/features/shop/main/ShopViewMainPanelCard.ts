/*
 * Shows the gold pass with its old and present price and its hero. The whole card is the button,
 * and SetData reads the pass afresh each time, so it holds no state of its own.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { BaseItemGB } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { Order_Data } from '../../orders/Order_Data';
import { RechargeData } from '../../orders/RechargeData';
import { TrafficPermitData } from '../../passes/battlePass/TrafficPermitData';

/** Offers the gold pass. */
export class ShopViewMainPanelCard extends BaseItemGB {
  override readonly viewNode = nodes({ PricePre: UiText, PriceNow: UiObject, Hero: EGLoader });

  override onConstruct(): void {
    super.onConstruct();
    // The state of the pass is checked at the tap, not at the last draw, so a card still on screen
    // after the pass became active leads to the pass itself.
    this.onClick(() => {
      if (TrafficPermitData.Inst().GetIsActive()) Views.Inst().OpenView('TrafficPermitView');
      else Views.Inst().OpenView('TrafficPermitGoldView');
    });
  }

  override SetData(): void {
    const pass = TrafficPermitData.Inst();
    // Without a purchase row both prices fall back to 0, and the card still draws.
    const { high_price = 0, pay_price1 = 0 } = pass.GetPassBuy() ?? {};
    // These are text patterns with the same names as the nodes, which is why the nodes are written
    // out in full below.
    const { PricePre, PriceNow } = Language.Shop.ShopMainCard;
    const sign = RechargeData.Inst().GetLocalSign();
    UH.SetText(this.viewNode.PricePre, Format(PricePre, sign, Order_Data.getShowMoney(high_price)));
    UH.SetText(this.viewNode.PriceNow, Format(PriceNow, sign, Order_Data.getShowMoney(pay_price1)));
    UH.SetIcon(this.viewNode.Hero, pass.GetHeroSmallIcon(), ICON_TYPE.HEROSBIG);
  }
}
