/*
 * Shows the new box level and what it brings, with a burst of light, until the player presses the
 * button. The level is read from ShopData once, in InitUI, so the server's box info must be stored
 * before this view opens. Closing it leads on to the rating prompt.
 */
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { wholeScreen } from '../../../ui/view/popup';
import { CommonBoard4, waitForLight } from '../../../ui/widget/board/CommonBoard4';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { AssessScoreData } from '../../reveal/AssessScoreData';
import { ShopData } from '../ShopData';
import { GAIN_CELLS, showGains } from './gains';

/**
 * The effect that Light plays once the view is open.
 */
const BURST = 1208027;

/** The boxes have a new level; it follows the reveal of the box that brought it. */
@BaseView.registView
export class ShopBoxLevelUpView extends BaseView {
  override readonly viewRegcfg = wholeScreen('ShopBoxLevelUp', 'ShopBoxLevelUpView', { IsNotice: true });
  override readonly viewNode = nodes({
    Board: CommonBoard4,
    Light: UIEffectShow,
    LevelShow: UiText,
    List: UiList,
    BtnOnGo: UiButton,
  });
  override readonly extendsCfg = GAIN_CELLS;

  override InitUI(): void {
    this.viewNode.BtnOnGo.onClick(() => this.closeView());
    // The same helper fills the popup that browses the levels, so the nodes LevelShow and List
    // serve both views.
    showGains(this.viewNode, ShopData.Inst().BoxInfoBoxLevel);
  }

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board, { burst: true });
  }

  override OpenCallBack(): void {
    this.viewNode.Light.PlayEff(BURST);
  }

  override CloseCallBack(): void {
    // Called at each close; whether a prompt really appears is left to AssessScoreData.
    AssessScoreData.Inst().GameRatingViewShow();
  }
}
