import { PB_SCTerritoryInfo } from '#proto';
import { DataHelper } from '../../src/core/text/DataHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { TerritoryRetType } from '../../src/features/territory/TerritoryConfig';
import { TerritoryData } from '../../src/features/territory/TerritoryData';

export const rival = { roleId: 3, name: DataHelper.StringToByte('OldOak'), headPicId: 3, headFrame: 1 };

const RESOURCES = [3, 12, 7, 17, 24];

/** Carts of both sides pull on all five rails of the land on show; each load has come so far, from 0 to 1. */
export function fillLand(...parts: number[]): void {
  const data = TerritoryData.Inst();
  const itemList = parts.map((part, index) => ({
    index,
    seq: RESOURCES[index] ?? 1,
    pos: part * data.CfgOtherGridMax,
    defenderNum: 2,
    defenderEfficiency: index % 2 ? 3 : 9,
    attackerNum: 4,
    attackerEfficiency: 5,
    attackerInfo: rival,
    endTime: TimeCtrl.Inst().ServerTime + 3000,
  }));
  data.SetTerritoryInfo(PB_SCTerritoryInfo.create({ reason: TerritoryRetType.fetch_item, itemList }));
}
