/*
 * Runs the main screen of the seven-day event. InitData wires the buttons and listeners, and
 * InitUI draws the countdown, the day tabs and the quests of the chosen day. InitUI runs again on
 * `FlushInfo` and when a day is chosen. A claim only sends a request; the new state comes in
 * through the data object that this view watches.
 */
import { CommonEvent } from '../../../core/base/CommonEvent';
import { EventCtrl } from '../../../core/base/EventCtrl';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { DAY_CLASS, showDays } from '../../../ui/quest/DayTab';
import { QUEST_CLASS, showQuests } from '../../../ui/quest/QuestItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../../ui/widget/currency/purses';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { eventScreen, showTimeLeft, TIME_NODES } from '../screen';
import { OpenServiceSevenDayCtrl } from './OpenServiceSevenDayCtrl';
import { OpenServiceSevenDayData } from './OpenServiceSevenDayData';
import { TRACK_CLASSES } from './scheduleShow';

const DAYS = 7;

@BaseView.registView
export class OpenServiceSevenDayView extends BaseView {
  override readonly viewRegcfg = eventScreen('OpenServiceSevenDay');
  override readonly viewNode = nodes({
    bg: EGLoader,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
    Figure: UISpineShow,
    ...TIME_NODES,
    DayList: UiList,
    TaskList: UiList,
    BtnClose: UiButton,
  });
  /**
   * The track has no entry in `viewNode`: its class is bound to the component by name through
   * TRACK_CLASSES and fills itself.
   */
  override readonly extendsCfg = [QUEST_CLASS, DAY_CLASS, ...TRACK_CLASSES];
  private readonly data = OpenServiceSevenDayData.Inst();
  /**
   * Starts on the latest opened day, or on 0 while there is no state. It reads `data`, so it must
   * stay below that field.
   */
  private day = this.data.GetActivityDay();

  override InitData(): void {
    const { BtnClose, Currency1, Currency2, Currency3, Figure } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    setPurses(Currency1, Currency2, Currency3);
    Figure.LoadSpine(ResPath.Spine('qiri/qiritianle'));
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushInfo');
    EventCtrl.Inst().on(CommonEvent.TIME_ZERO, this.onNewDay, this);
  }

  override InitUI(): void {
    // `day` is a copy, so a claim sends the day whose quests were drawn, whatever `this.day` has
    // become by then.
    const { viewNode, data, day } = this;
    showTimeLeft(viewNode, data.Info?.activityEndTime ?? 0);
    showDays(viewNode.DayList, {
      count: DAYS,
      open: data.GetActivityDay(),
      chosen: day,
      red: (one) => data.GetDayTaskRed(one),
      choose: (one) => {
        this.day = one;
        this.InitUI();
      },
    });
    showQuests(viewNode.TaskList, data.GetDayTask(day), (seq) =>
      OpenServiceSevenDayCtrl.Inst().SendSevenDayTaskReq(day, seq),
    );
    viewNode.TaskList.scrollToView(0);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/event/sevenDays');
  }

  override CloseCallBack(): void {
    // Needs the same function and owner as the `on` in InitData, or the listener would outlive the
    // view.
    EventCtrl.Inst().off(CommonEvent.TIME_ZERO, this.onNewDay, this);
  }

  /** After the last day nothing can be claimed any more. */
  private onNewDay(): void {
    // Without a state the time left is 0 too, so the view closes then as well. The request goes
    // out in either case.
    if (this.data.getEndTime() <= 0) this.closeView();
    OpenServiceSevenDayCtrl.Inst().SendSevenDayReqInfo();
  }
}
