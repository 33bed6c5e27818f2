import { type PB_ItemData, PB_SCRaFarminginfo, PB_SCRaFarmingRet } from '#proto';
import { CreateSMD, flip, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { DataBase } from '../../../core/net/DataBase';

type Table = StartTables['CfgCultivate'];

/** This chain counts money, in hundredths. */
const MONEY_CHAIN = 8;

/** Where a chain of tasks stands. */
export interface ChainStep {
  readonly row: Table['mission'][number];
  /** Both in the unit that the player reads. */
  readonly value: number;
  readonly target: number;
}

class CultivateResultData {
  Info = PB_SCRaFarminginfo.create();
  CellRet = PB_SCRaFarmingRet.create();
}

class CultivateFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushCellAni = false;
}

/** The planting day: quests give saplings, and each sapling opens a cell of a board of five by five. */
export class CultivateData extends DataBase {
  readonly FlushData = CreateSMD(CultivateFlushData);
  private readonly ResultData = new CultivateResultData();
  /** From the moment a planting is sent until its reward is shown. */
  IsOpenCell = false;
  /** That reward, held back while the cell opens. */
  itemList: readonly PB_ItemData[] = [];

  OnCultivateInfo(info: PB_SCRaFarminginfo): void {
    this.ResultData.Info = info;
    flip(this.FlushData, 'FlushInfo');
  }

  OnCultivateOpenCell(result: PB_SCRaFarmingRet): void {
    this.ResultData.CellRet = result;
    flip(this.FlushData, 'FlushCellAni');
  }

  get Info(): PB_SCRaFarminginfo {
    return this.ResultData.Info;
  }

  /** The cell that the last planting has opened. */
  get CellIndexAni(): number {
    return this.ResultData.CellRet.param[0] ?? 0;
  }

  /** Of all boards of the event together. */
  get CellCount(): number {
    return this.Info.cellCount;
  }

  get CellCountIsFetch(): boolean {
    return this.Info.cellCountIsFetch;
  }

  get CellList(): readonly boolean[] {
    return this.Info.cellList;
  }

  GetShopList(): Table['shop'] {
    return Cfg.CfgCultivate?.shop ?? [];
  }

  GetCultivateCfg(): Table['cultivate'] {
    return Cfg.CfgCultivate?.cultivate ?? [];
  }

  GetCultivateRewardCfg(): Table['cultivate_reward'] {
    return Cfg.CfgCultivate?.cultivate_reward ?? [];
  }

  GetOther(): Table['other'][number] | undefined {
    return Cfg.CfgCultivate?.other[0];
  }

  GetTaskCfg(chain: number, step: number): Table['mission'][number] | undefined {
    return Cfg.CfgCultivate?.mission.find((row) => row.mission_type === chain && row.mis_seq === step);
  }

  /** The chains that have a step left. */
  GetTaskListCfg(): ChainStep[] {
    const chains = new Set(Cfg.CfgCultivate?.mission.map((row) => row.mission_type));
    return [...chains].flatMap((chain) => {
      const { taskSeq = 0, taskTypeProgress = 0 } = this.Info.taskList[chain] ?? {};
      const row = this.GetTaskCfg(chain, taskSeq);
      const unit = chain === MONEY_CHAIN ? 100 : 1;
      return row ? { row, value: taskTypeProgress / unit, target: row.param1 / unit } : [];
    });
  }

  override onSwitch(): void {
    this.IsOpenCell = false;
    this.itemList = [];
    this.OnCultivateInfo(PB_SCRaFarminginfo.create());
  }
}
