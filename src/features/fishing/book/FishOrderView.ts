/*
 * Lists the day's orders, lets the player claim finished ones and replace unfinished ones, and
 * counts down to the next day. Rows receive their orders from FishData through InitUI, which runs
 * again when the fishing or task information changes. A tap just sends a request through FishCtrl;
 * the row changes when new data arrives. When the countdown runs out, the view asks for fresh
 * information and starts counting again.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { BagData } from '../../../core/model/BagData';
import { counted } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { CountDown } from '../../../core/util/CountDown';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject, UNSEEN } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { FishConfig } from '../FishConfig';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { type FishOrder, isOrderDone } from '../FishHoldings';
import { orderProgress } from '../FishViewOrderButton';

/**
 * The literal tuple keeps each number typed as 1 to 5, so that the key built from it in SetData is
 * known to be a node name.
 */
const STARS = ([1, 2, 3, 4, 5] as const).slice(0, FishConfig.ORDER_STAR_MAX);

class FishOrderViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    NameShow: UiText,
    StarShow1: UiObject,
    StarShow2: UiObject,
    StarShow3: UiObject,
    StarShow4: UiObject,
    StarShow5: UiObject,

    IconSp: EGLoader,
    NumShow: UiText,
    ProgressShow: UiText,
    CellShow: ItemCell,
    BtnFlush: UiButton,
    BtnGet: UiButton,
    Geted: UiObject,
  });
  /**
   * Kept for the tap handlers, which are registered once and must act on the order shown at that
   * moment. It also lets SetData notice that the order has been replaced.
   */
  private order: FishOrder | undefined;

  override onConstruct(): void {
    super.onConstruct();
    const ctrl = FishCtrl.Inst();
    this.viewNode.BtnGet.onFreeClick(() => this.order && ctrl.SendRoleFishReqTaskReward(this.order.index));
    this.viewNode.BtnFlush.onClick(() => {
      // One ticket is needed; without it no request is sent.
      if (!this.order || !BagData.Inst().IsItemEnough(FishData.Inst().CfgOtherRefreshTime, 1)) return;
      ctrl.SendRoleFishReqFlushTask(this.order.index, this.order.info.taskId);
    });
  }

  override SetData(order: FishOrder): void {
    super.SetData(order);
    const { viewNode } = this;
    const { info, co } = order;
    // The row now holds another order, so a further tap meant for the old one would spend a ticket
    // on the new. The comparison needs the previous order and must stay above the assignment. On
    // the first fill there is none, and taps are not held back.
    if (this.order && this.order.info.taskId !== info.taskId) viewNode.BtnFlush.ignoreTaps(UNSEEN.charged);
    this.order = order;
    UH.SetText(viewNode.NameShow, LH.GetLangCfgStrById(co.dec));
    UH.SetText(viewNode.NumShow, Format(Language.Fish.Order.NumShow, co.parm1));
    UH.SetText(viewNode.ProgressShow, orderProgress(order));
    UH.SetIcon(viewNode.IconSp, co.icon, ICON_TYPE.ITEM);
    viewNode.CellShow.SetData(counted(co.reward[0]));
    // With order_star 3, stars 1 to 3 are shown and the higher ones hidden. Setting both ways
    // matters when the row receives another order.
    for (const star of STARS) viewNode[`StarShow${star}`].visible = star <= co.order_star;
    // An unfinished order shows the refresh button and a disabled claim button, a finished one
    // just the enabled claim button, a claimed one just this mark.
    viewNode.Geted.visible = info.isFetch > 0;
    viewNode.BtnGet.visible = info.isFetch === 0;
    viewNode.BtnGet.enabled = isOrderDone(order);
    // A finished order is not thrown away by a finger that misses.
    viewNode.BtnFlush.visible = info.isFetch === 0 && !isOrderDone(order);
  }
}

/** Today's orders: a finished one is claimed, an unwanted one replaced for a ticket. */
@BaseView.registView
export class FishOrderView extends BaseView {
  override readonly viewRegcfg = popup('FishOrder');
  override readonly viewNode = nodes({ Board: CommonBoard3, CurrencyShow, ShowList: UiList, TimeShow: UiText });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: FishOrderViewShowItem }];
  private readonly data = FishData.Inst();
  /**
   * Owned by this view and disposed of in CloseCallBack, so that it does not go on writing to a
   * closed view.
   */
  private readonly midnight = new CountDown((text) => UH.SetText(this.viewNode.TimeShow, text));

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // The balance is of the same item that the refresh button checks.
    this.viewNode.CurrencyShow.SetCurrency(this.data.CfgOtherRefreshTime, true);
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushInfo', 'FlushTaskInfo');
    // Set before the first countDown call, so the callback is in place when the clock starts.
    this.midnight.SetCallBack(() => {
      FishCtrl.Inst().SendRoleFishReqInfo();
      this.countDown();
    });
    this.countDown();
  }

  override InitUI(): void {
    this.viewNode.ShowList.SetData(this.data.GetOrderShowList());
  }

  override CloseCallBack(): void {
    this.midnight.Dispose();
  }

  /**
   * Starts the clock towards the next day. If that moment is not later than the server time there
   * is nothing to count, and the line is given an empty text.
   */
  private countDown(): void {
    const { tomorrowStarTime, ServerTime } = TimeCtrl.Inst();
    if (tomorrowStarTime <= ServerTime) this.midnight.SetTime('');
    else this.midnight.StampTime(tomorrowStarTime, TimeFormatType.TYPE_TIME_0, Language.Fish.Order.TimeShow);
  }
}
