/*
 * Fills a popup for one of two chests from the chest value it is opened with. That same value
 * picks the figures read from TaskData, the picture and the hint, so the three stay in step. The
 * figures are read once in InitData, which subscribes to nothing.
 */
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { TaskChest } from './TaskConfig';
import { TaskData } from './TaskData';

/** Shows what a chest of the daily tab holds, and what opens it. */
@BaseView.registView
export class TaskTreasureBoxView extends BaseView {
  override readonly viewRegcfg = popup('Task', 'TaskTreasureBoxView');
  override readonly viewNode = nodes({ Board: CommonBoard3, IconShow: EGLoader, List: UiList, TipsShow: UiText });

  override InitData(chest: TaskChest): void {
    const { Board, IconShow, List, TipsShow } = this.viewNode;
    const data = TaskData.Inst();
    // A value other than Adverts takes the second branch.
    const { missions, pram } = chest === TaskChest.Adverts ? data.GetTaskSpecialAdInfo() : data.GetTaskSpecialAllInfo();
    Board.SetData(new BoardData(this, Language.Task.TreasureBox.NameShow));
    UH.SpriteName(IconShow, 'Task', `LiBao${chest}`);
    List.SetData(Item.DefaultCreateListItem(missions));
    // The number put into the hint is the count that TaskViewSpecialItem compares with the chest's
    // cur to decide whether it opens.
    UH.SetText(TipsShow, Format(Language.Task.TreasureBox.TipsShow[chest], pram));
  }
}
