/*
 * Presents a single item in a popup with two effects, until the player presses the button.
 * `MiningView` opens it when a pickaxe opens a chest that held just one thing.
 */
import { Item } from '../../../core/model/Item';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';

/** What a chest of the cave held. */
@BaseView.registView
export class MiningRewardShow extends BaseView {
  override readonly viewRegcfg = popup('MiningRewardShow', 'MiningRewardShowView', { IsNotice: true });
  override readonly viewNode = nodes({
    OkBtn: UiButton,
    Effect1: UIEffectShow,
    Effect2: UIEffectShow,
    ItemCell,
    Name: UiText,
  });

  /**
   * Needs an `Item` rather than the server's plain data, since the cell takes it whole and the
   * text reads its name.
   */
  override InitData(item: Item): void {
    const { OkBtn, Effect1, Effect2, ItemCell, Name } = this.viewNode;
    OkBtn.onClick(() => this.closeView());
    Effect1.PlayEff(1208105);
    Effect2.PlayEff(1208018);
    ItemCell.SetData(item);
    UH.SetText(Name, item.Name);
  }
}
