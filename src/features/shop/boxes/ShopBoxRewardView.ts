/*
 * Opens on the player's own box level and lets the arrows step through the others, one at a time.
 * Each step goes through show(), which keeps the chosen level, the gains and the arrows in line
 * with each other. Browsing only reads ShopData and changes nothing there.
 */
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ShopData } from '../ShopData';
import { GAIN_CELLS, showGains } from './gains';

/** Lets the player look through the levels of the boxes. */
@BaseView.registView
export class ShopBoxRewardView extends BaseView {
  override readonly viewRegcfg = popup('ShopBoxReward');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    LevelShow: UiText,
    List: UiList,
    BtnLeft: UiButton,
    BtnRight: UiButton,
  });
  override readonly extendsCfg = GAIN_CELLS;
  private selLevel = 1;

  override InitUI(): void {
    const { Board, BtnLeft, BtnRight } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnLeft.onClick(() => this.show(this.selLevel - 1));
    BtnRight.onClick(() => this.show(this.selLevel + 1));
    this.show(ShopData.Inst().BoxInfoBoxLevel);
  }

  private show(level: number): void {
    this.selLevel = level;
    showGains(this.viewNode, level);
    // show() doesn't clamp the level, so these two lines keep it in range: with 10 levels, the
    // left arrow is off at 1 and the right one at 10.
    this.viewNode.BtnLeft.enabled = level > 1;
    this.viewNode.BtnRight.enabled = level < ShopData.Inst().CfgShopBoxMaxLevel;
  }
}
