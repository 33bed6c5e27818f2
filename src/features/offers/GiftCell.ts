import type { ItemNum } from '../../../config/row';
import { Item } from '../../core/model/Item';
import { BaseItem } from '../../ui/list/BaseItem';
import { isHeroPiece } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiText } from '../../uikit/UiText';

const NAME_SIZE = 37;
const COUNT_SIZE = 40;

/** How many things a reward gives; a box counts by what is drawn from it. */
export const countOf = ({ item_id, num }: ItemNum): number => num * (Item.GetConfig(item_id)?.rand_num ?? 1);

/** A reward of an offer. A hero's piece shows its name, and its count below that. */
export class GiftCell extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Num: UiText, Num2: UiText });

  override SetData(reward: ItemNum): void {
    super.SetData(reward);
    const { Cell, Num, Num2 } = this.viewNode;
    const isPiece = isHeroPiece(reward.item_id);
    Cell.SetData(Item.Create(reward));
    Num.fontSize = isPiece ? NAME_SIZE : COUNT_SIZE;
    UH.SetText(Num, isPiece ? Item.GetName(reward.item_id) : countOf(reward));
    UH.SetText(Num2, isPiece ? `x${reward.num}` : '');
  }
}
