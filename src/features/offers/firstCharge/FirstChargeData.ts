import { PB_SCFirstRechargeInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { InfoData } from '../../../core/net/InfoData';

/** The present for a player's first payment. */
export class FirstChargeData extends InfoData<PB_SCFirstRechargeInfo> {
  setFirstChargeInfo(info: PB_SCFirstRechargeInfo): void {
    this.SetInfo(info);
  }

  GetFirstChargeCfg(): StartTables['CfgFirstCharge']['shouchong'][number] | undefined {
    return Cfg.CfgFirstCharge?.shouchong[0];
  }

  /** The player has paid for something. */
  GetInfoActive(): boolean {
    return this.Info?.isActive ?? false;
  }

  GetInfoFetch(): boolean {
    return this.Info?.isFetch ?? false;
  }

  /** It is shown on the home screen until it is claimed. */
  GetIsActiveOver(): boolean {
    return !this.GetInfoFetch();
  }

  GetAllRed(): number {
    return this.GetInfoActive() && !this.GetInfoFetch() ? 1 : 0;
  }
}
