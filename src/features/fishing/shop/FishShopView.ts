/*
 * Lists the goods of the fish shop and turns a tap on a buy button into either a notice that the
 * limit is reached or the popup FishShopInfoView for that good. The view refills the whole list
 * when FlushInfo or FlushShopInfo changes, and each row then asks FishData for its remaining count
 * again. No purchase request leaves from here; a row hands on just the good's seq.
 */
import type { FishRow } from '../../../../config/fish';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { counted, Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { BaseItem } from '../../../ui/list/BaseItem';
import { IconGeterFuncs } from '../../../ui/res/icons';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { FishData } from '../FishData';

type Good = FishRow<'shop'>;

class FishShopViewShowItem extends BaseItem {
  override readonly viewNode = nodes({ NameShow: UiText, CellShow: ItemCell, BuyLimit: UiText, BtnBuy: UiButton });
  private good: Good | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Attached once per row, so it reads this.good at the moment of the tap and stays right when
    // SetData gives the row another good.
    this.viewNode.BtnBuy.onClick(() => {
      const { good } = this;
      if (!good) return;
      // The count is asked for again, as it may have changed since the row was drawn. Strict zero
      // matters: an unlimited good, whose count is not finite, goes on.
      if (FishData.Inst().GetShopLeft(good) === 0) Views.Inst().Center(Language.Fish.Main.LimitTips);
      else if (!Item.IsGeneBagMax([good])) Views.Inst().OpenView('FishShopInfoView', good.seq);
    });
  }

  override SetData(good: Good): void {
    super.SetData(good);
    const { NameShow, CellShow, BuyLimit, BtnBuy } = this.viewNode;
    const left = FishData.Inst().GetShopLeft(good);
    this.good = good;
    UH.SetText(NameShow, Item.GetName(good.item_id));
    // num1 is the amount shown in the cell; num2, on the button, is the number beside the icon of
    // coin_id.
    CellShow.SetData(counted({ item_id: good.item_id, num: good.num1 }));
    // A count that is not finite means no limit, so the label is hidden. With 3 left the label
    // ends in 3; with 0 it stays visible and the button turns gray.
    BuyLimit.visible = Number.isFinite(left);
    UH.SetText(BuyLimit, Language.Fish.Main.BuyLimit + left);
    UH.SetText(BtnBuy, good.num2);
    BtnBuy.icon = IconGeterFuncs[ICON_TYPE.ITEM](good.coin_id);
    BtnBuy.grayed = left === 0;
  }
}

/** Baits, skins and a few treats, for fish coins. */
@BaseView.registView
export class FishShopView extends BaseView {
  override readonly viewRegcfg = popup('FishShop');
  override readonly viewNode = nodes({ Board: CommonBoard3, CurrencyShow, ShowList: UiList });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: FishShopViewShowItem }];

  override InitData(): void {
    const data = FishData.Inst();
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.CurrencyShow.SetCurrency(data.CfgOtherFishCoin, true);
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushInfo', 'FlushShopInfo');
  }

  override InitUI(): void {
    this.viewNode.ShowList.SetData(FishData.Inst().GetShopShowList());
  }
}
