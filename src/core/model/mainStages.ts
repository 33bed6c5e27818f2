/*
 * Looks up main stages in the config by `barrier_id`; without the table there is no row and the
 * count is 0.
 */
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';

type MainStageRow = StartTables['CfgBarrierInfoData']['Main_info'][number];

export function mainStageRow(stage: number): MainStageRow | undefined {
  return Cfg.CfgBarrierInfoData?.Main_info.find((row) => row.barrier_id === stage);
}

export function mainStageCount(): number {
  return Cfg.CfgBarrierInfoData?.Main_info.length ?? 0;
}
