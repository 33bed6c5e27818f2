/*
 * Offers a gift for putting the game on the home screen, with one button that does two jobs in
 * turn. The first press sets isAdd and asks the host for the shortcut; from then on canClaim
 * holds, and a press sends the claim until RoleData reports the reward as fetched. InitUI draws
 * the caption and the ticks from that state, after the first press and on FlushZhuoMianReward.
 */
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Item, type ItemRecord } from '../../core/model/Item';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { BaseItem } from '../../ui/list/BaseItem';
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
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/** Which reward the role's request claims. */
const DESKTOP = 1;

class AddDesktopViewShowItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Got: UiObject, NumShow: UiText });

  override SetData(reward: ItemRecord): void {
    super.SetData(reward);
    this.viewNode.Cell.SetData(Item.Create(reward));
    // One flag serves the whole list, so the ticks appear on all rewards together.
    this.viewNode.Got.visible = RoleData.Inst().ZhuoMianRewardIsFetch;
    UH.SetText(this.viewNode.NumShow, reward.num);
  }
}

/** Asks the host for a shortcut to the game. No host says whether it made one, so the asking is rewarded. */
@BaseView.registView
export class AddDesktopView extends BaseView {
  override readonly viewRegcfg = popup('AddDesktop', undefined, { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList, BtnAdd: UiButton });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: AddDesktopViewShowItem }];
  /**
   * Kept in this view object alone; the lasting record is the fetched flag in RoleData.
   */
  private isAdd = false;

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnAdd.onClick(() => {
      // Returning here keeps a claim from asking for the shortcut again. Once the reward is
      // fetched canClaim is false, and a press only asks the host.
      if (this.canClaim) return RoleCtrl.Inst().SendRoleOtherOperReq(DESKTOP);
      this.isAdd = true;
      // The press changes nothing in RoleData, so no flush would redraw the caption.
      this.InitUI();
      // Where the host has no wx or no addShortcut, the optional calls do nothing, and the claim
      // is open all the same.
      ChannelAgent.wx?.addShortcut?.({});
    });
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.InitUI(), 'FlushZhuoMianReward');
  }

  override InitUI(): void {
    this.viewNode.BtnAdd.text = this.canClaim ? Language.AddDesktop.BtnGet : Language.AddDesktop.BtnAdd;
    this.viewNode.List.SetData(RoleData.Inst().CfgPlayerLevelOtherZhuo());
  }

  private get canClaim(): boolean {
    return this.isAdd && !RoleData.Inst().ZhuoMianRewardIsFetch;
  }
}
