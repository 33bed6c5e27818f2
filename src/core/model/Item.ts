import {
  ITEM_BIG_TYPE,
  ITEM_SHOW_TYPE,
  ItemColor,
  QualityColor,
  QualityColorOL,
  QualityColorOLStr,
  QualityColorStr,
} from '../enums/Items';
import { Views } from '../mod/Views';
import { ItemPool } from '../pool/ObjectPool';
import { LH } from '../text/LH';
import { TextHelper } from '../text/TextHelper';
import { BagData } from './BagData';
import type { CfgItem } from './CfgItem';
import { pieceIcon } from './heroRows';
import { ItemData, type ItemRow } from './ItemData';
import { OwnedHeroes } from './OwnedHeroes';

/** An item in any of the forms that messages and tables have for it. */
export interface ItemRecord {
  readonly item_id?: number;
  readonly itemId?: number;
  readonly num?: number;
  readonly itemNum?: number;
}

/** How a slot shows its item. */
export interface ItemOptions {
  /** Greyed. */
  is_gray?: boolean;
  black_icon?: boolean;
  /** A tap tells about the item. */
  is_click?: boolean;
  /** With the amount. */
  is_num?: boolean;
}

/** The views that tell about items, by the item's kind; all others have `ItemInfoView`. */
export const CellClicks: Readonly<Partial<Record<ITEM_BIG_TYPE, 'CardDebrisView'>>> = {
  [ITEM_BIG_TYPE.DEBRIS]: 'CardDebrisView',
};

const idOf = (record: ItemRecord): number => record.item_id ?? record.itemId ?? 0;

/** Everything but the known qualities looks like no quality. */
const colored = <T>(colors: Readonly<Record<ItemColor, T>>, itemId: number): T =>
  colors[Item.GetColor(itemId)] ?? colors[ItemColor.None];

/** One item as a slot shows it. The statics tell about any item by its id. */
export class Item {
  vo: ItemRecord = {};
  item_id = 0;
  num = 0;
  is_gray = false;
  black_icon = false;
  is_click = true;
  is_num = false;

  static readonly GetConfig = ItemData.GetConfig;
  static readonly GetBigType = ItemData.GetBigType;

  static GetName(itemId: number): string {
    return textOf(itemId, 'name');
  }

  static GetDesc(itemId: number): string {
    return textOf(itemId, 'description');
  }

  /** What a box may hold; empty for any other item. */
  static GetGiftlist(itemId: number): readonly CfgItem[] {
    return ItemData.GetConfig(itemId)?.gift ?? [];
  }

  static GetColor(itemId: number): ItemColor {
    const row = ItemData.GetConfig(itemId);
    return row?.quality || row?.color || ItemColor.None;
  }

  static GetShowType(itemId: number): ITEM_SHOW_TYPE {
    return ItemData.GetConfig(itemId)?.show_type ?? ITEM_SHOW_TYPE.NORMAL;
  }

  static GetItemType(itemId: number): number {
    return ItemData.GetConfig(itemId)?.item_type ?? 0;
  }

  static GetIconId(itemId: number): number | string {
    const row = ItemData.GetConfig(itemId);
    if (row?.show_type === ITEM_SHOW_TYPE.HERO_PIECE) return pieceIcon(itemId);
    return row?.icon_id || row?.color || 0;
  }

  static GetNum(itemId: number): number {
    return BagData.Inst().GetItemNum(itemId);
  }

  static QuaNameOL(itemId: number, width: number): string {
    return TextHelper.RichTextOutLine(quaName(itemId), colored(QualityColorOLStr, itemId), width);
  }

  static QuaColor(itemId: number): number {
    return colored(QualityColor, itemId);
  }

  static QuaColorOL(itemId: number): number {
    return colored(QualityColorOL, itemId);
  }

  /** True when a gene is among them, or can come out of a pack among them. */
  static IsGeneItem(records: readonly ItemRecord[]): boolean {
    return records.some((record) => {
      const type = ItemData.GetBigType(idOf(record));
      if (type === ITEM_BIG_TYPE.GIFT) return Item.IsGeneItem(Item.GetGiftlist(idOf(record)));
      return type === ITEM_BIG_TYPE.GENE || type === ITEM_BIG_TYPE.RANDOM_DNA;
    });
  }

  /** True, and the player is told, when no gene fits any more and, with records, one is among them. */
  static IsGeneBagMax(records?: readonly ItemRecord[]): boolean {
    return (!records || Item.IsGeneItem(records)) && OwnedHeroes.Inst().genesFull();
  }

  /** Opens what tells about the item. */
  static OnItemInfo(itemId: number): void {
    const type = ItemData.GetBigType(itemId);
    Views.Inst().OpenView((type === undefined ? undefined : CellClicks[type]) ?? 'ItemInfoView', itemId);
  }

  static Create(record: ItemRecord, options: ItemOptions = {}): Item {
    return ItemPool.Get(Item).init(record, options);
  }

  static DefaultCreateListItem(
    records: readonly ItemRecord[],
    options: ItemOptions = { is_gray: false, is_click: true, is_num: true },
  ): Item[] {
    return records.map((record) => Item.Create(record, options));
  }

  get ItemId(): number {
    return this.item_id;
  }

  get IsClick(): boolean {
    return this.is_click;
  }

  get IsNum(): boolean {
    return this.is_num;
  }

  get BigType(): ITEM_BIG_TYPE | undefined {
    return Item.GetBigType(this.item_id);
  }

  get Name(): string {
    return Item.GetName(this.item_id);
  }

  get IconId(): number | string {
    return Item.GetIconId(this.item_id);
  }

  get QuaName(): string {
    return quaName(this.item_id);
  }

  /** Every value is set anew, whatever the item was before. */
  init(record: ItemRecord, options: ItemOptions): this {
    this.vo = record;
    this.item_id = idOf(record);
    this.num = record.num ?? record.itemNum ?? 0;
    this.is_gray = options.is_gray ?? false;
    this.black_icon = options.black_icon ?? false;
    this.is_click = options.is_click ?? true;
    this.is_num = options.is_num ?? false;
    return this;
  }

  reInit(): void {}

  /** What it held stays until `init` sets it anew. */
  onPoolReset(): void {}
}

/** An item for a slot that shows its amount; without one the slot is empty. */
export const counted = (record: ItemRecord | undefined): Item | undefined =>
  record && Item.Create(record, { is_num: true });

function textOf(itemId: number, column: keyof ItemRow & ('name' | 'description')): string {
  const id = ItemData.GetConfig(itemId)?.[column];
  return id ? LH.GetLangCfgStrById(id) : '';
}

function quaName(itemId: number): string {
  return TextHelper.ColorStr(Item.GetName(itemId), colored(QualityColorStr, itemId));
}

/** Gives items out and takes them back. */
export class ItemCache {
  /** The kind is part of the call's form; it changes nothing. */
  static Create(_kind: number, record: ItemRecord, options?: ItemOptions): Item {
    return Item.Create(record, options);
  }

  static Destory(item: Item): void {
    ItemPool.Push(item);
  }
}
