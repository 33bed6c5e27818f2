/*
 * Drives the rows and chests of the task popup. SetData paints a row from its TaskEntry or a chest
 * from its ChestEntry and remembers what a later click needs. The click handlers are attached once
 * in onConstruct and read that remembered value when pressed, so a row that is filled again acts
 * on its newest task. Claims go out through TaskCtrl, and nothing here marks a task as fetched
 * itself.
 */
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { watchAdvert } from '../../core/host/watchAdvert';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { showTaskRow } from './showTaskRow';
import { isDailyTask, TaskChest, TaskConfig } from './TaskConfig';
import { TaskCtrl } from './TaskCtrl';
import { type ChestEntry, isTaskClaimable, isTaskDone, type TaskEntry } from './TaskData';
import { TaskViewProgress } from './TaskViewProgress';

/** The pages of the controller "TaskState". */
enum TaskState {
  /**
   * The members count from 0 in this order and are passed to setPage as they are, so their order
   * has to match the controller's pages.
   */
  Challenge,
  Done,
  Daily,
  Advert,
}

/**
 * The order of the tests matters: a finished task is Done whatever its kind, and the advert test
 * is reached by daily tasks alone.
 */
function stateOf(task: TaskEntry): TaskState {
  if (isTaskDone(task)) return TaskState.Done;
  if (!isDailyTask(task.co)) return TaskState.Challenge;
  return task.co.condition_type === TaskConfig.ConditionType.ad ? TaskState.Advert : TaskState.Daily;
}

export class TaskViewGetButton extends BaseItemGB {
  override readonly viewNode = nodes({ RedPoint });

  /**
   * One flag drives both the button and its dot: true shows the button with a count of 1, false
   * hides it with a count of 0.
   */
  FlushShow(waits: boolean): void {
    this.visible = waits;
    this.viewNode.RedPoint.SetNum(Number(waits));
  }
}

export class TaskViewNormalItem extends BaseItem {
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    IconBg: EGLoader,
    IconShow: EGLoader,
    NameShow: UiText,
    ProgressShow: TaskViewProgress,
    RewardList: UiList,
    BtnGet: TaskViewGetButton,
    BtnFlush: UiButton,
    BtnAd: UiButton,
    GpAdvance: UiObject,
    GpMask: UiObject,
  });
  /**
   * Stays undefined until the first SetData, which is also how SetData recognises its first run.
   */
  private index: number | undefined;

  override onConstruct(): void {
    super.onConstruct();
    const { BtnGet, BtnFlush, BtnAd, GpAdvance } = this.viewNode;
    // Before a task has been set, the request carries -1 in place of an index.
    BtnGet.onFreeClick(() => TaskCtrl.Inst().SendDailyTaskReqFetch(this.index ?? -1));
    for (const button of [BtnFlush, BtnAd]) button.onClick(() => watchAdvert(AdType.task_flush, this.index));
    GpAdvance.onClick(() => ViewManager.Inst().OpenViewByKey(Mod.TrafficPermit.View));
  }

  override SetData(task: TaskEntry): void {
    super.SetData(task);
    // Has to come before the index is stored below. Once it is, later refills skip the report, so
    // a row reports its advert once however often it is refreshed.
    if (this.index === undefined) ChannelAgent.Inst().reportAdvert(AdType.task_flush);
    const { index, info, co, is_tra } = task;
    this.index = index;
    const { ProgressShow, RewardList, BtnGet, BtnFlush, GpAdvance, GpMask } = this.viewNode;
    showTaskRow(this.viewNode, 'Task', co);
    ProgressShow.Fill(info.num, co.pram);
    RewardList.SetData(Item.DefaultCreateListItem(co.missions));
    this.setPage('TaskState', stateOf(task));
    BtnFlush.visible = is_tra && RoleData.Inst().IsCanAD(AdType.task_flush, false);
    BtnGet.FlushShow(isTaskClaimable(task));
    // The pass shortcut is for a task with is_tra unset that is still unfetched; the flush button
    // above needs is_tra set, so the two don't show together.
    GpAdvance.visible = !is_tra && !info.isFetch;
    GpMask.visible = info.isFetch === 1;
    // A fetched row stops taking touches altogether, its buttons included.
    this.touchable = !info.isFetch;
  }
}

/** A chest above the daily tasks. */
export class TaskViewSpecialItem extends BaseItem {
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    NameShow: UiText,
    BtnGet: UiButton,
    ProgressShow: TaskViewProgress,
    RedPoint,
  });
  private chest: ChestEntry | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // One button has three outcomes. With cur 2 and pram 3 it opens the popup that lists the
    // contents; with cur 3 it sends a claim, and show_type decides which of the two requests that
    // is.
    this.viewNode.BtnGet.onFreeClick(() => {
      const { chest } = this;
      if (!chest) return;
      if (chest.cur < chest.pram) Views.Inst().OpenView('TaskTreasureBoxView', chest.show_type);
      else if (chest.show_type === TaskChest.Adverts) TaskCtrl.Inst().SendDailyTaskReqAdNum();
      else TaskCtrl.Inst().SendDailyTaskReqTaskNum();
    });
  }

  override SetData(chest: ChestEntry): void {
    super.SetData(chest);
    this.chest = chest;
    const { BgShow, NameShow, BtnGet, ProgressShow, RedPoint: dot } = this.viewNode;
    UH.SpriteName(BgShow, 'Task', `SpecialBg${chest.show_type}`);
    UH.SpriteName(BtnGet, 'Task', `LiBao${chest.show_type}`);
    UH.SetText(NameShow, Language.Task.TaskSpecial.NameShows[chest.show_type]);
    ProgressShow.Fill(chest.cur, chest.pram);
    // The same threshold as in the click handler, so the dot is lit just when a press would claim.
    dot.SetNum(Number(chest.cur >= chest.pram));
  }
}
