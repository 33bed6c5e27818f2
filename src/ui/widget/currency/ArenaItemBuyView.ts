/*
 * Runs a purchase window: `InitData` hands its nodes to `showPurchase`, which draws the goods and
 * binds the quantity buttons through `counter`. What comes back is a function that reads the
 * chosen number, so the window keeps no copy of it. On confirmation the total price is checked
 * against the bag, the number goes to `buyFunc`, and the window closes.
 */
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { EGLoader } from '../../res/EGLoader';
import { setItemIcon } from '../../res/itemIcon';
import { UH } from '../../res/UIHelper';
import { BaseView } from '../../view/BaseView';
import { type Nodes, nodes } from '../../view/nodes';
import { popup } from '../../view/popup';
import { BoardData } from '../board/BoardData';
import { CommonBoard3 } from '../board/CommonBoard3';
import { ItemCell } from '../cell/ItemCell';
import { counter } from '../counter';

const MOST = 99;

export interface ArenaItemBuyViewParam {
  /** The goods, with the count that one purchase brings. */
  readonly item: Item;
  /** Of one, in `money_item_id`. */
  readonly price: number;
  readonly money_item_id: number;
  /**
   * Gets the number of purchases, not of pieces: goods of 10 pieces bought three times give 3.
   */
  readonly buyFunc: (count: number) => void;
  /** The most that can be bought; 99 when absent. */
  readonly maxNum?: number;
}

export const BUY_NODES = {
  Board: CommonBoard3,
  ItemCell,
  Name: UiText,
  Price: UiText,
  ItemNum: UiText,
  RemainNum: UiText,
  BuyNum: UiText,
  TotalPrice: UiText,
  Icon1: EGLoader,
  Icon2: EGLoader,
  BtnAdd: UiButton,
  BtnSubtract: UiButton,
  BtnMax: UiButton,
  BtnMin: UiButton,
  BtnConfirm: UiButton,
};

/** Shows the goods and lets the player choose how many; the answer tells that number. */
export function showPurchase(
  shown: Nodes<typeof BUY_NODES>,
  { item, price, money_item_id }: Omit<ArenaItemBuyViewParam, 'buyFunc'>,
  most: number,
): () => number {
  shown.ItemCell.SetData(item);
  UH.SetText(shown.Price, price);
  UH.SetText(shown.Name, item.Name);
  UH.SetText(shown.ItemNum, Language.Farm.bagNum + Item.GetNum(item.item_id));
  for (const icon of [shown.Icon1, shown.Icon2]) setItemIcon(icon, money_item_id);
  // `counter` calls this once while binding, so both texts are filled before the first tap, and
  // then after each choice: 3 at a price of 50 shows 150.
  return counter([shown.BtnMin, shown.BtnSubtract, shown.BtnAdd, shown.BtnMax], most, (count) => {
    UH.SetText(shown.BuyNum, count);
    UH.SetText(shown.TotalPrice, count * price);
  });
}

/** Buys several of a thing at once. */
@BaseView.registView
export class ArenaItemBuyView extends BaseView {
  override readonly viewRegcfg = popup('FarmShopBuy', 'ArenaItemBuyView');
  override readonly viewNode = nodes(BUY_NODES);

  override InitData(param: ArenaItemBuyViewParam): void {
    const { Board, RemainNum, BtnConfirm } = this.viewNode;
    // The default replaces only an absent limit.
    const { price, money_item_id, buyFunc, maxNum = MOST } = param;
    const chosen = showPurchase(this.viewNode, param, maxNum);
    Board.SetData(new BoardData(this));
    UH.SetText(RemainNum, Language.Farm.RemainNum + maxNum);
    BtnConfirm.onClick(() => {
      // `chosen()` is read at the tap, not when the window opens. If the currency falls short,
      // `buyFunc` is not called and the window stays open, so the player can choose fewer.
      if (!BagData.Inst().IsItemEnough(money_item_id, chosen() * price)) return;
      buyFunc(chosen());
      this.closeView();
    });
  }
}
