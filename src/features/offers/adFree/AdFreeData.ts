/*
 * Keeps the server's word on whether the ad pass is owned and turns the first privilege row into
 * an `Offer`. Ownership drives the rest: once it is active, there is no offer and the entry is no
 * longer open.
 */
import { PB_SCAdPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { RechargeType } from '../../../core/enums/Orders';
import { isModOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { InfoData } from '../../../core/net/InfoData';
import type { Offer } from '../../orders/Offer';

/** The privilege of getting the rewards of adverts without watching them. */
export class AdFreeData extends InfoData<PB_SCAdPassInfo> {
  setAdFreeInfo(info: PB_SCAdPassInfo): void {
    this.SetInfo(info);
  }

  GetPrivilegeCfg(): StartTables['CfgPrivilege']['privilege_info'][number] | undefined {
    return Cfg.CfgPrivilege?.privilege_info[0];
  }

  /**
   * Until the server's info has arrived, this answers false, the same as for a player without the
   * pass.
   */
  GetIsBuyAdFree(): boolean {
    return this.Info?.isActive ?? false;
  }

  GetIsAdFreeOpen(): boolean {
    return isModOpen(Mod.AdFree.View) && !this.GetIsBuyAdFree();
  }

  /** None once it is owned. */
  GetOffer(): Offer | undefined {
    // Undefined for two reasons: the pass is owned, or the table has no row to sell. Callers
    // cannot tell these apart.
    const row = this.GetIsBuyAdFree() ? undefined : this.GetPrivilegeCfg();
    return row && { type: RechargeType.BUY_TYPE_AD_PASS, seq: row.seq, price: row.price, name: 17, rewards: row.item };
  }
}
