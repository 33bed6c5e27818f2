import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';

/** True when the bag holds less than is needed; the player has then been told so. */
export function lacks(itemId: number, num = 1): boolean {
  if (Item.GetNum(itemId) >= num) return false;
  Views.Inst().Center(Item.GetName(itemId) + Language.Mining.ItemNotTip);
  return true;
}
