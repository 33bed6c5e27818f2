/*
 * Sets up the shop's main screen: a board with two tabs, three purses and a background. The board
 * picks its tabs from `boardCfg`, and BoardShop cuts that list down where sales aren't allowed.
 * The goods themselves are filled by the two panel classes.
 */
import { maySell } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { EGLoader } from '../../ui/res/EGLoader';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import type { TabberCfg } from '../../ui/view/ViewCfg';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { CommonBoard1 } from '../../ui/widget/board/CommonBoard1';
import { CommonBoardTab1 } from '../../ui/widget/board/CommonBoardTab1';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { ShopViewMainPanel } from './main/ShopViewMainPanel';
import { ShopViewSalePanel } from './ShopViewSalePanel';

class BoardShop extends CommonBoard1 {
  /** The second tab is all for money, which a package under review must not show. */
  override checkTabberCfg(): readonly TabberCfg[] {
    // Cuts by position, not by name: the sale tab has to stay second, and a third tab would be
    // dropped even where selling is allowed.
    return super.checkTabberCfg().slice(0, maySell() ? 2 : 1);
  }
}

/** The shop's tab of the main menu. */
@BaseView.registView
export class ShopView extends BaseView {
  /**
   * The view is cached, so its panels live on after it closes; ShopPanel therefore asks whether
   * 'ShopView' is open before it refills, and that name must match ViewName.
   */
  override readonly viewRegcfg = {
    UIPackName: 'Shop',
    ViewName: 'ShopView',
    LayerType: ViewLayer.ButtomMain,
    ViewCache: true,
  };
  override readonly viewNode = nodes({
    bg: EGLoader,
    Board: BoardShop,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
  });
  /**
   * Ties the markup components of these names to the classes that drive them.
   */
  override readonly extendsCfg = [
    { ResName: 'ShopBoard', ExtendsClass: BoardShop },
    { ResName: 'ButtonTab', ExtendsClass: CommonBoardTab1 },
  ];
  /**
   * The order matters to BoardShop: whatever may be shown without sales comes first.
   */
  override readonly boardCfg = {
    TabberCfg: [
      { panel: ShopViewMainPanel, viewName: 'ShopViewMainPanel', titleName: Language.Shop.Tab1 },
      {
        panel: ShopViewSalePanel,
        viewName: 'ShopViewSalePanel',
        titleName: Language.Shop.Tab2,
        modKey: Mod.Shop.SaleGift,
      },
    ],
  };

  override InitData(): void {
    const { Currency1, Currency2, Currency3 } = this.viewNode;
    setPurses(Currency1, Currency2, Currency3);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/shop/DaDiShangCheng');
  }
}
