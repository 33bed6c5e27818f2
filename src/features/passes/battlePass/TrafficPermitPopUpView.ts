/*
 * Fills the reward popup in a single pass when its UI is set up: the rewards come from
 * TrafficPermitData, the animated figure from a spine resource, and the confirm button does no
 * more than close the window. It subscribes to no data, so the list stays as it was when InitUI
 * ran.
 */
import { Item } from '../../../core/model/Item';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { TrafficPermitData } from './TrafficPermitData';

/** All that the gold line holds. */
@BaseView.registView
export class TrafficPermitPopUpView extends BaseView {
  override readonly viewRegcfg = popup('TrafficPermitPopUp');
  override readonly viewNode = nodes({ Board: CommonBoard3, Figure: UISpineShow, List: UiList, BtnConfirm: UiButton });

  override InitUI(): void {
    const { Board, Figure, List, BtnConfirm } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnConfirm.onClick(() => this.closeView());
    Figure.LoadSpine(ResPath.Spine('tongxingzheng/tongxingzheng'));
    // The rewards are read from the data singleton at this moment; the opener passes nothing in.
    List.SetData(Item.DefaultCreateListItem(TrafficPermitData.Inst().getGoldView()));
  }
}
