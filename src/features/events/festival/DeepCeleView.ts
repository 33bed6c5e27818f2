/*
 * Runs a festival screen that pairs the quests of a chosen day with a shop that is paid in points.
 * Opening it wires the buttons and currencies and asks the server for the task info; a change of
 * either watched flag then redraws everything through one method. The chosen day is kept between
 * redraws, so fresh data does not move the player to another day. Taps on quests and goods only
 * send requests, and the lists change when new data arrives. The midnight listener lives from the
 * first setup until the close callback.
 */
import { CommonEvent } from '../../../core/base/CommonEvent';
import { EventCtrl } from '../../../core/base/EventCtrl';
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { CommonId } from '../../../core/enums/Items';
import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { DAY_CLASS, showDays } from '../../../ui/quest/DayTab';
import { type Exchange, EXCHANGE_CLASS } from '../../../ui/quest/Exchange';
import { QUEST_CLASS, showQuests } from '../../../ui/quest/QuestItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ActivityData } from '../../activity/ActivityData';
import { periodFigure } from '../../activity/periods';
import { eventScreen, showTimeLeft, TIME_NODES } from '../screen';
import { DeepCeleCtrl } from './DeepCeleCtrl';
import { DeepCeleData } from './DeepCeleData';

/** The screen never opens on a later day than this. */
const LATEST_FIRST_DAY = 5;

@BaseView.registView
export class DeepCeleView extends BaseView {
  /**
   * The mask stands after the spread, so it wins over one that the shared settings may bring.
   */
  override readonly viewRegcfg = { ...eventScreen('DeepCele'), ViewMask: ViewMask.BgBlock };
  override readonly viewNode = nodes({
    bg: EGLoader,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
    Figure: UISpineShow,
    Title: UiText,
    ...TIME_NODES,
    DayList: UiList,
    TaskList: UiList,
    ExchangeTimer: TimeMeter,
    ExchangeList: UiList,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [QUEST_CLASS, DAY_CLASS, EXCHANGE_CLASS];
  private readonly data = DeepCeleData.Inst();
  /**
   * Begins at the cap and is lowered to the days that are open: with 3 days open the screen starts
   * on day 3, with 7 open on day 5.
   */
  private day = LATEST_FIRST_DAY;

  override InitData(): void {
    const { BtnClose, Currency1, Currency2, Currency3 } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    Currency1.SetCurrency(CommonId.Gold);
    Currency2.SetCurrency(CommonId.CelePoint, true);
    Currency3.SetCurrency(CommonId.Diamond);
    // Both flags lead to the same full redraw, as tasks and purchases share this screen.
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushTaskInfo', 'FlushTaskBuyInfo');
    DeepCeleCtrl.Inst().SendTaskInfo();
    // The method and `this` are passed separately, not wrapped in an arrow function, so that the
    // close callback can name the same pair again.
    EventCtrl.Inst().on(CommonEvent.TIME_ZERO, this.onNewDay, this);
  }

  /** All of it each time: the next period may have begun. */
  override InitUI(): void {
    const { viewNode, data } = this;
    // Without a current period both names are undefined, and the title and the figure fall back to
    // their defaults below.
    const { name, inside_res_id: figure } = data.GeTimeStampAct() ?? {};
    UH.SetText(viewNode.Title, name ? LH.GetLangCfgStrById(name) : data.CfgCeremonyActOtherItemName);
    viewNode.Figure.LoadSpine(ResPath.Spine(figure ? periodFigure(figure) : 'shenyuanhuiyi/shenyuanhuiyi'));
    const end = ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.DeepCele);
    showTimeLeft(viewNode, end, Language.DeepCele.TimeShow);
    viewNode.ExchangeTimer.Until(end, TimeFormatType.TYPE_TIME_4);
    // Passes the remembered day, not the cap, so a redraw after a claimed reward stays where the
    // player was.
    this.showDay(this.day);
    this.showExchange();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/event/festival');
  }

  override CloseCallBack(): void {
    // The three arguments must match those of the subscription, or the listener would outlive the
    // view.
    EventCtrl.Inst().off(CommonEvent.TIME_ZERO, this.onNewDay, this);
  }

  /** At midnight itself, a festival that begins has no day yet. */
  private onNewDay(): void {
    // Waits a second before asking, and the answer redraws the screen through the watched flags.
    // The timer belongs to the view's own collector.
    this.handleCollector.KeyAdd(
      'newDay',
      RunTimerHandle.Create(() => DeepCeleCtrl.Inst().SendTaskInfo(), 1),
    );
  }

  /**
   * Draws the day tabs and the quests of one day, and remembers that day for the next redraw.
   */
  private showDay(wish: number): void {
    const { data } = this;
    const day = Math.min(wish, data.OpenDays);
    // The two values differ only before the first day: with `OpenDays` at 0 the lists are drawn
    // for day 0, but 1 is remembered, so the next redraw with one open day shows day 1. A wish of
    // 5 with 3 open days gives 3 for both.
    this.day = Math.max(1, day);
    showDays(this.viewNode.DayList, {
      count: data.CfgCeremonyActOtherTime,
      open: data.OpenDays,
      chosen: day,
      red: (one) => data.GetDayTaskRed(one),
      // Comes back through this method, so the tabs and the quests change together.
      choose: (one) => this.showDay(one),
    });
    showQuests(this.viewNode.TaskList, data.GetMissionShowList(day), (seq) => DeepCeleCtrl.Inst().SendFetch(seq));
  }

  private showExchange(): void {
    // One item pays for every row, so its id is read once, and both the price and the check on a
    // tap use it.
    const points = this.data.CfgCeremonyActOtherItemExchange;
    const entries = this.data.GetExchangeShowList().map((row): Exchange => ({
      goods: { item_id: row.item_id, num: row.item_num },
      price: { item_id: points, num: row.exchange_num },
      left: row.quota_num - this.data.GetExchangeNum(row.seq),
      leftText: Language.DeepCele.ExchangeTimesShow,
      // The points are counted at the tap, not when the row is built, because they may have
      // changed in between. Too few points give a message and no request.
      buy() {
        if (Item.GetNum(points) < row.exchange_num) Views.Inst().Center(Language.DeepCele.ExchangeTip2);
        else DeepCeleCtrl.Inst().SendBuy(row.seq);
      },
    }));
    this.viewNode.ExchangeList.SetData(entries);
  }
}
