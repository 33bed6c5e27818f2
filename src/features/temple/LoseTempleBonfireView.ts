/*
 * Shows the three choices of a bonfire and sends the picked one to the server. The texts come from
 * the language table, and LoseTempleCtrl turns the pick into a request. Nothing is changed
 * locally; the run's new state comes with the server's answer.
 */
import { Language } from '../../core/text/Language';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';

/** A rest by the fire: one of three ways to get stamina back. */
@BaseView.registView
export class LoseTempleBonfireView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleBonfire');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Fire: UIEffectShow,
    title1: UiText,
    title2: UiText,
    title3: UiText,
    BtnSelect1: UiButton,
    BtnSelect2: UiButton,
    BtnSelect3: UiButton,
  });

  override InitData(): void {
    const node = this.viewNode;
    node.Board.SetData(new BoardData(this));
    node.Fire.PlayEff(1208142);
    // The const tuple keeps 1, 2 and 3 as literal types, so the built node names and language keys
    // are checked by the compiler.
    for (const number of [1, 2, 3] as const) {
      UH.SetText(node[`title${number}`], Language.LoseTemple[`replyTip${number}`]);
      node[`BtnSelect${number}`].onClick(() => {
        // Rows count from 1 but the request counts from 0: the button of row 3 sends choice 2.
        LoseTempleCtrl.Inst().SendLoseSelectBonfire(number - 1);
        this.closeView();
      });
    }
  }
}
