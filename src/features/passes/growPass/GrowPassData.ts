/*
 * Joins three sources into the rows of one stage: the config table gives the steps, the last
 * message gives flags for paid lines and claimed rewards, and the role's level gives the progress.
 * Rows are built anew at each call and nothing is cached, so a new level or message counts at
 * once.
 */
import type { PB_SCGrowthFundInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { RechargeType } from '../../../core/enums/Orders';
import { hasReward, type PassTrackRow, trackRows, trackSteps } from '../../../core/model/passTrack';
import { RoleData } from '../../../core/model/RoleData';
import { InfoData } from '../../../core/net/InfoData';
import { bit } from '../../../core/util/bit';
import type { Sale } from '../../orders/payButton';

type Table = StartTables['CfgGrowPass'];

const LINES = [0, 1, 2];
const STAGES = [0, 1];

/** The growth fund: a track without end of time, along the role's levels. Each of its two stages has its own paid lines. */
export class GrowPassData extends InfoData<PB_SCGrowthFundInfo> {
  setGrowPassInfo(info: PB_SCGrowthFundInfo): void {
    this.SetInfo(info);
  }

  GetRoleLevel(): number {
    return RoleData.Inst().InfoRoleLevel;
  }

  GetGrowPassCfg(stage: number): Table['grow_pass_set'] {
    return Cfg.CfgGrowPass?.grow_pass_set.filter(({ type }) => type === stage) ?? [];
  }

  GetOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgGrowPass?.other[0];
  }

  /**
   * The level must exceed the last one of stage 0: if that is 50, level 50 gives false and 51
   * true. With no rows the limit is Infinity, so the answer is false.
   */
  IsTwoStage(): boolean {
    return this.GetRoleLevel() > (this.GetGrowPassCfg(0).at(-1)?.level ?? Infinity);
  }

  IsActive(stage: number, line: number): boolean {
    return line === 0 || bit.hasflag(this.Info?.activeFlag ?? 0, LINES.length * stage + line);
  }

  /**
   * The flags are kept by line and not by stage, so a seq must not occur in both stages.
   */
  IsGetPrize(line: number, seq: number): boolean {
    return bit.hasflag(this.Info?.fetchFlag[line] ?? 0, seq);
  }

  GetListData(stage: number): PassTrackRow[] {
    const steps = trackSteps(this.GetGrowPassCfg(stage));
    // isFetch follows the order of steps, one entry for each, so the two can be matched by index.
    const lines = LINES.map((line) => ({
      isActive: this.IsActive(stage, line),
      isFetch: steps.map(({ seq }) => this.IsGetPrize(line, seq)),
    }));
    return trackRows(steps, lines, this.GetRoleLevel());
  }

  /** The order names the stage, too: else a buyer on the second one might get the first. */
  GetSale(stage: number, line: number): Sale {
    const { price1 = 0, price2 = 0 } = this.GetOtherCfg() ?? {};
    return {
      type: RechargeType.BUY_TYPE_GROWTH_FUND,
      seq: line,
      param2: stage,
      price: line === 1 ? price1 : price2,
      name: 8,
    };
  }

  /**
   * Counts a stage as 1 however many rewards wait in it, so the sum over both stages is 2 at most.
   */
  GetAwardRed(stage: number): number {
    return this.GetListData(stage).some(hasReward) ? 1 : 0;
  }

  GetAllRed(): number {
    return STAGES.reduce((sum, stage) => sum + this.GetAwardRed(stage), 0);
  }
}
