/*
 * Stores the growth fund's messages, keeps its red dot up to date and sends its claims. The dot
 * and the open screen both hang on the FlushInfo signal of GrowPassData, which is also raised here
 * when the role's level changes.
 */
import { PB_CSGrowthFundReq, PB_SCGrowthFundInfo } from '#proto';
import { SMDTriggerNotify } from '../../../core/base/SmartData';
import { careFor } from '../../../core/base/SMDHandle';
import { GrowReqType } from '../../../core/enums/PassOps';
import { Mod } from '../../../core/mod/Mod';
import { RoleData } from '../../../core/model/RoleData';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { GrowPassData } from './GrowPassData';

export class GrowPassCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCGrowthFundInfo, (info) => GrowPassData.Inst().setGrowPassInfo(info))];
  }

  override initCtrl(): void {
    const data = GrowPassData.Inst();
    this.remind(Mod.GrowPass.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    ActivityData.Inst().Register(Mod.GrowPass.View, undefined, data.FlushData);
    // A new level brings no message of the pass.
    const recount = (): void => SMDTriggerNotify(data.FlushData, 'FlushInfo');
    // Rewards open by role level, so a level gained must raise the signal by hand; otherwise the
    // dot and the rows would stay as they were until the next message.
    careFor(this.handleCollector, RoleData.Inst().FlushData, recount, 'FlushRoleInfo');
  }

  /**
   * What p1 and p2 mean depends on the request type; requests that need neither leave them at 0.
   */
  SendGrowPassReq(reqType: GrowReqType, p1 = 0, p2 = 0): void {
    this.SendToServer(PB_CSGrowthFundReq.create({ reqType, p1, p2 }));
  }

  SendGrowPassReward(line: number, seq: number): void {
    this.SendGrowPassReq(GrowReqType.GROW_REWARD, line, seq);
  }

  SendOnKeyGet(): void {
    this.SendGrowPassReq(GrowReqType.GROW_ONKEYREWARD);
  }
}
