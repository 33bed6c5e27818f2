import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import type { ITEM_BIG_TYPE } from '../enums/Items';

/** Plain numbers where the tables have kinds of their own. */
type Numbers<Row> = { readonly [K in keyof Row]: Row[K] extends number ? number : Row[K] };

/** A row of any item table; only genes have all of the columns. */
export type ItemRow = Numbers<StartTables['CfgOtherData'][string] & Partial<StartTables['CfgEene'][string]>>;

/** The item tables in the order in which they are searched, which is also the order of `ITEM_BIG_TYPE`. */
const tables = (): (Readonly<Record<string, ItemRow>> | undefined)[] => [
  Cfg.CfgOtherData,
  Cfg.CfgDebrisData,
  Cfg.CfgGift,
  Cfg.CfgEene,
  Cfg.CfgRandomDna,
  Cfg.CfgFishItemData,
];

/** Finds an item's row. */
export class ItemData {
  static GetConfig(itemId: number): ItemRow | undefined {
    for (const table of tables()) {
      const row = table?.[itemId];
      if (row) return row;
    }
    return undefined;
  }

  /** Which table holds the item. */
  static GetBigType(itemId: number): ITEM_BIG_TYPE | undefined {
    const at = tables().findIndex((table) => table?.[itemId] !== undefined);
    return at < 0 ? undefined : at;
  }
}
