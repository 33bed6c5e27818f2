/*
 * Passes the server's PB_SCMoneyBoxInfo on to SavingPotData and sends nothing itself.
 */
import { PB_SCMoneyBoxInfo } from '#proto';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { SavingPotData } from './SavingPotData';

export class SavingPotCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCMoneyBoxInfo, (info) => SavingPotData.Inst().OnSavingPotInfo(info))];
  }
}
