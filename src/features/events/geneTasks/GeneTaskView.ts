/*
 * Shows the gene quests as a full screen with one list. The data's flag triggers a redraw, and a
 * claim goes out through the controller; the list itself changes only when the server's next info
 * flips that flag.
 */
import { QUEST_CLASS, showQuests } from '../../../ui/quest/QuestItem';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { wholeScreen } from '../../../ui/view/popup';
import { CommonBoard4, waitForLight } from '../../../ui/widget/board/CommonBoard4';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { GeneTaskCtrl } from './GeneTaskCtrl';
import { GeneTaskData } from './GeneTaskData';

@BaseView.registView
export class GeneTaskView extends BaseView {
  override readonly viewRegcfg = wholeScreen('GeneTask');
  override readonly viewNode = nodes({ Board: CommonBoard4, TaskList: UiList, BtnClose: UiButton });
  /**
   * Ties the quest row of the layout to the class that fills it.
   */
  override readonly extendsCfg = [QUEST_CLASS];

  override InitData(): void {
    this.viewNode.BtnClose.onClick(() => this.closeView());
    this.AddSmartDataCare(GeneTaskData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    // Rebuilds the rows from the current info each time, so nothing about a claim is stored in the
    // view.
    showQuests(this.viewNode.TaskList, GeneTaskData.Inst().GetTask(), (seq) => GeneTaskCtrl.Inst().SendGeneTask(seq));
  }

  override DoOpenWaitHandle(): void {
    // Opening waits for the light of the board behind the screen.
    waitForLight(this, this.viewNode.Board);
  }
}
