/*
 * Passes each pot message from the server on to SavingPotData, and registers the pot as an
 * activity that counts as active while the table has a row for the player's present pot.
 */
import { PB_SCMoneyBoxInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { SavingPotData } from './SavingPotData';

export class SavingPotCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCMoneyBoxInfo, (info) => SavingPotData.Inst().OnSavingPotInfo(info))];
  }

  override initCtrl(): void {
    const data = SavingPotData.Inst();
    ActivityData.Inst().Register(Mod.SavingPot.View, () => data.GetIsActiveOver(), data.ResultData);
  }
}
