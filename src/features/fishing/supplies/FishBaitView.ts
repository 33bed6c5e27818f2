/*
 * Lists the baits with their counts and marks the one in use; a tap opens the details, where the
 * change itself is made. FishData supplies the rows and the id of the current bait, while the
 * counts come from the item model. The list is therefore refilled on news from either the fishing
 * state or the bag.
 */
import type { FishRow } from '../../../../config/fish';
import { Views } from '../../../core/mod/Views';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { BaseItemGB } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { pictured } from '../cells';
import { FishData } from '../FishData';
import { baitCount } from '../words';

class FishBaitViewButton extends BaseItemGB {
  override readonly viewNode = nodes({ CellShow: ItemCell, NumShow: UiText, SelShow: UiObject });
  /**
   * Just the id is kept, since the detail popup looks the row up itself. 0 is also the id of the
   * default bait, so it can't serve as a sign for "none".
   */
  private bait = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => Views.Inst().OpenView('FishBaitInfoView', this.bait));
  }

  override SetData(bait: FishRow<'bait_info'>): void {
    super.SetData(bait);
    this.bait = bait.bait_id;
    this.viewNode.CellShow.SetData(pictured(bait.item_id));
    this.viewNode.SelShow.visible = bait.bait_id === FishData.Inst().InfoBaitId;
    UH.SetText(this.viewNode.NumShow, baitCount(bait));
    // The name goes to the button itself, whose layout has a text called title, so it needs no
    // entry in viewNode.
    UH.SetText(this, Item.GetName(bait.item_id));
  }
}

@BaseView.registView
export class FishBaitView extends BaseView {
  override readonly viewRegcfg = popup('FishBait');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList });
  /**
   * ResName has to equal the name of the exported component in the layout, as this is what ties
   * the class to the list's cells.
   */
  override readonly extendsCfg = [{ ResName: 'ButtonBait', ExtendsClass: FishBaitViewButton }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.InitUI(), 'FlushCommonInfo');
    // The bag is watched too, because the number on a button changes without any change of the
    // chosen bait.
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'FishChange');
  }

  override InitUI(): void {
    this.viewNode.ShowList.SetData(FishData.Inst().GetBaitShowList());
  }
}
