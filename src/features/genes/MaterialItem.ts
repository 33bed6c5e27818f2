import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { BaseItemGL } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';

/** A picture and a number: an item, and how many of it. */
export class MaterialItem extends BaseItemGL {
  override SetData({ item_id, num }: CfgItem): void {
    UH.GoldIcon(this, item_id);
    this.text = String(num);
  }

  ShowHeld(item_id: number): void {
    this.SetData({ item_id, num: Item.GetNum(item_id) });
  }
}
