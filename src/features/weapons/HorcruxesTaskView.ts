import { Item } from '../../core/model/Item';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import { HorcruxesActivityData, type WeaponTaskRow } from './HorcruxesActivityData';

class TaskCell extends BaseItem {
  override readonly viewNode = nodes({
    Name: UiText,
    Progress: UiProgressBar,
    List: UiList,
    BtnGet: UiButton,
    Mask: UiObject,
    Claimed: UiObject,
  });
  private seq = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGet.onClick(() => {
      HorcruxesActivityCtrl.Inst().SendFetchTaskReward(this.seq);
      ReportManager.Inst().sendOncePoint(ReportType.weaponTask);
    });
  }

  override SetData(task: WeaponTaskRow): void {
    const { Name, Progress, List, BtnGet, Mask, Claimed } = this.viewNode;
    const data = HorcruxesActivityData.Inst();
    this.seq = task.seq;
    UH.SetText(Name, Format(LH.GetLangCfgStrById(task.word), task.param));
    List.SetData(Item.DefaultCreateListItem(task.item));
    Progress.max = task.param;
    Progress.value = data.GetTaskProgress(task.type);
    Progress.visible = !data.IsTaskDone(task);
    Mask.visible = Claimed.visible = data.IsTaskFetch(task.seq);
    BtnGet.visible = !Progress.visible && !Claimed.visible;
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
    this.viewNode.List.SetData(HorcruxesActivityData.Inst().GetHorcruxesTaskCfg());
    this.viewNode.timer.UntilGone(TimeCtrl.Inst().GetNextWeekMonTime(), TimeFormatType.TYPE_TIME_7);
  }
}
