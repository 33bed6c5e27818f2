/*
 * Draws one row of an event's shop: the good, how many are left, and a button with the price and
 * its currency's icon. The row decides nothing about the purchase itself; a tap just runs the
 * `buy` of the exchange it shows at that moment.
 */
import type { ItemNum } from '../../../config/row';
import { ICON_TYPE } from '../../core/enums/Icons';
import { counted, Item } from '../../core/model/Item';
import { Format } from '../../core/text/TextHelper';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BaseItem } from '../list/BaseItem';
import { IconGeterFuncs } from '../res/icons';
import { UH } from '../res/UIHelper';
import { nodes } from '../view/nodes';
import { ItemCell } from '../widget/cell/ItemCell';

/** A good that an event sells for its own currency. */
export interface Exchange {
  readonly goods: ItemNum | undefined;
  readonly price: ItemNum | undefined;
  readonly left: number;
  /** Says how many are left, at "{0}". */
  readonly leftText: string;
  /**
   * Gets no argument, so it has to know by itself which good is meant.
   */
  readonly buy: () => void;
}

export class ExchangeItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, TimesShow: UiText, BtnBuy: UiButton, Geted: UiObject });
  private exchange: Exchange | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBuy.onClick(() => this.exchange?.buy());
  }

  override SetData(exchange: Exchange): void {
    super.SetData(exchange);
    const { Cell, TimesShow, BtnBuy, Geted } = this.viewNode;
    const { goods, price, left, leftText } = exchange;
    this.exchange = exchange;
    Cell.SetData(counted(goods));
    // A count below zero is written as 0; the two lines on visibility treat it as sold out too.
    UH.SetText(TimesShow, Format(leftText, Math.max(0, left)));
    UH.SetText(BtnBuy, price?.num);
    // Without a price the icon is looked up for item id 0, and the button's text is set from
    // undefined.
    BtnBuy.icon = IconGeterFuncs[ICON_TYPE.ITEM](Item.GetIconId(price?.item_id ?? 0));
    // Exactly one of the button and the sold-out mark is visible: at 1 left the button, at 0 the
    // mark.
    BtnBuy.visible = left > 0;
    Geted.visible = left <= 0;
  }
}

/** For the `extendsCfg` of a view whose package exports `ExchangeItem`. */
export const EXCHANGE_CLASS = { ResName: 'ExchangeItem', ExtendsClass: ExchangeItem };
