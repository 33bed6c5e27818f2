/*
 * Connects home defence to the server: requests for the state and for a chest go out through the
 * shared activity request, and the answer is stored in DefenseHomeData, where views and the
 * reminder notice it.
 */
import { PB_SCRaBackYardInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ClaimOp } from '../../core/enums/EventOps';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { DefenseHomeData } from './DefenseHomeData';

export class DefenseHomeCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaBackYardInfo, this.OnSCRaBackYardInfo)];
  }

  override initCtrl(): void {
    const data = DefenseHomeData.Inst();
    // The reminder dot is worked out again when info changes.
    this.remind(Mod.ActivityCombat.Defense, data.DefenseHomeInfo, () => data.GetRemind(), 'info');
  }

  SendInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DefenseHome, ClaimOp.Info);
  }

  /**
   * The seq is that of the reward row, the same number by which the claimed flags are looked up.
   */
  SendClaim(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DefenseHome, ClaimOp.Claim, seq);
  }

  private OnSCRaBackYardInfo(info: PB_SCRaBackYardInfo): void {
    DefenseHomeData.Inst().SetInfo(info);
  }
}
