/*
 * Passes the first recharge info to `FirstChargeData` and derives three things from it: the red
 * dot, the home screen entry and the battle's `HasRecharged` answer. Claiming goes the other way,
 * as a request to the server.
 */
import { PB_CSFirstRechargeOper, PB_SCFirstRechargeInfo } from '#proto';
import { BattleOutside } from '../../../battle/state/outside';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { FirstChargeData } from './FirstChargeData';

export class FirstChargeCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCFirstRechargeInfo, (info) => FirstChargeData.Inst().setFirstChargeInfo(info))];
  }

  override initCtrl(): void {
    const data = FirstChargeData.Inst();
    // The dot is 1 while the player has paid but not claimed, otherwise 0.
    this.remind(Mod.FirstCharge.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    ActivityData.Inst().Register(Mod.FirstCharge.View, () => data.GetIsActiveOver(), data.FlushData);
    BattleOutside.Inst().HasRecharged = () => data.GetInfoActive();
  }

  /** Claims the reward. */
  SendFirstChargeReq(): void {
    // The request carries no fields, and nothing is marked as claimed here; that state comes with
    // the next info message.
    this.SendToServer(PB_CSFirstRechargeOper.create());
  }
}
