/*
 * Shows one exchange row and, on a tap of the price button, asks the server for it. The drawing is
 * kept in showExchange, apart from the view, and works on whatever nodes have the shape of
 * EXCHANGE.
 */
import { BagData } from '../../core/model/BagData';
import { counted, Item } from '../../core/model/Item';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { type Nodes, nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import type { ExchangeRow } from './HorcruxesActivityData';

/** What shows an exchange: the goods, and the price on a button. */
export const EXCHANGE = { Cell: ItemCell, Name: UiText, BtnBuy: UiButton };

/**
 * Draws the first item and the first price of the row; further entries are not shown.
 */
export function showExchange(
  { Cell, Name, BtnBuy }: Nodes<typeof EXCHANGE>,
  { item: [goods], money: [price] }: ExchangeRow,
): void {
  // A row without goods or without a price leaves the nodes as they were.
  if (!goods || !price) return;
  Cell.SetData(counted(goods));
  UH.SetText(Name, Item.GetName(goods.item_id));
  UH.GoldIcon(BtnBuy, price.item_id);
  UH.SetText(BtnBuy, price.num);
}

/** Asks before an exchange. */
@BaseView.registView
export class HorcruxesBuyView extends BaseView {
  override readonly viewRegcfg = popup('HorcruxesBuy');
  override readonly viewNode = nodes({ Board: CommonBoard3, ...EXCHANGE });

  override InitData({ info }: { info: ExchangeRow }): void {
    this.viewNode.Board.SetData(new BoardData(this));
    showExchange(this.viewNode, info);
    this.viewNode.BtnBuy.onClick(() => {
      // Checks the whole price list, not just the entry on the button. One shortage stops the
      // order and leaves the popup open.
      if (!info.money.every(({ item_id, num }) => BagData.Inst().IsItemEnough(item_id, num))) return;
      HorcruxesActivityCtrl.Inst().SendExchange(info.seq, 1);
      this.closeView();
    });
  }
}
