import { type PB_ItemData, PB_SCRaFarminginfo, type PB_SCRaFarmingRet } from '#proto';
import { CreateSMD, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { DataBase } from '../../../core/net/DataBase';
import type { Quest } from '../Quest';

type Table = StartTables['CfgCultivate'];

/** This chain counts money, in hundredths. */
const MONEY_CHAIN = 8;

class CultivateFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushCellAni = false;
}

/** The planting day: quests give saplings, and each sapling opens a cell of a board of five by five. */
export class CultivateData extends DataBase {
  readonly FlushData = CreateSMD(CultivateFlushData);
  Info = PB_SCRaFarminginfo.create();
  /** The cell that the last planting has opened. */
  CellIndexAni = 0;
  /** From the moment a planting is sent until its reward is shown. */
  IsOpenCell = false;
  /** That reward, held back while the cell opens. */
  itemList: readonly PB_ItemData[] = [];

  OnCultivateInfo(info: PB_SCRaFarminginfo): void {
    this.Info = info;
    this.FlushData.FlushInfo = !this.FlushData.FlushInfo;
  }

  OnCultivateOpenCell({ param }: PB_SCRaFarmingRet): void {
    this.CellIndexAni = param[0] ?? 0;
    this.FlushData.FlushCellAni = !this.FlushData.FlushCellAni;
  }

  GetOther(): Table['other'][number] | undefined {
    return Cfg.CfgCultivate?.other[0];
  }

  /** The step at which each unfinished chain stands; its `seq` is the chain. */
  GetTaskListCfg(): Quest[] {
    const steps = Cfg.CfgCultivate?.mission.filter(
      (row) => row.mis_seq === (this.Info.taskList[row.mission_type]?.taskSeq ?? 0),
    );
    return (steps ?? []).map(({ mission_type: chain, describe, param1, item }) => {
      const unit = chain === MONEY_CHAIN ? 100 : 1;
      const value = (this.Info.taskList[chain]?.taskTypeProgress ?? 0) / unit;
      return { seq: chain, word: describe, value, target: param1 / unit, isFetch: false, rewards: item };
    });
  }

  override onSwitch(): void {
    this.IsOpenCell = false;
    this.itemList = [];
    this.OnCultivateInfo(PB_SCRaFarminginfo.create());
  }
}
