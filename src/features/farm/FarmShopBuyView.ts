/*
 * Opens the purchase popup for one farm offer. InitData turns the offer into an item and a price
 * in gold, and showPurchase fills the shared BUY_NODES from them.
 */
import { CommonId } from '../../core/enums/Items';
import { Item } from '../../core/model/Item';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { BUY_NODES, showPurchase } from '../../ui/widget/currency/ArenaItemBuyView';
import { UiButton } from '../../uikit/UiButton';
import type { FarmOffer } from './FarmData';

/**
 * The upper limit that showPurchase gets for the quantity.
 */
const MOST = 999;

/** Chooses a quantity. Nothing is for sale yet, so confirming does nothing. */
@BaseView.registView
export class FarmShopBuyView extends BaseView {
  override readonly viewRegcfg = popup('FarmShopBuy');
  override readonly viewNode = nodes({ ...BUY_NODES, BtnClose: UiButton });

  override InitData({ reward_item, reward_param, price1 }: FarmOffer): void {
    // The offer's reward_param becomes the item's own number, apart from the quantity the player
    // chooses.
    const item = Item.Create({ item_id: reward_item, num: reward_param }, { is_num: true });
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnClose.onClick(() => this.closeView());
    showPurchase(this.viewNode, { item, price: price1, money_item_id: CommonId.Gold }, MOST);
  }
}
