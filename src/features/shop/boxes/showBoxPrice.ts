import { Item } from '../../../core/model/Item';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { showCost } from '../../../ui/widget/currency/showCost';
import { UiButton } from '../../../uikit/UiButton';
import { type BoxPrice, ShopData } from '../ShopData';

/** The keys of a box once the player holds some, else its price; the key's picture only when they are enough. */
export function showBoxPrice(button: UiButton, price: BoxPrice): void {
  const keys = Item.GetNum(price.buy_item_id2);
  showCost(button, price.buy_item_id1, keys > 0 ? `${keys}/${price.buy_item_num2}` : price.buy_item_num1);
  const icon = button.getChild('icon');
  if (icon instanceof EGLoader && ShopData.Inst().HasKeys(price)) setItemIcon(icon, price.buy_item_id2);
}
