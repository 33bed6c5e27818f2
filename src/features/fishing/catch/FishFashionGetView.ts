import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { pictured } from '../cells';
import { FishData } from '../FishData';
import { skinLine } from '../words';
import { shine } from './shine';

/** Presents a skin that has just become active. */
@BaseView.registView
export class FishFashionGetView extends BaseView {
  override readonly viewRegcfg = popup('FishFashionGet', 'FishFashionGetView', { ShowAnim: false, IsNotice: true });
  override readonly viewNode = nodes({
    Shine: UIEffectShow,
    CellShow: ItemCell,
    AttrShow: UiText,
    BtnConfirm: UiButton,
  });

  override InitData(image: number): void {
    const { Shine, CellShow, AttrShow, BtnConfirm } = this.viewNode;
    const skin = FishData.Inst().CfgToolImageByImageId(image);
    BtnConfirm.onClick(() => this.closeView());
    shine(Shine);
    CellShow.SetData(skin && pictured(skin.show_item));
    UH.SetText(AttrShow, skin && skinLine(skin));
  }
}
