import { Item, type ItemOptions } from '../../core/model/Item';
import { UH } from '../../ui/res/UIHelper';
import type { Nodes } from '../../ui/view/nodes';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiText } from '../../uikit/UiText';

/** An item as a picture: without its count. */
export const pictured = (item_id: number, options: ItemOptions = {}): Item => Item.Create({ item_id }, options);

/** For the `viewNode` of a view whose package has `Goods`. */
export const GOODS_NODES = { CellShow: ItemCell, NameShow: UiText, DescShow: UiText };

export function showGoods(goods: Nodes<typeof GOODS_NODES>, itemId: number): void {
  goods.CellShow.SetData(pictured(itemId));
  UH.SetText(goods.NameShow, Item.GetName(itemId));
  UH.SetText(goods.DescShow, Item.GetDesc(itemId));
}
