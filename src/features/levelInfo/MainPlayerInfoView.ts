/*
 * Shows the players who have cleared one stage, with the same rows and the same showRecords as the
 * player tab of MainLevelInfoView. AskForRecords drops the old records, sends the question and
 * gives back the stage's name for the board; the list is filled when FlushInfo flips.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { LEVEL_ITEMS, showRecords } from './levelItems';
import { MainLevelInfoCtrl } from './MainLevelInfoCtrl';
import { MainLevelInfoData } from './MainLevelInfoData';

/** How others have cleared the stage that the player has just fought in. */
@BaseView.registView
export class MainPlayerInfoView extends BaseView {
  /**
   * The view is named here because it shares its package with MainLevelInfoView.
   */
  override readonly viewRegcfg = popup('MainLevelInfo', 'MainPlayerInfoView');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList, NoData: UiObject });
  override readonly extendsCfg = LEVEL_ITEMS;

  /**
   * A stage left out goes on as undefined, which makes AskForRecords fall back on its own default.
   */
  override InitData(stage?: number): void {
    this.AddSmartDataCare(MainLevelInfoData.Inst().FlushData, () => showRecords(this.viewNode), 'FlushInfo');
    this.viewNode.Board.SetData(new BoardData(this, MainLevelInfoCtrl.Inst().AskForRecords(stage)));
  }
}
