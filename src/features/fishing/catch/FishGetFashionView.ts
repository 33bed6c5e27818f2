import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { pictured } from '../cells';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { shine } from './shine';

/** A skin has been gained: the first copy can be worn, a spare one sold. */
@BaseView.registView
export class FishGetFashionView extends BaseView {
  override readonly viewRegcfg = popup('FishGetFashion', 'FishGetFashionView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({
    Shine: UIEffectShow,
    CellShow: ItemCell,
    NameShow: UiText,
    TypeShow: UiText,
    AttrShow: UiText,
    GpSell: UiObject,
    PriceSp: EGLoader,
    PriceShow: UiText,
    BtnSell: UiButton,
    BtnWear: UiButton,
  });

  override InitData({ reward_data: { itemId } }: { reward_data: { itemId: number } }): void {
    const { viewNode } = this;
    const data = FishData.Inst();
    const skin = data.CfgToolImageByJihuoItem(itemId);
    if (!skin) return this.closeView();
    const { TypeShow, AttrShow } = Language.Fish.GetFashion;
    const price = data.GetSellPrice(skin.fish_cion);
    shine(viewNode.Shine);
    viewNode.CellShow.SetData(pictured(itemId));
    UH.SetText(viewNode.NameShow, LH.GetLangCfgStrById(skin.image_name));
    UH.SetText(viewNode.TypeShow, TypeShow[skin.image_type - 1]);
    UH.SetText(viewNode.AttrShow, Format(AttrShow[skin.image_type - 1] ?? '', skin.parm / 100));
    UH.SetText(viewNode.PriceShow, price);
    setItemIcon(viewNode.PriceSp, data.CfgOtherFishCoin);
    viewNode.GpSell.visible = Item.GetNum(itemId) > 0;
    viewNode.BtnWear.visible = !viewNode.GpSell.visible;

    viewNode.BtnWear.onClick(() => {
      this.closeView();
      FishCtrl.Inst().SendRoleFishReqFashion(skin.image_type, skin.image_id);
    });
    viewNode.BtnSell.onClick(() => {
      this.closeView();
      FishCtrl.Inst().SendRoleFishReqFashionSell(skin.image_id);
      data.Announce('SellPrice', price);
    });
  }

  override CloseCallBack(): void {
    FishData.Inst().OfferCatch();
  }
}
