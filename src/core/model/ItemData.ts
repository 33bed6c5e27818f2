import { Cfg } from '../config/Cfg';
import { ITEM_BIG_TYPE } from '../enums/Items';
import type { ItemRow } from '../config/StartTables';

/** The item tables in the order in which they are searched, which is also the order of `ITEM_BIG_TYPE`. */
const tables = () => [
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
