/*
 * Takes in the top-up state from the server, ties the reminder to rewards that can be claimed, and
 * sends the claims.
 */
import { PB_SCRaTimeLimitRechargeInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { ClaimOp } from '../../../core/enums/EventOps';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityCtrl } from '../../activity/ActivityCtrl';
import { LimitedRechargeData } from './LimitedRechargeData';

export class LimitedRechargeCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaTimeLimitRechargeInfo, (info) => LimitedRechargeData.Inst().OnLimitedRechargeInfo(info))];
  }

  override initCtrl(): void {
    const data = LimitedRechargeData.Inst();
    this.remind(Mod.LimitedRecharge.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
  }

  /**
   * seq is the milestone's own number, which also indexes the claimed flags, not its place in the
   * sorted list. Nothing is marked here: a row counts as claimed once a message from the server
   * says so.
   */
  SendFetchReward(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.LimitedRecharge, ClaimOp.Claim, seq);
  }
}
