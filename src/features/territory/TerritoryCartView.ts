/*
 * Shows how strong the player's carts are, sells new ones and lists the jobs they are on. The view
 * draws from TerritoryData and redraws when FlushInfo or FlushBotInfo changes there; purchases,
 * recalls and status requests go out through TerritoryCtrl. Each row keeps the job it was last
 * given, which its recall button reads when it is pressed.
 */
import { PB_SCTerritoryBotNode } from '#proto';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { fitToList } from '../../ui/popup/fitToList';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { playerName } from '../../ui/widget/cell/avatars';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { cartsText } from './shown';
import { TerritoryCtrl } from './TerritoryCtrl';
import { isMe, TerritoryData } from './TerritoryData';
import { RESOURCE_BUTTON, TUG_NODES, TugItem } from './TugItem';

const NEXT_GUIDE = 9;

/** What some of the player's carts are doing. */
class TerritoryCartViewShowItem extends TugItem {
  override readonly viewNode = nodes({ ...TUG_NODES, NameShow: UiText, TimeShow: TimeMeter, BtnBack: UiButton });
  /**
   * Read by the click handler, which is bound once in InitData, so a row that is given another job
   * recalls the right carts.
   */
  private job: PB_SCTerritoryBotNode | undefined;

  override InitData(): void {
    const ctrl = TerritoryCtrl.Inst();
    // When a countdown runs out the job has changed, so the server is asked for the new state.
    this.viewNode.TimeShow.SetCallBack(() => ctrl.SendTerritoryReqBotStatus());
    this.viewNode.BtnBack.onClick(() => {
      // The request needs the role id of the defender, so without a job or a defender the press
      // does nothing.
      if (!this.job?.defenderInfo) return;
      ctrl.SendTerritoryReqFetchItem(this.job.defenderInfo.roleId, this.job.itemIndex, 0);
      // Sent after the recall, so that the status is not asked for before the recall has gone out.
      ctrl.SendTerritoryReqBotStatus();
    });
  }

  override SetData(job: PB_SCTerritoryBotNode): void {
    super.SetData(job);
    this.job = job;
    const { NameShow, TimeShow } = this.viewNode;
    const { Cart } = Language.Territory;
    // The two wins flags are opposites, so one side is shown as pulling ahead even when both have
    // the same number of carts.
    this.ShowTug(
      job.itemSeq,
      { carts: job.defenderNum, role: job.defenderInfo, wins: !job.isAttack },
      { carts: job.attackerNum, role: job.attackerInfo, wins: job.isAttack },
    );
    UH.SetText(
      NameShow,
      isMe(job.defenderInfo) ? Cart.NameShowMe : Format(Cart.NameShow, playerName(job.defenderInfo)),
    );
    // A time that has passed, or is just reached, leaves the label blank instead of starting a
    // countdown.
    if (job.endTime > TimeCtrl.Inst().ServerTime) TimeShow.StampTime(job.endTime, TimeFormatType.TYPE_TIME_0);
    else TimeShow.SetTime('');
  }
}

/** The player's carts: how strong they are, the price of one more, and where they are. */
@BaseView.registView
export class TerritoryCartView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryCart');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    PowerShow: UiText,
    CartNum: UiText,
    ProgressShow: UiProgressBar,
    BtnBuy: UiButton,
    CostIcon: EGLoader,
    CostNum: UiText,
    CurrencyShow,
    GpEmpty: UiObject,
    ShowList: UiList,
  });
  override readonly extendsCfg = [{ ResName: 'ItemShow', ExtendsClass: TerritoryCartViewShowItem }, RESOURCE_BUTTON];

  override InitData(): void {
    const { Board, BtnBuy, CurrencyShow, CostIcon } = this.viewNode;
    const data = TerritoryData.Inst();
    const currency = data.CfgOtherBugMonsterItem;
    // The territory's own entry for the item goes first, and the general item icon steps in if
    // there is none. Purse and price use the same result, so they match.
    const icon = data.GetItemInfoByItemId(currency)?.icon ?? Item.GetIconId(currency);
    Board.SetData(new BoardData(this));
    CurrencyShow.SetCurrency(currency, true, icon);
    UH.SetIcon(CostIcon, icon, ICON_TYPE.ITEM);
    BtnBuy.onClick(() => TerritoryCtrl.Inst().SendTerritoryReqBuy());
    GuideCtrl.Inst().AddGuideUi('TerritoryCartViewBtnBuy', BtnBuy);
    this.AddSmartDataCare(data.FlushData, () => this.FlushInfo(), 'FlushInfo');
    this.AddSmartDataCare(data.FlushData, () => this.FlushJobs(), 'FlushBotInfo');
    // Asked on opening, after the handlers above are in place, so that the answer finds them.
    TerritoryCtrl.Inst().SendTerritoryReqBotStatus();
  }

  /**
   * Draws strength and price from what is already known. The job list is left to the FlushBotInfo
   * handler.
   */
  override InitUI(): void {
    this.FlushInfo();
  }

  /**
   * The guide goes on when the popup closes, back on the territory.
   */
  override CloseCallBack(): void {
    GuideCtrl.Inst().StartOnce(NEXT_GUIDE, 'TerritoryView');
  }

  private FlushInfo(): void {
    const { PowerShow, CartNum, ProgressShow, CostNum } = this.viewNode;
    const data = TerritoryData.Inst();
    const most = data.CfgOtherMaxNum;
    UH.SetText(PowerShow, Format(Language.Territory.Cart.PowerShow, data.InfoRewardCount, most));
    UH.SetText(CartNum, cartsText());
    ProgressShow.max = most;
    ProgressShow.value = data.InfoRewardCount;
    // Without a row for the next purchase the price reads x0.
    UH.SetText(CostNum, `x${data.GetBuyMonsterInfo()?.bug_price ?? 0}`);
    for (const { seq, num, efficiency } of data.GetMonsterEffList()) {
      const marker = this.view.getChild(`CartState${seq}`);
      if (!marker) continue;
      // Centers the marker on its threshold. With the bar at 45, 538 wide, and a marker of 84, a
      // threshold at half of the maximum gives 45 + 269 - 42 = 272.
      marker.x = ProgressShow.x + (ProgressShow.width * num) / most - marker.width / 2;
      marker.text = `${efficiency}%`;
      // Reaching the threshold exactly is enough: at 20 loads a marker for 20 is lit, at 19 it is
      // gray.
      marker.grayed = num > data.InfoRewardCount;
    }
  }

  /**
   * Notice and list are set from the same array, so the notice shows exactly when the list has no
   * rows.
   */
  private FlushJobs(): void {
    const jobs = TerritoryData.Inst().BotInfoBotList;
    this.viewNode.GpEmpty.visible = jobs.length === 0;
    this.viewNode.ShowList.SetData(jobs);
    fitToList(this.view, this.viewNode.ShowList, 420);
  }
}
