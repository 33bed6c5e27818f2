/*
 * Shows one daily deal in full and buys it when the player confirms. InitData copies the deal's
 * goods and price and fills the window from them. It then watches the server's list of deals, and
 * closes the window once the same place no longer holds the same unsold goods.
 */
import { BagData } from '../../../core/model/BagData';
import { HeroData } from '../../../core/model/HeroData';
import { Item } from '../../../core/model/Item';
import { LH } from '../../../core/text/LH';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { HeroItem } from '../../../ui/widget/cell/HeroItem';
import { showCost } from '../../../ui/widget/currency/showCost';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { ShopCtrl } from '../ShopCtrl';
import { ShopData } from '../ShopData';
import type { Deal } from './ShopViewMainPanelDiscount';

/** Asks before a deal of the day is bought. */
@BaseView.registView
export class ShopBuyHeroView extends BaseView {
  override readonly viewRegcfg = popup('ShopBuyHero');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Name: UiText,
    Desc: UiText,
    Hero: HeroItem,
    Num: UiText,
    BtnBuy: UiButton,
  });

  override InitData({ info, index }: Deal): void {
    const { itemId, itemNum, consumeId, consumeNum } = info;
    const { Board, Name, Desc, Hero, Num, BtnBuy } = this.viewNode;
    // Goods that aren't a hero's pieces may find no hero; the description then has no text and the
    // hero cell gets id 0.
    const hero = HeroData.Inst().GetDebrisHeroCfg(itemId);
    Board.SetData(new BoardData(this));
    UH.SetText(Name, Item.GetName(itemId));
    UH.SetText(Desc, hero && LH.GetLangCfgStrById(hero.hero_word));
    UH.SetText(Num, `x${itemNum}`);
    Hero.SetData(hero?.hero_id ?? 0);
    showCost(BtnBuy, consumeId, consumeNum);
    BtnBuy.onClick(() => {
      // If the player can't afford it the window stays open, and no request goes out.
      if (!BagData.Inst().IsItemEnough(consumeId, consumeNum)) return;
      this.closeView();
      ShopCtrl.Inst().SendDailyBuyReqBuy(index, info);
    });
    const data = ShopData.Inst();
    // The place alone proves nothing, since a refresh can put other goods there. Item and count
    // must match too, and a place that is gone or already bought counts as no longer there.
    const isThere = (): boolean => {
      const now = data.DailyBuyInfoItemList[index];
      return now?.itemId === itemId && now.itemNum === itemNum && !now.isBuy;
    };
    this.AddSmartDataCare(data.FlushData, () => isThere() || this.closeView(), 'FlushDailyBuyInfo');
  }
}
