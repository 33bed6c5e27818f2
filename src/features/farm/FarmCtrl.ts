import type { PB_RoleInfo } from '#proto';
import { BaseCtrl } from '../../core/net/BaseCtrl';
import { FarmData } from './FarmData';

/** The farm has no messages yet; this is where the one about its owner will arrive. */
export class FarmCtrl extends BaseCtrl {
  onFarmInfo(info: { roleInfo: PB_RoleInfo }): void {
    FarmData.Inst().onFarmInfo(info);
  }
}
