import type { ItemNum } from '../row';
import { text } from '../text';

/** One item; the six item tables are keyed by its id. */
export interface ItemRow {
  id: number;
  name: string;
  description: string;
  /** 0 to 4: none, green, blue, purple, yellow. */
  quality: number;
  color: number;
  icon_id: number;
  show_type: ShowType;
  item_type: ItemType;
  /** Where it comes from: rows of the ways, joined by "|". */
  get_way: string;
  /** What a box holds, and how many of them it gives. */
  gift?: ItemNum[];
  rand_num?: number;
}

export enum ShowType {
  Normal,
  HeroPiece,
  Fish,
  FishTool,
  FishBait,
  WeaponPiece,
}

export enum ItemType {
  Normal,
  Currency,
  AnyPiece,
  HeroPiece,
  Gene,
  WeaponPiece,
  Fish,
  Box = 11,
}

export type ItemTable<Row extends ItemRow = ItemRow> = Record<string, Row>;

export function keyed<Row extends ItemRow>(rows: readonly Row[]): ItemTable<Row> {
  return Object.fromEntries(rows.map((row) => [String(row.id), row]));
}

/** A row from what tells one item from another. Its frame has the colour of its quality, and its icon its own id. */
export function itemRow(
  id: number,
  quality: number,
  name: readonly [sc: string, en: string],
  rest: Pick<ItemRow, 'description' | 'item_type'> & Partial<ItemRow>,
): ItemRow {
  return {
    id,
    name: text(`item_name_${id}`, ...name),
    quality,
    color: quality,
    icon_id: id,
    show_type: ShowType.Normal,
    get_way: '',
    ...rest,
  };
}
