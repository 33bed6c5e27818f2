/*
 * Runs the popup for inviting friends and the rows in its list. InitData sets up a watch on
 * InviteFriendData and then asks the server for the current state; when the data is flushed,
 * InitUI fills the list and the countdown anew. The buttons work the other way, through
 * InviteFriendCtrl to the server or the host. A row takes its look from the shared data in
 * SetData, so a claim shows when the list is filled again.
 */
import { counted } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ViewMask } from '../../ui/view/ViewLayer';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { InviteFriendCtrl } from './InviteFriendCtrl';
import { InviteFriendData, type InviteRow } from './InviteFriendData';

class InviteTaskCell extends BaseItem {
  override readonly viewNode = nodes({
    Cell: ItemCell,
    Title: UiText,
    Progress: UiProgressBar,
    BtnPrize: UiButton,
    BtnInvite: UiButton,
    Got: UiObject,
  });
  /**
   * The type of the row that the cell shows now; -1 until the first SetData.
   */
  private type = -1;

  override onConstruct(): void {
    super.onConstruct();
    // Bound once, when the cell is built. The list is virtual, so a cell may show another row
    // later; the handler therefore reads this.type at the press and not a value fixed at binding.
    this.viewNode.BtnPrize.onClick(() => InviteFriendCtrl.Inst().SendInviteGetReward(this.type));
    this.viewNode.BtnInvite.onClick(() => InviteFriendCtrl.Inst().InviteFriend());
  }

  override SetData(row: InviteRow): void {
    super.SetData(row);
    this.type = row.type;
    const data = InviteFriendData.Inst();
    const { Cell, Title, Progress, BtnPrize, BtnInvite, Got } = this.viewNode;
    const needed = row.invitation_friend_num;
    Cell.SetData(counted(row.reward_item));
    UH.SetText(Title, Format(Language.InviteFriends.InviteDesc, needed));
    Progress.max = needed;
    // Capped at the goal: with 8 friends and 5 needed the bar stands at 5 of 5.
    Progress.value = Math.min(needed, data.GetInviteJindu());
    // For a row that needs 5, 3 friends leave the invite button, 5 friends bring the claim button,
    // and the reward flag then hides that button and shows the mark. The three share one spot, so
    // these conditions have to keep excluding one another.
    BtnPrize.visible = data.CanClaim(row);
    BtnInvite.visible = data.GetInviteJindu() < needed;
    Got.visible = data.GetInviteIsGet(row.type);
  }
}

@BaseView.registView
export class InviteFriendView extends BaseView {
  override readonly viewRegcfg = popup('InviteFriend', undefined, { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    SpineShow: UISpineShow,
    timer: TimeMeter,
    List: UiList,
    BtnInvite: UiButton,
  });
  /**
   * The ResName is the component that the popup's List names as its item, which ties each row to
   * the class above.
   */
  override readonly extendsCfg = [{ ResName: 'InviteTaskCell', ExtendsClass: InviteTaskCell }];

  override InitData(): void {
    const { Board, SpineShow, BtnInvite } = this.viewNode;
    Board.SetData(new BoardData(this));
    SpineShow.LoadSpine(ResPath.Spine('yaoqinghaoyou/yaoqinghaoyou'));
    BtnInvite.onClick(() => InviteFriendCtrl.Inst().InviteFriend());
    // The watch is set before the request below, so that the answer finds it in place.
    this.AddSmartDataCare(InviteFriendData.Inst().FlushData, () => this.InitUI());
    InviteFriendCtrl.Inst().SendInviteAllInfo();
  }

  /**
   * Runs again at every flush, so it has to bear repeating: it sets the whole list and the same
   * end time, and adds no handlers.
   */
  override InitUI(): void {
    const data = InviteFriendData.Inst();
    this.viewNode.List.SetData(data.GetInviteList());
    this.viewNode.timer.Until(data.getEndTime(), TimeFormatType.TYPE_TIME_4);
  }
}
