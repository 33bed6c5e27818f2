/*
 * Shows the top-up milestones on a full screen, each with its reward and a button that fits its
 * state. A new message makes FlushShow hand the sorted rows to the list, and each cell works out
 * its state from LimitedRechargeData. A claim goes from the cell through LimitedRechargeCtrl to
 * the server; the cell itself changes only when it is filled again.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Item } from '../../../core/model/Item';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { wholeScreen } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ActivityData } from '../../activity/ActivityData';
import { goShopping } from '../../menu/goShopping';
import { Order_Data } from '../../orders/Order_Data';
import { OrderCtrl } from '../../orders/OrderCtrl';
import { LimitedRechargeCtrl } from './LimitedRechargeCtrl';
import { LimitedRechargeData, type Milestone } from './LimitedRechargeData';

/** A sum of money, and its reward. */
class LimitedRechargeTaskCell extends BaseItem {
  override readonly viewNode = nodes({
    Num: UiText,
    Title: UiText,
    ShowList: UiList,
    BtnPrize: UiButton,
    BtnRecharge: UiButton,
    MaskShow: UiObject,
  });
  /**
   * The row shown at present. The click handlers are set once, while SetData may give the cell
   * another row, so they read this field at the time of the tap.
   */
  private row: Milestone | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnRecharge.onClick(goShopping);
    this.viewNode.BtnPrize.onFreeClick(() => {
      const { row } = this;
      // No claim is sent while IsGeneBagMax holds for this reward; the row stays as it is and can
      // be tapped again.
      if (row && !Item.IsGeneBagMax(row.pack_gift)) LimitedRechargeCtrl.Inst().SendFetchReward(row.seq);
    });
  }

  override SetData(row: Milestone): void {
    this.row = row;
    const { Num, Title, ShowList, BtnPrize, BtnRecharge, MaskShow } = this.viewNode;
    const data = LimitedRechargeData.Inst();
    UH.SetText(Num, OrderCtrl.PrefixByGold(row.recharge));
    // The server counts in hundredths: a rechargeNum of 3000 makes Paid 30, so a milestone shown
    // as 50 reads 30/50.
    UH.SetText(Title, `${data.Paid}/${Order_Data.getShowMoney(row.recharge)}`);
    ShowList.SetData(Item.DefaultCreateListItem(row.pack_gift));
    MaskShow.visible = data.IsFetch(row);
    // Reads MaskShow, so that must be set first. At 30 of 50 only BtnRecharge shows; at 50 the sum
    // is reached and BtnPrize takes its place, until the claim leaves just the mask.
    BtnPrize.visible = data.IsReached(row) && !MaskShow.visible;
    BtnRecharge.visible = !data.IsReached(row);
  }
}

@BaseView.registView
export class LimitedRechargeView extends BaseView {
  override readonly viewRegcfg = wholeScreen('LimitedRecharge');
  override readonly viewNode = nodes({
    bg: EGLoader,
    UISpineShow,
    Describe: UiText,
    GpTime: UiObject,
    timer: TimeMeter,
    List: UiList,
    BtnClose: UiButton,
  });
  /**
   * Ties the layout's TaskCell to the class that fills it; the name must match the component's.
   */
  override readonly extendsCfg = [{ ResName: 'TaskCell', ExtendsClass: LimitedRechargeTaskCell }];

  override InitUI(): void {
    const { UISpineShow: figure, Describe, BtnClose } = this.viewNode;
    const data = LimitedRechargeData.Inst();
    BtnClose.onClick(() => this.closeView());
    figure.LoadSpine(ResPath.Spine('leichong/leichong'));
    UH.SetText(Describe, LH.GetLangCfgStrById(data.GetOtherCfg()?.describe ?? ''));
    // The subscription serves later messages, and the direct call below draws what is already
    // known.
    this.AddSmartDataCare(data.FlushData, () => this.FlushShow(), 'FlushInfo');
    this.FlushShow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/pass/growth');
  }

  private FlushShow(): void {
    const { List, GpTime, timer } = this.viewNode;
    const end = ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.LimitedRecharge);
    List.SetData(LimitedRechargeData.Inst().GetTimeLimitedList());
    // The end belongs to the activity as a whole, so one count-down serves all rows, and its frame
    // shows only if Until reports true.
    GpTime.visible = timer.Until(end, TimeFormatType.TYPE_TIME_7);
  }
}
