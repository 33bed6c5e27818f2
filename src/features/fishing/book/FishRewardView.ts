/*
 * Shows the reward of a delivered order with a shine effect until the player confirms.
 */
import { counted, type ItemRecord } from '../../../core/model/Item';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { shine } from '../catch/shine';

/** What an order has paid. */
@BaseView.registView
export class FishRewardView extends BaseView {
  override readonly viewRegcfg = popup('FishReward', 'FishRewardView', { ShowAnim: false, IsNotice: true });
  override readonly viewNode = nodes({ Shine: UIEffectShow, CellShow: ItemCell, BtnConfirm: UiButton });

  /**
   * The reward comes from whoever opens the view, and the view watches no data: what it shows is
   * fixed at opening.
   */
  override InitData(reward: ItemRecord): void {
    shine(this.viewNode.Shine);
    this.viewNode.CellShow.SetData(counted(reward));
    this.viewNode.BtnConfirm.onClick(() => this.closeView());
  }
}
