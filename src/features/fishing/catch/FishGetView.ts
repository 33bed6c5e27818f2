import type { PB_RoleFishFish } from '#proto';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { placePair } from '../../../ui/view/placePair';
import { popup } from '../../../ui/view/popup';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { scoreOf } from '../rules';
import { fishColor, fishName } from '../words';
import { shine } from './shine';

/** Fish above this quality get more light. */
const FINE = 2;

/** What was caught. The player has to choose what becomes of it. */
@BaseView.registView
export class FishGetView extends BaseView {
  override readonly viewRegcfg = popup('FishGet', 'FishGetView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({
    Shine: UIEffectShow,
    FishShow: UISpineShow,
    NewRecord: UiObject,
    NameShow: UiText,
    TypeShow: UiText,
    DescShow: UiText,
    LengthShow: UiText,
    ScoreShow: UiText,
    GpSell: UiObject,
    PriceSp: EGLoader,
    PriceShow: UiText,
    BtnSell: UiButton,
    BtnOrder: UiButton,
    BtnBox: UiButton,
  });
  private readonly data = FishData.Inst();

  override InitData(): void {
    const { BtnSell, BtnOrder, BtnBox } = this.viewNode;
    const ctrl = FishCtrl.Inst();
    const choose = (button: UiButton, send: () => void): void =>
      button.onClick(() => {
        send();
        this.closeView();
      });
    choose(BtnSell, () => ctrl.SendRoleFishReqSell());
    choose(BtnOrder, () => ctrl.SendRoleFishReqSubTask());
    choose(BtnBox, () => this.put());
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushCatch', 'FlushTaskInfo');
  }

  override InitUI(): void {
    const { GpSell, BtnOrder, BtnBox, NewRecord } = this.viewNode;
    const caught = this.data.InfoFish;
    // A sale whose answer was lost turns out to have been made.
    if (caught.fishId === 0) return this.closeView();
    BtnBox.visible = NewRecord.visible = this.data.IsRecord(caught);
    BtnOrder.visible = this.data.IsOrdered(caught);
    GpSell.visible = !BtnOrder.visible;
    for (const one of [GpSell, BtnOrder]) placePair(this.view, one, BtnBox);
    this.showFish(caught);
  }

  override CloseCallBack(): void {
    this.data.CatchClosed();
  }

  private showFish(caught: PB_RoleFishFish): void {
    const { viewNode } = this;
    const fish = this.data.CfgFishInfoByFishId(caught.fishId);
    const sale = this.data.GetSale(caught);
    if (!fish || !sale) return;
    UH.SetText(viewNode.NameShow, fishName(fish), fishColor(Item.GetColor(fish.item_id)));
    UH.SetText(viewNode.DescShow, Item.GetDesc(fish.item_id));
    UH.SetText(viewNode.TypeShow, Language.Fish.TypeShow[fish.type]);
    UH.SetText(viewNode.LengthShow, Format(Language.Fish.Get.LengthShow, caught.fishLen / 100));
    UH.SetText(viewNode.ScoreShow, Format(Language.Fish.BoxInfo.ScoreShow, scoreOf(fish, caught.fishLen)));
    UH.SetText(viewNode.PriceShow, sale.num);
    setItemIcon(viewNode.PriceSp, sale.item_id);
    viewNode.FishShow.LoadSpine(ResPath.Fish(fish.res_id), true, (node) => node.setScale(fish.scale));
    shine(viewNode.Shine, fish.quality > FINE);
  }

  /** The fish that makes room is sold. */
  private put(): void {
    const { data } = this;
    const boxed = data.InfoFishList[data.InfoFish.fishId];
    const sale = boxed && data.GetSale(boxed);
    if (sale) data.Announce('SellPrice', sale.num);
    else data.FlushData.BoxRedNum = 1;
    FishCtrl.Inst().SendRoleFishReqPut();
  }
}
