import { COLORS } from '../../../core/enums/Colors';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { ItemColor } from '../../../core/enums/Items';
import { Item, ItemCache } from '../../../core/model/Item';
import { DataHelper } from '../../../core/text/DataHelper';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { BaseItem } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { isHeroPiece, showQuality } from '../../res/itemIcon';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';

/** What a window's package says about one of its slots; 0 switches something off. */
export interface SlotOptions {
  is_num?: number;
  is_click?: number;
}

/** Pieces carry the picture of their hero, which is larger than those of things. */
const PIECE_SCALE = 0.8;

/** What a slot shows of its item, in this order. */
export const CellFlushs: Readonly<Record<string, (cell: ItemCell, item: Item) => void>> = {
  SetIconQua: ({ viewNode }, { item_id }) => showQuality(viewNode.QuaIcon, Item.GetColor(item_id)),

  SetIcon({ viewNode }, item) {
    const isPiece = isHeroPiece(item.item_id);
    viewNode.Icon.setScale(isPiece ? PIECE_SCALE : 1);
    if (!item.IconId) viewNode.Icon.icon = '';
    else UH.SetIcon(viewNode.Icon, item.IconId, isPiece ? ICON_TYPE.ROLE : ICON_TYPE.ITEM, undefined, true);
  },

  SetNum(cell, item) {
    const shown = item.is_num && item.num !== 0 && cell.Config('is_num') !== 0;
    UH.SetText(cell.viewNode.RbTxt, shown ? DataHelper.ConverMoney(item.num) : '');
  },

  MakeGrey(cell, item) {
    cell.grayed = item.is_gray;
    cell.viewNode.Icon.color = item.black_icon ? COLORS.Black : COLORS.White;
  },

  SetPiece({ viewNode }, item) {
    viewNode.PieceShow.visible = isHeroPiece(item.item_id);
  },

  SetSShow({ viewNode }, item) {
    viewNode.SShow.visible = isHeroPiece(item.item_id) && Item.GetColor(item.item_id) === ItemColor.Purple;
  },
};

/** A slot with an item. The item is the slot's own: it goes back to its pool with the slot. */
@widget('CommonItem', 'ItemCell')
export class ItemCell extends BaseItem {
  override readonly viewNode = nodes({
    QuaIcon: EGLoader,
    Icon: EGLoader,
    RbTxt: UiText,
    PieceShow: UiObject,
    SShow: UiObject,
  });
  private item: Item | undefined;
  private options: SlotOptions | undefined;
  private isEmpty = true;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.clicked());
  }

  /** Without an item the slot looks empty, and a tap does nothing. */
  override SetData(item?: Item): void {
    this.isEmpty = item === undefined;
    if (!item) {
      this.clear();
      return;
    }
    this.item = item;
    for (const step of Object.values(CellFlushs)) step(this, item);
  }

  /** The item that the slot showed last. */
  override GetData(): Item | undefined {
    return this.item;
  }

  /** What the package says about this slot: one option, or all of them. */
  Config(): SlotOptions | undefined;
  Config(key: keyof SlotOptions): number | undefined;
  Config(key?: keyof SlotOptions): SlotOptions | number | undefined {
    if (this.customData) this.options ??= JSON.parse(this.customData) as SlotOptions;
    return key ? this.options?.[key] : this.options;
  }

  override onDestroy(): void {
    if (this.item) ItemCache.Destory(this.item);
    this.item = undefined;
    super.onDestroy();
  }

  private clear(): void {
    const { QuaIcon, Icon, RbTxt, PieceShow, SShow } = this.viewNode;
    QuaIcon.icon = '';
    Icon.icon = '';
    UH.SetText(RbTxt, '');
    PieceShow.visible = false;
    SShow.visible = false;
  }

  private clicked(): void {
    const { item } = this;
    if (!item?.item_id || this.isEmpty || !item.is_click || this.Config('is_click') === 0) return;
    Item.OnItemInfo(item.item_id);
  }
}
