import type { ItemNum } from '../row';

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
