import type { FishRow } from '../../../../config/fish';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { counter } from '../../../ui/widget/counter';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { GOODS_NODES, showGoods } from '../cells';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { baitLine, skinLine } from '../words';

const MOST = 99;

/** How many of one good to buy. */
@BaseView.registView
export class FishShopInfoView extends BaseView {
  override readonly viewRegcfg = popup('FishShopInfo', 'FishShopInfoView', { ShowAnim: false });
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ...GOODS_NODES,
    AttrShow: UiText,
    NumShow: UiText,
    PriceSp: EGLoader,
    PriceShow: UiText,
    BtnMin: UiButton,
    BtnSub: UiButton,
    BtnAdd: UiButton,
    BtnMax: UiButton,
    BtnBuy: UiButton,
  });

  override InitData(seq: number): void {
    const { viewNode } = this;
    const data = FishData.Inst();
    const good = data.CfgShopBySeq(seq);
    viewNode.Board.SetData(new BoardData(this));
    if (!good) return;
    showGoods(viewNode, good.item_id);
    setItemIcon(viewNode.PriceSp, good.coin_id);
    UH.SetText(viewNode.AttrShow, effectOf(good));

    const left = data.GetShopLeft(good);
    const most = Number.isFinite(left) ? left : Math.min(MOST, Math.floor(Item.GetNum(good.coin_id) / good.num2));
    const chosen = counter([viewNode.BtnMin, viewNode.BtnSub, viewNode.BtnAdd, viewNode.BtnMax], most, (count) => {
      UH.SetText(viewNode.NumShow, count);
      UH.SetText(viewNode.PriceShow, count * good.num2);
    });
    viewNode.BtnBuy.onClick(() => {
      if (!BagData.Inst().IsItemEnough(good.coin_id, chosen() * good.num2)) return;
      this.closeView();
      FishCtrl.Inst().SendRoleFishReqBuy(seq, chosen());
    });
  }
}

/** What a bait or a skin does; of anything else, how many one purchase brings. */
function effectOf({ item_id, num1 }: FishRow<'shop'>): string {
  const bait = FishData.Inst().CfgBaitInfoByItemId(item_id);
  const skin = FishData.Inst().CfgToolImageByJihuoItem(item_id);
  if (bait) return baitLine(bait);
  return skin ? skinLine(skin) : `${Item.GetName(item_id)} ${Format(Language.Fish.Order.NumShow, num1)}`;
}
