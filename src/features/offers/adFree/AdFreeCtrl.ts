/*
 * Connects the server's ad pass message to `AdFreeData` and tells the rest of the game about the
 * privilege. The activity's condition holds until the pass is owned.
 */
import { PB_SCAdPassInfo } from '#proto';
import { HostHooks } from '../../../core/host/HostHooks';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { AdFreeData } from './AdFreeData';

export class AdFreeCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCAdPassInfo, (info) => AdFreeData.Inst().setAdFreeInfo(info))];
  }

  override initCtrl(): void {
    const data = AdFreeData.Inst();
    ActivityData.Inst().Register(Mod.AdFree.View, () => !data.GetIsBuyAdFree(), data.FlushData);
    // Handed over as a function, so each question reads the current info and not the state at
    // start-up.
    HostHooks.Inst().IsAdFree = () => data.GetIsBuyAdFree();
  }
}
