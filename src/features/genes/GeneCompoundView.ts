/*
 * Sells genes for materials through the shop: two rows of the shop's table become cards, and a tap
 * on a card's button sends a purchase of one. A change of the bag's items rebuilds the list, which
 * brings the held amounts and red dots up to date.
 */
import { BagData } from '../../core/model/BagData';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { ShopCtrl } from '../shop/ShopCtrl';
import { type ExchangeRow, ShopData } from '../shop/ShopData';
import { MaterialItem } from './MaterialItem';

/** The page of the shop's table that sells genes. */
const GENE_PAGE = 1;

/** One gene for some materials. */
class CompoundItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Name: UiText, Held: MaterialItem, BtnBuy: UiButton, RedPoint });
  /**
   * The shop row that a tap buys; `SetData` replaces it whenever the card is filled.
   */
  private index = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBuy.onClick(() => {
      // A full gene bag stops the request. The handler is added once and reads `index` at the tap,
      // so a refilled card buys its newest row.
      if (!HeroData.Inst().IsGeneBagMax()) ShopCtrl.Inst().SendShopReqBuy(this.index, 1);
    });
  }

  override SetData({ index, item_id, exchange_item_id, exchange_item_num }: ExchangeRow): void {
    const { Cell, Name, Held, BtnBuy, RedPoint } = this.viewNode;
    this.index = index;
    Cell.SetData(Item.Create({ item_id }));
    UH.SetText(Name, Item.GetName(item_id));
    Held.ShowHeld(exchange_item_id);
    UH.GoldIcon(BtnBuy, exchange_item_id);
    UH.SetText(BtnBuy, `x${exchange_item_num}`);
    // `SetNum` takes a number, so the comparison becomes 1 or 0: with a price of 10, holding 10
    // gives 1 and holding 9 gives 0.
    RedPoint.SetNum(Number(Item.GetNum(exchange_item_id) >= exchange_item_num));
  }
}

/** Makes a random gene of materials; the better one stands first. */
@BaseView.registView
export class GeneCompoundView extends BaseView {
  override readonly viewRegcfg = popup('GeneCompound');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  /**
   * `MaterialItem` is registered as well because it sits inside the card.
   */
  override readonly extendsCfg = [
    { ResName: 'CompoundItem', ExtendsClass: CompoundItem },
    { ResName: 'MaterialItem', ExtendsClass: MaterialItem },
  ];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'OtherChange');
  }

  override InitUI(): void {
    // Rows [a, b, c] become [b, a]. `reverse` works in place, so the copy that `slice` makes also
    // keeps the shop's own list in order.
    this.viewNode.List.SetData(ShopData.Inst().GetShopGoldShowList(GENE_PAGE).slice(0, 2).reverse());
  }
}
