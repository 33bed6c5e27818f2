/*
 * Offers a faster battle in return for an advert. InitData sets up the board, wires the one button
 * and reports the advert kind on opening; no speed is changed here.
 */
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { playAdvert } from '../../core/host/watchAdvert';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { Frame } from '../../ui/widget/board/frame';
import { UiButton } from '../../uikit/UiButton';

/** Triple speed for this battle, for an advert. */
@BaseView.registView
export class BattleFreeSpeedView extends BaseView {
  override readonly viewRegcfg = popup('BattleAD', 'BattleFreeSpeedView');
  override readonly viewNode = nodes({ Board: Frame, BtnTry: UiButton });

  override InitData(): void {
    const { Board, BtnTry } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnTry.onClick(() => {
      // The dialog closes right after the advert is asked for and does not wait for its outcome.
      playAdvert(AdType.battle_speed);
      this.closeView();
    });
    ChannelAgent.Inst().reportAdvert(AdType.battle_speed);
  }
}
