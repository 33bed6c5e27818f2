import { Item } from '../../core/model/Item';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import type { Offer } from '../orders/Offer';
import { payButton } from '../orders/payButton';

export interface Pack extends Offer {
  /** Names its pay guard. */
  key: string;
  /** How many can still be bought, and the words before that number. */
  left: () => number;
  limitText: string;
}

/** A pack for money, of which a day has only so many. */
export class PackItem extends BaseItem {
  override readonly viewNode = nodes({ Limit: UiText, List: UiList, BtnBuy: UiButton, Mask: UiObject });

  override SetData(pack: Pack): void {
    const { Limit, List, BtnBuy, Mask } = this.viewNode;
    const isSoldOut = (): boolean => pack.left() <= 0;
    UH.SetText(Limit, pack.limitText + pack.left());
    List.SetData(Item.DefaultCreateListItem(pack.rewards));
    payButton(BtnBuy, pack.key, pack, { isGrayed: isSoldOut, after: () => !Item.IsGeneBagMax(pack.rewards) });
    BtnBuy.enabled = !isSoldOut();
    Mask.visible = isSoldOut();
  }
}
