import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { Item } from '../../core/model/Item';
import { BaseItem, BaseItemCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { nodes } from '../../ui/view/nodes';
import { ViewManager } from '../../ui/view/ViewManager';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { showTaskRow } from './showTaskRow';
import { TaskData } from './TaskData';
import { TaskViewProgress } from './TaskViewProgress';

/** Seconds for which a toast stays before the next one may take its place. */
const TO_READ = 1.5;
/** On a battle's result it stands above “Continue”: the cup and the heroes beside it are worth seeing. */
const MARGIN = 130;

export class TopLayerViewRewardItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell });

  override SetData(item: Item): void {
    super.SetData(item);
    this.viewNode.Cell.SetData(item);
  }
}

/** Tells that a task of the day is done. */
export class TopLayerViewTaskItem extends BaseItemCare {
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    IconBg: EGLoader,
    IconShow: EGLoader,
    NameShow: UiText,
    ProgressShow: TaskViewProgress,
    RewardList: UiList,
  });
  private isBusy = false;
  /** Where its package has put it, known when the first toast comes: `InitData` runs before the layout. */
  private high: number | undefined;

  override InitData(): void {
    this.AddSmartDataCare(TaskData.Inst().FlushData, () => this.FlushShow(), 'FlushTopShow');
    EventCtrl.Inst().on(CommonEvent.VIEW_CLOSE, this.onViewClosed, this);
  }

  override onDispose(): void {
    EventCtrl.Inst().off(CommonEvent.VIEW_CLOSE, this.onViewClosed, this);
    super.onDispose();
  }

  /** On the home screen it would cover “Battle”. */
  private onViewClosed(view: string): void {
    if (view === 'BattleFinishView' && this.high !== undefined) this.y = this.high;
  }

  private FlushShow(): void {
    const row = this.isBusy ? undefined : TaskData.Inst().TopQueue.shift();
    if (!row) return;
    this.isBusy = true;
    const next = (): void => {
      this.isBusy = false;
      this.FlushShow();
    };
    this.handleCollector.KeyAdd('next', RunTimerHandle.Create(next, TO_READ));
    const { ProgressShow, RewardList } = this.viewNode;
    showTaskRow(this.viewNode, 'TopLayer', row);
    ProgressShow.Fill(row.pram, row.pram);
    RewardList.SetData(Item.DefaultCreateListItem(row.missions));
    const isLow = ViewManager.Inst().IsOpen('BattleFinishView');
    this.high ??= this.y;
    this.y = isLow ? (this.parent?.fromWorld(0, this.height + MARGIN).y ?? 0) : this.high;
    this.getTransition(isLow ? 'ItemShowLow' : 'ItemShow')?.play();
  }
}
