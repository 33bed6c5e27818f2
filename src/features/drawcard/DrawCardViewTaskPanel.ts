import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { DrawCardCtrl } from './DrawCardCtrl';
import { DrawCardData, type DrawTask } from './DrawCardData';
import { DrawCardPanel } from './DrawCardPanel';

const DAYS = [1, 2, 3, 4, 5, 6, 7];

class BtnTaskTab extends BaseItemGB {
  override readonly viewNode = nodes({ Lock: UiObject, RedPoint });

  override SetData(day: number): void {
    const data = DrawCardData.Inst();
    const isOpen = day <= data.ActOpenDay;
    this.text = Format(Language.DrawCard.DayShow, day);
    this.viewNode.Lock.visible = !isOpen;
    this.viewNode.RedPoint.SetNum(isOpen ? data.GetDayTaskRed(day) : 0);
  }
}

class TaskCell extends BaseItem {
  override readonly viewNode = nodes({
    Name: UiText,
    Progress: UiProgressBar,
    List: UiList,
    BtnGet: UiButton,
    Claimed: UiObject,
    GpLock: UiObject,
    LockDesc: UiText,
    Mask: UiObject,
  });
  private task: DrawTask | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGet.onClick(() => {
      const { task } = this;
      if (task && task.day <= DrawCardData.Inst().ActOpenDay) DrawCardCtrl.Inst().SendTaskFetch(task.mis_seq);
    });
  }

  override SetData(task: DrawTask): void {
    this.task = task;
    const { Name, Progress, List, BtnGet, Claimed, GpLock, LockDesc, Mask } = this.viewNode;
    const data = DrawCardData.Inst();
    const isDone = data.IsTaskDone(task);
    const isClaimed = data.IsTaskFetch(task.mis_seq);
    const wait = task.day - data.ActOpenDay;
    UH.SetText(Name, LH.GetLangCfgStrById(task.mis_des));
    Progress.max = task.param_1;
    Progress.value = Math.min(task.param_1, data.GetTaskProgress(task.mis_type));
    List.SetData(Item.DefaultCreateListItem(task.reward_item));
    UH.SetText(BtnGet, isDone ? Language.ActCommon.LingQu : Language.ActCommon.WeiDaCheng);
    UH.SetText(LockDesc, Format(Language.DrawCard.DayOpane, wait));
    BtnGet.grayed = !isDone || isClaimed;
    Claimed.visible = isClaimed;
    GpLock.visible = wait > 0;
    Mask.visible = isClaimed || wait > 0;
  }
}

/** The tasks that bring tickets, day by day. */
export class DrawCardViewTaskPanel extends DrawCardPanel {
  override readonly viewNode = nodes({ timer: TimeMeter, DayList: UiList, List: UiList });
  override readonly extendsCfg = [
    { ResName: 'BtnTaskTab', ExtendsClass: BtnTaskTab },
    { ResName: 'TaskCell', ExtendsClass: TaskCell },
  ];

  override InitPanelData(): void {
    const { DayList } = this.viewNode;
    const today = Math.max(0, Math.min(this.data.ActOpenDay, DAYS.length) - 1);
    DayList.SetData(DAYS, () => this.FlushShow(), today);
    DayList.scrollToView(today);
  }

  protected FlushShow(): void {
    const { DayList, List } = this.viewNode;
    DayList.refresh();
    List.SetData(this.data.GetDayTask(DayList.selectedIndex + 1));
  }
}
