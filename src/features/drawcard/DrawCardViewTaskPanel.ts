/*
 * Shows the quests of one chosen day below a strip of day tabs. `InitPanelData` fills the strip
 * and picks the current day; `FlushShow` then reads the chosen tab, turns that day's tasks into
 * `Quest` values and hands them to `TaskCell`. Tabs and cells lock by the same measure,
 * `ActOpenDay`.
 */
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import type { Quest } from '../../ui/quest/Quest';
import { QUEST_NODES, QuestItem, showQuests } from '../../ui/quest/QuestItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { DrawCardCtrl } from './DrawCardCtrl';
import { DrawCardData } from './DrawCardData';
import { DrawCardPanel } from './DrawCardPanel';

/**
 * In order and without gaps, since `FlushShow` takes the day to be the tab's index plus one.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];

class BtnTaskTab extends BaseItemGB {
  override readonly viewNode = nodes({ Lock: UiObject, RedPoint });

  override SetData(day: number): void {
    const data = DrawCardData.Inst();
    const isOpen = day <= data.ActOpenDay;
    this.text = Format(Language.DrawCard.DayShow, day);
    this.viewNode.Lock.visible = !isOpen;
    // A locked day shows no dot, whatever its tasks say.
    this.viewNode.RedPoint.SetNum(isOpen ? data.GetDayTaskRed(day) : 0);
  }
}

class TaskCell extends QuestItem {
  override readonly viewNode = nodes({ ...QUEST_NODES, GpLock: UiObject, LockDesc: UiText });

  /** The server says why a quest that is not done brings nothing. */
  protected override canAsk(): boolean {
    return true;
  }

  protected override show(quest: Quest): void {
    // Comes first, so that the settings below have the last word on the shared children.
    super.show(quest);
    const { BtnGet, GpLock, LockDesc, Mask } = this.viewNode;
    const { value, target, isFetch, opensIn = 0 } = quest;
    // Zero or less means that the day has come; a quest without `opensIn` counts as open.
    const isLocked = opensIn > 0;
    UH.SetText(BtnGet, value >= target ? Language.ActCommon.LingQu : Language.ActCommon.WeiDaCheng);
    UH.SetText(LockDesc, Format(Language.DrawCard.DayOpane, opensIn));
    BtnGet.visible = !isFetch && !isLocked;
    GpLock.visible = isLocked;
    Mask.visible = isFetch || isLocked;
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
    // Day 3 gives index 2. Day 9 is held to the last tab, index 6, and day 0, before the start, to
    // index 0.
    const today = Math.max(0, Math.min(this.data.ActOpenDay, DAYS.length) - 1);
    DayList.SetData(DAYS, () => this.FlushShow(), today);
    DayList.scrollToView(today);
  }

  protected FlushShow(): void {
    const { DayList, List } = this.viewNode;
    // The locks and dots of the tabs rest on the same data as the quests, so both are shown anew
    // together.
    DayList.refresh();
    const { data } = this;
    // On day 3 a task of day 5 gets `opensIn` 2 and is locked; one of day 1 gets -2 and is open.
    const quests = data.GetDayTask(DayList.selectedIndex + 1).map((task): Quest => ({
      seq: task.mis_seq,
      word: task.mis_des,
      value: data.GetTaskProgress(task.mis_type),
      target: task.param_1,
      isFetch: data.IsTaskFetch(task.mis_seq),
      rewards: task.reward_item,
      opensIn: task.day - data.ActOpenDay,
    }));
    showQuests(List, quests, (seq) => DrawCardCtrl.Inst().SendTaskFetch(seq));
  }
}
