/*
 * Lets the player pick one reward from a chest's gift list and opens the chests with that pick.
 * InitData does the whole setup, and the choice itself is kept nowhere but in the list's
 * selection, which the confirm button reads when tapped.
 */
import { ItemId } from '../../../config/ids';
import { Views } from '../../core/mod/Views';
import { BagCtrl } from '../../core/model/BagCtrl';
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';

class BtnRewardItem extends BaseItemGB {
  override readonly viewNode = nodes({ Cell: ItemCell });

  override SetData(content: CfgItem): void {
    this.viewNode.Cell.SetData(Item.Create(content, { is_num: true, is_click: false }));
    this.text = Item.GetName(content.item_id);
  }
}

/** The player chooses what comes out of a chest. All chests of that kind are opened with the one choice. */
@BaseView.registView
export class HorcruxesOptionalView extends BaseView {
  override readonly viewRegcfg = popup('HorcruxesOptional', 'HorcruxesOptionalView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    List: UiList,
    Count: UiText,
    BtnConfirm: UiButton,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'BtnRewardItem', ExtendsClass: BtnRewardItem }];

  /**
   * Without an itemId the view deals with the weapon chest.
   */
  override InitData({ itemId = ItemId.WeaponChest }: { itemId?: number } = {}): void {
    const { Board, List, Count, BtnConfirm, BtnClose } = this.viewNode;
    // A function, so that confirming counts the chests afresh instead of trusting the number on
    // show. With none in the bag it gives 1.
    const count = (): number => Item.GetNum(itemId) || 1;
    Board.SetData(new BoardData(this, Item.GetName(itemId)));
    Board.SetBtnCloseVisible(false);
    List.SetData(Item.GetGiftlist(itemId));
    UH.SetText(Count, `x${count()}`);
    BtnClose.onClick(() => this.closeView());
    BtnConfirm.onClick(() => {
      const ItemIndex = List.selectedIndex;
      // A negative index means nothing is picked: the player gets a message and the view stays
      // open.
      if (ItemIndex < 0) return Views.Inst().Center(Language.HorcruxesActivity.ItemSelect);
      // The choice is sent as a single bit: row 0 gives 1, row 1 gives 2, row 2 gives 4. The rows
      // therefore have to keep the order of GetGiftlist.
      BagCtrl.Inst().SendUseItem(itemId, count(), 2 ** ItemIndex);
      this.closeView();
    });
  }
}
