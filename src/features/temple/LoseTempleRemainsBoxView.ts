/*
 * Draws the offered relics, then sends the index of the chosen one. It draws at opening and again
 * at each FlushInfo change, so an offer that arrives late still appears. Confirming closes the
 * popup at once, without waiting for an answer.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { BonfireSelectItem } from './BonfireSelectItem';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';

/** Three relics, of which the player takes one. */
@BaseView.registView
export class LoseTempleRemainsBoxView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleRemainsBox');
  override readonly viewNode = nodes({ Board: CommonBoard3, list: UiList, BtnConfirm: UiButton });
  override readonly extendsCfg = [{ ResName: 'BonfireSelectItem', ExtendsClass: BonfireSelectItem }];

  override InitData(): void {
    const { Board, list, BtnConfirm } = this.viewNode;
    Board.SetData(new BoardData(this));
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushShow(), 'FlushInfo');
    BtnConfirm.onClick(() => {
      LoseTempleCtrl.Inst().SendLoseSelectRemains(list.selectedIndex);
      this.closeView();
    });
  }

  override InitUI(): void {
    this.FlushShow();
  }

  /** The offer comes with the answer to the move. */
  private FlushShow(): void {
    const { list, BtnConfirm } = this.viewNode;
    list.SetData(LoseTempleData.Inst().GetRemainsBox());
    // A negative index becomes 0, so the first card starts out chosen; a choice of 2 stays 2
    // through a redraw.
    list.selectedIndex = Math.max(0, list.selectedIndex);
    // An empty offer disables the button, so no index is sent without a relic behind it.
    BtnConfirm.enabled = list.numItems > 0;
  }
}
