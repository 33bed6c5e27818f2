/*
 * Lists the weekly weapon quests with their progress, and sends for a reward when one is claimed.
 * InitUI joins the config rows with the player's progress into Quest objects and hands them to the
 * shared quest list. News of FlushTaskInfo runs it again, which is how a claimed row gets its new
 * state.
 */
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { fitToList } from '../../ui/popup/fitToList';
import type { Quest } from '../../ui/quest/Quest';
import { QuestItem, showQuests } from '../../ui/quest/QuestItem';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import { HorcruxesActivityData } from './HorcruxesActivityData';

/** Its bar makes way for the button once it is done. */
class TaskCell extends QuestItem {
  /**
   * Runs after the base class has drawn the row, so these two settings have the last word. At 3 of
   * 5 the bar shows and the button hides; at 5 of 5 they swap, and once the reward is fetched both
   * are hidden.
   */
  protected override show(quest: Quest): void {
    super.show(quest);
    const isDone = quest.value >= quest.target;
    this.showBar(!isDone);
    this.viewNode.BtnGet.visible = isDone && !quest.isFetch;
  }
}

/** The weekly tasks that bring tickets for the roulette. */
@BaseView.registView
export class HorcruxesTaskView extends BaseView {
  override readonly viewRegcfg = popup('HorcruxesTask');
  override readonly viewNode = nodes({ Board: CommonBoard3, timer: TimeMeter, List: UiList });
  override readonly extendsCfg = [{ ResName: 'TaskCell', ExtendsClass: TaskCell }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(HorcruxesActivityData.Inst().FlushData, () => this.InitUI(), 'FlushTaskInfo');
  }

  override InitUI(): void {
    const data = HorcruxesActivityData.Inst();
    // Progress is looked up by type but the claim by seq, so two quests of one type share a count
    // and are still claimed separately.
    const quests = data.GetHorcruxesTaskCfg().map(({ seq, type, param, word, item }): Quest => ({
      seq,
      word,
      value: data.GetTaskProgress(type),
      target: param,
      isFetch: data.IsTaskFetch(seq),
      rewards: item,
    }));
    showQuests(this.viewNode.List, quests, (seq) => {
      HorcruxesActivityCtrl.Inst().SendFetchTaskReward(seq);
      ReportManager.Inst().sendOncePoint(ReportType.weaponTask);
    });
    // Comes after showQuests, since the fit depends on the rows in the list.
    fitToList(this.view, this.viewNode.List);
    this.viewNode.timer.UntilGone(TimeCtrl.Inst().GetNextWeekMonTime(), TimeFormatType.TYPE_TIME_7);
  }
}
