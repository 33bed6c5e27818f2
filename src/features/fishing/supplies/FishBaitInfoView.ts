/*
 * Shows one bait, given by its id, and lets the player put it in use. The config row supplies the
 * item and the bonus text, and the button closes the popup before it sends the request through
 * FishCtrl.
 */
import { Item } from '../../../core/model/Item';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { GOODS_NODES, showGoods } from '../cells';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { baitLine } from '../words';

/** What a bait lures, and the button that puts it on the hook. */
@BaseView.registView
export class FishBaitInfoView extends BaseView {
  override readonly viewRegcfg = popup('FishBaitInfo', 'FishBaitInfoView', { ShowAnim: false });
  override readonly viewNode = nodes({ Board: CommonBoard3, ...GOODS_NODES, AttrShow: UiText, BtnChange: UiButton });

  override InitData(baitId: number): void {
    const { Board, AttrShow, BtnChange } = this.viewNode;
    const bait = FishData.Inst().CfgBaitInfoByBaitId(baitId);
    Board.SetData(new BoardData(this));
    // An id without a config row leaves just the board, which can still be set up; the button gets
    // no handler.
    if (!bait) return;
    showGoods(this.viewNode, bait.item_id);
    UH.SetText(AttrShow, baitLine(bait));
    // Bait 0 is the default that never runs out, so it needs no stock. Another bait needs at least
    // one in the bag: a count of 0 disables the button.
    BtnChange.enabled = baitId === 0 || Item.GetNum(bait.item_id) > 0;
    BtnChange.onClick(() => {
      this.closeView();
      FishCtrl.Inst().SendRoleFishReqSetBait(baitId);
    });
  }
}
