/*
 * Wires a small window whose single button of its own leads to the shop.
 */
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { goShopping } from '../../menu/goShopping';

/** The player can't pay for a level: the way to the shop. */
@BaseView.registView
export class TrafficPermitCurrencyView extends BaseView {
  override readonly viewRegcfg = popup('TrafficPermitCurrency');
  override readonly viewNode = nodes({ Board: CommonBoard3, BtnShop: UiButton });

  override InitData(): void {
    // No title is passed, unlike in the box preview, where it depends on the item: here the layout
    // carries it.
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnShop.onClick(goShopping);
  }
}
