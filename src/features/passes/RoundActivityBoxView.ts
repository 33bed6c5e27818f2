/*
 * Shows what a box may hold and lets one button either claim it or just close the window. The
 * opener passes a `BoxPreview`; `InitData` fills title, picture, hint and list from the item's row
 * and then wires the button. The offer nodes `GlodShow` and `BtnBuy` are left alone here and
 * belong to `TrafficPermitBoxView`, which extends this class.
 */
import { BagData } from '../../core/model/BagData';
import { Item } from '../../core/model/Item';
import type { ItemRow } from '../../core/model/ItemData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { fitToList } from '../../ui/popup/fitToList';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { RewardGetBoxView } from '../reveal/RewardGetBoxView';

export interface BoxPreview {
  readonly item: ItemRow;
  /** The box can be claimed now. */
  readonly isReceive: boolean;
  /** Asks the server for it. */
  readonly callback?: () => void;
}

/** The boxes of passes follow those of the shop among the types of the reveal, by their colour. */
const FIRST_PASS_BOX = 2;

/** What a box of a pass may hold, and the button that claims it. */
@BaseView.registView
export class RoundActivityBoxView extends BaseView {
  override readonly viewRegcfg = popup('TrafficPermitBox');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Icon: EGLoader,
    Hint: UiText,
    List: UiList,
    BtnClose: UiButton,
    GlodShow: UiObject,
    BtnBuy: UiButton,
  });

  override InitData({ item, isReceive, callback }: BoxPreview): void {
    const { Board, Icon, Hint, List, BtnClose } = this.viewNode;
    // `gift` has to stand before `rand_num`, whose default reads it. Without a `rand_num` the two
    // counts are equal and the hint says that everything is included; with 5 gifts and a
    // `rand_num` of 2, 2 < 5 picks the text that takes the number.
    const { id, color = 0, gift = [], rand_num = gift.length } = item;
    Board.SetData(new BoardData(this, Item.GetName(id)));
    UH.SpriteName(Icon, 'TrafficPermitBox', `XiangZi${color}`);
    UH.SetText(
      Hint,
      rand_num < gift.length ? Format(Language.TrafficPermit.someOf, rand_num) : Language.TrafficPermit.allOf,
    );
    List.SetData(Item.DefaultCreateListItem(gift));
    fitToList(this.view, List);
    UH.SetText(BtnClose, isReceive ? Language.ActCommon.LingQu1 : Language.ActCommon.Confirm);
    BtnClose.onClick(() => {
      // The field is static and outlives this view, so it is set before the callback asks for the
      // box. Colour 3, for example, becomes type 3 + 2 = 5.
      RewardGetBoxView.boxType = color + FIRST_PASS_BOX;
      if (isReceive) {
        // Raised before the request because `PassView.OnReward` lowers the same flag for plain
        // rewards, and it would otherwise keep that value.
        BagData.Inst().ShowRewardBox = true;
        callback?.();
      }
      this.closeView();
    });
  }
}
