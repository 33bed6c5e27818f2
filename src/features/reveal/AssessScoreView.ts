/*
 * Runs the rating window from the first tap to the answer. A tap on a star sets `score`, and the
 * row is redrawn from it; both buttons check it through hasChosen before they do anything.
 * Confirming sends the score to the server through AssessScoreCtrl, reports it to the host and,
 * for a high score, also asks the host for the store's rating.
 */
import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { GameToChannel } from '../../core/host/messages';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { AssessScoreCtrl } from './AssessScoreCtrl';

const STARS = 5;
/** A player who gives more is sent on to the store's own rating. */
const LUKEWARM = 3;

/** Asks for one to five stars. It stays until the player has chosen. */
@BaseView.registView
export class AssessScoreView extends BaseView {
  override readonly viewRegcfg = popup('AssessScore', 'AssessScoreView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({ Board: CommonBoard3, Figure: UISpineShow, List: UiList, BtnConfirm: UiButton });
  /**
   * 0 stands for no choice yet; a tap sets 1 to 5.
   */
  private score = 0;

  override InitData(): void {
    const { Board, Figure, List, BtnConfirm } = this.viewNode;
    // Closing this way sends no score, even when stars are lit.
    Board.viewNode.BtnClose?.onClick(() => this.hasChosen() && this.closeView());
    BtnConfirm.onClick(() => this.hasChosen() && this.confirm());
    Figure.LoadSpine(ResPath.Spine('baicai/baicai'));
    // With a score of 3, the stars at 0 to 2 get XingXing1, and those at 3 and 4 get XingXing2.
    List.itemRenderer = (index, star) => UH.SpriteName(star, 'AssessScore', `XingXing${index < this.score ? 1 : 2}`);
    List.events.on('clickItem', (star) => {
      this.score = List.indexOf(star) + 1;
      List.refresh();
    });
    List.numItems = STARS;
    ChannelAgent.Inst().Behaveious(BehaveType.ratingShow);
  }

  override CloseCallBack(): void {
    ChannelAgent.Inst().Behaveious(BehaveType.ratingClose);
  }

  /**
   * Shows the hint itself when the score is 0, so the buttons need no message of their own.
   */
  private hasChosen(): boolean {
    if (this.score === 0) Views.Inst().Center(Language.AssessScore.tipc);
    return this.score > 0;
  }

  private confirm(): void {
    const host = ChannelAgent.Inst();
    AssessScoreCtrl.Inst().SendHeroReq(this.score);
    host.Behaveious(BehaveType.ratingConfirm, [{ k: 'score', v: String(this.score) }]);
    // A 4 or 5 goes on to the store; a 3 stops at the report above.
    if (this.score > LUKEWARM) {
      host.OnMessage(GameToChannel.AssessScore);
      host.Behaveious(BehaveType.ratingStore);
    }
    Views.Inst().Center(Language.AssessScore.tip);
    this.closeView();
  }
}
