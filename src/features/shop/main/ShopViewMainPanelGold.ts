/*
 * Shows the gold that can be bought, with an advert's place first when one is offered. The panel
 * passes the rows of ShopData to offer, which numbers them and stocks the shelf. Ware fills the
 * parts that each heap has in common and calls sell only for an entry with a row. A tap on the buy
 * button then leads through a dialog to the request.
 */
import { AdType } from '../../../core/enums/Role';
import { Views } from '../../../core/mod/Views';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { showCost } from '../../../ui/widget/currency/showCost';
import { ShopCtrl } from '../ShopCtrl';
import { type ExchangeRow, ShopData } from '../ShopData';
import { Exposure } from './Exposure';
import { Ware, WARE_NODES, WareShelf } from './Ware';

const GOLD_PAGE = 0;

export class ShopViewMainPanelGold extends WareShelf {
  override SetData(): void {
    const data = ShopData.Inst();
    // Until the shop's info has come the shelf is emptied and offer is not called, so no advert's
    // place is fixed too early.
    if (data.ShopInfo) this.offer(AdType.shop_gold, data.GetShopGoldShowList(GOLD_PAGE));
    else this.stock([]);
  }
}

/** Gold for diamonds. */
export class ShopViewMainPanelGoldItem extends Ware<ExchangeRow> {
  override readonly viewNode = nodes(WARE_NODES);
  protected readonly advert = AdType.shop_gold;
  /**
   * Ware adds the place, capped at 6: the first paid row shows JinBi1, the eighth JinBi6, and the
   * advert JinBi0.
   */
  protected readonly heap = 'JinBi';
  protected readonly sign = '';
  protected readonly exposure = new Exposure({ skipsFirst: true });
  private row: ExchangeRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // The row is read when the button is tapped, so one handler serves whatever row the item holds
    // by then.
    this.viewNode.BtnBuy.onClick(() => this.row && ask(this.row));
  }

  protected sell(row: ExchangeRow): void {
    this.row = row;
    UH.SetText(this.viewNode.Value, row.item_num);
    showCost(this.viewNode.BtnBuy, row.exchange_item_id, row.exchange_item_num);
  }
}

function ask({ index, item_id, item_num, exchange_item_id, exchange_item_num }: ExchangeRow): void {
  // The order matters to the text that is filled in: the cost and its name, then the gain and its
  // name.
  const words = [exchange_item_num, Item.GetName(exchange_item_id), item_num, Item.GetName(item_id)];
  Views.Inst().OpenView('DialogTipsView', {
    content: Format(Language.Shop.ShopMainGold.BuyTips, ...words),
    confirmFunc() {
      // Checked on confirming and not on opening, since the balance may change while the dialog
      // stands.
      if (BagData.Inst().IsItemEnough(exchange_item_id, exchange_item_num)) ShopCtrl.Inst().SendShopReqBuy(index, 1);
    },
  });
}
