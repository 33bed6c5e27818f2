import { numbers } from '../../../config/row';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod, type ModGroup } from '../../core/mod/Mod';
import { DataBase } from '../../core/net/DataBase';
import { Language } from '../../core/text/Language';
import { ActivityData } from '../activity/ActivityData';

type WayRow = StartTables['CfgGetWayData']['get_way'][number];
export type GetWay = Pick<WayRow, 'desc' | 'open_panel'>;

/** Where items come from, as far as the player can go there now. */
export class GetWayData extends DataBase {
  /** `ways` are ids joined by "|". An item that only closed activities give has one entry, which leads nowhere. */
  GetWayList(ways: string | number): GetWay[] {
    const table = Cfg.CfgGetWayData?.get_way ?? [];
    const rows = numbers(ways).flatMap((id) => table.filter((row) => row.id === id));
    const open = rows.filter((row) => this.isOpen(row));
    if (open.length > 0 || !rows.some((row) => row.act_type)) return open;
    return [{ desc: Language.Common.ActShow, open_panel: 0 }];
  }

  /** The first group that holds the key. */
  getModGroup(modKey: number): ModGroup | undefined {
    return Object.values<ModGroup>(Mod).find((group) => Object.values(group).includes(modKey));
  }

  override onSwitch(): void {}

  private isOpen({ open_panel, act_type }: WayRow): boolean {
    const group = open_panel ? this.getModGroup(open_panel) : undefined;
    if (!group || !isModOpen(group['View'] ?? 0)) return false;
    return !act_type || ActivityData.Inst().IsOpen(act_type);
  }
}
