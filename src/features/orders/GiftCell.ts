/*
 * Fills one reward cell: the icon comes from an item built out of the reward, while two labels
 * share the name and count according to whether it is a hero's piece.
 */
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

/** A reward of an offer. A hero's piece shows its name, and its count below that. */
export class GiftCell extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Num: UiText, HeroNum: UiText });

  override SetData(reward: ItemNum): void {
    super.SetData(reward);
    const { Cell, Num, HeroNum } = this.viewNode;
    const isPiece = isHeroPiece(reward.item_id);
    Cell.SetData(Item.Create(reward));
    // Size and both texts are set on either path, so a cell given another reward keeps nothing of
    // the last one.
    Num.fontSize = isPiece ? NAME_SIZE : COUNT_SIZE;
    UH.SetText(Num, isPiece ? Item.GetName(reward.item_id) : this.countOf(reward));
    UH.SetText(HeroNum, isPiece ? `x${reward.num}` : '');
  }

  /**
   * A subclass can change the count shown here; a hero's piece bypasses it and shows `reward.num`
   * directly.
   */
  protected countOf({ num }: ItemNum): number {
    return num;
  }
}
