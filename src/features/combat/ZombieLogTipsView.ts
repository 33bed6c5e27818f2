/*
 * Shows a notice whose heading and text come from a table, and offers to go to the side battles.
 * Opening it already clears its first-time mark, and closing it passes the turn to the advertising
 * data.
 */
import { Mod } from '../../core/mod/Mod';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewManager } from '../../ui/view/ViewManager';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { ActivityAdvertisingData } from '../activity/ActivityAdvertisingData';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';
import { ActivityCombatData } from './ActivityCombatData';

/** Its row in the table of long texts. */
const WORD = 19;

/** Tells once a day that the zombie rush is on. */
@BaseView.registView
export class ZombieLogTipsView extends BaseView {
  override readonly viewRegcfg = popup('ZombieLogTips');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Name: UiText,
    Describe: UiText,
    BtnClose: UiButton,
    BtnSkip: UiButton,
  });

  /**
   * The board's own close button and decoration are hidden, which leaves the two buttons of the
   * layout as the choices on offer.
   */
  override InitData(): void {
    const { Board, Name, Describe, BtnClose, BtnSkip } = this.viewNode;
    Board.SetData(new BoardData(this));
    Board.SetBtnCloseVisible(false);
    Board.DecoShow(false);
    const { name, word } = SettingUsertServeData.Inst().GetWordDes(WORD);
    UH.SetText(Name, name);
    UH.SetText(Describe, word);
    // Done on opening and not on a button, so the notice counts as seen whichever way the player
    // leaves it.
    ActivityCombatData.Inst().ClearFirstZombieLogTips();
    BtnClose.onClick(() => this.closeView());
    // Opens the tab of side battles, not the zombie window itself, and then closes the notice.
    BtnSkip.onClick(() => {
      ViewManager.Inst().OpenViewByKey(Mod.ActivityCombat.View);
      this.closeView();
    });
  }

  /**
   * Runs for both buttons, as each of them closes the view, so whatever is due next follows either
   * choice.
   */
  override CloseCallBack(): void {
    ActivityAdvertisingData.Inst().TipOpenView();
  }
}
