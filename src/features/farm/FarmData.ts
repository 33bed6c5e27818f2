import type { PB_RoleInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { RoleData } from '../../core/model/RoleData';
import { InfoData } from '../../core/net/InfoData';

type Table = StartTables['CfgFarm'];
export type FarmOffer = Table['shop'][number];

export enum FarmItemId {
  Manure,
  Herbicide,
  Kettle,
  Sickle,
  Hoe,
}

/** What each tool shows on the pot that it is dropped on. */
export const FarmItemEffectid: Readonly<Record<FarmItemId, number>> = {
  [FarmItemId.Manure]: 1208115,
  [FarmItemId.Herbicide]: 1208116,
  [FarmItemId.Kettle]: 1208117,
  [FarmItemId.Sickle]: 1208118,
  [FarmItemId.Hoe]: 1208119,
};

export enum FitmentItemType {
  Sprinkler,
  Pipeline,
  Weeding,
}

export interface Fitment {
  readonly type: FitmentItemType;
  readonly price: number;
}

const ROWS = 3;
const COLUMNS = 4;
const PAGE = ROWS * COLUMNS;

/** The place of a point along evenly spaced fields, each with a margin before it; -1 in a gap or outside. */
function fieldAt(
  at: number,
  count: number,
  { size, margin, apart }: { size: number; margin: number; apart: number },
): number {
  const field = Math.floor((at + margin) / apart);
  return at >= 0 && field < count && at - field * apart <= size ? field : -1;
}

/** The farm is not open to players yet. No server speaks of it: its screens show the table and the player's own role. */
export class FarmData extends InfoData<{ roleInfo: PB_RoleInfo }> {
  onFarmInfo(info: { roleInfo: PB_RoleInfo }): void {
    this.SetInfo(info);
  }

  /** Whose farm is shown. */
  get InfoRoleInfo(): PB_RoleInfo | undefined {
    return this.Info?.roleInfo ?? RoleData.Inst().ResultData.RoleInfo?.roleinfo ?? undefined;
  }

  /** The pots of a page, row by row. */
  GetGreenhouseListCfg(page: number): Table['greenhouse'][] {
    const pots = Cfg.CfgFarm?.greenhouse.slice(page * PAGE) ?? [];
    return Array.from({ length: ROWS }, (_, row) => pots.slice(row * COLUMNS, (row + 1) * COLUMNS));
  }

  GetGreenhouseMaxPage(): number {
    return Math.ceil((Cfg.CfgFarm?.greenhouse.length ?? 0) / PAGE) - 1;
  }

  GetShopListCfg(page: number): FarmOffer[] {
    return Cfg.CfgFarm?.shop.filter((offer) => offer.page === page) ?? [];
  }

  GetRenovationListCfg(): Fitment[] {
    const other = Cfg.CfgFarm?.other[0];
    const prices = other ? [other.machine_item1, other.machine_item2, other.machine_item3] : [];
    return prices.map(([price], type) => ({ type, price: price?.num ?? 0 }));
  }

  /** The pot under a point, counted from the upper left corner of the first one. */
  GetItemInfoByPos(x: number, y: number): { row: number; column: number } {
    return {
      row: fieldAt(y, ROWS, { size: 210, margin: 20, apart: 248 }),
      column: fieldAt(x, COLUMNS, { size: 140, margin: 16, apart: 173 }),
    };
  }
}
