/*
 * Fills the banner for a finished task and the reward cells in its list. A change of the watched
 * Task flag leads to one pass that picks the pictures by task type, sets the icon, the name, a
 * full bar and the rewards, and ends by starting the transition. Without a row the pass stops
 * before it touches a node.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { BaseItem, BaseItemCare } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { TaskViewProgress } from '../../task/TaskViewProgress';
import { TopNews } from './TopNews';

/** Task types above this one belong to the battle pass. */
const CHALLENGE = 1;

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

  override InitData(): void {
    this.AddSmartDataCare(TopNews.Inst().Flags, () => this.FlushShow(), 'Task');
  }

  private FlushShow(): void {
    const row = TopNews.Inst().Task;
    if (!row) return;
    const { BgShow, IconBg, IconShow, NameShow, ProgressShow, RewardList } = this.viewNode;
    // The comparison is strict: a row of type 1 still gets the common pair of pictures, a row of
    // type 2 the other pair.
    const ofPass = row.task_type > CHALLENGE;
    UH.SpriteName(BgShow, 'TopLayer', ofPass ? 'ZhuanShuRenWuDi' : 'TongYongRenWuDi');
    UH.SpriteName(IconBg, 'TopLayer', ofPass ? 'TuBiaoKuangBai' : 'TuBiaoKuang');
    // With || a condition_type of 0, null or undefined gives the icon name type0.
    UH.SetIcon(IconShow, `type${row.condition_type || 0}`, ICON_TYPE.TASK);
    // A row without a missions_word leaves name empty, and the next line then takes a name by
    // show_type, or the one at index 0 if that is absent too.
    const name = row.missions_word && Format(LH.GetLangCfgStrById(row.missions_word), row.pram);
    UH.SetText(NameShow, name || Language.Task.TaskSpecial.NameShows[row.show_type ?? 0]);
    // Both max and value get pram, so the bar is full: with pram 5 it stands at 5 of 5. FlushShow
    // has to come after both.
    ProgressShow.max = row.pram;
    ProgressShow.value = row.pram;
    ProgressShow.FlushShow();
    RewardList.SetData(Item.DefaultCreateListItem(row.missions));
    this.getTransition('ItemShow')?.play();
  }
}
