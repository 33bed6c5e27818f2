import { ICON_TYPE } from '../../../core/enums/Icons';
import { Item } from '../../../core/model/Item';
import { BagData } from '../../../core/model/BagData';
import { Language } from '../../../core/text/Language';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { BaseView } from '../../view/BaseView';
import { nodes } from '../../view/nodes';
import { popup } from '../../view/popup';
import { BoardData } from '../board/BoardData';
import { CommonBoard3 } from '../board/CommonBoard3';
import { ItemCell } from '../cell/ItemCell';

const MOST = 99;

export interface ArenaItemBuyViewParam {
  /** The goods, with the count that one purchase brings. */
  readonly item: Item;
  /** Of one, in `money_item_id`. */
  readonly price: number;
  readonly money_item_id: number;
  readonly buyFunc: (count: number) => void;
  /** The most that can be bought; 99 when absent. */
  readonly maxNum?: number;
}

/** Buys several of a thing at once. */
@BaseView.registView
export class ArenaItemBuyView extends BaseView {
  override readonly viewRegcfg = popup('FarmShopBuy', 'ArenaItemBuyView');
  override readonly viewNode = nodes({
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
  });
  private count = 1;
  private most = MOST;

  override InitData(param: ArenaItemBuyViewParam): void {
    const { Board, BtnAdd, BtnSubtract, BtnMax, BtnMin, BtnConfirm, Icon1, Icon2 } = this.viewNode;
    this.most = param.maxNum ?? MOST;
    Board.SetData(new BoardData(this));
    for (const icon of [Icon1, Icon2]) UH.SetIcon(icon, Item.GetIconId(param.money_item_id), ICON_TYPE.ITEM);
    BtnAdd.onClick(() => this.choose(param, this.count + 1));
    BtnSubtract.onClick(() => this.choose(param, this.count - 1));
    BtnMax.onClick(() => this.choose(param, this.most));
    BtnMin.onClick(() => this.choose(param, 1));
    BtnConfirm.onClick(() => this.confirm(param));
    this.showGoods(param);
    this.choose(param, 1);
  }

  private showGoods({ item, price }: ArenaItemBuyViewParam): void {
    const { ItemCell: cell, Name, Price, ItemNum, RemainNum } = this.viewNode;
    cell.SetData(item);
    UH.SetText(Price, price);
    UH.SetText(Name, item.Name);
    UH.SetText(ItemNum, Language.Farm.bagNum + Item.GetNum(item.item_id));
    UH.SetText(RemainNum, Language.Farm.RemainNum + this.most);
  }

  private choose({ price }: ArenaItemBuyViewParam, count: number): void {
    this.count = Math.max(1, Math.min(count, this.most));
    UH.SetText(this.viewNode.BuyNum, this.count);
    UH.SetText(this.viewNode.TotalPrice, this.count * price);
  }

  private confirm({ price, money_item_id, buyFunc }: ArenaItemBuyViewParam): void {
    if (!BagData.Inst().IsItemEnough(money_item_id, this.count * price)) return;
    buyFunc(this.count);
    this.closeView();
  }
}
