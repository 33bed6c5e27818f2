/*
 * Shows the price of a level on a button and waits for the tap. The opener hands in the price and
 * a callback; the tap runs the callback if the player holds the price, and otherwise leads to the
 * currency window.
 */
import type { ItemNum } from '../../../../config/row';
import { Views } from '../../../core/mod/Views';
import { isHeld } from '../../../core/model/BagData';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';

/** Asks before a level of the battle pass is bought. */
@BaseView.registView
export class TrafficPermitUnlockView extends BaseView {
  override readonly viewRegcfg = popup('TrafficPermitUnlock');
  override readonly viewNode = nodes({ Board: CommonBoard3, BtnBuy: UiButton });

  override InitData({ item, callback }: { item: ItemNum; callback: () => void }): void {
    const { Board, BtnBuy } = this.viewNode;
    Board.SetData(new BoardData(this));
    UH.SetText(BtnBuy, item.num);
    UH.SpriteName(BtnBuy, 'CommonCurrency', `Small${item.item_id}`);
    BtnBuy.onClick(() => {
      // The check is made at the tap, so items gained or spent while the window was open count.
      if (!isHeld(item)) Views.Inst().OpenView('TrafficPermitCurrencyView');
      else callback();
      // Runs after either branch, so another level needs a new opening with a fresh price.
      this.closeView();
    });
  }
}
